import { SelectPanelFrame, type SelectQuestion } from "../scripts/frames/choose/SelectPanelFrame";
import {
	type Cues,
	hide,
	inTheDark,
	loop,
	moveTo,
	once,
	say,
	show,
	together,
	turn,
} from "../scripts/frames/shared/cues";

/** Where the visitors come from, and where the guard takes the monsters. */
const FAR = 800;

/** The things of the panel: what stands under each, its picture and its line. */
type Cards = Readonly<Record<string, readonly [icon: string, line: number]>>;

/** Six guests want to get on the last train. Whatever gives one away sends him off; who gets in is found out at the end. */
export class Level4128 extends SelectPanelFrame {
	protected override total = 6;
	protected override decidesAtLast = true;
	/** While he is away with the last one there is nobody to come near to. */
	protected override comesNear = false;
	/** A hint is about whoever stands there now. */
	override isStepAnswer = true;
	/** What guests say gives them away. */
	protected override select = { keepsWords: true };
	json = [
		this.visit("1binggan", 31, 0, { 火龙果: ["6", 4], 矿泉水: ["7", 5], 魔方: ["8", 25] }),
		this.visit("2dazui", 32, 1, { 臭豆腐: ["10", 6], 魔鬼辣椒: ["11", 7], 榴莲: ["12", 8] }),
		this.visit("3shenv", 33, 1, { 矿泉水瓶: ["14", 9], 化妆镜: ["15", 10], 吹风机: ["16", 11] }),
		this.visit("4ganran", 34, 0, { 体温枪: ["18", 12], 生肉: ["19", 13], 消毒水: ["20", 14] }),
		this.visit("5jiangshi", 35, 1, { 吹风机: ["22", 15], 植物: ["23", 16], 脑花: ["24", 17] }),
		{
			...this.visit("6langren", 36, -1, { 墨镜: ["26", 18], 电钻: ["27", 19], 指甲剪: ["28", 26] }),
			// The moon gives him away, once it shines in.
			found: {
				thing: "29chuangClick",
				scene: [
					hide("kou_dai"),
					turn("29chuangClick"),
					show("yueguang"),
					loop("6langren", "4128_29"),
					say(20),
					...this.sendsOff("6langren"),
				],
			},
		},
	];
	protected override closing = [
		hide("eyes"),
		say(22),
		once("0baoan", "4128_30"),
		loop("0baoan", "howls"),
		moveTo("0baoan", 0.5, { x: 56 }),
		say(23),
	];
	protected override loss = [inTheDark(show("4128_30")), say(21)];

	/** He has something in his pockets for every guest. */
	protected override offer(): void {
		this.show("kou_dai");
	}

	/** The player looks what it is. */
	ClickCall(): void {
		if (this.isClick || this.isDecided) return;
		this.show("kou_dai", false);
		this.showSelect(0);
	}

	private visit(who: string, asks: number, right: number, cards: Cards): SelectQuestion {
		return {
			qes: [asks],
			answer: asks - 30,
			spineName: who,
			comes: [show(who), moveTo(who, 0.7, { x: 226 })],
			choices: Object.entries(cards).map(([iconName, [icon, line]], i) => ({
				iconName,
				icon,
				correct: i === right,
				animation: `4128_${icon}`,
				speak: [line],
				after: i === right ? this.sendsOff(who) : this.letsIn(who),
			})),
		};
	}

	private sendsOff(who: string): Cues {
		return [
			moveTo("0baoan", 0.5, { x: -20 }),
			together([moveTo(who, 0.7, { x: -FAR })], [moveTo("0baoan", 0.7, { x: -FAR })]),
			hide(who),
			moveTo("0baoan", 0.6, { x: -230 }),
		];
	}

	private letsIn(who: string): Cues {
		return [say(3), moveTo(who, 0.7, { x: FAR }), hide(who), show(`${who} on board`)];
	}
}
