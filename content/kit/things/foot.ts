import type { Picture } from "../../../engine/assets/picture";
import { at, box, dark, disc, drawing, line, type Markup, shape, times } from "../shapes";
import { splash } from "../soiled";

/** A large foot seen from above, its toes up. All its pictures have one size: put them at the same place. */
const WIDTH = 620;
const HEIGHT = 860;

/** Each toe: its middle, its radius. */
const TOES = [
	[176, 176, 74],
	[290, 130, 54],
	[376, 150, 48],
	[450, 190, 43],
	[512, 244, 38],
] as const;

const part = (name: string, draw: () => Markup): Picture => drawing(`foot ${name}`, WIDTH, HEIGHT, draw);

const OUTLINE =
	"M112 250Q96 420 170 560Q196 700 178 860H470Q452 700 500 560Q566 420 540 300Q470 220 330 210Q180 200 112 250z";

/** The foot itself, on a leg that comes from below. */
export const footBack = (skin = "#f8c8a4"): Picture =>
	part(`back ${skin}`, () => {
		const shade = dark(skin, 0.12);
		return (
			TOES.map(([x, y, r]) => disc(x, y + 8, r, shade) + disc(x, y, r, skin)).join("") +
			at(0, 10, shape(OUTLINE, shade)) +
			shape(OUTLINE, skin) +
			line("M250 330Q262 470 290 560M340 320Q344 460 340 560M424 340Q414 470 390 560", shade, 9)
		);
	});

/** Its nails: as long as spades, still rough, or done. */
export const footNails = (state: "long" | "rough" | "smooth" = "long"): Picture =>
	part(`nails ${state}`, () =>
		TOES.map(([x, y, r]) => {
			const high = state === "long" ? r * 1.7 : r * 0.9;
			const top = y - r * 0.3 - high + r * 0.5;
			const edge =
				state === "smooth"
					? ""
					: line(
							`M${x - r * 0.4} ${top}l${r * 0.2} 12l${r * 0.2} -14l${r * 0.2} 13l${r * 0.2} -11`,
							"#c9a95a",
							6,
						);
			return (
				box(x - r * 0.48, top, r * 0.96, high, state === "smooth" ? "#ffd9e0" : "#f0dca0", r * 0.34) + edge
			);
		}).join(""),
	);

/** A plaster cast that somebody has drawn on. */
export const footCast = (): Picture =>
	part("cast", () => {
		const body =
			"M84 230Q60 420 140 570Q166 700 150 860H498Q480 700 530 570Q600 420 572 290Q480 190 330 184Q160 176 84 230z";
		return (
			at(0, 12, shape(body, "#cfd3da")) +
			shape(body, "#f7f4ee") +
			shape("M250 420q-34 -40 -58 0q-10 40 58 84q68 -44 58 -84q-24 -40 -58 0z", "#ff8fb3") +
			disc(410, 400, 34, "#ffcf4a") +
			line("M396 396v1M424 396v1M394 414q16 14 32 0M200 640h120M220 672h150", "#7a6a5a", 8)
		);
	});

/** A bandage, wound round and round. */
export const footBandage = (): Picture =>
	part("bandage", () =>
		times(6, (i) =>
			line(
				`M${118 + i * 8} ${300 + i * 62}Q330 ${350 + i * 62} ${546 - i * 14} ${318 + i * 58}`,
				i % 2 ? "#f3e6cf" : "#fffaf0",
				54,
			),
		),
	);

/** Mud, dried since last spring. */
export const footMud = (): Picture =>
	part("mud", () =>
		[
			[200, 330, 70],
			[420, 380, 84],
			[270, 520, 76],
			[410, 620, 54],
			[180, 170, 46],
			[450, 200, 30],
		]
			.map(([x, y, r]) => splash(x, y, r, "#8a5a35"))
			.join(""),
	);

/** Hair on the instep. */
export const footHair = (color = "#5a3a2a"): Picture =>
	part(`hair ${color}`, () =>
		line(
			times(
				60,
				(i) =>
					`M${200 + ((i * 53) % 270)} ${330 + ((i * 97) % 330)}q${(i % 5) * 6 - 12} 16 ${(i % 3) * 8 - 8} 40`,
			),
			color,
			6,
		),
	);

/** Hard skin in scales. */
export const footScales = (color = "#e2b48c"): Picture =>
	part(`scales ${color}`, () =>
		times(26, (i) => {
			const [x, y] = [190 + ((i * 71) % 280), 300 + ((i * 113) % 420)];
			return shape(`M${x} ${y}l22 -10l20 12l-6 22l-26 4z`, i % 2 ? color : dark(color, 0.12));
		}),
	);

/** A stocking as white as a swan. */
export const footStocking = (): Picture =>
	part("stocking", () => {
		const white = "#ffffff";
		return (
			TOES.map(([x, y, r]) => disc(x, y + 8, r + 6, "#dfe6ee") + disc(x, y, r + 6, white)).join("") +
			at(0, 10, shape(OUTLINE, "#dfe6ee")) +
			shape(OUTLINE, white) +
			line("M190 700H470M196 740H464", "#ffb3c7", 12)
		);
	});
