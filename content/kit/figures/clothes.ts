import { acrossFrom, fading, fadingFrom, glow, lit, showsLight } from "../gradients";
import { at, box, cutTo, dark, dim, disc, faint, light, line, type Markup, mix, shape } from "../shapes";
import { SHOULDER } from "./arm";
import { drawLapAside, type Knees, turnedTo } from "./aside";
import { bodySkin, FAR_SIDE, RIM, skinInShade, skinOf } from "./colors";
import { farSide, foldsOf, halfAt, hanging, nearSide, piece, type Side, sewn, sideOf } from "./cut";
import { drawFoot } from "./foot";
import { drawLap, drawSeat, type Lap, type Seat } from "./lap";
import { drawFront, drawPelt, drawRuff, underMuzzle } from "./pelt";
import type { Physique } from "./physique";
import { drawTail, type Tail } from "./tails";

/** Everything that a piece of clothing may be painted with. */
export interface Cloth {
	readonly top: string;
	readonly bottom: string;
	readonly trim: string;
	readonly shoes: string;
	readonly heels?: boolean;
	readonly skin: string;
	readonly socks?: string;
	readonly flipFlops?: string;
	readonly stockings?: string;
	readonly gloves?: string;
	/** Who is in it. */
	readonly form: Physique;
	readonly pattern?: Pattern;
	/** The colour of the pattern, if it isn't that of the trim. */
	readonly ink?: string;
	/** Shirts and dresses have collars, pockets and seams of three kinds. */
	readonly style?: number;
	/** Nobody wears it: it hangs somewhere. */
	readonly isEmpty?: boolean;
	/** He lies: a skirt falls onto his legs. */
	readonly isLying?: boolean;
	/** An animal's. */
	readonly paws?: boolean;
	readonly tail?: Tail;
}

export type Pattern = "stripes" | "dots" | "flowers" | "checks";

export interface Clothing {
	/** The body, counted from the hip, y downwards: shoulders at -134, ground at 88. */
	readonly body: (cloth: Cloth) => Markup;
	/** The same from behind, as far as hair doesn't hide it; without it, both sides are alike. */
	readonly back?: (cloth: Cloth) => Markup;
	readonly sleeve: "long" | "short" | "none" | "wide";
	/** How high the cuff of a long sleeve is, if not as high as on others. */
	readonly cuff?: number;
	readonly legs: "trousers" | "bare" | "short";
	/** What lies on the thighs of somebody who sits; without it, what covers his legs. */
	readonly lap?: Lap;
}

/** Where the neck begins, and the hem of a shirt. */
const [NECK, HEM] = [-143, -13];

const sewnOf = (side: Side, color: string, folds = 0): Markup =>
	lit(color, (fill) => shape(sewn(side, folds), fill));

/** A body in cloth that fits, from the neck to a hem; a round belly catches the light. */
const fitted = (color: string, form: Physique, to = HEM, ease = 2): Markup =>
	sewnOf(piece(sideOf(form), NECK, to, ease), color) + (form.belly > 62 ? paunch(color, form, to) : "");

const paunch = (color: string, { belly }: Physique, to: number) =>
	glow(-belly * 0.24, -52, belly * 0.62, 34, light(color, 0.2), 0.7) +
	line(`M${-belly * 0.66} ${to - 9}Q0 ${to + 7} ${belly * 0.66} ${to - 9}`, dark(color, 0.12), 5);

/** The neck, on which the shadow of the head lies. */
const neck = ({ skin, isEmpty }: Cloth) =>
	isEmpty ? "" : shape("M-17 -160H17V-148L23 -134H-23L-17 -148Z", bodySkin(skin));
/** What is seen in a neckline. */
const inside = ({ skin, top, isEmpty }: Cloth) => (isEmpty ? dark(top, 0.35) : bodySkin(skin));

