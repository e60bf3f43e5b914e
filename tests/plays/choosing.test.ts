/*
 * Plays levels in which the player chooses, by a leaf of a door or by a thing, and checks what a
 * right, wrong or missing pick leads to. Small levels declared here are opened with a scene made
 * for them, others by their number. Each test puts its game into one shared variable, waits on the
 * level's count or on a node until the right question stands, picks, and then reads the outcome.
 * Where events are counted, the spy is set after the opening and before the first pick, so that
 * nothing from the start gets in.
 */
import { afterEach, expect, test, vi } from "vitest";
import { icon } from "../../content/kit/icons";
import { bareWall } from "../../content/kit/places";
import { doorScene } from "../../content/scene/doorScene";
import { person } from "../../content/scene/people";
import { selectPanel } from "../../content/scene/selectPanel";
import { selectScene } from "../../content/scene/selectScene";
import { stage } from "../../content/scene/stage";
import { thing } from "../../content/scene/thing";
import { Label } from "../../engine";
import { GameApp } from "../../game/scripts";
import { DoorChoiceFrame, doorTurns } from "../../game/scripts/frames/choose/DoorChoiceFrame";
import {
	PANEL_AWAY,
	SelectPanelFrame,
	type SelectTableEntry,
} from "../../game/scripts/frames/choose/SelectPanelFrame";
import { type Cues, hide, run, show, wait } from "../../game/scripts/frames/shared/cues";
import type { ReplyButtonFrame } from "../../game/scripts/frames/talk/ReplyButtonFrame";
import { levelOf, Play } from "../support/play";
import { drag, pointOf } from "../support/touch";
import { openTrial } from "../support/trial";
import { choose, chooseRight } from "./choosing";
import { reply, replyRightly } from "./replying";

let play: Play;
// Returning the promise makes the runner wait for the close before the next test puts its own game
// into the variable.
afterEach(() => {
	vi.restoreAllMocks();
	return play.close();
});

/** A quiz: the answers stand on the leaves, and each pick is commented while the door stands. */
class Level9921 extends DoorChoiceFrame {
	protected override total = 3;
	protected override intro = [];
	/**
	 * A wrong pick doesn't end the level at once: with right, right, left the first turn is
	 * missed, yet two more turns follow before the loss.
	 */
	protected override decidesAtLast = true;
	/**
	 * With null a loss offers no second chance, while the empty list in the guard's level below
	 * still offers one.
	 */
	protected override revive = null;
	protected override closing = [];
	protected override loss = [];
	/**
	 * One letter for each turn. Left, right, left wins, so the last letter lets the left leaf
	 * pass.
	 */
	corr = doorTurns("lrb");
	comments: (boolean | null)[] = [];

	/**
	 * The count picks the pair and the side the word in it: in the second turn, count 1, side 1
	 * gives "丁". A count above 2 would find no pair and throw.
	 */
	protected override leaf(side: 0 | 1): string {
		return ["甲乙", "丙丁", "戊己"][this.count][side];
	}

	/**
	 * The pick is noted by a cue after the half second, not when this is called, so a full list
	 * proves that the comments were really played, the last one included.
	 */
	protected override comment(pick: boolean | null): Cues {
		return [wait(0.5), run(() => this.comments.push(pick))];
	}
}

/**
 * A function, so that each opening builds its own scene. The one second that the door takes is
 * what the test without a pick waits for.
 */
const quiz = () => ({
	hints: ["一", "二", "三"],
	...stage({
		place: bareWall(),
		things: doorScene(Level9921, { hero: person("nv", "woman"), seconds: 1, leaves: "texts" }),
	}),
});

test.each([
	["every right pick", ["left", "right", "left"], true, [1, 2, 3]],
	["a wrong one among them", ["right", "right", "left"], false, [2, 3]],
] as const)("a door can be decided after its last turn: %s", async (_what, picks, won, answers) => {
	play = await openTrial(Level9921, quiz);
	const level = levelOf<Level9921>(play);
	const reported = vi.spyOn(GameApp.eventManager, "emit");
	for (const [turn, pick] of picks.entries()) {
		await play.until(`turn ${turn + 1}`, () => level.count === turn);
		await play.untilOpen();
		await play.tap(`touch/${pick}`);
	}
	expect(await play.outcome()).toEqual({ won, canRevive: false });
	expect(level.comments).toHaveLength(3);
	// The ids are turns counted from one, and a missed turn reports none: right, right, left
	// leaves 2 and 3.
	const found = reported.mock.calls.filter(([name]) => name === "updateTipsArray").map(([, id]) => id);
	expect(found).toEqual(answers);
});

