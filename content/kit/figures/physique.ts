import type { Pattern } from "./clothes";
import type { Color } from "./colors";
import type { HeadName } from "./heads";
import type { Look } from "./look";
import type { Somebody } from "./somebody";

/** How a body is made. Half widths count in the units of a grown-up. */
export interface Physique {
	/** The joints of the arms. */
	readonly shoulders: number;
	readonly chest: number;
	readonly waist: number;
	readonly belly: number;
	readonly hips: number;
	/** How thick arms and legs are, against the usual ones. */
	readonly limbs: number;
	/** How high the neck is above the hip: who stoops has his head between his shoulders. */
	readonly neck: number;
	/** Width and height of the head, against the usual one. */
	readonly head: readonly [wide: number, high: number];
}

/** How far a leg's joint is from the middle. */
export const legAt = ({ hips }: Physique): number => hips * 0.5;
/** How far the knees of somebody who sits are from the middle. */
export const kneeAt = ({ belly, hips }: Physique): number =>
	42 * Math.max(0.86, Math.min(1.36, (belly + hips) / 108));

const made = (
	shoulders: number,
	chest: number,
	waist: number,
	belly: number,
	hips: number,
	limbs: number,
	head: Physique["head"],
	neck = 158,
): Physique => ({ shoulders, chest, waist, belly, hips, limbs, head, neck });

/** Whoever needs no other body has one of these. */
const PLAIN = {
	man: [
		made(58, 57, 52, 51, 49, 1, [1, 1]),
		// Broad shoulders.
		made(69, 68, 55, 52, 50, 1.16, [0.96, 0.93]),
		// A slim one.
		made(53, 49, 42, 42, 43, 0.88, [0.91, 1.03]),
		// One who likes to eat.
		made(59, 61, 68, 76, 59, 1.06, [1.05, 0.97]),
		// Strong all over.
		made(66, 66, 62, 62, 56, 1.14, [1, 0.93]),
	],
	woman: [
		made(50, 49, 38, 46, 53, 0.88, [0.96, 0.98]),
		made(53, 54, 44, 57, 64, 0.98, [1.01, 0.95]),
		made(48, 45, 36, 40, 46, 0.82, [0.92, 1.02]),
		made(54, 56, 55, 65, 66, 1.04, [1.05, 0.97]),
	],
	child: [
		made(49, 48, 54, 59, 51, 0.98, [1, 1]),
		made(47, 44, 43, 46, 45, 0.88, [0.94, 1.01]),
		made(51, 52, 61, 67, 57, 1.06, [1.06, 0.98]),
	],
	oldMan: [made(53, 51, 51, 56, 49, 0.92, [0.94, 1], 147), made(56, 57, 66, 74, 58, 1, [1.03, 0.95], 149)],
	oldWoman: [
		made(50, 52, 57, 67, 65, 0.98, [1.03, 0.96], 147),
		made(46, 45, 46, 54, 54, 0.86, [0.93, 0.98], 146),
	],
} as const;

/** What a level asks for by `build`. */
const ASKED = {
	fat: {
		man: made(70, 76, 92, 102, 80, 1.22, [1.06, 0.97]),
		woman: made(64, 71, 76, 91, 92, 1.2, [1.05, 0.97]),
		child: made(66, 70, 86, 96, 78, 1.2, [1.07, 0.98]),
		oldMan: made(66, 73, 90, 100, 80, 1.16, [1.05, 0.96], 150),
		oldWoman: made(62, 71, 82, 95, 92, 1.16, [1.05, 0.96], 149),
	},
	thin: {
		man: made(49, 43, 36, 36, 38, 0.8, [0.9, 1.03]),
		woman: made(45, 41, 31, 36, 42, 0.76, [0.9, 1.02]),
		child: made(44, 40, 37, 39, 39, 0.8, [0.93, 1.01]),
		oldMan: made(47, 42, 38, 41, 40, 0.8, [0.9, 1.02], 148),
		oldWoman: made(44, 41, 37, 43, 45, 0.8, [0.91, 1], 148),
	},
} as const;

/** Animals are pears on short legs. */
const ANIMALS = {
	plain: made(56, 64, 80, 89, 75, 1.26, [1, 1], 138),
	fat: made(66, 81, 104, 116, 96, 1.27, [1, 1], 138),
	thin: made(48, 49, 52, 58, 52, 1, [1, 1], 138),
} as const;

