/*
 * Checks where tweens bring their targets, in which frame their steps run, and what ends them. A
 * test builds a chain of steps, starts it, lets frames of a sixtieth of a second pass and compares
 * places or calls. A chain without a target is a recipe, which is put into other chains or bound
 * with `on`. Several cases ask for exact end values, because rounding errors would add up over
 * repeated steps.
 */
import { describe, expect, test } from "vitest";
import { type Node, stopAllTweens, stopTweens, tween } from "../../engine";
import { errors, frames, freshScene, Plain, put, seconds } from "./stage";

freshScene();

describe("where a node stands after a time", () => {
	// In the case of left-over time, the first three steps last 2/60 s together, so at 32/60 s the
	// last one is half done: 50. Side by side, `together` ends at 0.5 s with x at 50, and half of
	// the next step adds 0.5. The curve at its middle gives 3/8 * 80 + 1/8 * 160 = 50.
	test.each<[string, (node: Node) => unknown, number, number]>([
		["half-way through a linear step", (n) => tween(n).to(1, { x: 100 }).start(), 0.5, 50],
		["half-way in", (n) => tween(n).to(1, { x: 100 }, "quadIn").start(), 0.5, 25],
		["half-way out", (n) => tween(n).to(1, { x: 100 }, "quadOut").start(), 0.5, 75],
		["half-way through a bounce", (n) => tween(n).to(1, { x: 100 }, "bounceOutIn").start(), 0.5, 50],
		["at its end", (n) => tween(n).to(0.7, { x: 0.1 }).start(), 0.7, 0.1],
		[
			"left-over time passes on, through waits and steps without length",
			(n) =>
				tween(n)
					.wait(0.01)
					.by(0.01, { x: 1 })
					.wait(2 / 60 - 0.02)
					.set({ x: 0 })
					.to(1, { x: 100 })
					.start(),
			32 / 60,
			50,
		],
		[
			"two steps that add sum up",
			(n) => {
				tween(n).by(0.3, { x: 21.6 }).start();
				// The two overlap from 0.1 to 0.3 s. Each must add its own share to x instead of
				// writing a place, or one would wipe out the other: 21.6 + 21.6 = 43.2.
				tween(n).wait(0.1).by(0.3, { x: 21.6 }).start();
			},
			1,
			43.2,
		],
		[
			"the later of two steps to a place wins",
			(n) => {
				tween(n).to(1, { x: 100 }).start();
				// Both write x in the same frames, and the one started later has the last word.
				tween(n).to(1, { x: -100 }).start();
			},
			1,
			-100,
		],
		[
			"a recipe repeats",
			(n) =>
				tween(n)
					.repeat(3, tween().by(0.1, { x: 5 }))
					.start(),
			1,
			15,
		],
		[
			"side by side, the longest counts",
			(n) =>
				tween(n)
					.together(tween().to(0.1, { x: 50 }), tween().to(0.5, { y: 9 }))
					.by(0.1, { x: 1 })
					.start(),
			0.55,
			50.5,
		],
		[
			"along a curve",
			(n) => tween(n).curve(1, { x: 0, y: 0 }, { x: 80, y: 0 }, { x: 160, y: 0 }).start(),
			0.5,
			50,
		],
	])("%s", (_, begin, time, x) => {
		const node = put("node");
		begin(node);
		seconds(time);
		expect(node.x).toBeCloseTo(x, 6);
	});
});

test("a step that adds ends exactly on start and amount, in every pass of a loop", () => {
	const node = put("node");
	const ends: number[] = [];
	tween(node)
		.forever(
			tween(node)
				.by(0.37, { y: 960 })
				.call(() => ends.push(node.y))
				.set({ y: 0 }),
		)
		.start();
	seconds(2);
	// A pass lasts 0.37 s, so five of them end within 2 s, at 1.85 s, and a sixth is under way. No
	// pass ends on a whole frame, yet the values must be exactly 960, not merely close.
	expect(ends).toEqual([960, 960, 960, 960, 960]);
});

test("a hop rises to its height and comes down on its end", () => {
	const node = put("node");
	tween(node).hop(0.1, { x: 30, y: 10 }, 50).start();
	frames(3);
	// Half-way, the straight line is at (15, 5), and the full height of 50 comes on top: 55. The
	// end is compared exactly.
	expect([node.x, node.y]).toEqual([expect.closeTo(15), expect.closeTo(55)]);
	frames(3);
	expect([node.x, node.y]).toEqual([30, 10]);
});

test("a tween first advances in the next frame, also one that a tween starts", () => {
	const order: string[] = [];
	const chain = () =>
		tween({})
			.call(() => {
				order.push("call");
				// Each call starts the next tween, which has to wait a frame instead of running in
				// the same one. The marks count too: the list is 2, 4 and 6 long at the three
				// calls, so the third starts no more.
				if (order.length < 5) chain();
			})
			.start();
	chain();
	for (let i = 0; i < 3; i++) {
		order.push("|");
		frames(1);
	}
	expect(order.join(" ")).toBe("| call | call | call");
});

