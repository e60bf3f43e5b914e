import type { Picture } from "../../../engine/assets/picture";
import type { Face } from "./faces";
import type { Dressed, Figure } from "./figure";
import { TURNED } from "./gaze";
import { kept } from "./once";
import { type Moment, otherHanded } from "./stance";
import { touching } from "./touch";

/** Where somebody wears his mood: nothing is seen there, but his poses know it. */
const MOOD = "mood";
const faces = new WeakMap<Picture, Face>();
const signOf = kept((face: Face): Picture => {
	const sign = { name: `mood ${face}`, width: 1, height: 1 };
	faces.set(sign, face);
	return sign;
});

/** The same figure in a mood that its resting poses show as well, whatever face they have themselves. */
export const inMood = (figure: Figure, face: Face): Figure => ({
	...figure,
	slots: [...figure.slots, { name: MOOD, bone: "root", picture: signOf(face) }],
});

/** What a motion asks for, with the face of the mood that somebody has got. An animal's head shows it in no other way. */
export function feeling(asked: Moment, dressed: Dressed, isAnimal: boolean): Moment {
	const sign = dressed.worn(MOOD);
	const isShown = asked.face ? asked.yields && asked.face !== "asleep" : isAnimal;
	return sign && isShown ? { ...asked, face: faces.get(sign) } : asked;
}

/** What a motion asks for, as it suits somebody's mood and whoever he looks at. */
export type Suited = (moment: Moment, dressed: Dressed) => Moment;

/** Who speaks with one hand holds it out to the one whom he looks at. */
function towards(moment: Moment, facing: number): Moment {
	const { handL, handR } = moment;
	const isOther = facing < 0 ? handR && !handL : handL && !handR;
	return isOther && Math.abs(facing) > TURNED ? otherHanded(moment) : moment;
}

/** Whoever wears the eyes of somebody in trouble behaves like it; whoever has a glad mouth frets no more. */
export const suitedTo =
	(troubled: Picture | null, glad: Picture | null | undefined): Suited =>
	(asked, dressed) => {
		const moment = touching(asked, dressed);
		const { free, frets, talking } = moment;
		if (!free?.worry) return moment;
		const smiles = dressed.worn("lips") === glad;
		if (frets && smiles)
			return { ...moment, frets: false, face: undefined, handL: undefined, handR: undefined };
		if (frets || (dressed.worn("gaze") === troubled && !(glad && smiles))) {
			const { stance, face } = free.worry;
			return {
				...moment,
				// Whoever sits only bends.
				...(moment.seat ? { lean: stance.lean } : stance),
				handL: dressed.worn("thingL") ? moment.handL : stance.handL,
				handR: dressed.worn("thingR") || moment.thing ? moment.handR : stance.handR,
				face: frets && moment.face === "worried" ? face : (moment.face ?? face),
			};
		}
		return talking === undefined || !dressed.facing ? moment : towards(moment, dressed.facing.x);
	};
