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
/** So many answers are found when the song comes to them. */
const BEFORE_TEARS = 5;

/** A confession by song: a word is missing in each line, and something in the room sounds like it. */
export class Level4032 extends SongTableFrame {
	readonly song = [3, 3, 3, 4, 3, 3.25, 2];
	config = itemTable("", {
		hao: this.word("hao", 1),
		dui: this.word("dui", 2),
		ai: this.word("ai", 3),
		dao: { ...does(swap("lizi", "lizi2")), spineName: "lizi", stays: true },
		lizi: { answerId: 0, stays: true, inVain: true, spineName: "nan1", speakId: 26 },
		lizi2: this.word("lizi2", 4, { needs: ["dao", "ai"] }),
		danzi: this.word("danzi", 5),
		jiubei1: this.drinks(),
		jiubei2: this.drinks(),
		jiubei3: this.drinks(),
		yanlei: this.word("yanlei", 6, { appears: CUPS, begins: [loop("nv1", "idle")] }),
		bu: this.piece("bu", -290),
		bu2: this.piece("bu2", 290),
		screen: remark(36),
		nv1: {
			answerId: 0,
			stays: true,
			waits: false,
			inVain: true,
			when: () => this.count === BEFORE_TEARS && this.drunk < CUPS.length,
			before: [meanwhile(say(31))],
		},
	});
	override readonly refusals = {
		"dao>nv1": 33,
		nv1: 34,
		...Object.fromEntries(CUPS.map((cup) => [`${cup}>nan1`, 35])),
	};
	protected override follows = [following(CUPS, loop("nv1", "4032_7_2"), say(22))];
	protected override intro = [say(21)];
	protected override closing = [
		// The song is over, and the view leaves the screen on which its words ran.
		hide("lyric7"),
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
	private piece(name: string, x: number): ItemTableEntry {
		const isPair = () => this.given.has("bu") && this.given.has("bu2");
		return this.word(name, 7, {
			before: [
				front(name),
				moveTo(name, 0.5, { x, y: 440 }),
				now(() =>
					isPair()
						? [moveOnto("bu", "lyric7", 0.3), moveOnto("bu2", "lyric7", 0.3), hide("bu", "bu2")]
						: [meanwhile(say(27))],
				),
			],
		});
	}

	/** Each cup stings more than the one before. */
	private drinks(): ItemTableEntry {
		return {
			answerId: 0,
			needs: BEFORE_TEARS,
			notYet: 30,
			spineName: "nv1",
			spineAnim: ["4032_7_1", "stings"],
			after: [now(() => (this.drunk < CUPS.length ? [say(27 + this.drunk)] : []))],
		};
	}

	/** How many cups she has had. */
	private get drunk(): number {
		return CUPS.filter((cup) => this.given.has(cup)).length;
	}
}
