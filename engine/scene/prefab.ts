import type { Component, ComponentClass } from "../core/component";
import { componentName } from "../core/component";
import { report } from "../core/log";
import { Node } from "../core/node";
import { Handler } from "./handler";

/** The plain values that a scene may give a node. */
export interface NodeValues {
	x?: number;
	y?: number;
	width?: number;
	height?: number;
	anchorX?: number;
	anchorY?: number;
	scale?: number;
	scaleX?: number;
	scaleY?: number;
	angle?: number;
	opacity?: number;
	color?: number;
	active?: boolean;
	zIndex?: number;
}

/** A node as a scene describes it: an instance is made of it each time the scene opens. */
export interface NodeSpec extends NodeValues {
	name: string;
	components?: readonly ComponentSpec[];
	children?: readonly NodeSpec[];
}

/** A component as a scene describes it. Make one with `use`, which checks the settings. */
export interface ComponentSpec<C extends Component = Component> {
	readonly type: ComponentClass<C>;
	readonly settings: Readonly<Record<string, unknown>>;
	readonly enabled: boolean;
}

/** A setting that can only be known when the whole scene stands: a node, a component, a wired call. */
export class Ref<T> {
	declare protected readonly gives: T;
	constructor(
		/** What it looks for, for messages. */
		readonly wanted: string,
		readonly resolve: (scene: SceneInstance) => T | null,
	) {}
}

/** A scene in the making: its root, and which node was made of which description. */
export interface SceneInstance {
	readonly root: Node;
	readonly made: ReadonlyMap<NodeSpec, Node>;
	readonly components: ReadonlyMap<ComponentSpec, Component>;
}

type Settable<T> = T extends (infer E)[] ? readonly (E | Ref<NonNullable<E>>)[] : T | Ref<NonNullable<T>>;

/** The fields of a component class that a scene can set, with their types. */
export type Settings<C> = {
	[K in keyof C as K extends keyof Component
		? never
		: C[K] extends (...values: never[]) => unknown
			? never
			: K]?: Settable<C[K]>;
};

/** The methods of a component class, by name. */
export type MethodName<C> = {
	[K in keyof C]: C[K] extends ((...values: never[]) => unknown) | undefined ? K : never;
}[keyof C] &
	string;

/** How a scene names a node: its description, or a path whose first name may lie anywhere ("" is the root). */
export type Place = NodeSpec | string;

/** Describes a component with its settings: `use(Drag, { brushType: "fan" })`. */
export function use<C extends Component>(
	type: ComponentClass<C>,
	settings?: Settings<C>,
	enabled = true,
): ComponentSpec<C> {
	return { type, settings: (settings ?? {}) as Record<string, unknown>, enabled };
}

/** Refers to a node of the same scene, or to a component on it. */
export function ref(place: Place): Ref<Node>;
export function ref<C extends Component>(place: Place, type: ComponentClass<C>): Ref<C>;
export function ref(place: Place, type?: ComponentClass): Ref<Node | Component> {
	const what = type ? `${componentName(type)} on ${placeName(place)}` : placeName(place);
	return new Ref<Node | Component>(what, (scene) => {
		const node = findPlace(scene, place);
		return type ? (node?.get(type) ?? null) : node;
	});
}

/** Refers to the component made of a description: for nodes that carry several of one kind. */
export function refTo<C extends Component>(component: ComponentSpec<C>): Ref<C> {
	return new Ref(
		componentName(component.type),
		(scene) => (scene.components.get(component) as C | undefined) ?? null,
	);
}

/** Wires a call to a method of a component of the same scene; the method's name is checked by the compiler. */
export function call<C extends Component>(
	place: Place,
	type: ComponentClass<C>,
	method: MethodName<C>,
	data = "",
): Ref<Handler> {
	return new Ref(`${componentName(type)}.${method} on ${placeName(place)}`, (scene) => {
		const node = findPlace(scene, place);
		return node ? new Handler(node, type, method, data) : null;
	});
}

/** Makes an instance of a scene. No hook runs until it is added to the running scene. */
export function instantiate(spec: NodeSpec): Node {
	const made = new Map<NodeSpec, Node>();
	const components = new Map<ComponentSpec, Component>();
	const root = build(spec, made, components);
	const scene: SceneInstance = { root, made, components };
	for (const [from, component] of components) applySettings(scene, component, from);
	// A picture or a text may have sized its node: what the scene says holds.
	for (const [from, node] of made) node.setSize(from.width ?? node.width, from.height ?? node.height);
	return root;
}

/** What a node is made with; all else is set on it. */
const MADE = new Set(["name", "width", "height", "components", "children"]);

function build(spec: NodeSpec, made: Map<NodeSpec, Node>, all: Map<ComponentSpec, Component>): Node {
	const node = new Node(spec.name, spec.width ?? 0, spec.height ?? 0);
	made.set(spec, node);
	for (const key in spec) if (!MADE.has(key)) node[key as keyof NodeValues] = spec[key as "x"] as never;
	for (const component of spec.components ?? []) {
		const instance = new component.type();
		instance.enabled = component.enabled;
		node.attach(instance);
		all.set(component, instance);
	}
	for (const child of spec.children ?? []) node.addChild(build(child, made, all));
	return node;
}

function applySettings(scene: SceneInstance, component: Component, spec: ComponentSpec): void {
	const target = component as unknown as Record<string, unknown>;
	for (const key in spec.settings) {
		const value = spec.settings[key];
		if (value === undefined) continue;
		component.sceneKeys.push(key);
		// In words only when something is wrong: a scene has a thousand settings.
		const where = () =>
			`${componentName(spec.type)}.${key} on "${component.node.name}" in "${scene.root.name}"`;
		try {
			target[key] = Array.isArray(value)
				? value.map((one) => settle(scene, one, where))
				: settle(scene, value, where);
		} catch (error) {
			report(`error in ${where()}:`, error);
		}
	}
}

function settle(scene: SceneInstance, value: unknown, where: () => string): unknown {
	if (!(value instanceof Ref)) return value;
	const found = value.resolve(scene);
	if (found === null) report(`${where()}: ${value.wanted} is not there`);
	return found;
}

function placeName(place: Place): string {
	return `node "${typeof place === "string" ? place : place.name}"`;
}

function findPlace(scene: SceneInstance, place: Place): Node | null {
	if (typeof place !== "string") return scene.made.get(place) ?? null;
	if (place === "") return scene.root;
	const [first, ...rest] = place.split("/");
	const start =
		scene.root.child(first) ?? scene.root.descendants().find((node) => node.name === first) ?? null;
	return rest.length && start ? start.find(rest.join("/")) : start;
}
