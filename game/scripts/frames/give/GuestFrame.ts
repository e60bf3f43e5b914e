import { GameApp } from "../../app/GameApp";
import { type Cues, hide, loop, moveBy, now, run, say, show } from "../shared/cues";
import { ItemTableFrame } from "./ItemTableFrame";
import type { ItemTableEntry, Needs } from "./itemTable";

/** Somebody who comes and wants to be let in. */
export interface Guest {
	/** His name in the scene; what tells about him is called the same with " card" behind it. */
	readonly who: string;
	readonly greets: number;
	/** Whether he is to be let in. */
	readonly belongs: boolean;
	/** What must have happened before that can be known: he has got something, or been found out. */
	readonly after?: Needs;
	/** His answer when he is let in, when he is sent away, and when the right verdict comes too early. */
	readonly in?: number;
	readonly out?: number;
	readonly early?: number;
	/** His answer when he is sent away although everybody knows by now that he belongs. */
	readonly wronged?: number;
	/** Let in too early he says this, and goes on waiting. */
	readonly insists?: number;
}

/** How far away guests come from, and go to. */
const AWAY = 760;
const walk = (who: string, way: number): Cues => [
	loop(who, "walk"),
	moveBy(who, 0.8, { x: way * AWAY }),
	loop(who, "idle"),
];

/**
 * Guests come one after the other, and the player lets each of them in or sends him away; some need an item from the table
 * before. A wrong verdict loses, at once or after the last guest.
 */
export abstract class GuestFrame extends ItemTableFrame {
	protected abstract readonly guests: readonly Guest[];
	/** Wrong verdicts lead on as well, and all are judged after the last one. */
	protected decidesAtLast = false;
	/** How many have been sent away. */
	protected sentAway = 0;
	private place = 0;

	/** Who stands there now. */
	get guest(): Guest {
		return this.guests[this.place];
	}

	/** Whether a guest stands there now: for the `when` of items that only he takes. */
	protected isHere(who: string): boolean {
		return this.guest?.who === who;
	}

	/** A row for an item that only this guest takes, while he is there: his skin is "ready" from then on. */
	protected gift(who: string, line: number): ItemTableEntry {
		const when = () => this.isHere(who);
		return { spineName: who, answerId: 0, when, skin: "ready", spineAnim: "glad", speakId: line };
	}

	protected opening(): void {
		this.perform([...this.intro, this.comes], () => this.hideMask());
	}

	/** The next one comes in. All of them stand in the scene where they will talk, and are hidden. */
	private readonly comes = now(() => {
		const { who, greets } = this.guest;
		return [
			moveBy(who, 0, { x: -AWAY }),
			show(who),
			...walk(who, 1),
			// Who knows him already needn't hear him out.
			run(() => this.hideMask()),
			say(greets),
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
