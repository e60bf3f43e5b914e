import { clock } from "../../engine";
import { GameApp, PlatformManager } from "../../game/scripts";

/** How often something from outside comes late, and how late at most, in seconds. */
const LATE = { share: 0.25, most: 4 };
/** How often a video is broken off. */
const BROKEN = 0.2;
/** Seconds. */
const LONGEST_VIDEO = 8;

/** A bad network, and a player who breaks videos off: popups come late, and no other level than his can be loaded. */
export class BadNetwork {
	private isBad = true;
	/** What is still on its way. */
	private readonly coming = new Set<() => void>();
	private readonly assets = GameApp.assetsManager;
	private readonly host = PlatformManager.getInstance();
	private readonly before = {
		loadUIPrefab: this.assets.loadUIPrefab,
		loadLevelPrefab: this.assets.loadLevelPrefab,
		showVideo: this.host.showVideo,
	};

	constructor(
		private readonly random: () => number,
		level: string,
	) {
		const { assets, host, before } = this;
		assets.loadUIPrefab = (folder, name, done) =>
			before.loadUIPrefab.call(assets, folder, name, (prefab) =>
				this.happens(LATE.share) ? this.late(LATE.most, () => done(prefab)) : done(prefab),
			);
		assets.loadLevelPrefab = (bundle, name, done) => {
			if (name !== level) this.late(LATE.most, () => done(undefined));
			else before.loadLevelPrefab.call(assets, bundle, name, done);
		};
		host.showVideo = (_options, done) => {
			const isWatched = !this.happens(BROKEN);
			this.late(this.isBad ? LONGEST_VIDEO : 0, () => done(isWatched, ""));
		};
	}

	/** Everything arrives, and comes at once while something is done. */
	async meanwhileGood(act: () => Promise<void>): Promise<void> {
		this.isBad = false;
		for (const arrive of this.coming) arrive();
		await act();
		this.isBad = true;
	}

	/** Puts everything back as it was. */
	end(): void {
		this.isBad = false;
		for (const arrive of this.coming) arrive();
		const { loadUIPrefab, loadLevelPrefab, showVideo } = this.before;
		Object.assign(this.assets, { loadUIPrefab, loadLevelPrefab });
		this.host.showVideo = showVideo;
	}

	private happens(share: number): boolean {
		return this.isBad && this.random() < share;
	}

	private late(most: number, fn: () => void): void {
		const arrive = () => {
			if (this.coming.delete(arrive)) fn();
		};
		this.coming.add(arrive);
		clock.after(this.random() * most * 1000, arrive);
	}
}
