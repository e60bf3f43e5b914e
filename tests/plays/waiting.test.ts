import { afterEach, expect, test, vi } from "vitest";
import { icon } from "../../content/kit/icons";
import { bareWall } from "../../content/kit/places";
import { itemScene } from "../../content/scene/itemScene";
import { person } from "../../content/scene/people";
import { engine, Label, type Node } from "../../engine";
import { GameUtil, TileManager } from "../../game/scripts/board";
import { ItemTableFrame } from "../../game/scripts/frames/give/ItemTableFrame";
import { itemTable, right } from "../../game/scripts/frames/give/itemTable";
import type { SceneDragFrame } from "../../game/scripts/frames/move/SceneDragFrame";
import { levelOf, Play } from "../support/play";
import { middleSeen } from "../support/seen";
import { drag, lift, moveTo, pointOf, press, tap } from "../support/touch";
import { openTrial } from "../support/trial";
import { give } from "./giving";
import { turnOf } from "./replying";

let play: Play;
afterEach(() => play.close());

test("who has to wait sees it in the tray, while the clock runs on", async () => {
	play = await Play.open(4279);
	await give(play, "xie");
	await play.wait(0.6);
	const item = play.node("Touch/miji");
	const { time } = play.level.layerScript!;
	expect([play.isOpen, item.opacity < 255]).toEqual([false, true]);
	await play.wait(1);
	expect(play.level.layerScript!.time).toBeCloseTo(time - 1, 1);
	await play.untilOpen();
	expect(item.opacity).toBe(255);
});

test("several hands can be served at once", async () => {
	play = await Play.open(4155);
	await play.untilOpen();
	await play.drag("Touch/gloves", "s1");
	await play.drag("Touch/polish", "s5");
	await play.drag("Touch/ring", "s9");
	expect(levelOf<ItemTableFrame>(play).count).toBe(3);
});

test("what follows from quick moves is still said", async () => {
	play = await Play.open(4137);
	await play.untilOpen();
	const said = vi.spyOn(levelOf<ItemTableFrame>(play), "showSpeak");
	for (const plant of ["xianrenzhang", "dazuihua", "wandou", "huo", "bing", "lijiao"]) {
		await play.wait(1);
		await play.tap(plant);
	}
	await play.wait(12);
	expect(said.mock.calls.map(([line]) => line)).toContain(14);
});

type Place = (play: Play) => Node | undefined;
const named =
	(path: string): Place =>
	(play) =>
		play.node(path);
const first =
	(holder: string): Place =>
	(play) =>
		play.node(holder).children.find(({ active }) => active);
/** What lies in sight of a strip, in an order that chance makes, but for those things. */
const toolBut =
	(...others: readonly string[]): Place =>
	(play) =>
		play
			.node("propList")
			.children.find(
				(one) =>
					pointOf(one).x < engine.view.width && !others.includes(one.child("name")?.get(Label)?.text ?? ""),
			);
/** One of two tiles that make a run when they change places. */
const tile =
	(which: 0 | 1): Place =>
	() => {
		const board = TileManager.instance;
		const [move] = board?.typeMap ? GameUtil.moves(board.typeMap, board.row, board.col) : [];
		return move && board?.getTile(move[which])?.node;
	};

/** A first move in a level of each family: from where, and where to, if it is no tap. Some needn't wait at all. */
const FAMILIES: readonly [family: string, level: number, from: Place, to: Place | null][] = [
	["an item table", 4251, named("Touch/pinggai"), named("girl")],
	["a map", 2004, named("coin1"), named("shi_tou")],
	["a bar", 4289, toolBut("斧头", "窗户纸"), named("at huanhuan")],
	["spots", 4230, named("Touch/1"), named("Trigger/1")],
	["scene drags", 4037, named("jinqian12"), named("10diaodeng")],
	["a search", 1001, first("touchBoard"), null],
	["two pictures", 5012, first("click"), null],
	["choices", 4274, named("zuo1"), null],
	["a board", 9001, tile(0), tile(1)],
];

/** What the player has done, as the panel or the table counts it; on a board, whether tiles have gone. */
function doneIn(play: Play): number {
	const { given } = levelOf<ItemTableFrame & { given?: ReadonlySet<string> }>(play);
	const tiles = TileManager.instance?.container?.children.length ?? BOARD;
	return Math.max(play.level.layerScript?.curCount ?? 0, given?.size ?? 0, Number(tiles < BOARD));
}
/** The tiles of a whole board. */
const BOARD = 44;

/** Makes a move by sight, whether or not it can be made by now. */
function move(play: Play, from: Place, to: Place | null): void {
	const [what, where] = [from(play), to?.(play)];
	if (!what?.inPlay) return;
	const [start, end] = [what, where ?? what].map((one) => middleSeen(one));
	if (where) drag(start, end, { past: { x: start.x, y: Math.max(start.y, end.y) } });
	else tap(start);
}

