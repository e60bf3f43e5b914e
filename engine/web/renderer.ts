import { DOMAdapter, WebGLRenderer } from "pixi.js";
import "pixi.js/graphics";
import "pixi.js/mesh";

/** Makes what draws, on a canvas of its own. */
export async function startRenderer(
	parent: HTMLElement,
	size: { width: number; height: number },
): Promise<WebGLRenderer> {
	// Its size comes first: a canvas that changes it later makes its memory anew.
	const canvas = Object.assign(document.createElement("canvas"), size);
	const context = canvas.getContext("webgl2", {
		// Dense screens hide the steps at edges by themselves.
		antialias: devicePixelRatio < 2,
		stencil: true,
	});
	const renderer = new WebGLRenderer();
	const browser = DOMAdapter.get();
	// PixiJS would open a second context only to ask it what shaders may do, which takes a tenth of the start.
	if (context) DOMAdapter.set({ ...browser, createCanvas: () => ({ getContext: () => context }) as never });
	try {
		await renderer.init({ ...size, canvas, context, backgroundAlpha: 0, manageImports: false });
	} finally {
		DOMAdapter.set(browser);
	}
	parent.append(canvas);
	return renderer;
}
