import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(play, "sweetPotato", "tuoba", "pepper", "cat", "dian_chi", "videoGame", "receipt", "hat", "shu");
