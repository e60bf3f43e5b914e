import type { Node, Point } from "../../engine";
import { MixFrame } from "../scripts/frames/give/MixFrame";
import {
	type Cues,
	dress,
	hear,
	hide,
	loop,
	meanwhile,
	moveAll,
	moveBy,
	moveTo,
	now,
	once,
	say,
	show,
	together,
	write,
} from "../scripts/frames/shared/cues";
import { mixUp } from "../scripts/frames/shared/mixUp";
import { shakeHead } from "../scripts/toolkit/gestures";

/** Where the things of a costume lie. */
const PLACES = [-165, -55, 55];
/** The lines that ask for the costumes. */
const ASKED = [7, 8, 9, 14];

const RIVALS = ["figure1", "figure2", "figure3"];
/** Everything with which costumes are made. */
const TABLE = ["choose", "lb_num", "btn_hc", "Darg"];

/** Where the doctor waits, and where he judges. */
const [OUTSIDE, MIDDLE] = [-520, 16];

/** A costume contest without costumes: three things from the house make one, a doctor judges it, and each beats a rival. */
export class Level4143 extends MixFrame {
	protected override readonly noticesEarly = true;
	protected override total = 4;
	protected orders = [
		["sheet", "scissors", "torch"],
		["stethoscope", "sheet", "glasses"],
		["broom", "glasses", "hat"],
		["cotton", "hat", "pyjamas"],
	];
	/** Whoever sees the things may take them, also while the first costume is still asked for. */
	protected override intro = [
		loop("nv", "poor"),
		say(1, 2),
		show(...TABLE),
		hear(6),
		meanwhile(say(ASKED[0])),
	];
	/** Nobody has to remember what was asked for. */
	protected override revive = [now(() => this.asks())];
	protected override closing = [
		hide(...TABLE),
		moveAll(0.5, { nv: { x: 150, y: -330 }, daifu: { x: -210, y: -300 } }),
		loop("nv", "prize"),
		say(5, 15),
	];
	/** Where things lie when they belong to no costume. */
	private readonly homes = new Map<string, Point>();

	protected override initData(): void {
		const lying = this.thing("Darg")?.children ?? [];
		mixUp(lying.filter(({ name }) => !["tray", "slot"].includes(name)));
	}

	override locigCommon(_dragged: Node | null, tapped: Node | null, key: string): void {
		if (key === "mix") this.serve(tapped);
		else if (this.inside.includes(key)) this.takesOut(key);
		else if (tapped && this.inside.length < PLACES.length) this.putsIn(key, tapped.position);
		else shakeHead(tapped);
	}

	private putsIn(key: string, home: Point): void {
		if (!this.homes.has(key)) this.homes.set(key, home);
		this.inside = [...this.inside, key];
		this.settle3();
	}

	/** A second tap takes a thing out again, and the others move up. */
	private takesOut(...keys: readonly string[]): void {
		this.inside = this.inside.filter((other) => !keys.includes(other));
		this.perform(keys.map((key) => meanwhile(moveTo(`Darg/${key}`, 0.2, this.homes.get(key) ?? {}))));
		this.settle3();
	}

	private settle3(): void {
		this.perform([
			hear(6),
			...this.inside.map((key, i) => meanwhile(moveTo(`Darg/${key}`, 0.2, { x: PLACES[i], y: -226 }))),
			write("lb_num", `${this.inside.length}/${PLACES.length}`),
			loop("btn_hc", this.isFull ? "pulses" : "idle"),
		]);
	}

	protected override empty(): void {
		this.takesOut(...this.inside);
	}

	/** Whatever has been made, the doctor comes in to examine it. */
	protected served(isRight: boolean): Cues {
		const { turn } = this;
		if (!isRight) return [hear(10), loop("nv", "fails"), ...this.comes, say(4, 12)];
		const rival = RIVALS[turn - 1];
		const goes = [
			loop(rival, "cries"),
			say(30 + turn),
			loop("daifu", "walk"),
			together([moveTo("daifu", 0.8, { x: OUTSIDE })], [moveBy(rival, 0.7, { x: 420 })]),
			hide(rival, "daifu"),
			// The others move up.
			together(...RIVALS.slice(turn).map((other) => [moveBy(other, 0.4, { x: -86 })])),
		];
		return [
			hear(11),
			once("nv", "changes"),
			dress("nv", `costume${turn}`),
			loop("nv", "wins"),
			say(20 + turn),
			loop("nv", "idle"),
			...this.comes,
			say(40 + turn),
			...(turn < ASKED.length ? goes : []),
		];
	}

	private get comes(): Cues {
		return [
			moveTo("daifu", 0, { x: OUTSIDE }),
			show("daifu"),
			loop("daifu", "walk"),
			moveTo("daifu", 0.8, { x: MIDDLE }),
			loop("daifu", "idle"),
		];
	}

	protected asks(): Cues {
		return [say(ASKED[this.turn - 1])];
	}
}
