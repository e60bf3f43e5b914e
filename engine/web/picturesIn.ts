import type { Picture } from "../assets/picture";
import type { NodeSpec } from "../scene/prefab";
import type { SkeletonData } from "../skeleton/data";
import { ScrollView } from "../widgets/ScrollView";

/**
 * When a scene shows a picture: from the beginning; perhaps then, such as one of several or one beside the screen; only when
 * somebody scrolls there; or when something comes out that is hidden at first.
 */
const MOMENTS = ["atOnce", "perhaps", "scrolled", "hidden"] as const;
export type Moment = (typeof MOMENTS)[number];

const earlier = (one: Moment, other: Moment) => (MOMENTS.indexOf(one) < MOMENTS.indexOf(other) ? one : other);
const later = (one: Moment, other: Moment) => (earlier(one, other) === one ? other : one);

/** How a scene shows a picture: how much larger than its own size at most, and when. */
export interface Showing {
	zoom: number;
	when: Moment;
}

export type Found = Map<Picture, Showing>;

/** Lists the pictures that a scene, a figure or any setting of a component names. */
export function picturesIn(value: unknown): Found {
	const found: Found = new Map();
	collect(value, 1, "atOnce", 0, found);
	return found;
}

function collect(value: unknown, zoom: number, when: Moment, depth: number, found: Found): void {
	if (typeof value !== "object" || value === null) return;
	// Of several pictures one is shown at a time, as a rule.
	if (Array.isArray(value)) for (const one of value) collect(one, zoom, later(when, "perhaps"), depth, found);
	else if (isPicture(value)) {
		const known = found.get(value);
		if (known) Object.assign(known, { zoom: Math.max(zoom, known.zoom), when: earlier(when, known.when) });
		else found.set(value, { zoom, when });
	} else if (isScene(value)) collectScene(value, { x: 0, y: 0, zoom, when, scrolls: false }, found);
	else if (isFigure(value)) {
		for (const slot of value.slots) collect(slot.picture, zoom, when, depth, found);
		collect(value.ahead, zoom, when, depth, found);
		for (const skin of Object.values(value.skins ?? {}))
			collect(Object.values(skin), zoom, when, depth, found);
	} else if (depth < 2 && Object.getPrototypeOf(value) === Object.prototype)
		for (const one of Object.values(value)) collect(one, zoom, later(when, "perhaps"), depth + 1, found);
}

/** How far from the middle of the screen something may begin that can be seen, on any phone. */
const SCREEN = { x: 450, y: 900 };

/** Where a part of a scene lies, when it is shown, and whether it scrolls: a map may open anywhere, a list begins at its top. */
interface Spot {
	readonly x: number;
	readonly y: number;
	readonly zoom: number;
	readonly when: Moment;
	readonly scrolls: boolean;
}

function collectScene(spec: NodeSpec, outer: Spot, found: Found): void {
	const scale = spec.scale ?? 1;
	// What begins without a size will grow to its own.
	const zoom = outer.zoom * (Math.max(Math.abs(spec.scaleX ?? scale), Math.abs(spec.scaleY ?? scale)) || 1);
	const spot: Spot = {
		x: outer.x + outer.zoom * (spec.x ?? 0),
		y: outer.y + outer.zoom * (spec.y ?? 0),
		zoom,
		when: spec.active === false ? "hidden" : outer.when,
		scrolls: outer.scrolls || !!spec.components?.some(({ type }) => type === ScrollView),
	};
	const isAway =
		Math.abs(spot.x) - (zoom * (spec.width ?? 0)) / 2 > SCREEN.x ||
		Math.abs(spot.y) - (zoom * (spec.height ?? 0)) / 2 > SCREEN.y;
	const when = isAway ? later(spot.when, spot.scrolls ? "scrolled" : "perhaps") : spot.when;
	for (const { settings } of spec.components ?? []) {
		const { data, animation } = settings as { data?: unknown; animation?: unknown };
		if (typeof data === "object" && data && isFigure(data))
			for (const picture of firstIn(data, `${animation}`)) collect(picture, zoom, when, 0, found);
		for (const value of Object.values(settings)) {
			const stretched = isPicture(value) && settings["fixedSize"] === true;
			const more = stretched
				? Math.max((spec.width ?? 0) / value.width, (spec.height ?? 0) / value.height) || 1
				: 1;
			collect(value, zoom * more, when, 0, found);
		}
	}
	for (const child of spec.children ?? []) collectScene(child, spot, found);
}

/** What a motion shows at its beginning: faces and arms, above all. */
function firstIn({ slots, motions }: SkeletonData, motion: string): Picture[] {
	const shown: Picture[] = [];
	motions[motion]?.pose?.(0, {
		bone() {},
		fade() {},
		picture(_slot, picture) {
			if (picture) shown.push(picture);
		},
		worn: (name) => slots.find((slot) => slot.name === name)?.picture ?? null,
	});
	return shown;
}

function isPicture(value: unknown): value is Picture {
	if (typeof value !== "object" || value === null || !("width" in value)) return false;
	return "svg" in value || "url" in value || "cut" in value;
}

/** Whether something is a scene, or a part of one, and no single picture. */
export function isScene(value: object): value is NodeSpec {
	return "name" in value && ("components" in value || "children" in value);
}

function isFigure(value: object): value is SkeletonData {
	return "slots" in value && "bones" in value;
}
