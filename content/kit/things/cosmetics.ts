import type { Picture } from "../../../engine/assets/picture";
import { at, box, dark, disc, light, line, type Markup, oval, picture, shape, times } from "../shapes";

/** What lies on a dressing table, 100 × 100. */
const article = (name: string, draw: () => Markup): Picture => picture(name, 100, 100, draw);

/** An open powder compact with its mirror. */
export const compact = (powder = "#f3cfa6", lid = "#8a5fc4"): Picture =>
	article(
		`compact ${powder}`,
		() =>
			disc(50, 31, 30, lid) +
			disc(50, 31, 23, "#cfeaf7") +
			line("M38 36L52 20M46 42L62 24", "#ffffff", 5) +
			oval(50, 76, 44, 21, dark(lid, 0.15)) +
			oval(50, 72, 44, 20, lid) +
			oval(50, 71, 34, 14, powder) +
			oval(46, 68, 18, 6, light(powder, 0.4)),
	);

/** Half full, with a golden stopper. */
export const perfume = (): Picture =>
	picture(
		"perfume",
		90,
		120,
		() =>
			box(33, 0, 24, 18, "#f5b730", 5) +
			box(38, 16, 14, 16, "#e0e4ee", 2) +
			shape("M14 44Q14 30 28 30H62Q76 30 76 44L84 104Q84 120 68 120H22Q6 120 6 104z", "#f6b8d6") +
			shape("M12 76H79L84 104Q84 120 68 120H22Q6 120 6 104z", "#ff7ab0") +
			line("M24 46L20 92", "#fff3f9", 6),
	);

/** A flat box with four colours for the lids, and its brush. */
export const eyeShadows = (): Picture =>
	article(
		"eye shadows",
		() =>
			box(6, 18, 88, 64, "#3c3550", 12) +
			["#b48ae0", "#f59ac0", "#7fb8ea", "#f2c46a"]
				.map((color, i) => box(15 + (i % 2) * 37, 26 + Math.floor(i / 2) * 21, 33, 17, color, 5))
				.join("") +
			line("M18 74H66", "#d9b07a", 6) +
			line("M66 74H82", "#f7dfe6", 9),
	);

/** A soft round pad with its ribbon. */
export const powderPuff = (color = "#ffc2d1"): Picture =>
	article(
		`powder puff ${color}`,
		() =>
			disc(50, 54, 42, dark(color, 0.14)) +
			disc(50, 50, 41, color) +
			disc(42, 40, 20, light(color, 0.4)) +
			shape("M14 46Q50 60 86 46V60Q50 74 14 60z", "#ffffff"),
	);

/** Two round pads of cotton. */
export const cottonPads = (): Picture =>
	article(
		"cotton pads",
		() =>
			disc(62, 60, 34, "#cfd9e4") +
			disc(62, 57, 34, "#e9eff5") +
			disc(38, 43, 34, "#cfd9e4") +
			disc(38, 40, 34, "#ffffff") +
			times(8, (i) => {
				const turn = (i * Math.PI) / 4;
				return disc(38 + 22 * Math.cos(turn), 40 + 22 * Math.sin(turn), 3, "#d8e2ec");
			}),
	);

/** A mask of wet paper, with holes for eyes and mouth. */
export const sheetMask = (): Picture =>
	article(
		"sheet mask",
		() =>
			shape("M12 22Q50 -8 88 22Q94 70 50 98Q6 70 12 22z", "#9fd3e6") +
			shape("M17 25Q50 -1 83 25Q88 67 50 92Q12 67 17 25z", "#eefaff") +
			oval(34, 40, 11, 7, "#5a86a0") +
			oval(66, 40, 11, 7, "#5a86a0") +
			oval(50, 71, 13, 6, "#5a86a0") +
			line("M50 46Q43 58 52 58", "#9fd3e6", 4),
	);

/** A spray can with a cap of foam. */
export const shavingFoam = (): Picture =>
	article(
		"shaving foam",
		() =>
			box(28, 38, 44, 60, "#3f8fd0", 9) +
			box(28, 56, 44, 20, "#ffffff") +
			box(34, 30, 32, 12, "#dfe6ee", 4) +
			[
				[36, 22, 13],
				[62, 22, 14],
				[50, 12, 13],
				[50, 26, 12],
			]
				.map(([x, y, r]) => disc(x, y, r, "#f4f9fd"))
				.join("") +
			disc(44, 16, 6, "#ffffff"),
	);

/** An open jar of hair wax. */
export const hairWax = (): Picture =>
	article(
		"hair wax",
		() =>
			box(10, 46, 80, 46, "#394b63", 13) +
			box(10, 62, 80, 15, "#f2b84b") +
			oval(50, 46, 40, 15, "#25344a") +
			oval(50, 45, 33, 11, "#ffe9b0") +
			shape("M34 44Q40 18 56 24Q70 32 54 34Q66 40 64 47z", "#fff4d2"),
	);

/** A ball of soft net for the bath. */
export const bathPuff = (color = "#6fc9d8"): Picture =>
	article(
		`bath puff ${color}`,
		() =>
			line("M50 20Q30 -4 50 2Q70 -4 50 20", dark(color, 0.3), 5) +
			times(9, (i) => {
				const turn = (i * 2 * Math.PI) / 9;
				return disc(
					50 + 26 * Math.cos(turn),
					56 + 26 * Math.sin(turn),
					16,
					i % 2 ? color : light(color, 0.3),
				);
			}) +
			disc(50, 56, 20, light(color, 0.15)) +
			at(50, 56, line("M-12 0Q0 -14 12 0M-8 8Q0 -4 8 8", dark(color, 0.2), 4)),
	);
