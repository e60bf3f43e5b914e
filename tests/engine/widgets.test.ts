import { describe, expect, test } from "vitest";
import {
	Align,
	BatchItem,
	Button,
	Component,
	call,
	copyNode,
	Drawing,
	engine,
	instantiate,
	Label,
	Layout,
	Mask,
	type Node,
	type Picture,
	ProgressBar,
	RichText,
	ref,
	Slider,
	Sprite,
	Toggle,
	ToggleGroup,
	type TouchEvent,
	use,
} from "../../engine";
import { drag, lift, moveTo, press, tap } from "../support/touch";
import { frames, freshScene, put, seconds } from "./stage";

freshScene();

const cup: Picture = { name: "cup", width: 80, height: 60 };
const size = (node: Node) => [node.width, node.height];

test("a picture sizes its node before the next statement, unless the size is fixed", () => {
	const node = put("node", engine.scene, 10, 10);
	const sprite = node.add(Sprite);
	sprite.picture = cup;
	expect(size(node)).toEqual([80, 60]);
	sprite.picture = null;
	sprite.fixedSize = true;
	sprite.picture = { ...cup, width: 5 };
	expect(size(node)).toEqual([80, 60]);
	node.removeComponent(sprite);
	expect(size(node)).toEqual([80, 60]);
});

describe("labels", () => {
	const label = (text: string, width: number, settings: Partial<Label> = {}, type = Label) => {
		const made = put("label", engine.scene, width, 100).add(type);
		Object.assign(made, { size: 10, ...settings, text });
		return made;
	};
	const texts = (shown: Label) => shown.lines().map((line) => line.text);

	test.each([
		["今天天气很好", 40, ["今天天气", "很好"]],
		["今天天气，很好", 40, ["今天天", "气，很好"]],
		["他说（你）", 30, ["他说", "（你）"]],
		["one teapot", 40, ["one", "teapot"]],
		["teapotteapot", 30, ["teapo", "ttea", "pot"]],
		["一\n\n二", 40, ["一", "", "二"]],
		["", 40, [""]],
	])("%j breaks within %i", (text, width, lines) => {
		expect(texts(label(text, width, { wrap: true, align: "left" }))).toEqual(lines);
	});

	test.each([
		["今天天气真的很好", 70, ["今天天气", "真的很好"]],
		["好吧，今天天气真的很好", 90, ["好吧，", "今天天气真的很好"]],
		["今天天气，真的很好", 42, ["今天", "天气，", "真的很好"]],
		["one small teapot", 60, ["one small", "teapot"]],
	])("%j in the middle takes as few lines, evenly, by phrases and by words", (text, width, lines) => {
		expect(texts(label(text, width, { wrap: true }))).toEqual(lines);
	});

	test.each([
		["好吧，今天天气真的很好", 90, 0],
		["今天天气真的很好", 70, 1],
		["今天天气", 10, 7],
	])("%j is torn at %i by %i", (text, width, torn) => {
		expect(label(text, width, { wrap: true }).torn).toBe(torn);
	});

	test("lines stand where the alignment says", () => {
		const shown = label("一二\n三", 100, { align: "right", verticalAlign: "top", lineHeight: 2 });
		const places = () => shown.lines().map(({ x, y, width }) => [x, y, width].map(Math.round));
		expect(places()).toEqual([
			[32, 40, 18],
			[41, 20, 9],
		]);
		shown.align = "center";
		shown.verticalAlign = "center";
		expect(places()).toEqual([
			[-9, 10, 18],
			[-5, -10, 9],
		]);
	});

	test("a growing label sizes its node at once; a shrinking one keeps it and makes the text smaller", () => {
		const grown = label("一二三四五", 20, { wrap: true, grow: true });
		expect(size(grown.node)).toEqual([20, 37.5]);
		const shrunk = label("一二三四五", 25, { shrink: true });
		expect(size(shrunk.node)).toEqual([25, 100]);
		expect(shrunk.shownSize).toBeGreaterThan(5);
		expect(shrunk.lines()[0].width).toBeLessThanOrEqual(25);
		shrunk.text = 7;
		expect([shrunk.text, shrunk.shownSize]).toEqual(["7", 10]);
	});

	test("a long dash is written in one stroke that takes the room of its parts", () => {
		const shown = label("等——啊—", 200);
		const [before, dash, after] = shown.strokes();
		expect([before.text, dash.text, dash.stretch, after.text]).toEqual(["等", "—", 2, "啊—"]);
		expect([dash.x, after.x]).toEqual([before.x + before.width, dash.x + dash.width]);
		expect(shown.lines()).toHaveLength(1);
	});

	test("rich text colours its parts, over line breaks too", () => {
		const shown = label("还<color=#ff5a00>剩三</c>个", 20, { wrap: true }, RichText);
		expect(shown.lines().map(({ text, color }) => [text, color])).toEqual([
			["还", undefined],
			["剩", 0xff5a00],
			["三", 0xff5a00],
			["个", undefined],
		]);
	});
});

