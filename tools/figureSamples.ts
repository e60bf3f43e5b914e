import * as kit from "../content/kit/figures";
import { animalsWithFaces } from "../content/kit/figures/animalFaces";
import { type IconName, icon } from "../content/kit/icons";
import type { Picture } from "../engine";
import type { Pose, SkeletonData } from "../engine/skeleton/data";
import { Rig } from "../engine/skeleton/rig";
import { iconNames } from "./icons";
import { drawSlot } from "./stills/still";

/** A figure at a moment of a motion, as SVG around its feet. */
function draw(data: SkeletonData, motion: string, time: number, facing?: Pose["facing"]): string {
	const rig = new Rig(data);
	rig.facing = facing;
	rig.pose(data.motions[motion], time);
	return data.slots
		.map((slot, index) => {
			const shown = (place: number) => {
				const { picture = data.slots[place].picture } = rig.slots[place];
				return picture;
			};
			const picture = shown(index);
			const { opacity } = rig.slots[index];
			if (!picture || (slot.withLast && !shown(index - 1))) return "";
			const place = { a: 1, b: 0, c: 0, d: 1, x: 0, y: 0 };
			rig.slotMatrix(index, place);
			return drawSlot({
				name: slot.name,
				index,
				picture,
				opacity,
				...place,
				bend: rig.slotBend(index),
				turn: rig.slotTurn(index),
			});
		})
		.join("");
}

type Sample = readonly [title: string, picture: Picture];

/** A drawing around a figure's feet, which stand 40 above the lower edge. */
const sample = (title: string, body: string, width = 320, height = 500): Sample => [
	title,
	{
		name: title,
		width,
		height,
		// Its parts already have the colours in which they are shown.
		isExact: true,
		svg: `<g transform="translate(${width / 2} ${height - 40})">${body}</g>`,
	},
];

const { skeleton, doll, creature, prop } = kit;
const one = (figure: kit.Figure, idle = kit.breathe()) =>
	draw(skeleton("figure", figure, { idle }), "idle", 0);

const LOOKS: readonly [kit.HeadName, kit.Look][] = [
	["woman", { clothes: "tunic", top: "pink" }],
	["man-beard", { clothes: "shirt", top: "blue" }],
	["man", { clothes: "suit", top: "navy", trim: "red", hair: "black" }],
	["woman-curly-hair", { clothes: "frock", top: "white", bottom: "red", trim: "gold", hair: "brown" }],
	["woman-with-veil", { clothes: "gown", top: "white", bottom: "white", trim: "rosy" }],
	["old-man", { clothes: "robe", top: "teal", trim: "beige", bottom: "brown" }],
	["woman-police-officer", { clothes: "uniform", top: "blue", trim: "gold" }],
	[
		"man-construction-worker",
		{ clothes: "overalls", top: "red", bottom: "blue", trim: "gold", build: "fat" },
	],
	["woman-cook", { clothes: "apron", top: "sky", trim: "white" }],
	["woman-red-hair", { clothes: "swimsuit", top: "purple", trim: "yellow", shoes: "none", skin: "light" }],
	["man-curly-hair", { clothes: "trunks", bottom: "orange", shoes: "none", skin: "tan", hair: "black" }],
	["person-blonde-hair", { clothes: "towel", top: "white", shoes: "none" }],
	["boy", { clothes: "sporty", top: "green", bottom: "white", trim: "yellow", build: "small" }],
	[
		"girl",
		{ clothes: "frock", top: "yellow", bottom: "yellow", trim: "red", pattern: "flowers", build: "small" },
	],
	["baby", { clothes: "tshirt", top: "mint", bottom: "mint", build: "tiny", pattern: "dots", trim: "white" }],
	["old-woman", { clothes: "tunic", top: "purple", pattern: "flowers", trim: "rosy", build: "fat" }],
	["man-bald", { clothes: "shirt", top: "white", trim: "sky", pattern: "stripes", build: "thin" }],
	["princess", { clothes: "gown", top: "pink", bottom: "rosy", trim: "gold" }],
	["man-mage", { clothes: "robe", top: "blue", trim: "gold", bottom: "purple", build: "tall" }],
	["man-white-hair", { clothes: "tshirt", top: "red", trim: "beige", pattern: "checks", pose: "sits" }],
	["woman-blonde-hair", { clothes: "frock", top: "sky", trim: "white", pose: "kneels" }],
	["man-red-hair", { clothes: "shirt", top: "green", holds: icon("hammer", 110) }],
	["woman-white-hair", { clothes: "shirt", top: "black", hat: icon("top-hat", 170) }],
	["ninja", { clothes: "shirt", top: "black", bottom: "black" }],
];

