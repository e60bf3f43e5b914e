import { Label, type Node, ProgressBar } from "../../../../engine";
import { GameApp } from "../../app/GameApp";
import { type Cue, type Cues, hide, loop, now, show, wait, wear } from "../shared/cues";
import { UNEASY } from "../shared/LevelBase";
import { drawHearts } from "./hearts";
import { linesOf, type QuestionRow, rightPlace } from "./questions";
import { ReplyPanel } from "./ReplyPanel";
import { TalkTouchFrame } from "./TalkTouchFrame";

/** What a right reply changes in the scene for good. */
export interface Leaves {
	readonly shows?: readonly string[];
	readonly hides?: readonly string[];
	/** Who puts on which skin. */
	readonly wears?: Readonly<Record<string, string>>;
}

/** A question of a duel, with what stands on its buttons. */
export interface DuelRow extends QuestionRow {
	readonly btnOpt: readonly string[];
	readonly leaves?: Leaves;
}

/** What a side has at first, what a wrong reply costs, and how much it needs to go on, and to win in the end. */
const LIVES = {
	/** Two bars: one wrong reply is enough to lose in the end, but only an empty bar ends the duel before. */
	bars: { full: 100, blow: 34, toGoOn: 0, toWin: 100 },
	/** A row of hearts; whoever reaches the end has won. */
	hearts: { full: 3, blow: 1, toGoOn: 1, toWin: 0 },
	/** Nothing is shown: the first wrong reply loses. */
	none: { full: 1, blow: 1, toGoOn: 1, toWin: 1 },
} as const;

/** What a right reply takes off the enemy's bar. */
const STROKE = 10;

/** How the duels differ. */
export interface DuelForms {
	life: keyof typeof LIVES;
	/** The life that is needed after the last question, where it isn't the usual one. */
	toWin: number | null;
	/** The life is drawn as soon as it changes, or when the scene of the reply is over. */
	drawsLife: "at once" | "afterwards";
	/** The buttons come with the question, and a reply may cut it short; or they come after it. */
	buttons: "with the question" | "after it";
	/** The replies can still be read while one of them is said. */
	buttonsStay: boolean;
	/** In automatic play the level replies by itself. */
	playsItself: boolean;
}

const STANDARD: DuelForms = {
	life: "hearts",
	toWin: null,
	drawsLife: "afterwards",
	buttons: "after it",
	buttonsStay: true,
	playsItself: false,
};

/**
 * A duel of words: one question after the other, each with buttons for the replies, and every reply is followed by a
 * scene. Wrong ones cost life. Where something on the map is a right answer too, a touchable with
 * `when: () => this.roundId === 10` calls `answer`.
 */
export abstract class RoundDuelFrame extends TalkTouchFrame {
	/** How this duel differs from the standard. */
	protected duel: Partial<DuelForms> = {};
	/** Who is at rest when a question is asked. */
	protected abstract readonly people: readonly string[];
	/** A thing of `stages`, which shows how many replies were right. */
	protected progress = "";
	/** What a right reply leaves behind: put it into `right`, where the blow lands. */
	protected readonly leaves: Cue = now(() => {
		const { shows = [], hides = [], wears = {} } = this.curAnswerConfig?.leaves ?? {};
		return [
			hide(...hides),
			show(...shows),
			...Object.entries(wears).map(([who, skin]) => wear(who, skin)),
			...(this.progress ? [loop(this.progress, `idle${this.strokes}`)] : []),
		];
	});
	/** The thing that answers where no reply does: it stirs as soon as that question stands. */
	protected wayOut = "";
	/** What follows a right reply, up to the next question. */
	protected abstract right: Cues;
	/** What follows a wrong one. */
	protected wrong: Cues = [];
	protected override intro: Cues = [];
	protected override loss: Cues = [wait(1)];
	protected override readonly grip = "above";

	/** The last reply was a wrong one. */
	protected hasErred = false;
	/** The question, from 1. */
	roundId = 1;
	/** What is left of the life of both sides. */
	heroHP = 0;
	emenyHP = 0;
	/** The questions, in their order. */
	answerConfig: readonly DuelRow[] = [];
	private panel = new ReplyPanel(null);

	private duelForm<K extends keyof DuelForms>(name: K): DuelForms[K] {
		return this.duel[name] ?? STANDARD[name];
	}

	private get lives() {
		return LIVES[this.duelForm("life")];
	}

	/** How many replies were right. */
	private get strokes(): number {
		return (this.lives.full - this.emenyHP) / STROKE;
	}

	/** The row of the present question; none after the last one. */
	get curAnswerConfig(): DuelRow | undefined {
		return this.answerConfig[this.roundId - 1];
	}

