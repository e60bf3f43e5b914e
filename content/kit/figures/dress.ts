import type { Picture } from "../../../engine/assets/picture";
import { hung } from "../handle";
import { icon } from "../icons";
import { currentHome, type Home } from "../variety";
import { clothOf, fitFor, SKIN } from "./cloth";
import { BODY_BOX, type Cloth, type Clothes, drawBack, drawBody, drawSeated } from "./clothes";
import { type Color, colorOf, hairOn, type SkinColor } from "./colors";
import { expression, type Face } from "./faces";
import { eyes, head, markPicture, mouth } from "./head";
import type { HeadName } from "./heads";
import type { Seat } from "./lap";
import { armsOf, fingersOf, legOf, thighOf } from "./limbs";
import type { Look } from "./look";
import { manySided, piece } from "./views";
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

/** They swing around the legs of whoever stands. */
const SKIRTS: ReadonlySet<Clothes> = new Set(["tunic", "frock", "gown", "robe"]);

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
	| "thighL"
	| "thighR"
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

/** The colour of somebody's hair. */
export const hairOf = (name: HeadName, { hair }: Look) => (hair ? colorOf(hair) : hairOn(name));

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
	const { skin = SKIN, complexion = skin } = look;
	const clothes = fitFor(name, look.clothes ?? (cloth.tail ? "fur" : "shirt"));
	// Equal pieces must be one picture: a skin changes what differs, so that new shoes, flip-flops, socks or stockings leave the dress alone.
	const stockings = look.pose && look.pose !== "stands" ? cloth.stockings : undefined;
	const key = JSON.stringify([
		clothes,
		{ ...cloth, shoes: undefined, socks: undefined, flipFlops: undefined, stockings },
	]);
	const hasLegs = look.legs !== false && look.pose !== "kneels";
	const leg = hasLegs ? legOf(clothes, cloth, look.pose === "sits") : null;
	const thigh = hasLegs ? thighOf(clothes, cloth, look.pose === "sits") : null;
	return {
		shadow: shadowOf(look.shadow),
		legL: leg,
		legR: leg,
		thighL: thigh,
		thighR: thigh,
		...armsOf(clothes, cloth, key),
		body: bodyOf(clothes, cloth, key, look.pose),
		chest: look.wears ?? null,
		head: look.animal ? icon(look.animal, ANIMAL.size) : headPicture(name, complexion, look),
		...faceOf(name, look, look.face ?? "plain", home),
		hat: look.hat ?? null,
		thingL: (look.holdsIn === "left" && look.holds) || null,
		thingR: (look.holdsIn !== "left" && look.holds) || null,
		gripL: fingersOf(cloth, -1),
		gripR: fingersOf(cloth, 1),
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
		lips: look.animal ? null : mouth(name, shown.mouth, look.complexion ?? look.skin),
		mark: shown.mark ? markPicture(shown.mark) : null,
	};
}
