import { does, type ItemTableEntry, itemTable, losing, right } from "../scripts/frames/give/itemTable";
import { PropBarFrame, type PropTableEntry } from "../scripts/frames/give/PropBarFrame";
import {
	answer,
	hide,
	inTheDark,
	loop,
	meanwhile,
	moveTo,
	say,
	show,
	sound,
	wait,
} from "../scripts/frames/shared/cues";

/** What is still cold about her, and the line that says so. */
const COLD = [
	["bei", 41],
	["8", 42],
	["10", 43],
	["shuiyi", 44],
	["chatou", 45],
	["11", 46],
	["7", 47],
] as const;
const WARMTH = COLD.map(([thing]) => thing);
/** What brings each of them nearer to sleep. The last quilt is only good over somebody who is warm already. */
const COMFORTS: Readonly<Record<string, readonly string[]>> = {
	huangshang: ["1", "2", "3", "4", "5", "chuang_hu", "deng"],
	huanhuan: [...WARMTH, "12"],
};
/** So many of them and the air is as it should be. */
const ENOUGH = 7;

/** What each of them suffers from. */
const AIR: Readonly<Record<string, string>> = { huangshang: "heat", huanhuan: "frost" };

/** One of them can't sleep for the heat, the other one for the cold. */
export class Level4281 extends PropBarFrame {
	protected introWaits = false;
	protected keeps = false;
	/** Whatever she does with her hands, the quilt slips from her chin to her lap. */
	private readonly lowered = hide("chin");
	config = {
		...itemTable("", {
			chuang_hu: this.improves("chuang_hu", 6, "huangshang", { needs: ["6"], notYet: 17 }),
			deng: this.improves("deng", 7, "huangshang"),
			shuiyi: right(28, undefined, {
				answerId: 8,
				spineName: "huanhuan",
				skin: "shuiyi",
				begins: [this.lowered],
				before: [hide("shuiyi")],
				after: [this.rest("huanhuan")],
			}),
			bei: right(29, undefined, {
				answerId: 9,
				before: [hide("bei", "chin")],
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
		1: this.prop("西瓜", "huangshang", 1),
		2: this.prop("剪刀", "huangshang", 2, { skin: "short" }),
		3: this.prop("凉席", "huangshang", 3, { before: [show("xi")] }),
		4: this.prop("扇子", "huangshang", 4),
		5: this.prop("冰块", "huangshang", 5),
		6: {
			...does(sound("door"), hide("suo"), meanwhile(answer(18))),
			iconName: "钥匙",
			spineName: "chuang_hu",
			waits: false,
		},
		7: this.prop("笛子", "huanhuan", 13, {
			before: [hide("7 stays")],
			after: [show("7 stays")],
		}),
		8: this.prop("棉袜", "huanhuan", 10, { skin: "wazi" }),
		9: {
			...does(show("tan"), meanwhile(answer(19))),
			iconName: "电热毯",
			spineName: "huanhuan",
			waits: false,
		},
		10: this.prop("热茶", "huanhuan", 12),
		11: this.prop("猫咪", "huanhuan", 14),
		12: this.prop("棉被", "huanhuan", 15, { needs: WARMTH, notYet: COLD.map(([, line]) => line) }),
	};
	protected readonly asksFor = { deng: 48 };
	protected intro = [say(1, 20)];
	protected loss = [this.lowered, loop("huanhuan", "wakes")];
	protected closing = [
		wait(0.8),
		inTheDark(
			show("zhentou", "gai"),
			hide("7 stays"),
			loop("huangshang", "sleeps"),
			loop("huanhuan", "sleeps"),
		),
		wait(1.2),
		// He turns over in his sleep.
		hide("huangshang"),
		show("dao", "jiao"),
		sound("hit"),
		loop("huanhuan", "wakes"),
		say(11),
	];

	/** Something in the room that is swiped. */
	private improves(spineName: string, answerId: number, who: string, more: ItemTableEntry = {}) {
		return right(20 + answerId, "idle2", {
			answerId,
			spineName,
			rest: "idle2",
			after: [this.rest(who)],
			...more,
		});
	}

	private prop(
		iconName: string,
		spineName: string,
		answerId: number,
		more: ItemTableEntry = {},
	): PropTableEntry {
		const begins = spineName === "huanhuan" ? [this.lowered] : [];
		return {
			...right(20 + answerId, `4281_${20 + answerId}`, { begins, ...more }),
			iconName,
			spineName,
			answerId,
		};
	}

	/** The air clears little by little round whoever feels better. */
	updateTipsArray(id: number): void {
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
	protected idleOf(figure: string): string {
		if (!(figure in COMFORTS)) return super.idleOf(figure);
		const comforts = this.comfortsOf(figure);
		if (comforts < 3) return "idle";
		return comforts < ENOUGH ? "idle2" : "idle3";
	}
}
