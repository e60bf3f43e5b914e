import type { Picture } from "../../../engine";
import { type Markup, along as shownAlong, stand as shownStanding } from "../shapes";
import { drawSide, EYES, isSolid, sidesOf } from "../solid";
import { FLOOR, WIDTH } from "./sizes";

/** What is seen of a thing besides its front, where it stands in a place: (x, y) is the middle of its lower edge. */
function besides(thing: Picture, x: number, y: number): Markup {
	if (!isSolid(thing)) return "";
	const [left, top] = [x - thing.width / 2, y - thing.height];
	return sidesOf(thing, left - WIDTH / 2, top - (FLOOR - EYES))
		.map((side) => drawSide(side, left, top))
		.join("");
}

/** Puts a thing on the ground of a place. */
export const stand = (thing: Picture, x: number, y: number, scale = 1): Markup =>
	shownStanding(thing, x, y, scale) + (scale === 1 ? besides(thing, x, y) : "");

/** Puts a piece of furniture along the wall of a place. */
export const along = (thing: Picture, x: number, y: number): Markup =>
	shownAlong(thing, x, y) + besides(thing, x, y);
