/*
 * Plays touches on a scrolling bar and on a book of pages, and checks where the content comes to
 * rest and which events the nodes beneath still hear. `bar` and `book` build a fresh view for each
 * test, and the touch helpers drive it. What the slot hears gathers in `heard`, clicks and page
 * turns in lists of their own. Glides and returns need time, so the tests let seconds pass before
 * they compare final places.
 */
import { beforeEach, describe, expect, test } from "vitest";
import { Button, engine, type Node, PageView, ScrollView } from "../../engine";
import { drag, lift, moveTo, press, swipe, tap } from "../support/touch";
import { freshScene, put, seconds } from "./stage";

freshScene();

const heard: string[] = [];
beforeEach(() => {
	heard.length = 0;
});

function listen(node: Node): Node {
	for (const type of ["touchstart", "touchmove", "touchend", "touchcancel"])
		node.on(type, () => heard.push(type.replace("touch", "")));
	return node;
}

describe("a bar of slots that scrolls", () => {
	// By default the list is 600 longer than its view of 400. As both are placed by their middles,
	// `list.x` runs from 300 at the start of the list to -300 at its end.
	function bar(listLength = 1000) {
		const node = put("bar", engine.scene, 400, 100);
		node.setPosition(375, 100);
		const list = put("list", put("view", node, 400, 100), listLength, 100);
		const slot = listen(put("slot", list, 80, 80));
		const view = node.add(ScrollView);
		view.content = list;
		view.vertical = false;
		return { view, list, slot };
	}

	test("a tap reaches the slot; a drag cancels its touch once, moves the list and ends silently", () => {
		const { slot, list } = bar();
		tap(slot);
		expect(heard.splice(0)).toEqual(["start", "end"]);
		press(slot);
		// One step of 40 to the left is enough to begin the drag. The 30 upwards must not move the
		// list, because `vertical` is off.
		moveTo(slot, { x: 335, y: 130 }, 1);
		expect([list.x, list.y]).toEqual([-40, 0]);
		lift({ x: 335, y: 130 });
		// The move that begins the drag still reaches the slot, after the cancel. The release
		// doesn't, so a slot can't take the end of a drag for a tap.
		expect(heard).toEqual(["start", "cancel", "move"]);
	});

	test.each([
		["over the slot", 130, ["start", "move", "cancel", "move", "end"]],
		["anywhere else", 500, ["start", "cancel", "move", "move", "cancel"]],
	])("switched off on the way, the view gives the touch back: lifted %s", (_name, y, all) => {
		const { view, slot, list } = bar();
		press(slot);
		// The view goes off in the same move that cancelled the slot's touch. With two steps of 15
		// that is the second move, with two steps of 200 the first, hence the different orders.
		// From then on the slot hears the touch again: "end" if it is lifted over the slot,
		// "cancel" if not.
		slot.on("touchmove", () => {
			if (heard.includes("cancel")) view.enabled = false;
		});
		moveTo(slot, { x: 375, y }, 2);
		lift({ x: 375, y });
		expect(heard).toEqual(all);
		expect(list.x).toBe(0);
	});

	test("a view that is off from the start leaves the touch alone", () => {
		const { view, slot } = bar();
		view.enabled = false;
		drag(slot, { x: 335, y: 100 }, { steps: 1 });
		expect(heard).toEqual(["start", "move", "end"]);
	});

	test("a quick drag glides on and stops within the list", () => {
		const { slot, list } = bar();
		swipe(slot, "left", 150);
		const released = list.x;
		seconds(0.2);
		// The list must have gone at least 20 further than where the finger left it, which only a
		// glide can do.
		expect(list.x).toBeLessThan(released - 20);
		seconds(5);
		// Four drags of 300 ask for more than the whole range of 600, so the list has to stop at
		// its limit.
		for (let i = 0; i < 4; i++) drag({ x: 500, y: 100 }, { x: 200, y: 100 });
		seconds(3);
		expect(list.x).toBe(-300);
	});

	test("a list pulled beyond its end comes back, also when the finger has rested", () => {
		const { view, list } = bar();
		view.scrollTo(0, 0);
		press({ x: 375, y: 100 });
		moveTo({ x: 375, y: 100 }, { x: 500, y: 100 });
		// The finger rests for a second, so no speed is left at the release, and the list must
		// come back merely because it stands beyond its end.
		seconds(1);
		lift({ x: 500, y: 100 });
		expect(list.x).toBeGreaterThan(300);
		seconds(2);
		expect(list.x).toBe(300);
	});

	test.each([
		[600, -400],
		[200, -200],
	])("scrolled to its end and then cut to %i, a list comes back into sight", (length, x) => {
		const { view, list } = bar();
		// With the anchor at 0, `list.x` is the left edge, and the view reaches from -200 to 200.
		// The end of a list of 1000 is then at 200 - 1000 = -800. Cut to 600 it ends at 200 - 600
		// = -400; cut to 200 it is shorter than the view and stands at the view's left edge, -200.
		list.anchorX = 0;
		view.scrollTo(1, 0);
		expect(list.x).toBe(-800);
		list.width = length;
		seconds(1);
		expect(list.x).toBe(x);
	});

	test.each([
		[1000, 0, 300],
		[1000, 0.25, 150],
		[1000, 1, -300],
		[1000, 7, -300],
		[200, 0.5, -100],
	])("a list of %i at the fraction %d stands at %i", (length, fraction, x) => {
		const { view, list } = bar(length);
		// The place is 300 - 600 * fraction, so 0.25 gives 150, and a fraction of 7 counts as 1. A
		// list of 200 has nothing to scroll and stays at the left edge: -200 + 100 = -100,
		// whatever the fraction.
		view.scrollTo(fraction, 0);
		expect([list.x, list.y]).toEqual([x, 0]);
		// Moved away first, so that the timed scroll has a way to go and can't pass by doing
		// nothing.
		list.x = 17;
		view.scrollTo(fraction, 0, 0.1);
		seconds(0.15);
		expect(list.x).toBeCloseTo(x);
	});
});

