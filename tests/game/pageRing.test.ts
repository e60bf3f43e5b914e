import { expect, test } from "vitest";
import { engine } from "../../engine";
import { CirculationPageView } from "../../game/scripts/screens/CirculationPageView";
import { frames, freshScene, put, seconds } from "../engine/stage";
import { moveTo, press, swipe } from "../support/touch";

freshScene();

test("past the last page comes the first, and each neighbour lies beside the page in sight", () => {
	const node = put("pages", engine.scene, 600, 400);
	node.setPosition(375, 667);
	const view = node.add(CirculationPageView);
	view.content = put("content", node);
	for (let i = 0; i < 3; i++) view.addPage(put(`${i}`, view.content, 600, 400));
	const turned: number[] = [];
	view.onTurned = (page) => turned.push(page);

	for (const way of ["right", "right", "left", "left", "left"] as const) {
		swipe(node, way, 200);
		frames(1);
		seconds(0.5);
	}
	expect(turned).toEqual([2, 1, 2, 0, 1]);

	view.turnTo(0, 0);
	press(node);
	moveTo(node, { x: 575, y: 667 });
	expect(view.pages.map((page) => Math.round(page.toWorld().x))).toEqual([575, 1175, -25]);
});
