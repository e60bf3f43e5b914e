import type { Picture } from "../../../engine/assets/picture";
import { grip } from "../handle";
import { at, box, dark, disc, hang, light, line, oval, picture, shape, times } from "../shapes";
import { BRIGHT, leaning, STEEL } from "./handTool";

/** A bottle with a trigger; its label shows what it is against, or for. */
export const sprayBottle = (color: string, label: Picture): Picture =>
	picture(
		{ name: `spray bottle for ${label.name}`, held: grip(0, -0.14) },
		90,
		116,
		() =>
			shape(
				"M30 40H58Q60 50 72 56Q80 62 80 74V104Q80 114 70 114H20Q10 114 10 104V74Q10 62 18 56Q30 50 30 40z",
				color,
			) +
			line("M20 72V100", light(color, 0.5), 6) +
			line("M26 26Q26 38 16 44", dark(color, 0.45), 8) +
			box(32, 24, 24, 18, "#ffffff", 3) +
			shape("M14 6H58Q74 6 76 26H22L14 20z", dark(color, 0.3)) +
			box(4, 8, 12, 11, "#ffffff", 3) +
			disc(48, 84, 23, "#ffffff") +
			hang(label, 48, 84, 34 / Math.max(label.width, label.height)),
	);

/** A can that one presses on top, and what comes out of it. */
export const sprayCan = (color: string, label: Picture): Picture =>
	picture(
		{ name: `spray can of ${label.name}`, held: grip(0.1, 0.12) },
		90,
		116,
		() =>
			[
				[8, 8, 5],
				[6, 24, 4],
				[20, 16, 5],
			]
				.map(([x, y, r]) => disc(x, y, r, light(color, 0.55)))
				.join("") +
			box(44, 4, 22, 20, "#ffffff", 5) +
			disc(46, 13, 3, dark(color, 0.4)) +
			shape("M30 38Q32 20 55 20T80 38z", "#c3cfdc") +
			box(28, 36, 54, 78, color, 8) +
			box(33, 42, 6, 66, light(color, 0.5), 3) +
			disc(56, 76, 23, "#ffffff") +
			hang(label, 56, 76, 40 / Math.max(label.width, label.height)),
	);

/** What floors and walls are scrubbed with. */
export const scrubbingBrush = (): Picture =>
	picture(
		{ name: "scrubbing brush", held: grip(0, -0.16) },
		112,
		84,
		() =>
			box(10, 40, 92, 30, "#c99a4a") +
			times(13, (i) =>
				line(`M${14 + i * 7} 44L${10 + i * 7.7} ${78 - (i % 2) * 4}`, i % 2 ? "#e0b45f" : "#f5dc9c", 6),
			) +
			shape("M4 46Q2 28 22 24Q56 6 90 24Q110 28 108 46Q56 56 4 46z", "#b9793f") +
			shape("M8 38Q10 30 26 28Q56 14 86 28Q102 30 104 38Q56 28 8 38z", "#dba366") +
			oval(56, 30, 12, 3, "#b9793f"),
	);

/** An open pot; some of the paint has run down its side. */
export const paintPot = (color: string): Picture =>
	picture(
		`pot of paint ${color}`,
		100,
		104,
		() =>
			line("M16 34Q50 -22 84 34", "#8a93a1", 5) +
			shape("M12 34H88L82 100Q50 108 18 100z", "#e4e9f0") +
			shape("M70 34H88L82 100Q76 103 68 104z", "#c3cbd8") +
			oval(50, 34, 38, 13, "#aab4c2") +
			oval(50, 34, 32, 9, color) +
			shape(
				"M18 40Q30 47 50 47Q54 47 56 47V72Q52 82 47 72V60Q42 54 38 62V84Q33 92 28 84V56Q22 54 18 46z",
				color,
			) +
			line("M33 56V80", light(color, 0.5), 3),
	);

/** A wide blade that lifts what sticks. */
export const scraper = leaning(
	"scraper",
	() =>
		box(-11, 0, 22, 50, "#e8604c", 9) +
		shape("M-9 4L-28 -28V-42H28V-28L9 4z", STEEL) +
		shape("M-28 -42H28V-32H-28z", BRIGHT),
);

