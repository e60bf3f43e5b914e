import type { Picture } from "../../engine/assets/picture";
import { lately } from "../../engine/core/lately";
import { inLight } from "./gradients";
import { iconHandle } from "./handle";
import type { IconName } from "./iconNames";
import { ICON_TRAITS } from "./iconTraits";
import { quiet, recolored } from "./shapes";
import { bringGlasses } from "./variety";

export type { IconName } from "./iconNames";

/** Gives the markup of all icons that came together. */
type Bodies = () => Readonly<Record<string, string>>;

const known = new Map<string, Bodies>();
/** What the last few of them gave: a function that is called often isn't dropped. */
const givenBy = lately(20, (bodies: Bodies) => bodies());

/**
 * Makes icons known. The build calls it for the icons that a module names (see tools/icons.ts). Their markup is that of a
 * function, so that the browser may drop it with the function's code once their level is over.
 */
export function addIcons(names: readonly string[], bodies: Bodies): void {
	for (const name of names) known.set(name, bodies);
}

/** The SVG markup of an icon, drawn in a box of 32 × 32. */
export function iconBody(name: IconName): string {
	const bodies = known.get(name);
	const body = bodies && givenBy(bodies)[name];
	if (body === undefined) {
		throw new Error(
			`icon "${name}" isn't there: write its name as a plain text in a content module, and draw it within a picture's own function`,
		);
	}
	return body;
}

/** The last few icons in the light of scenes: most are drawn several times. */
const litBody = lately(60, (name: IconName) => inLight(recolored(iconBody(name), quiet), 32));

/** How much is empty above hats, in the icon's own units: what their wearer says stands right above them. */
const OVER_HATS: { readonly [name in IconName]?: number } = {
	"womans-hat": 10,
	crown: 7,
	"billed-cap": 6,
	"top-hat": 4,
	"graduation-cap": 4,
	glasses: 9,
	sunglasses: 9,
};

/** Where these matter, nobody wears glasses of his own. */
const GLASSES = /glasses$|^goggles|^diving|^disguised/;

/** A picture of an icon, `size` design units wide and high. */
export function icon(name: IconName, size = 100): Picture {
	if (GLASSES.test(name)) bringGlasses();
	const held = iconHandle(name);
	return {
		name,
		width: size,
		height: size,
		air: (size * (OVER_HATS[name] ?? 0)) / 32,
		is: held ? { ...ICON_TRAITS[name], held } : ICON_TRAITS[name],
		svg: () => `<g transform="scale(${size / 32})">${litBody(name)}</g>`,
	};
}
