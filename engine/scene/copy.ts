import { Component, type ComponentClass } from "../core/component";
import { Node } from "../core/node";
import { Handler } from "./handler";

/**
 * Copies a live node with everything beneath it: values, children, components with their present settings.
 * References and wired calls that point inside the copied tree point to the copies; all others stay.
 * Listeners, timers, tweens, free fields and the running animation are not copied.
 */
export function copyNode(source: Node): Node {
	const nodes = new Map<Node, Node>();
	const components = new Map<Component, Component>();
	const copy = copyTree(source, nodes, components);
	const remap = (value: unknown): unknown => {
		if (value instanceof Node) return nodes.get(value) ?? value;
		if (value instanceof Component) return components.get(value) ?? value;
		if (value instanceof Handler)
			return new Handler(nodes.get(value.node) ?? value.node, value.component, value.method, value.data);
		if (Array.isArray(value)) return value.map(remap);
		return value;
	};
	for (const [from, to] of components) {
		const settings = (from.constructor as { settings?: readonly string[] }).settings ?? [];
		to.sceneKeys = [...from.sceneKeys];
		for (const key of new Set([...settings, ...from.sceneKeys]))
			(to as unknown as Record<string, unknown>)[key] = remap(
				(from as unknown as Record<string, unknown>)[key],
			);
	}
	// A picture or a text may have sized its node anew: the copy is as large as the original is now.
	for (const [from, to] of nodes) to.setSize(from.width, from.height);
	return copy;
}

function copyTree(source: Node, nodes: Map<Node, Node>, components: Map<Component, Component>): Node {
	const copy = new Node(source.name, source.width, source.height);
	nodes.set(source, copy);
	copy.setPosition(source.x, source.y);
	copy.anchorX = source.anchorX;
	copy.anchorY = source.anchorY;
	copy.scaleX = source.scaleX;
	copy.scaleY = source.scaleY;
	copy.angle = source.angle;
	copy.opacity = source.opacity;
	copy.color = source.color;
	copy.zIndex = source.zIndex;
	copy.active = source.active;
	for (const component of source.allComponents) {
		const twin = new (component.constructor as ComponentClass)();
		twin.enabled = component.enabled;
		components.set(component, twin);
		copy.attach(twin);
	}
	for (const child of source.children) copy.addChild(copyTree(child, nodes, components));
	return copy;
}
