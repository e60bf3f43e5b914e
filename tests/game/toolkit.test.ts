import { beforeEach, describe, expect, it, vi } from "vitest";
import { Component, engine, Handler, Node, Skeleton } from "../../engine";
import {
	ActiveNodeCallBack,
	BaseCallBack,
	Click,
	Collision,
	ConditionalJudgmentCallBack,
	DelayCallBack,
	DoubleClick,
	Drag,
	DragAndEnable,
	DragDirection,
	DragOrClick,
	GameApp,
	LongPressClick,
	MaskUtils,
	ParallelCallBack,
	PlayAnimationCallBack,
	TouchInputHandler,
	TouchInputHandler2,
	TriggerManager,
	Triggers,
} from "../../game/scripts";
import { beckon } from "../../game/scripts/toolkit/gestures";
import { freshScene, put, seconds } from "../engine/stage";
import { type Direction, drag, lift, moveTo, press, swipe, tap } from "../support/touch";

freshScene();

/** What the level has heard, in order: the handler's text, or the step's name. */
let heard: string[];
let level: Node;

class Level extends Component {
	hear(...values: unknown[]): void {
		heard.push(`${values.at(-1)}`);
	}
	hearAll(...values: unknown[]): void {
		heard.push(values.map((value) => (value instanceof Node ? value.name : value)).join(" "));
	}
}

class Note extends BaseCallBack {
	text = "";
	Receive(acting: Node | null, target: Node | null, key: string | null): void {
		heard.push(this.text || `chain ${acting?.name} ${target?.name} ${key}`);
	}
}

const hear = (text: string) => new Handler(level, Level, "hear", text);

/** A thing of the level, at a place measured from the screen's middle. */
function thing(name: string, x = 0, y = 0, parent = level): Node {
	const node = put(name, parent, 100, 100);
	node.setPosition(x, y);
	return node;
}

/** Adds a component with its settings, before its hooks run when the level has not opened yet. */
function wire<C extends Component>(node: Node, type: new () => C, settings: Partial<C> = {}): C {
	return Object.assign(node.add(type), settings);
}

function note(text = ""): Note {
	return wire(level, Note, { text });
}

function target(name: string, key: string, x: number, settings: Partial<Triggers> = {}): Triggers {
	return wire(thing(name, x), Triggers, { brushType: key, callBack: note(), ...settings });
}

/** Puts the level on the screen and opens its input. */
function open(): void {
	level.add(TriggerManager);
	engine.scene.addChild(level);
	MaskUtils.getInstance().HideMask();
}

beforeEach(() => {
	heard = [];
	level = new Node("level", 750, 1334);
	level.setPosition(375, 667);
	level.add(Level);
	vi.spyOn(GameApp.audioManager, "playEffect").mockReturnValue();
});

const at = (x: number, y = 0) => ({ x: 375 + x, y: 667 + y });

