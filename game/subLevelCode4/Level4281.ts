import { does, type ItemTableEntry, itemTable, losing, right } from "../scripts/frames/give/itemTable";
import { PropBarFrame, type PropTableEntry } from "../scripts/frames/give/PropBarFrame";
import {
	answer,
	hide,
	inTheDark,
	loop,
	meanwhile,
	moveBy,
	moveTo,
	say,
	show,
	sound,
	turn,
	wait,
} from "../scripts/frames/shared/cues";

/** What warms her, from her feet up. */
const WARMTH = ["8", "tie", "chatou", "shuiyi", "11", "10", "7"];
/** What of her is still cold until then. */
const STILL_COLD = [41, 42, 43, 44, 45, 46, 47];
/** What brings each of them nearer to sleep. The last quilt is only good over somebody who is warm already. */
const COMFORTS: Readonly<Record<string, readonly string[]>> = {
	huangshang: ["1", "2", "3", "4", "5", "zouzhe", "zui"],
	huanhuan: [...WARMTH, "12"],
};
/** So many of them and the air is as it should be. */
const ENOUGH = 7;

/** What each of them suffers from. */
const AIR: Readonly<Record<string, string>> = { huangshang: "heat", huanhuan: "frost" };

/** One of them can't sleep for the heat, the other one for the cold. */
export class Level4281 extends PropBarFrame {
	protected override introWaits = false;
	protected override keeps = false;
	config = {
		...itemTable("", {
			// The box is full of paper.
			zouzhe: right(26, "4281_26", {
				answerId: 6,
				spineName: "huangshang",
				appears: ["6"],
				before: [hide("zouzhe")],
				after: [this.rest("huangshang")],
			}),
			// It is cold what she breathes.
			zui: right(27, "4281_27", {
				answerId: 7,
				spineName: "huanhuan",
				reply: 53,
				begins: [hide("leng", "zui")],
				after: [this.rest("huanhuan"), this.rest("huangshang")],
			}),
			shuiyi: right(28, undefined, {
				answerId: 8,
				spineName: "huanhuan",
				skin: "shuiyi",
				before: [hide("shuiyi")],
				after: [this.rest("huanhuan")],
			}),
			tie: right(29, undefined, {
				answerId: 9,
				before: [moveBy("tie", 0.4, { x: 500 }), moveBy("tie", 0.4, { x: -300 }), hide("tie"), show("nuan")],
				after: [this.rest("huanhuan")],
			}),
			chatou: right(31, undefined, {
				answerId: 11,
				appears: ["9"],
				before: [sound("electric"), hide("chatou")],
				after: [this.rest("huanhuan")],
			}),
			"7>huangshang": losing(5, "4281_5", { warns: 40 }),
		}),
		1: this.prop("啤酒", "huangshang", 1),
		2: this.prop("剪刀", "huangshang", 2, { skin: "short" }),
		3: this.prop("凉席", "huangshang", 3, { before: [show("xi")] }),
		4: this.prop("电风扇", "huangshang", 4, { before: [show("dianshan")] }),
		5: this.prop("冰块", "huangshang", 5),
		6: {
			...does(sound("latch"), hide("suo"), turn("hezi"), meanwhile(answer(18))),
			iconName: "钥匙",
			spineName: "hezi",
			waits: false,
		},
		7: this.prop("笛子", "huanhuan", 13),
		8: this.prop("袜子", "huanhuan", 10, { skin: "wazi" }),
		9: {
			...does(show("tan"), meanwhile(answer(19))),
			iconName: "电热毯",
			spineName: "huanhuan",
			waits: false,
		},
		10: this.prop("酒壶", "huanhuan", 12),
		11: this.prop("皇太后", "huanhuan", 14, { before: [show("taihou")] }),
		12: this.prop("被子", "huanhuan", 15, {
			needs: WARMTH,
			notYet: STILL_COLD,
			before: [show("bei", "chin")],
		}),
	};
	/** Her breath is seen until it is used. */
	protected override asksFor = { zui: 48 };
	override readonly refusals = {
		...Object.fromEntries(["8", "9", "10", "12"].map((warm) => [`${warm}>huangshang`, 61])),
		...Object.fromEntries(["1", "3", "4", "5"].map((cold) => [`${cold}>huanhuan`, 62])),
		"11>huangshang": 63,
		"2>huanhuan": 64,
		"6>huangshang": 65,
		"6>huanhuan": 66,
		">chin": 49,
		">bei": 49,
	};
	protected override intro = [say(1, 20)];
	protected override loss = [loop("huanhuan", "wakes")];
	protected override closing = [
		wait(0.8),
		inTheDark(
			show("zhentou", "gai"),
			hide("bei", "chin"),
			loop("huangshang", "sleeps"),
			loop("huanhuan", "sleeps"),
		),
		loop("taihou", "4281_22"),
		say(11),
		hide("taihou"),
		// He turns over in his sleep.
		hide("huangshang"),
		show("dao", "jiao"),
		sound("hit"),
		loop("huanhuan", "wakes"),
		say(16),
	];

	private prop(
		iconName: string,
		spineName: string,
		answerId: number,
		more: ItemTableEntry = {},
	): PropTableEntry {
		return {
			...right(20 + answerId, `4281_${20 + answerId}`, more),
			iconName,
			spineName,
			answerId,
		};
	}

	/** The air clears little by little round whoever feels better. */
	override updateTipsArray(id: number): void {
		super.updateTipsArray(id);
		for (const [who, air] of Object.entries(AIR)) {
			const opacity = 255 * Math.max(0, 1 - this.comfortsOf(who) / ENOUGH);
			this.perform([moveTo(air, 0.6, { opacity })]);
		}
	}

	private comfortsOf(figure: string): number {
		return COMFORTS[figure].filter((one) => this.given.has(one)).length;
	}

	/** They feel better and better. */
	protected override idleOf(figure: string): string {
		if (!(figure in COMFORTS)) return super.idleOf(figure);
		const comforts = this.comfortsOf(figure);
		if (comforts < 3) return "idle";
		return comforts < COMFORTS[figure].length ? "idle2" : "idle3";
	}
}
