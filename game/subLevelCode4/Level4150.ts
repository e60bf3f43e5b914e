import type { Node } from "../../engine";
import {
	SelectPanelFrame,
	type SelectQuestion,
	type SelectTableEntry,
} from "../scripts/frames/choose/SelectPanelFrame";
import {
	type Cue,
	type Cues,
	hide,
	loop,
	moveAll,
	moveBy,
	moveTo,
	once,
	say,
	show,
	swap,
	together,
	wait,
	wear,
} from "../scripts/frames/shared/cues";
import { Drag } from "../scripts/toolkit/drags";
import type { Drop } from "../scripts/toolkit/LevelAnswers";
import { BACK } from "../scripts/toolkit/reach";

type Hidden = Omit<SelectTableEntry, "icon" | "speak">;

/** What has to be hidden: the line that asks, and for each place the line and what is seen. */
function question(
	number: number,
	line: number,
	places: Readonly<Record<string, readonly [line: number, seen?: Hidden]>>,
): SelectQuestion {
	const choices = Object.entries(places).map(([iconName, [speak, more]], i) => {
		return { icon: `${number}_${i + 1}`, iconName, speak: [speak], spineName: "nan", ...more };
	});
	return { qes: [line], answer: number, spineName: "su_guan", choices };
}

/** What stands behind the supervisor, with what lies on it, and how far it is pulled out before everybody's feet. */
const PULLED: Readonly<Record<string, readonly [names: readonly string[], x: number]>> = {
	bing_xiang: [["bing_xiang", "fridge cloth", "pi_jiu", "niu_nai"], -160],
	bing_gui: [["bing_gui", "freezer cloth", "mian_2"], -270],
};
const pull = (thing: string, way: 1 | -1): Cue => {
	const [names, x] = PULLED[thing] ?? [[], 0];
	return together(...names.map((name) => [moveBy(name, 0.4, { x: way * x, y: way * -375 })]));
};

/** What a thing of the room shows; it closes again by itself. */
const opens = (spineName: string, animation: string, correct = false, before: Cues = []): Hidden => ({
	spineName,
	animation,
	correct,
	before: [...before, pull(spineName, 1)],
});

/** Seven things in a dormitory must be hidden before the supervisor has looked everywhere. */
export class Level4150 extends SelectPanelFrame {
	protected override total = 7;
	/** She says where she will look. */
	protected override select = { loops: true, keepsWords: true };
	/** Who is caught sits on what is looked for; then both stand up, and the room is seen. */
	protected override intro = [
		loop("nan", "sits"),
		loop("su_guan", "sniffs"),
		wait(0.8),
		hide("steam"),
		loop("nan", "idle"),
		loop("su_guan", "idle"),
		moveAll(0.5, {
			nan: { x: -122, y: -200, scale: 1.08 },
			su_guan: { x: 184, y: -214, scale: 1.2 },
			guo: { x: -262, y: -140, scale: 1.55 },
		}),
	];
	json = [
		question(1, 1, {
			头顶: [2, { animation: "4150_2", before: [hide("guo")] }],
			柜子: [3, { ...opens("chuang", "4150_3"), before: [hide("guo")] }],
			脚底: [
				4,
				{
					correct: true,
					before: [
						moveTo("guo", 0.4, { x: -100, y: -158 }),
						hide("guo/smell"),
						moveBy("nan", 0.3, { y: 62 }),
					],
				},
			],
		}),
		question(2, 5, {
			贿赂: [6, { animation: "4150_6", before: [hide("mian_2")] }],
			头顶: [7, { correct: true, before: [hide("mian_2"), wear("nan", "4150_7")] }],
			肚子: [8, { animation: "4150_8", before: [hide("mian_2")] }],
		}),
		question(3, 9, {
			给舍友: [10],
			换成奶: [11, { correct: true, before: [swap("pi_jiu", "niu_nai")] }],
			喝掉: [12, { animation: "4150_12", before: [hide("pi_jiu")] }],
		}),
		question(4, 13, {
			饮料: [14, opens("bing_xiang", "4150_14")],
			鞋子: [15, opens("bing_xiang", "4150_15", true)],
			书籍: [16, opens("bing_xiang", "4150_16")],
		}),
		question(5, 17, {
			不动: [18],
			柜子: [19, { ...opens("chuang", "4150_19", true), before: [hide("gou")], after: [say(33)] }],
			上交: [20, { animation: "4150_20", before: [hide("gou")] }],
		}),
		question(6, 21, {
			雪糕: [22, opens("bing_gui", "4150_22")],
			女友: [23, opens("bing_gui", "4150_23", false, [hide("nv")])],
			水: [24, opens("bing_gui", "4150_24", true)],
		}),
		{
			...question(7, 25, {
				床上: [26, { before: [hide("nv"), show("bei_zi")] }],
				冰柜: [31, opens("bing_gui", "4150_23", false, [hide("nv")])],
				床下: [32, { ...opens("chuang", "4150_28"), before: [hide("nv")] }],
			}),
			// She is put into the coat that hangs there in full view, and comes down in it.
			found: {
				thing: "da_yi",
				scene: [
					hide("nv"),
					once("da_yi", "4150_29"),
					say(27),
					moveAll(0.5, { da_yi: { x: 55, y: -150 }, su_guan: { x: 262 } }),
					loop("su_guan", "4150_32"),
					say(30),
				],
			},
		},
	];
	protected override revive = [];

	/** She has to be carried to where she hides: pressing her is no place. */
	protected override initData(): void {
		super.initData();
		const drag = this.thing("nv")?.get(Drag);
		if (drag) drag.takesPress = false;
	}

	override pressedLoose(item: Node): void {
		super.pressedLoose(item);
		this.answerBy(this.turn === 7 ? 34 : 36);
	}

	/** She herself says why not there, or not yet. */
	protected override notTaken({ carried }: Drop): void {
		if (carried >= BACK) this.vainMoves.add();
		this.answerBy(this.turn === 7 ? 35 : 36);
	}

	/** The supervisor has an opinion on each answer. */
	protected override sceneOf(choice: SelectTableEntry): Cues {
		const scene = super.sceneOf(choice);
		if (!choice.correct) return [...scene, loop("su_guan", "4150_30"), this.here({ 7: [] }, [say(28)])];
		const things = this.rest("su_guan", "bing_xiang", "bing_gui", "chuang");
		// Nobody nods at shoes of three years.
		const finds = this.turn === 4 ? "4150_15" : "4150_31";
		return [...scene, loop("su_guan", finds), say(40 + this.turn), things, pull(choice.spineName ?? "", -1)];
	}
}
