import type { Picture } from "../../../engine/assets/picture";
import { lit } from "../gradients";
import { hung } from "../handle";
import { box, disc, drawing, line, oval, shape } from "../shapes";

/** For the stove: of sheet metal, with its handle above. */
export const kettle = (): Picture =>
	drawing({ name: "kettle", held: hung() }, 120, 112, () =>
		[
			line("M34 46Q30 6 62 6T92 46", "#3a3640", 9),
			line("M46 10Q62 2 78 10", "#c0392b", 12),
			shape("M28 74L4 48L14 40L40 58z", "#8d9aac"),
			lit("#b9c6d6", (fill) =>
				shape("M30 46H96Q114 74 106 102Q104 108 96 108H30Q22 108 20 102Q12 74 30 46z", fill),
			),
			oval(63, 46, 33, 8, "#8d9aac") + oval(63, 42, 27, 8, "#d5dfea") + disc(63, 34, 7, "#3a3640"),
			line("M34 64Q28 78 30 92", "#f4f8fc", 7),
			box(24, 100, 78, 7, "#8d9aac", 3),
		].join(""),
	);
