import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, type ItemTableEntry, itemTable, landingOf, right } from "../scripts/frames/give/itemTable";
import { thaw } from "../scripts/frames/give/WarmingFrame";
import { answer, hear, hide, loop, moveTo, say, show, sound, wait } from "../scripts/frames/shared/cues";

/** So thin that the lamp still shines through. */
const FROST = 50;

/** Seven girls sit in a hut in the snow, and each wants something else to get warm. */
export class Level4262 extends ItemTableFrame {
	/** They all sit in one blanket. */
	protected override stepsForward = false;
	protected override progress = "wenduji";
	protected override intro = [hear(10), answer(1)];
	config = itemTable("", {
		zhuantou: this.warms("nv1", 2),
		tuoba: this.warms("nv2", 3),
		gua: this.warms("nv3", 4),
		yao: this.warms("nv4", 5),
		ping: does(hide("beizi"), show("dao_shui"), sound("pour"), wait(1), hide("dao_shui")),
		shui: { ...this.warms("nv5", 6), appears: ["ping"] },
		// She says nothing: what stands there speaks for itself.
		zi: this.warms("nv6"),
		zhuozi: this.warms("nv7", 7),
		shu: right(8, "4262_10", { spineName: "men", reply: 30 }),
	});
	protected override readonly lacks = {
		nv1: [["zhuantou", 21]],
		nv2: [["tuoba", 22]],
		nv3: [["gua", 23]],
		nv4: [["yao", 24]],
		nv5: [["shui", 25]],
		nv6: [["zi", 26]],
		nv7: [["zhuozi", 27]],
	} as const;
	override readonly refusals = { "shu>": 28, "ping>nv5": 31 };
	protected override readonly asksFor = { shu: 29 };
	/** The hut has been booked by somebody else. */
	protected override closing = [
		wait(0.4),
		sound("knock"),
		wait(0.8),
		sound("door"),
		hide("men"),
		show("men_kou", "xiong", "qi_e"),
		moveTo(landingOf("shu"), 0.2, { x: 20, y: -400 }),
		say(9),
		...["nv1", "nv3", "nv6", "nv7"].map((one) => loop(one, "4262_11")),
		say(12),
	];

	private warms(spineName: string, line?: number): ItemTableEntry {
		return right(line, "idle2", { spineName, rest: "idle2" });
	}

	/** Whoever has what she wants thinks of it no longer, and the cold gives way. */
	override updateTipsArray(id: number): void {
		super.updateTipsArray(id);
		this.perform([hide(`xiang_fa/${id}`), thaw(this.count, FROST)]);
	}
}
