import type { Node } from "../../engine";
import { GuestFrame } from "../scripts/frames/give/GuestFrame";
import { itemTable, tool } from "../scripts/frames/give/itemTable";
import {
	answer,
	type Cues,
	grab,
	hide,
	loop,
	meanwhile,
	moveTo,
	now,
	say,
	show,
	wait,
	wear,
} from "../scripts/frames/shared/cues";
import type { Refusal } from "../scripts/frames/shared/Refuser";

/** Head over heels, and up again. */
const SOMERSAULT: Cues = [
	moveTo("monkey", 0.25, { y: 75, angle: 180 }),
	moveTo("monkey", 0.25, { y: -255, angle: 360 }),
	moveTo("monkey", 0, { angle: 0 }),
];

/** Four pilgrims come back from the west, and one of them isn't. */
export class Level4051 extends GuestFrame {
	protected override waits = false;
	protected guests = [
		{ who: "tangseng", greets: 2, belongs: true, after: ["pibian"], in: 14, out: 4, early: 22 },
		{ who: "monkey", greets: 11, belongs: true, after: ["jingu"], in: 15, out: 6, early: 20 },
		{ who: "pig", greets: 12, belongs: true, after: ["jingzi"], in: 16, out: 8, early: 21 },
		{ who: "fish", greets: 13, belongs: false, after: ["huZi"], in: 17, out: 9, early: 19 },
	];
	override readonly refusals = { "jingzi>monkey": 29 };
	config = itemTable("", {
		pibian: this.gift("tangseng", 3),
		jingu: this.gift("monkey", 5),
		jingzi: this.gift("pig", 7),
		// The scroll tells who belongs to them. As long as it is open, nobody looks at anything else.
		juanzhou: { ...tool(now(() => [hide(this.page)])), waits: false },
		juan: {
			...tool(now(() => [show(this.page)])),
			waits: false,
			when: () => !!this.thing("verdict")?.active && !this.isReading,
		},
		monkey: {
			...tool(now(() => (this.given.has("jingu") ? [...SOMERSAULT, say(30)] : [meanwhile(answer(28))]))),
			when: () => this.isHere("monkey"),
			waits: true,
		},
		fish: {
			answerId: 0,
			stays: true,
			when: () => this.isHere("fish") && !this.given.has("huZi"),
			before: [now(() => this.pullBeard())],
		},
	});
	private get page(): string {
		return `${this.guest.who} card`;
	}

	private get isReading(): boolean {
		return !!this.guest && !!this.thing(this.page)?.active;
	}

	protected override isHere(who: string): boolean {
		return super.isHere(who) && !this.isReading;
	}

	protected override whyNot(key: string, target: Node | null): Refusal {
		return this.isReading ? { reason: "none", lines: [31] } : super.whyNot(key, target);
	}

	/** Opened once more, it helps nobody on. */
	isNeedless(row: string): boolean {
		return row === "juan";
	}

	protected override intro = [
		say(1, 10),
		moveTo("unrolled", 0.4, { x: 286, y: 390, scale: 0.2 }),
		hide("unrolled"),
		show("juan"),
	];
	protected override closing = [say(24), hide("juan"), show("sha"), loop("shiwei", "4051_25"), say(25)];
	protected override loss = [
		now(() => [...this.protest, grab(this.guest.who)]),
		loop("shiwei", "4051_25"),
		say(26),
	];

	/** Whoever is wronged is furious; only the false one can't complain of having been let in. */
	private get protest(): Cues {
		const { who, belongs } = this.guest;
		return belongs || this.sentAway ? [loop(who, "angry"), wait(0.9)] : [];
	}

	/** Through the gate behind him. */
	protected override enters(who: string): Cues {
		return [loop(who, "walk"), moveTo(who, 0.8, { x: 30, y: -125, scale: 0.5 })];
	}

	private pulls = 0;

	/** It takes two pulls. */
	private pullBeard(): Cues {
		this.pulls++;
		if (this.pulls < 2) return [wear("fish", "loose"), loop("fish", "nervous"), say(23, 27)];
		this.happened("huZi");
		return [wear("fish", "ready"), loop("fish", "glad"), say(18)];
	}
}
