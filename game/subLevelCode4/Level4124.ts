import type { Node } from "../../engine";
import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, remark, right } from "../scripts/frames/give/itemTable";
import {
	type Cues,
	loop,
	moveAll,
	moveBy,
	moveTo,
	say,
	show,
	together,
	unseen,
} from "../scripts/frames/shared/cues";

/** All that goes up with him. */
const LOAD = [
	"jia_dang",
	"nan",
	"tie_gun_zi",
	"hoop behind",
	"gang-lin(4124_3",
	"lun-tai(4124_2",
	"shui-tong(4124_6",
	"ya-ling(4124_7",
	"chui-zi",
	"hu-la-quan(4124_4",
	"gou-sheng",
];

/** The sixth floor, no lift, and a man who never goes twice. */
export class Level4124 extends ItemTableFrame {
	protected override introWaits = false;
	protected override waits = false;
	config = itemTable("nan", {
		tiegunzi: right(11, "4124_1", {
			begins: [
				// Whatever he has got before comes with him.
				moveAll(0.3, {
					jia_dang: { x: -240, y: 60, angle: 0 },
					nan: { x: 0 },
					"hoop behind": { x: 0 },
					"hu-la-quan(4124_4": { x: 0 },
					"gou-sheng": { x: 235, y: -7 },
				}),
				show("tie_gun_zi", "along the pole"),
			],
		}),
		gangling: this.loads(12, "gang-lin(4124_3"),
		hulaquan: right(13, "4124_4", { begins: [show("hu-la-quan(4124_4", "hoop behind")] }),
		luntai: this.loads(14, "lun-tai(4124_2"),
		shuitong: this.loads(15, "shui-tong(4124_6"),
		yaling: this.loads(16, "ya-ling(4124_7"),
		xigua: { ...this.loads(17), skin: "xigua" },
		shadai: this.loads(18),
		chuizi: this.loads(19, "chui-zi"),
		chuanglian: right(21, "4124_15", {
			answerId: 11,
			needs: ["gou"],
			notYet: 31,
			begins: [moveTo("chuang-lian", 1, { scaleX: 0.1 }), loop("gou-sheng", "barks")],
		}),
		gou: right(20, "4124_4", { answerId: 10, begins: [show("gou-sheng")] }),
		jia_dang: remark(32, { spineName: "", when: () => !this.isLastAnswer(11) }),
		tielian: { ...this.loads(22), answerId: 12, skin: "tielian" },
	});
	protected override follows = [this.remindsOf(["gou"], "chuanglian", 33)];
	protected override closing = [
		unseen(show("sixth"), together(...LOAD.map((name) => [moveBy(name, 0, { y: 45 })]))),
		loop("nan", "4124_14"),
		say(3),
		loop("nan", "4124_15"),
		say(4),
	];

	/** He has got everything, and is sent up: there's still something that he wants to see. */
	override pressedInVain(seen: Node): void {
		const isLoaded = this.isLastAnswer(11);
		if (isLoaded && this.isInputOpen) this.refuser.press(seen, "idle", 34);
		else super.pressedInVain(seen);
	}

	/** Nothing can be loaded before he has the pole. */
	private loads(line: number, ...things: readonly string[]): ItemTableEntry {
		return right(line, "4124_4", { needs: ["tiegunzi"], notYet: 30, begins: [show(...things)] });
	}

	/** Before he has the pole, both his hands are full: he can't cheer. */
	protected override sceneOf(entry: ItemTableEntry): Cues {
		const isFull = entry.spineName === "nan" && !this.given.has("tiegunzi");
		return super.sceneOf(isFull ? { ...entry, spineAnim: "idle3" } : entry);
	}

	/** The more he carries, the worse he looks. */
	protected override idleOf(figure: string): string {
		if (figure !== "nan") return super.idleOf(figure);
		if (!this.given.has("tiegunzi")) return this.count ? "idle3" : "idle";
		return this.count >= 9 ? "idle5" : this.count >= 6 ? "idle4" : "idle2";
	}
}
