import { type IconName, icon } from "../icons";
import { cutTo, drawing, markup } from "../shapes";

const SIDE = 100;

/** How much of its icon is boat, from the top; below it the icon brings water of its own. */
const KEELS = {
	canoe: 0.72,
	"motor-boat": 0.63,
	sailboat: 0.73,
	speedboat: 0.72,
} as const satisfies Partial<Record<IconName, number>>;

/** A boat without water, for rivers of any colour, and for the road. */
export const boatOnly = (name: keyof typeof KEELS) => {
	const height = SIDE * KEELS[name];
	return drawing(`dry ${name}`, SIDE, height, () => cutTo(0, 0, SIDE, height, markup(icon(name, SIDE))));
};
