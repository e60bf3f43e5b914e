import {
	type ComponentClass,
	type Dress,
	type NodeSpec,
	type Picture,
	ref,
	type Settings,
	Skeleton,
	type SkeletonData,
} from "../../engine";
import type { ItemTableFrame } from "../../game/scripts/frames/give/ItemTableFrame";
import { BY } from "../../game/scripts/frames/give/itemTable";
import type { Owner } from "../../game/scripts/frames/give/owner";
import type { Drag } from "../../game/scripts/toolkit/drags";
import { WornThing } from "../../game/scripts/toolkit/WornThing";
import { HAND, LEFT_HAND } from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { isLarge } from "./panning";
import { items } from "./stage";
import type { Gift, Rows, StoryScene } from "./story";
import { deepFind, group, Thing, thing } from "./thing";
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
	{ place, tray, lifts = false }: StoryScene,
	things: readonly NodeSpec[],
): Thing[] {
	const had: Thing[] = [];
	const lying: Thing[] = [];
	const inTray: Thing[] = [];
	for (const [key, { iconName, stays, from, appears }] of rows) {
		const { look, at, held, takesPress } = gifts[key];
		if (!look || iconName) continue;
		const name = key.split(BY)[0];
		const picture = giftPicture(look);
		const one =
			from || held
				? changing(type, name, held ? giftPicture(held) : picture, from ? undefined : picture, {
						takesPress,
						lifts,
					})
				: item(name, look, { isSuccessHide: !stays, takesPress, lifts });
		if (appears) one.hidden();
		const owner = from && deepFind(things, from.figure);
		if (from && !owner) throw new Error(`"${key}" is had by "${from.figure}", who isn't there`);
		if (owner) had.push(one.with(WornThing, { owner: ref(owner), parts: partsOf(owner, from) }));
		else if (tray && !at) inTray.push(one);
		else lying.push(one.at(...(at ?? [0, 0])));
	}
	// What lies before somebody is taken before what he has.
	lying.unshift(...had);
	if (!inTray.length) return [group("Touch", lying)];
	const touch = items(mixed(inTray, tray?.mix), tray);
	touch.name = "Touch";
	return isLarge(place) ? [group("Lying", lying), touch] : [touch.holding(lying)];
}

/**
 * Things out of their order, by a rule of their names. The last one, mostly a wrong one, comes near the middle. What comes
 * later keeps its order: the slots fill without a gap.
 */
function mixed(things: readonly Thing[], by = 0): Thing[] {
	const seed = things.map(({ name }) => name).join("").length + by;
	const place = (i: number) => ((i + 1) * (i + seed) * 23) % 79;
	const order = [...things.keys()].slice(0, -1).sort((a, b) => place(a) - place(b));
	order.splice(order.length / 2, 0, things.length - 1);
	const isLate = ({ active = true }: Thing) => !active;
	return [...order.map((i) => things[i]).filter((one) => !isLate(one)), ...things.filter(isLate)];
}

const HANDS = [HAND, LEFT_HAND];

/** The parts of a figure that show what somebody has: for clothes all that they cover. */
function partsOf({ components = [] }: NodeSpec, from: Owner): readonly string[] {
	const figure = components.find(({ type }) => type === Skeleton)?.settings.data as SkeletonData | undefined;
	if (!figure) return [];
	const [having, lacking] =
		"wears" in from
			? [figure.skins?.[from.wears] ?? {}, {}]
			: [shownIn(figure, from.full), shownIn(figure, from.empty)];
	const shown = Object.keys(having).filter((slot) => having[slot] && having[slot] !== lacking[slot]);
	// Clothes change with the hands.
	if (shown.includes("body")) return ["body", ...shown.filter((slot) => slot !== "body")];
	// A motion holds it on the side that suits the place.
	if (!("wears" in from) && HANDS.some((hand) => shown.includes(hand))) return HANDS;
	const kept = [...HANDS, "hat", "chest"].filter((slot) => shown.includes(slot));
	return kept.length ? kept : shown;
}

/** What a figure shows at the beginning of a motion. */
function shownIn({ slots, motions }: SkeletonData, motion: string): Dress {
	const shown: Record<string, Picture | null> = {};
	for (const { name, picture = null } of slots) shown[name] = picture;
	motions[motion]?.pose?.(0, {
		bone: () => {},
		fade: () => {},
		picture: (slot, picture) => {
			shown[slot] = picture;
		},
		worn: (slot) => shown[slot] ?? null,
	});
	return shown;
}

/** An item that looks different in the hand. What somebody has can be seen only there. */
function changing(
	type: ComponentClass<ItemTableFrame>,
	key: string,
	held: Picture,
	atRest: Picture | undefined,
	drag: Settings<Drag>,
): Thing {
	const { width, height } = atRest ?? held;
	const one = new Thing(key).size(width, height).holding(thing("", held).hidden());
	if (atRest) one.holding(thing("", atRest));
	return draggable(one, key, {
		drag: { isSuccessHide: true, comes: !atRest, ...drag, ...tells(type, "holdCall") },
	});
}
