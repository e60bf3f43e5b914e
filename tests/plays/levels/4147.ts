import type { Play } from "../../support/play";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("dianhua");
	await play.until("the chest", () => play.node("xz").active && play.isOpen, 90);
	await play.tap("xz");
	await play.wait(1);
	await play.untilOpen();
	await play.drag("nan1", "chuan_song");
	await play.until("the glass", () => play.node("fdj").active && play.isOpen, 60);
	await play.tap("zhuo_zi");
	for (const treasure of ["3", "4", "5", "6", "7", "8", "9", "10"]) {
		await play.untilOpen();
		await play.drag("fdj", `inside/${treasure}`);
		await play.tap("fdj");
	}
}
