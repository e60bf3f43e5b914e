import { holds, type Node } from "../../engine";
import { does, following, itemTable, right, turned } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import { hide, lookAt, loop, moveBy, say, show, showInTurn, sound } from "../scripts/frames/shared/cues";
import { middleOf } from "../scripts/toolkit/reach";

const CARDS = Array.from({ length: 10 }, (_, i) => `card${i + 1}`);

/** The net is down, and she doesn't know what to do. Grandpa has ten cards: each shows how it was without it. */
export class Level4113 extends MapStepFrame {
	protected override keeps = true;
	/** A card that falls on her is for her clothes first, then for her hair. */
	protected override readonly spends = { nz: ["st", "tou"] };
	protected override intro = [
		hide(...CARDS),
		say(1),
		loop("lao_yeye", "shows"),
		say(2),
		loop("lao_yeye", "idle"),
		showInTurn(...CARDS),
	];
	override readonly refusals = {
		lao_yeye: 31,
		lamp: 32,
		nz: 33,
		st: 33,
		tou: 33,
		router: 34,
		window: 35,
		"tea table": 36,
	};
	config = itemTable("", {
		tv: turned(14),
		fan: turned(3),
		sofa: turned(4),
		zhuo: turned(5),
		shou_ji: turned(15, { effID: 13 }),
		cola: turned(7, { before: [show("tea table")] }),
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
			begins: [loop("shou_ji", "lifted")],
			after: [loop("shou_ji", "idle2")],
		}),
	});
	/** By then she has put her router away. */
	protected override follows = [
		following(5, hide("router")),
		// Half of her is still of today.
		this.remindsOf(["st"], "tou", 19),
		this.remindsOf(["tou"], "st", 20),
	];
	protected override closing = [
		lookAt("cola"),
		loop("nz", "delighted"),
		say(17),
		loop("lao_yeye", "plays"),
		say(18),
	];

	/** What has no past, and lies before or beside something that has: a card on it is meant for nothing else. */
	private get underCard(): Node | undefined {
		const cards = this.node.descendants().filter(({ name, inPlay }) => inPlay && /^card\d+$/.test(name));
		const places = ["router", "tea table"].flatMap((name) => this.thing(name) ?? []);
		return places.find(
			(place) => place.inPlay && cards.some((card) => holds(place.worldBox(), middleOf(card))),
		);
	}

	override takes(key: string, target: Node | null, data = ""): boolean {
		return super.takes(key, target, data) && (!key.startsWith("card") || !this.underCard);
	}

	protected override answering(key: string, refuser: Node, beneath: readonly Node[] = []): Node {
		return this.underCard ?? super.answering(key, refuser, beneath);
	}

	/** A card on her is meant for her: what has been changed already leaves it to the other. */
	protected override rowOf(key: string, target: Node | null, data = ""): string {
		const row = super.rowOf(key, target, data);
		const other = row === "st" ? "tou" : row === "tou" ? "st" : row;
		return this.given.has(row) && !this.given.has(other) ? other : row;
	}
}
