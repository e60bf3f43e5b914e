/** Changes nothing that it is multiplied with. */
export const WHITE = 0xffffff;

const eachPart = (of: (shift: number) => number): number => (of(16) << 16) | (of(8) << 8) | of(0);

/** What is left of a colour in light of another one: 0xRRGGBB. */
export function multiplied(color: number, by: number): number {
	if (by === WHITE) return color;
	if (color === WHITE) return by;
	return eachPart((shift) => Math.round((((color >> shift) & 255) * ((by >> shift) & 255)) / 255));
}

/** The colour at a share of the way from one to another. */
export function between(from: number, to: number, share: number): number {
	if (share <= 0 || from === to) return from;
	if (share >= 1) return to;
	return eachPart((shift) => {
		const part = (from >> shift) & 255;
		return Math.round(part + (((to >> shift) & 255) - part) * share);
	});
}
