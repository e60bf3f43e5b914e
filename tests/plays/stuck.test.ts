/*
 * Checks that help reaches a player who gets nowhere, and doesn't come too early. The first test
 * runs one routine over a table of levels: it plays to the row's starting point, idles, makes two
 * moves in vain, and expects help only after the third. The second test builds a trial level with
 * a limit of time and records when a hand appears on the map. Both use the shared play, which is
 * closed after each test.
 */
import { afterEach, expect, test } from "vitest";
import { icon } from "../../content/kit/icons";
import { bareWall } from "../../content/kit/places";
import { itemScene } from "../../content/scene/itemScene";
import { person } from "../../content/scene/people";
import { Label } from "../../engine";
import { ItemTableFrame } from "../../game/scripts/frames/give/ItemTableFrame";
import { itemTable, right } from "../../game/scripts/frames/give/itemTable";
import { hurry, relax } from "../../game/scripts/frames/shared/cues";
import { Play } from "../support/play";
import { tap } from "../support/touch";
import { openTrial } from "../support/trial";
import { chooseRight } from "./choosing";
import { findAll } from "./finding";
import { give } from "./giving";
import { replyUntil } from "./replying";
import { useTools } from "./tools";

let play: Play;
afterEach(() => play.close());

/** Seconds for which nothing may come by itself, and within which it must come then. */
const PATIENCE = 8;

/** Help that comes to whoever is stuck: where, how far the level has been played, a move in vain, and what is seen of it. */
interface Help {
	readonly kind: string;
	readonly id: number;
	readonly until?: (play: Play) => Promise<void>;
	readonly inVain: (play: Play) => Promise<void> | void;
	readonly isSeen: (play: Play) => boolean;
	/** It only answers the next move. */
	readonly isAnswer?: boolean;
}

/**
 * An angle other than 0 is the sign of trembling. It passes through 0 on its way, so a single look
 * could miss it.
 */
const stirs = (name: string) => (play: Play) => play.node(name).angle !== 0;
const says =
	(text: string) =>
	({ level }: Play) =>
		level.node.descendants().some((one) => one.inPlay && one.get(Label)?.text.includes(text));
/**
 * Waits until the level is open, since the answer to the move before may still be running.
 */
const pressing = (name: string) => async (play: Play) => {
	await play.untilOpen();
	await play.tap(name);
};
/** A place where nothing is sought. */
const onNothing = () => tap({ x: 200, y: 900 });

const HELP: readonly Help[] = [
	{
		kind: "glints on what answers a question",
		id: 4150,
		until: (play) => chooseRight(play, 6),
		inVain: pressing("guo"),
		// The glints have to hang on the right answer; seen on another one they don't count.
		isSeen: (play) => play.node("glints").inPlay && play.node("glints").parent === play.node("da_yi"),
	},
	{
		kind: "what answers in the scene stirs",
		id: 8035,
		until: (play) => replyUntil(play, 8),
		inVain: onNothing,
		isSeen: stirs("ji"),
	},
	{
		kind: "what covers something trembles",
		id: 5006,
		inVain: onNothing,
		// Matches names such as "12", "tool3" or "7++": digits, perhaps with "tool" before and
		// plus signs after them.
		isSeen: (play) =>
			play.node("map").children.some(({ name, angle }) => /^(tool)?\d+\+*$/.test(name) && angle !== 0),
	},
	{
		kind: "what hides the last things trembles",
		id: 5001,
		until: findAll,
		inVain: onNothing,
		// Either of the two may tremble, as both can hide what is left.
		isSeen: (play) => stirs("rili")(play) || stirs("door1")(play),
	},
	{ kind: "a wish", id: 4142, inVain: pressing("xiaoqing"), isSeen: says("看你们吵"), isAnswer: true },
	{
		kind: "a reminder",
		id: 4017,
		until: (play) => give(play, "coffee"),
		inVain: (play) => play.drag("Touch/quilt", "lp"),
		isSeen: says("医生在外面"),
	},
	{
		kind: "the next tool",
		id: 4214,
		// The drill has to be used first; the hose is then the wrong tool, and the hint names the
		// bandage.
		until: (play) => useTools(play, ["石膏钻头"]),
		inVain: (play) => useTools(play, ["水管"]),
		isSeen: says("绷带"),
	},
];

test.each(HELP)(
	"help comes after three moves in vain: $kind",
	async ({ id, until, inVain, isSeen, isAnswer }) => {
		play = await Play.open(id);
		await play.untilOpen();
		await until?.(play);
		// Stays true once help has been seen, however briefly. Looks come every 0.1 seconds, so 8
		// seconds make 80 of them.
		let hasHelped = false;
		const look = async (seconds: number) => {
			for (let i = 0; i < 10 * seconds; i++) {
				await play.wait(0.1);
				hasHelped ||= isSeen(play);
			}
		};
		// Idling alone must not bring help before any move has been made in vain.
		await look(PATIENCE);
		for (let move = 1; move <= 2; move++) {
			await inVain(play);
			await look(2);
		}
		expect(hasHelped, "he still thinks").toBe(false);
		await inVain(play);
		// Help that only answers a move needs one more after the third, or there would be nothing
		// to answer.
		if (isAnswer) await inVain(play);
		await look(PATIENCE);
		expect(hasHelped).toBe(true);
	},
);

/** She can't wait long, and only the cup helps. */
class Level9961 extends ItemTableFrame {
	protected override intro = [hurry(60)];
	/**
	 * Taking the cup begins `relax`, the counterpart of the `hurry` in the intro.
	 */
	config = itemTable("nv", { cup: right(undefined, undefined, { begins: [relax] }) });
}

test("a hand shows somebody who is stuck what a limit of time wants", async () => {
	const look = icon("teapot", 90);
	play = await openTrial(Level9961, () =>
		itemScene(Level9961, {
			place: bareWall(),
			things: () => [person("nv", "woman").at(-150, 0), person("nan", "man").at(150, 0)],
			tray: {},
			items: { cup: { look, hint: "1" } },
			voices: {},
			lines: {},
		}),
	);
	await play.untilOpen();
	// The first three entries are read before each vain move, the fourth a second after the third
	// move. The hand is thus missing after two moves, there after three, and gone once the cup is
	// given.
	const hands: boolean[] = [];
	for (let inVain = 0; inVain < 3; inVain++) {
		await play.wait(4);
		hands.push(play.has("map/hand"));
		// The table names only nv as taker, so giving the cup to nan is in vain.
		await play.drag("Touch/cup", "nan");
	}
	await play.wait(1);
	hands.push(play.has("map/hand"));
	await play.drag("Touch/cup", "nv");
	await play.wait(0.5);
	expect([...hands, play.has("map/hand")]).toEqual([false, false, false, true, false]);
});
