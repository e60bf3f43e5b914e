import type { Play } from "../../support/play";
import { receive } from "../receiving";

/** What is read of them comes first, and can be read again. */
const PILGRIMS = [
	...["tangseng card", "juan", "tangseng card", "pibian", "in"],
	...["monkey card", "jingu", "in"],
	...["pig card", "jingzi", "in"],
];

export const won = (play: Play) => receive(play, ...PILGRIMS, "fish card", "fish", "fish", "out");

export const lostWithoutTheWhip = (play: Play) => receive(play, "in");

export const lostByTheFish = (play: Play) => receive(play, ...PILGRIMS, "in");
