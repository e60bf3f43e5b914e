import type { Picture } from "../../../engine/assets/picture";
import { ARM } from "./arm";
import type { Knees, Which } from "./aside";
import { CLASP_BOX, drawClasp } from "./clasp";
import type { Cloth, Clothes } from "./clothes";
import { drawFolded, FOLDED_BOX } from "./folded";
import { drawGrip, GRIP_BOX, type Grasp, type Hold } from "./hands";
import {
	ASIDE_BOX,
	BENT_BOX,
	drawBentLeg,
	drawLowerLeg,
	drawShin,
	drawShinAside,
	drawThigh,
	LEG_BOX,
	SHIN_BOX,
	THIGH_BOX,
} from "./legs";
import { drawPawOn } from "./paws";
import { kneeAt } from "./physique";
import {
	ARM_BOX,
	type Bend,
	drawLowerArm,
	drawUpperArm,
	forearmOf,
	HAND_BOX,
	handOf,
	reachingBox,
} from "./sleeves";
import { manySided, piece, type Reaching, type View } from "./views";

/** What is seen of a leg when somebody sits. */
function shinOf(clothes: Clothes, cloth: Cloth): Picture {
	const below = drawShin(clothes, cloth);
	return manySided(
		piece(`shin ${below}`, SHIN_BOX, () => below),
		(view) => {
			const [knees, which] = view.split(" ") as [Knees, Which | undefined];
			const aside = which && drawShinAside(clothes, cloth, knees, which);
			return aside ? piece(`shin ${aside}`, ASIDE_BOX, () => aside) : undefined;
		},
	);
}

/** The upper half of a leg; nothing of somebody who always sits, who has it on his lap. */
export function thighOf(clothes: Clothes, cloth: Cloth, isSeated: boolean): Picture | null {
	if (isSeated) return null;
	const drawn = drawThigh(clothes, cloth);
	return piece(`thigh ${drawn}`, THIGH_BOX, () => drawn);
}

/** A leg of somebody who stands, from the knee down, or of somebody who always sits. */
export function legOf(clothes: Clothes, cloth: Cloth, isSeated: boolean): Picture {
	const drawn = drawLowerLeg(clothes, cloth);
	// Equal legs of different people may have their knees elsewhere when they sit.
	const standing = piece(`leg ${kneeAt(cloth.form)} ${drawn}`, LEG_BOX, () => drawn);
	return manySided(isSeated ? shinOf(clothes, cloth) : standing, (view) => {
		if (view === "sits") return shinOf(clothes, cloth);
		const bent = view === "lies" && drawBentLeg(clothes, cloth);
		return bent ? piece(`bent ${bent}`, BENT_BOX, () => bent) : undefined;
	});
}

/** It is as somebody's hands are drawn at first. */
const PLAIN_HAND = `closed ${ARM.lower} straight`;
const isForearm = (view: View): view is Reaching => view.includes(" ") && view !== PLAIN_HAND;

/** Both halves of both arms, with their hands: `key` tells these clothes from all others. */
export function armsOf(clothes: Clothes, cloth: Cloth, key: string) {
	const upper = (thumb: number) =>
		piece(`arm ${thumb} ${key}`, ARM_BOX, () => drawUpperArm(clothes, cloth, thumb));
	const folded = () =>
		piece(`folded ${key}`, FOLDED_BOX, () => drawFolded(forearmOf(clothes, cloth), cloth.form.shoulders));
	const reaching = (view: Reaching, thumb: number) => {
		const [grasp, long, bend] = view.split(" ") as [Grasp, string, Bend];
		const forearm = Number(long);
		return piece(`hand ${view} ${thumb} ${key}`, reachingBox(forearm), () =>
			drawLowerArm(clothes, cloth, thumb, { grasp, long: forearm, bend }),
		);
	};
	const lower = (thumb: number) =>
		manySided(
			piece(`hand ${thumb} ${key}`, HAND_BOX, () => drawLowerArm(clothes, cloth, thumb)),
			(view) => (view === "folded" ? folded() : isForearm(view) ? reaching(view, thumb) : undefined),
		);
	// The thumbs of hanging hands lie before the body.
	return { upperL: upper(1), upperR: upper(-1), lowerL: lower(1), lowerR: lower(-1) };
}

/** The fingers of one hand, before what it holds, or both hands that hold each other. */
export function fingersOf(cloth: Cloth, side: number): Picture {
	const skin = handOf(cloth);
	const holding = (hold: Hold) =>
		cloth.paws
			? piece(`grip paw ${hold} ${side} ${skin}`, GRIP_BOX, () => drawPawOn(skin, hold, side))
			: piece(`grip ${hold} ${side} ${skin}`, GRIP_BOX, () => drawGrip(skin, hold, side));
	return manySided(holding("hangs"), (view) => {
		if (view === "folds" || view === "prays")
			return piece(`${view} ${skin}`, CLASP_BOX, () => drawClasp(view, skin));
		return view === "hand round" ? holding("round") : view === "hand lies" ? holding("lies") : undefined;
	});
}
