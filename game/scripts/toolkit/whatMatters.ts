import {
	distance,
	holds,
	Label,
	type Node,
	type Picture,
	type Point,
	type PosedSlot,
	Skeleton,
	type SkeletonData,
	Sprite,
} from "../../../engine";
import { AROUND } from "./reach";
import { SpeechBubble } from "./SpeechBubble";

/** A figure so much smaller than the others matters only if it speaks, or has just come. */
const SMALL = 0.33;
/** Pictures have some air round what they show: so much of them is looked at. */
const INNER = 0.88;
/** These parts of a figure may reach out of a picture: arms, but not what is held. */
const ARMS = /^(upper|lower)/;
/** A leg's picture has room for a knee that goes far aside, which hardly one does: no more of its width is looked at. */
const LEG = { name: /^leg/, width: 180 } as const;

/** People and animals have a head, or eyes, or at least a shadow; doors and lamps only move. */
export const isSomebody = (data: SkeletonData | null | undefined): boolean =>
	!!data?.slots.some(({ name, picture }) => /^(head|eyes)$/.test(name) || (name === "shadow" && picture));

export const isAlive = (one: Node): boolean => isSomebody(one.get(Skeleton)?.data);

/** Whether a node shows something by itself. */
export function isSeen(one: Node): boolean {
	const sprite = one.get(Sprite);
	if (!one.get(Skeleton) && !(sprite?.enabled && sprite.picture) && !one.get(Label)?.text) return false;
	for (let up: Node | null = one; up; up = up.parent) if (!up.opacity) return false;
	return true;
}

/**
 * The figures that a last picture is about: the speakers, and all that live, but for small ones beside them. In a crowd only the
 * speaker and the nearest one.
 */
export function leadsOf(shown: readonly Node[], isCrowd = false): ReadonlySet<Node> {
	const living = shown.filter(isAlive);
	const tallest = Math.max(...living.map((one) => one.ownWorldBox().height));
	const speakers = shown.flatMap((one) => one.get(SpeechBubble)?.who ?? []);
	// An empty area speaks for the figure that is there.
	const areas = speakers.filter((one) => !isSeen(one)).map((one) => one.toWorld());
	const isThere = (one: Node) => one.get(Skeleton) && areas.some((at) => holds(one.ownWorldBox(), at));
	const isLarge = (one: Node) => one.ownWorldBox().height > SMALL * tallest;
	const [speaker] = speakers.filter(isSeen);
	if (isCrowd && speaker) {
		const away = (one: Node) => distance(one.toWorld(), speaker.toWorld());
		const others = living.filter((one) => isLarge(one) && !speakers.includes(one));
		return new Set([...speakers, ...others.sort((a, b) => away(a) - away(b)).slice(0, 1)]);
	}
	return new Set([...speakers, ...living.filter(isLarge), ...shown.filter(isThere)]);
}

/** How a thing looks now, or what stands on it. */
export const lookOf = (one: Node): Picture | string | undefined =>
	one.getBeneath(Label)?.text ?? one.get(Sprite)?.picture ?? one.get(Skeleton)?.posed()[0]?.picture;

/** Corners of all that a figure or thing shows, in world space; arms may be left out. */
export function cornersOf(one: Node, withArms: boolean): Point[] {
	const parts = one
		.get(Skeleton)
		?.posed()
		.filter(({ name }) => !AROUND.includes(name) && (withArms || !ARMS.test(name)));
	if (parts?.length) return parts.flatMap((part) => cornersOfPart(one, part));
	const { x, y, width, height } = one.ownWorldBox();
	return [
		{ x, y },
		{ x: x + width, y: y + height },
	];
}

/** The corners of the upright box round a part of a figure. */
function cornersOfPart(figure: Node, { name, picture, a, b, c, d, x, y }: PosedSlot): Point[] {
	const width = LEG.name.test(name) ? Math.min(LEG.width, picture.width) : picture.width;
	const { height } = picture;
	const across = (INNER / 2) * Math.hypot(a * width, c * height);
	const up = (INNER / 2) * Math.hypot(b * width, d * height);
	return [-across, across].flatMap((aside) =>
		[-up, up].map((above) => figure.toWorld({ x: x + aside, y: y + above })),
	);
}
