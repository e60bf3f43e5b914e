/** The ways in which levels of a stage differ; a level overrides what it plays otherwise. */
export interface StageForms {
	/** What becomes of the closed input when panel and lines are there: it opens, or the level opens it itself. */
	mask: "hide" | "keep";
	/** Whether a line's bubble takes the place of all others. */
	speech: "alone" | "sideBySide";
	/** How a line without a bubble sounds: as a clip (the effect switch counts for nothing) or as a voice. */
	voice: "clip" | "managed";
	/** Whether each reported answer is followed by the test for the win. */
	winOnReport: boolean;
	/** Which animation events sound: none, or those called "Sound/<clip>". */
	events: "none" | "prefixed";
	/** When an animation calls back: at its first end, or at each. */
	completion: "first" | "every";
	/** What a missing animation does with its callback. */
	missing: "forget" | "call";
	/** How `getRandomElement` picks. */
	pick: "random" | "ordered";
}

/** What a level plays that says nothing else. */
export const STANDARD: StageForms = {
	mask: "hide",
	speech: "alone",
	voice: "managed",
	winOnReport: true,
	events: "none",
	completion: "first",
	missing: "forget",
	pick: "random",
};
