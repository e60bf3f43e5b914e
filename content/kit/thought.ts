import type { Picture } from "../../engine";
import { type IconName, icon } from "./icons";
import { disc, drawing, hang, oval } from "./shapes";

const EDGE = "#c9b7a0";

/** What goes through somebody's head, in a small cloud: a sign of what he would like. It hangs above him. */
export function thought(of: IconName | Picture): Picture {
	const seen = typeof of === "string" ? icon(of, 62) : of;
	const puffs = (more: number, fill: string) =>
		oval(56, 46, 46 + more, 40 + more, fill) +
		disc(24, 56, 20 + more, fill) +
		disc(90, 56, 20 + more, fill) +
		disc(50, 97, 8 + more, fill) +
		disc(42, 112, 4 + more, fill);
	return drawing(
		{ name: `thought of ${seen.name}`, tells: "wish", shines: null, flies: true },
		114,
		120,
		() => puffs(3, EDGE) + puffs(0, "#ffffff") + hang(seen, 57, 50),
	);
}
