import {
	Component,
	distance,
	engine,
	Label,
	Mask,
	Node,
	type Picture,
	type Point,
	type Rect,
	Sprite,
} from "../../../engine";
import { freeScreen, PANEL } from "./freeScreen";
import { isShadow } from "./GroundShadows";
import { isGlow } from "./glow";
import { Panning } from "./Panning";
import { MORE } from "./SceneLight";
import { SpeechBubble } from "./SpeechBubble";
import { around, joined, middleOf, type Span } from "./spans";
import { Triggers } from "./Triggers";
import { cornersOf, isAlive, isSeen, leadsOf, lookOf } from "./whatMatters";

/** Between what must be seen and the edge of what can be seen. */
const AIR = 18;
/** So much of the ground may be seen below what stands there: a third of the room that is left. The rest lies above. */
const GROUND = 130;
/** The scene comes no nearer than the one; for less than the other it stays where it is. */
const [NEAREST, WORTH] = [1.5, 1.08];
/**
 * For what has just changed, and what can be read, it stays a little farther away, and those who matter stand aside a little;
 * less for whatever else stands beside them.
 */
const [CHANGED, BESIDE] = [
	{ share: 0.75, aside: 200 },
	{ share: 0.93, aside: 110 },
];
/** It doesn't do so at all for what may be cut off. */
const FREELY = { share: 0.999, aside: BESIDE.aside } as const;
/** It stays where it is while it would lie no farther aside than that. */
const OFF = 110;
/** A scene that would only go down, so that less of its bare floor is seen, or aside, stays for less than that. */
const FAR = { aside: 12, down: 40 } as const;
/** It may also step back a little, so that no figure at the edges is cut off: places are wider than the screen. */
const FARTHEST = 0.85;
/** Room over a head for what is said. */
const WORDS = 120;
/** What is wider covers the scene, and isn't looked at. */
const WIDE = 760;
/** What is larger is seen to go on where it is cut off: a bed, a counter, a branch. */
const FURNITURE = 240;
/** A figure so far off the screen is still seen on a map that can be moved. */
const MOVED = 60;
/** So far from the middle of the screen an arm may reach, and still comes back into sight; farther on a large map. */
const [ARM, FAR_ARM] = [432, 520];
/**
 * Seconds between two looks at what is there, and how many of them count: until it comes, a cheer has raised all arms; from
 * then on more, since a rocking picture is unpleasant.
 */
const [LOOK, FEW, MANY] = [0.25, 6, 16];
/** A figure that has gone farther than that stands elsewhere. */
const STEP = 40;
/** Seconds until the tray is gone. */
const FIRST = 0.5;
/** How quickly the scene comes near, and how quickly it makes room for a figure that comes late. */
const [PACE, HASTE] = [2.4, 6];

/** So far a place goes on above its picture, for a view that comes down. */
export const ABOVE = 300;
/** So much of that lies over the picture itself: no seam is seen. */
export const SHARED = 4;
/** Less than this is only rounded. */
const SAME = 0.01;
/** So much of the upper edge is turned over and stretched for it, where nothing else is known. */
const EDGE = 8;
/** So much of the lower edge the panel's drawer hides. */
const UNDER = 90;

const HOME = { x: 0, y: 0, scale: 1 } as const;

/** Something in the scene, and where it stood at that look. */
interface Seen {
	readonly one: Node;
	readonly at: Point;
	readonly whole: Span;
	/** What of it has to be seen, if the last picture is about it. */
	readonly core: Span | null;
	/** It has changed, or can be read. */
	readonly isNotable: boolean;
}

/**
 * Brings a scene near that has more room than it needs, since its tray is gone. Those whom its last picture is about fill the
 * width, with all that they hold and wear, and with whatever comes from now on; what only stands beside them may be cut off.
 */
