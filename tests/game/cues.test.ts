import { expect, test } from "vitest";
import { Node } from "../../engine";
import { front, moveTo, playCues, run, type Stage } from "../../game/scripts/frames/shared/cues";
import { Memory } from "../../game/scripts/frames/shared/Memory";

test("who is put somewhere in no time is there before the scene goes on", () => {
	const node = new Node("guest");
	const stage = {
		thing: () => node,
		after: (_seconds: number, next: () => void) => next(),
	} as unknown as Stage;
	let seen = Number.NaN;
	playCues([moveTo("guest", 0, { x: 120, scale: 0.5 }), run(() => (seen = node.x))], stage, () => {});
	expect([seen, node.scaleX, node.scaleY]).toEqual([120, 0.5, 0.5]);
});

test("when a scene is taken back, everybody stands where he was, and before whom he was; what came meanwhile stays behind", () => {
	const room = new Node("room");
	for (const name of ["cook", "guest", "cat"]) room.addChild(new Node(name));
	const players = {
		thing: (path: string) => room.child(path),
		after: (_seconds: number, next: () => void) => next(),
	} as unknown as Stage;
	const memory = new Memory(players);
	playCues([moveTo("cook", 0, { x: 120 }), front("guest"), front("cook")], memory.stage, () => {});
	const wall = new Node("wall");
	room.addChild(wall);
	wall.siblingIndex = 0;
	const seen = () => room.children.map(({ name, x }) => `${name} ${x}`);
	expect(seen()).toEqual(["wall 0", "cat 0", "guest 0", "cook 120"]);
	memory.restore();
	expect(seen()).toEqual(["wall 0", "cook 0", "guest 0", "cat 0"]);
});
