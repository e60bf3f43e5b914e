import { distance, type Point } from "../../../engine";

export class MathUtil {
	/** A random real number from min, included, to max, excluded. */
	static getRandomValue(min: number, max: number): number {
		return min + Math.random() * (max - min);
	}

	/** A random whole number from min to max, both included. */
	static randomNum(min: number, max: number): number {
		return Math.floor(min + Math.random() * (max - min + 1));
	}

	static getDistance(a: Point, b: Point): number {
		return distance(a, b);
	}
}
