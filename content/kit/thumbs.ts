import type { Picture } from "../../engine";
import { type IconName, iconBody } from "./icons";
import { at, box, picture } from "./shapes";
import { ui } from "./ui";

/** The window of a card on the level select. */
const WIDTH = 304;
const HEIGHT = 186;

/** The picture of a level on the level select: one large thing, perhaps a small one beside it, on a cheerful ground. */
export function cover(
	main: IconName,
	{ beside, ground }: { beside?: IconName; ground?: string } = {},
): Picture {
	const color = ground ?? ui.cards[(main.length + main.charCodeAt(0)) % ui.cards.length];
	return picture(`cover ${main}`, WIDTH, HEIGHT, () => {
		const x = beside ? 62 : 86;
		const small = beside ? at(198, 92, iconBody(beside), 2.5) : "";
		return box(0, 0, WIDTH, HEIGHT, color, 20) + at(x, 26, iconBody(main), 4.2) + small;
	});
}
