import { Texture } from "pixi.js";
import type { Picture } from "../../assets/picture";
import { Skeleton } from "../../skeleton/Skeleton";
import type { View } from "../painted";
import { type Painter, paints } from "../painter";
import { Group, Quad } from "../placed";

/** A figure: one quad for each picture of its pose. */
class FigureView implements View {
	readonly body = new Group();
	private readonly quads: Quad[] = [];
	/** What each of them shows, as long as the pictures are those of this edition. */
	private readonly shown: Picture[] = [];
	private edition = 0;

	constructor(
		private readonly figure: Skeleton,
		private readonly painter: Painter,
	) {}

	update(): void {
		const slots = this.figure.posed();
		const { tint } = this.figure.node;
		if (this.body.tint !== tint) this.body.tint = tint;
		const { pictures } = this.painter;
		if (this.edition !== pictures.edition) this.shown.length = 0;
		this.edition = pictures.edition;
		for (let i = 0; i < slots.length; i++) {
			const slot = slots[i];
			const { picture, opacity, a, b, c, d, x, y } = slot;
			const quad = this.quads[i] ?? this.addQuad();
			// One that is still on its way leaves the former one in place for a moment.
			if (this.shown[i] !== picture) quad.texture = pictures.texture(picture) ?? quad.texture;
			this.shown[i] = picture;
			// The same matrix seen with y downwards.
			quad.place(a, -b, -c, d, x, -y);
			quad.alpha = opacity;
			const shade = this.figure.shadeOn(slot);
			// PixiJS would take the colour apart each time.
			if (quad.tint !== shade) quad.tint = shade;
			quad.visible = true;
		}
		for (let i = slots.length; i < this.quads.length; i++) this.quads[i].visible = false;
	}

	*sources(): Iterable<unknown> {
		for (const quad of this.quads) yield quad.texture.source;
	}

	private addQuad(): Quad {
		const quad = new Quad({ texture: Texture.EMPTY, anchor: 0.5 });
		this.quads.push(quad);
		this.body.addChild(quad);
		return quad;
	}
}

paints(Skeleton, (figure, painter) => new FigureView(figure, painter));
