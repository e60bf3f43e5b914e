import type { Node } from "../../../../engine";
import { GameApp } from "../../app/GameApp";
import { shakeHead } from "../../toolkit/gestures";
import { Triggers } from "../../toolkit/Triggers";
import { type Cues, relax, wait } from "../shared/cues";
import { UNEASY } from "../shared/LevelBase";
import type { Refusal } from "../shared/Refuser";
import { ToolkitFrame } from "../shared/ToolkitFrame";
import { takeAnswers } from "../shared/takeAnswers";
import { linesOf, type QuestionRow, rightPlace } from "./questions";
import { ReplyPanel } from "./ReplyPanel";

/** How the levels with reply buttons differ. */
export interface ReplyForm {
	/** When a right reply counts: as soon as it is tapped, when it has been said, or never; then the panel shows no count. */
	reports: "tapped" | "said" | "never";
	/** The scene can be touched while somebody speaks. */
	openScene: boolean;
	/** Seconds before the next question. */
	pause: number;
	/** The buttons stay from question to question, and a reply may cut the next one short. */
	buttonsStay: boolean;
	/** In automatic play the level replies by itself. */
	playsItself: boolean;
}

const STANDARD: ReplyForm = {
	reports: "said",
	openScene: true,
	pause: 0.3,
	buttonsStay: false,
	playsItself: false,
};

/** A thing of the scene that answers a question, when it has been brought to its target, or tapped. */
export interface Finding {
	/** The question, from 1. With its buttons a hidden thing is shown. */
	readonly question: number;
	readonly scene?: Cues;
	/** It only leads past the question: the panel counts nothing. */
	readonly isSkip?: boolean;
	/** It answers nothing before the question is asked: not while the right reply before it is still said. */
	readonly isHeard?: boolean;
	/** Where it has to be taken out first: the level shows it then, not the question. */
	readonly from?: string;
}

/**
 * Questions, one after the other, each with buttons for the replies. A right reply leads on, a wrong one loses, and
 * after a revive the same question is asked again. What happens round the questions stands in `before`, `asked`, `replied`,
 * `right` and `wrong`, by `here` for single ones. Where something in the scene answers a question, it stands in `found`, or
 * calls a method of the level that calls `answer` or `fail`; a question without replies waits for it alone.
 */
export abstract class ReplyButtonFrame extends ToolkitFrame {
	protected replies: Partial<ReplyForm> = {};
	protected override intro: Cues = [];
	protected override closing: Cues = [];
	/** What happens before each question; it is also seen again after a revive. */
	protected before: Cues = [];
	/** What comes with the buttons: a thing that can be used, a pose. */
	protected asked: Cues = [];
	/** What is seen while a right reply is said: a prop, a gesture of whoever says it. */
	protected replied: Cues = [];
	/** What follows a right reply, up to the next question. */
	protected right: Cues = [];
	/** What follows a wrong one, up to `loss`. */
	protected wrong: Cues = [];
	/** Who hears the replies, and responds; else whoever has asked. */
	protected listeners: readonly string[] | null = null;
	/** What in the scene answers a question, by the name of the thing. */
	protected found: Readonly<Record<string, Finding>> = {};
	/** The line that answers a button which leads nowhere, because something in the scene is wanted. */
	protected vain: number | null = null;
	/** The questions, in their order. */
	abstract readonly jsonArr: readonly QuestionRow[];
	/** What stands on the buttons of each question. */
	btnOpt: readonly (readonly string[])[] = [];
	/** The question, from 1. */
	count = 1;
	/** The question waits for its answer. */
	isClick = true;
	/** The place of the last reply among the buttons, from 0. */
	protected chosen = 0;
	/** A right reply is being talked about: the next question is as good as asked. */
	private leadsOn = false;
	/** What has answered that question already. */
	private foretold = "";
	private panel = new ReplyPanel(null);
	/** Answers that the panel has counted. */
	private answered = 0;

	private replyForm<K extends keyof ReplyForm>(name: K): ReplyForm[K] {
		return this.replies[name] ?? STANDARD[name];
	}

	/** The present question; none after the last one. */
	get question(): QuestionRow | undefined {
		return this.jsonArr[this.count - 1];
	}

