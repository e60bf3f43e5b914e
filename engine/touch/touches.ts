import { engine } from "../core/engine";
import { distance, type Point } from "../core/geometry";
import type { Node } from "../core/node";
import { GestureView } from "./GestureView";
import { isTouchedAt, receiversOf, topmost, underMouse } from "./hit";
import { type Finger, TouchEvent } from "./TouchEvent";

/** A finger that has moved less than this is still: views take over gestures from here on. */
const SLIP = 16;

/** A finger that trembles within this distance of its start has not moved; a mouse is steadier. */
const TREMBLE = { finger: 8, mouse: 3 } as const;

type Kind = "down" | "move" | "up" | "cancel";

interface Input {
	readonly kind: Kind;
	readonly id: number;
	readonly point: Point | null;
	readonly mouse: boolean;
}

/** A finger on the screen, or a pressed mouse. */
class Contact implements Finger {
	/** Where it is for the listeners: its start, until it has really moved. */
	location: Point;
	private moved = false;

	constructor(
		readonly id: number,
		readonly start: Point,
		private readonly tremble: number,
	) {
		this.location = start;
	}

	/** Tells whether the movement counts. */
	move(point: Point): boolean {
		if (!this.moved && distance(point, this.start) <= this.tremble) return false;
		this.moved = true;
		if (point.x === this.location.x && point.y === this.location.y) return false;
		this.location = point;
		return true;
	}
}

/** The one touch that the scene hears at a time. Its receivers are settled when it starts. */
interface Touch {
	readonly contact: Contact;
	readonly first: Node | null;
	readonly receivers: readonly Node[];
	/** The view that may take the gesture over, and whether it has. */
	readonly view: GestureView | null;
	taken: boolean;
	last: Point;
}

/**
 * Brings touches from the device, or from a test, to the nodes of the scene. The scene itself hears of each one, whatever that
 * touches: "fingerdown" with the place and the finger's id, and "fingerup" with the place, or null if it was broken off.
 * "touched" comes at once, also while nothing else is heard.
 */
class Touches {
	private queue: Input[] = [];
	private readonly contacts = new Map<number, Contact>();
	private touch: Touch | null = null;
	private mouseOver: readonly Node[] = [];
	private mouseAt: Point = { x: 0, y: 0 };

	/** Where the finger is that the scene hears. */
	get finger(): Point | null {
		return this.touch?.contact.location ?? null;
	}

	/**
	 * A finger comes down at a place of world space, or the mouse is pressed. The scene hears it in the next frame; while
	 * the whole loop stands it is lost, or all would come at once afterwards.
	 */
	down(id: number, point: Point, mouse = false): void {
		engine.scene.emit("touched");
		if (engine.stands) return;
		this.queue.push({ kind: "down", id, point: { ...point }, mouse });
	}

	/** A finger or the mouse moves; the mouse also when it isn't pressed. */
	move(id: number, point: Point, mouse = false): void {
		const input: Input = { kind: "move", id, point: { ...point }, mouse };
		const last = this.queue.at(-1);
		if (last?.kind === "move" && last.id === id) this.queue[this.queue.length - 1] = input;
		else this.queue.push(input);
	}

	/** A finger is lifted. */
	up(id: number, point: Point, mouse = false): void {
		this.queue.push({ kind: "up", id, point: { ...point }, mouse });
	}

	/** The device has taken the finger away. */
	cancel(id: number): void {
		this.queue.push({ kind: "cancel", id, point: null, mouse: false });
	}

	/** The device has lost sight of all fingers, as when the page is hidden: none may keep the scene waiting. */
	cancelAll(): void {
		for (const id of new Set([...this.contacts.keys(), ...this.queue.map((input) => input.id)]))
			this.cancel(id);
	}

