import { clock, engine } from "../../engine";

/** Resolves when the level select stands. */
export async function firstScreen(): Promise<void> {
	await until(() => engine.scene.children[0]?.child("SelectUI"));
}

export async function until(holds: () => unknown): Promise<void> {
	while (!holds()) await seconds(0.01);
}

/** Of the game's own time. */
export function seconds(count: number): Promise<void> {
	return new Promise((done) => clock.after(count * 1000, done));
}
