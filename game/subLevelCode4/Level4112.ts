import { type Node, Sprite } from "../../engine";
import { GameApp } from "../scripts/app/GameApp";
import { ItemTray } from "../scripts/frames/give/ItemTray";
import {
	type Cue,
	hear,
	hide,
	inTheDark,
	moveTo,
	playCues,
	say,
	show,
	showOnly,
	swap,
	unseen,
	wait,
	write,
} from "../scripts/frames/shared/cues";
import { ToolkitFrame } from "../scripts/frames/shared/ToolkitFrame";
import { ReplyPanel } from "../scripts/frames/talk/ReplyPanel";
import { ArrayUtil } from "../scripts/utils/ArrayUtil";

/** Seconds between two letters that are typed. */
const LETTER = 0.05;
/** Seconds that each of them can be read when the last one stands there. */
const READ = 0.06;
/** So many questions may be asked in a round. */
const ASKED = 3;
/** The lines of the questions of each round; the answer to each is the line 50 later. */
const ROUNDS = [
	[11, 12, 13, 14, 15],
	[16, 17, 18, 19, 20],
	[21, 22, 23, 24, 25],
];
/** What can be said of the case. */
export const CLUES_4112: Readonly<Record<string, string>> = {
	cold: "太冷了",
	rabbit: "兔子",
	nose: "想要鼻子",
	sun: "太阳",
	boy: "小男孩",
	scarf: "围巾",
	heating: "暖气",
	cat: "猫",
	himself: "雪人自己",
	diet: "想减肥",
};
/** Who did it, why, and with what. */
const TRUTH = ["himself", "cold", "water"];
/** What is said to whoever presses him that can't tell anything any more; the last line when nothing else is left to find there. */
const SILENT_WITNESSES: Readonly<Record<string, readonly number[]>> = { ghost: [10], body: [26, 27] };
/** What makes the detective doubt the first clue that is wrong. */
const DOUBTS = [31, 32, 33];

/** A snowman has melted. A detective goes back to the evening before, asks nine questions, and puts the case together. */
export class Level4112 extends ToolkitFrame {
	protected override readonly noticesEarly = true;
	protected override total = 3;
	protected override introWaits = false;
	protected override intro = [
		this.types(
			"你是一名具有死亡回溯能力的著名侦探。但能量有限，每个回溯片段中只能挑选三个问题进行询问，努力找出真凶吧...",
		),
	];
	protected override closing = [
		hide("bj3", "propScrollView"),
		moveTo("tan", 0.3, { y: -190, scale: 0.95 }),
		show("bj2", "bj2/cups"),
		hear(5),
		say(1),
		unseen(hide("bj2"), show("tan_chuangEnd"), moveTo("tan", 0, { x: -160, y: -265, scale: 1.05 })),
		say(2),
	];
	private panel = new ReplyPanel(null);
	private round = 0;
	private open: readonly number[] = [];
	/** Those that stand on the buttons. */
	private offered: readonly number[] = [];
	private readonly slots: string[] = [];
	private tray?: ItemTray;
	/** How many texts have been typed on the card: only the last one goes on. */
	private texts = 0;

	protected override initData(): void {
		this.panel = new ReplyPanel(this.node.descendants().find(({ name }) => name === "options"));
	}

	/** A text that is typed on a card, letter by letter. */
	private types(text: string): Cue {
		return (stage, next) => {
			let typed = 0;
			const turn = ++this.texts;
			const isOver = () => turn !== this.texts;
			const type = () => {
				if (isOver()) {
					this.cancel(type);
					return;
				}
				typed++;
				if (typed % 3 === 1) stage.hear(4);
				playCues([write("wordGC/word", text.slice(0, typed))], stage, () => {});
				if (typed < text.length) return;
				this.cancel(type);
				this.after(text.length * READ, () => {
					if (!isOver()) playCues([hide("wordGC")], stage, next);
				});
			};
			playCues([write("wordGC/word", ""), show("wordGC")], stage, () => this.every(LETTER, type));
		};
	}

	/** A tap, or something that has been brought to the board. */
	override locigCommon(dragged: Node | null, target: Node | null, key: string): void {
		if (dragged && target) this.puts(key, target);
		else if (key === "cup") this.begins();
		else if (key === "sub") this.judges();
		else this.looks(key === "now");
	}

	/** Back in the present nobody is there to be asked. */
	private looks(isNow: boolean): void {
		this.perform([isNow ? swap("bj2", "bj1") : swap("bj1", "bj2")]);
		this.panel.show(!isNow);
		this.show("msg", !isNow);
	}

