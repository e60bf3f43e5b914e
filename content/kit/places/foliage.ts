import type { Picture } from "../../../engine/assets/picture";
import { glow } from "../gradients";
import { at, light, line, type Markup, mix, randomFrom, shaded, shape, stand } from "../shapes";
import { choice } from "../variety";
import type { Site } from "./place";

/** Puts a tree or a house on the ground: its long shadow falls away from the sun, to the lower right. */
export function planted(thing: Picture, x: number, y: number, scale = 1): Markup {
	const [half, high] = [(thing.width * scale) / 2, thing.height * scale];
	const long = half + high * 0.2;
	return (
		at(x, y, glow(long * 0.75, 4, long, Math.min(40, 12 + high * 0.06), "#3a2a3a", 0.36, 0.2), 1, 6) +
		stand(thing, x, y, scale)
	);
}

/** The outline of a leaf from its stalk to its tip. */
export function leaf(x: number, y: number, long: number, turn: number): Markup {
	const [dx, dy] = [Math.cos(turn) * long, Math.sin(turn) * long];
	const spot = (along: number, aside: number) =>
		`${Math.round(dx * along - dy * aside)} ${Math.round(dy * along + dx * aside)}`;
	return `M${Math.round(x)} ${Math.round(y)}q${spot(0.45, 0.34)} ${spot(1, 0)}q${spot(-0.55, -0.34)} ${spot(-1, 0)}z`;
}

/** How many twigs reach in from the left and from the right. */
const TWIGS = [
	[3, 1],
	[0, 3],
	[2, 2],
	[3, 0],
	[1, 3],
] as const;

/** Boughs with leaves that reach in from above. */
export function boughs(site: Site, color = mix(site.wall, "#4f9a6a", 0.45)): Markup {
	const random = randomFrom(site.seed + 7);
	const bough = (from: number, reach: number, drop: number, count: number) => {
		const layers = ["", "", ""];
		let twigs = "";
		for (let twig = 0; twig < count; twig++) {
			const [long, low] = [reach * (1 - twig * 0.24), drop * (0.36 + twig * 0.3)];
			twigs += `M${from} ${-20 + twig * 30}q${Math.round(long * 0.5)} ${Math.round(low * 0.2)} ${Math.round(long)} ${Math.round(low)}`;
			for (let i = 1; i <= 5; i++) {
				const t = i / 5;
				const x = from + long * t;
				const y = -20 + twig * 30 + low * (0.4 * t * (1 - t) + t * t);
				for (const side of [-1, 1]) {
					const turn = Math.atan2(low, long) + side * (0.6 + random() * 0.5);
					layers[Math.floor(random() * 3)] += leaf(x, y, 62 + random() * 28, turn);
				}
			}
		}
		const deep = mix(color, shaded(color), 0.7);
		return (
			line(twigs, mix(deep, "#7a5238", 0.6), 7) +
			shape(layers[0], deep) +
			shape(layers[1], color) +
			shape(layers[2], light(color, 0.2))
		);
	};
	const [left, right] = choice(site.variety, 14, TWIGS);
	const both =
		(left ? bough(-10, 330, 250, left) : "") + (right ? bough(site.width + 10, -290, 240, right) : "");
	return at(0, site.hiddenAbove, both);
}
