import { type NodeSpec, type Picture, ref } from "../../engine";
import { WallShadows } from "../../game/scripts/toolkit/WallShadows";
import { hasWall } from "../kit/places/place";
import { flat, isControl, lookOf } from "./groundShadows";
import { group, type Thing, thing } from "./thing";

/** What of a wall things hang on: from where it meets the floor up to the panel. */
const WALL = { from: -125, to: 540 } as const;
/** What is larger is a part of the room. */
const LARGE = 620;
/** How far the light from the upper left throws a shadow, and how dark it is. */
const [ASIDE, DOWN, DARKNESS] = [11, 15, 84];

/** What is in the wall or on it like paint, flies before it, or hangs away from it, throws no shadow there. */
const isWithout = ({ is }: Picture) => !!is && (is.flat || is.flies || is.hangs === "on a cord");

/** The shadows that things throw on the wall of a room, where they hang or stand on a shelf: they lie under everything. */
export function wallShadows(place: Picture, things: readonly NodeSpec[]): Thing[] {
	if (!hasWall(place)) return [];
	const hanging = flat(things).flatMap((of) => {
		const look = lookOf(of);
		const { x = 0, y = 0, width = 0, height = 0, anchorY = 0.5, scaleX = 1, scaleY = 1, angle = 0 } = of;
		const foot = y - height * anchorY * Math.abs(scaleY);
		const isThere = foot > WALL.from && foot < WALL.to && width < LARGE && height < LARGE;
		if (!look || !isThere || isControl(of) || hasWall(look) || isWithout(look)) return [];
		const shadow = thing("", look)
			.size(width, height)
			.anchor(of.anchorX ?? 0.5, anchorY)
			.at(x + ASIDE, y - DOWN)
			.scaled(scaleX, scaleY)
			.turned(angle)
			.tinted(0x4a2412);
		return [{ of, shadow }];
	});
	if (!hanging.length) return [];
	const shadows = hanging.map(({ shadow }) => shadow);
	return [
		group("wall shadows", shadows)
			.faded(DARKNESS)
			.with(WallShadows, { things: hanging.map(({ of }) => ref(of)) }),
	];
}