test("a door that comes through without a pick counts as a wrong one, the first one too", async () => {
	play = await openTrial(Level9921, quiz);
	const level = levelOf<Level9921>(play);
	await play.until("the door", () => play.node("touch").active);
	// Just longer than the door's one second, and nothing has been tapped, so the one error can
	// only come from the first door.
	await play.wait(1.1);
	expect(level.errorCount).toBe(1);
});

/** A guard who lets everybody pass whom he isn't sure of, but not the second one. */
class Level9922 extends SelectPanelFrame {
	protected override total = 3;
	protected override intro = [];
	protected override revive = [];
	story: string[] = [];
	/**
	 * The first choice is right in all three questions. Each choice puts out the lamp, so whether
	 * it shines tells whether a scene has been taken back.
	 */
	json = [1, 2, 3].map((answer) => ({
		qes: [],
		answer,
		choices: [true, false, false].map((correct, i) => ({
			icon: `${i}`,
			correct,
			before: [run(() => this.story.push(`shows ${i}`)), hide("lamp")],
			after: [run(() => this.story.push("nods"))],
		})),
	}));

	/**
	 * Only the second question, count 1, can be lost. Elsewhere the wrong choice has its scene,
	 * the lamp comes back, and leadOn goes on as after a right one; after the third question that
	 * means the win.
	 */
	protected override loseComm(scene: Cues): void {
		if (this.count === 1) super.loseComm(scene);
		else this.perform([...scene, show("lamp")], () => this.leadOn());
	}
}

test("a wrong choice has its scene, which a second chance takes back; or it is forgiven, also at the end", async () => {
	play = await openTrial(Level9922, () => ({
		hints: ["一", "二", "三"],
		...stage({ place: bareWall(), things: [thing("lamp", icon("light-bulb")), selectPanel(Level9922)] }),
	}));
	const level = levelOf<Level9922>(play);
	await play.until("the panel", () => play.node("slot0").inPlay);
	await play.untilOpen();
	const places = [0, 1, 2].map((i) => play.node(`slot${i}`).x);
	// The copy that toSorted returns matters here: sort would reorder the places themselves, and
	// the check could never fail.
	expect(places, "they lie in their order").toEqual(places.toSorted((a, b) => a - b));
	await play.drag("slot1", "lamp");
	expect(level.isClick, "whoever pulls a thing out hasn't chosen it").toBe(false);
	await choose(play, 1);
	await play.until("the second question", () => level.count === 1);
	await choose(play, 2);
	expect(await play.outcome()).toEqual({ won: false, canRevive: true });
	// The first wrong choice is forgiven and the second isn't, so both scenes are in the story,
	// but nothing has shown the lamp again since the second.
	expect([level.story, play.node("lamp").active]).toEqual([["shows 1", "nods", "shows 2", "nods"], false]);
	await play.revive();
	expect(play.node("lamp").active).toBe(true);
	await choose(play, 0);
	await play.until("the last question", () => level.count === 2);
	await choose(play, 1);
	// The loss was the first result, so the win after going on is the second.
	await play.until("the win", () => play.results === 2);
	expect(level.isWon).toBe(true);
});

/** Two people on a bench: the level's own things are the choices, and it takes two taps to send somebody away. */
class Level9923 extends SelectPanelFrame {
	protected override intro = [];
	/**
	 * The order must match the choices of the scene's question: the first belongs to whoever is on
	 * the left, the second, which is right, to the one on the right.
	 */
	json = [{ qes: [1], choices: [{ icon: "" }, { icon: "", correct: true }] }];
	taps: SelectTableEntry[] = [];

	/**
	 * Null leaves the question open. The second tap alone is judged: left and then right wins,
	 * though left by itself would be wrong.
	 */
	protected override picked(choice: SelectTableEntry): SelectTableEntry | null {
		this.taps.push(choice);
		return this.taps.length === 2 ? choice : null;
	}
}

