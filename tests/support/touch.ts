import { engine, Node, type Point, touches } from "../../engine";

/** Where to touch: a place of world space, which may move, or the middle of a node. */
export type Place = Node | Point | (() => Point);

export type Direction = "left" | "right" | "up" | "down";

const WAYS: Record<Direction, Point> = {
	left: { x: -1, y: 0 },
	right: { x: 1, y: 0 },
	up: { x: 0, y: 1 },
	down: { x: 0, y: -1 },
};

/** The finger of the plays. */
const FINGER = 0;

/** Who watches the finger of the plays, as a film does. */
export interface Watcher {
	/** It is about to come down. */
	down(at: Point): void;
	/** It is about to be lifted. */
	up(at: Point): void;
}

export const watchers = new Set<Watcher>();

/** The middle of a node in world space, or the point itself. */
export function pointOf(place: Place): Point {
	if (typeof place === "function") return place();
	if (!(place instanceof Node)) return place;
	const { width, height, anchorX, anchorY } = place;
	return place.toWorld({ x: (0.5 - anchorX) * width, y: (0.5 - anchorY) * height });
}

/** Puts the finger down; the frame that hears it has run. */
export function press(place: Place): void {
	const point = pointOf(place);
	for (const watcher of watchers) watcher.down(point);
	touches.down(FINGER, point);
	engine.step(1 / 60);
}

/** Moves the finger there, a step a frame. */
export function moveTo(from: Place, to: Place, steps = 5): void {
	const start = pointOf(from);
	for (let i = 1; i <= steps; i++) {
		const end = pointOf(to);
		touches.move(FINGER, {
			x: start.x + ((end.x - start.x) * i) / steps,
			y: start.y + ((end.y - start.y) * i) / steps,
		});
		engine.step(1 / 60);
	}
}

/** Lifts the finger. */
export function lift(place: Place): void {
	const point = pointOf(place);
	for (const watcher of watchers) watcher.up(point);
	touches.up(FINGER, point);
	engine.step(1 / 60);
}

/** Touches a place for a frame. */
export function tap(place: Place): void {
	const point = pointOf(place);
	press(point);
	lift(point);
}

/** Takes what lies at one place to another one, in so many steps of a frame each; perhaps past a third one. */
export function drag(
	from: Place,
	to: Place,
	{ steps = 5, past }: { steps?: number; past?: Point } = {},
): void {
	const start = pointOf(from);
	press(start);
	if (past) moveTo(start, past, steps);
	moveTo(past ?? start, to, steps);
	lift(to);
}

/** Draws the finger over a node from its middle, or from a point. */
export function swipe(place: Place, direction: Direction, distance = 150): void {
	const start = pointOf(place);
	const way = WAYS[direction];
	drag(start, { x: start.x + way.x * distance, y: start.y + way.y * distance });
}
