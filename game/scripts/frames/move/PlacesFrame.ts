import { distance } from "../../../../engine";
import { ItemTableFrame } from "../give/ItemTableFrame";
import type { ItemTableEntry } from "../give/itemTable";
import { type Cues, sound } from "../shared/cues";
import { changePlaces } from "./changePlaces";

/**
 * People are sent to the places where they belong, the things "at " and their names. Whoever stands there goes where they
 * have stood, and if he belongs there himself, that counts as well.
 */
export abstract class PlacesFrame extends ItemTableFrame {
	protected keeps = true;
	/** Whom somebody hides follows from his place alone. */
	protected stepsForward = false;
	/** Everybody who has a place. */
	protected abstract readonly people: readonly string[];
	/** Who has been sent away and will come to his own place by that. */
	private readonly goingHome = new Set<string>();

	/** The last ones are still on their way home. */
	get isAsGoodAsWon(): boolean {
		const missing = Object.keys(this.config).filter((row) => !this.given.has(row));
		return super.isAsGoodAsWon || (missing.length > 0 && missing.every((row) => this.goingHome.has(row)));
	}

	protected actOf(entry: ItemTableEntry): Cues {
		const { spineName = "" } = entry;
		if (!this.people.includes(spineName)) return super.actOf(entry);
		const comes = changePlaces(spineName, `at ${spineName}`, this.people, (gone, to) => {
			const [there, home] = [this.thing(gone), this.thing(`at ${gone}`)];
			if (!there || !home || distance(to, home.position) >= 5) return undefined;
			this.goingHome.add(gone);
			return () => this.locigCommon(there, home, gone);
		});
		return [sound("yes"), this.untilOver(comes), ...super.actOf(entry)];
	}
}