/** The shadow of the head, as round as the chin: on the neck, on a collar and on the chest, a little away from the light. */
const underChin = (color: string) =>
	fadingFrom(
		-156,
		-106,
		[
			[0, color, 0.42],
			[0.3, color, 0.25],
			[1, color, 0.03],
		],
		(fill) => shape("M-17 -160H17L19 -147L36 -135Q32 -108 7 -107Q-20 -108 -28 -137L-18 -147Z", fill),
	);
const UNDER_CHIN = underChin("#8a3230");
/** No blood flows in grey or blue skin: red would make the neck somebody else's. */
const UNDER_COLD_CHIN = underChin("#434766");
const COLD: ReadonlySet<string> = new Set([skinOf("grey")[0], skinOf("blue")[0]]);

/** One dot or one flower. */
export const sprinkled = (
	pattern: "dots" | "flowers",
	x: number,
	y: number,
	ink: string,
	petals: string,
): Markup =>
	pattern === "dots"
		? disc(x, y, 4.5, ink)
		: [0, 72, 144, 216, 288]
				.map((turn) =>
					disc(
						x + 4.5 * Math.cos((turn * Math.PI) / 180),
						y + 4.5 * Math.sin((turn * Math.PI) / 180),
						3.6,
						petals,
					),
				)
				.join("") + disc(x, y, 3, "#ffe27a");

/** Whether a sleeve would cover half of a flower there. */
const isBelowSleeve = ({ shoulders }: Physique, x: number, y: number) =>
	Math.hypot(Math.abs(x) - shoulders, y + SHOULDER.y) < 22;

/** A pattern down to a hem, as wide as the cloth is there. */
function print({ pattern, trim, ink = trim, form }: Cloth, side: Side, to: number): Markup {
	if (!pattern) return "";
	const rows = Math.floor((to + 132) / 24);
	let all = "";
	for (let row = 0; row < rows; row++) {
		const y = -118 + row * 24;
		const half = halfAt(side, y);
		if (pattern === "stripes" || pattern === "checks")
			all += line(`M${-half + 4} ${y}Q0 ${y + 10} ${half - 4} ${y}`, ink, 7);
		else {
			for (let x = -half + 14 + (row % 2) * 14; x < half - 8; x += 29)
				if (!isBelowSleeve(form, x, y + 3)) all += sprinkled(pattern, x, y + 3, ink, trim);
		}
	}
	if (pattern === "checks")
		for (const x of [-0.52, 0, 0.52]) {
			const [above, below] = [halfAt(side, -120), halfAt(side, to)];
			all += line(`M${x * above} -126L${x * below} ${to + 4}`, ink, 5);
		}
	return all;
}

/** Cloth that is drawn in at the arms, and lies in folds above the hem: they are darker than it in the shade, too. */
function folds(form: Physique, to: number): Markup {
	/** Each begins within the edge of the cloth. */
	const from = (y: number, side: number) => `M${(side * (halfAt(sideOf(form), y) - 1)).toFixed(1)} ${y}`;
	return faint(
		0.16,
		line(
			`${from(-98, -1)}q10 10 22 12${from(-98, 1)}q-10 10 -22 12${from(to - 33, -1)}q14 12 30 13${from(to - 40, 1)}q-14 13 -32 15${from(to - 18, 1)}q-9 7 -20 8`,
			"#4a2412",
			3.5,
		),
	);
}

/** What trousers or shorts cover above the legs. */
const seat = (color: string, form: Physique): Markup =>
	fadingFrom(
		-14,
		4,
		[
			[0, dark(dim(color), 0.2)],
			[1, dark(color, 0.1)],
		],
		(fill) => {
			const half = form.hips;
			// It stays below the shirt.
			const above = Math.min(half, form.belly) - 2;
			return shape(
				`M${-above} -34H${above}L${half} -6V4Q${half * 0.5} 9 0 8Q${-half * 0.5} 9 ${-half} 4V-6Z`,
				fill,
			);
		},
	);

/** A shirt over trousers. */
const plain = (c: Cloth, to = HEM) =>
	neck(c) +
	(c.isEmpty ? "" : seat(c.bottom, c.form)) +
	fitted(c.top, c.form, to) +
	folds(c.form, to) +
	print(c, sideOf(c.form), to);