/** What the kit calls a motion: a function that makes one without being told anything. */
function isMotion(make: unknown): make is () => kit.Motion {
	try {
		return typeof make === "function" && "length" in make() && "at" in make() && !!make().at(0);
	} catch {
		return false;
	}
}
const MOTIONS = Object.entries(kit).filter((entry): entry is [string, () => kit.Motion] =>
	isMotion(entry[1]),
);

/** How somebody holds a thing: what his body and his right arm show. */
export function inHand(thing: Picture): Sample {
	const body = () => one(doll("woman", { clothes: "tshirt", top: "teal", holds: thing }));
	const svg = () => `<g transform="translate(120 300)">${body()}</g>`;
	return [thing.name, { name: thing.name, width: 360, height: 320, isExact: true, svg }];
}

/** The heads, clothes, faces, motions and creatures of the kit, to look at their joints, faces and movements. */
export const figureSamples: Readonly<Record<string, () => Sample[]>> = {
	busts: () =>
		kit.headNames.flatMap((name) =>
			[false, true].map((back) => {
				const body = one(doll(name, { top: "green" }), kit.breathe({ back }));
				return sample(back ? "from behind" : name, `<g transform="translate(0 200)">${body}</g>`, 240, 290);
			}),
		),
	heads: () => kit.headNames.map((name) => sample(name, one(doll(name, { top: "green" })), 300)),
	clothes: () =>
		LOOKS.flatMap(([name, look]) => [
			sample(`${look.clothes} ${look.build ?? ""}`, one(doll(name, look)), 330, 520),
			sample(`${look.clothes} from behind`, one(doll(name, look), kit.breathe({ back: true })), 330, 520),
		]),
	poses: () =>
		(["sits", "kneels", "lies"] as const).flatMap((pose) =>
			LOOKS.map(([name, look]) =>
				sample(`${pose} ${look.clothes}`, one(doll(name, { knees: "right", ...look, pose })), 400, 480),
			),
		),
	faces: () =>
		kit.faceNames.flatMap((face) =>
			FACES.map(([name, clothes]) => {
				const head = `<g transform="translate(0 200)">${one(doll(name, { clothes, face, top: "pink" }))}</g>`;
				return sample(`${face} ${name}`, head, 260, 300);
			}),
		),
	motions: () =>
		MOTIONS.map(([name, make]) => {
			const thing = /^(eat|drink|hit|give|work|take)/.test(name) ? { holds: icon("hammer", 100) } : {};
			const data = skeleton("figure", doll("woman", { clothes: "tunic", top: "pink", ...thing }), {
				it: make,
			});
			const shots = [0, 0.2, 0.4, 0.6, 0.8, 1].map(
				(share, i) =>
					`<g transform="translate(${(i - 2.5) * 400} 0)">${draw(data, "it", share * data.motions.it.length)}</g>`,
			);
			return sample(name, shots.join(""), 2400, 560);
		}),
	acting: () =>
		MOTIONS.flatMap(([name, make]) =>
			CAST.map(([head, look]) => {
				const thing = /^(eat|drink|hit|give|work|take)/.test(name) ? { holds: icon("hammer", 100) } : {};
				const data = skeleton("figure", doll(head, { ...look, ...thing }), { it: make });
				const { length, stays } = data.motions.it;
				return sample(`${name} ${look.clothes}`, draw(data, "it", stays ? length : 0.45 * length), 400, 500);
			}),
		),
	arms: () =>
		Object.entries(ARMS).flatMap(([name, stance]) =>
			[...CAST, ...SLEEVES].map(([head, look]) => {
				const data = skeleton("figure", doll(head, look), { it: kit.posing(stance) });
				return sample(`${name} ${look.clothes}`, draw(data, "it", 0), 400, 500);
			}),
		),
	legs: () =>
		Object.entries(LEGS).flatMap(([name, stance]) =>
			TROUSERS.map(([head, look]) => {
				const data = skeleton("figure", doll(head, look), { it: kit.posing(stance) });
				return sample(`${name} ${look.clothes ?? look.animal}`, draw(data, "it", 0), 340, 240);
			}),
		),
	held: () => iconNames().map((name) => inHand(icon(name as IconName, 110))),
	sleepers: () =>
		SLEEPERS.map((name) => sample(name, one(creature(name, { size: 300 }), kit.sleep()), 330, 380)),
	gazes: () =>
		[
			...FACES.map(([name, clothes]) => [name, doll(name, { clothes })] as const),
			...animalsWithFaces().map((name) => [name, creature(name as IconName, { size: 440 })] as const),
		].map(([name, figure]) => {
			const data = skeleton("figure", figure, { idle: kit.breathe });
			const looks = GAZES.map(
				(gaze, i) => `<g transform="translate(${(i - 2) * 440} 0)">${draw(data, "idle", 0, gaze)}</g>`,
			);
			return sample(name, looks.join(""), 2200, 560);
		}),
	uprights: () =>
		UPRIGHT.flatMap((name) => {
			const { breathe, cheer, wave } = kit;
			const body = creature(name, { size: 300 });
			return eachMotion(name, skeleton("figure", body, { breathe, cheer, wave }), 0.3);
		}),
	creatures: () => [
		...ANIMALS.flatMap((name) => {
			const { cheer, adore, faint, change, sleep } = kit;
			const body = creature(name, { legs: name === "robot" ? "#3a3340" : undefined });
			return eachMotion(name, skeleton("figure", body, { cheer, adore, faint, change, sleep }), 0.3);
		}),
		...eachMotion("door", skeleton("door", prop(icon("door", 260)), { shake: kit.shake }), 0.5),
	],
};

