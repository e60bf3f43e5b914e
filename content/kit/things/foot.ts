import type { Picture } from "../../../engine/assets/picture";
import { across, glow, inLight, lit } from "../gradients";
import { strands } from "../hairy";
import { at, dark, disc, dots, drawing, edged, faint, line, type Markup, shape, times } from "../shapes";
import { caked } from "../soiled";

/** A large foot seen from above, its toes up. All its pictures have one size: put them at the same place. */
const WIDTH = 620;
const HEIGHT = 860;

/** Each toe: its middle, its radius, and how its nail leans. */
const TOES = [
	[176, 176, 74, -5],
	[290, 130, 54, 1],
	[376, 150, 48, 5],
	[450, 190, 43, 9],
	[512, 244, 38, 14],
] as const;

const part = (name: string, draw: () => Markup): Picture => drawing(`foot ${name}`, WIDTH, HEIGHT, draw);

const OUTLINE =
	"M103 236Q90 340 120 440Q158 530 170 600Q176 650 154 696Q148 736 172 776Q180 810 180 860H470Q470 806 484 766Q510 720 494 676Q484 620 508 560Q552 450 554 340Q556 280 512 268Q420 232 330 226Q200 214 103 236z";

/** The toes with their necks, each before the last. */
const toes = (color: string, edge: string, width: number) =>
	TOES.map(([x, y, r, turn]) => {
		const [root, low, half] = [x - turn, y + 1.8 * r, 0.84 * r].map(Math.round);
		const outline = `M${root - half} ${low}L${x - r} ${y}A${r} ${r} 0 0 1 ${x + r} ${y}L${root + half} ${low}`;
		return edged(outline, color, edge, width);
	}).join("");

/** The foot itself, on a leg that comes from below. */
export const footBack = (skin = "#f8c8a4"): Picture =>
	part(`back ${skin}`, () => {
		const shade = dark(skin, 0.2);
		const rosy = TOES.map(([x, y, r]) => glow(x, y - 9, r - 4, r - 9, "#f0705a", 0.3)).join("");
		const joints = TOES.map(([x, y, r]) => `M${x - 18} ${y + r}q18 8 36 0`).join("");
		const tendons = "M262 320Q280 450 312 580M350 316Q350 450 340 580M430 330Q410 470 372 590";
		return (
			inLight(line(OUTLINE, shade, 12) + toes(skin, shade, 7) + shape(OUTLINE, skin), WIDTH, HEIGHT) +
			rosy +
			line(joints, shade, 5) +
			glow(300, 430, 130, 260, "#fffaf0", 0.42) +
			glow(470, 450, 70, 200, "#8a3a20", 0.12) +
			glow(196, 520, 44, 120, "#8a3a20", 0.12) +
			faint(0.32, line(tendons, shade, 12))
		);
	});

const NAILS = {
	long: [
		"M-22 -80Q-16 -92 -5 -90l5 11l8 -13Q24 -90 27 -76Q31 -46 27 -10Q27 20 0 20T-27 -10Q-29 -46 -22 -80z",
		"#ecd795",
	],
	rough: ["M-28 -38l10 9l8 -15l9 13l10 -15l9 14l10 -8L27 -10Q27 20 0 20T-27 -10z", "#f0dca0"],
	smooth: ["M-27 -16Q-27 20 0 20T27 -16Q23 -38 0 -38T-27 -16z", "#ffc9d4"],
} as const;

/** Its nails: as long as spades, still rough, or done. */
export const footNails = (state: keyof typeof NAILS = "long"): Picture =>
	part(`nails ${state}`, () => {
		const [outline, color] = NAILS[state];
		const nail =
			at(0, 3, line(outline, dark(color, 0.34), 5)) +
			lit(color, (fill) => shape(outline, fill)) +
			(state === "long" ? line("M-4 -66Q-8 -30 -8 2M13 -64Q12 -30 9 2", dark(color, 0.16), 3) : "") +
			line(state === "long" ? "M-15 -62Q-18 -24 -13 0" : "M-15 -18Q-16 -4 -11 4", "#ffffff", 6);
		return TOES.map(([x, y, r, turn]) => at(x, y - r * 0.22, nail, r / 50, turn)).join("");
	});

