import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(play, "coat", "pingPong", "bicycle", "redEnvelope", "balloon", "shoppingBags", "trident", "neonLight");
