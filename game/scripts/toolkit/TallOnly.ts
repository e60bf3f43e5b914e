import { TallScreen } from "./TallScreen";

/**
 * The same for what hangs above a usual scene, where the title would cut it off. It isn't just a frame, but belongs to the scene:
 * a room leaves its place free.
 */
export class TallOnly extends TallScreen {
	override least = 1534;
}
