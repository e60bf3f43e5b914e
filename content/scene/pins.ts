import { ref, Slider } from "../../engine";
import { TapSlide } from "../../game/subLevelCode9/TapSlide";
import { box, drawing } from "../kit/shapes";
import { plank, solid, wall } from "./physics";
import { Thing, thing } from "./thing";

/** The side of its ring. */
const RING = 60;

/** A rod that closes a gap; the player pulls it out along itself by its ring, or taps it. It takes along what it carries. */
export function pin(
	number: number,
	x: number,
	y: number,
	gap: number,
	angle = 0,
	...carried: Thing[]
): Thing {
	const rod = gap + 14;
	const length = rod + RING;
	const body = drawing(
		"pin",
		length,
		RING,
		() =>
			box(0, 19, rod + 10, 22, "#8794a8", 9) +
			box(3, 21, rod + 4, 8, "#cdd6e4", 4) +
			`<circle cx="${length - RING / 2}" cy="30" r="20" fill="none" stroke="#ffffff" stroke-width="19"/><circle cx="${length - RING / 2}" cy="30" r="20" fill="none" stroke="#ff7a3d" stroke-width="12"/>`,
	);
	const key = solid(thing(`key${number}`, body), {
		shapes: [{ width: rod, height: 22, x: -RING / 2 }],
	}).holding(carried);
	const turn = (angle * Math.PI) / 180;
	return new Thing(`slider${number}`)
		.at(x + (RING / 2) * Math.cos(turn), y + (RING / 2) * Math.sin(turn))
		.anchor(0, 0.5)
		.size(rod, RING)
		.turned(angle)
		.with(Slider, { handle: ref(key) })
		.with(TapSlide)
		.holding(key);
}

/**
 * Two tanks with pins, one above the other, over a wide basin on the left and a narrow one on the right: the upper one
 * opens into the lower one, and that one to either side.
 */
export const twoTanks = (): Thing[] => [
	wall(16, 0, 590, 720, 24),
	plank(3, -195, 350, 270, 24),
	plank(4, 195, 350, 270, 24),
	plank(5, -170, 180, 340, 24, -14),
	plank(6, 271, 122, 132, 24, 15),
	plank(7, 102, 109, 42, 24, -14),
	wall(18, -375, 40, 30, 1066),
	wall(20, 375, 40, 30, 1066),
	plank(12, -322, -462, 50, 24, -45),
	plank(13, 92, -462, 50, 24, 45),
	plank(10, -112, -482, 470, 28),
	plank(1, -345, 40, 30, 1066),
	plank(2, 345, 40, 30, 1066),
	plank(8, 115, -185, 20, 580),
	pin(1, 0, 350, 120),
	pin(2, 37, 126, 90, 166),
	pin(3, 165, 106, 80),
];
