import { icon } from "../icons";
import { at, box, disc, hang, line, oval, shape, times } from "../shapes";
import { BRIGHT, leaning, STEEL, tool } from "./handTool";

// What people cut, draw, stick and rub on themselves.

/** A tube with a green cross, and a little of what is in it. */
export const ointment = leaning(
	"ointment",
	() =>
		shape("M-17 28Q-19 -6 -20 -34H20Q19 -6 17 28z", "#ffffff") +
		shape("M6 28Q14 -6 13 -34H20Q19 -6 17 28z", "#dbe5ee") +
		box(-22, -44, 44, 12, "#c3cfdc", 3) +
		shape("M-19 2H19L17 21H-17z", "#3fae6a") +
		line("M0 -27V-7M-10 -17H10", "#3fae6a", 7) +
		box(-9, 27, 18, 13, "#3fae6a", 4) +
		disc(0, 45, 6, "#fff6dc"),
);

/** Without colour, and with a leaf on it. */
export const lipBalm = leaning(
	"lip balm",
	() =>
		shape("M-10 -18V-40Q-2 -50 10 -44V-18z", "#ffd9bd") +
		line("M-5 -38V-22", "#fff3e6", 4) +
		box(-12, -22, 24, 16, "#ffffff", 3) +
		box(-15, -10, 30, 60, "#57b58c", 7) +
		box(-10, -4, 5, 48, "#9fdcc0", 2) +
		shape("M-4 30Q-6 10 10 8Q12 28 -4 30z", "#ffffff") +
		line("M-5 34L6 14", "#57b58c", 2.5),
);

/** A short blade behind a comb, at the side of a long handle. */
export const browRazor = leaning(
	"eyebrow razor",
	() =>
		box(-7, -4, 14, 56, "#e2648c", 7) +
		box(-4, 2, 4, 42, "#ffb8cf", 2) +
		box(-5, -50, 13, 46, BRIGHT, 3) +
		line(
			times(7, (i) => `M9 ${-45 + i * 6}h7`),
			"#7d8998",
			3,
		) +
		box(-9, -8, 18, 12, "#c9486f", 4),
);

/** Its round head fits into a nose. */
export const noseTrimmer = leaning(
	"nose trimmer",
	() =>
		box(-15, -8, 30, 60, "#3f5f86", 12) +
		box(-10, -2, 6, 46, "#7f9cc0", 3) +
		disc(3, 12, 6, "#ffcf4a") +
		shape("M-11 -8L-7 -26H7L11 -8z", STEEL) +
		box(-7, -50, 14, 26, BRIGHT, 6) +
		line("M-2 -45V-33M3 -45V-33", "#6d7786", 3),
);

/** It shows where it goes. */
export const noseStrip = tool(
	"nose strip",
	() =>
		hang(icon("nose-light", 96), 50, 48) +
		shape(
			"M6 48Q16 38 30 44Q50 30 70 44Q84 38 94 48Q96 62 88 70Q76 68 70 62Q50 52 30 62Q24 68 12 70Q4 62 6 48z",
			"#8fb9d3",
		) +
		shape(
			"M10 50Q18 42 30 48Q50 34 70 48Q82 42 90 50Q92 60 86 66Q76 64 70 58Q50 48 30 58Q24 64 14 66Q8 60 10 50z",
			"#f6fbff",
		),
);

/** Two rings for the fingers, and a clamp that is bent like a lid. */
export const lashCurler = tool(
	"lash curler",
	() =>
		line("M28 84a11 11 0 1 1 .1 0M72 84a11 11 0 1 1 .1 0", STEEL, 7) +
		line("M34 64L62 38M66 64L38 38", STEEL, 8) +
		disc(50, 50, 5, "#6d7786") +
		line("M20 34Q50 12 80 34V18Q50 -6 20 18z", BRIGHT, 7) +
		line("M22 36Q50 15 78 36", "#ff7aa5", 7) +
		line("M30 26L25 14M41 21L38 8M59 21L62 8M70 26L75 14", "#3a3340", 3),
);