describe("buttons", () => {
	class Counter extends Component {
		calls: unknown[][] = [];
		count(...values: unknown[]): void {
			this.calls.push(values);
		}
	}
	const scene = {
		name: "scene",
		components: [use(Counter)],
		children: [
			{
				name: "button",
				width: 100,
				height: 100,
				components: [use(Button, { handlers: [call("", Counter, "count", "data")] })],
			},
		],
	};
	function open() {
		const root = instantiate(scene);
		engine.scene.addChild(root);
		root.setPosition(375, 667);
		const node = root.child("button")!;
		return { root, node, button: node.get(Button)!, counter: root.get(Counter)! };
	}

	test("a click calls the handlers with an event of the button's node, then the node's listeners", () => {
		const { node, button, counter } = open();
		const order: unknown[] = [];
		node.on("click", (clicked) => order.push(counter.calls.length, clicked));
		tap(node);
		expect(order).toEqual([1, button]);
		expect((counter.calls[0][0] as TouchEvent).target).toBe(node);
		expect(counter.calls[0][1]).toBe("data");
	});

	test("it looks pressed within a frame, while its scale stays", () => {
		const { node } = open();
		press(node);
		expect([node.shownScale, node.scale]).toEqual([0.92, 1]);
		moveTo(node, { x: 700, y: 667 }, 1);
		expect(node.shownScale).toBe(1);
		lift({ x: 700, y: 667 });
	});

	test.each<[string, (button: Button) => void]>([
		["cannot be pressed", (button) => (button.interactable = false)],
		["is switched off", (button) => (button.enabled = false)],
		[
			"is switched off and on",
			(button) => {
				button.enabled = false;
				button.enabled = true;
			},
		],
		["is hidden", (button) => (button.node.active = false)],
	])("no click comes when the button %s under the finger", (_name, change) => {
		const { node, button, counter } = open();
		press(node);
		change(button);
		lift({ x: 375, y: 667 });
		expect([counter.calls, node.shownScale]).toEqual([[], 1]);
	});

	test("a copy keeps its wiring: inside the copied tree to the copy", () => {
		const { root, node, counter } = open();
		const twin = copyNode(root);
		const lone = copyNode(node);
		engine.scene.addChild(twin);
		tap(twin.child("button")!);
		expect([counter.calls.length, twin.get(Counter)!.calls.length]).toEqual([0, 1]);
		twin.destroy();
		engine.scene.addChild(lone);
		tap(lone);
		expect(counter.calls).toHaveLength(1);
	});
});

describe("layouts", () => {
	function list(settings: Partial<Layout>, sizes: [number, number][]) {
		const node = put("list", engine.scene, 100, 100);
		const layout = node.add(Layout);
		Object.assign(layout, settings);
		const children = sizes.map(([width, height], i) => put(`${i}`, node, width, height));
		frames(1);
		return { node, layout, children };
	}
	const places = (nodes: readonly Node[]) => nodes.map((node) => [node.x, node.y]);

	test.each<[Partial<Layout>, number[][], number[]]>([
		[
			{ kind: "row", spacingX: 10, paddingLeft: 5 },
			[
				[-30, 0],
				[10, 0],
				[60, 0],
			],
			[100, 100],
		],
		[
			{ kind: "row", spacingX: -10, grow: true },
			[
				[-30, 0],
				[-10, 0],
				[20, 0],
			],
			[90, 100],
		],
		[
			{ kind: "column", paddingTop: 10, grow: true },
			[
				[0, 20],
				[0, -5],
				[0, -30],
			],
			[100, 80],
		],
		[
			{ kind: "grid", spacingX: 5, spacingY: 5 },
			[
				[-35, 40],
				[0, 35],
				[-25, 5],
			],
			[100, 100],
		],
	])("%j", (settings, expected, nodeSize) => {
		const { node, children } = list(settings, [
			[30, 20],
			[30, 30],
			[50, 20],
		]);
		expect(places(children)).toEqual(expected);
		expect(size(node)).toEqual(nodeSize);
	});

	test("it follows zIndex, skips hidden children, and leaves one that a script has moved", () => {
		const { children, layout } = list({}, [
			[20, 20],
			[20, 20],
			[20, 20],
		]);
		const xs = () => children.map((child) => child.x);
		expect(xs()).toEqual([-40, -20, 0]);
		children[1].x = 300;
		frames(2);
		expect(xs()).toEqual([-40, 300, 0]);
		children[0].zIndex = 1;
		frames(1);
		expect(xs()).toEqual([0, -40, -20]);
		layout.enabled = false;
		children[1].active = false;
		frames(1);
		expect(xs()).toEqual([0, -40, -20]);
		layout.enabled = true;
		frames(1);
		expect(xs()).toEqual([-20, -40, -40]);
		children[2].width = 40;
		frames(1);
		expect(xs()).toEqual([0, -40, -30]);
	});

	test("an outer layout follows an inner one that grows, within the same frame", () => {
		const { node } = list({ kind: "column", grow: true }, [[50, 10]]);
		const inner = put("inner", node, 50, 0);
		Object.assign(inner.add(Layout), { kind: "column", grow: true });
		put("row", inner, 50, 70);
		frames(1);
		expect([inner.height, node.height]).toEqual([70, 80]);
	});
});

