import type { Picture } from "../../engine/assets/picture";
import { inLight } from "./gradients";
import type { IconName } from "./iconNames";
import { bringGlasses } from "./variety";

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

/** So many icons keep their light: those of the present level, and a few more. */
const KEPT = 120;
const lit = new Map<IconName, string>();

/** An icon in the light of the scene. */
function litBody(name: IconName): string {
	if (lit.size > KEPT) lit.clear();
	const body = lit.get(name) ?? inLight(iconBody(name), 32);
	lit.set(name, body);
	return body;
}

/** How much is empty above hats, in the icon's own units: what their wearer says stands right above them. */
const OVER_HATS: { readonly [name in IconName]?: number } = {
	"womans-hat": 10,
	crown: 7,
	"billed-cap": 6,
	"top-hat": 4,
};

/** Where these matter, nobody wears glasses of his own. */
const GLASSES = /glasses$|^goggles|^diving|^disguised/;

/** A picture of an icon, `size` design units wide and high. */
export function icon(name: IconName, size = 100): Picture {
	if (GLASSES.test(name)) bringGlasses();
	return {
		name,
		width: size,
		height: size,
		air: (size * (OVER_HATS[name] ?? 0)) / 32,
		svg: () => `<g transform="scale(${size / 32})">${litBody(name)}</g>`,
	};
}
