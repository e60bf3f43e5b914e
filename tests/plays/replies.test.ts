/*
 * Plays short talk levels from start to result and checks what is asked, said, shown and scored on
 * the way. The small level classes pair with scenes built by table, visit and quarrel, and
 * openTrial starts the two together; later tests open numbered levels through Play.open. A test
 * then moves on with asked, reply and replyUntil, acts on a node, and reads the level's counters,
 * the nodes or the outcome. The running play sits in one shared variable, so it must be opened
 * before anything uses it, and it is closed after each test.
 */
import { afterEach, describe, expect, test, vi } from "vitest";
import { talk } from "../../content/kit/figures";
import { icon } from "../../content/kit/icons";
import { bareWall } from "../../content/kit/places";
import { duel, hearts } from "../../content/scene/duel";
import { person } from "../../content/scene/people";
import { conversation, listening, replyButtons } from "../../content/scene/replies";
import { replyScene } from "../../content/scene/replyScene";
import { bubble, stage } from "../../content/scene/stage";
import { group, thing } from "../../content/scene/thing";
import { taps } from "../../content/scene/toolkit";
import { Button, Label, type Node, Skeleton, Sprite } from "../../engine";
import { GameApp } from "../../game/scripts";
import { run, say, wait } from "../../game/scripts/frames/shared/cues";
import { drag, onto } from "../../game/scripts/frames/shared/touchables";
import { oneReply, questions } from "../../game/scripts/frames/talk/questions";
import { ReplyButtonFrame } from "../../game/scripts/frames/talk/ReplyButtonFrame";
import { RoundDuelFrame } from "../../game/scripts/frames/talk/RoundDuelFrame";
import { levelOf, Play } from "../support/play";
import { tap } from "../support/touch";
import { openTrial } from "../support/trial";
import { asked, reply, replyUntil, slipOnce } from "./replying";

let play: Play;
// The flag for automatic play lives on the global GameApp and Math.random may be mocked, so both
// are put back here; otherwise one test would change how the next one runs.
afterEach(async () => {
	GameApp.dataManager.isAiPlay = false;
	vi.restoreAllMocks();
	await play.close();
});

/** A guest and a host: the last question is answered by the bell on the table. */
class Level9901 extends ReplyButtonFrame {
	protected override replies = { playsItself: true };
	/**
	 * Questions take ids 1 to 3 and replies count on from 4, three to a question. The right reply
	 * to question 1 is therefore 4, and that to question 2, the second of 7, 8 and 9, is 8.
	 * Question 3 has no options, so the buttons can't answer it.
	 */
	jsonArr = [
		{ ...questions(4, "1")[0], feedback: [21, 0, 0] },
		questions(4, "12")[1],
		{ qes: [3], opt: [], ans: [] },
	];
	/**
	 * Two logs in order of events: story takes what the overridden hooks and scenes do, lines
	 * takes the id of each spoken line. Tests compare them whole, so a step that is repeated,
	 * dropped or moved shows up.
	 */
	story: string[] = [];
	lines: number[] = [];

	/**
	 * The id is logged before the line is handed on, so it counts from the moment the line starts,
	 * not when it is done.
	 */
	override showSpeak(id: number, done?: () => void): void {
		this.lines.push(id);
		super.showSpeak(id, done);
	}

	protected override react(isRight: boolean): void {
		this.story.push(isRight ? "nods" : "frowns");
	}

	/**
	 * The base method runs only as the callback of the performed scene, so the level doesn't move
	 * on before the tea is poured. Calling it directly would let the next question overtake the
	 * scene.
	 */
	protected override rightReply(): void {
		this.perform([wait(0.5), run(() => this.story.push("pours tea"))], () => super.rightReply());
	}

	/**
	 * The 3 ties this answer to question 3: rung at question 1, the bell leaves the count at 1.
	 * The answer plays its own steps and passes through neither react nor rightReply, so "cheers"
	 * stands in the story without a nod or tea after it.
	 */
	ring(): void {
		this.answer(
			3,
			say(20),
			run(() => this.story.push("cheers")),
		);
	}
}

/** Three quick questions: the buttons stay, and a reply may cut the next question short. */
class Level9906 extends ReplyButtonFrame {
	protected override replies = { buttonsStay: true, reports: "tapped" } as const;
	jsonArr = questions(4, "121");
}

/** A guest who wants flowers, and only when he says so; whoever gives them gets past his question. */
class Level9907 extends ReplyButtonFrame {
	/**
	 * Two, though there are three questions: the flowers lead past question 2 without counting as
	 * an answer, which leaves questions 1 and 3.
	 */
	protected override total = 2;
	jsonArr = [questions(4, "1")[0], oneReply([2], 7), oneReply([], 8, true)];
	protected override found = { flowers: { question: 2, isSkip: true, scene: [say(9)] } };
}

