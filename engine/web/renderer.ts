import { DOMAdapter, WebGLRenderer } from "pixi.js";
import "pixi.js/graphics";
import "pixi.js/mesh";

/** Makes what draws, on the page's own canvas where it has one. */
export async function startRenderer(
	parent: HTMLElement,
	size: { width: number; height: number },
): Promise<WebGLRenderer> {
	const canvas = parent.querySelector("canvas") ?? document.createElement("canvas");
	// The page may have opened the same one while the scripts were on their way (see index.html).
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
