import type { Picture } from "../../../engine";
import { box, drawing, faint, line, times } from "../shapes";

const GREEN = "#8fc79a";

/** A sheet of paper with squares for characters, as pupils write on; `margin` is left free around the squares. */
export function writingPaper(
	columns: number,
	rows: number,
	cell: { width: number; height: number },
	margin: { side: number; top: number; bottom: number },
): Picture {
	const width = columns * cell.width + 2 * margin.side;
	const height = rows * cell.height + margin.top + margin.bottom;
	/** Above each row of squares lies a thin free strip. */
	const square = cell.height - 8;
	return drawing("writingPaper", width, height + 6, () => {
		const row = (r: number) => {
			const y = margin.top + r * cell.height + 4;
			const edges = times(columns + 1, (c) => `M${margin.side + c * cell.width} ${y}v${square}`);
			return `${edges}M${margin.side} ${y}h${columns * cell.width}M${margin.side} ${y + square}h${columns * cell.width}`;
		};
		return (
			faint(0.3, box(4, 6, width - 4, height, "#4a2412", 14)) +
			box(0, 0, width, height, "#fffdf4", 12) +
			line(times(rows, row), GREEN, 2.5)
		);
	});
}
