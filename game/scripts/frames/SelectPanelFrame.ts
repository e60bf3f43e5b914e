import { Label, type Node, Sprite, stopTweens, tween } from "../../../engine";
import { GameApp } from "../app/GameApp";
import { type Cues, hear, loop, say, start, wait } from "./cues";
import { showRing } from "./ring";
import type { StageForms } from "./StageFrame";
import { StoryFrame } from "./StoryFrame";

/** A thing that can be chosen as the answer to a question. */
export interface SelectTableEntry {
	/** Its picture, without the path that a level's pictures share. */
	readonly icon: string;
	/** What stands under it, where a level names its things. */
	readonly iconName?: string;
	readonly correct?: boolean;
	/** What is said when it has been taken. */
	readonly speak?: readonly number[];
	/** The figure that answers, if it isn't the question's own, and how. */
	readonly spineName?: string;
	readonly animation?: string;
	/** A line that is only heard at the same moment. */
	readonly effectID?: number;
	/** What else happens before the lines, and after them. */
	readonly before?: Cues;
	readonly after?: Cues;
}

/** A question, with its three things in the order of the panel. */
export interface SelectQuestion<C extends SelectTableEntry = SelectTableEntry> {
	/** How it is asked. */
	readonly qes: readonly number[];
	/** The answer that a right choice counts as, at once. */
	readonly answer?: number;
	/** The figure that asks. */
	readonly spineName?: string;
	readonly choices: readonly C[];
}

/** How the panel of a level moves and looks. */
export interface SelectForm {
	/** Where it stands when it is open, and when it is away. */
	in: number;
	out: number;
	/** Seconds of a slide. */
	seconds: number;
	/** The path of the things' pictures. */
	pictures: string;
	/** The figures loop how they answer. */
	loops: boolean;
	/** Seconds between the last line and what follows. */
	rest: number;
}

const STANDARD: SelectForm = { in: -360, out: -906, seconds: 1, pictures: "img/", loops: false, rest: 0 };

/** How far the pages of a strip lie apart. */
const PAGE = 752;

/**
 * Questions, one after the other: each opens a panel with three things, and the player takes one. A right one leads on,
 * a wrong one loses, and after a revive the same question is asked again. In many levels no thing of the last question
 * is right: something in the scene is.
 */
export abstract class SelectPanelFrame<C extends SelectTableEntry = SelectTableEntry> extends StoryFrame {
	protected closing: Cues = [wait(1.2)];
	protected select: Partial<SelectForm> = {};
	abstract readonly json: readonly SelectQuestion<C>[];
	/** The question, from 0. */
	count = 0;
	/** A choice is being answered; until the next question no other one counts. */
	isClick = false;

	protected get usual(): Partial<StageForms> {
		return { ...super.usual, voice: "clip", missing: "call", events: "none" };
	}

	private selectForm<K extends keyof SelectForm>(name: K): SelectForm[K] {
		return this.select[name] ?? STANDARD[name];
	}

	init(levelConfig: Parameters<StoryFrame["init"]>[0]): void {
		super.init(levelConfig);
		GameApp.eventManager.on("ShowDTips", this.ShowDTips, this);
	}

	onDisable(): void {
		GameApp.eventManager.off("ShowDTips", this.ShowDTips, this);
		super.onDisable();
	}

	protected opening(): void {
		this.showTips(false);
		this.perform(this.intro, () => this.showQes());
	}

	protected get question(): SelectQuestion<C> {
		return this.json[this.count];
	}

	// ---- a question

	/** Asks the question, and opens the panel. */
	showQes(): void {
		this.isClick = false;
		this.hideMask();
		this.say(...this.question.qes, () => {
			// Whoever has found the answer in the scene meanwhile needs no panel.
			if (!this.isClick) this.showSelect(0);
		});
	}

