import { Button } from "../../engine";
import { GameApp } from "../scripts";
import {
	grab,
	hide,
	hurry,
	loop,
	meanwhile,
	moveBy,
	moveTo,
	now,
	once,
	relax,
	run,
	say,
	show,
	showOnly,
	start,
	swap,
	wait,
} from "../scripts/frames/shared/cues";
import { questions } from "../scripts/frames/talk/questions";
import { ReplyButtonFrame } from "../scripts/frames/talk/ReplyButtonFrame";

/** What a right reply brings her on. */
const STEP = 50;

/**
 * She steals out of the lesson and says that she is the wind. The teacher asks, and turns round whenever an answer takes too
 * long: then she had better be a potted plant.
 */
export class Level8028 extends ReplyButtonFrame {
	protected override replies = { pause: 0.5, playsItself: true };
	jsonArr = questions(11, "12112330", [1, 2, 3, [9, 4], [10, 5], 6, 7, 8]);
	private readonly comesOut = [
		run(() => {
			this.isCang = false;
		}),
		hide("pen"),
		this.rest("nv"),
	];
	/** Somebody else wants to get out, in a sack. */
	protected override before = [
		this.here({
			6: [start("ma_dai", "8028_16", "idle2"), once("lao_shi", "8028_16"), this.rest("lao_shi")],
			8: [show("hezi")],
		}),
	];
	protected override asked = [now(() => (this.thing("gui_ze2")?.active ? [hide("content")] : [hurry(6)]))];
	/** What a wind carries along flies past the teacher's board. */
	protected override replied = [
		now(() => [showOnly(`blown/${this.count}`)]),
		moveTo("blown", 0, { x: -420 }),
		moveTo("blown", 2.4, { x: 640 }),
	];
	protected override right = [
		hide("pen", "wish", "gust"),
		loop("nv", "climb"),
		moveBy("nv", 1.3, { x: STEP }),
		...this.comesOut,
	];
	protected override wrong = [
		loop("nv", "caught"),
		once("lao_shi", "8028_26"),
		say(39),
		wait(0.3),
		grab("nv"),
	];
	/** Nobody looks after a parcel that leaves. */
	protected override found = {
		hezi: { question: 8, scene: [relax, hide("pen", "hezi"), swap("nv/nv", "nv/xiang")] },
	};
	protected override closing = [
		say(35),
		start("men", "open"),
		loop("xiang", "climb"),
		moveTo("nv", 2, { x: 300, y: -140 }),
		hide("nv"),
		// The potatoes are in a hurry, too.
		loop("ma_dai", "hops"),
		meanwhile(moveTo("ma_dai", 1.8, { x: 300 }), hide("ma_dai")),
		// Nobody asks for the rules any more, and it would look out from behind her.
		hide("notice"),
		wait(0.6),
		// She has got what she went for, and looks in again.
		swap("nv/xiang", "nv/nv"),
		loop("nv", "licks"),
		show("nv"),
		wait(0.6),
		once("lao_shi", "8028_25"),
		loop("lao_shi", "knows"),
		say(40),
	];
	protected override revive = [this.rest("lao_shi"), ...this.comesOut];
	/** She is hiding. */
	isCang = false;
	/** The rules have not been read yet. */
	isFirst = true;

	protected override opening(): void {
		this.hideMask();
		this.perform([hide("content"), moveTo("hei", 0.1, { opacity: 255 }), wait(9)], () => {
			if (this.isFirst) this.hideGuZe();
		});
	}

	/** The rules can be read again; meanwhile nobody turns round, and the replies wait. */
	showGuZe(): void {
		this.hurry(null);
		this.show(["gui_ze2", "hei"]);
		this.perform([hide("content")]);
	}

	hideGuZe(): void {
		this.show(["gui_ze2", "hei"], false);
		if (!this.isFirst) {
			const hasReplies = this.thing("content")?.children.some((one) => one.active && one.get(Button));
			if (this.isClick && hasReplies) this.perform([show("content"), hurry(6)]);
			return;
		}
		this.isFirst = false;
		this.perform([say(42)], () => this.ask());
	}

	protected override react(): void {
		this.hurry(null);
	}

	/** The teacher turns round. */
	protected override tooLate(): void {
		const { count } = this;
		this.hurry(null);
		this.perform([say(36), once("lao_shi", "8028_25"), loop("lao_shi", "idle3")], () => {
			// Whoever has replied meanwhile is on the way.
			if (!this.isClick || this.count !== count) return;
			if (!this.isCang) this.fail(loop("nv", "caught"), loop("lao_shi", "8028_26"), say(38), wait(0.3));
			else
				this.perform([say(37), this.rest("lao_shi"), ...this.comesOut], () => {
					if (this.isClick && this.count === count) this.ask();
				});
		});
	}

	/** She hides behind a plant. */
	cang(): void {
		if (this.isCang || this.isDecided) return;
		this.isCang = true;
		GameApp.audioManager.playEffect("yes");
		this.perform([hide("gust"), loop("nv", "idle2"), show("pen")]);
	}
}
