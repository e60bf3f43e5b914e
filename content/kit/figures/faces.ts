import { fading } from "../gradients";
import { at, disc, faint, line, type Markup, oval, shape } from "../shapes";
import { SHADOW } from "./colors";
import { AHEAD } from "./gaze";

/**
 * Eyes, mouths and marks of all expressions, in the units of the plain heads.
 * Eyes count from the middle between them, on their lower edge; mouths from their own middle; marks from the eyes.
 */
interface Expression {
	readonly eyes: keyof typeof EYES;
	readonly mouth: keyof typeof MOUTHS;
	readonly mark?: keyof typeof MARKS;
}

export const INK = "#4b2a20";
const LIP = "#8d2c2f";
/** How far the middle of an eye stands from the middle of the face. */
export const EYE = 4.45;

export const both = (draw: (side: number) => Markup) => draw(-1) + draw(1);

/** Somebody's brows: how thick they are, how much the outer ends are raised, and how high they sit. */
export interface Brow {
	readonly color: string;
	readonly width: number;
	readonly slant: number;
	readonly up: number;
}

/** `inner` and `outer` are the heights of the brow's ends; the one on the right is raised by so much more. */
export function brows(
	{ color, width, slant, up }: Brow,
	inner: number,
	outer: number,
	raised = 0.35,
): Markup {
	const half = width / 2;
	return both((side) => {
		const lift = up + (side > 0 ? raised : 0);
		const [from, to] = [inner + slant - lift, outer - slant - lift].map(round);
		const bend = Math.min(from, to) - 0.9;
		// They are thick beside the nose, and end in a point.
		return shape(
			`M${side * 2.2} ${from}Q${side * 2.2} ${round(from - half)} ${side * 2.9} ${round(from - half)}Q${side * 4.9} ${round(bend - half * 0.9)} ${side * 7.2} ${round(to + 0.2)}Q${side * 4.9} ${round(bend + half * 1.1)} ${side * 2.9} ${round(from + half)}Q${side * 2.2} ${round(from + half)} ${side * 2.2} ${from}`,
			color,
		);
	});
}

const round = (value: number) => Math.round(value * 100) / 100;

export const ball = (x: number, y: number, size: number) =>
	disc(x, y, size, "#7d4533") +
	oval(x, y + size * 0.52, size * 0.6, size * 0.36, "#b06a45") +
	disc(x, y, size * 0.58, "#1d1013") +
	disc(x - size * 0.28, y - size * 0.34, size * 0.33, "#fff") +
	disc(x + size * 0.3, y + size * 0.34, size * 0.13, "#fff");

const open = (look = 0, up = 0) =>
	both(
		(side) =>
			shape(
				`M${side * EYE - 2.55} -.4A2.6 2.6 0 0 1 ${side * EYE + 2.55} -.4Q${side * EYE} .5 ${side * EYE - 2.55} -.4`,
				"#fff",
			) +
			ball(side * EYE + look, -1.35 - up, 1.45) +
			lid(side, -0.4, 2.6),
	);

/** The edge of an upper lid, with its lashes: it gives an eye its look. */
const lid = (side: number, y: number, r: number) =>
	line(`M${side * EYE - r} ${y}A${r} ${r} 0 0 1 ${side * EYE + r} ${y}`, INK, 0.62);

const lids = (bend: number, width = 0.85) =>
	both((side) =>
		line(`M${side * EYE - 2.2} -1Q${side * EYE} ${-1 + bend} ${side * EYE + 2.2} -1`, INK, width),
	);

/** Upper lids that hang so far down. */
const lowered = (y: number) =>
	both((side) => shape(`M${side * EYE - 2.65} ${y}A2.7 2.5 0 0 1 ${side * EYE + 2.65} ${y}Z`, SHADOW));

