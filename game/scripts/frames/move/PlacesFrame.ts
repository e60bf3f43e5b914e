import { distance, type Node } from "../../../../engine";
import { Drag } from "../../toolkit/drags";
import { ItemTableFrame } from "../give/ItemTableFrame";
import type { ItemTableEntry } from "../give/itemTable";
import { type Cues, run, sound, wait } from "../shared/cues";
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

	/** The last ones are still on their way home. */
	get isAsGoodAsWon(): boolean {
		const goingHome = [...this.goingHome.values()];
		const missing = Object.keys(this.config).filter((row) => !this.given.has(row));
		return super.isAsGoodAsWon || (missing.length > 0 && missing.every((row) => goingHome.includes(row)));
	}

	/** Whoever is brought to somebody who belongs where he stands himself changes places with him, too. */
	protected refuse(key: string, target: Node | null): void {
		const comer = this.people.includes(key) ? this.thing(key) : null;
		const from = comer?.get(Drag)?.startPos;
		const other = this.people.find((name) => {
			const one = this.thing(name);
			return !!one && !!target && one !== comer && distance(one.position, target.position) < 1;
		});
		const home = other ? this.thing(`at ${other}`) : null;
		if (!other || !from || !home || distance(home.position, from) > 1 || !this.takes(other, home))
			super.refuse(key, target);
		// The finger's own release puts him back first.
		else this.perform([wait(0), run(() => this.locigCommon(this.thing(other), home, other))]);
	}

	protected actOf(entry: ItemTableEntry): Cues {
		const { spineName = "" } = entry;
		// Who has come home by another's move is there: the player may already have somebody else in his hand.
		const isHome = [...this.goingHome.values()].includes(spineName);
		if (isHome || !this.people.includes(spineName)) return super.actOf(entry);
		const comes = changePlaces(spineName, `at ${spineName}`, this.people, (gone, to) => {
			const [there, home] = [this.thing(gone), this.thing(`at ${gone}`)];
			if (there && home && distance(to, home.position) < 5) this.goingHome.set(spineName, gone);
		});
		return [sound("yes"), this.untilOver(comes), ...super.actOf(entry)];
	}

	/** Whom the player has sent home speaks first, then the one who has come home by that. */
	protected afterOf(entry: ItemTableEntry): Cues {
		const follows = run(() => {
			const gone = this.goingHome.get(entry.spineName ?? "");
			if (gone && !this.given.has(gone)) this.locigCommon(this.thing(gone), this.thing(`at ${gone}`), gone);
		});
		return [...super.afterOf(entry), follows];
	}
}
