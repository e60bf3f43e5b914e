import { Button, type ComponentClass, call, type MethodName, type Picture } from "../../engine";
import type { ChoosePanelFrame } from "../../game/scripts/frames/talk/ChoosePanelFrame";
import type { QuestionRow } from "../../game/scripts/frames/talk/questions";
import type { ReplyButtonFrame } from "../../game/scripts/frames/talk/ReplyButtonFrame";
import type { RoundDuelFrame } from "../../game/scripts/frames/talk/RoundDuelFrame";
import { breathe, hop, type Motions, nod, rage } from "../kit/figures";
import { inFolds } from "../kit/folds";
import { aslant, glow, sheen } from "../kit/gradients";
import { groove, handles, plate, turnedLegs, underEdge } from "../kit/joinery";
import {
	box,
	dark,
	drawing,
	faint,
	light,
	like,
	line,
	type Markup,
	markup,
	oval,
	shape,
	times,
} from "../kit/shapes";
import { toned } from "../kit/toned";
import { pill } from "../kit/ui";
import type { SpokenLine } from "../level";
import { drawerTray } from "./drawer";
import { glints } from "./glints";
import type { BubbleOptions } from "./stage";
import { type Said, type StoryScene, spoken } from "./story";
import { group, type Thing, thing } from "./thing";
import { buttonWords } from "./words";

/** Where talking is the play, it is written large. */
export const largeBubbles: BubbleOptions = { width: 480, text: 38 };

/** How people take the replies to their questions while these are said: spread it into their motions. */
export const listening: Motions = { right: nod({ length: 1.2 }), wrong: breathe({ face: "cross" }) };

/** The same for animals and things, whose faces don't change. */
export const pricksEars: Motions = { right: hop({ length: 0.8 }), wrong: rage };

const TABLE = { width: 900, top: 78, y: -146 };

/** The upper side of a table or counter, as the people behind it see it, and the edge that juts out below it. */
const tabletop = (color: string, marks: Markup) =>
	aslant(
		[
			[0, light(color, 0.54)],
			[0.5, light(color, 0.4)],
			[1, light(color, 0.22)],
		],
		(fill) => shape(`M50 0H${TABLE.width - 50}L${TABLE.width} ${TABLE.top}H0z`, fill),
	) +
	marks +
	box(0, TABLE.top - 8, TABLE.width, 18, dark(color, 0.06), 6) +
	box(0, TABLE.top - 8, TABLE.width, 7, light(color, 0.56), 3);

/** A cloth falls over the table in folds, and ends in a hem above its feet. */
const tablecloth = (color: string) =>
	drawing("talk table", TABLE.width, 400, () => {
		const [top, hem, fold] = [TABLE.top - 2, 330, 90];
		const edge = times(TABLE.width / fold, () => `q${fold / 2} 34 ${fold} 0`);
		return (
			faint(0.2, oval(TABLE.width / 2, 384, 430, 16, "#4a2412")) +
			turnedLegs([78, TABLE.width - 78], hem - 20, hem + 56, 40, "#7a4a30") +
			inFolds(0, fold / 2, color, (fill) => shape(`M0 ${top}V${hem}${edge}V${top}z`, fill)) +
			line(`M0 ${hem - 30}${edge}`, light(color, 0.55), 9) +
			line(`M0 ${hem - 50}${edge}`, light(color, 0.35), 4) +
			underEdge(0, top + 8, TABLE.width, 50) +
			// A seam runs along its edges.
			tabletop(color, line(`M70 10H${TABLE.width - 70}L${TABLE.width - 40} 60H40z`, light(color, 0.66), 4))
		);
	});

