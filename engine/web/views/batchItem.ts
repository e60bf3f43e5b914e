/*
 * Draws the children of a batch's node through PixiJS render layers, which change when something
 * is drawn but leave it where it hangs in the scene. Nothing happens in update: the work is done
 * by a callback in the painter's beforeChange set, which has the batch sort its queue and then
 * matches the layers to it.
 */
import { RenderLayer } from "pixi.js";
import { BatchItem } from "../../widgets/BatchItem";
import type { Painted, View } from "../painted";
import { type Painter, paints } from "../painter";
import { Group } from "../placed";

/** Draws the nodes of a container in the order of its queue, a layer for each group. */
class BatchItemView implements View {
	readonly body = new Group();
	private layers: RenderLayer[] = [];
	/**
	 * Kept in a field because destroy must delete the very function that was added.
	 */
	private readonly regroup = () => this.arrange();

	constructor(
		private readonly batch: BatchItem,
		private readonly painter: Painter,
	) {
		painter.beforeChange.add(this.regroup);
	}

	update(): void {}

	destroy(): void {
		this.painter.beforeChange.delete(this.regroup);
		for (const layer of this.layers) layer.detachAll();
		// Arranging may have switched some of them off, and they can outlive this view.
		for (const { holder } of this.items()) holder.renderable = true;
	}

	private items(): Painted[] {
		return this.batch.node.children.flatMap(({ painted }) => (painted ? [painted as Painted] : []));
	}

	private arrange(): void {
		const { batch, body, layers } = this;
		batch.regroup();
		const drawn = new Set(batch.queue[0]);
		// The first group decides what is drawn at all: a child missing from it is hidden, even if
		// a later group has it.
		for (const { node, holder } of this.items()) holder.renderable = drawn.has(node);
		while (layers.length < batch.queue.length) {
			const layer = new RenderLayer();
			layers.push(layer);
			body.addChild(layer);
		}
		// Layers are never removed. One beyond the end of a shorter queue gets an empty list and
		// is emptied.
		for (const [place, layer] of layers.entries()) {
			const nodes = batch.queue[place] ?? [];
			const holders = nodes.flatMap(({ painted }) => (painted ? [(painted as Painted).holder] : []));
			const old = layer.renderLayerChildren;
			if (old.length === holders.length && holders.every((holder, i) => holder === old[i])) continue;
			layer.detachAll();
			layer.attach(...holders);
		}
	}
}

paints(BatchItem, (batch, painter) => new BatchItemView(batch, painter));
