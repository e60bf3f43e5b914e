import { type Component, componentName } from "./component";
import { held } from "./held";
import { guard, report } from "./log";
import type { Node } from "./node";
import { Roll } from "./roll";
import { timers } from "./timers";

/** Called when a node has left its parent or has ended, so that tweens and touches can let go of it. */
type NodeNotice = (node: Node) => void;

function updateOne(component: Component, dt: number): void {
	if (!component.life.on || !component.life.started || held.has(component.node)) return;
	try {
		component.update?.(dt);
	} catch (error) {
		report(`error in update of ${componentName(component.constructor)}:`, error);
	}
}

function updateLate(component: Component): void {
	if (component.life.on && component.life.started)
		guard(`updateLate of ${componentName(component.constructor)}`, () => component.updateLate?.());
}

/** Runs the hooks of components in the order that scripts rely on. */
class LifeCycle {
	/** Told for each node of a subtree that was taken out of its parent. */
	readonly onTakenOut: NodeNotice[] = [];
	/** Told for each node that ended. */
	readonly onEnded: NodeNotice[] = [];
	/** Told for each component that went out of play or ended, so that its sounds can stop. */
	readonly onComponentOut: ((component: Component) => void)[] = [];

	private starting: Component[] = [];
	private readonly updating = new Roll<Component>();
	private readonly following = new Roll<Component>();

	/** A node comes into play: it before its children, all `onLoad` of a node before its first `onEnable`. */
	enter(node: Node): void {
		if (node.inPlay || !node.valid) return;
		node.inPlay = true;
		const components = node.allComponents;
		for (const component of components) if (node.inPlay) this.load(component);
		for (const component of components) if (node.inPlay) this.enable(component);
		for (const child of node.children)
			if (node.inPlay && child.active && child.parent === node && !child.inPlay) this.enter(child);
	}

	/** A node goes out of play: it before its children. */
	leave(node: Node): void {
		if (!node.inPlay) return;
		node.inPlay = false;
		for (const component of node.allComponents) this.disable(component);
		for (const child of node.children) if (child.inPlay) this.leave(child);
	}

	enterComponent(component: Component): void {
		this.load(component);
		this.enable(component);
	}

	leaveComponent(component: Component): void {
		this.disable(component);
	}

	endComponent(component: Component): void {
		if (!component.valid) return;
		component.valid = false;
		timers.drop(component);
		if (component.life.loaded) this.hook(component, "onDestroy");
		for (const notice of this.onComponentOut) notice(component);
	}

	/** Ends a node that is out of play, with everything beneath it. */
	end(node: Node): void {
		const children = node.children;
		node.markEnded();
		for (const component of node.allComponents) this.endComponent(component);
		for (const notice of this.onEnded) notice(node);
		for (const child of children) if (child.valid) this.end(child);
	}

	/** A subtree has left its parent: what its components asked for while they were hidden ends, too. */
	takenOut(node: Node): void {
		for (const component of node.allComponents) timers.drop(component);
		for (const notice of this.onTakenOut) notice(node);
		for (const child of node.children) this.takenOut(child);
	}

	/** `start` of the components that came in since the last frame. */
	runStarts(): void {
		const waiting = this.starting;
		this.starting = [];
		for (const component of waiting) {
			const { life } = component;
			if (!life.on || life.started) continue;
			life.started = true;
			this.hook(component, "start");
		}
	}

	/** `update` of every component in play, in order of enabling. */
	runUpdates(dt: number): void {
		this.updating.each(updateOne, dt);
	}

	/** `updateLate` of those that have one, in the same order. */
	runLateUpdates(): void {
		this.following.each(updateLate, null);
	}

	clear(): void {
		this.starting = [];
		this.updating.clear();
		this.following.clear();
	}

	private load(component: Component): void {
		if (component.life.loaded || !component.valid) return;
		component.life.loaded = true;
		this.hook(component, "onLoad");
	}

	private enable(component: Component): void {
		const { life } = component;
		if (life.on || !component.enabled || !component.valid) return;
		life.on = true;
		if (!life.started) this.starting.push(component);
		if (component.update) this.updating.add(component);
		if (component.updateLate) this.following.add(component);
		this.hook(component, "onEnable");
	}

	private disable(component: Component): void {
		const { life } = component;
		if (!life.on) return;
		life.on = false;
		if (component.update) this.updating.remove(component);
		if (component.updateLate) this.following.remove(component);
		this.hook(component, "onDisable");
		timers.drop(component);
		for (const notice of this.onComponentOut) notice(component);
	}

	private hook(
		component: Component,
		name: "onLoad" | "onEnable" | "start" | "onDisable" | "onDestroy",
	): void {
		if (component[name])
			guard(`${name} of ${componentName(component.constructor)}`, () => component[name]?.());
	}
}

export const lifeCycle = new LifeCycle();
