import { hide, inTheDark, loop, say, show, start, wait } from "../scripts/frames/shared/cues";
import { type Touchable, tap } from "../scripts/frames/shared/touchables";
import { TugOfWarFrame } from "../scripts/frames/talk/TugOfWarFrame";

/** One in the morning: the telephone wants to be looked at once more. In the end only its switch can help. */
export class Level8035 extends TugOfWarFrame {
	protected closing = [wait(1.2)];
	protected speakers = { shuijiao: ["talk", "idle", "nan"], dianhua: ["talk", "idle", "ji"] } as const;
	protected loss = [inTheDark(show("shi-bai"), hide("ji"), loop("nan", "tired")), say(44), wait(1.2)];

	showChoose(): void {
		super.showChoose();
		if (this.isLast && !this.isDecided) this.show("shou-ji");
	}

	protected touchables(): Touchable[] {
		const switchOff = () =>
			this.answer(
				8,
				hide("shou-ji"),
				start("ji", "faints"),
				say(41),
				show("cheng-gong"),
				hide("ji"),
				say(42),
				loop("nan", "sleeps"),
				say(43),
			);
		return [tap("shou-ji", switchOff, () => this.isAsked(8))];
	}

	protected react(isRight: boolean): void {
		this.perform([start("ji", isRight ? "winces" : "gloats", "idle")]);
	}
}
