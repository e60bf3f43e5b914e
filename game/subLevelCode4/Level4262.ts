import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, itemTable, landingOf, remark, right } from "../scripts/frames/give/itemTable";
import { answer, hear, hide, loop, moveTo, say, show, sound, wait } from "../scripts/frames/shared/cues";

/** Seven climbers sit in a hut in the snow, and each wants something else to get warm. */
export class Level4262 extends ItemTableFrame {
	/** They all sit in one blanket. */
	protected stepsForward = false;
	protected progress = "wenduji";
	protected intro = [hear(10), answer(1)];
	config = itemTable("", {
		sweetPotato: right(2, "idle2", { spineName: "nv1", rest: "idle2" }),
		tuoba: right(3, "idle2", { spineName: "nv2", rest: "idle2" }),
		pepper: right(4, "idle2", { spineName: "nv3", rest: "idle2" }),
		cat: right(5, "idle2", { spineName: "nv4", rest: "idle2" }),
		videoGame: right(6, "idle2", { spineName: "nv5", rest: "idle2", appears: ["dian_chi"] }),
		receipt: right(11, "idle2", { spineName: "nv6", rest: "idle2" }),
		hat: right(7, "idle2", { spineName: "nv7", rest: "idle2" }),
		shu: right(8, "4262_10", { spineName: "men" }),
		shou_bing: { ...remark(30), when: () => !this.given.has("dian_chi") },
		dian_chi: { ...does(sound("pop"), hide("shou_bing")), spineName: "" },
	});
	protected readonly lacks = {
		nv1: [["sweetPotato", 21]],
		nv2: [["tuoba", 22]],
		nv3: [["pepper", 23]],
		nv4: [["cat", 24]],
		nv5: [["videoGame", 25]],
		nv6: [["receipt", 26]],
		nv7: [["hat", 27]],
	} as const;
	readonly refusals = { "shu>": 28 };
	protected readonly asksFor = { shu: 29 };
	/** The hut has been booked by somebody else. */
	protected closing = [
		wait(0.4),
		sound("knock"),
		wait(0.8),
		sound("door"),
		hide("men"),
		show("men_kou", "xiong", "qi_e"),
		moveTo(landingOf("shu"), 0.2, { x: 20, y: -400, angle: -30 }),
		say(9),
		...["nv1", "nv3", "nv6", "nv7"].map((one) => loop(one, "4262_11")),
		say(12),
	];

	/** Whoever has what he wants thinks of it no longer. */
	updateTipsArray(id: number): void {
		super.updateTipsArray(id);
		this.perform([hide(`xiang_fa/${id}`)]);
	}
}
