import type { Node } from "../../engine";
import { does, following, itemTable, right, turned } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import { hide, lookAt, loop, moveBy, say, show, sound } from "../scripts/frames/shared/cues";

/** The net is down, and she doesn't know what to do. Grandpa has ten cards: each shows how it was without it. */
export class Level4113 extends MapStepFrame {
	protected keeps = true;
	protected intro = [say(1), loop("lao_yeye", "shows"), say(2), loop("lao_yeye", "idle")];
	readonly refusals = { lao_yeye: 31, lamp: 32, nz: 33, st: 33, tou: 33, router: 34, window: 35 };
	config = itemTable("", {
		tv: turned(14),
		fan: turned(3),
		sofa: turned(4),
		zhuo: turned(5),
		shou_ji: turned(15, { effID: 13 }),
		cola: turned(7),
		ct: turned(8, { appears: ["drawer"] }),
		car: turned(9),
		tou: right(10, "delighted", { spineName: "nz", skin: "tou_fa" }),
		st: right(11, "delighted", { spineName: "nz", skin: "jacket" }),
		drawer: {
			...does(sound("latch"), show("inside"), moveBy("drawer", 0.3, { y: -52, scale: 0.08 })),
			needs: ["zhuo"],
			notYet: 16,
		},
		ring: right(6, "phones", {
			answerId: 0,
			spineName: "nz",
			waits: 1,
			needs: ["shou_ji"],
			rest: "idle",
		}),
	});
	/** By then she has put her router away. */
	protected follows = [following(5, hide("router"))];
	protected closing = [lookAt("cola"), loop("nz", "delighted"), say(17), loop("lao_yeye", "plays"), say(18)];

	/** A card on her is meant for her: what has been changed already leaves it to the other. */
	protected rowOf(key: string, target: Node | null, data = ""): string {
		const row = super.rowOf(key, target, data);
		const other = row === "st" ? "tou" : row === "tou" ? "st" : row;
		return this.given.has(row) && !this.given.has(other) ? other : row;
	}
}
