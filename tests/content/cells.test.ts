/*
 * Puts cells and a plain sprite on the stage, lets time run, and reads what their nodes show.
 */
import { expect, test } from "vitest";
import { prefabs } from "../../content/start/prefabs";
import { engine, instantiate, Label, Sprite } from "../../engine";
import { ImgFixedSize } from "../../game/scripts/screens/ImgFixedSize";
import { findItemS } from "../../game/UIPrefabs/findItemS";
import { viewItemS } from "../../game/UIPrefabs/viewItemS";
import { freshScene, put, seconds } from "../engine/stage";

freshScene();

const picture = { name: "shell", width: 40, height: 80 };

test("cells show what has been found, before a light that turns", () => {
	const [view, find] = [prefabs.viewItem, prefabs.findItem].map((prefab) => instantiate(prefab));
	for (const cell of [view, find]) engine.scene.addChild(cell);
	view.get(viewItemS)?.init("贝壳", picture);
	find.get(findItemS)?.setIcon(picture);
	seconds(2.5);
	expect(view.child("name")?.get(Label)?.text).toBe("贝壳");
	for (const cell of [view, find]) expect(cell.child("icon")?.get(Sprite)?.picture).toBe(picture);
	// After 2.5 seconds the light has made half a turn, give or take half a degree.
	expect(find.child("ani")?.angle).toBeCloseTo(-180, 0);
});

test("a picture is as large as it shall be, also when it becomes another one", () => {
	const node = put("picture");
	const sprite = node.add(Sprite);
	const size = node.add(ImgFixedSize);
	sprite.picture = picture;
	size.fixedSize = 160;
	// The longer side counts: 160 / 80 = 2, though the width is 40.
	expect(node.scale).toBe(2);
	sprite.picture = { ...picture, width: 320 };
	// The scale is set at once by fixedSize, but a changed picture is given time to take effect:
	// 160 / 320 = 0.5.
	seconds(0.1);
	expect(node.scale).toBe(0.5);
});
