import { Label, type Node, type Point, Sprite, stopTweens, tween } from "../../../../engine";
import { GameApp } from "../../app/GameApp";
import { seenAt } from "../../toolkit/stir";
import { isAlive } from "../../toolkit/whatMatters";
import { MaskUtils } from "../../utils/MaskUtils";
import { type Cues, hear, hide, loop, type Stage, say, show, start, wait, wear } from "../shared/cues";
import { UNEASY } from "../shared/LevelBase";
import { showRing } from "../shared/ring";
import type { Voice } from "../shared/StageFrame";
import { ToolkitFrame } from "../shared/ToolkitFrame";
import { takeAnswers } from "../shared/takeAnswers";
import { PulledOut } from "./PulledOut";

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
	/** What that figure wears from then on. */
	readonly skin?: string;
	/** A line that is only heard at the same moment. */
	readonly effectID?: number;
	/** What else happens before the lines, and after them. */
	readonly before?: Cues;
	readonly after?: Cues;
}

/** A question, with its things in the order of the panel. */
export interface SelectQuestion<C extends SelectTableEntry = SelectTableEntry> {
	/** How it is asked. */
	readonly qes: readonly number[];
	/** The answer that a right choice counts as, at once. */
	readonly answer?: number;
	/** The figure that asks. */
	readonly spineName?: string;
	/** How `spineName` comes in; it is also seen again after a revive. */
	readonly comes?: Cues;
	/** How it goes when the question has been answered. */
	readonly goes?: Cues;
	/**
	 * What the scene has for it: a thing that is shown with the question, by its name, and what happens when it has been
	 * brought to its target, or tapped. If it is somebody who stands there already, that figure gives way to it.
	 */
	readonly found?: { readonly thing: string; readonly insteadOf?: string; readonly scene: Cues };
	/** The things of the panel; none where only the scene has the answer. */
	readonly choices: readonly C[];
}

/** How the panel of a level moves and looks. */
export interface SelectForm {
	/** Where it stands when it is open. */
	in: number;
	/** The path of the things' pictures. */
	pictures: string;
	/** The figures loop how they answer. */
	loops: boolean;
	/** Seconds between the last line and what follows. */
	rest: number;
	/** The strip of pages in the scene, and how far it moves from question to question. */
	strip: string;
	page: { readonly x?: number; readonly y?: number };
	/** The chosen thing is held up first, by the thing "chosen" of the scene. */
	presents: boolean;
	/** The panel lies in the scene: it is there with the question, and can be used while that is asked. */
	stays: boolean;
	/** The panel comes while the question is asked. */
	atOnce: boolean;
	/** What has been asked stands on over the open panel, which says something else. */
	keepsWords: boolean;
}

/** Where the panel stands when it is away. */
export const PANEL_AWAY = -906;
/** How densely a thing is seen that has been picked already. */
const PICKED = 90;
/** Seconds of its slide. */
const SLIDE = 1;

const STANDARD: SelectForm = {
	in: -360,
	pictures: "img/",
	loops: false,
	rest: 0,
	strip: "content",
	page: { x: -752 },
	presents: false,
	stays: false,
	atOnce: false,
	keepsWords: false,
};

/**
 * Questions, one after the other: each opens a panel with some things, and the player takes one. A right one leads on,
 * a wrong one loses, and after a revive the same question is asked again; or all are judged at the end. In many levels no
 * thing of the last question is right: something in the scene is. A level without a panel lets things of its scene call
 * `click`.
 */
export abstract class SelectPanelFrame<C extends SelectTableEntry = SelectTableEntry> extends ToolkitFrame {
	protected override closing: Cues = [];
	protected select: Partial<SelectForm> = {};
	/** Wrong choices lead on as well, and the level is decided after the last one: all of them must be right. */
	protected decidesAtLast = false;
	/** How every choice sounds, where that isn't to tell at once whether it is right. */
	protected readonly choiceSound: string = "";
	/** Input opens only with the panel: what else can be pressed may lose. */
	protected asksFirst = false;
	/** After a revive input is open while the question is asked again, if the scene has its answer. */
	protected remembersFound = false;
	private isAskedAgain = false;
	/** The question that hints are about. */
	private hinted = 0;
	/** Who responds to what is chosen, beside the one who answers it. */
	protected listeners: readonly string[] = [];
	/** The questions, each with what can be chosen. */
	abstract readonly json: readonly SelectQuestion<C>[];
	/** What stands over the panel for each question, if not the line that has asked it. */
	tips: readonly string[] = [];
	/** The question, from 0. */
	count = 0;
	/** A choice is being answered; until the next question no other one counts. */
	isClick = false;

