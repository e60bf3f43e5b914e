import type { Picture } from "../../../engine/assets/picture";
import { grip, hung } from "../handle";
import { icon } from "../icons";
import { at, box, dark, disc, hang, light, line, oval, picture, shape, times } from "../shapes";
import { BRIGHT, leaning, STEEL, tool } from "./handTool";

export const tape = tool(
	"tape",
	() =>
		shape("M50 84H96l-5 7l5 7H50z", "#ffe39a") +
		disc(46, 52, 42, "#f5b730") +
		disc(46, 52, 34, "#ffd77a") +
		disc(46, 52, 20, "#b97d3c") +
		disc(46, 52, 14, "#fff7e6"),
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

export const pliers = leaning(
	"pliers",
	() =>
		line("M8 -4Q24 16 14 48", "#e23f44", 13) +
		line("M-8 -4Q-24 16 -14 48", "#ff6a5e", 13) +
		shape("M-3 2L-20 -16Q-22 -40 -2 -50V-14z", STEEL) +
		shape("M3 2L20 -16Q22 -40 2 -50V-14z", BRIGHT) +
		disc(0, -4, 8, "#6d7888"),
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

export const apron = tool(
	"apron",
	() =>
		line("M37 24C30 0 70 0 63 24M22 50Q6 50 4 68M78 50Q94 50 96 68", "#e0607c", 4) +
		shape("M35 18H65Q66 38 80 46L88 92Q50 104 12 92L20 46Q34 38 35 18z", "#ff8fa8") +
		line("M20 50Q50 56 80 50", "#e0607c", 5) +
		box(36, 64, 28, 20, "#ffd0da", 5),
);

export const baseballBat = leaning(
	"baseballBat",
	() =>
		shape("M-6 52L-12 -36Q-12 -56 0 -56T12 -36L6 52z", "#d9964f") +
		shape("M-8 20H8L6 52H-6z", "#8b5a34") +
		box(-10, 48, 20, 9, "#6d4527", 4),
);

export const spade = leaning(
	"spade",
	() =>
		box(-5, -44, 10, 62, "#b97d3c", 4) +
		box(-16, -54, 32, 12, "#8b5a34", 6) +
		shape("M-20 14H20V34Q16 54 0 62Q-16 54 -20 34z", STEEL) +
		line("M0 20V48", BRIGHT, 6),
);

/** Its claw gets under whatever is nailed down. */
export const crowbar = leaning(
	"crowbar",
	() =>
		line("M-4 50V-30Q-4 -50 14 -50Q28 -50 30 -36", "#b3303a", 13) +
		line("M-7 46V-30Q-7 -46 8 -52", "#e8656a", 4) +
		shape("M20 -40L40 -42L36 -20L30 -30L25 -19z", BRIGHT) +
		shape("M-11 44H3L0 62H-8z", BRIGHT),
);

export const chainsaw = tool(
	"chainsaw",
	() =>
		line("M44 66H94", "#6d7888", 24) +
		line("M46 66H92", BRIGHT, 12) +
		line("M46 52h4M58 52h4M70 52h4M82 52h4M46 80h4M58 80h4M70 80h4M82 80h4", "#4b4f5c", 7) +
		line("M14 46Q14 20 36 24T50 46", "#4b4f5c", 10) +
		box(4, 42, 48, 46, "#ff8a3d", 10) +
		box(12, 52, 26, 8, "#ffd9b8", 4) +
		box(0, 58, 12, 16, "#4b4f5c", 4),
);

/** A tie as somebody wears it; on its own it hangs from nothing. */
export const tie = (color = "#5087ff"): Picture =>
	picture(
		{ name: `tie ${color}`, held: hung() },
		56,
		140,
		() =>
			shape("M16 2H40L36 26H20z", dark(color, 0.2)) +
			shape("M20 26H36L52 108L28 138L4 108z", color) +
			line("M14 62L42 48M10 84L46 66", light(color, 0.5), 5),
	);

/** What a strong man lifts. */
export const dumbbell = (): Picture =>
	picture(
		{ name: "dumbbell", held: grip() },
		104,
		64,
		() => box(24, 26, 56, 12, "#8d97a6", 5) + [0, 80].map((x) => box(x, 6, 24, 52, "#4b4f5c", 7)).join(""),
	);

export const barbell = (): Picture =>
	picture(
		"barbell",
		130,
		76,
		() =>
			line("M4 38H126", "#aab4c2", 8) +
			box(14, 6, 14, 64, "#3f5d8c", 6) +
			box(30, 16, 12, 44, "#5b84c4", 5) +
			box(102, 6, 14, 64, "#3f5d8c", 6) +
			box(88, 16, 12, 44, "#5b84c4", 5),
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

/** A bamboo rod as an angler holds it, its handle at the lower left; the line hangs into the water with a float. */
export const fishingRod = (): Picture =>
	picture(
		{ name: "fishingRod", held: grip(-0.41, 0.4) },
		116,
		240,
		() =>
			line("M8 232Q36 70 100 8", "#a8743c", 9) +
			line("M8 232L15 190", "#6d4a2c", 13) +
			line("M100 8V112", "#ffffff", 3) +
			oval(100, 132, 16, 5, "#c4ebf7") +
			disc(100, 120, 10, "#ffffff") +
			shape("M90 120a10 10 0 0 1 20 0z", "#f0464d"),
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

/** What is bitter, and works. */
export const medicine = (color = "#e5343c"): Picture =>
	picture(
		`medicine ${color}`,
		70,
		100,
		() =>
			box(21, 0, 28, 18, "#ffffff", 5) +
			box(25, 14, 20, 14, "#ffd0c9") +
			box(8, 24, 54, 74, color, 15) +
			box(14, 32, 7, 58, light(color, 0.45), 4) +
			box(20, 46, 36, 36, "#fff6ea", 6) +
			line("M38 53V75M27 64H49", color, 8),
	);

/** A garden hose, rolled up, with its nozzle. */
export const gardenHose = tool(
	"garden hose",
	() =>
		line("M58 92Q10 92 14 56T62 22T96 60T58 78T34 56T62 44", "#3f9f5a", 13) +
		line("M58 92Q84 96 92 84", "#3f9f5a", 13) +
		shape("M84 74L104 66L108 82L94 92z", "#f2b940"),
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

/** It hangs from its cord, with the mallet beside it. */
export const gong = (): Picture =>
	picture(
		"gong",
		100,
		100,
		() =>
			line("M24 26Q44 2 66 24", "#a5342c", 5) +
			disc(45, 56, 38, "#b07a24") +
			disc(43, 54, 35, "#f0b93c") +
			disc(43, 54, 23, "#dda02c") +
			disc(42, 53, 11, "#ffd976") +
			line("M96 30L80 72", "#8a5a35", 7) +
			disc(78, 78, 12, "#e5343c"),
	);

/** It glows behind its bars. */
export const fanHeater = (): Picture =>
	picture(
		"fan heater",
		130,
		120,
		() =>
			box(6, 6, 118, 100, "#f7f4ee", 16) +
			box(18, 18, 94, 62, "#59606b", 8) +
			line("M26 32H104M26 48H104M26 64H104", "#ff7a3d", 8) +
			disc(36, 94, 7, "#e2574c") +
			box(20, 104, 22, 14, "#c6ccd4", 4) +
			box(88, 104, 22, 14, "#c6ccd4", 4),
	);

/** The end of a cord that lies about. */
export const cordPlug = (color = "#3a3640"): Picture =>
	picture(
		`plug on its cord ${color}`,
		70,
		110,
		() =>
			line("M35 0Q20 24 36 46", "#59606b", 8) +
			box(12, 44, 46, 40, color, 9) +
			box(20, 82, 8, 22, "#c6ccd4", 2) +
			box(42, 82, 8, 22, "#c6ccd4", 2),
	);

export const socket = (): Picture =>
	picture(
		"socket",
		64,
		64,
		() =>
			box(0, 0, 64, 64, "#ffffff", 11) + box(18, 18, 8, 26, "#59606b", 2) + box(38, 18, 8, 26, "#59606b", 2),
	);

export const smallTable = (): Picture =>
	picture(
		"wooden table",
		130,
		100,
		() => shape("M14 22H32L26 98H12zM98 22H116L118 98H104z", "#a5683c") + box(2, 8, 126, 20, "#d99a5b", 6),
	);

/** It hangs from its chain. */
export const pocketWatch = (): Picture =>
	picture(
		"pocket watch",
		110,
		130,
		() =>
			line("M55 26Q58 4 84 6T104 28", "#c98a1e", 5) +
			box(47, 18, 16, 18, "#d99a1f", 4) +
			disc(55, 80, 46, "#f5b730") +
			disc(55, 80, 35, "#fffaf0") +
			times(4, (i) =>
				disc(55 + 28 * Math.sin((i * Math.PI) / 2), 80 - 28 * Math.cos((i * Math.PI) / 2), 3.5, "#8a5a35"),
			) +
			line("M55 58V80L70 90", "#3a3340", 6),
	);

/** Wound up: its handle stands out, and the end of its lash. */
export const coiledWhip = tool(
	"coiled whip",
	() =>
		line("M30 66Q10 34 40 20Q80 8 86 44Q88 78 54 78Q26 76 30 48Q36 28 60 32Q76 40 66 58", "#6b4526", 7) +
		line("M66 58Q60 68 72 74l14 12", "#6b4526", 4) +
		line("M30 66L12 94", "#8a3a2c", 15) +
		line("M20 72l9 6M14 82l9 6", "#e0a04a", 4),
);

/** In two loops, bound in the middle. */
export const bundleOfRope = (): Picture =>
	picture("bundle of rope", 130, 100, () => {
		const strand = (inwards: number, color: string, width: number) =>
			line(
				`M65 50Q${14 + inwards} ${-8 + inwards} ${10 + inwards} 50T65 50Q${116 - inwards} ${-8 + inwards} ${120 - inwards} 50T65 50`,
				color,
				width,
			);
		return [
			line("M70 56Q92 92 122 88", "#8a6232", 12) + line("M70 56Q92 92 122 88", "#e3bb72", 8),
			[0, 13].map((inwards) => strand(inwards, "#8a6232", 13) + strand(inwards, "#e3bb72", 8)).join(""),
			box(53, 24, 24, 52, "#8a6232", 7),
			times(4, (i) => line(`M57 ${33 + i * 11}L73 ${29 + i * 11}`, "#f0cf92", 8)),
		].join("");
	});
