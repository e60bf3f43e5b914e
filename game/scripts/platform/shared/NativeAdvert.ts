import type { NativeAdvert } from "../AdapterBase";
import type { NativeAdvertSource } from "../hosts/common";
import { PlatformNotify } from "../PlatformNotify";
import { attempt, succeeds } from "./attempt";
import { forConsole } from "./forConsole";

/** What the console says of a load, and of one that is asked for because none is left. */
interface Lines {
	readonly loaded: string;
	readonly failed: string;
	readonly asked?: string;
}

const LINES: Lines = { loaded: "native onLoad", failed: "native onError" };

/** Adverts that the game draws itself: a load brings some, and each is given out once. */
export class NativeAdverts {
	private source: NativeAdvertSource | undefined;
	private onLoaded: ((advert: NativeAdvert | null) => void) | undefined;

	/** Without a unit no advert is ever asked for. */
	constructor(
		private readonly unit: string,
		private readonly make: (unit: string) => NativeAdvertSource,
		private readonly lines = LINES,
		/** What else the console says, to tell them from others. */
		private readonly slot?: string,
	) {}

	private get which(): readonly string[] {
		return this.slot ? [this.slot] : [];
	}

	/** Has the advert made; before that no load is asked for. */
	prepare(): this {
		if (!this.unit || this.source) return this;
		this.source = attempt("a native advert", () => {
			const source = this.make(this.unit);
			const { loaded, failed } = this.lines;
			source.onLoad((result) => {
				console.info(loaded, forConsole(result), ...this.which);
				source.adList = [...(result?.adList ?? [])];
				if (this.onLoaded) this.answer();
				else PlatformNotify.postNotice("NATIVE_AD_LOADED", null);
			});
			source.onError?.((error) => {
				console.info(failed, forConsole(error), ...this.which);
				this.answer();
			});
			return source;
		});
		return this;
	}

	/** What the last load has brought and nobody has taken yet; a host's own code reads it there, too. */
	private get entries(): unknown[] {
		return this.source?.adList ?? [];
	}

	get isReady(): boolean {
		return this.entries.length > 0;
	}

	/** Gives out the next one, if one is there. */
	take(): NativeAdvert | null {
		if (!this.isReady) return null;
		const info = this.entries.shift();
		console.info("消耗了native info", forConsole(info), ...this.which);
		return { native: this.source, info };
	}

	/** Fetches the first ones. */
	load(): void {
		succeeds(() => this.source?.load());
	}

	/** Fetches new ones when none is left. */
	refill(): void {
		if (!this.source || this.isReady) return;
		if (this.lines.asked) console.info(this.lines.asked, ...this.which);
		this.load();
	}

	/** Fetches one and hands it over, or null; a newer request takes the place of an open one. */
	async fetch(onLoaded: (advert: NativeAdvert | null) => void): Promise<void> {
		this.onLoaded = onLoaded;
		if (this.source) this.source.adList = [];
		if (!this.source || !(await succeeds(() => this.source?.load()))) this.answer();
	}

	private answer(): void {
		const { onLoaded } = this;
		this.onLoaded = undefined;
		onLoaded?.(this.take());
	}
}
