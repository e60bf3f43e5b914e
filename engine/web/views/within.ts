import { partWay, pointBetween } from "../../core/geometry";
import type { Edge } from "../../skeleton/bend";
import type { Column } from "../../skeleton/turn";

/** What is kept of a picture's width or height, 0 to 1. */
interface Kept {
	readonly from: number;
	readonly to: number;
}

/**
 * The lines that cut a picture, none of them outside of what is kept of it: there other pictures lie. Those that were are folded up at
 * its ends, so that the net stays as large.
 */
function within<Line>(
	lines: readonly Line[],
	{ from, to }: Kept,
	placeOf: (line: Line) => number,
	mix: (before: Line, behind: Line, share: number) => Line,
): readonly Line[] {
	const lineAt = (place: number): Line => {
		const found = lines.findIndex((line) => placeOf(line) >= place);
		const next = found < 0 ? lines.length - 1 : Math.max(1, found);
		const [before, behind] = [lines[next - 1], lines[next]];
		return mix(before, behind, (place - placeOf(before)) / (placeOf(behind) - placeOf(before) || 1));
	};
	const [first, last] = [lineAt(from), lineAt(to)];
	return lines.map((line) => (placeOf(line) < from ? first : placeOf(line) > to ? last : line));
}

/** The columns of a net within what is kept of its picture's width. */
export const columnsWithin = (columns: readonly Column[], kept: Kept): readonly Column[] =>
	within(
		columns,
		kept,
		([from]) => from,
		(one, other, share) => [partWay(one[0], other[0], share), partWay(one[1], other[1], share)],
	);

const known = new WeakMap<readonly Edge[], Kept & { readonly rows: readonly Edge[] }>();

/** Its rows within what is kept of the height. Many poses come again and again. */
export function rowsWithin(rows: readonly Edge[], kept: Kept): readonly Edge[] {
	const before = known.get(rows);
	if (before?.from === kept.from && before.to === kept.to) return before.rows;
	const cut = within(
		rows,
		kept,
		([, , down]) => down,
		(one, other, share): Edge => [
			pointBetween(one[0], other[0], share),
			pointBetween(one[1], other[1], share),
			partWay(one[2], other[2], share),
		],
	);
	known.set(rows, { ...kept, rows: cut });
	return cut;
}
