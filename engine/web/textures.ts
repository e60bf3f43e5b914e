import { ImageSource, Rectangle, Texture, type TextureSource, type WebGLRenderer } from "pixi.js";
import type { Picture } from "../assets/picture";
import type { Cut } from "./carrier";
import type { Spot } from "./layOut";

/** A texture that was asked for a moment ago is about to be shown. */
const FRESH = 3000;

/** An image in the graphics card's memory, with the pictures that lie on it. */
export interface Store {
	readonly source: ImageSource;
	readonly bytes: number;
	readonly pictures: Set<Picture>;
	usedAt: number;
}

export interface Drawn {
	readonly texture: Texture;
	/** None for a picture that shows nothing. */
	readonly store: Store | null;
	readonly zoom: number;
}

const NOTHING: Drawn = { texture: Texture.EMPTY, store: null, zoom: 1 };

/** Keeps house in the graphics card's memory: which pictures have a texture there, and which ones can go. */
export class Textures {
	/** Changes whenever a picture may have got another texture. */
	edition = 0;
	/** Tells which textures are being shown. */
	shown: () => ReadonlySet<unknown> = () => new Set();
	/** Known as soon as it has started; nothing is drawn before. */
	renderer!: WebGLRenderer;

	private readonly drawn = new Map<Picture, Drawn>();
	private readonly stores = new Set<Store>();
	/** Parts of drawn pictures, each with the texture that it was cut out of. There may be hundreds: they go with their scene. */
	private readonly parts = new WeakMap<Picture, { readonly texture: Texture; readonly whole: Texture }>();
	/** Pictures of scenes that are over. */
	private readonly retired = new WeakSet<Picture>();

	/** What has become of a picture, if it has been drawn. */
	of(picture: Picture): Drawn | undefined {
		return this.drawn.get(picture);
	}

	/** Hands an image over to the graphics card, which keeps the only copy. */
	upload(image: HTMLCanvasElement | HTMLImageElement | ImageBitmap): ImageSource {
		const source = new ImageSource({ resource: image });
		// Otherwise the renderer would drop what has been hidden for a minute, and have nothing to bring it back from.
		source.autoGarbageCollect = false;
		this.renderer.texture.initSource(source);
		if (image instanceof HTMLCanvasElement) image.width = image.height = 0;
		else if (image instanceof ImageBitmap) image.close();
		return source;
	}

	/** Hands over an image on which pictures lie. */
	keep(image: ImageBitmap | HTMLImageElement): Store {
		const bytes = image.width * image.height * 4;
		const store = {
			source: this.upload(image),
			bytes,
			pictures: new Set<Picture>(),
			usedAt: performance.now(),
		};
		this.stores.add(store);
		return store;
	}

	/**
	 * Gives a picture its place on an image, instead of the one that it has had. Of one that has been cut, only that part lies there;
	 * `spot` is as large as all of it.
	 */
	put(picture: Picture, store: Store, spot: Spot, zoom: number, cut?: Cut): void {
		this.edition++;
		const old = this.drawn.get(picture)?.store;
		if (old) this.forget(picture, old);
		const { x, y, width, height } = cut ?? spot;
		const [across, down] = [picture.width / spot.width, picture.height / spot.height];
		const trim = cut && new Rectangle(cut.left * across, cut.top * down, width * across, height * down);
		const frame = new Rectangle(x, y, width, height);
		const texture = partOf(store.source, frame, picture.width, picture.height, trim);
		this.drawn.set(picture, { texture, store, zoom });
		store.pictures.add(picture);
	}

	/** A picture shows nothing. */
	leaveEmpty(picture: Picture): void {
		this.drawn.set(picture, NOTHING);
	}

	/** Cuts a picture out of the texture of another one. */
	cutOut(picture: Picture, { x, y }: NonNullable<Picture["cut"]>, whole: Texture): Texture {
		const known = this.parts.get(picture);
		if (known?.whole === whole) return known.texture;
		const texture = partIn(whole, x, y, picture.width, picture.height);
		this.parts.set(picture, { texture, whole });
		return texture;
	}

	/** The scene of a picture is over: it goes as soon as nobody shows it, unless it is wanted again. */
	retire(picture: Picture): void {
		this.retired.add(picture);
		if (this.drawn.get(picture) === NOTHING) this.drawn.delete(picture);
	}

	/** Somebody wants a picture, perhaps once more. */
	claim(picture: Picture): void {
		this.retired.delete(picture);
	}

	/** Forgets the pictures that nobody shows, and tells of the others how much larger than their own size they are drawn. */
	forgetHidden(): (readonly [picture: Picture, zoom: number])[] {
		const shown = this.shown();
		const left: (readonly [Picture, number])[] = [];
		for (const [picture, { store, zoom }] of this.drawn) {
			if (store && shown.has(store.source)) left.push([picture, zoom]);
			else if (store) this.forget(picture, store);
		}
		return left;
	}

	private forget(picture: Picture, store: Store): void {
		this.drawn.delete(picture);
		store.pictures.delete(picture);
	}

	/** Frees textures that nobody shows, the longest unused first, until the rest fits into so many bytes. */
	freeUnused(room: number): void {
		let bytes = 0;
		/** Those that nobody can ask for again: their pictures have been drawn anew, or their scenes are over. */
		const useless = new Set<Store>();
		for (const store of this.stores) {
			bytes += store.bytes;
			if ([...store.pictures].every((picture) => this.retired.has(picture))) useless.add(store);
		}
		if (bytes <= room && !useless.size) return;
		this.edition++;
		const shown = this.shown();
		const now = performance.now();
		for (const store of [...this.stores].sort((a, b) => a.usedAt - b.usedAt)) {
			if (shown.has(store.source)) continue;
			if (!useless.has(store) && (bytes <= room || now - store.usedAt < FRESH)) continue;
			for (const picture of store.pictures) this.drawn.delete(picture);
			this.stores.delete(store);
			store.source.destroy();
			bytes -= store.bytes;
		}
	}
}

/** A part of an image as a texture that measures so much; with `trim`, the rest round that place in it is empty. */
export function partOf(
	source: TextureSource,
	frame: Rectangle,
	width: number,
	height: number,
	trim?: Rectangle,
): Texture {
	const texture = new Texture({ source, frame, orig: new Rectangle(0, 0, width, height), trim });
	// An image never changes its size. It would hold on to all that were ever cut out of it.
	source.off("resize", texture.update, texture);
	return texture;
}

/** A part of a texture, in the measure of that. */
export function partIn(whole: Texture, x: number, y: number, width: number, height: number): Texture {
	const { source, frame, trim, orig } = whole;
	const kept = trim ?? orig;
	const [left, top] = [Math.max(x, kept.x), Math.max(y, kept.y)];
	const [wide, high] = [
		Math.min(x + width, kept.x + kept.width) - left,
		Math.min(y + height, kept.y + kept.height) - top,
	];
	if (!(wide > 0 && high > 0)) return Texture.EMPTY;
	const [across, down] = [frame.width / kept.width, frame.height / kept.height];
	return partOf(
		source,
		new Rectangle(
			frame.x + (left - kept.x) * across,
			frame.y + (top - kept.y) * down,
			wide * across,
			high * down,
		),
		width,
		height,
		trim && new Rectangle(left - x, top - y, wide, high),
	);
}
