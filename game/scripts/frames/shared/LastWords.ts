import type { Node } from "../../../../engine";
import { SpeechBubble } from "../../toolkit/SpeechBubble";
import type { LevelBase } from "./LevelBase";

/** Seconds after which the last line goes when its scene goes on without words; and when it only answers a move. */
const SCENE = 1.5;
const ANSWER = 6;

/** The same once the level is decided: a last picture keeps its last word. */
const ENDING = 3.3;

/** What hides more than that, where 1 is a face, doesn't stand for long either. */
const HIDES = 0.05;

/** What asks something, or wants something, stands until it is answered; who goes on speaking has asked himself. */
const ASKS = /？[^。！…，]*$/;

/**
 * The line that was said last. It stands until the next one or the next move, so that it needn't be remembered; not while its
 * scene goes on without words, and not for long if it only answers a move.
 */
export class LastWords {
	private isStanding = false;
	/** It only answers a move. */
	private isRead = false;
	/** It goes by itself after some seconds. */
	private isBrief = false;
	/** How many moves the player has made: a line from before the last one has nothing more to say. */
	moves = 0;

	constructor(
		private readonly level: LevelBase,
		private readonly bubbles: () => readonly Node[],
		private readonly isOpen: () => boolean,
		private readonly hide: () => void,
	) {}

	/** The line has ended, and nothing else is said. */
	stand(text: string, isAnswer: boolean): void {
		this.isStanding = true;
		for (const bubble of this.shown()) bubble.rest();
		this.level.cancel(this.goesOn);
		this.level.cancel(this.gone);
		this.level.after(this.level.isDecided ? ENDING : SCENE, this.goesOn);
		this.isRead = isAnswer && !ASKS.test(text);
		this.isBrief = this.isRead || this.shown().some(({ hidden }) => hidden > HIDES);
		if (this.isBrief) this.level.after(ANSWER, this.gone);
	}

	/** A refusal can be read for so many seconds: the line goes only after it. */
	interrupted(seconds: number): void {
		if (!this.isStanding || !this.isBrief) return;
		this.level.cancel(this.gone);
		this.level.after(seconds, this.gone);
	}

	/** The player has made a move. */
	moved(): void {
		this.moves++;
		this.gone();
	}

	/** Something else is answered: what answered the move before that has nothing more to say. */
	answered(): void {
		if (this.isRead) this.gone();
	}

	/** The player can act: what has come into the scene since the line was said mustn't lie beneath it. */
	makeRoom(): void {
		if (this.isStanding) for (const bubble of this.shown()) bubble.arrange();
	}

	/** Another line or a move follows. */
	readonly gone = () => {
		if (!this.isStanding) return;
		this.isStanding = false;
		this.hide();
	};

	private readonly goesOn = () => {
		if (!this.isOpen()) this.gone();
	};

	private shown(): SpeechBubble[] {
		return this.bubbles().flatMap((bubble) => (bubble.active && bubble.get(SpeechBubble)) || []);
	}
}
