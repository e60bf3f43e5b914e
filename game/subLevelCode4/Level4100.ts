import { itemTable, losing, right } from "../scripts/frames/give/itemTable";
import { SpotTableFrame } from "../scripts/frames/give/SpotTableFrame";
import { type Cues, hear, loop, moveTo, once, say, show, swap, wait } from "../scripts/frames/shared/cues";

/** The new owner of a filthy kitchen has time for eight repairs before the inspection; three things need none. */
export class Level4100 extends SpotTableFrame {
	protected total = 8;
	protected intro = [say(1, 2)];
	config = itemTable("", {
		rou: right(3, "idle2", { spineName: "rou" }),
		chanzi: right(4, "idle2", { spineName: "chanzi" }),
		jidan: right(5, "idle2", { spineName: "ji_dan" }),
		chushi: right(6, undefined, { before: [swap("chu_shi_shou", "chu_shi_pang")] }),
		cai: right(7, "idle2", { spineName: "cai" }),
		yuzhicai: right(8, "idle2", { spineName: "bing_xiang" }),
		youyanji: right(9, "idle2", { spineName: "you_yan_ji" }),
		zaotai: right(10, "idle2", { spineName: "zao_tai" }),
		kongtiao: losing(11, "idle2", { spineName: "kong_tiao" }),
		qiang: losing(12, "idle2", { spineName: "qiang" }),
		diban: losing(13, "idle2", { spineName: "di_ban" }),
	});
	protected closing = [
		...this.inspection(),
		say(16),
		show("feng"),
		moveTo("feng", 0.2, { scale: 2 }),
		moveTo("feng", 0.2, { scale: 1 }),
		wait(1.2),
	];
	protected loss = [...this.inspection(), loop("nan", "41100_13_1"), say(14, 15), wait(1)];

	private inspection(): Cues {
		return [wait(0.5), hear(1002), show("nan"), once("nan", "come"), loop("nan", "idle")];
	}
}