export class CloseUp extends Component {
	/** What was there to be seen at the last looks. */
	private looks: (readonly Seen[])[] = [];
	/** What stood there already when the level was decided, where, and how it looked. */
	private old = new Map<Node, { readonly look: ReturnType<typeof lookOf>; readonly at: Point }>();
	private untilLook = FIRST;
	private goal: Point & { scale: number } = HOME;
	private last: Point & { scale: number } = HOME;
	/** Where the scene lay when the level was won: the finger moves a large one. */
	private from: Point = HOME;

	/** Draws what is seen above the place; without that, walls and ceilings go on as they are there. */
	above: ((place: Picture) => Picture | null) | null = null;

	/** So many people are there that the last picture is about the one who speaks. */
	isCrowd = false;

	/** What keeps to an edge of the screen, and stays there: the lines of a song. */
	still: Node[] = [];

	private hasRoom = () => true;
	private isOver = () => true;
	private under = UNDER;
	private over: number = PANEL.top;

	/** Waits until the level is decided. */
	override onLoad(): void {
		this.enabled = false;
	}

	/**
	 * The level is decided: from now on the scene comes near whenever it has room, until the player may go on after all. A level
	 * that fills the screen has no drawer at its lower edge, and one that ends as a film loses its title.
	 */
	begin(hasRoom: () => boolean, isOver: () => boolean, hasDrawer: boolean, hasTitle = true): void {
		if (this.enabled) return;
		this.enabled = true;
		this.hasRoom = hasRoom;
		this.isOver = isOver;
		this.under = hasDrawer ? UNDER : 0;
		this.over = hasTitle ? PANEL.top : 0;
		this.from = this.node.position;
		const there = this.node.descendants().filter((one) => one.inPlay && isSeen(one));
		this.old = new Map(there.map((one) => [one, { look: lookOf(one), at: this.placeOf(one) }]));
		this.goOnAbove(this.place);
	}

	private end(): void {
		this.enabled = false;
		this.show(this.from, 1);
		this.looks = [];
		this.untilLook = FIRST;
		this.goal = this.last = HOME;
	}

	override update(seconds: number): void {
		const { last } = this;
		if (!this.isOver()) {
			this.end();
			return;
		}
		if (!this.isLeftAlone()) return;
		this.untilLook -= seconds;
		if (this.untilLook <= 0) {
			this.untilLook = LOOK;
			this.look();
		}
		const share = 1 - Math.exp(-(this.goal.scale < last.scale ? HASTE : PACE) * seconds);
		const nearer = (from: number, to: number) => from + (to - from) * share;
		this.last = {
			x: nearer(last.x, this.goal.x),
			y: nearer(last.y, this.goal.y),
			scale: nearer(last.scale, this.goal.scale),
		};
		this.show(this.position, this.last.scale);
	}

	/** Puts the scene there, under what stays where it is. */
	private show(position: Point, scale: number): void {
		const { node, still } = this;
		const [places, grown] = [still.map((one) => one.toWorld()), node.scaleX / scale];
		node.position = position;
		node.scale = scale;
		for (const [i, one] of still.entries()) {
			if (!one.parent) continue;
			one.position = one.parent.toLocal(places[i]);
			one.scaleX *= grown;
			one.scaleY *= grown;
		}
	}

	/** What shows the place: the map itself, or what lies at its bottom. */
	private get place(): Node {
		return this.node.get(Sprite) ? this.node : (this.node.child("place") ?? this.node);
	}

	/** Where the map lies now. */
	private get position(): Point {
		const { from, last } = this;
		return { x: from.x * last.scale + last.x, y: from.y * last.scale + last.y };
	}

	/** A scene that moves its map itself knows better; a large one looks at something else, and comes near there. */
	private isLeftAlone(): boolean {
		const { node, last, position } = this;
		if (distance(node, position) < SAME && node.scaleX === last.scale) return true;
		if (node.get(Panning)) {
			const { x, y, scaleX: scale } = node;
			this.from = { x: x / scale, y: y / scale };
			this.last = this.goal = scale === 1 ? HOME : { x: 0, y: 0, scale };
			this.looks = [];
		} else this.enabled = false;
		return false;
	}

