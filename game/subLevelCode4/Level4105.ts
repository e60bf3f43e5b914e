import { does, type ItemTableEntry, itemTable, opens, remark, right } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import { front, hear, hide, lookAt, loop, moveBy, say, show, turn } from "../scripts/frames/shared/cues";

/** Something for the pot: it swims there from then on. */
const boiled = (key: string, line: number, ...appears: string[]): ItemTableEntry =>
	right(line, undefined, { before: [show(`${key} in the pot`)], ...(appears.length ? { appears } : {}) });

/** He gives a hot pot dinner without his glasses: sixteen things look good enough to eat. */
export class Level4105 extends MapStepFrame {
	protected override introWaits = false;
	protected override intro = [];
	override readonly refusals = { "shaozi>guo": 29, "toufa>kid": 30 };
	config = itemTable("guo", {
		saozhou: boiled("saozhou", 2),
		haidai: boiled("haidai", 3),
		chuanglian: boiled("chuanglian", 4),
		yu: { ...boiled("yu", 5), needs: ["shaozi>yugang"], notYet: 23 },
		toufa: { ...boiled("toufa", 6), from: { figure: "kid", wears: "toufa" } },
		baozhen: boiled("baozhen", 7),
		yangtou: boiled("yangtou", 8),
		mabu: boiled("mabu", 9, "men"),
		jidan: boiled("jidan", 10, "guizi"),
		cunqianguan: boiled("cunqianguan", 11),
		xiangcai: boiled("xiangcai", 12),
		niurou: boiled("niurou", 13, "bingxiang"),
		jiucai: boiled("jiucai", 14, "shaozi>dong"),
		baicai: boiled("baicai", 15),
		zhizhuwang: boiled("zhizhuwang", 16),
		jinzhengu: boiled("jinzhengu", 17, "mt"),
		"shaozi>yugang": { ...does(hear(21), moveBy("yu", 0.3, { y: 54 })), stays: true },
		"shaozi>dong": { ...does(hear(22), turn("dong")), stays: true, speakId: 26 },
		// It is no use to pull at what has roots.
		dong: remark(24, { when: () => !this.given.has("shaozi>dong") }),
		boot: remark(25),
		glasses: remark(27),
		lanterns: remark(28),
		men: does(hide("men")),
		mt: { ...opens("mt"), appears: ["men"] },
		guizi: opens("guizi"),
		bingxiang: opens("bingxiang"),
	});
	protected override closing = [
		front("kid"),
		moveBy("kid", 0.3, { x: 150 }),
		lookAt("feast"),
		loop("nan", "idle2"),
		say(18),
		loop("nan", "idle3"),
		say(19, 20),
	];
}
