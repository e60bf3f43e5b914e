import type { Picture } from "../../engine";
import { icon } from "./icons";
import { at, box, drawing, markup } from "./shapes";
import { BULB } from "./shining";

/** A bulb as it hangs from the ceiling. */
export const bulb = drawing({ name: "hanging bulb", flies: true, shines: BULB }, 100, 100, () =>
	at(100, 100, markup(icon("light-bulb", 100)), 1, 180),
);

/** Something that hangs from the ceiling on a cord; both together are so high. A lamp shines there, too. */
export function onCord(what: Picture, height = 200): Picture {
	const shines = what.is?.shines;
	const title = {
		...what.is,
		name: `${what.name} on a cord`,
		hangs: "on a cord",
		shines: shines && { ...shines, from: ((shines.from ?? 0.5) * what.height) / height },
	} as const;
	return drawing(title, what.width, height, () => {
		const cord = height - what.height;
		return box(what.width / 2 - 3, 0, 6, cord + 14, "#8b5a3c") + at(0, cord, markup(what));
	});
}
