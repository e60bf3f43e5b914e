import type { Node } from "../../engine";
import { GameApp } from "../scripts";
import {
	type Cues,
	hide,
	loop,
	meanwhile,
	moveTo,
	now,
	say,
	show,
	showOnly,
	start,
	wait,
	write,
} from "../scripts/frames/shared/cues";
import { mixUp } from "../scripts/frames/shared/mixUp";
import { ToolkitFrame } from "../scripts/frames/shared/ToolkitFrame";

/** So many wrong names lose. */
const ERRORS = 5;
/** Where a message hides no singer. */
const ABOVE = 470;
const TINTS = { right: 0x8fe39a, wrong: 0xff8a80, none: 0xffffff };

/**
 * Two people sing other people's songs: the player listens, and picks the singer. Whoever has been recognised shows
 * himself, and in the end all of them take the stage.
 */
export class Level8014 extends ToolkitFrame {
	protected override total = 10;
	protected override intro = [];
	protected override closing = [
		wait(0.8),
		hide("heard", "shadows", "errorPill"),
		meanwhile(moveTo("performance", 0.4, { y: 0 })),
		show("all"),
		now(() => this.revealed()),
		loop("boy", "gan_ga"),
		loop("girl", "gan_ga"),
		say(11),
		loop("boy", "glad"),
		loop("girl", "glad"),
	];
	protected override loss = [
		start("boy", "gan_ga"),
		start("girl", "gan_ga"),
		now(() => [say(this.performer === "boy" ? 12 : 13)]),
	];
	/** Who sings, question by question: b is the boy. */
	readonly performers: string = "bbggggbbgg";
	/** The question, from 1. */
	count = 1;
	errorCount = 0;
	/** The song of the question has been asked for: from now on names count. */
	isClick = false;
	/** The song is heard, whatever is answered meanwhile. */
	private isSinging = false;

	/** What else has changed when all have been guessed. */
	protected revealed(): Cues {
		return [];
	}

	protected override get turn(): number {
		return this.count;
	}

	private get performer(): "boy" | "girl" {
		return this.performers[this.count - 1] === "b" ? "boy" : "girl";
	}

	protected override initData(): void {
		mixUp(this.thing("content")?.children ?? []);
	}

	/** Whoever can't hear, or is stuck, sees at least whose shadow they throw. */
	private get shadow(): Cues {
		return [show("shadows"), showOnly(`shadows/${this.count}`)];
	}

	protected override help(): void {
		if (this.isClick && !this.isDecided) this.perform(this.shadow);
	}

	/** The play button: the song begins, or begins anew. */
	playSound(): void {
		if (this.isDecided || this.count > this.total) return;
		const { performer } = this;
		this.isClick = true;
		this.isSinging = true;
		this.perform([
			hide("heard"),
			...(!GameApp.dataManager.configVo.effect || this.vainMoves.isStuck ? this.shadow : []),
			this.rest("boy", "girl"),
			loop(performer, "sings"),
		]);
		this.showSpeakNokuang(this.count, () => {
			this.isSinging = false;
			if (!this.isDecided) this.perform([this.rest(performer)]);
		});
	}

	/** A name has been tapped: the text tells which one. */
	setContent({ target }: { target: Node }, name: string): void {
		const number = Number(name);
		if (this.isDecided) return;
		if (!this.isClick) {
			GameApp.uiManager?.showToast("需要先聆听音频", undefined, ABOVE);
			return;
		}
		if (number < this.count) return;
		const isRight = number === this.count;
		GameApp.audioManager.playEffect(isRight ? "yes" : "ao");
		this.perform([start(this.performer, isRight ? "glad" : "refuses", this.isSinging ? "sings" : "idle")]);
		target.color = isRight ? TINTS.right : TINTS.wrong;
		if (isRight) this.close(number);
		else this.countError(target);
	}

	private close(number: number): void {
		this.perform([hide("shadows"), show("heard"), showOnly(`heard/${number}`)]);
		this.count++;
		this.isClick = false;
		this.updateTipsArray(number);
		this.beckon(() => (!this.isClick && this.count === number + 1 ? "play" : ""));
		this.checkWin();
	}

	private countError(button: Node): void {
		this.errorCount++;
		this.vainMoves.add();
		this.perform([write("errorCount", `错误次数：${this.errorCount}/${ERRORS}`)]);
		this.after(1, () => {
			if (button.color === TINTS.wrong) button.color = TINTS.none;
		});
		// Nothing to be seen tells that there is something to be heard.
		if (this.errorCount === 1) GameApp.uiManager?.showToast("听不见？把声音开大，再听一遍", undefined, ABOVE);
		if (this.errorCount === ERRORS) this.loseCall();
	}
}
