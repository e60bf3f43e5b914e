import { clock } from "../core/clock";
import { Component } from "../core/component";
import { engine } from "../core/engine";
import { held } from "../core/held";
import { lifeCycle } from "../core/lifeCycle";
import { report } from "../core/log";
import { Node } from "../core/node";
import { Roll } from "../core/roll";
import type { Recipe, Step } from "./steps";

/** A tween that was started. */
export interface Running {
	/** Ends it where it is; no later step runs. */
	stop(): void;
	/** Brings it to its end at once: every step is done. One that goes on for ever only stops. */
	finish(): void;
	/** False once it has come to its end or was stopped. */
	readonly running: boolean;
}

class Run implements Running {
	running = true;
	readonly born = clock.frame;

	constructor(
		readonly target: object | null,
		/** The node whose end is the tween's end, too. */
		readonly node: Node | null,
		readonly step: Step,
	) {}

	stop(): void {
		if (!this.running) return;
		this.running = false;
		runs.remove(this);
	}

	finish(): void {
		if (this.running) goOn(this, LONG);
		this.stop();
	}
}

/** Seconds after which every tween has ended that ever ends. */
const LONG = 600;

const runs = new Roll<Run>();

function nodeOf(target: object | null): Node | null {
	if (target instanceof Node) return target;
	return target instanceof Component ? target.node : null;
}

/** Starts a recipe on a target; on one that has ended, nothing happens. */
export function run(target: object | null, recipe: Recipe): Running {
	const started = new Run(target, nodeOf(target), recipe(target ?? {}));
	const alive = target instanceof Node || target instanceof Component ? target.valid : true;
	if (alive) runs.add(started);
	else started.running = false;
	return started;
}

function advance(one: Run, dt: number): void {
	if (one.born === clock.frame || held.has(one.node)) return;
	if (one.target instanceof Component && !one.target.valid) {
		one.stop();
		return;
	}
	goOn(one, dt);
}

function goOn(one: Run, dt: number): void {
	try {
		if (one.step.advance(dt, one) >= 0) one.stop();
	} catch (error) {
		report("error in a tween:", error);
		one.stop();
	}
}

/** Stops every tween that was started on this target. */
export function stopTweens(target: object): void {
	if (!runs.empty) runs.each((one) => one.target === target && one.stop(), null);
}

/** Stops every tween of the game. */
export function stopAllTweens(): void {
	runs.each((one) => one.stop(), null);
}

function nodeLeft(node: Node): void {
	if (!runs.empty) runs.each((one) => one.node === node && one.stop(), null);
}

lifeCycle.onTakenOut.push(nodeLeft);
lifeCycle.onEnded.push(nodeLeft);
engine.onReset(stopAllTweens);
engine.during("tweens", (dt) => runs.each(advance, dt));
