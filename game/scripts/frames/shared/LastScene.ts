import type { Stage } from "./cues";
import { parted } from "./lines";

/** What goes on for ever is let go after so many steps. */
const MOST_STEPS = 400;

/** A scene that can be brought to its end at any moment: what is left of it happens then, without time, words or sounds. */
export class LastScene {
	/** The stage on which the scene is played. */
	readonly stage: Stage;
	private isHurried = false;
	private steps = 0;
	/** What follows whatever takes its time just now. */
	private readonly waiting = new Set<() => void>();

	constructor(stage: Stage) {
		const unheard = (play: Stage["effect"]) => (name: string) => {
			if (!this.isHurried) play(name);
		};
		this.stage = {
			...stage,
			say: this.saidBy(stage.say),
			answer: this.saidBy(stage.answer),
			hear: (id, done) => {
				if (done) this.takesTime(done, (over) => stage.hear(id, over));
				else if (!this.isHurried) stage.hear(id);
			},
			after: (seconds, fn) => this.takesTime(fn, (over) => stage.after(seconds, over)),
			playSpine: (figure, name, loop, done) => {
				stage.playSpine(figure, name, loop, done);
				if (this.isHurried) done?.();
			},
			effect: unheard(stage.effect),
			aside: unheard(stage.aside),
		};
	}

	/** Brings the scene to its end; false if it has ended already. */
	hurry(): boolean {
		this.isHurried = true;
		const waiting = [...this.waiting];
		for (const goOn of waiting) goOn();
		return waiting.length > 0;
	}

	private saidBy(say: Stage["say"]): Stage["say"] {
		return (...lines) => {
			const { ids, after = () => {} } = parted(lines);
			this.takesTime(after, (over) => say(...ids, over));
		};
	}

	private takesTime(next: () => void, begin: (over: () => void) => void): void {
		if (this.isHurried) {
			if (this.steps++ < MOST_STEPS) next();
			return;
		}
		const over = () => {
			if (this.waiting.delete(over)) next();
		};
		this.waiting.add(over);
		begin(over);
	}
}
