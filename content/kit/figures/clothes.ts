import { fading, fadingFrom, glowOn, lit } from "../gradients";
import {
	at,
	box,
	cutTo,
	dark,
	dim,
	disc,
	light,
	line,
	type Markup,
	mix,
	oval,
	shaded,
	shape,
} from "../shapes";
import { drawLap, type Lap, type Seat } from "./lap";

/** Everything that a piece of clothing may be painted with. */
export interface Cloth {
	readonly top: string;
	readonly bottom: string;
	readonly trim: string;
	readonly shoes: string;
	readonly skin: string;
	/** Half of the body's width against a plain one. */
	readonly girth: number;
	readonly pattern?: Pattern;
}

export type Pattern = "stripes" | "dots" | "flowers" | "checks";

interface Clothing {
	/** The body, counted from the hip, y downwards: shoulders at -146, ground at 88. */
	readonly body: (cloth: Cloth) => Markup;
	/** The same from behind, as far as hair doesn't hide it; without it, both sides are alike. */
	readonly back?: (cloth: Cloth) => Markup;
	readonly sleeve: "long" | "short" | "none" | "wide";
	readonly legs: "trousers" | "bare" | "short";
	/** What lies on the thighs of somebody who sits; without it, what covers his legs. */
	readonly lap?: Lap;
}

/** A body between the shoulders and a lower edge that hangs a little: half widths above and below. */
function trunk(color: string, above: number, below: number, to: number, from = -146): Markup {
	return lit(color, (fill) =>
		shape(
			`M${-above + 20} ${from}Q0 ${from - 6} ${above - 20} ${from}Q${above} ${from + 2} ${above} ${from + 20}Q${(above + below) / 2 - 5} ${(from + to) / 2 + 8} ${below} ${to - 4}Q${below} ${to + 4} ${below - 8} ${to + 5}Q0 ${to + 16} ${8 - below} ${to + 5}Q${-below} ${to + 4} ${-below} ${to - 4}Q${5 - (above + below) / 2} ${(from + to) / 2 + 8} ${-above} ${from + 20}Q${-above} ${from + 2} ${-above + 20} ${from}`,
			fill,
		),
	);
}

/** The shadow of the head on what is worn below it. */
const UNDER_CHIN = glowOn(0, -162, 54, "#4a2412", 0.3, (fill) => box(-54, -146, 108, 38, fill));

/** A pattern between two half widths. */
function print({ pattern, trim, girth }: Cloth, above: number, below: number, to: number): Markup {
	if (!pattern) return "";
	const rows = Math.floor((to + 136) / 24);
	let all = "";
	for (let row = 0; row < rows; row++) {
		const y = -124 + row * 24;
		const half = (above + ((below - above) * (y + 146)) / (to + 146)) * girth;
		if (pattern === "stripes" || pattern === "checks")
			all += line(`M${-half + 4} ${y}Q0 ${y + 9} ${half - 4} ${y}`, trim, 7);
		else {
			for (let x = -half + 14 + (row % 2) * 14; x < half - 8; x += 29) {
				all +=
					pattern === "dots"
						? disc(x, y + 3, 4.5, trim)
						: [0, 72, 144, 216, 288]
								.map((turn) =>
									disc(
										x + 4.5 * Math.cos((turn * Math.PI) / 180),
										y + 3 + 4.5 * Math.sin((turn * Math.PI) / 180),
										3.6,
										trim,
									),
								)
								.join("") + disc(x, y + 3, 3, "#ffe27a");
			}
		}
	}
	if (pattern === "checks")
		for (const x of [-34, 0, 34]) all += line(`M${x * girth} -136V${to + 2}`, trim, 5);
	return all;
}

const plain = (cloth: Cloth, color = cloth.top, below = 62, to = 2) =>
	trunk(color, 66 * cloth.girth, below * cloth.girth, to) +
	(color === cloth.skin ? "" : folds(color, cloth.girth, to)) +
	print(cloth, 66, below, to);

