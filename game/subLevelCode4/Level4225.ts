import { landingOf } from "../scripts/frames/give/itemTable";
import { hide, loop, meanwhile, moveTo, once, say, show, together } from "../scripts/frames/shared/cues";
import { ToolChainFrame } from "./ToolChainFrame";

/** A man has bet that nobody can make him laugh. */
export class Level4225 extends ToolChainFrame {
	/** Nobody says what comes first, but to whoever is stuck. */
	protected override follows = [{ needs: [], cues: [meanwhile(say(21))], helps: () => !this.given.has("1") }];
	protected override prompts = [2, 3, 4, 5, 6, 7, 8, 9, 10, 11];
	config = this.chain([
		["脚丫", 2, undefined, { begins: [hide("smelly")] }],
		["羽毛", 22, 12, { begins: [hide(landingOf("1"))] }],
		["竹竿", 23, 13],
		["薄荷糖", 24, 14],
		["电池", 25, 16, { begins: [loop("dian_shi", "idle2")] }],
		[
			"遥控器",
			26,
			15,
			{
				begins: [loop("dian_shi", "idle3")],
				after: [show("nainai"), once("nainai", "comes"), loop("nainai", "idle")],
			},
		],
		[
			"红薯",
			27,
			17,
			{ spineName: "nainai", spineAnim: ["4225_8", "tells"], before: [loop("nan", "idle4225_9")] },
		],
		["辣椒", 28, 18, { skin: "hot" }],
		["吸管", 29, 19],
		["狗子", 30, 20, { begins: [show("gou")] }],
	]);
	/** Whatever comes out of its turn leaves him cold. */
	override readonly refusals = { ">": [33, 34, 35] };
	protected override closing = [
		hide(landingOf("2"), landingOf("3")),
		moveTo("nan", 0.4, { x: 15, y: -325 }),
		loop("nv", "wins"),
		together([once("nan", "4225_12")], [moveTo("gou", 0.6, { x: 325, y: -330, scaleX: 1 })]),
		say(31),
	];
	/** He has won his bet. */
	protected override loss = [
		show("dishes"),
		moveTo("nan", 0.3, { x: 225 }),
		loop("nv", "loses"),
		loop("nan", "wins"),
		say(32),
	];
}