	private get isLast(): boolean {
		return this.count === this.jsonArr.length;
	}

	protected override get turn(): number {
		return this.count;
	}

	protected override initData(): void {
		if (this.replyForm("reports") !== "never") this.total ||= this.jsonArr.length;
		this.panel = new ReplyPanel(this.node.child("content"));
		takeAnswers(this.node, Object.keys(this.found), (key) => this.isAskedFor(key));
		this.showBtn();
		this.panel.pause();
	}

	protected override opening(): void {
		this.perform([...this.intro, ...this.before], () => this.ask());
	}

	/** The question takes an answer from now on: a reply as soon as there are buttons for it. */
	showBtn(): void {
		this.isClick = true;
		this.stepIndex = this.count - 1;
		if (this.replyForm("buttonsStay")) this.writeReplies();
	}

	private writeReplies(): void {
		const { question, options } = this;
		this.panel.label(options, question && this.turned(options, rightPlace(question)));
	}

	/** What stands on the buttons of the present question. */
	private get options(): readonly string[] {
		return this.btnOpt[this.count - 1] ?? [];
	}

	/** Asks the question; its last line stays on the screen, and the buttons come. */
	protected ask(): void {
		if (this.foretold) {
			this.locigCommon(null, null, this.foretold);
			return;
		}
		if (this.replyForm("openScene")) this.hideMask();
		else this.showMask();
		if (!this.replyForm("buttonsStay")) this.panel.pause();
		const { count } = this;
		const asked = () => {
			// Whoever has found the answer in the scene meanwhile needs no buttons.
			if (this.isClick && !this.isDecided && this.count === count) this.offer();
		};
		this.speaker.inTurn([...(this.question?.qes ?? []), asked], (id, ended) => this.showSpeak(id, ended));
	}

	/** Shows the buttons: the question has been asked. */
	protected offer(): void {
		this.hideMask();
		this.writeReplies();
		this.panel.show(this.options.length > 0);
		for (const [name, { from }] of Object.entries(this.found))
			if (!from && this.isAskedFor(name)) this.show(name);
		this.perform(this.asked);
		if (!this.question?.ans.length) this.beckonFrom(this.count);
		if (this.replyForm("playsItself") && this.question)
			this.panel.playItself(this, rightPlace(this.question));
	}

	/** Where no reply is right, what answers in the scene stirs. */
	private beckonFrom(question: number): void {
		this.beckon(() => {
			const answer = Object.keys(this.found).find((name) => this.isAskedFor(name));
			if (!answer || this.count !== question) return "";
			const { from } = this.found[answer];
			return from && !this.thing(answer)?.active ? from : answer;
		});
	}

	/** The first answer, from a button or from the scene, closes the question; later ones get false. */
	private takeTurn(): boolean {
		if (!this.isClick || this.isDecided) return false;
		this.isClick = false;
		this.foretold = "";
		this.panel.close();
		if (!this.replyForm("buttonsStay")) this.panel.pause();
		if (!this.replyForm("openScene")) this.showMask();
		return true;
	}

	/** A button has been tapped: the text tells which one, from 0. */
	setContent(_event: unknown, place: string): void {
		const { question } = this;
		const reply = question?.opt[Number(place)];
		if (reply === undefined) {
			this.vainMoves.add();
			this.panel.refuse(Number(place));
			// Whoever is still asking is heard out.
			const answers = this.isClick && !this.isDecided && !this.speaker.isTalking;
			if (this.vain !== null && answers) this.showSpeak(this.vain);
			return;
		}
		if (!question || !this.takeTurn()) return;
		this.chosen = Number(place);
		const isRight = question.ans.includes(reply);
		this.leadsOn = isRight;
		GameApp.eventManager.emit("isStartEvent");
		GameApp.audioManager.playEffect(isRight ? "yes" : "ao");
		// What is used in the scene now would be lost when the player gets another try.
		if (!isRight) {
			this.showMask();
			this.beginMistake();
		}
		const reports = this.replyForm("reports");
		if (isRight && reports === "tapped") this.report();
		if (isRight && this.isLast) this.settle();
		if (isRight) {
			this.feel(UNEASY, false);
			this.perform(this.replied);
		}
		this.say(...linesOf(question, Number(place)), () => {
			if (isRight && reports === "said") this.report();
			if (isRight) this.rightReply();
			else this.wrongReply();
		});
		this.react(isRight);
	}

