import type { Node } from "../../engine";
import {
	does,
	type ItemTableEntry,
	itemTable,
	opens,
	reminding,
	right,
} from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import {
	answer,
	hear,
	hide,
	inTheDark,
	lookAt,
	loop,
	meanwhile,
	moveTo,
	now,
	say,
	show,
	takeOff,
	wait,
} from "../scripts/frames/shared/cues";

/** A step of the story: it waits for the ones before. */
const step = (after: number, lines: readonly number[], more: ItemTableEntry = {}): ItemTableEntry =>
	right(lines, undefined, { needs: after, notYet: 23, ...more });

/** What the doctor misses, after so many answers: he says so to whoever asks him, or does something else. */
const ORDERS = [38, 31, 32, 33, 34, 35, 36];
/** What he says when one of two things is there: its row, the answer that both are for, and the line about the other one. */
const HALVES = [
	["mouth", 5, 41],
	["gloves", 5, 42],
	["sheet", 7, 43],
	["quilt", 7, 44],
] as const;

/** A baby is on its way, at night, and the door is stuck: the doctor tells the father through the window what to do. */
export class Level4017 extends MapStepFrame {
	protected override waits = true;
	protected override keeps = true;
	protected override intro = [loop("nan", "dozes"), say(1, 2)];
	config = itemTable("nan", {
		coffee: step(0, [5, 6], { spineAnim: "speak2", rest: "idle" }),
		chuang_hu: step(1, [8, 9], {
			spineName: "",
			before: [hide("chuang_hu"), show("open wings"), loop("ys", "speak")],
		}),
		kit: step(2, [10], { spineAnim: "takes kit", rest: "idle" }),
		bulb: step(3, [12, 13], {
			spineName: "lamp",
			spineAnim: "idle3",
			before: [hide("dark")],
			appears: ["kit"],
		}),
		mouth: step(4, [14, 15], { answerId: 5, skin: "kou_zhao", appears: ["gui_zi"] }),
		gloves: step(4, [14, 15], { answerId: 5, skin: "shou_tao", appears: ["gui_zi"] }),
		towel: step(5, [16, 17], {
			answerId: 6,
			spineName: "lp",
			spineAnim: "idle2",
			rest: "idle",
			appears: ["cloth"],
			after: [show("warm towel")],
		}),
		sheet: step(6, [19], { answerId: 7, spineName: "lp", before: [show("clean sheet")] }),
		quilt: step(6, [19], { answerId: 7, spineName: "lp", before: [hide("warm towel"), show("warm quilt")] }),
		ys: { answerId: 0, stays: true, waits: false, before: [now(() => [meanwhile(answer(this.order))])] },
		gui_zi: { ...opens("gui_zi"), needs: 4, notYet: 23 },
		soap: { ...does(loop("pen", "idle4")), needs: 5, notYet: 23 },
		cloth: { ...does(loop("pen", "idle5")), needs: ["soap"], notYet: 24 },
	});
	/** What the doctor wants by now, for whoever asks him. */
	private get order(): number {
		const half = HALVES.find(([row, answer]) => this.given.has(row) && !this.isFound(answer));
		return half?.[2] ?? ORDERS[Math.min(this.count, ORDERS.length - 1)];
	}

	protected override notYetOf(row: string, entry: ItemTableEntry): number | undefined {
		return entry.notYet === 23 && this.isFound(2) ? this.order : super.notYetOf(row, entry);
	}

	/** Before he is awake he hears nobody. */
	override refuse(key: string, target: Node | null): void {
		if (this.has(1)) super.refuse(key, target);
		else this.answerBy(26);
	}

	override readonly refusals = { "soap>nan": 39, "cloth>nan": 39, "sheet>nan": 40 };
	/** What the doctor misses next. */
	protected override follows = [1, 2, 3, 4, 5, 6].map((found) =>
		reminding(
			found,
			now(() => [say(this.order)]),
		),
	);
	protected override closing = [
		inTheDark(
			hear(22),
			wait(1.2),
			show("baby"),
			hide("belly", "warm towel", "pen"),
			takeOff("nan", "shou_tao"),
			moveTo("nan", 0, { x: -352, y: -520 }),
			loop("nan", "idle3"),
			loop("lp", "idle2"),
		),
		lookAt("family"),
		say(20, 21, 25),
	];
}