/** To the left, ahead, to the right, up, down. */
const GAZES = [
	{ x: -1, y: 0 },
	{ x: 0, y: 0 },
	{ x: 1, y: 0 },
	{ x: 0, y: 1 },
	{ x: 0, y: -1 },
];

const FACES = [
	["woman", "tunic"],
	["man-beard", "shirt"],
	["old-man", "shirt"],
	["girl", "frock"],
	["princess", "gown"],
	["baby", "tshirt"],
] as const;

const ANIMALS: readonly IconName[] = ["cat", "dog", "ghost", "robot", "snowman", "tiger", "monkey-face"];

/** Whoever shows best how a motion looks in different bodies and clothes. */
const CAST: readonly [kit.HeadName, kit.Look][] = [
	["man", { clothes: "shirt", top: "green" }],
	["old-woman", { clothes: "robe", top: "purple", build: "fat" }],
	["girl", { clothes: "tshirt", top: "yellow", bottom: "red", build: "small" }],
];

/** Other sleeves, on other arms. */
const SLEEVES: readonly [kit.HeadName, kit.Look][] = [
	["woman", { clothes: "tshirt", top: "sky" }],
	["man-beard", { clothes: "suit", top: "brown" }],
	["man-bald", { clothes: "tshirt", top: "red", build: "fat" }],
];

