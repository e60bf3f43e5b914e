import { afterEach, describe, expect, it, vi } from "vitest";
import { clock, Node } from "../../engine";
import { ClickSceneFrame } from "../../game/scripts/frames/find/ClickSceneFrame";
import { ToolkitFrame } from "../../game/scripts/frames/shared/ToolkitFrame";
import { ArrayUtil } from "../../game/scripts/utils/ArrayUtil";
import { DictionaryUtil } from "../../game/scripts/utils/DictionaryUtil";
import { MathUtil } from "../../game/scripts/utils/MathUtil";
import { ObjectUtil } from "../../game/scripts/utils/ObjectUtil";
import { PhysicsUtil } from "../../game/scripts/utils/PhysicsUtil";
import { RegexUtil } from "../../game/scripts/utils/RegexUtil";
import { StringUtil } from "../../game/scripts/utils/StringUtil";
import { TimeUtils } from "../../game/scripts/utils/TimeUtils";
import { Tools } from "../../game/scripts/utils/Tools";
import { TweenUtil } from "../../game/scripts/utils/TweenUtil";
import { freshScene, put, seconds } from "../engine/stage";

freshScene();
afterEach(() => vi.restoreAllMocks());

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

describe("a level of the toolkit", () => {
	class Level extends ToolkitFrame {
		override tasks: number[] = [];
	}
	const level = new Level();

	it("draws whole numbers between two others, both included, in either order", () => {
		const random = vi.spyOn(Math, "random");
		const draws = [0, 0.999].flatMap((chance) => {
			random.mockReturnValue(chance);
			return [level.getRandomNumber(2, 5), level.getRandomNumber(5, 2)];
		});
		expect(draws).toEqual([2, 2, 5, 5]);
	});

	it.each([
		["nv12_3", 12],
		["007", 7],
		["nv", null],
	])("reads the first number in %j", (text, number) => {
		expect(level.extractNumberFromString(text)).toBe(number);
	});

	it.each([
		[[], true],
		[[1, 0], false],
		[[1, 1], true],
	])("with the tasks %j has none left: %s", (tasks, isOver) => {
		level.tasks = tasks;
		expect(level.isOver()).toBe(isOver);
	});
});

