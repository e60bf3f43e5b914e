import type { Picture } from "../../../engine/assets/picture";
import type { BoneData, Pose, SlotData } from "../../../engine/skeleton/data";
import { type Home, household } from "../variety";
import { animalFace, animalLooks, faceSlots } from "./animalFaces";
import { ARM, bendArm, type Forearm, SHOULDER, stretchedTo } from "./arm";
import type { Knees } from "./aside";
import { mannerOf } from "./bearing";
import { isFolded, meetingOf } from "./clasp";
import { BODY_BOX } from "./clothes";
import { ANIMAL, BUILDS, dress, faceOf, hairOf, SKIN, type Slot, seenAs } from "./dress";
import { expression, type Face, type Mouth, turnsEyes } from "./faces";
import { type Changes, type Dressed, type Figure, standing } from "./figure";
import { FOLDED, FOLDED_BOX } from "./folded";
import { AHEAD, facingOf, GLANCES, gazeOf, TURNED } from "./gaze";
import { graspOf } from "./grasp";
import { gripOn, handleOf, holding, holdOn, inBothHands, isGrasped, turnedBy } from "./handles";
import { GRIP_BOX } from "./hands";
import { placeAt, roughly } from "./handsOn";
import { EYES_AT, eyes, HAT_AT, HEAD_AT, lyingHead, MOUTH_AT, mouth } from "./head";
import type { HeadName } from "./heads";
import { ANKLE, LEG_BOX, legAt } from "./legs";
import type { Look } from "./look";
import { type Suited, suitedTo } from "./mood";
import { type Physique, physiqueOf, proportionsOf, roomFor } from "./physique";
import { meet } from "./somebody";
import { type Change, KNEELING, LYING, type Moment, type Place, REST, SITTING, seatedAt } from "./stance";
import { puffPicture, SHADOW_AT, solveWhole } from "./whole";

/** Height of the hip. */
const HIP = 88;
/** Degrees by which a leg turns while its foot moves by one unit. */
const PER_UNIT = 180 / Math.PI / HIP;
const RADIANS = Math.PI / 180;
/** A hand at rest that holds something: beside the body, so that one sees it. */
const CARRYING: Place = [103, 20];
/** What nobody's hand may hide, counted from the hip. */
const FACE = { side: 74, mouth: 172, top: 270 };
/** A thing fills so much of its picture, counted from the middle. */
const INK = 0.42;

/** Hands count from the hip: those at the face are so much higher, as it is on its neck. */
const RAISED_HAND = 8;

/** Whether a hand would lie over what hangs on the chest. */
const isBefore = ([x, y]: Place) => x < 40 && y > 55;

/** Whether a hand brings something to the mouth. */
const isAtMouth = ([x, y]: Place) => x < 60 && y > 130;

/** Whether the arm of a hand goes up past the head, and the hair beside it. */
const isAtHead = (hand: Place | undefined) => !!hand && hand[1] > 150 && Math.abs(hand[0]) < 170;

/** How far the middle of a face and of a chest turns to where somebody looks, and a face goes up. */
const ASIDE = { face: 26, muzzle: 12, chest: 16 };
const RAISED = 7;
/** Half the width of a head, which is round. */
const HEAD_WIDE = 98;
/** By how many degrees he bends and leans there. */
const BENT = 5.5;
const LEANT = 3;
/** Whoever is turned so far lies. */
const LIES = 60;

/** Whose leg stands so much aslant takes a step: the foot no longer lies flat. */
const STRIDE = [14, 24] as const;

/** Whoever leans bends from the hips to the chest; what he wears below that hangs down to his feet. */
const SPINE = { with: "skirt", from: -30, to: 104 } as const;

/** Whoever leans also bows: his chest bends farther, and his hip goes out against it by so many units for each degree. */
const BOW = { hip: 2.2, most: 16, half: 7 } as const;
/** Whoever leans far already bows hardly more. */
const bowOf = (lean: number) =>
	((BOW.most * lean) / (Math.abs(lean) + BOW.half)) * (1 - 0.6 * share(Math.abs(lean), 8, 22));