const kindOf = (name: HeadName, { build }: Look): keyof typeof PLAIN => {
	const isWoman = /woman|girl|princess|mrs/.test(name);
	if (/^(old|mrs-claus|santa)/.test(name)) return isWoman ? "oldWoman" : "oldMan";
	if (/^(baby|boy|girl|child)/.test(name) || build === "small" || build === "tiny") return "child";
	return isWoman ? "woman" : "man";
};

/** A number for somebody as he was when the level began. Without a name his clothes may be a skin: only his head counts. */
function numberOf({ head, name, look: { clothes, top, hair } }: Somebody): number {
	let number = 0;
	for (const letter of name === undefined ? head : `${head}${clothes}${top}${hair}`)
		number = (number * 31 + letter.charCodeAt(0)) % 9973;
	return number;
}

/** Somebody has the same body in all clothes, as he has the same face. Who grows slim keeps his joints: his limbs stay there. */
export function physiqueOf(name: HeadName, look: Look): Physique {
	const form = formOf(name, look);
	const { self } = look;
	if (!self || self.look.build === look.build) return form;
	const { shoulders, chest, hips } = formOf(self.head, { ...self.look, self });
	if (shoulders <= form.shoulders) return form;
	const wide = Math.max(form.hips, 0.85 * hips);
	// What he wears covers his hips, still.
	return {
		...form,
		shoulders,
		chest: (form.chest + chest) / 2,
		belly: Math.max(form.belly, wide),
		hips: wide,
	};
}

function formOf(name: HeadName, look: Look): Physique {
	const { animal, self = { head: name, look } } = look;
	const build = look.build === "fat" || look.build === "thin" ? look.build : undefined;
	if (animal) return ANIMALS[build ?? "plain"];
	const kind = kindOf(self.head, look);
	const form = build ? ASKED[build][kind] : PLAIN[kind][numberOf(self) % PLAIN[kind].length];
	// A baby's head is as wide as it is high.
	return self.head === "baby" ? { ...form, head: [1.08, 0.9] } : form;
}

/** Grown-ups are as tall as their drawings ask for, but more of that is body than in a child: how large it is, and the head on it. */
export const proportionsOf = (name: HeadName, look: Look): readonly [body: number, head: number] =>
	look.animal || [name, look.self?.head ?? name].some((head) => kindOf(head, look) === "child")
		? [1, 1]
		: [1.08, 0.82];

/** What people wear of whom a level says nothing: dark trousers, and shoes that go with them. */
const BELOW = {
	man: ["navy #2f2a33", "#5c4c43 #5d3b28", "#3f5878 #6b4630", "#4a4f5c #2f2a33"],
	woman: ["navy #7d3146", "#3f5878 #2f2a33", "#54435f #4a2b3d", "#4a4f5c #6b4630"],
	child: ["#3f5878 #d9483f", "navy #2f8f86", "#6a5a48 #3f6fc0", "#4a4f5c #e08a2e"],
	oldMan: ["#4a4f5c #2f2a33", "#5c4c43 #4a3428"],
	oldWoman: ["#4a4f5c #4a2b3d", "navy #2f2a33"],
} as const;

/** How his shirts are made, 0 to 2. */
export const styleOf = ({ self }: Look): number =>
	self?.name === undefined ? 0 : Math.floor(numberOf(self) / 17) % 3;

/** The colours of somebody's trousers and shoes, unless he is asked to wear others. */
export function wornBelow(name: HeadName, look: Look): readonly Color[] {
	const { self = { head: name, look } } = look;
	const all = BELOW[kindOf(self.head, look)];
	return all[Math.floor(numberOf(self) / 5) % all.length].split(" ") as Color[];
}

/** How much farther out than beside a plain body the hands hang. */
export const roomFor = ({ belly, shoulders }: Physique): number =>
	Math.max(-8, Math.min(22, (Math.max(belly, shoulders) - 58) * 0.55));

/** What the cloth of everyday clothes is like: most of it is plain. */
const WOVEN = {
	man: ["stripes", undefined, undefined, "checks", undefined],
	woman: [undefined, "dots", undefined, "stripes", undefined],
	child: ["stripes", undefined, "dots", undefined],
	oldMan: [undefined, "checks", undefined],
	oldWoman: [undefined, "dots", undefined],
} as const;

/** The pattern of his shirts, if they have one: pockets and bands do without. */
export function wovenFor(look: Look): Pattern | undefined {
	const { self } = look;
	if (self?.name === undefined || styleOf(look) === 2) return;
	const all = WOVEN[kindOf(self.head, look)];
	return all[Math.floor(numberOf(self) / 7) % all.length];
}
