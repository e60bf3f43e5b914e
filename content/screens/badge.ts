import { disc } from "../kit/shapes";
import { ui } from "../kit/ui";
import { drawing } from "../kit/ui/drawing";
import { type Thing, thing } from "../scene/thing";
import { text } from "./parts";

const RED = drawing("badge", 46, 46, () => disc(23, 23, 23, "#ffffff") + disc(23, 23, 19, ui.red));

/** A red dot at the corner of a button, with a number. */
export function badge(name: string): Thing {
	return thing(name, RED).holding(text("count", "", { width: 34, height: 34, size: 28, color: "#ffffff" }));
}

/** The dot alone: something waits here. */
export const marker = (name = "marker"): Thing =>
	thing(
		name,
		drawing("marker", 28, 28, () => disc(14, 14, 14, "#ffffff") + disc(14, 14, 10, ui.red)),
	);
