import { type NodeSpec, type Picture, Skeleton, Sprite } from "../../engine";
import { hasWall, hazeOf } from "../kit/places/place";
import { markup, mix, recolored } from "../kit/shapes";
import { footOf, isControl, lookOf } from "./groundShadows";
import type { Thing } from "./thing";

/** What ends higher hangs on the wall, stands on a shelf, or is far away. */
const BACK = -150;
/** How much of the air's colour lies over it. */
const HAZE = 0.24;

/** Whether nobody can do anything with it: it has no name, and no area to touch lies over it. */
function isOnlySeen(one: NodeSpec, areas: readonly NodeSpec[]): boolean {
	const { name, components = [], children = [], x = 0, y = 0 } = one;
	if (name || children.length || components.length !== 1 || components[0].type !== Sprite) return false;
	return !areas.some(
		({ x: atX = 0, y: atY = 0, width = 0, height = 0 }) =>
			Math.abs(x - atX) < width / 2 && Math.abs(y - atY) < height / 2,
	);
}

/** The same picture with the air of a place before it. */
const hazy = (look: Picture, place: Picture): Picture => ({
	...look,
	svg: () => {
		const air = hazeOf(place);
		return air ? recolored(markup(look), (own) => mix(own, air, HAZE)) : markup(look);
	},
});

/**
 * What only furnishes a place steps back behind the people, and what can be used stands out: it takes on a little of the
 * colour of the wall or the sky. What shines doesn't, nor anything in a picture where things are to be found.
 */
export function stepBack(place: Picture, things: readonly NodeSpec[]): void {
	if (things.some(({ name }) => name === "touchBoard")) return;
	const areas = things.filter(({ name, components = [] }) => name && !components.length);
	const known = new Map<Picture, Picture>();
	for (const one of things) {
		const look = lookOf(one);
		const foot = footOf(one);
		if (!look?.is?.furnishes || !foot || foot.y < BACK || !isOnlySeen(one, areas)) continue;
		if (isControl(one) || look.is.shines !== undefined) continue;
		const far = known.get(look) ?? hazy(look, place);
		known.set(look, far);
		const [sprite] = one.components ?? [];
		(one as Thing).components = [{ ...sprite, settings: { ...sprite.settings, picture: far } }];
	}
}

/**
 * Where things are searched in a room, all that hangs or stands at the wall is a little paler than what lies before the people: so
 * one sees at a glance what is near, and nothing tells which of it is wanted. What is before somebody is near, too.
 */
export function paleBehind(place: Picture, things: readonly NodeSpec[], changed = things): void {
	if (!hasWall(place)) return;
	const first = things.findIndex(({ components = [] }) => components.some(({ type }) => type === Skeleton));
	const known = new Map<Picture, Picture>();
	for (const one of things.slice(0, first < 0 ? things.length : first)) {
		const { components = [] } = one;
		const sprite = components.find(({ type }) => type === Sprite);
		const look = sprite?.settings.picture as Picture | undefined;
		const foot = footOf(one);
		if (!changed.includes(one) || !sprite || !look || !foot || foot.y < BACK) continue;
		if (look.is?.staysClear || look.is?.shines !== undefined) continue;
		const far = known.get(look) ?? hazy(look, place);
		known.set(look, far);
		(one as Thing).components = components.map((its) =>
			its === sprite ? { ...its, settings: { ...its.settings, picture: far } } : its,
		);
	}
}
