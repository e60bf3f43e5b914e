import type { Node } from "../../engine";
import { GameApp } from "../scripts";
import { type ItemTableEntry, itemTable } from "../scripts/frames/give/itemTable";
import { tradePlaces } from "../scripts/frames/move/changePlaces";
import { PlacesFrame } from "../scripts/frames/move/PlacesFrame";
import {
	type Cue,
	lookAt,
	loop,
	meanwhile,
	moveAll,
	moveTo,
	now,
	say,
	show,
	together,
} from "../scripts/frames/shared/cues";
import { ArrayUtil } from "../scripts/utils/ArrayUtil";

const COUPLES = [1, 2, 3, 4, 5, 6] as const;
/** Who dances in each half of the hall: nobody has to look for his partner in the other one. */
const HALVES = [
	[1, 2, 4],
	[3, 5, 6],
];

/** Six first loves meet again after thirty years, each in the trade that they had agreed on. Some of them have their minds elsewhere. */
export class Level4133 extends PlacesFrame {
	protected override introWaits = false;
	protected readonly people = COUPLES.map((couple) => `nan${couple}`);
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		...Object.fromEntries(this.people.map((spineName, i) => [spineName, this.part(i + 1, { spineName })])),
		nv2: this.ready(2, 2),
		corn: this.wakes(3, 3),
		nv4: this.ready(4, 4),
		fan: this.wakes(4, 5),
		nv5: this.ready(5, 6),
		nv6: this.ready(6, 7),
	});
	protected override closing = [
		this.all("dances"),
		together(
			[lookAt("floor 0")],
			// Who dances in the other half isn't in the last picture by halves.
			[moveAll(0.6, { nan3: { x: 520 }, nv3: { x: 654 }, nan6: { x: 760 }, nv6: { x: 1009 } })],
		),
		show("smoke"),
		meanwhile(moveTo("smoke", 5, { x: -375 })),
		say(8),
		this.all("shocked"),
		// Nobody hides his partner's face.
		moveAll(0.2, { nan2: { x: -690 }, nv2: { x: -520 }, nan4: { x: -258 }, nv4: { x: -84 } }),
		say(9, 10),
	];

	/** Nobody begins where he belongs, and no ball begins like the last one. */
	protected override initData(): void {
		super.initData();
		for (const half of HALVES) {
			const men = ArrayUtil.randomDaLuan(half.map((couple) => `nan${couple}`));
			for (const [i, name] of men.slice(1).entries()) {
				const [man, next] = [this.thing(men[i]), this.thing(name)];
				if (man && next) tradePlaces(man, next);
			}
		}
	}

	/** A part of a couple's answer: with the last one both are happy. */
	private part(answerId: number, entry: ItemTableEntry): ItemTableEntry {
		const happy = [loop(`nan${answerId}`, "idlebixin"), loop(`nv${answerId}`, "idlebixin")];
		const isWhole = () => this.isFound(answerId);
		return {
			...entry,
			answerId,
			after: [now(() => (isWhole() ? [...happy, this.mark("dui", `nv${answerId}`)] : []))],
		};
	}

	/** A wrong place is marked as well. */
	override refuse(key: string, target: Node | null): void {
		super.refuse(key, target);
		if (!this.people.includes(key) || !target) return;
		GameApp.audioManager.playEffect("ao");
		this.perform([this.mark("cuo", target.name)]);
	}

	/** A woman who must be tapped first. */
	private ready(couple: number, line: number): ItemTableEntry {
		const spineName = `nv${couple}`;
		return this.part(couple, { spineName, before: [loop(spineName, "idle2"), say(line)] });
	}

	/** A man who must be tapped, wherever he stands, puts down what he has in his hand. The row is hers: his own takes him home. */
	private wakes(couple: number, line: number): ItemTableEntry {
		return this.part(couple, {
			spineName: `nv${couple}`,
			before: [loop(`nan${couple}`, "idle2"), say(line)],
		});
	}

	private all(motion: string): Cue {
		return now(() =>
			COUPLES.flatMap((couple) => [loop(`nan${couple}`, motion), loop(`nv${couple}`, motion)]),
		);
	}
}
