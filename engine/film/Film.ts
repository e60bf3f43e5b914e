import type { Picture } from "../assets/picture";

/** A picture that a camera takes anew for each frame. */
export class Film implements Picture {
	readonly name = "film";

	constructor(
		readonly width: number,
		readonly height: number,
	) {}
}
