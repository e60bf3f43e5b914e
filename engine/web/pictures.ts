import { Texture, type WebGLRenderer } from "pixi.js";
import type { Picture } from "../assets/picture";
import { report } from "../core/log";
import type { NodeSpec } from "../scene/prefab";
import { hireCarrier } from "./carry";
import { isLarge, layOut, type Sheet, type Sized } from "./layOut";
import { isScene, picturesIn, type Showing } from "./picturesIn";
import { drawSheet, isRich, isSound, type Piece } from "./sheet";
import { Textures } from "./textures";

/** Pictures are drawn as large as a scene shows them at first, within these bounds: scripts may change the scale. */
const ZOOM = { least: 0.6, most: 2 };
/**
 * A picture with more device pixels is a backdrop. Those are soft, and would take most of the memory: a design pixel gets so many device
 * pixels at most, twice what CSS has on a phone.
 */
const BACKDROP = 1024 * 1024;
const ENOUGH = 1.1;
/** Every graphics card takes an image with sides so long, and many no longer ones. */
const LONGEST = 4096;
/** What textures may take together, in bytes, before those that nobody shows are freed. */
const ROOM = 64e6;
/**
 * What a scene doesn't show at first is drawn so many milliseconds after it has opened, written down a few milliseconds at a
 * time, so that nothing halts. So is a picture that covers half a screen, in design pixels, if it may be shown only later: a
 * place where the scene will end.
 */
const LATER = { from: 500_000, pause: 400, work: 5, rest: 16 };
/** So many small pictures are written at most before they go to be drawn. */
const SHARE = 50;
/** So many milliseconds at most the screen stands still for a scene that is about to open. */
const STILL = 300;
/**
 * Milliseconds for which a scene waits for the file of a picture, in which that has to come, and until one that hasn't come is
 * asked for again.
 */
const FILE = { wait: 1000, patience: 10_000, pause: 3000 };

/** A picture, and how much larger than its own size it is drawn. */
type Wanted = readonly [picture: Picture, zoom: number];

interface PicturePiece extends Piece {
	readonly pictures: Picture[];
	readonly zoom: number;
}

/**
 * Turns pictures into textures. All that are asked for together are drawn as one image, so a scene with eighty
 * pictures costs one upload and one draw call. A picture's texture measures in design pixels, whatever the screen.
 */
export class Pictures {
	/** Called when pictures have arrived or been drawn anew: whoever shows some looks again. */
	onArrive: () => void = () => {};
	/** Whether something is shown whose drawing is still on its way. */
	areMissing = false;

	/** Where those are that have been drawn. */
	readonly textures = new Textures();

	private scale = 1;
	/** Pictures for the next batch, and how much larger than their own size they are drawn. */
	private wanted = new Map<Picture, number>();
	/** Those that a scene shows only later: they don't keep it from opening. */
	private readonly later = new Map<Picture, Showing>();
	/** The markup of some of them, until they are drawn. */
	private readonly written = new Map<Picture, string | null>();
	/** Pictures on their way, with the promise of the batch that brings them. */
	private readonly coming = new Map<Picture, Promise<void>>();
	/** Pictures whose files have failed a moment ago: it is too early to ask again. */
	private readonly missed = new Set<Picture>();
	/** What each scene names, to be found without another walk through it. */
	private readonly named = new WeakMap<object, readonly Picture[]>();
	/** All that any scene has named. */
	private readonly ofScenes = new WeakSet<Picture>();
	/** What else was asked for: figures bring some with their motions. It goes with the scene that is over next. */
	private readonly passing = new Set<Picture>();
	private batch: Promise<void> | null = null;
	private stillUntil = 0;

	/** Pictures may be asked for at once; they are on their way while the renderer starts. */
	constructor(private readonly starting: Promise<WebGLRenderer>) {
		starting.then(
			(renderer) => {
				this.textures.renderer = renderer;
			},
			() => {},
		);
	}

	/** Whether a scene is about to open: it does so sooner when the present one isn't drawn meanwhile. */
	get areUrgent(): boolean {
		return performance.now() < this.stillUntil;
	}

	/** The texture of a picture; null while it is on its way. A picture without a drawing gives an empty one. */
	texture(picture: Picture): Texture | null {
		if (picture.cut) {
			const whole = this.texture(picture.cut.from);
			return !whole || whole === Texture.EMPTY ? whole : this.textures.cutOut(picture, picture.cut, whole);
		}
		const known = this.textures.of(picture);
		if (known) return known.texture;
		if (!picture.svg && !picture.url) return Texture.EMPTY;
		if (this.missed.has(picture)) return Texture.EMPTY;
		const later = this.later.get(picture);
		// It is asked for wherever it lies, and nobody sees it there yet.
		if (later?.when === "scrolled") return null;
		if (!this.coming.has(picture)) this.want(picture, later?.zoom ?? 1, true);
		if (!this.ofScenes.has(picture)) this.passing.add(picture);
		// For a file nobody waits.
		if (picture.svg) this.areMissing = true;
		return null;
	}