/** A plaster cast that somebody has drawn on. */
export const footCast = (): Picture =>
	part("cast", () => {
		const body =
			"M84 230Q60 420 140 570Q166 700 150 860H498Q480 700 530 570Q600 420 572 290Q480 190 330 184Q160 176 84 230z";
		/** Layers of plaster, wound round it. */
		const wound = times(
			7,
			(i) => `M${104 + i * 10} ${292 + i * 74}Q330 ${372 + i * 72} ${556 - i * 12} ${322 + i * 70}`,
		);
		return (
			at(0, 12, shape(body, "#b9bfca")) +
			across(
				[
					[0, "#e2e3e6"],
					[0.3, "#fffdf6"],
					[0.7, "#f6f1e6"],
					[1, "#cdcbd0"],
				],
				(fill) => shape(body, fill),
			) +
			line(wound, "#ddd8cd", 7) +
			line("M470 240l-26 52l30 30l-22 46M150 620l40 -18l18 26", "#a9a39a", 5) +
			// Everybody has drawn something on it: a heart, a sun, a flower, the giant himself.
			shape("M236 330q-34 -40 -58 0q-10 40 58 84q68 -44 58 -84q-24 -40 -58 0z", "#ff7fa8") +
			disc(440, 420, 34, "#ffc93a") +
			line(
				"M440 366v-22M440 496v-22M386 420h-22M516 420h-22M402 382l-15 -15M494 474l-15 -15M478 382l15 -15M387 474l15 -15",
				"#ffc93a",
				9,
			) +
			line("M428 414v1M452 414v1M426 430q14 14 28 0", "#8a5a2a", 7) +
			line("M232 640v-76M232 610q-26 -4 -30 -26M232 596q26 -4 30 -26", "#4fa95f", 9) +
			dots("#6f9bf0", 17, [
				[232, 532],
				[206, 552],
				[258, 552],
				[216, 580],
				[248, 580],
			]) +
			disc(232, 560, 13, "#ffd75a") +
			line(
				"M390 556a26 26 0 1 1 1 0M372 530v1M394 530v1M370 542q13 12 26 0M382 558v58M382 578l-44 -22M382 578l44 -22M382 616l-36 42M382 616l52 8M334 600q48 -26 96 0",
				"#e0574f",
				8,
			)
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
		caked(
			[
				[166, 318, 50],
				[206, 372, 40],
				[452, 400, 62],
				[486, 340, 44],
				[420, 464, 34],
				[268, 560, 50],
				[330, 590, 40],
				[404, 652, 34],
				[140, 228, 24],
				[466, 232, 20],
			],
			"#8a5a35",
		),
	);

/** Hair on the instep. */
export const footHair = (color = "#5a3a2a"): Picture =>
	part(`hair ${color}`, () => strands(84, [200, 320, 250, 320], color));

/** Where skin is hard: the middle of each patch, and how far it goes. */
const HARD = [
	[196, 420, 62, 110],
	[420, 540, 66, 120],
	[300, 330, 70, 46],
	[300, 690, 84, 60],
] as const;

/** Hard skin in scales, each over the next. */
export const footScales = (color = "#e2b48c"): Picture =>
	part(`scales ${color}`, () => {
		const scales = Array.from({ length: 20 * 14 }, (_, i) => {
			const row = Math.floor(i / 14);
			return [130 + (i % 14) * 30 + (row % 2) * 15, 280 + row * 24] as const;
		}).filter(([x, y]) => HARD.some(([mx, my, rx, ry]) => ((x - mx) / rx) ** 2 + ((y - my) / ry) ** 2 < 1));
		const rims = scales.map(([x, y]) => `M${x - 15} ${y}q0 18 15 18t15 -18`).join("");
		return dots(color, 40, scales) + line(rims, dark(color, 0.28), 4);
	});

/** A stocking as white as a swan. */
export const footStocking = (): Picture =>
	part("stocking", () => {
		const white = "#ffffff";
		return (
			toes(white, "#dfe6ee", 9) +
			at(0, 10, shape(OUTLINE, "#dfe6ee")) +
			shape(OUTLINE, white) +
			line("M190 700H470M196 740H464", "#ffb3c7", 12)
		);
	});
