import {
	between,
	Component,
	type Node,
	type Picture,
	type Point,
	Skeleton,
	Sprite,
	WHITE,
} from "../../../engine";
import { CarriedThing } from "./CarriedThing";
import { newGlow } from "./glow";
import { SpeechBubble } from "./SpeechBubble";
import { isAlive } from "./whatMatters";

/** What a thing that shines lights up. */
export interface Shine {
	/** How it is seen on what lies behind; nothing if that shows it already. */
	readonly glow?: Picture;
	/** How strongly that is, if not wholly: 0 to 1. */
	readonly strength?: number;
	/** How far its light goes. */
	readonly reach: number;
	/** Where it shines, as a share of its height from below. */
	readonly from?: number;
}

/** The light of a place, as colours that multiply those of what is in it: white leaves them as they are. */
export interface Air {
	/** Far from every lamp. */
	readonly far: number;
	/** In the light of a lamp. */
	readonly near: number;
	/** How much of that falls on people and animals, since faces stay clear: 0 to 1. */
	readonly living: number;
	/** On the feet of figures, over that. */
	readonly low: number;
	/** By day only their feet are dimmer: no lamp is seen to shine. */
	readonly sunny?: boolean;
	/** The lamps that belong to the place itself, from its middle, y upwards. */
	readonly lamps?: readonly (Point & Shine)[];
}

/** Seconds between two looks at who stands in which light. */
const LOOK = 0.2;
/** Things are lit from farther away than the glow round a lamp can be seen. */
const FARTHER = 1.5;
/** Colours change in steps, so that a figure which only breathes isn't drawn anew. */
const STEPS = 24;
/** From so much on, of 255, the lights are out under a veil. */
const VEILED = 60;
/** What a view that comes down shows above a place, which is drawn in its light already. */
export const MORE = "more of the place";
/** What a tray or a panel lies on. */
export const TRAY_GROUND = "ground of a tray";
/** What belongs to the player, or lies over the scene. */
const OVER = new Set(["tray", "view", TRAY_GROUND]);
/** A place that is as wide as the screen is where all that follows stands; a smaller one hangs there as a picture. */
const WIDE = 700;
/** Within a group it must be as high, too: a storey of a house covers nothing but the wall behind it. */
const HIGH = 1200;

interface Spot {
	readonly at: Point;
	readonly shine: Shine;
}

/** What takes light, and where it is. */
interface Lit {
	readonly node: Node;
	readonly at: Point;
	readonly air: Air | null;
	readonly lives: boolean;
}

/**
 * Lets the light of a place fall on all that is in it, wherever that goes and whatever comes later: it is cool far from
 * the lamps, and warm beside them. What shines itself stays as it is, and so does what belongs to the player.
 */
export class SceneLight extends Component {
	/** The light of a place, by its picture: null for plain daylight; nothing for what is no place. */
	airOf: ((picture: Picture) => Air | null | undefined) | null = null;
	/** The place, where what is lit stands in a group and not on its map. */
	place: Picture | null = null;

	/** What a scene is covered with in which the lights are out: nothing shines then. */
	veil: Picture | null = null;

	private shining: Spot[] = [];
	private lit: Lit[] = [];
	/** The light of the last place that covers the whole scene. */
	private whole: Air | null = null;
	private wasDark = false;
	/** Whether any place of the scene, seen or not yet, has a light of its own. */
	private mayBeDark = false;

	override onLoad(): void {
		this.look();
		if (this.mayBeDark) this.every(LOOK, () => this.look());
	}

	private look(): void {
		const map = this.node.parent;
		if (!map) return;
		const before = this.lit;
		this.lit = [];
		const air = this.airOf?.(this.place ?? pictureOf(map) ?? NOTHING) ?? null;
		this.mayBeDark ||= isDim(air);
		this.beginAt(air);
		this.walk(map, ORIGIN, air, true, 1, true);
		const isOut = map.children.some(
			(one) =>
				one.active &&
				one.opacity > VEILED &&
				one.color !== WHITE &&
				!!this.veil &&
				pictureOf(one) === this.veil,
		);
		if (isOut) this.shining = [];
		const isDark = this.lit.some(({ air }) => air);
		// By day there is nothing to do.
		if (isDark || this.wasDark) {
			// What has been held over the scene is back among what belongs to the player.
			const all = new Set(this.lit.map(({ node }) => node));
			for (const { node } of before) if (!all.has(node)) node.shownColor = WHITE;
			for (const one of this.lit) this.light(one);
		}
		this.wasDark = isDark;
		this.showGlows();
	}

	/** A place covers all that was there before it, with what shone there. */
	private beginAt(air: Air | null): void {
		this.whole = air;
		this.shining = (air?.lamps ?? []).map((lamp) => ({ at: lamp, shine: lamp }));
	}

