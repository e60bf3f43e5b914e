import type { Picture } from "../../../engine/assets/picture";
import { type IconName, iconBody } from "../icons";
import { drawing } from "../shapes";
import { colorOf, HAIR, repaint } from "./colors";
import { litFace, painted, withFace, younger } from "./head";
import { type HeadName, headBody, headCut } from "./heads";
import type { Look } from "./look";

/** The head of a person as it looks in a scene: for plans, photographs and passes. */
export const portrait = (
	name: HeadName & IconName,
	size: number,
	{ skin = "fair", hair, young, face }: Look = {},
): Picture =>
	drawing(`portrait ${name} ${skin} ${hair} ${young} ${face}`, size, size, () => {
		const own = face ? withFace(name, face) : headBody(name);
		return painted(
			name,
			`<svg width="${size}" height="${size}" viewBox="${headCut(name).box.join(" ")}">${litFace(name, young ? younger(name, own) : own)}</svg>`,
			skin,
			hair ? colorOf(hair) : HAIR,
		);
	});

/** A whole person of the icon set, with skin and hair as people have them in a scene: for those no doll can be. */
export const wholePerson = (name: IconName, size: number): Picture =>
	drawing(`whole ${name}`, size, size, () =>
		repaint(
			`<svg width="${size}" height="${size}" viewBox="0 0 32 32">${iconBody(name)}</svg>`,
			"fair",
			HAIR,
		),
	);
