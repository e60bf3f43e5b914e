import { does, following, type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { SpotTableFrame } from "../scripts/frames/give/SpotTableFrame";
import {
	type Cues,
	hide,
	loop,
	meanwhile,
	moveTo,
	now,
	say,
	show,
	sound,
	start,
	takesPress,
	unseen,
	wait,
} from "../scripts/frames/shared/cues";
import { EASED } from "../scripts/frames/shared/LevelBase";

/** He stands outside, behind the glass, until the window is opened. */
const DOG = "Touch/ergou";

/** So many answers until the whole room is changed, and luck may be let in. */
const CHANGED = 10;

/** So many answers make the boy believe in his luck. */
const BELIEVES = 6;

/** Ten things hop into a pyramid, the lowest row first: his crumpled papers on the floor, and later oranges on the table. */
const ten = (each: (i: number) => Cues): Cues =>
	Array.from({ length: 10 }, (_, i) => [...each(i + 1), sound("pop"), wait(0.1)]).flat();

/** A fortune-teller tells a boy that he will always get nought in everything. He changes all that brings bad luck at home. */
export class Level4109 extends SpotTableFrame {
	protected override introWaits = true;
	protected override intro = [
		// Nothing at home answers a touch yet.
		hide("Touch", "men", "chuang_hu"),
		loop("nv", "4109_1_1"),
		say(1, 2, 3),
		loop("nv", "idle"),
		show("hui_jia"),
	];
	override readonly refusals = {
		">": [34, 35],
		boy: 31,
		juan_zi: 40,
		"dargByzhuoi>chuang_hu": 27,
		"chuang>zhuo_zi": 36,
		"zhuozi>chuang": 38,
		"dargByzhuoi>di_ban": 28,
		"diban>zhuo_zi": 29,
		"diban>juan_zi": 29,
		"zhuozi>chuang_hu": 30,
		"dargByzhuoi>da_shi": 33,
	};
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		nan: right([4, 5, 6], undefined, {
			spineName: "boy",
			begins: [
				hide("hui_jia"),
				loop("boy", "4109_2"),
				unseen(hide("bj1"), show("men", "chuang_hu", "Touch")),
				loop("boy", "idle"),
				meanwhile(...ten((i) => [show(`paper${i}`)])),
			],
		}),
		diban: this.changes(7, "di_ban"),
		jiuping: this.changes(8, "jiu_ping"),
		chuang: this.changes(9, "chuang"),
		nv: right(10, undefined, {
			spineName: "da_shi",
			begins: [loop("da_shi", "idle2")],
			needs: ["nan"],
		}),
		weiqun: this.changes(11, "wei_qun"),
		qingmian: this.changes(12, "qiang"),
		zhuozi: this.changes(13, "zhuo_zi"),
		chuanghu: this.changes(14, "chuang_hu"),
		zhuoi: {
			...does(sound("whoosh"), moveTo("juan_zi", 0.5, { x: 560, y: 420, angle: 300 }), hide("juan_zi")),
			needs: ["nan"],
			speakId: 24,
		},
		dargByzhuoi: right(15, undefined, {
			spineName: "zhuo_zi",
			needs: ["zhuoi"],
			notYet: 22,
			begins: [
				...ten((i) => [hide(`paper${11 - i}`), show(`qiu${i}`)]),
				wait(0.6),
				hide("qiu10"),
				start("boy", "chews", EASED),
			],
		}),
		chuanghuDian: {
			...does(sound("door"), loop("chuang_hu", "idle3"), takesPress(DOG)),
			needs: CHANGED,
			notYet: 26,
			speakId: 25,
		},
		ergou: right(16, ["4109_3", EASED], {
			spineName: "boy",
			skin: "ergou",
			appears: ["chuanghuDian"],
		}),
		men: right(undefined, undefined, {
			spineName: "men",
			needs: ["nan"],
			warns: 32,
			safeAfter: 11,
			begins: [loop("men", "idle2"), show("lao_shi"), wait(0.5)],
			early: [loop("men", "idle2"), show("lao_shi"), wait(0.5), say(17, 18, 19), loop("boy", "4109_15_1")],
		}),
	});
	protected override readonly trueUntil = { 36: "zhuozi" };
	protected override follows = [following(CHANGED, sound("bark"), meanwhile(say(39)))];
	protected override closing = [
		hide("qiu10"),
		loop("lao_shi", "4109_16_2"),
		say(20, 21),
		moveTo("boy", 0.4, { x: -110, y: -370, scale: 1.35 }),
		loop("boy", "4109_16"),
		say(23),
	];

	protected override idleOf(figure: string): string {
		return figure === "boy" && this.has(BELIEVES) ? EASED : super.idleOf(figure);
	}

	/** Nobody knows yet who waits behind the dirty glass. */
	protected override notYetOf(row: string, entry: ItemTableEntry): number | undefined {
		return row === "chuanghuDian" && !this.given.has("chuanghu") ? 41 : super.notYetOf(row, entry);
	}

	private changes(line: number, what: string, more: ItemTableEntry = {}): ItemTableEntry {
		return right(line, "idle2", {
			spineName: what,
			needs: ["nan"],
			begins: [now(() => (this.has(BELIEVES) ? [loop("boy", EASED)] : []))],
			...more,
		});
	}
}
