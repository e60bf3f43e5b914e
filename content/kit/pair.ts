import type { Picture } from "../../engine";
import { flat } from "./flat";
import type { IconName } from "./iconNames";
import { icon } from "./icons";
import { drawing, hang } from "./shapes";

/** Two shoes side by side, as somebody wears them. */
export const pair = (shoe: IconName): Picture =>
	drawing(`pair of ${shoe}`, 170, 80, () => hang(icon(shoe, 78), 42, 40) + hang(icon(shoe, 78), 128, 40));

/** Slippers, which are drawn from above, as somebody has left them on the floor. */
export const leftOnFloor = (slipper: IconName): Picture =>
	drawing(
		`pair of ${slipper} on the floor`,
		170,
		80,
		() => hang(flat(icon(slipper, 96), 52), 50, 34) + hang(flat(icon(slipper, 96), 70), 118, 50),
	);