/** Cloth that is drawn in at the arms, and lies in folds above the hem. */
const folds = (color: string, girth: number, to: number) =>
	line(
		`M${-60 * girth} -104q10 10 22 12M${60 * girth} -104q-10 10 -22 12M${-58 * girth} ${to - 34}q14 12 30 13M${58 * girth} ${to - 46}q-14 15 -34 17M${58 * girth} ${to - 22}q-9 7 -20 8`,
		dark(color, 0.13),
		3.5,
	);

const collar = (color: string) => line("M-27 -143Q0 -122 27 -143", color, 8);
const belt = (color: string, half: number, y: number, buckle = "") =>
	line(`M${-half} ${y}Q0 ${y + 14} ${half} ${y}`, color, 11) + buckle;
const buttons = (color: string, from: number, to: number, gap = 28) => {
	let all = "";
	for (let y = from; y <= to; y += gap) all += disc(0, y, 4.5, color);
	return all;
};

/** A bow that ties something behind the back. */
const bow = (color: string, y: number) =>
	shape(`M0 ${y}L-25 ${y - 12}V${y + 13}ZM0 ${y}L25 ${y - 12}V${y + 13}Z`, color) +
	line(`M-3 ${y + 4}L-12 ${y + 34}M3 ${y + 4}L12 ${y + 34}`, color, 7) +
	disc(0, y, 6.5, dark(color, 0.15));

/** A wide coat that hangs to the shins. */
const coat = (c: Cloth) => trunk(c.top, 64 * c.girth, 92 * c.girth, 66) + print(c, 62, 84, 60);

/** The skirt of a gown, down to the ground. */
const train = ({ bottom, girth }: Cloth) =>
	trunk(bottom, 48 * girth, 122 * girth, 72, -72) +
	shape(
		`M${-106 * girth} 40Q0 78 ${106 * girth} 40L${122 * girth} 72Q0 98 ${-122 * girth} 72Z`,
		dark(bottom, 0.08),
	) +
	line(
		`M${-24 * girth} -46Q${-34 * girth} 8 ${-66 * girth} 56M${4 * girth} -44Q${-2 * girth} 10 ${-12 * girth} 66M${28 * girth} -46Q${40 * girth} 6 ${60 * girth} 58`,
		dark(bottom, 0.09),
		4,
	);

/** A bodice in the shape of a heart on bare shoulders, on two thin straps. */
const bodice = ({ top, skin, girth }: Cloth) =>
	trunk(skin, 58 * girth, 50 * girth, -62) +
	line(`M${-36 * girth} -118L-30 -146M${36 * girth} -118L30 -146`, dark(top, 0.06), 7) +
	lit(top, (fill) =>
		shape(
			`M${-59 * girth} -112Q${-32 * girth} -136 0 -106Q${32 * girth} -136 ${59 * girth} -112Q${50 * girth} -86 ${51 * girth} -58Q0 -44 ${-51 * girth} -58Q${-50 * girth} -86 ${-59 * girth} -112Z`,
			fill,
		),
	) +
	line(
		`M${-22 * girth} -98Q${-24 * girth} -80 ${-18 * girth} -62M${22 * girth} -98Q${24 * girth} -80 ${18 * girth} -62`,
		dark(top, 0.1),
		3.5,
	);

/** A towel wound round the body: one end lies over the other, and is tucked in at the top. */
const wound = ({ top, girth }: Cloth) =>
	lit(top, (fill) =>
		shape(
			`M${-64 * girth} -98Q${-20 * girth} -86 ${20 * girth} -96Q${44 * girth} -106 ${64 * girth} -102Q${56 * girth} -50 ${74 * girth} 16Q0 34 ${-74 * girth} 16Q${-56 * girth} -50 ${-64 * girth} -98Z`,
			fill,
		),
	) +
	line(`M${-71 * girth} -2Q0 16 ${71 * girth} -2`, dark(top, 0.1), 9) +
	shape(
		`M${22 * girth} -97Q${30 * girth} -40 ${16 * girth} 25L${28 * girth} 24Q${40 * girth} -40 ${36 * girth} -101Z`,
		dark(top, 0.12),
	) +
	shape(
		`M${14 * girth} -99Q${28 * girth} -112 ${42 * girth} -103Q${38 * girth} -82 ${27 * girth} -78Q${16 * girth} -84 ${14 * girth} -99Z`,
		light(top, 0.3),
	) +
	line(
		`M${16 * girth} -90Q${-16 * girth} -72 ${-50 * girth} -74M${18 * girth} -80Q${-8 * girth} -54 ${-44 * girth} -48`,
		dark(top, 0.1),
		3.5,
	);