	protected override get turn(): number {
		return this.roundId;
	}

	protected override initData(): void {
		this.panel = new ReplyPanel(this.node.child("content"));
		this.heroHP = this.lives.full;
		this.emenyHP = this.lives.full;
		this.updateHP();
	}

	protected override opening(): void {
		GameApp.assetsManager.loadPropJsonsByLevelName<DuelRow>(this.node.name, "answerConfig", (rows) => {
			if (!rows || !this.valid) return;
			this.answerConfig = rows;
			super.opening();
		});
	}

	/** Opens with the first round. */
	override initTouchEvent(): void {
		super.initTouchEvent();
		this.showRound();
	}

	/** Asks the present question, or ends the duel. */
	showRound(): void {
		const question = this.curAnswerConfig;
		if (!question || this.heroHP < this.lives.toGoOn) {
			this.checkResoult();
			return;
		}
		for (const name of this.people) this.setAni(name, "idle", true);
		if (this.duelForm("buttons") === "with the question") this.offer(question);
		else this.panel.pause();
		this.canTouch = true;
		this.ask(question.qes, () => this.asked());
	}

	private offer(question: DuelRow): void {
		const { btnOpt } = question;
		this.panel.label(btnOpt, this.turned(btnOpt, rightPlace(question)));
		this.panel.show();
	}

	/** The question has been asked, or cut short by its answer. */
	protected asked(): void {
		if (this.roundId === 1) GameApp.eventManager.emit("isStartEvent");
		const question = this.curAnswerConfig;
		if (!this.canTouch || !question) return;
		this.offer(question);
		if (!question.ans.length)
			this.beckon(() => (this.canTouch && this.curAnswerConfig === question ? this.wayOut : ""));
		if (this.duelForm("playsItself")) this.panel.playItself(this, rightPlace(question));
	}

	/** A button has been tapped. */
	onClickBtn({ target }: { target: Node | null }): void {
		const question = this.curAnswerConfig;
		const place = this.panel.placeOf(target);
		const reply = question?.opt[place];
		if (!question || reply === undefined || !this.takeTurn()) return;
		const isRight = question.ans.includes(reply);
		this.react(isRight);
		this.settleAfter(isRight);
		this.say(...linesOf(question, place), () => this.strike(isRight));
	}

	/** Something in the scene answers the question of that number, from 1: its scene, and on to the next question. */
	protected answer(number: number, ...scene: Cues): void {
		if (this.roundId !== number || !this.takeTurn()) return;
		this.hasErred = false;
		this.react(true);
		this.settleAfter(true);
		this.perform(scene, () => this.pass());
	}

	protected override takeTurn(): boolean {
		if (!super.takeTurn()) return false;
		this.panel.close();
		if (!this.duelForm("buttonsStay")) this.panel.pause();
		return true;
	}

	private react(isRight: boolean): void {
		GameApp.audioManager.playEffect(isRight ? "yes" : "ao");
		GameApp.eventManager.emit("updateTipsArray", this.roundId);
		if (isRight) {
			this.vainMoves.clear();
			this.feel(UNEASY, false);
		} else this.vainMoves.add();
	}

	/** The last reply decides, however long it is talked about. */
	private settleAfter(isRight: boolean): void {
		const life = this.heroHP - (isRight ? 0 : this.lives.blow);
		if (this.roundId === this.answerConfig.length && this.isEnough(life)) this.settle();
	}

	private strike(isRight: boolean): void {
		this.hasErred = !isRight;
		if (isRight) this.emenyHP -= STROKE;
		else this.heroHP -= this.lives.blow;
		if (this.duelForm("drawsLife") === "at once") this.updateHP();
		this.perform(isRight ? this.right : this.wrong, () => this.pass());
	}

	private pass(): void {
		this.updateHP();
		this.roundId++;
		this.showRound();
	}

	/** Draws the life of both sides: bars with their numbers, or hearts, of which the lost ones are grey. */
	updateHP(): void {
		for (const [name, life] of [
			["progressBar_nv", this.heroHP],
			["progressBar_dayi", this.emenyHP],
		] as const) {
			const node = this.nodes.get(name);
			const bar = node?.get(ProgressBar);
			const score = node?.child("score")?.get(Label);
			if (bar) bar.progress = life / this.lives.full;
			if (score) score.text = `${life}`;
		}
		drawHearts(this.nodes.get("hp"), this.heroHP);
	}

	/** The duel is over. */
	checkResoult(): void {
		this.panel.show(false);
		if (!this.curAnswerConfig && this.isEnough(this.heroHP)) this.winCall();
		else this.loseCall();
	}

	private isEnough(life: number): boolean {
		return life >= (this.duelForm("toWin") ?? this.lives.toWin);
	}
}