/**
 * Makes rounds that differ only in their question, so words(3) asks 0？, 1？ and 2？ with the same
 * three replies.
 */
const words = (count: number) =>
	Array.from({ length: count }, (_, i) => ({ ask: `${i}？`, replies: ["甲", "乙", "丙"], hint: "想" }));

/**
 * The conversation needs the level's questions before a play exists, so a throwaway instance is
 * made just to read jsonArr. Rounds and questions must match in number, three each.
 */
const table = (level: typeof Level9901 | typeof Level9906 = Level9901) => ({
	...stage({
		place: bareWall(),
		things: [taps(thing("bell", icon("bellhop-bell", 100)).at(0, 200), Level9901, "ring")],
		bubbles: [bubble("host", -100, 0), bubble("guest", 100, 0)],
		beside: [replyButtons(level)],
	}),
	...conversation(new level().jsonArr, {
		voices: { host: "man", guest: "woman" },
		asks: "host",
		replies: "guest",
		rounds: words(3).map((round) => ({ ...round, replies: [["甲", "我选甲。", "真的？"], "乙", "丙"] })),
		lines: { 20: ["host", "好！"] },
	}),
});

const visit = () =>
	replyScene(Level9907, {
		place: bareWall(),
		things: [person("guest", "man", {}, listening).at(100, -200), person("host", "woman").at(-200, -200)],
		uses: { flowers: { look: "bouquet", at: [-100, 100], onto: "guest" } },
		voices: { guest: "man", host: "woman" },
		asks: "guest",
		replies: "host",
		rounds: [words(1)[0], { ask: "花呢？", replies: ["没有"] }, { replies: ["给你"] }],
		lines: { 9: ["guest", "真香！"] },
	});

describe("replies at buttons", () => {
	test("a thing of the scene answers its own question alone, and every reply has its scene", async () => {
		play = await openTrial(Level9901, () => table());
		const level = levelOf<Level9901>(play);
		await asked(play, 1);
		await play.tap("bell");
		expect(level.count, "too early").toBe(1);
		await replyUntil(play, 3);
		// Question 3 has no options, so this tap must decide nothing: the play is still open for
		// the bell.
		await play.tap("btn_1");
		expect(level.isDecided, "buttons that take no reply").toBe(false);
		await play.tap("bell");
		tap(play.node("bell"));
		expect(await play.outcome()).toMatchObject({ won: true });
		expect(level.story).toEqual(["nods", "pours tea", "nods", "pours tea", "cheers"]);
		expect(level.lines, "each question, its reply, and what is said back").toEqual([1, 4, 21, 2, 8, 3, 20]);
		expect(play.errors).toEqual([]);
	});

	test("a thing is taken only at its question, which it leads past without an answer", async () => {
		play = await openTrial(Level9907, () => visit());
		const [level, flowers] = [levelOf<Level9907>(play), play.node("flowers")];
		await asked(play, 1);
		await play.drag("flowers", "guest");
		// Dropped too early, the flowers are back at x -100, where the scene put them, and still
		// active for a later try.
		expect([level.count, flowers.active, flowers.x], "too early").toEqual([1, true, -100]);
		await replyUntil(play, 2);
		await play.drag("flowers", "guest");
		await asked(play, 3);
		expect(play.node("btn_3").get(Button)?.interactable, "one reply on all buttons").toBe(true);
		// Question 3 is reached with a count of 1, because skipping question 2 adds nothing.
		expect(level.layerScript?.curCount, "only the first question has been answered").toBe(1);
		await reply(play);
		expect(await play.outcome()).toMatchObject({ won: true });
		expect(play.errors).toEqual([]);
	});

	test("whoever has asked shows how he takes the reply while it is said", async () => {
		play = await openTrial(Level9907, () => visit());
		const motion = () => play.node("guest").get(Skeleton)?.animation;
		await reply(play);
		expect(motion()).toBe("right");
		// Waiting for idle first makes sure that "wrong" below comes from the second reply and not
		// from a motion still under way.
		await play.until("he has nodded", () => motion() === "idle");
		await reply(play, false);
		expect(motion()).toBe("wrong");
	});

	test("buttons that stay take the next reply while the question is still asked", async () => {
		play = await openTrial(Level9906, () => table(Level9906));
		const level = levelOf<Level9906>(play);
		const bubble = () => play.node("duihua/host").inPlay;
		// The host's bubble has to be showing as well as the count being right, so that each
		// following reply really falls into a question still being asked.
		for (const next of [2, 3]) {
			await reply(play);
			await play.until("the next question", () => level.count === next && bubble());
		}
		await reply(play);
		await play.wait(0.1);
		// A moment after the last reply the host's bubble is gone and the guest's is up: the reply
		// has cut the question short instead of waiting for its end.
		expect([bubble(), play.node("duihua/guest").inPlay]).toEqual([false, true]);
		expect(await play.outcome()).toMatchObject({ won: true });
		expect(play.errors).toEqual([]);
	});

	test("automatic play taps the right button after a while", async () => {
		GameApp.dataManager.isAiPlay = true;
		play = await openTrial(Level9901, () => table());
		// A fixed 0.5 takes chance out of the automatic play, so the run is the same each time.
		// Count 3 is as far as buttons can get, since the last question needs the bell.
		vi.spyOn(Math, "random").mockReturnValue(0.5);
		await play.until("two replies", () => levelOf<Level9901>(play).count === 3, 60);
	});
});

