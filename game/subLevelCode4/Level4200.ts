import {
	type Cues,
	hear,
	hide,
	loop,
	meanwhile,
	moveBy,
	moveTo,
	now,
	once,
	say,
	show,
	sound,
	start,
	together,
	wait,
	wear,
} from "../scripts/frames/shared/cues";
import { oneReply, type QuestionRow } from "../scripts/frames/talk/questions";
import { ReplyButtonFrame } from "../scripts/frames/talk/ReplyButtonFrame";

/** On she runs, past the one who has let her go. */
const onwards = (x: number): Cues => [together([moveBy("bj", 1, { x })], [moveBy("nv", 1, { x: -18 })])];

/** The right buttons of those who stop her; each has seven lines: his question, and what is said to each reply. */
const TALKERS = [3, 2, 3, 1, 1, 2].map((right, i): QuestionRow => {
	const qes = 2 + 7 * i;
	const opt = [qes + 1, qes + 3, qes + 5];
	return { qes: [qes], opt, ans: [opt[right - 1]], feedback: opt.map((line) => line + 1) };
});

const ON_THE_WAY = ["ren_2", "ren_3", "ren_4", "ren_5", "ren_6", "ren_7", "gou", "ren8"];

/** She must go, and badly; but everybody on the way wants to talk. At last there are a dog and a locked door;
 * nothing that she could say to the dog helps. */
export class Level4200 extends ReplyButtonFrame {
	protected override speakers = { nv: ["talk", "idle"] } as const;
	jsonArr = [...TALKERS, oneReply([44, 50], 50), { qes: [45], opt: [], ans: [] }];
	protected override replies = { reports: "tapped" } as const;
	protected override intro = [meanwhile(moveTo("bj", 2, { x: -330 })), say(1)];
	protected override before = [
		this.here({ 3: [wear("nv", "worse")], 5: [wear("nv", "worst")] }),
		this.here({ 7: [show("bian_bian")], 8: [show("fen_bi")] }, [
			now(() => [loop(`ren_${this.count + 1}`, "idle2")]),
		]),
	];
	protected override found = {
		/** The dog has something better to do than to talk. */
		bian_bian: {
			question: 7,
			scene: [
				hide("bian_bian"),
				once("gou", "go"),
				hide("gou"),
				// She makes room for the board that comes into sight.
				together(
					[moveBy("bj", 1, { x: 240 })],
					[moveBy("nv", 1, { x: 45 })],
					// Its rope ends here.
					[moveBy("festival", 1, { opacity: -255 })],
				),
			],
		},
		/** The board tells whoever is in there where to go. Whoever has cleaned up there brings something back. */
		fen_bi: {
			question: 8,
			scene: [
				hide("fen_bi"),
				once("hei_ban", "4200_32"),
				loop("hei_ban", "idle2"),
				loop("ce_suo", "idle2"),
				show("ren8"),
				say(46),
				once("ren8", "go"),
				hide("ren8"),
				loop("nv", "runs"),
				together([moveBy("bj", 1, { x: 200 })], [moveTo("nv", 1, { x: 190 })]),
				moveTo("nv", 0.5, { x: -180 }),
				hide("nv"),
				loop("ce_suo", "idle"),
				sound("door"),
				say(48),
				// The door is already ajar when the scene comes near: she is to be seen, too.
				moveTo("gou", 0, { x: -1470 }),
				loop("ce_suo", "peeps"),
				wait(0.8),
				show("gou"),
				once("gou", "come"),
				loop("gou", "waits"),
				say(51),
			],
		},
	};
	protected override right = [
		this.here({ 6: [once("ren_7", "idle3")] }),
		now(() => [once(`ren_${this.count + 1}`, "go"), hide(`ren_${this.count + 1}`)]),
		// The second one is farther away.
		now(() => onwards(this.count === 1 ? 448 : 188)),
	];
	/** Whoever waits so far on that only half of him is seen isn't in the last picture. */
	protected override loss = [
		now(() => {
			const last = this.count + (this.count < 7 ? 1 : 0);
			return [hide(...ON_THE_WAY.slice(last, last + 1))];
		}),
		hear(49),
		say(47),
		start("nv", "4200_33"),
	];
	protected override revive = [];
}
