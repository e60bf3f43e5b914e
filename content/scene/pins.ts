import { ref, Slider } from "../../engine";
import { TapSlide } from "../../game/subLevelCode9/TapSlide";
import { box, picture } from "../kit/shapes";
import { solid } from "./physics";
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
	const body = picture(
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
