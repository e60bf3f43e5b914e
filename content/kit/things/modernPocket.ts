import type { Picture } from "../../../engine";
import { grip } from "../handle";
import { icon } from "../icons";
import { at, box, disc, hang, line, mirrored, oval, picture, shape, times } from "../shapes";

/** A battery for the pocket that feeds a telephone: four lights, and a cable. */
export const powerBank = (): Picture =>
	picture(
		"power bank",
		84,
		108,
		() =>
			line("M34 22Q34 2 56 4T76 30V44", "#ffffff", 7) +
			line("M34 22Q34 2 56 4T76 30V44", "#7d8798", 4) +
			box(70, 42, 12, 16, "#4b5563", 3) +
			box(4, 18, 58, 88, "#3aa0f0", 12) +
			times(4, (i) => disc(17 + i * 11, 32, 4, i < 3 ? "#ffffff" : "#2479bd")) +
			hang(icon("high-voltage", 48), 33, 68),
	);

/** Warm hands from a cable. */
export const handWarmer = (): Picture =>
	picture(
		"hand warmer",
		100,
		100,
		() =>
			line("M50 88Q50 98 70 96H92", "#7d8798", 5) +
			box(84, 90, 14, 10, "#4b5563", 2) +
			disc(26, 20, 14, "#ff9fb8") +
			disc(74, 20, 14, "#ff9fb8") +
			disc(50, 50, 42, "#ff9fb8") +
			disc(50, 50, 32, "#ffd0dc") +
			hang(icon("fire", 44), 50, 46) +
			times(3, (i) => disc(40 + i * 10, 76, 3, "#53d06a")),
	);

/** Two small ones without a cord, which rise from their box: each has a tip for the ear and a stem. */
export const earbuds = (): Picture =>
	picture("earbuds", 100, 100, () => {
		const bud =
			oval(18, 12, 8, 10, "#4b5563") +
			line("M-2 4V58", "#8b98a8", 21) +
			oval(1, 7, 17, 16, "#8b98a8") +
			line("M-2 4V58", "#ffffff", 15) +
			oval(1, 7, 14, 13, "#ffffff") +
			line("M-2 40V58", "#c3ccd6", 15);
		return (
			at(22, 14, bud, 1, -4) +
			mirrored(100, at(22, 14, bud, 1, -4)) +
			box(8, 62, 84, 36, "#3f86d8", 16) +
			disc(50, 80, 5, "#7dff9a")
		);
	});

/** They glow, and have ears of their own. */
export const catHeadphones = (): Picture =>
	picture(
		"cat headphones",
		100,
		90,
		() =>
			shape("M22 28L24 0L46 14zM78 28L76 0L54 14z", "#ff5fb0") +
			shape("M28 20L29 9L38 14zM72 20L71 9L62 14z", "#7df3ff") +
			line("M13 58Q10 16 50 16T87 58", "#7a4fd0", 9) +
			box(0, 46, 24, 42, "#7a4fd0", 11) +
			box(76, 46, 24, 42, "#7a4fd0", 11) +
			disc(11, 67, 7, "#7df3ff") +
			disc(89, 67, 7, "#7df3ff"),
	);

/** Who wears them sees another world. */
export const vrGoggles = (): Picture =>
	picture(
		"other world",
		110,
		62,
		() =>
			box(0, 18, 110, 18, "#4b5563", 6) +
			box(9, 2, 92, 58, "#f2f6fa", 20) +
			box(17, 9, 76, 42, "#2b3350", 15) +
			line("M30 38L42 22M48 40L64 20", "#7df3ff", 6) +
			disc(80, 30, 5, "#ff5fb0"),
	);

/** It counts steps and heartbeats on the wrist. */
export const smartWatch = (): Picture =>
	picture(
		"smart watch",
		72,
		104,
		() =>
			box(18, 0, 36, 104, "#ff7b54", 10) +
			box(6, 20, 60, 64, "#262d38", 16) +
			box(12, 26, 48, 52, "#10161f", 11) +
			hang(icon("red-heart", 24), 36, 42) +
			line("M18 64h8l5 -8l7 15l5 -7h11", "#7dffb2", 4) +
			box(65, 44, 6, 14, "#8a95a3", 3),
	);

/** The same round the leg of an animal: its strap is as wide as the picture. */
export const legWatch = (): Picture =>
	picture("watch round a shin", 84, 76, () =>
		[
			shape("M6 22Q42 36 78 22V52Q42 66 6 52z", "#c94f2c"),
			shape("M6 22Q42 36 78 22V46Q42 60 6 46z", "#ff7b54"),
			box(14, 6, 56, 66, "#262d38", 15),
			box(20, 12, 44, 54, "#10161f", 10),
			hang(icon("red-heart", 26), 42, 29),
			line("M24 52h8l5 -8l7 14l5 -6h10", "#7dffb2", 4),
		].join(""),
	);

