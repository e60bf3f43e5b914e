import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import {
	does,
	type Following,
	following,
	type ItemTableEntry,
	itemTable,
	landingOf,
	meets,
	opens,
	remark,
	reminding,
	right,
} from "../scripts/frames/give/itemTable";
import {
	type Cues,
	hide,
	inTheDark,
	loop,
	moveBy,
	moveTo,
	now,
	run,
	say,
	show,
	takeOff,
	turn,
	wait,
	wear,
} from "../scripts/frames/shared/cues";

/** What has to be done in the country, with the line of granny about it as long as it isn't. */
const UNDONE = [
	["money>podong", 35],
	["money>guzi", 37],
	["money>shuigang", 36],
	["saoba", 32],
	["shubao", 31],
	["cai", 33],
	["niunai", 30],
	["money>nainai", 34],
] as const;

/**
 * A spoilt cat from the city spends a week in the country: what teaches it something counts, what it is used to spoils it.
 * Its money makes the house new, and not all of that is wise.
 */
export class Level4049 extends ItemTableFrame {
	protected total = 0;
	config = itemTable("girl", {
		huazhuangpin: this.tempts(20, "4049_2"),
		diannao: this.tempts(2, "4049_3"),
		haibao: this.tempts(4, "4049_5"),
		nainai: {
			answerId: 0,
			stays: true,
			when: () => this.spoilt.size > 0,
			speakId: 26,
			before: [now(() => this.confiscated())],
		},
		niunai: right(3, "4049_4"),
		shubao: right(5, "4049_6"),
		saoba: right(6, "4049_7"),
		bingxiang: opens("bingxiang"),
		cai: right(8, "4049_8", { appears: ["bingxiang"] }),
		chuanghu: does(hide("chuanghu"), show("tian")),
		"money>nainai": this.pays(10, { spineAnim: "4049_9" }),
		"money>podong": this.pays([21, 25], { before: [turn("podong")] }),
		"money>shuigang": this.pays(11, { when: () => this.given.has("chuanghu"), before: [turn("shuigang")] }),
		"money>guzi": this.pays(12, {
			when: () => this.given.has("chuanghu"),
			before: [show("tuolaji"), moveBy("tuolaji", 1.4, { x: 170 }), hide("tuolaji", "guzi")],
		}),
		guzi: this.undone("money>guzi", 37),
		shuigang: this.undone("money>shuigang", 36),
		podong: this.undone("money>podong", 35),
		"money>dianhua": this.buys("dianhua", 22),
		"money>shuihu": this.buys("shuihu", 23),
		"money>baicai": this.buys("baicai", 24),
		girl: this.changesBack("girl"),
		boy: this.changesBack("boy"),
		// When all is done, a press on either cat is enough.
		huan_girl: { ...this.changesBack("girl"), when: () => this.isReady },
		huan_boy: { ...this.changesBack("girl"), when: () => this.isReady },
	});
	protected intro = [say(1), say(29)];
	readonly refusals = {
		"girl>guzi": 40,
		"girl>shuigang": 41,
		"girl>podong": 42,
		"money>chuanghu": 43,
		"haibao>podong": 47,
		podong: 48,
		boy: 49,
	};
	protected follows = [
		this.reminds(4, 39),
		this.reminds(6, 45),
		this.reminds(7, 46),
		following(
			8,
			now(() => [say(this.spoilt.size ? 28 : 38)]),
		),
	];
	protected closing = [
		inTheDark(
			wear("girl", "nong"),
			hide(landingOf("cai"), landingOf("saoba")),
			moveTo("girl", 0.1, { x: 195, y: -330 }),
			moveTo("nainai", 0.1, { x: 150, scale: 1.2 }),
			moveTo("boy", 0.1, { x: -185, y: -196 }),
		),
		loop("girl", "4049_16"),
		say(16),
		loop("boy", "4049_17"),
		say(17),
	];

	/** Whichever cat goes to the other one ends the week. */
	private changesBack(cat: string): ItemTableEntry {
		return meets(cat, 9, {
			safeWhile: () => !this.spoilt.size,
			early: [
				loop("boy", "4049_17"),
				now(() => [this.spoilt.size ? say(27) : say(44, this.missing())]),
				wait(0.6),
			],
		});
	}

	/** After so many things, granny says how many are left, and which comes next. */
	private reminds(done: number, line: number): Following {
		return reminding(
			done,
			now(() => [say(line, this.missing())]),
		);
	}

	/** Whoever only presses something that has to be done hears so. */
	private undone(row: string, line: number): ItemTableEntry {
		return { ...remark(line), when: () => !this.given.has(row) };
	}

	/** It has learned everything, and has nothing left that spoils it. */
	private get isReady(): boolean {
		return this.count >= UNDONE.length && !this.spoilt.size;
	}

	/** What granny still misses. */
	private missing(): number {
		const [, line] = UNDONE.find(([row]) => !this.given.has(row)) ?? UNDONE[0];
		return line;
	}

	/** What it has got again that it was used to: like this it can't go home. */
	private readonly spoilt = new Set<string>();

	/** A thing from the city does it no good until granny has taken it away. */
	private tempts(line: number, motion: string): ItemTableEntry {
		const skin = `spoilt${line}`;
		return right(line, motion, {
			answerId: 0,
			skin,
			before: [run(() => this.spoilt.add(skin))],
			reply: 28,
		});
	}

	private confiscated(): Cues {
		const things = [...this.spoilt];
		this.spoilt.clear();
		return things.map((skin) => takeOff("girl", skin));
	}

	/** Money buys something for the house, as often as it is needed. */
	private pays(speakId: ItemTableEntry["speakId"], more: Partial<ItemTableEntry>): ItemTableEntry {
		return right(speakId, undefined, { stays: true, ...more });
	}

	/** What nobody needed: it answers nothing. */
	private buys(name: string, line: number): ItemTableEntry {
		return { ...does(turn(name), say(line)), stays: true };
	}
}