describe("an item under the finger", () => {
	it.each([
		["freely", DragDirection.None, { x: 60, y: 80 }],
		["along x", DragDirection.X, { x: 60, y: 0 }],
		["along y", DragDirection.Y, { x: 0, y: 80 }],
	])("moves %s above its neighbours, and goes back to its place", (_how, dragDirection, moved) => {
		const item = thing("item");
		wire(item, Drag, { dragDirection });
		thing("neighbour", 200);
		open();
		press(at(20, 20));
		moveTo(at(20, 20), at(80, 100));
		expect(item.position).toEqual(moved);
		expect(item.siblingIndex).toBeGreaterThan(level.child("neighbour")!.siblingIndex);
		lift(at(80, 100));
		expect(item.position).toEqual({ x: 0, y: 0 });
		expect(item.siblingIndex).toBe(0);
	});

	it("that is smaller in the hand stays under the finger where it was taken, and is as large as before in its place", () => {
		const item = thing("item");
		wire(item, Drag, { inHand: 0.5 });
		open();
		const taken = item.toLocal(at(20, 20));
		press(at(20, 20));
		moveTo(at(20, 20), at(80, 100));
		expect(item.scaleX).toBe(0.5);
		expect(item.toLocal(at(80, 100))).toEqual(taken);
		lift(at(80, 100));
		expect([item.position, item.scaleX, item.scaleY]).toEqual([{ x: 0, y: 0 }, 1, 1]);
	});

	it("that is lifted stands on the finger", () => {
		const item = thing("item");
		wire(item, Drag, { lifts: true });
		open();
		press(at(20, 20));
		moveTo(at(20, 20), at(80, 100));
		const { x, y, height } = item.worldBox();
		expect([x + item.width / 2, y]).toEqual([at(80, 100).x, at(80, 100).y]);
		expect(height).toBe(item.height);
		lift(at(80, 100));
		expect(item.position).toEqual({ x: 0, y: 0 });
	});

	it("is seen before all scenery while it is held, and lies in its place again afterwards", () => {
		const map = thing("map", 0, 0, thing("mask"));
		const shelf = thing("shelf", -100, 50, map);
		Object.assign(shelf, { scaleX: -2, scaleY: 2, angle: 90 });
		const item = thing("item", 10, 0, shelf);
		thing("other", 0, 0, shelf);
		thing("curtain", 200, 0, map).zIndex = 5;
		wire(item, Drag);
		open();
		const [home, lay] = [item.toWorld(), item.toWorld({ x: 10, y: 20 })];
		press(home);
		moveTo(home, at(200));
		expect(item.parent?.children.at(-1)?.name).toBe("item");
		expect(item.parent).toBe(map);
		const [from, to] = [item.toWorld(), item.toWorld({ x: 10, y: 20 })];
		expect([to.x - from.x, to.y - from.y].map(Math.round), "as large, and turned as before").toEqual(
			[lay.x - home.x, lay.y - home.y].map(Math.round),
		);
		lift(at(200));
		expect([item.parent?.name, item.siblingIndex, item.position]).toEqual(["shelf", 0, { x: 10, y: 0 }]);
		expect([item.scaleX, item.scaleY, item.angle]).toEqual([1, 1, 0]);
	});

	it("lies between the same neighbours again, whatever has come to the scene since it was made", () => {
		const item = thing("item");
		wire(item, Drag);
		thing("before it", 200);
		open();
		for (const one of ["more of the place", "a shadow"]) level.insertChild(new Node(one), 0);
		drag(item, at(100, 200));
		const names = level.children.map(({ name }) => name);
		expect(names.slice(0, 4)).toEqual(["a shadow", "more of the place", "item", "before it"]);
	});

	it.each([
		["back where it lay, beside somebody who wants it", {}, 90, { x: 10, y: 5 }, false],
		["back by a finger on which it stands", { lifts: true }, 90, { x: 0, y: 0 }, false],
		["away from there", {}, 90, { x: 40, y: 0 }, true],
		["a little, on the one who wants it", {}, 0, { x: 10, y: 5 }, false],
	] as const)("that is taken and brought %s", (_how, settings, away, { x, y }, isGiven) => {
		const item = thing("item", -100);
		wire(item, Drag, settings);
		wire(item, Collision, { brushType: "key", BoundingBox: true });
		target("box", "key", away - 100);
		open();
		drag(item, at(x - 100, y), { past: at(-100, 200) });
		expect(level.child("box")!.get(Triggers)!.isTriggered).toBe(isGiven);
	});

	it("that a level moves itself is dropped without a finger", () => {
		const item = thing("item", -200);
		const handle = wire(item, Drag, {
			onSuccessCallback: new Handler(level, Level, "hearAll", "taken"),
		});
		const drop = wire(item, Collision, { brushType: "key" });
		target("box", "key", 200, { onlyOnce: false });
		open();
		handle.onTouchStart(item);
		item.x = 200;
		handle.onTouchEnd(item);
		const taken = ["item box key taken", "chain item box key"];
		expect(heard.splice(0)).toEqual(taken);
		item.x = 200;
		drop.IsCollision();
		expect(heard.splice(0), "the test of a level uses the item's own drag").toEqual(taken);
		handle.startPos = { x: -200, y: 0 };
		item.x = 200;
		handle.onTouchEnd(item);
		expect([...heard, item.x], "let go without having been taken").toEqual([...taken, -200]);
	});

	it("that is only tapped shows that it is loose", () => {
		const item = thing("item");
		wire(item, Drag);
		open();
		tap(item);
		seconds(0.15);
		expect(item.angle).not.toBe(0);
		seconds(1);
		expect(item.angle).toBeCloseTo(0);
	});

	it.each([0.05, 0.1, 0.2, 0.3])("that is taken %s s after it began to lean goes home", (begun) => {
		const item = thing("item");
		wire(item, Drag);
		open();
		for (let i = 0; i < 3; i++) {
			beckon(item, at(200, 100));
			seconds(begun);
			const leaning = item.x;
			expect(leaning).toBeGreaterThan(0);
			press(at(0));
			moveTo(at(0), at(80, 100));
			expect(item.x, "it stays under the finger").toBeCloseTo(leaning + 80);
			lift(at(80, 100));
			seconds(1);
			expect([item.x, item.y, item.angle].map((value) => Math.round(value * 1e6))).toEqual([0, 0, 0]);
		}
	});

	it("that takes a press goes to whoever wants it at that moment, wherever he is, and to nobody before", () => {
		const item = thing("item", -200);
		wire(item, Drag, { takesPress: true, isSuccessHide: true });
		wire(item, Collision, { brushType: "key" });
		let isTime = false;
		target("near", "key", -50, { isDisenable: true });
		target("other", "another", 0);
		target("far", "key", 250, { gate: () => isTime });
		open();
		tap(item);
		expect([item.active, heard.length]).toEqual([true, 0]);
		isTime = true;
		tap(item);
		expect([item.active, heard]).toEqual([false, ["chain item far key"]]);
	});

	it("that can also be tapped takes a release in place for a tap", () => {
		const item = thing("item", -200);
		wire(item, DragOrClick, { clickBack: note(), onTouchEndCallback: hear("end") });
		wire(item, Collision, { brushType: "key" });
		target("box", "key", 200);
		open();
		tap(item);
		expect(heard.splice(0)).toEqual(["chain item undefined null"]);
		drag(item, at(200));
		expect(heard.splice(0)).toEqual(["end", "chain item box key"]);

		const handle = item.get(DragOrClick)!;
		handle.onTouchStart(item);
		handle.onTouchEnd(item);
		expect(heard, "a level that only takes it and lets it go").toEqual(["chain item undefined null"]);
	});

	it.each([
		["can also be tapped", DragOrClick],
		["can be switched off", DragAndEnable],
	])("that %s is given to nobody when it is only pulled off and put back", (_how, type) => {
		const item = thing("item", -100);
		wire<DragOrClick | DragAndEnable>(item, type);
		wire(item, Collision, { brushType: "key", BoundingBox: true });
		target("box", "key", -10);
		open();
		const answered = vi.spyOn(TriggerManager.Instance!.level, "dropped");
		drag(item, at(-90, 5), { past: at(-100, 200) });
		expect(heard).toEqual([]);
		expect(answered.mock.lastCall?.[0].carried).toBeLessThan(20);
		drag(item, at(-60));
		expect(heard).toEqual(["chain item box key"]);
	});

	it("that can be switched off tells how its drop went, and goes back when it is switched off in the hand", () => {
		const item = thing("item", -200);
		const settings = { onSuccessCallback: hear("yes"), onFailCallback: hear("no") };
		const handle = wire(item, DragAndEnable, settings);
		wire(item, Collision, { brushType: "key" });
		target("box", "key", 200);
		open();
		tap(item);
		drag(item, at(0, 200));
		drag(item, at(200));
		expect(heard.splice(0)).toEqual(["no", "chain item box key", "yes"]);

		press(item);
		moveTo(item, at(200));
		handle.isEnable = false;
		lift(at(200));
		expect(item.position).toEqual({ x: -200, y: 0 });
		drag(item, at(200));
		expect(heard).toEqual([]);
		item.setPosition(120, 0);
		handle.onTouchEnd(item);
		expect(item.position, "a level that lets it go itself").toEqual({ x: 120, y: 0 });
	});
});

