import type { Node } from "../../engine";
import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import {
	answer,
	type Cue,
	either,
	hide,
	loop,
	meanwhile,
	moveBy,
	moveOnto,
	moveTo,
	now,
	say,
	show,
	sound,
	together,
	turn,
	wait,
	wear,
} from "../scripts/frames/shared/cues";

/** What each lucky word is worth. */
export const GOLD = ["jin1", "jin2", "jin3", "jin4", "jin5", "jin6"];

/** A treasure bowl lives on lucky words, and a family acts them out. */
export class Level4011 extends ItemTableFrame {
	protected override waits = false;
	protected override progress = "jubaopen";
	override readonly refusals = {
		jubaopen: 16,
		"8yazi_jiao>xiaohai": 23,
		"qiu>girl": 28,
		"qiu>all of her": 28,
		// Red and lucky, but no word that it hasn't had yet.
		"7lajiao>bao": 24,
		"7lajiao>bao on drum": 24,
		"7lajiao>5qingsong_bao": 24,
		"7lajiao>lanterns": 25,
		"5qingsong_bao>fa": 33,
		"7shizi>hengfu": 34,
		// They have said their word.
		"xiaohai>": 31,
		"fa>": 32,
		"man>": 32,
		"girl>": 35,
		">": 17,
	};
	/** What lies on the drum alone asks for the other half of its word. */
	protected override readonly lacks = { guShiZi: [["7lajiao", 26]], guLajiao: [["7shizi", 27]] } as const;
	protected override readonly asksAtOnce = true;
	private taps = 0;
	config = itemTable("man", {
		girl: this.wealth("girl", 3, "glad", { spineName: "girl", stays: true, skin: "medals3" }),
		qiu: this.wealth("hengfu", 4, "glad", {
			answerId: 2,
			from: { figure: "xiaohai", wears: "qiu" },
			before: [show("4hengfu_o")],
		}),
		dingpa: this.wealth("hengfu", 44, "glad", {
			answerId: 2,
			from: { figure: "man", wears: "dingpa" },
			before: [show("4hengfu_e")],
		}),
		"6shuihu": this.wealth("qingsong", 6, "glad", {
			answerId: 3,
			begins: [sound("splash")],
			before: [turn("qingsong")],
		}),
		"5qingsong_bao": this.wealth("fuZiRect", 5, "glad", {
			answerId: 4,
			either: true,
			appears: ["6shuihu"],
			before: [show("bao")],
		}),
		"5qingsong_bao>7gu": this.wealth("7gu", 45, "glad", {
			spineName: "man",
			answerId: 4,
			either: true,
			before: [show("bao on drum")],
		}),
		"7lajiao": this.wealth("7gu", 7, "glad", { answerId: 5, before: [show("guLajiao"), this.halfSaid] }),
		"7shizi": this.wealth("7gu", 47, "glad", { answerId: 5, before: [show("guShiZi"), this.halfSaid] }),
		"8yazi_jiao": this.wealth("man", 8, "waddles", {
			answerId: 6,
			skin: "feet",
			before: [show("puL", "puR")],
		}),
		man: this.wealth("man", 9, "points", { answerId: 7, rest: "points" }),
		"2taiyang": this.wealth("2dou", 2, "glad", {
			answerId: 8,
			needs: ["7shizi"],
			notYet: 15,
			before: [show("ri")],
		}),
		fuZiRect: { ...does(moveBy("fuZiRect", 0.4, { angle: 180 })), speakId: 18 },
		fa: { answerId: 0, stays: true, speakId: 29, when: () => !this.isFound(7) },
		xiaohai: { answerId: 0, stays: true, speakId: 19, when: () => !this.isFound(2) },
		jubaopen: {
			answerId: 0,
			stays: true,
			before: [now(() => [meanwhile(answer((this.vainMoves.isStuck && this.missing) || 16))])],
		},
	});
	/** Half of a pun asks for the other half; when little is left, those who aren't lucky words yet say so. */
	protected override follows = [
		this.half("7shizi", "7lajiao", 26),
		this.half("7lajiao", "7shizi", 27),
		this.remindsOf(5, "girl", 20),
		this.remindsOf(5, "man", 21),
	];
	protected override closing = [
		// The last lucky word is read first.
		wait(2.2),
		hide("bite"),
		loop("man", "glad"),
		loop("xiaohai", "glad"),
		meanwhile(moveTo("xiaohai", 0.4, { x: -336 })),
		show("cai_shen_2"),
		sound("magic"),
		say(10),
		loop("man", "shock"),
		say(14),
	];

	/** Nobody sees by himself that people can be lucky words, too: what is said about those who aren't yet. */
	private get missing(): number | undefined {
		return this.isFound(1) ? (this.isFound(7) ? undefined : 21) : 20;
	}

	private half(first: string, second: string, line: number) {
		return this.remindsOf([first], second, line);
	}

	/** The bowl has tasted the first half of a word. */
	private get halfSaid(): Cue {
		return either(() => !this.isFound(5), [meanwhile(say(30))]);
	}

	/** A lucky word: gold flies from where it has been said into the bowl, once it is whole. */
	private wealth(from: string, line: number, spineAnim: string, more: ItemTableEntry): ItemTableEntry {
		return right(line, spineAnim, {
			...more,
			before: [
				...(more.before ?? []),
				either(
					() => !more.answerId || this.isFound(more.answerId),
					[
						sound("coin"),
						together(
							...GOLD.map((one, i) => [
								wait(0.09 * i),
								moveOnto(one, from, 0),
								show(one),
								moveOnto(one, "jubaopen", 0.45),
								hide(one),
							]),
						),
					],
					[sound("yes")],
				),
			],
		});
	}

	/** The girl counts her taps; it is the third one that counts. */
	override getAnswerId(row: string, taker: Node | null = null): ItemTableEntry | undefined {
		if (row === "girl" && this.taps < 2) return this.counting;
		return super.getAnswerId(row, taker);
	}

	private readonly counting: ItemTableEntry = {
		answerId: 0,
		stays: true,
		before: [now(() => [wear("girl", `medals${++this.taps}`), say(10 + this.taps)])],
	};
}
