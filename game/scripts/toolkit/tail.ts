/** How far the tail of a speech bubble reaches at least. It stands alone, since the first screen draws bubbles, too. */
export const TAIL = 32;

/** Whoever speaks far below is pointed at, but not touched: a long tail would be a needle. */
export const drawnLength = (length: number): number =>
	length < 2 * TAIL ? length : 2 * TAIL + (length - 2 * TAIL) * 0.4;
