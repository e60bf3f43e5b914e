import {
	Body,
	FilmCamera,
	LiquidSprite,
	Material,
	type NodeSpec,
	type Picture,
	ref,
	type Settings,
} from "../../engine";
// Brings the physics world along: only the levels that need it load it.
import "../../engine/physics/simulator";
import { MetaBallsRenderer } from "../../game/scripts/liquid/MetaBallsRenderer";
import { MetalBallLiquid } from "../../game/scripts/liquid/MetalBallLiquid";
import { boardPicture } from "./boards";
import { Thing, thing } from "./thing";

/** Makes a thing solid: fixed unless `free` is set, and as large as its node unless it has shapes of its own. */
export function solid<T extends Thing>(thing: T, settings: Settings<Body> = {}): T {
	return thing.with(Body, settings);
}

/** A fixed box that nobody sees: "box1" and so on. */
export function wall(number: number, x: number, y: number, width: number, height: number, angle = 0): Thing {
	return solid(new Thing(`box${number}`).at(x, y).size(width, height).turned(angle));
}

/** A fixed box that looks like a board of wood, or of another colour. */
export function plank(
	number: number,
	x: number,
	y: number,
	width: number,
	height: number,
	angle = 0,
	color = "#c98a4e",
): Thing {
	const look = boardPicture(width, height, angle, color);
	return solid(thing(`box${number}`, look).at(x, y).turned(angle), { shapes: [{ width, height }] });
}

/** A ball that falls and rolls, with a picture as large as the ball. */
export function ball(name: string, picture: Picture, settings: Settings<Body> = {}): Thing {
	const shapes = [{ circle: picture.width / 2 }];
	return solid(thing(name, picture), { free: true, shapes, friction: 0.1, bounce: 0.1, ...settings });
}

/** A fluid: what it looks like, and the blocks in which it is poured. */
export interface LiquidScene {
	name: string;
	/** 0xRRGGBB. */
	color: number;
	/** Of a particle, in metres. */
	radius: number;
	/** Each block's middle and the size of its node; the block itself is a ninth larger. */
	blocks: readonly { x: number; y: number; width: number; height: number }[];
}

/** The nodes of a fluid: they stand under the map where the fluid is to be seen. */
export function liquid({ name, color, radius, blocks }: LiquidScene): NodeSpec[] {
	const boxes = blocks.map(({ x, y, width, height }, i) =>
		new Thing(`particleBox${i || ""}`).at(x, y).size(width, height),
	);
	const mesh = new Thing(`${name}Renderer`)
		.fillsScreen()
		.with(MetaBallsRenderer, { materialWeb: new Material() });
	const camera = new Thing(`${name}Camera`).with(FilmCamera, { subject: ref(mesh, MetaBallsRenderer) });
	const surface = new Thing(`${name}Pass2`)
		.fillsScreen()
		.tinted(color)
		.with(LiquidSprite, { fixedSize: true });
	const water = new Thing(name)
		.fillsScreen()
		.with(MetalBallLiquid, {
			radius,
			boxes: boxes.map((box) => box.name),
			waterRendererCamera: ref(camera, FilmCamera),
			waterRendererPass2: ref(surface, LiquidSprite),
			metaBallsRenderer: ref(mesh, MetaBallsRenderer),
		})
		.holding(boxes);
	return [mesh, camera, water, surface];
}