describe("a drop", () => {
	/** An item with the key "key", and a drag that reports everything. */
	function item(drop: Partial<Collision> = {}, settings: Partial<Drag> = {}): Node {
		const node = thing("item", -250);
		wire(node, Drag, {
			universalCallback: new Handler(level, Level, "hearAll", "hit"),
			onSuccessCallback: new Handler(level, Level, "hearAll", "taken"),
			...settings,
		});
		wire(node, Collision, { brushType: "key", ...drop });
		return node;
	}

	it("of a thing that becomes an item only in play tells of its targets, too", () => {
		const dragged = thing("item", -250);
		wire(dragged, Drag, { onSuccessCallback: hear("taken") });
		target("right", "key", 200);
		open();
		const drop = dragged.add(Collision);
		drop.brushType = "key";
		drag(dragged, at(200));
		expect(heard).toEqual(["taken", "chain item right key"]);
		const [box, far] = [0, 11].map((x) => ({ x, y: 0, width: 10, height: 10 }));
		expect([far, { ...far, x: 10 }].map((other) => drop.isBoundingBoxIntersect(box, other))).toEqual([
			false,
			true,
		]);
	});

	it("tells of each target that it hits, and starts the chain of those with its key", () => {
		const dragged = item();
		target("wrong", "other", 180);
		target("right", "key", 220);
		open();
		drag(dragged, at(200));
		expect(heard).toEqual([
			"other wrong item wrong hit",
			"key right item right hit",
			"item right key taken",
			"chain item right key",
		]);
	});

	it("that nobody there wants makes the target shake", () => {
		const dragged = item({}, { universalCallback: null });
		const [wrong, right] = [target("wrong", "other", 0), target("right", "key", 200)];
		open();
		drag(dragged, at(0));
		seconds(0.15);
		expect(wrong.node.angle).not.toBe(0);
		seconds(1);
		drag(dragged, at(200));
		seconds(0.15);
		expect([wrong.node.angle, right.node.angle]).toEqual([0, 0]);
	});

	it.each([
		["all targets beneath it", {}, 210, ["near", "far"]],
		["only the nearest one, when told so", { OnlyOneCollisionIsDetected: true }, 210, ["near"]],
		["none that its middle misses", {}, 90, []],
		["one that its box touches, when told so", { BoundingBox: true }, 90, ["near"]],
	])("is taken by %s", (_who, settings, x, takers) => {
		const dragged = item(settings, { universalCallback: null, onSuccessCallback: null });
		target("near", "key", 190);
		target("far", "key", 250);
		open();
		drag(dragged, at(x));
		expect(heard).toEqual(takers.map((name) => `chain item ${name} key`));
	});

	it.each([
		["takes any number", (box: Triggers) => Object.assign(box, { onlyOnce: false }), 2],
		["takes only one", () => {}, 1],
		["is switched off", (box: Triggers) => Object.assign(box, { isDisenable: true }), 0],
		["has a hidden parent", (box: Triggers) => Object.assign(box.node.parent!, { active: false }), 0],
	])("is taken by a target that %s", (_what, change, times) => {
		const dragged = item({}, { universalCallback: null, onSuccessCallback: null });
		const place = thing("place", 200);
		const box = wire(thing("box", 0, 0, place), Triggers, { brushType: "key", callBack: note() });
		open();
		change(box);
		drag(dragged, at(200));
		drag(dragged, at(200));
		expect(heard).toHaveLength(times);
	});

	it("can hide the item, which lies at its start again when it is shown", () => {
		const dragged = item({}, { isSuccessHide: true });
		target("box", "key", 200);
		open();
		drag(dragged, at(200));
		expect([dragged.active, dragged.x]).toEqual([false, -250]);
	});
});

