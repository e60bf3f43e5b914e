import { lit } from "../gradients";
import { box, dark, light, line, type Markup, shape } from "../shapes";
import type { Cloth } from "./clothes";
import { bodySkin } from "./colors";
import { drawHindPaw } from "./paws";

/** Five toes. */
export const bareFoot = (skin: string) =>
	box(-27, 65, 52, 23, bodySkin(skin), 11.5) + line("M-16 79v7M-7 80v7M2 80v7M11 79v7", dark(skin, 0.3), 2.5);

/** Heel and toes have another colour, as on every good sock. */
const inSock = (color: string) =>
	lit(color, (fill) => box(-28, 64, 54, 24, fill, 12)) +
	shape("M-16 64H-16Q-28 64 -28 76Q-28 88 -16 88Q-9 76 -16 64z", dark(color, 0.35)) +
	line("M-4 66v20M6 66v20", light(color, 0.5), 4);

/** One sees the whole foot in it. */
const inFlipFlop = (color: string, skin: string) =>
	bareFoot(skin) +
	line("M6 66Q-8 68 -14 80M-14 80Q-20 74 -24 70", color, 6) +
	box(-33, 82, 64, 8, dark(color, 0.15), 4);

/** What of a sock is above the foot. */
export const sockAbove = (color: string, calf: number, ankle: number): Markup =>
	lit(color, (fill) =>
		shape(
			`M${-calf - 1} 46H${calf}Q${calf} 62 ${ankle + 1} 80H${-ankle - 1}Q${-calf - 1} 62 ${-calf - 1} 46z`,
			fill,
		),
	) +
	line(`M${-calf + 1} 60H${calf - 2}M${-calf + 3} 69H${calf - 4}`, light(color, 0.5), 4) +
	box(-calf - 3, 42, 2 * calf + 5, 10, light(color, 0.6), 5);

/** A heel, a sole and a round toe that points outwards. */
export const drawShoe = (color: string) =>
	lit(color, (fill) => shape("M-34 84Q-37 70 -20 67Q-13 60 0 59Q17 59 19 70Q21 78 20 84Z", fill)) +
	line("M-19 70q4 1 6 4M-13 66q4 1 6 4", light(color, 0.4), 2) +
	shape("M-35 81H21V87Q21 88 19 88H6L3 86H-2Q-3 88 -6 88H-32Q-35 88 -35 81Z", dark(color, 0.35));

/** One sees the instep in it, and daylight under the arch. */
const onHighHeel = (color: string, skin: string) =>
	shape("M-9 62H10L12 76L-22 84Q-18 72 -9 62z", bodySkin(skin)) +
	shape("M8 70H17L15 88H10z", dark(color, 0.3)) +
	lit(color, (fill) =>
		shape("M-37 88Q-40 77 -26 74Q-16 80 -4 76Q6 72 11 62Q19 62 18 74Q6 74 -6 84Q-10 88 -16 88z", fill),
	);

/** What somebody stands on, to the left of his ankle. */
export const drawFoot = ({ shoes, heels, socks, flipFlops, skin, paws, form }: Cloth): Markup => {
	if (shoes !== skin) return heels ? onHighHeel(shoes, skin) : drawShoe(shoes);
	if (socks) return inSock(socks);
	if (flipFlops) return inFlipFlop(flipFlops, skin);
	return paws ? drawHindPaw(skin, form) : bareFoot(skin);
};
