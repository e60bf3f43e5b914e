import { expect, test } from "vitest";
import { doll, jump, skeleton, walk } from "../../content/kit/figures";
import { Skeleton } from "../../engine";
import { playCues, type Stage } from "../../game/scripts/frames/shared/cues";
import { gather } from "../../game/scripts/frames/shared/gather";
import { freshScene, put, seconds } from "../engine/stage";

freshScene();

/** Somebody who jumps. */
function jumper(name: string, x: number, y = -250, scale = 1) {
	const node = put(name);
	Object.assign(node, { x, y, width: 190, scaleX: scale, scaleY: scale });
	const figure = node.add(Skeleton);
	figure.data = skeleton(name, doll("man"), { idle: jump, jumps: jump, walk });
	figure.play("jumps", true);
	return node;
}

/** The scene goes on by `arrive`. */
function play(x: number, ...people: readonly ReturnType<typeof jumper>[]) {
	let arrive = () => {};
	const stage: Partial<Stage> = {
		thing: (name) => people.find((one) => one.name === name) ?? null,
		playSpine: (figure, name, loop) => void figure?.play(name, loop),
		after: (_seconds, next) => (arrive = next),
	};
	let isOver = false;
	playCues([gather(x, ...people.map(({ name }) => name), "nobody")], stage as Stage, () => (isOver = true));
	return { arrive: () => arrive(), isOver: () => isOver };
}

const doing = (one: ReturnType<typeof jumper>) => one.get(Skeleton)?.animation;

test("people walk up to each other in the order in which they stood, and go on with what they did", () => {
	const [right, left, child] = [
		jumper("right", 290),
		jumper("left", -300, -230),
		jumper("child", 0, -260, 0.6),
	];
	const scene = play(20, right, left, child);
	expect([right, left, child].map(doing)).toEqual(["walk", "walk", "walk"]);
	expect(scene.isOver()).toBe(false);
	seconds(1);
	scene.arrive();
	expect([left, child, right].map(({ x, y }) => [Math.round(x), y])).toEqual([
		[-162, -230],
		[20, -260],
		[202, -250],
	]);
	expect([right, left, child].map(doing)).toEqual(["jumps", "jumps", "jumps"]);
	expect(scene.isOver()).toBe(true);
});

test("whoever begins something else on the way keeps doing it, and whoever is gone takes no room", () => {
	const [first, second, gone] = [jumper("first", -300), jumper("second", 300), jumper("gone", 0)];
	gone.active = false;
	const scene = play(0, first, second, gone);
	first.get(Skeleton)?.play("idle", true);
	seconds(1);
	scene.arrive();
	expect([first, second].map(doing)).toEqual(["idle", "jumps"]);
	expect([first.x, second.x].map(Math.round)).toEqual([-110, 110]);
});
