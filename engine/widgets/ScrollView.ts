import type { Point } from "../core/geometry";
import type { Node } from "../core/node";
import { GestureView } from "../touch/GestureView";

type Axis = "x" | "y";

/** How much of its speed a gliding content loses in a second, as an exponent. */
const FRICTION = 3;
/** How fast a content that was pulled too far comes back. */
const SPRING = 14;
/** Slower than this, in units a second, it stands. */
const STILL = 12;

/** A slide to a place, in a given time. */
interface Slide {
	readonly from: Point;
	readonly to: Point;
	readonly seconds: number;
	passed: number;
}

/** A window over a larger content, which is moved by the finger and glides on. The window is the content's parent. */
export class ScrollView extends GestureView {
	static readonly settings: readonly string[] = ["content", "horizontal", "vertical"];

	/** The node that is moved. */
	content: Node | null = null;
	/** The ways in which it can be moved. */
	horizontal = true;
	vertical = true;

	#held = false;
	/** How far the finger has moved the content since the last frame. */
	#pulled: Point = { x: 0, y: 0 };
	#speed: Point = { x: 0, y: 0 };
	#slide: Slide | null = null;

	/** Moves the content to a fraction of its way, 0 left or bottom, 1 right or top: at once or in some time. */
	scrollTo(fractionX: number, fractionY: number, seconds = 0): void {
		const { content } = this;
		if (!content) return;
		this.stopGlide();
		const to = { x: this.at("x", fractionX), y: this.at("y", fractionY) };
		if (seconds > 0) this.#slide = { from: content.position, to, seconds, passed: 0 };
		else content.position = to;
	}

	/** Stops what moves by itself. */
	stopGlide(): void {
		this.#speed = { x: 0, y: 0 };
		this.#slide = null;
	}

	override touched(): void {
		this.#speed = { x: 0, y: 0 };
	}

	grabbed(): void {
		this.stopGlide();
		this.#held = true;
		this.#pulled = { x: 0, y: 0 };
	}

	dragged(delta: Point): void {
		const { content } = this;
		if (!content) return;
		for (const axis of this.axes()) {
			const range = this.range(axis);
			const outside = content[axis] < range.low || content[axis] > range.high;
			// Beyond its end the content follows at half the pace.
			content[axis] += outside ? delta[axis] / 2 : delta[axis];
			this.#pulled[axis] += delta[axis];
		}
	}

	released(): void {
		this.#held = false;
	}

	override onDisable(): void {
		super.onDisable();
		this.#held = false;
		this.stopGlide();
	}

	override update(dt: number): void {
		const { content } = this;
		if (!content || dt <= 0) return;
		if (this.#slide) this.slide(content, this.#slide, dt);
		else if (this.#held) {
			for (const axis of this.axes()) this.#speed[axis] = (this.#speed[axis] + this.#pulled[axis] / dt) / 2;
			this.#pulled = { x: 0, y: 0 };
		} else {
			// Also one that fits by now: what is left of a list may stand outside the window.
			if (this.horizontal) this.glide(content, "x", dt);
			if (this.vertical) this.glide(content, "y", dt);
		}
	}

	private slide(content: Node, slide: Slide, dt: number): void {
		slide.passed = Math.min(slide.seconds, slide.passed + dt);
		const left = 1 - slide.passed / slide.seconds;
		const share = 1 - left * left;
		content.setPosition(
			slide.from.x + (slide.to.x - slide.from.x) * share,
			slide.from.y + (slide.to.y - slide.from.y) * share,
		);
		if (left === 0) this.#slide = null;
	}

	/** Moves the content on along an axis, or back from beyond its end. */
	private glide(content: Node, axis: Axis, dt: number): void {
		const { low, high } = this.range(axis);
		const place = content[axis];
		const end = Math.max(low, Math.min(high, place));
		if (place !== end) {
			this.#speed[axis] = 0;
			const next = end + (place - end) * Math.exp(-SPRING * dt);
			content[axis] = Math.abs(next - end) < 0.5 ? end : next;
			return;
		}
		const speed = this.#speed[axis];
		if (Math.abs(speed) < STILL || this.fits(axis)) return;
		content[axis] = place + speed * dt;
		this.#speed[axis] = speed * Math.exp(-FRICTION * dt);
	}

	/** The directions in which there is something to scroll. */
	private axes(): Axis[] {
		const axes: Axis[] = [];
		if (this.horizontal && !this.fits("x")) axes.push("x");
		if (this.vertical && !this.fits("y")) axes.push("y");
		return axes;
	}

	private at(axis: Axis, fraction: number): number {
		const { content } = this;
		if (!content || !(axis === "x" ? this.horizontal : this.vertical)) return content?.[axis] ?? 0;
		const { first, last } = this.ends(axis);
		// A content that fits stands at the left and at the top.
		if (this.fits(axis)) return axis === "x" ? first : last;
		return first + (last - first) * Math.max(0, Math.min(1, fraction));
	}

	private fits(axis: Axis): boolean {
		const { first, last } = this.ends(axis);
		return last >= first;
	}

	private range(axis: Axis): { low: number; high: number } {
		const { first, last } = this.ends(axis);
		return { low: Math.min(first, last), high: Math.max(first, last) };
	}

	/** Where the content stands when its first edge (left, bottom) meets the window's, and when its last one does. */
	private ends(axis: Axis): { first: number; last: number } {
		const { content } = this;
		const window = content?.parent ?? this.node;
		if (!content) return { first: 0, last: 0 };
		const [size, anchor] = extent(content, axis, axis === "x" ? content.scaleX : content.scaleY);
		const [room, middle] = extent(window, axis, 1);
		return { first: anchor * size - middle * room, last: (1 - middle) * room - (1 - anchor) * size };
	}
}

/** Length and anchor of a node along an axis. */
function extent(node: Node, axis: Axis, scale: number): [number, number] {
	return axis === "x" ? [node.width * scale, node.anchorX] : [node.height * scale, node.anchorY];
}
