import { GameApp } from "../scripts";
import { hide, hurry, loop, moveBy, moveTo, once, run, say, show, wait } from "../scripts/frames/cues";
import { questions } from "../scripts/frames/questions";
import { ReplyButtonFrame } from "../scripts/frames/ReplyButtonFrame";

/** What a right reply brings her on. */
const STEP = 62;

/** She steals out of the lesson. The teacher asks, and turns round whenever an answer takes too long. */
export class Level8028 extends ReplyButtonFrame {
	protected replies = { pause: 0.5, playsItself: true };
	protected speakers = { lao_shi: ["says", "idle"] } as const;
	jsonArr = questions(11, "12112330", [1, 2, 3, [9, 4], [10, 5], 6, 7, 8]);
	private readonly comesOut = run(() => {
		this.isCang = false;
	});
	protected before = [this.here({ 6: [once("lao_shi", "8028_16"), this.rest("lao_shi")] })];
	protected asked = [this.here({ 8: [show("hezi")] }), hurry(6)];
	protected right = [loop("nv", "climb"), moveBy("nv", 1.3, { x: STEP }), this.comesOut, this.rest("nv")];
	protected wrong = [once("lao_shi", "8028_26"), say(39), wait(0.3), show("zhua"), once("zhua", "defeat")];
	protected closing = [
		say(35),
		loop("men", "open"),
		loop("nv", "climb"),
		moveBy("nv", 1.3, { x: 9 * STEP }),
		wait(1.2),
	];
	protected revive = [this.rest("nv", "lao_shi"), this.comesOut];
	/** She is hiding. */
	isCang = false;
	/** The rules have not been read yet. */
	isFirst = true;

	protected opening(): void {
		this.hideMask();
		this.perform([moveTo("hei", 1, { opacity: 0 }), wait(8)], () => {
			if (this.isFirst) this.hideGuZe();
		});
	}

	hideGuZe(): void {
		this.show("gui_ze2", false);
		if (!this.isFirst) return;
		this.isFirst = false;
		this.perform([say(42)], () => this.ask());
	}

	protected react(): void {
		this.hurry(null);
	}

	/** The teacher turns round. */
	protected tooLate(): void {
		const { count } = this;
		this.hurry(null);
		this.perform([say(36), once("lao_shi", "8028_25"), loop("lao_shi", "idle3")], () => {
			// Whoever has replied meanwhile is on the way.
			if (!this.isClick || this.count !== count) return;
			if (!this.isCang) this.fail(say(38), wait(0.3));
			else
				this.perform([say(37), this.comesOut, this.rest("nv", "lao_shi")], () => {
					if (this.isClick && this.count === count) this.ask();
				});
		});
	}

	/** She hides: the teacher will see a potted plant. */
	cang(): void {
		if (this.isCang || this.isDecided) return;
		this.isCang = true;
		GameApp.audioManager.playEffect("yes");
		this.perform([loop("nv", "idle2")]);
	}

	/** A box full of homework keeps the teacher busy. */
	dropBox(): void {
		this.hurry(null);
		this.answer(8, hide("hezi"));
	}
}