const EYES = {
	closed: (brow: Brow) => brows(brow, -4.2, -4) + lids(1.9),
	smiling: (brow: Brow) => brows(brow, -5, -4.6) + lids(-3.4, 1),
	sad: (brow: Brow, aside = 0, up = 0) => open(aside, up - 0.2) + brows(brow, -5.4, -3.6),
	angry: (brow: Brow, aside = 0, up = 0) => open(aside, up - 0.2) + brows(brow, -2.5, -5),
	round: (brow: Brow, aside = 0, up = 0) =>
		brows(brow, -6.2, -5.7, 0.8) +
		// One eye is wider open than the other.
		both(
			(side) =>
				oval(side * EYE, -1.5, side < 0 ? 2.95 : 2.7, side < 0 ? 3.35 : 2.95, "#fff") +
				ball(side * EYE + aside * 1.2, -1.5 - up * 1.7, 1.45) +
				line(
					side < 0
						? `M${-EYE - 2.75} -2.7A2.95 3.35 0 0 1 ${-EYE + 2.75} -2.7`
						: `M${EYE - 2.5} -2.6A2.7 2.95 0 0 1 ${EYE + 2.5} -2.6`,
					INK,
					0.62,
				),
		),
	tight: (brow: Brow) =>
		brows(brow, -4.8, -3.6) +
		both((side) => line(`M${side * 6.4} -2.8L${side * 3} -1.2L${side * 6.4} .2`, INK, 0.9)),
	weeping: (brow: Brow) => brows(brow, -5.2, -3.4) + lids(1.5, 1),
	weak: (brow: Brow, aside = 0, up = 0) =>
		open(aside, up / 2 - 0.4) +
		lowered(-1.5) +
		both((side) => line(`M${side * EYE - 2.5} -1.5H${side * EYE + 2.5}`, INK, 0.7)) +
		brows(brow, -4.9, -3.7),
	hearts: (brow: Brow) =>
		brows(brow, -5.6, -5.2) +
		both((side) =>
			at(side * EYE, -1.5, shape("M0 2.9C-5.2 -.4 -2.6 -3.9 0 -1.5C2.6 -3.9 5.2 -.4 0 2.9", "#f92f60")),
		),
	crossed: (brow: Brow) =>
		brows(brow, -4.8, -4.2) +
		both((side) => line(`M${side * EYE - 1.6} -2.9l3.2 3.2m0 -3.2l-3.2 3.2`, INK, 0.9)),
	aside: (brow: Brow, aside = 0, up = 0) =>
		open(aside < 0 ? -1.1 : 1.1, Math.min(0, up)) +
		lowered(-2) +
		both((side) => line(`M${side * EYE - 2.5} -2H${side * EYE + 2.5}`, INK, 0.8)) +
		brows(brow, -3.5, -4.2, 1.6),
	up: (brow: Brow, aside = 0) => open(aside < 0 ? -0.7 : 0.7, 0.5) + brows(brow, -4.6, -4.9, 1.3),
	wink: (brow: Brow) =>
		shape(`M${-EYE - 2.55} -.4A2.6 2.6 0 0 1 ${-EYE + 2.55} -.4Z`, "#fff") +
		ball(-EYE, -1.35, 1.3) +
		line(`M${EYE - 2.2} -1Q${EYE} -3.6 ${EYE + 2.2} -1`, INK, 1) +
		brows(brow, -5.2, -5, -1),
};

/** An open mouth: the deeper, the darker, and the tongue shines. */
const hollow = (d: string, tongue: Markup) =>
	fading(
		[
			[0, "#3d0a1e"],
			[1, "#8e1c36"],
		],
		(fill) => shape(d, fill),
	) + tongue;

/** The shade below a lower lip. */
const below = (y: number) => faint(0.2, line(`M-1.1 ${y}Q0 ${y + 0.45} 1.1 ${y}`, LIP, 0.7));

