import type { Node } from "../../engine";
import { type ItemTableEntry, itemTable, reminding, right } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import {
	answer,
	type Cues,
	hide,
	inTheDark,
	loop,
	meanwhile,
	moveAll,
	moveTo,
	run,
	say,
	show,
	turn,
	wait,
	wear,
} from "../scripts/frames/shared/cues";

type Self = "nv_zuo" | "nv_you";

/** How many things there are to share out. */
const THINGS = 9;

/**
 * By day a woman is tired and on a diet, at night wide awake and hungry. Her two selves share nine things; whether each has
 * got her own shows only when they change places at the end.
 */
export class Level4094 extends MapStepFrame {
	protected override intro = [
		say(1, 2),
		inTheDark(moveTo("nv_zuo", 0, { x: -195 }), show("night", "nv_you")),
		run(() => this.happened("turn 1")),
		meanwhile(say(28)),
	];
	config = itemTable("", {
		"coffee>nv_zuo": this.comes(1, "nv_zuo", 3),
		"phone>nv_you": this.comes(2, "nv_you", 6, { after: this.bursts(24) }),
		"microphone>nv_you": this.comes(3, "nv_you", 25, { after: [answer(8)] }),
		"salad>nv_zuo": this.comes(4, "nv_zuo", 9),
		"chicken>nv_you": this.comes(5, "nv_you", 12, { skin: "fat" }),
		"ball>nv_you": this.comes(6, "nv_you", 14),
		"glasses>nv_zuo": this.comes(7, "nv_zuo", 15),
		"lipstick>nv_zuo": this.comes(8, "nv_zuo", 17, { before: [turn("jing_zi")] }),
		"broom>nv_you": this.comes(9, "nv_you", 20, { after: [say(21)] }),
		nv_zuo: this.changes("nv_zuo"),
		nv_you: this.changes("nv_you"),
		"coffee>nv_you": this.mistaken(1, "nv_you", 4),
		"phone>nv_zuo": this.mistaken(2, "nv_zuo", 5),
		"microphone>nv_zuo": this.mistaken(3, "nv_zuo", 7),
		"salad>nv_you": this.mistaken(4, "nv_you", 10),
		"chicken>nv_zuo": this.mistaken(5, "nv_zuo", 11, { before: [wear("nv_you", "thin")] }),
		"ball>nv_zuo": this.mistaken(6, "nv_zuo", 13),
		"glasses>nv_you": this.mistaken(7, "nv_you", 16),
		"lipstick>nv_you": this.mistaken(8, "nv_you", 18, { after: this.bursts() }),
		"broom>nv_zuo": this.mistaken(9, "nv_zuo", 19),
	});
	protected override follows = [reminding([`turn ${THINGS + 1}`], say(29))];
	protected override closing = [loop("nv_you", "works"), loop("nv_zuo", "sleeps"), say(23, 27)];

	/** One thing comes after the other. Nobody says whether it has gone to the right one. */
	private comes(turn: number, self: Self, line: number, more: ItemTableEntry = {}): ItemTableEntry {
		const next = run(() => this.happened(`turn ${turn + 1}`));
		const isLast = turn === THINGS;
		return right(line, `gets ${turn}`, {
			...more,
			spineName: self,
			begins: isLast ? [next] : [],
			after: [...(more.after ?? []), ...(isLast ? [] : [next])],
			appears: [`turn ${turn}`],
		});
	}

	/** It belongs to the other one. */
	private mistaken(...gift: Parameters<Level4094["comes"]>): ItemTableEntry {
		return { ...this.comes(...gift), answerId: 0 };
	}

	/** She is so full of energy that it can be seen. */
	private bursts(line?: number): Cues {
		return [show("yuan_qi"), ...(line ? [answer(line)] : [wait(2)]), hide("yuan_qi")];
	}

	/** One of them has got what belongs to the other. */
	override ruins(row: string): boolean {
		return this.getAnswerId(row)?.answerId === 0;
	}

	/** What is let go between them is nobody's: a wrong gift can't be taken back. */
	override outcomeOf(key: string, target: Node): "safe" | "lost" {
		return key.startsWith("nv_") ? super.outcomeOf(key, target) : "lost";
	}

	/** Whoever is awake gets the day, and whoever is tired the night: of use only if each has her own things. */
	private changes(self: Self): ItemTableEntry {
		return right(undefined, undefined, {
			spineName: self,
			answerId: THINGS + 1,
			either: true,
			safeWhile: () => !this.isSpoilt,
			needs: [`turn ${THINGS + 1}`],
			notYet: 26,
			early: [say(22)],
			before: [moveAll(0.7, { nv_zuo: { x: 195 }, nv_you: { x: -195 } })],
		});
	}
}
