/*
 * Checks which nodes hear a touch, how it ends for them, and how several fingers, the mouse and
 * keys are treated. Most tests build a level of root, map and item, act on it with the touch
 * helpers, and compare the lines that `listen` wrote to `heard`; `events` keeps the event objects
 * for those that look at places and distances. Input given to `touches` or `keys` directly is
 * delivered only when a frame runs, so such calls are followed by `frames`.
 */
import { beforeEach, describe, expect, test } from "vitest";
import { Blocker, Button, engine, keys, Mask, type Node, type TouchEvent, touches } from "../../engine";
import { drag, lift, moveTo, press, tap } from "../support/touch";
import { frames, freshScene, put } from "./stage";

freshScene();

/** What the nodes have heard, in order: "item touchstart". */
const heard: string[] = [];
const events: TouchEvent[] = [];
beforeEach(() => {
	heard.length = 0;
	events.length = 0;
});

function listen(node: Node, ...types: string[]): Node {
	const all = types.length ? types : ["touchstart", "touchmove", "touchend", "touchcancel"];
	for (const type of all)
		node.on(type, (event: TouchEvent) => {
			heard.push(`${node.name} ${type.replace("touch", "")}`);
			events.push(event);
		});
	return node;
}

/** A root that listens, with a map that doesn't and an item in its middle. */
function openLevel() {
	// Root, map and item share the middle (375, 667), so a touch there meets all three unless a
	// test changes something. The item reaches from 325 to 425 across.
	const root = listen(put("root", engine.scene, 750, 1334));
	root.setPosition(375, 667);
	const map = put("map", root, 2000, 1334);
	const item = listen(put("item", map, 100, 100));
	return { root, map, item };
}

describe("who gets a touch", () => {
	test("the topmost listener, then its listening ancestors, each named as the event's target", () => {
		const { map, item } = openLevel();
		// This one listens but lies beneath the item, and "deaf" lies on top but doesn't listen.
		// Neither may show up in the list.
		listen(put("below", map, 300, 300)).zIndex = -1;
		put("deaf", map, 300, 300);
		tap(item);
		expect(heard).toEqual(["item start", "root start", "item end", "root end"]);
		// Both names are the hearing node's own, also for the root: it isn't told that the touch
		// began on the item.
		expect(events.map((event) => [event.target.name, event.currentTarget.name])).toEqual(
			["item", "root", "item", "root"].map((name) => [name, name]),
		);
	});

	test.each<[string, (level: ReturnType<typeof openLevel>) => void, string[]]>([
		["a hidden node gets none", ({ item }) => (item.active = false), ["root start", "root end"]],
		["a node without a width gets none", ({ item }) => (item.width = 0), ["root start", "root end"]],
		[
			"a mask hides what lies outside it",
			({ map }) => {
				map.setSize(20, 20);
				// The map moves 300 to the right and the item 300 back, so the item stays under
				// the tap while the mask of 20 by 20 no longer covers that place.
				map.x = 300;
				map.child("item")!.x = -300;
				map.add(Mask);
			},
			["root start", "root end"],
		],
		[
			"a mask that is off hides nothing",
			({ map }) => {
				map.setSize(20, 20);
				map.x = 300;
				// The same places as in the case before, so that the mask's switch alone makes the
				// difference.
				map.child("item")!.x = -300;
				map.add(Mask).enabled = false;
			},
			["item start", "root start", "item end", "root end"],
		],
		["a blocker keeps it", ({ root }) => put("sheet", root, 750, 969).add(Blocker), []],
		["a button keeps it", ({ root }) => put("button", root, 50, 50).add(Button), []],
		[
			"so does a button that cannot be pressed",
			({ root }) => (put("button", root, 50, 50).add(Button).interactable = false),
			[],
		],
		[
			"a child of a popup hears it, the level beneath doesn't",
			({ root }) => {
				const popup = put("popup", root, 750, 1334);
				// The popup covers the whole level. Its row lies above the blocker and hears the
				// tap, but the touch doesn't climb on to the root.
				popup.add(Blocker);
				listen(put("row", popup, 80, 80));
			},
			["row start", "row end"],
		],
	])("%s", (_name, change, expected) => {
		const scene = openLevel();
		change(scene);
		tap({ x: 375, y: 667 });
		// An empty list means that the root is silent as well, although it is the parent of the
		// node that keeps the touch.
		expect(heard).toEqual(expected);
	});

	test("nodes that are scaled, turned and mirrored are touched where they are seen", () => {
		const item = listen(put("item", engine.scene, 100, 20), "touchstart");
		item.setPosition(375, 667);
		// The anchor puts the item's length of 100 on one side, the scale makes it 200 and flips
		// it, and the turn points it down: it covers y from 467 to 667 and x from 365 to 385. So
		// 480 hits. Without the flip it would reach up to 867, and 700 would hit instead.
		item.angle = 90;
		item.scaleX = -2;
		item.anchorX = 0;
		tap({ x: 380, y: 480 });
		tap({ x: 380, y: 700 });
		expect(heard).toEqual(["item start"]);
	});
});

