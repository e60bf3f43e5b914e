import { expect, test } from "vitest";
import { bareWall } from "../../content/kit/places";
import { clickScene, sought, under } from "../../content/scene/clickScene";
import { put } from "../../content/scene/findScene";
import { type ComponentClass, Skeleton } from "../../engine";
import { Click, GameApp } from "../../game/scripts";
import type { SelectPanelFrame } from "../../game/scripts/frames/choose/SelectPanelFrame";
import { ClickSceneFrame } from "../../game/scripts/frames/find/ClickSceneFrame";
import { PartingFrame } from "../../game/scripts/frames/find/PartingFrame";
import { levelOf, Play } from "../support/play";
import { pointOf, tap } from "../support/touch";
import { openTrial } from "../support/trial";
import { choose } from "./choosing";
import { give } from "./giving";

class Level9904 extends ClickSceneFrame {
	override readonly props = { icons: "props/9904_" };
}

class Level9979 extends PartingFrame {}

test("where finds lie close together, the one nearest to the finger is found; a living cover hops off with what it got", async () => {
	const play = await openTrial(Level9904, () => ({
		row: { tipType: "D" },
		...clickScene(Level9904, {
			place: bareWall(),
			things: [
				sought("猫", "cat", -200, 200, 120),
				sought("狗", "dog", -130, 200, 120),
				under(put("pig", 200, 200, 160), sought("蛋", "egg", 200, 200), put("carrot", 0, -200)),
			],
		}),
	}));
	await play.untilOpen();
	const { x, y } = pointOf(play.node("click/0"));
	tap({ x: x + 20, y });
	const open = () => ["0", "1", "2"].filter((name) => !play.node(`click/${name}`).get(Click)?.isDisable);
	expect(open()).toEqual(["1", "2"]);

	await play.drag("tool2", "map/2");
	const [pig] = play.node("map").children.filter(({ name }) => name === "gone");
	expect(pig.children, "the carrot").toHaveLength(1);
	await play.wait(0.6);
	expect(pig.x).toBeGreaterThan(300);
	await play.close();
});

test("what looks out from under its cover is found only when that has gone", async () => {
	const play = await openTrial(Level9904, () => ({
		row: { tipType: "D" },
		...clickScene(Level9904, {
			place: bareWall(),
			things: [
				under(
					put("soccer-ball", 0, 200, 100),
					sought("书", "blue-book", 40, 200, 160),
					put("carrot", 0, -200),
				),
				under(put("soccer-ball", -200, -200, 100), sought("狗", "dog", -160, -200, 160)),
			],
		}),
	}));
	await play.untilOpen();
	const dog = pointOf(play.node("found1"));
	const pressDog = () => {
		tap({ x: dog.x + 45, y: dog.y });
		return [play.node("map/1").active, play.node("click/1").get(Click)?.isDisable];
	};
	expect(pressDog(), "it means the ball, which wants no more than a tap").toEqual([false, false]);
	expect(pressDog()).toEqual([false, true]);

	const { x, y } = pointOf(play.node("found0"));
	const isFound = () => {
		tap({ x: x + 45, y });
		return play.node("click/0").get(Click)?.isDisable;
	};
	expect([isFound(), play.node("map/0").active]).toEqual([false, true]);
	await play.drag("tool0", "map/0");
	expect(isFound()).toBe(true);
	await play.close();
});

test("a hint shows how a thing comes out, then the thing, and its marker comes along", async () => {
	const play = await openTrial(Level9904, () => ({
		row: { tipType: "D" },
		...clickScene(Level9904, {
			place: bareWall(),
			things: [
				under(put("window", -200, 200, 160), sought("猫", "cat", -200, 200), "up"),
				under(put("package", 200, 200, 160), sought("狗", "dog", 200, 200), put("scissors", 0, -200)),
			],
			marker: true,
		}),
	}));
	await play.untilOpen();
	const hinted = async () => {
		GameApp.eventManager.emit("ShowDTips");
		await play.wait(0.3);
		return play.node("marker").parent?.name;
	};
	const pointsTo = () => [play.node("marker").inPlay, play.node("marker").parent];
	const moves = () => play.node("hand").get(Skeleton)?.animation;

	expect(await hinted()).toBe("0");
	expect(moves(), "as the cover wants it").toBe("up");
	// Whoever only taps the cover takes it off as well.
	await play.tap("map/0");
	expect(pointsTo()).toEqual([true, play.node("click/0")]);
	expect(moves()).toBe("idle");
	await play.tap("click/0");
	expect(play.node("marker").inPlay).toBe(false);

	await hinted();
	await play.drag("tool1", "map/1");
	expect([play.node("tool1").active, play.node("map/1").active]).toEqual([false, false]);
	await play.tap("click/1");
	expect(await play.outcome()).toMatchObject({ won: true });
	expect(play.errors).toEqual([]);
	await play.close();
});

test("nobody pays for a hint about a question answered wrongly, a thing given away, or what is refused just now", async () => {
	const next = () => play.level.layerScript?.openTypeENewTipsState()?.content;
	let play = await Play.open(4148);
	await choose(play, 2);
	await choose(play, 1);
	await play.until("the third question", () => levelOf<SelectPanelFrame>(play).count === 2);
	expect(next()).toContain("花");
	await play.close();

	play = await Play.open(4144);
	await play.untilOpen();
	await play.swipe("quilt", "up");
	await give(play, "lollipop");
	await play.untilOpen();
	await play.drag("Touch/razor", "nv");
	await play.untilOpen();
	expect(next()).toContain("梳子");
	await play.close();

	play = await Play.open(4273);
	await give(play, "mao", "waitao");
	await play.untilOpen();
	expect(next(), "under their coats nothing else shows").toContain("昨晚的衣裳");
	await play.close();
});

test.each<[string, ComponentClass<ClickSceneFrame>, string]>([
	["green", Level9904, "animation2"],
	["red, where finds wear none", Level9979, "animation"],
])("a hint rings its place in %s", async (_colour, type, ring) => {
	const play = await openTrial(type, () => ({
		row: { tipType: "D" },
		...clickScene(type, { place: bareWall(), things: [sought("猫", "cat", -200, 200)] }),
	}));
	await play.untilOpen();
	GameApp.eventManager.emit("ShowDTips");
	await play.wait(0.3);
	expect(play.node("Tips/0/circle").get(Skeleton)?.animation).toBe(ring);
	await play.close();
});
