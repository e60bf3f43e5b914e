import type { ItemTableEntry } from "../scripts/frames/give/itemTable";
import type { PropTableEntry } from "../scripts/frames/give/PropBarFrame";
import {
	hear,
	hide,
	loop,
	meanwhile,
	moveBy,
	moveOnto,
	moveTo,
	once,
	run,
	say,
	show,
	start,
} from "../scripts/frames/shared/cues";
import { ToolChainFrame } from "./ToolChainFrame";

/** Places of things that take something themselves: before they lie there, the floor is just the floor. */
const TAKERS = ["at tuo_xie", "at yu_gang", "at zhuozi"];

/** Something comes out of him, and lies on the floor from then on. */
const out = (thing: string): ItemTableEntry => ({
	before: [
		moveOnto(thing, "zui", 0),
		show(thing, ...(TAKERS.includes(`at ${thing}`) ? [`at ${thing}`] : [])),
		meanwhile(moveOnto(thing, `${thing} lies`, 0.5)),
	],
});

/** A man has swallowed the ring that he wanted to give her, and more than that. */
export class Level4223 extends ToolChainFrame {
	/** What is given too early would be a miss. */
	protected override introWaits = true;
	protected override intro = [hide(...TAKERS), say(1), run(() => this.next())];
	protected override prompts = [2, 22, 3, 4, 6, 8, 9, 10, 12, 13, 14, 16];
	config: Readonly<Record<string, PropTableEntry>> = {
		...this.chain(
			[
				["玻璃杯", 7],
				["鱼钩", 5, undefined, out("tuo_xie")],
				["镊子", 23, undefined, out("fa_piao")],
				["马桶吸", 24, undefined, out("yu_gang")],
				["鱼", 25, 18],
				["吸铁石", 26, undefined, out("ying_bi")],
				["铲子", 11, undefined, out("mi_fan")],
				["吸管", 27, 19],
				["插排", 28, 20, out("zhuozi")],
				["老鼠", 15],
				[
					"头盔",
					17,
					undefined,
					{
						spineName: "nv",
						skin: "tou_kui",
						spineAnim: "catches",
						begins: [start("nan", "4223_13", "idle4223_14"), hide("x_guang/ring")],
					},
				],
			],
			2,
		),
		zui: { answerId: 1, spineName: "nan", begins: [hear(21)], spineAnim: ["4223_2", "idle4223_3"] },
	};
	protected override closing = [
		start("nv", "idle_yes"),
		// Her answer needs room over his head.
		moveBy("nan", 0.2, { x: 24, y: -26 }),
		once("nan", "4223_14"),
		say(29),
		say(30),
	];
	/** What she has tried in vain is in him, too. */
	protected override loss = [
		hear(19),
		loop("nan", "swells"),
		moveTo("nan", 0.3, { scale: 1.3 }),
		say(31),
		loop("nv", "stunned"),
	];

	/** The mouth comes first. */
	protected override needsOf(row: string) {
		if (row === "zui") return undefined;
		return row === "1" ? ["zui"] : super.needsOf(row);
	}
}