const MOUTHS = {
	smile: () => line("M-3 -.3Q.3 2.4 3.2 -.7", LIP, 0.9) + below(2.6),
	talk: () =>
		hollow("M-2.4 -.9Q0 -1.5 2.4 -.9Q2.4 2.2 0 2.2Q-2.4 2.2 -2.4 -.9", oval(0, 1.4, 1.3, 0.7, "#f2607d")),
	grin: () =>
		hollow("M-3.9 -1.4H3.9Q3.6 3 0 3Q-3.6 3 -3.9 -1.4", oval(0, 2.1, 2, 0.9, "#f2607d")) +
		shape("M-3.5 -1.4H3.5Q3.4 -.3 2.9 -.3H-2.9Q-3.4 -.3 -3.5 -1.4", "#fff"),
	/** Laughs without a tooth. */
	gums: () =>
		hollow("M-3.9 -1.4H3.9Q3.6 3 0 3Q-3.6 3 -3.9 -1.4", oval(0, 2.1, 2, 0.9, "#f2607d")) +
		shape("M-3.6 -1.4H3.6Q2.7 -.6 1.8 -.9T0 -.9T-1.8 -.9T-3.6 -1.4", "#f59aa9"),
	frown: () => line("M-2.9 1.4Q-.4 -1.9 2.8 .9", LIP, 1),
	/** It leaves room for a moustache. */
	teeth: () =>
		at(
			0,
			0.8,
			shape(
				"M-3.5 -1.2Q0 -1.8 3.6 -1.5Q4.3 -1.4 4.2 .3Q4 2.1 3.2 2.1Q0 1.4 -3.1 2.2Q-4 2.3 -4.1 .5Q-4.2 -1 -3.5 -1.2",
				LIP,
			) +
				shape(
					"M-3.2 -.6Q0 -1.1 3.3 -.9Q3.8 -.8 3.6 .2Q3.5 1.5 3 1.5Q0 .8 -2.9 1.6Q-3.5 1.6 -3.5 .4Q-3.6 -.5 -3.2 -.6",
					"#fff",
				) +
				line("M-3.3 .4Q0 -.1 3.4 .2", "#cfb4bc", 0.35),
		),
	/** Lips that shake, before teeth that chatter. */
	tremble: () =>
		at(
			0,
			0.8,
			shape(
				"M-3.4 -1.1Q-2.3 -2.1 -1.1 -1.3T1.2 -1.3T3.5 -1.3Q4.5 .2 3.6 1.9Q2.4 .9 1.2 1.7T-1.2 1.7T-3.6 1.7Q-4.4 .2 -3.4 -1.1",
				LIP,
			) +
				shape(
					"M-3 -.6Q-2.1 -1.4 -1 -.8T1.1 -.8T3.1 -.8Q3.7 .2 3.2 1.2Q2.2 .4 1.1 1.1T-1.1 1.1T-3.2 1.1Q-3.7 .2 -3 -.6",
					"#fff",
				) +
				line("M-3.2 .3L-2.1 -.1L-1 .5L.1 -.1L1.2 .5L2.3 -.1L3.3 .3", "#cfb4bc", 0.35),
		),
	/** Shouts, and shows its upper teeth. */
	roar: () =>
		at(
			0,
			0.5,
			hollow(
				"M-2.9 -1.7Q0 -.8 3.1 -2Q4 -2.1 4.2 .6Q4.2 3.2 3 3.2Q0 2.5 -2.9 3.3Q-4.1 3.2 -4 .5Q-3.8 -2 -2.9 -1.7",
				oval(0.1, 2.2, 1.9, 0.7, "#f2607d"),
			) + shape("M-3.2 -1.2Q0 -.3 3.4 -1.5L3.6 -.2Q0 .8 -3.5 0Z", "#fff"),
		),
	round: () => hollow("M0 -2.2A2.3 2.8 0 1 1 0 3.4A2.3 2.8 0 1 1 0 -2.2", oval(0, 2.4, 1.4, 0.8, "#f2607d")),
	wail: () =>
		hollow(
			"M0 -2.2Q4.4 -2 4 2.2Q3.7 3.3 2.6 2.8Q0 1.7 -2.6 2.8Q-3.7 3.3 -4 2.2Q-4.4 -2 0 -2.2",
			oval(0, 1.4, 1.7, 0.8, "#f2607d"),
		),
	wavy: () => line("M-3 .4q1 -1.5 2 0t2 0t2 0", LIP, 0.9),
	/** Neither glad nor sad, and still kind. */
	rest: () => line("M-2.4 0Q0 1.1 2.4 0", LIP, 0.85) + below(2.2),
	small: () => oval(0, 0.3, 0.9, 0.8, LIP),
	/** A hair’s breadth bent: what has no height at all isn’t always drawn. */
	flat: () => line("M-2 .15Q0 .35 2 .15", LIP, 0.85) + below(1.9),
	smirk: () => line("M-2 .6Q1.4 1 2.7 -.9", LIP, 0.85) + below(2.2),
	/** Full and red, as lipstick makes them. */
	lips: () =>
		shape("M-3.3 0Q-1.7 -2.2 0 -1.1Q1.7 -2.2 3.3 0Q1.8 2.5 0 2.5Q-1.8 2.5 -3.3 0", "#ee2240") +
		line("M-2.7 0Q0 1 2.7 0", "#a30c28", 0.5),
	/** Drawn together by something sour. */
	pucker: () =>
		shape("M0 -1.2Q1.5 -2 2.1 -.5Q2.7 1 1.5 2Q0 3 -1.5 2Q-2.7 1 -2.1 -.5Q-1.5 -2 0 -1.2", "#e2606e") +
		line("M-1.6 -.4L-.5 .3M1.6 -.4L.5 .3M-1.2 1.7L-.4 .9M1.2 1.7L.4 .9", "#b03a4c", 0.4) +
		oval(0, 0.6, 0.5, 0.4, "#7a0d2e"),
	chew: () => oval(0, 0.2, 2.2, 1.1, LIP) + faint(0.5, oval(-5.2, -0.5, 1.9, 1.5, "#ff8f6b")),
};

