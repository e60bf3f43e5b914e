// Stands in for the part of PixiJS that draws vector shapes: the game draws its few lines and masks itself.
import { ExtensionType } from "pixi.js";

export class GlGraphicsAdaptor {
	static readonly extension = { type: [ExtensionType.WebGLPipesAdaptor], name: "graphics" };
	contextChange(): void {}
	destroy(): void {}
}
