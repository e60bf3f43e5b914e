import type { Picture } from "../../../../engine/assets/picture";
import type { Home } from "../../variety";
import { animalLooks } from "../animalFaces";
import { ANIMAL, faceOf, headOf } from "../dress";
import { expression, type Face, type Mouth, turnsEyes } from "../faces";
import { gazeOf } from "../gaze";
import { eyes, isMouth, mouth } from "../head";
import type { HeadName } from "../heads";
import type { Look } from "../look";
import { kept } from "../once";
import { frontOf, type Pictures, type Posture } from "./posture";

/** The unit in which the faces of animals are measured. */
export const UNIT = ANIMAL.size / 32;

/** The faces that somebody can make. */
export interface Faces {
	readonly make: (face: Face) => ReturnType<typeof faceOf>;
	/** The eyes of a face that looks somewhere, if they can: "-1 0 happy", or his own without a face. */
	readonly look: (where: string) => Picture | null;
	readonly say: (mouth: Mouth) => Picture;
	readonly blink: () => Picture;
}

const facesWith = (name: HeadName, look: Look, home: Home): Faces => ({
	make: kept((face: Face) => faceOf(name, look, face, home)),
	look: kept((where: string) => {
		const [x, y, face] = where.split(" ");
		const kind = face ? expression(face as Face).eyes : undefined;
		return face && !(kind && turnsEyes(kind))
			? null
			: eyes(name, look, home, kind, { x: Number(x), y: Number(y) });
	}),
	say: kept((kind: Mouth) => mouth(name, kind, look.skin)),
	blink: () => eyes(name, look, home, "closed"),
});

/** The faces of somebody on each head that he may wear: brows have its colour. */
export const facesOf = (name: HeadName, look: Look, home: Home): ((head: Picture | null) => Faces) =>
	kept((head: Picture | null) => facesOn(head, name, look, home));
const facesOn = (head: Picture | null, name: HeadName, look: Look, home: Home, forNow?: Look) => {
	const other = headOf(head);
	return facesWith(other?.name ?? name, { ...look, ...other, ...forNow }, home);
};

/** The face that he makes, where he looks, and whether he blinks or speaks. */
export function showFace(posture: Posture, shown: Pictures): void {
	const { person, moment, dressed } = posture;
	const { name, look, home } = person;
	const { face, free, blink, talking } = moment;
	const head = dressed.worn("head");
	// He has become an animal.
	if (head && !headOf(head)) {
		showMuzzle(posture, shown);
		return;
	}
	const { x, y } = gazeOf(moment, dressed);
	const where = x || y ? `${x} ${y}` : "";
	const faces = moment.look ? facesOn(head, name, look, home, moment.look) : person.facesOn(head);
	if (face) {
		const { gaze, lips, mark } = faces.make(face);
		shown.gaze = (where && !moment.look && faces.look(`${where} ${face}`)) || gaze;
		shown.lips = lips;
		shown.mark = mark;
	} else if (free && !moment.look && (look.face ?? "plain") === "plain") {
		// A face that a skin has made stays as it is.
		const { gaze, lips } = faces.make("plain");
		if (where && dressed.worn("gaze") === gaze) shown.gaze = faces.look(where);
		if (free.mouth && dressed.worn("lips") === lips) shown.lips = faces.say(free.mouth);
	}
	if (blink) shown.gaze = faces.blink();
	if (talking) shown.lips = faces.say("talk");
	if (isMouth(frontOf(posture, "hat"))) shown.lips = null;
}

/** The same of an animal's head: its icon has eyes and a mouth of its own. */
export function showMuzzle({ person, moment, dressed }: Posture, shown: Pictures): void {
	if (moment.face) shown.mark = person.facesOn(null).make(moment.face).mark;
	if (!person.muzzle) return;
	const looks = animalLooks(person.muzzle, UNIT, moment, gazeOf(moment, dressed));
	if (looks.eyes) shown.eyes = looks.eyes;
	if (looks.mouth) shown.mouth = looks.mouth;
}