/** What arms do most often. */
const ARMS: Readonly<Record<string, Parameters<typeof kit.posing>[0]>> = {
	hang: {},
	hip: { handR: [70, 42], lean: 5 },
	fold: { ...kit.FOLDED_ARMS, lean: 5 },
	behind: { handL: kit.BEHIND, handR: kit.BEHIND, lean: -4 },
	up: { handL: [120, 200], handR: [60, 214] },
	out: { handL: [168, 126], handR: [112, 78] },
	mouth: { handR: [8, 174], handL: [-36, 62] },
	cheeks: { handL: [50, 174], handR: [50, 174], lean: 8 },
	other: { handR: [-44, 54], lean: -6 },
	belly: { handR: [18, 66], lean: -6 },
	chest: { handR: [12, 100], lean: -5 },
	chin: { handR: [24, 148], handL: [-36, 62] },
	meet: { handL: [8, 40], handR: [8, 46] },
};

/** What legs do, from standing on both to what strains them most. */
const LEGS: Readonly<Record<string, kit.Stance>> = {
	stands: { sway: 0 },
	ease: { sway: 12, lean: 5, legL: -9 },
	knees: { crouch: 12, lean: 8 },
	crouch: { crouch: 30, lean: -6 },
	squat: { crouch: 50, lean: 5 },
	step: { legL: -14, legR: 10, lean: 5 },
	lunge: { crouch: 10, legL: -26, legR: 22, lean: 17 },
	wide: { legL: -34, legR: 34 },
	sneak: { crouch: 24, legL: 14, legR: 14, lean: -9 },
	run: { legL: 40, legR: 40, lean: -14, up: 16 },
	cross: { crouch: 14, legL: 13, legR: -13, lean: 6 },
	kick: { legL: -6, legR: 84, lean: 16 },
};

/** All that is worn on legs, on thin ones and thick ones. */
const TROUSERS: readonly [kit.HeadName, kit.Look][] = [
	["man", { clothes: "shirt", top: "green" }],
	["man-bald", { clothes: "suit", top: "navy", bottom: "navy", build: "fat" }],
	["old-woman", { clothes: "uniform", top: "blue", bottom: "grey" }],
	["boy", { clothes: "tshirt", top: "red", bottom: "blue", build: "small" }],
	["man-curly-hair", { clothes: "sporty", top: "yellow", bottom: "navy", build: "fat" }],
	["man-beard", { clothes: "trunks", bottom: "orange", shoes: "none" }],
	["woman", { clothes: "swimsuit", top: "purple", shoes: "none" }],
	["woman-blonde-hair", { clothes: "tunic", top: "pink" }],
	["girl", { clothes: "frock", top: "yellow", bottom: "red", build: "small" }],
	["man-mage", { clothes: "robe", top: "teal", bottom: "brown" }],
	["man", { animal: "bear" }],
	["woman-cook", { clothes: "apron", top: "sky", trim: "white" }],
];

/** Animals of which there is only a face, on bodies of their own. */
const UPRIGHT: readonly IconName[] = [
	"bear",
	"polar-bear",
	"panda",
	"fox",
	"wolf",
	"lion",
	"tiger-face",
	"cat-face",
	"monkey-face",
	"rabbit-face",
	"pig-face",
	"chicken",
	"frog",
	"robot",
];

const SLEEPERS: readonly IconName[] = [
	"cat",
	"black-cat",
	"dog",
	"guide-dog",
	"poodle",
	"pig",
	"leopard",
	"tiger",
	"cow",
	"ox",
	"water-buffalo",
	"goat",
	"ewe",
	"ram",
	"rabbit",
	"penguin",
	"ghost",
	"hedgehog",
	"hippopotamus",
	"chicken",
];

/** A figure in each of its motions, at the same part of them. */
const eachMotion = (name: string, data: SkeletonData, share: number): Sample[] =>
	Object.entries(data.motions).map(([motion, { length }]) =>
		sample(`${name} ${motion}`, draw(data, motion, length * share)),
	);
