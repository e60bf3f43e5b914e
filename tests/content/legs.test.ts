import { expect, test } from "vitest";
import { doll, type HeadName, type Look, posing, type Stance, skeleton } from "../../content/kit/figures";
import { KNEE } from "../../content/kit/figures/knee";
import { legAt, physiqueOf } from "../../content/kit/figures/physique";
import { Rig } from "../../engine/skeleton/rig";
import { bringIcons } from "../../tools/bringIcons";

bringIcons(["man", "woman", "girl", "bear"]);

const PEOPLE: readonly [HeadName, Look][] = [
	["man", {}],
	["man", { build: "fat", clothes: "sporty" }],
	["woman", { build: "thin" }],
	["girl", { build: "small" }],
	["man", { animal: "bear" }],
];

/** So far down the body covers the hips, and so far up the thighs begin behind it. */
const [SEAT, BEHIND] = [8, 18];

const LEGS = [-40, -20, 0, 20, 40] as const;
const STANCES: readonly Stance[] = [0, 12, 50].flatMap((crouch) =>
	[-12, 0, 12].flatMap((sway) =>
		LEGS.flatMap((legL) => LEGS.map((legR) => ({ crouch, sway, legL, legR, lean: sway }))),
	),
);

/** How both halves of both legs lie in a stance, as the hips see them. */
function legsOf(name: HeadName, look: Look, stance: Stance) {
	const data = skeleton("somebody", doll(name, look), { stands: posing(stance) });
	const rig = new Rig(data);
	rig.pose(data.motions.stands, 0);
	const hip = rig.placeSeenFrom(rig.bonePlace("hip"), -1)!;
	return (["L", "R"] as const).map((side) => {
		const at = (half: "thigh" | "leg", x: number, down: number) => {
			const slot = rig.slotPlace(`${half}${side}`);
			const place = { a: 1, b: 0, c: 0, d: 1, x: 0, y: 0 };
			rig.slotMatrix(slot, place);
			const up = -down - (data.slots[slot].y ?? 0);
			return [
				(place.a * x + place.c * up + place.x - hip.x) / hip.scaleX,
				(place.b * x + place.d * up + place.y - hip.y) / hip.scaleY,
			] as const;
		};
		return at;
	});
}

test.each(PEOPLE)(
	"%s %o: thigh and shin meet at the knee, and the hips are closed, in each stance",
	(...who) => {
		const inner = legAt(physiqueOf(...who));
		for (const stance of STANCES) {
			const [left, right] = legsOf(...who, stance);
			const told = JSON.stringify(stance);
			for (const at of [left, right]) {
				const [thigh, shin] = [at("thigh", 0, KNEE), at("leg", 0, KNEE)];
				expect(at("thigh", inner, -BEHIND)[1], `${told}: a gap below the body`).toBeGreaterThan(-SEAT);
				expect(Math.hypot(thigh[0] - shin[0], thigh[1] - shin[1]), told).toBeLessThan(0.5);
			}
		}
	},
);
