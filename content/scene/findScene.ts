import { Align, type NodeSpec, type Picture } from "../../engine";
import { type IconName, icon } from "../kit/icons";
import { putInFront } from "../kit/places/inFront";
import { cutOut, sticker, tick } from "../kit/sticker";
import { robot } from "../kit/things/robot";
import { paleBehind } from "./atTheBack";
import { groundShadows, spotsOf } from "./groundShadows";
import { closesOn, ridesOn } from "./landing";
import { type Afterwards, afterwards } from "./lastWord";
import { withLead } from "./lead";
import { withLight } from "./sceneLight";
import { shadowsOn } from "./shelved";
import { withSides } from "./solids";
import { group, Thing, thing } from "./thing";
import { wallShadows } from "./wallShadows";

/** Something in a picture, in drawing order: the later ones lie over the earlier ones. */
export interface Placed {
	readonly what: IconName | Picture;
	readonly x: number;
	readonly y: number;
	readonly size: number;
	readonly turn: number;
	/** The number of the spot, for what is to be found. */
	readonly spot?: number;
	/** Comes out only when the level brings it out. */
	readonly later?: boolean;
	/** Lies before what is to be found, and hides a part of it. */
	readonly before?: boolean;
	/** Somebody has it in his hand or on his head: it throws no shadow. */
	readonly held?: boolean;
	/** Who wears it: it goes along with his head. */
	readonly on?: Thing;
	/** It goes along with this hand of his instead. */
	readonly hand?: "L" | "R";
	/** It is a part of that hand: the fingers around what he holds. */
	readonly grips?: boolean;
}

/** Puts a thing into a picture: an icon's name or a picture, its middle, its size, degrees counter-clockwise. */
export function put(what: IconName | Picture, x: number, y: number, size = 110, turn = 0): Placed {
	return { what, x, y, size, turn };
}

/** Hides a thing that the player has to find. What comes later in the list may cover a part of it. */
export function hid(spot: number, what: IconName | Picture, x = 0, y = 0, size = 70, turn = 0): Placed {
	return { what, x, y, size, turn, spot };
}

/** Hides a thing that is not there until the level brings it out. */
export function later(placed: Placed): Placed {
	return { ...placed, later: true };
}

/** Icons that are only a head, and what stands there instead. */
const WITH_BODIES: Partial<Record<IconName, (size: number) => Picture>> = { robot };

/** Puts a thing before the finds that can be taken away; in a row it leans over the one before it. */
export function before(placed: Placed): Placed {
	return { ...placed, before: true };
}

/** The picture of a placed thing. */
export function pictureOf({ what, size }: Placed): Picture {
	return typeof what === "string" ? (WITH_BODIES[what] ?? ((high) => icon(what, high)))(size) : what;
}

/** A node of a picture; a picture of the kit keeps its shape and gets the width. */
export function placedThing(placed: Placed, name: string, picture = pictureOf(placed)): Thing {
	const made = thing(name, picture).at(placed.x, placed.y).turned(placed.turn);
	const { on, hand, grips } = placed;
	if (on && hand && grips) closesOn(made, on, hand);
	else if (on) ridesOn(made, on, hand && `hand${hand}`);
	return typeof placed.what === "string"
		? made
		: made.size(placed.size, (placed.size * picture.height) / picture.width);
}

/** Everything in a picture, back to front, what is to be found among it; rows and groups come as lists. */
export type Things = readonly (Placed | Thing | readonly (Placed | Thing)[])[];

/** What a find-the-hidden scene is made of. */
export interface FindScene {
	/** The backdrop; the picture pans and zooms within it. */
	place: Picture;
	things: Things;
	/** What has become of it all: it comes in the picture's place when all has been found. */
	afterwards?: Afterwards;
}

/**
 * A picture in which things are hidden, for the find-spot levels: they are in plain sight from the beginning. A found one
 * gets a rim where it is, behind whatever hides it, and a tick on top.
 */
export function findScene({ place, things: parts, afterwards: last }: FindScene): NodeSpec[] {
	const things = withLead(parts.flat() as (Placed | Thing)[]);
	const hidden = things.filter((one): one is Placed => !(one instanceof Thing) && one.spot !== undefined);
	const spots = hidden.map((one) => {
		const looks = one.later ? sticker : tick;
		const spot = placedThing(one, `${one.spot}`, looks(pictureOf(one), typeof one.what === "string"));
		return one.later ? spot.holding(plain(one)).hidden() : spot;
	});
	const map = mapOf(place, things, spots);
	return [map, ...(last ? [afterwards(place, last)] : [])];
}

/** What comes out later isn't part of the picture: its spot brings it along, as large as the sticker shows it. */
function plain(one: Placed): Thing {
	return placedThing({ ...one, x: 0, y: 0, turn: 0, on: undefined }, "plain").scaled(0.86);
}

/** What is to be found, as it lies in the picture, with the rim that it gets then. */
function findable(one: Placed, name: string): Thing {
	const rimmed = cutOut(pictureOf(one), typeof one.what === "string");
	const rim = placedThing({ ...one, x: 0, y: 0, turn: 0, on: undefined }, `rim${one.spot}`, rimmed);
	return placedThing(one, name).holding(rim.hidden());
}

function sorted(spots: Thing[]): Thing[] {
	return spots.sort((a, b) => Number(a.name) - Number(b.name));
}

/** Where the panel ends a picture on tall phones. */
const LOW_EDGE = -680;
/** So much of a place's upper edge such a picture doesn't show: its middle is that of the screen. */
const HIDDEN_ABOVE = 145;

/**
 * The picture itself, which pans and zooms: its things, and over them the spots. `standing` are spots that are things
 * themselves and throw a shadow.
 */
export function mapOf(
	place: Picture,
	things: readonly (Placed | Thing)[],
	spots: Thing[],
	standing: readonly Thing[] = [],
	lowEdge = LOW_EDGE,
): Thing {
	const shown = things.flatMap((one, i) => {
		if (one instanceof Thing) return [{ it: one, held: false, before: false }];
		if (one.later) return [];
		const made = one.spot === undefined ? placedThing : findable;
		return [{ it: made(one, `thing ${i}`), held: one.held, before: !!one.before }];
	});
	const layer = (isBefore: boolean) => shown.filter((one) => one.before === isBefore).map(({ it }) => it);
	const grounded = shown.filter(({ held }) => !held).map(({ it }) => it);
	paleBehind(place, grounded);
	putInFront(place, {
		things: spotsOf([...shown.map(({ it }) => it), ...standing]),
		lowEdge,
		hiddenAbove: HIDDEN_ABOVE,
	});
	const map = thing("map", place).holding(
		wallShadows(place, grounded),
		groundShadows(place, [...grounded, ...standing]),
		withLight(layer(false).flatMap((one) => [one, ...shadowsOn(one, grounded)])),
		group("touchBoard", sorted(spots)),
		layer(true),
	);
	withSides(grounded);
	return group("mask", map).with(Align, { fill: true });
}

/** A map that is as large as the screen: what stands on it stays in sight, and pans only when it has been zoomed. */
export function stillMap(place: Picture, ...things: (NodeSpec | readonly NodeSpec[])[]): Thing {
	putInFront(place, { things: spotsOf(things.flat()), lowEdge: LOW_EDGE, hiddenAbove: HIDDEN_ABOVE });
	const map = group("map", thing("place", place), ...things).with(Align, { fill: true });
	return group("mask", map).with(Align, { fill: true });
}
