import { at, disc, faint, line, type Markup, oval, shape } from "../shapes";
import { choice, type Home, lot } from "../variety";
import { type Brow, ball, both, brows, EYE, INK } from "./faces";
import type { Gaze } from "./gaze";
import type { HeadName } from "./heads";
import type { Look } from "./look";
import { ownerOf, type Somebody } from "./somebody";

/** What makes a face somebody's own. Lengths count in the units of the plain heads, from the middle between the eyes. */
export interface Features {
	/** Width and height of all that the eyes do, against the usual one. */
	readonly wide: number;
	readonly high: number;
	/** Degrees by which the outer corners of the eyes are raised. */
	readonly slant: number;
	readonly lashes: boolean;
	readonly brow: Omit<Brow, "color">;
	readonly nose: keyof typeof NOSES;
	readonly mark: keyof typeof MARKS;
}

/** The dark of an icon's skin, and its hair: they are painted over like everything in an icon. */
const SHADE = "#ed9200";

const NOSES = {
	none: () => "",
	straight: () => shape("M-.5 -.3Q0 -1 .5 -.3L1.5 2.9Q1.7 4 .7 4H-.7Q-1.7 4 -1.5 2.9Z", SHADE),
	button: () => oval(0, 2.7, 1.45, 1.05, SHADE),
	snub: () => line("M-1.2 2.5Q0 4 1.2 2.5", SHADE, 0.95),
	broad: () => shape("M-2.3 3Q-2.3 1.9 -1.2 1.7Q0 1 1.2 1.7Q2.3 1.9 2.3 3Q1.9 4 0 4Q-1.9 4 -2.3 3", SHADE),
	round: () => disc(0, 2.4, 1.9, SHADE) + faint(0.4, oval(-0.6, 1.7, 0.6, 0.45, "#fff")),
	aside: () => line("M.1 -.2Q2 2.6 1.3 3.3Q.6 3.8 -.8 3.5", SHADE, 0.95),
	tiny: () => oval(0, 2.2, 0.95, 0.65, SHADE),
} as const;

const freckle = (side: number) =>
	[
		[5, 2.1],
		[6.5, 1.7],
		[5.8, 3.2],
		[7.3, 2.9],
	]
		.map(([x, y]) => disc(side * x, y, 0.36, SHADE))
		.join("");

const MARKS = {
	none: () => "",
	freckles: () => both(freckle),
	mole: () => disc(4.6, 4.7, 0.5, INK),
	glasses: () =>
		both(
			(side) =>
				`<circle cx="${side * EYE}" cy="-1.2" r="3.55" fill="#ffffff22" stroke="${INK}" stroke-width=".7"/>`,
		) + line("M-.95 -1.6Q0 -2.3 .95 -1.6M-8 -1.8L-9 -2.2M8 -1.8L9 -2.2", INK, 0.7),
	moustache: (hair: string) =>
		shape("M0 4.3Q-2.3 3.5 -4.1 5.7Q-1.7 6 0 5.1Q1.7 6 4.1 5.7Q2.3 3.5 0 4.3", hair),
} as const;

const KINDS = {
	man: {
		noses: ["straight", "broad", "round", "aside", "button"],
		brows: [
			{ width: 1.9, slant: 0, up: 0 },
			{ width: 1.1, slant: -0.3, up: 0.3 },
			{ width: 2.4, slant: -0.2, up: 0 },
			{ width: 1.5, slant: 0, up: 0.9 },
		],
	},
	woman: {
		noses: ["snub", "button", "aside", "tiny", "straight"],
		brows: [
			{ width: 0.85, slant: -0.15, up: 0.4 },
			{ width: 1.4, slant: -0.3, up: 0 },
			{ width: 1.1, slant: 0, up: 0.9 },
		],
	},
	child: {
		noses: ["button", "tiny", "snub"],
		// Low enough for a fringe.
		brows: [
			{ width: 0.95, slant: 0, up: -0.4 },
			{ width: 1.2, slant: -0.3, up: -0.5 },
			{ width: 1.05, slant: -0.1, up: 0 },
		],
	},
} as const;

const YOUNG_NOSES = ["button", "snub", "tiny"] as const;
const SLANTS = [0, 5, -6, -2] as const;
const WIDTHS = [1, 0.92, 1.09] as const;
const HEIGHTS = [1, 1.15, 0.87, 1.06] as const;

/** Heads that hide their nose, or have one of their own colour. */
const NOSELESS = /ninja|genie/;
/** Heads with something before the eyes, or with a mask, and those who are too small for marks. */
const COVERED = /scientist|claus|ninja|astronaut|baby/;
/** Who has no glasses in any story. */
const FABLED = /prince|crown|veil|genie|hero|elf|mage|juggling/;

/** What tells those apart who have the same head. */
const SMALL_MARKS = ["none", "freckles", "mole"] as const;
const FIRST_MARKS = [0, 0, 1, 0, 2, 0] as const;