	/** Slides the panel in (0) or away (1). */
	showSelect(mode: 0 | 1): void {
		const panel = this.thing("select");
		if (!panel) return;
		const opens = mode === 0;
		if (opens) this.setSelectIcon();
		this.showTips(opens);
		this.showMask();
		panel.active = true;
		stopTweens(panel);
		const seconds = this.selectForm("seconds");
		tween(panel)
			.to(seconds, { y: this.selectForm(opens ? "in" : "out") })
			.start();
		this.after(seconds, () => {
			if (opens) this.hideMask();
			else if (this.isClick) panel.active = false;
		});
	}

	private get slots(): readonly Node[] {
		return this.thing("select/layout")?.children ?? [];
	}

	/** Puts the things of the question into the panel. */
	setSelectIcon(): void {
		const { question } = this;
		for (const [i, slot] of this.slots.entries()) {
			const choice = question.choices[i];
			const label = slot.child("text")?.get(Label);
			if (label) label.text = choice.iconName ?? "";
			const path = this.selectForm("pictures") + choice.icon;
			GameApp.assetsManager.loadSpriteFrame2(this.node.name, path, (picture) => {
				const sprite = slot.child("img")?.get(Sprite);
				if (picture && sprite?.valid && question === this.question) sprite.picture = picture;
			});
		}
	}

	/** The player takes a thing: the text tells which one. */
	click(_event: unknown, index: string): void {
		const { answer, choices } = this.question;
		const choice = choices[Number(index)];
		if (!choice || !this.takeTurn()) return;
		this.showSelect(1);
		GameApp.eventManager.emit("isStartEvent");
		if (choice.correct && answer !== undefined) this.updateTipsArray(answer);
		this.react(choice);
	}

	/** The first answer, from the panel or from the scene, closes the question and the input; later ones get false. */
	protected takeTurn(): boolean {
		if (this.isClick || this.isDecided) return false;
		this.isClick = true;
		this.showMask();
		return true;
	}

	/** A choice is answered, and leads on or loses. */
	protected react(choice: C): void {
		this.perform(this.sceneOf(choice), () => this.follow(choice));
	}

	/** How a choice is answered. */
	protected sceneOf({ spineName, animation, effectID, before = [], speak = [], after = [] }: C): Cues {
		const figure = spineName ?? this.question.spineName ?? "";
		const acts = this.selectForm("loops") ? loop : start;
		return [
			...(animation ? [acts(figure, animation)] : []),
			...(effectID ? [hear(effectID)] : []),
			...before,
			say(...speak),
			...after,
			wait(this.selectForm("rest")),
		];
	}

	private follow(choice: C): void {
		if (!choice.correct) this.loseComm();
		else if (this.count < this.json.length - 1) this.moveBG();
		else this.winCall();
	}

	/** On to the next question; a strip of pages, "content", moves by one. */
	protected moveBG(seconds = 1): void {
		this.count++;
		if (this.isStepAnswer) this.stepIndex++;
		const strip = this.mapNode.child("content");
		if (strip) tween(strip).by(seconds, { x: -PAGE }).start();
		this.after(strip ? seconds : 0, () => this.showQes());
	}

	// ---- the end

	/** A wrong choice. In a level that forgives it, it leads on as well. */
	protected loseComm(): void {
		this.loseCall();
	}

	/** The same question is asked again. */
	protected takeBack(): void {
		const { spineName } = this.question;
		const idles = spineName ? [this.rest(spineName)] : [];
		this.perform([...idles, ...(this.revive ?? [])], () => this.showQes());
	}

	// ---- hints of the style "D": a ring round the right thing, while the panel is open

	private showTips(canAsk: boolean): void {
		for (const slot of this.slots) {
			const ring = slot.child("circle");
			if (ring) ring.active = false;
		}
		if (this.levelConfig.tipType === "D") GameApp.eventManager.emit("updateTipsArray", canAsk ? 0 : -1);
	}

	ShowDTips(): void {
		for (const [i, slot] of this.slots.entries())
			if (this.question.choices[i]?.correct) showRing(slot, "red");
	}
}
