import { CHANGE } from "../core/changes";
import type { Component } from "../core/component";
import { report } from "../core/log";
import type { Node } from "../core/node";
import type { Painter } from "./painter";
import { Group, type Placed } from "./placed";

/** How one component looks on the screen. */
export interface View {
	/** What is drawn; its origin is the node's, y downwards. It lies beneath the node's children. */
	readonly body: Placed;
	/** How the body must be stretched to fill the node's rectangle; a view that draws in the node's own pixels has none. */
	readonly stretch?: { x: number; y: number };
	/** Clips the node and everything beneath it to what lies inside or outside the body, which is not drawn itself. */
	readonly clips?: "inside" | "outside";
	/** Looks at the component and its node again: one of them has changed, or pictures have arrived. */
	update(): void;
	/** Whether the last update has changed nothing that one could see; a view that can't tell leaves it out. */
	readonly isAsBefore?: boolean;
	/** The textures that it shows, so that they are kept. */
	sources?(): Iterable<unknown>;
	/** Frees what the view has made besides its body. */
	destroy?(): void;
}

/** The painter's side of a node. */
export class Painted {
	/** What stands for the node in its parent's list. A lone picture stands for itself: half the work in each frame. */
	holder: Placed = new Group();

	private parent: Painted | null = null;
	private children: Painted[] = [];
	private readonly views = new Map<Component, View>();
	private lone: View | null = null;

	constructor(
		readonly node: Node,
		private readonly painter: Painter,
	) {
		node.painted = this;
		this.sync(CHANGE.place | CHANGE.look | CHANGE.children | CHANGE.content);
		node.changes = 0;
	}

	/** Brings the screen's side in line with the node. Tells whether that could be seen if the node is. */
	sync(changes: number): boolean {
		const isAsBefore = !(changes & CHANGE.content) || this.syncViews();
		if (changes & CHANGE.children) this.syncChildren();
		if (changes & CHANGE.look) this.syncLook();
		if (changes & (CHANGE.place | CHANGE.scale | CHANGE.content)) this.syncPlace();
		return !isAsBefore || changes !== CHANGE.content;
	}

	/** Brings the list of children in line. A child that has never been shown is left out until it is. */
	syncChildren(): void {
		const { node } = this;
		const next: Painted[] = [];
		for (const child of node.children) {
			if (child.painted) next.push(child.painted as Painted);
			else if (child.active) next.push(new Painted(child, this.painter));
		}
		for (const child of this.children)
			if (child.parent === this && child.node.parent !== node) {
				child.parent = null;
				child.holder.removeFromParent();
				this.painter.homeless.add(child);
			}
		this.children = next;
		this.settle();
		const first = this.views.size;
		for (let i = 0; i < next.length; i++) {
			const child = next[i];
			child.parent = this;
			if (this.holder.children[first + i] !== child.holder) this.holder.addChildAt(child.holder, first + i);
		}
	}

	/** Looks at all pictures again. */
	refresh(): void {
		for (const view of this.views.values()) this.updateView(view);
		this.syncPlace();
		for (const child of this.children) child.refresh();
	}

	/** Adds the textures that the node and everything beneath it shows. */
	addSources(found: Set<unknown>): void {
		for (const view of this.views.values()) for (const source of view.sources?.() ?? []) found.add(source);
		for (const child of this.children) child.addSources(found);
	}

	/** Gives up the node's side unless it has found another parent. */
	destroyIfHomeless(): void {
		if (!this.parent) this.destroy();
	}

	private destroy(): void {
		this.node.painted = null;
		for (const child of this.children) if (child.parent === this) child.destroy();
		for (const view of this.views.values()) this.dropView(view);
		if (!this.holder.destroyed) this.holder.destroy();
	}

	private syncPlace(): void {
		const { node, lone } = this;
		const { x, y, angle, shownScale } = node;
		const stretch = lone?.stretch ?? WHOLE;
		const across = node.scaleX * shownScale * stretch.x;
		const up = node.scaleY * shownScale * stretch.y;
		if (angle === 0) this.holder.place(across, 0, 0, up, x, -y);
		else {
			const cos = Math.cos(angle * RADIANS);
			const sin = Math.sin(angle * RADIANS);
			this.holder.place(cos * across, -sin * across, sin * up, cos * up, x, -y);
		}
	}

	private syncLook(): void {
		const { node, holder } = this;
		holder.visible = node.active;
		holder.alpha = (Math.max(0, Math.min(255, node.opacity)) / 255) * node.shownOpacity;
	}

	/** Tells whether all of them look as before. */
	private syncViews(): boolean {
		const { node, views } = this;
		let isAsBefore = true;
		for (const [component, view] of views)
			if (!component.enabled || !component.valid) {
				views.delete(component);
				if (this.lone === view) this.standApart();
				this.dropView(view);
				isAsBefore = false;
			}
		for (const component of node.allComponents) {
			const known = views.get(component);
			if (known) {
				this.updateView(known);
				isAsBefore &&= !!known.isAsBefore;
			} else if (component.enabled) {
				const view = this.painter.view(component);
				if (!view) continue;
				views.set(component, view);
				this.updateView(view);
				isAsBefore = false;
			}
		}
		this.settle();
		return isAsBefore;
	}

	/** One that cannot be drawn keeps no other from it. */
	private updateView(view: View): void {
		try {
			view.update();
			const { body, stretch } = view;
			if (stretch && view !== this.lone) body.place(stretch.x, 0, 0, stretch.y, 0, 0);
		} catch (error) {
			report(`"${this.node.name}" cannot be drawn:`, error);
		}
	}

	private dropView(view: View): void {
		if (view.clips && !this.holder.destroyed) this.holder.mask = null;
		view.destroy?.();
		if (!view.body.destroyed) view.body.destroy({ children: true });
	}

	/** Decides whether the node's only view can stand for the node, and puts the views in their places. */
	private settle(): void {
		const [view] = this.views.values();
		const lone = this.views.size === 1 && this.children.length === 0 && !view.clips ? view : null;
		if (lone !== this.lone) {
			this.standApart();
			if (lone) {
				lone.body.removeFromParent();
				const old = this.holder;
				this.replaceHolder(lone.body);
				old.destroy();
				this.lone = lone;
			}
		}
		if (lone) return;
		let i = 0;
		for (const { body, clips } of this.views.values()) {
			if (this.holder.children[i] !== body) this.holder.addChildAt(body, i);
			if (clips) this.holder.setMask({ mask: body, inverse: clips === "outside" });
			i++;
		}
	}

	/** Gives a view that stood for the node a holder round it. */
	private standApart(): void {
		if (!this.lone) return;
		const { body, stretch = WHOLE } = this.lone;
		this.lone = null;
		body.place(stretch.x, 0, 0, stretch.y, 0, 0);
		body.alpha = 1;
		body.visible = true;
		this.replaceHolder(new Group());
		this.holder.addChild(body);
	}

	private replaceHolder(holder: Placed): void {
		const outer = this.holder.parent;
		if (outer) {
			const place = outer.getChildIndex(this.holder);
			this.holder.removeFromParent();
			outer.addChildAt(holder, place);
		}
		this.holder = holder;
		this.syncLook();
		this.syncPlace();
	}
}

const RADIANS = Math.PI / 180;
const WHOLE = { x: 1, y: 1 };
