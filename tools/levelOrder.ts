interface Row {
	readonly configId: number;
	orderId?: number;
}

/** Levels with numbers close to each other often have a place or a theme in common: a series is dealt from so many piles. */
const PILES = 8;

/**
 * Gives every level its place in the level select, the highest first. Those that name none come after the others, with
 * the series spread evenly: whoever has talked wants to search or to pour next. Two of the same kind don't follow each
 * other, as long as there are others; what has no kind is like nothing else.
 */
export function putInOrder(rows: readonly Row[], kindOf: (row: Row) => string = () => ""): void {
	const free = rows.filter(({ orderId }) => orderId === undefined).sort((a, b) => b.configId - a.configId);
	const seriesOf = ({ configId }: Row) => Math.floor(configId / 1000);
	const spread = free.map((row) => {
		const series = free.filter((other) => seriesOf(other) === seriesOf(row));
		const pile = Math.ceil(series.length / PILES);
		const index = series.indexOf(row);
		const turn = (index % pile) * PILES + Math.floor(index / pile);
		return { row, share: (turn + 0.5) / series.length };
	});
	spread.sort((a, b) => a.share - b.share);
	let last = "";
	for (let place = spread.length; place > 0; place--) {
		const other = spread.findIndex(({ row }) => kindOf(row) !== last || !last);
		const [{ row }] = spread.splice(Math.max(0, other), 1);
		last = kindOf(row);
		row.orderId = place;
	}
}