/** It has the colour of the arms: skin doesn't pale where the light falls, as cloth does. */
const flesh = (skin: string, form: Physique): Markup =>
	fading(
		[
			[0.6, bodySkin(skin)],
			[1, mix(bodySkin(skin), skinInShade(skin), 0.5)],
		],
		(fill) => shape(sewn(piece(sideOf(form), NECK, 8, 0)), fill),
	) +
	(form.belly > 62
		? line(`M${-form.belly * 0.66} -1Q0 15 ${form.belly * 0.66} -1`, skinInShade(skin), 5)
		: "");

/** A bare body. */
const naked = (c: Cloth) =>
	c.isEmpty
		? ""
		: neck(c) +
			flesh(c.skin, c.form) +
			line("M-33 -130q10 5 22 2M33 -130q-10 5 -22 2", dark(c.skin, 0.12), 3);

/** A round neckline so deep below the chin. */
const scoop = (c: Cloth, edge: string, deep = 17, width = 7) =>
	shape(`M-23 -142Q0 ${-142 + 2 * deep} 23 -142L17 -152H-17Z`, inside(c)) +
	line(`M-24 -142Q0 ${-141 + 2 * deep} 24 -142`, edge, width);

/** A collar that is turned down, open at the neck. */
const flaps = (c: Cloth, color: string) =>
	shape("M-20 -146H20L0 -114Z", inside(c)) +
	shape("M-20 -150L-28 -138L-17 -117L2 -119L-17 -141Z M20 -150L28 -138L17 -117L-2 -119L17 -141Z", color);

/** Two round leaves that lie below the neck. */
const roundCollar = (c: Cloth) =>
	scoop(c, dark(c.top, 0.12), 15, 3) +
	shape(
		"M-23 -143Q-32 -132 -27 -119Q-10 -112 -1 -122Q-16 -128 -23 -143Z M23 -143Q32 -132 27 -119Q10 -112 1 -122Q16 -128 23 -143Z",
		light(c.top, 0.62),
	);

/** A bar along the hem, as knitted things have it. */
const knitted = ({ top, form }: Cloth) => {
	const half = halfAt(sideOf(form), HEM);
	return line(`M${-half + 2} ${HEM - 4}Q0 ${HEM + 9} ${half - 2} ${HEM - 4}`, dark(top, 0.16), 9);
};

const SHIRTS: readonly ((cloth: Cloth) => Markup)[] = [
	(c) => flaps(c, light(c.top, 0.16)) + line("M0 -116V-88", dark(c.top, 0.16), 3),
	// A pullover over a shirt.
	(c) =>
		shape("M-22 -146H22L0 -100Z", dark(c.top, 0.2)) +
		flaps(c, "#f6f1ea") +
		line("M-24 -141L0 -98L24 -141", dark(c.top, 0.16), 6) +
		knitted(c),
	// With a hood and a pocket for both hands.
	(c) =>
		scoop(c, light(c.top, 0.16), 15, 13) +
		line("M-12 -118V-92M12 -118V-96", light(c.top, 0.6), 3.5) +
		line("M-20 -58H20L30 -28H-30Z", dark(c.top, 0.14), 3.5) +
		knitted(c),
];

const TSHIRTS: readonly ((cloth: Cloth) => Markup)[] = [
	() => "",
	({ top }) => line("M16 -102H38V-84L27 -78L16 -84Z", dark(top, 0.16), 3),
	({ top, form }) => {
		const half = halfAt(sideOf(form), -80);
		return line(`M${-half + 5} -82Q0 -70 ${half - 5} -82`, light(top, 0.5), 15);
	},
];

const DRESSES: readonly ((cloth: Cloth) => Markup)[] = [
	(c) => scoop(c, dark(c.top, 0.14), 19, 6),
	roundCollar,
	(c) =>
		scoop(c, dark(c.top, 0.14), 16, 6) +
		buttons(light(c.top, 0.6), -104, -76, 14) +
		belt(dark(c.top, 0.24), waistOf(c.form), WAIST),
];