/** Two blue ones in their case. */
export const colouredLenses = tool(
	"coloured lenses",
	() =>
		box(2, 24, 96, 58, "#8fb9d3", 28) +
		box(6, 26, 88, 50, "#e4f3fb", 24) +
		[28, 72]
			.map(
				(x) =>
					disc(x, 51, 20, "#ffffff") +
					disc(x, 51, 16, "#3f8fd0") +
					line(
						times(8, (i) => `M${x} 51L${x + 14 * Math.cos(i * 0.785)} ${51 + 14 * Math.sin(i * 0.785)}`),
						"#8fd0f5",
						2,
					) +
					disc(x, 51, 7, "#e4f3fb") +
					oval(x - 7, 43, 4, 3, "#ffffff"),
			)
			.join(""),
);

/** Brown, with a golden ring and a small brush at its other end. */
export const browPencil = leaning(
	"eyebrow pencil",
	() =>
		box(-7, -26, 14, 56, "#6b4330", 2) +
		box(-3, -26, 4, 56, "#95664c") +
		shape("M-7 -26L0 -48L7 -26z", "#e8c9a0") +
		shape("M-3 -38L0 -50L3 -38z", "#2b1f1c") +
		box(-8, 24, 16, 8, "#f2b84b", 2) +
		line("M0 32V50", "#3a3340", 4) +
		line("M-7 37H7M-7 42H7M-6 47H6", "#3a3340", 3),
);

/** Steel with a bent tip that gets under a nail. */
export const nailPick = leaning(
	"nail cleaner",
	() =>
		line("M0 40V-22Q0 -42 15 -44", "#7d8998", 11) +
		line("M0 40V-22Q0 -42 15 -44", BRIGHT, 6) +
		box(-9, 4, 18, 46, "#3fa7b5", 8) +
		line("M-4 14H4M-4 22H4M-4 30H4M-4 38H4", "#b9ecf2", 3),
);

export const tweezers = leaning(
	"tweezers",
	() =>
		line("M-4 -44Q-20 0 -3 46", STEEL, 9) +
		line("M4 -44Q20 0 3 46", BRIGHT, 9) +
		box(-8, -50, 16, 16, "#ff7aa5", 6),
);

/** A small bottle with a long tip, and the drop that comes out of it. */
export const eyeDrops = tool("eye drops", () =>
	at(
		50,
		46,
		box(-20, -44, 40, 52, "#5bb4ec", 10) +
			oval(0, -18, 15, 9, "#ffffff") +
			disc(0, -18, 6, "#33485e") +
			shape("M-14 8H14L5 30H-5z", "#eef3f8") +
			shape("M0 32Q10 46 0 50Q-10 46 0 32z", "#2f9be0"),
		1,
		20,
	),
);

export const nailFile = leaning(
	"nailFile",
	() =>
		box(-12, -50, 24, 100, "#e2648c", 12) +
		box(-7, -44, 14, 70, "#ffd3df", 7) +
		line("M-3 -34h6M-3 -22h6M-3 -10h6M-3 2h6M-3 14h6", "#e79ab2", 3),
);

/** Two short jaws, and the lever that closes them. */
export const nailClippers = leaning(
	"nailClippers",
	() =>
		box(-14, -34, 28, 84, STEEL, 9) +
		box(-9, -28, 18, 72, BRIGHT, 7) +
		shape("M-17 -34Q0 -60 17 -34V-24H-17z", "#8d97a6") +
		shape("M-9 -18Q-16 34 -5 50H7Q12 30 9 -18z", "#ff7aa5") +
		disc(0, -14, 7, "#6d7888"),
);

export const nailPolish = tool(
	"nailPolish",
	() =>
		box(36, 4, 28, 46, "#3a3340", 8) +
		box(42, 8, 5, 36, "#7d7388", 3) +
		box(22, 46, 56, 50, "#e23f78", 16) +
		box(27, 50, 46, 40, "#ff6fa0", 12) +
		box(33, 56, 7, 26, "#ffc2d6", 4),
);
