import { distance, type Node, type Point, Skeleton } from "../../../engine";
import { isAlive } from "./whatMatters";

/** At this distance a figure looks fully to the side; at nearer ones less. */
const ASIDE = 140;
/** The nearer a figure is, the farther up or down it is looked at. */
const NEAR = 100;
/** How high the eyes of people and animals are, as a share of their height. */
const EYES = 0.75;

/** The eyes of a figure, in its own space. */
const eyesOf = ({ anchorY, height }: Node): Point => ({ x: 0, y: (EYES - anchorY) * height });

const limited = (value: number) => Math.max(-1, Math.min(1, value));

/** How far a figure has to turn to look into the eyes of another one. */
function towards(from: Node, to: Node): Point {
	const { x, y } = from.toLocal(to.toWorld(eyesOf(to)));
	return { x: limited(x / ASIDE), y: limited((y - eyesOf(from).y) / (Math.abs(x) + NEAR)) };
}

/** A figure, and where it stands: worked out once, since all are compared with all. */
type Stands = readonly [who: Node, at: Point];
const standing = (one: Node): Stands => [one, one.toWorld()];

/** The figure that stands nearest to another one. */
function nearestTo([one, at]: Stands, others: readonly Stands[]): Node | undefined {
	let nearest: Node | undefined;
	let least = Number.POSITIVE_INFINITY;
	for (const [other, place] of others) {
		const away = distance(at, place);
		if (other === one || away >= least) continue;
		nearest = other;
		least = away;
	}
	return nearest;
}

const living = (scene: Node): Node[] => scene.descendants().filter((one) => one.inPlay && isAlive(one));

/** Lets each figure look at its neighbour, until one speaks. */
export function lookAround(scene: Node): void {
	const all = living(scene).map(standing);
	for (const one of all) {
		const neighbour = nearestTo(one, all);
		if (neighbour) turn(one[0], neighbour);
	}
}

/** Lets all figures of a scene look at the speaker, and the speaker at `before`, who has spoken last, or else at a neighbour. */
export function listenTo(scene: Node, speaker: Node, before: Node | null): void {
	const others = living(scene).filter((one) => one !== speaker);
	for (const one of others) turn(one, speaker);
	const partner = others.find((one) => one === before) ?? nearestTo(standing(speaker), others.map(standing));
	if (partner) turn(speaker, partner);
}

function turn(one: Node, to: Node): void {
	const figure = one.get(Skeleton);
	if (figure) figure.facing = towards(one, to);
}
