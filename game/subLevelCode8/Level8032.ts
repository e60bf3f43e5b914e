import { hear, hide, loop, now, say, show, showOnly, start, wait } from "../scripts/frames/shared/cues";
import { swipe, type Touchable, use } from "../scripts/frames/shared/touchables";
import { TugOfWarFrame } from "../scripts/frames/talk/TugOfWarFrame";

/** The king of sweets keeps a boy in his dream; the mother calls from the other side. */
export class Level8032 extends TugOfWarFrame {
	protected override playsItself = true;
	/** What he dreams of, and what is wrong with it. */
	protected override before = [now(() => [showOnly(`dream/seen/ask${this.turn}`)])];
	protected override replied = [now(() => [showOnly(`dream/seen/reply${this.turn}`)])];
	/** Somebody else has found out how soft the bed is. */
	protected override closing = [hide("tang"), show("guest"), loop("awake", "brushes"), say(45)];
	protected override loss = [now(() => (this.hasErred ? [] : [say(47)])), hear(44), say(42)];
	protected override wayOut = { 8: ["8", "8_1"] };
	protected override speakers = {
		nanhai: ["talk", "idle", "boy2"],
		mama: ["talk", "idle", "ma_ma"],
		tangwang: ["talk", "idle", "tang"],
	} as const;
	protected override waits = [
		[4.8, 3],
		[3.2, 3],
		[4.8, 2.5],
		[4.8, 2.5],
		[4, 2],
		[4.5, 1.8],
		[4.5, 2],
		[3, 2],
	];

	protected override touchables(): Touchable[] {
		const open = () => {
			// What has been said hides the ticket.
			this.hideAllduihua();
			this.withdrawReplies();
			this.perform([hide("8"), start("ma_ma", "idle2", "idle"), show("8_1"), say(46)]);
		};
		const read = () =>
			this.answer(
				8,
				hide("8_1", "dream"),
				show("menpiao"),
				start("tang", "flees"),
				wait(2),
				hide("menpiao", "boy2"),
				show("awake"),
				say(41, 43),
			);
		const isLast = () => this.isAsked(8);
		return [swipe("8", "up", open, isLast), { ...use("8_1", ["boy2", "ma_ma"], read), when: isLast }];
	}

	protected override react(isRight: boolean): void {
		this.perform([
			start("tang", isRight ? "winces" : "gloats", "idle"),
			start("ma_ma", isRight ? "glad" : "angry", "idle"),
		]);
	}
}
