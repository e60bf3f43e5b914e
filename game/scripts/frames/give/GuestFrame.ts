import { GameApp } from "../../app/GameApp";
import { type Cues, hide, loop, moveBy, now, run, say, show } from "../shared/cues";
import { ItemTableFrame } from "./ItemTableFrame";
import type { ItemTableEntry, Needs } from "./itemTable";

/** Somebody who comes and wants to be let in. */
export interface Guest {
	/** The figure's name; the thing that tells about it is called the same with " card" behind. */
	readonly who: string;
	/** The line for the arrival. */
	readonly greets: number;
	/** Whether "in" is the right verdict. */
	readonly belongs: boolean;
	/** What must have happened before any verdict is right: an item given, a disguise found out. */
	readonly after?: Needs;
	/** The lines that answer the verdict "in", "out", and the right one before `after`. */
	readonly in?: number;
	readonly out?: number;
	readonly early?: number;
	/** The line that answers a wrong "out" once `after` has happened; else `out`. */
	readonly wronged?: number;
	/** The line that answers "in" before `after`, which then isn't judged. */
	readonly insists?: number;
}

/** What has happened when a guest has greeted. */
const greetingOf = (who: string) => `${who} greets`;

/** How far away guests come from, and go to. */
const AWAY = 760;
const walk = (who: string, way: number): Cues => [
	loop(who, "walk"),
	moveBy(who, 0.8, { x: way * AWAY }),
	loop(who, "idle"),
];

/**
 * Guests come one after the other, and the player lets each of them in or sends them away; some need an item from the table
 * before. A wrong verdict loses, at once or after the last guest.
 */
export abstract class GuestFrame extends ItemTableFrame {
	protected abstract readonly guests: readonly Guest[];
	/** Wrong verdicts lead on as well, and all are judged after the last one. */
	protected decidesAtLast = false;
	/** How many have been sent away. */
	protected sentAway = 0;
	private place = 0;

	/** The guest who waits for a verdict. */
	get guest(): Guest {
		return this.guests[this.place];
	}

	/** Whether it is this one: for the `when` of items that nobody else takes. */
	protected isHere(who: string): boolean {
		return this.guest?.who === who;
	}

	/** A row for an item that only `who` takes, once he has greeted: the skin "ready" shows it from then on. */
	protected gift(who: string, line: number): ItemTableEntry {
		const when = () => this.isHere(who);
		const needs = [greetingOf(who)];
		return { spineName: who, answerId: 0, needs, when, skin: "ready", spineAnim: "glad", speakId: line };
	}

	protected override opening(): void {
		this.perform([...this.intro, this.comes], () => this.hideMask());
	}

	/** The next one comes in. All of them stand in the scene where they will talk, and are hidden. */
	private readonly comes = now(() => {
		const { who, greets } = this.guest;
		return [
			moveBy(who, 0, { x: -AWAY }),
			show(who),
			...walk(who, 1),
			// The verdict needn't wait for the greeting.
			run(() => this.hideMask()),
			say(greets),
			run(() => this.happened(greetingOf(who))),
			show(`${who} card`, "verdict"),
		];
	});

	/** A verdict: the text says "in" or "out". */
	sentence(_event: unknown, verdict: string): void {
		if (this.isOutOfPlay) return;
		const { who, belongs, after, early, insists, wronged, ...answers } = this.guest;
		const isIn = verdict === "in";
		const isKnown = this.has(after);
		if (isIn && !isKnown && insists) {
			this.say(insists);
			return;
		}
		const isRight = isIn === belongs && isKnown;
		const isWronged = !isIn && belongs && isKnown;
		const reply =
			isIn === belongs && !isKnown
				? early
				: ((isWronged ? wronged : undefined) ?? answers[isIn ? "in" : "out"]);
		const scene = [hide("verdict", `${who} card`), ...(reply ? [say(reply)] : [])];
		GameApp.audioManager.playEffect("yes");
		if (!isIn) this.sentAway++;
		if (!isRight && !this.decidesAtLast) {
			this.loseCall(scene);
			return;
		}
		this.showMask();
		if (isRight) this.updateTipsArray(this.place + 1);
		this.happened(who);
		const goes = isIn ? this.enters(who) : walk(who, -1);
		this.performMove([...scene, ...goes, hide(who)], () => this.leadOn());
	}

	/** How somebody goes who has been let in: on past the player, as a rule. */
	protected enters(who: string): Cues {
		return walk(who, 1);
	}

	private leadOn(): void {
		this.place++;
		if (this.guest) this.perform([this.comes], () => this.hideMask());
		else if (!this.allRight()) this.loseCall();
	}
}
