import type { Picture } from "../../../../engine/assets/picture";
import { graspOf } from "../grasp";
import { holdOn } from "../handles";
import { roughly } from "../handsOn";
import type { Place } from "../stance";
import { seenAs } from "../views";
import type { Arm } from "./arms";
import { frontOf, type Pictures, type Posture, SIDES, type Side } from "./posture";

type Hold = ReturnType<typeof holdOn>;

/** What is worn on the head and higher than this hangs down over the shoulders. */
const CURTAIN = 300;
/** Arms come out below hair that hangs to the ground, and below a cape; other hair doesn't cut them off. */
const coversShoulders = (posture: Posture): boolean =>
	(frontOf(posture, "hat")?.height ?? 0) > CURTAIN ||
	(frontOf(posture, "chest")?.width ?? 0) > 2 * posture.person.form.shoulders;
/** Whether the arm of a hand goes up past the head, and the hair beside it. */
const isAtHead = (hand: Place | undefined) => !!hand && hand[1] > 150 && Math.abs(hand[0]) < 170;

/** How a hand looks behind what it holds in these ways. */
const BEHIND_IT = { hangs: "closed", pinches: "cups", round: "round", lies: "round" } as const;

/** Part of a hand is behind what it holds. Gives what is seen of it before that. */
function holding(
	posture: Posture,
	side: Side,
	{ forearm, bend }: Arm,
	hold: Hold,
	shown: Pictures,
): Picture | null {
	const behind = seenAs(`${BEHIND_IT[hold]} ${forearm} ${bend}`, frontOf(posture, `lower${side}`));
	if (behind) shown[`lower${side}`] = behind;
	const fingers = frontOf(posture, `grip${side}`);
	if (hold === "hangs") return fingers;
	return seenAs(hold === "round" ? "hand round" : "hand lies", fingers) ?? fingers;
}

/** An empty hand, on the forearm that reaches where it is. */
function showEmpty(posture: Posture, side: Side, { forearm, bend }: Arm, shown: Pictures): void {
	const { person, moment } = posture;
	const { face, handsAs = face } = person.look;
	const grasp = moment.clings && !moment.touched ? "closed" : graspOf(side, moment, handsAs);
	const hand = seenAs(`${grasp} ${forearm} ${bend}`, frontOf(posture, `lower${side}`));
	if (hand) shown[`lower${side}`] = hand;
}

/** Both arms when they are drawn as one, or meet before the body. */
function showTogether(posture: Posture, shown: Pictures): void {
	const { isFolded, meeting } = posture;
	if (meeting) shown.clasp = seenAs(meeting.clasp, frontOf(posture, "gripR")) ?? null;
	const folded = isFolded && seenAs("folded", frontOf(posture, "lowerR"));
	if (!folded) return;
	shown.folded = folded;
	for (const side of SIDES) shown[`lower${side}`] = null;
}

/** A hand behind the body, with what it holds there. */
function showBehind(posture: Posture, side: Side, shown: Pictures): void {
	const { moment, held } = posture;
	const idle = held[side] ? undefined : moment.free?.[`hand${side}`];
	if ((moment[`hand${side}`] ?? idle)?.[2] !== "behind") return;
	shown[`behind${side}`] = frontOf(posture, `lower${side}`);
	shown[`lower${side}`] = null;
	shown[`hidden${side}`] = held[side];
	shown[`thing${side}`] = null;
}

/** What is seen of both hands, and what they hold. */
export function showHands(posture: Posture, arms: Readonly<Record<Side, Arm>>, shown: Pictures): void {
	const { moment, held, both, isFolded, meeting } = posture;
	if (moment.thing !== undefined) shown[moment.thingSide === "left" ? "thingL" : "thingR"] = moment.thing;
	showTogether(posture, shown);
	for (const side of SIDES) {
		if (held[side]) shown[`grip${side}`] = holding(posture, side, arms[side], holdOn(held[side]), shown);
		else if (!isFolded && !meeting) showEmpty(posture, side, arms[side], shown);
	}
	// The left hand lies over what the right one holds with it.
	if (both && !held.L) shown.besideL = holding(posture, "L", arms.L, "lies", shown);
	if (moment.back) return;
	const isCovered = coversShoulders(posture);
	for (const side of SIDES) {
		showBehind(posture, side, shown);
		if (!isCovered && isAtHead(roughly(moment, side) ?? moment[`hand${side}`]))
			shown[`raised${side}`] = frontOf(posture, `upper${side}`);
	}
}
