import type { Picture } from "../../../../engine/assets/picture";
import { currentHome, type Home } from "../../variety";
import { animalFace } from "../animalFaces";
import { clothing } from "../clothes";
import { ANIMAL, BUILDS, dress, faceOf } from "../dress";
import type { Face } from "../faces";
import type { HeadName } from "../heads";
import type { Look } from "../look";
import { type Suited, suitedTo } from "../mood";
import { type Physique, physiqueOf, proportionsOf } from "../physique";
import { meet } from "../somebody";
import { seatedAt } from "../stance";
import { type Faces, facesOf } from "./face";

/** Somebody as he is made: what stays the same whatever he does. */
export interface Person {
	readonly name: HeadName;
	readonly look: Look;
	readonly home: Home;
	readonly form: Physique;
	/** His trousers end above the knee, and are wide there. */
	readonly isInShorts: boolean;
	/** How large his body is against that of a plain grown-up, the head on it, and the things in his hands. */
	readonly size: number;
	readonly headSize: number;
	readonly grip: number;
	/** All that he consists of while he stands there. */
	readonly worn: ReturnType<typeof dress>;
	/** The faces that he can make on the head that he wears. */
	readonly facesOn: (head: Picture | null) => Faces;
	/** The eyes and mouth of an animal's head; null for one without, undefined for a person. */
	readonly muzzle: ReturnType<typeof animalFace> | undefined;
	readonly suited: Suited;
}

/** What a motion asks for, as it suits his mood and the way he always sits. */
function suitedFor(name: HeadName, look: Look, home: Home): Suited {
	const mood = (face: Face) => faceOf(name, look, face, home);
	// Moods leave those alone who have a face of their own.
	const feels: Suited = look.animal
		? (moment) => moment
		: suitedTo(mood("worried").gaze, look.face ? undefined : mood("friendly").lips);
	const { pose } = look;
	return pose === "sits" || pose === "kneels"
		? (moment, dressed) => seatedAt(pose, feels(moment, dressed))
		: feels;
}

export function personOf(name: HeadName, asked: Look, scale: number, grip: number): Person {
	const home = currentHome();
	const self = meet(home, asked.self ?? { head: name, look: asked });
	const look: Look = { ...asked, self };
	const build = BUILDS[look.build ?? "plain"];
	const [larger, smaller] = proportionsOf(name, look);
	return {
		name,
		look,
		home,
		form: physiqueOf(name, look),
		isInShorts: clothing(look.clothes ?? "shirt").legs === "short",
		size: build.size * larger * scale,
		headSize: look.animal && build.head > 1 ? ANIMAL.small : build.head * smaller,
		grip,
		worn: dress(name, look, home),
		facesOn: facesOf(name, look, home),
		muzzle: look.animal ? animalFace(look.animal) : undefined,
		suited: suitedFor(name, look, home),
	};
}