	private report(): void {
		if (this.replyForm("reports") !== "never") this.updateTipsArray(++this.answered);
	}

	private isAskedFor(thing: string): boolean {
		const { question, isHeard } = this.found[thing] ?? {};
		const isNext = this.leadsOn && !isHeard;
		return question === (isNext ? this.count + 1 : this.isClick && this.count);
	}

	protected override get urgent(): readonly string[] {
		return Object.keys(this.found).filter(
			(name) => this.isAskedFor(name) && this.found[name].scene?.includes(relax),
		);
	}

	/** What answers a later question belongs there, but not yet. */
	protected override whyNot(key: string, target: Node | null): Refusal {
		const isIts = key in this.found && target?.getAll(Triggers).some(({ brushType }) => brushType === key);
		return isIts ? { reason: "early" } : super.whyNot(key, target);
	}

	/** A thing of the scene has been brought or tapped. */
	override locigCommon(_item: Node | null, tapped: Node | null, key: string): void {
		const { question, scene = [], isSkip } = this.found[key] ?? {};
		if (question && this.isAskedFor(key)) {
			if (this.leadsOn) {
				this.foretold = key;
				// Nobody has to hear the reply to its end.
				this.speaker.cut();
			} else this.leadOn(question, !isSkip, scene);
		} else {
			this.vainMoves.add();
			shakeHead(tapped);
		}
	}

	/** Something in the scene answers the question of that number, from 1. It counts once, and only while that is asked. */
	protected answer(number: number, ...scene: Cues): void {
		this.leadOn(number, true, scene);
	}

	private leadOn(number: number, counts: boolean, scene: Cues): void {
		if (this.count !== number || !this.takeTurn()) return;
		GameApp.audioManager.playEffect("yes");
		this.showMask();
		this.panel.show(false);
		this.hideAllduihua();
		if (counts) this.report();
		if (this.isLast) this.settle();
		this.perform(scene, () => this.pass());
	}

	/** Something in the scene ends the question badly: its scene, and the loss. */
	protected fail(...scene: Cues): void {
		if (!this.takeTurn()) return;
		this.hideAllduihua();
		this.loseCall(scene);
	}

	/** What is seen while the reply is said. */
	protected react(isRight: boolean): void {
		this.respond(this.listeners ?? this.asker, isRight);
	}

	/** Whoever has asked the question, if anybody has. */
	private get asker(): string[] {
		const role = this.speakMap.get(`${this.question?.qes[0]}`)?.role;
		return role ? [this.speakers[role]?.[2] ?? role] : [];
	}

	/** A figure of `speakers` idles as it rests between its lines. */
	protected override idleOf(figure: string): string {
		const speaking = Object.entries(this.speakers).find(([role, [, , name = role]]) => name === figure);
		return speaking?.[1][1] ?? super.idleOf(figure);
	}

	/** A right reply has been said: it leads on. */
	protected rightReply(): void {
		this.perform(this.right, () => this.pass());
	}

	/** A wrong reply has been said: it loses. */
	protected wrongReply(): void {
		this.loseCall(this.wrong);
	}

	/** On to the next question, or to the end. */
	protected pass(): void {
		this.putAway();
		this.leadsOn = false;
		this.count++;
		if (this.question) this.correctLogic();
		else this.winCall();
	}

	/** Asks the present question after a pause. */
	correctLogic(): void {
		this.showBtn();
		const { count } = this;
		this.perform([...this.before, wait(this.replyForm("pause"))], () => {
			if (this.isClick && this.count === count) this.ask();
		});
	}

	override winCall(): void {
		this.panel.show(false);
		super.winCall();
	}

	override loseCall(cues?: Cues, given?: Node | null): void {
		this.panel.show(false);
		super.loseCall(cues, given);
	}

	protected override takeBack(): void {
		super.takeBack();
		this.correctLogic();
	}
}
