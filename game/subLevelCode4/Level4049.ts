import type { Node } from "../../engine";
import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import {
	does,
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
	answer,
	type Cue,
	type Cues,
	hide,
	inTheDark,
	loop,
	moveAll,
	moveBy,
	moveTo,
	now,
	say,
	show,
	turn,
	wait,
	wear,
} from "../scripts/frames/shared/cues";
import type { Refusal } from "../scripts/frames/shared/Refuser";

/** What the list on the wall shows once a row has been played. */
export const tickOf = (row: string): string => `${row} is done`;

/** How many things have to be done before the two may change places. */
const ALL = 8;
/** The line with which the boy says so. Behind it are those for one thing that is done, two, and so on. */
const WAITING = 60;
/** His lines when all is done, and when all has been done in vain. */
const [DONE, IN_VAIN] = [59, 51];
/** What granny says of a week that is spoilt, whatever is done with the rest of it. */
const SPOILT = 28;
/** What she says when one of the two is brought to her. */
const NOT_HERE = 32;
/** What granny says of the things that aren't for her, before and after she has got hers. */
const [FOR_HER, CONTENT] = [56, 58];

/** What she was used to in the city. */
const SPOILERS: readonly string[] = ["huazhuangpin", "diannao", "haibao"];

/** She goes out with a thing, and is back soon. */
const ERRAND: Cues = [moveBy("girl", 0.8, { x: -400 }), wait(0.3), moveBy("girl", 0.8, { x: 400 })];

/**
 * A girl from the city has changed places with a boy from the country for a week: what teaches her something counts, and what
 * she is used to spoils it all. Her money makes the house new, and not all of that is wise.
 */
export class Level4049 extends ItemTableFrame {
	protected override total = 0;
	config = itemTable("girl", {
		huazhuangpin: this.tempts(20, "4049_2"),
		diannao: this.tempts(2, "4049_3"),
		haibao: this.tempts(4, "4049_5", ERRAND),
		niunai: right(3, "4049_4"),
		shubao: right(5, "4049_6", { skin: "shubao", before: ERRAND }),
		saoba: right(6, "4049_7", { before: ERRAND }),
		bingxiang: opens("bingxiang"),
		cai: right(8, "4049_8", { appears: ["bingxiang"], before: ERRAND }),
		chuanghu: does(hide("chuanghu"), show("tian")),
		"money>nainai": this.pays(10, { spineAnim: "4049_9" }),
		"money>podong": this.pays([21, 25], { before: [turn("podong")] }),
		"money>shuigang": this.pays(11, { when: () => this.given.has("chuanghu"), before: [turn("shuigang")] }),
		"money>guzi": this.pays(12, {
			when: () => this.given.has("chuanghu"),
			before: [
				show("huoche"),
				wait(0.5),
				hide("guzi"),
				moveBy("huoche", 1, { x: -190, opacity: -255 }),
				hide("huoche"),
			],
		}),
		guzi: this.undone("money>guzi", 37),
		shuigang: this.undone("money>shuigang", 36),
		podong: this.undone("money>podong", 35),
		"money>dianhua": this.buys("dianhua", 22),
		"money>shuihu": this.buys("shuihu", 23),
		"money>baicai": this.buys("baicai", 24, 54),
		// Granny, who stands beside it, doesn't get what was meant for it.
		"money>bingxiang": { ...does(say(44)), stays: true },
		girl: this.changesBack("girl"),
		boy: this.changesBack("boy"),
		// When nothing is left to be done, a press on either of them is enough.
		huan_girl: { ...this.changesBack("girl"), when: () => this.canEnd },
		huan_boy: { ...this.changesBack("boy"), when: () => this.canEnd },
	});
	protected override intro = [say(1), say(29)];
	override readonly refusals = {
		"girl>guzi": 40,
		"girl>shuigang": 41,
		"girl>podong": 42,
		"money>chuanghu": 43,
		"haibao>podong": 47,
		podong: 48,
		boy: WAITING,
		nainai: FOR_HER,
		...Object.fromEntries(
			SPOILERS.flatMap((key) => [
				[`${key}>nainai`, 27],
				[`${key}>boy`, 31],
			]),
		),
		"girl>nainai": NOT_HERE,
		"boy>nainai": NOT_HERE,
		"money>girl": 57,
		">shuihu": 55,
		">baicai": 52,
		">dianhua": 53,
	};
	/** Nobody complains of what has been mended, or has been given to her. */
	protected override readonly trueUntil = {
		41: "money>shuigang",
		42: "money>podong",
		47: "money>podong",
		48: "money>podong",
		[FOR_HER]: ["money>nainai", CONTENT],
	} as const;
	protected override landed(row: string): Cues {
		const tick = tickOf(row);
		const isListed = this.node.descendants().some(({ name }) => name === tick);
		return [...super.landed(row), ...(isListed ? [show(tick)] : [])];
	}

