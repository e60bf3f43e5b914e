import type { Picture } from "../../../engine/assets/picture";
import { type IconName, iconBody } from "../icons";
import { drawing } from "../shapes";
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

/** A whole person of the icon set, with skin and hair as people have them in a scene: for those no doll can be. */
export const wholePerson = (name: IconName, size: number): Picture =>
	drawing(`whole ${name}`, size, size, () =>
		repaint(
			`<svg width="${size}" height="${size}" viewBox="0 0 32 32">${iconBody(name)}</svg>`,
			"fair",
			HAIR,
		),
	);
