import { Button, type ComponentClass, call, Label, type MethodName, type Picture } from "../../engine";
import type { ChoosePanelFrame } from "../../game/scripts/frames/talk/ChoosePanelFrame";
import type { QuestionRow } from "../../game/scripts/frames/talk/questions";
import type { ReplyButtonFrame } from "../../game/scripts/frames/talk/ReplyButtonFrame";
import type { RoundDuelFrame } from "../../game/scripts/frames/talk/RoundDuelFrame";
import { breathe, hop, type Motions, nod, rage } from "../kit/figures";
import { box, dark, light, picture, shape, times } from "../kit/shapes";
import { pill } from "../kit/ui";
import type { SpokenLine } from "../level";
import { drawerTray } from "./drawer";
import type { BubbleOptions } from "./stage";
import { type Said, type StoryScene, spoken } from "./story";
import { group, Thing, thing } from "./thing";

/** Where talking is the play, it is written large. */
export const largeBubbles: BubbleOptions = { width: 480, text: 38 };

/** How people take the replies to their questions while these are said: spread it into their motions. */
export const listening: Motions = { right: nod({ length: 1.2 }), wrong: breathe({ face: "cross" }) };

/** The same for animals and things, whose faces don't change. */
export const pricksEars: Motions = { right: hop({ length: 0.8 }), wrong: rage };

const TABLE = { width: 900, height: 760, top: 78, y: -146 };

/**
 * A table between the people and the player, who replies on its front; `dishes` stand on it, each at its x. The people
 * before it in the scene stand behind it.
 */
export function talkTable(cloth: string, ...dishes: readonly (readonly [look: Picture, x: number])[]): Thing {
	const { width, height, top, y } = TABLE;
	const look = picture(
		"talk table",
		width,
		height,
		() =>
			box(0, top - 12, width, height, cloth) +
			times(9, (i) => box(46 + i * 100, top, 10, height, dark(cloth, 0.07), 5)) +
			shape(`M50 0H${width - 50}L${width} ${top}H0z`, light(cloth, 0.5)) +
			box(0, top - 8, width, 16, light(cloth, 0.25)),
	);
	return group(
		"table",
		thing("", look).at(0, y - height / 2),
		dishes.map(([dish, x]) => thing("", dish).at(x, y - 58 + dish.height / 2)),
	);
}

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
		const text = new Thing("text").size(WIDTH - 60, 60).at(0, 5);
		return thing(`btn_${i + 1}`, pill(WIDTH, HEIGHT))
			.at(0, ((buttons - 1) / 2 - i) * STEP)
			.with(Button, { handlers: [call("", level, method, `${i}`)] })
			.holding(text.tinted(0xffffff).with(Label, { size: 38, shrink: true }));
	});
	return drawerTray(name, WIDTH + 46, high)
		.at(0, high / 2 - 530)
		.holding(rows)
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
	/** None where the panel counts no answer. */
	readonly hint?: string;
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
			btnOpt: rounds.map(({ replies }) =>
				replies.map((reply) => (typeof reply === "string" ? reply : reply[0])),
			),
		},
		hints: rounds.flatMap(({ hint }) => hint ?? []),
		speech: spoken(talk.voices, lines),
	};
}
