import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, itemTable, losing, opens, right } from "../scripts/frames/give/itemTable";
import {
	type Cues,
	hide,
	loop,
	meanwhile,
	moveTo,
	now,
	run,
	say,
	sound,
	turn,
	wear,
	write,
} from "../scripts/frames/shared/cues";
import { middleOf } from "../scripts/toolkit/reach";

/** How many things are eaten, but for her. */
const DISHES = 16;
/** How many tens of thousands watch when everything is in the pot. */
const FULL = 200;

/** A streamer eats hot pot: whatever her home has goes in, and at last she herself. Knife and hands get at what isn't ready yet. */
export class Level4036 extends ItemTableFrame {
	protected override waits = false;
	protected override total = 0;
	override readonly slots = "cai";
	override readonly refusals = { nv: 30, "nv>": 32, ">gouliang": 33, ">gou": 33 };
	protected override follows = [this.remindsOf(DISHES - 1, "maojin", 28), this.remindsOf(DISHES, "nv", 27)];
	config = itemTable("", {
		baicai: right(2),
		zhuti: right(3),
		"dao>liefeng": {
			...does(sound("cut"), turn("liefeng")),
			stays: true,
			when: () => !this.given.has("dao>liefeng"),
		},
		doufu: right(4, undefined, { appears: ["dao>liefeng"] }),
		// Its roots are full of mud.
		mogu0: losing(23, undefined, {
			warns: 31,
			before: [
				turn("guo", "guobian"),
				run(() => this.spoils()),
				loop("nv", "sickened"),
				meanwhile(moveTo("wazi", 0.2, { y: 162 })),
			],
		}),
		wazi: does(sound("yes")),
		"dao>gen": { ...does(sound("cut"), hide("mogu0")), stays: true, needs: ["wazi"], notYet: 22 },
		mogu: right(5, undefined, { appears: ["dao>gen"] }),
		haidai: right(6),
		yu: right(7),
		gouliang: right(8),
		yushimen: opens("yushimen"),
		zhu: right(9, undefined, { appears: ["yushimen"] }),
		luobo: right(10, undefined, { appears: ["yushimen"] }),
		niudu: right(11, undefined, { appears: ["yushimen"] }),
		guizi: opens("guizi"),
		// A whole one doesn't fit in.
		ji: { answerId: 0, appears: ["guizi"], until: ["dao>jirou"], needs: ["dao>jirou"], notYet: 26 },
		"dao>jirou": { ...does(sound("cut"), hide("ji")), stays: true, when: () => this.canCarve },
		jitui: right(12, undefined, { appears: ["dao>jirou"] }),
		maojin: right(13, undefined, { appears: ["guizi"], slots: "" }),
		gang: opens("gang"),
		niuyou: right(14, undefined, { appears: ["gang"] }),
		hebaodan: right(15, undefined, { begins: [turn("hua")] }),
		huasheng: right(16),
		miantiao: right(17, undefined, { from: { figure: "gou", full: "eats", empty: "cries" } }),
		nv: right(18, undefined, {
			spineName: "nv",
			slots: "",
			when: () => this.isOverPot,
			waits: 0.4,
			begins: [moveTo("nv", 0.4, { x: 10, y: -446, scale: 0.76 })],
			rest: "bathes",
		}),
	});
	protected override closing = [
		this.watched(),
		wear("nv", "maojin"),
		loop("nv", "bathes"),
		moveTo("nv", 0.3, { scale: 0.9 }),
		say(19),
		// The sock in the basket would lie over her head.
		hide("dao", "wazi stays"),
		moveTo("gou", 0.5, { x: -296, y: -440, scale: 1.3 }),
		loop("gou", "dines"),
		say(20),
		loop("nv", "startled"),
	];

	private get canCarve(): boolean {
		return this.given.has("guizi") && !this.given.has("dao>jirou");
	}

	/** She is large: whoever puts her down beside the table doesn't mean the pot, unless nothing else is missing. */
	private get isOverPot(): boolean {
		if (this.count === DISHES) return true;
		const [her, pot] = ["nv", "guo"].map((name) => this.thing(name));
		return !!her && !!pot && Math.abs(middleOf(her).x - middleOf(pot).x) < 200;
	}

	/** What swims in the pot turns as green as the broth. */
	private spoils(): void {
		for (const one of this.thing("cai")?.children ?? []) one.color = 0x9cc45a;
	}

	/** Ever more people watch; she herself brings as many as four dishes. */
	private watched() {
		return now(() => {
			const present = 10 * this.count + (this.given.has("nv") ? 30 : 0);
			return [write("renqi", `人气值：${present}万`), moveTo("tiao", 0.5, { scaleX: present / FULL })];
		});
	}

	protected override between(): Cues {
		return [this.watched()];
	}
}
