import { Panning } from "../../toolkit/Panning";
import { ItemTableFrame } from "../give/ItemTableFrame";
import { type ItemTableEntry, right } from "../give/itemTable";
import { glanceAt, lookAt, moveBy, now, offGround, type Values } from "../shared/cues";

/**
 * Whatever `walker` gets becomes the next piece of a way, the group "way" of the scene: a ladder, a rope, a bridge. Each piece
 * moves the figure on by `step`.
 */
export abstract class WayFrame extends ItemTableFrame {
	protected override waits = false;
	override readonly slots: string = "way";
	/** The figure, and its change with each piece: also in size, if the way leads into the distance. Declare both before `config`. */
	protected abstract readonly walker: string;
	protected abstract readonly step: Values;
	/** The motion of the figure meanwhile; without one it goes on with its own. */
	protected readonly walks: string | undefined = "climb";
	/** Whether the figure holds on to its way from the first piece on, and stands nowhere. */
	protected readonly hangsOn: boolean = false;

	/** The map follows a step up or down always, one aside only when the figure would be cut off: nothing should move under the finger. */
	private get isOutOfSight(): boolean {
		const { x = 0, y = 0 } = this.step;
		const walker = this.thing(this.walker);
		const goesAcross = Math.abs(x) > Math.abs(y);
		return !!walker && (!goesAcross || !!Panning.of(walker)?.isCutOff(walker, 0.25));
	}

	protected override idleOf(figure: string): string {
		return this.hangsOn && figure === this.walker && this.count ? "hangs" : super.idleOf(figure);
	}

	/** A thing that becomes a piece, and its line. */
	protected piece(line: number, more: ItemTableEntry = {}): ItemTableEntry {
		return right(line, this.walks, {
			...more,
			before: [
				...(this.step.y ? [offGround(this.walker)] : []),
				moveBy(this.walker, 0.5, this.step),
				this.rest(this.walker),
				// The map stays with the figure only after the last piece: until then the player goes on collecting elsewhere.
				now(() => {
					if (!this.isOutOfSight) return [];
					return [this.allRight() ? lookAt(this.walker) : glanceAt(this.walker)];
				}),
				...(more.before ?? []),
			],
		});
	}
}
