import type { NodeSpec, Picture } from "../../engine";
import { STOREY } from "../../game/subLevelCode4/StoreysFrame";
import { open } from "../kit/figures";
import { partOf } from "../kit/places";
import { coverAbove } from "../kit/places/inFront";
import { box, boxes, drawing, faint, line, shape, times } from "../kit/shapes";
import { door } from "../kit/things";
import { moving } from "./people";
import { group, type Thing, thing } from "./thing";

/** The middle of a room: its floor ends a little below the feet of those who stand there. */
const MIDDLE = 275;
/** The floor goes on there in the last room, once no tray hides it any more. */
const GROUND = { y: -474, height: 386 } as const;

/** Where those in the rooms stand, and who waits in the lift; in a mirrored house on the other side. */
export const IN_ROOM = { x: 165, y: -250 } as const;
export const IN_LIFT = { x: -256, y: -250 } as const;

/** A floor fills what is seen between a room and the buttons; on tall screens it is the ceiling of the room below. */
const SLAB = 130;
const slab = drawing(
	"slab",
	900,
	SLAB,
	() =>
		box(0, 0, 900, SLAB, "#7a4e35") +
		times(10, (i) => box(20 + i * 92, 34, 34, SLAB - 52, "#60391f", 4)) +
		box(0, 0, 900, 30, "#8a5a3c") +
		box(0, 0, 900, 8, "#c98752") +
		box(0, SLAB - 18, 900, 18, "#a06c48"),
);
const doorway = { width: 170, height: 370 } as const;

/**
 * The shaft goes up past all rooms, also where the last picture comes down on a tall screen, and stands on the ground; nobody
 * sees through its wall.
 */
const SHAFT = 1480;
const shaft = drawing(
	"lift shaft",
	330,
	SHAFT,
	() =>
		box(0, 0, 330, SHAFT, "#5a3b38") +
		line(
			times(34, (i) => `M0 ${i * 44}H304${times(4, (n) => `M${n * 88 + (i % 2) * 44} ${i * 44}v44`)}`),
			"#6d4a44",
			4,
		) +
		boxes("#3f2a2c", [
			[118, 0, 12, SHAFT],
			[252, 0, 12, SHAFT],
		]) +
		line("M191 0V890", "#2b2226", 9) +
		box(304, 0, 26, SHAFT, "#a9654a") +
		box(304, 0, 6, SHAFT, "#6f3f2e") +
		box(324, 0, 6, SHAFT, "#c98a6c"),
);

/** Its cabin stands open towards us, with a lamp in its ceiling. */
const cabin = drawing(
	"lift",
	236,
	600,
	() =>
		shape("M70 0L118 -46L166 0z", "#3a3d48") +
		box(0, 0, 236, 600, "#5d6470", 14) +
		box(14, 46, 208, 524, "#b9926a", 6) +
		boxes("#a37d57", [
			[64, 46, 4, 470],
			[168, 46, 4, 470],
		]) +
		box(14, 380, 208, 12, "#e0b94f", 4) +
		shape("M14 570L40 510H196L222 570z", "#7a3b3b") +
		faint(0.35, shape("M66 64H170L222 510H14z", "#FFF3C0")) +
		box(58, 50, 120, 16, "#FFF3C0", 8) +
		box(88, 12, 60, 24, "#2b2e38", 6) +
		shape("M118 16L130 31H106z", "#ffb347"),
);

/** Down from a door to ground that lies lower, where the room is no room but a beach or a wood. */
const steps = drawing("steps of the door", 240, 96, () =>
	times(
		3,
		(i) =>
			box(24 - i * 12, i * 30, 192 + i * 24, 22, ["#c9a27c", "#d3ad86", "#deba94"][i], 5) +
			box(24 - i * 12, 18 + i * 30, 192 + i * 24, 16, "#8f6a4c", 3),
	),
);

/** The rooms of a house, one above the other, each with its door to the lift; and the lift, on the left or on the right. */
export function storeys(
	rooms: readonly (readonly [place: Picture, ...things: NodeSpec[]])[],
	lift: "left" | "right" = "left",
): Thing[] {
	const side = lift === "left" ? 1 : -1;
	for (const [place] of rooms) coverAbove(place);
	const strip = rooms.map(([place, ...things], i) =>
		group(
			`storey${i + 1}`,
			thing("", partOf(place, 0, MIDDLE, 900, STOREY))
				.at(0, MIDDLE)
				.scaled(side, 1),
			thing("", slab).at(0, MIDDLE - STOREY / 2 + 15 - SLAB / 2),
			i === rooms.length - 1
				? thing("ground", partOf(place, 0, GROUND.y, 900, GROUND.height))
						.at(0, GROUND.y)
						.scaled(side, 1)
						.hidden()
				: [],
			thing("", steps).at(-36 * side, -174),
			moving(`men${i + 1}`, door(doorway), {
				idle2: open({ shows: door({ ...doorway, open: true }) }),
			})
				.at(-36 * side, -130)
				.scaled(side, 1),
			things,
		).at(0, i * STOREY),
	);
	return [
		group("fang_jian", strip),
		thing("", shaft)
			.at(-291 * side, SHAFT / 2 - 266)
			.scaled(side, 1),
		thing("", cabin).at(IN_LIFT.x * side, 40),
	];
}
