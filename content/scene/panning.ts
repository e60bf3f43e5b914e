import { Align, DESIGN, type NodeSpec, type Picture, ref } from "../../engine";
import { Panning } from "../../game/scripts/toolkit/Panning";
import { HEIGHT, WIDTH } from "../kit/places";
import { drawing, line } from "../kit/shapes";
import { type Thing, thing } from "./thing";

/** The ways in which there may be more to see, with the edge of the screen that tells so. */
const WAYS = [
	["left", 90],
	["right", -90],
	["top", 0],
	["bottom", 180],
] as const;
/** The width of the screen: of a wide place everything can be seen. */
const SCREEN = DESIGN.width;
/** How far the signs lie from the edges, and how high those at the sides: over all that hangs on a wall. */
const SIGN = { left: 8, right: 8, top: 150, bottom: 290, height: 505 } as const;

const more: Picture = {
	...drawing({ name: "more", shines: null }, 70, 44, () =>
		["#7a4a21", "#ffffff"].map((color, i) => line("M12 32L35 12L58 32", color, i ? 9 : 17)).join(""),
	),
	isSoon: true,
};

/** Whether a place is larger than the screen. */
export const isLarge = ({ width, height }: Picture): boolean => width > WIDTH || height > HEIGHT;

/** The signs lie over the scene, and under whatever is said or shown over it. */
const OVER_SCENE = 14;

/** Lets the finger move a map that is larger than the screen. Trays stay where they are. */
export function panning(
	map: Thing,
	place: Picture,
	[x, y]: readonly [number, number],
	still: readonly NodeSpec[],
): void {
	if (!isLarge(place)) return;
	const isNarrow = place.width <= WIDTH;
	const signs = WAYS.map(([side, angle]) =>
		thing("more", more)
			.at(0, SIGN.height)
			.turned(angle)
			.above(OVER_SCENE)
			// Below, the middle is where people's faces are.
			.with(Align, { [side]: SIGN[side], ...(side === "bottom" && isNarrow && { right: SIGN.right }) })
			.inSight()
			.hidden(),
	);
	map.holding(signs).with(Panning, {
		// A place that is only higher goes up and down alone.
		roomX: place.width > WIDTH ? (place.width - SCREEN) / 2 : 0,
		roomY: (place.height - HEIGHT) / 2,
		beginX: x,
		beginY: y,
		still: [...still, ...signs].map((one) => ref(one)),
		signs: signs.map((one) => ref(one)),
	});
}