/** Two neighbours, of whom one talks with his hands; in the second round flowers say more than words. */
class Level9902 extends RoundDuelFrame {
	protected override duel = { buttonsStay: false };
	protected override speakers = { a: ["idle2", "idle", "talker"] } as const;
	protected people = [];
	protected override wayOut = "flowers";
	/**
	 * What a right reply sets off: the round's leaves are shown, then a short wait. A wrong reply
	 * doesn't run this, so its mark stays hidden.
	 */
	protected right = [this.leaves, wait(0.1)];

	protected override touchables() {
		return [
			{
				...drag(
					"flowers",
					onto("neighbour", () => this.answer(2, say(20))),
				),
				// Outside round 2 the drag isn't accepted, and the flowers end up back at x -200
				// with the round unchanged.
				when: () => this.roundId === 2,
			},
		];
	}
}

/**
 * One entry per round: 1 gives it a right reply, 0 gives it none. Each round also gets a hidden
 * mark, so [1, 0, 1] makes marks 1 to 3, and mark 1 appears if round 1 is answered rightly. The
 * neighbour is an empty group of 200 by 300, there only as a place to drop the flowers.
 */
const quarrel = (right: readonly (0 | 1)[]) =>
	duel(
		Level9902,
		{
			place: bareWall(),
			things: [
				hearts(),
				thing("flowers", icon("bouquet", 100)).at(-200, 0),
				person("talker", "man", {}, { idle2: talk }).at(-100, -200),
				group("neighbour").size(200, 300).at(200, 0),
				right.map((_, i) => thing(`mark ${i + 1}`, icon("sparkles", 60)).hidden()),
			],
			bubbles: [bubble("a", -100, 200, { label: "word" }), bubble("b", 100, 200, { label: "word" })],
		},
		{
			voices: { a: "man", b: "woman" },
			asks: "a",
			replies: "b",
			rounds: words(right.length).map((round, i) => ({
				...round,
				right: right[i],
				leaves: { shows: [`mark ${i + 1}`] },
			})),
			lines: { 20: ["a", "谢谢！"] },
		},
	);

describe("a duel with hearts", () => {
	test("a prop answers its round, and only then; a lost heart doesn't lose", async () => {
		// Round 2 has no right reply, so the flowers are the way through it without losing another
		// heart.
		play = await openTrial(Level9902, () => quarrel([1, 0, 1]));
		const level = levelOf<Level9902>(play);
		await asked(play, 1);
		await play.drag("flowers", "neighbour");
		expect([level.roundId, play.node("flowers").x], "too early").toEqual([1, -200]);
		const motion = () => play.node("talker").get(Skeleton)?.animation;
		expect(motion()).toBe("idle");
		await reply(play, false);
		await play.until("the second question", () => level.roundId === 2 && motion() === "idle2");
		await asked(play, 2);
		expect(level.heroHP).toBe(2);
		await play.drag("flowers", "neighbour");
		expect(play.node("flowers").active).toBe(false);
		await play.until("the third round", () => level.roundId === 3);
		await reply(play);
		expect(await play.outcome()).toMatchObject({ won: true });
		expect(play.errors).toEqual([]);
	});

	test("what a right reply leaves in the scene stays; a wrong one leaves nothing", async () => {
		play = await openTrial(Level9902, () => quarrel([1, 1, 1]));
		await reply(play);
		await asked(play, 2);
		await reply(play, false);
		await asked(play, 3);
		// Mark 1 was earned, round 2 was answered wrongly, and round 3 is asked but not yet
		// answered.
		expect([1, 2, 3].map((i) => play.node(`mark ${i}`).active)).toEqual([true, false, false]);
	});

	test("where no reply is right, each one costs a heart", async () => {
		play = await openTrial(Level9902, () => quarrel([0, 1]));
		await reply(play, false);
		await asked(play, 2);
		expect(levelOf<Level9902>(play).heroHP).toBe(2);
	});

	test("the third lost heart ends it", async () => {
		// Four rounds for three wrong replies, so the loss comes from the hearts and not from
		// running out of questions. The round number has already moved on to 4 by then.
		play = await openTrial(Level9902, () => quarrel([1, 1, 1, 1]));
		for (let i = 0; i < 3; i++) await reply(play, false);
		expect(await play.outcome()).toMatchObject({ won: false });
		expect(levelOf<Level9902>(play).roundId).toBe(4);
	});
});

