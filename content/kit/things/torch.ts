import { grip } from "../handle";
import { icon } from "../icons";
import { box, hang, line, picture } from "../shapes";

/** A stick whose end is on fire. */
export const torch = picture({ name: "torch", held: grip(-0.3, 0.3) }, 90, 170, () =>
	[
		line("M45 162V84", "#8b5a32", 17),
		line("M40 156V100", "#b47a48", 5),
		box(31, 78, 28, 26, "#e8d2a8", 6),
		line("M32 94L58 84M34 102L58 93", "#b89a6a", 4),
		hang(icon("fire", 88), 45, 42),
	].join(""),
);
