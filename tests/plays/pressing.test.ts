import { afterEach, expect, test, vi } from "vitest";
import { Skeleton } from "../../engine";
import type { SelectPanelFrame } from "../../game/scripts/frames/choose/SelectPanelFrame";
import { Refuser } from "../../game/scripts/frames/shared/Refuser";
import { levelOf, Play } from "../support/play";
import { middleFree } from "../support/seen";
import { drag, tap } from "../support/touch";
import { chooseRight } from "./choosing";
import { endingsOf } from "./endings";
import { asked, replyRightly, turnOf } from "./replying";

let play: Play;
afterEach(() => {
	vi.restoreAllMocks();
	return play.close();
});

test.each([
	["things to choose", 8039],
	["replies", 8036],
	["a conversation", 8040],
	["a search", 5024],
])("where all else is pressed, no thing of the scene needs a drag: %s", async (_what, id) => {
	play = await Play.open(id);
	const pressed = vi.spyOn(play, "drag").mockImplementation((path) => play.tap(path));
	const [{ moves }] = await endingsOf(id);
	await moves(play);
	expect(await play.outcome()).toMatchObject({ won: true });
	expect(pressed).toHaveBeenCalled();
});

test("a thing that is pressed before its question stays where it is", async () => {
	play = await Play.open(8052);
	await play.untilOpen();
	await play.tap("penwu");
	await play.wait(0.5);
	expect([play.node("penwu").inPlay, turnOf(play)]).toEqual([true, 1]);
});

test("what alone answers a question glints for a player who is stuck, and no longer than it is asked", async () => {
	play = await Play.open(4150);
	const glints = () => play.node("glints").inPlay && play.node("glints").parent === play.node("da_yi");
	await chooseRight(play, 6);
	expect(glints()).toBe(false);
	await play.untilOpen();
	for (let inVain = 0; inVain < 3; inVain++) await play.tap("guo");
	await play.until("the glints", glints);
	await play.tap("da_yi");
	await play.wait(0.3);
	expect([glints(), play.level.isDecided]).toEqual([false, true]);
});

test("people, tray and panel keep a press from the door behind them, which loses", async () => {
	play = await Play.open(4064);
	await play.untilOpen();
	for (const [x, y] of [
		[440, 740], // his temple
		[490, 580], // her dress
		[465, 200], // the tray
		[465, 110], // the panel
	]) {
		tap({ x, y });
		await play.wait(0.3);
	}
	expect(play.level.isDecided).toBe(false);
	// Anywhere between the two it is the door.
	tap({ x: 460, y: 700 });
	await play.until("the loss", () => play.level.isDecided);
});

test.each([
	["what is right", 4201, "lajidai", "loose"],
	["what loses", 4021, "matongsai", "idle"],
] as const)("only what does no harm asks to be taken along when it is pressed: %s", async (...item) => {
	const [, level, name, pressed] = item;
	play = await Play.open(level);
	await play.untilOpen();
	const press = vi.spyOn(Refuser.prototype, "press");
	await play.tap(name);
	expect(press.mock.lastCall?.[1]).toBe(pressed);
});

test("a picture of the panel that is pulled onto whoever asks for it has been chosen, and lies there again elsewhere", async () => {
	play = await Play.open(4166);
	await play.until("the panel", () => play.node("select").inPlay);
	await play.untilOpen();
	const level = levelOf<SelectPanelFrame>(play);
	const right = level.json[0].choices.findIndex(({ correct }) => correct);
	const picture = play.node(`slot${right}/img`);
	const [{ position }, slot] = [picture, play.node(`slot${right}`)];
	drag(slot, { x: 375, y: 1150 });
	expect([level.isClick, picture.parent, picture.position]).toEqual([false, slot, position]);
	drag(slot, middleFree(play.node("niang_niang_1")));
	expect([level.isClick, level.isDecided]).toEqual([true, false]);
});

test("a pull at the right thing counts as a press, unless that would lose: a head bowed to the floor, dirt in a kitchen", async () => {
	play = await Play.open(8051);
	await replyRightly(play, 6);
	await asked(play, 7);
	const pull = (name: string) => {
		const { x, y } = middleFree(play.node(name));
		drag({ x, y }, { x, y: y - 200 });
	};
	pull("jianchen");
	await play.until("the win", () => play.level.isWon);
	await play.close();
	play = await Play.open(4100);
	await play.untilOpen();
	for (const name of ["kong_tiao", "bing_xiang"]) pull(name);
	const open = ["kong_tiao", "bing_xiang"].map(
		(name) => play.node(name).get(Skeleton)?.animation === "idle2",
	);
	expect(open, "what is clean wastes no time by a slip").toEqual([false, true]);
});
