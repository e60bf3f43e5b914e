import type { Node } from "../../engine";
import { does, itemTable, remark, right } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import { either, front, hide, loop, moveTo, say, show, wait } from "../scripts/frames/shared/cues";

/** Grandpa sat down before the fan, and froze. Coins make his flat warm; the rest is done by a devil of a pepper. */
export class Level2008 extends MapStepFrame {
	protected override readonly noticesEarly = false;
	protected override keeps = true;
	protected override total = 0;
	override readonly refusals = { "mei_rong>ye_ye": 26 };
	/** Both peppers get hot at once. */
	protected override readonly spends = { mo_gui2: ["mo_gui"] };
	protected override readonly lacks = {
		ye_ye: [
			["mo_gui>ye_ye", 11],
			["ye_ye>yu_gang", 25],
			["mo_gui>yu_gang", 27],
		],
	} as const;
	config = itemTable("", {
		dian_shan: right(2, "idle2", {
			before: [either(() => !this.given.has("mo_gui>ye_ye"), [loop("ye_ye", "idle3")])],
		}),
		chuang: right(3, "idle2"),
		mo_gui: right(12, "idle2", { spineName: "mo_gui", before: [loop("mo_gui2", "idle2")] }),
		"mo_gui>ye_ye": right(13, "idle2", {
			needs: ["mo_gui"],
			notYet: 4,
			begins: [show("huo"), wait(0.8), hide("huo", "bing", "leng")],
		}),
		yu_gang: right(5, "idle2", { needs: ["lian_zi"], notYet: 28 }),
		dong: right(14, "idle2"),
		lao_shu: right(15, "idle2"),
		lan_zi: right(24),
		"mei_rong>yu_gang": right(9, undefined, {
			appears: ["lan_zi"],
			needs: ["yu_gang"],
			notYet: 16,
			before: [loop("yu_gang", "idle3"), show("xiao_yu"), loop("ye_ye", "idle4")],
		}),
		"chuang 2": right(17, "idle3"),
		"ye_ye>yu_gang": right(1, "idle3", {
			waits: 0.4,
			needs: ["mo_gui>ye_ye", "dian_shan", "mei_rong>yu_gang"],
			notYet: [18, 18, 23],
			begins: [
				loop("ye_ye", "idle2"),
				front("gui", "yu_gang", "xiao_yu", "lao_shu", "mo_gui2", "mo_gui", "Touch", "tokens"),
				moveTo("ye_ye", 0.3, { x: 225, y: -110 }),
			],
		}),
		"mo_gui>yu_gang": right(7, "idle4", {
			needs: ["lian_zi", "mei_rong>yu_gang", "ye_ye>yu_gang"],
			notYet: [28, 32, 19],
			before: [loop("ye_ye", "idle5")],
		}),
		qiang: right(8, "idle2", { needs: ["mo_gui>ye_ye"], notYet: 22 }),
		di: right(20, "idle2"),
		lian_zi: does(hide("lian_zi"), say(10)),
		bing: remark(29),
		zong: remark(31, { when: () => this.given.has("lao_shu") }),
		kai_guan: remark(30, { when: () => !this.given.has("dian_shan") }),
	});
	/** He is in the ice, and later in the tank: either may get what melts the one and heats the other. */
	protected override rowOf(key: string, taker: Node | null, data = ""): string {
		const isForHim = key === "mo_gui" && (taker?.name === "bing" || taker?.name === "ye_ye");
		if (!isForHim) return super.rowOf(key, taker, data);
		return this.given.has("ye_ye>yu_gang") ? "mo_gui>yu_gang" : "mo_gui>ye_ye";
	}

	protected override follows = [
		this.remindsOf(["dian_shan", "mo_gui>ye_ye", "mei_rong>yu_gang"], "ye_ye>yu_gang", 25),
	];
	protected override intro = [say(6)];
	protected override closing = [moveTo("xiao_yu", 0.5, { x: -50 }), loop("xiao_yu", "idle2"), say(21)];
}