describe("a panel of replies", () => {
	test("what somebody shows with his reply goes with the next question", async () => {
		play = await Play.open(8033);
		const shows = () => play.node("nz").get(Skeleton)?.skin.includes("reply1");
		await reply(play);
		expect(shows(), "while he says it").toBe(true);
		await asked(play, 2);
		expect(shows(), "at the next question").toBe(false);
	});

	test("whoever is on the way out can't lose by a reply any more", async () => {
		play = await Play.open(8032);
		await replyUntil(play, 8);
		expect(play.node("btn_1").inPlay).toBe(true);
		await play.swipe("8", "up");
		await play.until("the ticket", () => play.node("8_1").inPlay);
		// With the ticket out the reply buttons have left play, so no wrong reply can be given
		// before it is tapped.
		expect(play.node("btn_1").inPlay).toBe(false);
		await play.tap("8_1");
		expect(await play.outcome()).toMatchObject({ won: true });
	});
});

test.each([
	["a duel with bars", 8001, 10],
	["a tug of war", 8031, 7],
])("%s goes on after a wrong word, and is judged at the end", async (_what, id, rounds) => {
	play = await Play.open(id);
	// In level 8001 the slip falls within the first 9 rounds, and round 10 must still be asked
	// with nothing decided. A right last reply doesn't make up for it: the play is lost, without a
	// revival.
	await slipOnce(play, rounds - 1);
	await asked(play, rounds);
	expect(play.level.isDecided, "before the last word").toBe(false);
	await reply(play);
	expect(await play.outcome()).toEqual({ won: false, canRevive: false });
});

test.each([
	["a panel", 8033, 8],
	["reply buttons", 8022, 7],
])("%s: where no reply is right, the first one loses", async (_what, id, question) => {
	play = await Play.open(id);
	// Stops at the question that has no right reply, 8 or 7, so the single tap on btn_1 is what
	// loses.
	await replyUntil(play, question);
	await play.tap("btn_1");
	expect(await play.outcome()).toMatchObject({ won: false });
});

test.each([8021, 8031])(
	"%i: whoever is in trouble no longer looks it once a clever reply is given",
	async (id) => {
		play = await Play.open(id);
		// Counts afresh at each call, over the whole level, the figures whose skin includes
		// "uneasy".
		const worried = () =>
			play.level.node.descendants().filter((one) => one.get(Skeleton)?.skin.includes("uneasy")).length;
		expect(worried()).toBe(1);
		await reply(play);
		expect(worried()).toBe(0);
	},
);

test.each([
	[
		"the empty bar",
		8001,
		"progressBar_dayi",
		true,
		(bar: Node) => bar.child("score")?.get(Label)?.text === "0",
	],
	["the lost heart", 8003, "hp", false, (row: Node) => !!row.children[2].get(Sprite)?.gray],
] as const)(
	"%s of the last reply is seen before the closing scene of level %i",
	async (_, id, name, isRight, shows) => {
		play = await Play.open(id);
		// The number of answer entries is the number of the last question, so the next reply is
		// the final one: right for the bar, wrong for the heart.
		await replyUntil(play, levelOf<RoundDuelFrame>(play).answerConfig.length);
		await reply(play, isRight);
		const score = play.node(name);
		await play.until("the blow", () => shows(score));
		// For 0.6 after the blow the score must stay in play at full opacity, 255, so the player
		// can see it. Only then may it go, and the result still hasn't been reported while the
		// closing scene stands alone.
		await play.wait(0.6);
		expect([score.inPlay, score.opacity]).toEqual([true, 255]);
		await play.until("the closing scene alone", () => !score.inPlay, 20);
		expect(play.results).toBe(0);
	},
);