const hips = (color: string, girth: number) =>
	shape(`M${-62 * girth} -26H${62 * girth}L${58 * girth} 16Q0 26 ${-58 * girth} 16Z`, color);

const CLOTHES = {
	shirt: {
		body: (c) => plain(c) + collar(dark(c.top, 0.14)),
		back: plain,
		sleeve: "long",
		legs: "trousers",
	},
	tshirt: {
		body: (c) => plain(c) + collar(dark(c.top, 0.14)),
		back: plain,
		sleeve: "short",
		legs: "trousers",
	},
	sporty: {
		body: (c) => plain(c) + collar(c.trim) + disc(26, -96, 10, c.trim),
		back: plain,
		sleeve: "short",
		legs: "short",
	},
	tunic: {
		body: (c) => {
			const [above, below] = [60 * c.girth, 96 * c.girth];
			const hem = above + (below - above) * 0.71;
			return (
				trunk(c.top, above, below, 12) +
				print(c, 60, 84, -40) +
				shape(`M${-hem} -34Q0 -6 ${hem} -34L${below} 12Q0 36 ${-below} 12Z`, dark(c.top, 0.16))
			);
		},
		sleeve: "long",
		legs: "bare",
		lap: ["top", 24, 85],
	},
	frock: {
		body: (c) =>
			trunk(c.bottom, 50 * c.girth, 104 * c.girth, 24, -74) +
			trunk(c.top, 60 * c.girth, 54 * c.girth, -62) +
			print(c, 48, 96, 20) +
			belt(c.trim, 52 * c.girth, -62),
		sleeve: "short",
		legs: "bare",
		lap: ["bottom", 25, 80],
	},
	gown: {
		body: (c) =>
			train(c) +
			line(`M${-60 * c.girth} -30Q0 16 ${70 * c.girth} -10`, light(c.trim, 0.2), 6) +
			bodice(c) +
			belt(c.trim, 50 * c.girth, -62, disc(0, -54, 9, c.trim)),
		back: (c) =>
			train(c) +
			trunk(c.top, 58 * c.girth, 52 * c.girth, -62) +
			shape("M-36 -149Q0 -128 36 -149Z", c.skin) +
			belt(c.trim, 50 * c.girth, -62) +
			bow(c.trim, -52),
		sleeve: "none",
		legs: "bare",
		lap: ["bottom", 46, 80],
	},
	robe: {
		body: (c) =>
			coat(c) +
			line(`M-28 -145L14 -66M28 -145L-4 -84`, c.trim, 13) +
			belt(c.bottom, 72 * c.girth, -56) +
			line("M10 -48V2M22 -50V-12", c.bottom, 8),
		back: (c) => coat(c) + belt(c.bottom, 72 * c.girth, -56),
		sleeve: "wide",
		legs: "trousers",
		lap: ["top", 36, 78],
	},
	uniform: {
		body: (c) =>
			plain(c) +
			collar(dark(c.top, 0.3)) +
			buttons(c.trim, -110, -40) +
			shape("M26 -108h22v12q-11 14 -22 0Z", c.trim) +
			belt(dark(c.top, 0.45), 61 * c.girth, -14, box(-9, -16, 18, 14, c.trim, 3)),
		back: (c) => plain(c) + belt(dark(c.top, 0.45), 61 * c.girth, -14),
		sleeve: "long",
		legs: "trousers",
	},
	suit: {
		body: (c) =>
			plain(c, c.top, 64, 8) +
			shape("M-26 -149H26L0 -66Z", "#fffdf8") +
			shape("M-7 -142H7L4 -130L9 -84L0 -72L-9 -84L-4 -130Z", c.trim) +
			shape(
				"M-28 -149L-44 -118L-30 -112L-34 -104L0 -58L-4 -74Z M28 -149L44 -118L30 -112L34 -104L0 -58L4 -74Z",
				dark(c.top, 0.22),
			) +
			buttons(dark(c.top, 0.4), -42, -20, 22),
		// The seam opens at the hem.
		back: (c) =>
			plain(c, c.top, 64, 8) +
			line("M0 -126V-26", dark(c.top, 0.1), 3) +
			line("M0 -26V14", dark(c.top, 0.3), 4),
		sleeve: "long",
		legs: "trousers",
	},
	overalls: {
		body: (c) =>
			plain(c) +
			hips(c.bottom, c.girth) +
			box(-36, -92, 72, 72, c.bottom, 8) +
			line("M-32 -88L-42 -142M32 -88L42 -142", c.bottom, 12) +
			disc(-32, -84, 5, c.trim) +
			disc(32, -84, 5, c.trim) +
			box(-18, -66, 36, 26, dark(c.bottom, 0.15), 6),
		back: (c) =>
			plain(c) +
			hips(c.bottom, c.girth) +
			line("M-42 -142L26 -24M42 -142L-26 -24", c.bottom, 12) +
			line("M-36 -4V10H-14V-4M14 -4V10H36V-4", dark(c.bottom, 0.15), 4),
		sleeve: "long",
		legs: "trousers",
	},
	apron: {
		body: (c) =>
			plain(c) +
			line("M-24 -104L-32 -146M24 -104L32 -146", c.trim, 9) +
			shape(
				`M-28 -108H28L34 -62H${56 * c.girth}L${54 * c.girth} 16Q0 34 ${-54 * c.girth} 16L${-56 * c.girth} -62H-34Z`,
				c.trim,
			) +
			box(-24, -42, 48, 30, dark(c.trim, 0.12), 8),
		back: (c) => plain(c) + belt(c.trim, 60 * c.girth, -56) + bow(c.trim, -48),
		sleeve: "long",
		legs: "trousers",
		lap: ["trim", 18, 56],
	},
	swimsuit: {
		body: (c) =>
			plain({ ...c, pattern: undefined }, c.skin, 56, 2) +
			shape(
				`M${-60 * c.girth} -100Q0 -78 ${60 * c.girth} -100L${57 * c.girth} -4Q0 34 ${-57 * c.girth} -4Z`,
				c.top,
			) +
			line("M-34 -94L-40 -144M34 -94L40 -144", c.top, 9) +
			line(`M${-58 * c.girth} -42Q0 -24 ${58 * c.girth} -42`, c.trim, 8),
		back: (c) =>
			plain({ ...c, pattern: undefined }, c.skin, 56, 2) +
			shape(
				`M${-60 * c.girth} -84Q0 -12 ${60 * c.girth} -84L${57 * c.girth} -4Q0 34 ${-57 * c.girth} -4Z`,
				c.top,
			) +
			line("M-46 -80L32 -144M46 -80L-32 -144", c.top, 9),
		sleeve: "none",
		legs: "bare",
	},
	trunks: {
		body: (c) =>
			plain({ ...c, pattern: undefined }, c.skin, 58, 0) +
			line("M-30 -98q10 8 20 0M10 -98q10 8 20 0M0 -52v5", dark(c.skin, 0.2), 4) +
			hips(c.bottom, c.girth),
		back: (c) =>
			plain({ ...c, pattern: undefined }, c.skin, 58, 0) +
			line("M-34 -112q14 8 12 24M34 -112q-14 8 -12 24M0 -76V-42", dark(c.skin, 0.14), 4) +
			hips(c.bottom, c.girth),
		sleeve: "none",
		legs: "short",
	},
	fur: {
		body: (c) => plain(c) + oval(0, -60, 40 * c.girth, 56, c.trim),
		back: plain,
		sleeve: "none",
		legs: "bare",
	},
	towel: {
		body: (c) => plain({ ...c, pattern: undefined }, c.skin, 58, 0) + wound(c),
		sleeve: "none",
		legs: "bare",
		lap: ["top", 22, 68],
	},
} as const satisfies Record<string, Clothing>;

