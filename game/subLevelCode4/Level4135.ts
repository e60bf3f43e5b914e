import { clock } from "../../engine";
import { GameApp } from "../scripts/app/GameApp";
import {
	SelectPanelFrame,
	type SelectQuestion,
	type SelectTableEntry,
} from "../scripts/frames/choose/SelectPanelFrame";
import { visitor } from "../scripts/frames/choose/visitor";
import {
	front,
	hide,
	loop,
	moveTo,
	now,
	run,
	say,
	show,
	sound,
	wait,
	wear,
} from "../scripts/frames/shared/cues";

/** What a guest is served. */
const DISH = 3;
/** Where they lie in the pot, in the order in which they are picked. */
const PLACES = [0, -52, 52];

/** Seconds in which the same thing isn't meant once more: some press twice. */
const TWICE = 0.35;

/** Three of five things make a dish, and each guest wants something else of his. */
export class Level4135 extends SelectPanelFrame {
	protected override total = 3;
	/** Whether a dish is right is heard when it has been cooked. */
	protected override readonly choiceSound = "pop";
	/** The pot is empty for the next try. */
	protected override revive = [now(() => [hide(...this.dish)])];
	protected override intro = [
		show("laoban"),
		moveTo("laoban", 0.6, { x: 150 }),
		say(1),
		say(2),
		moveTo("guo/octopus", 0.3, { scale: 0.1 }),
		hide("guo/octopus"),
		moveTo("laoban", 0.6, { x: -620 }),
		hide("laoban"),
	];
	json = [order(1, "hlhlh"), order(2, "hllhh"), order(3, "hlhlh")];
	/** His fishing rod needs room. */
	protected override comesNear = false;
	protected override closing = [
		wear("laoban", "back"),
		loop("laoban", "rested"),
		show("laoban"),
		front("laoban"),
		moveTo("laoban", 0.6, { x: -60, y: -440 }),
		say(3),
	];
	private pot: SelectTableEntry[] = [];
	/** When the last one of them was picked. */
	private pickedAt = 0;
	private pieces: string[] = [];
	/** Where the things of the last dish have lain in the pot. */
	private dish: readonly string[] = [];

	/** The third thing makes the dish; the same one may come again. Whatever is wrong with it is what the guest talks about. */
	protected override picked(tapped: SelectTableEntry): SelectTableEntry | null {
		const isStutter = this.pot.at(-1) === tapped && clock.now - this.pickedAt < TWICE * 1000;
		if (isStutter) return null;
		this.pickedAt = clock.now;
		const piece = `${tapped.icon}_${this.pot.filter((one) => one === tapped).length}`;
		this.pot.push(tapped);
		this.pieces.push(piece);
		const x = PLACES[this.pot.length - 1];
		this.perform([moveTo(`guo/${piece}`, 0, { x }), show(`guo/${piece}`)]);
		if (this.pot.length < DISH) {
			GameApp.audioManager.playEffect(this.choiceSound);
			return null;
		}
		const [dish, pieces] = [this.pot, this.pieces];
		[this.pot, this.pieces] = [[], []];
		this.dish = pieces.map((one) => `guo/${one}`);
		const served = ["cai", ...pieces.map((one) => `cai/${one}`)];
		const isVaried = new Set(dish).size === DISH;
		const told = dish.find(({ correct }) => !correct) ?? (isVaried ? tapped : this.tooMuch(tapped));
		return {
			...told,
			before: [
				loop("guo", "cooks"),
				sound("fire"),
				wait(1.2),
				sound(told.correct ? "yes" : "ao"),
				loop("guo", "idle"),
				hide(...this.dish),
				...served.map((one) => show(one)),
				wait(0.8),
				...(told.correct ? [run(() => this.updateTipsArray(this.turn))] : []),
			],
			after: [hide(...served), ...(told.after ?? [])],
		};
	}

	/** The right thing, but not the others. */
	private tooMuch(thing: SelectTableEntry): SelectTableEntry {
		return { ...thing, correct: false, speak: [10 * this.turn + 9], animation: "hates" };
	}
}
/** A guest's order: "h" is what he has asked for. */
function order(number: number, things: string): SelectQuestion {
	// It counts only when the dish has been served.
	const { answer: _, comes = [], goes = [], ...asks } = visitor(number, null, 160);
	const recipe = `shipu${number}`;
	return {
		...asks,
		comes: [...comes, show(recipe), moveTo(recipe, 0.5, { x: 255 })],
		goes: [moveTo(recipe, 0.5, { x: 642 }), hide(recipe), ...goes],
		choices: [...things].map((thing, i) => {
			const correct = thing === "h";
			return {
				icon: `${number}_${i}`,
				correct,
				speak: correct ? [10 * number + 1, 10 * number + 2] : [10 * number + 3 + i],
				animation: correct ? "likes" : "hates",
			};
		}),
	};
}
