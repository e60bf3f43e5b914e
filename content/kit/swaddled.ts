import type { Picture } from "../../engine";
import { portrait } from "./figures";
import { between } from "./handle";
import { dark, drawing, hang, line, shape } from "./shapes";

/** A baby in a blanket, large enough to be seen in somebody's arms; or somebody else's head. */
export function swaddled(color = "#8fd0f0", head: Picture = portrait("baby", 104)): Picture {
	return drawing(
		{ name: `swaddled ${head.name} ${color}`, tells: true, held: between(0.26, 0.24) },
		130,
		190,
		() =>
			shape("M65 186Q8 150 14 84Q20 40 65 40T116 84Q122 150 65 186z", color) +
			line("M22 92Q74 116 108 154M108 92Q84 108 70 114", dark(color), 7) +
			hang(head, 65, 56),
	);
}