export type Clothes = keyof typeof CLOTHES;
export const clothesNames = Object.keys(CLOTHES) as Clothes[];

/** The body in a box of 280 × 260 whose point (140, 160) is the hip. */
export const BODY_BOX = { width: 280, height: 260, x: 140, y: 160 };
export const drawBody = (kind: Clothes, cloth: Cloth): Markup => CLOTHES[kind].body(cloth) + UNDER_CHIN;
export function drawBack(kind: Clothes, cloth: Cloth): Markup {
	const { body, back = body }: Clothing = CLOTHES[kind];
	return back(cloth) + UNDER_CHIN;
}

/** The same of somebody who sits or kneels: what hangs down lies on the thighs. */
export function drawSeated(kind: Clothes, cloth: Cloth, seat: Seat, isBack = false): Markup {
	const { body, back = body, legs, lap = legs }: Clothing = CLOTHES[kind];
	const worn = cutTo(-140, -160, 280, 141, at(140, 160, (isBack ? back : body)(cloth)));
	return worn + (isBack ? "" : drawLap(cloth, lap, seat)) + UNDER_CHIN;
}

/** The leg on the left with its shoe, in a box of 64 × 112 with the hip at (32, 10) and the ground at 98. */
export const LEG_BOX = { width: 64, height: 112, x: 32, y: 10 };
export function drawLeg(kind: Clothes, cloth: Cloth, legs: Clothing["legs"] = CLOTHES[kind].legs): Markup {
	const leg = legs === "trousers" ? cloth.bottom : dark(cloth.skin, 0.04);
	return (
		underHem(leg, (fill) => shape(legs === "trousers" ? TROUSERS : BARE_LEG, fill)) +
		(legs === "trousers" ? line("M9 12q-5 5 -13 5M-17 64q8 5 15 4", dark(leg, 0.2), 3) : "") +
		(legs === "short" ? underHem(cloth.bottom, (fill) => box(-21, -8, 42, 42, fill, 6)) : "") +
		(cloth.shoes === cloth.skin ? bareFoot(cloth.skin) : shoe(cloth.shoes))
	);
}

