import { Texture } from "pixi.js";
import type { Picture } from "../../assets/picture";
import { Sprite } from "../../widgets/Sprite";
import type { View } from "../painted";
import { type Painter, paints } from "../painter";
import { Quad } from "../placed";
import { partIn } from "../textures";

/** A picture that fills its node's rectangle, whole or in part. */
class SpriteView implements View {
	readonly body = new Quad(Texture.EMPTY);
	readonly stretch = { x: 1, y: 1 };
	private whole = Texture.EMPTY;

	constructor(
		private readonly sprite: Sprite,
		private readonly painter: Painter,
	) {}

	update(): void {
		const { body, sprite } = this;
		const { node, picture, fill } = sprite;
		body.tint = node.tint;
		// A picture still on its way leaves the former one in place for a moment.
		const whole = picture
			? this.painter.pictures.texture(sprite.gray ? grayOf(picture) : picture)
			: Texture.EMPTY;
		if (whole) this.whole = whole;
		let from = 0;
		let to = 1;
		if (fill) {
			const end = fill.start + fill.amount;
			from = cut(Math.min(fill.start, end));
			to = cut(Math.max(fill.start, end));
		}
		const part = to > from ? to - from : 0;
		body.texture = part === 1 ? this.whole : part === 0 ? Texture.EMPTY : strip(this.whole, from, part);
		body.anchor.set(part ? (node.anchorX - from) / part : 0, 1 - node.anchorY);
		this.stretch.x = node.width / this.whole.orig.width;
		this.stretch.y = node.height / this.whole.orig.height;
	}

	sources(): Iterable<unknown> {
		return [this.whole.source];
	}
}

const cut = (share: number) => Math.max(0, Math.min(1, share));

/** The part of a texture that begins at `from` of its width. */
function strip(whole: Texture, from: number, part: number): Texture {
	const { width, height } = whole.orig;
	return partIn(whole, from * width, 0, part * width, height);
}

const grays = new WeakMap<Picture, Picture>();

/** The picture without its colours; one from outside keeps them. */
function grayOf(picture: Picture): Picture {
	const known = grays.get(picture);
	if (known) return known;
	const { svg, cut } = picture;
	const gray: Picture = cut
		? { ...picture, cut: { ...cut, from: grayOf(cut.from) } }
		: { ...picture, svg: svg && (() => withoutColours(typeof svg === "function" ? svg() : svg)) };
	grays.set(picture, gray);
	return gray;
}

function withoutColours(markup: string): string {
	return `<filter id="gray" color-interpolation-filters="sRGB"><feColorMatrix type="saturate" values="0"/></filter><g filter="url(#gray)">${markup}</g>`;
}

paints(Sprite, (sprite, painter) => new SpriteView(sprite, painter));
