import type { Node } from "../../engine";
import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, type ItemTableEntry, itemTable, losing, right } from "../scripts/frames/give/itemTable";
import {
	type Cues,
	hide,
	loop,
	moveTo,
	now,
	say,
	show,
	swap,
	unseen,
	wait,
} from "../scripts/frames/shared/cues";
import type { Refusal } from "../scripts/frames/shared/Refuser";

/** What can be seen about each guest, the right verdict, and the lines for a right and a wrong one. */
const GUESTS = [
	{ clues: ["weiqun", "duanxiu", "guochan"], verdict: "pot", right: [2, 21], wrong: 3, next: 4 },
	{ clues: ["tutou", "gezishan", "yanjing", "bl2"], verdict: "keyboard", right: [5, 22], wrong: 6, next: 7 },
	{ clues: ["baitoufa", "yugan", "yuwang", "sj"], verdict: "fish", right: [8, 23], wrong: 9, next: 10 },
	{ clues: ["mengmian", "bishou", "xueji"], verdict: "", right: [], wrong: 11, next: 0 },
] as const;

/** From the middle of one slot to that of the next. */
const SLOT = 140;

/** A fortune-teller who can't tell fortunes: he looks closely before he speaks. */
export class Level4071 extends ItemTableFrame {
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		...Object.fromEntries(
			GUESTS.flatMap(({ clues }) => clues.map((name) => [name, does(now(() => this.note(clues, name)))])),
		),
		...Object.fromEntries(
			GUESTS.slice(0, 3).map(({ verdict, next, ...guest }, i) => [
				verdict,
				right(guest.right, undefined, {
					answerId: i + 1,
					stays: true,
					when: () => this.isKnown(),
					begins: [loop(`ren${i + 1}`, "right")],
					after: [unseen(swap(`ke${i + 1}`, `ke${i + 2}`)), this.besides(say(next))],
				}),
			]),
		),
		baojing: right(14, undefined, {
			answerId: 4,
			when: () => this.count === 3,
			begins: [loop("ren4", "right")],
		}),
		jb: losing(12, undefined, { warns: 25, after: this.exposed }),
	});
	override readonly refusals = { "jb>": 25, baojing: 18, xian: 19, ren1: 19, ren2: 19, ren3: 19, ren4: 19 };
	// The last one isn't to be told anything.
	protected override follows = [this.remindsOf(GUESTS[3].clues, "baojing", 20)];
	protected override closing = [...this.inTheNews("xinwen2", "proud", -480), say(16)];

	/** A clue is ringed, noted in the next free slot, and gone. */
	private note(clues: readonly string[], name: string): Cues {
		const slot = clues.filter((one) => one !== name && this.given.has(one)).length;
		const [found, ring] = [`${name} found`, `${name} ring`];
		return [
			moveTo(found, 0, { x: (slot - (clues.length - 1) / 2) * SLOT }),
			show(found, ring),
			this.besides(wait(0.5), hide(name, ring)),
		];
	}

	/** He has asked for too much, or told a robber his fortune. */
	private get exposed(): Cues {
		return [...this.inTheNews("xinwen", "cries", -400), say(15)];
	}

	/** He stands before the paper, by himself; a lost level keeps its tray, and he stands above it. */
	private inTheNews(paper: string, mood: string, y: number): Cues {
		const others = GUESTS.map((_, i) => `ke${i + 1}`);
		return [
			unseen(
				hide("stall", "shuijing", "palms", "banner", ...others),
				show(paper),
				moveTo("xian", 0, { x: -190, y, scale: 1.15 }),
				loop("xian", mood),
			),
		];
	}

	/** What was right for one guest is wrong for every other. */
	override getAnswerId(row: string): ItemTableEntry | undefined {
		const { count } = this;
		const isVerdict = GUESTS.some(({ verdict }) => verdict === row);
		if (!isVerdict || GUESTS[count]?.verdict === row) return super.getAnswerId(row);
		return losing(GUESTS[count]?.wrong, undefined, {
			stays: true,
			when: () => this.isKnown(),
			begins: [loop(`ren${count + 1}`, "wrong")],
			after: GUESTS[count]?.verdict ? [wait(0.8)] : this.exposed,
		});
	}

	/** Nothing is wrong with what he is offered, as long as he hasn't seen everything. */
	protected override wishOf(somebody: string): number | undefined {
		if (somebody === "baojing") return undefined;
		const isLast = this.count === GUESTS.length - 1;
		return this.isKnown() ? (isLast ? 20 : undefined) : 17;
	}

	/** Before that no verdict is taken, not even on the ball; and nobody is sent there with one for the last guest. */
	protected override whyNot(key: string, target: Node | null): Refusal {
		const why = super.whyNot(key, target);
		if (!GUESTS.some(({ verdict }) => verdict === key)) return why;
		if (this.count === GUESTS.length - 1) return { ...why, lines: [26] };
		return this.isKnown() ? why : { ...why, lines: [17] };
	}

	/** Whether all that there is to see about the present guest has been found. */
	private isKnown(): boolean {
		return !!GUESTS[this.count]?.clues.every((clue) => this.given.has(clue));
	}
}