describe("a swipe", () => {
	/** A thing that knows chains and handlers for these ways. */
	function swiped<C extends TouchInputHandler>(
		type: new () => C,
		isSuccessHide: boolean,
		handlers = true,
	): Node {
		const node = thing("curtain");
		wire(node, type as new () => TouchInputHandler, {
			isSuccessHide,
			upCallback: note("up"),
			downMoveCallback: note("down"),
			leftEndCallback: note("left"),
			rightEndCallback: note("right"),
			...(handlers && { leftEndCallbackOther: hear("left handler") }),
		});
		open();
		return node;
	}

	it("starts the chain of its way, each tie another one; a short one starts none", () => {
		const node = swiped(TouchInputHandler, false, false);
		for (const way of ["up", "down", "left", "right"] as const) swipe(node, way, 40);
		swipe(node, "left", 15);
		expect(heard.splice(0)).toEqual(["up", "down", "left", "right"]);
		for (const [x, y] of [
			[-30, -30],
			[-30, 30],
			[30, -30],
			[30, 30],
		])
			drag(at(0), at(x, y));
		expect(heard).toEqual(["down", "left", "right", "up"]);
	});

	it("hides the thing at once, and its handler is still called", () => {
		const node = swiped(TouchInputHandler, true);
		swipe(node, "left");
		expect([node.active, ...heard]).toEqual([false, "left", "left handler"]);
	});

	it("may go any way where only one leads to something", () => {
		const node = thing("node");
		wire(node, TouchInputHandler, { anyhow: true, upCallbackOther: hear("up") });
		open();
		for (const way of ["down", "left", "up"] as const) swipe(node, way, 40);
		tap(node);
		expect(heard).toEqual(["up", "up", "up", "up"]);
	});

	it("of the second kind starts each chain once, and hides the thing when all four are done", () => {
		const node = swiped(TouchInputHandler2, true, false);
		const ways: Direction[] = ["left", "left", "up", "down", "right"];
		const shown = ways.map((way) => {
			swipe(node, way);
			return node.active;
		});
		expect(heard).toEqual(["left", "up", "down", "right"]);
		expect(shown).toEqual([true, true, true, true, false]);
	});
});