/** Water catches the light: clear above, deep below, with a glint. */
const drop = (x: number, y: number, size: number) =>
	at(
		x,
		y,
		fading(
			[
				[0, "#d4f3ff"],
				[0.5, "#7ad2fa"],
				[1, "#3a9fe6"],
			],
			(fill) => shape("M0 -2.2Q1.7 .2 1.2 1.2A1.5 1.5 0 0 1 -1.2 1.2Q-1.7 .2 0 -2.2", fill),
		) + oval(-0.5, 0.7, 0.32, 0.55, "#ffffff"),
		size,
	);

const blush = () => both((side) => faint(0.45, oval(side * 7, 2.2, 2, 1.2, "#ff5a5a")));

const blueNose = () => faint(0.75, oval(0, 3.2, 2.1, 1.6, "#5aa9ee"));

const MARKS = {
	tears: () =>
		both((side) => line(`M${side * (EYE + 0.6)} .6Q${side * 6.4} 4 ${side * 6.3} 8`, "#6dd0fb", 1.7)) +
		both((side) => drop(side * 6.6, 10.2, 1)),
	tears2: () =>
		both((side) => line(`M${side * (EYE + 0.6)} .6Q${side * 6.4} 4 ${side * 6.3} 6.5`, "#6dd0fb", 1.7)) +
		both((side) => drop(side * 7.4, 11.6, 0.8)),
	tear: () => drop(5.6, 2.6, 0.8),
	sweat: () => drop(9.8, -5, 1.3) + drop(-10, -2, 0.9),
	blush,
	cheeks: () =>
		both(
			(side) =>
				oval(side * 7.4, 4.6, 3.9, 3.6, "#ffcfae") +
				faint(0.4, oval(side * 7.9, 4.9, 2.2, 1.7, "#ff8f6b")) +
				line(`M${side * 4.3} 2.6Q${side * 3.2} 4.8 ${side * 4.5} 7`, "#e8a883", 0.6),
		),
	anger: () =>
		at(
			9.2,
			-8.5,
			line(
				"M-.8 -2.6Q-.8 -.8 -2.6 -.8M.8 -2.6Q.8 -.8 2.6 -.8M-.8 2.6Q-.8 .8 -2.6 .8M.8 2.6Q.8 .8 2.6 .8",
				"#e5283c",
				0.9,
			),
		),
	sick: () => both((side) => faint(0.5, oval(side * 6.6, 2.6, 2.4, 1.6, "#6fae3c"))) + drop(9.6, -4.5, 1),
	hearts: () =>
		at(12, -10, shape("M0 2.9C-5.2 -.4 -2.6 -3.9 0 -1.5C2.6 -3.9 5.2 -.4 0 2.9", "#f92f60"), 0.8) +
		at(-12, -7, shape("M0 2.9C-5.2 -.4 -2.6 -3.9 0 -1.5C2.6 -3.9 5.2 -.4 0 2.9", "#ff7aa5"), 0.6),
	blueNose,
	/** A blue nose, and a breath that can be seen. */
	frost: () =>
		blueNose() +
		faint(0.85, disc(5.2, 10.4, 1.3, "#fff") + disc(8.2, 10, 1.9, "#fff") + disc(11.6, 8.8, 2.4, "#fff")),
	snore: () =>
		line("M10 -9h3l-3 3.4h3", "#6a8fd8", 0.9) + line("M13.6 -14.4h2.2l-2.2 2.5h2.2", "#8fb0ea", 0.7),
	/** The same beside a head that lies: it would read "N N". */
	lyingSnore: () =>
		at(11.5, -7.3, line("M-1.5 -1.7h3l-3 3.4h3", "#6a8fd8", 0.9), 1, 90) +
		at(14.7, -13.1, line("M-1.1 -1.3h2.2l-2.2 2.5h2.2", "#8fb0ea", 0.7), 1, 90),
	stars: () =>
		[-8, 0, 8].reduce(
			(all, x) =>
				all +
				at(
					x,
					-13 - (x === 0 ? 1.6 : 0),
					shape("M0 -1.9L.6 -.6L2 -.4L1 .6L1.2 2L0 1.3L-1.2 2L-1 .6L-2 -.4L-.6 -.6Z", "#ffd23e"),
				),
			"",
		),
	question: () =>
		at(
			11.5,
			-10,
			line("M-1.6 -1.6A1.8 1.8 0 1 1 .4 .4Q0 .8 0 1.8", "#5087ff", 1) + disc(0, 3.7, 0.65, "#5087ff"),
		),
};

