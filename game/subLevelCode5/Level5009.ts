import { SliceFrame } from "../scripts/frames/move/SliceFrame";
import { wear } from "../scripts/frames/shared/cues";

/** So many slices have room on her face: every tenth lands there. */
export const SLICES = 11;

/** Cucumbers for a grandmother's face. */
export class Level5009 extends SliceFrame {
	click(): void {
		const before = this.sliceCount;
		super.click();
		const worn = this.sliceCount / 10;
		if (this.sliceCount > before && Number.isInteger(worn) && worn <= SLICES)
			this.perform([wear("ke_ren", `slices${worn}`)]);
	}
}