	/**
	 * Draws the pictures of a scene ahead; null when it can be shown at once. For one that only may be asked for, it takes its
	 * time, so that the present one moves on.
	 */
	prepare(spec: NodeSpec | Picture, isUrgent = true): Promise<void> | null {
		const now = performance.now();
		const waiting = new Set<Promise<unknown>>();
		const found = picturesIn(spec);
		this.named.set(spec, [...found.keys()]);
		for (const [named, showing] of found) {
			const { zoom, when } = showing;
			const picture = named.cut?.from ?? named;
			this.textures.claim(picture);
			this.ofScenes.add(picture);
			if (!picture.svg && !picture.url) continue;
			const known = this.textures.of(picture);
			if (known?.store) known.store.usedAt = now;
			const sharp = known && (!known.store || known.zoom * 1.3 >= Math.min(zoom, ZOOM.most));
			if (sharp || this.missed.has(picture)) continue;
			const coming = this.coming.get(picture);
			const covers = picture.width * picture.height * zoom * zoom > LATER.from;
			const canWait =
				!isUrgent || (when !== "atOnce" && (covers || (when !== "perhaps" && !isSoon(picture))));
			if (!coming && canWait) this.later.set(picture, showing);
			else {
				const brought = coming ?? this.want(picture, zoom);
				waiting.add(picture.url && isScene(spec) ? Promise.race([brought, pause(FILE.wait)]) : brought);
			}
		}
		// A picture that comes out in the middle of a level doesn't stop it.
		if (isScene(spec) && this.batch && waiting.has(this.batch)) this.stillUntil = now + STILL;
		const ready = waiting.size
			? Promise.all(waiting).then(() => {
					this.stillUntil = 0;
				})
			: null;
		Promise.resolve(ready).then(() => setTimeout(() => this.drawLater(), LATER.pause));
		return ready;
	}

	/** A scene is over for good: what only it has named is freed as soon as nobody shows it. */
	retire(spec: NodeSpec): void {
		for (const named of this.named.get(spec) ?? []) {
			const picture = named.cut?.from ?? named;
			this.textures.retire(picture);
			this.ofScenes.delete(picture);
			this.later.delete(picture);
			this.written.delete(picture);
		}
		for (const picture of this.passing) this.textures.retire(picture);
		this.passing.clear();
	}

	private async drawLater(): Promise<void> {
		let since = performance.now();
		for (const picture of this.later.keys()) {
			if (!this.written.has(picture)) this.written.set(picture, this.markup(picture));
			// One sheet after the other: a scene that opens meanwhile mustn't wait for all of them.
			if (this.written.size === SHARE) await this.drawWritten();
			if (performance.now() - since < LATER.work) continue;
			await pause(LATER.rest);
			since = performance.now();
		}
		await this.drawWritten();
		// By now the scene before has left the screen.
		this.textures.freeUnused(ROOM);
	}

	private async drawWritten(): Promise<void> {
		for (const picture of this.written.keys()) {
			const later = this.later.get(picture);
			if (later) this.want(picture, later.zoom);
			else if (!this.coming.has(picture)) this.written.delete(picture);
		}
		await this.batch;
	}

	private arrived(): void {
		this.textures.edition++;
		// Whoever still lacks one asks again.
		this.areMissing = false;
		this.onArrive();
	}

	/** Sets how many device pixels a design pixel gets. After a large change all that is shown is drawn anew. */
	fit(scale: number): void {
		const change = scale / this.scale;
		if (change > 0.75 && change < 1.2) return;
		this.scale = scale;
		this.renew();
	}

	/** Draws everything that is shown again: for another scale, or when the graphics card has lost it. */
	renew(): void {
		for (const [picture, zoom] of this.textures.forgetHidden()) this.want(picture, zoom);
		this.textures.freeUnused(0);
	}

	/** Resolves when no picture is on its way any more. */
	async settled(): Promise<void> {
		while (this.batch || this.coming.size) await Promise.all([this.batch, ...this.coming.values()]);
	}

	/**
	 * Puts a picture into the next batch. One with a file comes by itself: nobody else waits for the network. What is missed
	 * in the middle of a frame doesn't keep that from being shown.
	 */
	private want(picture: Picture, zoom: number, isMidFrame = false): Promise<void> {
		this.later.delete(picture);
		// Somebody else has named it, too.
		this.textures.claim(picture);
		if (picture.url) {
			const loading = this.load(picture, picture.url).then(() => {
				this.coming.delete(picture);
				this.arrived();
				this.textures.freeUnused(ROOM);
			});
			this.coming.set(picture, loading);
			return loading;
		}
		const larger = Math.max(zoom, this.wanted.get(picture) ?? 0);
		this.wanted.set(picture, Math.min(ZOOM.most, Math.max(ZOOM.least, larger)));
		// The batch leaves when the running function has ended, so that it takes along whatever else is asked for.
		this.batch ??= (isMidFrame ? pause() : Promise.resolve()).then(() => this.send());
		this.coming.set(picture, this.batch);
		return this.batch;
	}