test("an endless loop of steps without length makes one pass a frame", () => {
	let passes = 0;
	// Without this rule the loop would never leave its first frame, since its passes use up no
	// time.
	tween({})
		.forever(tween().call(() => passes++))
		.start();
	frames(4);
	expect(passes).toBe(4);
});

test("a plain record and a component can be moved, and progress ends on 1", () => {
	const record = { count: 0 };
	const progress: number[] = [];
	tween(record)
		.to(0.05, { count: 30 })
		.each(0.05, (p) => progress.push(p))
		.start();
	// 0.05 s are three frames, so `to` ends here and `each` takes the next three.
	frames(3);
	expect(record.count).toBe(30);
	frames(3);
	expect(progress.at(-1)).toBe(1);
});

describe("a tween and its node's way out of play", () => {
	test.each<[string, (node: Node) => void, boolean]>([
		["goes on while hidden", (node) => (node.active = false), true],
		["goes on under a new parent", (node) => put("other").addChild(node), true],
		["ends when taken out", (node) => node.removeFromParent(), false],
		["ends when an ancestor is taken out", (node) => node.parent!.removeFromParent(), false],
		["ends when destroyed", (node) => node.destroy(), false],
		["ends with all of the node", (node) => stopTweens(node), false],
		["ends with all of the game", () => stopAllTweens(), false],
	])("%s", (_, act, goesOn) => {
		const node = put("node", put("parent"));
		const part = node.add(Plain);
		let calls = 0;
		const running = tween(node)
			.wait(0.1)
			.call(() => calls++)
			.start();
		frames(1);
		act(node);
		// Long enough for the wait of 0.1 s to end if the tween is still alive.
		seconds(0.2);
		expect(calls).toBe(goesOn ? 1 : 0);
		// False in every case: the tween has either reached its end or been stopped.
		expect(running.running).toBe(false);
		expect(part.node).toBe(node);
	});

	test("can be brought to its end at once, and one without an end only stops", () => {
		const node = put("node");
		const there = tween(node).by(1, { x: 30 }).wait(1).by(1, { x: -10 }).start();
		const endless = tween(node)
			.forever(tween().by(1, { y: 5 }).by(1, { y: -5 }))
			.start();
		seconds(0.5);
		// At this point x is 15. Finishing carries out all that is left, waits included: 30 - 10 =
		// 20. The endless one has no end to jump to and stops where it is.
		for (const one of [there, endless]) one.finish();
		expect([node.x, there.running, endless.running]).toEqual([20, false, false]);
		seconds(1);
		expect(node.x).toBe(20);
	});

	test("a node that its own tween takes out loses the later steps, not the rest of the call", () => {
		const node = put("node");
		const order: string[] = [];
		tween(node)
			.call(() => {
				// The tween ends with this line, but the function around it runs on, so "rest" is
				// noted and "later" isn't.
				node.removeFromParent();
				order.push("rest");
			})
			.call(() => order.push("later"))
			.start();
		frames(3);
		expect(order).toEqual(["rest"]);
	});

	test("nothing starts on a destroyed node", () => {
		const node = put("node");
		node.destroy();
		expect(tween(node).to(1, { x: 5 }).start().running).toBe(false);
	});
});

test("a stopped tween leaves the others of its node alone", () => {
	const node = put("node");
	const first = tween(node).to(1, { x: 100 }).start();
	tween(node).to(1, { y: 100 }).start();
	seconds(0.5);
	// The tween of x stops half-way at 50, while the one of y needs its full second to reach 100.
	first.stop();
	seconds(0.5);
	expect([node.x, node.y]).toEqual([expect.closeTo(50), 100]);
});

test("a recipe can be bound to several targets, and a bound one keeps its own inside another", () => {
	const [a, b] = [put("a"), put("b")];
	const shift = tween().by(0.1, { x: 7 });
	shift.on(a).start();
	// Bound to b, the step moves b even inside a tween of a; unbound, it takes the target of the
	// tween around it. So a gets 7 from the line before and 7 here, and b gets 7.
	tween(a).then(shift.on(b)).then(shift).start();
	seconds(0.5);
	expect([a.x, b.x]).toEqual([14, 7]);
});

test("an error in a call is logged, and the steps after it run", () => {
	let calls = 0;
	tween({})
		.call(() => {
			throw new Error("broken");
		})
		.call(() => calls++)
		.start();
	frames(1);
	expect(calls).toBe(1);
	// Reading with `splice` empties the list; `freshScene` would otherwise fail the test for the
	// logged error.
	expect(errors.splice(0)).toEqual([expect.stringContaining("broken")]);
});
