import type { Picture } from "../../../engine/assets/picture";
import { drawing, hang, markup } from "../shapes";
import type { Figure } from "./figure";
import type { Stance } from "./stance";

/** The same figure in another stance, for a picture of it: `pictureOf(name, inStance(doll("man"), { lean: 8 }))`. */
export function inStance(figure: Figure, stance: Stance): Figure {
	const [before, now] = [figure.solve(figure.rest), figure.solve({ ...figure.rest, ...stance })];
	const bones = figure.bones.map((bone) => {
		const [from, to] = [before[bone.name] ?? {}, now[bone.name] ?? {}];
		return {
			...bone,
			x: (bone.x ?? 0) - (from.x ?? 0) + (to.x ?? 0),
			y: (bone.y ?? 0) - (from.y ?? 0) + (to.y ?? 0),
			angle: (bone.angle ?? 0) - (from.angle ?? 0) + (to.angle ?? 0),
			scaleX: ((bone.scaleX ?? 1) / (from.scaleX ?? 1)) * (to.scaleX ?? 1),
		};
	});
	return { ...figure, bones };
}

/** A figure as a picture, feet on the lower edge: for those who only stand there, in a doorway or a window. */
export function pictureOf(name: string, { bones, slots }: Figure, width = 300, height = 450): Picture {
	const places = new Map<string | undefined, string>([[undefined, `translate(${width / 2} ${height - 16})`]]);
	for (const { name: bone, parent, x = 0, y = 0, angle = 0, scaleX = 1, scaleY = 1 } of bones)
		places.set(
			bone,
			`${places.get(parent)} translate(${x} ${-y}) rotate(${-angle}) scale(${scaleX} ${scaleY})`,
		);
	return drawing(name, width, height, () =>
		slots
			.map(({ bone, picture: shown, x = 0, y = 0, angle = 0, withLast }, i) =>
				shown && !(withLast && !slots[i - 1].picture)
					? `<g transform="${places.get(bone)} translate(${x} ${-y}) rotate(${-angle})">${hang(shown, 0, 0)}</g>`
					: "",
			)
			.join(""),
	);
}

/** Somebody from the waist up, as one sees him through a window or a hole; he ends at the lower edge. */
export function halfOf(name: string, figure: Figure): Picture {
	const [width, height] = [300, 270];
	const whole = pictureOf(`whole ${name}`, figure, width);
	return drawing(
		name,
		width,
		height,
		() => `<svg width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${markup(whole)}</svg>`,
	);
}