/** A hand that is farther out than this holds or shows something beside the body. */
const BESIDE = [86, 104] as const;
/** The feet of whoever stands are apart: each leg stands so much aslant. */
const APART = 6;
/** How far a knee comes out over the toes when the hip goes down, and of the leg that carries nothing. */
const kneeOut = (down: number, free: number) =>
	Math.sqrt(Math.max(0, 33 ** 2 - (33 - Math.min(33, Math.max(0, down) / 2)) ** 2)) + 8 * free;
/** A leg is free once the hip is so far over the other one; it isn't all at once, or the knee would jump. */
const FREE = [0, 5] as const;

/** So much farther out is the knee of a leg that takes a step. */
const STEPS = 9;

/** The middle of a hand is so far from that of a face whose eye it leaves free. */
const BESIDE_EYES = 82;

/** Of what every phone shows, in world space. */
const MIDDLE = 375;

const POSES = {
	stands: {},
	sits: SITTING,
	kneels: KNEELING,
	lies: LYING,
} as const satisfies Record<string, Moment>;

/** Where a hand goes with a thing so that the face can be seen: beside it if the hand is rather there, or else below. */
function besideFace([x, y]: Place, thing: Picture | null, grip: number): Place {
	if (!thing) return [x, y];
	const { width, height, air = 0 } = thing;
	const [wide, high] = [width * INK * grip, 2 * (height / 2 - air) * INK * grip];
	const tooHigh = y + high - FACE.mouth;
	if (tooHigh <= 0 || y - high > FACE.top) return [x, y];
	const isBeside = share(x, 74, 104);
	const out = Math.max(0, FACE.side + wide - x) * share(tooHigh, 0, 30);
	// What is at the mouth goes up and down with each bite; what isn't is held well below.
	const down = tooHigh * (0.8 + 0.35 * share(x, 28, 50));
	return [x + out * isBeside, y - down * (1 - isBeside)];
}

/** How far a value has come from one to another, 0 to 1. */
const share = (value: number, from: number, to: number) =>
	Math.min(1, Math.max(0, (value - from) / (to - from)));

interface Build {
	readonly size: number;
	readonly head: number;
}
type Worn = ReturnType<typeof dress>;
/** The eyes and mouth of an animal's head; null for one without, undefined for a person. */
type Muzzle = ReturnType<typeof animalFace> | undefined;

/** The unit in which the faces of animals are measured. */
const UNIT = ANIMAL.size / 32;

/** The bones of a person of this build, feet at the origin. */
function bonesOf(build: Build, form: Physique, size: number, grip: number): BoneData[] {
	const { shoulders } = form;
	const [wide, high] = form.head;
	return [
		{ name: "root" },
		{ name: "shadow", parent: "root" },
		{ name: "puff", parent: "root", y: 200 * size },
		{ name: "hip", parent: "root", y: HIP * size, scaleX: size, scaleY: size },
		{ name: "legL", parent: "hip", x: -legAt(form) },
		{ name: "legR", parent: "hip", x: legAt(form), scaleX: -1 },
		{ name: "footL", parent: "legL", y: -ANKLE },
		{ name: "footR", parent: "legR", y: -ANKLE },
		{ name: "skirt", parent: "hip" },
		{ name: "body", parent: "hip" },
		{ name: "head", parent: "body", y: form.neck, scaleX: build.head * wide, scaleY: build.head * high },
		{ name: "face", parent: "head" },
		{ name: "mouth", parent: "face" },
		...(["L", "R"] as const).flatMap((side): BoneData[] => [
			{ name: `arm${side}`, parent: "body", x: side === "L" ? -shoulders : shoulders, y: SHOULDER.y },
			{ name: `elbow${side}`, parent: `arm${side}`, y: -ARM.upper },
			{ name: `hand${side}`, parent: `elbow${side}`, y: -ARM.lower, scaleX: grip, scaleY: grip },
			{ name: `grip${side}`, parent: `elbow${side}`, y: -ARM.lower },
		]),
	];
}

