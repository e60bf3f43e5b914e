import {
	Body,
	distance,
	Label,
	meets,
	type Node,
	type Point,
	type PosedSlot,
	type Rect,
	Skeleton,
	Sprite,
} from "../../../engine";
import { drawnFace, squareAt } from "./drawnFace";
import { isShadow } from "./GroundShadows";
import { isGlow } from "./glow";
import { InSight } from "./InSight";
import { Triggers } from "./Triggers";

/** Something in the scene, and how bad it were to hide it: 1 is a face. */
export type Seen = readonly [box: Rect, worth: number];
/** … a face, or an animal. */
export const FACE = 1;
/** … a head from behind. */
const BACK = 0.7;
/** … eyes and forehead: no face should look out from under a bubble. */
const EYES = 2;

/** What is larger than that is seen beside a bubble; of what has just come so large it is the middle that counts. */
const LARGE = 330;
const MIDDLE = 0.5;
/** What is even wider covers the whole scene. */
const WIDE = 700;
/** Lines often tell of what stands or hangs there. */
const SCENERY = 0.4;
/** What has just come or changed is what the words are about. */
const NEWS = 0.6;
/** Words, and signs of a wish, are read: even a bubble's tail hides too much of them. */
const READ = 3;
/** Of what tells or shows something one looks at each part. */
const PART = { size: 170, worth: 0.8 } as const;
/** What hands do; how much of an arm's picture is hand. */
const GESTURE = 0.3;
const HAND = 0.4;
/** What is worn on head and chest; so much of such a picture isn't air. */
const WORN = new Set(["hat", "chest"]);
const FILLED = 0.85;
/** What has come into the scene since it began. */
const news = new WeakSet<Node>();

/** The face of a figure that has eyes and a mouth, or of a thing with a face, in world space. */
export function faceOf(node: Node): Rect | null {
	const posed = node.get(Skeleton)?.posed() ?? [];
	const [eyes, mouth] = ["gaze", "lips"].map((name) => posed.find((one) => one.name === name));
	if (!eyes || !mouth) return drawnFace(node, posed);
	const [above, below] = [node.toWorld(eyes), node.toWorld(mouth)];
	return squareAt({ x: (above.x + below.x) / 2, y: (above.y + below.y) / 2 }, 2.2 * distance(above, below));
}

/** How large an animal's head is, as a share of its picture. */
const HEAD = 0.4;

/** Where an animal has its eyes, in world space: most look to the side. Nothing while it shows itself as something else. */
export function eyesOf(animal: Node): Point | null {
	const skeleton = animal.get(Skeleton);
	const slot = (name: string) => skeleton?.data?.slots.find((one) => one.name === name);
	const [eyes, body] = [slot("eyes"), slot("body")];
	const posed = skeleton?.posed().find(({ name }) => name === "body");
	if (!eyes || !body || !posed || eyes.bone !== body.bone || posed.picture !== body.picture) return null;
	const [x, y] = [(eyes.x ?? 0) - (body.x ?? 0), (eyes.y ?? 0) - (body.y ?? 0)];
	return animal.toWorld({ x: posed.x + posed.a * x + posed.c * y, y: posed.y + posed.b * x + posed.d * y });
}

/** An animal's head: round its eyes, or in its upper half. */
function headIn(box: Rect, eyes: Point | null): Rect {
	if (!eyes) return { ...box, y: box.y + box.height / 2, height: box.height / 2 };
	const side = HEAD * Math.max(box.width, box.height);
	return { x: eyes.x - side / 2, y: eyes.y - side / 2, width: side, height: side };
}

/** Whatever the scene shows from now on, with all it holds, is worth more than what always stood there. */
export function isNews(node: Node): void {
	for (const one of [node, ...node.descendants()]) news.add(one);
}

/**
 * What a bubble had better not hide: faces, animals, what people hold, what can be used or read, and small things. Things
 * that lie outside a part of the world may be left out. A speaker's own bubble stands over what the speaker wears anyway.
 */
