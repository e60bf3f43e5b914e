import type { Picture } from "../assets/picture";
import type { NodeSpec } from "../scene/prefab";
import type { SkeletonData } from "../skeleton/data";

/** How much larger than its own size a picture is shown at most, by picture. */
export type Zooms = Map<Picture, number>;

/** Lists the pictures that a scene, a figure or any setting of a component names. */
export function picturesIn(value: unknown, found: Zooms = new Map()): Zooms {
	collect(value, 1, 0, found);
	return found;
}

function collect(value: unknown, zoom: number, depth: number, found: Zooms): void {
	if (typeof value !== "object" || value === null) return;
	if (Array.isArray(value)) for (const one of value) collect(one, zoom, depth, found);
	else if (isPicture(value)) found.set(value, Math.max(zoom, found.get(value) ?? 0));
	else if (isScene(value)) collectScene(value, zoom, found);
	else if (isFigure(value)) {
		for (const slot of value.slots) collect(slot.picture, zoom, depth, found);
		for (const skin of Object.values(value.skins ?? {})) collect(Object.values(skin), zoom, depth, found);
	} else if (depth < 2 && Object.getPrototypeOf(value) === Object.prototype)
		for (const one of Object.values(value)) collect(one, zoom, depth + 1, found);
}

function collectScene(spec: NodeSpec, outer: number, found: Zooms): void {
	const scale = spec.scale ?? 1;
	// What begins without a size will grow to its own.
	const zoom = outer * (Math.max(Math.abs(spec.scaleX ?? scale), Math.abs(spec.scaleY ?? scale)) || 1);
	for (const { settings } of spec.components ?? [])
		for (const value of Object.values(settings)) {
			const stretched = isPicture(value) && settings["fixedSize"] === true;
			const more = stretched
				? Math.max((spec.width ?? 0) / value.width, (spec.height ?? 0) / value.height) || 1
				: 1;
			collect(value, zoom * more, 0, found);
		}
	for (const child of spec.children ?? []) collectScene(child, zoom, found);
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
