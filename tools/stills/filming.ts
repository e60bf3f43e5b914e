import { engine, Label, type Node, type Point } from "../../engine";
import type { Play } from "../../tests/support/play";
import { type Watcher, watchers } from "../../tests/support/touch";
import { n } from "./markup";
import { type Still, takeStill } from "./still";

/** Frames until a new line's bubble stands. */
const BUBBLE = 20;
/** A film shows something at least so often, in seconds, if nothing else is said. */
const LONGEST_GAP = 5;
/** Less than this after a still, the next one shows the same. */
const MOMENT = 0.8;
/** A finger that goes farther than this has a way to show. */
const FAR = 20;

/** Films a play: a still at the start, at each touch with the finger's way, at each new line, and at the end. */
export async function film(play: Play, moves: () => Promise<void>, gap = LONGEST_GAP): Promise<Still[]> {
	const filming = new Filming(play, gap);
	watchers.add(filming);
	const stop = engine.during("afterDraw", () => filming.frame());
	try {
		await moves();
		await play.outcome();
		filming.end();
		await play.wait(1.5);
		filming.take("");
	} catch (error) {
		filming.take("!");
		throw Object.assign(error as Error, { stills: filming.stills });
	} finally {
		stop();
		watchers.delete(filming);
	}
	return filming.stills;
}

class Filming implements Watcher {
	readonly stills: Still[] = [];
	private readonly start = engine.runningTime;
	private touches = 0;
	private from: Point = { x: 0, y: 0 };
	/** What was said at the last look. */
	private said = "";
	/** Frames until what is said now is taken. */
	private due = 0;
	private takenAt = 0;
	/** The last look at a scene that a result is about to cover. */
	private closing: Still | null = null;
	private frames = 0;

	constructor(
		private readonly play: Play,
		private readonly gap: number,
	) {
		this.take("");
	}

	take(mark: string, still = takeStill()): void {
		// What was taken a moment ago shows the same; the opening is shown untouched in any case.
		const isOpening = this.stills.length === 1 && mark !== "";
		const isSame = this.now - this.takenAt < Math.min(MOMENT, this.gap);
		if (isSame && !this.stills.at(-1)?.marks && !isOpening) this.stills.pop();
		this.takenAt = this.now;
		still.caption = [mark, `${this.now.toFixed(this.gap < 1 ? 1 : 0)} s`].filter(Boolean).join(" · ");
		this.stills.push(still);
	}

	down(at: Point): void {
		this.from = { ...at };
		this.due = 0;
		this.take(String(++this.touches));
	}

	up({ x, y }: Point): void {
		const { from } = this;
		const still = this.stills.at(-1);
		if (!still) return;
		const begin = `<circle cx="${n(from.x)}" cy="${n(-from.y)}" r="26" fill="red" fill-opacity="0.25" stroke="red" stroke-width="6"/>`;
		const way = `<path d="M${n(from.x)} ${n(-from.y)}L${n(x)} ${n(-y)}" stroke="red" stroke-width="8" stroke-dasharray="18 12"/><circle cx="${n(x)}" cy="${n(-y)}" r="14" fill="red"/>`;
		still.marks = begin + (Math.hypot(x - from.x, y - from.y) > FAR ? way : "");
	}

	frame(): void {
		const said = spoken(engine.scene, false);
		if (said && said !== this.said) this.due = BUBBLE;
		this.said = said;
		if ((this.due > 0 && --this.due === 0) || this.now - this.takenAt > this.gap) this.take("");
		if (this.play.level.isDecided && this.play.results === 0 && this.frames++ % BUBBLE === 0)
			this.closing = takeStill();
	}

	/** The result has come: what it covers was the last that the player saw. */
	end(): void {
		if (this.closing && this.now - this.takenAt > MOMENT) this.take("", this.closing);
	}

	private get now(): number {
		return (engine.runningTime - this.start) / 1000;
	}
}

/** All that stands in bubbles and subtitles. */
function spoken(node: Node, inBubble: boolean): string {
	if (!node.active) return "";
	const within = inBubble || /duihua|zimu/i.test(node.name);
	const own = within ? node.allComponents.map((one) => (one instanceof Label ? one.text : "")) : [];
	return [...own, ...node.children.map((child) => spoken(child, within))].join("");
}