describe("a tap", () => {
	it("counts when it is lifted on the thing, and can hide it first", () => {
		const node = thing("door");
		const click = wire(node, Click, {
			onTouchStartCallback: hear("press"),
			onTouchEndCallback: hear("tap"),
			isSuccessHide: true,
		});
		open();
		for (const pulledTo of [at(200), at(40)]) {
			drag(node, pulledTo);
			expect(heard.splice(0), "a pull is no tap").toEqual(["press"]);
		}
		click.isDisable = true;
		tap(node);
		expect([node.active, ...heard]).toEqual([true]);
		click.isDisable = false;
		tap(node);
		expect([node.active, ...heard]).toEqual([false, "press", "tap"]);
	});

	it.each([
		["", ["touch", ""]],
		["12", ["touch", "12", "12"]],
	])("hands over the text %j of its wiring", (text, expected) => {
		const told = vi.spyOn(Level.prototype, "hearAll").mockReturnValue();
		const call = () => new Handler(level, Level, "hearAll", text);
		const [door, bag] = [thing("door"), thing("bag", 200)];
		wire(door, Click, { onTouchStartCallback: call(), onTouchEndCallback: call() });
		wire(bag, Drag, { onTouchStartCallback: call(), onTouchEndCallback: call() });
		open();
		tap(door);
		tap(bag);
		const values = told.mock.calls.map(([_touch, ...others]) => ["touch", ...others]);
		expect(values).toEqual(Array(4).fill(expected));
	});

	it("is a double one when the second follows soon; a third one begins nothing", () => {
		const node = thing("door");
		wire(node, DoubleClick, { onDoubleClickCallback: hear("double") });
		open();
		const counts = [0.2, 0.2, 0.4, 0.2].map((pause) => {
			tap(node);
			seconds(pause);
			return heard.length;
		});
		tap(node);
		expect([...counts, heard.length]).toEqual([0, 1, 1, 1, 2]);
	});

	it.each([
		[2.9, false, ["release"]],
		[5, false, ["long", "release"]],
		[5, true, ["long", "release"]],
	])("held for %d s, input closed meanwhile: %s", (time, closes, expected) => {
		const node = thing("door");
		wire(node, LongPressClick, { onTouchStartCallback: hear("long"), onTouchEndCallback: hear("release") });
		open();
		press(node);
		seconds(time);
		if (closes) MaskUtils.getInstance().ShowMask();
		lift(node);
		expect(heard).toEqual(expected);
	});
});

