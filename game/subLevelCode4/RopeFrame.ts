import { moveBy, say } from "../scripts/frames/cues";
import { ItemTableFrame } from "../scripts/frames/ItemTableFrame";
import { type ItemTableEntry, right } from "../scripts/frames/itemTable";

/** Somebody is too high up. Whatever he gets is tied to his rope, "rope", and he comes down by as much. */
export abstract class RopeFrame extends ItemTableFrame {
	protected introWaits = false;
	readonly slots = "rope";
	protected intro = [say(1)];
	/** Who hangs there. */
	protected abstract readonly climber: string;
	/** How far a thing brings him down. */
	protected readonly length: number = 44;

	/** A thing that is long enough, and its line. */
	protected ties(line: number, more: ItemTableEntry = {}): ItemTableEntry {
		return right(line, "climb", { ...more, before: [moveBy(this.climber, 0.7, { y: -this.length })] });
	}
}