test("a progress bar keeps its value as written and shows that part of its picture", () => {
	const node = put("bar");
	const bar = node.add(ProgressBar);
	bar.bar = node.add(Sprite);
	bar.progress = 1 / 3;
	expect([bar.progress, bar.bar.fill]).toEqual([1 / 3, { start: 0, amount: 1 / 3 }]);
});

test("a slider's handle follows the finger without a jump and stops at the ends", () => {
	const values: number[] = [];
	class Watch extends Component {
		hear(slider: Slider): void {
			values.push(slider.value);
		}
	}
	const root = instantiate({
		name: "slider",
		width: 200,
		height: 40,
		components: [use(Watch), use(Slider, { handle: ref("knob"), handlers: [call("", Watch, "hear")] })],
		children: [{ name: "knob", width: 40, height: 40 }],
	});
	engine.scene.addChild(root);
	root.setPosition(375, 667);
	const slider = root.get(Slider)!;
	slider.value = 0.5;
	drag({ x: 385, y: 667 }, { x: 435, y: 667 }, { steps: 1 });
	expect([slider.value, slider.handle!.x, values]).toEqual([0.75, 50, [0.75]]);
	drag({ x: 435, y: 667 }, { x: 700, y: 667 }, { steps: 1 });
	expect([slider.value, slider.handle!.x]).toEqual([1, 100]);
	slider.enabled = false;
	drag({ x: 435, y: 667 }, { x: 300, y: 667 });
	expect(slider.value).toBe(1);
});

test("of the toggles in a group one is on", () => {
	const group = put("group");
	group.setPosition(100, 100);
	group.add(ToggleGroup);
	const toggles = [0, 1, 2].map((i) => {
		const node = put(`${i}`, group, 50, 50);
		node.x = i * 100;
		const toggle = node.add(Toggle);
		toggle.mark = put("mark", node);
		return toggle;
	});
	for (const i of [0, 2, 2]) tap(toggles[i].node);
	expect(toggles.map((toggle) => [toggle.checked, toggle.mark!.active])).toEqual([
		[false, false],
		[false, false],
		[true, true],
	]);
});

test("a line can be led on after it was drawn", () => {
	const drawing = put("board").add(Drawing);
	drawing.moveTo(0, 0);
	drawing.lineTo(5, 5);
	drawing.stroke();
	drawing.lineTo(9, 5);
	drawing.stroke();
	expect(drawing.strokes.map((stroke) => stroke.points.map(({ x }) => x))).toEqual([
		[0, 5],
		[5, 9],
	]);
	drawing.clear();
	expect(drawing.strokes).toEqual([]);
});

test("what is aligned keeps its place on every screen, and a cover fills it", () => {
	const canvas = put("canvas");
	canvas.setPosition(375, 667);
	const corner = put("corner", canvas, 100, 50);
	Object.assign(corner.add(Align), { right: 20, top: 10 });
	const cover = put("cover", canvas);
	cover.add(Align).fill = true;
	engine.fit(750, 1534);
	expect([corner.x, corner.y]).toEqual([375 - 70, 767 - 35]);
	expect(size(cover)).toEqual([750, 1534]);
	engine.fit(750, 1334);
	expect([corner.y, cover.height]).toEqual([667 - 35, 1334]);
	seconds(0.1);
});

test("like nodes of many items are drawn one after another, without what is out of sight", () => {
	const window = put("window", engine.scene, 100, 100);
	const list = put("list");
	const batch = list.add(BatchItem);
	batch.culling = window;
	for (const [i, x] of [0, 90, 300].entries()) {
		const item = put(`item${i}`, list, 100, 100);
		item.x = x;
		const lock = put(`lock${i}`, item);
		lock.active = i === 0;
		const view = put(`view${i}`, item);
		view.add(Mask);
		put("clipped", view);
		put(`name${i}`, item);
	}
	const drawn = () => {
		batch.regroup();
		return batch.queue.map((group) => group.map(({ name }) => name).join(" "));
	};
	expect(drawn()).toEqual(["item0 item1", "lock0 lock1", "view0 view1", "name0 name1"]);
	list.children[0].opacity = 0;
	expect(drawn()).toEqual(["item1", "lock1", "view1", "name1"]);
	expect(list.children[1].children.map(({ name }) => name)).toEqual(["lock1", "view1", "name1"]);
});
