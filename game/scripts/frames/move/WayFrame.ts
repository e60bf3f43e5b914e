import { Panning } from "../../toolkit/Panning";
import { ItemTableFrame } from "../give/ItemTableFrame";
import { type ItemTableEntry, right } from "../give/itemTable";
import { glanceAt, lookAt, moveBy, now, offGround, type Values } from "../shared/cues";

/**
 * Whatever somebody gets becomes the next piece of his way, the group "way" of the scene: a ladder, a rope, a bridge. With
 * each piece he gets on by a step.
 */
export abstract class WayFrame extends ItemTableFrame {
	protected waits = false;
	readonly slots: string = "way";
	/** Who is on the way, and how far a piece brings him; who goes away from us gets smaller. Both stand before the level's table. */
	protected abstract readonly walker: string;
	protected abstract readonly step: Values;
	/** What he does meanwhile, if anything else than before. */
	protected readonly walks: string | undefined = "climb";

	/** Nothing moves under the finger while enough of her is in sight; what she climbs to is always shown. */
	private get isOutOfSight(): boolean {
		const { x = 0, y = 0 } = this.step;
		const walker = this.thing(this.walker);
		const goesAcross = Math.abs(x) > Math.abs(y);
		return !!walker && (!goesAcross || !!Panning.of(walker)?.isCutOff(walker, 0.25));
	}

	/** A thing that becomes a piece, and its line. */
	protected piece(line: number, more: ItemTableEntry = {}): ItemTableEntry {
		return right(line, this.walks, {
			...more,
			before: [
				...(this.step.y ? [offGround(this.walker)] : []),
				moveBy(this.walker, 0.5, this.step),
				this.rest(this.walker),
				// Up and down she brings what she can reach into sight; aside, the player goes on collecting where he was.
				now(() => {
					if (!this.isOutOfSight) return [];
					return [this.allRight() ? lookAt(this.walker) : glanceAt(this.walker)];
				}),
				...(more.before ?? []),
			],
		});
	}
}