const EXPRESSIONS = {
	happy: { eyes: "smiling", mouth: "grin" },
	content: { eyes: "smiling", mouth: "smile" },
	laughing: { eyes: "tight", mouth: "grin" },
	toothless: { eyes: "smiling", mouth: "gums" },
	/** With a full mouth. */
	stuffed: { eyes: "round", mouth: "small", mark: "cheeks" },
	sad: { eyes: "sad", mouth: "frown" },
	worried: { eyes: "sad", mouth: "wavy", mark: "sweat" },
	desperate: { eyes: "sad", mouth: "teeth", mark: "sweat" },
	wailing: { eyes: "sad", mouth: "wail" },
	fearful: { eyes: "round", mouth: "tremble" },
	alarmed: { eyes: "round", mouth: "talk" },
	puffing: { eyes: "sad", mouth: "small", mark: "cheeks" },
	angry: { eyes: "angry", mouth: "roar", mark: "anger" },
	cross: { eyes: "angry", mouth: "frown" },
	shocked: { eyes: "round", mouth: "round" },
	scared: { eyes: "round", mouth: "wavy", mark: "sweat" },
	crying: { eyes: "weeping", mouth: "wail", mark: "tears" },
	sobbing: { eyes: "weeping", mouth: "wail", mark: "tears2" },
	tearful: { eyes: "sad", mouth: "wavy", mark: "tear" },
	moved: { eyes: "smiling", mouth: "smile", mark: "tear" },
	asleep: { eyes: "closed", mouth: "small", mark: "snore" },
	calm: { eyes: "closed", mouth: "smile" },
	sick: { eyes: "weak", mouth: "wavy", mark: "sick" },
	freezing: { eyes: "round", mouth: "tremble", mark: "frost" },
	/** Freezing, where the scene draws the breath. */
	chilled: { eyes: "round", mouth: "tremble", mark: "blueNose" },
	tired: { eyes: "weak", mouth: "flat", mark: "sweat" },
	loving: { eyes: "hearts", mouth: "smile", mark: "hearts" },
	shy: { eyes: "smiling", mouth: "smile", mark: "blush" },
	dazed: { eyes: "crossed", mouth: "wavy", mark: "stars" },
	sly: { eyes: "aside", mouth: "smirk" },
	pondering: { eyes: "up", mouth: "flat", mark: "question" },
	winking: { eyes: "wink", mouth: "smile" },
	sour: { eyes: "tight", mouth: "pucker", mark: "tear" },
	straining: { eyes: "tight", mouth: "teeth", mark: "sweat" },
} as const satisfies Record<string, Expression>;

