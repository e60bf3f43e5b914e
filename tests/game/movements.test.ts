import { expect, it } from "vitest";
import { TweenUtil } from "../../game/scripts/utils/TweenUtil";
import { freshScene, put, seconds } from "../engine/stage";

freshScene();

it("a button shakes three times, rests, and shakes again", () => {
	const button = put("button");
	TweenUtil.shakeAction(0, 10, 0.5).on(button).start();
	const angles = [0.1, 0.2, 0.1, 0.8, 0.4, 0.2].map((time) => {
		seconds(time);
		return Math.round(button.angle) + 0;
	});
	expect(angles).toEqual([-10, 10, 0, 0, 0, -10]);
});

it("so many shakes end at the starting angle", () => {
	const button = put("button");
	button.angle = 5;
	TweenUtil.shakeAction(2).on(button).start();
	seconds(2);
	expect(button.angle).toBeCloseTo(5);
});
