import { ref, Slider } from "../../engine";
import { TapSlide } from "../../game/subLevelCode9/TapSlide";
import { fading } from "../kit/gradients";
import { box, cutTo, dark, drawing, faint, light, type Markup, oval, shape } from "../kit/shapes";
import { type BackLook, backOf, pinPicture } from "./boards";
import { type LiquidScene, plank, solid, wall } from "./physics";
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
	// The shadow is no part of what a finger can take.
	const key = solid(new Thing(`key${number}`).size(rod + RING, RING), {
		shapes: [{ width: rod, height: 22, x: -RING / 2 }],
	}).holding(thing("", pinPicture(rod, RING, angle)), carried);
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

/** The lower rooms of the box, counted from its upper left corner: what is behind the wide basin, and behind the narrow one. */
const LEFT = { x: 30, y: 470, width: 435, height: 573 } as const;
const RIGHT = { x: 485, y: 470, width: 205, height: 573 } as const;

/** A room of the box, drawn from its own corner. */
export type RoomOfBox = (width: number, height: number) => Markup;

/** The box in which the two tanks are: it has a back, and legs on which it stands in the place. */
export function boxOfTanks(name: string, look: BackLook, left: RoomOfBox, right: RoomOfBox): Thing[] {
	const back = drawing(`${name} with shadow`, 720, 1070, () => {
		const rooms = ([room, { x, y, width, height }]: [RoomOfBox, typeof LEFT | typeof RIGHT]) =>
			cutTo(x, y, width, height, room(width, height));
		return backOf(720, 1070, look) + rooms([left, LEFT]) + rooms([right, RIGHT]);
	});
	const wood = "#a86f3c";
	const legs = drawing("legs with shadow", 800, 130, () => {
		const leg = (x: number) =>
			faint(0.2, oval(x + 40, 112, 66, 13, "#3a1c10")) +
			shape(`M${x} 0h64l-10 112h-44z`, wood) +
			shape(`M${x} 0h22l-2 112h-10z`, light(wood, 0.25));
		const under = fading(
			[
				[0, "#3a1c10", 0.42],
				[1, "#3a1c10", 0],
			],
			(fill) => shape("M50 0H760L800 110H0z", fill),
		);
		return under + leg(58) + leg(680) + box(40, 0, 722, 18, dark(wood, 0.3));
	});
	return [thing("", legs).at(0, -556), thing("", back).at(0, 40)];
}

/** The fluid that lies in the lower tank, in blocks as deep as its sloping floor lets them be. */
export const IN_LOWER_TANK: LiquidScene["blocks"] = (
	[
		[-199, 212],
		[-137, 196],
		[-75, 181],
		[-13, 165],
		[49, 150],
		[111, 135],
		[173, 125],
		[235, 139],
		[297, 156],
	] as const
).map(([x, floor]) => ({ x, y: (238 + floor) / 2, width: 62 * 0.9, height: (238 - floor) * 0.9 }));

/**
 * Two tanks with pins, one above the other, over a wide basin on the left and a narrow one on the right: the upper one
 * opens into the lower one, and that one to either side.
 */
export const twoTanks = (): Thing[] => [
	plank(16, 0, 590, 720, 24),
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
