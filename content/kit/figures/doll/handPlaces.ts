import type { Picture } from "../../../../engine/assets/picture";
import type { Point } from "../../../../engine/core/geometry";
import { isOpenMouthed } from "../faces";
import type { Changes } from "../figure";
import { turnedBy } from "../handles";
import { placeAt } from "../handsOn";
import { type Place, REST } from "../stance";
import { HIP } from "./legs";
import type { Person } from "./person";
import type { Posture, Side } from "./posture";
import { BOW, share, type Trunk } from "./trunk";

const RADIANS = Math.PI / 180;

/** A hand at rest that holds something: beside the body, so that one sees it. */
const CARRYING: Place = [103, 20];
/** The same hand when the thing stands up from it: one sees the forearm below. */
const LIFTING: Place = [108, 76];
/** What stands up less from a hand hangs beside the body with it. */
const STANDS = 14;
/** What nobody's hand may hide, counted from the hip. */
const FACE = { side: 74, top: 270, air: 10 };
/** A thing fills so much of its picture, counted from the middle: there is air round icons. */
const inkOf = ({ width, height }: Picture) => (width === height ? 0.42 : 0.5);
/** Hands count from the hip: those at the face are so much higher, as it is on its neck. */
const RAISED_HAND = 8;
/** The middle of a hand is so far from that of a face whose eye it leaves free. */
const BESIDE_EYES = 82;
/** A hand no farther out than this lies on the mouth, and one that is farther out beside it; beside an open one almost any. */
const ON_MOUTH = { closed: [24, 36], open: [0, 8] } as const;
/** A hand that is farther out than this holds or shows something beside the body. */
const BESIDE = [86, 104] as const;

/** Whether a hand would lie over what hangs on the chest. */
const isBefore = ([x, y]: Place) => x < 40 && y > 55;
/** Whether a hand brings something to the mouth. */
const isAtMouth = ([x, y]: Place) => x < 60 && y > 130;

/** Where a hand goes with a thing so that the face can be seen: beside it if the hand is rather there, or else below. */
function besideFace([x, y]: Place, thing: Picture | null, { form, grip }: Person): Place {
	if (!thing) return [x, y];
	const { width, height, air = 0 } = thing;
	const ink = inkOf(thing) * grip;
	const [wide, high] = [width * ink, 2 * (height / 2 - air) * ink];
	const tooHigh = y + high - form.neck + FACE.air;
	if (tooHigh <= 0 || y - high > FACE.top) return [x, y];
	const isBeside = share(x, 74, 104);
	const out = Math.max(0, FACE.side + wide - x) * share(tooHigh, 0, 30);
	// What is at the mouth goes up and down with each bite; what isn't is held well below.
	const isEaten = share(y, 157, 168) * (1 - share(x, 28, 50));
	const down = tooHigh * (1.15 - 0.35 * isEaten);
	return [x + out * isBeside, y - down * (1 - isBeside)];
}

/**
 * A hand at the head goes along with it, and lies beside eyes and mouth, or on the mouth: `turn` and `face` say how far both are
 * to its side.
 */
function atHead(
	[x, y]: Place,
	{ form, headSize }: Person,
	turn: number,
	face: number,
	mouth: keyof typeof ON_MOUTH,
): Place {
	const near = share(y, 120, 165) * (1 - share(Math.abs(x), 100, 140));
	const size = 1 - (1 - Math.min(1, headSize)) * near;
	const up = (y + RAISED_HAND * near - form.neck) * size;
	const atFace = near * share(up, 12, 36) * (1 - share(up, 110, 130));
	const [on, off] = ON_MOUTH[mouth];
	const beside = share(x, on, off);
	const aside = beside * Math.max(0, BESIDE_EYES * size + Math.max(0, face) - x * size) + (1 - beside) * face;
	const out = x * size + aside * atFace;
	const angle = turn * near * RADIANS;
	return [out + up * Math.sin(angle), form.neck + up - out * Math.sin(angle)];
}

