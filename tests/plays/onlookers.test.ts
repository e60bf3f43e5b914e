import { expect, test } from "vitest";
import { dance } from "../../content/kit/figures";
import { bareWall } from "../../content/kit/places";
import { clickScene, sought } from "../../content/scene/clickScene";
import { carrying } from "../../content/scene/crowd";
import { onlooker } from "../../content/scene/people";
import { Skeleton } from "../../engine";
import { ClickSceneFrame } from "../../game/scripts/frames/find/ClickSceneFrame";
import { openTrial } from "../support/trial";

class Level9931 extends ClickSceneFrame {
	override readonly props = { icons: "props/9931_" };
}

test("whoever stands nearest marvels at a find and calms down, and in the end all cheer", async () => {
	const play = await openTrial(Level9931, () => ({
		row: { tipType: "D" },
		...clickScene(Level9931, {
			place: bareWall(),
			things: [
				sought("猫", "cat", -250, 200),
				sought("狗", "dog", 250, 200),
				onlooker("left", "man").at(-200, -200),
				onlooker("right", "woman").at(200, -200),
			],
		}),
	}));
	await play.untilOpen();
	const doing = () => ["left", "right"].map((name) => play.node(name).get(Skeleton)?.animation);

	await play.tap("click/1");
	expect(doing()).toEqual(["idle", "marvels"]);
	await play.wait(1.5);
	expect(doing()).toEqual(["idle", "idle"]);
	await play.tap("click/0");
	expect(doing()).toEqual(["cheers", "cheers"]);
	expect(await play.outcome()).toMatchObject({ won: true });
	expect(play.errors).toEqual([]);
	await play.close();
});

test("what somebody has on his head goes along with it, and is found there", async () => {
	const dancer = onlooker("dancer", "man", {}, dance()).at(100, -200);
	const play = await openTrial(Level9931, () => ({
		row: { tipType: "D" },
		...clickScene(Level9931, {
			place: bareWall(),
			things: [carrying(dancer, { head: sought("猫", "cat", 0, 0, 80) }), sought("狗", "dog", -250, 200)],
		}),
	}));
	await play.untilOpen();
	const places: number[] = [];
	for (let i = 0; i < 4; i++) {
		await play.wait(0.4);
		const who = play.node("dancer");
		const head = who
			.get(Skeleton)!
			.posed()
			.find(({ name }) => name === "head")!;
		const [hair, cat] = [who.toWorld(head), play.node("found0").toWorld({ x: 0, y: 0 })];
		expect(Math.abs(cat.x - hair.x)).toBeLessThan(40);
		expect(cat.y - hair.y).toBeGreaterThan(90);
		places.push(Math.round(cat.x));
	}
	expect(new Set(places).size).toBeGreaterThan(1);
	await play.tap("click/0");
	await play.tap("click/1");
	expect(await play.outcome()).toMatchObject({ won: true });
	await play.close();
});
