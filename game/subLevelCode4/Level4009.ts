import { distance, type Node, type Point } from "../../engine";
import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { hide, loop, meanwhile, moveBy, moveTo, say, sound, turn, wear } from "../scripts/frames/shared/cues";
import { meantBy, middleOf } from "../scripts/toolkit/reach";

const WHEELS = ["front wheel", "rear wheel"];
/** So near to its hub a wheel is meant. */
const NEAR = 90;

/** A motorbike doesn't get up the hill, and everybody has something for its wheels. */
export class Level4009 extends ItemTableFrame {
	protected override waits = false;
	/** The wheel that the player has brought the last thing to. */
	override slots = WHEELS[0];
	override readonly refusals = { nv: 17 };
	config = itemTable("nan", {
		zhu_qing_ting: this.fitted(2),
		qi_zi: this.fitted(4),
		tie_lian: this.fitted(5),
		xie: this.fitted(6, { from: { figure: "nv", wears: "xie" } }),
		shu_zhi: this.fitted(7),
		shou_biao: this.fitted(8),
		ding_zi: this.fitted(9),
		bian_zi: this.fitted(10, { appears: ["mo_tuo"] }),
		niao_wo: this.fitted(11),
		nv: right(12, undefined, {
			slots: "",
			needs: ["tie_lian"],
			notYet: 16,
			waits: 0.4,
			begins: [moveTo("nv", 0.4, { x: -104, y: -404, scale: 0.72 }), loop("nv", "idle3")],
		}),
		gou: right(13, undefined, {
			slots: "",
			waits: 0.4,
			begins: [moveTo("gou", 0.4, { x: 312, y: 84 }), loop("gou", "idle2")],
		}),
		shi_tou: right(14, "slaps", { slots: "", begins: [hide("shi_tou")] }),
		mo_tuo: does(sound("yes"), turn("case")),
	});
	protected override intro = [
		sound("4009_4"),
		moveBy("mo_tuo", 0.5, { x: 60, y: 31 }),
		moveBy("mo_tuo", 0.4, { x: -60, y: -31 }),
		say(1),
	];
	protected override closing = [
		say(3),
		sound("4009_4"),
		loop("mo_tuo", "4009_14"),
		// All get on, and whoever is quickest drives.
		wear("nan", "seated"),
		wear("nv", "seated"),
		loop("nan", "rides"),
		loop("nv", "rides"),
		meanwhile(moveTo("nv", 0.4, { x: -86, y: -34, scale: 0.5 })),
		meanwhile(moveTo("nan", 0.4, { x: 30, y: -46, scale: 0.58 })),
		moveTo("gou", 0.4, { x: 118, y: 26, scale: 1.1 }),
		loop("gou", "rides"),
		...["gou", "nan", "nv"].map((one) => meanwhile(moveBy(one, 0.9, { x: 60, y: 31 }))),
		moveBy("mo_tuo", 0.9, { x: 60, y: 31 }),
		say(15),
	];

	override locigCommon(given: Node | null, taker: Node | null, key: string, data = ""): void {
		if (given) this.slots = this.wheelAt(middleOf(given)) ?? this.slots;
		super.locigCommon(given, taker, key, data);
	}

	/** The wheel that is meant by a place; away from both it is the one with less on it. */
	private wheelAt(place: Point): string | undefined {
		const wheels = WHEELS.flatMap((name) => this.thing(name) ?? []);
		const meant = meantBy(place, wheels);
		if (meant && distance(middleOf(meant), place) < NEAR) return meant.name;
		const load = (one: Node) => one.children.filter(({ active }) => active).length;
		return [...wheels].sort((a, b) => load(a) - load(b))[0]?.name;
	}

	/** Something for the wheels: he tries again, and slides back. */
	private fitted(line: number, more: ItemTableEntry = {}): ItemTableEntry {
		return right(line, "pushes", {
			...more,
			before: [moveBy("mo_tuo", 0.25, { x: 30, y: 16 }), moveBy("mo_tuo", 0.25, { x: -30, y: -16 })],
		});
	}
}