	/** The cup is all that there is to tap at first; at the board one clue doesn't lie with the others. */
	protected override help(): void {
		super.help();
		if (!this.isInputOpen) return;
		if (this.thing("bj3")?.active && this.thing("water")?.active) this.say(9);
		else if (this.thing("cup")?.active) this.say(8);
	}

	/** The dead man and his ghost are what everybody presses first. */
	override pressedInVain(thing: Node): void {
		super.pressedInVain(thing);
		const lines = SILENT_WITNESSES[thing.name] ?? [];
		const line = this.thing("cup")?.active ? lines[0] : lines.at(-1);
		if (line && this.isInputOpen && !this.vainMoves.isStuck) this.say(line);
	}

	// ---- the questions

	/** The cup is the first clue; from there he goes back. */
	private begins(): void {
		this.showMask();
		this.updateTipsArray(1);
		this.perform(
			[
				hide("bj1/cup"),
				this.types("死者家中的杯子上，只发现了死者的指纹，真相等待你发现. . ."),
				inTheDark(swap("bj1", "bj2"), show("now", "then")),
			],
			() => this.nextRound(),
		);
	}

	private nextRound(): void {
		this.open = ROUNDS[this.round] ?? [];
		if (!this.open.length) {
			this.showsBoard();
			return;
		}
		this.perform([showOnly(`bj2/witness/round${this.round + 1}`), say(80 + this.round)], () => this.offers());
	}

	/** Three of the questions that are left, by chance. */
	private offers(): void {
		this.hideMask();
		this.offered = ArrayUtil.randomDaLuan(this.open).slice(0, 3);
		const left = ROUNDS[this.round].length - this.open.length;
		this.panel.label(this.offered.map((id) => this.speakMap.get(`${id}`)?.duihua ?? ""));
		this.panel.show();
		this.perform([show("msg"), write("msg", `${left + 1}/${ASKED}`)]);
	}

	/** One of them is asked, and answered. */
	onClickOpt(_event: unknown, place: string): void {
		const question = this.offered[Number(place)];
		if (this.isDecided || !question) return;
		this.showMask();
		this.panel.close();
		this.panel.show(false);
		this.open = this.open.filter((other) => other !== question);
		const isLast = ROUNDS[this.round].length - this.open.length === ASKED;
		// The next scene waits until the last answer has been read.
		this.perform([hide("msg"), say(question, question + 50), ...(isLast ? [wait(1.5)] : [])], () => {
			if (!isLast) this.offers();
			else {
				this.round++;
				this.nextRound();
			}
		});
	}

	// ---- the board

	private showsBoard(): void {
		this.updateTipsArray(2);
		this.tray = new ItemTray(this, () => {});
		this.tray.fill(
			Object.entries(CLUES_4112).map(([key, caption]) => ({ key, icon: `img/${key}`, caption, stays: true })),
		);
		this.perform(
			[hide("bj1", "bj2", "now", "then"), show("bj3"), moveTo("tan", 0.3, { y: -378, scale: 0.76 }), say(6)],
			() => this.hideMask(),
		);
	}

	/** A slot shows what has been put there last; what lay there is back where it was. */
	private puts(key: string, slot: Node): void {
		const place = Number(slot.name.slice(-1)) - 1;
		const before = this.slots[place];
		if (before) this.lays(before, true);
		this.lays(key, false);
		this.slots[place] = key;
		GameApp.assetsManager.loadSpriteFrame2(this.node.name, `img/${key}`, (picture) => {
			const sprite = slot.child("slot")?.get(Sprite);
			if (sprite?.valid) sprite.picture = picture ?? null;
		});
		this.perform([
			hear(7),
			show(`bj3/${slot.name}/slot`),
			...(TRUTH.every((_, i) => this.slots[i]) ? [show("bj3/subBtn")] : []),
		]);
	}

	/** One clue stands on the table, the others lie in the tray. */
	private lays(key: string, isThere: boolean): void {
		if (key === "water") this.show(key, isThere);
		else this.tray?.lay(key, isThere);
	}

	private judges(): void {
		if (this.isDecided) return;
		if (TRUTH.every((key, i) => this.slots[i] === key)) {
			this.updateTipsArray(3);
			this.winCall();
		} else this.loseCall([say(DOUBTS[TRUTH.findIndex((key, i) => this.slots[i] !== key)])]);
	}
}
