import type { Node } from "../../engine";
import { GameApp } from "../scripts";
import {
	type Cues,
	hear,
	hide,
	loop,
	moveTo,
	once,
	run,
	say,
	show,
	unseen,
	wait,
	wear,
} from "../scripts/frames/cues";
import { SelectPanelFrame, type SelectQuestion } from "../scripts/frames/SelectPanelFrame";

/** A step of the makeover: its answer, its line, and its cards with what they put on him; one of them is right. */
const step = (
	answer: number,
	line: number,
	right: number,
	cards: readonly (readonly [iconName: string, skin: string, ...more: Cues])[],
): SelectQuestion => ({
	qes: [],
	answer,
	choices: cards.map(([iconName, skin, ...more], i) => ({
		icon: `${3 * (answer - 3) + i + 1}`,
		iconName,
		correct: i === right,
		before: [wear("nan", skin), ...more, once("nan", "turns")],
		speak: [20 + 3 * (answer - 3) + i],
		after: i === right ? [say(line)] : [],
	})),
});

/** Something that has grown for three thousand years is made handsome, card by card, and judged at last. */
export class Level4001 extends SelectPanelFrame {
	protected total = 8;
	protected decidesAtLast = true;
	protected select = { presents: true };
	protected intro = [say(1, 2)];
	protected revive = null;
	json = [
		step(3, 6, 0, [
			["水壶", "4fa"],
			["生发水", "5fa"],
			["刮胡刀", "6fa"],
		]),
		step(4, 7, 2, [
			["眼药水", "7tou"],
			["粉扑", "8tou"],
			["拳击手套", "9tou"],
		]),
		step(5, 8, 1, [
			["身体乳", "10guangze"],
			["牛奶", "11body", moveTo("nan", 0.5, { scale: 1.25 })],
			["漂白剂", "12hongdian"],
		]),
		step(6, 9, 1, [
			["菜刀", "13daoshang"],
			["黄瓜片", "14huanggua"],
			["镊子", "15xueban"],
		]),
		step(7, 10, 2, [
			["绳子", "17shengzi"],
			["胸肌背心", "17body"],
			["雌黄酒", "18body"],
		]),
	];
	protected closing = [unseen(hide("door"), loop("nv", "idle4001_21")), say(16, 13, 14), wait(1.2)];
	protected loss = [unseen(hide("door"), loop("nv", "idle4001_20")), say(11, 12), wait(1.2)];

	/** The drops before the cards and after them. */
	private readonly drops: Readonly<Record<string, readonly [answer: number, cues: Cues]>> = {
		wuyun: [
			1,
			[hear(101), once("zhubaobao", "hatches"), hide("zhubaobao"), show("nan", "Darg/xiuwei"), say(3)],
		],
		xiuwei: [
			2,
			[moveTo("nan", 0.6, { scale: 1 }), loop("nan", "idle2"), say(4, 5), run(() => this.showQes())],
		],
		yifu: [8, [loop("nan", "idle3"), say(15)]],
	};

	protected opening(): void {
		this.perform(this.intro, () => this.hideMask());
	}

	/** Something has been dropped on him. */
	locigCommon(_dragged: Node | null, _target: Node | null, key: string): void {
		const [answer, cues] = this.drops[key];
		GameApp.audioManager.playEffect("yes");
		this.updateTipsArray(answer);
		this.showMask();
		this.perform(cues, () => {
			if (key === "yifu") super.finish();
			else if (key === "wuyun") this.hideMask();
		});
	}

	/** He still needs clothes. */
	protected finish(): void {
		this.show("Darg/yifu");
		this.hideMask();
	}
}
