import { Appearance } from "./appearance";
import { CHANGE, changedNodes } from "./changes";
import { type Component, type ComponentClass, componentClass } from "./component";
import type { Point, Rect } from "./geometry";
import { lifeCycle } from "./lifeCycle";
import { type Listener, Listeners } from "./listeners";

/** The highest and the lowest `zIndex` that a node can have. */
export const TOP_Z = 32767;
const BOTTOM_Z = -32768;

/** An element of the scene: a place, a size, children, and components that give it behaviour. */
export class Node extends Appearance {
	/** Free for scripts to keep things on a node. */
	readonly fields: Record<string, unknown> = {};
	/** False once the node is destroyed. Everything stays readable then, and every call does nothing. */
	valid = true;
	/** Changes since the last draw; see `CHANGE`. */
	changes = 0;
	/** Where the painter keeps its own side of the node. */
	painted: unknown = null;
	/** Whether the node is in play: shown, with all its ancestors, in the running scene. */
	inPlay = false;
	/** Tells whether the node holds a world point, if that isn't settled by whether its rectangle does. */
	shape: ((point: Point, isInside: boolean) => boolean) | null = null;

	#name: string;
	#parent: Node | null = null;
	/** The order of the siblings apart from `zIndex`: a raised node keeps its place here. */
	#places: Node[] = [];
	#children: readonly Node[] = [];
	#components: readonly Component[] = [];
	#listeners = new Listeners();
	#active = true;
	#zIndex = 0;

	constructor(name = "", width = 0, height = 0) {
		super(width, height);
		this.#name = name;
	}

	/** What the node is found by. */
	get name(): string {
		return this.#name;
	}
	set name(value: string) {
		this.#name = value;
	}

	/** Tells the painter what has changed. */
	changed(what: number): void {
		if (this.changes === 0) {
			if (!this.valid) return;
			changedNodes.push(this);
		}
		this.changes |= what;
	}

	// ---- tree

	/** What the node hangs on. Another parent leaves it its own values; null takes it out. */
	get parent(): Node | null {
		return this.#parent;
	}
	set parent(value: Node | null) {
		if (value) value.addChild(this);
		else this.removeFromParent();
	}

	/** The children as they are drawn: by `zIndex`, then by place; the last one is on top. A new list after each change. */
	get children(): readonly Node[] {
		return this.#children;
	}

