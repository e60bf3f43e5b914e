import type { Play } from "../../support/play";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	for (const one of ["nv2", "nan3", "nan4", "nv4", "nv5", "nv6"]) {
		await play.untilOpen();
		await play.tap(one);
	}
	for (const couple of [1, 2, 3, 4, 5, 6]) {
		await play.untilOpen();
		if (play.level.isDecided) return;
		const [one, place] = [play.node(`nan${couple}`), play.node(`at nan${couple}`)];
		if (one.x !== place.x || one.y !== place.y) await play.drag(`nan${couple}`, `at nan${couple}`);
		await play.wait(1);
	}
}
