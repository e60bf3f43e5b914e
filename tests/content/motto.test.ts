import { afterEach, expect, test } from "vitest";
import { banner } from "../../content/scene/banner";
import { motto, paperMotto } from "../../content/scene/motto";
import { engine, instantiate } from "../../engine";

afterEach(() => {
	engine.reset();
	engine.fit(750, 1334);
});

test("boards, paper letters and banners hang where the title leaves them whole", () => {
	const hung = [motto("肃静", "old"), paperMotto("肃静"), banner("肃静", 0, 680)].map((one) =>
		instantiate(one),
	);
	for (const one of hung) engine.scene.addChild(one);
	const seen = (width: number, height: number) => {
		engine.fit(width, height);
		return hung.map(({ opacity }) => opacity > 0);
	};
	expect(seen(390, 844)).toEqual([true, true, true]);
	expect(seen(360, 720), "the title would cut them in half").toEqual([false, false, false]);
});