/** A belt around the body at a height: its round ends stand out no farther than it does. */
const belt = (color: string, half: number, y: number, buckle = "") =>
	line(`M${4 - half} ${y}Q0 ${y + 14} ${half - 4} ${y}`, color, 10) + buckle;
const buttons = (color: string, from: number, to: number, gap = 28) => {
	let all = "";
	for (let y = from; y <= to; y += gap) all += disc(0, y, 4.5, color);
	return all;
};

/** Loops of cord with a knot in the middle, which close a jacket. */
const loops = (color: string) =>
	[-112, -84, -56, -28].map((y) => line(`M-15 ${y}H15`, color, 5) + disc(0, y, 5, color)).join("");

/** A bow that ties something behind the back. */
const bow = (color: string, y: number) =>
	shape(`M0 ${y}L-25 ${y - 12}V${y + 13}ZM0 ${y}L25 ${y - 12}V${y + 13}Z`, color) +
	line(`M-3 ${y + 4}L-12 ${y + 34}M3 ${y + 4}L12 ${y + 34}`, color, 7) +
	disc(0, y, 6.5, dark(color, 0.15));

/** Pigs, frogs and robots have no fur. */
const isSoft = ({ tail }: Cloth) => tail !== "none" && tail !== "curl";

/** The narrowest place of a body, where skirts and belts sit. */
const WAIST = -62;
const waistOf = ({ waist }: Physique, ease = 3) => waist + ease;

/** Cloth that swings below a height: deep folds run down to its hem. */
function swinging(color: string, side: Side, count = 5): Markup {
	const [top] = side;
	const end = side[side.length - 1];
	const inner = foldsOf(end, count).slice(1, -1);
	const deep = inner
		.map(([x, y]) => {
			const [from, up] = [(x / end[0]) * top[0] * 0.8, top[1] + (y - top[1]) * 0.3];
			return `M${x - 7} ${y + 3}Q${(x * 0.7 + from * 0.3).toFixed(1)} ${((y + up) / 2).toFixed(1)} ${from.toFixed(1)} ${up.toFixed(1)}Q${(x * 0.8 + from * 0.2 + 4).toFixed(1)} ${((y + up) / 2).toFixed(1)} ${x + 5} ${y + 3}Z`;
		})
		.join("");
	return sewnOf(side, color, count) + shape(deep, dark(color, 0.13));
}

const skirt = ({ form, isLying }: Cloth, to: number, wider: number): Side =>
	hanging(sideOf(form), WAIST, to, Math.min(134, form.hips + (isLying ? 4 : wider)));

/** A long coat or gown over the whole body, drawn in at the waist. */
const coat = (c: Cloth, to: number, wider: number, count: number) => {
	const lower = skirt(c, to, wider);
	return (
		neck(c) +
		swinging(c.top, lower, count) +
		sewnOf(piece(sideOf(c.form), NECK, WAIST + 6, 3), c.top) +
		print(c, [...piece(sideOf(c.form), NECK, WAIST, 3), ...lower.slice(1)], to)
	);
};

/** The skirt of a gown, down to the ground. */
const train = (c: Cloth) => swinging(c.bottom, skirt(c, 74, 74), 7);

/** A bodice in the shape of a heart on bare shoulders, on two thin straps. */
const bodice = (c: Cloth) => {
	const { top, skin, form, isEmpty } = c;
	const side = sideOf(form);
	const [above, below] = [halfAt(side, -104) + 1, waistOf(form, 2)];
	return (
		neck(c) +
		(isEmpty ? "" : shape(sewn(piece(side, NECK, WAIST, 0)), bodySkin(skin))) +
		line(`M${-above * 0.6} -112L-29 -139M${above * 0.6} -112L29 -139`, dark(top, 0.06), 6) +
		lit(top, (fill) =>
			shape(
				`M${-above} -104Q${-above * 0.5} -131 0 -102Q${above * 0.5} -131 ${above} -104Q${below + 1} -84 ${below} -56Q0 -42 ${-below} -56Q${-below - 1} -84 ${-above} -104Z`,
				fill,
			),
		) +
		line(
			`M${-above * 0.4} -94Q${-above * 0.42} -78 ${-below * 0.4} -62M${above * 0.4} -94Q${above * 0.42} -78 ${below * 0.4} -62`,
			dark(top, 0.1),
			3.5,
		)
	);
};

