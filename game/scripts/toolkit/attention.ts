import { type Node, Skeleton } from "../../../engine";
import { isAlive } from "./whatMatters";

/** Whoever is so far to the side is looked at from there; nearer ones are half before one's eyes. */
const ASIDE = 140;

/** How far somebody has to turn to look at another one: 1 is to the right. */
function sideOf(from: Node, to: Node): number {
	const { x } = from.toLocal(to.toWorld());
	return Math.max(-1, Math.min(1, x / ASIDE));
}

/** Whoever stands nearest to somebody. */
function nearestTo(one: Node, others: readonly Node[]): Node | undefined {
	const at = one.toWorld();
	const away = (other: Node) => {
		const { x, y } = other.toWorld();
		return Math.hypot(x - at.x, y - at.y);
	};
	return others.reduce<Node | undefined>(
		(best, other) => (best && away(best) <= away(other) ? best : other),
		undefined,
	);
}

const living = (scene: Node): Node[] => scene.descendants().filter((one) => one.inPlay && isAlive(one));

/** Until somebody speaks, each looks at whoever is beside him. */
export function lookAround(scene: Node): void {
	const all = living(scene);
	for (const one of all) {
		const neighbour = nearestTo(
			one,
			all.filter((other) => other !== one),
		);
		if (neighbour) turn(one, neighbour);
	}
}

/**
 * Everybody in a scene looks at whoever speaks, and he at the one whom he answers: `before` has spoken last. Without one it is
 * his neighbour.
 */
export function listenTo(scene: Node, speaker: Node, before: Node | null): void {
	const others = living(scene).filter((one) => one !== speaker);
	for (const one of others) turn(one, speaker);
	const partner = others.find((one) => one === before) ?? nearestTo(speaker, others);
	if (partner) turn(speaker, partner);
}

function turn(one: Node, to: Node): void {
	const figure = one.get(Skeleton);
	if (figure) figure.facing = sideOf(one, to);
}
