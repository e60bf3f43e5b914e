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
	/** Everybody who has a place. */
	protected abstract readonly people: readonly string[];

	protected actOf(entry: ItemTableEntry): Cues {
		const { spineName = "" } = entry;
		if (!this.people.includes(spineName)) return super.actOf(entry);
		const comes = changePlaces(spineName, `at ${spineName}`, this.people, (gone) => {
			const [there, home] = [this.thing(gone), this.thing(`at ${gone}`)];
			if (there && home && distance(there.position, home.position) < 5) this.locigCommon(there, home, gone);
		});
		return [sound("yes"), comes, ...super.actOf(entry)];
	}
}
