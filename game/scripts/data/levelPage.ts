/** Levels on a page of the level select, in rows of two. */
export const PAGE = 6;