/** How much of the shade at his feet lies on whoever is a person: limbs and body have one colour, and the face none of it. */
const SHADED: Readonly<Record<string, number>> = {
	head: 0,
	face: 0,
	mouth: 0,
	puff: 0,
	legL: 0.2,
	legR: 0.45,
	shadow: 1,
};
const BODY_SHADED = 0.12;

/** What hangs on these bones, back to front. */
function slotsOf(worn: Worn, muzzle: Muzzle, form: Physique): SlotData[] {
	const slot = (key: Slot, bone: string, x = 0, y = 0): SlotData => ({
		name: key,
		bone,
		picture: worn[key] ?? undefined,
		x,
		y,
	});
	const onHead = (slot: SlotData): SlotData => ({ ...slot, round: HEAD_WIDE });
	const round = (key: Slot, bone: string, y: number) => onHead(slot(key, bone, 0, y));
	const fingers = (key: Slot, bone: string): SlotData => ({
		...slot(key, bone, 0, GRIP_BOX.y - GRIP_BOX.height / 2),
		withLast: true,
	});
	const forearm = (side: "L" | "R"): SlotData => slot(`lower${side}`, `elbow${side}`);
	const leg = (side: "L" | "R"): SlotData => ({
		...slot(`leg${side}`, `leg${side}`, 0, LEG_BOX.y - LEG_BOX.height / 2),
		bends: { with: `foot${side}`, joint: ANKLE, from: -ANKLE - 9, to: -ANKLE + 9 },
		bows: { from: 0, to: -ANKLE },
	});
	/** The same behind the body, once it is there. */
	const hidden = (slot: SlotData, name: string): SlotData => ({ ...slot, name, picture: undefined });
	const all: SlotData[] = [
		slot("shadow", "shadow", SHADOW_AT.x, SHADOW_AT.y),
		hidden(forearm("L"), "behindL"),
		hidden(slot("thingL", "handL", 0, 10), "hiddenL"),
		hidden(forearm("R"), "behindR"),
		hidden(slot("thingR", "handR", 0, 10), "hiddenR"),
		leg("L"),
		leg("R"),
		{ ...slot("body", "body", 0, BODY_BOX.y - BODY_BOX.height / 2), bends: SPINE, round: form.chest + 8 },
		slot("upperL", "armL"),
		slot("upperR", "armR"),
		{ ...slot("chest", "body", 0, 104), round: form.chest + 8 },
		round("head", "head", muzzle === undefined ? HEAD_AT : ANIMAL.middle),
		round("gaze", "face", EYES_AT),
		slot("lips", "mouth", 0, MOUTH_AT),
		...(muzzle ? faceSlots(muzzle, "head", ANIMAL.middle, UNIT).map(onHead) : []),
		round("hat", "head", HAT_AT),
		round("mark", "face", EYES_AT),
		{ name: "raisedL", bone: "armL" },
		{ name: "raisedR", bone: "armR" },
		forearm("L"),
		slot("thingL", "handL", 0, 10),
		fingers("gripL", "gripL"),
		{ ...forearm("L"), name: "overL", picture: undefined },
		forearm("R"),
		slot("thingR", "handR", 0, 10),
		fingers("gripR", "gripR"),
		{ ...forearm("R"), name: "overR", picture: undefined },
		{ name: "clasp", bone: "handR" },
		{ name: "folded", bone: "body", y: FOLDED_BOX.y - FOLDED_BOX.height / 2 },
		{ ...fingers("gripL", "gripL"), name: "besideL", picture: undefined, withLast: false },
		{ name: "puff", bone: "puff" },
	];
	return all.map((one) => ({ ...one, shaded: SHADED[one.bone] ?? BODY_SHADED }));
}

/** How far a foot is out that hangs from a knee, or lies behind one. */
const SEATED_FOOT = { sits: 26, kneels: 36 } as const;
/** From an ankle to beyond the toes, and half the width of what is dark in a shadow. */
const [TOES, DARK] = [44, 64];