/** A towel wound round the body: one end lies over the other, and is tucked in at the top. */
const wound = ({ top, form }: Cloth) => {
	const side = hanging(sideOf(form), -100, 18, form.hips + 20);
	const half = halfAt(side, -98) + 2;
	return (
		sewnOf(
			side.map(([x, y]) => [x + 3, y] as const),
			top,
		) +
		line(`M${-form.hips - 14} -2Q0 16 ${form.hips + 14} -2`, dark(top, 0.1), 9) +
		shape(
			`M${half * 0.34} -97Q${half * 0.5} -40 ${half * 0.26} 27L${half * 0.46} 26Q${half * 0.7} -40 ${half * 0.6} -99Z`,
			dark(top, 0.12),
		) +
		shape(
			`M${half * 0.2} -98Q${half * 0.46} -111 ${half * 0.72} -101Q${half * 0.64} -80 ${half * 0.45} -76Q${half * 0.26} -82 ${half * 0.2} -98Z`,
			light(top, 0.3),
		) +
		line(
			`M${half * 0.2} -88Q${-half * 0.26} -70 ${-half * 0.85} -72M${half * 0.26} -78Q${-half * 0.14} -52 ${-half * 0.75} -46`,
			dark(top, 0.1),
			3.5,
		)
	);
};

/** What is worn around the hips, from the waist to the legs. */
const hips = (color: string, { form }: Cloth, from = -30) => sewnOf(piece(sideOf(form), from, 11, 2), color);

