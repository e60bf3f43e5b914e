import { expect, test } from "vitest";
import { audio, Component, clock, KeyframeClips, type Node, Skeleton, tween } from "../../engine";
import { frames, freshScene, put } from "./stage";

freshScene();

const FRAME = 1 / 60;

/** Each starts something that would end within one frame. */
const beginnings: [string, (node: Node, done: () => void) => void][] = [
	["a component timer", (node, done) => node.get(Component)!.after(0, done)],
	["a wall-clock timer", (_, done) => clock.after(0, done)],
	["an answer from outside", (_, done) => clock.answer(done)],
	["a sound", (_, done) => audio.onEnd(audio.play({ name: "tick", length: 0 }), done)],
	["a tween", (node, done) => tween(node).call(done).start()],
	[
		"an animation",
		(node, done) => {
			const skeleton = node.get(Skeleton)!;
			skeleton.play("blink");
			skeleton.onComplete = done;
		},
	],
	[
		"a keyframe clip",
		(node, done) => {
			const clips = node.get(KeyframeClips)!;
			clips.clips = [
				{
					name: "",
					length: FRAME,
					frames: [
						{ time: 0, x: 0 },
						{ time: FRAME, x: 1 },
					],
				},
			];
			clips.play();
			node.on("look", () => node.x === 1 && done());
		},
	],
];

test.each(beginnings)("%s that begins early in a frame first advances in the next one", (_, begin) => {
	const node = put("node");
	node.add(Skeleton).data = { name: "", bones: [], slots: [], motions: { blink: { length: 0 } } };
	node.add(KeyframeClips);
	let done = 0;
	clock.answer(() => begin(node, () => done++));
	for (const expected of [0, 1]) {
		frames(1);
		node.emit("look");
		expect(done).toBe(expected);
	}
});

test("what goes along with a figure is where that is in the same frame", () => {
	const [figure, follower] = [put("figure"), put("follower")];
	class Follows extends Component {
		override updateLate(): void {
			this.node.x = figure.x;
		}
	}
	// It comes first, and yet sees where the other one has got to.
	follower.add(Follows);
	frames(1);
	tween(figure).to(0.1, { x: 60 }).start();
	for (let frame = 0; frame < 8; frame++) {
		frames(1);
		expect(follower.x).toBe(figure.x);
	}
	expect(follower.x).toBe(60);
	follower.active = false;
	figure.x = 0;
	frames(1);
	expect(follower.x, "hidden").toBe(60);
});
