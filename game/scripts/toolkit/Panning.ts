import {
	Component,
	distance,
	engine,
	type Node,
	type Point,
	type Running,
	type TouchEvent,
	topmost,
	tween,
} from "../../../engine";
import { Cover } from "./Cover";
import { mayMove } from "./mayMove";
import { isBackdrop, seenAt } from "./stir";
import { SLIP } from "./touchLike";

/** How near to a sign a tap must be. */
const NEAR = 60;
/** The share of a thing that the edge must hide before it counts as cut off. */
const CUT = 0.5;
/** Where the map moves for each sign: for the left one to the right, and so on. */
const WAYS = [
	[1, 0],
	[-1, 0],
	[0, -1],
	[0, 1],
] as const;
/** A map that could be moved by so little stands still. */
const ROUNDED = 1;

/** On a map that is larger than the screen: the finger moves it while it holds nothing. */
export class Panning extends Component {
	/** How far the map can be moved from its middle, to either side. */
	roomX = 0;
	roomY = 0;
	/** What of the map lies in the middle of the screen at first. */
	beginX = 0;
	beginY = 0;
	/** What stays where it is on the screen: a tray. */
	still: Node[] = [];
	/** Signs at the edges of the screen, which tell that there is more, and lead there: left, right, up, down. */
	signs: Node[] = [];

	/** The finger holds nothing. */
	private pans = false;
	/** It has moved the map since it came down. */
	hasMoved = false;
	/** It has come down on something at the edge, which it wants to see. */
	private bringsIn = false;
	private held: Node | null = null;
	private finger: Point | null = null;
	/** Where it came down. */
	private pressed: Point = { x: 0, y: 0 };
	/** Where the map lay then. */
	private beginning = 0;
	private gliding: Running | null = null;

	override onLoad(): void {
		this.node.on("touchstart", this.press, this);
		this.node.on("touchmove", this.move, this);
		this.node.on("touchend", this.lift, this);
		this.node.on("touchcancel", this.stop, this);
		engine.scene.on("resize", this.settle, this);
		this.place({ x: -this.beginX, y: -this.beginY });
	}

	override onDestroy(): void {
		engine.scene.off("resize", undefined, this);
	}

	/**
	 * Something of the map, or of what lies beside it, is held: it stays under the finger while the map moves. What the edge
	 * of the screen cuts off can't be held: a touch on it moves the map.
	 */
	hold(node: Node): boolean {
		this.pans = this.isCutOff(node);
		this.bringsIn = this.pans;
		if (!this.pans) this.held = node;
		return !this.pans;
	}

	/** The finger came down on something that leaves it free to move the map. */
	letThrough(): void {
		this.pans = true;
	}

	/** The edge of the screen hides so much of a thing, which would be seen if the map were moved. */
	isCutOff(node: Node, share = CUT): boolean {
		if (this.still.some((one) => one.holdsNode(node))) return false;
		const { view } = engine;
		const box = node.worldBox();
		const [hiddenX, hiddenY] = [box.width * share, box.height * share];
		const hidden = [
			view.x - box.x > hiddenX,
			box.x + box.width - view.x - view.width > hiddenX,
			box.y + box.height - view.y - view.height > hiddenY,
			view.y - box.y > hiddenY,
		];
		const more = this.more();
		return hidden.some((is, i) => is && more[i]);
	}

	/** The touch is over, or something else has taken it. */
	stop(): void {
		this.pans = false;
		this.bringsIn = false;
		this.held = null;
		this.finger = null;
	}

	/** The map on which a thing lies. */
	static of(node: Node): Panning | null {
		for (let up: Node | null = node; up; up = up.parent) {
			const map = up.get(Panning);
			if (map) return map;
		}
		return null;
	}

	/** Moves the map until a thing of it lies in the middle of the screen, or as near as it can. */
	lookAt(thing: Node, seconds: number): void {
		const { x, y } = this.node.toLocal(thing.toWorld({ x: 0, y: (0.5 - thing.anchorY) * thing.height }));
		this.glide({ x: -x * this.node.scaleX, y: -y * this.node.scaleY }, seconds);
	}

	/** Shows a thing for a moment, and goes back to where the map lay, unless the player moves it by then. */
	glanceAt(thing: Node, seconds: number, stays: number): void {
		const { x: side } = this.node;
		this.lookAt(thing, seconds);
		const glance = this.gliding;
		tween(this.node)
			.wait(seconds + stays)
			.call(() => {
				if (this.gliding === glance && !this.finger) this.glide({ x: side, y: this.node.y }, seconds);
			})
			.start();
	}

