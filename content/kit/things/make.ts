import type { Picture } from "../../../engine/assets/picture";
import { inLight } from "../gradients";
import { type Markup, picture } from "../shapes";

/** What all larger props can be told: their size, and their main colour. */
export interface Make {
	width?: number;
	height?: number;
	color?: string;
}

/** A picture of something solid: whatever is drawn in one colour gets light and shade. */
export const solid = (name: string, width: number, height: number, draw: () => Markup): Picture =>
	picture(name, width, height, () => inLight(draw(), width, height));
