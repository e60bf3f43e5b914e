import { SliceFrame } from "../scripts/frames/move/SliceFrame";

/** Cucumbers for a grandmother's face. */
export class Level5009 extends SliceFrame {}
