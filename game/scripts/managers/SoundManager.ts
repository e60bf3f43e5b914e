import { audio, type Clip, type Component, serviceTimer } from "../../../engine";
import type { ConfigVo } from "../data/records";
import type { AssetsManager } from "./AssetsManager";

/** Seconds that a line lasts when it cannot be heard. */
export const SILENT_LINE = 2;
/** The music after the game has come back to the front. */
const RETURN_VOLUME = 0.65;
const NO_LINE = -1;

/** What the sound player needs of the player's data. */
interface Switches {
	readonly configVo: Pick<ConfigVo, "music" | "effect">;
	onMusicSwitched: () => void;
}

/** Plays music, effects and speech by their names, as the player's switches allow. */
export class SoundManager {
	/** The music asked for last; empty: none. */
	private musicName = "";
	/** The line that the next one stops: the one that has started last, until any line has ended. */
	private speakID = NO_LINE;
	/** The clip that holds the single effect slot. */
	private slot = "";
	/** Ends of lines that cannot be heard. */
	private readonly silentEnds = new WeakMap<Component, () => void>();

	constructor(
		private readonly assets: Pick<AssetsManager, "loadSound">,
		private readonly player: Switches,
	) {
		player.onMusicSwitched = () => this.toggleMusic();
	}

	// ---- music

	/** Starts a track in place of the present one; the same one plays on. */
	playMusic(name = "bgm", volume = 1): void {
		if (!this.player.configVo.music || !name || name === this.musicName) return;
		this.musicName = name;
		this.startMusic(volume);
	}

	stopMusic(): void {
		this.musicName = "";
		audio.stopMusic();
	}

	/** Follows the player's music switch. */
	toggleMusic(): void {
		if (this.player.configVo.music) this.playMusic();
		else this.stopMusic();
	}

	/** The game has come back to the front. */
	onShowApp(): void {
		this.startMusic(RETURN_VOLUME);
	}

	/** The game has gone to the background: the track is remembered. */
	onHideApp(): void {
		audio.stopMusic();
	}

	private startMusic(volume: number): void {
		const name = this.musicName;
		if (!name) return;
		this.assets.loadSound(name, (clip) => {
			// Another track, a stop or the switch may have come first.
			if (clip && name === this.musicName && this.player.configVo.music) audio.playMusic(clip, { volume });
		});
	}

	// ---- effects

	/** Plays a clip once. */
	playEffect(name: string, volume = 1): void {
		this.startEffect(name, volume);
	}

	/** Plays a clip unless it is still sounding from the last such call; another one may join in. */
	playEffect6(name: string): void {
		if (!name || !this.player.configVo.effect || name === this.slot) return;
		this.slot = name;
		this.startEffect(name, 1, () => {
			this.slot = "";
		});
	}

	/** Plays a clip so many times in a row. */
	playEffectTimes(name: string, times: number): void {
		if (times === 0) return;
		this.startEffect(name, 1, () => {
			if (times > 1) this.playEffectTimes(name, times - 1);
		});
	}

	private startEffect(name: string, volume: number, onEnd?: () => void): void {
		if (!name || !this.player.configVo.effect) return;
		this.assets.loadSound(name, (clip) => {
			const id = clip ? audio.play(clip, { volume }) : -1;
			if (id > 0 && onEnd) audio.onEnd(id, onEnd);
		});
	}

	/** Stops everything but the music, speech too. */
	stopAllEffect(): void {
		// What is stopped never reports its end, so the slot must be freed here.
		this.slot = "";
		audio.stopEffects();
	}

	stopAllSound(): void {
		this.slot = "";
		this.musicName = "";
		audio.stopAll();
	}

	// ---- speech

	/**
	 * Says a line, by its name or the clip itself, in place of the one that has started last, and calls back when it ends. A line that cannot be heard
	 * ends after 2 s on the owner's time; one that is stopped, or whose owner has gone, never reports its end.
	 */
	speak(
		line: string | Clip | null | undefined,
		done?: (() => void) | null,
		owner: Component | null = null,
		loop = false,
	): void {
		if (!line) return;
		if (!this.player.configVo.effect) {
			this.endSilently(owner, done);
			return;
		}
		if (this.speakID !== NO_LINE) audio.stop(this.speakID);
		this.speakID = NO_LINE;
		const start = (clip?: Clip | null) => {
			if (owner && !isThere(owner)) return;
			const id = clip ? audio.play(clip, { loop, owner: owner ?? undefined }) : -1;
			if (id < 0) {
				this.endSilently(owner, done);
				return;
			}
			this.speakID = id;
			audio.onEnd(id, () => {
				this.speakID = NO_LINE;
				done?.();
			});
		};
		if (typeof line === "string") this.assets.loadSound(line, start);
		else start(line);
	}

	/** Replaces only the owner's earlier silent line: whatever else it has planned goes on. */
	private endSilently(owner: Component | null, done?: (() => void) | null): void {
		if (!owner || !isThere(owner)) return;
		this.silentEnds.get(owner)?.();
		this.silentEnds.set(
			owner,
			serviceTimer(owner, SILENT_LINE, () => done?.()),
		);
	}
}

function isThere(owner: Component): boolean {
	return owner.valid && owner.enabled && owner.node.inPlay;
}
