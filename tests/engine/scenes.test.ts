/*
 * Checks how scenes written as plain data become live nodes, how references and wired calls in
 * them are resolved, and what a copy takes along. A spec names its targets by node or by component
 * spec; instantiate turns these into the real objects of that one instance and logs what it can't
 * find. The Wire component records what it is called with, so a test can see which instance a call
 * reached.
 */
import { expect, test } from "vitest";
import {
	Button,
	Component,
	call,
	callAll,
	copyNode,
	engine,
	Handler,
	instantiate,
	type Node,
	type NodeSpec,
	ref,
	refTo,
	registerComponents,
	use,
} from "../../engine";
import { errors, freshScene, put } from "./stage";

freshScene();

class Wire extends Component {
	target: Node | null = null;
	partner: Wire | null = null;
	calls: Handler[] = [];
	text = "";
	heard: unknown[][] = [];
	hear(...values: unknown[]): void {
		this.heard.push(values);
	}
}
// Registered under a text with a blank at its end, which is the text that handlers and messages
// use, not the name of the class.
registerComponents({ "Wire ": Wire });

/** Sizes its node by what it shows, as pictures do. */
class Show extends Component {
	#side = 0;
	get side(): number {
		return this.#side;
	}
	set side(value: number) {
		this.#side = value;
		// The setter needs its node, so a setting can be applied only once the component sits on
		// one.
		this.node.setSize(value, value);
	}
}

/**
 * Kept in a constant because a reference to a component goes by this very object; the door has two
 * wires, and the class alone wouldn't tell them apart.
 */
const second = use(Wire, { text: "second" });
const door: NodeSpec = { name: "door", width: 30, components: [use(Wire, { text: "first" }), second] };
const room: NodeSpec = {
	name: "room",
	x: 5,
	active: false,
	components: [
		use(Wire, {
			target: ref(door),
			partner: refTo(second),
			calls: [call("door", Wire, "hear", "data"), call("", Wire, "hear")],
		}),
	],
	children: [{ name: "wall", zIndex: 1, opacity: 128, children: [door] }],
};

test("a scene stands with its references before any hook runs, and each instance is its own", () => {
	const [a, b] = [instantiate(room), instantiate(room)];
	const wire = a.get(Wire)!;
	expect(wire.target).toBe(a.find("wall/door"));
	expect(wire.partner?.text).toBe("second");
	expect([a.x, a.active, a.child("wall")!.zIndex, a.child("wall")!.opacity]).toEqual([5, false, 1, 128]);
	// Both instances come from the same spec, yet each must point to its own door.
	expect(b.get(Wire)!.target).not.toBe(wire.target);
});

test("a reference that finds nothing is logged with its place", () => {
	instantiate({ name: "room", components: [use(Wire, { target: ref("window") })] });
	expect(errors.splice(0)).toEqual(['Wire .target on "room" in "room": node "window" is not there']);
});

test("a wired call that finds no node is logged, and those after it are made", () => {
	const handlers = [call("window", Wire, "hear"), call("", Wire, "hear")];
	const room = instantiate({ name: "room", components: [use(Wire), use(Button, { handlers })] });
	// Logged when the scene is built, before anything is called.
	expect(errors.splice(0)).toEqual([
		'Button.handlers on "room" in "room": Wire .hear on node "window" is not there',
	]);
	engine.scene.addChild(room);
	callAll(room.get(Button)!.handlers, "event");
	expect(room.get(Wire)!.heard).toEqual([["event"]]);
});

test("a copy of a live node takes settings and inner references along, and nothing that happened since", () => {
	const outside = put("outside");
	const scene = instantiate(room);
	engine.scene.addChild(scene);
	const original = scene.get(Wire)!;
	// The spec sets no text, so this later value must not reach the copy. The target is set in the
	// spec, so its present value does, although it lies outside the scene.
	original.text = "not from the scene";
	original.target = outside;
	scene.fields["tag"] = 1;
	scene.child("wall")!.setPosition(7, 8);
	scene.on("tap", () => original.hear("tap"));

	const copy = copyNode(scene);
	const twin = copy.get(Wire)!;
	expect([copy.parent, copy.active, copy.fields["tag"], copy.child("wall")!.y]).toEqual([
		null,
		false,
		undefined,
		8,
	]);
	expect([twin.target, twin.text]).toEqual([outside, ""]);
	// A reference to something inside is turned to the twin of it, here the second wire on the
	// copied door.
	expect(twin.partner).toBe(copy.find("wall/door")!.getAll(Wire)[1]);
	copy.emit("tap");
	for (const handler of twin.calls) handler.call("event");
	expect(original.heard).toEqual([]);
	expect(twin.heard).toEqual([["event"]]);
	// What the caller passes comes first, the data fixed in the scene after it.
	expect(copy.find("wall/door")!.get(Wire)!.heard).toEqual([["event", "data"]]);
});

test("what a scene or a script says of a size holds against what the node shows", () => {
	const free = instantiate({ name: "free", components: [use(Show, { side: 10 })] });
	// The width comes from the spec and the height from a script. The component asks for 10 by 10,
	// and asks again in the copy, but neither may be overwritten.
	const fixed = instantiate({ name: "fixed", width: 30, components: [use(Show, { side: 10 })] });
	fixed.height = 50;
	const copy = copyNode(fixed);
	expect([free, fixed, copy].map(({ width, height }) => [width, height])).toEqual([
		[10, 10],
		[30, 50],
		[30, 50],
	]);
});

test("a wired call finds its component by registered text, and a missing method is logged", () => {
	const node = put("node");
	const wire = node.add(Wire);
	new Handler(node, "Wire ", "hear").call(1, 2);
	expect(wire.heard).toEqual([[1, 2]]);
	new Handler(node, Wire, "open").call();
	expect(errors.splice(0)).toEqual([expect.stringContaining('no method "open"')]);
	node.destroy();
	// The node is destroyed, so this call is dropped and the count stays at one.
	new Handler(node, "Wire ", "hear").call(3);
	expect(wire.heard).toHaveLength(1);
});