	protected override follows = [
		following(4, this.praise(39)),
		following(ALL, this.praise(38, loop("boy", "won"))),
		reminding(ALL, this.praise(DONE)),
	];
	protected override closing = [...this.yearsLater("won"), say(16), say(17)];

	/** Whoever goes to the other one ends the week. */
	private changesBack(who: string): ItemTableEntry {
		return meets(who, 9, {
			safeWhile: () => !this.isSpoilt,
			early: [...this.yearsLater("lost"), say(18), say(19), wait(0.6)],
		});
	}

	/** They change places, and one sees what has become of them. */
	private yearsLater(end: "won" | "lost"): Cues {
		return [
			moveAll(0.8, { girl: { x: 284, y: -352 }, boy: { x: -205, y: -222 } }),
			wait(0.7),
			inTheDark(
				hide("nainai", "trunks", "luggage", "list", ...["cai", "saoba", "niunai"].map(landingOf)),
				wear("girl", end),
				wear("boy", end),
				moveTo("girl", 0.1, { x: -175, y: -330, scale: 1 }),
				moveTo("boy", 0.1, { x: 175, y: -330, scale: 1 }),
				show("year"),
			),
			loop("girl", end),
			loop("boy", end),
		];
	}

	/** Whoever only presses something that has to be done hears so. */
	private undone(row: string, line: number): ItemTableEntry {
		return remark(line, { when: () => !this.given.has(row) });
	}

	/** Everything is done, and nothing has spoilt it: the two can only change back. */
	private get canEnd(): boolean {
		return this.count >= ALL && !this.isSpoilt;
	}

	/** Nobody is praised in a week that is spoilt. */
	private praise(line: number, ...then: Cues): Cue {
		return now(() => (this.isSpoilt ? [] : [say(line), ...then]));
	}

	/** Whatever is still done in such a week, granny says that it is over. */
	protected override afterOf(entry: ItemTableEntry): Cues {
		return [...super.afterOf(entry), ...(this.isSpoilt ? [answer(SPOILT)] : [])];
	}

	/** What she has got again that she was used to: nothing of this week stays with her. */
	override ruins(row: string): boolean {
		return SPOILERS.includes(row);
	}

	/** The boy counts what is done: buying things may seem to be a part of it. */
	private get waiting(): number {
		if (this.isSpoilt) return IN_VAIN;
		return this.count < ALL ? WAITING + this.count : DONE;
	}

	protected override whyNot(key: string, target: Node | null): Refusal {
		const why = super.whyNot(key, target);
		if (why.lines?.includes(NOT_HERE) && this.isSpoilt) return { ...why, lines: [SPOILT] };
		return why.lines?.includes(WAITING) ? { ...why, lines: [this.waiting] } : why;
	}

	/** Whoever would be exchanged too early hears the same. */
	override getAnswerId(row: string): ItemTableEntry | undefined {
		const entry = super.getAnswerId(row);
		return entry && ["girl", "boy"].includes(row) ? { ...entry, warns: this.waiting } : entry;
	}

	private tempts(line: number, motion: string, then: Cues = []): ItemTableEntry {
		return right(line, motion, {
			answerId: 0,
			skin: `spoilt${line}`,
			warns: 26,
			before: [show("in vain"), ...then],
		});
	}

	/** Money buys something for the house, as often as it is needed. */
	private pays(speakId: ItemTableEntry["speakId"], more: Partial<ItemTableEntry>): ItemTableEntry {
		return right(speakId, undefined, { stays: true, ...more });
	}

	/** What nobody needed: it answers nothing. */
	private buys(name: string, ...lines: readonly number[]): ItemTableEntry {
		return { ...does(turn(name), say(...lines)), stays: true };
	}
}
