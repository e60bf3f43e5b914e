import { Button, type ComponentClass, call, type NodeSpec, type Picture } from "../../engine";
import type { Level8014 } from "../../game/subLevelCode8/Level8014";
import { combined } from "../kit/combined";
import {
	breathe,
	cheer,
	type HeadName,
	hop,
	type Look,
	type Motion,
	shakeHead,
	shock,
	talk,
} from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { type Song, sung } from "../kit/sounds";
import { toned } from "../kit/toned";
import { countPill, roundButton, ui } from "../kit/ui";
import { heard as heardLine, line, type SpokenLine } from "../level";
import { drawerTray } from "./drawer";
import { missPill } from "./missPill";
import { hoppers, person, whoever } from "./people";
import { stage } from "./stage";
import { higher } from "./tall";
import { group, type Thing, thing } from "./thing";
import { words } from "./words";

/** A song, the name that belongs to it, what the hint says after that, whom one thinks of, and what throws a plainer shadow than he does. */
export type Heard = readonly [song: Song, name: string, smile: string, who: IconName, shadow?: IconName];

/** Above the list stand those who imitate, and below it is their stage. */
const RAISED = 52;
const ROW = { width: 336, height: 84, step: 90 };

/** Two people who sing, a button that lets them begin, and the names to choose from: spread it into the content. */
export function listening(
	level: ComponentClass<Level8014>,
	place: Picture,
	[boy, girl]: readonly (readonly [head: HeadName, look: Look, waits?: Motion])[],
	songs: readonly Heard[],
	/**
	 * What he says in the end, what either says when the player has guessed wrong too often, and what is seen in the end: as a
	 * rule all of whom one has thought.
	 */
	{
		says,
		blames,
		shows,
		before = [],
		stands = [-112, 1.02],
		button = [-46, 130],
		lamp,
	}: {
		says: string;
		blames: string;
		shows?: readonly Thing[];
		/** What stands before the two. */
		before?: readonly NodeSpec[];
		/** How high they stand, how large they are, and how far from the middle. */
		stands?: readonly [y: number, scale: number, aside?: number];
		/** How high the button is that lets them begin, and how large. */
		button?: readonly [y: number, size: number];
		/** What the shadows fall on, where it is dark or narrow behind them. */
		lamp?: Picture;
	},
	/** What stands between them, behind the button. */
	...between: readonly NodeSpec[]
): ReturnType<typeof stage> & { hints: string[]; speech: SpokenLine[] } {
	const rows = Math.ceil(songs.length / 2);
	const names = songs.map(([, name], i) =>
		thing(`${i + 1}`, countPill(ROW.width, ROW.height))
			.at(((i % 2) - 0.5) * (ROW.width + 10), ((rows - 1) / 2 - Math.floor(i / 2)) * ROW.step)
			.with(Button, { handlers: [call("", level, "setContent", `${i + 1}`)] })
			.holding(words(name, 34, [ROW.width - 30, 52], ui.text, "label").at(0, 3)),
	);
	const performer = (
		name: string,
		[head, look, waits]: readonly [HeadName, Look, Motion?],
		x: number,
		holdsIn: "left" | "right",
	) =>
		person(
			name,
			head,
			{ ...look, holds: icon("microphone", 90), holdsIn },
			{
				idle: waits ?? breathe,
				sings: talk({ speed: 2 }),
				glad: cheer({ length: 1 }),
				refuses: shakeHead({ length: 0.9 }),
				gan_ga: shock,
			},
		)
			.at(x, stands[0])
			.scaled(stands[1]);
	const who = songs.map((one) => one[3]);
	const [, , aside = 225] = stands;
	const shadowOf = ([, , , one, plainer = one]: Heard): Picture => {
		const shadow = toned(icon(plainer, lamp ? 122 : 150), "#40304e", 1);
		return lamp ? combined(lamp, [shadow, 0, 0]) : shadow;
	};
	const half = who.length / 2;
	const height = rows * ROW.step + 26;
	const list = group("", drawerTray("tray", 716, height), group("content", names)).at(0, height / 2 - 530);
	return {
		...stage({
			place,
			things: [
				group(
					"performance",
					between,
					performer("boy", boy, -aside, "right"),
					performer("girl", girl, aside, "left"),
					before,
				).at(0, RAISED),
				thing("play", roundButton(button[1], "play", "primary"))
					.at(0, button[0] + RAISED)
					.with(Button, { handlers: [call("", level, "playSound")] }),
				group(
					"shadows",
					songs.map((one, i) =>
						thing(`${i + 1}`, shadowOf(one))
							.at(0, 235 + RAISED)
							.hidden(),
					),
				),
				// On the button.
				group(
					"heard",
					who.map((one, i) =>
						whoever(`${i + 1}`, one, 144, { idle: hop })
							.at(0, button[0] + button[1] / 2 - 6 + RAISED)
							.hidden(),
					),
				),
				group(
					"all",
					shows ?? [
						hoppers("", 140, ...who.slice(0, half)).at(0, -262),
						hoppers("", 172, ...who.slice(half)).at(0, -455),
					],
				).hidden(),
				higher(missPill("errorCount", "错误次数：0/5").at(0, 478), 130),
				list,
			],
			bubbles: ["boy", "girl"],
			bubbleLook: { width: 330, text: 44 },
		}),
		hints: songs.map(([, name, smile]) => `选${name.startsWith("《") ? name : `“${name}”`}，${smile}`),
		speech: [
			...songs.map(([song], i) => heardLine(i + 1, sung(`song of ${song}`, song))),
			line(songs.length + 1, "boy", says, "man"),
			line(songs.length + 2, "boy", blames, "man"),
			line(songs.length + 3, "girl", blames, "woman"),
		],
	};
}
