import { pleated } from "./gradients";
import { dark, light, type Markup } from "./shapes";

/** Cloth that hangs down in folds, one broad and one narrow: `draw` gets it as a fill. */
export const inFolds = (x: number, step: number, color: string, draw: (fill: string) => Markup): Markup =>
	pleated(
		Math.round(x),
		Math.round(step * 2),
		[
			[0, dark(color, 0.22)],
			[0.16, color],
			[0.28, light(color, 0.22)],
			[0.56, dark(color, 0.16)],
			[0.62, color],
			[0.74, light(color, 0.16)],
			[1, dark(color, 0.22)],
		],
		draw,
	);
