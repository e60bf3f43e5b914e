import { engine } from "../../core/engine";
import type { Node } from "../../core/node";
import { Skeleton } from "../../skeleton/Skeleton";
import type { View } from "../painted";
import { type Painter, paints } from "../painter";
import { Group } from "../placed";
import { FigurePart } from "./figurePart";

/** Those whose last poses nobody has seen: they stand somewhere beside the screen. */
const unseen = new Set<FigureView>();

/** A figure: one part for each slot that has ever shown a picture. */
class FigureView implements View {
	readonly body = new Group();
	isAsBefore = false;
	/** By the index of their slot, with gaps. */
	private readonly parts: FigurePart[] = [];
	private edition = 0;

	constructor(
		private readonly figure: Skeleton,
		private readonly painter: Painter,
	) {}

	update(): void {
		this.isAsBefore = true;
		// At first it is drawn wherever it stands, so that its pictures are there when it comes.
		if (this.parts.length && this.isBesideScreen) unseen.add(this);
		else this.draw();
	}

	get isBesideScreen(): boolean {
		return isBeside(this.figure.node);
	}

	destroy(): void {
		unseen.delete(this);
	}

	/** Shows the present pose. */
	draw(): void {
		const slots = this.figure.posed();
		const { tint } = this.figure.node;
		if (this.body.tint !== tint) {
			this.body.tint = tint;
			this.isAsBefore = false;
		}
		const { pictures } = this.painter;
		const isStale = this.edition !== pictures.textures.edition;
		this.edition = pictures.textures.edition;
		let next = 0;
		for (const slot of slots) {
			while (next < slot.index) this.hide(next++);
			next = slot.index + 1;
			const part = this.parts[slot.index] ?? this.addPart(slot.index);
			if (part.show(slot, this.figure.shadeOn(slot), pictures, isStale)) this.isAsBefore = false;
		}
		while (next < this.parts.length) this.hide(next++);
	}

	private hide(index: number): void {
		if (this.parts[index]?.hide()) this.isAsBefore = false;
	}

	private addPart(index: number): FigurePart {
		const above = this.parts.find((part, i) => part && i > index);
		const part = new FigurePart(this.body, above ? above.lowest : this.body.children.length);
		this.parts[index] = part;
		return part;
	}

	*sources(): Iterable<unknown> {
		for (const part of this.parts) if (part) yield part.source;
	}
}

/** Whether somebody stands beside the screen, with all that he may hold or wear. */
function isBeside(node: Node): boolean {
	const { x, y, width, height } = node.ownWorldBox();
	const { view } = engine;
	const reach = Math.max(width, height);
	return (
		x - reach > view.x + view.width ||
		x + width + reach < view.x ||
		y - reach > view.y + view.height ||
		y + height + reach < view.y
	);
}

engine.during("beforeDraw", () => {
	for (const view of unseen)
		if (!view.isBesideScreen) {
			unseen.delete(view);
			view.draw();
		}
});

paints(Skeleton, (figure, painter) => new FigureView(figure, painter));
