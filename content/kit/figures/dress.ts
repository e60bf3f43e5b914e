import type { Picture } from "../../../engine/assets/picture";
import { hung } from "../handle";
import { icon } from "../icons";
import { at, dark, drawing, light } from "../shapes";
import { currentHome, type Home } from "../variety";
import { ARM, type Forearm } from "./arm";
import type { Knees, Which } from "./aside";
import { CLASP_BOX, type Clasp, drawClasp } from "./clasp";
import { BODY_BOX, type Cloth, type Clothes, drawBack, drawBody, drawSeated } from "./clothes";
import { type Color, colorOf, hairOn, type SkinColor, skinOf } from "./colors";
import { expression, type Face } from "./faces";
import { drawFolded, FOLDED_BOX } from "./folded";
import { furOf } from "./fur";
import { drawGrip, GRIP_BOX, type Grasp, type Hold } from "./hands";
import { eyes, head, markPicture, mouth } from "./head";
import type { HeadName } from "./heads";
import type { Seat } from "./lap";
import {
	ASIDE_BOX,
	BENT_BOX,
	drawBentLeg,
	drawLeg,
	drawShin,
	drawShinAside,
	LEG_BOX,
	SHIN_BOX,
} from "./legs";
import type { Look } from "./look";
import { kept, once } from "./once";
import { drawPawOn } from "./paws";
import { kneeAt, physiqueOf, styleOf, wornBelow, wovenFor } from "./physique";
import {
	ARM_BOX,
	type Bend,
	drawLowerArm,
	drawUpperArm,
	fleshOf,
	forearmOf,
	HAND_BOX,
	reachingBox,
} from "./sleeves";
import { shadowOf } from "./whole";

/** An animal's head: how large its icon is, how high its middle lies on the neck, and how much larger it is on a small body. */
export const ANIMAL = { size: 232, middle: 96, small: 1.14 };

/** What the builds of people make larger or smaller. */
export const BUILDS = {
	plain: { size: 1, head: 1 },
	tall: { size: 1.12, head: 0.94 },
	thin: { size: 1.02, head: 0.96 },
	fat: { size: 1, head: 1 },
	small: { size: 0.68, head: 1.12 },
	tiny: { size: 0.44, head: 1.35 },
} as const;

/** A piece of clothing, drawn around the point of its box that hangs on the bone. */
function piece(
	key: string,
	box: { width: number; height: number; x: number; y: number },
	draw: () => string,
): Picture {
	return once(key, () =>
		drawing(key.split(" ", 1)[0], box.width, box.height, () => at(box.x, box.y, draw())),
	);
}

/** A hand on a forearm of that length, and how its elbow bends. */
type Reaching = `${Grasp} ${Forearm} ${Bend}`;

type View =
	"back" | "lies" | "folded" | Clasp | `hand ${Hold}` | Reaching | Seat | Knees | `${Knees} ${Which}`;

/** It is as somebody's hands are drawn at first. */
const PLAIN_HAND = `closed ${ARM.lower} straight`;

const isForearm = (view: View): view is Reaching => view.includes(" ") && view !== PLAIN_HAND;

/** How else a head or a garment can be seen, whichever skin it comes from. */
const views = new WeakMap<Picture, (view: View) => Picture | undefined>();

/** The same from behind, of somebody who sits, kneels or lies, or a hand that opens, if it looks different then. */
export const seenAs = (view: View, front: Picture | null): Picture | undefined =>
	front ? views.get(front)?.(view) : undefined;

function manySided(front: Picture, other: (view: View) => Picture | undefined): Picture {
	if (!views.has(front)) views.set(front, kept(other));
	return front;
}

/** What covers the body, as one sees it from the front. */
function bodyOf(clothes: Clothes, cloth: Cloth, key: string, pose: Look["pose"]): Picture {
	const seated = (seat: Seat) =>
		manySided(
			piece(`body ${seat} ${key}`, BODY_BOX, () => drawSeated(clothes, cloth, seat)),
			(view) =>
				view === "back"
					? piece(`back ${seat} ${key}`, BODY_BOX, () => drawSeated(clothes, cloth, seat, true))
					: !cloth.paws && (view === "left" || view === "right")
						? piece(`body ${seat} ${view} ${cloth.shoes} ${key}`, BODY_BOX, () =>
								drawSeated(clothes, cloth, seat, false, view),
							)
						: undefined,
		);
	if (pose === "sits" || pose === "kneels") return seated(pose);
	return manySided(
		piece(`body ${key}`, BODY_BOX, () => drawBody(clothes, cloth)),
		(view) => {
			if (view === "sits" || view === "kneels") return seated(view);
			if (view === "back") return piece(`back ${key}`, BODY_BOX, () => drawBack(clothes, cloth));
			if (view !== "lies" || !SKIRTS.has(clothes)) return undefined;
			const lying = { ...cloth, isLying: true };
			return piece(`body lies ${key}`, BODY_BOX, () => drawBody(clothes, lying));
		},
	);
}