describe("how a touch ends", () => {
	test.each<[string, (item: Node) => void, string[]]>([
		["lifted over the node", () => lift({ x: 375, y: 667 }), ["item end", "root end"]],
		[
			"lifted elsewhere",
			() => lift({ x: 700, y: 667 }),
			["item move", "root move", "item cancel", "root cancel"],
		],
		[
			"broken off by the device",
			() => {
				// Finger 0 is the one that `press` has put down; the cancel reaches the nodes in
				// the next frame.
				touches.cancel(0);
				frames(1);
			},
			["item cancel", "root cancel"],
		],
		[
			"the page was hidden",
			() => {
				touches.cancelAll();
				frames(1);
			},
			["item cancel", "root cancel"],
		],
		[
			"the node was hidden",
			(item) => {
				item.active = false;
				lift({ x: 375, y: 667 });
			},
			["item cancel", "root cancel"],
		],
		[
			"the node was destroyed",
			(item) => {
				// A destroyed node hears nothing more, but the root still learns that the touch is
				// over.
				item.destroy();
				lift({ x: 375, y: 667 });
			},
			["root cancel"],
		],
		[
			"the node went along with the finger, under another parent",
			(item) => {
				// The end is judged by where the node is now, so it counts as lifted over it. The
				// root hears it too, though no longer an ancestor: who hears a touch is settled
				// when it starts.
				item.parent = engine.scene;
				item.setPosition(100, 100);
				lift({ x: 100, y: 100 });
			},
			["item move", "root move", "item end", "root end"],
		],
	])("%s", (_name, finish, expected) => {
		const { item } = openLevel();
		press(item);
		// Drops the start, so that the expected lists hold only what the ending causes.
		heard.length = 0;
		finish(item);
		expect(heard).toEqual(expected);
	});

	test("a drag that began before a blocker appeared keeps its moves and its release", () => {
		const { root, item } = openLevel();
		press(item);
		put("sheet", root, 750, 969).add(Blocker);
		moveTo(item, { x: 400, y: 667 }, 1);
		lift({ x: 400, y: 667 });
		// A new touch at the same place meets the blocker. That is why "item start" appears just
		// once, while the old touch went on to its end.
		tap(item);
		expect(heard.filter((line) => line.startsWith("item"))).toEqual(["item start", "item move", "item end"]);
	});

	test("a node destroyed in its own handler is invalid at once, and the handler goes on", () => {
		const { item } = openLevel();
		const seen: unknown[] = [];
		item.on("touchstart", () => {
			item.destroy();
			// The name can still be read after the node has become invalid, so a handler may
			// finish its work with it.
			seen.push(item.valid, item.name);
		});
		tap(item);
		expect(seen).toEqual([false, "item"]);
	});
});