/** A counter of wood, with drawers to its front. */
const woodenFront = (color: string) =>
	drawing("talk counter", TABLE.width, 410, () => {
		const top = TABLE.top - 2;
		const each = (draw: (x: number) => string) => times(4, (i) => draw(16 + i * 222));
		const fronts = each((x) => plate(x, top + 40, 202, 92, 6) + plate(x, top + 146, 202, 146, 6));
		/** Boards that come towards us, with the grain of the wood. */
		const boards = [225, 450, 675].map((x) => `M${450 + (x - 450) * 0.89} 2L${x} ${TABLE.top - 10}`).join("");
		const grain =
			"M90 26q60 -7 120 0M150 48q40 6 96 0M300 20q70 8 110 0M330 56q60 -6 90 0M520 34q60 -8 116 0M560 58q36 4 70 0M720 24q40 -6 90 0M730 52q60 6 110 0";
		return (
			box(0, top, TABLE.width, 318, color) +
			shape(fronts, light(color, 0.12)) +
			groove(fronts) +
			handles(
				each((x) => `M${x + 72} ${top + 82}q29 10 58 0M${x + 72} ${top + 212}q29 10 58 0`),
				dark(color, 0.5),
				10,
			) +
			box(0, top + 306, TABLE.width, 28, dark(color, 0.45)) +
			sheen(0, top, TABLE.width, 318, 0) +
			underEdge(0, top + 8, TABLE.width, 44) +
			tabletop(color, line(boards, light(color, 0.12), 4) + line(grain, light(color, 0.26), 3))
		);
	});

type Dish = readonly [look: Picture, x: number];

/** What doesn't stand on a table, but lies on it. */
const FLAT = { wide: 1.08, high: 0.64, leans: 0.26 };

/** A thing on the table, with its shadow: it ends a little above its own lower edge. */
const onTable = (dish: Picture): Picture => {
	const lies = dish.is?.lies;
	const { wide, high, leans } = lies ? FLAT : { wide: 1, high: 1, leans: 0 };
	const aside = leans * dish.height;
	const [width, height] = [dish.width * wide + aside + 16, dish.height * high + 10];
	return drawing(like(dish, `${dish.name} ${dish.width} on the table`), width, height, () => {
		const laid = (what: Picture, dx: number, dy: number) =>
			`<g transform="matrix(${wide} 0 ${-leans} ${high} ${8 + aside + dx} ${dy})">${markup(what)}</g>`;
		// What lies flat touches its own shadow all along its edge.
		const shadow = lies
			? faint(0.38, laid(toned(dish, "#2a1018", 1), 3, 6))
			: glow(width / 2 + 8, height - 12, dish.width * 0.56, 11, "#2a1018", 0.5, 0.3);
		return shadow + laid(dish, 0, 0);
	});
};

/** A thing on the table that can be taken: it belongs after the table, so that only it comes to the front. */
export const dish = (name: string, look: Picture, x: number): Thing => {
	const what = onTable(look);
	return thing(name, what).at(x, TABLE.y - 64 + what.height / 2);
};

const between = (look: Picture, dishes: readonly Dish[]): Thing =>
	group(
		"table",
		thing("", look).at(0, TABLE.y - look.height / 2),
		dishes.map(([one, x]) => dish("", one, x)),
	);

/**
 * A table between the people and the player, who replies on its front; `dishes` stand on it, each at its x. The people
 * before it in the scene stand behind it.
 */
export const talkTable = (cloth: string, ...dishes: readonly Dish[]): Thing =>
	between(tablecloth(cloth), dishes);

/** The same with a counter or a desk of wood. */
export const talkCounter = (color: string, ...dishes: readonly Dish[]): Thing =>
	between(woodenFront(color), dishes);

const WIDTH = 640;
const HEIGHT = 82;
const STEP = 90;

/** The panel with the reply buttons, one below the other. It waits hidden; it belongs beside the scene's map. */
function replyPanel<L extends ReplyButtonFrame | ChoosePanelFrame | RoundDuelFrame>(
	name: string,
	level: ComponentClass<L>,
	method: MethodName<L>,
	buttons = 3,
): Thing {
	const high = buttons * STEP + 26;
	const rows = Array.from({ length: buttons }, (_, i) => {
		return thing(`btn_${i + 1}`, pill(WIDTH, HEIGHT, "reply"))
			.at(0, ((buttons - 1) / 2 - i) * STEP)
			.with(Button, { handlers: [call("", level, method, `${i}`)] })
			.holding(buttonWords("", 42, [WIDTH - 60, 60], "reply", "word").at(0, 5));
	});
	return drawerTray(name, WIDTH + 46, high)
		.at(0, high / 2 - 530)
		.holding(rows, glints())
		.hidden();
}

