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
