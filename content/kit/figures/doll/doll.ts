import type { Node } from "../../../../engine";
import { mannerOf } from "../bearing";
import { type Dressed, type Figure, type Posed, standing } from "../figure";
import { eyes } from "../head";
import type { HeadName } from "../heads";
import type { Look } from "../look";
import { KNEELING, LYING, type Moment, SITTING } from "../stance";
import { puffPicture, solveWhole } from "../whole";
import { armBones, armOf } from "./arms";
import { showFace, showMuzzle } from "./face";
import { showHands } from "./hands";
import { belowFeet, HIP, legBones } from "./legs";
import { type Person, personOf } from "./person";
import { postureOf } from "./posture";
import { bonesOf, slotsOf } from "./rig";
import { showBody } from "./seat";
import { trunkBones, trunkOf } from "./trunk";

/** The middle of what every phone shows, in world space. */
const MIDDLE = 375;

const POSES = {
	stands: {},
	sits: SITTING,
	kneels: KNEELING,
	lies: LYING,
} as const satisfies Record<string, Moment>;

/** Works out how somebody is seen at a moment, whose knees point there when he sits. */
function posed(person: Person, knees: Look["knees"], asked: Moment, dressed: Dressed): Posed {
	const posture = postureOf(person, knees, asked, dressed);
	const { moment, changed } = posture;
	const { size, look } = person;
	const trunk = trunkOf(posture);
	const whole = solveWhole(moment, HIP * size, size, dressed.isMirrored, trunk.sway);
	const arms = { L: armOf(posture, trunk, whole, "L"), R: armOf(posture, trunk, whole, "R") };

	const pictures = { ...changed };
	(look.animal ? showMuzzle : showFace)(posture, pictures);
	showBody(posture, pictures);
	showHands(posture, arms, pictures);
	if (moment.puff) pictures.puff = puffPicture;

	const shadow = belowFeet(whole.shadow, posture);
	const bones = Object.assign(
		whole,
		{ shadow },
		legBones(posture, trunk),
		trunkBones(posture, trunk),
		armBones(arms),
	);
	return { bones, pictures };
}

/**
 * A person: a head of the icon set on a simple body, feet at the origin, some 430 high (a child 300).
 * Bones: root > hip > body > head, armL > elbowL > handL, armR > elbowR > handR, and hip > legL, legR; L is the left
 * side of the picture. `scale` makes it larger or smaller, and `grip` the things in its hands.
 */
export function doll(name: HeadName, asked: Look = {}, { scale = 1, grip = 1 } = {}): Figure {
	const person = personOf(name, asked, scale, grip);
	const { look, home, size, headSize, form, worn } = person;
	const standsThere: Dressed = { worn: (slot) => worn[slot as keyof typeof worn] ?? null };
	const solveWith =
		(knees: Look["knees"]): Figure["solve"] =>
		(moment, dressed = standsThere) =>
			posed(person, knees, moment, dressed);
	const solve = solveWith(look.knees);
	const rest: Moment = POSES[look.pose ?? "stands"];
	const figure: Figure = {
		bones: standing(bonesOf(person), solve(rest).bones),
		slots: slotsOf(person),
		solve,
		rest,
		ahead: look.animal ? undefined : [eyes(name, look, home, "closed")],
		manner: look.pose && look.pose !== "stands" ? undefined : mannerOf(name, look),
		home,
		reach: { feet: HIP * size, hair: (form.neck + 200 * headSize * form.head[1]) * size },
	};
	if (look.knees) return figure;
	let placed: Figure | undefined;
	const kneesAt = (node: Node) => {
		const { x } = node.toWorld({ x: 0, y: 0 });
		// A scene that is still being built has its origin in the middle.
		return x > (node.inPlay ? MIDDLE : 0) ? "left" : "right";
	};
	// He keeps them there wherever he goes.
	return { ...figure, placed: (node) => (placed ??= { ...figure, solve: solveWith(kneesAt(node)) }) };
}
