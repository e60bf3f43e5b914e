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

test("neighbours are played in different ways, as long as there are others", () => {
	const kinds: Record<number, string> = {
		4001: "give",
		4002: "give",
		4003: "find",
		4004: "give",
		4005: "give",
	};
	const rows = Object.keys(kinds).map((id) => ({
		configId: Number(id),
		orderId: undefined as number | undefined,
	}));
	putInOrder(rows, ({ configId }) => kinds[configId]);
	const shown = [...rows].sort((a, b) => (b.orderId ?? 0) - (a.orderId ?? 0));
	expect(shown.map(({ configId }) => configId)).toEqual([4005, 4003, 4004, 4002, 4001]);
});
