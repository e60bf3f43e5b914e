import type { Picture } from "../../engine";
import { fissure } from "./fissure";
import {
	at,
	disc,
	drawing,
	faint,
	likeGoneOut,
	line,
	type Markup,
	markup,
	mix,
	oval,
	recolored,
	shape,
} from "./shapes";
import { currentHome } from "./variety";

/** Draws what has happened to a thing of a size, over the thing itself. */
type Marks = (width: number, height: number, about: string) => Markup;

const hole = "#4a413b";

/** Each damage in its own colour and with its own marks, so that one sees what mends it. */
const DAMAGES = {
	/** Many years: a new one, or paint. */
	old: ["#a3988a", 0.55, (w, h, about) => at(w * 0.2, h * 0.22, fissure(w * 0.24, h * 0.42, about))],
	/** A rent with frayed edges: needle and thread, or tape. */
	torn: [
		"#a3988a",
		0.2,
		(w, h) => {
			const at = (x: number, y: number) => `${w * x} ${h * y}`;
			const rent = `M${at(0.3, 0.2)}L${at(0.44, 0.34)}L${at(0.4, 0.44)}L${at(0.56, 0.52)}L${at(0.5, 0.64)}L${at(0.7, 0.82)}L${at(0.46, 0.72)}L${at(0.4, 0.58)}L${at(0.3, 0.52)}L${at(0.34, 0.38)}z`;
			return shape(rent, hole) + line(rent, "#fff6e4", Math.max(3, Math.min(w, h) * 0.025));
		},
	],
	/** Split from top to bottom: glue, a hammer, a new one. */
	broken: ["#a3988a", 0.15, (w, h, about) => fissure(w, h, about)],
	/** It drips: a towel, the sun, a hair dryer. */
	wet: [
		"#4f86b5",
		0.35,
		(w, h) => {
			const r = Math.max(6, Math.min(w, h) * 0.06);
			const drop = (x: number, y: number) =>
				shape(
					`M${w * x} ${h * y - r * 2}Q${w * x + r * 1.5} ${h * y} ${w * x} ${h * y + r}Q${w * x - r * 1.5} ${h * y} ${w * x} ${h * y - r * 2}z`,
					"#8fdcff",
				);
			return (
				oval(w / 2, h - r * 0.8, w * 0.46, r * 0.8, "#8fdcff") +
				drop(0.24, 0.42) +
				drop(0.5, 0.62) +
				drop(0.74, 0.36) +
				drop(0.8, 0.74) +
				drop(0.3, 0.8)
			);
		},
	],
	/** Ink and dirt: a sponge. */
	stained: [
		"#8d8577",
		0.2,
		(w, h) =>
			faint(
				0.62,
				(
					[
						[0.32, 0.36, 0.13],
						[0.46, 0.48, 0.09],
						[0.7, 0.34, 0.1],
						[0.62, 0.7, 0.14],
						[0.28, 0.72, 0.07],
					] as const
				)
					.map(([x, y, size]) => disc(w * x, h * y, size * Math.min(w, h), "#54483f"))
					.join(""),
			),
	],
	/** Black holes that still glow: water, or a new one. */
	burnt: [
		"#3b2f2a",
		0.5,
		(w, h) =>
			(
				[
					[0.34, 0.4, 0.15],
					[0.64, 0.62, 0.19],
					[0.66, 0.28, 0.09],
				] as const
			)
				.map(([x, y, size]) => {
					const r = size * Math.min(w, h);
					return disc(w * x, h * y, r * 1.2, "#ff8a3d") + disc(w * x, h * y, r, "#1f1917");
				})
				.join(""),
	],
} satisfies Record<string, readonly [color: string, share: number, marks: Marks]>;

/** What has happened to a thing. */
export type Damage = keyof typeof DAMAGES;

/** The same thing damaged, so that one sees what mends it. For scenes in which things are repaired or renewed. */
export function worn(source: Picture, damage: Damage = "old"): Picture {
	const { name, width, height } = source;
	const [color, share, marks] = DAMAGES[damage];
	const its = currentHome();
	return drawing(likeGoneOut(source, `${damage} ${name}`), width, height, () => {
		const own = markup(source);
		const id = `${damage}${name}${width}`.replace(/\W/g, "");
		const changed = recolored(own, (paint) => mix(paint, color, share));
		// What has happened to it ends where it ends.
		return `${changed}<mask id="${id}">${recolored(own, () => "#ffffff")}</mask><g mask="url(#${id})">${marks(width, height, `${its.level} ${name}`)}</g>`;
	});
}
