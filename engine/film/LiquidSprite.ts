import { Sprite } from "../widgets/Sprite";

/** Shows a film of soft spots as one liquid with a clear edge, in the colour of its node. */
export class LiquidSprite extends Sprite {}
