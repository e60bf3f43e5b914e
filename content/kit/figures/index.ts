/**
 * People, animals and things that move. A level's figure is one line:
 *
 *     skeleton("nan", doll(HEAD, { top: "blue" }), { idle: breathe, "4264_3": cheer })
 *
 * Words that a level writes here (clothes, colours, faces, builds) are never the name of an icon: each text in quotes
 * that is one ships it.
 */
export { inTwoHands } from "../handle";
export { clothesNames } from "./clothes";
export type { Color, SkinColor } from "./colors";
export { type CreatureOptions, creature, heightOf, prop } from "./creature";
export { doll } from "./doll/doll";
export { changedFace, garment } from "./dress";
export { drawEyes, type Face, faceNames } from "./faces";
export { type Figure, HAND, LEFT_HAND, type Motions, skeleton } from "./figure";
export { fingersRound } from "./fingersRound";
export { handsOn } from "./handsOn";
export { headphones, isWig, lowHat, otherMouth, pulledDown, wig } from "./head";
export { type HeadName, headCut, headNames } from "./heads";
export { type Bow, littleArm, littleLeg } from "./littleLimbs";
export type { Look } from "./look";
export { inMood } from "./mood";
export {
	holding,
	holdingOn,
	isAsleep,
	keeping,
	type Motion,
	type MotionOptions,
	motion,
	swing,
	through,
	wider,
} from "./motion";
export * from "./motions";
export { halfOf, inStance, pictureOf } from "./pictureOf";
export { bust, portrait, wholePerson } from "./portrait";
export { aside, posing, turnedAway, watching } from "./posing";
export { BEHIND, FOLDED_ARMS, type Moment, type Stance } from "./stance";
export { nearShadow, paleShadow, SHADOW_AT, shadowPicture, thingShadow } from "./whole";