/** How far aside the feet are of somebody whose knees point there. */
const FEET_ASIDE = { left: -76, ahead: 0, right: 76 } as const;

/** The dark of a shadow reaches from one foot to the other, wherever they stand. */
function belowFeet(shadow: Change, form: Physique, moment: Moment, aside: number): Change {
	const { legL = REST.legL, legR = REST.legR, tilt = REST.tilt, seat } = moment;
	if (tilt) return shadow;
	if (seat === "sits" && aside) {
		// Whoever sits lower than he would stand has his feet there.
		const down = Math.min(0, moment.up ?? REST.up);
		return { ...shadow, x: (shadow.x ?? 0) + aside, y: (shadow.y ?? 0) + down };
	}
	const out = legAt(form) + (seat ? SEATED_FOOT[seat] : 0);
	const farthest = out + Math.max(0, -legL, legR) / PER_UNIT;
	return { ...shadow, scaleX: (shadow.scaleX ?? 1) * Math.max(1, (farthest + TOES) / DARK) };
}

/** Which forearms the last moment needs that was worked out: it is shown next. */
type Forearms = Record<"L" | "R", Forearm>;

/** Works out how the bones stand at a moment. */
function solverOf(
	form: Physique,
	{ size, head }: Build,
	grip: number,
	worn: Worn,
	suited: Suited,
	isAnimal: boolean,
	forearms: Forearms,
	kneesOf: () => Look["knees"],
): Figure["solve"] {
	// A muzzle stands out, and would slide off its face.
	const sideways = isAnimal ? ASIDE.muzzle : ASIDE.face;
	const room = roomFor(form);
	/** A hand at the head goes along with it, and lies beside the eyes: `turn` and `face` say how far both are to its side. */
	const toHead = ([x, y]: Place, turn: number, face: number): Place => {
		const near = share(y, 120, 165) * (1 - share(Math.abs(x), 100, 140));
		const size = 1 - (1 - Math.min(1, head)) * near;
		const up = (y + RAISED_HAND * near - form.neck) * size;
		const atEyes = near * share(x, 44, 60) * share(up, 12, 36) * (1 - share(up, 110, 130));
		const out = x * size + Math.max(0, BESIDE_EYES * size + face - x * size) * atEyes;
		const angle = turn * near * RADIANS;
		return [out + up * Math.sin(angle), form.neck + up - out * Math.sin(angle)];
	};
	const asDrawn: Dressed = { worn: (key) => worn[key as Slot] };
	return (asked: Moment, dressed = asDrawn): Changes => {
		const moment = suited(asked, dressed);
		const { crouch = REST.crouch, seat, tilt } = moment;
		const stands = !seat && !tilt;
		const bowed = stands ? bowOf(moment.lean ?? REST.lean) : 0;
		const lean = (moment.lean ?? REST.lean) + bowed;
		const apart = stands ? APART : 0;
		const { legL = REST.legL, legR = REST.legR } = moment;
		const { head: nod = REST.head, headUp = REST.headUp, swing = REST.swing } = moment;
		const sway = (moment.sway ?? REST.sway) + BOW.hip * bowed;
		const { thing, thingSide = "right" } = moment;
		const { free = {} } = moment;
		const both = inBothHands(moment, dressed, grip);
		const folded = !both && isFolded(moment, dressed);
		const joined = both ?? meetingOf(moment, dressed);
		const arm = (side: typeof thingSide, slot: Slot, hand: Place | undefined, idle: Place = REST.handR) => {
			const held = thing !== undefined && side === thingSide ? thing : dressed.worn(slot);
			const rests = held ? CARRYING : isBefore(idle) && dressed.worn("chest") ? REST.handR : idle;
			const outwards = side === "left" ? -1 : 1;
			const handle = handleOf(held, grip, both && outwards);
			/** The thing stays upright however the arm turns, and the fingers lie across its handle. */
			const holds = ({ upper, lower }: ReturnType<typeof bendArm>) => {
				const angle = outwards * (swing - upper - lower);
				const gripped = held ?? (both && (thing ?? dressed.worn(side === "left" ? "thingR" : "thingL")));
				return {
					hand: holding(handle, angle),
					grip: { angle: gripped && !isAnimal ? gripOn(gripped, angle) : 0 },
				};
			};
			// What hangs from a hand hangs low, but off the ground: the arm is stretched.
			const low = hand || !held ? 0 : Math.min(handle.y - 8, 104 - held.height * INK * grip);
			const on = moment.touched?.[side === "left" ? "L" : "R"];
			if (on) {
				const there = placeAt(on, whole, HIP * size, size, leant, outwards);
				const bent = bendArm(there, form.shoulders, 0);
				forearms[side === "left" ? "L" : "R"] = bent.forearm;
				return { ...bent, long: stretchedTo(there, form.shoulders), ...holds(bent) };
			}
			const place = toHead(
				hand ?? [rests[0], rests[1] - Math.max(0, low)],
				-headTurn * outwards,
				Math.max(0, sideways * ahead * outwards),
			);
			const [beside, above] = besideFace(place, held, grip);
			// What he touches or shows beside him stays where it is.
			const bow = outwards * bowed * share(beside, ...BESIDE);
			// Behind a stout body, too, the elbow is seen beside it.
			const hidden = (hand ?? rests)[2] === "behind" ? Math.max(0, form.belly - form.shoulders) : 0;
			const out = beside - bow * (BOW.hip - above * RADIANS) + 0.4 * hidden;
			const up = above - bow * beside * RADIANS;
			// The thing stays where it is: the hand goes to its handle.
			const { x, y } = isAtMouth(place) ? turnedBy(handle, outwards * swing) : handle;
			const bent = bendArm(
				[out + outwards * x, up + y],
				form.shoulders,
				joined ? 0 : room,
				// Before what hangs on the chest it would end in the air.
				!held && !joined && !moment.back && !dressed.worn("chest"),
			);
			forearms[side === "left" ? "L" : "R"] = bent.forearm;
			return { ...bent, long: 1, ...holds(bent) };
		};
		const own = GLANCES[free.glance ?? "ahead"];
		const to = moment.tilt || moment.back === true ? AHEAD : facingOf(free, dressed);
		const facing = to?.x ?? 0;
		const aside = facing || own.x;
		const ahead = aside * Math.sign(moment.turn ?? 1);
		const headTurn = nod - BENT * facing;
		const leant = lean - LEANT * facing;
		const whole = solveWhole(moment, HIP * size, size, dressed.isMirrored, sway);
		const { handL, handR } = joined ?? moment;
		const left = arm("left", "thingL", handL, free.handL);
		const right = arm("right", "thingR", handR, free.handR);
		// The feet stay below the hip that moves aside.
		const stays = -sway * PER_UNIT;
		// Both toes point to where somebody looks.
		const turned = { L: ahead > TURNED && !moment.seat, R: ahead < -TURNED && !moment.seat };
		const knee = (step: number, over: number) =>
			seat ? 0 : -kneeOut(crouch, share(over, ...FREE)) - STEPS * share(Math.abs(step), ...STRIDE);
		const foot = (side: "L" | "R", step: number, angle: number) => ({
			angle: (turned[side] === (side === "L") ? angle : -angle) * (1 - share(Math.abs(step), ...STRIDE)),
		});
		/** A leg aslant would end above the ground. */
		const long = (angle: number) => HIP * (1 - Math.cos(angle * RADIANS));
		const [slantL, slantR] = [legL + stays - apart, legR + stays + apart];
		return Object.assign(whole, {
			shadow: belowFeet(whole.shadow, form, moment, FEET_ASIDE[kneesOf() ?? "ahead"] * size),
			legL: {
				y: crouch - long(slantL - legL),
				angle: slantL,
				scaleX: turned.L ? -1 : 1,
				bow: knee(legL, sway),
			},
			legR: {
				y: crouch - long(slantR - legR),
				angle: slantR,
				scaleX: turned.R ? -1 : 1,
				bow: knee(legR, -sway),
			},
			footL: foot("L", legL, slantL),
			footR: foot("R", legR, slantR),
			skirt: { angle: 0.55 * stays },
			body: { angle: leant, aside: ASIDE.chest * ahead },
			head: { y: headUp, angle: headTurn, aside: sideways * ahead },
			face: { y: RAISED * (to ?? own).y, aside: sideways * ahead },
			// It is so narrow that it only moves.
			mouth: { x: sideways * ahead },
			armL: { angle: folded ? -FOLDED : -left.upper, scaleY: left.long },
			elbowL: { angle: -left.lower, scaleY: left.stretch },
			handL: left.hand,
			gripL: left.grip,
			armR: { angle: folded ? FOLDED : right.upper, scaleY: right.long },
			elbowR: { angle: right.lower, scaleY: right.stretch },
			handR: right.hand,
			gripR: right.grip,
		});
	};
}

