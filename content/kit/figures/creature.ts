import type { Picture } from "../../../engine/assets/picture";
import type { BoneData, Dress, SlotData } from "../../../engine/skeleton/data";
import { type IconName, icon } from "../icons";
import { drawing, hang, like } from "../shapes";
import { type AnimalFace, airAbove, animalFace, animalLooks, besideMiddle, faceSlots } from "./animalFaces";
import { doll } from "./doll/doll";
import { expression } from "./faces";
import { type Changes, type Dressed, type Figure, HAND, standing } from "./figure";
import { furOf } from "./fur";
import { gazeOf } from "./gaze";
import { markPicture } from "./head";
import { headNames } from "./heads";
import { littleLeg } from "./littleLimbs";
import type { Look } from "./look";
import { lying } from "./lying";
import { once } from "./once";
import { type Change, type Moment, REST } from "./stance";
import { puffPicture, SHADOW_AT, type Shadow, shadowOf, solveWhole } from "./whole";

export interface CreatureOptions {
	/** Width and height of an icon. */
	readonly size?: number;
	/** Two legs in shoes of this colour carry it; an animal of which there is only a face wears a shirt of it. */
	readonly legs?: `#${string}`;
	/** Looks the other way: most animals of the icon set look to the left. */
	readonly mirrored?: boolean;
	/** False for what flies, hangs or lies on a table; "near" on a ledge. */
	readonly shadow?: Shadow;
	/** Where its head is: how far from its middle, in shares of its width. Without it, marks know where its face is. */
	readonly head?: number;
	/** Sits on it. */
	readonly hat?: Picture;
	/**
	 * Where it holds things: how far from its middle, in shares of its width and height. As a rule they stand before it, or
	 * float there if it has no ground, on the side to which the animals of the icon set look: the left one, or the right one
	 * of a mirrored animal.
	 */
	readonly hand?: readonly [x: number, y: number];
	/** Hangs before it. */
	readonly wears?: Picture;
	/** Hearts, tears and the like that its faces bring. Off for things. */
	readonly marks?: boolean;
	/** False for an animal that turns into another picture: its eyes and mouth don't move. */
	readonly face?: boolean;
}

/** The left one; its toe is farther from the middle than its heel. */
const leg = (shoe: string) =>
	once(`short leg ${shoe}`, () =>
		drawing("short leg", 60, 60, () =>
			littleLeg(
				[
					[30, 4],
					[30, 20],
					[30, 40],
				],
				{ color: "#7a4a21", thick: 10, shoe },
			),
		),
	);

/** How high a tiny doll with an animal's head stands, how much higher than its face alone it becomes, and how large its things. */
const UPRIGHT = { height: 210, share: 1.2, grip: 1.6 };

/** Whether an icon is only the face of an animal, which gets a body; not if it turns into other pictures. */
const isHead = (what: IconName | Picture, { face }: CreatureOptions): what is IconName =>
	typeof what === "string" && face !== false && !!furOf(what);

/** Whose own head is never seen. A name in quotes would ship it. */
const [SOMEBODY] = headNames;

/** What it holds and wears is as large as for others, though it is a small doll. */
const larger = (what: Picture, by: number): Picture => {
	const [width, height] = [what.width * by, what.height * by];
	return once(`${what.name} ${width}`, () => ({
		...drawing(like(what, what.name), width, height, () => hang(what, width / 2, height / 2, by)),
		air: by * (what.air ?? 0),
	}));
};

/** An animal of which there is only a face stands on a body of its own, in its fur or in a shirt of the colour `legs`. */
function upright(animal: IconName, { size = 220, legs, hat, wears, shadow }: CreatureOptions): Figure {
	const { body, belly } = furOf(animal)!;
	const clothes: Look = legs ? { clothes: "tshirt", top: legs } : { clothes: "fur", top: body, trim: belly };
	const scale = (size * UPRIGHT.share) / UPRIGHT.height;
	const grip = UPRIGHT.grip / scale;
	const worn = { hat: hat && larger(hat, grip), wears: wears && larger(wears, grip) };
	return doll(
		SOMEBODY,
		{ animal, build: "tiny", shoes: "none", shadow, ...worn, ...clothes },
		{ scale, grip },
	);
}

