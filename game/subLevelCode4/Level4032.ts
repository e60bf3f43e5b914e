import { does, following, type ItemTableEntry, itemTable, remark } from "../scripts/frames/give/itemTable";
import {
	front,
	hide,
	loop,
	meanwhile,
	moveOnto,
	moveTo,
	now,
	say,
	show,
	swap,
} from "../scripts/frames/shared/cues";
import { SongTableFrame } from "./SongTableFrame";

/** What makes her cry, when the song comes to her tears. */
const CUPS = ["jiubei1", "jiubei2", "jiubei3"];
const TEARS = ["chatou", ...CUPS];
/** So many answers are found when the song comes to the light, and to her tears. */
const BEFORE_LIGHT = 2;
const BEFORE_TEARS = 5;

/** A confession by song: a word is missing in each line, and it lies somewhere in the room. */
export class Level4032 extends SongTableFrame {
	protected song = [3, 3, 3, 3.4, 3, 3.2, 2.6];
	config = itemTable("", {
		gu: this.word("gu", 1),
		bingqilin: this.word("bingqilin", 2),
		dengpao: this.word("dengpao", 3),
		sun: { ...remark(35), when: () => this.count === BEFORE_LIGHT },
		dao: { ...does(swap("xigua", "xigua2")), spineName: "xigua" },
		xigua: { answerId: 0, stays: true, spineName: "nan1", speakId: 26 },
		xigua2: this.word("xigua2", 4, { needs: ["dao", "dengpao"] }),
		chatou: this.word("chatou", 5),
		jiubei1: this.drinks(),
		jiubei2: this.drinks(),
		jiubei3: this.drinks(),
		yanlei: this.word("yanlei", 6, { appears: TEARS, begins: [loop("nv1", "idle")] }),
		xie1: this.shoe("xie1", -290),
		xie2: this.shoe("xie2", 290),
		nv1: {
			answerId: 0,
			stays: true,
			waits: false,
			when: () => this.count === BEFORE_TEARS,
			before: [now(() => [meanwhile(say(this.drunk ? 32 : 31))])],
		},
	});
	readonly refusals = { "dao>nv1": 33, nv1: 34 };
	protected follows = [following(TEARS, loop("nv1", "4032_7_2"), say(22))];
	protected intro = [say(21)];
	protected closing = [
		loop("nan1", "hopes"),
		loop("nv1", "4032_9"),
		say(23),
		show("neighbour", "money"),
		say(24),
	];

	/** The thing flies into the line that lacks its word. */
	private word(name: string, line: number, more: Partial<ItemTableEntry> = {}): ItemTableEntry {
		return this.sung(line, "sing", {
			spineName: "nan1",
			notYet: 25,
			before: [moveOnto(name, `lyric${line}`, 0.5), hide(name)],
			...more,
		});
	}

	/** The first one waits beside the line for the other one. */
	private shoe(name: string, x: number): ItemTableEntry {
		const isPair = () => this.given.has("xie1") && this.given.has("xie2");
		return this.word(name, 7, {
			before: [
				front(name),
				moveTo(name, 0.5, { x, y: 440 }),
				now(() =>
					isPair()
						? [moveOnto("xie1", "lyric7", 0.3), moveOnto("xie2", "lyric7", 0.3), hide("xie1", "xie2")]
						: [meanwhile(say(27))],
				),
			],
		});
	}

	/** Each cup stings more than the one before. */
	private drinks(): ItemTableEntry {
		const stings = () => {
			if (this.drunk < CUPS.length) return [say(27 + this.drunk)];
			return this.given.has("chatou") ? [] : [say(30)];
		};
		return { answerId: 0, spineName: "nv1", spineAnim: ["4032_7_1", "stings"], after: [now(stings)] };
	}

	/** How many cups she has had. */
	private get drunk(): number {
		return CUPS.filter((cup) => this.given.has(cup)).length;
	}
}
