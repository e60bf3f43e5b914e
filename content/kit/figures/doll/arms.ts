import type { Picture } from "../../../../engine/assets/picture";
import type { Point } from "../../../../engine/core/geometry";
import { ARM, type Bent, bendArm, type Forearm, stretchArm } from "../arm";
import type { Changes } from "../figure";
import { FOLDED } from "../folded";
import { gripOn, handleOf, turnedBy } from "../handles";
import { roomFor } from "../physique";
import type { Bend } from "../sleeves";
import { type Change, REST } from "../stance";
import { lifts, placeOf, touchedPlace } from "./handPlaces";
import type { Posture, Side } from "./posture";
import type { Trunk } from "./trunk";

const RADIANS = Math.PI / 180;

/** How an arm is held: the forearm that fits it best, how that leaves the elbow, and where its bones go. */
export interface Arm {
	readonly forearm: Forearm;
	readonly bend: Bend;
	readonly upper: Change;
	readonly elbow: Change;
	readonly hand: Change;
	/** The fingers before what it holds. */
	readonly grip: Change;
}

/** How an arm bends so that its hand is where it should be; `whole` is where the body stands. */
function bentAt(posture: Posture, trunk: Trunk, whole: Changes, side: Side, handle: Readonly<Point>): Bent {
	const { person, moment, dressed, held, both, meeting } = posture;
	const { form } = person;
	const on = touchedPlace(posture, trunk, whole, side);
	const place = on ?? placeOf(posture, trunk, side, handle);
	const far = on || both ? stretchArm(place, form.shoulders) : undefined;
	if (far) return far;
	const isFree = !on && !both && !meeting;
	// Before what hangs on the chest it would end in the air.
	const isEmpty = isFree && !held[side] && !moment.back && !dressed.worn("chest");
	const isFirm = !!both || lifts(posture, side, handle);
	return bendArm(place, form.shoulders, isFree ? roomFor(form) : 0, { isEmpty, isFirm });
}

/** An elbow that bends by so many degrees shows it. */
const BENDS = 30;
const bendOf = (degrees: number): Bend => (degrees > BENDS ? "out" : degrees < -BENDS ? "in" : "straight");

/** What the fingers of a hand lie on: the other one may have it. */
const grippedBy = ({ held, both }: Posture, side: Side): Picture | null =>
	held[side] ?? (both ? held[side === "L" ? "R" : "L"] : null);

/** Works out how an arm is held; `whole` is where the body stands. */
export function armOf(posture: Posture, trunk: Trunk, whole: Changes, side: Side): Arm {
	const { person, moment, both, isFolded } = posture;
	const outwards = side === "L" ? -1 : 1;
	const handle = handleOf(posture.held[side], person.grip, both && outwards);
	const { upper, lower, long, forearm, stretch } = bentAt(posture, trunk, whole, side, handle);
	const [turned, raised] = [(upper + lower) * RADIANS, upper * RADIANS];
	const [half, reach] = [ARM.upper * long, forearm * stretch];
	// Elbow and hand hang on the body, not on each other: a half that looks longer than it is would bend what hangs on it.
	const elbow = {
		x: trunk.shoulders + outwards * half * Math.sin(raised),
		y: -half * Math.cos(raised),
		angle: outwards * (upper + lower),
		scaleY: stretch,
	};
	// What it holds stays upright however the arm turns, and the fingers lie across its handle.
	const swing = outwards * (moment.swing ?? REST.swing);
	const held = turnedBy(handle, swing);
	const gripped = grippedBy(posture, side);
	return {
		forearm,
		bend: bendOf(lower),
		upper: { x: trunk.shoulders, angle: outwards * (isFolded ? FOLDED : upper), scaleY: long },
		elbow,
		hand: {
			x: elbow.x + outwards * reach * Math.sin(turned) - held.x,
			y: elbow.y - reach * Math.cos(turned) - held.y,
			angle: swing,
		},
		grip: { y: ARM.lower - forearm, angle: gripped ? gripOn(gripped, swing - elbow.angle) : 0 },
	};
}

// Written out: it is done for everybody in each frame.
export const armBones = ({ L, R }: Readonly<Record<Side, Arm>>): Changes => ({
	armL: L.upper,
	elbowL: L.elbow,
	handL: L.hand,
	gripL: L.grip,
	armR: R.upper,
	elbowR: R.elbow,
	handR: R.hand,
	gripR: R.grip,
});
