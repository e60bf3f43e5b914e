import type { Picture } from "../../engine";
import { doll, type HeadName, halfOf, inStance, type Look, pictureOf } from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import type { Markup } from "../kit/shapes";
import { nearness } from "./crowd";
import { hid, type Placed } from "./findScene";

/** A picture's name tells what it shows. */
const looks = (look: Look): string =>
	Object.values(look)
		.map((one) => (typeof one === "object" ? one.name : one))
		.join(" ");

/**
 * Somebody who hides, from the waist up: what stands before him covers the rest. He looks to the left or down with -1, to the
 * right or up with 1.
 */
export function peeping(head: HeadName, look: Look = {}, x = 0, y = 0): Picture {
	return halfOf(`peeping ${head} ${looks(look)} ${x} ${y}`, inStance(doll(head, look), {}, x, y));
}

/** Somebody who hides in the crowd, or behind what comes later, as large as people are there. */
export function hiding(spot: number, head: HeadName, x: number, foot: number, look: Look = {}): Placed {
	const name = `${head} hiding ${looks(look)}`;
	const [width, height] = [240, look.build === "small" ? 340 : 450];
	const size = nearness(foot);
	const shown = pictureOf(name, doll(head, { ...look, shadow: false }), width, height);
	return hid(spot, shown, x, foot + (height / 2 - 16) * size, width * size);
}

/** A creature in people's clothes that hides in the crowd as if it were one of them; `worn` is drawn over its face. */
export const inDisguise = (
	spot: number,
	face: IconName,
	x: number,
	foot: number,
	look: Look = {},
	worn?: () => Markup,
): Placed => hiding(spot, "man", x, foot, { ...look, hat: overHead(icon(face, 240), worn) });