/** Remembers what has been made: a pose is drawn in every frame. */
function kept<Key, Made>(make: (key: Key) => Made): (key: Key) => Made {
	const made = new Map<Key, Made>();
	return (key) => {
		const known = made.get(key) ?? make(key);
		made.set(key, known);
		return known;
	};
}

/** What a hand holds at a moment. */
const heldIn = (side: "L" | "R", { thing, thingSide }: Moment, pose: Pose): Picture | null =>
	thing !== undefined && (thingSide === "left") === (side === "L") ? thing : pose.worn(`thing${side}`);

/** Changes the pictures as a moment has them: face, clothes, back, what is held. */
function showerOf(
	name: HeadName,
	look: Look,
	worn: Worn,
	muzzle: Muzzle,
	home: Home,
	suited: Suited,
	forearms: Readonly<Forearms>,
	kneesOf: () => Look["knees"],
): Figure["show"] {
	const { animal } = look;
	const ownFace = kept((face: Face) => faceOf(name, look, face, home));
	/** The eyes of a face that looks somewhere, if they can; without a face, his own. */
	const looking = kept((key: string) => {
		const [x, y, face] = key.split(" ");
		const kind = face ? expression(face as Face).eyes : undefined;
		return animal || (face && !(kind && turnsEyes(kind)))
			? null
			: eyes(name, look, home, kind, { x: Number(x), y: Number(y) });
	});
	const own = kept((kind: Mouth) => mouth(name, kind, look.skin));

	return (asked: Moment, pose: Pose) => {
		const moment = suited(asked, pose);
		const gaze = gazeOf(moment, pose);
		const to = gaze.x || gaze.y ? `${gaze.x} ${gaze.y}` : "";
		const now = moment.look ? { ...look, ...moment.look } : look;
		const other = moment.look ? dress(name, now, home) : worn;
		// What the motion doesn't change stays as it is: the figure may have put something on.
		const isOther = (key: Slot) => other[key] !== worn[key];
		const front = (key: Slot) => (isOther(key) ? other[key] : pose.worn(key));
		if (moment.look) for (const key in other) if (isOther(key as Slot)) pose.picture(key, other[key as Slot]);
		if (moment.face) {
			const face = moment.look ? faceOf(name, now, moment.face, home) : ownFace(moment.face);
			pose.picture("gaze", (to && !moment.look && looking(`${to} ${moment.face}`)) || face.gaze);
			pose.picture("lips", face.lips);
			pose.picture("mark", face.mark);
		}
		const hair = hairOf(name, now);
		const { free } = moment;
		// A face that a motion or a skin has made stays as it is.
		const isPlain = free && !animal && !moment.face && !moment.look && (look.face ?? "plain") === "plain";
		if (isPlain && to && pose.worn("gaze") === worn.gaze) pose.picture("gaze", looking(to));
		if (isPlain && free.mouth && pose.worn("lips") === worn.lips) pose.picture("lips", own(free.mouth));
		if (muzzle) {
			const { eyes: open, mouth: said } = animalLooks(muzzle, UNIT, moment, gaze);
			if (open) pose.picture("eyes", open);
			if (said) pose.picture("mouth", said);
		}
		if (moment.blink && !animal) pose.picture("gaze", eyes(name, now, home, "closed"));
		if (moment.talking && !animal) pose.picture("lips", mouth(name, "talk", now.skin));
		const { seat, back } = moment;
		if (seat || (back && !animal)) {
			const knees = kneesOf();
			const ahead = seat && (seenAs(seat, front("body")) ?? front("body"));
			const aside = knees && knees !== "ahead" && !back && ahead ? seenAs(knees, ahead) : undefined;
			const seated = aside ?? ahead;
			if (seated) pose.picture("body", seated);
			for (const key of seat ? (["legL", "legR"] as const) : []) {
				const shin = seat === "kneels" ? null : (seenAs("sits", front(key)) ?? front(key));
				const turned = aside && shin && seenAs(`${knees as Knees} ${key === "legL" ? "far" : "near"}`, shin);
				if (shin !== undefined) pose.picture(key, turned || shin);
			}
			if (back && !animal) {
				const [head, body] = [seenAs("back", front("head")), seenAs("back", seated || front("body"))];
				if (body) pose.picture("body", body);
				pose.picture("chest", null);
				if (back !== "peeps") {
					if (head) pose.picture("head", head);
					for (const key of ["gaze", "lips", "mark"]) pose.picture(key, null);
				}
			}
		}
		if (moment.thing !== undefined) {
			pose.picture(moment.thingSide === "left" ? "thingL" : "thingR", moment.thing);
		}
		/** Part of a hand is behind what it holds, and part of it before that. */
		const holds = (side: "L" | "R", hold: ReturnType<typeof holdOn>, grip = `grip${side}`) => {
			if (hold === "hangs") return;
			const behind = seenAs(`${hold === "pinches" ? "cups" : "round"} ${ARM.lower}`, front(`lower${side}`));
			const before = seenAs(hold === "round" ? "hand round" : "hand lies", front(`grip${side}`));
			if (behind) pose.picture(`lower${side}`, behind);
			if (before) pose.picture(grip, before);
		};
		for (const side of ["L", "R"] as const) {
			const held = heldIn(side, moment, pose);
			if (!held) continue;
			if (!animal) {
				holds(side, holdOn(held));
				continue;
			}
			if (!isGrasped(held)) continue;
			pose.picture(`over${side}`, front(`lower${side}`));
			// Whoever fades away has one arm and not two.
			if (moment.seen !== undefined) pose.picture(`lower${side}`, null);
			pose.picture(`grip${side}`, null);
		}
		const { tilt = 0 } = moment;
		if (Math.abs(tilt) > LIES && !moment.back && !animal && (pose.worn("head") ?? worn.head) === worn.head) {
			const lying = lyingHead(name, now.skin ?? SKIN, hair, tilt);
			if (lying) pose.picture("head", lying);
		}
		const isBeside =
			inBothHands(moment, pose) && !(moment.thing ? moment.thingSide === "left" : pose.worn("thingL"));
		if (isBeside) pose.picture("besideL", front("gripL"));
		const folded = isFolded(moment, pose) && seenAs("folded", front("lowerR"));
		if (folded) {
			pose.picture("folded", folded);
			for (const key of ["lowerL", "lowerR"]) pose.picture(key, null);
		}
		const meeting = !folded && meetingOf(moment, pose);
		if (meeting) pose.picture("clasp", seenAs(meeting.clasp, front("gripR")) ?? null);
		for (const side of meeting || folded ? [] : (["L", "R"] as const)) {
			if (heldIn(side, moment, pose)) continue;
			const hand = seenAs(
				`${moment.clings && !moment.touched ? "closed" : graspOf(side, moment, look.face)} ${forearms[side]}`,
				front(`lower${side}`),
			);
			if (hand) pose.picture(`lower${side}`, hand);
		}
		if (isBeside && !animal) holds("L", "lies", "besideL");
		for (const side of moment.back ? [] : (["L", "R"] as const)) {
			const isFull = moment.thing && (moment.thingSide === "left") === (side === "L");
			const [asks, held] = [moment[`hand${side}`], isFull ? moment.thing : front(`thing${side}`)];
			if ((asks ?? (held ? undefined : free?.[`hand${side}`]))?.[2] !== "behind") continue;
			pose.picture(`behind${side}`, front(`lower${side}`));
			pose.picture(`lower${side}`, null);
			pose.picture(`hidden${side}`, held);
			pose.picture(`thing${side}`, null);
			pose.picture(`over${side}`, null);
		}
		if (Math.abs(tilt) > LIES && !moment.back) {
			const upper = tilt > 0 ? "legR" : "legL";
			const bent = seenAs("lies", front(upper));
			if (bent) pose.picture(upper, bent);
			const fallen = seenAs("lies", front("body"));
			if (fallen) pose.picture("body", fallen);
		}
		if (moment.puff) pose.picture("puff", puffPicture);
		// An arm whose hand is at the head isn't cut off by the hair.
		if (!moment.back) {
			if (isAtHead(roughly(moment, "L") ?? moment.handL)) pose.picture("raisedL", front("upperL") ?? null);
			if (isAtHead(roughly(moment, "R") ?? moment.handR)) pose.picture("raisedR", front("upperR") ?? null);
		}
	};
}

