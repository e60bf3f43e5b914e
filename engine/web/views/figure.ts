import { Mesh, MeshGeometry, Texture } from "pixi.js";
import type { Picture } from "../../assets/picture";
import { EDGES, edgesOf, isBent } from "../../skeleton/bend";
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
	/** What stands for quads whose picture is bent. */
	private readonly strips = new Map<number, Strip>();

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
			const bends = isBent(slot);
			quad.visible = !bends;
			if (bends) this.showBent(i, quad, slot);
			else this.hideBent(i);
		}
		for (let i = slots.length; i < this.quads.length; i++) {
			this.quads[i].visible = false;
			this.hideBent(i);
		}
	}

	/** Shows a bent picture in the place of its quad. */
	private showBent(i: number, quad: Quad, slot: Parameters<typeof edgesOf>[0]): void {
		const strip = this.strips.get(i) ?? this.addStrip(i, quad);
		if (strip.texture !== quad.texture) strip.texture = quad.texture;
		if (strip.tint !== quad.tint) strip.tint = quad.tint;
		strip.alpha = quad.alpha;
		strip.visible = true;
		const edges = edgesOf(slot);
		if (strip.shown === edges) return;
		strip.shown = edges;
		const { positions, uvs } = strip.geometry;
		let place = 0;
		let isCutAnew = false;
		for (let n = 0; n < EDGES; n++) {
			// What isn't needed lies folded up at the end.
			const [left, right, down, wide] = edges[Math.min(n, edges.length - 1)];
			positions[place] = left.x;
			positions[place + 1] = -left.y;
			positions[place + 2] = right.x;
			positions[place + 3] = -right.y;
			isCutAnew ||=
				Math.abs(uvs[place + 1] - down) > TINY || Math.abs(uvs[place + 2] - uvs[place] - wide) > TINY;
			uvs[place] = 0.5 - wide / 2;
			uvs[place + 2] = 0.5 + wide / 2;
			uvs[place + 1] = uvs[place + 3] = down;
			place += 4;
		}
		strip.geometry.getBuffer("aPosition").update();
		if (isCutAnew) strip.geometry.getBuffer("aUV").update();
	}

	private hideBent(i: number): void {
		const strip = this.strips.get(i);
		if (strip) strip.visible = false;
	}

	private addStrip(i: number, quad: Quad): Strip {
		const strip = stripOf();
		this.strips.set(i, strip);
		this.body.addChildAt(strip, this.body.getChildIndex(quad) + 1);
		return strip;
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

type Strip = Mesh<MeshGeometry> & { shown?: ReturnType<typeof edgesOf> };

/** Less than anybody sees of a picture's height. */
const TINY = 1e-4;

/** The pieces of a picture, one below the other. */
const stripOf = (): Strip =>
	new Mesh({
		texture: Texture.EMPTY,
		geometry: new MeshGeometry({
			positions: new Float32Array(4 * EDGES),
			uvs: new Float32Array(4 * EDGES),
			indices: new Uint32Array(
				Array.from({ length: EDGES - 1 }, (_, i) =>
					[0, 1, 2, 1, 3, 2].map((corner) => 2 * i + corner),
				).flat(),
			),
		}),
	});

paints(Skeleton, (figure, painter) => new FigureView(figure, painter));
