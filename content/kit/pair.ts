import type { Picture } from "../../engine";
import { flat } from "./flat";
import type { IconName } from "./iconNames";
import { icon } from "./icons";
import { drawing, faint, hang, oval } from "./shapes";

/** Two shoes side by side, as somebody wears them. */
export const pair = (shoe: IconName): Picture =>
	drawing(`pair of ${shoe}`, 170, 80, () => hang(icon(shoe, 78), 42, 40) + hang(icon(shoe, 78), 128, 40));

/** Slippers, which are drawn from above, as somebody has left them on the floor: each has its own shadow there. */
export const leftOnFloor = (slipper: IconName): Picture =>
	drawing({ name: `pair of ${slipper} on the floor`, flat: true }, 170, 80, () => {
		const left = (x: number, y: number, turn: number) =>
			faint(0.24, oval(x + 4, y + 10, 42, 13, "#2a1830")) + hang(flat(icon(slipper, 96), turn), x, y);
		return left(50, 34, 52) + left(118, 50, 70);
	});
