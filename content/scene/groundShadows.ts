import { Label, type NodeSpec, type Picture, ref, Skeleton, type SkeletonData, Sprite } from "../../engine";
import { landingOf } from "../../game/scripts/frames/give/itemTable";
import { GroundShadows } from "../../game/scripts/toolkit/GroundShadows";
import { MORE_ROOM, TallRoom } from "../../game/scripts/toolkit/TallRoom";
import { TallScreen } from "../../game/scripts/toolkit/TallScreen";
import { paleShadow, SHADOW_AT, shadowPicture, thingShadow } from "../kit/figures";
import type { Spot } from "../kit/places/inFront";
import { group, type Thing, thing } from "./thing";

/** Where the ground of a place can be seen between the wall and the panel. */
const GROUND = { from: -165, to: -545 };
/** What is larger brings its own ground, unless it is furniture; what is flatter lies on it; what is smaller needs none. */
const [WIDE, FLAT, SMALL] = [420, 0.3, 24];
/** The ground is seen from the side: under wide things a shadow grows no higher. */
const HIGHEST = 1.3;
/** How wide a thing is whose shadow isn't scaled. */
const BROAD = 170;
/** Icons have some air round them, and most stand on less than their width. */
const ICON = { air: 0.055, width: 0.8 } as const;
const TURNED = { air: 0.09, width: 0.6 } as const;

interface Foot {
	readonly of: NodeSpec;
	readonly x: number;
	readonly y: number;
	readonly width: number;
	readonly top: number;
}

/** Whether it belongs to the player and not to the place. */
export const isControl = ({ components = [] }: NodeSpec) =>
	components.some(({ settings }) => (settings.picture as Picture | undefined)?.is?.control);

/** The picture of a thing, also of one that moves or has several looks. People and animals have none, but their own shadows. */
export function lookOf({ components = [], children = [] }: NodeSpec): Picture | undefined {
	const sprite = components.find(({ type }) => type === Sprite);
	if (sprite) return sprite.settings.picture as Picture | undefined;
	const figure = components.find(({ type }) => type === Skeleton);
	if (!figure) return children.length && !children[0].x && !children[0].y ? lookOf(children[0]) : undefined;
	const pictures = (figure.settings.data as SkeletonData).slots.flatMap(({ picture }) => picture ?? []);
	return pictures.length === 1 ? pictures[0] : undefined;
}

/** Where something stands, if it has a picture. */
export function footOf(of: NodeSpec): Foot | null {
	const {
		x = 0,
		y = 0,
		width = 0,
		height = 0,
		anchorX = 0.5,
		anchorY = 0.5,
		scaleX = 1,
		scaleY = 1,
		angle = 0,
	} = of;
	const isIcon = width === height;
	if (!width || !height || anchorX !== 0.5) return null;
	const [wide, high] = [width * Math.abs(scaleX), height * Math.abs(scaleY)];
	const bottom = y - anchorY * high;
	// Whatever is turned lies on a corner; what isn't an icon may end anywhere then.
	if (angle)
		return isIcon && anchorY === 0.5
			? { of, x, y: bottom + TURNED.air * high, width: wide * TURNED.width, top: bottom + high }
			: null;
	return {
		of,
		x,
		y: bottom + (isIcon ? ICON.air * high : 2),
		width: isIcon ? wide * ICON.width : wide,
		top: bottom + high,
	};
}

const SHOWN: readonly unknown[] = [Sprite, Skeleton, Label];

/** Where all that can be seen of a scene is, as a place wants to know it; what only frames it doesn't count. */
export const spotsOf = (things: readonly NodeSpec[], isLater = false): Spot[] =>
	things.flatMap((one) => {
		const { x = 0, y = 0, width = 0, height = 0, anchorY = 0.5, scaleX = 1, scaleY = 1 } = one;
		const { components = [], children = [], active = true } = one;
		const comesLater = isLater || !active;
		if (components.some(({ type }) => type === TallScreen)) return [];
		// What has two looks shows them by its children.
		if (!isShown(one) && !(width && children.some(isShown)))
			return isInPlace(one) ? spotsOf(children, comesLater) : [];
		const [wide, high] = [width * Math.abs(scaleX), height * Math.abs(scaleY)];
		if (!wide || !high) return [];
		const { name, is } = lookOf(one) ?? {};
		const rises = risingOf(one);
		return {
			x,
			y: y + (0.5 - anchorY) * high,
			width: wide,
			height: high,
			name,
			window: is?.window,
			comesLater,
			rises,
			lives: lives(one),
		};
	});

