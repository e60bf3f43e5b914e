import { TINY } from "../core/timers";

/** Says whether the tween that a step belongs to still runs: a call within it may have stopped it. */
export interface Going {
	readonly running: boolean;
}

/** A step at work. */
export interface Step {
	/** Moves on; gives back the seconds that are left over, or -1 while there is more to do. */
	advance(seconds: number, going: Going): number;
}

/** Makes a step for its target at the moment when it begins. */
export type Recipe = (target: object) => Step;

/** Lasts for a time and shows its progress, from 0 to exactly 1, in each frame. */
export class Span implements Step {
	private passed = 0;

	constructor(
		private readonly length: number,
		private readonly ease: (t: number) => number,
		private readonly show: (progress: number) => void,
	) {}

	advance(seconds: number): number {
		this.passed += seconds;
		const over = this.passed - this.length;
		if (over < -TINY) {
			this.show(this.ease(this.passed / this.length));
			return -1;
		}
		this.show(1);
		return Math.max(0, over);
	}
}

/** Happens at once. */
export class Moment implements Step {
	constructor(private readonly act: () => void) {}

	advance(seconds: number): number {
		this.act();
		return seconds;
	}
}

/** One step after the other; the time that one leaves over goes to the next. */
export class Sequence implements Step {
	private index = 0;
	private current: Step | null = null;

	constructor(
		private readonly recipes: readonly Recipe[],
		private readonly target: object,
	) {}

	advance(seconds: number, going: Going): number {
		let left = seconds;
		while (this.index < this.recipes.length) {
			if (!going.running) return -1;
			this.current ??= this.recipes[this.index](this.target);
			left = this.current.advance(left, going);
			if (left < 0) return -1;
			this.current = null;
			this.index++;
		}
		return left;
	}
}

/** Steps side by side; it ends with the last of them. */
export class Together implements Step {
	private steps: (Step | null)[];

	constructor(recipes: readonly Recipe[], target: object) {
		this.steps = recipes.map((recipe) => recipe(target));
	}

	advance(seconds: number, going: Going): number {
		let left = seconds;
		for (let i = 0; i < this.steps.length; i++) {
			const rest = going.running ? (this.steps[i]?.advance(seconds, going) ?? seconds) : -1;
			if (rest >= 0) this.steps[i] = null;
			left = Math.min(left, rest);
		}
		return left;
	}
}

/** The same step again and again. */
export class Repeat implements Step {
	private done = 0;
	private current: Step | null = null;

	constructor(
		private readonly times: number,
		private readonly recipe: Recipe,
		private readonly target: object,
	) {}

	advance(seconds: number, going: Going): number {
		let left = seconds;
		while (this.done < this.times) {
			if (!going.running) return -1;
			const before = left;
			this.current ??= this.recipe(this.target);
			left = this.current.advance(left, going);
			if (left < 0) return -1;
			this.current = null;
			this.done++;
			// An endless loop of steps that take no time makes one pass a frame.
			if (this.times === Number.POSITIVE_INFINITY && before - left < TINY) return -1;
		}
		return left;
	}
}
