import { does, itemTable, reminding, right, turned } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import {
	front,
	hear,
	hide,
	lookAt,
	loop,
	meanwhile,
	moveTo,
	say,
	show,
	showInTurn,
	wear,
} from "../scripts/frames/shared/cues";

const HAIRS = Array.from({ length: 10 }, (_, i) => `hair${i + 1}`);

/** The monkey king marries today, and his home is a mess: ten of his magic hairs help. The bride's door comes last. */
export class Level4099 extends MapStepFrame {
	protected override keeps = true;
	/** The waterfall is the largest thing of the cave, and has its use already. */
	override readonly refusals = {
		"hair>mu_shu": 28,
		"hair>waterfall": 19,
		"hair>shutter": 30,
		wk: 20,
		guest: 26,
		men: 27,
	};
	/** He plucks them out while she waits. */
	protected override intro = [hide(...HAIRS), say(1, 2), showInTurn(...HAIRS)];
	/** What isn't seen to be missing. */
	protected override readonly lacks = {
		wk: [
			["wk 2", 21],
			["ear", 22],
			["shutter", 23],
			["peels", 32],
			["ants", 24],
			["mu_shu", 28],
		],
	} as const;
	/** When little is left to be seen, he says what it is. */
	protected override follows = [7, 8, 9].map((found) => reminding(found, this.saysWish("wk")));
	protected override readonly asksFor = { men: 25 };
	config = itemTable("", {
		rock: turned(3),
		peels: turned(4),
		stump: turned(5),
		wk: right(6, ["changes", "idle"], { skin: "robe" }),
		"wk 2": right(7, ["changes", "idle"], { spineName: "wk", skin: "crown" }),
		mu_shu: right(8, ["changes", "idle"], { spineName: "wk", rest: "proud" }),
		ants: turned(9, { appears: ["peels"] }),
		web: turned(10),
		window: turned(11, { appears: ["shutter"] }),
		jgb: turned(12, { appears: ["ear"] }),
		men: right(undefined, "idle2", {
			warns: 29,
			safeAfter: 10,
			early: [
				hear(17),
				loop("men", "idle2"),
				loop("zi_xia", "4099_13"),
				show("zi_xia"),
				hide("mu_shu"),
				moveTo("wk", 0.4, { x: 290 }),
				lookAt("men"),
				loop("wk", "weeps"),
				say(13),
			],
		}),
		// It slides aside, and there is a window.
		shutter: does(hide("shutter")),
		// What he has in his ear comes out, and grows.
		ear: does(hear(16), hide("needle")),
		"hair>in his ear": { answerId: 0, stays: true, speakId: 31, when: () => !this.given.has("ear") },
	});
	protected override closing = [
		hear(17),
		lookAt("men"),
		show("zi_xia"),
		loop("zi_xia", "4099_14"),
		say(14),
		// She stands beside him before he speaks.
		meanwhile(lookAt("wk")),
		moveTo("wk", 0.5, { x: 140 }),
		front("zi_xia"),
		moveTo("zi_xia", 1, { x: -196, y: -376, scale: 1.24 }),
		loop("wk", "bald"),
		say(15),
		wear("wk", "warm"),
		loop("wk", "proud"),
		say(18),
	];

	/** Whoever presses the door wants it open, too: when all is ready, it takes its hair by itself. */
	knock(): void {
		const door = this.thing("men");
		if (this.has(10)) this.locigCommon(null, door, "men");
		else this.refuse("", door);
	}
}
