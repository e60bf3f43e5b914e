import { distance, type Node, type Point, Skeleton } from "../../../engine";
import { isAlive } from "./whatMatters";

/** Whoever is so far to the side is looked at from there; nearer ones are half before one's eyes. */
const ASIDE = 140;
/** Whoever is near looks farther up and down at others than whoever is far away. */
const NEAR = 100;
/** How high the eyes of people and animals are, as a share of their height. */
const EYES = 0.75;

/** The eyes of whoever stands there, in his own space. */
const eyesOf = ({ anchorY, height }: Node): Point => ({ x: 0, y: (EYES - anchorY) * height });

const limited = (value: number) => Math.max(-1, Math.min(1, value));

/** How far somebody has to turn to look into the eyes of another one. */
function towards(from: Node, to: Node): Point {
	const { x, y } = from.toLocal(to.toWorld(eyesOf(to)));
	return { x: limited(x / ASIDE), y: limited((y - eyesOf(from).y) / (Math.abs(x) + NEAR)) };
}

/** Somebody, and where he stands: worked out once, since all are compared with all. */
type Stands = readonly [who: Node, at: Point];
const standing = (one: Node): Stands => [one, one.toWorld()];

/** Whoever stands nearest to somebody. */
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

/** Until somebody speaks, each looks at whoever is beside him. */
export function lookAround(scene: Node): void {
	const all = living(scene).map(standing);
	for (const one of all) {
		const neighbour = nearestTo(one, all);
		if (neighbour) turn(one[0], neighbour);
	}
}

/**
 * Everybody in a scene looks at whoever speaks, and he at the one whom he answers: `before` has spoken last. Without one it is
 * his neighbour.
 */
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
