import { SliceFrame } from "../scripts/frames/move/SliceFrame";
import { type Cues, wear } from "../scripts/frames/shared/cues";

/** So many slices have room on her face. */
export const SLICES = 11;

/** Cucumbers for a grandmother's face. */
export class Level5009 extends SliceFrame {
	protected serve(number: number): Cues {
		return number > SLICES ? [] : [wear("ke_ren", `slices${number}`)];
	}
}
