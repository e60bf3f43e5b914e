import { distance } from "../../../../engine";
import { ItemTableFrame } from "../give/ItemTableFrame";
import type { ItemTableEntry } from "../give/itemTable";
import { type Cues, run, sound } from "../shared/cues";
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
	/** Who has been sent away and comes to his own place by that; the key is whoever took the one where he stood. */
	private readonly goingHome = new Map<string, string>();

	/** Nobody is missing but those who are on their way home. */
	private get areAllHome(): boolean {
		const goingHome = [...this.goingHome.values()];
		return Object.keys(this.config).every((row) => this.given.has(row) || goingHome.includes(row));
	}

	protected actOf(entry: ItemTableEntry): Cues {
		const { spineName = "" } = entry;
		// Who has come home by another's move is there: the player may already have somebody else in his hand.
		const isHome = [...this.goingHome.values()].includes(spineName);
		if (isHome || !this.people.includes(spineName)) return super.actOf(entry);
		const comes = changePlaces(spineName, `at ${spineName}`, this.people, (gone, to) => {
			const [there, home] = [this.thing(gone), this.thing(`at ${gone}`)];
			if (!there || !home || distance(to, home.position) >= 5) return;
			this.goingHome.set(spineName, gone);
			if (this.areAllHome) this.settle();
		});
		return [sound("yes"), this.untilOver(comes), ...super.actOf(entry)];
	}

	/** Whom the player has sent home speaks first, then the one who has come home by that. */
	protected afterOf(entry: ItemTableEntry): Cues {
		const follows = run(() => {
			const gone = this.goingHome.get(entry.spineName ?? "");
			if (gone && !this.given.has(gone)) this.take(gone, this.config[gone]);
		});
		return [...super.afterOf(entry), follows];
	}
}
