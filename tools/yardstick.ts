/**
 * Makes a piece of work that is the same on every machine and in every version of the game, to hold its times against: like
 * a frame it moves a tree of things, finds out where each one lies, and writes down what would be drawn. Returns a
 * function that does it and tells the milliseconds. It stands on its own, so that a page can be given its text.
 */
export function makeYardstick(): () => number {
	interface Part {
		readonly name: string;
		readonly parts: Part[];
		readonly move: (time: number) => number;
		a: number;
		b: number;
		x: number;
		y: number;
	}
	const COUNT = 8000;
	const moves = [Math.sin, Math.cos, (time: number) => time % 1, () => 0.5];
	const parts: Part[] = [];
	const shares = new Map<string, number>();
	for (let i = 0; i < COUNT; i++) {
		const part = { name: `part${i % 97}`, parts: [], move: moves[i % moves.length], a: 1, b: 0, x: 0, y: 0 };
		if (i) parts[(i - 1) >> 2].parts.push(part);
		parts.push(part);
		shares.set(part.name, i / COUNT);
	}
	const corners = new Float32Array(COUNT * 4);
	let time = 0;
	let at = 0;
	const place = (part: Part, up: Part) => {
		const turn = part.move(time + (shares.get(part.name) ?? 0));
		const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
		part.a = up.a * cos - up.b * sin;
		part.b = up.a * sin + up.b * cos;
		part.x = up.x + up.a * 10 - up.b * 5;
		part.y = up.y + up.b * 10 + up.a * 5;
		corners[at++] = part.x;
		corners[at++] = part.y;
		corners[at++] = part.x + part.a * 9;
		corners[at++] = part.y + part.b * 9;
		for (const one of part.parts) place(one, part);
	};
	return () => {
		const start = performance.now();
		time += 1 / 60;
		at = 0;
		for (const one of parts[0].parts) place(one, parts[0]);
		return performance.now() - start;
	};
}

/** The middle one of some values. */
export function median(values: readonly number[]): number {
	return [...values].sort((a, b) => a - b)[values.length >> 1];
}

/** The mean of some values. */
export function mean(values: readonly number[]): number {
	return values.reduce((sum, value) => sum + value, 0) / values.length;
}
