import { describe, expect, it } from "vitest";
import { clock, Node } from "../../engine";
import { ArrayUtil } from "../../game/scripts/utils/ArrayUtil";
import { DictionaryUtil } from "../../game/scripts/utils/DictionaryUtil";
import { MathUtil } from "../../game/scripts/utils/MathUtil";
import { ObjectUtil } from "../../game/scripts/utils/ObjectUtil";
import { StringUtil } from "../../game/scripts/utils/StringUtil";
import { TimeUtils } from "../../game/scripts/utils/TimeUtils";
import { Tools } from "../../game/scripts/utils/Tools";

it.each([
	["too short", 0, 19.9, ""],
	["up", 0, 20, "up"],
	["down on a tie", -30, -30, "down"],
	["left", -31, 30, "left"],
	["right", 31, -30, "right"],
])("a swipe: %s", (_what, x, y, expected) => {
	const ways = (["left", "right", "up", "down"] as const).filter((way) =>
		Tools.checkDir({ x: 0, y: 0 }, { x, y }, way),
	);
	expect(ways.join()).toBe(expected);
});

it("a touch-map box ignores scale and turn and lies round the anchor", () => {
	const node = new Node("spot", 100, 40);
	Object.assign(node, { anchorX: 0, anchorY: 0, x: 200, y: 300, scale: 2, angle: 30 });
	expect(Tools.getBoundingBoxToWorld(node)).toEqual({ x: 150, y: 280, width: 100, height: 40 });
});

it("taps on a node count up until there is a pause", () => {
	const node = new Node("nose");
	const counts = [0, 800, 800, 1200, 100].map((pause) => {
		clock.advance(pause);
		return ObjectUtil.doubleTouch(node);
	});
	expect(counts).toEqual([1, 2, 3, 1, 2]);
	expect(node.fields.touchCount).toBe(2);
});

describe("numbers and lists", () => {
	it("random numbers reach both ends and nothing else", () => {
		const drawn = new Set(Array.from({ length: 500 }, () => MathUtil.randomNum(1, 3)));
		expect([...drawn].sort()).toEqual([1, 2, 3]);
	});

	it("lists are cut, mixed and drawn from without loss or repeats", () => {
		const list = Array.from({ length: 14 }, (_, i) => i);
		expect(ArrayUtil.group(list, 6).map((page) => page.length)).toEqual([6, 6, 2]);
		expect(ArrayUtil.randomDaLuan(list).sort((a, b) => a - b)).toEqual(list);
		expect(new Set(ArrayUtil.getRandomUniqueElements(list, 3)).size).toBe(3);
		expect(ArrayUtil.getRandomUniqueElements([1], 3)).toEqual([1]);
	});

	it("a dictionary takes a number for its text, and any word for a name", () => {
		const words = new DictionaryUtil<string>();
		expect(words.get("constructor")).toBeUndefined();
		words.set("b", "last");
		words.set(10, "ten");
		words.set("2", "two");
		expect([words.get("10"), words.has(2), words.values()]).toEqual(["ten", true, ["two", "ten", "last"]]);
		words.delete(2);
		expect(words.has("2")).toBe(false);
	});
});

it.each([
	["2.32.1", "2.32.1", 0],
	["2.32", "2.32.1", -1],
	["2.32.10", "2.32.9", 1],
	["3", "2.99.99", 1],
])("version %s against %s", (a, b, expected) => {
	expect(Math.sign(StringUtil.compareVersion(a, b))).toBe(expected);
});

it("dates are those of the device's calendar", () => {
	const date = new Date(2024, 2, 5, 9, 7, 2);
	expect(TimeUtils.getNowFormatDate(date)).toBe("20240305");
});
