import { Button, type ComponentClass, call, type Picture } from "../../engine";
import type { Level9015 } from "../../game/subLevelCode9/Level9015";
import { cheer, jump, type Motion, type Motions, open, shock, still } from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { line as drawn, picture } from "../kit/shapes";
import { effect, type Role } from "../kit/sounds";
import { type ButtonLook, countPill, cross, pill, tick, ui } from "../kit/ui";
import { heard, line, type SpokenLine } from "../level";
import { rowOfHearts } from "./duel";
import { moving } from "./people";
import { type RackLook, ROOF, rack } from "./rack";
import { stage } from "./stage";
import { type Thing, thing } from "./thing";
import { taps } from "./toolkit";
import { buttonWords, words } from "./words";

/** What can be seen of a card from outside, what is in it, and the hint; none for the example. */
export type Card = readonly [outside: Picture, inside: IconName, hint?: string];

/** Where the cards lie: as many columns as a level wants, and four rows. Whoever opens them needs the room below. */
const FIELD = { width: 720, top: 530, row: 126 };
const INSIDE = 128;
/** How large a card is that would have 158 for itself. */
const CARD = FIELD.row / 158;

/** Makes of each card what it deserves: "host" has a motion called like each card. Something may stand behind. */
export type Host = (acts: Motions) => Thing | readonly Thing[];

/** The middle of a card's place. */
const placeOf = (i: number, columns: number): [x: number, y: number] => [
	((i % columns) - (columns - 1) / 2) * (FIELD.width / columns),
	FIELD.top - (Math.floor(i / columns) + 0.5) * FIELD.row,
];

/** All round the cards: whatever is opened now is called bad. */
const edge = ({ width, height }: Picture): Picture =>
	picture(
		"red edge",
		width,
		height,
		() =>
			drawn(`M8 8H${width - 8}V${height - 8}H8z`, "#8f1f2c", 16) +
			drawn(`M8 8H${width - 8}V${height - 8}H8z`, "#ff4a4a", 10),
	);

/**
 * Things in the compartments of a piece of furniture that are to be judged from outside, row by row, the example among
 * them, the two buttons for good and bad, and what "host" says at the end: spread it into the content.
 */
export function cardGrid(
	type: ComponentClass<Level9015>,
	place: Picture,
	look: RackLook,
	[good, bad]: readonly [good: string, bad: string],
	cards: readonly Card[],
	host: Host,
	[last, voice]: readonly [last: string, voice: Role],
): ReturnType<typeof stage> & { hints: string[]; speech: SpokenLine[] } {
	const { columns, cards: judged, badCards } = new type();
	const step = FIELD.width / columns;
	const shelves = rack([columns, 4], [step, FIELD.row], look);
	const lying = cards.map(([outside, inside], i) => {
		const name = `${"abcd"[Math.floor(i / columns)]}${(i % columns) + 1}`;
		const shows = icon(inside, INSIDE);
		const card = moving(name, outside, {
			flip: open({ shows }),
			idle2: still({ shows }),
			"9015_24": jump({ shows }),
		});
		const [x, y] = placeOf(i, columns);
		card.at(x, y - FIELD.row / 2 + 10).scaled(CARD);
		const id = judged.indexOf(name) + 1;
		return id ? taps(card, type, "clickCall", `${id}`) : card;
	});
	const acts = judged.map((name): [string, Motion] => {
		const { 0: row, 1: column } = name;
		const [, inside] = cards["abcd".indexOf(row) * columns + Number(column) - 1];
		const thing = icon(inside, 110);
		return [name, badCards.includes(name) ? shock({ thing }) : cheer({ thing })];
	});
	acts.push(["wins", cheer()], ["loses", shock()]);
	const choice = (
		name: string,
		label: string,
		x: number,
		look: ButtonLook,
		method: "clickGood" | "clickBad",
	) =>
		thing(name, pill(300, 110, look))
			.at(x, -42)
			.scaled(0.84)
			.with(Button, { handlers: [call("", type, method)] })
			.holding(buttonWords(label, 48, [250, 72], look, "label").at(0, 4));
	const mark = (name: string, look: Picture) => thing(name, look).anchor(0.5, 0.1).above(12).hidden();
	return {
		...stage({
			place,
			isFixed: true,
			things: [
				thing("rack", shelves).at(0, FIELD.top + ROOF - shelves.height / 2),
				thing("red", edge(shelves))
					.at(0, FIELD.top + ROOF - shelves.height / 2)
					.hidden(),
				lying,
				thing("chosen", countPill(324, 136)).at(-175, -42).scaled(0.84),
				choice("choose1", good, -175, "green", "clickGood"),
				choice("choose2", bad, 175, "primary", "clickBad"),
				// Whoever jumps for joy doesn't hide what is left.
				rowOfHearts(-175, -136).above(1),
				thing("counter", countPill(300, 80))
					.at(175, -136)
					.holding(words(`${bad}：0/${badCards.length}`, 38, [260, 57], ui.text, "icon").at(0, 4)),
				host(Object.fromEntries(acts)),
				mark("right", tick(70)),
				mark("wrong", cross(70)),
			],
			bubbles: ["host"],
		}),
		hints: cards.flatMap(([, , hint]) => hint ?? []),
		speech: [
			heard(1, effect("pop", "9015_1")),
			heard(2, effect("cheer", "9015_2")),
			line(3, "host", last, voice),
		],
	};
}
