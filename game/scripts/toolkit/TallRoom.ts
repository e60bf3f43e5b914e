import { Component, engine, Skeleton } from "../../../engine";
import { around } from "./spans";
import { cornersOf } from "./whatMatters";

/** The height of the screen for which scenes are made, and the most that a taller one may have more. */
const [USUAL, MOST] = [1334, 420];
/** So much higher is a usual tall phone than the screen for which scenes are made. */
export const MORE_ROOM = 290;
/** From the middle of a scene to the edge of what every phone shows; a wider one is moved by the finger. */
const [EDGE, WIDE] = [372, 1000];
/** Of whom so much is cut off as it is, more may be. */
const CUT = 30;

/** How much higher the screen is than the one for which scenes are made. */
export const moreRoom = (): number => Math.max(0, Math.min(MOST, engine.view.height - USUAL));

/** Takes its share of the room that a tall screen has more: its node stands higher or lower there, and is larger. */
export class TallRoom extends Component {
	/** So much of that room it stands higher. */
	rise = 0;
	/** It never stands so much higher than this. */
	highest = Number.POSITIVE_INFINITY;
	/** So much larger it is for every unit of that room, but never more than `most` times. */
	grows = 0;
	most = 2;
	/** It grows from this height of its own. */
	from = 0;
	/** A figure that grows moves aside, so that its arms and what it holds aren't cut off by it. */
	isWhole = false;
	/** It belongs to a figure that grows: it stays where it is on that. */
	owner: TallRoom | null = null;
	/** What belongs to the figure. */
	private readonly carried = new Set<TallRoom>();
	/** How far it stands from its usual place now, and how many times larger it is. */
	private now = { x: 0, y: 0, scale: 1 };

	override onEnable(): void {
		this.owner?.carried.add(this);
		engine.scene.on("resize", this.fit, this);
		this.fit();
	}

	override onDisable(): void {
		engine.scene.off("resize", this.fit, this);
	}

	/** Where its node would stand on the screen for which scenes are made. */
	get usualX(): number {
		return this.node.x - this.now.x;
	}

	/** It is so many times larger, if the screen is tall enough. */
	growTo(times: number): void {
		this.most = times;
		this.grows = (times - 1) / MORE_ROOM;
		this.fit();
	}

	private fit(): void {
		const { node, now, owner } = this;
		if (!owner) {
			const room = moreRoom();
			const scale = Math.min(this.most, 1 + this.grows * room);
			this.stand({
				x: this.isWhole ? this.asideAt(scale) : 0,
				y: Math.min(this.highest, this.rise * room) + this.from * (1 - scale),
				scale,
			});
			return;
		}
		const { x, y, scale } = owner.now;
		const away = (axis: "x" | "y") => node[axis] - now[axis] - owner.node[axis] + owner.now[axis];
		this.stand({ x: x + away("x") * (scale - 1), y: y + away("y") * (scale - 1), scale });
	}

	private stand(then: TallRoom["now"]): void {
		const { node, now } = this;
		node.x += then.x - now.x;
		node.y += then.y - now.y;
		node.scaleX *= then.scale / now.scale;
		node.scaleY *= then.scale / now.scale;
		this.now = then;
		for (const one of this.carried) one.fit();
	}

	/** Whether the screen is wide enough for the figure, so many times larger. */
	fits(times: number): boolean {
		const { least, most } = this.roomFor(times);
		return least <= most;
	}

	/** How far aside the figure stands, so many times larger, so that the screen's edges cut off no more of it. */
	private asideAt(scale: number): number {
		const { least, most, x } = this.roomFor(scale);
		return (least > most ? (least + most) / 2 : Math.max(least, Math.min(most, x))) - x;
	}

	/** Where the figure stands as a rule, and between where it could then. */
	private roomFor(scale: number): { x: number; least: number; most: number } {
		const { node, now, usualX: x } = this;
		const { parent } = node;
		if (scale === 1 || !parent || !node.get(Skeleton)) return { x, least: x, most: x };
		const edge = parent.width > WIDE ? parent.width / 2 : EDGE;
		const { left, right } = around(cornersOf(node, true).map((corner) => parent.toLocal(corner)));
		const body = (node.width * Math.abs(node.scaleX)) / 2;
		/** How far it can go to one side before more of what reaches so far there is cut off. */
		const until = (side: number, wide: number) => {
			const usual = wide / now.scale;
			return side * x + usual > edge + CUT ? Number.POSITIVE_INFINITY : edge - usual * scale;
		};
		return {
			x,
			least: -Math.min(until(-1, node.x - left), until(-1, body)),
			most: Math.min(until(1, right - node.x), until(1, body)),
		};
	}
}