test("things of the scene can be chosen, and several picks can make one choice", async () => {
	play = await openTrial(Level9923, () =>
		selectScene(Level9923, {
			place: bareWall(),
			things: () => [person("left", "man").at(-150, -200), person("right", "woman").at(150, -200)],
			questions: [{ asks: [["left", "谁留下？"]], choices: [{ onto: "left" }, { onto: "right" }] }],
			voices: { left: "man" },
			lines: {},
		}),
	);
	await play.until("the question", () => play.node("duihua/left").active);
	await play.tap("left");
	expect(play.level.isDecided, "one of two").toBe(false);
	await play.tap("right");
	// The outcome is awaited first, so the errors are read when the level is over.
	expect([await play.outcome(), play.errors]).toEqual([{ won: true, canRevive: false }, []]);
});

/** A picture quiz: the pictures lie in the scene, and can be taken while the question is asked. */
class Level9924 extends SelectPanelFrame {
	protected override total = 2;
	protected override intro = [];
	protected override select = { stays: true, in: 0 };
	json = [1, 2].map((line) => ({
		qes: [line],
		answer: line,
		choices: [{ icon: `${line}`, correct: true }, { icon: "no" }],
	}));
}

test("a panel can lie in the scene; the hint style without rows counts right choices alone", async () => {
	play = await openTrial(Level9924, () => ({
		row: { tipType: "D" },
		...selectScene(Level9924, {
			place: bareWall(),
			things: () => [person("nv", "woman").at(0, -200)],
			speaker: "nv",
			questions: ["哪一个是猫？", "哪一个是狗？"].map((asks, i) => ({
				asks,
				choices: [{ look: i ? "dog" : "cat" }, { look: "cactus" }],
			})),
			voices: { nv: "woman" },
			lines: {},
		}),
	}));
	const counted = vi.spyOn(GameApp.eventManager, "emit");
	for (const line of [1, 2]) {
		await play.until("the question", () => levelOf<Level9924>(play).count === line - 1);
		// Short enough that the question is still being asked when the picture is tapped.
		await play.wait(0.1);
		expect(play.node("duihua/nv").active, "while it is asked").toBe(true);
		await play.tap("slot0");
	}
	expect(await play.outcome()).toMatchObject({ won: true });
	expect(counted.mock.calls.filter(([name]) => name === "showProgress")).toHaveLength(2);
	expect(play.errors).toEqual([]);
});

test("what lies on the panel is brought to where it is seen, and the room stays behind it", async () => {
	play = await Play.open(4186);
	// Passes over questions that have no right choice on the panel, which are left to be answered
	// in the scene.
	await chooseRight(play);
	await play.until("the honey", () => play.node("honey").active);
	await play.untilOpen();
	drag(pointOf(play.node("honey")), pointOf(play.node("lemon")));
	await play.wait(0.2);
	expect([play.node("map").x, play.node("honey").active]).toEqual([0, false]);
});

/** What people say stands in a bubble now. */
const isSaid = (text: string) =>
	play
		.node("duihua")
		.descendants()
		.some((one) => one.inPlay && one.get(Label)?.text === text);

test.each([
	[4190, "che"],
	[4194, "yinxiang"],
])(
	"in level %i the scene's own answer is taken while the last question is still asked",
	async (id, answer) => {
		play = await Play.open(id);
		const level = levelOf<SelectPanelFrame>(play);
		await chooseRight(play);
		const { qes } = level.json[level.json.length - 1];
		// Looked up by the text of the line's number, since the map has strings as keys.
		const asked = () => level.speakMap.get(`${qes[0]}`)?.duihua ?? "";
		await play.until("the last question", () => isSaid(asked()), 60);
		await play.tap(answer);
		// Read right after the tap, without waiting for an outcome: the answer must count at once,
		// with the panel still away.
		expect([level.isWon, play.node("select").y]).toEqual([true, PANEL_AWAY]);
	},
);

test("what answers the next question in the scene is taken while the last right reply is said", async () => {
	play = await Play.open(8052);
	await replyRightly(play, 6);
	await reply(play);
	await play.drag("penwu", "nv1");
	// Six right replies and one more make seven, so the next question has index 7.
	const { qes } = levelOf<ReplyButtonFrame>(play).jsonArr[7];
	const asked = levelOf<ReplyButtonFrame>(play).speakMap.get(`${qes[0]}`)?.duihua ?? "";
	// Stops at whichever comes first. Had the question been said before the win, the check below
	// would show it.
	await play.until("the win", () => play.level.isWon || isSaid(asked), 5);
	expect([play.level.isWon, isSaid(asked)]).toEqual([true, false]);
});
