import type { Node } from "../../../../engine";
import { ItemTableFrame } from "./ItemTableFrame";
import { nameOf } from "./OfferFrame";

/**
 * The table on a map, which can be larger than the screen: a finger that holds nothing moves it.
 * Right things are answered while the player goes on.
 */
export abstract class MapStepFrame extends ItemTableFrame {
	protected override waits = false;
	protected override readonly noticesEarly: boolean = true;
	/** The targets that lie on a figure, by its name: a token for the figure itself is spent on the next one of them. */
	protected readonly spends: Readonly<Record<string, readonly string[]>> = {};

	protected override rowOf(key: string, target: Node | null, data = ""): string {
		const row = super.rowOf(key, target, data);
		const places = this.config[row] ? [] : (this.spends[nameOf(target)] ?? []);
		return places.find((place) => !this.given.has(place)) ?? places[0] ?? row;
	}
}
