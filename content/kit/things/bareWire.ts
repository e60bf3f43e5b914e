import type { Picture } from "../../../engine/assets/picture";
import { icon } from "../icons";
import { at, drawing, line, markup } from "../shapes";

/** An electric wire with a bare end: whoever touches that sees stars. */
export const bareWire = (): Picture =>
	drawing(
		"electric wire with a bare end",
		130,
		110,
		() =>
			line("M16 96Q10 40 56 44T84 84T112 40", "#e2374a", 11) +
			line("M112 40L120 14M112 40L104 16M112 40L128 24", "#e8a040", 4) +
			at(0, 0, markup(icon("high-voltage", 62))),
	);
