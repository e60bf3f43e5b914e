import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, type ItemTableEntry, itemTable, opens, remark, right } from "../scripts/frames/give/itemTable";
import {
	closeView,
	hide,
	loop,
	moveTo,
	openView,
	say,
	show,
	sound,
	turn,
	wait,
} from "../scripts/frames/shared/cues";

/** A cola is drunk up before the next one can be looked for. */
const cola = (line: number, appears?: string): ItemTableEntry =>
	right(line, undefined, { waits: true, appears: appears ? [appears] : undefined });

/** Ten drinks are hidden all over the flat, and a boy piles them up. */
export class Level4045 extends ItemTableFrame {
	protected override waits = false;
	override readonly slots = "ta";
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("ta", {
		chaji: cola(2),
		shafa: cola(3),
		shafali: cola(4, "jiandao"),
		diban: cola(5, "chuizi"),
		waimai: cola(6, "men"),
		yugang: cola(7),
		zhuomian: cola(8),
		bingxiang: cola(9, "bingxiangmen"),
		shushang: cola(10, "chuanghu"),
		guizi: cola(11, "guizimen"),
		jiandao: {
			...does(sound("cut"), turn("shafadian")),
			spineName: "shafadian",
			needs: ["shafa"],
			notYet: 16,
		},
		dong: remark(21, { when: () => !this.given.has("chuizi") }),
		chuizi: { ...does(sound("hit"), turn("dong")), spineName: "dong" },
		shouji: { ...does(openView("dingdan")), stays: true },
		xiadan: does(closeView("dingdan"), hide("shouji"), say(14)),
		guan: { ...does(closeView("dingdan")), stays: true },
		men: { ...does(turn("men"), show("waimaiyuan")), speakId: 15, needs: ["xiadan"], notYet: 17 },
		bingxiangmen: opens("bingxiangmen"),
		chuanghu: opens("chuanghu"),
		guizimen: opens("guizimen"),
		// The largest bottle of all is in his arms.
		heguo: { ...does(say(20)), stays: true },
	});

	/** Closing the phone helps nobody on, nor does what is only answered. */
	isNeedless(row: string): boolean {
		return ["guan", "heguo", "dong"].includes(row);
	}

	protected override closing = [
		loop("nan", "4045_3"),
		say(12),
		loop("ta", "4045_4"),
		wait(0.7),
		sound("spray"),
		show("pen"),
		loop("nan", "4045_5"),
		say(13),
		hide("waimaiyuan", "pen", "ta"),
		show("kong"),
		show("mama"),
		moveTo("mama", 0.6, { x: 236, y: -350, scale: 1.3 }),
		say(18),
		say(19),
	];
}
