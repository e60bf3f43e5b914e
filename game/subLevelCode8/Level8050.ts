import {
	hear,
	hide,
	inTheDark,
	loop,
	moveAll,
	now,
	once,
	say,
	show,
	sound,
	wear,
} from "../scripts/frames/shared/cues";
import { talkers } from "../scripts/frames/shared/LevelBase";
import { answeredBack, questions } from "../scripts/frames/talk/questions";
import { ReplyButtonFrame } from "../scripts/frames/talk/ReplyButtonFrame";

/** Who comes with each question. */
const RELATIVES = ["yeye", "waipo", "waigong", "baba", "mama", "tainai", "nainai"];

/** Seven relatives save money by suffering. She shows them, one after the other, how to save more. */
export class Level8050 extends ReplyButtonFrame {
	protected override total = 7;
	protected override speakers = talkers("nv1", "nv2", "sun", ...RELATIVES);
	protected override replies = { reports: "tapped" } as const;
	jsonArr = answeredBack(60, questions(2, "2312310", [46, 47, 48, 49, 50, 51, 52]));
	private get relative(): string {
		return RELATIVES[this.count - 1];
	}
	private readonly comes = now(() => [
		show(this.relative),
		once(this.relative, "comes"),
		loop(this.relative, "idle"),
	]);
	protected override intro = [say(1)];
	/** Only by now the closed curtain matters: it is dark, in the middle of the day. */
	protected override before = [this.here({ 4: [show("dim")] }), this.comes];
	protected override asked = [
		this.here({
			// After a revive it may be out already.
			7: [now(() => (this.thing("shouji")?.active ? [] : [show("koudai", "rings"), hear(1001)]))],
		}),
	];
	/** The home gets a little better each time. */
	protected override right = [
		now(() => [once(this.relative, "happy")]),
		// And so does her face.
		this.here({
			1: [hide("heat", "glare", "sweat"), wear("nv1", "cool")],
			2: [hide("tub")],
			3: [wear("nv1", "friendly")],
		}),
		this.here({ 4: [hide("chuanghu3", "dim"), show("chuanghu2")], 5: [wear("nv1", "dressed")] }, [
			now(() => [show(`new${this.count}`)]),
		]),
		now(() => [once(this.relative, "goes"), hide(this.relative)]),
	];
	protected override found = {
		shouji: {
			question: 7,
			from: "koudai",
			scene: [
				hide("shouji", "koudai"),
				say(43, 44),
				once("nainai", "happy"),
				loop("nainai", "idle"),
				show("saved"),
				say(55),
				moveAll(0.5, { nv1: { x: -125 }, nainai: { x: 125 } }),
				loop("nv1", "hugs"),
			],
		},
	};
	/** They are delighted: that is what makes her cry. */
	protected override wrong = [hide("shouji"), now(() => [loop(this.relative, "happy")])];
	/** Years later she says the same to others, and it is their turn to cry. */
	protected override loss = [loop("nv1", "cries"), inTheDark(show("bj2")), say(54, 45), loop("sun", "melts")];
	protected override revive = [];

	/** The telephone comes out of the pocket; her grandmother still waits for a word. */
	takeOut(): void {
		const isWanted = this.isClick && !this.isDecided && this.thing("rings")?.active;
		if (isWanted) this.perform([hide("rings"), show("shouji"), sound("yes")]);
	}
}