describe("fingers", () => {
	test("a finger that trembles makes a tap; the first move that counts carries the whole way", () => {
		const { item } = openLevel();
		press(item);
		// Two steps of 2.5 are too little to count. The release therefore reports the place where
		// the finger went down, 375, and not 380.
		moveTo(item, { x: 380, y: 667 }, 2);
		lift({ x: 380, y: 667 });
		expect(heard).not.toContain("item move");
		expect(events.at(-1)!.location).toEqual({ x: 375, y: 667 });

		events.length = 0;
		drag(item, { x: 375 + 30, y: 667 }, { steps: 5 });
		const ways = events.filter((event) => event.target === item).map((event) => event.delta.x);
		// The drag has five steps of 6. The first is held back and the second carries both, 12;
		// three of 6 follow, and start and end have none. The sum is the full 30.
		expect(ways).toEqual([0, 12, 6, 6, 6, 0]);
	});

	test("a mouse is steadier than a finger", () => {
		openLevel();
		touches.down(9, { x: 375, y: 667 }, true);
		// The same 5 that a finger may tremble already count as a move when the last argument
		// marks a mouse.
		touches.move(9, { x: 380, y: 667 }, true);
		frames(1);
		expect(heard).toContain("item move");
	});

	test("what is touched while the whole loop stands is lost", () => {
		const { item } = openLevel();
		engine.pause("all");
		tap(item);
		engine.resume("all");
		// A frame after the pause would deliver anything that had been kept, so the empty list
		// shows that the tap wasn't stored for later.
		frames(1);
		expect(heard).toEqual([]);
		tap(item);
		expect(heard).toContain("item start");
	});

	test("a second finger starts nothing, but the moves of both list it", () => {
		const { root } = openLevel();
		const other = listen(put("other", root, 50, 50));
		// The root's middle is at 375, which puts this node at 575, right under the second finger.
		other.x = 200;
		press({ x: 375, y: 667 });
		heard.length = 0;
		touches.down(1, { x: 575, y: 667 });
		frames(1);
		expect(heard).toEqual([]);
		touches.move(1, { x: 600, y: 667 });
		frames(1);
		expect(heard).toEqual(["item move", "root move"]);
		// The second finger's move is told to the nodes of the first. Place and delta are those of
		// the first finger, which hasn't moved; the second appears in `touches` alone.
		expect(events.at(-1)).toMatchObject({
			location: { x: 375, y: 667 },
			delta: { x: 0, y: 0 },
			touches: [{ location: { x: 375, y: 667 } }, { location: { x: 600, y: 667 } }],
		});
		touches.up(1, { x: 600, y: 667 });
		lift({ x: 375, y: 667 });
		// Two ends, both from the first finger: lifting the second one tells the nodes nothing.
		expect(heard.slice(2)).toEqual(["item end", "root end"]);
	});
});

test("a node hears that the mouse has left it, during a press too, but never a finger", () => {
	const bar = listen(put("bar", engine.scene, 100, 100), "mouseleave");
	const mouse = (kind: "move" | "down", x: number) => {
		touches[kind](9, { x, y: 0 }, true);
		frames(1);
	};
	drag(bar, { x: 300, y: 0 });
	expect(heard).toEqual([]);
	// The bar reaches from -50 to 50. Going from 20 to 200 leaves it once, and from 200 to 300
	// there is nothing left to leave. The second notice comes from the pressed mouse further down.
	for (const x of [0, 20, 200, 300]) mouse("move", x);
	mouse("move", 0);
	mouse("down", 0);
	mouse("move", 300);
	expect(heard).toEqual(["bar mouseleave", "bar mouseleave"]);
});

test("the scene hears keys in the next frame", () => {
	const names: string[] = [];
	// The list is also given as the third argument, which lets the `off` at the end name it
	// instead of the function.
	engine.scene.on("keydown", (name) => names.push(name), names);
	keys.down(" ");
	expect(names).toEqual([]);
	// Two frames, to show that one press is told once and not again in the next frame.
	frames(2);
	expect(names).toEqual([" "]);
	engine.scene.off("keydown", undefined, names);
});
