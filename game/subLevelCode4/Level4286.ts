import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { following, type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { hide, loop, moveAll, moveBy, say, show, sound, wait, wear } from "../scripts/frames/shared/cues";

/** A photograph in the old days: the whole court has to stand still for an hour. */
export class Level4286 extends ItemTableFrame {
	/** Half of them stand on a podium. */
	protected override stepsForward = false;
	/** There are many of them, and little time: whoever is asked tells his wish. */
	protected override readonly asksAtOnce = true;
	protected override readonly lacks = {
		nv1: [["anshou", 21]],
		nan1: [["tou", 22]],
		nv2: [
			["gebo", 24],
			["guatou", 25],
		],
		nan2: [
			["xie", 26],
			["naicha", 27],
		],
		nv3: [
			["qitou", 28],
			["paizi1", 23],
		],
		nv4: [
			["shou", 29],
			["beizi", 30],
			["yan", 31],
		],
		nv5: [["dao", 32]],
		nv6: [
			["xianglu", 33],
			["huanggua", 34],
		],
	} as const;
	/** Old people first. */
	override readonly refusals = { "anshou>nan2": 37 };
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		// What they hold they may not move themselves.
		huanggua: right(2, "idle2", { spineName: "nv6", from: { figure: "nv6", wears: "huanggua" } }),
		xianglu: right(3, "idle3", {
			spineName: "nv6",
			from: { figure: "nv6", wears: "xianglu" },
			before: [hide("wenzi")],
		}),
		xie: right(4, "idle3", { spineName: "nan2", before: [moveBy("nan2", 0.3, { y: 44 })] }),
		dao: right(5, "4286_6", { spineName: "nv5" }),
		shou: right(6, "idle3", { spineName: "nv4" }),
		tou: right(7, "idle2", { spineName: "nan1" }),
		beizi: right(8, "idle4", { spineName: "nv4", from: { figure: "nv4", wears: "beizi" } }),
		yan: right(9, "idle2", { spineName: "nv4" }),
		qitou: right(11, "idle2", { spineName: "nv3", skin: "qitou", before: [hide("messy")] }),
		gebo: right(12, "idle2", { spineName: "nv2" }),
		guatou: right(13, "idle3", { spineName: "nv2", appears: ["gebo"] }),
		anshou: right(14, "idle2", { spineName: "nv1", before: [show("yizi")], rest: "idle2" }),
		naicha: right(15, "idle4", { spineName: "nan2" }),
		paizi1: this.signs(10),
		paizi2: this.signs(18),
		...this.asking(35),
	});
	/** Where one of them hangs there is the other one, too. */
	protected override follows = [
		following(["paizi1"], hide("Touch/paizi2")),
		following(["paizi2"], hide("Touch/paizi1")),
	];
	protected override closing = [
		// At last the photographer comes.
		show("paizhao"),
		moveBy("paizhao", 0.4, { y: 460 }),
		say(16),
		sound("camera"),
		wait(0.8),
		say(17),
		// He steps back: all of them are in the picture now, whichever way they lie.
		moveBy("paizhao", 0.4, { y: -460 }),
		hide("paizhao"),
		// She falls before the children, not onto them.
		moveBy("nv6", 0.3, { x: -50, y: -205 }),
		// The boy lies beside his sister's face,
		moveAll(0.3, { nan2: { x: 0 }, nv5: { x: 330 } }),
		// and the emperor beside the old lady's chair, not before her mouth.
		moveBy("nan1", 0.3, { x: 8, y: -36 }),
		...Object.keys(this.lacks).map((sitter) => loop(sitter, "gives_up")),
		wait(1.2),
		// The only one who has a seat.
		loop("nv1", "idle2"),
		say(36),
	];

	/** Whichever of the two is taken: both ladies wear theirs. */
	private signs(line: number): ItemTableEntry {
		return right(line, `4286_${line}`, {
			spineName: "nv3",
			answerId: 14,
			either: true,
			before: [wear("nv2", "paizi"), wear("nv3", "paizi")],
		});
	}

	/** Nobody stands still before he has what he misses. */
	protected override idleOf(figure: string): string {
		const rest = super.idleOf(figure);
		return rest === "idle" && figure in this.lacks && !this.wishOf(figure) ? "calm" : rest;
	}
}
