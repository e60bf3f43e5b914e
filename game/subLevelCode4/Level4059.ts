import { does, itemTable, opens, right, tool } from "../scripts/frames/give/itemTable";
import { RectSceneFrame } from "../scripts/frames/give/RectSceneFrame";
import {
	type Cues,
	closeView,
	either,
	hide,
	inTheDark,
	loop,
	moveBy,
	moveTo,
	now,
	openView,
	say,
	show,
	wait,
} from "../scripts/frames/shared/cues";

/** What the guard notices when it is missing, and what he says then. */
const GIVES_AWAY = [
	["shen_fen_zheng", 12],
	["su_shen_yi", 26],
	["qiqiu", 27],
	["yifu", 28],
	["sheng_fa_ji", 22],
	["bi", 25],
	["hua_zhuang_pin", 23],
	["lian", 24],
] as const;

/** What lies in the tray. */
const IN_TRAY = ["sheng_fa_ji", "hua_zhuang_pin", "bi", "su_shen_yi", "qiqiu"];

/** A clerk makes himself up as the director, who alone may leave early. Only the whole disguise gets past the guard. */
export class Level4059 extends RectSceneFrame {
	config = itemTable("nan", {
		haibao: tool(openView("zhaopian")),
		haibao2: tool(closeView("zhaopian"), show("ok")),
		sheng_fa_ji: right(2, "4059_2", { skin: "toufa", waits: true }),
		// The face that he has from then on is seen whenever he rests.
		hua_zhuang_pin: right(3, "4059_3", { skin: "lian", rest: "later" }),
		lian: right(4, "4059_4", { skin: "lian2", rest: "later", needs: ["hua_zhuang_pin"], notYet: 32 }),
		bi: right(6, "4059_5", { skin: "toufa2", needs: ["sheng_fa_ji"], notYet: 19 }),
		bao: opens("bao"),
		shen_fen_zheng: right(7, "4059_6", { skin: "zhengjian", appears: ["bao"] }),
		su_shen_yi: right(8, "4059_7", { skin: "xiyao" }),
		qiqiu: right(5, "4059_8", { skin: "duzi", needs: ["su_shen_yi"], notYet: 20 }),
		gui_zi: opens("gui_zi"),
		yifu: right(10, "4059_9", { skin: "yifu", needs: ["qiqiu"], notYet: 9, appears: ["gui_zi"] }),
		ok: {
			...does(...this.toTheGate),
			spineName: undefined,
			safeAfter: 8,
			early: [
				...this.toTheGate,
				either(() => this.given.has("shen_fen_zheng"), [], [say(17), say(18)]),
				loop("baoan", "4059_11"),
				now(() => [say(this.suspicion)]),
				wait(0.8),
			],
		},
	});
	protected override intro = [say(1), openView("zhaopian")];
	/** What lies in no tray: he misses it himself when nothing else is left. */
	protected override readonly lacks = {
		nan: [
			["yifu", 31],
			["lian", 29],
			["shen_fen_zheng", 30],
		],
	} as const;
	protected override closing = [
		say(14),
		loop("baoan", "4059_12"),
		moveBy("langan", 0.6, { angle: 84, x: -210, y: 234 }),
		show("ba"),
		// Beside him, so that both faces are seen.
		moveBy("nan", 0.5, { x: -45 }),
		moveBy("ba", 1, { x: -300 }),
		say(15),
		loop("ba", "4059_13"),
		say(21),
		loop("nan", "4059_12"),
		say(16),
	];

	/** Before that he doesn't look like the director yet. */
	protected override wishOf(target: string): number | undefined {
		return IN_TRAY.every((row) => this.given.has(row)) ? super.wishOf(target) : undefined;
	}

	/** The portrait can be looked at again and again. */
	isNeedless(row: string): boolean {
		return row === "haibao";
	}

	/** What the guard says about the first thing that doesn't look like the director. */
	private get suspicion(): number {
		return GIVES_AWAY.find(([row]) => !this.given.has(row))?.[1] ?? 12;
	}

	/** He stands before the barrier. */
	private get toTheGate(): Cues {
		return [
			inTheDark(hide("bangongshi", "ok", "Touch"), show("damen"), moveTo("nan", 0, { x: 75, scale: 1.45 })),
			say(13),
		];
	}

	/** It is won at the gate, and not with the last piece of the disguise. */
	protected override allRight(): boolean {
		return super.allRight() && this.given.has("ok");
	}
}
