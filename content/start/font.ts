import { letters, levels, menus } from "virtual:font";

/** The family name of the game's font. */
export const FONT = "ZCOOL KuaiLe";

/** All characters but "0": the font's own looks like "口", so the device's stands in. */
const ITS_OWN = "U+0-2F, U+31-10FFFF";

/** Loads the letters of the menus. Where they cannot be had, the game goes on in the device's own. */
export async function loadFont(): Promise<void> {
	await load(menus, ITS_OWN);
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

/** All letters but these, which stand in their order. */
function gaps(all: string): string {
	const ends = [-1, ...[...all].map(code), 0x110000];
	return ends
		.slice(1)
		.flatMap((end, i) => (end > ends[i] + 1 ? [range(ends[i] + 1, end - 1)] : []))
		.join();
}