	protected override voice: Voice = "clip";

	private selectForm<K extends keyof SelectForm>(name: K): SelectForm[K] {
		return this.select[name] ?? STANDARD[name];
	}

	/** What the pictures of the things have before their names. */
	get picturePath(): string {
		return this.selectForm("pictures");
	}

	/** Whether the chosen thing is held up first. */
	get presents(): boolean {
		return this.selectForm("presents");
	}

	override init(levelConfig: Parameters<ToolkitFrame["init"]>[0]): void {
		super.init(levelConfig);
		GameApp.eventManager.on("ShowDTips", this.ShowDTips, this);
		for (const [i, slot] of this.slots.entries())
			Object.assign(slot.add(PulledOut), {
				isTakenAt: (at: Point) => this.isAskerAt(at),
				taken: () => this.click(null, `${i}`),
			});
	}

	/** Whether one sees there who asks; where nobody does by name, anybody there. */
	private isAskerAt(at: Point): boolean {
		const { spineName } = this.question;
		const seen = seenAt(this.mapNode, at);
		const asker = spineName ? this.thing(spineName) : null;
		return !!seen && (asker ? seen === asker || asker.holdsNode(seen) : isAlive(seen));
	}

	protected override initData(): void {
		const keys = this.json.flatMap(({ found }) => found?.thing ?? []);
		takeAnswers(this.node, keys, (key) => !this.isClick && this.wanted.includes(key));
	}

	protected override opening(): void {
		this.showTips(false);
		this.perform(this.intro, () => this.showQes());
	}

	protected get question(): SelectQuestion<C> {
		return this.json[this.count];
	}

	protected override get turn(): number {
		return this.count + 1;
	}

	/** What the scene has that counts just now; the first of it stirs once the player is stuck. */
	protected get wanted(): readonly string[] {
		return this.question.found ? [this.question.found.thing] : [];
	}

	private get panel(): Node | undefined {
		return this.node.descendants().find(({ name }) => name === "select");
	}

	// ---- a question

	/** Asks the question, and opens the panel. */
	showQes(): void {
		this.isClick = false;
		this.hintsFor(this.count);
		const { comes = [], qes, choices, found } = this.question;
		const isKnown = this.isAskedAgain && !!found && this.remembersFound;
		this.isAskedAgain = false;
		// What lies in the scene among the choices comes with them, if these wait for the question.
		const comesLast = this.asksFirst && this.selectForm("stays");
		const bringFound = () => {
			if (!found) return;
			this.show(found.thing);
			if (found.insteadOf) this.show(found.insteadOf, false);
		};
		if (!comesLast) bringFound();
		// A panel that stays shows the new things from the moment in which somebody comes to ask for them.
		if (this.selectForm("stays")) this.showSelect(0);
		const isOpen = isKnown || !this.asksFirst;
		const ask = () => {
			// The scene had the answer before the question.
			if (this.isClick) return;
			// What the scene has for the question is taken while that is asked.
			if (isOpen) this.hideMask();
			else this.showMask();
			this.beckonOn();
			if (this.selectForm("stays")) {
				const opens = () => {
					bringFound();
					this.hideMask();
				};
				this.speaker.inTurn(comesLast ? [...qes, opens] : qes, (id, ended) => this.showSpeak(id, ended));
				return;
			}
			if (this.selectForm("atOnce") && choices.length) {
				this.offer();
				this.say(...qes);
				return;
			}
			this.say(...qes, () => {
				if (!isOpen) this.hideMask();
				// Whoever has found the answer in the scene meanwhile needs no panel.
				if (!this.isClick && choices.length) this.offer();
			});
		};
		if (isKnown) this.hideMask();
		else if (comes.length) this.showMask();
		this.perform(comes, ask);
	}

