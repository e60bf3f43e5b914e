import { expect, test } from "vitest";
import { bedroom } from "../../content/kit/places";
import { curtain, windowFrame } from "../../content/kit/things";
import { turning } from "../../content/scene/people";
import { twoLooks } from "../../content/scene/stage";
import { group, thing } from "../../content/scene/thing";
import { wallShadows } from "../../content/scene/wallShadows";
import { engine, instantiate, Skeleton, Sprite } from "../../engine";
import { freshScene, seconds } from "../engine/stage";

freshScene();

test("what gets another look on the wall throws the shadow of that one", () => {
	const [drawn, open] = [curtain({ width: 170, height: 180 }), windowFrame({ width: 150, height: 160 })];
	const things = [twoLooks("window", drawn, open).at(0, 300)];
	const root = instantiate({ name: "room", children: [...wallShadows(bedroom(), things), ...things] });
	engine.scene.addChild(root);
	const shadow = root.find("wall shadows")!.children[0];
	const seen = () => [shadow.get(Sprite)?.picture?.name, shadow.width, shadow.height];
	seconds(0.1);
	expect(seen()).toEqual([drawn.name, 170, 180]);
	root.find("window/window before")!.active = false;
	root.find("window/window after")!.active = true;
	seconds(0.1);
	expect(seen()).toEqual([open.name, 150, 160]);
});

test("what turns into another thing throws the shadow of that one, where it hangs", () => {
	const [before, after] = [windowFrame({ width: 150, height: 160 }), curtain({ width: 170, height: 260 })];
	const things = [turning("window", before, after).at(0, 300)];
	const root = instantiate({ name: "room", children: [...wallShadows(bedroom(), things), ...things] });
	engine.scene.addChild(root);
	const shadow = root.find("wall shadows")!.children[0];
	const middle = () => shadow.y + (0.5 - shadow.anchorY) * shadow.height;
	seconds(0.1);
	const hung = middle();
	root.find("window")!.get(Skeleton)!.play("idle2", true);
	seconds(0.1);
	expect([shadow.get(Sprite)?.picture?.name, shadow.width, shadow.height]).toEqual([after.name, 170, 260]);
	expect(middle()).toBeCloseTo(hung);
});

test("what its group takes along leaves no shadow on the wall", () => {
	const things = [group("goods", thing("", windowFrame({ width: 150, height: 160 })).at(0, 300))];
	const root = instantiate({ name: "room", children: [...wallShadows(bedroom(), things), ...things] });
	engine.scene.addChild(root);
	const shadow = root.find("wall shadows")!.children[0];
	seconds(0.1);
	expect(shadow.opacity).toBeGreaterThan(0);
	root.find("goods")!.y = 800;
	seconds(0.1);
	expect(shadow.opacity).toBe(0);
});
