import { engine, Node, Skeleton, type SkeletonData, tween } from "../../engine";
import type { Bench } from "../bench.mjs";
import { makeYardstick, median } from "../yardstick.ts";

const FIGURES = 30;
const NODES = 200;
const SECONDS = 300;

const figure: SkeletonData = {
	name: "figure",
	bones: [{ name: "root" }, { name: "head", parent: "root", y: 100 }],
	slots: [],
	motions: {
		idle: {
			length: 0.8,
			events: [{ time: 0.4, name: "step" }],
			pose: (time, pose) => pose.bone("head", { angle: time * 10 }),
		},
	},
};

/** A level in full swing: figures that loop, one of them carrying a thing, others that move, and still ones. */
function level(): Node {
	const root = new Node("level");
	for (let i = 0; i < FIGURES; i++) {
		const node = new Node(`figure${i}`, 100, 200);
		const skeleton = node.add(Skeleton);
		skeleton.data = figure;
		skeleton.play("idle", true);
		skeleton.onComplete = () => {};
		root.addChild(node);
		if (i % 5 === 0)
			tween(node)
				.forever(tween().by(0.5, { x: 10 }).by(0.5, { x: -10 }))
				.start();
	}
	const carrier = new Node("BONE_NODES");
	carrier.addChild(new Node("BONE:root"));
	root.children[0].addChild(carrier);
	for (let i = root.descendants().length; i < NODES; i++)
		root.children[i % FIGURES].addChild(new Node("thing", 50, 50));
	return root;
}

/** What the rules of a level cost in Node.js, where nobody draws: the plays of all levels stand on it. */
const oneSecond: Bench = async () => {
	engine.reset();
	engine.scene.addChild(level());
	const yardstick = makeYardstick();
	const times: number[] = [];
	const ratios: number[] = [];
	for (let second = 0; second < SECONDS; second++) {
		const start = performance.now();
		for (let frame = 0; frame < 60; frame++) engine.step(1 / 60);
		const time = performance.now() - start;
		times.push(time);
		ratios.push(time / yardstick());
	}
	engine.reset();
	return [
		{ name: `a second of a level with ${NODES} nodes in Node.js, ms`, value: median(times) },
		{ name: "the same against the yardstick", value: median(ratios), bound: 1 },
	];
};
export default oneSecond;
