import { afterEach, expect, test } from "vitest";
import { icon } from "../../content/kit/icons";
import { bareWall } from "../../content/kit/places";
import { dialogue } from "../../content/level";
import { itemScene } from "../../content/scene/itemScene";
import { person } from "../../content/scene/people";
import { bubble, mapScene } from "../../content/scene/stage";
import { thing } from "../../content/scene/thing";
import { distance, Label, type Node, type Point } from "../../engine";
import { ItemTableFrame } from "../../game/scripts/frames/give/ItemTableFrame";
import { itemTable, losing, right } from "../../game/scripts/frames/give/itemTable";
import { SceneDragFrame } from "../../game/scripts/frames/move/SceneDragFrame";
import { drag, onto } from "../../game/scripts/frames/shared/touchables";
import { isSeenAt, middleOf } from "../../game/scripts/toolkit/reach";
import { run } from "../support/game";
import { levelOf, Play } from "../support/play";
import { middleSeen, placesOf } from "../support/seen";
import { lift, moveTo, pointOf, press } from "../support/touch";
import { openTrial } from "../support/trial";
import { inSight } from "./tools";

let play: Play;
afterEach(() => play.close());

/** A bomb that the host had better not get. */
class Level9962 extends SceneDragFrame {
	protected override total = 1;
	protected touchables = () => [drag("bomb", { ...onto("host", () => this.loseCall()), warns: 2 })];
}

const openBomb = () =>
	openTrial(Level9962, () => ({
		scene: mapScene({
			place: bareWall(),
			things: [person("host", "man"), thing("bomb", icon("bomb", 90)).at(300, -200)],
			bubbles: [bubble("host", 0, 400)],
		}),
		hints: ["人"],
		speech: dialogue({ host: "man" }, ["host", "好1"], ["host", "好2"]),
	}));

/** The same bomb in a tray. */
class Level9963 extends ItemTableFrame {
	config = itemTable("host", { hat: right(), bomb: losing(1, undefined, { warns: 2 }) });
}

const openTray = () =>
	openTrial(Level9963, () =>
		itemScene(Level9963, {
			place: bareWall(),
			things: () => [person("host", "man")],
			tray: {},
			items: { hat: { look: "top-hat", hint: "帽子" }, bomb: { look: "bomb" } },
			voices: { host: "man" },
			lines: { 1: ["host", "好1"], 2: ["host", "好2"] },
		}),
	);

const isSaid = (text: string) =>
	play.level.node.descendants().some((one) => one.inPlay && one.get(Label)?.text.includes(text));

/** How something that loses is carried to somebody, and what he says before it is let go. */
const WAYS: readonly (readonly [
	way: string,
	open: () => Promise<Play>,
	item: (play: Play) => Node | Promise<Node>,
	to: string,
	says: string,
])[] = [
	["out of the tray", openTray, (play) => play.node("Touch/bomb"), "host", "好2"],
	["out of a bar", () => Play.open(4281), (play) => inSight(play, "笛子"), "huangshang", "别给他"],
	["from where it lies", openBomb, (play) => play.node("bomb"), "host", "好2"],
];

test.each(WAYS)(
	"what loses is warned of while it is held out, and then loses at once: %s",
	async (...[, open, item, to, says]) => {
		play = await open();
		await play.untilOpen();
		const from = pointOf(await item(play));
		const target = middleSeen(play.node(to));
		const above = { x: from.x, y: target.y };
		press(from);
		expect(isSaid(says)).toBe(false);
		moveTo(from, above);
		moveTo(above, target);
		expect([isSaid(says), play.level.isDecided]).toEqual([true, false]);
		lift(target);
		expect(play.level.isDecided).toBe(true);
	},
);

test.each(WAYS.slice(0, 2))(
	"what loses isn't done for whoever couldn't be warned: a move that waited for the scene comes back, %s",
	async (...[, open, item, to, says]) => {
		play = await open();
		await play.untilOpen();
		// What is told next takes the place of a warning.
		await play.until("silence", () => !levelOf<ItemTableFrame>(play)["speaker"].isTalking);
		const from = pointOf(await item(play));
		const target = middleSeen(play.node(to));
		const above = { x: from.x, y: target.y };
		const level = levelOf<ItemTableFrame>(play);
		level.showMask();
		press(from);
		await run(0.05);
		moveTo(from, above);
		await run(0.05);
		moveTo(above, target);
		lift(target);
		level.hideMask();
		await run(1);
		expect([isSaid(says), level.isDecided]).toEqual([true, false]);
	},
);

test("what was held out when a scene began is out of the hand: the next early move counts", async () => {
	play = await openTray();
	await play.untilOpen();
	const level = levelOf<ItemTableFrame>(play);
	const [host, hat] = [middleSeen(play.node("host")), pointOf(play.node("Touch/hat"))];
	const bomb = pointOf(play.node("Touch/bomb"));
	press(bomb);
	moveTo(bomb, host);
	level.showMask();
	lift(host);
	press(hat);
	moveTo(hat, host);
	lift(host);
	level.hideMask();
	await run(1);
	expect([level.count, level.isDecided]).toEqual([1, true]);
});

test("a coin that will be missed only in the end is warned of as well", async () => {
	play = await Play.open(2003);
	await play.untilOpen();
	await play.tap("men");
	await play.wait(2);
	await play.untilOpen();
	const coin = pointOf(play.node("coin1"));
	press(coin);
	moveTo(coin, middleSeen(play.node("dong")));
	expect(isSaid("老鼠进洞")).toBe(true);
	const [granny, robber] = [play.node("nai_nai"), play.node("jie_fei")];
	const nearest = (at: Point) => distance(at, middleOf(robber)) - distance(at, middleOf(granny));
	const his = placesOf(robber).sort((a, b) => nearest(a) - nearest(b));
	const free = his.find((at) => !isSeenAt(granny, at))!;
	moveTo(middleSeen(play.node("dong")), free);
	expect(isSaid("那是贼")).toBe(true);
	// She stands before him: it is hers there, though his middle is nearer.
	const hers = his.find((at) => isSeenAt(granny, at))!;
	expect(nearest(hers)).toBeLessThan(0);
	moveTo(free, hers);
	expect(isSaid("那是贼"), "no warning stands over a right place").toBe(false);
	lift(hers);
	expect(isSaid("新棉袄")).toBe(true);
});