const TROUSERS = "M-20 -8H21Q22 30 18 72Q0 77 -19 72Q-20 30 -20 -8";
const BARE_LEG = "M-17 -8H17Q19 20 14 40Q15 60 12 76H-13Q-18 56 -15 36Q-19 20 -17 -8";

/** What comes out from under clothes is in their shade at first. */
const underHem = (color: string, draw: (fill: string) => Markup) =>
	fading(
		[
			[0.1, dark(dim(color), 0.16)],
			[0.7, color],
		],
		draw,
	);

/** Five toes. */
const bareFoot = (skin: string) =>
	box(-27, 65, 52, 23, skin, 11.5) + line("M-16 79v7M-7 80v7M2 80v7M11 79v7", dark(skin, 0.3), 2.5);

const shoe = (color: string) =>
	lit(color, (fill) => shape("M-31 84Q-33 72 -18 68Q-10 62 4 62Q20 62 20 76V84Z", fill)) +
	line("M-17 71q4 1 6 4M-11 68q4 1 6 4", light(color, 0.4), 2) +
	box(-32, 81, 53, 7, dark(color, 0.35), 3.5);

/** Upper and lower half of an arm hang down from the middle of a box of 84 × 164. */
export const ARM_BOX = { width: 84, height: 164, x: 42, y: 82 };
export const ARM = { upper: 60, lower: 60 };

/** A limb that hangs down and grows thinner: half widths at its round ends. */
const limb = (fill: string, to: number, above: number, below: number) =>
	shape(
		`M${-above} 0A${above} ${above} 0 0 1 ${above} 0L${below} ${to}A${below} ${below} 0 0 1 ${-below} ${to}Z`,
		fill,
	);

