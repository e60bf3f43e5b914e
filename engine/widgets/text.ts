/** Advances of the game font's characters from the blank to "~", in thousandths of the letters' size. */
const LATIN = [
	250, 225, 231, 631, 555, 628, 680, 121, 349, 349, 413, 620, 228, 653, 223, 316, 666, 364, 625, 659, 718,
	690, 694, 506, 706, 580, 223, 232, 460, 630, 468, 457, 748, 793, 726, 774, 769, 713, 663, 769, 759, 239,
	475, 629, 604, 854, 765, 724, 759, 758, 761, 753, 636, 721, 638, 766, 739, 599, 753, 262, 316, 262, 455,
	489, 224, 680, 541, 524, 608, 574, 476, 539, 568, 236, 251, 563, 249, 709, 563, 580, 561, 559, 405, 530,
	601, 588, 554, 731, 631, 500, 548, 331, 239, 251, 666,
];

/** Characters that never begin a line. */
const CLOSING = new Set("，。、！？；：”’）》」』】…—～·,.!?;:)]}%");
/** Words that belong to the one before them. */
const PARTICLES = new Set("的了吗呢吧啊呀嘛啦们着过");
/** Characters that never end a line. */
const OPENING = new Set("“‘（《「『【([{");

/** A stretch of a text that stands on one line: from `start` up to `end`. */
export interface TextLine {
	readonly start: number;
	readonly end: number;
	/** In letters' sizes. */
	readonly width: number;
}

/** Advances of the marks that differ from the Chinese characters, in letters' sizes. */
const OTHERS: Readonly<Record<string, number>> = { "—": 0.723, "…": 0.853, "×": 0.535 };
const CHINESE = 0.92;

/** How far a character moves the pen, in letters' sizes. The same everywhere, so that layouts agree. */
function advance(character: string): number {
	const code = character.codePointAt(0) ?? 0;
	if (code < 32) return 0;
	return code < 127 ? LATIN[code - 32] / 1000 : (OTHERS[character] ?? CHINESE);
}

/** The width of a text in letters' sizes. */
export function textWidth(text: string): number {
	let width = 0;
	for (const character of text) width += advance(character);
	return width;
}

/** Breaks a text into lines at most `room` letters' sizes wide, between words and never before a closing mark. */
export function breakLines(text: string, room = Number.POSITIVE_INFINITY, breaks = mayBreak): TextLine[] {
	const lines: TextLine[] = [];
	let start = 0;
	for (const paragraph of text.split("\n")) {
		breakParagraph(text, start, start + paragraph.length, room, breaks, lines);
		start += paragraph.length + 1;
	}
	return lines;
}

/**
 * Breaks a text into as few lines as `breakLines`, but about equally long ones, and between phrases, or else between
 * words, where that takes no more lines.
 */
export function evenLines(text: string, room: number): TextLine[] {
	const fullest = breakLines(text, room);
	if (fullest.length < 2) return fullest;
	return (
		narrowest(text, room, fullest.length, endsPhrase) ??
		narrowest(text, room, fullest.length, betweenWords(text)) ??
		narrowest(text, room, fullest.length) ??
		fullest
	);
}

/** How badly a text is torn into lines: 1 for each that ends within a phrase, 3 for each that ends within a word. */
export function torn(text: string, lines: readonly TextLine[]): number {
	const ends = lines.slice(0, -1).filter(({ end }) => text[end] > " " && !endsPhrase(text, end));
	if (!ends.length) return 0;
	const isWhole = betweenWords(text);
	return ends.reduce((sum, { end }) => sum + (isWhole(text, end) ? 1 : 3), 0);
}

/** Knows the words of Chinese texts, which no blanks tell. To make it takes as long as a tenth of the start. */
let words: Intl.Segmenter | undefined;

/** Learns the words of Chinese texts ahead, so that the first long text doesn't keep anybody waiting. */
export function learnWords(): void {
	wordStarts("");
}

/** The text that was asked for last: it is laid out in several ways, one after the other. */
let latest: { readonly text: string; readonly starts: ReadonlySet<number> } | undefined;

/** Where a word begins in a text; nowhere on a device that doesn't know, and a line may end within a word there. */
function wordStarts(text: string): ReadonlySet<number> {
	if (typeof Intl === "undefined" || !("Segmenter" in Intl)) return new Set();
	if (latest?.text === text) return latest.starts;
	words ??= new Intl.Segmenter("zh", { granularity: "word" });
	const starts = new Set([...words.segment(text)].map(({ index }) => index));
	latest = { text, starts };
	return starts;
}

/** Whether a place in this text lies between two words. */
function betweenWords(text: string): typeof mayBreak {
	const starts = wordStarts(text);
	return (_, at) => starts.has(at) && !PARTICLES.has(text[at]) && mayBreak(text, at);
}

/** The narrowest way to break a text into so many lines, if it can be done with breaks of that kind. */
function narrowest(text: string, room: number, count: number, breaks = mayBreak): TextLine[] | null {
	const at = (width: number) => {
		const lines = breakLines(text, width, breaks);
		const ends = lines.slice(0, -1).map(({ end }) => end);
		const isRight = lines.length === count && ends.every((end) => text[end] <= " " || breaks(text, end));
		return isRight && lines.every((line) => line.width <= room) ? lines : null;
	};
	let found = at(room);
	for (let [low, high, i] = [0, room, 0]; found && i < 6; i++) {
		const middle = (low + high) / 2;
		const tried = at(middle);
		if (tried) [found, high] = [tried, middle];
		else low = middle;
	}
	return found;
}

function breakParagraph(
	text: string,
	from: number,
	to: number,
	room: number,
	breaks: typeof mayBreak,
	lines: TextLine[],
): void {
	let start = from;
	let width = 0;
	/** The last place where the line may end, and how wide it is up to there. */
	let gap = { at: from, width: 0 };
	const close = (end: number) => {
		const shown = text.slice(start, end).trimEnd();
		lines.push({ start, end: start + shown.length, width: textWidth(shown) });
	};
	for (let at = from; at < to; ) {
		const character = String.fromCodePoint(text.codePointAt(at) ?? 0);
		if (at > start && breaks(text, at)) gap = { at, width };
		const step = advance(character);
		if (width + step > room + 1e-6 && character !== " " && at > start) {
			// A word that fills a whole line is cut where the line ends.
			if (gap.at <= start) gap = { at, width };
			close(gap.at);
			width -= gap.width;
			start = gap.at;
		}
		width += step;
		at += character.length;
	}
	close(to);
}

function mayBreak(text: string, at: number): boolean {
	const before = text[at - 1];
	const after = text[at];
	if (after === " " || CLOSING.has(after) || OPENING.has(before)) return false;
	return before === " " || before === "-" || before > "\u2e7f" || after > "\u2e7f";
}

/** Whether a place between two characters lies between two phrases. */
const endsPhrase = (text: string, at: number): boolean => mayBreak(text, at) && CLOSING.has(text[at - 1]);