	/** Another place, or its wall, may cover this one. */
	private reachesUp(one: Node): boolean {
		const { width, height } = this.place;
		const { x, y } = this.node.toLocal(one.toWorld({ x: 0, y: one.height / 2 }));
		// One that is wider may have been moved along.
		const covers = Math.abs(x) < (one.width - width) / 2 + AIR;
		return one.name !== MORE && one.width >= width && covers && Math.abs(y - height / 2) < AIR;
	}

	/** Shows what is above a place. */
	private goOnAbove(shown: Node): void {
		const place = shown.get(Sprite)?.picture;
		if (!place || shown.child(MORE)) return;
		const more = new Node(MORE);
		const picture = this.above?.(place);
		const edge = { name: MORE, width: place.width, height: EDGE, cut: { from: place, x: 0, y: 0 } };
		more.add(Sprite).picture = picture ?? edge;
		more.scaleY = picture ? 1 : -ABOVE / EDGE;
		more.y = (shown.height + ABOVE) / 2 - SHARED;
		shown.insertChild(more, 0);
	}

	private look(): void {
		if (!this.hasRoom()) return;
		const stays = (node: Node) => this.still.some((one) => one === node || one.holdsNode(node));
		const drawn = this.node.descendants().filter((one) => one.inPlay && !stays(one));
		for (const one of drawn) if (this.reachesUp(one)) this.goOnAbove(one);
		// Another place covers all that is drawn before it: figures under it don't matter.
		const shown = drawn.slice(1 + drawn.findLastIndex((one) => isSeen(one) && isPlace(one)));
		// On a board or a row of cards there is no figure to come near to.
		if (!this.looks.length && !shown.some((one) => isAlive(one) || one.get(Triggers))) return;
		const leads = leadsOf(shown, this.isCrowd);
		const look = shown.flatMap((one) => this.seen(one, !leads.size || leads.has(one)) ?? []);
		if (!look.length) return;
		this.looks.push(look);
		if (this.looks.length < FEW) return;
		this.looks = this.looks.slice(this.goal.scale > 1 ? -MANY : -FEW);
		// A figure that has gone elsewhere since is seen where it is now.
		const seen = together(this.looks.flat().filter(({ one, at }) => one.inPlay && distance(one, at) < STEP));
		if (!seen.length) return;
		const cores = seen.flatMap(({ core }) => core ?? []);
		const leading = joined(...(cores.length ? cores : seen.map(({ whole }) => whole)));
		const withNews = this.widened(
			leading,
			seen.filter(({ isNotable }) => isNotable),
			CHANGED,
		);
		const isPart = ({ one, isNotable }: Seen) => !isNotable && isFurniture(one);
		const withOthers = this.widened(
			withNews,
			seen.filter((one) => !isPart(one)),
			BESIDE,
		);
		// Furniture may be cut off at the sides and below, and keeps nothing away.
		const { left, right, bottom } = withOthers;
		const furniture = seen
			.filter(isPart)
			.map((one) => ({ ...one, whole: { ...one.whole, left, right, bottom } }));
		const all = this.widened(withOthers, furniture, FREELY);
		const better = this.framing(all);
		// Once it has moved, it stays as long as it shows everything, also what has changed since, and little else.
		const isGood =
			this.goal !== HOME &&
			this.shows(withNews) &&
			better.scale < this.goal.scale * WORTH &&
			Math.abs(better.x - this.goal.x) < OFF &&
			better.y > this.goal.y - FAR.down;
		if (!isGood) this.goal = better;
	}

	/** A box of the world, where the scene lies. */
	private spanOf({ x, y, width, height }: Rect): Span {
		const { parent } = this.node;
		const [low, high] = [
			{ x, y },
			{ x: x + width, y: y + height },
		].map((at) => parent?.toLocal(at) ?? at);
		return { left: low.x, right: high.x, bottom: low.y, top: high.y };
	}

