import { ItemTableFrame } from "./ItemTableFrame";

/**
 * The table on a map, which can be larger than the screen: whoever holds nothing moves it, and what is held near an edge
 * takes it along. Right things are answered while the player goes on.
 */
export abstract class MapStepFrame extends ItemTableFrame {
	protected waits = false;
}