/** The places of a person's pictures, back to front but for the head's. */
export type Slot =
	| "shadow"
	| "legL"
	| "legR"
	| "upperL"
	| "upperR"
	| "lowerL"
	| "lowerR"
	| "body"
	| "chest"
	| "head"
	| "gaze"
	| "lips"
	| "mark"
	| "hat"
	| "thingL"
	| "thingR"
	| "gripL"
	| "gripR";

export const SKIN = "fair";
/** A long shirt would look like a dress on a man: he wears a jacket of that kind. */
const fitFor = (name: HeadName, clothes: Clothes): Clothes =>
	clothes === "tunic" && /^(old-man|man|boy)(-|$)/.test(name) ? "jacket" : clothes;
/** The colour of somebody's hair. */
export const hairOf = (name: HeadName, { hair }: Look) => (hair ? colorOf(hair) : hairOn(name));

/** Nobody wears shoes with them, unless a level says so. */
const BAREFOOT: ReadonlySet<Look["clothes"]> = new Set(["swimsuit", "trunks", "towel", "fur"]);

/** Everybody has his own trousers and shoes to them. */
const EVERYDAY: ReadonlySet<Look["clothes"]> = new Set([
	"shirt",
	"tshirt",
	"sporty",
	"tunic",
	"jacket",
	"frock",
	"overalls",
	"apron",
]);

/** They swing around the legs of whoever stands. */
const SKIRTS: ReadonlySet<Clothes> = new Set(["tunic", "frock", "gown", "robe"]);

/** They have one colour from the neck down. */
const ONE_PIECE: ReadonlySet<Look["clothes"]> = new Set(["frock", "gown", "spacesuit"]);

/** Nothing of the skin is seen in a suit for space. */
const GLOVES = "#8d9bb0";

/** What everybody has in his own style. */
const STYLED: ReadonlySet<Look["clothes"]> = new Set(["shirt", "tshirt", "tunic", "frock"]);

/** What the clothes of a look are painted with. */
function clothOf(name: HeadName, look: Look): Cloth {
	const fur = look.animal && furOf(look.animal);
	const { clothes = fur ? "fur" : "shirt", skin = SKIN, top = "blue" } = look;
	const woven = look.pattern || fur || !STYLED.has(clothes) ? undefined : wovenFor(look);
	const pattern = look.pattern ?? woven;
	const [trousers, footwear] = EVERYDAY.has(clothes) ? wornBelow(name, look) : (["navy", "black"] as const);
	const { shoes = BAREFOOT.has(clothes) ? "none" : footwear } = look;
	const isSealed = clothes === "spacesuit";
	const flesh = isSealed ? GLOVES : fur && !look.skin ? dark(fur.limbs, 0.08) : skinOf(skin)[0];
	const isBare = fur && clothes === "fur";
	return {
		top: colorOf(look.top ?? (isBare ? fur.body : top)),
		bottom: colorOf(look.bottom ?? (ONE_PIECE.has(clothes) ? top : trousers)),
		trim: colorOf(look.trim ?? (isBare ? fur.belly : "white")),
		shoes: shoes === "none" ? flesh : colorOf(shoes),
		skin: flesh,
		form: physiqueOf(name, look),
		pattern,
		ink: woven && light(colorOf(look.top ?? top), 0.3),
		style: (!look.pattern && STYLED.has(clothes) && styleOf(look)) || undefined,
		paws: fur ? true : undefined,
		tail: isBare ? fur.tail : undefined,
	};
}

/** Of whom a head is, and in which colours. */
interface Head {
	readonly name: HeadName;
	readonly skin: SkinColor;
	readonly hair?: Color;
}
const heads = new WeakMap<Picture, Head>();
/** Whose head a picture shows; nothing for that of an animal. */
export const headOf = (shown: Picture | null): Head | undefined => (shown ? heads.get(shown) : undefined);

function headPicture(name: HeadName, skin: SkinColor, look: Look): Picture {
	const hair = hairOf(name, look);
	const shown = head(name, skin, hair, "plain");
	heads.set(shown, { name, skin, hair: look.hair });
	return manySided(shown, (view) => (view === "back" ? head(name, skin, hair, "back") : undefined));
}

