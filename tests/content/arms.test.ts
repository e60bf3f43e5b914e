/*
 * Works out where bendArm puts elbow and hand, and measures the ink of drawn sleeves against the
 * boxes that cut them off. The first test needs no drawing: it turns the angles into points and
 * follows the hand along swingHand from each place to each other one.
 */
import { expect, test } from "vitest";
import { bendArm, swingHand } from "../../content/kit/figures/arm";
import { clothOf } from "../../content/kit/figures/cloth";
import { clothesNames } from "../../content/kit/figures/clothes";
import { ARM_BOX, drawLowerArm, drawUpperArm, HAND_BOX } from "../../content/kit/figures/sleeves";
import { at } from "../../content/kit/shapes";
import { inkOf } from "../../engine/markup/ink";

const PLACES = {
	hangs: [77, 3],
	hip: [70, 42],
	lap: [35, 24],
	belly: [18, 66],
	otherArm: [-36, 62],
	chin: [24, 148],
	mouth: [8, 174],
	cheek: [60, 178],
	hair: [60, 214],
	up: [120, 200],
	out: [168, 126],
	besideIt: [112, 78],
} as const;
const SHOULDER = { x: 57, y: 118 };
const UPPER = 60;
const STEPS = 200;

/** Where elbow and hand are. */
function armAt(place: readonly [number, number]) {
	const { upper, lower, long, forearm, stretch } = bendArm(place, SHOULDER.x, 0, { isEmpty: true });
	// Angle 0 points straight down, as y grows upwards here: on(0, 60) gives [0, -60], and on(90,
	// 60) gives [60, 0].
	const on = (angle: number, long: number) => [
		Math.sin((angle * Math.PI) / 180) * long,
		-Math.cos((angle * Math.PI) / 180) * long,
	];
	const [x, y] = on(upper, UPPER * long);
	// The forearm's angle is counted from the upper arm, so both are added.
	const [out, up] = on(upper + lower, forearm * stretch);
	return { elbow: [SHOULDER.x + x, SHOULDER.y + y], hand: [SHOULDER.x + x + out, SHOULDER.y + y + up] };
}
const far = ([a, b]: readonly number[], [x, y]: readonly number[]) => Math.hypot(a - x, b - y);

test("an empty hand reaches the body and the face, and no elbow jumps on its way there", () => {
	for (const name of ["belly", "otherArm", "chin", "mouth", "cheek"] as const)
		expect(far(armAt(PLACES[name]).hand, PLACES[name]), name).toBeLessThan(1);
	for (const [from, start] of Object.entries(PLACES))
		for (const [to, end] of Object.entries(PLACES))
			for (let i = 1; i <= STEPS; i++) {
				// Each way is cut into 200 steps. Between two neighbouring ones the elbow may move
				// less than 10 units; a sudden flip to the other side would be more.
				const [before, now] = [i - 1, i].map((step) => armAt(swingHand(start, end, step / STEPS) as never));
				expect(far(before.elbow, now.elbow), `${from} to ${to}`).toBeLessThan(10);
			}
});

test.each(clothesNames)("the sleeves of a %s lie in the boxes that cut them off", (clothes) => {
	const cloth = clothOf("man", { clothes });
	for (const thumb of [-1, 1])
		for (const [svg, box] of [
			[drawUpperArm(clothes, cloth, thumb), ARM_BOX],
			[drawLowerArm(clothes, cloth, thumb), HAND_BOX],
		] as const) {
			// Drawn in the middle of a wide square, so that ink beyond a box is still there to be
			// measured.
			const ink = inkOf({ name: "arm", width: 400, height: 400, svg: at(200, 200, svg) });
			// A box with x 30 and width 80 reaches from -30 to 50 around its origin.
			expect(ink.x, "left edge").toBeGreaterThanOrEqual(-box.x);
			expect(ink.x + ink.width, "right edge").toBeLessThanOrEqual(box.width - box.x);
			expect(-ink.y, "lower edge").toBeLessThanOrEqual(box.height - box.y);
		}
});
