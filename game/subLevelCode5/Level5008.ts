import { SliceFrame } from "../scripts/frames/move/SliceFrame";

/** Lemons for somebody who likes it sour. */
export class Level5008 extends SliceFrame {}
