import type { Picture } from "../../../engine/assets/picture";
import { type IconName, iconBody } from "../icons";
import { at, drawing, markup, shape } from "../shapes";
import { currentHome } from "../variety";
import { colorOf, HAIR, hairOn, repaint } from "./colors";
import { litFace, painted, withFace } from "./head";
import { type HeadName, headCut } from "./heads";
import { hemmed } from "./hems";
import type { Look } from "./look";

/** The head of a person as it looks in a scene: for plans, photographs and passes. */
export function portrait(name: HeadName & IconName, size: number, look: Look = {}): Picture {
	const { skin = "fair", hair, young, face } = look;
	const home = currentHome();
	const cut = headCut(name);
	return drawing({ name: `portrait ${name} ${skin} ${hair} ${young} ${face}`, tells: true }, size, size, () =>
		painted(
			name,
			`<svg width="${size}" height="${size}" viewBox="${cut.box.join(" ")}">${hemmed(name, cut, litFace(name, withFace(name, look, home)))}</svg>`,
			skin,
			hair ? colorOf(hair) : hairOn(name),
		),
	);
}

/** A head with its shoulders, as one sees somebody at a window: so wide, and a quarter higher. */
export function bust(name: HeadName & IconName, width: number, look: Look = {}): Picture {
	const [head, high] = [portrait(name, width * 0.86, look), width * 1.25];
	const sleeve = width * 0.2;
	const top = colorOf(look.top ?? "sky");
	return drawing({ name: `bust of ${head.name} ${top}`, tells: true }, width, high, () =>
		[
			shape(
				`M0 ${high}V${0.98 * width}Q0 ${0.84 * width} ${sleeve} ${0.8 * width}H${width - sleeve}Q${width} ${0.84 * width} ${width} ${0.98 * width}V${high}z`,
				top,
			),
			at(width * 0.07, 0, markup(head)),
		].join(""),
	);
}

/** A whole person of the icon set, with skin and hair as people have them in a scene: for those no doll can be. */
export const wholePerson = (name: IconName, size: number): Picture =>
	drawing(`whole ${name}`, size, size, () =>
		repaint(
			`<svg width="${size}" height="${size}" viewBox="0 0 32 32">${iconBody(name)}</svg>`,
			"fair",
			HAIR,
		),
	);
