import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(play, "mao", "videoGame", "coat", "broccoli", "sunglasses", "phone", "dizi", "socks", "bandage");
