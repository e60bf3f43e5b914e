import type { Picture } from "../../../engine/assets/picture";
import { aslant, glow, inLight, lit } from "../gradients";
import { strands } from "../hairy";
import {
	at,
	box,
	dark,
	dots,
	drawing,
	edged,
	faint,
	hang,
	light,
	line,
	type Markup,
	randomFrom,
	shape,
	times,
} from "../shapes";

/** A large hand that fills the screen. All its pictures have one size: put them at the same place. */
const WIDTH = 720;
const HEIGHT = 880;
/** The hand is drawn in the middle 600; its thumb needs more. */
const AIR = 60;

/** Each finger from its root to its tip. */
const FINGERS = [
	[165, 630, 50, 490],
	[190, 450, 148, 210],
	[300, 430, 300, 160],
	[410, 450, 452, 210],
] as const;

const part = (name: string, draw: () => Markup): Picture =>
	drawing(`hand ${name}`, WIDTH, HEIGHT, () => at(AIR, 0, draw()));

/** The fingers, thick at the root and at the joint, and round at the tip. */
const OUTLINES = FINGERS.map(([x, y, tipX, tipY]) => {
	const length = Math.hypot(tipX - x, tipY - y);
	/** So far to the right of the finger's middle, and so far from its tip towards its root. */
	const to = (aside: number, down: number) =>
		[
			tipX + (aside * (y - tipY) + down * (x - tipX)) / length,
			tipY + (aside * (tipX - x) + down * (y - tipY)) / length,
		]
			.map(Math.round)
			.join(" ");
	const joint = length * 0.46;
	return `M${to(-43, 0)}Q${to(-43, -46)} ${to(0, -46)}T${to(43, 0)}Q${to(40, joint / 2)} ${to(49, joint)}T${to(55, length)}L${to(-55, length)}Q${to(-42, joint * 1.4)} ${to(-49, joint)}T${to(-43, 0)}z`;
}).join("");

const PALM =
	"M136 452Q136 412 190 404H410Q462 410 462 456Q474 560 442 640Q410 690 396 740V880H196V750Q176 716 130 690Q100 660 116 590Q140 540 136 452z";

/** The hand itself, its back towards us, on an arm that comes from below. */
export const handBack = (skin = "#a8d8f5"): Picture =>
	part(`back ${skin}`, () => {
		const shade = dark(skin, 0.24);
		const whole = OUTLINES + PALM;
		const joints = "M106 530q10 -22 34 -28M148 326q20 -12 42 -6M280 282q20 -12 40 0M412 320q22 -6 42 6";
		const knuckles = [190, 300, 410];
		return (
			inLight(line(whole, shade, 12) + shape(whole, skin), 600, HEIGHT) +
			faint(0.4, line("M204 500Q226 570 262 640M300 500V640M398 500Q376 570 340 640", shade, 9)) +
			knuckles.map((x) => glow(x, 448, 40, 30, "#ffffff", 0.34)).join("") +
			line(
				`${joints}M150 560Q196 590 206 640${knuckles.map((x) => `M${x - 24} 474q24 14 48 0`).join("")}`,
				shade,
				5,
			)
		);
	});

/** Hair all over it, or what a razor leaves. */
export const handHair = (long = true, color = "#4f8fc4"): Picture =>
	part(`hair ${long} ${color}`, () => {
		if (long) return strands(70, [166, 460, 262, 190], color) + strands(36, [214, 640, 162, 190], color);
		const random = randomFrom(5);
		return line(
			times(70, () => `M${Math.round(170 + random() * 250)} ${Math.round(460 + random() * 190)}v5`),
			color,
			6,
		);
	});