export function worthSeeing(node: Node, within?: Rect, speaker?: Node | null): Seen[] {
	if (!node.inPlay || !node.opacity) return [];
	const figure = node.get(Skeleton);
	// Figures reach out of their boxes.
	if (within && !figure && !meets(node.ownWorldBox(), within)) return [];
	if (isShadow(node) || isGlow(node)) return [];
	const posed = figure?.posed() ?? [];
	const held = posed
		.filter(({ name }) => name.startsWith("thing"))
		.map((one): Seen => [boxOf(node, one), 0.5]);
	const face = faceOf(node);
	if (face) {
		const worn = posed
			.filter(({ name }) => node !== speaker && WORN.has(name))
			.map((one): Seen => [middleOf(uprightBoxOf(node, one), FILLED), 0.6]);
		return [[face, FACE], [eyesIn(face), EYES], ...worn, ...held, ...gesturesOf(node, posed)];
	}
	const has = (part: string) => posed.some(({ name }) => name === part);
	const back = posed.find(({ name }) => name === "head");
	if (back && has("shadow")) {
		const head = middleOf(uprightBoxOf(node, back), FILLED);
		// An animal that stands there like a person has its face all over its head.
		const isAnimal = figure?.data?.slots.some(({ name }) => name === "eyes");
		return isAnimal ? [[head, FACE], [eyesIn(head), EYES], ...held] : [[head, BACK], ...held];
	}
	// Of what has been poured out there are a hundred more.
	const body = node.get(Body);
	if (body?.free && body.turns) return [];
	const box = node.ownWorldBox();
	// Doors and lamps move like figures, but throw no shadow.
	if (has("shadow") && !has("head")) return [[box, 1], [headIn(box, eyesOf(node)), 1], ...held];
	const picture = node.get(Sprite)?.enabled ? node.get(Sprite)?.picture : posed[0]?.picture;
	const shown = node.get(InSight);
	const tells = picture?.is?.tells;
	if (shown || (tells === true && box.width < WIDE)) return partsOf(box, shown?.worth ?? PART.worth);
	if (node.get(Label)?.text) return partsOf(box, READ);
	if (!box.width || box.width > LARGE || box.height > 2 * LARGE)
		return picture && news.has(node) && box.width < WIDE ? [[middleOf(box), NEWS], ...held] : held;
	// Found things wear a tick. A found figure is seen by its head.
	if (tells === "found") return [[headIn(box, null), 0.8]];
	if (isOfUse(node)) return [[box, 0.6]];
	if (!picture || tells === "nothing") return held;
	if (tells === "wish") return [[box, READ]];
	return [[box, news.has(node) ? NEWS : SCENERY], ...held];
}

/** Hands that point or hold out something, and the chest: a bubble beside the figure would hide what it does. */
const gesturesOf = (node: Node, posed: readonly PosedSlot[]): Seen[] =>
	posed.flatMap((one): Seen[] => {
		if (one.name === "body") return [[middleOf(uprightBoxOf(node, one)), GESTURE]];
		if (!one.name.startsWith("lower")) return [];
		// An arm hangs from the middle of its picture.
		const far = 0.37 * one.picture.height;
		const hand = { ...one, x: one.x - one.c * far, y: one.y - one.d * far };
		return [[middleOf(boxOf(node, hand), HAND), GESTURE]];
	});

/** What can be touched, or takes things: but not the empty area round a figure that counts by itself. */
function isOfUse(node: Node): boolean {
	const taker = node.get(Triggers);
	const isAround = taker?.seen && taker.seen !== node && taker.seen.get(Skeleton);
	return node.listensTo(["touchstart"]) || (!!taker && !isAround);
}

/** However large it is, a bubble may hide no part of it. */
function partsOf({ x, y, width, height }: Rect, worth: number): Seen[] {
	const [across, up] = [width, height].map((length) => Math.ceil(length / PART.size));
	const part = { width: width / across, height: height / up };
	return Array.from({ length: across * up }, (_, i) => [
		{ x: x + (i % across) * part.width, y: y + Math.floor(i / across) * part.height, ...part },
		worth,
	]);
}

const middleOf = ({ x, y, width, height }: Rect, share = MIDDLE): Rect => ({
	x: x + ((1 - share) / 2) * width,
	y: y + ((1 - share) / 2) * height,
	width: share * width,
	height: share * height,
});

/** Eyes, brows and forehead. */
const eyesIn = (face: Rect): Rect => ({ ...face, y: face.y + face.height / 2, height: 0.75 * face.height });

/** Where a part of a figure is that may be turned any way. */
function boxOf(node: Node, part: PosedSlot): Rect {
	const { x, y, width, height } = uprightBoxOf(node, part);
	const side = Math.max(width, height);
	return { x: x + (width - side) / 2, y: y + (height - side) / 2, width: side, height: side };
}

function uprightBoxOf(node: Node, { a, b, x, y, picture }: PosedSlot): Rect {
	const middle = node.toWorld({ x, y });
	const size = Math.hypot(a, b) * Math.abs(node.scaleX);
	const [width, height] = [size * picture.width, size * picture.height];
	return { x: middle.x - width / 2, y: middle.y - height / 2, width, height };
}

/** How much of a box lies under another one. */
export function overlap(box: Rect, other: Rect): number {
	const across = Math.min(box.x + box.width, other.x + other.width) - Math.max(box.x, other.x);
	const up = Math.min(box.y + box.height, other.y + other.height) - Math.max(box.y, other.y);
	return across > 0 && up > 0 ? (across * up) / (box.width * box.height) : 0;
}
