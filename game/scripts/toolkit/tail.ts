/** How far the tail of a speech bubble reaches at least. It stands alone, since the first screen draws bubbles, too. */
export const TAIL = 32;