/** How high such a creature stands. */
export const heightOf = (what: IconName | Picture, options: CreatureOptions): number => {
	const { size = 220, legs } = options;
	return isHead(what, options) ? size * UPRIGHT.share : legs ? size + 40 : size;
};

/** Marks that need no face below them. */
const FLOATING = new Set(["anger", "hearts", "snore", "stars", "question"]);

/** An animal or a thing of one picture, and what is measured on it. */
interface Body {
	readonly options: CreatureOptions;
	readonly shown: Picture;
	/** Against a grown-up. */
	readonly size: number;
	/** How high its hip is above the ground, and the middle of its picture above that. */
	readonly hip: number;
	readonly middle: number;
	/** The unit in which its face is measured. */
	readonly unit: number;
	readonly face: AnimalFace | null;
	/** How it lies when it sleeps, if it does. */
	readonly lain: ReturnType<typeof lying>;
}

function bodyOf(what: IconName | Picture, options: CreatureOptions): Body {
	const { size: side = 220, legs, shadow } = options;
	const isIcon = typeof what === "string";
	// Equal icons are one picture, so that a skin that leaves it alone doesn't bring the first one back.
	const shown = isIcon
		? once(`animal ${what} ${side}`, () => ({ ...icon(what, side), air: side * airAbove(what) }))
		: what;
	const face = isIcon && options.face !== false ? animalFace(what) : null;
	return {
		options,
		shown,
		size: shown.height / 430,
		hip: shown.height * 0.3 + (legs ? 40 : 0),
		// Icons keep a little air below themselves.
		middle: shown.height * (isIcon ? 0.15 : 0.2),
		unit: side / 32,
		face,
		lain: shadow === false || !face ? undefined : lying(shown),
	};
}

function bonesOf({ options, shown: { width, height }, hip, middle }: Body): BoneData[] {
	const [handX, handY] = options.hand ?? [-0.4, 0];
	const scaleX = options.mirrored ? -1 : 1;
	return [
		{ name: "root" },
		{ name: "shadow", parent: "root" },
		{ name: "puff", parent: "root", y: height / 2 },
		{ name: "hip", parent: "root", y: hip },
		{ name: "legL", parent: "hip", x: -width * 0.16, y: -height * 0.3 + 8 },
		{ name: "legR", parent: "hip", x: width * 0.16, y: -height * 0.3 + 8, scaleX: -1 },
		{ name: "body", parent: "hip", scaleX },
		{ name: "head", parent: "body", x: width * (options.head ?? 0), y: height * 0.42 },
		{ name: "handL", parent: "body", x: -width * handX, y: middle },
		// What it holds isn't mirrored.
		{ name: "handR", parent: "body", x: width * handX, y: middle + height * handY, scaleX },
	];
}

function slotsOf({ options, shown, middle, unit, face }: Body): SlotData[] {
	const { width, height } = shown;
	const legs = options.legs && leg(options.legs);
	return [
		{ name: "shadow", bone: "shadow", picture: shadowOf(options.shadow) ?? undefined, ...SHADOW_AT },
		{ name: "legL", bone: "legL", picture: legs, y: -22 },
		{ name: "legR", bone: "legR", picture: legs, y: -22 },
		{ name: "body", bone: "body", picture: shown, y: middle },
		...(face ? faceSlots(face, "body", middle, unit) : []),
		{ name: "chest", bone: "body", picture: options.wears, y: middle - height * 0.1 },
		{ name: "hat", bone: "head", picture: options.hat, y: height * 0.06 },
		{ name: "mark", bone: "head", x: options.head === undefined && face ? width * besideMiddle(face) : 0 },
		{ name: "thingR", bone: "handR" },
		{ name: "puff", bone: "puff" },
	];
}

/** How it lies at a moment; nothing if it doesn't. */
const lainAt = ({ lain }: Body, { face, shows, up }: Moment) =>
	face === "asleep" && !shows && !up ? lain : undefined;