const CLOTHES = {
	shirt: {
		body: (c) => plain(c) + SHIRTS[c.style ?? 0](c),
		back: plain,
		sleeve: "long",
		legs: "trousers",
	},
	tshirt: {
		body: (c) => plain(c) + scoop(c, dark(c.top, 0.14)) + TSHIRTS[c.style ?? 0](c),
		back: plain,
		sleeve: "short",
		legs: "trousers",
	},
	sporty: {
		body: (c) => plain(c) + scoop(c, c.trim, 15) + disc(26, -96, 10, c.trim),
		back: plain,
		sleeve: "short",
		legs: "short",
	},
	tunic: {
		body: (c) => coat(c, 14, 30, 5) + DRESSES[c.style ?? 0](c),
		back: (c) => coat(c, 14, 30, 5),
		sleeve: "long",
		legs: "bare",
		lap: ["top", 42],
	},
	// What men wear instead: it has a high collar, and is closed with loops of cord.
	jacket: {
		body: (c) =>
			plain(c, -1) +
			line("M0 -130V-4", dark(c.top, 0.2), 3.5) +
			shape("M-25 -147Q0 -124 25 -147L20 -157Q0 -139 -20 -157Z", dark(c.top, 0.16)) +
			loops(light(c.top, 0.42)),
		back: (c) => plain(c, -1),
		sleeve: "long",
		cuff: 12,
		legs: "trousers",
	},
	frock: {
		body: (c) => blouse(c) + (c.style ? roundCollar(c) : scoop(c, dark(c.top, 0.12), 19, 5)),
		back: (c) => blouse(c),
		sleeve: "short",
		legs: "bare",
		lap: ["bottom", 42],
	},
	gown: {
		body: (c) =>
			train(c) +
			line(`M${-c.form.waist - 12} -30Q0 16 ${c.form.waist + 30} -10`, light(c.trim, 0.2), 6) +
			bodice(c) +
			belt(c.trim, waistOf(c.form), WAIST, disc(0, -54, 9, c.trim)),
		back: (c) =>
			neck(c) +
			train(c) +
			sewnOf(piece(sideOf(c.form), NECK, WAIST, 1), c.top) +
			shape("M-34 -136Q0 -112 34 -136L17 -150H-17Z", c.skin) +
			belt(c.trim, waistOf(c.form), WAIST) +
			bow(c.trim, -52),
		sleeve: "none",
		legs: "bare",
		lap: ["bottom", 62],
	},
	robe: {
		body: (c) =>
			coat(c, 66, 40, 5) +
			shape("M-20 -146H20L4 -112Z", inside(c)) +
			line("M24 -142L-8 -84M-24 -142L16 -66", c.trim, 12) +
			belt(c.bottom, waistOf(c.form, 5), -60) +
			line("M10 -50V2M22 -52V-12", c.bottom, 8),
		back: (c) => coat(c, 66, 40, 5) + belt(c.bottom, waistOf(c.form, 5), -60),
		sleeve: "wide",
		legs: "trousers",
		lap: ["top", 62],
	},
	uniform: {
		body: (c) =>
			plain(c, -4) +
			line("M-22 -140Q0 -126 22 -140", dark(c.top, 0.3), 9) +
			buttons(c.trim, -110, -64, 23) +
			shape("M22 -108h22v12q-11 14 -22 0Z", c.trim) +
			belt(dark(c.top, 0.45), waistOf(c.form, 0), -48, box(-9, -48, 18, 14, c.trim, 3)),
		back: (c) => plain(c, -4) + belt(dark(c.top, 0.45), waistOf(c.form, 0), -48),
		sleeve: "long",
		legs: "trousers",
	},
	/** Closed up to the ring of a helmet. */
	spacesuit: {
		body: (c) =>
			plain(c, -4) +
			line("M-34 -138Q0 -120 34 -138", dark(c.skin, 0.1), 15) +
			line("M-32 -141Q0 -124 32 -141", light(c.skin, 0.4), 5) +
			box(-30, -108, 60, 40, light(c.skin, 0.5), 8) +
			box(-22, -100, 24, 12, "#3a4a63", 3) +
			disc(14, -94, 6, "#f0464d") +
			line("M-20 -78H20", dark(c.skin, 0.1), 5) +
			line("M30 -76Q52 -66 44 -44", dark(c.skin, 0.1), 7) +
			belt(dark(c.skin, 0.1), waistOf(c.form, 0), -44),
		back: (c) =>
			plain(c, -4) +
			line("M-34 -138Q0 -120 34 -138", dark(c.skin, 0.1), 15) +
			box(-40, -118, 80, 76, light(c.skin, 0.3), 12) +
			belt(dark(c.skin, 0.1), waistOf(c.form, 0), -36),
		sleeve: "long",
		legs: "trousers",
	},
	suit: {
		body: (c) =>
			plain(c, -2) +
			shape("M-23 -147H23L0 -62Z", "#f3ede6") +
			shape("M-16 -152H16L0 -124Z", inside(c)) +
			shape("M-6 -127H6L3 -117L9 -80L0 -68L-9 -80L-3 -117Z", c.trim) +
			shape(
				"M-19 -150L-25 -142L-15 -119L1 -126L-15 -147Z M19 -150L25 -142L15 -119L-1 -126L15 -147Z",
				"#ffffff",
			) +
			shape(
				"M-23 -147L-43 -120L-29 -113L-33 -105L0 -52L-4 -70Z M23 -147L43 -120L29 -113L33 -105L0 -52L4 -70Z",
				dark(c.top, 0.22),
			) +
			// The jacket opens below its button.
			shape("M0 -34L-13 12H13Z", dark(c.bottom, 0.3)) +
			disc(0, -42, 4.5, dark(c.top, 0.4)),
		// The seam opens at the hem.
		back: (c) =>
			plain(c, -2) + line("M0 -126V-34", dark(c.top, 0.1), 3) + line("M0 -34V4", dark(c.top, 0.3), 4),
		sleeve: "long",
		legs: "trousers",
	},
	overalls: {
		body: (c) =>
			plain(c) +
			scoop(c, dark(c.top, 0.14), 14) +
			hips(c.bottom, c, -40) +
			box(-34, -94, 68, 68, c.bottom, 8) +
			line("M-30 -90L-38 -134M30 -90L38 -134", c.bottom, 11) +
			disc(-30, -86, 5, c.trim) +
			disc(30, -86, 5, c.trim) +
			box(-18, -72, 36, 25, dark(c.bottom, 0.15), 6),
		back: (c) =>
			plain(c) +
			hips(c.bottom, c, -40) +
			line("M-38 -134L26 -36M38 -134L-26 -36", c.bottom, 11) +
			line("M-36 -16V-2H-14V-16M14 -16V-2H36V-16", dark(c.bottom, 0.15), 4),
		sleeve: "long",
		legs: "trousers",
	},
	apron: {
		body: (c) => {
			const [above, below] = [waistOf(c.form, 0), c.form.hips + 3];
			return (
				plain(c) +
				scoop(c, dark(c.top, 0.14), 13) +
				line("M-24 -104L-30 -137M24 -104L30 -137", c.trim, 8) +
				lit(c.trim, (fill) =>
					shape(
						`M-27 -108Q0 -102 27 -108L32 -66L${above} -62Q${c.form.belly + 2} -32 ${below} 12Q0 32 ${-below} 12Q${-c.form.belly - 2} -32 ${-above} -62L-32 -66Z`,
						fill,
					),
				) +
				line(`M${-above} -62Q0 -48 ${above} -62`, dark(c.trim, 0.14), 5) +
				box(-24, -38, 48, 28, dark(c.trim, 0.12), 8)
			);
		},
		back: (c) => plain(c) + belt(c.trim, waistOf(c.form, 0), WAIST) + bow(c.trim, -52),
		sleeve: "long",
		legs: "trousers",
		lap: ["trim", 38],
	},
	swimsuit: {
		body: (c) =>
			naked(c) +
			suitOf(c, -100) +
			line("M-30 -96L-33 -135M30 -96L33 -135", c.top, 9) +
			line(`M${-c.form.waist} -50Q0 -34 ${c.form.waist} -50`, c.trim, 8),
		back: (c) => naked(c) + suitOf(c, -72) + line("M-40 -76L30 -134M40 -76L-30 -134", c.top, 9),
		sleeve: "none",
		legs: "bare",
	},
	trunks: {
		body: (c) =>
			naked(c) +
			line("M-30 -98q10 8 20 0M10 -98q10 8 20 0M0 -52v5", dark(c.skin, 0.2), 4) +
			hips(c.bottom, c, -24),
		back: (c) =>
			naked(c) +
			line("M-34 -112q14 8 12 24M34 -112q-14 8 -12 24M0 -76V-42", dark(c.skin, 0.14), 4) +
			hips(c.bottom, c, -24),
		sleeve: "none",
		legs: "short",
	},
	fur: {
		body: (c) =>
			drawTail(c) +
			drawFront(c.top, c.trim, c.form, isSoft(c)) +
			(c.tail === "brush" ? drawRuff(c.trim, c.form) : ""),
		back: (c) => drawPelt(c.top, c.form) + drawTail(c, true),
		sleeve: "none",
		legs: "bare",
	},
	towel: {
		body: (c) => naked(c) + wound(c),
		sleeve: "none",
		legs: "bare",
		lap: ["top", 36],
	},
} as const satisfies Record<string, Clothing>;

