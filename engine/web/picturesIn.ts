import type { Picture } from "../assets/picture";
import type { NodeSpec } from "../scene/prefab";
import type { SkeletonData } from "../skeleton/data";

/** How a scene shows a picture: how much larger than its own size at most, and whether it does so from the beginning. */
export interface Showing {
	zoom: number;
	atOnce: boolean;
}

export type Found = Map<Picture, Showing>;

/** Lists the pictures that a scene, a figure or any setting of a component names. */
export function picturesIn(value: unknown): Found {
	const found: Found = new Map();
	collect(value, 1, true, 0, found);
	return found;
}

function collect(value: unknown, zoom: number, atOnce: boolean, depth: number, found: Found): void {
	if (typeof value !== "object" || value === null) return;
	if (Array.isArray(value)) for (const one of value) collect(one, zoom, atOnce, depth, found);
	else if (isPicture(value)) {
		const known = found.get(value);
		if (known) Object.assign(known, { zoom: Math.max(zoom, known.zoom), atOnce: atOnce || known.atOnce });
		else found.set(value, { zoom, atOnce });
	} else if (isScene(value)) collectScene(value, zoom, atOnce, found);
	else if (isFigure(value)) {
		for (const slot of value.slots) collect(slot.picture, zoom, atOnce, depth, found);
		collect(value.ahead, zoom, atOnce, depth, found);
		for (const skin of Object.values(value.skins ?? {}))
			collect(Object.values(skin), zoom, atOnce, depth, found);
	} else if (depth < 2 && Object.getPrototypeOf(value) === Object.prototype)
		for (const one of Object.values(value)) collect(one, zoom, atOnce, depth + 1, found);
}

function collectScene(spec: NodeSpec, outer: number, isShown: boolean, found: Found): void {
	const scale = spec.scale ?? 1;
	const atOnce = isShown && spec.active !== false;
	// What begins without a size will grow to its own.
	const zoom = outer * (Math.max(Math.abs(spec.scaleX ?? scale), Math.abs(spec.scaleY ?? scale)) || 1);
	for (const { settings } of spec.components ?? [])
		for (const value of Object.values(settings)) {
			const stretched = isPicture(value) && settings["fixedSize"] === true;
			const more = stretched
				? Math.max((spec.width ?? 0) / value.width, (spec.height ?? 0) / value.height) || 1
				: 1;
			collect(value, zoom * more, atOnce, 0, found);
		}
	for (const child of spec.children ?? []) collectScene(child, zoom, atOnce, found);
}

function isPicture(value: unknown): value is Picture {
	if (typeof value !== "object" || value === null || !("width" in value)) return false;
	return "svg" in value || "url" in value || "cut" in value;
}

function isScene(value: object): value is NodeSpec {
	return "name" in value && ("components" in value || "children" in value);
}

function isFigure(value: object): value is SkeletonData {
	return "slots" in value && "bones" in value;
}
