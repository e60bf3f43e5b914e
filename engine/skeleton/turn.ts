/** Something round that is turned aside, in the measure of its picture: its middle moves, its outline stays. */
export interface Turn {
	/** How far the middle moves to the right. */
	readonly by: number;
	/** Half the width of what is round, and where its middle lies, from that of the picture. */
	readonly half: number;
	readonly middle: number;
}

/** A line that cuts a picture from top to bottom: where it is in the picture and where it is seen, 0 to 1. */
export type Column = readonly [from: number, at: number];

/** A turned picture is cut so often, with both ends. */
const COLUMNS = 7;

/** The same lines while it looks straight ahead. */
export const UNTURNED: readonly Column[] = Array.from({ length: COLUMNS }, (_, i) => {
	const from = i / (COLUMNS - 1);
	return [from, from];
});

/** The lines that cut a turned picture. */
export const columnsOf = (width: number, { by, half, middle }: Turn): readonly Column[] =>
	UNTURNED.map(([from]) => {
		const far = ((from - 0.5) * width - middle) / half;
		return [from, from + (by * Math.max(0, 1 - far * far)) / width];
	});
