import { tween } from "../../../engine";
import { GameApp } from "../app/GameApp";
import type { Cue } from "./cues";
import { TalkTouchFrame } from "./TalkTouchFrame";

/** A line of a scripted step, and the seconds until the next one begins. */
export interface SpeechStep {
	speakid: number;
	delay: number;
}

/**
 * Right acts on the map count as answers, and each is answered by somebody: with a line (`showRight`), with a scene
 * (`right`), or with the lines of a scripted step, each at its time (`speakCnf`, step 0 being the opening). The last one
 * leads to the `finale`.
 */
export abstract class MapStepFrame extends TalkTouchFrame {
	/** The scripted lines of each step. */
	protected speakCnf: Readonly<Record<number, readonly SpeechStep[]>> = {};
	/** The scripted step that comes next. */
	speakIndex = 0;
	/** Answers found. */
	stepIndex = 0;
	/** Seconds from the last answer to the finale, where `showRight` answers it. */
	protected finaleDelay = 1;
	/** Input stays open while the scene of a right act is played. */
	protected staysOpen = false;
	/** Acts whose scenes are not over. */
	private acts = 0;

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

	/** Reports a right act and plays its scene. Then input is open again, or the level comes to its finale. */
	protected right(answer: number, ...scene: readonly Cue[]): void {
		this.updateTipsArray(answer);
		this.stepIndex++;
		this.point--;
		this.acts++;
		if (!this.staysOpen || this.point <= 0) this.state = 0;
		this.perform(scene, () => {
			this.acts--;
			this.checkWin();
		});
	}

	/** Opens the input when no scene is played any more, or leads to the finale when nothing is left to find. */
	checkWin(): void {
		if (this.acts > 0 || this.isDecided) return;
		if (this.point > 0 || !this.stepIndex) this.state = 1;
		else this.finale();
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
