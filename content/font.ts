import { letters, levels, menus } from "virtual:font";

/** The family name of the game's font. */
export const FONT = "ZCOOL KuaiLe";

/** The font's own "0" looks like "口", so the device's stands in. */
const NOT_ITS_OWN = "0";

/** Loads the letters of the menus. Where they cannot be had, the game goes on in the device's own. */
export async function loadFont(): Promise<void> {
	const own = ranges([...letters].filter((letter) => letter !== NOT_ITS_OWN));
	await load(menus, own || gaps(NOT_ITS_OWN));
}

let ofLevels: Promise<void> | undefined;

/** Loads the letters that only levels have, once. */
export function loadLevelFont(): Promise<void> {
	if (levels && typeof FontFace !== "undefined") ofLevels ??= load(levels, gaps(letters));
	return ofLevels ?? Promise.resolve();
}

async function load(address: string, unicodeRange: string): Promise<void> {
	const face = new FontFace(FONT, `url("${address}")`, { unicodeRange });
	try {
		// Added first: so the page hears when it has come, and draws its texts anew.
		document.fonts.add(face);
		await face.load();
	} catch (error) {
		console.warn("the font cannot be loaded:", error);
	}
}

const code = (letter: string) => letter.codePointAt(0) ?? 0;
const range = (from: number, to: number) => `U+${from.toString(16)}-${to.toString(16)}`;

/** These letters as CSS names them. */
function ranges(all: readonly string[]): string {
	return all.map((letter) => range(code(letter), code(letter))).join();
}

/** All letters but these, which stand in their order. */
function gaps(all: string): string {
	const ends = [-1, ...[...all].map(code), 0x110000];
	return ends
		.slice(1)
		.flatMap((end, i) => (end > ends[i] + 1 ? [range(ends[i] + 1, end - 1)] : []))
		.join();
}