	/** Where the scene has the answer, it stirs until the question is answered. */
	private beckonOn(): void {
		const { count } = this;
		this.beckon(() => (this.count === count && !this.isClick && this.wanted[0]) || "");
	}

	/** The question has been asked: as a rule the panel comes by itself. */
	protected offer(): void {
		this.showSelect(0);
	}

	/** Slides the panel in (0) or away (1). */
	showSelect(mode: 0 | 1): void {
		const { panel } = this;
		if (!panel) return;
		const opens = mode === 0;
		if (opens) this.setSelectIcon();
		this.showTips(opens);
		panel.active = true;
		if (this.selectForm("stays")) {
			panel.y = this.selectForm("in");
			return;
		}
		if (opens && this.selectForm("keepsWords")) MaskUtils.getInstance().ShowMask();
		else this.showMask();
		stopTweens(panel);
		tween(panel)
			.to(SLIDE, { y: opens ? this.selectForm("in") : PANEL_AWAY })
			.start();
		this.after(SLIDE, () => {
			if (opens) this.hideMask();
			else if (this.isClick) panel.active = false;
		});
	}

	private get slots(): readonly Node[] {
		return this.panel?.child("layout")?.children ?? [];
	}

	/** Puts the things of the question into the panel. */
	setSelectIcon(): void {
		const { question } = this;
		const caption = this.panel?.child("caption")?.get(Label);
		const asked = this.speakMap.get(`${question.qes.at(-1)}`);
		if (caption) caption.text = this.tips[this.count] || asked?.duihua || asked?.zimu || "";
		const { length } = question.choices;
		this.centre(length);
		for (const [i, slot] of this.slots.entries()) {
			const choice = question.choices[i];
			slot.active = !!choice;
			slot.opacity = 255;
			if (!choice) continue;
			const label = slot.child("text")?.get(Label);
			if (label) label.text = choice.iconName ?? "";
			const shown = slot.child("img")?.get(Sprite);
			// What lay there before is no answer to this question.
			if (shown) shown.picture = null;
			const path = this.picturePath + choice.icon;
			GameApp.assetsManager.loadSpriteFrame2(this.node.name, path, (picture) => {
				if (picture && shown?.valid && question === this.question) shown.picture = picture;
			});
		}
	}

	/** A row with fewer things than places stands in the middle all the same. */
	private centre(things: number): void {
		const places = this.slots.map(({ position }) => position);
		const layout = this.panel?.child("layout");
		if (!layout || places.length < 2 || places.some(({ y }) => y !== places[0].y)) return;
		layout.x = (Math.max(0, places.length - things) * (places[1].x - places[0].x)) / 2;
	}

	/** The player takes a thing: the text tells which one. */
	click(_event: unknown, index: string): void {
		const { answer, choices } = this.question;
		const tapped = choices[Number(index)];
		if (!tapped || this.isClick || this.isDecided || (this.isHasty && !tapped.correct)) return;
		GameApp.eventManager.emit("isStartEvent");
		const choice = this.picked(tapped);
		// What is one of several that make a choice stays picked; a thing of the scene has no slot.
		const slot = this.slots[Number(index)];
		if (!choice && slot) slot.opacity = PICKED;
		if (!choice || !this.takeTurn()) return;
		this.showSelect(1);
		GameApp.audioManager.playEffect(this.choiceSound || (choice.correct ? "yes" : "ao"));
		if (choice.correct && answer !== undefined) this.updateTipsArray(answer);
		this.react(choice);
	}

	/** What the thing that has been tapped comes to; null where several make one choice, and more must be picked. */
	protected picked(choice: C): C | null {
		return choice;
	}

	/** The hint style "D" has no rows of answers: the panel just counts. */
	override updateTipsArray(id: number): void {
		if (this.levelConfig.tipType === "D") GameApp.eventManager.emit("showProgress");
		else super.updateTipsArray(id);
	}

