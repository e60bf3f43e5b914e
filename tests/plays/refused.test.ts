import { afterEach, expect, test, vi } from "vitest";
import type { Node } from "../../engine";
import { Play } from "../support/play";
import { middleSeen } from "../support/seen";
import { lift, moveTo, pointOf, press } from "../support/touch";
import { inSight } from "./tools";

let play: Play;
afterEach(() => play.close());

/** An item for each way to drag, and who has no use for it. */
const WAYS: readonly (readonly [way: string, level: number, item: string, refuser: string])[] = [
	["out of a tray", 4278, "Touch/tielian", "daitu"],
	["off a figure", 4278, "Touch/xianglian", "daitu"],
	["out of a bar", 4281, "电热毯", "huangshang"],
	["from where it lies", 4061, "qingtie", "xinlang"],
];

test.each(WAYS)("whoever refuses something is known, in every way to drag: %s", async (...way) => {
	const [, level, name, refuser] = way;
	play = await Play.open(level);
	await play.untilOpen();
	const item: Node = level === 4281 ? await inSight(play, name) : play.node(name);
	const dropped = vi.spyOn(play.level, "dropped");
	const bring = async (to: { x: number; y: number }) => {
		dropped.mockClear();
		const from = pointOf(item);
		const above = { x: from.x, y: from.y + 300 };
		press(from);
		moveTo(from, above);
		moveTo(above, to);
		lift(to);
		await play.wait(1);
		return dropped.mock.lastCall?.[0].refuser;
	};
	expect((await bring(middleSeen(play.node(refuser))))?.name).toBe(refuser);
	expect((await bring(pointOf(item)))?.name).not.toBe(refuser);
});