	/** Where everything is seen. */
	private get free(): Span {
		const free = this.spanOf(freeScreen(AIR));
		const middle = (free.bottom + free.top) / 2;
		const edges = this.still
			.flatMap((one) => [one, ...one.children])
			.filter((one) => one.inPlay && isSeen(one))
			.map((one) => this.spanOf(one.ownWorldBox()).bottom - AIR);
		return { ...free, top: Math.min(free.top, ...edges.filter((edge) => edge > middle)) };
	}

	private shows({ left, right, bottom, top }: Span): boolean {
		const { free } = this;
		const { x, y, scale } = this.goal;
		return (
			left * scale + x >= free.left - 1 &&
			right * scale + x <= free.right + 1 &&
			bottom * scale + y >= free.bottom - 1 &&
			top * scale + y <= free.top + 1
		);
	}

	/** How near a part of the scene can come. */
	private nearness({ left, right, bottom, top }: Span): number {
		const { free } = this;
		return Math.min((free.right - free.left) / (right - left), (free.top - free.bottom) / (top - bottom));
	}

	/** The same part with what stands beside it, as far as that comes nearly as near, and lies nearly in the middle. */
	private widened(part: Span, beside: readonly Seen[], { share, aside }: typeof BESIDE): Span {
		const least = share * Math.min(NEAREST, this.nearness(part));
		const { free } = this;
		const width = (one: Span) => one.right - one.left;
		const isFine = (all: Span) =>
			width(all) * least <= width(free) &&
			(all.top - all.bottom) * least <= free.top - free.bottom &&
			Math.abs(middleOf(all) - middleOf(part)) * least < aside;
		return beside
			.map(({ whole }) => joined(part, whole))
			.sort((a, b) => width(a) - width(b))
			.reduce((all, one) => {
				const more = joined(all, one);
				return isFine(more) ? more : all;
			}, part);
	}

	/** Where the scene lies to show that. */
	private framing({ left, right, bottom, top }: Span): typeof this.goal {
		const { free } = this;
		const fits = this.nearness({ left, right, bottom, top });
		// What is near already stays as near as it can.
		const isWorthIt = fits >= (this.goal.scale > 1 ? 1 : WORTH);
		const scale = isWorthIt ? Math.min(NEAREST, fits) : Math.max(this.farthest, Math.min(1, fits));
		const y =
			free.bottom -
			bottom * scale +
			Math.max(0, Math.min(GROUND, (free.top - free.bottom - (top - bottom) * scale) / 3));
		if (scale !== 1) return { ...this.within({ x: (-(left + right) / 2) * scale, y }, scale), scale };
		// A figure at an edge is seen whole, if none at the other edge has to make room.
		const [least, most] = [free.left - left, free.right - right];
		const x = least > most ? (least + most) / 2 : Math.max(least, Math.min(most, 0));
		const moved = this.within({ x, y: Math.min(0, y) }, 1);
		const isSlight = Math.abs(moved.x) < FAR.aside && -moved.y < FAR.down;
		return isSlight ? HOME : { ...moved, scale };
	}

	/** How small the scene may become: its place still reaches up to the title. */
	private get farthest(): number {
		const { top } = this.spanOf(engine.view);
		return Math.min(1, Math.max(FARTHEST, (top - this.over) / (this.place.height / 2 + ABOVE - SHARED)));
	}

	/** The scene leaves no gap at any edge, nor under the title. */
	private within({ x, y }: Point, scale: number): Point {
		const { left, right, bottom, top } = this.spanOf(engine.view);
		const [wide, high] = [this.place.width / 2, this.place.height / 2];
		const { from } = this;
		const limited = (at: number, least: number, most: number) =>
			least > most ? 0 : Math.max(least, Math.min(most, at));
		return {
			x: limited(x, right - (from.x + wide) * scale, left - (from.x - wide) * scale),
			y: limited(
				y,
				top - this.over - (from.y + high + ABOVE - SHARED) * scale,
				bottom + this.under - (from.y - high) * scale,
			),
		};
	}

