import type { Picture } from "../../../engine/assets/picture";
import { type IconName, iconBody } from "../icons";
import { picture } from "../shapes";
import { colorOf, HAIR, repaint } from "./colors";
import { litFace, painted, younger } from "./head";
import { type HeadName, headBody, headCut } from "./heads";
import type { Look } from "./look";

/** The head of a person as it looks in a scene: for plans, photographs and passes. */
export const portrait = (
	name: HeadName & IconName,
	size: number,
	{ skin = "fair", hair, young }: Look = {},
): Picture =>
	picture(`portrait ${name} ${skin} ${hair} ${young}`, size, size, () =>
		painted(
			name,
			`<svg width="${size}" height="${size}" viewBox="${headCut(name).box.join(" ")}">${litFace(name, young ? younger(name, headBody(name)) : headBody(name))}</svg>`,
			skin,
			hair ? colorOf(hair) : HAIR,
		),
	);

/** A whole person of the icon set, with skin and hair as people have them in a scene: for those no doll can be. */
export const wholePerson = (name: IconName, size: number): Picture =>
	picture(`whole ${name}`, size, size, () =>
		repaint(
			`<svg width="${size}" height="${size}" viewBox="0 0 32 32">${iconBody(name)}</svg>`,
			"fair",
			HAIR,
		),
	);
