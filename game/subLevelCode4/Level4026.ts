import {
	does,
	following,
	type ItemTableEntry,
	itemTable,
	losing,
	reminding,
} from "../scripts/frames/give/itemTable";
import { WayFrame } from "../scripts/frames/move/WayFrame";
import {
	front,
	hide,
	lookAt,
	loop,
	meanwhile,
	moveTo,
	now,
	say,
	show,
	sound,
	together,
	turn,
} from "../scripts/frames/shared/cues";

/** The lift is broken, and a woman goes down the front of the house to fetch her dinner. */
export class Level4026 extends WayFrame {
	protected walker = "nvzhu";
	protected step = { x: 0, y: -130 };
	config = itemTable("nvzhu", {
		"2yueliang": this.piece(2),
		yashua: this.piece(3, { appears: ["chuanghu"], from: { figure: "shuaya", wears: "yashua" } }),
		"4shuiguan": this.piece(4),
		"6kimono": this.piece(6),
		"7yifu": this.piece(7),
		"8dianxian": this.piece(8),
		"10lachang": this.piece(10, this.floor(3)),
		ganjingwazi: this.piece(11, { ...this.floor(3), appears: ["chouwazi>shuichi"] }),
		"12guaizhang": this.piece(12, { ...this.floor(3), from: { figure: "yeye", wears: "guaizhang" } }),
		"15sanjiaobiao": this.piece(15, this.floor(8)),
		"16weijin": this.piece(16, { from: { figure: "nvzhu", wears: "weijin" } }),
		mianbao: losing(5, "shock", { warns: 30, appears: ["chuanghu"] }),
		"9penzai": losing(9, "shock", { warns: 27 }),
		"13huateng": losing(13, "shock", { warns: 28 }),
		chouwazi: losing(14, "shock", { warns: 29 }),
		"chouwazi>shuichi": { ...does(sound("splash")), speakId: 18 },
		chuanghu: does(turn("chuanghu"), show("shuaya")),
		dianzi: { ...does(show("pu_hao")), needs: 11, notYet: 21 },
		nan: { answerId: 0, needs: ["dianzi"], notYet: 22 },
	});
	/** What hangs high above her, or is no rope at all, is forgotten by then. */
	private readonly looksUp = now(() => {
		const missing = ["2yueliang", "yashua", "15sanjiaobiao"].findIndex((row) => !this.given.has(row));
		return missing < 0 ? [] : [meanwhile(say(31 + missing))];
	});
	protected follows = [
		reminding(7, this.looksUp),
		reminding(9, this.looksUp),
		reminding(10, this.looksUp),
		following(11, loop("nan", "wave"), say(19)),
		following(["dianzi"], say(23)),
	];
	protected closing = [
		say(26),
		moveTo("nvzhu", 0.5, { x: -30, y: -985 }),
		loop("nvzhu", "cheer"),
		loop("nan", "4026_17"),
		say(17),
		loop("nvzhu", "shock"),
		lookAt("below yeye"),
		loop("yeye", "wave"),
		say(24),
	];
	protected loss = [
		// She lies down where it stands.
		hide("railing", "15sanjiaobiao"),
		together([moveTo("nvzhu", 1, { x: -60, y: -1045 })], [lookAt("kong_di", 1)]),
		front("nan"),
		loop("nvzhu", "lands"),
		say(25),
	];

	/** Whoever hangs from a rope is outside the railing. */
	protected piece(line: number, more: ItemTableEntry = {}): ItemTableEntry {
		return super.piece(line, { ...more, begins: [hide("railing", "xiang"), ...(more.begins ?? [])] });
	}

	/** What belongs to a floor can be reached from there. */
	private floor(needs: number) {
		return { needs, notYet: 20 };
	}

	/** From the first piece on she hangs from the last one. */
	protected idleOf(figure: string): string {
		return figure === this.walker && this.count ? "hangs" : super.idleOf(figure);
	}

	/** She has arrived only when somebody catches her. */
	protected allRight(): boolean {
		return super.allRight() && this.given.has("nan");
	}
}
