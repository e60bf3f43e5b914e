/*
 * Checks levels with songs: which speaker moves, whether the scene is free while a song is
 * repeated, and which lyric is shown. The first test builds a trial level on a stubbed table row,
 * the others open levels 4043 and 4080. All of them read the state of nodes at chosen moments of a
 * running song, so the waits between the steps matter.
 */
import { expect, test, vi } from "vitest";
import { bareWall } from "../../content/kit/places";
import { lineMatch } from "../../content/scene/lineMatch";
import { thing } from "../../content/scene/thing";
import { fillLinesConfig } from "../../content/tables/linePairs";
import { Skeleton } from "../../engine";
import { GameApp } from "../../game/scripts";
import { LineMatchFrame } from "../../game/scripts/frames/find/LineMatchFrame";
import { Play } from "../support/play";
import { openTrial } from "../support/trial";
import { won } from "./levels/4043";

class Level9903 extends LineMatchFrame {}

test("the speaker of a song moves while it plays, and no other one does", async () => {
	const [config] = fillLinesConfig;
	// Whatever row is asked for, the first one comes, the same from which the number of songs
	// below is taken.
	const configs = vi.spyOn(GameApp.dataManager, "getFillLineConfig").mockReturnValue(config);
	const play = await openTrial(Level9903, () =>
		lineMatch(7001, bareWall(), {
			plate: "ticket",
			songs: config.front.split(",").map(() => ["star", "box", "ding"]),
			onlookers: [],
			who: [thing("singer")],
			lastWord: ["singer", "谢谢！", "man"],
		}),
	);
	// Gives the ids of all speakers in motion, so that one expectation also proves the others to
	// be still.
	const playing = () =>
		[0, 1, 2].filter((id) => play.node(`itemleft${id}/laba/ani`).get(Skeleton)?.animation === "play");

	expect(playing()).toEqual([]);
	await play.tap("itemleft1");
	expect(playing()).toEqual([1]);
	await play.wait(1);
	// Only a second after the first tap: the second song has to silence the first, not join it.
	await play.tap("itemleft2");
	expect(playing()).toEqual([2]);
	await play.until("the end of the song", () => !playing().length, 9);
	expect(play.node("itemright1").child("laba")).toBeNull();
	expect(play.errors).toEqual([]);
	await play.close();
	configs.mockRestore();
});

test("neither tray nor panel lie over the scene while the song comes once more", async () => {
	const play = await Play.open(4043);
	await won(play);
	const isFree = () => !play.node("Touch").active && !play.node("layer").active;
	await play.until("the song again", isFree, 20);
	// Being free for one moment is not enough; it has to last while the song goes on.
	await play.wait(5);
	expect(isFree()).toBe(true);
	expect(await play.outcome(90)).toMatchObject({ won: true });
	await play.close();
});

test("in a song in any order, whatever is done sings the line that stands there", async () => {
	const play = await Play.open(4080);
	const lines = () => [1, 2, 3].filter((line) => play.node(`lyric${line}`).active);
	await play.untilOpen();
	expect(lines()).toEqual([1]);
	await play.drag("hua", "ren"); // of which the last line tells
	await play.wait(1.5);
	expect(lines()).toEqual([1]);
	await play.untilOpen();
	expect(lines()).toEqual([2]);
	await play.close();
});
