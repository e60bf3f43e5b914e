import {
	Button,
	Component,
	distance,
	engine,
	Label,
	type Node,
	type Point,
	Sprite,
	topmost,
	touches,
} from "../../../engine";
import { Collision } from "./Collision";
import { Panning } from "./Panning";
import { seenAt } from "./stir";
import { TriggerManager } from "./TriggerManager";
import { Click } from "./taps";

/** Seconds for which a move is remembered: after that, the player has given it up. */
const WAITS = 3;
/** What has moved less than this still lies where it was; and fingers that are so near mean the same place. */
const [STILL, NEAR] = [25, 60];
/** Seconds after which a player has seen what has come with the open input. */
const SEEN = 1;
/** The finger that makes the move, none of the player's own; and the frames that it takes, so that one sees it. */
const [FINGER, FRAMES] = [-1, 9];

/** What the player feels and sees at a place, where that is, and what it shows. */
type Sight = readonly (readonly [thing: Node | null, at: Point, look: string])[];

/** A finger that has come down, and what on. */
interface Press {
	readonly from: Point;
	readonly start: Sight;
	readonly id: number;
	/** Nothing could be touched. */
	readonly isEarly: boolean;
	/** Where the finger has been since: a strip of things lets one go upwards only. */
	readonly way: Point[];
}

interface Move extends Press {
	readonly to: Point;
	readonly end: Sight;
}

/**
 * On the root of a level: a move that comes a moment too early, while input is closed, isn't lost. It is made as soon as
 * input opens, if all that the player has seen there is as it was; one that would lose the level ends where it began, since
 * nobody could hear the warning. A finger that is still down by then takes what it has come down on.
 */
export class EarlyMove extends Component {
	/** Whether a move counts now, or will count in a moment, or won't. */
	input: () => "open" | "closed" | "over" = () => "over";

	/** The finger that is down. */
	private pressed: Press | null = null;
	/** The move that waits, and for how long. */
	private kept: Move | null = null;
	private waited = 0;
	/** The move that has counted last. */
	private last: Move | null = null;
	/** Where the finger still has to go that makes a move. */
	private way: Point[] = [];
	/** Where it has begun. */
	private from: Point = { x: 0, y: 0 };
	/** The player's finger is heard anew: it had come down too early. */
	private isAnew = false;
	/** The seconds in which the present touch is still such a move. */
	private hasty = 0;

	/** The present move was begun before the player could see what it leads to: it mustn't lose, nor count as a miss. */
	get isHasty(): boolean {
		return this.hasty > 0;
	}

	override onEnable(): void {
		engine.scene.on("fingerdown", this.down, this);
		engine.scene.on("fingerup", this.up, this);
		engine.scene.on("touched", this.finish, this);
	}

	override onDisable(): void {
		engine.scene.off("fingerdown", undefined, this);
		engine.scene.off("fingerup", undefined, this);
		engine.scene.off("touched", undefined, this);
		if (this.way.length) touches.cancel(FINGER);
		this.way = [];
	}

	/** A new touch takes the place of the move that waits. */
	private down(from: Point, id: number): void {
		this.kept = null;
		if (id !== FINGER) this.hasty = this.isAnew ? SEEN : 0;
		this.isAnew = false;
		const isEarly = this.input() === "closed" && this.isWaiting(from);
		this.pressed = { from, start: this.sightOf(from), id, isEarly, way: [] };
	}

	private up(to: Point | null): void {
		const { pressed } = this;
		this.pressed = null;
		if (!pressed || !to) return;
		const move = { ...pressed, to, end: this.sightOf(to) };
		if (!pressed.isEarly) this.last = move;
		// The same touch once more isn't meant twice.
		else if (!this.last || !isSame(this.last, move)) {
			this.kept = move;
			this.waited = 0;
		}
	}