/** Whether it has a face, or throws the shadow of a figure. */
const lives = ({ components = [] }: NodeSpec) =>
	components.some(
		({ type, settings }) =>
			type === Skeleton &&
			!!(settings.data as SkeletonData | undefined)?.slots.some(({ name }) =>
				/^(head|eyes|shadow)$/.test(name),
			),
	);

/** How much higher it hangs on a usual tall phone. */
const risingOf = ({ components = [] }: NodeSpec) =>
	components.reduce((sum, { type, settings }) => {
		const { rise } = settings as { rise?: number };
		return type === TallRoom && rise && rise > 0 ? sum + rise * MORE_ROOM : sum;
	}, 0);

const isShown = ({ components = [] }: NodeSpec) => components.some(({ type }) => SHOWN.includes(type));

/** The shadow of something so wide, whose foot is there. */
export function shadowUnder(x: number, y: number, width: number, picture = shadowPicture): Thing {
	const scale = (width * 1.12) / BROAD;
	return thing("", picture)
		.anchor(0.5 - SHADOW_AT.x / picture.width, 0.5 - SHADOW_AT.y / picture.height)
		.at(x, y)
		.scaled(scale, Math.min(HIGHEST, Math.max(0.45, scale)));
}

/** Whether something only covers the floor: shadows fall on it. */
export const isCarpet = (one: NodeSpec): boolean => !one.name && !!lookOf(one)?.is?.carpet;

/** Groups whose places are those of the scene. */
const isInPlace = ({ x, y, width, scaleX }: NodeSpec) => !x && !y && !width && !scaleX;
/** The same, if nobody does anything with them. */
const isPlain = (one: NodeSpec) => isInPlace(one) && !one.components?.length;

/** Things, and those in groups, by where they are in the scene. */
export const flat = (things: readonly NodeSpec[]): NodeSpec[] =>
	things.flatMap((one) => (isPlain(one) ? (one.children ?? []) : [one]));

/**
 * The shadows of all things that stand on the ground of a place, by where they are: they lie under everything. What stands
 * on another thing, and what is in a tray, throws none. In a framed picture the ground begins elsewhere, and what is before
 * somebody's body is held by him.
 */
export function groundShadows(place: Picture, things: readonly NodeSpec[], framed?: typeof GROUND): Thing[] {
	if (place.is?.groundless) return [];
	const ground = framed ?? GROUND;
	const feet = flat(things)
		.filter(lookOf)
		.flatMap((one) => footOf(one) ?? []);
	const bodies = framed ? things.filter((one) => !lookOf(one)).flatMap((one) => footOf(one) ?? []) : [];
	// A gift that stays on the floor still lies there when the tray before it is gone.
	const isBehind = (one: Foot, tray: Foot) => isControl(tray.of) && one.of.name?.endsWith(landingOf(""));
	const carries = (one: Foot, other: Foot) =>
		one !== other &&
		!isBehind(one, other) &&
		other.width > one.width &&
		Math.abs(one.x - other.x) < other.width / 2 &&
		one.y > other.y + 12 &&
		one.y < other.top;
	const standing = feet.filter(
		(one) =>
			one.y < ground.from &&
			one.y > ground.to &&
			!isControl(one.of) &&
			one.width > SMALL &&
			!lookOf(one.of)?.is?.flat &&
			(lookOf(one.of)?.is?.stands || (one.width < WIDE && one.top - one.y > FLAT * one.width)) &&
			![...feet, ...bodies].some((other) => carries(one, other)),
	);
	if (!standing.length) return [];
	const shadows = standing.map(({ of, x, y, width }) =>
		shadowUnder(x, y, width, lookOf(of)?.is?.stands === "on legs" ? paleShadow : thingShadow),
	);
	return [group("shadows", shadows).with(GroundShadows, { things: standing.map(({ of }) => ref(of)) })];
}
