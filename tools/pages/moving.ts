// Draws the same moving pictures through the engine and through plain PixiJS, and measures what the script needs.
// Loaded by tools/bench/moving.ts into an empty page.
import { Container, Sprite as Quad, Rectangle, Texture, WebGLRenderer } from "pixi.js";
import { engine, Node, type Picture, Sprite } from "../../engine";
import { startPage } from "../../engine/web";

const COUNT = 2000;
/** Frames of one kind in a row, and how often both kinds take turns once the browser has compiled them. */
const FRAMES = 10;
const ROUNDS = 200;
const WARM = 50;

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
	// There is no graphics card here: the processor would do its work, beside the scripts and at their cost.
	WebGL2RenderingContext.prototype.drawElements = () => {};

	const nodes = Array.from({ length: COUNT }, (_, i) => {
		const node = new Node(`picture ${i}`);
		node.add(Sprite).picture = pictures[i % pictures.length];
		engine.scene.addChild(node);
		return node;
	});
	engine.step(0);
	await page.painter.pictures.settled();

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
	const run = (frame: () => void) => {
		const start = performance.now();
		for (let i = 0; i < FRAMES; i++) {
			moment += 1 / 60;
			frame();
		}
		return (performance.now() - start) / FRAMES;
	};
	const times: number[] = [];
	const ratios: number[] = [];
	for (let round = 0; round < WARM + ROUNDS; round++) {
		// Close together, and each of them first in turn: whatever else runs on the machine slows both.
		const first = run(round % 2 ? plain : ours);
		const second = run(round % 2 ? ours : plain);
		const [time, limit] = round % 2 ? [second, first] : [first, second];
		await new Promise((done) => setTimeout(done));
		if (round < WARM) continue;
		times.push(time);
		ratios.push(time / limit);
	}
	return { time: median(times), ratio: median(ratios) };
}

const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1];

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
