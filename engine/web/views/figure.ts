import { Texture } from "pixi.js";
import type { Picture } from "../../assets/picture";
import { EDGES, type Edge, edgesOf, isBent } from "../../skeleton/bend";
import { type PosedSlot, Skeleton } from "../../skeleton/Skeleton";
import type { View } from "../painted";
import { type Painter, paints } from "../painter";
import { Group, Quad } from "../placed";
import { Net } from "./net";

/** A figure: one quad for each picture of its pose. */
class FigureView implements View {
	readonly body = new Group();
	private readonly quads: Quad[] = [];
	/** What each of them shows, as long as the pictures are those of this edition. */
	private readonly shown: Picture[] = [];
	private edition = 0;
	/** What stands for quads whose picture is bent or turned aside, or both: each way has its own. */
	private readonly nets = new Map<number, Net>();
	private readonly seen: (Net | undefined)[] = [];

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
			const isFlat = !slot.bend && !slot.turn;
			quad.visible = isFlat;
			this.seeNet(i, isFlat ? undefined : this.netOf(i, quad, slot));
		}
		for (let i = slots.length; i < this.quads.length; i++) {
			this.quads[i].visible = false;
			this.seeNet(i, undefined);
		}
	}

	private seeNet(i: number, net: Net | undefined): void {
		const before = this.seen[i];
		if (before && before !== net) before.mesh.visible = false;
		this.seen[i] = net;
	}

	/** What shows a picture that is bent or turned aside in the place of its quad. */
	private netOf(i: number, quad: Quad, slot: PosedSlot): Net {
		const { turn, picture, a, b, c, d, x, y } = slot;
		const bends = isBent(slot);
		const key = 4 * i + (bends ? 1 : 0) + (turn ? 2 : 0);
		const net = this.nets.get(key) ?? this.addNet(key, quad, new Net(bends ? EDGES : 2, !!turn));
		net.look(quad);
		if (!bends) net.mesh.place(a, -b, -c, d, x, -y);
		net.lay(bends ? edgesOf(slot) : wholeOf(picture), picture.width, turn);
		return net;
	}

	private addNet(key: number, quad: Quad, net: Net): Net {
		this.nets.set(key, net);
		this.body.addChildAt(net.mesh, this.body.getChildIndex(quad) + 1);
		return net;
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

const wholes = new WeakMap<Picture, readonly Edge[]>();

/** The upper and the lower edge of a picture that isn't bent. */
function wholeOf(picture: Picture): readonly Edge[] {
	const known = wholes.get(picture);
	if (known) return known;
	const [x, y] = [picture.width / 2, picture.height / 2];
	const edges: Edge[] = [
		[{ x: -x, y }, { x, y }, 0, 1],
		[{ x: -x, y: -y }, { x, y: -y }, 1, 1],
	];
	wholes.set(picture, edges);
	return edges;
}

paints(Skeleton, (figure, painter) => new FigureView(figure, painter));