/** A blouse, and a skirt that swings. */
function blouse(c: Cloth): Markup {
	const lower = skirt(c, 24, 48);
	return (
		neck(c) +
		swinging(c.bottom, lower) +
		sewnOf(piece(sideOf(c.form), NECK, WAIST, 2), c.top) +
		print(c, [...piece(sideOf(c.form), NECK, WAIST, 2), ...lower.slice(1)], 20) +
		belt(c.trim, waistOf(c.form), WAIST)
	);
}

/** What a swimsuit covers below its upper edge: all of the hips, since bare ones end above the legs as if cut off. */
const suitOf = (c: Cloth, from: number): Markup =>
	hips(c.top, c, from) + line("M0 -12V9", dark(c.top, 0.2), 4);

export type Clothes = keyof typeof CLOTHES;
export const clothesNames = Object.keys(CLOTHES) as Clothes[];
export const clothing = (kind: Clothes): Clothing => CLOTHES[kind];

/** The body in a box of 280 × 260 whose point (140, 160) is the hip. */
export const BODY_BOX = { width: 280, height: 260, x: 140, y: 160 };
const shadeOfHead = ({ paws, form, skin }: Cloth) =>
	paws ? underMuzzle(form) : COLD.has(skin) ? UNDER_COLD_CHIN : UNDER_CHIN;

