import type { Picture } from "../../../engine/assets/picture";
import { inLight } from "../gradients";
import { type Markup, picture } from "../shapes";

/** What all larger props can be told: their size, and their main colour. */
export interface Make {
	width?: number;
	height?: number;
	color?: string;
}

/** A picture of something solid: it gets light and shade, unless it is drawn with its own. */
export const solid = (name: string, width: number, height: number, draw: () => Markup): Picture =>
	picture(name, width, height, () => {
		const body = draw();
		return body.includes("Gradient") ? body : inLight(body, width, height);
	});
