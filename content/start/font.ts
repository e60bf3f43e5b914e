import { letters, levels, menus } from "virtual:font";

/** The family name of the game's font. */
const FONT = "ZCOOL KuaiLe";

/** All characters but "0": the font's own looks like "口", so the device's stands in. */
const ITS_OWN = "U+0-2F, U+31-10FFFF";

/** Milliseconds that a text waits for its letters. They come into their places later, too. */
const PATIENCE = 5000;

/** Loads the letters of the menus. Where they cannot be had, the game goes on in the device's own. */
export function loadFont(): Promise<unknown> {
	return soon(load(menus, ITS_OWN));
}

let ofLevels: Promise<unknown> | undefined;

/**
 * Loads the letters that only levels have, once; the next level asks again when that has failed. When they are late, one
 * level has waited for all.
 */
export async function loadLevelFont(): Promise<void> {
	if (!levels || typeof FontFace === "undefined") return;
	ofLevels ??= soon(
		load(levels, gaps(letters)).then((isThere) => {
			if (!isThere) ofLevels = undefined;
		}),
	);
	await ofLevels;
}

function soon(letters: Promise<unknown>): Promise<unknown> {
	return Promise.race([letters, new Promise((done) => setTimeout(done, PATIENCE))]);
}

async function load(address: string, unicodeRange: string): Promise<boolean> {
	const face = new FontFace(FONT, `url("${address}")`, { unicodeRange });
	try {
		// Added first: so the page hears when it has come, and draws its texts anew.
		document.fonts.add(face);
		await face.load();
		return true;
	} catch (error) {
		console.warn("the font cannot be loaded:", error);
		return false;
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
