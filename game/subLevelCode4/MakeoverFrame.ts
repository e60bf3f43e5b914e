import { GameApp } from "../scripts/app/GameApp";
import {
	SelectPanelFrame,
	type SelectQuestion,
	type SelectTableEntry,
} from "../scripts/frames/choose/SelectPanelFrame";
import { dragged, tapped } from "../scripts/frames/shared/autoPlay";
import { type Cue, type Cues, loop, now, say, wear } from "../scripts/frames/shared/cues";
import { Drag } from "../scripts/toolkit/drags";
import { MathUtil } from "../scripts/utils/MathUtil";

/**
 * Somebody is made over, card by card. Every card shows on him, right or wrong, and he is judged at the end. Before and
 * after the cards the scene has things for him, too.
 */
export abstract class MakeoverFrame extends SelectPanelFrame {
	protected override decidesAtLast = true;
	protected override readonly choiceSound = "yes";
	protected override select = { presents: true, atOnce: true };
	/** Seconds until the next move where the level can play by itself: the least and the most. */
	protected readonly ownPace: readonly [least: number, most: number] | null = null;
	/** The cards that didn't suit him. */
	private readonly misfits: SelectTableEntry[] = [];
	/**
	 * Whoever judges him names the first card that gave him away: its number and 400 is the line. He wears it again, for
	 * everybody to see, whatever he has put on since.
	 */
	protected readonly blame: Cue = now(() =>
		this.misfits
			.slice(0, 1)
			.flatMap(({ icon, skin }) => [...(skin ? [wear(this.model, skin)] : []), say(400 + Number(icon))]),
	);
	/** Who is made over. It stands before the level's questions. */
	protected abstract readonly model: string;

	/**
	 * Somebody says what is wanted, and three cards come by their names, with what each puts on the figure. One of them is
	 * right, and may do something more.
	 */
	protected step(
		answer: number,
		right: number,
		cards: Readonly<Record<string, string>>,
		...more: Cues
	): SelectQuestion {
		return {
			qes: [300 + answer],
			answer,
			spineName: this.model,
			choices: Object.entries(cards).map(([iconName, skin], i) => {
				const id = 3 * answer + i;
				return {
					icon: `${id}`,
					iconName,
					skin,
					correct: i === right,
					animation: `card${id}`,
					before: i === right ? more : [],
					speak: [200 + id],
				};
			}),
			goes: [loop(this.model, "idle")],
		};
	}

	override showQes(): void {
		super.showQes();
		if (!this.ownPace || !GameApp.dataManager.isAiPlay) return;
		GameApp.eventManager.emit("isStartEvent");
		this.after(MathUtil.getRandomValue(...this.ownPace), () => this.aiLogic());
	}

	/** Automatic play: takes any card, or what the scene has. */
	aiLogic(): void {
		const { choices, found } = this.question;
		if (!found) {
			this.click(null, `${this.ownChoice(choices.length)}`);
			return;
		}
		this.perform([this.using(found.thing)]);
	}

	/** In automatic play something of the scene is brought to its target, or tapped. */
	protected using(thing: string): Cue {
		return now(() => {
			const isCarried = this.thing(thing)?.get(Drag);
			return [isCarried ? dragged(thing, this.targetFor(thing)?.name ?? "") : tapped(thing)];
		});
	}

	/** Which of so many cards is taken in automatic play. */
	protected ownChoice(cards: number): number {
		return MathUtil.randomNum(0, cards - 1);
	}

	protected override react(choice: SelectTableEntry): void {
		if (!choice.correct) this.misfits.push(choice);
		// With the last card all is decided, though nobody has said it yet.
		if (this.turn === this.json.length) GameApp.eventManager.emit("stopTime");
		super.react(choice);
	}

	/** Something that the scene has for the figure. */
	protected gift(thing: string, ...scene: Cues): SelectQuestion {
		return { qes: [], choices: [], found: { thing, scene } };
	}
}
