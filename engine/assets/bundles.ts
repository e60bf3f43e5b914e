import type { Clip } from "../audio/clip";
import { clock } from "../core/clock";
import { registerComponents } from "../core/component";
import { report } from "../core/log";
import type { NodeSpec } from "../scene/prefab";
import type { Picture } from "./picture";

/** What a bundle may hold, each by its path. A module with these exports is a bundle. */
export interface BundleContent {
	readonly prefabs?: Readonly<Record<string, NodeSpec>>;
	readonly pictures?: Readonly<Record<string, Picture>>;
	readonly tables?: Readonly<Record<string, unknown>>;
	readonly clips?: Readonly<Record<string, Clip>>;
	/** Component classes, registered under their names when the bundle arrives. */
	readonly scripts?: Readonly<Record<string, unknown>>;
	/** Clips whose names nobody listed: the bundle's own rule, or none. */
	readonly clipByRule?: (name: string) => Clip | undefined;
	/** Brings an asset that is not listed above, for bundles too large to come in one piece. */
	readonly late?: (kind: AssetKind, path: string) => Promise<unknown>;
}

/** What a bundle holds, by kind. */
export type AssetKind = "prefabs" | "pictures" | "tables" | "clips";
export type AssetOf<K extends AssetKind> = K extends "prefabs"
	? NodeSpec
	: K extends "pictures"
		? Picture
		: K extends "clips"
			? Clip
			: unknown;

/** Brings the content of a bundle by its name; fails when there is none or the network does. */
export type BundleSource = (name: string) => Promise<BundleContent>;

/**
 * Makes pictures ready to be drawn at once, or in no hurry; the painter sets it. Without a painter nothing needs preparing.
 */
export type PicturePreparer = (spec: NodeSpec | Picture, isUrgent?: boolean) => Promise<void> | null;

/** A loaded bundle. Its assets answer at once; paths are case-sensitive. */
export class Bundle {
	private readonly brought = new Map<string, unknown>();

	constructor(
		readonly name: string,
		readonly content: BundleContent,
	) {}

	/** The asset, or none. */
	get<K extends AssetKind>(kind: K, path: string): AssetOf<K> | undefined {
		const listed = (this.content[kind] as Record<string, AssetOf<K>> | undefined)?.[path];
		const found = listed ?? (this.brought.get(`${kind}/${path}`) as AssetOf<K> | undefined);
		if (found === undefined && kind === "clips")
			return this.content.clipByRule?.(path) as AssetOf<K> | undefined;
		return found;
	}

	/** The asset, also one that the bundle brings only when it is asked for; none when there is none. */
	async fetch<K extends AssetKind>(kind: K, path: string): Promise<AssetOf<K> | undefined> {
		const known = this.get(kind, path);
		if (known !== undefined || !this.content.late) return known;
		const asset = (await this.content.late(kind, path)) as AssetOf<K> | undefined;
		if (asset !== undefined) this.brought.set(`${kind}/${path}`, asset);
		return asset;
	}
}

/** Loads bundles by name, once, and keeps them. A failure is not kept: the next request tries again. */
class Bundles {
	/** Where bundles come from; the program sets it at its start. */
	source: BundleSource = (name) => Promise.reject(new Error(`no bundle "${name}"`));
	/** Set by the painter, so that a prefab is handed over when its pictures can be drawn. */
	prepare: PicturePreparer = () => null;
	/** Tells the painter that a prefab will never be shown again: its pictures may go as soon as nobody shows them. */
	retire: (spec: NodeSpec) => void = () => {};

	private loaded = new Map<string, Bundle>();
	private loading = new Map<string, Promise<Bundle>>();
	private ready = new WeakSet<object>();

	/** The bundle when it is loaded already. */
	get(name: string): Bundle | undefined {
		return this.loaded.get(name);
	}

	/** Loads a bundle; the answer always comes in a later frame, from the cache too. */
	load(name: string, done: (error: Error | null, bundle?: Bundle) => void): void {
		const known = this.loaded.get(name);
		if (known) {
			clock.answer(() => done(null, known));
			return;
		}
		this.fetch(name).then(
			(bundle) => clock.answer(() => done(null, bundle)),
			(error: Error) => clock.answer(() => done(error)),
		);
	}

	/** Brings a bundle without a callback, as tests and preloads do. */
	async fetch(name: string): Promise<Bundle> {
		const known = this.loaded.get(name);
		if (known) return known;
		const running = this.loading.get(name);
		if (running) return running;
		const request = this.source(name)
			.then((content) => {
				const bundle = new Bundle(name, content);
				if (content.scripts) registerComponents(content.scripts);
				this.loaded.set(name, bundle);
				return bundle;
			})
			.finally(() => this.loading.delete(name));
		this.loading.set(name, request);
		return request;
	}

	/** Hands over any asset of a loaded bundle in a later frame; nothing when it is absent or cannot be brought. */
	ask<K extends AssetKind>(
		bundle: Bundle,
		kind: K,
		path: string,
		done: (asset: AssetOf<K> | undefined) => void,
	): void {
		const known = bundle.get(kind, path);
		if (known !== undefined || !bundle.content.late) {
			clock.answer(() => done(known));
			return;
		}
		bundle.fetch(kind, path).then(
			(asset) => clock.answer(() => done(asset)),
			(error: Error) => {
				report(`bundle "${bundle.name}" cannot bring "${path}":`, error.message);
				clock.answer(() => done(undefined));
			},
		);
	}

	/**
	 * Hands over a prefab or picture of a loaded bundle when it can be drawn: at once when it has been handed over
	 * before, otherwise in a later frame; nothing when it is absent.
	 */
	take<K extends "prefabs" | "pictures">(
		bundle: Bundle,
		kind: K,
		path: string,
		done: (asset: AssetOf<K> | undefined) => void,
	): void {
		const known = bundle.get(kind, path);
		if (known !== undefined && this.ready.has(known)) {
			done(known);
			return;
		}
		this.ask(bundle, kind, path, (asset) => {
			if (asset === undefined) {
				report(`bundle "${bundle.name}" has no ${kind.slice(0, -1)} "${path}"`);
				done(undefined);
				return;
			}
			const finish = () => {
				this.ready.add(asset);
				done(asset);
			};
			const preparing = this.prepare(asset);
			if (!preparing) finish();
			else
				preparing.then(
					() => clock.answer(finish),
					() => clock.answer(finish),
				);
		});
	}

	/** Forgets a bundle, so that the next request brings it again. */
	release(name: string): void {
		this.loaded.delete(name);
	}
}

export const bundles = new Bundles();
