import { clock } from "../core/clock";
import type { Component } from "../core/component";
import { engine } from "../core/engine";
import { lifeCycle } from "../core/lifeCycle";
import { guard } from "../core/log";
import type { Clip } from "./clip";

/** What makes sounds heard. The rules of the game never wait for it: it may be silent. */
export interface AudioDevice {
	/** Sounds a clip under an id; volumes run from 0 to 1. */
	start(id: number, clip: Clip, loop: boolean, volume: number): void;
	/** Ends a sound, or changes its volume. */
	stop(id: number): void;
	setVolume(id: number, volume: number): void;
}

/** How a clip sounds. */
export interface PlayOptions {
	loop?: boolean;
	/** 0 to 1. */
	volume?: number;
	/** The sound ends when this component goes out of play, and never starts when it has gone already. */
	owner?: Component;
}

interface Sound {
	readonly owner: Component | undefined;
	readonly alone: boolean;
	onEnd: (() => void) | null;
	/** Stops the clock that waits for its end; a loop has none. */
	forget: (() => void) | null;
}

const silence: AudioDevice = { start() {}, stop() {}, setVolume() {} };

/** What is left of the music while something is to be listened to. */
const BEHIND = 0.15;

const cut = (volume: number) => Math.max(0, Math.min(1, volume));

/** Plays clips. Each gets an id of its own; its end comes by the engine's clock, with a silent device, too. */
class AudioPlayer {
	/** The page puts its own in place. */
	device: AudioDevice = silence;

	private readonly sounds = new Map<number, Sound>();
	private lastId = 0;
	private music = 0;
	private volume = 1;

	constructor() {
		lifeCycle.onComponentOut.push((component) => {
			for (const [id, sound] of this.sounds) if (sound.owner === component) this.stop(id);
		});
	}

	/** Plays a clip beside all others; gives back its id, or -1 when it cannot start. */
	play(clip: Clip | null | undefined, { loop = false, volume = 1, owner }: PlayOptions = {}): number {
		if (!clip || (owner && !(owner.valid && owner.enabled && owner.node.inPlay))) return -1;
		const id = ++this.lastId;
		const forget = loop ? null : clock.after(clip.length * 1000, () => this.end(id));
		this.sounds.set(id, { owner, alone: !!clip.alone, onEnd: null, forget });
		if (clip.alone) this.setMusic();
		guard("the sound device", () => this.device.start(id, clip, loop, cut(volume)));
		return id;
	}

	/** Calls once when the clip has come to its end by itself; never after a stop, never for a loop. */
	onEnd(id: number, fn: () => void): void {
		const sound = this.sounds.get(id);
		if (sound) sound.onEnd = fn;
	}

	/** Stops one sound; an id that has ended or never was does nothing. */
	stop(id: number): void {
		const sound = this.sounds.get(id);
		if (!sound) return;
		sound.forget?.();
		this.remove(id);
		if (id === this.music) this.music = 0;
		guard("the sound device", () => this.device.stop(id));
	}

	/** Stops all but the music. */
	stopEffects(): void {
		for (const id of [...this.sounds.keys()]) if (id !== this.music) this.stop(id);
	}

	/** Stops everything. */
	stopAll(): void {
		for (const id of [...this.sounds.keys()]) this.stop(id);
	}

	/** Plays a clip as the music, in place of the one before. */
	playMusic(clip: Clip | null | undefined, { loop = true, volume = 1 }: PlayOptions = {}): number {
		this.stopMusic();
		const id = this.play(clip, { loop, volume: volume * this.space });
		if (id < 0) return id;
		this.music = id;
		this.volume = volume;
		return id;
	}

	/** Ends the music. */
	stopMusic(): void {
		this.stop(this.music);
	}

	/** The volume of the music alone, 0 to 1; can be changed while it plays. */
	get musicVolume(): number {
		return this.volume;
	}
	set musicVolume(value: number) {
		this.volume = value;
		this.setMusic();
	}

	/** How much room other sounds leave to the music. */
	private get space(): number {
		return [...this.sounds].some(([id, { alone }]) => alone && id !== this.music) ? BEHIND : 1;
	}

	private setMusic(): void {
		if (this.music)
			guard("the sound device", () => this.device.setVolume(this.music, cut(this.volume * this.space)));
	}

	private remove(id: number): void {
		const alone = this.sounds.get(id)?.alone;
		this.sounds.delete(id);
		if (alone) this.setMusic();
	}

	private end(id: number): void {
		const sound = this.sounds.get(id);
		if (sound && engine.isSceneStill) {
			// What follows a line would happen behind a video.
			sound.forget = clock.after(0, () => this.end(id));
			return;
		}
		const onEnd = sound?.onEnd;
		this.remove(id);
		if (id === this.music) this.music = 0;
		onEnd?.();
	}
}

/** All sounds of the game. */
export const audio = new AudioPlayer();

engine.onReset(() => audio.stopAll());