/** Seconds until the input of a level opens that has just begun. */
async function opening(): Promise<number> {
	let seconds = 0;
	for (; !play.isOpen; seconds += STEP) await play.wait(STEP);
	return seconds;
}
const STEP = 0.1;

test.each(FAMILIES)(
	"in a level with %s a move counts while the opening line stands, but never twice, and not on what lies elsewhere by then",
	async (_, level, from, to) => {
		play = await Play.open(level);
		const seconds = await opening();
		if (seconds) {
			await play.again();
			await play.wait(seconds - 0.4);
			move(play, from, to);
			expect(play.isOpen).toBe(false);
			for (const what of [from(play)]) if (what) what.x += 40;
			await play.wait(5);
			expect(doneIn(play)).toBe(0);
		}
		await play.again();
		do {
			move(play, from, to);
			await play.wait(0.3);
		} while (!play.isOpen && !doneIn(play));
		await play.wait(8);
		expect(doneIn(play)).toBe(1);
	},
);

test("a button that is pressed before its reply can be read gives none", async () => {
	play = await Play.open(8041);
	do {
		tap(play.node("btn_1"));
		await play.wait(0.3);
	} while (!play.isOpen);
	await play.wait(8);
	expect([doneIn(play), play.level.isDecided, turnOf(play)]).toEqual([0, false, 1]);
});

test.each<[level: number, gift: string, seconds: number, isOpen: boolean]>([
	[4212, "bucket", 1, false],
	[4212, "bucket", 2, true],
	[4217, "qiqiu", 0.2, true],
	[4227, "feng", 0.9, false],
	[4227, "feng", 1.6, true],
	[4257, "langan", 1.5, false],
	[4267, "yifu", 1.5, false],
	[4297, "yang", 1.5, false],
	[4298, "fumu", 1.5, false],
])(
	"in level %i, %s given, so many seconds later – %d – input is open: %s",
	async (level, gift, seconds, isOpen) => {
		play = await Play.open(level);
		await give(play, gift);
		await play.wait(seconds - 0.1);
		expect(play.isOpen).toBe(isOpen);
	},
);

/** He speaks at first, and about each thing that he gets. */
class Level9951 extends ItemTableFrame {
	config = itemTable("nan", { hat: right(2), scarf: right(3), coat: right(4) });
}

test("a move that comes a moment too early is made as soon as it can be, once, and only if he still stands there", async () => {
	const look = icon("package", 90);
	play = await openTrial(Level9951, () =>
		itemScene(Level9951, {
			place: bareWall(),
			things: () => [person("nan", "man").at(0, 0)],
			tray: {},
			items: {
				hat: { look, hint: "1", says: "帽子" },
				scarf: { look, hint: "2", says: "围巾" },
				coat: { look, hint: "3", says: "大衣" },
			},
			voices: { nan: "man" },
			lines: { 1: ["nan", "冷"] },
		}),
	);
	const nan = play.node("nan");
	const found = () => levelOf<Level9951>(play).count;
	const isTaken = async () => {
		await play.untilOpen();
		await play.wait(0.4);
		return found();
	};
	drag(play.node("Touch/hat"), nan);
	expect([play.isOpen, found()]).toEqual([false, 0]);
	await play.untilOpen();
	await play.wait(0.05);
	expect(found()).toBe(0);
	const panel = play.level.layerScript!;
	const pause = vi.spyOn(panel, "clickBackBtn").mockImplementation(() => {});
	tap(panel.node.child("backBtn")!);
	expect([found(), pause.mock.calls.length], "the next touch doesn't wait for it").toEqual([1, 1]);

	drag(play.node("Touch/scarf"), nan);
	nan.x += 200;
	expect(await isTaken(), "he has gone elsewhere").toBe(1);

	for (const [seconds, count] of [
		[3.2, 1],
		[2.8, 2],
	]) {
		levelOf<Level9951>(play).showMask();
		drag(play.node("Touch/scarf"), nan);
		await play.wait(seconds);
		levelOf<Level9951>(play).hideMask();
		await play.wait(0.4);
		expect(found(), `${seconds} s too early`).toBe(count);
	}
	const coat = play.node("Touch/coat").toWorld();
	const above = { x: coat.x, y: coat.y + 60 };
	press(coat);
	moveTo(coat, above);
	expect([play.isOpen, found()]).toEqual([false, 2]);
	await play.untilOpen();
	await play.wait(0.1);
	moveTo(above, nan);
	lift(nan);
	expect(found(), "the finger was still down, and takes it now").toBe(3);
});

test("a press that comes too early counts as well where the level hears all touches itself", async () => {
	play = await Play.open(4061);
	await play.untilOpen();
	await play.tap("men");
	await play.untilOpen();
	const level = levelOf<SceneDragFrame>(play);
	const found = () => level.layerScript?.tipArray.filter(({ state }) => state === 2).length;
	level.canTouch = false;
	tap(play.node("xiYiJiRect"));
	await play.wait(1.5);
	expect(found()).toBe(0);
	level.canTouch = true;
	await play.wait(0.4);
	expect(found()).toBe(1);
});
