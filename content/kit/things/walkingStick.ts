import type { Picture } from "../../../engine";
import { grip } from "../handle";
import { at, box, line, picture } from "../shapes";

/** Of wood, with a bent handle, in which a hand holds it. */
export const walkingStick = (height = 150): Picture =>
	picture({ name: `walking stick ${height}`, held: grip(0.1, -0.36) }, height * 0.46, height, () =>
		at(
			0,
			0,
			line("M20 140V42Q20 12 38 12Q56 12 56 36", "#7a4a26", 14) +
				line("M20 136V42Q20 12 38 12Q56 12 56 34", "#b9773c", 8) +
				line("M18 130V44Q18 18 32 12", "#e0a86c", 3) +
				box(12, 134, 16, 16, "#3a3340", 4),
			height / 150,
		),
	);
