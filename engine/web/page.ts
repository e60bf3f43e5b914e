import { bundles } from "../assets/bundles";
import { engine, type Host } from "../core/engine";
import { areaIn } from "./area";
import { Painter } from "./painter";
import { Pictures } from "./pictures";
import { listenTo } from "./pointers";
import { useBrowserRecords } from "./records";
import { startRenderer } from "./renderer";
import { useBrowserRestart } from "./restart";
import { startSpeaker } from "./speaker";
import { useBrowserStorage } from "./store";
import "./views";

/** More device pixels than this for a CSS pixel cost time and show nothing. */
const DENSEST = 3;

/** The running game in its page. */
export interface Page {
	readonly painter: Painter;
	/** Says that what was asked for stands on the screen: `<html data-ready="1">`. Waits for the pictures. */
	markReady(): Promise<void>;
}

/**
 * Starts the engine in a page: it draws, hears touches and keys, sounds, and runs frame by frame. It draws nothing
 * before `curtain` has settled: what nobody sees yet costs no time.
 */
export async function startPage(curtain?: Promise<unknown>, parent = document.body): Promise<Page> {
	engine.host = detectHost();
	useBrowserStorage();
	useBrowserRecords();
	useBrowserRestart();
	// The renderer keeps the page busy: pictures that are asked for right after this call are on their way before.
	const starting = new Promise((done) => setTimeout(done)).then(() =>
		startRenderer(parent, pixelsIn(parent)),
	);
	const pictures = new Pictures(starting);
	if (fitView(parent)) pictures.fit(pixelsIn(parent).width / engine.view.width);
	bundles.prepare = (spec, isUrgent) => pictures.prepare(spec, isUrgent);
	bundles.retire = (spec) => pictures.retire(spec);
	const renderer = await starting;
	const { canvas } = renderer;
	const painter = new Painter(renderer, pictures);
	let isOpen = !curtain;
	const open = () => {
		isOpen = true;
	};
	curtain?.then(open, open);
	const paint = () => {
		if (isOpen) painter.paint();
	};
	let density = 0;
	const adjust = () => {
		density = devicePixelRatio;
		fitCanvas(canvas, parent, painter);
	};
	adjust();
	new ResizeObserver(() => {
		adjust();
		// At once: a canvas is empty after its size has changed, and would flicker.
		paint();
	}).observe(parent);
	document.fonts.addEventListener("loadingdone", () => painter.texts.isProvisional && painter.renewTexts());
	canvas.addEventListener("webglcontextrestored", () => painter.restore());
	engine.during("draw", () => {
		// No event tells everywhere that the window has come to a screen of another density.
		if (devicePixelRatio !== density) adjust();
		if (!pictures.areUrgent) paint();
	});
	listenTo(canvas);
	runFrames(startSpeaker(), () => isOpen);

	return {
		painter,
		async markReady() {
			await painter.pictures.settled();
			await drawn();
			await nextFrame();
			await nextFrame();
			document.documentElement.dataset["ready"] = "1";
		},
	};
}

/** How many device pixels the game gets. */
function pixelsIn(parent: HTMLElement): { width: number; height: number } {
	const { width, height } = areaIn(parent.clientWidth, parent.clientHeight);
	const density = Math.min(devicePixelRatio, DENSEST);
	return { width: Math.round(width * density), height: Math.round(height * density) };
}

/** Tells the engine how much of the world there is room for; returns that room, or none while there isn't any. */
function fitView(parent: HTMLElement): { width: number; height: number } | null {
	const { width, height } = areaIn(parent.clientWidth, parent.clientHeight);
	if (width === 0 || height === 0) return null;
	engine.fit(width, height);
	return { width, height };
}

function fitCanvas(canvas: HTMLCanvasElement, parent: HTMLElement, painter: Painter): void {
	const room = fitView(parent);
	if (!room) return;
	Object.assign(canvas.style, {
		width: `${room.width}px`,
		height: `${room.height}px`,
		display: "block",
		margin: "0 auto",
	});
	const pixels = pixelsIn(parent);
	painter.fit(pixels.width, pixels.height);
}

/**
 * Runs the engine with the screen's frames; before the curtain is open nobody sees them, and none waits for the screen.
 * A hidden page stands still, its sounds too. The scene hears "hide": it may be the last that happens.
 */
function runFrames(speaker: { hide(hidden: boolean): void }, isOpen: () => boolean): void {
	let last = performance.now();
	const next = () => {
		if (isOpen()) requestAnimationFrame(frame);
		else setTimeout(() => frame(performance.now()));
	};
	const frame = (now: number) => {
		next();
		const seconds = Math.max(0, now - last) / 1000;
		last = now;
		if (!document.hidden) engine.step(engine.opening ? 0 : seconds);
	};
	next();
	// Some browsers close a page without hiding it before.
	addEventListener("pagehide", () => engine.scene.emit("hide"));
	document.addEventListener("visibilitychange", () => {
		if (document.hidden) engine.scene.emit("hide");
		speaker.hide(document.hidden);
		last = performance.now();
	});
}

function detectHost(): Host {
	const touch = matchMedia("(pointer: coarse)").matches;
	return touch || /Android|iPhone|iPad|Mobile/i.test(navigator.userAgent)
		? "mobile-browser"
		: "desktop-browser";
}

/** Resolves when the engine's next frame has been drawn. */
function drawn(): Promise<void> {
	return new Promise((done) => {
		const stop = engine.during("afterDraw", () => {
			stop();
			done();
		});
	});
}

function nextFrame(): Promise<void> {
	return new Promise((done) => requestAnimationFrame(() => done()));
}
