import type { Node } from "../../engine";
import { does, type ItemTableEntry, itemTable, right, turned } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import { hide, lookAt, loop, meanwhile, moveTo, say, show, sound, wait } from "../scripts/frames/shared/cues";
import { Collision } from "../scripts/toolkit/Collision";
import { liesAt, middleOf } from "../scripts/toolkit/reach";

/** Something that she wears from then on. */
const worn = (skin: string, line?: number, more: ItemTableEntry = {}): ItemTableEntry =>
	right(line, "delighted", { spineName: "spirit", rest: "idle", skin, ...more });

/** A snake spirit is too strong for the boy, but not for his twelve coins. */
export class Level4104 extends MapStepFrame {
	protected override keeps = true;
	protected override readonly spends = { spirit: ["body", "skirt"], tail: ["skirt"] };
	protected override introWaits = false;
	protected override intro = [say(1, 2)];
	override readonly refusals = { spirit: 31, hero: 32, roof: 33, tongue: 16 };
	config = itemTable("", {
		body: worn("body", 3),
		skirt: worn("skirt", 4, { before: [hide("tail", "patches")] }),
		bed: turned(5),
		spider: turned(6),
		photo: turned(7),
		desk: turned(8),
		floor: turned(9),
		cabinet: turned(10),
		gourd: turned(11),
		skull: turned(12),
		face: worn("face", undefined, { needs: ["tongue"], notYet: 16 }),
		door: turned(),
		tongue: { ...does(sound("yes"), hide("tongue")), speakId: 13 },
	});

	/** A coin on the tongue that hides her face isn't meant for her neck. */
	override takes(key: string, target: Node | null, data = ""): boolean {
		const isOnTongue = target?.name === "spirit" && !this.given.has("tongue") && this.carriesTo("face", key);
		return !isOnTongue && super.takes(key, target, data);
	}

	/** Whether such an item is held over a place, or has been let go there. */
	private carriesTo(place: string, key: string): boolean {
		const there = this.thing(place);
		const items = this.node
			.descendants()
			.filter((one) => one.inPlay && one.get(Collision)?.brushType === key);
		return !!there && items.some((one) => liesAt(there, middleOf(one)));
	}

	/** Now that it is a fine cave, it has its price. */
	protected override closing = [
		lookAt("spirit"),
		meanwhile(moveTo("hero", 0.6, { x: -214, y: -440, scale: 1.14 })),
		moveTo("spirit", 0.6, { x: 188, y: -420, scale: 1.4 }),
		show("endPop"),
		loop("spirit", "delighted"),
		say(14),
		loop("spirit", "charges"),
		say(15),
		loop("hero", "broke"),
		wait(0.6),
	];
}
