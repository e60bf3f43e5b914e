import type { Point } from "../core/geometry";
import { guard } from "../core/log";
import type { Node } from "../core/node";
import { type Ease, eases } from "./ease";
import { type Running, run } from "./running";
import { Moment, type Recipe, Repeat, Sequence, Span, Together } from "./steps";

/** The numbers of a target: what a tween can move. */
export type Numbers<T> = { [K in keyof T as T[K] extends number ? K : never]?: number };

type Values = Record<string, number>;

/** What a tween takes as a part of itself: another tween, for the same target or bound to its own. */
export interface TweenPart {
	readonly recipe: Recipe;
}

/**
 * Steps that change a node, a component or a plain record over time, one after the other.
 * Nothing happens before `start`; a tween without a target is a recipe for others.
 */
export class Tween<T extends object> implements TweenPart {
	constructor(
		private readonly target: T | null,
		private readonly steps: Recipe[] = [],
	) {}

	/** Moves numbers of the target to these values, from where they are when the step begins. */
	to(seconds: number, values: Numbers<T>, ease: Ease = "linear"): this {
		const ends = Object.entries(values as Values);
		return this.add((target) => {
			const now = target as Values;
			const starts = ends.map(([key]) => now[key]);
			return new Span(seconds, eases[ease], (progress) => {
				for (let i = 0; i < ends.length; i++) {
					const [key, end] = ends[i];
					now[key] = progress === 1 ? end : starts[i] + (end - starts[i]) * progress;
				}
			});
		});
	}

	/** Adds to numbers of the target; several at the same time sum up. */
	by(seconds: number, values: Numbers<T>, ease: Ease = "linear"): this {
		const amounts = Object.entries(values as Values);
		return this.add((target) => {
			const now = target as Values;
			const starts = amounts.map(([key]) => now[key]);
			const written = [...starts];
			return new Span(seconds, eases[ease], (progress) => {
				for (let i = 0; i < amounts.length; i++) {
					const [key, amount] = amounts[i];
					// Whatever else has moved the value meanwhile stays in it.
					if (now[key] !== written[i]) starts[i] += now[key] - written[i];
					now[key] = starts[i] + amount * progress;
					written[i] = now[key];
				}
			});
		});
	}

	/** Lets time pass. */
	wait(seconds: number): this {
		return this.add(() => new Span(seconds, eases.linear, () => {}));
	}

	/** Calls a function. */
	call(fn: () => void): this {
		return this.add(() => new Moment(() => guard("a call of a tween", fn)));
	}

	/** Sets values of the target at once. */
	set(values: Partial<T>): this {
		return this.add((target) => new Moment(() => Object.assign(target, values)));
	}

	/** Goes on with the steps of another tween. */
	// biome-ignore lint/suspicious/noThenProperty: reads as a sequence; nobody awaits a tween
	then(part: TweenPart): this {
		return this.add(part.recipe);
	}

	/** Runs other tweens side by side and ends with the last of them. */
	together(...parts: TweenPart[]): this {
		const recipes = parts.map((part) => part.recipe);
		return this.add((target) => new Together(recipes, target));
	}

	/** Runs another tween so many times. */
	repeat(times: number, part: TweenPart): this {
		const { recipe } = part;
		return this.add((target) => new Repeat(times, recipe, target));
	}

	/** Runs another tween again and again, until somebody stops it. */
	forever(part: TweenPart): this {
		return this.repeat(Number.POSITIVE_INFINITY, part);
	}

	/** Calls a function in each frame with the progress, which ends on exactly 1. */
	each(seconds: number, fn: (progress: number) => void, ease: Ease = "linear"): this {
		return this.add(
			() => new Span(seconds, eases[ease], (progress) => guard("a call of a tween", fn, progress)),
		);
	}

	/** Moves the target's x and y along a cubic Bézier curve, all points in its parent's space. */
	curve(seconds: number, control1: Point, control2: Point, end: Point, ease: Ease = "linear"): this {
		return this.path(seconds, ease, (start, t) => {
			const u = 1 - t;
			const [a, b, c, d] = [u * u * u, 3 * u * u * t, 3 * u * t * t, t * t * t];
			return {
				x: a * start.x + b * control1.x + c * control2.x + d * end.x,
				y: a * start.y + b * control1.y + c * control2.y + d * end.y,
			};
		});
	}

	/** Moves the target to a point of its parent's space in a leap of this height. */
	hop(seconds: number, end: Point, height: number): this {
		return this.path(seconds, "linear", (start, t) => ({
			x: start.x * (1 - t) + end.x * t,
			y: start.y * (1 - t) + end.y * t + height * 4 * t * (1 - t),
		}));
	}

	/** The same steps for a target. */
	on<U extends object>(target: U): Tween<U> {
		return new Tween(target, [...this.steps]);
	}

	/**
	 * Starts the steps; they first advance in the next frame. Several tweens of one target run side by side.
	 * They end silently with their node, also when it is taken out of its parent, and go on while it is hidden.
	 */
	start(): Running {
		return run(this.target, this.recipe);
	}

	/** The steps so far as one part of another tween. */
	get recipe(): Recipe {
		const steps = [...this.steps];
		const own = this.target;
		return (target) => new Sequence(steps, own ?? target);
	}

	private path(seconds: number, ease: Ease, at: (start: Point, progress: number) => Point): this {
		return this.add((target) => {
			const place = target as Point;
			const start = { x: place.x, y: place.y };
			return new Span(seconds, eases[ease], (progress) => {
				const { x, y } = at(start, progress);
				place.x = x;
				place.y = y;
			});
		});
	}

	private add(step: Recipe): this {
		this.steps.push(step);
		return this;
	}
}

/** Begins a tween of a target; without one, a recipe that is bound later with `on` or run as a part of others. */
export function tween<T extends object = Node>(target?: T): Tween<T> {
	return new Tween<T>(target ?? null);
}
