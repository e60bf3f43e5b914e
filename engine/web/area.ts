/** The widest shape of the game's area; a wider window shows it in the middle, with the page's background beside it. */
const WIDEST = 9 / 16;

/** The part of a window that the game fills. */
export function areaIn(width: number, height: number): { width: number; height: number } {
	return { width: Math.min(width, Math.round(height * WIDEST)), height };
}
