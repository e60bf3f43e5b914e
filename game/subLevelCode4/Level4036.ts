import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, following, itemTable, losing, opens, right } from "../scripts/frames/give/itemTable";
import {
	type Cue,
	type Cues,
	hide,
	loop,
	meanwhile,
	moveBy,
	moveTo,
	now,
	say,
	show,
	sound,
	takesPress,
	turn,
	write,
} from "../scripts/frames/shared/cues";
import { middleOf } from "../scripts/toolkit/reach";

/** How high the burger shall be. */
const LAYERS = 17;

/** What must be cut up first says so. */
const tooLarge = (line: number) => ({ answerId: 0, stays: true, speakId: line });

/** An otter builds the highest burger of its life before the camera. Knife and hands get at what isn't ready yet. */
export class Level4036 extends ItemTableFrame {
	protected waits = false;
	protected total = 0;
	readonly slots = "hanbao";
	readonly refusals = { "nv>": 30 };
	/** Somebody smells it before it can spoil the burger. */
	protected follows = [following(2, say(28))];
	config = itemTable("", {
		rou: right(2),
		shengcai: right(3),
		ru: tooLarge(25),
		"dao>ru": { ...does(sound("cut"), hide("ru")), stays: true },
		nailao: right(4, undefined, { appears: ["dao>ru"] }),
		// The socks have hung on it.
		mogu0: losing(23, undefined, {
			warns: 31,
			before: [meanwhile(moveTo("Touch/wazi", 0.2, { y: 250 })), turn("hanbao1"), loop("nv", "sickened")],
		}),
		wazi: does(sound("yes"), say(29)),
		"dao>gen": { ...does(sound("cut"), hide("mogu0")), stays: true, needs: ["wazi"], notYet: 22 },
		mogu: right(5, undefined, { appears: ["dao>gen"] }),
		shrimp: right(6),
		yu: right(7),
		xiangchang: right(8),
		men: opens("men"),
		zhu: right(9, undefined, { appears: ["men"] }),
		luobo: right(10, undefined, { appears: ["men"] }),
		pizza: right(11, undefined, { appears: ["men"] }),
		guizi: does(turn("guizi"), show("tui")),
		tui: tooLarge(26),
		"dao>tui": { ...does(sound("cut"), hide("tui")), stays: true, when: () => this.given.has("guizi") },
		jitui: right(12, undefined, { appears: ["dao>tui"] }),
		bingqilin: right(13, undefined, { appears: ["guizi"] }),
		gang: opens("gang"),
		huanggua: right(14, undefined, { appears: ["gang"] }),
		hebaodan: right(15),
		huasheng: right(16),
		miantiao: right(17),
		nv: right(18, undefined, { when: () => this.isOverBurger, before: [now(() => [this.sitsOnTop])] }),
	});
	protected closing = [
		loop("nv", "4036_19"),
		write("renqi", "人气值：200万"),
		say(19),
		moveBy("nv", 0.5, { y: -575 }),
		hide("hanbao", "mark", "plan", "lanzi"),
		moveTo("nv", 0.3, { scale: 1.5 }),
		say(20),
	];

	/** She is large: whoever puts her down beside the table doesn't mean the burger. At last a press is enough. */
	private get isOverBurger(): boolean {
		const [otter, burger] = ["nv", "hanbao1"].map((name) => middleOf(this.thing(name)!).x);
		return this.count === LAYERS - 1 || Math.abs(otter - burger) < 170;
	}

	/** Where the otter is once it is part of the burger, small enough to be seen up there: each further layer lifts it. */
	private get sitsOnTop(): Cue {
		return moveTo("nv", 0.4, { x: -30, y: 25 * this.count - 192, scale: 0.6 });
	}

	/** Nothing is left but the otter, who dreams of it: now a press is enough to lift it. */
	private get longs(): Cues {
		return this.count === LAYERS - 1 && !this.given.has("nv") ? [takesPress("nv"), meanwhile(say(27))] : [];
	}

	/** Ever more people watch. */
	protected between(): Cues {
		return [
			write("renqi", `人气值：${this.count * 10}万`),
			...this.longs,
			...(this.given.has("nv") ? [this.sitsOnTop] : []),
		];
	}
}