	/** What goes on behind a picture's frame isn't seen there anyway: the frame is what has to be. */
	private isFramed(one: Node): boolean {
		for (let up = one.parent; up && up !== this.node; up = up.parent) if (up.get(Mask)) return true;
		return false;
	}

	private placeOf(one: Node): Point {
		return this.node.toLocal(one.toWorld());
	}

	/** What is seen of something. */
	private seen(one: Node, isLead: boolean): Seen | null {
		// A bubble finds its place by itself.
		const isSpeech = one.get(SpeechBubble) || one.parent?.get(SpeechBubble);
		if (isSpeech || isShadow(one) || isGlow(one) || !isSeen(one) || this.isFramed(one)) return null;
		const whole = this.spanOnScreen(one, cornersOf(one, true));
		if (!whole) return null;
		const look = lookOf(one);
		const [old, isText] = [this.old.get(one), typeof look === "string"];
		const isNew = !old;
		const hasChanged = old?.look !== look;
		// Whatever drives up, falls or is pushed aside is what the last picture is about, too.
		const hasMoved = !!old && distance(old.at, this.placeOf(one)) > STEP;
		const matters = isLead || isNew || (isText && hasChanged);
		return {
			one,
			at: one.position,
			whole,
			core: matters ? this.spanOnScreen(one, cornersOf(one, false)) : null,
			isNotable: !isAlive(one) && (isText || hasChanged || hasMoved),
		};
	}

	/** Where something lies on the screen, as it was before the scene came near. */
	private spanOnScreen(one: Node, points: readonly Point[]): Span | null {
		const { left, right, bottom, top } = around(
			points.map((corner) => {
				const { x, y } = this.node.toLocal(corner);
				return { x: x + this.from.x, y: y + this.from.y };
			}),
		);
		const { free } = this;
		const [x, y] = [(left + right) / 2, (bottom + top) / 2];
		// A figure off the screen isn't in the picture yet, or no more. A scene that has stepped back shows more.
		const more = Math.min(1, this.last.scale);
		// On a large map a figure at the very edge has only been moved there.
		const edge = isAlive(one) && this.node.get(Panning) ? MOVED : 0;
		const isAside = x * more < free.left - edge || x * more > free.right + edge;
		const isOff = isAside || y * more < free.bottom || y * more > free.top;
		if (isOff || right - left > WIDE) return null;
		const aside = isAlive(one) ? (this.node.get(Panning) ? FAR_ARM : ARM) : free.right;
		return {
			left: Math.max(-aside, left),
			right: Math.min(aside, right),
			bottom: Math.max(free.bottom, bottom),
			// What the upper edge cuts off already may be cut off anywhere.
			top: isAlive(one)
				? Math.min(free.top, top + WORDS)
				: top > free.top
					? Math.max(free.bottom, bottom)
					: top,
		};
	}
}

/** What goes on above it is known: it is a room or a landscape, and no pane or frame before one. */
const isPlace = (one: Node): boolean => one.child(MORE)?.scaleY === 1;

/** What is as large as furniture, and has no part in the level, is a part of the place: it may be cut off like that. */
const isFurniture = (one: Node): boolean => {
	const { width, height } = one.ownWorldBox();
	return !one.name && !isAlive(one) && !one.getBeneath(Label) && Math.max(width, height) > FURNITURE;
};

/** What was seen at several looks, once for each thing, wherever it reached. */
function together(looks: readonly Seen[]): Seen[] {
	const all = new Map<Node, Seen>();
	for (const seen of looks) {
		const before = all.get(seen.one);
		const cores = [before?.core, seen.core].filter((core) => core != null);
		const whole = before ? joined(before.whole, seen.whole) : seen.whole;
		all.set(seen.one, { ...seen, whole, core: cores.length ? joined(...cores) : null });
	}
	return [...all.values()];
}