/** Half widths of sleeves and bare arms at shoulder, elbow and wrist. */
const SLEEVE = [18.5, 15.5, 13.5] as const;
const BARE = [15, 13.5, 10.5] as const;

/** Bare arms are a little darker than the face. */
const bare = (skin: string) => mix(skin, shaded(skin), 0.2);

/** An arm leaves the shoulder in the colour of the body and turns into the shade. */
const fromShoulder = (color: string, shade: string, to: number, above: number, below: number) =>
	fadingFrom(
		-10,
		40,
		[
			[0, color],
			[1, shade],
		],
		(fill) => limb(fill, to, above, below),
	);

export function drawUpperArm(kind: Clothes, { top, skin }: Cloth): Markup {
	const { sleeve } = CLOTHES[kind];
	const cover = dark(top, 0.14);
	if (sleeve === "none") return fromShoulder(skin, bare(skin), ARM.upper, BARE[0], BARE[1]);
	if (sleeve === "short")
		return (
			limb(bare(skin), ARM.upper, BARE[0], BARE[1]) +
			fromShoulder(top, cover, 20, 19.5, 19) +
			line("M-17 29Q0 40 17 29", dark(top, 0.28), 4)
		);
	return fromShoulder(top, cover, ARM.upper, SLEEVE[0], SLEEVE[1]);
}

/** A closed hand whose thumb lies on this side: 1 is right. */
const hand = (skin: string, thumb: number) =>
	fadingFrom(
		ARM.lower - 8,
		ARM.lower + 18,
		[
			[0, skin],
			[1, dark(skin, 0.12)],
		],
		(fill) => box(-15, ARM.lower - 15, 30, 33, fill, 14),
	) +
	line(`M${-thumb * 7} ${ARM.lower + 7}v7M${-thumb * 0.5} ${ARM.lower + 8}v7`, dark(skin, 0.2), 2.5) +
	line(`M${thumb * 10} ${ARM.lower - 6}L${thumb * 14} ${ARM.lower + 6}`, dark(skin, 0.2), 13) +
	line(`M${thumb * 10} ${ARM.lower - 7}L${thumb * 14.5} ${ARM.lower + 5}`, skin, 10);

/** The fingers around what it holds, in a box of 40 × 26 whose middle is that of the hand. */
export const GRIP_BOX = { width: 40, height: 26, x: 20, y: 4 };
export const drawGrip = (skin: string): Markup =>
	[-10.5, 0, 10.5]
		.map((x) => {
			const long = x ? 16 : 18;
			return box(x - 6, -1, 12, long + 1.5, dark(skin, 0.22), 6) + box(x - 5, -1, 10, long, bare(skin), 5);
		})
		.join("");

/** Cloth or skin that lies in folds where the arm bends. */
const elbow = (color: string) => line("M-11 3Q-3 9 6 5", dark(color, 0.14), 3);

export function drawLowerArm(kind: Clothes, cloth: Cloth, thumb: number): Markup {
	const { sleeve } = CLOTHES[kind];
	const cover = dark(cloth.top, 0.14);
	const skin = bare(cloth.skin);
	const held = hand(skin, thumb);
	if (sleeve === "wide") {
		return (
			held +
			shape(`M-17 0A17 17 0 0 1 17 0L31 ${ARM.lower - 14}Q0 ${ARM.lower + 4} -31 ${ARM.lower - 14}Z`, cover) +
			line(`M-28 ${ARM.lower - 15}Q0 ${ARM.lower + 1} 28 ${ARM.lower - 15}`, cloth.trim, 6)
		);
	}
	if (sleeve === "long") {
		return (
			held +
			limb(cover, ARM.lower - 26, SLEEVE[1], SLEEVE[2]) +
			elbow(cover) +
			box(-16, ARM.lower - 23, 32, 11, dark(cloth.top, 0.28), 5)
		);
	}
	return limb(skin, ARM.lower - 12, BARE[1], BARE[2]) + elbow(skin) + held;
}
