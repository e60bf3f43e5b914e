// Draws the same moving pictures through the engine and through plain PixiJS, and measures what the script needs.
// Loaded by tools/bench/moving.ts into an empty page.
import { Container, Sprite as Quad, Rectangle, Texture, WebGLRenderer } from "pixi.js";
import { engine, Node, type Picture, Sprite } from "../../engine";
import { startPage } from "../../engine/web";

const COUNT = 2000;
const FRAMES = 40;
const ROUNDS = 15;

const pictures: Picture[] = ["#f2a65a", "#ff7a3d", "#7a4a21", "#ff5a00"].map((color) => ({
	name: color,
	width: 40,
	height: 40,
	svg: `<circle cx="20" cy="20" r="18" fill="${color}"/>`,
}));

const placeAt = (i: number, time: number) => ({
	x: 375 + 340 * Math.cos(i * 0.37 + time),
	y: 667 + 620 * Math.sin(i * 0.11 + time * 0.7),
	turn: i + time,
});

/** Milliseconds a frame by the engine, and how many times as long as plain PixiJS it takes. */
export async function measure(): Promise<{ time: number; ratio: number }> {
	const page = await startPage();
	// The page's own frames would mix with the measured ones.
	globalThis.requestAnimationFrame = () => 0;

	const nodes = Array.from({ length: COUNT }, (_, i) => {
		const node = new Node(`picture ${i}`);
		node.add(Sprite).picture = pictures[i % pictures.length];
		engine.scene.addChild(node);
		return node;
	});
	engine.step(0);
	await page.painter.pictures.settled();

	// The same canvas: the graphics card's work reaches into the script's time.
	const { width, height } = page.painter.renderer.canvas;
	const { antialias } = page.painter.renderer.view;
	const renderer = new WebGLRenderer();
	await renderer.init({ width, height, antialias, backgroundAlpha: 0, manageImports: false });
	document.body.append(renderer.canvas);
	const stage = new Container({ scale: page.painter.scale });
	const textures = drawTextures();
	const quads = Array.from({ length: COUNT }, (_, i) => {
		const quad = new Quad({ texture: textures[i % textures.length], anchor: 0.5 });
		stage.addChild(quad);
		return quad;
	});

	let moment = 0;
	const ours = () => {
		for (let i = 0; i < COUNT; i++) {
			const { x, y, turn } = placeAt(i, moment);
			nodes[i].setPosition(x, y);
			nodes[i].angle = turn * 57.3;
		}
		engine.step(1 / 60);
	};
	const plain = () => {
		for (let i = 0; i < COUNT; i++) {
			const { x, y, turn } = placeAt(i, moment);
			quads[i].position.set(x, 1334 - y);
			quads[i].rotation = -turn;
		}
		renderer.render(stage);
	};
	const run = async (frame: () => void, canvas: HTMLCanvasElement) => {
		let spent = 0;
		for (let i = 0; i <= FRAMES; i++) {
			moment += 1 / 60;
			const start = performance.now();
			frame();
			// The first one waits for the browser to show the frames before, which it does where a canvas is in sight.
			if (i > 0) spent += performance.now() - start;
			// The graphics card's share must not pile up: it would be counted in a later frame.
			const gl = canvas.getContext("webgl2");
			gl?.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, new Uint8Array(4));
		}
		await new Promise((done) => setTimeout(done));
		return spent / FRAMES;
	};
	const times: number[] = [];
	const plainTimes: number[] = [];
	for (let round = 0; round < ROUNDS; round++) {
		times.push(await run(ours, page.painter.renderer.canvas));
		plainTimes.push(await run(plain, renderer.canvas));
	}
	// The fastest rounds: whatever else runs on the machine makes them longer, never shorter.
	const time = Math.min(...times);
	return { time, ratio: time / Math.min(...plainTimes) };
}

/** The same pictures for plain PixiJS, on one sheet as well. */
function drawTextures(): Texture[] {
	const canvas = document.createElement("canvas");
	canvas.width = 40 * pictures.length;
	canvas.height = 40;
	const context = canvas.getContext("2d");
	pictures.forEach(({ name }, i) => {
		if (!context) return;
		context.fillStyle = name;
		context.beginPath();
		context.arc(40 * i + 20, 20, 18, 0, 7);
		context.fill();
	});
	const { source } = Texture.from(canvas);
	return pictures.map((_, i) => new Texture({ source, frame: new Rectangle(40 * i, 0, 40, 40) }));
}