/**
 * A person: a head of the icon set on a simple body, feet at the origin, some 430 high (a child 300).
 * Bones: root > hip > body > head, armL > elbowL > handL, armR > elbowR > handR, and hip > legL, legR; L is the left
 * side of the picture. `scale` makes it larger or smaller, and `grip` the things in its hands.
 */
export function doll(name: HeadName, asked: Look = {}, { scale = 1, grip = 1 } = {}): Figure {
	const home = household();
	home.people ??= [];
	const self = meet(home.people, asked.self ?? { head: name, look: asked });
	const look: Look = { ...asked, self };
	const own = BUILDS[look.build ?? "plain"];
	const form = physiqueOf(name, look);
	const [larger, smaller] = proportionsOf(name, look);
	const build = {
		size: own.size * larger,
		head: look.animal && own.head > 1 ? ANIMAL.small : own.head * smaller,
	};
	const size = build.size * scale;
	const worn = dress(name, look, home);
	const mood = (face: Face) => faceOf(name, look, face, home);
	// Moods leave those alone who have a face of their own.
	const feels: Suited = look.animal
		? (moment) => moment
		: suitedTo(mood("worried").gaze, look.face ? undefined : mood("friendly").lips);
	const { pose } = look;
	const suited: Suited =
		pose === "sits" || pose === "kneels"
			? (moment, dressed) => seatedAt(pose, feels(moment, dressed))
			: feels;
	const muzzle = look.animal ? animalFace(look.animal) : undefined;
	const forearms: Forearms = { L: ARM.lower, R: ARM.lower };
	let { knees } = look;
	const solve = solverOf(
		form,
		{ size, head: build.head },
		grip,
		worn,
		suited,
		!!look.animal,
		forearms,
		() => knees,
	);
	const rest: Moment = POSES[look.pose ?? "stands"];
	return {
		bones: standing(bonesOf(build, form, size, grip), solve(rest)),
		slots: slotsOf(worn, muzzle, form),
		solve,
		rest,
		ahead: look.animal ? undefined : [eyes(name, look, home, "closed")],
		manner: look.pose && look.pose !== "stands" ? undefined : mannerOf(name, look),
		show: showerOf(name, look, worn, muzzle, home, suited, forearms, () => knees),
		placed: (node) => {
			const { x } = node.toWorld({ x: 0, y: 0 });
			// A scene that is still being built has its origin in the middle.
			knees ??= x > (node.inPlay ? MIDDLE : 0) ? "left" : "right";
		},
		home,
		reach: { feet: HIP * size, hair: (form.neck + 200 * build.head * form.head[1]) * size },
	};
}
