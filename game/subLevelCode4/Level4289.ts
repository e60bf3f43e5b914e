/*
 * Ten gifts with answer ids 1 to 10, some from the prop bar and some lying in the scene, warm one
 * figure, and a label turns their count into a temperature. The config ties the gifts into chains
 * through what each entry appears after or needs, while refusals supply the spoken line for wrong
 * pairings. Progress drives the label, and the closing plays out the end.
 */
import { does, itemTable, remark, right } from "../scripts/frames/give/itemTable";
import { PropBarFrame } from "../scripts/frames/give/PropBarFrame";
import {
	answer,
	hide,
	loop,
	meanwhile,
	moveTo,
	say,
	show,
	sound,
	turn,
	wait,
	write,
} from "../scripts/frames/shared/cues";

/** A consort has been sent to the cold palace, and it is a hundred degrees below zero there. */
export class Level4289 extends PropBarFrame {
	protected override progress = "heatLabel";
	/**
	 * Keys pair what is offered with where it is put, and the value is the line spoken; the last
	 * key names no prop before the sign.
	 */
	override readonly refusals = {
		"1>icicles": 28,
		"3>icicles": 28,
		"6>icicles": 28,
		"1>guizi": 33,
		"3>guizi": 35,
		"6>guizi": 32,
		"8>icicles": 20,
		"8>guizi": 18,
		"8>men": 29,
		"8>chuanghu": 23,
		"8>huanhuan": 24,
		"8>chuang": 30,
		"4>men": 26,
		"5>men": 27,
		">6 stays": 36,
	};
	protected override readonly trueUntil = { 23: "5", 33: "huo" };
	/**
	 * Two chains run through here: 3 leads to huo, which opens the cupboard for yifu, and beizi
	 * has to be taken before 8 breaks the box and muban appears. Prop 8 has answer id 0, unlike
	 * the ten gifts.
	 */
	config = {
		...itemTable("", {
			yifu: right(12, "idle2", { spineName: "huanhuan", answerId: 8, appears: ["huo"], skin: "yifu" }),
			// The cupboard with her things is frozen shut.
			huo: {
				...does(sound("fire"), turn("guizi"), meanwhile(answer(17))),
				appears: ["3"],
				waits: false,
			},
			beizi: right(10, "idle2", { spineName: "huanhuan", answerId: 9 }),
			muban: right(11, undefined, { spineName: "men", answerId: 10, appears: ["8"], before: [turn("men")] }),
			guizi: remark(22, { when: () => !this.given.has("huo") }),
			men: remark(25, { when: () => !this.given.has("muban") }),
		}),
		1: {
			...right(2, "4289_1", { answerId: 1, before: [moveTo("hei", 0.5, { opacity: 0 }), hide("hei")] }),
			iconName: "蜡烛",
			spineName: "huanhuan",
		},
		2: {
			// Whoever is called brings something warm, and goes again.
			...right(3, "4289_2", {
				answerId: 2,
				before: [hide("2 stays")],
				after: [
					show("taijian"),
					moveTo("taijian", 0.6, { x: -290 }),
					say(34),
					show("2 stays"),
					moveTo("taijian", 0.6, { x: -560 }),
					hide("taijian"),
				],
			}),
			iconName: "手机",
			spineName: "huanhuan",
		},
		3: {
			...right(5, "4289_3", { answerId: 3, before: [show("lu")] }),
			iconName: "火折子",
			spineName: "huanhuan",
		},
		4: {
			...right(6, "4289_4", { answerId: 4, before: [show("dian_zi")] }),
			iconName: "床垫",
			spineName: "huanhuan",
		},
		5: {
			...right(7, undefined, { answerId: 5, before: [turn("chuanghu")] }),
			iconName: "窗户纸",
			spineName: "huanhuan",
		},
		6: { ...right(8, "4289_6", { answerId: 6 }), iconName: "火盆", spineName: "huanhuan" },
		7: { ...right(9, "4289_8", { answerId: 7 }), iconName: "笛子", spineName: "huanhuan" },
		8: {
			// Her quilt lies on it.
			...right(4, "4289_10", {
				answerId: 0,
				needs: ["beizi"],
				notYet: 21,
				before: [sound("hit"), wait(0.4), hide("xiangzi")],
			}),
			iconName: "斧头",
			spineName: "huanhuan",
		},
	};
	/**
	 * Prop 2 leaves taijian hidden at x -560, so he can walk in to -290 again.
	 */
	protected override closing = [
		hide("icicles"),
		loop("huanhuan", "4289_12"),
		say(13),
		show("taijian"),
		moveTo("taijian", 0.6, { x: -290 }),
		loop("taijian", "calls"),
		say(16),
		loop("huanhuan", "stays"),
		say(19),
	];

	/** From a hundred degrees below zero to a day in spring. */
	override updateTipsArray(id: number): void {
		super.updateTipsArray(id);
		// Counted in tenths of a degree: 0 gives -100, 1 gives -87.4 and 10 gives 26.
		const degrees = Math.round(-1000 + 126 * this.count) / 10;
		this.perform([write("degrees", `温度：${degrees}°C`)]);
	}
}
