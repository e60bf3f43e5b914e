import type { Picture } from "../../engine/assets/picture";
import type { IconName } from "./iconNames";

export type { IconName } from "./iconNames";

const bodies = new Map<string, string>();

/** Makes icons known. The build calls it for the icons that a module names (see tools/icons.ts). */
export function addIcons(added: Readonly<Record<string, string>>): void {
	for (const name in added) bodies.set(name, added[name]);
}

/** The SVG markup of an icon, drawn in a box of 32 × 32. */
export function iconBody(name: IconName): string {
	const body = bodies.get(name);
	if (body === undefined) {
		throw new Error(
			`icon "${name}" isn't there: write its name as a plain text in a content module, and draw it within a picture's own function`,
		);
	}
	return body;
}

/** A picture of an icon, `size` design units wide and high. */
export function icon(name: IconName, size = 100): Picture {
	return {
		name,
		width: size,
		height: size,
		svg: () => `<g transform="scale(${size / 32})">${iconBody(name)}</g>`,
	};
}
