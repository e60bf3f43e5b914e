import type { Picture } from "../../../../engine/assets/picture";
import type { Home } from "../../variety";
import { animalLooks } from "../animalFaces";
import { ANIMAL, faceOf } from "../dress";
import { expression, type Face, type Mouth, turnsEyes } from "../faces";
import { gazeOf } from "../gaze";
import { eyes, mouth } from "../head";
import type { HeadName } from "../heads";
import type { Look } from "../look";
import { kept } from "../once";
import type { Pictures, Posture } from "./posture";

/** The unit in which the faces of animals are measured. */
export const UNIT = ANIMAL.size / 32;

/** The faces that somebody can make. */
export interface Faces {
	readonly make: (face: Face) => ReturnType<typeof faceOf>;
	/** The eyes of a face that looks somewhere, if they can: "-1 0 happy", or his own without a face. */
	readonly look: (where: string) => Picture | null;
	readonly say: (mouth: Mouth) => Picture;
}

export const facesOf = (name: HeadName, look: Look, home: Home): Faces => ({
	make: kept((face: Face) => faceOf(name, look, face, home)),
	look: kept((where: string) => {
		const [x, y, face] = where.split(" ");
		const kind = face ? expression(face as Face).eyes : undefined;
		return face && !(kind && turnsEyes(kind))
			? null
			: eyes(name, look, home, kind, { x: Number(x), y: Number(y) });
	}),
	say: kept((kind: Mouth) => mouth(name, kind, look.skin)),
});

/** The face that he makes, where he looks, and whether he blinks or speaks. */
export function showFace({ person, moment, dressed }: Posture, shown: Pictures): void {
	const { name, look, home, worn, faces } = person;
	const { face, free, blink, talking } = moment;
	const { x, y } = gazeOf(moment, dressed);
	const where = x || y ? `${x} ${y}` : "";
	const now = moment.look ? { ...look, ...moment.look } : look;
	if (face) {
		const { gaze, lips, mark } = moment.look ? faceOf(name, now, face, home) : faces.make(face);
		shown.gaze = (where && !moment.look && faces.look(`${where} ${face}`)) || gaze;
		shown.lips = lips;
		shown.mark = mark;
	} else if (free && !moment.look && (look.face ?? "plain") === "plain") {
		// A face that a skin has made stays as it is.
		if (where && dressed.worn("gaze") === worn.gaze) shown.gaze = faces.look(where);
		if (free.mouth && dressed.worn("lips") === worn.lips) shown.lips = faces.say(free.mouth);
	}
	if (blink) shown.gaze = eyes(name, now, home, "closed");
	if (talking) shown.lips = mouth(name, "talk", now.skin);
}

/** The same of an animal's head: its icon has eyes and a mouth of its own. */
export function showMuzzle({ person, moment, dressed }: Posture, shown: Pictures): void {
	if (moment.face) shown.mark = person.faces.make(moment.face).mark;
	if (!person.muzzle) return;
	const looks = animalLooks(person.muzzle, UNIT, moment, gazeOf(moment, dressed));
	if (looks.eyes) shown.eyes = looks.eyes;
	if (looks.mouth) shown.mouth = looks.mouth;
}