describe("pages", () => {
	function book(pages = 3) {
		const node = put("book", engine.scene, 600, 400);
		node.setPosition(375, 667);
		const content = put("pages", node);
		const view = node.add(PageView);
		view.content = content;
		const clicks: string[] = [];
		for (let i = 0; i < pages; i++) {
			const page = put(`${i}`, engine.scene, 600, 400);
			const button = put("button", page, 100, 100);
			button.add(Button);
			button.on("click", () => clicks.push(page.name));
			view.addPage(page);
		}
		const turns: number[] = [];
		view.onTurned = (page) => turns.push(page);
		return { node, view, clicks, turns, content };
	}

	test("a button on a page clicks, but not once the page moves", () => {
		const { view, clicks, turns } = book();
		tap({ x: 375, y: 667 });
		// A swipe of 30 is too short to turn the page, yet long enough to take the touch from the
		// button. The one click comes from the tap before.
		swipe({ x: 375, y: 667 }, "left", 30);
		seconds(1);
		expect([clicks, view.current, turns]).toEqual([["0"], 0, []]);
	});

	test.each<[string, (view: PageView) => void, number, number[]]>([
		["turned at once, no notice", (view) => view.turnTo(2, 0), 2, []],
		["turned in some time, one notice", (view) => view.turnTo(2, 0.2), 2, [2]],
		["to the same page, none", (view) => view.turnTo(0, 0.2), 0, []],
		["a long drag turns", () => slow(400, 150), 1, [1]],
		["a short slow one doesn't", () => slow(400, 300), 0, []],
		["a short quick one does", () => drag({ x: 400, y: 667 }, { x: 340, y: 667 }), 1, [1]],
		["there is nothing before the first page", () => drag({ x: 200, y: 667 }, { x: 500, y: 667 }), 0, []],
		[
			"swipes can be switched off",
			(view) => {
				view.swipes = false;
				drag({ x: 600, y: 667 }, { x: 200, y: 667 });
			},
			0,
			[],
		],
		[
			"switched off in mid-swipe, the page goes back",
			(view) => {
				press({ x: 600, y: 667 });
				moveTo({ x: 600, y: 667 }, { x: 200, y: 667 });
				// The finger has gone 400, far enough to turn, but what counts is whether swipes
				// are allowed when it lifts.
				view.swipes = false;
				lift({ x: 200, y: 667 });
			},
			0,
			[],
		],
	])("%s", (_name, act, page, notices) => {
		const { view, turns, content, clicks } = book();
		act(view);
		seconds(1);
		expect([view.current, turns]).toEqual([page, notices]);
		// Written as a subtraction because `toBe` tells 0 from -0, and -600 * 0 would be -0.
		expect(content.x).toBe(0 - 600 * page);
		// The tap proves that the current page really lies in the middle. Just one click in the
		// list also shows that none of the drags pressed a button.
		tap({ x: 375, y: 667 });
		expect(clicks).toEqual([`${page}`]);
	});

	// Sixty small steps keep the finger slow, so the distance alone decides: 250 turns the page
	// and 100 doesn't, whereas a quick drag of 60 does.
	function slow(from: number, to: number): void {
		press({ x: from, y: 667 });
		moveTo({ x: from, y: 667 }, { x: to, y: 667 }, 60);
		lift({ x: to, y: 667 });
	}

	test("a hidden view stands right when it is shown again", () => {
		const { node, view, content } = book();
		press({ x: 600, y: 667 });
		moveTo({ x: 600, y: 667 }, { x: 200, y: 667 });
		// The view is hidden in mid-swipe and the finger lifts while it can't be seen. Once shown,
		// it must not stay between two pages or finish the turn.
		node.active = false;
		lift({ x: 200, y: 667 });
		node.active = true;
		seconds(1);
		expect([view.current, content.x]).toEqual([0, 0]);
	});
});
