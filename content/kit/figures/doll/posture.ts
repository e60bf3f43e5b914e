import type { Picture } from "../../../../engine/assets/picture";
import { isFolded, meetingOf } from "../clasp";
import { dress, type Slot } from "../dress";
import type { Dressed } from "../figure";
import { inBothHands } from "../handles";
import type { Look } from "../look";
import { feeling } from "../mood";
import type { Moment } from "../stance";
import type { Person } from "./person";

/** The sides of a figure are those of its picture. */
export type Side = "L" | "R";
export const SIDES = ["L", "R"] as const;

/** What a figure shows in its slots at a moment; what isn't named stays as it is. */
export type Pictures = Record<string, Picture | null>;

/** What somebody does at a moment: his bones and his pictures both follow from it. */
export interface Posture {
	readonly person: Person;
	/** Where his knees point when he sits or kneels. */
	readonly knees: Look["knees"];
	/** What the motion asks for, as it suits him. */
	readonly moment: Moment;
	readonly dressed: Dressed;
	/** What he wears for this moment alone. */
	readonly changed: Pictures;
	readonly held: Readonly<Record<Side, Picture | null>>;
	/** Where both hands are that hold one thing. */
	readonly both: ReturnType<typeof inBothHands>;
	readonly isFolded: boolean;
	/** Where empty hands are that hold each other, and how. */
	readonly meeting: ReturnType<typeof meetingOf>;
}

const heldIn = (side: Side, { thing, thingSide }: Moment, dressed: Dressed): Picture | null =>
	thing !== undefined && (thingSide === "left") === (side === "L") ? thing : dressed.worn(`thing${side}`);

/** What a motion doesn't change stays as it is: he may have put something on. */
function changedBy({ look }: Moment, { name, look: own, home, worn }: Person): Pictures {
	const other = Object.entries(dress(name, { ...own, ...look }, home));
	return Object.fromEntries(other.filter(([slot, picture]) => picture !== worn[slot as Slot]));
}

const UNCHANGED: Pictures = {};

export function postureOf(person: Person, knees: Look["knees"], asked: Moment, dressed: Dressed): Posture {
	const moment = person.suited(feeling(asked, dressed, !!person.look.animal), dressed);
	const both = inBothHands(moment, dressed, person.grip);
	const folded = !both && isFolded(moment, dressed);
	return {
		person,
		knees,
		moment,
		dressed,
		changed: moment.look ? changedBy(moment, person) : UNCHANGED,
		held: { L: heldIn("L", moment, dressed), R: heldIn("R", moment, dressed) },
		both,
		isFolded: folded,
		meeting: both || folded ? undefined : meetingOf(moment, dressed),
	};
}

/** What he wears there at the moment, as one sees it from the front while he stands. */
export const frontOf = ({ changed, dressed }: Posture, slot: Slot): Picture | null =>
	slot in changed ? changed[slot] : dressed.worn(slot);
