import type { Play } from "../../support/play";

export async function won(play: Play): Promise<void> {
	for (let guest = 1; guest <= 5; guest++) {
		await play.tapInTurn(`fangxing${guest}`);
		await play.tap(`fine${2 * guest}`);
		for (let thing = 1; thing <= 3; thing++) await play.tap(`p${3 * (guest - 1) + thing}`);
		await play.tap(`fangxing${guest}`);
		await play.wait(1.2);
	}
}