/** Its hose brings hot water: what comes out is steam. */
export const sprayGun = (): Picture =>
	picture(
		{ name: "spray gun with steam", held: grip(0.24, 0.2) },
		120,
		110,
		() =>
			[
				[10, 20, 9],
				[12, 40, 10],
				[26, 30, 8],
			]
				.map(([x, y, r]) => disc(x, y, r, "#b9cbd6") + disc(x - 1, y - 1, r - 2.5, "#f4f9fd"))
				.join("") +
			line("M84 88Q86 106 104 102Q118 98 114 82", "#3a3f4e", 8) +
			line("M62 44Q56 58 64 68", "#8a93a1", 7) +
			shape("M66 38H98L92 92Q84 98 76 92z", "#2f6fb8") +
			shape("M40 20H92Q104 20 104 32V44H58L40 38z", "#3f8fd0") +
			box(30, 20, 14, 18, "#f2b84b", 4) +
			line("M56 27H92", "#9fd0f2", 5) +
			disc(92, 34, 4, "#f0565a"),
	);

/** Full, and tied up. */
export const binBag = (): Picture =>
	picture(
		"bin bag",
		100,
		104,
		() =>
			shape("M38 26Q-6 60 10 94Q50 110 90 94Q106 60 62 26z", "#3a3340") +
			shape("M34 4L66 4L58 28H42z", "#3a3340") +
			line("M40 27H60", "#f5b730", 7) +
			line("M28 56Q22 70 26 84", "#6b6376", 6),
	);

/** Stands on the floor with its hose up, or lies there without one: then it is somebody else's business. */
export const vacuumCleaner = (width = 170, hose = false): Picture => {
	const above = hose ? 70 : 0;
	const body =
		line("M70 16Q92 -6 118 16", "#7d2f45", 9) +
		shape("M6 74Q6 12 84 12Q164 12 164 70V84Q164 96 150 96H20Q6 96 6 84z", "#e0607c") +
		shape("M6 76H164V84Q164 96 150 96H20Q6 96 6 84z", "#a83f5b") +
		line("M22 54Q30 26 70 22", "#ffb3c2", 7) +
		line("M140 34L152 50M130 30L154 62", "#a83f5b", 4) +
		disc(132, 92, 20, "#33485e") +
		disc(132, 92, 9, "#9fb2c4") +
		disc(38, 97, 13, "#33485e") +
		disc(38, 97, 5, "#9fb2c4");
	return picture(`vacuum cleaner ${width} ${hose}`, width, ((112 + above) * width) / 170, () =>
		at(
			0,
			(above * width) / 170,
			hose
				? line("M52 44C44 -30 22 -62 15 -34Q10 -4 17 84", "#4d5b6c", 11) +
						line("M52 40C44 -30 22 -62 15 -34", "#8c9bac", 3) +
						at(26, 0, body, 0.84) +
						at(0, 14, shape("M10 70H24L42 94V98H0V94z", "#33485e"))
				: body,
			width / 170,
		),
	);
};

/** For dust, and for soles that tickle. */
export const featherDuster = (color = "#f0a24a"): Picture =>
	picture(
		{ name: `feather duster ${color}`, held: grip(-0.36, 0.4) },
		110,
		130,
		() =>
			line("M12 122L54 62", "#c99a55", 8) +
			line("M18 107l8 5M29 91l8 5", "#8f6530", 3) +
			// A long plume: rows of feathers from the tip down to the stick, each over the one before.
			times(5, (row) =>
				times(5, (i) =>
					at(
						82 - row * 8,
						28 + row * 11,
						shape(
							"M0 8Q-10 -6 -2 -27Q9 -14 0 8z",
							[dark(color, 0.5), color, dark(color, 0.3), light(color, 0.2), dark(color, 0.16)][
								(i * 2 + row) % 5
							],
						),
						1,
						36 + [-74, 74, -40, 40, 0][i],
					),
				),
			) +
			line("M42 72L53 80", "#d8323c", 7),
	);

/** With a head of white strings. */
export const mop = (): Picture =>
	picture(
		{ name: "mop", held: grip(-0.3, 0.3) },
		110,
		190,
		() =>
			line("M55 4V126", "#c98f52", 12) +
			box(28, 114, 54, 20, "#4f8fc4", 7) +
			times(7, (i) =>
				line(`M${30 + i * 8} 132q${(i - 3) * 4} 26 ${(i - 3) * 6} 50`, i % 2 ? "#ffffff" : "#dfe6ee", 11),
			),
	);
