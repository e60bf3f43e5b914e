import {
	hide,
	inTheDark,
	loop,
	moveTo,
	now,
	say,
	show,
	showOnly,
	start,
	swap,
	wear,
} from "../scripts/frames/shared/cues";
import { type Touchable, tap } from "../scripts/frames/shared/touchables";
import { TugOfWarFrame } from "../scripts/frames/talk/TugOfWarFrame";

/** One in the morning: the telephone wants to be looked at once more. In the end only its switch can help. */
export class Level8035 extends TugOfWarFrame {
	/** What it offers comes up as a message, and is wiped away. */
	protected override before = [now(() => [showOnly(`news/${this.turn}`)]), moveTo("news", 0.25, { x: 245 })];
	protected override replied = [
		this.here({ 1: [wear("nan", "cap")], 4: [wear("nan", "bear")], 7: [wear("nan", "pillow")] }),
		moveTo("news", 0.4, { x: 620 }),
	];
	protected override speakers = {
		shuijiao: ["talk", "idle", "nan"],
		dianhua: ["talk", "idle", "ji"],
	} as const;
	protected override loss = [
		inTheDark(show("shi-bai"), hide("ji", "news", "glare"), wear("nan", "phone"), loop("nan", "tired")),
		say(44),
	];

	protected override wayOut = { 8: ["ji"] };

	/** With the last question its switch comes, and nobody has to hear it out. */
	protected override ask(lines: readonly number[], done: () => void): void {
		if (this.isLast) {
			this.perform([wear("ji", "switch"), show("shou-ji")]);
			this.canTouch = true;
		}
		super.ask(lines, done);
	}

	protected override touchables(): Touchable[] {
		const switchOff = () =>
			this.answer(
				8,
				hide("shou-ji", "news"),
				say(41),
				hide("glare"),
				wear("ji", "off"),
				start("ji", "faints"),
				say(42),
				inTheDark(hide("nan", "ji", "bedhead", "quilt", "corner"), show("cheng-gong")),
				say(43),
				swap("asleep", "awake"),
				say(45),
			);
		return ["shou-ji", "ji"].map((name) => tap(name, switchOff, () => this.isAsked(8)));
	}

	protected override react(isRight: boolean): void {
		this.perform([start("ji", isRight ? "winces" : "gloats", "idle")]);
	}
}