	/** The first answer, from the panel or from the scene, closes the question and the input; later ones get false. */
	protected takeTurn(): boolean {
		if (this.isClick || this.isDecided) return false;
		this.isClick = true;
		this.hintsFor(Math.min(this.count + 1, this.json.length - 1));
		this.showMask();
		return true;
	}

	/** What has been answered isn't asked again. */
	canFollow(step: number): boolean {
		const answered = this.json.slice(0, this.hinted);
		return !answered.some(({ answer }, i) => (answer ?? i + 1) === step);
	}

	/** Where hints come step by step, they are about this question from now on: the next one as soon as one has been answered. */
	private hintsFor(question: number): void {
		this.hinted = question;
		if (this.isStepAnswer) this.stepIndex = question;
	}

	/** Something of the scene has been brought or tapped. It counts once, and only while it is asked for. */
	override locigCommon(_item: Node | null, _target: Node | null, key: string): void {
		const { found } = this.question;
		if (found?.thing !== key || !this.takeTurn()) return;
		GameApp.audioManager.playEffect("yes");
		if (this.panel?.active) this.showSelect(1);
		this.hideAllduihua();
		this.updateTipsArray(this.count + 1);
		this.settleLast();
		this.perform(found.scene, () => this.leadOn());
	}

	/** The present question is answered rightly: with the last one, and no wrong one before it, the level is won. */
	private settleLast(): void {
		if (this.count === this.json.length - 1 && (!this.decidesAtLast || this.allRight())) this.settle();
	}

	/** A choice is answered, and leads on or loses. */
	protected react(choice: C): void {
		if (choice.correct) this.settleLast();
		if (choice.correct && 2 * (this.count + 1) >= this.json.length) this.feel(UNEASY, false);
		const scene = this.sceneOf(choice);
		if (choice.correct || this.decidesAtLast) this.perform(scene, () => this.leadOn());
		else this.loseComm(scene);
		this.respond(this.listeners, !!choice.correct);
	}

	/** How a choice is answered. */
	protected sceneOf(choice: C): Cues {
		const { icon, spineName, animation, skin, effectID, before = [], speak = [], after = [] } = choice;
		const figure = spineName ?? this.question.spineName ?? "";
		const acts = this.selectForm("loops") ? loop : start;
		return [
			...(this.presents ? this.present(icon) : []),
			...(skin ? [wear(figure, skin)] : []),
			...(animation ? [acts(figure, animation)] : []),
			...(effectID ? [hear(effectID)] : []),
			...before,
			say(...speak),
			...after,
			wait(this.selectForm("rest")),
		];
	}

	/** The question has been answered: on to the next one, or to the end. */
	protected leadOn(): void {
		this.perform(this.question.goes ?? [], () => {
			if (this.count < this.json.length - 1) this.moveBG();
			else this.finish();
		});
	}

	/** The last question has been answered. */
	protected finish(): void {
		if (!this.decidesAtLast || this.allRight()) this.winCall();
		else this.loseCall();
	}

	/** Holds the chosen thing up for a moment. */
	private present(icon: string): Cues {
		const shown = (stage: Stage, next: () => void) => {
			const sprite = stage.thing("chosen/img")?.get(Sprite);
			GameApp.assetsManager.loadSpriteFrame2(this.node.name, this.picturePath + icon, (picture) => {
				if (sprite?.valid) sprite.picture = picture ?? null;
				next();
			});
		};
		return [shown, show("chosen"), wait(1), hide("chosen")];
	}

	/** On to the next question, of which there must be one; a strip of pages moves by one. */
	private moveBG(seconds = 1): void {
		this.count++;
		const strip = this.mapNode.child(this.selectForm("strip"));
		if (strip) tween(strip).by(seconds, this.selectForm("page")).start();
		this.after(strip ? seconds : 0, () => this.showQes());
	}

	// ---- the end

	/** A wrong choice, with its scene, which a revive takes back. */
	protected loseComm(scene: Cues): void {
		this.loseCall(scene);
	}

	/** The same question is asked again. */
	protected override takeBack(): void {
		const { spineName } = this.question;
		const all = [...this.listeners, ...(spineName ? [spineName] : [])];
		this.isAskedAgain = true;
		this.perform([this.rest(...all), ...(this.revive ?? [])], () => this.showQes());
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
