import {
	Component,
	engine,
	Label,
	type Node,
	type Point,
	type Rect,
	Skeleton,
	Sprite,
} from "../../../engine";
import { SpeechBubble } from "./SpeechBubble";
import { Triggers } from "./Triggers";

/** What the panel leaves free of the screen, from its middle. */
const FREE = { aside: 367, top: 545, bottom: -515 } as const;
/** The scene comes no nearer than that. */
const NEAREST = 1.25;
/** Room beside a figure for its arms, and over its head for what it says. */
const [ARMS, WORDS] = [45, 172];
/** What is wider covers the scene, and isn't looked at. */
const WIDE = 760;
/** Seconds between two looks at who is there. */
const LOOK = 0.25;
/** How quickly the scene comes near. */
const PACE = 2.4;

/**
 * Brings a scene near that has more room than it needs, since its tray is gone: as near as all figures still fit into the
 * screen, with their bubbles and with whatever appears from now on. The floor goes down with them.
 */
export class CloseUp extends Component {
	/** What was there before: of that only figures and words count. */
	private readonly known = new Set<Node>();
	private untilLook = 0;
	private goal = { x: 0, y: 0, scale: 1 };
	private last = { x: 0, y: 0, scale: 1 };

	onLoad(): void {
		for (const one of this.node.descendants()) if (one.inPlay) this.known.add(one);
	}

	update(seconds: number): void {
		const { node, last } = this;
		// A scene that moves its map itself knows better.
		if (node.x !== last.x || node.y !== last.y || node.scaleX !== last.scale) {
			this.enabled = false;
			return;
		}
		this.untilLook -= seconds;
		if (this.untilLook <= 0) {
			this.untilLook = LOOK;
			this.goal = this.framing();
		}
		const share = 1 - Math.exp(-PACE * seconds);
		const nearer = (from: number, to: number) => from + (to - from) * share;
		node.setPosition(nearer(last.x, this.goal.x), nearer(last.y, this.goal.y));
		node.scaleX = node.scaleY = nearer(last.scale, this.goal.scale);
		this.last = { x: node.x, y: node.y, scale: node.scaleX };
	}

	private framing(): { x: number; y: number; scale: number } {
		const shown = this.node.descendants().filter((one) => one.inPlay);
		// A board or a row of cards has nobody to come near to.
		if (!shown.some(lives)) return this.goal;
		const boxes = shown.flatMap((one) => this.wanted(one));
		if (!boxes.length) return this.goal;
		const left = Math.min(...boxes.map(({ x }) => x));
		const right = Math.max(...boxes.map(({ x, width }) => x + width));
		const bottom = Math.min(...boxes.map(({ y }) => y));
		const top = Math.max(...boxes.map(({ y, height }) => y + height));
		const fits = Math.min((2 * FREE.aside) / (right - left), (FREE.top - FREE.bottom) / (top - bottom));
		const scale = Math.max(1, Math.min(NEAREST, fits));
		const middle = { x: (left + right) / 2, y: (bottom + top) / 2 };
		return {
			...this.within({ x: -middle.x * scale, y: (FREE.top + FREE.bottom) / 2 - middle.y * scale }, scale),
			scale,
		};
	}

	/** The scene leaves no gap at any edge. */
	private within({ x, y }: Point, scale: number): Point {
		const { width, height } = this.node;
		const [roomX, roomY] = [
			(width * scale - engine.view.width) / 2,
			(height * scale - engine.view.height) / 2,
		];
		const limited = (at: number, room: number) =>
			Math.max(-Math.max(0, room), Math.min(Math.max(0, room), at));
		return { x: limited(x, roomX), y: limited(y, roomY) };
	}

	/** What of a thing must be seen, in the scene's own measure. */
	private wanted(one: Node): Rect[] {
		if (!one.width || one.get(SpeechBubble) || one.parent?.get(SpeechBubble)) return [];
		// Words must be read to their end.
		if (!lives(one) && this.known.has(one) && !one.get(Label)?.text) return [];
		// Words are read on their plate.
		const plate = one.get(Label) && one.parent?.get(Sprite) && one.parent !== this.node ? one.parent : one;
		const box = plate.ownWorldBox();
		const from = this.node.toLocal(box);
		const to = this.node.toLocal({ x: box.x + box.width, y: box.y + box.height });
		const [width, height] = [to.x - from.x, to.y - from.y];
		// Who stands off the screen isn't in the picture yet, or no more.
		const isOff = Math.abs(from.x + width / 2) > FREE.aside || Math.abs(from.y + height / 2) > FREE.top;
		if (isOff || width > WIDE) return [];
		return lives(one)
			? [{ x: from.x - ARMS, y: from.y, width: width + 2 * ARMS, height: height + WORDS }]
			: [{ x: from.x, y: from.y, width, height }];
	}
}

/** Doors and lamps move like figures, but have no head, throw no shadow and refuse nothing. */
function lives(one: Node): boolean {
	const slots = one.get(Skeleton)?.data?.slots;
	if (!slots) return false;
	return (
		slots.some(({ name, picture }) => name === "head" || (name === "shadow" && picture)) ||
		!!one.get(Triggers)
	);
}
