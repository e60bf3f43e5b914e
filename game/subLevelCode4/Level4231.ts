import { type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { improving, SpotTableFrame } from "../scripts/frames/give/SpotTableFrame";
import {
	type Cues,
	grab,
	hear,
	hide,
	loop,
	moveTo,
	once,
	say,
	show,
	wait,
	wear,
} from "../scripts/frames/shared/cues";

/** What would cover something, and what that would look like. */
const COVERS = {
	"8>yao_lan": 31,
	"baibu>yao_lan": 31,
	"3>yao_lan": 31,
	"8>zhuo_zi": 32,
	"baibu>zhuo_zi": 32,
	"3>zhuo_zi": 32,
	"baibu>chuang": 33,
	"3>chuang": 33,
	"baibu>chuang_hu": 34,
	"8>chuang_hu": 33,
} as const;

/** A consort expects a child, and the emperor isn't to know before his birthday: all that tells of it is hidden. */
export class Level4231 extends SpotTableFrame {
	protected override intro = [hear(16), say(1)];
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		...improving(2, "bo_lang_gu", "yi_fu", "chuang_hu", "wawa", "yao_lan", "bj2"),
		7: right(21, "4231_7", { answerId: 0, spineName: "nv1", rest: "idle" }),
		8: right(9, "idle2", { spineName: "chuang" }),
		9: right(10, "idle2", { spineName: "suan_ling_shi" }),
		11: right(12, "idle2", { answerId: 10, spineName: "zhuo_zi" }),
		baibu: right(17, "4231_12", { answerId: 9, spineName: "nv1", skin: "yifu_2" }),
		12: right(13, "4231_13", {
			answerId: 11,
			spineName: "nv1",
			skin: "yifu_4",
			safeAfter: ["baibu"],
			warns: 22,
			early: [hide("mao"), wear("nv1", "yifu_3"), loop("nv1", "4231_15"), say(8), ...this.finds(18)],
			begins: [hide("mao")],
		}),
		13: right(19, "idle2", {
			answerId: 12,
			warns: 29,
			spineName: "men",
			safeAfter: 11,
			early: this.finds(14),
		}),
	});
	/** Nothing takes the cat's place, and it stays with nothing. */
	override readonly refusals = { "12>": 23, "7>suan_ling_shi": 24, "7>yao_lan": 30, ...COVERS };
	protected override readonly trueUntil = { 24: "9", 32: "11", 33: "8", 34: "3" };
	protected override follows = [this.remindsOf(4, "baibu", 26)];
	protected override closing = [
		...this.comes(),
		say(15),
		wear("nv1", "gift"),
		loop("nv1", "4231_16"),
		say(20),
		loop("huangshang", "4231_16"),
		wait(1),
	];
	protected override revive = [];

	/** She makes room, and the emperor comes in. */
	private comes(): Cues {
		return [
			loop("men", "idle2"),
			moveTo("nv1", 0.3, { x: -80 }),
			show("huangshang"),
			once("huangshang", "come"),
		];
	}

	/** He has guessed it, and takes her along to choose a name. */
	private finds(line: number): Cues {
		return [...this.comes(), loop("huangshang", "4231_15"), say(line), grab("nv1"), wait(0.3)];
	}
}
