import { clock } from "./clock";
import type { Component } from "./component";
import { held } from "./held";
import { guard } from "./log";

/** Times are compared with this tolerance, so that 0.5 s are exactly 30 frames. */
export const TINY = 1e-6;

interface Timer {
	owner: Component;
	fn: () => void;
	interval: number;
	left: number;
	calls: number;
	/** The frame in which it was asked for; it first advances in the next one. */
	born: number;
	/** Kept by a service: the owner's "cancel all" leaves it alone. */
	service: boolean;
	gone: boolean;
}

const isGone = (timer: Timer) => timer.gone;

/** The timers of all components, in the order in which they were asked for. */
class Timers {
	private list: Timer[] = [];

	add(timer: {
		owner: Component;
		fn: () => void;
		interval: number;
		first: number;
		calls: number;
		service?: boolean;
	}): () => void {
		const entry: Timer = {
			owner: timer.owner,
			fn: timer.fn,
			interval: Math.max(0, timer.interval),
			left: timer.first,
			calls: timer.calls,
			born: clock.frame,
			service: timer.service ?? false,
			gone: false,
		};
		this.list.push(entry);
		return () => {
			entry.gone = true;
		};
	}

	cancel(owner: Component, fn: () => void): void {
		for (const timer of this.list) if (timer.owner === owner && timer.fn === fn) timer.gone = true;
	}

	cancelAll(owner: Component): void {
		for (const timer of this.list) if (timer.owner === owner && !timer.service) timer.gone = true;
	}

	/** The owner has gone out of play: all its timers end, a service's too. */
	drop(owner: Component): void {
		for (const timer of this.list) if (timer.owner === owner) timer.gone = true;
	}

	advance(dt: number): void {
		const list = this.list;
		const count = list.length;
		if (count === 0) return;
		for (let i = 0; i < count; i++) {
			const timer = list[i];
			if (timer.gone || timer.born === clock.frame || held.has(timer.owner.node)) continue;
			timer.left -= dt;
			if (timer.left > TINY) continue;
			if (--timer.calls <= 0) timer.gone = true;
			else timer.left = timer.interval + Math.max(timer.left, -timer.interval);
			guard("a timer", timer.fn.bind(timer.owner));
		}
		if (this.list.some(isGone)) this.list = this.list.filter((timer) => !timer.gone);
	}

	clear(): void {
		for (const timer of this.list) timer.gone = true;
		this.list = [];
	}
}

export const timers = new Timers();

/** A timer that a service keeps for a component: it ends with it, yet its "cancel all" leaves it alone. */
export function serviceTimer(owner: Component, seconds: number, fn: () => void): () => void {
	return timers.add({ owner, fn, interval: seconds, first: seconds, calls: 1, service: true });
}
