/** Lines to say in turn, and perhaps what follows them: `say(1, 2, () => …)`. */
export type Lines = readonly number[] | readonly [...number[], (() => void) | undefined];

/** Tells the lines from what follows them. */
export function parted(lines: Lines): { ids: number[]; after: (() => void) | undefined } {
	const all: readonly unknown[] = lines;
	const last = all[all.length - 1];
	return {
		ids: all.filter((one) => typeof one === "number"),
		after: typeof last === "function" ? (last as () => void) : undefined,
	};
}
