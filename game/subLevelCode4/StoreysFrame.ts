import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, right } from "../scripts/frames/give/itemTable";
import { type Cues, loop, meanwhile, moveBy, now, say, show } from "../scripts/frames/shared/cues";
import type { Refusals } from "../scripts/frames/shared/refusals";

/** From a room to the one above it: a tall screen shows no more than one. */
export const STOREY = 1149;

/** What belongs to another floor: the one in the room says what he is meant to be. */
export const IN_THE_ROOMS: Refusals = { ren1: 51, ren2: 52, ren3: 53, ren4: 54 };

type Steps = Readonly<Record<string, ItemTableEntry>>;

/**
 * Four rooms lie one above the other, with somebody in each, "ren1" to "ren4", who must be disguised before his door is
 * opened: "men1" to "men4". Who stands outside goes up with the player.
 */
export abstract class StoreysFrame extends ItemTableFrame {
	protected override total = 4;
	protected override introWaits = false;
	protected override waits = false;
	protected override intro = [say(1, 2)];
	override readonly refusals: Refusals = IN_THE_ROOMS;
	/** Who stands outside. He has the motions "passes" and "catches", and those in the rooms have "caught". */
	protected abstract readonly host: string;

	/** What the host says who misses a step of a disguise, by the steps' keys; without a line for it he says 20 + n. */
	protected readonly misses: Readonly<Record<string, number>> = {};

	/** The table: what disguises the one in each room, and his door. Line 10 + n lets him pass, line 20 + n doesn't. */
	protected storeys(...rooms: readonly Steps[]): Steps {
		return Object.assign(
			{},
			...rooms.map((steps, i) => {
				const [who, door] = [`ren${i + 1}`, `men${i + 1}`];
				const below = i ? [`men${i}`] : [];
				const own = Object.entries(steps).map(([key, { needs = [], ...step }]) => [
					key,
					{ spineName: who, answerId: 0, ...step, needs: [...below, ...[needs].flat()] },
				]);
				const isLast = i === rooms.length - 1;
				const opened = [loop(door, "idle2")];
				return {
					...Object.fromEntries(own),
					[door]: right(11 + i, undefined, {
						spineName: door,
						answerId: i + 1,
						needs: below,
						safeAfter: Object.keys(steps),
						begins: [...opened, ...(isLast ? [show("ground")] : []), loop(this.host, "passes")],
						after: isLast ? [] : this.goesUp(i + 2),
						waits: true,
						early: [
							...opened,
							loop(this.host, "catches"),
							loop(who, "caught"),
							now(() => [say(this.missed(steps) ?? 21 + i)]),
						],
					}),
				};
			}),
		);
	}

	private missed(steps: Steps): number | undefined {
		return this.misses[Object.keys(steps).find((key) => !this.given.has(key)) ?? ""];
	}

	private goesUp(storey: number): Cues {
		return [moveBy("fang_jian", 1, { y: -STOREY }), this.rest(this.host), meanwhile(say(storey + 1))];
	}
}
