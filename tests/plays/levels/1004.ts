import type { Play } from "../../support/play";
import { findAll } from "../finding";

export async function won(play: Play): Promise<void> {
	await play.tap("tv");
	await findAll(play);
}
