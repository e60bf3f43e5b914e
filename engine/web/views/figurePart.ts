import { Texture } from "pixi.js";
import type { Picture } from "../../assets/picture";
import { type Edge, edgesOf, isBent } from "../../skeleton/bend";
import type { Matrix } from "../../skeleton/rig";
import type { PosedSlot } from "../../skeleton/Skeleton";
import type { Pictures } from "../pictures";
import { type Group, Quad } from "../placed";
import { Net } from "./net";

/** What moves by less, in the figure's own measure, nobody sees: somebody who only breathes costs next to nothing. */
const UNSEEN = 0.35;

/**
 * What one slot of a figure shows. PixiJS arranges the whole scene anew when anything comes or goes: what has once been
 * shown stays, folded up, and so does the net of a picture that has once been bent or turned aside.
 */
export class FigurePart {
	private readonly quad = new Quad({ texture: Texture.EMPTY, anchor: 0.5 });
	private net: Net | undefined;
	/** The slot as it was when it was last drawn anew. */
	private drawn: PosedSlot | undefined;
	private shade = 0;

	/** Lies in the body as its child of that number. */
	constructor(
		private readonly body: Group,
		at: number,
	) {
		body.addChildAt(this.quad, at);
	}

	/** Which child of the body it begins with. */
	get lowest(): number {
		return this.body.getChildIndex(this.quad);
	}

	/** The texture to be kept for it. */
	get source(): unknown {
		return this.quad.texture.source;
	}

	/** Shows a slot in a shade; `isStale` says that the pictures have been drawn anew. Tells whether anything is other than before. */
	show(slot: PosedSlot, shade: number, pictures: Pictures, isStale: boolean): boolean {
		const { quad, drawn } = this;
		if (!isStale && drawn && shade === this.shade && looksLike(drawn, slot)) return false;
		this.shade = shade;
		// The figure may use this one again for its next pose.
		this.drawn = { ...slot };
		const { picture, opacity, a, b, c, d, x, y } = slot;
		// One that is still on its way leaves the former one in place for a moment.
		if (isStale || drawn?.picture !== picture) quad.texture = pictures.texture(picture) ?? quad.texture;
		quad.alpha = opacity;
		// PixiJS would take the colour apart each time.
		if (quad.tint !== shade) quad.tint = shade;
		const rows = isBent(slot) ? edgesOf(slot) : wholeOf(picture);
		const net = this.netFor(slot, rows.length);
		quad.visible = !net;
		const shown = net?.mesh ?? quad;
		// What is bent says itself where it lies. Anything else has the same matrix, seen with y downwards.
		if (isBent(slot)) shown.place(1, 0, 0, 1, 0, 0);
		else shown.place(a, -b, -c, d, x, -y);
		net?.look(quad);
		net?.lay(rows, picture.width, slot.turn);
		return true;
	}

	/** The slot shows nothing. Tells whether it has shown something. */
	hide(): boolean {
		const { drawn } = this;
		this.drawn = undefined;
		(this.net?.mesh ?? this.quad).place(0, 0, 0, 0, 0, 0);
		return !!drawn;
	}

	/** What stands for the quad, if the slot needs that or has needed it. */
	private netFor({ bend, turn }: PosedSlot, rows: number): Net | undefined {
		const { net, body } = this;
		if (net ? net.holds(rows, !!turn) : !bend && !turn) return net;
		net?.mesh.destroy();
		this.net = new Net(Math.max(rows, net?.size ?? 0), !!turn || !!net?.turns);
		body.addChildAt(this.net.mesh, this.lowest + 1);
		return this.net;
	}
}

/** Whether nobody would see the difference between two poses of a slot. */
function looksLike(one: PosedSlot, other: PosedSlot): boolean {
	const { picture, opacity, bend, turn } = one;
	if (picture !== other.picture || opacity !== other.opacity) return false;
	if (!bend !== !other.bend || !turn !== !other.turn) return false;
	return (
		isNear(one, other, picture) &&
		(!bend || !other.bend || isNear(bend.foot, other.bend.foot, picture)) &&
		Math.abs((turn?.by ?? 0) - (other.turn?.by ?? 0)) < UNSEEN
	);
}

/** Whether the corners of a picture lie at the same places by two matrices. */
function isNear(one: Matrix, other: Matrix, { width, height }: Picture): boolean {
	const [right, up] = [width / 2, height / 2];
	return (
		Math.abs(one.x - other.x) + Math.abs(one.a - other.a) * right + Math.abs(one.c - other.c) * up < UNSEEN &&
		Math.abs(one.y - other.y) + Math.abs(one.b - other.b) * right + Math.abs(one.d - other.d) * up < UNSEEN
	);
}

const wholes = new WeakMap<Picture, readonly Edge[]>();

/** The upper and the lower edge of a picture that isn't bent. */
function wholeOf(picture: Picture): readonly Edge[] {
	const known = wholes.get(picture);
	if (known) return known;
	const [x, y] = [picture.width / 2, picture.height / 2];
	const edges: Edge[] = [
		[{ x: -x, y }, { x, y }, 0],
		[{ x: -x, y: -y }, { x, y: -y }, 1],
	];
	wholes.set(picture, edges);
	return edges;
}