/** How low what swings round the legs reaches, and how much wider than the hips it is there. */
const SWINGING: Partial<Record<Clothes, readonly [to: number, wider: number]>> = {
	tunic: [14, 30],
	frock: [24, 48],
	gown: [74, 74],
	robe: [66, 40],
	towel: [18, 20],
};

/** What covers the hips, or leaves them bare: no shirt ends above them. */
const LOW: readonly Clothes[] = ["apron", "overalls", "swimsuit", "trunks"];

/** The edge of all that somebody wears, from the shoulders down, or from below bare ones. */
function outlineOf(kind: Clothes, cloth: Cloth): Side {
	const hem = SWINGING[kind];
	const from = clothing(kind).sleeve === "none" ? -104 : -134;
	const to = hem ? WAIST : LOW.includes(kind) ? 8 : HEM;
	// Bare skin has nothing on it that would be wider.
	const body = piece(sideOf(cloth.form), from, to, kind === "trunks" ? 0 : 2);
	return hem ? [...body, ...skirt(cloth, ...hem).slice(1)] : body;
}

/** Skin stays warm in the shade, and what is almost black grows no bluer. */
const SHADES = { skin: "#8a2440", black: "#0a0612" } as const;

/**
 * A figure stands in the light of its scene, which falls from the upper left: all that is worn grows darker towards the far side,
 * and has a rim of light on the near one. Fur has its own.
 */
function inSceneLight(kind: Clothes, cloth: Cloth): Markup {
	if (kind === "fur") return "";
	const outline = outlineOf(kind, cloth);
	const wide = Math.max(...outline.map(([half]) => half));
	const isSkin = (kind === "swimsuit" || kind === "trunks") && !COLD.has(cloth.skin);
	const shade = isSkin ? SHADES.skin : showsLight(cloth.top) ? FAR_SIDE.color : SHADES.black;
	return (
		acrossFrom(
			0.1 * wide,
			wide,
			[
				[0, shade, 0],
				[1, shade, 2 * FAR_SIDE.strength],
			],
			(fill) => shape(farSide(outline, kind in SWINGING ? 11 : 5), fill),
		) + faint(0.2, line(nearSide(outline), RIM, 5))
	);
}

export const drawBody = (kind: Clothes, cloth: Cloth): Markup =>
	CLOTHES[kind].body(cloth) + inSceneLight(kind, cloth) + (cloth.isEmpty ? "" : shadeOfHead(cloth));
export function drawBack(kind: Clothes, cloth: Cloth): Markup {
	const { body, back = body }: Clothing = CLOTHES[kind];
	return back(cloth) + inSceneLight(kind, cloth) + shadeOfHead(cloth);
}

/** The same of somebody who sits or kneels: what hangs down lies on the thighs. */
export function drawSeated(kind: Clothes, cloth: Cloth, seat: Seat, isBack = false, knees?: Knees): Markup {
	const { body, back = body, legs, lap = legs }: Clothing = CLOTHES[kind];
	// A skirt begins anew where it lies on them.
	const to = typeof lap === "object" ? 114 : 141;
	const whole = (isBack ? back : body)(cloth) + inSceneLight(kind, cloth);
	const worn = cutTo(-140, -160, 280, to, at(140, 160, whole));
	const lies = knees
		? turnedTo(knees, drawLapAside(cloth, lap, seat, drawFoot(cloth)))
		: (isBack ? drawSeat : drawLap)(cloth, lap, seat);
	return worn + lies + shadeOfHead(cloth);
}
