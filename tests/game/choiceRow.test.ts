import { expect, test, vi } from "vitest";
import { choiceRow } from "../../content/scene/choiceRow";
import { engine, instantiate, Label, Node, type Picture } from "../../engine";
import { GameApp } from "../../game/scripts";
import { ChoiceRow } from "../../game/scripts/frames/ChoiceRow";
import type { LevelBase } from "../../game/scripts/frames/LevelBase";
import { freshScene } from "../engine/stage";
import { tap } from "../support/touch";

freshScene();

test("a choice row offers the next pictures, takes one answer and can be offered again", () => {
	vi.spyOn(GameApp.assetsManager, "loadSpriteFrame2").mockImplementation((_level, name, done) =>
		done({ name, width: 10, height: 10 } as Picture),
	);
	vi.spyOn(GameApp.audioManager, "playEffect").mockReturnValue();
	const level = { node: new Node("Level1"), isDecided: false };
	const row = instantiate(choiceRow(-430, { named: true }));
	engine.scene.addChild(row);
	const chosen: number[] = [];
	const names = ["茶", "水", "酒", "醋", "油"];
	const choose = (picture: number) => chosen.push(picture);
	const choices = new ChoiceRow(level as unknown as LevelBase, row, choose, "img", names);
	const offered = () => row.children.filter((one) => one.active).map((one) => one.name);

	choices.showChoose();
	engine.step(1 / 60);
	expect(offered()).toEqual(["choice1", "choice2", "choice3"]);
	tap(row.child("choice2")!);
	expect([chosen, row.active]).toEqual([[2], false]);

	choices.showChoose(2);
	expect(offered()).toEqual(["choice4", "choice5"]);
	expect(row.find("choice5/text")?.get(Label)?.text).toBe("油");
	choices.showAgain();
	engine.step(1 / 60);
	expect(offered()).toEqual(["choice4", "choice5"]);

	level.isDecided = true;
	tap(row.child("choice4")!);
	expect(chosen).toEqual([2]);
});
