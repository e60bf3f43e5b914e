import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { itemTable, losing, right } from "../scripts/frames/give/itemTable";
import { tapped } from "../scripts/frames/shared/autoPlay";
import { loop, say, wait } from "../scripts/frames/shared/cues";

/** What makes it cooler. */
export const COOLING = [
	"shu",
	"kongtiao",
	"shuaizhiji",
	"tuishantie",
	"bingxiang",
	"jiandao",
	"dianyuanxian",
	"dao",
	"shui",
];

/** Seven women are shut in a sauna. It must be cool before the door may be opened. */
export class Level4169 extends ItemTableFrame {
	protected total = 11;
	protected progress = "weinduji";
	protected introWaits = false;
	config = itemTable("", {
		shu: right(1, "idle4169_2", { spineName: "nv1" }),
		kongtiao: right(2, "idle4169_3", { spineName: "3kongtiao", rest: "idle4169_3" }),
		shuaizhiji: right(3, "idle4169_4", { spineName: "nv2" }),
		tuishantie: right(4, "idle4169_5", { spineName: "nv3" }),
		bingxiang: right(5, "idle4169_6", { spineName: "nv7" }),
		jiandao: right(6, "idle4169_7", { spineName: "nv4" }),
		dianyuanxian: right(7, "idle4169_8", { spineName: "nv5" }),
		dao: right(8, "idle4169_9", { spineName: "nv6" }),
		shui: right(9, "idle4169_10", { spineName: "nv7" }),
		chuang_1: right(11, "idle2", { spineName: "chuang_1", needs: 9, notYet: 15 }),
		men: right(12, "idle2", {
			spineName: "men",
			rest: "idle2",
			safeAfter: 10,
			early: [loop("men", "idle3"), say(16), wait(0.8)],
		}),
		pshui: losing(10, "idle3", { spineName: "lu_zi" }),
	});
	protected closing = [say(17), ...[1, 2, 3, 4, 5, 6, 7].map((who) => loop(`nv${who}`, "cheers")), wait(1.5)];
	protected revive = [];
	protected forms = { pick: "ordered" } as const;
	protected autoPlay = {
		moves: [...this.giving(...COOLING), [tapped("chuang_1")], [tapped("men")]],
		every: [2, 5],
	} as const;
}
