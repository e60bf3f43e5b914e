import { engine } from "../core/engine";

/** Milliseconds for which the screen keeps its picture at most: nobody waits for what doesn't come. */
const LONGEST = 1500;

/** Keeps the screen as it is while a new picture is put together, so that nobody sees it without its faces. */
export class Opening {
	private since = 0;

	constructor(private readonly pictures: { readonly areMissing: boolean }) {}

	/** Whether the new picture isn't whole yet. Asked after everything has been looked at that it shows. */
	get isUnfinished(): boolean {
		const { opening } = engine;
		if (!opening) return false;
		const now = performance.now();
		this.since ||= now;
		if ((!opening() || this.pictures.areMissing) && now - this.since < LONGEST) return true;
		engine.opening = null;
		this.since = 0;
		return false;
	}
}
