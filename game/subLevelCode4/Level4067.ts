import {
	type ItemTableEntry,
	itemTable,
	landingOf,
	meets,
	opens,
	right,
} from "../scripts/frames/give/itemTable";
import { RectSceneFrame } from "../scripts/frames/give/RectSceneFrame";
import {
	hide,
	inTheDark,
	loop,
	moveAll,
	moveTo,
	say,
	show,
	showNext,
	wait,
} from "../scripts/frames/shared/cues";

/** What they have on them until they are at home again. */
const CARRIED = ["zuo_ye_ben", "bu_xi_ban", "zao_du", "xie_zi", "yue_qi", "boss", "wen_jian", "shou_ji"];

/** Father and son quarrel about who has the harder day. Each gets his own burdens laid on him, and then they see the other's. */
export class Level4067 extends RectSceneFrame {
	config = itemTable("baba", {
		shi_juan: right(3, "4067_2", {
			after: [inTheDark(hide("jia", "gong_wen_bao"), show("lu"), ...this.apart)],
			waits: true,
		}),
		zuo_ye_ben: this.sons(4, "4067_3"),
		bu_xi_ban: this.sons(5, "4067_4"),
		shu_bao: { ...opens("shu_bao"), needs: 1 },
		zao_du: this.sons(6, "4067_5", { appears: ["shu_bao"] }),
		xie_zi: this.sons(7, "4067_6", { waits: true }),
		yue_qi: this.sons(8, "4067_7"),
		boss: this.fathers(9, "4067_8"),
		shi_zhong: this.fathers(10, "4067_9", { appears: undefined }),
		wen_jian: this.fathers(11, "4067_10"),
		shou_ji: this.fathers(12, "4067_11"),
		jiu: this.fathers(13, "4067_12", { waits: true }),
		boy: this.makesUp("baba"),
		baba: this.makesUp("boy"),
	});
	override readonly refusals = { "shi_juan>boy": 23, boy: 21, baba: 22 };
	protected override intro = [say(1), say(2)];
	protected override closing = [
		// Their hands are free for each other.
		hide(landingOf("shou_ji"), landingOf("zao_du")),
		moveAll(0.4, { boy: { x: -150 }, baba: { x: 145 } }),
		// He is above everybody, even here.
		moveTo(landingOf("boss"), 0.4, { x: 185, y: 424 }),
		loop("baba", "4067_16"),
		say(16),
		loop("boy", "4067_16"),
		say(17),
		inTheDark(
			hide("lu", ...CARRIED.map(landingOf)),
			show("jia", "mian"),
			moveTo("boy", 0, { x: -165, y: -400, scale: 1.75 }),
			moveTo("baba", 0, { x: 165, y: -420, scale: 1.6 }),
			loop("baba", "eats"),
			loop("boy", "eats"),
		),
		say(19, 20),
	];

	/** They are where they were, and no further. */
	private get home() {
		return [
			inTheDark(
				hide("lu", ...CARRIED.map(landingOf)),
				show("jia", "gong_wen_bao"),
				moveTo("boy", 0, { x: -200, scale: 1.5 }),
				moveTo("baba", 0, { x: 216, scale: 1.42 }),
			),
		];
	}

	/** Each stands before a mountain of his own. */
	private get apart() {
		return [moveTo("boy", 0, { x: -204, scale: 1.3 }), moveTo("baba", 0, { x: 204, scale: 1.22 })];
	}

	private sons(line: number, motion: string, more: Partial<ItemTableEntry> = {}): ItemTableEntry {
		return this.burden("boy", line, motion, more);
	}

	private fathers(line: number, motion: string, more: Partial<ItemTableEntry> = {}): ItemTableEntry {
		return this.burden("baba", line, motion, more);
	}

	/** Whoever goes to the other one: it shows whether both have told everything. */
	private makesUp(spineName: string): ItemTableEntry {
		return meets(spineName, 12, {
			needs: 1,
			notYet: 18,
			warns: 24,
			early: [...this.home, loop("baba", "4067_14"), say(14), loop("boy", "4067_14"), say(15), wait(0.8)],
		});
	}

	/** The mountain behind him grows. */
	private burden(
		spineName: string,
		line: number,
		motion: string,
		more: Partial<ItemTableEntry> = {},
	): ItemTableEntry {
		return right(line, motion, {
			spineName,
			needs: 1,
			notYet: 18,
			// At first there is only the paper about which they quarrel.
			appears: ["shi_juan"],
			before: [showNext(`shan_${spineName}`)],
			...more,
		});
	}
}
