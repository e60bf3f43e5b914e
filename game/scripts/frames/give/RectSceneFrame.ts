import { ItemTableFrame } from "./ItemTableFrame";

/**
 * When the opening is over, things and hidden areas of a scene are tapped, swiped and brought to each other; right ones are answered
 * while the player goes on.
 */
export abstract class RectSceneFrame extends ItemTableFrame {
	protected override waits = false;
}
