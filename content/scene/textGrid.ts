import { Label, type NodeSpec, type Picture, Skeleton } from "../../engine";
import { TallRoom } from "../../game/scripts/toolkit/TallRoom";
import { effect, jumpIn } from "../kit/effect";
import { writingPaper } from "../kit/things/writingPaper";
import { cross, ui } from "../kit/ui";
import { stillMap } from "./findScene";
import { groundShadows } from "./groundShadows";
import { type Afterwards, afterwards } from "./lastWord";
import { group, Thing, thing } from "./thing";

/** Small squares: whoever the text tells of needs the room below it. */
const COLUMNS = 11;
const CELL = { width: 64, height: 60 };
const MARGIN = { side: 14, top: 60, bottom: 12 };
/** The upper edge of the paper, beneath the panel. */
const TOP = 540;
const TEXT_SIZE = 48;
const INK = 0x33343f;
const MARKS = /[\s，。！？、：；“”]/;
/** A line never begins with one of these: it stands at the end of the line before, beside the last character. */
const CLOSING = /[，。！？、：；”]/;
const ASIDE = { x: 33, size: 36 };

const CROSS = 58;

/** The mark on a right character that was taken for a wrong one. It pales: the text has to stay readable. */
const cha: NodeSpec = new Thing("cha").size(CROSS, CROSS).with(Skeleton, {
	data: effect(
		"cha",
		{ cross: cross(CROSS) },
		{ cha: jumpIn("cross"), idle: { length: 1, pose: (_, pose) => pose.fade("cross", 0.35) } },
	),
});

/** So much of the room that a tall screen has more lies below the paper, or else below what stands there. */
const RISE = 0.45;
/** Where the ground ends below, and how wide those may become who stand there. */
const [GROUND, WIDTH] = [-537, 700];

/** A text on writing paper, in which wrong characters are to be found. */
export interface TextGrid {
	/** What lies behind the paper. */
	place: Picture;
	/** What stands above the text, at its left. */
	heading: string;
	/** The text with its wrong characters; what isn't a character has a square, but no number. */
	text: string;
	/** Who or what the text tells of: beneath a short text there is room for it. */
	below?: readonly Thing[];
	/** What lies or is scribbled on the paper itself. */
	upon?: readonly Thing[];
	/** What became of it all: it is seen when the text is right. */
	afterwards: Afterwards;
}

/** The scene of a text in which every character can be tapped: spots are numbered from 1, without punctuation. */
export function textGrid({ place, heading, text, below = [], upon = [], afterwards: last }: TextGrid): {
	scene: NodeSpec[];
	settings: { cha: NodeSpec };
} {
	const left = (-COLUMNS * CELL.width) / 2;
	const spots: Thing[] = [];
	const marks: Thing[] = [];
	let squares = 0;
	for (const letter of `　　${text}`) {
		const isAside = squares % COLUMNS === 0 && CLOSING.test(letter);
		const square = isAside ? squares - 1 : squares++;
		const isMark = MARKS.test(letter);
		const made = new Thing(isMark ? "mark" : `${spots.length + 1}`)
			.size(CELL.width, CELL.height - 8)
			.at(
				left + ((square % COLUMNS) + 0.5) * CELL.width + (isAside ? ASIDE.x : 0),
				TOP - MARGIN.top - (Math.floor(square / COLUMNS) + 0.5) * CELL.height,
			)
			.tinted(INK)
			.with(Label, { text: letter, size: isAside ? ASIDE.size : TEXT_SIZE });
		(isMark ? marks : spots).push(made);
	}
	const paper = writingPaper(COLUMNS, Math.ceil(squares / COLUMNS), CELL, MARGIN);
	const head = (name: string, words: string, x: number, color: `#${string}`, align: "left" | "right") =>
		new Thing(name)
			.size(330, 44)
			.at(x, TOP - MARGIN.top / 2)
			.tinted(color)
			.with(Label, { text: words, size: 34, align });
	const room = TOP - paper.height - GROUND;
	const reach = Math.max(
		...below.map(({ x = 0, width = 0, scaleX = 1 }) => Math.abs(x) + (width * Math.abs(scaleX)) / 2),
	);
	const page = group(
		"page",
		group("below", groundShadows(place, below), below).with(TallRoom, {
			rise: RISE - 1,
			from: GROUND,
			grows: 1 / room,
			most: WIDTH / 2 / reach,
		}),
		group(
			"sheet",
			thing("paper", paper).at(0, TOP - paper.height / 2),
			head("heading", heading, -180, ui.text, "left"),
			head("wrongNum", "错误次数：0/5次", 180, ui.red, "right"),
			group("upon", upon),
			group("marks", marks),
			group("touchBoard", spots),
		).with(TallRoom, { rise: RISE }),
	);
	return { scene: [stillMap(place, page, afterwards(place, last))], settings: { cha } };
}
