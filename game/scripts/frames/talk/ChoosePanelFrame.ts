import { GameApp } from "../../app/GameApp";
import type { Cues } from "../shared/cues";
import { UNEASY } from "../shared/LevelBase";
import { linesOf, type QuestionRow } from "./questions";
import { ReplyPanel } from "./ReplyPanel";
import { TalkTouchFrame } from "./TalkTouchFrame";

/**
 * Questions, one after the other, each with buttons for the replies. What happens before the next question, or before
 * the loss, is told in `rightReply` and `wrongReply`. Where no reply is right, something in the scene is: a touchable with
 * `when: () => this.isAsked(8)`, whose act calls `answer`.
 */
export abstract class ChoosePanelFrame extends TalkTouchFrame {
	protected override total = 8;
	protected override intro: Cues = [];
	protected override revive: Cues | null = [];
	/** What happens before each question; it is also seen again after a revive. */
	protected before: Cues = [];
	/** What is seen while a right reply is said: a prop, a gesture of whoever says it. */
	protected replied: Cues = [];
	/** The questions, in their order. */
	abstract readonly ansArr: readonly QuestionRow[];
	/** What stands on the buttons of each question. */
	btnOpt: readonly (readonly string[])[] = [];
	/** What in the scene answers a question to which no reply is right, by its number: the first that is there stirs. */
	protected wayOut: Readonly<Record<number, readonly string[]>> = {};
	/** In automatic play the level replies by itself, with any of the replies. */
	protected playsItself = false;
	/** The question, from 0. */
	curQuestionIndex = 0;
	/** The place of the last reply among the buttons, from 0. */
	protected chosen = 0;
	/** The question is being asked, and waits for its answer. */
	protected isAsking = false;
	private panel = new ReplyPanel(null);

	protected override speech = "sideBySide" as const;

	/** The present question; none after the last one. */
	get question(): QuestionRow | undefined {
		return this.ansArr[this.curQuestionIndex];
	}

	protected override get turn(): number {
		return this.curQuestionIndex + 1;
	}

	protected get isLast(): boolean {
		return this.curQuestionIndex === this.ansArr.length - 1;
	}

	protected override initData(): void {
		this.panel = new ReplyPanel(this.node.child("choose"));
		this.panel.pause();
	}

	/** Opens with the first question. */
	override initTouchEvent(): void {
		super.initTouchEvent();
		this.showChoose();
	}

	/** Asks the question; its lines stay on the screen, and the buttons come. */
	showChoose(): void {
		this.canTouch = false;
		this.hideAllduihua();
		this.isAsking = true;
		this.panel.pause();
		this.perform(this.before, () => {
			this.ask(this.question?.qes ?? [], () => {
				if (this.isAsking) this.offer();
			});
		});
	}

	/** Opens the buttons, and the scene. */
	protected offer(): void {
		this.panel.label(this.btnOpt[this.curQuestionIndex] ?? []);
		this.panel.show();
		this.canTouch = true;
		const { turn } = this;
		this.beckon(() => {
			const waiting = this.isAsked(turn) ? this.wayOut[turn] : undefined;
			return waiting?.find((name) => this.thing(name)?.active) ?? "";
		});
		if (this.playsItself) this.panel.playItself(this);
	}

	/** Takes the buttons away: only the scene can still answer the question. */
	protected withdrawReplies(): void {
		this.panel.pause();
	}

	/** Whether the question of that number, from 1, waits for its answer. */
	protected isAsked(number: number): boolean {
		return this.canTouch && this.curQuestionIndex === number - 1;
	}

	protected override takeTurn(): boolean {
		if (!super.takeTurn()) return false;
		this.isAsking = false;
		this.hideAllduihua();
		this.panel.pause();
		return true;
	}

	/** A button has been tapped: the text tells which one, from 0. */
	onChoose(_event: unknown, place: string): void {
		const { question } = this;
		const reply = question?.opt[Number(place)];
		if (!question || reply === undefined || !this.takeTurn()) return;
		this.chosen = Number(place);
		GameApp.eventManager.emit("isStartEvent");
		const isRight = question.ans.includes(reply);
		if (isRight && this.isLast) this.settle();
		this.react(isRight);
		if (isRight) {
			this.feel(UNEASY, false);
			this.perform(this.replied);
		}
		this.say(...linesOf(question, Number(place)), () => {
			this.hideAllduihua();
			if (isRight) this.rightReply();
			else this.wrongReply();
		});
	}

	/** Something in the scene answers the question of that number, from 1: its scene, and on. It counts once, while asked. */
	protected answer(number: number, ...scene: Cues): void {
		if (!this.isAsked(number) || !this.takeTurn()) return;
		GameApp.audioManager.playEffect("yes");
		this.onDorp(number);
		if (this.isLast) this.settle();
		this.perform(scene, () => this.pass());
	}

	/** The scene has given an answer. */
	onDorp(answer: number): void {
		this.updateTipsArray(answer);
	}

	/** The lines of a question stand side by side; all others stand alone. */
	override showSpeak(id: number, done?: () => void): void {
		if (!this.isAsking || this.isDecided) this.hideAllduihua();
		super.showSpeak(id, done);
	}

	/** What is seen while the reply is said. */
	protected react(_isRight: boolean): void {}

	/** A right reply has been said. */
	protected rightReply(): void {
		this.updateTipsArray(this.curQuestionIndex + 1);
		this.pass();
	}

	/** A wrong reply has been said: it loses, and after a revive the question is asked again. */
	protected wrongReply(): void {
		this.loseCall();
	}

	override loseCall(cues?: Cues): void {
		this.panel.show(false);
		super.loseCall(cues);
	}

	protected override takeBack(): void {
		super.takeBack();
		this.showChoose();
	}

	/** Questions lead on by themselves. */
	override checkWin(): void {}

	/** On to the next question, or to the end. */
	protected pass(): void {
		this.putAway();
		this.curQuestionIndex++;
		if (this.question) this.showChoose();
		else this.winCall();
	}
}
