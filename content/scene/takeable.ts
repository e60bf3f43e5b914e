import {
	type ComponentClass,
	type NodeSpec,
	type Picture,
	type Point,
	ref,
	Skeleton,
	type SkeletonData,
} from "../../engine";
import type { ItemTableFrame } from "../../game/scripts/frames/give/ItemTableFrame";
import { BY } from "../../game/scripts/frames/give/itemTable";
import type { Owner } from "../../game/scripts/frames/give/owner";
import { CarriedThing } from "../../game/scripts/toolkit/CarriedThing";
import { HAND, LEFT_HAND } from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { isLarge } from "./panning";
import { items } from "./stage";
import type { Gift, Rows, StoryScene } from "./story";
import { group, Thing, thing } from "./thing";
import { draggable, item, tells } from "./toolkit";

/** The picture of a gift. */
export const giftPicture = (look: IconName | Picture) => (typeof look === "string" ? icon(look, 92) : look);

/**
 * The things that can be taken, but for those in a bar: the group "Touch". On a map that moves, what lies there is a group
 * of its own, "Lying": the tray stays.
 */
export function touchOf(
	type: ComponentClass<ItemTableFrame>,
	rows: Rows,
	gifts: Readonly<Record<string, Gift>>,
	{ place, tray }: StoryScene,
	things: readonly NodeSpec[],
): Thing[] {
	const lying: Thing[] = [];
	const inTray: Thing[] = [];
	for (const [key, { iconName, stays, from, appears }] of rows) {
		const { look, at, held } = gifts[key];
		if (!look || iconName) continue;
		const name = key.split(BY)[0];
		const picture = giftPicture(look);
		const one =
			from || held
				? changing(type, name, held ? giftPicture(held) : picture, from ? undefined : picture)
				: item(name, look, { isSuccessHide: !stays });
		if (appears) one.hidden();
		const owner = from && things.find(({ name }) => name === from.figure);
		const hand = owner && handOf(owner, from);
		if (from && !at && !hand) throw new Error(`"${key}" can be seen on "${from.figure}": say where`);
		if (tray && !at && !hand) inTray.push(one);
		else lying.push(one.at(...(at ?? [0, 0])));
		if (hand) one.with(CarriedThing, { owner: ref(owner), slot: hand });
		else if (owner && at) one.with(CarriedThing, { owner: ref(owner), place: placeOn(owner, at) });
	}
	if (!inTray.length) return [group("Touch", lying)];
	const touch = items(mixed(inTray, tray?.mix), tray);
	touch.name = "Touch";
	return isLarge(place) ? [group("Lying", lying), touch] : [touch.holding(lying)];
}

/** Things out of their order, by a rule of their names. The last one, mostly a wrong one, comes near the middle. */
function mixed(things: readonly Thing[], by = 0): Thing[] {
	const seed = things.map(({ name }) => name).join("").length + by;
	const place = (i: number) => ((i + 1) * (i + seed) * 23) % 79;
	const order = [...things.keys()].slice(0, -1).sort((a, b) => place(a) - place(b));
	order.splice(order.length / 2, 0, things.length - 1);
	return order.map((i) => things[i]);
}

/** The hand in which somebody has his thing: there it is taken, too. */
function handOf({ components = [] }: NodeSpec, from: Owner): string | undefined {
	const figure = components.find(({ type }) => type === Skeleton)?.settings.data as SkeletonData | undefined;
	return "wears" in from ? [HAND, LEFT_HAND].find((hand) => figure?.skins?.[from.wears]?.[hand]) : undefined;
}

/** A place of the scene, as somebody has it who stands there. */
function placeOn({ x = 0, y = 0, scaleX = 1, scaleY = 1 }: NodeSpec, at: readonly [number, number]): Point {
	return { x: (at[0] - x) / scaleX, y: (at[1] - y) / scaleY };
}

/** An item that looks different in the hand. What somebody has can be seen only there. */
function changing(type: ComponentClass<ItemTableFrame>, key: string, held: Picture, atRest?: Picture): Thing {
	const { width, height } = atRest ?? held;
	const one = new Thing(key).size(width, height).holding(thing("", held).hidden());
	if (atRest) one.holding(thing("", atRest));
	return draggable(one, key, { drag: { isSuccessHide: true, ...tells(type, "holdCall") } });
}
