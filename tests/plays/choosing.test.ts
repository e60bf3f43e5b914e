import { afterEach, expect, test, vi } from "vitest";
import { bareWall } from "../../content/kit/places";
import { doorScene } from "../../content/scene/doorScene";
import { person } from "../../content/scene/people";
import { selectPanel } from "../../content/scene/selectPanel";
import { stage } from "../../content/scene/stage";
import { GameApp } from "../../game/scripts";
import { type Cues, run, wait } from "../../game/scripts/frames/cues";
import { DoorChoiceFrame, doorTurns } from "../../game/scripts/frames/DoorChoiceFrame";
import { SelectPanelFrame } from "../../game/scripts/frames/SelectPanelFrame";
import { levelOf, type Play } from "../support/play";
import { openTrial } from "../support/trial";
import { choose } from "./choosing";

let play: Play;
afterEach(() => {
	vi.restoreAllMocks();
	return play.close();
});

/** A quiz: the answers stand on the leaves, and each pick is commented while the door stands. */
class Level9921 extends DoorChoiceFrame {
	protected total = 3;
	protected intro = [];
	protected decidesAtLast = true;
	protected revive = null;
	protected closing = [];
	protected loss = [];
	corr = doorTurns("lrb");
	comments: (boolean | null)[] = [];

	protected leaf(side: 0 | 1): string {
		return ["甲乙", "丙丁", "戊己"][this.count][side];
	}

	protected comment(pick: boolean | null): Cues {
		return [wait(0.5), run(() => this.comments.push(pick))];
	}
}

test.each([
	["every right pick", ["left", "right", "left"], true, [1, 2, 3]],
	["a wrong one among them", ["right", "right", "left"], false, [2, 3]],
] as const)("a door can be decided after its last turn: %s", async (_what, picks, won, answers) => {
	play = await openTrial(Level9921, {
		hints: ["一", "二", "三"],
		...stage({
			place: bareWall(),
			things: doorScene(Level9921, { hero: person("nv", "woman"), seconds: 1, leaves: "texts" }),
		}),
	});
	const level = levelOf<Level9921>(play);
	const reported = vi.spyOn(GameApp.eventManager, "emit");
	for (const [turn, pick] of picks.entries()) {
		await play.until(`turn ${turn + 1}`, () => level.count === turn);
		await play.untilOpen();
		await play.tap(`touch/${pick}`);
	}
	expect(await play.outcome()).toEqual({ won, canRevive: false });
	expect(level.comments).toHaveLength(3);
	const found = reported.mock.calls.filter(([name]) => name === "updateTipsArray").map(([, id]) => id);
	expect(found).toEqual(answers);
});

/** A guard who lets everybody pass, but not the last one. */
class Level9922 extends SelectPanelFrame {
	protected total = 2;
	protected intro = [];
	protected revive = [];
	story: string[] = [];
	json = [1, 2].map((answer) => ({
		qes: [],
		answer,
		choices: [true, false, false].map((correct, i) => ({
			icon: `${i}`,
			correct,
			before: [run(() => this.story.push(`shows ${i}`))],
			after: [run(() => this.story.push("nods"))],
		})),
	}));

	protected loseComm(): void {
		if (this.count) super.loseComm();
		else this.moveBG();
	}
}

test("a choice has its own scene, and a level can forgive a wrong one", async () => {
	play = await openTrial(Level9922, {
		hints: ["一", "二"],
		...stage({ place: bareWall(), things: [selectPanel(Level9922)] }),
	});
	await choose(play, 1);
	await play.until("the second question", () => levelOf<Level9922>(play).count === 1);
	await choose(play, 2);
	expect(await play.outcome()).toEqual({ won: false, canRevive: true });
	expect(levelOf<Level9922>(play).story).toEqual(["shows 1", "nods", "shows 2", "nods"]);
});