/** The panel of a `ReplyButtonFrame` level. */
export const replyButtons = (level: ComponentClass<ReplyButtonFrame>): Thing =>
	replyPanel("content", level, "setContent");

/** The panel of a `ChoosePanelFrame` level. */
export const choosePanel = (level: ComponentClass<ChoosePanelFrame>): Thing =>
	replyPanel("choose", level, "onChoose");

/** The panel of a `RoundDuelFrame` level. */
export const duelButtons = (level: ComponentClass<RoundDuelFrame>): Thing =>
	replyPanel("content", level, "onClickBtn");

/** A question as the player sees and hears it. */
export interface Round {
	/** Who asks it, if not whoever asks as a rule. */
	readonly by?: string;
	/** What the asker says, one thing or several, or who says what in turn; none where the scene shows the question. */
	readonly ask?: string | readonly (string | Said)[];
	/**
	 * What stands on each button; what is then said, where it isn't the same or one of the level's other lines; and what
	 * the asker says back, or somebody else. A single reply stands on all buttons.
	 */
	readonly replies: readonly (string | readonly [label: string, line: string, back?: string | Said])[];
	/** What its hint says after the right reply: at most eight letters. */
	readonly smile?: string;
	/** Where no reply is right: what the player has to do in the scene. Null where the panel counts no answer. */
	readonly hint?: string | null;
}

/** The conversation of a level. */
export interface Talk {
	readonly voices: StoryScene["voices"];
	/** Who asks, and who replies. */
	readonly asks?: string;
	readonly replies: string;
	readonly rounds: readonly Round[];
	/** The lines that belong to no question, by their numbers. */
	readonly lines: Readonly<Record<number, Said>>;
}

const labelOf = (reply: Round["replies"][number]) => (typeof reply === "string" ? reply : reply[0]);

/** A hint says which button is right, by its words: their order changes. */
function hintOf({ replies, smile, hint }: Round, { opt, ans }: QuestionRow): readonly string[] {
	const right = replies[opt.findIndex((id) => ans.includes(id))];
	if (hint === null) return [];
	if (!right) return hint ? [hint] : [];
	const label = labelOf(right).replaceAll("“", "‘").replaceAll("”", "’");
	return [`选“${label}”${smile ? `，${smile}` : ""}`];
}

/** Gives the questions of a level's table their words: spread it into the level's content. */
export function conversation(
	table: readonly QuestionRow[],
	talk: Talk,
): { settings: { btnOpt: string[][] }; hints: string[]; speech: SpokenLine[] } {
	const lines = new Map(Object.entries(talk.lines).map(([id, said]) => [Number(id), said]));
	const by = (role: string | undefined, said: string | Said): Said =>
		typeof said === "string" ? [role ?? "", said] : said;
	const set = (id: number, said: Said) => {
		if (lines.has(id) && `${lines.get(id)}` !== `${said}`)
			throw new Error(`line ${id} is "${lines.get(id)}", and also "${said}"`);
		lines.set(id, said);
	};
	const rounds = talk.rounds.map((round) => {
		const [only, ...others] = round.replies;
		return only && !others.length ? { ...round, replies: [only, only, only] } : round;
	});
	for (const [i, { by: asker = talk.asks, ask = [], replies }] of rounds.entries()) {
		const { qes, opt, feedback } = table[i];
		const asked = typeof ask === "string" ? [ask] : ask;
		for (const [place, said] of asked.entries()) set(qes[place], by(asker, said));
		for (const [place, id] of opt.entries()) {
			const reply = replies[place];
			const [label, line, back] = typeof reply === "string" ? [reply] : reply;
			if (line || !lines.has(id)) set(id, [talk.replies, line ?? label]);
			if (back && feedback) set(feedback[place], by(asker, back));
		}
	}
	return {
		settings: {
			btnOpt: rounds.map(({ replies }) => replies.map(labelOf)),
		},
		hints: rounds.flatMap((round, i) => hintOf(round, table[i])),
		speech: spoken(talk.voices, lines),
	};
}
