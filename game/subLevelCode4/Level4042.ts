import type { Node } from "../../engine";
import { itemTable, right } from "../scripts/frames/give/itemTable";
import { StepTableFrame } from "../scripts/frames/give/StepTableFrame";
import { hide, loop, moveBy, moveTo, say, show, takeOff, wait, wear } from "../scripts/frames/shared/cues";
import type { Refusal } from "../scripts/frames/shared/Refuser";

/** Two people dress up and bring gifts to get past a bodyguard. */
export class Level4042 extends StepTableFrame {
	override readonly refusals = {
		baobiao: 19,
		"2jintiao>nan1": 29,
		"11renshendai>nan1": 29,
		nan1: 14,
		"2jintiao>nv1": 20,
		"11renshendai>nv1": 20,
		"carKey>nv1": 21,
		"chain>nv1": 22,
		"qian>nv1": 23,
		"7left>nv1": 24,
		nv1: 15,
		"11renshen>gifts": 17,
		"qian>gifts": 25,
		gifts: 26,
	};
	protected override readonly asksFor = { "11renshen": 28 };
	protected override intro = [wear("baobiao", "coat"), wait(1.2), say(1)];
	config = itemTable("nan1", {
		"2jintiao": right(2, undefined, { before: [show("jintiao1")] }),
		"11renshendai": right(3, undefined, { before: [show("3renshendai")], reply: 28 }),
		deed: right(4, undefined, { spineName: "nv1", skin: "deed" }),
		carKey: right(5, undefined, { skin: "key" }),
		chain: right(6, undefined, { skin: "chain" }),
		qian: right(7, "idle4042_7_2", { spineName: "baobiao", rest: "idle4042_7_2" }),
		"7left": right(8, undefined, {
			appears: ["qian"],
			from: { figure: "baobiao", wears: "coat" },
			skin: "uniform",
		}),
		"11renshen": right(9, undefined, {
			appears: ["11renshendai"],
			waits: true,
			// She runs out and comes back in other clothes.
			first: [moveBy("nv1", 0.5, { x: -600 }), wear("nv1", "gown"), moveBy("nv1", 0.5, { x: 600 })],
		}),
		hei_si: right(10, undefined, { spineName: "nv1", skin: "hei_si" }),
		soap: right(11, undefined, { spineName: "nv1", skin: "clean" }),
	});
	/** Whoever has been won over sends nobody away. */
	protected override whyNot(key: string, target: Node | null): Refusal {
		const why = super.whyNot(key, target);
		return target?.name === "baobiao" && this.given.has("qian") ? { ...why, lines: [27] } : why;
	}

	protected override closing = [
		wait(0.5),
		hide("door", "bag"),
		moveTo("baobiao", 0.4, { x: 292, y: -304, scale: 0.95 }),
		moveTo("nan1", 0.5, { x: -80, y: -388 }),
		moveTo("nv1", 0.5, { x: 96, y: -150, scale: 0.86 }),
		loop("nv1", "idle4042_16"),
		takeOff("nan1", "key"),
		loop("nan1", "guards"),
		say(12),
		say(16),
	];
}
