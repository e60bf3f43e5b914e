import { type ComponentClass, type NodeSpec, ProgressBar, ref, Sprite } from "../../engine";
import { questions } from "../../game/scripts/frames/talk/questions";
import type { DuelRow, Leaves, RoundDuelFrame } from "../../game/scripts/frames/talk/RoundDuelFrame";
import { type IconName, icon } from "../kit/icons";
import { box, drawing, line, markup, times } from "../kit/shapes";
import { heart, progressFill, progressTrack, tray, ui } from "../kit/ui";
import type { SpokenLine } from "../level";
import { conversation, duelButtons, largeBubbles, type Round, type Talk } from "./replies";
import { mapScene, type Stage } from "./stage";
import { higher, underTitle } from "./tall";
import { type Thing, thing } from "./thing";
import { words } from "./words";

/** On a tall screen lives stand under the panel's upper bar, too. */
const ATOP = 280;

/** The life of one side: a bar with a name and a number. */
function lifeBar(name: string, who: string, x: number, color: string, full: number): Thing {
	const fill = thing("fill", progressFill(314, 44, color));
	const part = (label: string, at: number, text: string) =>
		words(text, 32, [130, 44], ui.text, label).at(at, 0);
	return underTitle(thing(name, progressTrack(334, 64)).at(x, 496), ATOP)
		.with(ProgressBar, { bar: ref(fill, Sprite), progress: 1 })
		.holding(fill, part("who", -84, who), part("score", 100, `${full}`));
}

/** The bars of a duel, under the names of both sides. */
export const lifeBars = (hero: string, enemy: string): Thing[] => [
	lifeBar("progressBar_nv", hero, -184, "#8fdd9c", 100),
	lifeBar("progressBar_dayi", enemy, 184, "#ffa38f", 100),
];

/** It has a name of its own: nothing can be taken from it, so a closing scene has room beside it. */
const plate = drawing({ name: "plate of hearts", control: true }, 250, 84, () => markup(tray(250, 84)));

/** Three lives; lost ones turn grey. */
export const rowOfHearts = (x: number, y: number): Thing =>
	thing("hp", plate)
		.at(x, y)
		.holding([-74, 0, 74].map((at) => thing("heart", heart(60)).at(at, 3)));

/** The lives of a duel, under the panel's upper bar. */
export const hearts = (x = 0, y = 496): Thing => underTitle(rowOfHearts(x, y), ATOP);

const newspaper = drawing("newspaper page", 600, 440, () => {
	const rows = (x: number, y: number, width: number, count: number) =>
		line(
			times(count, (i) => `M${x} ${y + i * 22}h${i === count - 1 ? width * 0.6 : width}`),
			"#cfc4b2",
			7,
		);
	return (
		box(0, 0, 600, 440, "#d8ccb8", 10) +
		box(0, 0, 600, 430, "#fffaf0", 10) +
		line("M30 92H570M30 100H570", "#7a4a21", 3) +
		rows(34, 236, 240, 9)
	);
});

/** The page with which a lost duel gets into the papers, over the heads of all: one sees how they take it. It waits hidden. */
export function news(paper: string, headline: string, photo: IconName): Thing {
	const row = (text: string, y: number, height: number, size: number) =>
		words(text, size, [540, height], 0x4a2c18).at(0, y);
	const page = thing("xinwen", newspaper)
		.at(14, 318)
		.scaled(0.7)
		.turned(4)
		.holding(row(paper, 172, 60, 44), row(headline, 68, 80, 50), thing("", icon(photo, 190)).at(150, -92))
		.above(30)
		.hidden();
	// People are larger on a tall phone.
	return higher(page, 150);
}

/**
 * A question of a duel; `right` counts the reply from 1, and 0 means that none is. Without an `ask` it is the first round's
 * question again.
 */
export interface DuelRound extends Round {
	readonly right: 0 | 1 | 2 | 3;
	/** What the right reply changes in the scene for good. */
	readonly leaves?: Leaves;
}

/**
 * The scene, the questions and the lines of a duel: spread it into the level's content. The questions are lines 1 and
 * on, then come the replies, and then the level's other lines.
 */
export function duel(
	type: ComponentClass<RoundDuelFrame>,
	scene: Stage,
	talk: Omit<Talk, "rounds"> & { readonly rounds: readonly DuelRound[] },
): { scene: NodeSpec[]; tables: { answerConfig: DuelRow[] }; hints: string[]; speech: SpokenLine[] } {
	const { rounds } = talk;
	const asked = rounds.map(({ ask }, i) => (ask ? i + 1 : 1));
	const firstReply = Math.max(...asked) + 1;
	const table = questions(firstReply, rounds.map(({ right }) => right).join(""), asked);
	const { settings, ...texts } = conversation(table, talk);
	const { beside = [] } = scene;
	return {
		scene: mapScene({ bubbleLook: largeBubbles, ...scene, beside: [duelButtons(type), ...beside] }),
		tables: {
			answerConfig: table.map((row, i) => ({ ...row, btnOpt: settings.btnOpt[i], leaves: rounds[i].leaves })),
		},
		...texts,
	};
}
