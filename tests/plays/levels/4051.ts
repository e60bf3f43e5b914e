import type { Play } from "../../support/play";
import { receive } from "../receiving";

export const won = (play: Play) =>
	receive(play, "pibian", "in", "jingu", "in", "jingzi", "in", "fish", "fish", "out");

export const lostWithoutTheWhip = (play: Play) => receive(play, "in");

export const lostByTheFish = (play: Play) =>
	receive(play, "pibian", "in", "jingu", "in", "jingzi", "in", "in");
