import { distance, type Node } from "../../../../engine";
import { Triggers } from "../../toolkit/Triggers";
import { ItemTableFrame } from "../give/ItemTableFrame";
import type { ItemTableEntry } from "../give/itemTable";
import {
	type Cue,
	type Cues,
	hide,
	meanwhile,
	moveTo,
	run,
	show,
	sound,
	staysPut,
	wait,
} from "../shared/cues";
import { changePlaces } from "./changePlaces";

/** How high the chests of people are: their faces stay in sight. */
const CHEST = 180;
/** Somebody so near to a place stands there. */
const NEAR = 5;

/**
 * People are sent to the places where they belong, the things "at " and their names. Whoever stands there changes places with
 * them; if that brings both home, it counts for both.
 */
export abstract class PlacesFrame extends ItemTableFrame {
	protected override keeps = true;
	/** The places alone decide who hides whom. */
	protected override stepsForward = false;
	/** Everybody who has a place. */
	protected abstract readonly people: readonly string[];
	/** Who comes home by another one's move; the key is the one who was moved. */
	private readonly goingHome = new Map<string, string>();

	/** Nobody is missing but those who are on their way home. */
	private get areAllHome(): boolean {
		const goingHome = [...this.goingHome.values()];
		return Object.keys(this.config).every((row) => this.given.has(row) || goingHome.includes(row));
	}

	protected override initData(): void {
		super.initData();
		for (const name of this.people)
			for (const trigger of this.thing(`at ${name}`)?.getAll(Triggers) ?? [])
				trigger.holder = () => this.holderOf(trigger.node);
	}

	/** Whoever stands on a place. */
	private holderOf(place: Node): Node | null {
		const there = this.people.map((name) => this.thing(name));
		return there.find((one) => !!one && one.inPlay && distance(one, place) < NEAR) ?? null;
	}

	protected override actOf(entry: ItemTableEntry): Cues {
		const { spineName = "" } = entry;
		// Those in `goingHome` have arrived with the other one's move.
		const isHome = [...this.goingHome.values()].includes(spineName);
		if (!this.people.includes(spineName)) return super.actOf(entry);
		// Whoever is home wants to go nowhere else.
		const arrived = [staysPut(spineName), ...super.actOf(entry)];
		if (isHome) return arrived;
		const comes = changePlaces(spineName, `at ${spineName}`, this.people, (gone, to) => {
			const [there, home] = [this.thing(gone), this.thing(`at ${gone}`)];
			if (!there || !home || distance(to, home.position) >= NEAR) return;
			this.goingHome.set(spineName, gone);
			if (this.areAllHome) this.settle();
		});
		return [sound("yes"), this.untilOver(comes), ...arrived];
	}

	/** After the row of the one who was moved comes that of the other one in `goingHome`. */
	protected override afterOf(entry: ItemTableEntry): Cues {
		const follows = run(() => {
			const gone = this.goingHome.get(entry.spineName ?? "");
			if (gone && !this.given.has(gone)) this.take(gone, this.config[gone]);
		});
		return [...super.afterOf(entry), follows];
	}

	/** A mark is seen for a moment on whoever it is about. */
	protected mark(name: "dui" | "cuo", over: string, seconds = 0.5): Cue {
		const { x = 0, y = 0, scaleY = 1 } = this.thing(over) ?? {};
		return meanwhile(moveTo(name, 0, { x, y: y + CHEST * scaleY }), show(name), wait(seconds), hide(name));
	}
}
