/*
 * Checks component timers and wall-clock timers by running frames of a sixtieth of a second and
 * noting in which of them a function calls. Most component cases go through `callsOf`, which turns
 * calls into frame numbers. The others compare which timers are left after their owner was hidden,
 * removed or cancelled. No real time passes, so the expected frames are exact.
 */
import { describe, expect, test } from "vitest";
import { clock, serviceTimer } from "../../engine";
import { frames, freshScene, Plain, put, seconds } from "./stage";

freshScene();

/** Counts the frames and gives back those in which a timer called. */
function callsOf(ask: (owner: Plain, fn: () => void) => void, count: number): number[] {
	const owner = put("node").add(Plain);
	const calls: number[] = [];
	let frame = 0;
	ask(owner, () => calls.push(frame));
	// The number is raised before the frame runs, so a call in the very first frame is noted as 1.
	// At 60 frames a second, 0.1 s falls on frame 6 and 0.5 s on frame 30.
	for (frame = 1; frame <= count; frame++) frames(1);
	return calls;
}

describe("component timers", () => {
	test.each<[string, (owner: Plain, fn: () => void) => void, number[]]>([
		["0 s mean the next frame", (owner, fn) => owner.after(0, fn), [1]],
		["0.5 s are 30 frames", (owner, fn) => owner.after(0.5, fn), [30]],
		["an interval comes first, and R + 1 calls in all", (owner, fn) => owner.every(0.1, fn, 2), [6, 12, 18]],
		["the first delay can differ", (owner, fn) => owner.every(0.1, fn, 2, 0), [1, 6, 12]],
		["a short interval calls once a frame", (owner, fn) => owner.every(0.01, fn, 3), [1, 2, 3, 4]],
		[
			"asked for twice, a function runs twice",
			(owner, fn) => {
				owner.after(0.1, fn);
				owner.after(0.1, fn);
			},
			[6, 6],
		],
		[
			"one function can be cancelled, also from inside a timer",
			(owner, fn) => {
				owner.every(0.1, fn);
				// 0.25 s is frame 15: the calls in frames 6 and 12 have happened, the one due in
				// frame 18 is cancelled.
				owner.after(0.25, () => owner.cancel(fn));
			},
			[6, 12],
		],
	])("%s", (_, ask, expected) => {
		// The carried rest of a first delay of 0 moves later calls by less than a frame.
		expect(callsOf(ask, 40)).toEqual(expected);
	});

	test("asked for within a frame, 0 s never mean the same one", () => {
		const owner = put("node").add(Plain);
		const calls: number[] = [];
		// One timer is asked for by an answer of the clock, the other by a timer that is itself
		// running in frame 1. Both have to wait for frame 2, or a function that keeps asking for 0
		// s could hold up a frame for good.
		clock.answer(() => owner.after(0, () => calls.push(1)));
		owner.after(0, () => owner.after(0, () => calls.push(2)));
		frames(1);
		expect(calls).toEqual([]);
		frames(1);
		expect(calls).toEqual([1, 2]);
	});

	test.each<[string, (owner: Plain) => void, string]>([
		["hiding its node", (owner) => (owner.node.active = false), ""],
		["hiding an ancestor", (owner) => (owner.node.parent!.active = false), ""],
		["taking its node out", (owner) => owner.node.removeFromParent(), ""],
		["switching it off", (owner) => (owner.enabled = false), ""],
		["destroying its node", (owner) => owner.node.destroy(), ""],
		["cancelling all", (owner) => owner.cancelAll(), "service"],
	])("%s leaves of its timers: %s", (_, act, left) => {
		const owner = put("node", put("parent")).add(Plain);
		const calls: string[] = [];
		owner.after(0.1, () => calls.push("own"));
		serviceTimer(owner, 0.1, () => calls.push("service"));
		act(owner);
		// Everything is switched on again before time runs on. A timer that had merely been paused
		// would now call, so an empty result proves that it was dropped. A destroyed node is left
		// as it is.
		if (owner.node.valid) {
			owner.enabled = true;
			// The parent is switched on only if it hangs in the scene itself. A node that was
			// taken out has no parent, and the chain ends there.
			owner.node.parent?.parent && (owner.node.parent.active = true);
			owner.node.active = true;
		}
		seconds(0.3);
		// 0.3 s is well past the 0.1 s of both timers. Only `cancelAll` spares the service timer;
		// the other ways out of play end both.
		expect(calls.join()).toBe(left);
	});

	test("one asked for while the component is hidden runs all the same", () => {
		const owner = put("node").add(Plain);
		// Hiding drops the timers that exist at that moment, as the cases above show; it doesn't
		// keep new ones from running.
		owner.node.active = false;
		let calls = 0;
		owner.after(0.1, () => calls++);
		seconds(0.2);
		expect(calls).toBe(1);
	});
});

test("wall-clock timers ring by the frames' time, repeat, and stop by hand", () => {
	const rings: string[] = [];
	clock.after(100, () => rings.push("once"));
	const stop = clock.every(50, () => rings.push("again"));
	// The outer timer rings in frame 1 and the inner one in frame 2, so the list is still empty
	// after the first frame.
	clock.after(0, () => clock.after(0, () => rings.push("second frame")));
	frames(1);
	expect(rings).toEqual([]);
	// Six frames make 100 ms. The interval rings at 50 and 100 ms, and the single timer at 100 ms
	// comes before the interval's second ring. The 30 frames after `stop` add nothing.
	frames(5);
	stop();
	frames(30);
	expect(rings).toEqual(["second frame", "again", "once", "again"]);
});
