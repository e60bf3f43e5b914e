interface Row {
	readonly configId: number;
	orderId?: number;
}

/**
 * Gives every level its place in the level select, the highest first. Those that name none come after the others, the
 * newest of each series first and the series spread evenly: whoever has talked wants to search or to pour next.
 */
export function putInOrder(rows: readonly Row[]): void {
	const free = rows.filter(({ orderId }) => orderId === undefined).sort((a, b) => b.configId - a.configId);
	const seriesOf = ({ configId }: Row) => Math.floor(configId / 1000);
	const spread = free.map((row) => {
		const series = free.filter((other) => seriesOf(other) === seriesOf(row));
		return { row, share: (series.indexOf(row) + 0.5) / series.length };
	});
	spread.sort((a, b) => a.share - b.share);
	for (const [i, { row }] of spread.entries()) row.orderId = spread.length - i;
}