	private glide(to: Point, seconds: number): void {
		const { x, y } = this.node;
		const goal = this.within(to);
		this.gliding?.stop();
		this.gliding = tween(this.node)
			.each(seconds, (t) => this.place({ x: x + (goal.x - x) * t, y: y + (goal.y - y) * t }), "quadOut")
			.start();
	}

	private press(event: TouchEvent): void {
		this.finger = event.location;
		this.pressed = event.location;
		this.beginning = this.node.x;
		this.hasMoved = false;
		// What has listeners of its own keeps its touches.
		const touched = topmost(engine.scene, event.location);
		const isFree = this.pans || (!this.held && (touched === this.node || !!touched?.get(Cover)));
		// A scene that plays is seen where it shows itself.
		this.pans = isFree && mayMove(event);
	}

	private lift(event: TouchEvent): void {
		const { pressed, pans } = this;
		this.stop();
		if (pans && distance(pressed, event.location) < SLIP) this.follow(pressed);
	}

	/** Which sign a finger means, or -1. */
	signAt(finger: Point): number {
		return this.signs.findIndex((one) => one.active && distance(one.toWorld(), finger) < NEAR);
	}

	/** A sign that is tapped shows what it stands for. */
	private follow(finger: Point): void {
		const sign = this.signAt(finger);
		if (sign < 0) return;
		const [x, y] = WAYS[sign];
		const { width, height } = engine.view;
		this.glide({ x: this.node.x + (x * width) / 2, y: this.node.y + (y * height) / 2 }, 0.4);
	}

	private move(event: TouchEvent): void {
		this.finger = event.location;
		if (!this.pans) return;
		if (!this.hasMoved && this.goesElsewhere(event.location)) {
			this.pans = false;
			this.place({ x: this.beginning, y: this.node.y });
			return;
		}
		this.hasMoved ||= distance(this.pressed, event.location) >= SLIP;
		this.gliding?.stop();
		this.gliding = null;
		this.place({ x: this.node.x + event.delta.x, y: this.node.y + event.delta.y });
	}

	/**
	 * Where the map goes only sideways, a pull up or down means the thing beneath the finger: the map stays. A wall or a floor is
	 * never meant.
	 */
	private goesElsewhere({ x, y }: Point): boolean {
		const up = Math.abs(y - this.pressed.y);
		if (this.bringsIn || this.room().y || up < SLIP || up <= Math.abs(x - this.pressed.x)) return false;
		const there = seenAt(this.node, this.pressed);
		return !!there && !isBackdrop(there);
	}

	/** Puts the map where it leaves no gap; what is held, and what stays, keeps its place on the screen. */
	private place(to: Point): void {
		const { node, held, still } = this;
		const { x, y } = this.within(to);
		const stays = [...still, ...(held && !still.some((one) => one.holdsNode(held)) ? [held] : [])];
		const places = stays.map((one) => one.toWorld());
		node.setPosition(x, y);
		for (const [i, one] of stays.entries()) if (one.parent) one.position = one.parent.toLocal(places[i]);
		const more = this.more();
		for (const [i, sign] of this.signs.entries()) sign.active = more[i];
	}

	/** Whether there is more to see to the left, to the right, above and below. */
	private more(): boolean[] {
		const { x, y } = this.node;
		const room = this.room();
		return [room.x - x, room.x + x, room.y + y, room.y - y].map((left) => left > ROUNDED);
	}

	private settle(): void {
		this.place(this.node.position);
	}

	/** A wider screen shows more of the map, and has less to move. */
	private room(): Point {
		const { node, roomX, roomY } = this;
		// A map that has come near has farther to go by as much as it has grown.
		const least = (room: number, map: number, screen: number, scale: number) =>
			Math.max(0, Math.min(room + (map * (scale - 1)) / 2, (map * scale - screen) / 2));
		return {
			x: least(roomX, node.width, engine.view.width, node.scaleX),
			y: roomY && least(roomY, node.height, engine.view.height, node.scaleY),
		};
	}

	private within({ x, y }: Point): Point {
		const room = this.room();
		return {
			x: Math.max(-room.x, Math.min(room.x, x)),
			// The view of a level that is won may have come down where nothing else moves it.
			y: room.y ? Math.max(-room.y, Math.min(room.y, y)) : this.node.y,
		};
	}
}
