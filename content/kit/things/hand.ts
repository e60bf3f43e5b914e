import type { Picture } from "../../../engine/assets/picture";
import { at, box, dark, drawing, hang, light, line, type Markup, randomFrom, shape, times } from "../shapes";
import { splash } from "../soiled";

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

const fingers = (color: string, width: number) =>
	FINGERS.map(([x, y, tipX, tipY]) => line(`M${x} ${y}L${tipX} ${tipY}`, color, width)).join("");

/** The hand itself, its back towards us, on an arm that comes from below. */
export const handBack = (skin = "#a8d8f5"): Picture =>
	part("back", () => {
		const shade = dark(skin, 0.14);
		return (
			line("M300 640V880", shade, 216) +
			line("M294 640V880", skin, 196) +
			fingers(shade, 108) +
			box(136, 380, 330, 330, shade, 120) +
			fingers(skin, 94) +
			box(142, 384, 310, 310, skin, 112) +
			[190, 300, 410].map((x) => line(`M${x - 22} 452q22 -16 44 0`, shade, 7)).join("")
		);
	});

/** Hair all over it, or what a razor leaves. */
export const handHair = (long = true, color = "#4f8fc4"): Picture =>
	part("hair", () => {
		const random = randomFrom(5);
		const hairs = times(long ? 90 : 70, () => {
			const y = 440 + random() * 420;
			const x = y < 630 ? 170 + random() * 250 : 215 + random() * 160;
			const bend = (random() - 0.5) * 30;
			return long ? `M${x} ${y}q${bend} 14 ${bend * 0.6} 34` : `M${x} ${y}v5`;
		});
		return line(hairs, color, long ? 7 : 6);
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
			shape(outline, dark(color, 0.12)) +
			at(0, 0, shape(outline, color), 0.86) +
			line("M-13 -22v24", light(color, 0.7), 8);
		return FINGERS.map(([x, y, tipX, tipY]) => {
			const turn = (Math.atan2(tipX - x, y - tipY) * 180) / Math.PI;
			return at(tipX, tipY, nail, 1, turn);
		}).join("");
	});

/** Mud on its back. */
export const handMud = (color = "#8a5a35"): Picture =>
	part("mud", () =>
		[
			[210, 560, 52],
			[262, 596, 40],
			[372, 520, 34],
			[392, 640, 46],
			[340, 664, 26],
			[180, 640, 20],
		]
			.map(([x, y, size]) => splash(x, y, size, color))
			.join(""),
	);

/** A towel to lay it on. */
export const towel = (color = "#ffffff", stripe = "#ff9db8"): Picture =>
	drawing(
		"towel",
		690,
		860,
		() =>
			box(0, 0, 690, 860, dark(color, 0.1), 46) +
			box(0, 0, 690, 848, color, 46) +
			[70, 96, 730, 756].map((y) => box(0, y, 690, 12, stripe)).join(""),
	);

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