	private async send(): Promise<void> {
		const wanted = this.wanted;
		this.wanted = new Map();
		this.batch = null;
		// Some are drawn beside the page while others are still being written; each large one takes its time.
		const [large, small]: Wanted[][] = [[], []];
		for (const one of wanted) (isLarge(this.sizeOf(...one)) ? large : small).push(one);
		const drawing: Promise<void>[] = [];
		for (const some of [...large.map((one) => [one]), ...inShares(small)]) {
			const pieces = this.piecesOf(some);
			const plain = pieces.filter((piece) => !isRich(piece));
			const sheets = [...layOut(plain), ...layOut(pieces.filter(isRich))];
			drawing.push(...sheets.map((sheet) => this.draw(sheet)));
		}
		await Promise.all(drawing);
		for (const picture of wanted.keys()) this.coming.delete(picture);
		this.arrived();
		this.textures.freeUnused(ROOM);
	}

	private sizeOf({ width, height, fineness = 1 }: Picture, zoom: number): Sized {
		const most = LONGEST / Math.max(width, height);
		const drawnAt = (scale: number) => ({ width, height, scale: Math.min(scale * zoom * fineness, most) });
		const whole = drawnAt(this.scale);
		const isBackdrop = width * height * whole.scale ** 2 > BACKDROP;
		return isBackdrop ? drawnAt(Math.min(this.scale, ENOUGH)) : whole;
	}

	/** What is to be drawn for some pictures: equal ones only once. */
	private piecesOf(some: readonly Wanted[]): PicturePiece[] {
		const pieces = new Map<string, PicturePiece>();
		for (const [picture, zoom] of some) {
			const markup = this.markup(picture);
			if (markup === null) continue;
			const { width, height, isExact = false } = picture;
			const key = `${width} ${height} ${isExact} ${markup}`;
			const twin = pieces.get(key);
			if (twin) twin.pictures.push(picture);
			else pieces.set(key, { ...this.sizeOf(picture, zoom), markup, isExact, zoom, pictures: [picture] });
		}
		return [...pieces.values()];
	}

	private markup(picture: Picture): string | null {
		const written = this.written.get(picture);
		this.written.delete(picture);
		if (written !== undefined) return written;
		try {
			const markup = typeof picture.svg === "function" ? picture.svg() : picture.svg;
			if (markup && picture.width > 0 && picture.height > 0) return markup;
		} catch (error) {
			report(`picture "${picture.name}" cannot be drawn:`, error);
		}
		this.textures.leaveEmpty(picture);
		return null;
	}

	private async draw(sheet: Sheet<PicturePiece>): Promise<void> {
		try {
			const { image, cuts } = await drawSheet(sheet);
			await this.starting;
			const store = this.textures.keep(image);
			for (const [i, { piece, spot }] of sheet.places.entries())
				for (const picture of piece.pictures) this.textures.put(picture, store, spot, piece.zoom, cuts?.[i]);
		} catch (error) {
			const pieces = sheet.places.map(({ piece }) => piece);
			const sound = pieces.filter(isSound);
			for (const piece of sound.length < pieces.length
				? pieces.filter((one) => !sound.includes(one))
				: pieces) {
				report(`picture "${piece.pictures[0].name}" cannot be drawn:`, error);
				for (const picture of piece.pictures) this.textures.leaveEmpty(picture);
			}
			if (sound.length && sound.length < pieces.length)
				await Promise.all(layOut(sound).map((one) => this.draw(one)));
		}
	}

	private async load(picture: Picture, url: string): Promise<void> {
		try {
			const carry = hireCarrier();
			const file = await fetch(url, { signal: AbortSignal.timeout(FILE.patience) });
			const { image } = await carry(await file.blob());
			await this.starting;
			const { width, height } = image;
			this.textures.put(picture, this.textures.keep(image), { x: 0, y: 0, width, height }, 1);
		} catch (error) {
			report(`picture "${picture.name}" cannot be loaded:`, error);
			this.missed.add(picture);
			setTimeout(() => {
				this.missed.delete(picture);
				// Whoever still shows it asks again.
				this.arrived();
			}, FILE.pause);
		}
	}
}

const pause = (milliseconds = 0) => new Promise((done) => setTimeout(done, milliseconds));

/** Whether a picture may come out in the very first moments: buttons and the like do. */
const isSoon = ({ isExact, isSoon, url }: Picture): boolean => !!(isExact || isSoon || url);

/** The same in as few equal shares as there have to be. */
function inShares<T>(all: readonly T[]): T[][] {
	const count = Math.ceil(all.length / SHARE);
	const start = (i: number) => Math.round((i * all.length) / count);
	return Array.from({ length: count }, (_, i) => all.slice(start(i), start(i + 1)));
}