/** All pictures that somebody of this look consists of. */
export function dress(name: HeadName, look: Look, home: Home = currentHome()): Record<Slot, Picture | null> {
	const cloth = clothOf(name, look);
	const { skin = SKIN } = look;
	const clothes = fitFor(name, look.clothes ?? (cloth.tail ? "fur" : "shirt"));
	// Equal pieces must be one picture: a skin changes what differs, so that new shoes leave the dress alone.
	const key = JSON.stringify([clothes, { ...cloth, shoes: undefined }]);
	const drawn = drawLeg(clothes, cloth);
	// Equal legs of different people may have their knees elsewhere when they sit.
	const standing = piece(`leg ${kneeAt(cloth.form)} ${drawn}`, LEG_BOX, () => drawn);
	let shin: Picture | undefined;
	const seated = () => {
		const below = shin ? undefined : drawShin(clothes, cloth);
		if (below)
			shin = manySided(
				piece(`shin ${below}`, SHIN_BOX, () => below),
				(view) => {
					const [knees, which] = view.split(" ") as [Knees, Which | undefined];
					const aside = which && drawShinAside(clothes, cloth, knees, which);
					return aside ? piece(`shin ${aside}`, ASIDE_BOX, () => aside) : undefined;
				},
			);
		return shin;
	};
	const leg =
		look.legs === false || look.pose === "kneels"
			? null
			: manySided((look.pose === "sits" && seated()) || standing, (view) => {
					if (view === "sits") return seated();
					const bent = view === "lies" && drawBentLeg(clothes, cloth);
					return bent ? piece(`bent ${bent}`, BENT_BOX, () => bent) : undefined;
				});
	const upper = (thumb: number) =>
		piece(`arm ${thumb} ${key}`, ARM_BOX, () => drawUpperArm(clothes, cloth, thumb));
	const fingers = fleshOf(cloth);
	const gripping = (hold: Hold, side: number) =>
		cloth.paws
			? piece(`grip paw ${hold} ${side} ${fingers}`, GRIP_BOX, () => drawPawOn(fingers, hold, side))
			: piece(`grip ${hold} ${side} ${fingers}`, GRIP_BOX, () => drawGrip(fingers, hold, side));
	const grip = (side: number) =>
		manySided(gripping("hangs", side), (view) => {
			if (view === "folds" || view === "prays")
				return piece(`${view} ${fingers}`, CLASP_BOX, () => drawClasp(view, fingers));
			const hold = view === "hand round" ? "round" : view === "hand lies" ? "lies" : undefined;
			return hold && gripping(hold, side);
		});
	const reaching = (view: Reaching, thumb: number) => {
		const [grasp, long, bend] = view.split(" ") as [Grasp, string, Bend];
		const forearm = Number(long);
		return piece(`hand ${view} ${thumb} ${key}`, reachingBox(forearm), () =>
			drawLowerArm(clothes, cloth, thumb, { grasp, long: forearm, bend }),
		);
	};
	// The thumbs of hanging hands lie before the body.
	const lower = (thumb: number) =>
		manySided(
			piece(`hand ${thumb} ${key}`, HAND_BOX, () => drawLowerArm(clothes, cloth, thumb)),
			(view) =>
				view === "folded"
					? piece(`folded ${key}`, FOLDED_BOX, () =>
							drawFolded(forearmOf(clothes, cloth), cloth.form.shoulders),
						)
					: isForearm(view)
						? reaching(view, thumb)
						: undefined,
		);
	return {
		shadow: shadowOf(look.shadow),
		legL: leg,
		legR: leg,
		upperL: upper(1),
		upperR: upper(-1),
		lowerL: lower(1),
		lowerR: lower(-1),
		body: bodyOf(clothes, cloth, key, look.pose),
		chest: look.wears ?? null,
		head: look.animal ? icon(look.animal, ANIMAL.size) : headPicture(name, skin, look),
		...faceOf(name, look, look.face ?? "plain", home),
		hat: look.hat ?? null,
		thingL: (look.holdsIn === "left" && look.holds) || null,
		thingR: (look.holdsIn !== "left" && look.holds) || null,
		gripL: grip(-1),
		gripR: grip(1),
	};
}

/** Clothes without anybody in them, as they hang somewhere. */
export function garment(look: Look): Picture {
	const cloth = { ...clothOf("person", look), isEmpty: true };
	const body = piece(`body ${JSON.stringify([look.clothes, cloth])}`, BODY_BOX, () =>
		drawBody(look.clothes ?? "shirt", cloth),
	);
	return { ...body, is: { held: hung() } };
}

/** What a mood changes about somebody who only stands there: no more than this face does about the plain one. */
export function changedFace(
	name: HeadName,
	look: Look,
	face: Face,
): Readonly<Record<string, Picture | null>> {
	const { gaze, lips, mark } = faceOf(name, look, face);
	return expression(face).eyes ? { gaze, lips, mark } : { lips };
}

/** What a face consists of, for this head and its hair. */
export function faceOf(name: HeadName, look: Look, face: Face, home: Home = currentHome()) {
	const shown = expression(face);
	return {
		gaze: look.animal ? null : eyes(name, look, home, shown.eyes),
		lips: look.animal ? null : mouth(name, shown.mouth, look.skin),
		mark: shown.mark ? markPicture(shown.mark) : null,
	};
}
