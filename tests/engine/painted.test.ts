import { Container, Texture, TextureSource, type WebGLRenderer } from "pixi.js";
import { expect, test, vi } from "vitest";
import { type Node, type Picture, Skeleton, type SkeletonData, Sprite, use } from "../../engine";
import { Painted } from "../../engine/web/painted";
import { Painter } from "../../engine/web/painter";
import type { Pictures } from "../../engine/web/pictures";
import { picturesIn } from "../../engine/web/picturesIn";
import { Group } from "../../engine/web/placed";
import "../../engine/web/views/sprite";
import { frames, freshScene, Plain, put } from "./stage";

// The renderer's library asks for the browser's name when it is loaded.
vi.hoisted(() => vi.stubGlobal("navigator", { userAgent: "" }));

freshScene();

/** Shows each component as a picture that is stretched to twice its width. */
const painter = {
	homeless: new Set(),
	view: () => ({ body: new Group({ label: "picture" }), stretch: { x: 2, y: 1 }, update() {} }),
} as unknown as Painter;

test.each<[string, (node: Node) => void, number]>([
	["stands alone", () => {}, 2],
	["is scaled", (node) => (node.scale = 3), 6],
	["gets a child", (node) => put("child", node), 2],
	["loses its child", (node) => put("child", node).destroy(), 2],
	["gets another one beside it", (node) => node.add(Plain), 2],
])("a stretched picture that %s is as wide as its node", (_, change, width) => {
	const node = put("node");
	node.add(Plain);
	const painted = new Painted(node, painter);
	frames(1);
	change(node);
	painted.sync(node.changes);
	const stage = new Container({ children: [painted.holder] });
	expect(stage.getChildByLabel("picture", true)?.getGlobalTransform().a).toBe(width);
});

test("a scene waits for what it shows at first, wherever else that comes again, and draws it large enough", () => {
	const [here, there, both, face] = ["here", "there", "both", "face"].map((name) => ({
		name,
		width: 10,
		height: 10,
		svg: "",
	}));
	const sprite = (picture: Picture) => use(Sprite, { picture });
	const figure: SkeletonData = {
		name: "somebody",
		bones: [{ name: "root" }],
		slots: [{ name: "face", bone: "root" }],
		motions: { idle: { length: 1, pose: (_time, pose) => pose.picture("face", face) } },
	};
	const found = picturesIn({
		name: "scene",
		scale: 2,
		components: [sprite(here)],
		children: [
			{
				name: "end",
				active: false,
				children: [{ name: "place", components: [sprite(there), sprite(both)] }],
			},
			{ name: "start", scale: 0.5, components: [sprite(both)] },
			{ name: "somebody", components: [use(Skeleton, { data: figure, animation: "idle" })] },
		],
	});
	expect(found.get(here)).toEqual({ zoom: 2, when: "atOnce" });
	expect(found.get(there)).toEqual({ zoom: 2, when: "hidden" });
	expect(found.get(both)).toEqual({ zoom: 2, when: "atOnce" });
	expect(found.get(face), "what a motion begins with").toEqual({ zoom: 2, when: "atOnce" });
});

test("the sheet of a picture that shows another part in each frame doesn't hold on to them", () => {
	const source = new TextureSource({ width: 10, height: 10 });
	const whole = new Texture({ source });
	const painter = new Painter(
		{} as WebGLRenderer,
		{ textures: {}, texture: () => whole } as unknown as Pictures,
	);
	const gauge = put("gauge").add(Sprite);
	gauge.picture = { name: "gauge", width: 10, height: 10 };
	const view = painter.view(gauge);
	const held = source.listenerCount("resize");
	for (const amount of [0.2, 0.4, 0.6]) {
		gauge.fillAmount = amount;
		view?.update();
	}
	expect(source.listenerCount("resize")).toBe(held);
	expect(view?.body).toHaveProperty("texture.width", expect.closeTo(6));
});