/** What the icon's own face does: only its mouth changes. */
const OWN_EYES = {
	plain: { mouth: "rest" },
	friendly: {},
	madeUp: { mouth: "lips" },
	startled: { mouth: "round" },
} as const satisfies Record<string, Partial<Expression>>;

/**
 * What a doll's face can show: "plain" is the icon's own face with its mouth at rest, "friendly" the same with its smile,
 * "startled" with its mouth open.
 */
export type Face = keyof typeof OWN_EYES | keyof typeof EXPRESSIONS;
export type Eyes = keyof typeof EYES;
export type Mouth = keyof typeof MOUTHS;
export type Mark = keyof typeof MARKS;

export const faceNames = Object.keys({ ...OWN_EYES, ...EXPRESSIONS }) as Face[];

const USUAL_BROW = { width: 1.3, slant: 0, up: 0 };

const FACES: Readonly<Record<Face, Partial<Expression>>> = { ...OWN_EYES, ...EXPRESSIONS };

/** What a face adds to the icon's own one. */
export const expression = (face: Face): Partial<Expression> => FACES[face];

const OPEN: ReadonlySet<Mouth | undefined> = new Set(["talk", "grin", "gums", "roar", "round", "wail"]);
/** Whether somebody shows by his open mouth what he feels: no hand belongs before it. */
export const isOpenMouthed = (face: Face): boolean => OPEN.has(expression(face).mouth);

/** Eyes that are open look somewhere. */
export const drawEyes = (
	eyes: Eyes,
	color: string,
	brow: Omit<Brow, "color"> = USUAL_BROW,
	gaze = AHEAD,
): Markup => EYES[eyes]({ color, ...brow }, gaze.x * 0.9, gaze.y * 0.6);
/** Whether such eyes can look somewhere. */
export const turnsEyes = (eyes: Eyes): boolean => /^(sad|angry|round|weak|aside|up)$/.test(eyes);
/** Mouths that say something from afar: they take what room there is between nose and chin. */
const LOUD: ReadonlySet<Mouth> = new Set(["grin", "gums", "roar", "wail", "round", "teeth", "tremble"]);
export const drawMouth = (mouth: Mouth): Markup =>
	LOUD.has(mouth) ? at(0, 0.1, MOUTHS[mouth](), 1.15) : MOUTHS[mouth]();
export const drawMark = (mark: Mark): Markup => MARKS[mark]();
