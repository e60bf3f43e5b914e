import {
	hide,
	loop,
	moveAll,
	moveBy,
	now,
	say,
	show,
	showOnly,
	start,
	wait,
	wear,
} from "../scripts/frames/shared/cues";
import { type Touchable, use } from "../scripts/frames/shared/touchables";
import { TugOfWarFrame } from "../scripts/frames/talk/TugOfWarFrame";

/** A hamburger tempts a runner on a diet. In the end only the poster on the wall can help. */
export class Level8037 extends TugOfWarFrame {
	/** What it offers lies there until she has something better in her hand. */
	protected override before = [show("offer"), now(() => [showOnly(`offer/${this.turn}`)])];
	protected override replied = [hide("offer"), this.showsReply("nz")];
	/** Whoever can't be eaten would at least like to be in the pot. */
	protected override loss = [
		hide("offer"),
		// It puts its arms round her, and her face stays free.
		moveAll(0.4, { hanbao: { x: 185 }, nz: { x: -235 } }),
		wear("nz", "fries"),
		loop("nz", "melts"),
		// Whoever has resisted till then hears that no words could have helped.
		now(() => [say(...(this.hasErred ? [43] : [45, 43]))]),
		wait(0.8),
	];
	protected override wayOut = { 8: ["haibao"] };
	protected override closing = [hide("hanbao"), show("guest"), say(44), loop("nz", "happy")];
	protected override waits = [
		[2.5, 3],
		[2.5, 3],
		[2.5, 3],
		[2.2, 3],
		[2.2, 3],
		[4, 3],
		[2.2, 3],
		[1.6, 3],
	];

	protected override touchables(): Touchable[] {
		return [{ ...use("haibao", ["nz"], () => this.remember()), when: () => this.isAsked(8) }];
	}

	/** A weak moment can be seen at once, though it doesn't lose yet: the burger comes nearer. */
	protected override react(isRight: boolean): void {
		this.perform(
			isRight
				? [start("hanbao", "winces", "idle")]
				: [start("hanbao", "gloats", "idle"), start("nz", "melts", "idle")],
		);
		this.perform([moveBy("hanbao", 0.4, { x: isRight ? 6 : -18 })]);
	}

	/** She sees again what she does it for. */
	private remember(): void {
		this.answer(
			8,
			hide("offer", "haibao"),
			wear("nz", "poster"),
			start("hanbao", "flees"),
			wait(0.5),
			say(41),
			show("nan", "pot"),
			loop("nz", "happy"),
			say(42),
		);
	}
}
