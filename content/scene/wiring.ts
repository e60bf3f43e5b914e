import { type ComponentClass, type NodeSpec, ref } from "../../engine";
import type { ItemTableFrame } from "../../game/scripts/frames/give/ItemTableFrame";
import { BY } from "../../game/scripts/frames/give/itemTable";
import type { PropTableEntry } from "../../game/scripts/frames/give/PropBarFrame";
import { Triggers } from "../../game/scripts/toolkit/Triggers";
import { isLarge } from "./panning";
import { tell, unlessLost } from "./steps";
import type { Gift, StoryScene, TakerOf } from "./story";
import { deepFind, hittable, Thing } from "./thing";
import { accepts, held, isTouched, swiped, taps } from "./toolkit";

/** Tells the things of a scene what they take and which touches they know, as the level's table has it. */
export class Wiring {
	constructor(
		private readonly type: ComponentClass<ItemTableFrame>,
		private readonly parts: StoryScene,
		private readonly things: readonly NodeSpec[],
		private readonly takerOf: TakerOf,
		/** The kinds of equal things that any place may take. */
		private readonly kinds: readonly string[],
		/** Whoever takes what the table and the scene give to nobody. */
		private readonly waiting: string | readonly string[],
		private readonly config: Readonly<Record<string, PropTableEntry>>,
	) {}

	/** Wires one row of the table. */
	wire(key: string, gift: Gift, row: PropTableEntry): void {
		if (gift.by) this.touched(key, gift, gift.by, row);
		else this.taken(key, gift, row);
	}

	/** Nothing is given: a thing of the scene is tapped, held or swiped, or any of several. */
	private touched(
		key: string,
		{ onto, anyhow: always }: Gift,
		by: NonNullable<Gift["by"]>,
		row: PropTableEntry,
	): void {
		const { type, parts } = this;
		const [name] = key.split(BY);
		if (by !== "tap" && by !== "hold" && onto)
			throw new Error(`a swipe is known by the thing's own name: call it "${name}"`);
		for (const place of [onto ?? name].flat()) {
			const one = this.find(place, key);
			if (!(one instanceof Thing)) throw new Error(`"${place}" can't be touched`);
			hittable(one);
			if (row.appears) one.hidden();
			// What has one use needs no other touch for it; but a swipe that could lose the level does.
			// Whoever only has something to say leaves the finger free to move a scene that can be moved.
			const isFree = (!!row.inVain || !!row.isLose) && isLarge(parts.place);
			const isSafe = by === "tap" || (!row.isLose && !row.safeAfter && !row.safeWhile);
			const anyhow = !isTouched(one) && (always ?? (isSafe && !isFree));
			if (by === "tap") taps(one, type, "clickCall", key, { anyhow, loses: !!row.isLose });
			else if (by === "hold") held(one, type, "clickCall", key);
			else swiped(one, by, type, "TouchInputHandlerCall", { anyhow });
		}
	}

	private taken(key: string, { look, steps = [], onto, lands }: Gift, row: PropTableEntry): void {
		const { type, kinds, parts, config } = this;
		const told = [tell(type, "TriggerCall"), ...(steps.length ? [unlessLost(type), ...steps] : [])];
		const [name, taker] = key.split(BY);
		const isPlace = !look && !taker && kinds.length > 0;
		const keys = isPlace ? kinds.filter((kind) => !config[`${kind}${BY}${name}`]) : [name];
		const way = deepFind(this.things, "way") ? ["way"] : [];
		const usual = row.isLose
			? this.loserOf(row)
			: [parts.onto ?? (row.spineName || this.waiting), this.usersOf(row), way].flat();
		// It can also be brought where it ends up, unless it loses.
		const ends = lands?.on && look && !taker && !row.isLose ? [lands.on] : [];
		for (const place of new Set([onto ?? taker ?? (isPlace ? name : usual), ends].flat())) {
			const target = this.takerOf(name, this.find(place, key));
			for (const one of keys)
				accepts(target, one, told, { onlyOnce: false, seen: ref(place), givesBack: !!row.stays });
		}
	}

	/** What loses is taken where it belongs, and nowhere else: where several things help a figure to the rest, by the first. */
	private loserOf({ spineName }: PropTableEntry): string | readonly string[] {
		const { onto = spineName || this.waiting } = this.parts;
		return spineName ? [onto].flat()[0] : onto;
	}

	/** Where one thing takes everything, whoever uses it there takes it as well. */
	private usersOf({ spineName = "" }: PropTableEntry): string[] {
		const { parts } = this;
		return typeof parts.onto === "string"
			? [spineName, parts.speaker ?? ""].filter((one) => this.lives(one))
			: [];
	}

	private lives(name: string): boolean {
		return deepFind(this.things, name)?.components?.some(({ type }) => type === Triggers) ?? false;
	}

	private find(name: string, key: string): NodeSpec {
		const found = deepFind(this.things, name);
		if (!found) throw new Error(`"${key}" looks for "${name}", but the scene has nothing of that name`);
		return found;
	}
}
