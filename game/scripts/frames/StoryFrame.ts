import type { Node } from "../../../engine";
import { type Cues, playCues, type Stage, say, wait } from "./cues";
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

	/** The keys of what has been given. */
	protected readonly given = new Set<string>();
	/** What the player gave when he lost last. */
	_otherNode: Node | null = null;
	private playing = 0;

	private readonly stage: Stage = {
		say: (...lines) => this.say(...lines),
		hear: (id, done) => this.speaker.inTurn([id, done], (line, ended) => this.showSpeakNokuang(line, ended)),
		figure: (name) => this.findSkeletonComponentByName(name),
		playSpine: (...what) => this.playSpine(...what),
		thing: (path) => this.thing(path),
		after: (seconds, fn) => this.after(seconds, fn),
	};

	protected opening(): void {
		this.perform(this.intro, () => this.hideMask());
	}

	/** Plays a scene, and then does what follows. */
	protected perform(cues: Cues, done: () => void = () => {}): void {
		playCues(cues, this.stage, done);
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

	checkWin(): void {
		if (!this.playing && this.allRight()) this.winCall();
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

	/** The player takes the lost move back: he gets his thing again. */
	protected takeBack(): void {
		if (this._otherNode) this._otherNode.active = true;
		this.perform(this.revive ?? []);
		this.checkWin();
	}
}
