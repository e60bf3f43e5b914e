import type { NativeAdvert } from "../AdapterBase";
import type { NativeAdvertSource } from "../hosts/common";
import { PlatformNotify } from "../PlatformNotify";
import { attempt, succeeds } from "./attempt";

/** Adverts that the game draws itself: a load brings some, and each is given out once. */
export class NativeAdverts {
	private readonly source: NativeAdvertSource | undefined;
	private entries: unknown[] = [];
	private onLoaded: ((advert: NativeAdvert | null) => void) | undefined;

	/** Without a unit no advert is ever asked for. */
	constructor(unit: string, make: (unit: string) => NativeAdvertSource) {
		if (!unit) return;
		this.source = attempt("a native advert", () => {
			const source = make(unit);
			source.onLoad((result) => {
				this.entries = [...(result?.adList ?? [])];
				PlatformNotify.postNotice("NATIVE_AD_LOADED", null);
				this.answer();
			});
			source.onError?.((error) => {
				console.info("native onError", error);
				this.answer();
			});
			return source;
		});
	}

	get isReady(): boolean {
		return this.entries.length > 0;
	}

	/** Gives out the next one, if one is there. */
	take(): NativeAdvert | null {
		return this.isReady ? { native: this.source, info: this.entries.shift() } : null;
	}

	/** Fetches new ones when none is left. */
	refill(): void {
		if (this.source && !this.isReady) succeeds(() => this.source?.load());
	}

	/** Fetches one and hands it over, or null; a newer request takes the place of an open one. */
	async fetch(onLoaded: (advert: NativeAdvert | null) => void): Promise<void> {
		this.onLoaded = onLoaded;
		if (!this.source || !(await succeeds(() => this.source?.load()))) this.answer();
	}

	private answer(): void {
		const { onLoaded } = this;
		this.onLoaded = undefined;
		onLoaded?.(this.take());
	}
}