	override update(seconds: number): void {
		this.goOn();
		this.hasty -= seconds;
		const { kept, pressed } = this;
		if (pressed && touches.finger) pressed.way.push(touches.finger);
		this.waited += seconds;
		const early = kept ?? (pressed?.isEarly ? pressed : null);
		const input = this.input();
		if (kept && (this.waited > WAITS || input !== "closed")) this.kept = null;
		if (!early || input !== "open") return;
		this.pressed = null;
		if (!this.isTouchable(early.from) || !this.isThere(early.from, early.start)) return;
		if (!kept) {
			const finger = touches.finger ?? early.from;
			this.isAnew = true;
			touches.down(early.id, early.from);
			touches.move(early.id, finger);
		} else if (this.isThere(kept.to, kept.end) && !this.isLosingPress(kept)) this.make(kept);
	}

	/** Whoever has pressed a thing before it could lose the level couldn't know that. */
	private isLosingPress({ from, to }: Move): boolean {
		const thing = isNear(from, to) ? this.touchedAt(from) : null;
		const press = thing?.get(Click)?.onTouchEndCallback;
		if (!thing || !press) return false;
		return TriggerManager.Instance?.level.outcomeOf(press.data || thing.name, thing) === "lost";
	}

	private make({ from, to, way }: Move): void {
		touches.down(FINGER, from);
		this.from = from;
		const points = [...way, to];
		this.way = Array.from(
			{ length: FRAMES },
			(_, i) => points[Math.ceil(((i + 1) / FRAMES) * points.length) - 1],
		);
	}

	private goOn(): void {
		const at = this.way.shift();
		if (!at) return;
		touches.move(FINGER, at);
		if (this.way.length) return;
		const end = this.isLosing ? this.from : at;
		this.hasty = SEEN;
		touches.move(FINGER, end);
		touches.up(FINGER, end);
	}

	private get isLosing(): boolean {
		return this.node.descendants().some((one) => one.inPlay && one.get(Collision)?.loser);
	}

	/** The scene hears one finger at a time: the player's own doesn't wait for this one. */
	private finish(): void {
		while (this.way.length) this.goOn();
	}

	/** Buttons are no part of the scene: they answer at any time, or ask something else by then. */
	private isWaiting(at: Point): boolean {
		const touched = topmost(engine.scene, at);
		return (
			(!touched || touched === this.node || this.node.holdsNode(touched)) && !this.touchedAt(at)?.get(Button)
		);
	}

	/** A thing lies there, not just the ground of a map. Some levels hear all touches themselves. */
	private isTouchable(at: Point): boolean {
		return !!this.touchedAt(at) || this.node.listensTo(["touchend"]);
	}

	private isThere(at: Point, then: Sight): boolean {
		return this.sightOf(at).every(([thing, place, look], i) => {
			const [was, before, looked] = then[i];
			return thing === was && look === looked && distance(place, before) < STILL;
		});
	}

	private sightOf(at: Point): Sight {
		const scene = this.node.find("mask/map");
		return [this.touchedAt(at), scene && seenAt(scene, at)].map((one) => [
			one,
			one?.toWorld() ?? at,
			lookOf(one),
		]);
	}

	/** What would be touched there, if it weren't for the closed input. */
	private touchedAt(at: Point): Node | null {
		for (const one of [...this.node.children].reverse()) {
			const touched = one.active && one.name !== "Mask" ? topmost(one, at) : null;
			if (touched) return touched.get(Panning) ? null : touched;
		}
		return null;
	}
}

const isNear = (one: Point, other: Point) => distance(one, other) < NEAR;

const isOn = (one: Sight, other: Sight) => one.every(([thing], i) => thing === other[i][0]);

/** From the same thing to the same one: where it lay there may be another by now. */
const isSame = (one: Move, other: Move): boolean =>
	isNear(one.from, other.from) &&
	isNear(one.to, other.to) &&
	isOn(one.start, other.start) &&
	isOn(one.end, other.end);

/** A sign may show something else by now. */
const lookOf = (thing: Node | null) =>
	[thing, ...(thing?.descendants() ?? [])]
		.map((one) => (one?.active ? `${one.get(Sprite)?.picture?.name} ${one.get(Label)?.text}` : ""))
		.join();
