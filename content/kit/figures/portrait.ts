import type { Picture } from "../../../engine/assets/picture";
import { type IconName, icon } from "../icons";
import { markup, picture } from "../shapes";
import { colorOf, HAIR, repaint } from "./colors";
import type { HeadName } from "./heads";
import type { Look } from "./look";

/** The head of a person as it looks in a scene: for plans, photographs and passes. */
export const portrait = (
	name: HeadName & IconName,
	size: number,
	{ skin = "fair", hair }: Look = {},
): Picture =>
	picture(`portrait ${name} ${skin} ${hair}`, size, size, () =>
		repaint(markup(icon(name, size)), skin, hair ? colorOf(hair) : HAIR),
	);