describe("whatever reveals a target moves the hint on to it, if that was about it", () => {
	const level = new Node("Level9904").add(class extends ClickSceneFrame {});
	const [mask, map, click] = ["mask", "map", "click"].map((name) => new Node(name));
	const [zero, nine] = ["0", "9"].map((name) => new Node(name));
	level.node.addChild(mask);
	mask.addChild(map);
	map.addChild(click);
	for (const target of [zero, nine]) click.addChild(target);

	it.each<[string, hinted: string, call: () => void, ringed: Node | null]>([
		["showQuan2", "9", () => level.showQuan2(), nine],
		["showQuan2", "0", () => level.showQuan2(), null],
		["showQuan3", "0", () => level.showQuan3(nine, zero), zero],
		["showQuan4", "0", () => level.showQuan4(nine, zero), zero],
		["showQuan4", "9", () => level.showQuan4(nine, zero), null],
		["showClick", "9", () => level.showClick(nine), nine],
		["showClick", "", () => level.showClick(nine), null],
	])("%s after a hint for %j", (_name, hinted, call, ringed) => {
		const rings = vi.spyOn(level, "showQuan").mockReturnValue();
		rings.mockClear();
		level.isClickNodeName = hinted;
		call();
		expect(rings.mock.calls).toEqual(ringed ? [[ringed, "green"]] : []);
	});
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

const date = new Date(2024, 2, 5, 9, 7, 2);
const SIX = [1, 2, 3, 4, 5, 6];

/** What is the same at each call. */
it.each([
	["sign", [MathUtil.sign(-3), MathUtil.sign(0)], [-1, 0]],
	["clamp", [1, 5, 9].map((x) => MathUtil.clamp(x, 2, 8)), [2, 5, 8]],
	["progress and lerp", [MathUtil.progress(10, 20, 2), MathUtil.lerp(10, 20, 2)], [30, 20]],
	["lerpAngle", [MathUtil.lerpAngle(350, 10, 0.5), MathUtil.lerpAngle(10, 350, 0.5)], [0, 0]],
	["angleTowards", [MathUtil.angleTowards(350, 20, 10), MathUtil.angleTowards(350, 10, 30)], [0, 370]],
	["getMoveDirection", MathUtil.getMoveDirection({ x: 0, y: 0 }, { x: 0, y: 19 }), "none"],
	["two decimals", [1.259, 7].map((x) => MathUtil.formatWithTwoDecimalPlaces(x, 0)), ["1.25", "7"]],
	["orders", [3, 9, 5].map((orderId) => ({ orderId })).sort(ArrayUtil.compareReverseOrder)[0].orderId, 9],
	["order the other way", ArrayUtil.compareOrder({ orderId: 3 }, { orderId: 9 }), -1],
	["combineArrays", ArrayUtil.combineArrays([1], [2, 3]), [1, 2, 3]],
	["noRepeated", ArrayUtil.noRepeated([1, "1", 2, 1]), [1, 2]],
	["getSameValue", ArrayUtil.getSameValue<unknown>([1, 2, 3], ["3", 1, 1]), [1, 1, 3]],
	["splitArray", ArrayUtil.splitArray([...SIX, 7], 2), [[1, 2], [3, 4], [5, 6], [7]]],
	[
		"numberToThousand",
		[999, 1500, 1e9].map((x) => StringUtil.numberToThousand(x)),
		["999", "1.50K", "1.00G"],
	],
	["numberToTenThousand", StringUtil.numberToTenThousand(123456), "12.35万"],
	["format", StringUtil.format(date, "yyyy-MM-dd hh:mm:ss q"), "2024-03-05 09:07:02 1"],
	["a short year", StringUtil.format(date, "yy/M/d"), "24/3/5"],
	["stringToArray", [StringUtil.stringToArray1(""), StringUtil.stringToArray3("a:b")], [[], ["a", "b"]]],
	["sub", [4, 5, 6].map((width) => StringUtil.sub("下雨了", width, true)), ["下雨...", "下雨了", "下雨了"]],
	["stringLen", StringUtil.stringLen("下雨a"), 5],
	["setString", [4, 7].map((width) => StringUtil.setString("下雨了", width)), ["下雨...", "下雨了"]],
	[
		"parseStringArray",
		StringUtil.parseStringArray("{1,2},{3,4}"),
		[
			[1, 2],
			[3, 4],
		],
	],
	["percentToNumber", ["45%", "12.5%", "%"].map(StringUtil.percentToNumber), [0.45, 1.25, 1]],
	["isAllChinese", ["", "下雨", "下a"].map(RegexUtil.isAllChinese), [true, true, false]],
	["isDoubleWord", ["", "é", "a雨"].map(RegexUtil.isDoubleWord), [false, false, true]],
	["collision groups", [PhysicsUtil.DEFAULT.mask, PhysicsUtil.GAME_OWNER.mask], [1, 4]],
	["GetChinese", [new Tools().GetChinese(), new Tools().GetChinese("a雨b雪")], ["", ["雨", "雪"]]],
	["getNowFormatDate", TimeUtils.getNowFormatDate(date), "20240305"],
	["isSameDay", [5, 6].map((day) => TimeUtils.isSameDay(date, new Date(2024, 2, day))), [true, false]],
	[
		"getTimeByHours",
		[30, 90].map((x) => TimeUtils.getTimeByHours(x * 60_000)),
		[
			[0, 30],
			[1.5, 30],
		],
	],
	["diffDay", TimeUtils.diffDay(new Date(2024, 2, 8), date), 2],
	["timestampToTime", TimeUtils.timestampToTime(date.getTime() / 1000), "2024-03-05 9:7:2"],
	["timeTotimestamp", TimeUtils.timeTotimestamp("1970-01-01T00:01:00.5Z"), 60.5],
])("%s", (_what, got: unknown, expected: unknown) => {
	expect(got).toEqual(expected);
});

/** What chance decides, when it draws the lowest number and the highest. */
it.each([
	["numToArray", () => MathUtil.numToArray(10, 3), [1, 1, 8], [8, 1, 1]],
	["getRandomValueInArray2", () => ArrayUtil.getRandomValueInArray2([1, 2, 3], 1), 2, 3],
	[
		"get_weight_random",
		() => ArrayUtil.get_weight_random([{ id: "never" }, { id: "a", percent: 1 }, { id: "b", percent: 2.9 }]),
		"a",
		"b",
	],
	["guid", StringUtil.guid, "00000000-0000-0000-0000-000000000000", "ffffffff-ffff-ffff-ffff-ffffffffffff"],
	["probability", () => MathUtil.probability(0.5), true, false],
])("%s by chance", (_what, draw: () => unknown, lowest: unknown, highest: unknown) => {
	const chance = vi.spyOn(Math, "random").mockReturnValue(0);
	expect(draw()).toEqual(lowest);
	chance.mockReturnValue(0.999);
	expect(draw()).toEqual(highest);
});

it("points on a circle end above its centre", () => {
	const points = MathUtil.getCirclePoints(10, { x: 5, y: 5 }, 4, 0).map(({ x, y }) => [x, y].map(Math.round));
	expect(points).toEqual([
		[-5, 5],
		[5, -5],
		[15, 5],
		[5, 15],
	]);
});

it("what is hit of a target is its child, while all of it is shown", () => {
	const [lamp, moth] = ["lamp", "moth"].map((name) => put(name));
	lamp.addChild(Object.assign(new Node("rect", 40, 40), { x: 100 }));
	moth.setSize(20, 20);
	const hits = () => [
		Tools.isTouch(lamp, { x: 120, y: 0 }),
		Tools.isTouch2(lamp, { x: 120, y: 0 }),
		Tools.isTouch_Prop(moth, lamp),
	];
	expect(hits()).toEqual([true, true, false]);
	moth.x = 70;
	expect(hits()).toEqual([true, true, true]);
	lamp.active = false;
	expect(hits()).toEqual([false, false, false]);
	expect([Tools.isTouch(null, { x: 0, y: 0 }), Tools.isTouch(moth, null)]).toEqual([false, false]);
});

it.each([
	["jump", () => TweenUtil.jump(1), 0.1, { y: 50 }, 0.2],
	["jumpAndZoom", () => TweenUtil.jumpAndZoom(1, 2), 0.1, { y: 50, scaleX: 2.4 }, 0.2],
	["zoomAction", () => TweenUtil.zoomAction(0.1, 1), 0.1, { scaleX: 0.8 }, 0.4],
	["blink", TweenUtil.blink, 0.25, { opacity: 0 }, 1],
	["SHAKING", TweenUtil.SHAKING, 0.06, { scaleY: 1.3 }, 0.34],
	["shakeAction", () => TweenUtil.shakeAction(2, 10), 0.1, { angle: -10 }, 0.8],
	["ParabolaTo", () => TweenUtil.ParabolaTo(1, { x: 0, y: 0 }, { x: 0, y: 0 }, 80), 0.5, { y: 60 }, 1],
])("%s moves a thing and brings it to rest", (name, recipe, after, seen, length) => {
	const node = put(name);
	recipe().on(node).start();
	seconds(after);
	for (const [key, value] of Object.entries(seen)) expect(node[key as "y"], key).toBeCloseTo(value, 0);
	seconds(length - after + 0.1);
	expect([node.y, node.angle, node.opacity, node.scaleX % 1]).toEqual([0, 0, 255, 0]);
});
