import type { ComponentClass, Picture } from "../../engine";
import type { ClickFindFrame } from "../../game/scripts/frames/ClickFindFrame";
import type { ClickSceneFrame } from "../../game/scripts/frames/ClickSceneFrame";
import { icon } from "../kit/icons";
import { finger } from "../kit/ui";
import { type Placed, pictureOf, placedThing, put } from "./findScene";
import { collected, propStrip } from "./propStrip";
import { stage } from "./stage";
import { hide, show, tell } from "./steps";
import { group, Thing, thing } from "./thing";
import { tapRuns, taps } from "./toolkit";

/** A finger needs that much. */
const LEAST_TARGET = 84;

/** Something that the player has to find. */
interface Sought extends Placed {
	readonly name: string;
	/** What lies over it until it is tapped. */
	readonly cover?: Placed;
}

/** Something to find among the things of a click scene; `name` stands in the strip when it has been found. */
export function sought(name: string, ...placed: Parameters<typeof put>): Sought {
	return { ...put(...placed), name };
}

/** The same, but it lies under something that has to be tapped first. */
export function under(cover: Placed, hidden: Sought): Sought {
	return { ...hidden, cover };
}

/** What can be tapped at the place of a thing, as the click levels know it. */
export function target(number: number, place: Placed, level: ComponentClass<ClickFindFrame>): Thing {
	return taps(spotOver(`${number}`, place), level, "clickCall");
}

function spotOver(name: string, { x, y, size }: Placed): Thing {
	const side = Math.max(LEAST_TARGET, size);
	return new Thing(name).size(side, side).at(x, y);
}

/** How a thing looks in the strip. */
export function itemOf(place: Placed): Picture {
	return typeof place.what === "string" ? icon(place.what, 80) : pictureOf(place);
}

/** One picture in which things have to be found by tapping them. */
export interface ClickScene {
	/** The backdrop. */
	place: Picture;
	/** Everything in the picture, back to front, what is to be found among it. */
	things: readonly (Placed | Sought | Thing)[];
	/** The path of the strip's pictures, as the level's script asks for it. */
	icons?: string;
}

/** The scene, the table and the pictures of a level in which things have to be tapped. */
export function clickScene(level: ComponentClass<ClickSceneFrame>, { place, things, icons }: ClickScene) {
	const wanted = things.filter((one): one is Sought => !(one instanceof Thing) && "name" in one);
	const drawn = things.flatMap((one, i) => {
		if (one instanceof Thing) return [one];
		const number = wanted.indexOf(one as Sought);
		const cover = (one as Sought).cover;
		return [placedThing(one, `thing${i}`), ...(cover ? [coverOf(level, cover, number)] : [])];
	});
	const targets = wanted.map((one, i) => {
		const made = target(i, one, level);
		return one.cover ? made.hidden() : made;
	});
	const tips = wanted.flatMap((one, i) => hintsFor(one, `${i}`));
	const layers = [group("click", targets), group("Tips", tips)];
	return {
		...stage({ place, things: [...drawn, ...layers], beside: propStrip() }),
		...collected(
			wanted.map((one) => ({ name: one.name, picture: itemOf(one) })),
			icons,
		),
	};
}

/** A tap takes the cover away; a hint that has pointed to it moves on to what comes out. */
function coverOf(level: ComponentClass<ClickSceneFrame>, cover: Placed, number: number): Thing {
	const steps = [
		hide(`Tips/${number}`),
		show(`Tips/${number}_1`, `click/${number}`),
		tell(level, "showClick"),
	];
	return tapRuns(placedThing(cover, `${number}`), steps, { isSuccessHide: true });
}

/** The places of a hint: the thing's own, or first its cover, with a finger that shows what to do. */
function hintsFor(one: Sought, name: string): Thing[] {
	if (!one.cover) return [spotOver(name, one)];
	const hand = thing("finger", finger(80)).at(24, -40).hidden();
	return [spotOver(name, one.cover).holding(hand), spotOver(`${name}_1`, one).hidden()];
}
