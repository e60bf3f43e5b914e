import { expect, test } from "vitest";
import { Node } from "../../engine";
import { moveTo, playCues, run, type Stage } from "../../game/scripts/frames/shared/cues";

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