/** An empty hand at the chin lies so far below it, and leaves the mouth free. */
const BELOW_CHIN = { closed: 16, open: 28 };
/** No arm reaches higher above its own head: the hand would end on the face. */
const HIGHEST = 240;
const offFace = ([x, y, hidden]: Place, mouth: keyof typeof BELOW_CHIN): Place => {
	const isAtChin = share(y, 118, 136) * (1 - share(y, 157, 166)) * (1 - share(Math.abs(x), 44, 60));
	const tooHigh = Math.max(0, y - HIGHEST) * (1 - share(Math.abs(x), 100, 140));
	return [x, y - BELOW_CHIN[mouth] * isAtChin - tooHigh, hidden];
};

/** Whether a hand that has nothing else to do lifts what stands up from its handle. */
export const lifts = ({ moment, both, held }: Posture, side: Side, { y }: Readonly<Point>) =>
	!moment[`hand${side}`] && !both && !!held[side] && y < -STANDS;

/** Where somebody wants to have a hand, before what it holds is in the way. */
function asked(posture: Posture, side: Side, handle: Readonly<Point>): Place {
	const { person, moment, dressed, held, both, meeting } = posture;
	const { x, y } = handle;
	const key = `hand${side}` as const;
	const hand = (both ?? meeting ?? moment)[key];
	if (hand) return hand;
	const idle = moment.free?.[key] ?? REST[key];
	if (!held[side]) return isBefore(idle) && dressed.worn("chest") ? REST[key] : idle;
	if (lifts(posture, side, handle)) return [LIFTING[0] - (side === "L" ? -x : x), LIFTING[1] - y];
	// What hangs from a hand hangs low, but off the ground: the arm is stretched.
	const hangs = Math.min(y - 8, 104 - held[side].height * inkOf(held[side]) * person.grip);
	return [CARRYING[0], CARRYING[1] - Math.max(0, hangs)];
}

/** Where a hand goes, seen from a body that leans; `handle` is where it takes hold of what it has. */
export function placeOf(posture: Posture, trunk: Trunk, side: Side, handle: Readonly<Point>): Place {
	const { person, moment, held, both } = posture;
	const outwards = side === "L" ? -1 : 1;
	const hand = asked(posture, side, handle);
	// Who speaks keeps it free for the whole line.
	const isOpen = moment.talking !== undefined || isOpenMouthed(moment.face ?? person.look.face ?? "plain");
	const mouth = !held[side] && isOpen ? "open" : "closed";
	const free = held[side] || both ? hand : offFace(hand, mouth);
	const place = atHead(free, person, -trunk.nod * outwards, trunk.face.aside * outwards, mouth);
	const [beside, above] = besideFace(place, held[side], person);
	// What he touches or shows beside him stays where it is; what both hands have before him goes along.
	const bow = both ? 0 : outwards * trunk.bowed * share(beside, ...BESIDE);
	// Behind a stout body, too, the elbow is seen beside it.
	const hidden = hand[2] === "behind" ? Math.max(0, person.form.belly - person.form.shoulders) : 0;
	// The thing stays where it is: the hand goes to its handle.
	const { x, y } = isAtMouth(place) ? turnedBy(handle, outwards * (moment.swing ?? REST.swing)) : handle;
	return [
		beside - bow * (BOW.hip - above * RADIANS) + 0.4 * hidden + outwards * x,
		above - bow * beside * RADIANS + y,
	];
}

/** Where a hand touches something of the scene, seen from shoulders that haven't turned. */
export function touchedPlace(
	{ person, moment }: Posture,
	trunk: Trunk,
	whole: Changes,
	side: Side,
): Place | undefined {
	const on = moment.touched?.[side];
	if (!on) return;
	const outwards = side === "L" ? -1 : 1;
	const [out, up] = placeAt(on, whole, HIP * person.size, person.size, trunk.lean, outwards);
	return [out - outwards * trunk.shoulders, up];
}
