import { Level8014 } from "./Level8014";

/** The same game with cartoons, of which only the sound is left. */
export class Level8015 extends Level8014 {
	readonly performers = "bgggbggbgb";
}
