import { Component, type Point, type TouchEvent } from "../../../engine";
import type { LevelOrdering } from "./LevelOrdering";
import { levelRow } from "./levelRow";

/** The copy of a row that the finger takes to another place of the list. */
export class DragItem extends Component {
	levelOrdering!: LevelOrdering;
	private grip: Point | null = null;

	override onEnable(): void {
		this.node.on("touchstart", this.take, this);
		this.node.on("touchmove", this.move, this);
		this.node.on("touchend", this.drop, this);
		this.node.on("touchcancel", this.drop, this);
	}

	override onDisable(): void {
		this.grip = null;
		for (const type of ["touchstart", "touchmove", "touchend", "touchcancel"])
			this.node.off(type, undefined, this);
	}

	private take({ location }: TouchEvent): void {
		const { x, y } = this.node.toWorld();
		this.grip = { x: location.x - x, y: location.y - y };
	}

	private move({ location }: TouchEvent): void {
		if (!this.grip || !this.node.parent) return;
		const { x, y } = this.grip;
		this.node.position = this.node.parent.toLocal({ x: location.x - x, y: location.y - y });
		this.IsCollision();
	}

	private drop(): void {
		const target = this.IsCollision();
		const config = this.node.get(levelRow)?.config;
		this.node.active = false;
		if (target && config) this.levelOrdering.moveLevel(config, target.config);
	}

	/** Marks the nearest row under the copy, and tells which it is. */
	IsCollision(): levelRow | null {
		const place = this.node.toWorld();
		const distance = (row: levelRow) => {
			const { x, y, width, height } = row.node.worldBox();
			return Math.hypot(x + width / 2 - place.x, y + height / 2 - place.y);
		};
		const rows = this.levelOrdering.allItem;
		const [target = null] = rows
			.filter(({ node }) => node.holdsPoint(place))
			.sort((a, b) => distance(a) - distance(b));
		for (const row of rows) row.mark(row === target);
		return target;
	}

	/** The list moves on while the copy is held at its upper or lower end. */
	override update(): void {
		if (this.grip) this.levelOrdering.scrollAtEdge(this.node.toWorld());
	}
}
