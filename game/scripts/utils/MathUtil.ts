import { distance, type Point } from "../../../engine";
import { type Direction, directionOf } from "./Tools";

const ROUND = 360;
/** An angle from 0 to 360. */
const within = (angle: number) => ((angle % ROUND) + ROUND) % ROUND;

/** Two angles in degrees, the second one moved round until it lies within half a turn of the first. */
function nearest(a: number, b: number): [from: number, to: number] {
	const from = a % ROUND;
	const to = b % ROUND;
	if (to - from > ROUND / 2) return [from, to - ROUND];
	return [from, to - from < -ROUND / 2 ? to + ROUND : to];
}

export class MathUtil {
	static readonly deg2Rad = Math.PI / 180;
	static readonly rad2Deg = 180 / Math.PI;

	/** A random real number from min, included, to max, excluded. */
	static getRandomValue(min: number, max: number): number {
		return min + Math.random() * (max - min);
	}

	/** A random whole number from min to max, both included. */
	static randomNum(min: number, max: number): number {
		return Math.floor(min + Math.random() * (max - min + 1));
	}

	/** True so often: 0 never, 1 always. */
	static probability(share: number): boolean {
		return Math.random() < share;
	}

	static getDistance(a: Point, b: Point): number {
		return distance(a, b);
	}

	/** 1, -1 or 0. */
	static sign(x: number): number {
		return Number(x > 0) - Number(x < 0);
	}

	static clamp(value: number, low: number, high: number): number {
		return Math.max(low, Math.min(value, high));
	}

	/** From a to b, and beyond them. */
	static progress(a: number, b: number, t: number): number {
		return a + (b - a) * t;
	}

	/** From a to b, and no further. */
	static lerp(a: number, b: number, t: number): number {
		const share = MathUtil.clamp(t, 0, 1);
		return a * (1 - share) + b * share;
	}

	/** From one angle to another the shorter way, in degrees. */
	static lerpAngle(a: number, b: number, t: number): number {
		return within(MathUtil.lerp(...nearest(a, b), t));
	}

	/** Turns an angle towards another the shorter way, by so many degrees at most. */
	static angleTowards(a: number, b: number, step: number): number {
		const [from, to] = nearest(a, b);
		const way = to - from;
		return step > Math.abs(way) ? to : within(from + step * MathUtil.sign(way));
	}

	/** Where a movement goes; "none" if it is shorter than the minimum. */
	static getMoveDirection(start: Point, end: Point, minimum = 20): Direction | "none" {
		return distance(start, end) < minimum ? "none" : directionOf(start, end);
	}

	/** Splits a number into so many random whole parts. */
	static numToArray(total: number, parts: number): number[] {
		let rest = total;
		const pieces = Array.from({ length: parts - 1 }, () => {
			const piece = Math.floor(Math.random() * (rest - 1)) || 1;
			rest -= piece;
			return piece;
		});
		return [...pieces, rest];
	}

	/** Cuts a number behind its second decimal; one whose point stands so many characters before the end stays as it is. */
	static formatWithTwoDecimalPlaces(value: number, untouched: number): string {
		const text = `${value}`;
		const point = text.indexOf(".");
		return point < 0 || text.length - point === untouched ? text : text.slice(0, point + 3);
	}

	/** Points on a circle, each moved at random by up to `jitter` to the right and up; the last one lies above the centre. */
	static getCirclePoints(radius: number, centre: Point, count: number, jitter = 60): Point[] {
		const step = Math.round(ROUND / count) * MathUtil.deg2Rad;
		return Array.from({ length: count }, (_, k) => ({
			x: centre.x + radius * Math.sin(step * k) + Math.random() * jitter,
			y: centre.y + radius * Math.cos(step * k) + Math.random() * jitter,
		})).reverse();
	}
}
