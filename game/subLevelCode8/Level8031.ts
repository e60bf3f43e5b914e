import { hide, loop, moveAll, now, say, show, start, wait } from "../scripts/frames/shared/cues";
import { onto, type Touchable, use } from "../scripts/frames/shared/touchables";
import { TugOfWarFrame } from "../scripts/frames/talk/TugOfWarFrame";

/** A rubber wipes out what an old man remembers; his wife asks him, so that he keeps hold of it. */
export class Level8031 extends TugOfWarFrame {
	protected override forward = -1 as const;
	/** What he remembers hangs there as a picture, until it is rubbed out. */
	protected override replied = [now(() => [show(`photo${this.turn}`)])];
	protected override closing = [wait(1.8)];
	protected override loss = [
		// Whoever has remembered all till then hears that no words could have helped.
		now(() => (this.hasErred ? [] : [say(47)])),
		hide("photos"),
		start("nan", "puzzled"),
		say(43),
		wait(0.8),
	];
	protected override wayOut = { 8: ["cyb"] };
	protected override speakers = {
		yeye: ["talk", "idle", "nan"],
		nainai: ["talk", "idle", "nai"],
		xiangpi: ["talk", "idle", "ca"],
	} as const;
	protected override waits = [
		[3, 3],
		[3, 3],
		[3, 3],
		[3, 3],
		[4, 3],
		[4, 3],
		[3.5, 3],
		[3, 3],
	];

	protected override touchables(): Touchable[] {
		const taste = () =>
			this.answer(
				8,
				hide("cyb"),
				show("photo8"),
				start("nan", "eats", "idle"),
				start("ca", "flees"),
				say(41, 42, 44),
				moveAll(0.6, { nai: { x: -145, y: -300, scale: 1.12 }, nan: { x: 135, y: -300, scale: 1.12 } }),
				loop("nan", "puzzled"),
				say(45),
				loop("nai", "happy"),
			);
		const tempts = onto("ca", () => this.perform([say(46)]));
		const cake = use("cyb", ["nan"], taste);
		return [{ ...cake, endings: [...cake.endings, tempts], when: () => this.isAsked(8) }];
	}

	/** What makes his wife glad annoys the rubber. */
	protected override react(isRight: boolean): void {
		this.perform([
			start("ca", isRight ? "winces" : "gloats", "idle"),
			start("nai", isRight ? "glad" : "sad", "idle"),
		]);
	}
}
