import { Container, Texture, TextureSource, type WebGLRenderer } from "pixi.js";
import { expect, onTestFinished, test, vi } from "vitest";
import { engine, type Node, type Picture, Skeleton, type SkeletonData, Sprite, use } from "../../engine";
import { Painted } from "../../engine/web/painted";
import { Painter } from "../../engine/web/painter";
import type { Pictures } from "../../engine/web/pictures";
import { picturesIn } from "../../engine/web/picturesIn";
import { Group } from "../../engine/web/placed";
import "../../engine/web/views/figure";
import "../../engine/web/views/sprite";
import { frames, freshScene, Plain, put } from "./stage";

// The renderer's library asks for the browser's name when it is loaded.
vi.hoisted(() => vi.stubGlobal("navigator", { userAgent: "" }));

freshScene();

/** Shows each component as a picture that is stretched to twice its width. */
const painter = {
	homeless: new Set(),
	// Each call makes a new body, so a view that is asked for again doesn't share its group with
	// the old one.
	view: () => ({ body: new Group({ label: "picture" }), stretch: { x: 2, y: 1 }, update() {} }),
} as unknown as Painter;

// The width is the stretch of 2 times the node's scale, so a scale of 3 gives 6. The other changes
// rearrange what hangs around the picture, and the stretch must neither get lost nor be applied
// twice.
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
	// No painter runs in the draw phase here, so the node's changes are handed over by hand.
	painted.sync(node.changes);
	const stage = new Container({ children: [painted.holder] });
	// In an unturned transform, a is the horizontal scale, multiplied up from the picture to the
	// stage.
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
	// Seen twice: hidden at zoom 2, and shown at 2 × 0.5 = 1. The larger zoom and the earlier
	// moment win, though they come from different places.
	expect(found.get(both)).toEqual({ zoom: 2, when: "atOnce" });
	expect(found.get(face), "what a motion begins with").toEqual({ zoom: 2, when: "atOnce" });
});

/** Writes down for each frame that is drawn where pictures are seen in it. */
function drawsOfFrames(): number[][] {
	const draws: number[][] = [];
	// Adds up the shifts on the way down, so each number is a picture's x on the stage. Scale and
	// turn of the parents are left out, which is enough for the plain nodes used here. Something
	// invisible hides its whole branch, and a picture squeezed to no width isn't counted.
	const seenIn = (one: Container, x = 0): number[] => {
		if (!one.visible) return [];
		const here = x + one.localTransform.tx;
		const isSeen = "texture" in one && one.localTransform.a !== 0;
		return [...(isSeen ? [here] : []), ...one.children.flatMap((child) => seenIn(child, here))];
	};
	const whole = new Texture({ source: new TextureSource({ width: 10, height: 10 }) });
	const painter = new Painter(
		{ render: (stage: Container) => draws.push(seenIn(stage)) } as unknown as WebGLRenderer,
		{ textures: {}, texture: () => whole } as unknown as Pictures,
	);
	// What during returns is run when the test ends, so this painter doesn't go on drawing in
	// later tests.
	onTestFinished(engine.during("draw", () => painter.paint()));
	return draws;
}

const thing = (name: string, parent: Node): Node => {
	const node = put(name, parent, 10, 10);
	node.add(Sprite).picture = { name, width: 10, height: 10 };
	return node;
};

/** A lamp at 30 in a room at 100. */
function lampInRoom(): { draws: number[][]; room: Node; lamp: Node } {
	const room = put("room");
	room.x = 100;
	const lamp = thing("lamp", room);
	lamp.x = 30;
	const draws = drawsOfFrames();
	frames(1);
	// The lamp is seen at 100 + 30. Taking the entry out leaves the list empty, so the tests count
	// from their own change on.
	expect(draws.splice(0)).toEqual([[130]]);
	return { draws, room, lamp };
}

test.each<[string, (lamp: Node, room: Node) => void]>([
	["is hidden", (lamp) => (lamp.active = false)],
	["is hidden with its room", (_, room) => (room.active = false)],
	["moves while its room is hidden", (lamp, room) => [(lamp.x = 1), (room.active = false)]],
	["is destroyed", (lamp) => lamp.destroy()],
	["is taken out", (lamp) => lamp.removeFromParent()],
	[
		"goes to somebody who is hidden",
		(lamp) => {
			const other = put("other");
			other.active = false;
			other.addChild(lamp);
		},
	],
])("a thing that %s vanishes at once, and then costs no frame", (_, change) => {
	const { draws, room, lamp } = lampInRoom();
	change(lamp, room);
	frames(1);
	lamp.x += 5;
	frames(3);
	// One frame was drawn, with nothing in it. An empty outer list would mean that the lamp was
	// never wiped off, a second entry that moving it unseen still cost a frame.
	expect(draws).toEqual([[]]);
});

test("what changes while it is hidden costs no frame, and comes back as it is by then", () => {
	const { draws, room, lamp } = lampInRoom();
	room.active = false;
	frames(1);
	// Drops the frame that wiped the room; what counts is what follows.
	draws.length = 0;
	for (const x of [40, 50]) {
		lamp.x = x;
		thing("more", room).x = x + 1;
		frames(1);
	}
	expect(draws).toEqual([]);
	room.active = true;
	frames(1);
	// The lamp comes back at its last x, 100 + 50, and the two things added meanwhile at 100 + 41
	// and 100 + 51, in the order of the children.
	expect(draws).toEqual([[150, 141, 151]]);
});

test("a figure that plays a motion without moving costs no frame", () => {
	const figure = put("figure", undefined, 100, 100).add(Skeleton);
	const body = { name: "body", width: 100, height: 100 };
	const draws = drawsOfFrames();
	// Counts the frames drawn in half a second of a motion whose bone goes from 0 to far in one
	// second. With 60 it moves by one in each frame, so each of the 30 is drawn; with 0 the clock
	// runs on, but the pose stays the same.
	const drawnWhile = (far: number) => {
		figure.data = {
			name: "doll",
			bones: [{ name: "root" }],
			slots: [{ name: "body", bone: "root", picture: body }],
			motions: { sways: { length: 1, pose: (time, pose) => pose.bone("root", { x: far * time }) } },
		};
		figure.play("sways");
		// New data has to be drawn at first even if nothing moves, so these frames are not
		// counted.
		frames(2);
		draws.length = 0;
		frames(30);
		return draws.length;
	};
	expect(drawnWhile(0)).toBe(0);
	expect(drawnWhile(60)).toBe(30);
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
	// A texture listens to its source for a resize. Counting starts once the view exists, so a
	// part that is replaced but not let go would show up as one listener more.
	const held = source.listenerCount("resize");
	for (const amount of [0.2, 0.4, 0.6]) {
		gauge.fillAmount = amount;
		view?.update();
	}
	expect(source.listenerCount("resize")).toBe(held);
	// Six tenths of a picture that is 10 wide.
	expect(view?.body).toHaveProperty("texture.width", expect.closeTo(6));
});