	/** Hands over what has arrived since the last frame. */
	dispatch(): void {
		const queue = this.queue;
		if (queue.length === 0) return;
		this.queue = [];
		for (const { kind, id, point, mouse } of queue) {
			if (mouse && point) this.watchMouse(point);
			if (kind === "down" && point) this.begin(id, point, mouse);
			else if (kind === "move" && point) this.drag(id, point);
			else this.end(id, kind === "up" ? point : null);
		}
	}

	/** Forgets all fingers. */
	clear(): void {
		this.queue = [];
		this.contacts.clear();
		this.touch = null;
		this.mouseOver = [];
	}

	private begin(id: number, point: Point, mouse: boolean): void {
		if (this.contacts.has(id)) this.end(id, null);
		const contact = new Contact(id, point, mouse ? TREMBLE.mouse : TREMBLE.finger);
		this.contacts.set(id, contact);
		if (this.touch) return;
		engine.scene.emit("fingerdown", point, id);
		const first = topmost(engine.scene, point);
		const touch: Touch = {
			contact,
			first,
			receivers: first ? receiversOf(first) : [],
			view: first && viewAbove(first),
			taken: false,
			last: point,
		};
		this.touch = touch;
		touch.view?.touched();
		this.tell("touchstart", touch);
	}

	private drag(id: number, point: Point): void {
		const { touch } = this;
		if (!this.contacts.get(id)?.move(point) || !touch) return;
		const { view, contact } = touch;
		const delta = { x: contact.location.x - touch.last.x, y: contact.location.y - touch.last.y };
		if (view?.takesGestures && !touch.taken && distance(contact.start, contact.location) >= SLIP) {
			touch.taken = true;
			view.grabbed(contact.start);
			this.tell("touchcancel", touch);
		}
		// The listeners come first: they may want the gesture back and switch the view off.
		this.tell("touchmove", touch, delta);
		if (touch.taken && view?.takesGestures) view.dragged(delta);
		touch.last = contact.location;
	}

	/** Without a point the touch was broken off. */
	private end(id: number, point: Point | null): void {
		const contact = this.contacts.get(id);
		if (!contact) return;
		if (point) this.drag(id, point);
		const { touch } = this;
		if (touch?.contact === contact) {
			engine.scene.emit("fingerup", point && contact.location);
			this.touch = null;
			const { first, view } = touch;
			const keeps = touch.taken && view?.takesGestures;
			if (touch.taken) view?.released(keeps && point ? contact.location : null);
			const inside = point !== null && first?.valid && first.inPlay && first.holdsPoint(contact.location);
			if (!keeps) this.tell(inside ? "touchend" : "touchcancel", touch);
		}
		this.contacts.delete(id);
	}

	private tell(type: string, touch: Touch, delta: Point = { x: 0, y: 0 }): void {
		const fingers = [...this.contacts.values()].map(({ id, location }) => ({ id, location }));
		for (const node of touch.receivers) {
			if (!node.valid) continue;
			// A node that was hidden meanwhile has lost the touch.
			const heard = type === "touchend" && !node.inPlay ? "touchcancel" : type;
			node.emit(heard, new TouchEvent(node, touch.contact.location, delta, fingers));
		}
	}

	private watchMouse(point: Point): void {
		const delta = { x: point.x - this.mouseAt.x, y: point.y - this.mouseAt.y };
		this.mouseAt = point;
		const before = this.mouseOver;
		this.mouseOver = underMouse(engine.scene, point);
		for (const node of before)
			if (node.inPlay && !isTouchedAt(node, point))
				node.emit("mouseleave", new TouchEvent(node, point, delta, []));
	}
}

/** The innermost view that is switched on round a node; where none is, the innermost one may yet be. */
function viewAbove(first: Node): GestureView | null {
	let innermost: GestureView | null = null;
	for (let node: Node | null = first; node; node = node.parent) {
		const view = node.get(GestureView);
		if (view?.takesGestures) return view;
		innermost ??= view;
	}
	return innermost;
}

export const touches = new Touches();
engine.during("input", () => touches.dispatch());
engine.onReset(() => touches.clear());
