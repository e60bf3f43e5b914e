import { clock } from "../core/clock";
import type { Point } from "../core/geometry";
import { guard } from "../core/log";
import type { Node } from "../core/node";
import { callAll, type Handler } from "../scene/handler";
import { GestureView } from "../touch/GestureView";

/** A page on its way into sight. */
interface Turn {
	readonly page: number;
	readonly from: number;
	readonly seconds: number;
	passed: number;
}

/** Pages side by side, one in sight, turned by a sideways swipe or by code. Each is as wide as the view's node. */
export class PageView extends GestureView {
	static readonly settings: readonly string[] = [
		"content",
		"handlers",
		"swipes",
		"threshold",
		"quickness",
		"pace",
	];

	/** The node whose children are the pages. */
	content: Node | null = null;
	/** Whether the finger may turn pages. */
	swipes = true;
	/** A drag over more than this share of the width turns the page. */
	threshold = 0.25;
	/** A drag faster than this, in units a second, turns it however short. */
	quickness = 500;
	/** How long a turn to the neighbour takes, in seconds. */
	pace = 0.25;
	/** Called with the view when it has settled on another page; not after a turn at once. */
	handlers: Handler[] = [];
	/** The same notice for scripts, with the page. */
	onTurned: ((page: number) => void) | null = null;

	#current = 0;
	#turn: Turn | null = null;
	#start: Point = { x: 0, y: 0 };
	#pressedAt = 0;
	#held = false;

	/** The page in sight; while one is being turned, the last one. */
	get current(): number {
		return this.#current;
	}

	/** All pages, in order. */
	get pages(): readonly Node[] {
		return this.content?.children ?? [];
	}

	override get takesGestures(): boolean {
		return super.takesGestures && this.swipes;
	}

	/** Adds a page behind the last one. */
	addPage(page: Node): void {
		this.content?.addChild(page);
		this.placePages();
	}

	/** Turns to a page, at once or in some time. */
	turnTo(page: number, seconds = this.pace): void {
		if (page < 0 || page >= this.pages.length) return;
		if (seconds > 0) {
			this.#turn = { page, from: this.content?.x ?? 0, seconds, passed: 0 };
			return;
		}
		this.#turn = null;
		this.settle(page, false);
	}

	override onLoad(): void {
		this.content?.on("children", this.placePages, this);
		this.placePages();
	}

	override onDisable(): void {
		super.onDisable();
		this.#held = false;
	}

	override update(dt: number): void {
		const turn = this.#turn;
		if (!turn || !this.content) return;
		turn.passed = Math.min(turn.seconds, turn.passed + dt);
		const left = 1 - turn.passed / turn.seconds;
		this.content.x = turn.from + (this.contentAt(turn.page) - turn.from) * (1 - left * left);
		if (left > 0) return;
		this.#turn = null;
		this.settle(turn.page, true);
	}

	override touched(): void {
		this.#pressedAt = clock.now;
	}

	grabbed(start: Point): void {
		const turn = this.#turn;
		this.#turn = null;
		if (turn) this.settle(turn.page, true);
		this.#start = start;
		this.#held = true;
	}

	dragged(delta: Point): void {
		if (this.content) this.content.x += delta.x;
	}

	released(end: Point | null): void {
		this.#held = false;
		const way = end ? end.x - this.#start.x : 0;
		const speed = Math.abs(way) / Math.max((clock.now - this.#pressedAt) / 1000, 1 / 60);
		const pastThreshold = Math.abs(way) > this.threshold * this.node.width;
		const { page, seconds } = this.releaseTo(-Math.sign(way), pastThreshold, speed > this.quickness);
		this.turnTo(page, Math.max(seconds, 0.01));
	}

	/** Which page a drag ends on, and how long the way there takes. Direction 1 leads to the next page, -1 back. */
	protected releaseTo(
		direction: number,
		pastThreshold: boolean,
		quick: boolean,
	): { page: number; seconds: number } {
		const target = this.current + direction;
		const turns = (pastThreshold || quick) && target >= 0 && target < this.pages.length;
		return { page: turns ? target : this.current, seconds: this.pace };
	}

	/** Where a page lies in the row, in pages. A ring of pages puts the neighbours of the current one beside it. */
	protected placeOf(page: number): number {
		return page;
	}

	private settle(page: number, notice: boolean): void {
		const turned = page !== this.#current;
		this.#current = page;
		this.placePages();
		if (!turned || !notice) return;
		callAll(this.handlers, this);
		if (this.onTurned) guard("the turn of a page", this.onTurned, page);
	}

	private placePages(): void {
		const { content, pages } = this;
		if (!content) return;
		for (let i = 0; i < pages.length; i++)
			pages[i].x = this.placeOf(i) * this.node.width + (pages[i].anchorX - 0.5) * pages[i].width;
		if (!this.#turn && !this.#held) content.x = this.contentAt(this.#current);
	}

	/** Where the content stands when a page is in the middle of its parent. */
	private contentAt(page: number): number {
		const window = this.content?.parent ?? this.node;
		return (0.5 - window.anchorX) * window.width - this.placeOf(page) * this.node.width;
	}
}
