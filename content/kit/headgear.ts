import type { Picture } from "../../engine";
import { lowHat } from "./figures";
import { icon } from "./icons";
import {
	at,
	box,
	cutTo,
	dark,
	disc,
	drawing,
	faint,
	light,
	line,
	type Markup,
	markup,
	picture,
	shape,
} from "./shapes";

/** Something that sits round a head, to be worn as a hat: drawn from the crown's middle, from so far above to so far below. */
export const onHead = (name: string, above: number, below: number, draw: () => Markup): Picture =>
	lowHat(
		below - above,
		picture(name, 240, 2 * below, () => at(120, below, draw())),
	);

/** A cap with a peak, as one sees it from the front. */
export const billedCap = (color = "#6f8cf2"): Picture =>
	onHead(`cap ${color}`, 18, 92, () =>
		[
			shape("M-86 64Q-92 -10 0 -12Q92 -10 86 64Q0 30 -86 64z", color),
			shape("M32 -8Q92 2 86 64L48 52Q58 12 32 -8z", dark(color, 0.1)),
			line("M-32 -8Q-58 12 -48 52M32 -8Q58 12 48 52", dark(color, 0.16), 3),
			disc(0, -11, 7, dark(color, 0.16)),
			shape("M-84 54Q0 18 84 54Q104 80 90 88Q0 44 -90 88Q-104 80 -84 54z", dark(color, 0.3)),
			line("M-78 58Q0 26 78 58", light(color, 0.2), 4),
		].join(""),
	);

const CROSS = box(-7, -14, 14, 40, "#ffffff", 5) + box(-20, -1, 40, 14, "#ffffff", 5);

/** A helmet that is held by a strap under the chin. */
export const hardHat = (color = "#f0433f", badge = CROSS): Picture =>
	onHead(`hard hat ${color}`, 34, 208, () =>
		[
			line("M-84 52Q-84 156 -34 196", "#8b8f99", 9),
			line("M84 52Q84 156 34 196", "#8b8f99", 9),
			line("M-40 192Q0 214 40 192", dark(color, 0.4), 14),
			shape("M-92 48Q-96 -26 0 -28Q96 -26 92 48z", dark(color, 0.22)),
			shape("M-34 48V-20Q-30 -34 0 -34T34 -20V48z", color),
			box(-106, 38, 212, 26, color, 13),
			badge,
		].join(""),
	);

/** What keeps the water out of somebody's eyes: one sees them through the glass. Its strap goes round the head. */
function beforeEyes(name: string, above: number, frame: string, more: Markup): Picture {
	const glass =
		"M-44 70H44Q82 70 82 106Q82 142 44 142Q26 142 18 126Q10 112 0 112T-18 126Q-26 142 -44 142Q-82 142 -82 106Q-82 70 -44 70z";
	return onHead(name, above, 190, () =>
		[
			line("M-78 100L-89 95M78 100L89 95", dark(frame, 0.3), 18),
			more,
			faint(0.24, shape(glass, "#7fd0ff")),
			line(glass, frame, 11),
			faint(0.7, line("M-62 118L-34 84M26 118L54 84", "#ffffff", 7)),
		].join(""),
	);
}

/** For swimming, or for cutting onions. */
export const swimGoggles = (frame = "#1f9be0"): Picture => beforeEyes(`goggles ${frame}`, -60, frame, "");

/** With a snorkel at its side. */
export const divingMask = (frame = "#f0433f"): Picture =>
	beforeEyes(
		`diving mask ${frame}`,
		34,
		frame,
		line("M106 -8V140Q104 178 60 176", frame, 15) + line("M106 -26V-2", "#4a3a5c", 17),
	);

/** Goggles or a helmet of the icon set without the strap, which hangs empty there: for whoever is no person. */
export const strapless = (name: "goggles" | "rescue-workers-helmet", size: number): Picture => {
	const [from, to] = name === "goggles" ? [0.43, 1] : [0, 0.64];
	return drawing(`${name} without strap`, size, size, () =>
		cutTo(0, from * size, size, (to - from) * size, at(0, -from * size, markup(icon(name, size)))),
	);
};
