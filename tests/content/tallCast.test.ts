import { afterEach, expect, test } from "vitest";
import { icon } from "../../content/kit/icons";
import { kitchen } from "../../content/kit/places";
import { softLight } from "../../content/kit/shining";
import { person } from "../../content/scene/people";
import { mapScene } from "../../content/scene/stage";
import { type Thing, thing } from "../../content/scene/thing";
import { engine, instantiate, type Node, Skeleton } from "../../engine";

afterEach(() => {
	engine.reset();
	engine.fit(750, 1334);
});

const man = (x: number) => person("man", "man").at(x, -300);

/** A scene with a man in it, as a tall phone shows it. */
function shown(...things: readonly Thing[]): (name: string) => Node {
	engine.fit(750, 1334);
	const root = instantiate({ name: "", children: mapScene({ place: kitchen(), things }) });
	engine.scene.addChild(root);
	engine.fit(390, 844);
	return (name) => root.find(`mask/map/${name}`) as Node;
}

test.each<[string, readonly Thing[], boolean]>([
	["who has room is larger", [man(0)], true],
	["nobody hides a face", [person("woman", "woman").at(0, -130), man(90)], false],
	[
		"nobody hides a face in soft light",
		[
			person("woman", "woman").at(0, -130),
			thing("", softLight("lamplight", 500, 500, "#ffd08a", 0.5)).at(0, 150),
			man(90),
		],
		false,
	],
	["nobody hides what the level needs", [thing("key", icon("key", 90)).at(0, 160), man(0)], false],
	["what stands beside him hinders nobody", [thing("key", icon("key", 90)).at(300, 0), man(-100)], true],
])("on a tall screen, %s", (_, things, grows) => {
	const man = shown(...things)("man");
	expect(man.scaleY > 1.1).toBe(grows);
	engine.fit(750, 1334);
	expect([man.x, man.scaleY]).toEqual([things.at(-1)?.x, 1]);
});

test("who is larger keeps his hat on, and his arms on the screen", () => {
	const find = shown(man(250), thing("hat", icon("top-hat", 110)).at(250, 130));
	const [man_, hat] = [find("man"), find("hat")];
	expect(man_.x).toBeLessThan(250);
	expect(man_.scaleY).toBeGreaterThan(1.1);
	expect(man_.toLocal(hat.toWorld())).toMatchObject({ x: expect.closeTo(0), y: expect.closeTo(430) });
});

test("who has been moved aside stands as he does on any other screen", () => {
	const figure = shown(man(275))("man");
	const stance = () => {
		figure.get(Skeleton)!.play("idle", true);
		return figure
			.get(Skeleton)!
			.posed()
			.map(({ a, b }) => [a, b]);
	};
	expect(figure.x).toBeLessThan(270);
	const there = stance();
	engine.fit(750, 1334);
	expect(stance()).toEqual(there);
});
