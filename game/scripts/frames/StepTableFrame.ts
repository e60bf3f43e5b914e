import type { Cues } from "./cues";
import { ItemTableFrame } from "./ItemTableFrame";
import type { StageForms } from "./StageFrame";

/**
 * Drops, taps and swipes change a scene, in any order, from the first moment on and without waiting. The last answer
 * wins at once, and what is lost is lost.
 */
export abstract class StepTableFrame extends ItemTableFrame {
	protected forms: Partial<StageForms> = { winOnReport: true };
	protected waits = false;
	protected revive: Cues | null = null;
}