const NAILS = {
	claws: ["M-30 14Q-34 -40 4 -112Q34 -40 30 14Q0 34 -30 14z", "#e8d58f"],
	rough: ["M-30 14V-34l11 15l9 -22l11 20l10 -17l9 15l10 -16V14Q0 34 -30 14z", "#f3e3b2"],
	smooth: ["M-30 14V-16Q-30 -50 0 -50T30 -16V14Q0 34 -30 14z", "#ffeadb"],
	painted: ["M-30 14V-16Q-30 -50 0 -50T30 -16V14Q0 34 -30 14z", "#ff4f8b"],
} as const;

/** The nails as they are before, between and after the care. */
export const handNails = (state: keyof typeof NAILS = "claws"): Picture =>
	part(`nails ${state}`, () => {
		const [outline, color] = NAILS[state];
		const nail =
			lit(color, (fill) => edged(outline, fill, dark(color, 0.2), 5)) +
			line("M-13 -22v24", light(color, 0.7), 8);
		return FINGERS.map(([x, y, tipX, tipY]) => {
			const turn = (Math.atan2(tipX - x, y - tipY) * 180) / Math.PI;
			return at(tipX, tipY, nail, 1, turn);
		}).join("");
	});

/** Mud on its back, thin and wiped along the skin. */
export const handMud = (color = "#a06f42"): Picture =>
	part("mud", () => {
		const smears = [
			[216, 570, 44, 8],
			[372, 500, 36, -14],
			[356, 650, 48, -6],
			[66, 540, 17, -10],
			[303, 320, 19, 4],
		] as const;
		const smear =
			"M-58 8Q-60 -18 -30 -20Q-6 -38 22 -24Q52 -30 60 -6Q92 -2 62 10Q70 26 34 24Q6 40 -18 26Q-40 34 -44 20Q-78 18 -58 8z";
		return smears
			.map(([x, y, size, turn]) =>
				at(
					x,
					y,
					faint(0.82, shape(smear, color)) +
						faint(0.5, line("M-40 -4Q0 -16 44 -6M-34 10Q4 2 48 8", dark(color, 0.3), 5)) +
						dots(color, 5, [
							[-74, -12],
							[80, -18],
							[70, 26],
						]),
					size / 40,
					turn,
				),
			)
			.join("");
	});

/** A towel to lay it on, with fringes, soft from many washes. */
export const towel = (color = "#ffffff", stripe = "#ff9db8"): Picture =>
	drawing(`towel ${color} ${stripe}`, 690, 860, () => {
		const shade = dark(color, 0.14);
		const cloth =
			"M16 30Q180 20 345 30T674 30Q664 240 676 430T674 830Q510 840 345 830T16 830Q26 640 14 430T16 30z";
		const fringe = times(
			38,
			(i) => `M${24 + i * 17.4} 34l${(i % 3) * 3 - 3} -28m0 820l${3 - (i % 3) * 3} 30`,
		);
		return (
			line(fringe, shade, 7) +
			at(0, 6, shape(cloth, shade)) +
			aslant(
				[
					[0, light(color, 0.3)],
					[0.6, color],
					[1, dark(color, 0.1)],
				],
				(fill) => shape(cloth, fill),
			) +
			[84, 112, 748, 776].map((y) => line(`M24 ${y}Q180 ${y - 9} 345 ${y}T666 ${y}`, stripe, 13)).join("") +
			faint(0.35, line("M92 150Q112 330 84 520M606 210Q580 420 612 640M560 140Q574 190 562 250", shade, 12))
		);
	});

/** A long arm that comes down from above, its hand open: whoever has lost is taken by it. */
export const longArm = (skin = "#8fc052", nails: keyof typeof NAILS = "claws", sleeve = skin): Picture =>
	drawing(`long arm ${skin} ${nails} ${sleeve}`, 432, 1500, () => {
		const hand = hang(handBack(skin), 216, 264, 0.6) + hang(handNails(nails), 216, 264, 0.6);
		return (
			at(432, 1500, hand, 1, 180) +
			box(151, 0, 130, 1080, dark(sleeve, 0.14)) +
			box(161, 0, 118, 1080, sleeve)
		);
	});