/** A thing that stands before its feet hides no face. What flies or swims has no ground there, and holds it. */
const beforeIt = ({ options, shown, middle }: Body, thing: Picture | null): Change =>
	thing && !options.hand && options.shadow !== false
		? { x: -0.3 * thing.width, y: 0.42 * thing.height - middle - 0.3 * shown.height }
		: {};

function bonesAt(body: Body, moment: Moment, dressed: Dressed): Changes {
	const { size, hip, shown } = body;
	const { lean = REST.lean, head = REST.head, headUp = REST.headUp, crouch = REST.crouch } = moment;
	const { legL = REST.legL, legR = REST.legR, tilt = REST.tilt, thing = dressed.worn(HAND) } = moment;
	const whole = solveWhole({ ...moment, crouch: 0 }, hip, size, dressed.isMirrored);
	const lain = lainAt(body, moment);
	const { x, y, scaleX = 1, scaleY = 1 } = whole.shadow;
	const wide = shown.width / 230 / size;
	return Object.assign(whole, {
		// It is so low that its shadow falls on the spot.
		shadow: { x: tilt ? 0 : x, y, scaleX: wide * scaleX, scaleY: wide * scaleY },
		// What has no neck and no knees bends as a whole.
		body: {
			angle: lain ? 0 : lean + head * 0.7,
			y: headUp * size - (lain ? lain.lower * shown.height : 0),
			scaleY: 1 - crouch / 260,
		},
		handR: beforeIt(body, thing),
		legL: { angle: legL },
		legR: { angle: legR },
	});
}

type Looks = ReturnType<typeof animalLooks>;

function picturesAt(
	body: Body,
	moment: Moment,
	dressed: Dressed,
	faceAt: (moment: Moment, dressed: Dressed) => Looks,
): Dress {
	const { options, shown, face } = body;
	const pictures: Record<string, Picture | null> = {};
	const lain = lainAt(body, moment);
	if (lain && dressed.worn("body") === shown) pictures.body = lain.picture;
	if (moment.shows) pictures.body = moment.shows;
	else if (face) {
		const { eyes, mouth } = faceAt(moment, dressed);
		if (eyes) pictures.eyes = eyes;
		if (mouth) pictures.mouth = mouth;
	}
	if (moment.thing !== undefined) pictures.thingR = moment.thing;
	const { mark } = moment.face && options.marks !== false ? expression(moment.face) : {};
	if (mark && FLOATING.has(mark)) pictures.mark = markPicture(mark);
	if (moment.puff) pictures.puff = puffPicture;
	return pictures;
}

/** What an animal's face shows. It remembers what that was: a pose is drawn in every frame. */
function facesOf({ options, face, unit }: Body) {
	const known = new Map<string, Looks>();
	return (moment: Moment, dressed: Dressed): Looks => {
		const { x, y } = gazeOf(moment, dressed);
		const gaze = { x: options.mirrored ? -x : x, y };
		const key = `${moment.face} ${moment.blink} ${moment.talking} ${gaze.x} ${gaze.y}`;
		const looks = known.get(key) ?? animalLooks(face!, unit, moment, gaze);
		known.set(key, looks);
		return looks;
	};
}

/**
 * An animal, a ghost, a robot, a thing with a will of its own: it makes the motions of a person with its whole picture.
 * Its feet stand at the origin. Bones: root > hip > body > head, handL, handR.
 */
export function creature(what: IconName | Picture, options: CreatureOptions = {}): Figure {
	if (isHead(what, options)) return upright(what, options);
	const body = bodyOf(what, options);
	const slots = slotsOf(body);
	const faceAt = facesOf(body);
	const asDrawn: Dressed = { worn: (name) => slots.find((slot) => slot.name === name)?.picture ?? null };
	const solve: Figure["solve"] = (moment, dressed = asDrawn) => ({
		bones: bonesAt(body, moment, dressed),
		pictures: picturesAt(body, moment, dressed, faceAt),
	});
	return { bones: standing(bonesOf(body), solve({}).bones), slots, solve, rest: {} };
}

/** A thing that can shake, fall, open, vanish and appear. It stands on its lower edge and throws no shadow of its own. */
export function prop(what: Picture): Figure {
	return { ...creature(what, { shadow: false, marks: false, hand: [0.4, 0] }), hasHands: false };
}
