import {
	type Component,
	type ComponentClass,
	type ComponentSpec,
	DESIGN,
	type NodeSpec,
	type Picture,
	ref,
	type Settings,
	Skeleton,
	type SkeletonData,
	Sprite,
	use,
} from "../../engine";
import { CarriedThing } from "../../game/scripts/toolkit/CarriedThing";
import { InSight } from "../../game/scripts/toolkit/InSight";

/**
 * A node of a scene, described step by step: `thing("fan", icon("cooked-rice")).at(-250, -380)`.
 * Every call changes the description and hands it back.
 */
export class Thing implements NodeSpec {
	components: ComponentSpec[] = [];
	children: NodeSpec[] = [];
	declare x?: number;
	declare y?: number;
	declare width?: number;
	declare height?: number;
	declare anchorX?: number;
	declare anchorY?: number;
	declare scale?: number;
	declare scaleX?: number;
	declare scaleY?: number;
	declare angle?: number;
	declare opacity?: number;
	declare color?: number;
	declare active?: boolean;
	declare zIndex?: number;

	constructor(public name: string) {}

	/** Gives it another name, by which scripts and bubbles find it. */
	called(name: string): this {
		this.name = name;
		return this;
	}

	/** Puts it at a place in its parent, measured from the parent's anchor, y upwards. */
	at(x: number, y: number): this {
		this.x = x;
		this.y = y;
		return this;
	}
	/** Gives it a size: its touch area and what boxes measure. */
	size(width: number, height: number): this {
		this.width = width;
		this.height = height;
		return this;
	}
	/** As large as the area that every screen shows. */
	fillsScreen(): this {
		return this.size(DESIGN.width, DESIGN.height);
	}
	/** Where its origin lies in its rectangle: 0 left or bottom, 1 right or top. */
	anchor(x: number, y: number): this {
		this.anchorX = x;
		this.anchorY = y;
		return this;
	}
	/** Makes it larger or smaller; a second value scales the height apart. */
	scaled(x: number, y = x): this {
		this.scaleX = x;
		this.scaleY = y;
		return this;
	}
	/** Turns it by degrees, counter-clockwise. */
	turned(degrees: number): this {
		this.angle = degrees;
		return this;
	}
	/** Looks the other way. */
	mirrored(): this {
		return this.scaled(-(this.scaleX ?? 1), this.scaleY ?? 1);
	}
	/** Hidden until a script shows it. */
	hidden(): this {
		this.active = false;
		return this;
	}
	/** Can be seen through: 0 is gone, 255 is whole. */
	faded(opacity: number): this {
		this.opacity = opacity;
		return this;
	}
	/** Tints its picture or colours its text: 0xRRGGBB. */
	tinted(color: number | `#${string}`): this {
		this.color = typeof color === "string" ? Number.parseInt(color.slice(1), 16) : color;
		return this;
	}
	/** Lies above the things with a lower number. */
	above(zIndex: number): this {
		this.zIndex = zIndex;
		return this;
	}
	/** The level is about it: speech bubbles keep off it wherever there is room. */
	inSight(): this {
		return this.with(InSight);
	}
	/** Carries a component, with its settings. */
	with<C extends Component>(type: ComponentClass<C>, settings?: Settings<C>, enabled = true): this {
		this.components.push(use(type, settings, enabled));
		return this;
	}
	/** Carries components that are described already. */
	carrying(...components: ComponentSpec[]): this {
		this.components.push(...components);
		return this;
	}
	/** Has these things beneath it, the last one on top. */
	holding(...children: (NodeSpec | readonly NodeSpec[])[]): this {
		this.children.push(...children.flat());
		return this;
	}
}

/** A node, with a picture when one is given; it is as large as its picture. */
export function thing(name: string, picture?: Picture): Thing {
	const made = new Thing(name);
	return picture ? made.size(picture.width, picture.height).with(Sprite, { picture, fixedSize: true }) : made;
}

/** A thing that can be touched, but whose picture is off until a script turns it on. */
export function unseen(name: string, picture: Picture): Thing {
	return new Thing(name)
		.size(picture.width, picture.height)
		.with(Sprite, { picture, fixedSize: true }, false);
}

/**
 * Lets a thing be touched, and carried, by its middle on scenes that pan: a child "rect" says where that is. Scenes ask for it
 * each time they open, some for a thing that they have made once.
 */
export function touchable<T extends Thing>(one: T): T {
	if (one.children.some(({ name }) => name === "rect")) return one;
	const { width = 0, height = 0, anchorX = 0.5, anchorY = 0.5 } = one;
	const middle = new Thing("rect").at((0.5 - anchorX) * width, (0.5 - anchorY) * height);
	return one.holding(middle.size(width, height));
}

/** A finger needs that much. */
const LEAST_TARGET = 60;

/** Lets a flat or narrow thing be touched like others: there is room round its picture, which becomes a child. */
export function hittable<T extends Thing>(one: T): T {
	const { width = 0, height = 0, scaleX = 1, scaleY = 1 } = one;
	const [wide, high] = [LEAST_TARGET / Math.abs(scaleX), LEAST_TARGET / Math.abs(scaleY)];
	// What stands on its feet keeps its measure.
	if (!width || one.anchorY !== undefined || (width >= wide && height >= high)) return one;
	const looks = one.components.filter(({ type }) => type === Sprite);
	if (looks.length) one.children.unshift(new Thing("").size(width, height).carrying(...looks));
	one.components = one.components.filter((component) => !looks.includes(component));
	return one.size(Math.max(width, wide), Math.max(height, high));
}

/** The first thing of that name, however deep it lies. */
export function deepFind(things: readonly NodeSpec[], name: string): NodeSpec | undefined {
	for (const one of things) {
		const found = one.name === name ? one : deepFind(one.children ?? [], name);
		if (found) return found;
	}
	return undefined;
}

/** An area that feels touches or takes drops, and shows nothing. */
export function area(name: string, x: number, y: number, width: number, height: number): Thing {
	return new Thing(name).at(x, y).size(width, height);
}

/** An area over a thing, as large as that or by a margin larger, with a name of its own. It goes along with the thing. */
export function areaOf(one: NodeSpec, name: string, margin = 0): Thing {
	const { x = 0, y = 0, width = 0, height = 0, anchorX = 0.5, anchorY = 0.5, scaleX = 1, scaleY = 1 } = one;
	const [wide, high] = [width * scaleX, height * scaleY];
	return new Thing(name)
		.at(x + (0.5 - anchorX) * wide, y + (0.5 - anchorY) * high)
		.size(Math.abs(wide) + 2 * margin, Math.abs(high) + 2 * margin)
		.with(CarriedThing, {
			owner: ref(one),
			place: { x: (0.5 - anchorX) * width, y: (0.5 - anchorY) * height },
			scale: 1 / Math.abs(scaleY),
		});
}

/** A node that only holds others. */
export function group(name: string, ...children: (NodeSpec | readonly NodeSpec[])[]): Thing {
	return new Thing(name).holding(...children);
}

/** A figure; its origin is between its feet. `plays` is the animation that it begins with. */
export function figure(name: string, data: SkeletonData, plays = ""): Thing {
	return new Thing(name).with(Skeleton, plays ? { data, animation: plays, loop: true } : { data });
}

/** The same things from the farthest to the nearest: whoever stands lower in the picture comes before the others. */
export const nearestLast = (things: readonly Thing[]): Thing[] =>
	[...things].sort((a, b) => (b.y ?? 0) - (a.y ?? 0));