describe("the level's root", () => {
	it("answers each touch of the level, but none that the input mask takes", () => {
		const started = vi.fn();
		GameApp.eventManager.on("isStartEvent", started, level);
		wire(thing("door"), Click);
		open();
		tap(at(0));
		tap(at(300, 600));
		expect(started).toHaveBeenCalledTimes(2);
		expect(GameApp.audioManager.playEffect).toHaveBeenCalledTimes(2);
		MaskUtils.getInstance().ShowMask();
		tap(at(0));
		expect(started).toHaveBeenCalledTimes(2);
		TriggerManager.Instance!.noticesEarly = true;
		tap(at(0));
		MaskUtils.getInstance().HideMask();
		tap(at(0));
		expect([started.mock.calls.length, vi.mocked(GameApp.audioManager.playEffect).mock.calls.length]).toEqual(
			[4, 2],
		);
		GameApp.eventManager.remove("isStartEvent");
	});
});

describe("a chain", () => {
	it("runs each branch to its end before the next one, and can be cut", () => {
		const lamp = thing("lamp");
		const off = wire(level, ActiveNodeCallBack, { targetNodes: [lamp], activateNode: false });
		off.finishCallback = note("after the lamp");
		const gate = wire(level, ConditionalJudgmentCallBack, {
			successCallback: note("behind the gate"),
			finishCallback: note("never"),
		});
		const both = wire(level, ParallelCallBack, { otherCallBack: [off, gate], finishCallback: note("last") });
		both.Receive(null, null, "");
		gate.isCorrect = false;
		both.Receive(null, null, "");
		const common = ["after the lamp", "behind the gate", "last"];
		expect(heard).toEqual([...common, ...common.filter((text) => text !== "behind the gate")]);
		expect(lamp.active).toBe(false);
	});

	it("goes on later once for each call, and not after its node was hidden", () => {
		const node = thing("clock");
		const wait = wire(node, DelayCallBack, { delayTime: 2, completionCallback: note("later") });
		open();
		wait.Receive(null, null, "");
		seconds(1);
		wait.Receive(null, null, "");
		seconds(1.1);
		expect(heard).toEqual(["later"]);
		node.active = false;
		node.active = true;
		seconds(2);
		expect(heard).toEqual(["later"]);
	});
});

describe("an animation that closes the input", () => {
	let step: PlayAnimationCallBack;
	let figure: Skeleton;
	const isOpen = () => !level.child("Mask")?.active;

	beforeEach(() => {
		figure = thing("figure").add(Skeleton);
		const motions = { wave: { length: 1 }, idle: { length: 0.5 } };
		figure.data = { name: "doll", bones: [{ name: "root" }], slots: [], motions };
		const settings = { spineAnimation: figure, animationName: "wave", showMask: true };
		step = wire(level, PlayAnimationCallBack, { ...settings, animationEndCallback: note("end") });
		step.finishCallback = note("at once");
		open();
	});

	it("opens it at the end of the first pass, and goes on once", () => {
		step.loopAnimation = true;
		step.Receive(null, null, "");
		expect([isOpen(), ...heard]).toEqual([false, "at once"]);
		seconds(3);
		expect([isOpen(), ...heard]).toEqual([true, "at once", "end"]);
	});

	it("opens it also when there is no such animation, or when another one cuts it", () => {
		step.animationName = "unknown";
		step.Receive(null, null, "");
		expect(isOpen()).toBe(true);
		step.animationName = "wave";
		step.Receive(null, null, "");
		figure.play("idle");
		figure.onComplete = null;
		seconds(1.1);
		expect([isOpen(), ...heard]).toEqual([true, "at once", "at once"]);
	});

	it("leaves it closed while a later one still plays", () => {
		step.Receive(null, null, "");
		seconds(0.6);
		step.Receive(null, null, "");
		seconds(0.6);
		expect(isOpen()).toBe(false);
		seconds(0.5);
		expect([isOpen(), heard.at(-1)]).toEqual([true, "end"]);
	});
});
