import type { Play } from "../../support/play";

export async function won(play: Play): Promise<void> {
	for (const name of [
		"sleeper",
		"late",
		"snitch",
		"eater",
		"crier",
		"turtles",
		"notes",
		"climber",
		"talker",
		"copier",
		"frogs",
		"monitor",
	]) {
		await play.untilOpen();
		const [one, place] = [play.node(name), play.node(`at ${name}`)];
		// Whoever had to go may have come home by that.
		if (play.level.isDecided) return;
		if (Math.hypot(one.x - place.x, one.y - place.y) < 5) continue;
		// Beside the middle of it he may still be nearer to his old place.
		await play.drag(name, `at ${name}`, { x: 0.5, y: 0.5 });
		await play.wait(1.2);
	}
}
