import { SelectPanelFrame, type SelectQuestion } from "../scripts/frames/choose/SelectPanelFrame";
import {
	type Cues,
	either,
	grab,
	hear,
	hide,
	loop,
	moveBy,
	moveTo,
	run,
	say,
	saying,
	show,
	wait,
	wear,
} from "../scripts/frames/shared/cues";
import { talkers } from "../scripts/frames/shared/LevelBase";

/** The right gift on each storey, from 0. */
const RIGHT = [2, 1, 0, 2, 2, 2, null];

/** What the gifts are called. */
const NAMES = [
	["招财猫", "王冠", "课本"],
	["蛋糕", "跑鞋", "大衣服"],
	["电话", "电视", "小狗"],
	["大鼓", "鞭炮", "奶瓶"],
	["咖啡", "第二台电脑", "拔插头"],
	["耳机", "面具", "扫把"],
	["一袋钱", "一袋钱", "一袋钱"],
];

/** What a right gift changes in the flat, by its number. */
const MENDS: Readonly<Record<number, Cues>> = {
	5: [wear("room2", "slim")],
	12: [loop("wawa", "happy")],
	15: [show("dark")],
	18: [hide("luan")],
};

/** A god goes down a house from flat to flat, and grants a wish in each. */
export class Level8039 extends SelectPanelFrame {
	protected override total = 7;
	protected override speakers: ReturnType<typeof talkers> = talkers(
		"shangdi",
		"room1",
		"room2",
		"room3",
		"room4",
		"room5",
		"room6",
		"room7",
	);
	protected override select = { strip: "bg1", page: { y: 800 }, loops: true };
	protected override intro = [saying("shangdi", "begins", 1), moveBy("bg1", 1, { y: 972 })];
	protected override listeners = ["shangdi"];
	json = RIGHT.map(
		(right, i): SelectQuestion => ({
			qes: [i + 2],
			answer: i + 1,
			spineName: `room${i + 1}`,
			// Whoever lives above would have his head cut off by the title.
			comes: [loop("shangdi", "idle"), ...(i ? [hide(`room${i}`)] : [])],
			goes: i < 5 ? [show(`got${i + 1}`)] : [],
			found:
				right === null
					? {
							thing: "cha",
							scene: [say(50), loop("shangdi", "drinks"), wait(1.2), wear("shangdi", "tea"), say(51)],
						}
					: undefined,
			choices: ["", "", ""].map((_, place) => {
				const number = 3 * i + place + 1;
				return {
					icon: `${right === null ? 19 : number}`,
					iconName: NAMES[i][place],
					correct: place === right,
					speak: [number + 20],
					animation: `8039_${number}`,
					before: [run(() => this.goesOn(i, number)), ...(MENDS[number] ?? [])],
				};
			}),
		}),
	);
	/** Whoever has got something stays as it makes him, also when he has spoken. */
	private goesOn(room: number, gift: number): void {
		const does = `8039_${gift}`;
		this.speakers = { ...this.speakers, [`room${room + 1}`]: [does, does] };
	}

	protected override closing = [say(55), loop("shangdi", "happy"), loop("room7", "happy"), hear(52)];
	/** He falls off his cloud; but whoever hasn't learnt anything is fetched by her teacher. */
	protected override loss = [
		say(54),
		hear(53),
		either(
			() => this.count > 0,
			[hide("god/cloud"), loop("shangdi", "8039_27"), moveBy("god", 0.3, { y: -90 })],
			[moveTo("night", 0.5, { opacity: 140 }), grab("room1"), wait(0.4)],
		),
	];
	protected override revive = [];
}
