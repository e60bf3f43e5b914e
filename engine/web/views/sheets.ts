import { Graphics } from "pixi.js";
import { Group } from "../placed";

/** Things that share a graphic: a new one costs no more than its own sheet. */
const SHEET = 64;

/** A drawing that only ever grows, until it begins anew: what is there already is not drawn again. */
export class Sheets<T> {
	readonly body = new Group();
	private drawn = 0;
	private sheet = new Graphics();

	constructor(private readonly draw: (sheet: Graphics, one: T) => void) {}

	/** Draws what has come since the last time. */
	add(all: readonly T[]): void {
		for (; this.drawn < all.length; this.drawn++) {
			if (this.drawn % SHEET === 0) {
				this.sheet = new Graphics();
				this.body.addChild(this.sheet);
			}
			this.draw(this.sheet, all[this.drawn]);
		}
	}

	/** Begins anew. */
	clear(): void {
		for (const sheet of this.body.removeChildren()) sheet.destroy();
		this.drawn = 0;
	}
}
