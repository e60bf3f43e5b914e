import type { NodeSpec, Picture } from "../../engine";
import { STOREY } from "../../game/subLevelCode4/StoreysFrame";
import { open } from "../kit/figures";
import { partOf } from "../kit/places";
import { box, drawing, line, times } from "../kit/shapes";
import { door } from "../kit/things";
import { moving } from "./people";
import { group, type Thing, thing } from "./thing";

/** The middle of a room: its floor ends a little below the feet of those who stand there. */
const MIDDLE = 185;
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

const cage = drawing(
	"lift",
	236,
	600,
	() =>
		box(0, 0, 236, 600, "#5d6470", 16) +
		box(14, 46, 208, 524, "#cfd6df", 8) +
		box(14, 46, 208, 22, "#FFF3C0", 6) +
		line("M118 -700V0", "#4b4f5c", 8),
);

/** Parts the lift from the rooms: nobody sees through it, and it ends above the floor. */
const partition = drawing(
	"partition",
	26,
	1100,
	() =>
		box(0, 0, 26, 1100, "#9a5b42") +
		line(
			times(27, (i) => `M0 ${i * 41}H26M${i % 2 ? 8 : 18} ${i * 41}v41`),
			"#c98a6c",
			4,
		) +
		box(0, 0, 5, 1100, "#6f3f2e"),
);

/** The rooms of a house, one above the other, each with its door to the lift; and the lift, on the left or on the right. */
export function storeys(
	rooms: readonly (readonly [place: Picture, ...things: NodeSpec[]])[],
	lift: "left" | "right" = "left",
): Thing[] {
	const side = lift === "left" ? 1 : -1;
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
			moving(`men${i + 1}`, door(doorway), {
				idle2: open({ shows: door({ ...doorway, open: true }) }),
			})
				.at(-50 * side, -130)
				.scaled(side, 1),
			things,
		).at(0, i * STOREY),
	);
	return [
		group("fang_jian", strip),
		thing("", cage).at(IN_LIFT.x * side, 40),
		thing("", partition)
			.at(-139 * side, 284)
			.above(1),
	];
}
