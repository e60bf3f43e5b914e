import { GameApp } from "../scripts/app/GameApp";
import { type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import {
	type Cues,
	grab,
	hear,
	hide,
	loop,
	meanwhile,
	moveOnto,
	once,
	say,
	show,
	wait,
	write,
} from "../scripts/frames/shared/cues";

/** The door opens, and there he is. */
const comes = (line: number): Cues => [hear(19), once("door", "opens"), show("burglar"), say(line)];

/** Somebody is gone at once, and whispers from where he hides. */
const hides = (who: string, line: number, place: string, more: ItemTableEntry = {}, look = "hides") =>
	right(line, look, { spineName: place, begins: [hide(who), moveOnto(who, place, 0)], ...more });

/** All of them jump out again, to where they stood. */
const jumpOut: Cues = [
	loop("chuang", "idle"),
	loop("yi_gui", "idle"),
	...["mama", "boy", "girl"].flatMap((who) => [moveOnto(who, `home of ${who}`, 0), show(who)]),
];

/** How long he needs from the player's first touch on. */
const SECONDS = 60;
const TICK = 0.1;

/** A burglar comes within a minute. A family hides, one of them in the wall. */
export class Level4179 extends MapStepFrame {
	protected override introWaits = false;
	protected override keeps = true;
	/** Everybody has one place that suits him. */
	override readonly refusals = {
		"mama>yi_gui": 21,
		"mama>hua": 21,
		"boy>chuang": 22,
		"boy>hua": 22,
		"girl>chuang": 23,
		"girl>yi_gui": 23,
		"quilt>chuang": 26,
		"quilt>mama": 27,
		"chair>": 28,
		"chair>skylight": 33,
		"chair>door": 35,
		"knife>sofa": 36,
		sofa: 34,
		girl: 31,
		boy: 32,
	};
	config = itemTable("hua", {
		fish: right(8, ["smells", "idle2"], { spineName: "mama", before: [hear(4)] }),
		mama: hides("mama", 9, "chuang", { needs: ["fish"], notYet: 15 }),
		boy: hides("boy", 10, "yi_gui"),
		knife: right(11, "cut", { before: [hear(5)] }),
		chair: right(12, "chair", { needs: ["knife"], notYet: 16 }),
		girl: hides("girl", 13, "hua", { needs: ["knife", "chair"], notYet: [16, 24] }, "girl"),
		quilt: right(14, "quilt", { needs: ["knife", "girl"], notYet: [16, 25] }),
	});
	protected override closing = [
		...comes(3),
		loop("burglar", "wonders"),
		say(17),
		loop("burglar", "gives"),
		wait(0.8),
		show("money"),
		hide("burglar"),
		hear(19),
		loop("door", "quiet"),
		loop("hua", "chair"),
		...jumpOut,
		say(18),
	];
	protected override revive = [write("seconds", `${SECONDS}`)];
	private left = SECONDS;
	private isRunning = false;
	/** He has been heard at the door. */
	private isNear = false;

	protected override opening(): void {
		super.opening();
		GameApp.eventManager.on("isStartEvent", this.begin, this);
		this.every(TICK, this.countDown);
	}

	/** Any touch starts the clock, also after a revive. */
	private begin(): void {
		this.isRunning = !this.isDecided;
	}

	/** The clock on the wall goes on behind popups: he doesn't wait either. */
	private readonly countDown = () => {
		if (this.isDecided || !this.isRunning || this.count === this.total) return;
		this.left -= TICK;
		this.perform([write("seconds", `${Math.max(0, Math.ceil(this.left))}`)]);
		const isNear = this.left <= 20;
		if (isNear && !this.isNear) this.perform([meanwhile(say(20))]);
		this.isNear = isNear;
		if (this.left > 0) return;
		this.left = SECONDS;
		this.isRunning = false;
		this.tooLate([
			...comes(2),
			...(this.given.has("girl") ? [loop("hua", "chair")] : []),
			...jumpOut,
			loop("burglar", "gloats"),
			hear(6),
			say(7),
			grab("mama", "boy", "girl"),
		]);
	};
}
