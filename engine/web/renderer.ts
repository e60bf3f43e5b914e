import { DOMAdapter, Ticker, WebGLRenderer } from "pixi.js";
import "pixi.js/mesh";

/** Drawing from more textures at once hardly saves time, but the first picture waits for the shader that can do it. */
const MOST_TEXTURES = 8;

/**
 * Makes what draws, on the page's canvas or else on one of its own. A page that asks its canvas for "webgl2" ahead, with
 * what stands below, shows the game sooner.
 */
export async function startRenderer(
	parent: HTMLElement,
	size: { width: number; height: number },
): Promise<WebGLRenderer> {
	// Its size comes first: a canvas that changes it later makes its memory anew.
	const canvas = parent.querySelector("canvas") ?? Object.assign(document.createElement("canvas"), size);
	const context = canvas.getContext("webgl2", {
		// Dense screens hide the steps at edges by themselves.
		antialias: devicePixelRatio < 2,
		stencil: true,
	});
	if (context) {
		ignoreExtras(context);
		limitTextures(context);
	}
	const renderer = new WebGLRenderer();
	const browser = DOMAdapter.get();
	// PixiJS would open a second context only to ask it what shaders may do, which takes a tenth of the start.
	if (context) DOMAdapter.set({ ...browser, createCanvas: () => ({ getContext: () => context }) as never });
	try {
		await renderer.init({ ...size, canvas, context, backgroundAlpha: 0, manageImports: false });
	} finally {
		DOMAdapter.set(browser);
	}
	// Its clock would have the whole page drawn anew sixty times a second, while the game is still starting.
	Ticker.system.stop();
	parent.append(canvas);
	return renderer;
}

/**
 * PixiJS asks for all that a graphics card may do besides, and waits for each answer; together they take as long as the
 * first picture. The game's textures are plain ones.
 */
function ignoreExtras(context: WebGL2RenderingContext): void {
	const ask = context.getExtension.bind(context) as (name: string) => unknown;
	context.getExtension = ((name: string) => (name === "WEBGL_lose_context" ? ask(name) : null)) as never;
}

/** PixiJS makes its shader for as many textures as the graphics card takes at once, which may be 32. */
function limitTextures(context: WebGL2RenderingContext): void {
	const ask = context.getParameter.bind(context);
	context.getParameter = (name: number) =>
		name === context.MAX_TEXTURE_IMAGE_UNITS ? Math.min(ask(name), MOST_TEXTURES) : ask(name);
}
