import { expect, test } from "vitest";
import { putInOrder } from "../../tools/levelOrder";

test("levels that name their place come first, then the newest of each series, mixed", () => {
	const ids = [1001, 4001, 4002, 4003, 4004, 5001, 5002];
	const rows: { configId: number; orderId?: number }[] = ids.map((configId) => ({ configId }));
	rows[1].orderId = 9000;
	putInOrder(rows);
	const shown = [...rows].sort((a, b) => (b.orderId ?? 0) - (a.orderId ?? 0));
	expect(shown.map(({ configId }) => configId)).toEqual([4001, 4004, 5002, 4003, 1001, 5001, 4002]);
});
