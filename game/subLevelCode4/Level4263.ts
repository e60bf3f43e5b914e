import { distance, type Node, type Point } from "../../engine";
import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import {
	following,
	type ItemTableEntry,
	itemTable,
	losing,
	remark,
	right,
} from "../scripts/frames/give/itemTable";
import { answer, hide, loop, meanwhile, moveTo, now, say, show, sound } from "../scripts/frames/shared/cues";

import { middleOf } from "../scripts/toolkit/reach";

/** Patches of steam on the pane. */
const STEAM = Array.from({ length: 7 }, (_, i) => `wu_${i + 1}`);

/** A baby panda sits behind a pane that is all steamed up, and three visitors want to see it. */
export class Level4263 extends ItemTableFrame {
	protected intro = [say(1, 2)];
	private wiped: Point = { x: 0, y: 0 };
	readonly refusals = { nan2: 18, nan3: 19 };
	config = itemTable("nan1", {
		sponge: this.clears(3),
		wind: this.clears(4),
		fengshan: this.clears(5),
		lotion: this.clears(6),
		toothbrush: this.clears(7),
		sun: this.clears(8),
		nan: this.clears(9),
		speech: right(10, "4263_10", { appears: 7 }),
		hook: right(11, "4263_11", {
			appears: 7,
			before: [hide("lian_zi"), loop("nan2", "4263_18"), loop("nan3", "glad")],
		}),
		selfie: right(12, "4263_12", { appears: ["hook"] }),
		// Before that there is only steam to be seen.
		lian_zi: { ...remark(22), before: [now(() => [meanwhile(answer(this.count < 7 ? 23 : 22))])] },
		glass: { ...remark(23), when: () => this.count < 7 },
		rainCloud: losing(13, "4263_13", {
			warns: 21,
			begins: [show(...STEAM), moveTo("xiong_mao", 0.4, { opacity: 0 })],
		}),
	});
	protected follows = [
		// Breath sounds like the wrong thing for a pane with steam on it.
		this.remindsOf(6, "nan", 24),
		following(7, say(17)),
	];
	protected closing = [
		loop("xiong_mao", "4263_14"),
		sound("camera"),
		say(14),
		loop("nan1", "4263_17"),
		loop("nan3", "4263_16"),
		loop("nan2", "4263_18"),
		say(16),
	];

	locigCommon(given: Node | null, taker: Node | null, key: string, data = ""): void {
		// Who gets the thing himself begins in the middle.
		const pane = this.thing("bo_li");
		const place = taker?.name === "nan1" ? pane : given;
		if (place) this.wiped = middleOf(place);
		super.locigCommon(given, taker, key, data);
	}

	/** One patch of steam less: that where it has been wiped. */
	private clears(line: number): ItemTableEntry {
		return right(line, `4263_${line}`, {
			before: [now(() => [hide(...(this.count < STEAM.length ? [this.nearestSteam] : STEAM))])],
		});
	}

	private get nearestSteam(): string {
		const away = (name: string) => distance(middleOf(this.mapNode.find(name) ?? this.mapNode), this.wiped);
		const left = STEAM.filter((name) => this.thing(name)?.active);
		return left.sort((a, b) => away(a) - away(b))[0] ?? STEAM[0];
	}
}
