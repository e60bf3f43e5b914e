import { does, following, type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { improving, SpotTableFrame } from "../scripts/frames/give/SpotTableFrame";
import {
	answer,
	type Cues,
	grab,
	hear,
	hide,
	loop,
	meanwhile,
	moveAll,
	now,
	once,
	run,
	say,
	show,
	takeOff,
	wait,
	wear,
} from "../scripts/frames/shared/cues";

const warmed = improving(
	3,
	"chuang",
	"xiezi",
	"beizi",
	"gouqishui",
	"zhuo_zi",
	"hua",
	"guizi1",
	"chuang_hu",
	"zhentou",
	"shu",
	"deng",
);

/** What the doctor takes out of his box, one thing after the other; the third one is of use. */
const LOOKS = 4;

/** A consort makes her cold palace warm before the emperor may see it. */
export class Level4241 extends SpotTableFrame {
	private looks = 0;
	protected override introWaits = true;
	protected override intro = [hear(19), say(1), wait(0.5), say(2)];
	/** What makes sense, too, but belongs elsewhere. */
	override readonly refusals = {
		"12>zhuo_zi": 30,
		"4>beizi": 32,
		"3>gouqishui": 31,
		"5>beizi": 33,
		"7>gouqishui": 34,
		"9>nv1": 35,
		"14>guizi1": 41,
		guizi1: 38,
		">guizi1": 38,
		deng: 39,
		">deng": 39,
		taiyi: 40,
	};
	protected override readonly trueUntil = { 38: "7", 39: "11" };
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		...warmed,
		// The sun looks in.
		8: { ...warmed[8], before: [hide("icicles")] },
		11: { ...warmed[11], appears: ["deng_long"], from: { figure: "taiyi", wears: "deng_long" } },
		12: right(14, "4241_13", { spineName: "nv1", skin: "shou" }),
		13: right(15, "4241_14", { spineName: "nv1", skin: "yifu", appears: ["7"] }),
		14: right(16, "idle2", {
			warns: 37,
			spineName: "men",
			safeAfter: 13,
			early: [
				loop("men", "idle2"),
				wear("gonggong", "xi_gua"),
				this.makeRoom(),
				show("huangshang", "gonggong"),
				loop("gonggong", "4241_16"),
				say(17, 20),
				grab("nv1"),
				wait(0.3),
			],
		}),
		taiyi: { ...does(now(() => this.bianxing())), stays: true, waits: false },
	});
	/** When all is warm, they make room before the door. */
	protected override follows = [following(13, this.makeRoom()), this.remindsOf(9, "deng_long", 36)];
	protected override closing = [
		this.makeRoom(),
		wear("gonggong", "xing_li"),
		show("huangshang", "gonggong"),
		loop("gonggong", "4241_16"),
		once("huangshang", "4241_16"),
		loop("nv1", "4241_17"),
		say(18, 21),
		loop("huangshang", "4241_18"),
	];
	protected override revive = [];

	/** The doctor looks for something warm. The lantern is there only while he holds it up. */
	private bianxing(): Cues {
		this.looks = (this.looks + 1) % LOOKS;
		const isLast = this.looks === LOOKS - 1;
		const finds = isLast && !this.isFound(11);
		if (!finds && !this.isFound(11)) this.state.given.delete("deng_long");
		return [
			loop("taiyi", this.looks ? `idle${this.looks + 1}` : "idle"),
			...(finds
				? [run(() => this.happened("deng_long"))]
				: [hide("Touch/11"), takeOff("taiyi", "deng_long")]),
			meanwhile(answer(isLast && !finds ? 40 : 22 + this.looks)),
		];
	}

	/** Once he holds it up, nobody needs to press him again. */
	isNeedless(row: string): boolean {
		return row === "taiyi" && this.given.has("deng_long");
	}

	private makeRoom() {
		return moveAll(0.4, { taiyi: { x: -296 }, nv1: { x: -134 } });
	}
}
