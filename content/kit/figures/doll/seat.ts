import type { Knees } from "../aside";
import { SKIN } from "../cloth";
import { hairOf } from "../dress";
import { lyingHead, markPicture } from "../head";
import { seenAs } from "../views";
import { frontOf, type Pictures, type Posture } from "./posture";

/** Whoever is turned so far lies. */
const LIES = 60;

/** Body and legs of somebody who sits or kneels, with his knees to a side or towards us. */
function showSeat(posture: Posture, shown: Pictures): void {
	const { moment, knees } = posture;
	const { seat, back } = moment;
	if (!seat) return;
	const body = frontOf(posture, "body");
	const ahead = seenAs(seat, body) ?? body;
	const aside = knees && knees !== "ahead" && !back ? seenAs(knees, ahead) : undefined;
	if (ahead) shown.body = aside ?? ahead;
	for (const key of ["legL", "legR"] as const) {
		const leg = frontOf(posture, key);
		const shin = seat === "kneels" ? null : (seenAs("sits", leg) ?? leg);
		const turned = aside && seenAs(`${knees as Knees} ${key === "legL" ? "far" : "near"}`, shin);
		shown[key] = turned ?? shin;
	}
	// They are on his lap.
	shown.thighL = shown.thighR = null;
}

/** Head and body from behind; who only peeps shows his face. */
function showBack(posture: Posture, shown: Pictures): void {
	const { back } = posture.moment;
	const [head, body] = [frontOf(posture, "head"), shown.body ?? frontOf(posture, "body")];
	const [headBehind, bodyBehind] = [seenAs("back", head), seenAs("back", body)];
	if (bodyBehind) shown.body = bodyBehind;
	shown.chest = null;
	if (back === "peeps") return;
	if (headBehind) shown.head = headBehind;
	for (const key of ["gaze", "lips", "mark"]) shown[key] = null;
}

/** Whoever lies bends the upper knee, and skirt and hair fall to the ground. */
function showLying(posture: Posture, tilt: number, shown: Pictures): void {
	const { person, moment, dressed } = posture;
	const { name, look, worn } = person;
	const now = { ...look, ...moment.look };
	if (!look.animal && (dressed.worn("head") ?? worn.head) === worn.head) {
		const head = lyingHead(name, now.skin ?? SKIN, hairOf(name, now), tilt);
		if (head) shown.head = head;
	}
	if (moment.face === "asleep" && shown.mark) shown.mark = markPicture("lyingSnore");
	const upper = tilt > 0 ? "R" : "L";
	for (const key of [`leg${upper}`, "body"] as const) {
		const lies = seenAs("lies", frontOf(posture, key));
		if (!lies) continue;
		shown[key] = lies;
		if (key !== "body") shown[`thigh${upper}`] = null;
	}
}

/** How head, body and legs look from where we see them. */
export function showBody(posture: Posture, shown: Pictures): void {
	const { person, moment } = posture;
	const { tilt = 0, back } = moment;
	showSeat(posture, shown);
	if (back && !person.look.animal) showBack(posture, shown);
	if (Math.abs(tilt) > LIES && !back) showLying(posture, tilt, shown);
}
