import type { Play } from "../../support/play";
import { receive } from "../receiving";

/** Who is pulled at the face says what is real about it. The sixth one insists on dancing first. */
export const won = (play: Play) =>
	receive(
		play,
		...["in", "4058_3", "4058_3_2", "in", "4058_4", "out", "4058_5", "4058_5_3", "in", "out"],
		...["in", "4058_7_5", "in", "4058_8", "out"],
	);

export const lostByRefusingAll = (play: Play) =>
	receive(play, "out", "out", "out", "out", "out", "out", "out");

/** Who has shaved and washed for it, and is sent away all the same. */
export const lostByRefusingTheReady = (play: Play) =>
	receive(play, "in", "4058_3_2", "out", "out", "4058_5_3", "out", "out", "4058_7_5", "in", "out");
export const lostByTheBoy = (play: Play) =>
	receive(play, "in", "4058_3_2", "in", "in", "4058_5_3", "in", "out", "4058_7_5", "in", "out");