	/** Finds all that a node holds, with the light there, and what shines of it. */
	private walk(
		node: Node,
		at: Point,
		outer: Air | null,
		isShown: boolean,
		size: number,
		isMap = false,
	): void {
		let air = outer;
		for (const child of node.children) {
			if (isOver(child)) continue;
			const picture = pictureOf(child);
			const its = picture ? this.airOf?.(picture) : undefined;
			const shine = picture?.is?.shines;
			this.mayBeDark ||= isDim(its);
			const seen = isShown && isSeen(child);
			const place = placeOf(child, node, at, isMap);
			if (its !== undefined && isSeen(child)) {
				const isWhole = isWide(child, size) && (isMap || isHigh(child, size));
				if (isWhole && seen) this.beginAt(its);
				if (isWhole || !isMap) air = its;
			}
			const high = child.height * Math.abs(child.scaleY);
			const heightAt = (share: number) => ({ x: place.x, y: place.y + (share - child.anchorY) * high });
			if (shine && isDim(air) && seen) this.shining.push({ at: heightAt(shine.from ?? 0.5), shine });
			if (isDim(air) && seen) this.addHeld(child, place, size);
			// What is switched on shines from now on.
			const takesLight = its === undefined && shine === undefined;
			this.lit.push({
				node: child,
				at: heightAt(0.5),
				air: takesLight ? air : null,
				lives: isAlive(child) || !!child.get(CarriedThing)?.isLimb,
			});
			const { whole } = this;
			this.walk(child, place, air, seen, size * Math.abs(child.scaleX));
			// Figures that come with a place, in a group, have the light there.
			if (this.whole !== whole) air = this.whole;
		}
	}

	/** A lantern also shines in a hand. */
	private addHeld(node: Node, { x, y }: Point, size: number): void {
		if (!isAlive(node)) return;
		for (const part of node.get(Skeleton)?.posed() ?? []) {
			const shine = part.picture.is?.shines;
			const at = { x: x + part.x * node.scaleX * size, y: y + part.y * node.scaleY * size };
			if (shine) this.shining.push({ at, shine });
		}
	}

	private light({ node, at, air, lives }: Lit): void {
		const figure = node.get(Skeleton);
		if (figure && lives) figure.shade = air?.low ?? WHITE;
		node.shownColor = air ? this.colorAt(at, air, lives ? air.living : 1) : WHITE;
	}

	/** The light at a point of the map, or so much of it. */
	private colorAt({ x, y }: Point, { far, near }: Air, share: number): number {
		let lit = 0;
		for (const { at, shine } of this.shining)
			lit += Math.max(0, 1 - Math.hypot(x - at.x, y - at.y) / (shine.reach * FARTHER));
		return between(WHITE, between(far, near, Math.round(Math.min(1, lit * 1.3) * STEPS) / STEPS), share);
	}

	private showGlows(): void {
		const { node } = this;
		const seen = this.shining.filter(({ shine }) => shine.glow);
		for (let i = node.children.length; i < seen.length; i++) {
			node.addChild(newGlow());
		}
		for (const [i, spot] of node.children.entries()) {
			const { at, shine } = seen[i] ?? {};
			const picture = spot.get(Sprite);
			if (spot.active !== !!shine) spot.active = !!shine;
			if (!at || !shine?.glow || !picture) continue;
			if (picture.picture !== shine.glow) picture.picture = shine.glow;
			spot.position = at;
			spot.opacity = 255 * (shine.strength ?? 1);
			spot.scale = (shine.reach * 2) / shine.glow.width;
		}
	}
}

/** Whether lamps make a difference there. */
const isDim = (air: Air | null | undefined): boolean => !!air && !air.sunny;

const ORIGIN: Point = { x: 0, y: 0 };
const NOTHING: Picture = { name: "", width: 0, height: 0 };

/** The only picture of a thing. */
const pictureOf = (node: Node): Picture | null | undefined => {
	const sprite = node.get(Sprite);
	if (sprite) return sprite.enabled ? sprite.picture : null;
	return isAlive(node) ? null : node.get(Skeleton)?.posed()[0]?.picture;
};

const isOver = (node: Node): boolean =>
	node.name === MORE ||
	!!node.get(SceneLight) ||
	!!node.get(SpeechBubble) ||
	node.children.some(({ name }) => OVER.has(name));

const isWide = ({ width, scaleX }: Node, size: number): boolean => width * Math.abs(scaleX) * size >= WIDE;
const isHigh = ({ height, scaleY }: Node, size: number): boolean => height * Math.abs(scaleY) * size >= HIGH;

/** What fades in is there by half. */
const isSeen = ({ active, opacity }: Node): boolean => active && opacity > 127;

/** Where a child is on the map. What a figure holds or wears is where the figure is. */
function placeOf(child: Node, parent: Node, at: Point, isMap: boolean): Point {
	if (isMap) return child;
	if (parent.get(Skeleton)) return at;
	return { x: at.x + child.x * parent.scaleX, y: at.y + child.y * parent.scaleY };
}
