import type { BoneData, SlotData } from "../../../../engine/skeleton/data";
import { faceSlots } from "../animalFaces";
import { ARM, SHOULDER } from "../arm";
import { BODY_BOX } from "../clothes";
import { ANIMAL, type Slot } from "../dress";
import { FOLDED_BOX } from "../folded";
import { GRIP_BOX } from "../hands";
import { EYES_AT, HAT_AT, HEAD_AT, MOUTH_AT } from "../head";
import { ANKLE, LEG_BOX, THIGH_BOX } from "../legs";
import { SHADOW_AT } from "../whole";
import { UNIT } from "./face";
import { HIP } from "./legs";
import type { Person } from "./person";
import { SIDES, type Side } from "./posture";
import { roundOf } from "./trunk";

/** Half the width of a head, which is round. */
const HEAD_WIDE = 98;

/** Whoever leans bends from the hips to the chest; what he wears below that hangs down to his feet. */
const SPINE = { with: "skirt", from: -30, to: 104 } as const;

/** How much of the shade at his feet lies on whoever is a person: limbs and body have one colour, and the face none of it. */
const SHADED: Readonly<Record<string, number>> = {
	head: 0,
	face: 0,
	mouth: 0,
	puff: 0,
	legL: 0.2,
	legR: 0.45,
	thighL: 0.2,
	thighR: 0.45,
	shadow: 1,
};
const BODY_SHADED = 0.12;

/** The joints of a person, feet at the origin, before he stands in any way. */
export function bonesOf({ form, size, headSize, grip }: Person): BoneData[] {
	const { shoulders } = form;
	const [wide, high] = form.head;
	return [
		{ name: "root" },
		{ name: "shadow", parent: "root" },
		{ name: "puff", parent: "root", y: 200 * size },
		{ name: "hip", parent: "root", y: HIP * size, scaleX: size, scaleY: size },
		...SIDES.flatMap((side): BoneData[] =>
			["thigh", "leg", "foot"].map((joint) => ({
				name: `${joint}${side}`,
				parent: "hip",
				scaleX: side === "L" ? 1 : -1,
			})),
		),
		{ name: "skirt", parent: "hip" },
		{ name: "body", parent: "hip" },
		{ name: "head", parent: "body", y: form.neck, scaleX: headSize * wide, scaleY: headSize * high },
		{ name: "face", parent: "head" },
		{ name: "mouth", parent: "face" },
		...SIDES.flatMap((side): BoneData[] => [
			{ name: `arm${side}`, parent: "body", x: side === "L" ? -shoulders : shoulders, y: SHOULDER.y },
			{ name: `elbow${side}`, parent: "body", x: side === "L" ? -shoulders : shoulders, y: SHOULDER.y },
			{
				name: `hand${side}`,
				parent: "body",
				x: side === "L" ? -shoulders : shoulders,
				y: SHOULDER.y,
				scaleX: grip,
				scaleY: grip,
			},
			{ name: `grip${side}`, parent: `elbow${side}`, y: -ARM.lower },
		]),
	];
}

const slot = (name: string, bone: string, x = 0, y = 0): SlotData => ({ name, bone, x, y });

/** A shin with its foot, and the thigh before it. */
const leg = (side: Side): SlotData[] => [
	{
		...slot(`leg${side}`, `leg${side}`, 0, LEG_BOX.y - LEG_BOX.height / 2),
		bends: { with: `foot${side}`, joint: ANKLE, from: -ANKLE - 5, to: -ANKLE + 5 },
	},
	slot(`thigh${side}`, `thigh${side}`, 0, THIGH_BOX.y - THIGH_BOX.height / 2),
];

const fingers = (name: string, side: Side): SlotData =>
	slot(name, `grip${side}`, 0, GRIP_BOX.y - GRIP_BOX.height / 2);

/** An arm behind the body, with what it holds there. */
const behindBody = (side: Side): SlotData[] => [
	slot(`behind${side}`, `elbow${side}`),
	slot(`hidden${side}`, `hand${side}`, 0, 10),
];

/** A forearm, and around what it holds the fingers. */
const beforeBody = (side: Side): SlotData[] => [
	slot(`lower${side}`, `elbow${side}`),
	slot(`thing${side}`, `hand${side}`, 0, 10),
	{ ...fingers(`grip${side}`, side), withLast: true },
];

function headSlots({ muzzle }: Person): SlotData[] {
	const round = (name: string, bone: string, y: number) => ({ ...slot(name, bone, 0, y), round: HEAD_WIDE });
	return [
		round("head", "head", muzzle === undefined ? HEAD_AT : ANIMAL.middle),
		round("gaze", "face", EYES_AT),
		slot("lips", "mouth", 0, MOUTH_AT),
		...(muzzle ? faceSlots(muzzle, "head", ANIMAL.middle, UNIT) : []).map((one) => ({
			...one,
			round: HEAD_WIDE,
		})),
		round("hat", "head", HAT_AT),
		round("mark", "face", EYES_AT),
	];
}

/** What hangs on the bones, back to front. */
export function slotsOf(person: Person): SlotData[] {
	const { worn, form } = person;
	const round = roundOf(form);
	const all: SlotData[] = [
		slot("shadow", "shadow", SHADOW_AT.x, SHADOW_AT.y),
		...behindBody("L"),
		...behindBody("R"),
		...leg("L"),
		...leg("R"),
		{ ...slot("body", "body", 0, BODY_BOX.y - BODY_BOX.height / 2), bends: SPINE, round },
		slot("upperL", "armL"),
		slot("upperR", "armR"),
		{ ...slot("chest", "body", 0, 104), round },
		...headSlots(person),
		slot("raisedL", "armL"),
		slot("raisedR", "armR"),
		...beforeBody("L"),
		...beforeBody("R"),
		slot("clasp", "handR"),
		slot("folded", "body", 0, FOLDED_BOX.y - FOLDED_BOX.height / 2),
		fingers("besideL", "L"),
		slot("puff", "puff"),
	];
	return all.map((one) => ({
		...one,
		picture: worn[one.name as Slot] ?? undefined,
		shaded: SHADED[one.bone] ?? BODY_SHADED,
	}));
}
