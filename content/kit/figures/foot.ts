import { lit } from "../gradients";
import { box, dark, light, line, type Markup, shape } from "../shapes";
import type { Cloth } from "./clothes";
import { bodySkin } from "./colors";
import { drawHindPaw } from "./paws";

/** Five toes. */
export const bareFoot = (skin: string) =>
	box(-27, 65, 52, 23, bodySkin(skin), 11.5) + line("M-16 79v7M-7 80v7M2 80v7M11 79v7", dark(skin, 0.3), 2.5);

/** A heel, a sole and a round toe that points outwards. */
export const drawShoe = (color: string) =>
	lit(color, (fill) => shape("M-34 84Q-37 70 -20 67Q-13 60 0 59Q17 59 19 70Q21 78 20 84Z", fill)) +
	line("M-19 70q4 1 6 4M-13 66q4 1 6 4", light(color, 0.4), 2) +
	shape("M-35 81H21V87Q21 88 19 88H6L3 86H-2Q-3 88 -6 88H-32Q-35 88 -35 81Z", dark(color, 0.35));

/** What somebody stands on, to the left of his ankle. */
export const drawFoot = ({ shoes, skin, paws, form }: Cloth): Markup =>
	shoes !== skin ? drawShoe(shoes) : paws ? drawHindPaw(skin, form) : bareFoot(skin);
