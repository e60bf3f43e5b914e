import type { Node } from "../../../engine";
import { GameApp } from "../app/GameApp";
import type { AutoPlay } from "./autoPlay";
import { type Cue, type Cues, loop, now, say, wait } from "./cues";
import type { StageForms } from "./StageFrame";
import { ToolkitFrame } from "./ToolkitFrame";

/**
 * A level that is told in scenes: one that opens it, one for each thing that the player gives, and one that closes it,
 * or that loses it. What the scenes say and show stands in the level as data.
 */
export abstract class StoryFrame extends ToolkitFrame {
	protected forms: Partial<StageForms> = { mask: "keep", winOnReport: false, events: "prefixed" };
	/** How the level begins; the player waits for its end. */
	protected intro: Cues = [say(1)];
	/** What is shown when every answer has been found, up to the result. */
	protected closing: Cues = [wait(3)];
	/** What every lost move leads to, up to the result. */
	protected loss: Cues = [wait(1.2)];
	/** Puts the scene in order when the player takes a lost move back; null: he can't. */
	protected revive: Cues | null = [];
	/** How the level plays by itself, from its opening on; a frame with an opening of its own calls `playItself`. */
	protected autoPlay: AutoPlay | null = null;

	/** The keys of what has been given. */
	protected readonly given = new Set<string>();
	/** What the player gave when he lost last. */
	_otherNode: Node | null = null;
	private playing = 0;

	protected opening(): void {
		this.perform(this.intro, () => this.hideMask());
		this.playItself();
	}

	/** What a figure does by now while nothing else is asked of it. */
	protected idleOf(_figure: string): string {
		return "idle";
	}

	/** Lets figures idle again, each as it does by now. */
	protected rest(...figures: readonly string[]): Cue {
		return now(() => figures.map((name) => loop(name, this.idleOf(name))));
	}

	/** Plays the scene of a right move. The last one that ends while several play may win the level. */
	protected performMove(cues: Cues, done?: () => void): void {
		this.playing++;
		this.perform(cues, () => {
			this.playing--;
			done?.();
			this.checkWin();
		});
	}

	/** The level is won when every answer is found: at once with `winOnReport`, or else when the last scene has ended. */
	checkWin(): void {
		if ((this.form("winOnReport") || !this.playing) && this.allRight()) this.winCall();
	}

	/** The level is won: its closing scene, and the result. */
	winCall(): void {
		if (this.decide()) this.perform(this.closing, () => this.showResult(true, 0));
	}

	/** A move has lost the level: its scene, what every loss shows, and the result. */
	loseCall(cues: Cues = [], given: Node | null = null): void {
		if (!this.decide()) return;
		this._otherNode = given;
		const takeBack = this.revive ? () => this.takeBack() : undefined;
		this.perform([...cues, ...this.loss], () => this.showResult(false, 0, takeBack));
	}

	/** Makes the moves of `autoPlay`, one after the other, if the game is to play by itself. */
	protected playItself(): void {
		const { moves, every } = this.autoPlay ?? {};
		if (!moves || !every || !GameApp.dataManager.isAiPlay) return;
		GameApp.eventManager.emit("isStartEvent");
		const left = [...moves];
		const pause = every[0] + Math.random() * (every[1] - every[0]);
		const next = () => {
			const move = this.isDecided ? undefined : this.getRandomElement(left);
			if (!move) return;
			let open = 2;
			const proceed = () => {
				if (--open === 0) next();
			};
			this.after(pause, proceed);
			this.showMask();
			this.perform(move, () => {
				this.hideMask();
				proceed();
			});
		};
		this.after(pause, next);
	}

	/** The player takes the lost move back: he gets his thing again. */
	protected takeBack(): void {
		if (this._otherNode) this._otherNode.active = true;
		this.perform(this.revive ?? []);
		this.checkWin();
	}
}
