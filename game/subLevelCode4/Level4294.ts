import { type ItemTableEntry, itemTable, remark, right } from "../scripts/frames/give/itemTable";
import { improving, SpotTableFrame } from "../scripts/frames/give/SpotTableFrame";
import { hide, loop, now, run, say, show, sound, swap, turn } from "../scripts/frames/shared/cues";

/** Seconds between two gusts of wind. */
const GUST = 6;

/** A couple and their dog move in, and the wind was there before them. He would rather play than help. */
export class Level4294 extends SpotTableFrame {
	protected override introWaits = true;
	protected override intro = [run(() => this.blow()), say(1)];
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		...improving(
			2,
			"chuang",
			"wu_ding",
			"nan",
			"nv",
			"tong",
			"laji",
			"lajitong",
			"cangyin",
			"laoshu",
			"zhihe",
			"gou",
			"nan",
		),
		1: right(2, "idle2", { spineName: "chuang", before: [hide("feng")] }),
		2: right(3, "idle2", { spineName: "wu_ding", before: [hide("beam")] }),
		3: right(4, undefined, {
			before: [swap("koudai1", "koudai2"), swap("qipao1", "qipao2"), this.thinks, show("qian"), this.looksUp],
		}),
		11: right(12, "idle2", { spineName: "gou", skin: "ribbon" }),
		qipao2: remark(24, { spineName: "nan" }),
		12: right(13, undefined, { before: [this.thinks, this.looksUp], reply: 14 }),
	});
	private isFinished = false;
	protected override closing = [
		run(() => {
			this.isFinished = true;
		}),
		say(17),
		sound("door"),
		turn("men"),
		hide("qian", "qipao2"),
		show("dui"),
		loop("nv", "stares"),
		say(16),
	];

	protected override readonly asksFor = { 12: 24 };
	override readonly refusals = {
		"6>nv": 18,
		"6>nan": 19,
		"11>nv": 20,
		"4>nan": 21,
		"7>laji": 22,
		"6>lajitong": 23,
		">niao": 25,
		">niao_wo": 25,
	};

	/** Once he is at work, he no longer only thinks of it. */
	private get thinks() {
		return now(() => (this.given.has("3") && this.given.has("12") ? [hide("qipao1", "qipao2")] : []));
	}

	/** What the man does without his money, without his telephone, and without both. */
	private get looksUp() {
		return now(() => [
			loop("nan", this.given.has("3") ? (this.given.has("12") ? "idle4" : "idle3") : "idle2"),
		]);
	}

	/** Once it costs his own money, he has the word. */
	override speaksAs(role: string): string {
		return role === "nv" && this.given.has("3") && !this.isFinished ? "nan" : role;
	}

	/** The wind is heard until the gap in the wall is closed. */
	private blow(): void {
		if (this.given.has("1") || this.isDecided) return;
		this.players.hear(15);
		this.after(GUST, () => this.blow());
	}
}
