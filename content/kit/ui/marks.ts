import type { Picture } from "../../../engine/assets/picture";
import { at, box, dark, disc, faint, light, line, type Markup, oval, shape, times } from "../shapes";
import { drawing } from "./drawing";
import { ui } from "./palette";

const scaled = (name: string, width: number, height: number, size: number, body: () => Markup): Picture =>
	drawing(name, size, (size * height) / width, () => at(0, 0, body(), size / width));

/** A level that is done. */
export const doneBadge = (size = 48): Picture =>
	scaled(
		"doneBadge",
		48,
		48,
		size,
		() =>
			box(0, 0, 48, 48, ui.white, 13) +
			box(3, 3, 42, 42, ui.green, 10) +
			line("M13 25L21 33L35 17", "#ffffff", 6),
	);

/** A level that is closed. */
export const lockBadge = (size = 74): Picture =>
	scaled(
		"lockBadge",
		74,
		90,
		size,
		() =>
			`<path d="M20 46V25a17 17 0 0 1 34 0V46" fill="none" stroke="#e3e6ea" stroke-width="11"/>${box(4, 36, 66, 54, dark("#ffc83d", 0.2), 11)}${box(4, 36, 66, 49, "#ffc83d", 11)}${box(12, 41, 50, 5, "#ffe393", 2)}${disc(37, 58, 7, "#7a4a21")}${shape("M34 60h6l3 15h-12z", "#7a4a21")}`,
	);

/** The flag of a new level; its face is free for a label. */
export const newRibbon = (width = 104, height = 42): Picture =>
	drawing(
		"newRibbon",
		width,
		height,
		() =>
			shape(`M0 0H${width - 16}L${width} ${height / 2}L${width - 16} ${height}H0z`, ui.red) +
			faint(0.25, box(0, 0, width - 16, 5, "#ffffff")),
	);

export const tick = (size = 100): Picture =>
	scaled(
		"tick",
		100,
		100,
		size,
		() => line("M20 54L42 76L82 28", "#ffffff", 30) + line("M20 54L42 76L82 28", ui.green, 17),
	);

export const cross = (size = 100): Picture =>
	scaled(
		"cross",
		100,
		100,
		size,
		() => line("M24 24L76 76M76 24L24 76", "#ffffff", 30) + line("M24 24L76 76M76 24L24 76", ui.red, 17),
	);

/** A ring around a spot that was found or missed. */
export const ring = (size = 120, color: "red" | "green" = "red"): Picture =>
	scaled(
		"ring",
		120,
		120,
		size,
		() =>
			`<circle cx="60" cy="60" r="50" fill="none" stroke="#ffffff" stroke-width="17"/><circle cx="60" cy="60" r="50" fill="none" stroke="${color === "red" ? ui.red : ui.green}" stroke-width="9"/>`,
	);

/** A hand that shows where to touch; its finger tip is at a quarter of the width, near the top. */
export const finger = (size = 120): Picture =>
	scaled("finger", 120, 140, size, () => {
		const hand =
			"M20 22a13 13 0 0 1 26 0V62q2 -9 12 -9q11 0 12 10q3 -7 12 -6q10 1 11 11q3 -5 10 -3q9 2 9 13V98Q112 136 74 136H62Q44 136 34 122L8 88q-7 -10 2 -16q7 -4 14 3z";
		return `<path d="${hand}" fill="#ffffff" stroke="${ui.text}" stroke-width="6" stroke-linejoin="round"/>${line("M70 66v16M93 70v14", "#e8c9a4", 5)}${faint(0.6, line("M27 24V60", "#ffe3c4", 6))}`;
	});

/** Rings that spread from a touch. */
export const tapRings = (size = 120): Picture =>
	scaled("tapRings", 120, 120, size, () =>
		[54, 38, 20]
			.map(
				(r, i) =>
					`<circle cx="60" cy="60" r="${r}" fill="none" stroke="#ffffff" stroke-width="7" opacity="${0.35 + i * 0.25}"/>`,
			)
			.join(""),
	);

const STAR =
	"M60 6Q66 6 69 13L81 38L109 42Q121 45 112 55L92 75L97 103Q98 115 87 110L60 96L33 110Q22 115 23 103L28 75L8 55Q-1 45 11 42L39 38L51 13Q54 6 60 6z";

/** A star of the result; an empty one waits to be earned. */
export const star = (size = 120, won = true): Picture =>
	scaled(
		"star",
		120,
		120,
		size,
		() =>
			`<path d="${STAR}" fill="${won ? "#ffc83d" : "#e3d5c2"}" stroke="#ffffff" stroke-width="7" stroke-linejoin="round"/>${won ? shape("M60 17L72 43L100 48L80 52Q60 40 40 52L20 48L48 43z", "#ffe07a") : ""}`,
	);

/** A life; a lost one is pale. */
export const heart = (size = 56, full = true): Picture =>
	scaled(
		"heart",
		56,
		52,
		size,
		() =>
			`<path d="M28 48Q4 32 4 17Q4 4 16 4Q25 4 28 13Q31 4 40 4Q52 4 52 17Q52 32 28 48z" fill="${full ? ui.red : "#e3d5c2"}" stroke="#ffffff" stroke-width="4"/>${full ? oval(16, 15, 5, 4, "#ffb3a6") : ""}`,
	);

/** The ticket that opens a level. */
export const ticket = (size = 60): Picture =>
	scaled(
		"ticket",
		60,
		42,
		size,
		() =>
			shape(
				"M6 4H54Q58 4 58 8V14a7 7 0 0 0 0 14V34Q58 38 54 38H6Q2 38 2 34V28a7 7 0 0 0 0 -14V8Q2 4 6 4z",
				"#f5b53d",
			) +
			shape("M6 4H54Q58 4 58 8H2Q2 4 6 4z", "#ffd57a") +
			line("M42 9v1M42 17v1M42 25v1M42 33v1", "#fff3d4", 4) +
			shape("M22 11l3 7l8 1l-6 5l2 8l-7 -4l-7 4l2 -8l-6 -5l8 -1z", "#fff3d4"),
	);

/** An alarm clock beside the time. */
export const clock = (size = 48): Picture =>
	scaled(
		"clock",
		48,
		50,
		size,
		() =>
			line("M13 42L9 47M35 42L39 47", "#c9473a", 5) +
			disc(11, 9, 8, "#ffb142") +
			disc(37, 9, 8, "#ffb142") +
			disc(24, 26, 20, ui.red) +
			disc(24, 26, 14.5, "#ffffff") +
			line("M24 17v9l6 4", ui.text, 3.5),
	);

/** A burst of light behind something won. */
export const burst = (size = 400, color = "#ffe39a"): Picture =>
	scaled(
		"burst",
		400,
		400,
		size,
		() =>
			faint(
				0.7,
				shape(
					times(12, (i) => {
						const turn = (i * Math.PI) / 6;
						const at = (angle: number, r: number) =>
							`${(200 + Math.cos(angle) * r).toFixed(0)} ${(200 + Math.sin(angle) * r).toFixed(0)}`;
						return `M200 200L${at(turn - 0.13, 198)}L${at(turn + 0.13, 198)}z`;
					}),
					color,
				),
			) + faint(0.6, disc(200, 200, 110, light(color, 0.4))),
	);
