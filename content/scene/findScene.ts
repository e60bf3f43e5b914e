import { Align, Label, Layout, Mask, type NodeSpec, type Picture, ref, ScrollView, Sprite, use } from "../../engine";
import { type IconName, icon } from "../kit/icons";
import { sticker } from "../kit/sticker";
import { slot, tray } from "../kit/ui";
import { group, Thing, thing } from "./thing";

/** Something in a picture, in drawing order: the later ones lie over the earlier ones. */
interface Placed {
	readonly what: IconName | Picture;
	readonly x: number;
	readonly y: number;
	readonly size: number;
	readonly turn: number;
	/** The number of the spot, for what is to be found. */
	readonly spot?: number;
	/** Comes out only when the level brings it out. */
	readonly later?: boolean;
}

/** Puts a thing into a picture: an icon's name or a picture, its middle, its size, degrees counter-clockwise. */
export function put(what: IconName | Picture, x: number, y: number, size = 110, turn = 0): Placed {
	return { what, x, y, size, turn };
}

/** Hides a thing that the player has to find. What comes later in the list may cover a part of it. */
export function hid(spot: number, what: IconName | Picture, x: number, y: number, size = 70, turn = 0): Placed {
	return { what, x, y, size, turn, spot };
}

/** Hides a thing that is not there until the level brings it out. */
export function later(placed: Placed): Placed {
	return { ...placed, later: true };
}

function pictureOf({ what, size }: Placed): Picture {
	return typeof what === "string" ? icon(what, size) : what;
}

/** A node of a picture; a picture of the kit keeps its shape and gets the width. */
function placedThing(placed: Placed, name: string, picture = pictureOf(placed)): Thing {
	const made = thing(name, picture).at(placed.x, placed.y).turned(placed.turn);
	return typeof placed.what === "string" ? made : made.size(placed.size, (placed.size * picture.height) / picture.width);
}

/** What a find-the-hidden scene is made of. */
export interface FindScene {
	/** The backdrop; the picture pans and zooms within it. */
	place: Picture;
	/** Everything in the picture, what is to be found among it. */
	things: readonly (Placed | Thing)[];
}

/**
 * A picture in which things are hidden, for the find-spot levels: they are in plain sight from the beginning, and a
 * found one shows itself as a sticker.
 */
export function findScene({ place, things }: FindScene): NodeSpec[] {
	const hidden = things.filter((one): one is Placed => !(one instanceof Thing) && one.spot !== undefined);
	const spots = hidden.map((one) => {
		const spot = placedThing(one, `${one.spot}`, sticker(pictureOf(one)));
		return one.later ? spot.hidden() : spot;
	});
	return [mapOf(place, things, sorted(spots))];
}

function sorted(spots: Thing[]): Thing[] {
	return spots.sort((a, b) => Number(a.name) - Number(b.name));
}

function mapOf(place: Picture, things: readonly (Placed | Thing)[], spots: Thing[], extra: NodeSpec[] = []): Thing {
	const shown = things.flatMap((one, i) =>
		one instanceof Thing ? [one] : one.later ? [] : [placedThing(one, `thing ${i}`)],
	);
	const map = thing("map", place).holding(shown, group("touchBoard", spots), extra);
	return group("mask", map).with(Align, { fill: true });
}

/**
 * The same for the find-and-collect levels: the things themselves are the spots, and each flies into the strip at the
 * bottom. `row` names the items.
 */
export function collectScene({ place, things }: FindScene, extra: NodeSpec[] = []): NodeSpec[] {
	const isSpot = (one: Placed | Thing): one is Placed => !(one instanceof Thing) && one.spot !== undefined;
	const spots = things.filter(isSpot).map((one) => {
		const spot = placedThing(one, `${one.spot}`);
		return one.later ? spot.hidden() : spot;
	});
	const others = things.filter((one) => !isSpot(one));
	return [mapOf(place, others, sorted(spots), extra), ...propStrip()];
}

/** Where the strip of collected items lies: above the panel's lower bar. */
const STRIP_Y = -455;

/** The strip of collected items, with the template of its slots. */
export function propStrip(): NodeSpec[] {
	const template = thing("prop", slot(112, 112))
		.holding(
			new Thing("icon").size(78, 78).at(0, 10).with(Sprite, { fixedSize: true }),
			new Thing("name").size(108, 30).at(0, -40).tinted(0x7a4a21).with(Label, { size: 24, shrink: true }),
		)
		.hidden();
	const list = new Thing("propList")
		.anchor(0, 0.5)
		.size(700, 124)
		.with(Layout, { kind: "row", spacingX: 8, paddingLeft: 6, paddingRight: 6, grow: true });
	const view = group("view", list.at(-350, 0)).size(700, 124).with(Mask);
	const strip = thing("propScrollView", tray(710, 140))
		.at(0, STRIP_Y)
		.holding(view)
		.with(ScrollView, { content: ref(list), horizontal: true, vertical: false })
		.hidden();
	return [strip, template];
}
