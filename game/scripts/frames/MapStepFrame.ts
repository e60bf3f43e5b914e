import { tween } from "../../../engine";
import { GameApp } from "../app/GameApp";
import { TalkTouchFrame } from "./TalkTouchFrame";

/** A line of a scripted step, and the seconds until the next one begins. */
export interface SpeechStep {
	speakid: number;
	delay: number;
}

/**
 * Each right drop on the map plays a short scripted scene and counts as one answer. A level gives its scenes in
 * `speakCnf`, step 0 being the opening, and answers drops in `onTouchEnd`.
 */
export abstract class MapStepFrame extends TalkTouchFrame {
	/** The scripted lines of each step. */
	protected speakCnf: Readonly<Record<number, readonly SpeechStep[]>> = {};
	/** The step that comes next. */
	speakIndex = 0;

	protected initData(): void {
		this.state = 0;
	}

	/** Plays step 0, which opens the input. */
	protected opening(): void {
		this.showSpeakArr(0);
	}

	/** Reports the current step and plays its lines. */
	onDorp(delay = 0): void {
		this.updateTipsArray(this.speakIndex);
		this.showSpeakArr(this.speakIndex, delay);
	}

	/** Plays the lines of a step, each at its time; input is closed until the last one's time is over. */
	showSpeakArr(step: number, delay = 0, done?: () => void): void {
		this.state = 0;
		const line = tween(this.duihua).wait(delay);
		for (const { speakid, delay: seconds } of this.speakCnf[step] ?? [])
			line.call(() => this.showSpeak(speakid)).wait(seconds);
		line
			.call(() => {
				if (!this.isDecided) this.state = 1;
				this.speakIndex++;
				done?.();
			})
			.start();
	}

	/** Says lines one after the other, each when the voice before it has ended. */
	protected sayInTurn(ids: readonly number[], done?: () => void): void {
		const [first, ...rest] = ids;
		if (first === undefined) done?.();
		else this.showSpeak(first, () => this.sayInTurn(rest, done));
	}

	/** Reports a right answer; the clock stops with the last one. */
	updateTipsArray(id: number): void {
		GameApp.eventManager.emit("updateTipsArray", id);
		if (this.layerScript?.checkAllAnswerRight()) GameApp.eventManager.emit("stopTime");
	}
}
