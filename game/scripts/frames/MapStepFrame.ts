import { tween } from "../../../engine";
import { GameApp } from "../app/GameApp";
import { TalkTouchFrame } from "./TalkTouchFrame";

/** A line of a scripted step, and the seconds until the next one begins. */
export interface SpeechStep {
	speakid: number;
	delay: number;
}

/**
 * Right drops on the map count as answers, and each is answered by somebody. Either each step is a scripted scene
 * of its own (`speakCnf`, step 0 being the opening), or a drop says its line (`showRight`) and the last one leads to
 * the `finale`.
 */
export abstract class MapStepFrame extends TalkTouchFrame {
	/** The scripted lines of each step. */
	protected speakCnf: Readonly<Record<number, readonly SpeechStep[]>> = {};
	/** The scripted step that comes next. */
	speakIndex = 0;
	/** Answers found by `updateStepIndex`. */
	stepIndex = 0;
	/** Seconds from the last answer to the finale. */
	protected finaleDelay = 1;

	/** Plays step 0, where there is one; then input is open. */
	protected opening(): void {
		if (this.speakCnf[0]) this.showSpeakArr(0);
		else super.opening();
	}

	/** Completes the current scripted step: reports it and plays its lines. */
	protected completeStep(delay = 0): void {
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
				this.state = 1;
				this.speakIndex++;
				done?.();
			})
			.start();
	}

	/** Reports a right answer; the clock stops with the last one. */
	updateTipsArray(id: number): void {
		GameApp.eventManager.emit("updateTipsArray", id);
		if (this.layerScript?.checkAllAnswerRight()) GameApp.eventManager.emit("stopTime");
	}

	/** A right drop: it sounds, counts as an answer, and is answered by a line. 0 leaves out either. */
	showRight(answer: number, line = 0): void {
		GameApp.audioManager.playEffect("yes");
		if (answer) this.updateTipsArray(answer);
		if (line) this.showSpeak(line);
		this.updateStepIndex();
	}

	/** Counts an answer; the last one closes the input and leads to the finale. */
	updateStepIndex(found = 1): void {
		this.stepIndex += found;
		this.point -= found;
		if (this.point > 0) return;
		this.state = 0;
		this.after(this.finaleDelay, () => this.finale());
	}

	/** What happens when all answers are found: at least the win. */
	protected finale(): void {
		this.showWin();
	}
}
