import { guard } from "./log";

interface Alarm {
	at: number;
	every: number;
	fn: () => void;
	/** The frame in which it was set; it rings in a later one. */
	born: number;
	gone: boolean;
}

/**
 * The wall clock in milliseconds. It reads the same time as the frames, so a test moves both by hand;
 * it goes on while the engine is paused, and stands still while the page is hidden.
 */
class Clock {
	/** Milliseconds since the engine started. */
	now = 0;
	/** The same in the frame before this one. */
	before = 0;
	/** The running frame. What is started in a frame first advances in the next one. */
	frame = 0;
	/** The date in milliseconds since 1970; a test may put its own in place. */
	date: () => number = () => Date.now();

	private alarms: Alarm[] = [];
	private answers: (() => void)[] = [];

	/** Calls once after so many milliseconds; the returned function stops it. */
	after(ms: number, fn: () => void): () => void {
		return this.set(ms, 0, fn);
	}

	/** Calls again and again, until the returned function stops it. */
	every(ms: number, fn: () => void): () => void {
		return this.set(ms, Math.max(ms, 1), fn);
	}

	/** Hands over an answer from outside (a load, a reply): it is heard at the beginning of the next frame. */
	answer(fn: () => void): void {
		this.answers.push(fn);
	}

	/** Moves the clock on and calls what is due, in the order of time and arrival. */
	advance(ms: number): void {
		this.frame++;
		this.before = this.now;
		this.now += ms;
		const answers = this.answers;
		this.answers = [];
		for (const fn of answers) guard("an answer from outside", fn);
		if (this.alarms.length === 0) return;
		const due = this.alarms.filter(
			(alarm) => !alarm.gone && alarm.born < this.frame && alarm.at <= this.now + 1e-3,
		);
		due.sort((a, b) => a.at - b.at);
		for (const alarm of due) {
			if (alarm.gone) continue;
			if (alarm.every) alarm.at = Math.max(alarm.at + alarm.every, this.now);
			else alarm.gone = true;
			guard("a wall-clock timer", alarm.fn);
		}
		this.alarms = this.alarms.filter((alarm) => !alarm.gone);
	}

	clear(): void {
		this.alarms = [];
		this.answers = [];
	}

	private set(ms: number, every: number, fn: () => void): () => void {
		const alarm: Alarm = { at: this.now + ms, every, fn, born: this.frame, gone: false };
		this.alarms.push(alarm);
		return () => {
			alarm.gone = true;
		};
	}
}

export const clock = new Clock();
