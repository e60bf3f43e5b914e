import type { Picture } from "../../engine";
import { directionOf, grip } from "./handle";
import { at, drawing, markup } from "./shapes";

/**
 * A thing to be held by its handle: its middle, which a hand takes, is `across` and `down` from that of the thing, in shares of
 * its size. `turn` turns it about the hand, in degrees clockwise.
 */
export function byHandle(thing: Picture, across: number, down: number, turn = 0): Picture {
	const { name, width, height } = thing;
	const side = 2 * Math.hypot((0.5 + Math.abs(across)) * width, (0.5 + Math.abs(down)) * height);
	const title = {
		...thing.is,
		name: `${name} held ${across} ${down} ${turn}`,
		held: { ...grip(), lean: directionOf(grip(across, down)) - turn },
	};
	const held = drawing(title, side, side, () =>
		at(side / 2, side / 2, at(-(0.5 + across) * width, -(0.5 + down) * height, markup(thing)), 1, turn),
	);
	// Whoever holds it knows how far it stands up from his hand.
	const [sin, cos] = [Math.sin((turn * Math.PI) / 180), Math.cos((turn * Math.PI) / 180)];
	const middle = across * width * sin + down * height * cos;
	const half = (Math.abs(width * sin) + Math.abs(height * cos)) / 2;
	return { ...held, air: side / 2 - middle - half };
}
