import { type Picture, Sprite } from "../../engine";
import { BelowPanel } from "../../game/scripts/toolkit/BelowPanel";
import { box, drawing, faint } from "../kit/shapes";
import { group, Thing, thing } from "./thing";

const HALF = 375;
const HEIGHT = 26;
/** It ends before the edges of the screen: the scene stays one picture. */
const SCALE = 0.84;
/** The `lowSky` of a place whose sun and clouds the bar would cut. */
export const BELOW_BAR = 80;

/** The part of the bar that belongs to one side: it keeps to its end when the level makes it wider or narrower. */
function side(name: string, x: number, color: string): Thing {
	const look = drawing(name, HALF, HEIGHT, () => box(0, 0, HALF, HEIGHT, color, HEIGHT / 2));
	return new Thing(name)
		.size(HALF, HEIGHT)
		.anchor(x < 0 ? 0 : 1, 0.5)
		.at(x, 0)
		.with(Sprite, { picture: look, fixedSize: true });
}

/**
 * The bar of a tug-of-war beneath the panel: "p1" on the left and "p2" on the right, and between them the sign that is
 * pulled, "bg2". A side can show what it stands for at its end. The green side is the one that right replies make wider.
 */
export function tugBar(
	sign: Picture,
	{ left, right, growsFromRight = false }: { left?: Picture; right?: Picture; growsFromRight?: boolean } = {},
): Thing {
	const colors = ["#79c9a4", "#f4a98a"];
	if (growsFromRight) colors.reverse();
	const [wide, high] = [2 * HALF + 16, HEIGHT + 16];
	const rim = drawing({ name: "rim", shines: null }, wide, high, () =>
		faint(0.7, box(0, 0, wide, high, "#fffaf0", high / 2)),
	);
	return group(
		"bar",
		thing("", rim),
		side("p1", -HALF, colors[0]),
		side("p2", HALF, colors[1]),
		left ? [thing("", left).at(-352, 2)] : [],
		right ? [thing("", right).at(352, 2)] : [],
		thing("bg2", sign),
	)
		.scaled(SCALE)
		.with(BelowPanel, {});
}