/** A ring of light on a stand, before which people talk to the whole country. */
export const ringLight = (): Picture =>
	picture(
		{ name: "ring light", shines: null },
		90,
		170,
		() =>
			line("M45 84V134L16 166M45 134L74 166M45 134V166", "#4b5563", 6) +
			`<circle cx="45" cy="45" r="34" fill="none" stroke="#8a95a3" stroke-width="20"/>` +
			`<circle cx="45" cy="45" r="34" fill="none" stroke="#fff7c9" stroke-width="14"/>` +
			hang(icon("red-heart", 34), 45, 46),
	);

/** Nobody knows what is inside before he has paid. */
export const blindBox = (): Picture =>
	picture(
		"blind box",
		88,
		100,
		() =>
			box(4, 16, 80, 84, "#8a63e0", 6) +
			box(0, 6, 88, 20, "#ffcf3f", 5) +
			line("M30 50Q30 36 44 36T58 50Q58 58 44 66V72", "#ffffff", 9) +
			disc(44, 87, 6, "#ffffff"),
	);

/** A steamed bun with the face that everybody sends. */
export const emojiBun = (): Picture =>
	picture(
		"bun that laughs",
		100,
		92,
		() =>
			box(4, 70, 92, 22, "#c98752", 8) +
			line("M8 81H92", "#a8693a", 3) +
			shape("M8 72Q4 22 40 12Q50 0 60 12Q96 22 92 72z", "#fff3dc") +
			line("M50 8V20M38 13L44 22M62 13L56 22", "#e3cfa8", 4) +
			hang(icon("face-with-tears-of-joy", 52), 50, 47),
	);

/** A medal of the winter games that came to Beijing much later. */
export const medal2022 = (): Picture =>
	picture(
		"medal of 2022",
		100,
		110,
		() =>
			shape("M22 0H42L58 44H40zM78 0H58L42 44H60z", "#e23b3b") +
			disc(50, 72, 38, "#d99a1c") +
			disc(50, 72, 31, "#ffd45e") +
			line("M24 64h8v8h-8v8h8M38 64h8v16h-8zM54 64h8v8h-8v8h8M68 64h8v8h-8v8h8", "#8a5510", 3.6),
	);

/** A shoe of foam, full of holes. */
export const foamClog = (): Picture =>
	picture(
		"foam clog",
		110,
		70,
		() =>
			line("M24 26Q4 22 8 44", "#2f9e58", 9) +
			shape("M4 46Q30 40 44 20Q66 2 92 18Q112 34 106 60Q104 68 92 68H14Q2 66 4 46z", "#53c878") +
			[
				[62, 22],
				[78, 22],
				[56, 36],
				[72, 36],
				[88, 36],
			]
				.map(([x, y]) => disc(x, y, 5, "#2a7f49"))
				.join("") +
			box(6, 58, 100, 10, "#3aa862", 5),
	);

/** They crackle from a plug, and never burn down. */
export const electricCrackers = (): Picture =>
	picture(
		"electric crackers",
		90,
		170,
		() =>
			line("M45 0V150", "#39424e", 5) +
			times(5, (i) => {
				const y = 26 + i * 25;
				return (
					at(40, y, box(-30, -8, 30, 16, "#e5383b", 5) + disc(-30, 0, 7, "#ffe45e"), 1, -14) +
					at(50, y, box(0, -8, 30, 16, "#e5383b", 5) + disc(30, 0, 7, "#7dffb2"), 1, 14)
				);
			}) +
			box(34, 146, 22, 14, "#ffffff", 4) +
			box(38, 160, 4, 10, "#c9a23c") +
			box(48, 160, 4, 10, "#c9a23c"),
	);

/** So many people like it: a sign for whoever wants to be photographed beside it. */
export const likeSign = (): Picture =>
	picture(
		{ name: "sign of likes", tells: true, staysClear: true },
		110,
		100,
		() =>
			line("M55 70V98", "#c98752", 9) +
			box(0, 0, 110, 66, "#ff4d6d", 16) +
			shape("M44 62H66L55 78z", "#ff4d6d") +
			shape("M31 50Q10 36 12 24Q15 13 25 16Q30 18 31 23Q32 18 37 16Q47 13 50 24Q52 36 31 50z", "#ffffff") +
			line("M70 31H60V18H70V47H60M92 31H82V18H92V47H82M98 26V36M93 31H103", "#ffffff", 4),
	);

/** A telephone on a stick; whoever holds it stands on the left. */
export const selfieStick = (): Picture =>
	picture(
		{ name: "selfie stick", held: grip(-0.24, 0.36) },
		100,
		170,
		() =>
			line("M20 160L62 62", "#9fa6b2", 8) +
			line("M18 164L34 126", "#3a3340", 14) +
			hang(icon("mobile-phone", 84), 62, 44),
	);