/** One in so many, and never two in a level, so that no two of them stand side by side. */
const RARE = {
	glasses: {
		among: 10,
		suits: ({ head, look, isDisguised }: Somebody) =>
			!COVERED.test(head) && !FABLED.test(head) && !look.animal && !isDisguised,
	},
	moustache: {
		among: 20,
		suits: ({ head, look, isDisguised }: Somebody) =>
			!COVERED.test(head) &&
			!FABLED.test(head) &&
			!/woman|girl|boy|child|beard|student/.test(head) &&
			!look.young &&
			!look.animal &&
			!isDisguised,
	},
} as const;

/** The one in a level who has such a thing, if anybody does. */
function bearer(what: keyof typeof RARE, level: number, people: readonly Somebody[]): Somebody | undefined {
	const { among, suits } = RARE[what];
	return people.find((one, i) => suits(one) && lot(level, among * 1000 + i) < 1 / among);
}

/** Where robes are worn, nobody has seen glasses yet. */
const areInvented = (people: readonly Somebody[]) => people.every(({ look }) => look.clothes !== "robe");

function markOf(
	name: HeadName,
	look: Look,
	{ level, aboutGlasses, people }: Home,
	about: number,
): Features["mark"] {
	if (COVERED.test(name)) return "none";
	const owner = ownerOf(people, name, look);
	if (owner && !aboutGlasses && areInvented(people) && owner === bearer("glasses", level, people))
		return "glasses";
	if (owner && owner === bearer("moustache", level, people)) return "moustache";
	const before = owner ? people.filter(({ head }) => head === owner.head).indexOf(owner) : 0;
	return SMALL_MARKS[(choice(level, about * 7 + 6, FIRST_MARKS) + before) % SMALL_MARKS.length];
}

const USUAL = {
	wide: 1,
	high: 1,
	slant: 0,
	brow: KINDS.man.brows[0],
	nose: "straight",
	mark: "none",
} as const;

/** Big round eyes under the faintest brows. */
const BABY: Features = {
	wide: 1.04,
	high: 1.2,
	slant: 0,
	lashes: false,
	brow: { width: 0.6, slant: -0.3, up: 0.2 },
	nose: "tiny",
	mark: "none",
};

/** A person has the same face in all pictures of a level, whatever becomes of hair and skin: the head decides it. */
export function featuresOf(name: HeadName, look: Look, home: Home): Features {
	const { young, self, features } = look;
	const { level } = home;
	let about = 0;
	for (const letter of self?.head ?? name) about = (about * 31 + letter.charCodeAt(0)) % 9973;
	const lashes = /woman|girl|princess|mrs/.test(name);
	if (features === false) return { ...USUAL, lashes };
	if (name.startsWith("baby")) return BABY;
	const kind = /^(boy|girl|child)/.test(name) ? "child" : lashes ? "woman" : "man";
	const { noses, brows } = KINDS[kind];
	const one = <L extends readonly unknown[]>(number: number, list: L) =>
		choice(level, about * 7 + number, list);
	return {
		wide: one(1, WIDTHS),
		high: one(2, HEIGHTS),
		slant: one(3, SLANTS),
		lashes,
		brow: one(4, brows),
		nose: NOSELESS.test(name) ? "none" : one(5, young ? YOUNG_NOSES : noses),
		mark: markOf(name, look, home, about),
	};
}

/** From the eyes of a grown-up to his mouth. */
const LENGTH = 5.8;

/** Nose and what else a face has besides eyes and mouth, which is so far below them. */
export const drawFeatures = ({ nose, mark }: Features, length: number, hair: string, { x }: Gaze): Markup =>
	// A nose stands out: it goes farther than the rest of the face.
	at(x * 0.9, Math.min(0, (length - LENGTH) * 0.45), NOSES[nose]()) + MARKS[mark](hair);

/** Eyes that make no face. */
export function calmEyes({ slant, lashes, brow }: Features, color: string, { x, y }: Gaze): Markup {
	// Who looks down lowers his lids.
	const lid = (half: number, end: number) =>
		y < 0 ? `Q0 -3.7 ${half} ${end}` : `A${half + 0.03} ${half + 0.03} 0 0 1 ${half} ${end}`;
	const eye = (side: number) =>
		shape(`M-2.6 -.6${lid(2.6, -0.6)}Q2 .5 0 .5Q-2 .5 -2.6 -.6`, "#fff") +
		ball(x * 0.85, -1.1 - y * (y < 0 ? 0.55 : 0.8), y ? 1.3 : 1.5) +
		line(`M-2.7 -.8${lid(2.7, -0.8)}`, INK, lashes ? 0.75 : 0.45) +
		(lashes ? line(`M${side * 2.2} -2l${side * 1.1} -.8M${side * 2.7} -1l${side * 1.2} -.4`, INK, 0.6) : "");
	return (
		both((side) => at(side * EYE, 0, eye(side), 1, -side * slant)) +
		brows({ color, ...brow }, -4.5 - y * 0.5, -4.5 - y * 0.5)
	);
}
