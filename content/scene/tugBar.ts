import { type Picture, Sprite } from "../../engine";
import { box, drawing } from "../kit/shapes";
import { group, Thing, thing } from "./thing";

const HALF = 375;
const HEIGHT = 44;
const Y = 500;
/** The `lowSky` of a place whose sun and clouds the bar would cut. */
export const BELOW_BAR = 80;

/** The part of the bar that belongs to one side: it keeps to its end when the level makes it wider or narrower. */
function side(name: string, x: number, color: string): Thing {
	const look = drawing(name, HALF, HEIGHT, () => box(0, 0, HALF, HEIGHT, color));
	return new Thing(name)
		.size(HALF, HEIGHT)
		.anchor(x < 0 ? 0 : 1, 0.5)
		.at(x, Y)
		.with(Sprite, { picture: look, fixedSize: true });
}

/**
 * The bar of a tug-of-war beneath the panel: "p1" on the left and "p2" on the right, and between them the sign that is
 * pulled, "bg2". A side can show what it stands for at its end.
 */
export function tugBar(sign: Picture, { left, right }: { left?: Picture; right?: Picture } = {}): Thing {
	const rim = drawing("rim", 900, 60, () => box(0, 0, 900, 60, "#ffffff"));
	return group(
		"bar",
		thing("", rim).at(0, Y),
		side("p1", -HALF, "#3ecb7c"),
		side("p2", HALF, "#ff7a4a"),
		left ? [thing("", left).at(-325, Y + 2)] : [],
		right ? [thing("", right).at(325, Y + 2)] : [],
		thing("bg2", sign).at(0, Y),
	);
}