	/** Lifts the node over its siblings, or sinks it beneath them. Equals keep their places. */
	get zIndex(): number {
		return this.#zIndex;
	}
	set zIndex(value: number) {
		const cut = Math.max(BOTTOM_Z, Math.min(TOP_Z, value));
		if (cut === this.#zIndex) return;
		this.#zIndex = cut;
		this.#parent?.sortChildren();
	}

	/** The place among the siblings as they are drawn. A place past the end means last. */
	get siblingIndex(): number {
		return this.#parent ? this.#parent.#children.indexOf(this) : 0;
	}
	set siblingIndex(index: number) {
		const parent = this.#parent;
		if (!parent) return;
		// Only equals can be passed: a higher or lower `zIndex` keeps its side whatever the place.
		const others = parent.#children.filter((child) => child !== this);
		const below = index < 0 ? others : others.slice(0, index);
		const isEqual = (child: Node) => child.#zIndex === this.#zIndex;
		const next = others.filter(isEqual)[below.filter(isEqual).length];
		const places = parent.#places.filter((child) => child !== this);
		places.splice(next ? places.indexOf(next) : places.length, 0, this);
		parent.#places = places;
		parent.sortChildren();
	}

	/** The first child of that name in drawing order, hidden ones too. */
	child(name: string): Node | null {
		for (const child of this.#children) if (child.#name === name) return child;
		return null;
	}

	/** Follows a path of names from here: "map/door". */
	find(path: string): Node | null {
		let node: Node | null = this;
		for (const name of path.split("/")) node = node?.child(name) ?? null;
		return node;
	}

	/** Adds a child on top of its equals, or moves it here from its old parent. */
	addChild(child: Node, zIndex?: number): void {
		this.insertChild(child, this.#children.length, zIndex);
	}

	/** Adds a child at a place among its siblings. */
	insertChild(child: Node, index: number, zIndex?: number): void {
		if (!this.valid || !child.valid || child === this || child.holdsNode(this)) return;
		if (zIndex !== undefined) child.#zIndex = Math.max(BOTTOM_Z, Math.min(TOP_Z, zIndex));
		const old = child.#parent;
		if (old) {
			old.#places = old.#places.filter((node) => node !== child);
			old.sortChildren();
		}
		child.#parent = this;
		this.#places = [...this.#places, child];
		this.sortChildren();
		if (index < this.#children.length - 1) child.siblingIndex = index;
		const shown = this.inPlay && child.#active;
		if (shown && !child.inPlay) lifeCycle.enter(child);
		else if (!shown && child.inPlay) lifeCycle.leave(child);
	}

	/** Takes the node out of its parent. It can be put back; its timers and tweens end. */
	removeFromParent(): void {
		const parent = this.#parent;
		if (!parent) return;
		if (this.inPlay) lifeCycle.leave(this);
		if (this.#parent !== parent) return;
		parent.#places = parent.#places.filter((node) => node !== this);
		this.#parent = null;
		parent.sortChildren();
		lifeCycle.takenOut(this);
	}

	/** Destroys all children. */
	destroyAllChildren(): void {
		for (const child of this.#children) child.destroy();
	}

	/** Ends the node with everything beneath it, before the call returns. */
	destroy(): void {
		if (!this.valid) return;
		if (this.inPlay) lifeCycle.leave(this);
		const parent = this.#parent;
		if (parent) {
			parent.#places = parent.#places.filter((node) => node !== this);
			parent.sortChildren();
		}
		lifeCycle.end(this);
	}

	/** Shown or hidden. Hiding runs `onDisable` beneath and drops the timers there. */
	get active(): boolean {
		return this.#active;
	}
	set active(value: boolean) {
		if (value === this.#active || !this.valid) return;
		this.#active = value;
		this.changed(CHANGE.look);
		this.#parent?.emit("children");
		if (value && this.#parent?.inPlay && !this.inPlay) lifeCycle.enter(this);
		else if (!value && this.inPlay) lifeCycle.leave(this);
	}

	/** Whether the node lies somewhere beneath this one. */
	holdsNode(node: Node): boolean {
		for (let up = node.#parent; up; up = up.#parent) if (up === this) return true;
		return false;
	}

	/** Every node beneath this one, each followed by its own, in drawing order. */
	descendants(): Node[] {
		const list: Node[] = [];
		const collect = (node: Node) => {
			for (const child of node.#children) {
				list.push(child);
				collect(child);
			}
		};
		collect(this);
		return list;
	}

	private sortChildren(): void {
		this.#children = this.#places.some((child) => child.#zIndex !== 0)
			? this.#places.slice().sort((a, b) => a.#zIndex - b.#zIndex)
			: this.#places;
		this.changed(CHANGE.children);
		this.emit("children");
	}

	// ---- components

	/** The node's components, in order. */
	get allComponents(): readonly Component[] {
		return this.#components;
	}

	/** The first component of a class (subclasses count) or of a registered name. */
	get<C extends Component>(type: abstract new () => C): C | null;
	get(type: string): Component | null;
	get(type: string | (abstract new () => Component)): Component | null {
		const wanted = typeof type === "string" ? componentClass(type) : type;
		if (wanted) for (const component of this.#components) if (component instanceof wanted) return component;
		return null;
	}

	/** All components of a class, in order. */
	getAll<C extends Component>(type: abstract new () => C): C[] {
		return this.#components.filter((component): component is C => component instanceof type);
	}

	/** The first component of a class on this node or beneath it. */
	getBeneath<C extends Component>(type: abstract new () => C): C | null {
		const own = this.get(type);
		if (own) return own;
		for (const child of this.#children) {
			const found = child.getBeneath(type);
			if (found) return found;
		}
		return null;
	}

	/** Adds a component; its `onLoad` and `onEnable` run before the call returns when the node is in play. */
	add<C extends Component>(type: ComponentClass<C>): C {
		const component = new type();
		this.attach(component);
		return component;
	}

	/** Puts a ready component on the node, as a scene does. */
	attach(component: Component): void {
		component.node = this;
		if (!this.valid) {
			component.valid = false;
			return;
		}
		this.#components = [...this.#components, component];
		this.changed(CHANGE.content);
		if (this.inPlay) lifeCycle.enterComponent(component);
	}

	/** Removes a component for good; the node keeps its size. */
	removeComponent(component: Component | null): void {
		if (!component || component.node !== this || !component.valid) return;
		lifeCycle.leaveComponent(component);
		lifeCycle.endComponent(component);
		this.#components = this.#components.filter((other) => other !== component);
		this.changed(CHANGE.content);
	}

	/** Called by a component whose own switch was turned. */
	componentSwitched(component: Component): void {
		this.changed(CHANGE.content);
		if (!this.inPlay) return;
		if (component.enabled) lifeCycle.enterComponent(component);
		else lifeCycle.leaveComponent(component);
	}

	// ---- events of the node

	/** Listens to an event of this node: touches, "click", "size", "children", or one of the scripts' own. */
	on(type: string, fn: Listener, owner?: unknown): void {
		this.#listeners.on(type, fn, owner);
	}
	/** Stops listening; without a function, everything of that type (and owner). */
	off(type: string, fn?: Listener, owner?: unknown): void {
		this.#listeners.off(type, fn, owner);
	}
	/** Calls the listeners of this node in order; an error in one stops no other. */
	emit(type: string, ...values: unknown[]): void {
		if (this.valid) this.#listeners.emit(type, values);
	}
	/** Whether anybody listens to one of these events. */
	listensTo(types: readonly string[]): boolean {
		return this.#listeners.has(types);
	}

	// ---- boxes and conversions

	/** A point of this node's space (relative to its anchor) in world space. */
	toWorld(point: Point = { x: 0, y: 0 }): Point {
		let { x, y } = point;
		for (let node: Node | null = this; node; node = node.#parent) {
			x *= node.scaleX;
			y *= node.scaleY;
			if (node.angle !== 0) {
				const turn = (node.angle * Math.PI) / 180;
				const cos = Math.cos(turn);
				const sin = Math.sin(turn);
				const turned = x * cos - y * sin;
				y = x * sin + y * cos;
				x = turned;
			}
			x += node.x;
			y += node.y;
		}
		return { x, y };
	}

	/** A world point in this node's space, relative to its anchor. */
	toLocal(point: Point): Point {
		const start = this.#parent ? this.#parent.toLocal(point) : point;
		let x = start.x - this.x;
		let y = start.y - this.y;
		if (this.angle !== 0) {
			const turn = (-this.angle * Math.PI) / 180;
			const cos = Math.cos(turn);
			const sin = Math.sin(turn);
			const turned = x * cos - y * sin;
			y = x * sin + y * cos;
			x = turned;
		}
		return { x: x / this.scaleX, y: y / this.scaleY };
	}

	/** Whether the node holds a world point: in its `shape`, or else in its own rectangle after its full transform. */
	holdsPoint(point: Point): boolean {
		const isInside = this.#isInside(point);
		return this.shape ? this.shape(point, isInside) : isInside;
	}

	/** Without width or height there is nothing inside. */
	#isInside(point: Point): boolean {
		if (this.width <= 0 || this.height <= 0) return false;
		const { x, y } = this.toLocal(point);
		const left = x + this.anchorX * this.width;
		const bottom = y + this.anchorY * this.height;
		return left >= 0 && left <= this.width && bottom >= 0 && bottom <= this.height;
	}

	/** The bounding box: the upright rectangle round the node after its full transform, joined with those of its shown children. */
	worldBox(): Rect {
		let left = Number.POSITIVE_INFINITY;
		let bottom = Number.POSITIVE_INFINITY;
		let right = Number.NEGATIVE_INFINITY;
		let top = Number.NEGATIVE_INFINITY;
		const join = (x: number, y: number, width: number, height: number) => {
			left = Math.min(left, x);
			bottom = Math.min(bottom, y);
			right = Math.max(right, x + width);
			top = Math.max(top, y + height);
		};
		const own = this.ownWorldBox();
		if (own.width > 0 && own.height > 0) join(own.x, own.y, own.width, own.height);
		for (const child of this.#children) {
			if (!child.#active) continue;
			const box = child.worldBox();
			if (box.width > 0 && box.height > 0) join(box.x, box.y, box.width, box.height);
		}
		return right > left ? { x: left, y: bottom, width: right - left, height: top - bottom } : own;
	}

	/** The upright rectangle round the node alone after its full transform. */
	ownWorldBox(): Rect {
		// Its middle, and half its width and height as they lie in the world. Called for whole scenes: no corner by itself.
		let x = (0.5 - this.anchorX) * this.width;
		let y = (0.5 - this.anchorY) * this.height;
		let [wideX, wideY, highX, highY] = [this.width / 2, 0, 0, this.height / 2];
		for (let node: Node | null = this; node; node = node.#parent) {
			const { scaleX, scaleY, angle } = node;
			x *= scaleX;
			y *= scaleY;
			wideX *= scaleX;
			wideY *= scaleY;
			highX *= scaleX;
			highY *= scaleY;
			if (angle !== 0) {
				const turn = (angle * Math.PI) / 180;
				const cos = Math.cos(turn);
				const sin = Math.sin(turn);
				[x, y] = [x * cos - y * sin, x * sin + y * cos];
				[wideX, wideY] = [wideX * cos - wideY * sin, wideX * sin + wideY * cos];
				[highX, highY] = [highX * cos - highY * sin, highX * sin + highY * cos];
			}
			x += node.x;
			y += node.y;
		}
		const wide = Math.abs(wideX) + Math.abs(highX);
		const high = Math.abs(wideY) + Math.abs(highY);
		return { x: x - wide, y: y - high, width: 2 * wide, height: 2 * high };
	}

	/** Bookkeeping of the life cycle: the node has ended. */
	markEnded(): void {
		this.valid = false;
		this.#parent = null;
	}
}
