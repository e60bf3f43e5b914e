import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { itemTable, opens, right, tool } from "../scripts/frames/give/itemTable";
import type { LineUp } from "../scripts/frames/give/lineUp";
import { answer, hide, loop, meanwhile, now, say, show, sound, turn } from "../scripts/frames/shared/cues";
import { type TouchLike, touchedNode } from "../scripts/toolkit/touchLike";

const SOCKS = ["sockL", "sockR"];
/** All that lies in the tray. */
const TRAY = ["lvti", "fu", "choudoufu", "gun", "water>hua", "zhizhuw"];

/** Eleven zombies have come to borrow soy sauce, and a girl sends them home. */
export class Level4015 extends ItemTableFrame {
	protected override waits = false;
	protected override keeps = true;
	override line = ["ss1", "ss2", "ss3", "ss4", "ss5", "ss6", "ss7", "ss8", "ss9", "ss10", "ss11"];
	protected override readonly isCrowd = true;
	override readonly refusals = { "choudoufu>": 21, "pea2>": 22, "water>": 23 };
	/** What nobody looks for, since the girl wears it. */
	protected override readonly lacks = {
		ssRect: [
			["yifu", 25],
			["wazi", 26],
		],
	} as const;
	config = itemTable("", {
		lvti: right(3, "glad"),
		shizijia: right(4, "fears", { from: { figure: "girl", wears: "shizijia" } }),
		fu: right(5, "glad"),
		choudoufu: right(6, "faints", { begins: [loop("girl", "4015_7")], effID: 20 }),
		gun: right(15, "glad"),
		pea2: right([7, 8], "fears", { appears: ["water>pea"], begins: [loop("girl", "4015_9")] }),
		"water>hua": right(10, "fears", {
			spineName: "",
			stays: true,
			waits: 1,
			begins: [turn("hua"), sound("splash")],
		}),
		wazi: right(12, "faints", { from: { figure: "girl", wears: "wazi" }, begins: [hide(...SOCKS)] }),
		yifu: right(13, "glad", { from: { figure: "girl", wears: "yifu" } }),
		zhizhuw: right(14, "fears"),
		shouji: right(11, "4015_11", { appears: ["yifu"], begins: [hide("shouji")] }),
		girl: right(2, undefined, { answerId: 0, stays: true, inVain: true }),
		ssRect: {
			...tool(
				sound("ghost"),
				now(() => [meanwhile(answer((this.vainMoves.isStuck && this.wishOf("ssRect")) || 27))]),
			),
			inVain: true,
		},
		hua: {
			answerId: 0,
			stays: true,
			inVain: true,
			speakId: 28,
			when: () => this.given.has("water>hua"),
		},
		men: { answerId: 0, stays: true, inVain: true, speakId: 24 },
		"water>pea": { ...opens("pea"), begins: [sound("splash")], stays: true },
	});
	/** With an empty tray nobody thinks of her clothes by himself. */
	protected override follows = [this.remindsOf(TRAY, "wazi", 26), this.remindsOf(TRAY, "yifu", 25)];
	protected override closing = [
		loop("girl", "glad"),
		hide("hua"),
		say(16),
		show("tong"),
		say(17),
		show("lai"),
		loop("girl", "shocked"),
		say(18),
	];

	/** The socks are seen on her feet unless they are in the hand. */
	override holdCall(event: TouchLike, data: string): void {
		super.holdCall(event, data);
		if (touchedNode(event)?.name === "wazi") this.perform([data === "0" ? hide(...SOCKS) : show(...SOCKS)]);
	}

	/** Out by the door, and up the steps behind it. */
	protected override leaves(): LineUp {
		const to = { x: 262, y: 30, scaleX: 0.34, scaleY: 0.34 };
		return { to, seconds: 1, goes: "goes", comes: "walks", behind: true };
	}

	protected override between() {
		return [this.rest("girl")];
	}
}
