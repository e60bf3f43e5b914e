import { afterEach, expect, test } from "vitest";
import type { SelectPanelFrame } from "../../game/scripts/frames/choose/SelectPanelFrame";
import type { PropBarFrame } from "../../game/scripts/frames/give/PropBarFrame";
import type { ToolkitFrame } from "../../game/scripts/frames/shared/ToolkitFrame";
import { levelOf, Play } from "../support/play";
import { drag, type Place, tap } from "../support/touch";
import { inSight } from "./tools";

let play: Play;
afterEach(() => play.close());

const node = (name: string) => () => play.node(name);
/** The last visitor comes: what is wanted lies there already. */
const comesLast = async () => {
	const level = levelOf<SelectPanelFrame>(play);
	level.count = level.json.length - 1;
	level.showQes();
	await play.until("honey", () => play.node("honey").inPlay);
};
/** One more is too much. */
const missesOften = async () => {
	levelOf<PropBarFrame>(play).errCount = 7;
};
const nothing = async () => {};

test.each<[id: number, what: string, before: () => Promise<void>, press: () => Promise<Place> | Place]>([
	[4119, "lets somebody in who hasn't said what he wants", nothing, node("pass")],
	[4119, "sends him away", nothing, node("clear")],
	[4154, "reaches for the coffee", nothing, node("Darg/kafei")],
	[4186, "presses the honey", comesLast, node("honey")],
	[4223, "presses a tool", missesOften, () => inSight(play, "头盔")],
	[4225, "presses a tool", missesOften, () => inSight(play, "狗子")],
])("in level %i whoever %s before he can know better has lost nothing", async (id, _what, before, where) => {
	play = await Play.open(id);
	await play.untilOpen();
	await before();
	const level = levelOf<ToolkitFrame & { inside?: readonly string[]; errCount?: number }>(play);
	const { errCount } = level;
	const place = await where();
	level.showMask();
	tap(place);
	await play.wait(0.5);
	level.hideMask();
	await play.wait(1.5);
	expect([level.isDecided, level.errCount, level.inside ?? []]).toEqual([false, errCount, []]);
});

test("who holds something when his hands give way has a second to take it back", async () => {
	play = await Play.open(4168);
	const level = levelOf<ToolkitFrame & { count: number }>(play);
	for (const [i, thing] of ["toothbrush", "handbag", "salad", "phone"].entries()) {
		await play.untilOpen();
		await play.drag(`Touch/${thing}`, `ye${5 - i}`);
	}
	await play.untilOpen();
	const [item, taker] = [play.node("Touch/mirror"), play.node("ye1")];
	drag(item, taker);
	await play.wait(1.2);
	expect([level.count, level.isDecided, item.active]).toEqual([4, false, true]);
	drag(item, taker);
	await play.wait(0.2);
	expect(level.isDecided, "he has been warned").toBe(true);
});
