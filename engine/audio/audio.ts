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
	stop(id: number): void;
	setVolume(id: number, volume: number): void;
	/** Holds a sound in its place, or lets it go on. */
	setPaused?(id: number, paused: boolean): void;
}

export interface PlayOptions {
	loop?: boolean;
	/** 0 to 1. */
	volume?: number;
	/** The sound ends when this component goes out of play, and never starts when it has gone already. */
	owner?: Component;
}

interface Sound {
	readonly id: number;
	readonly owner: Component | undefined;
	onEnd: (() => void) | null;
	/** On the engine's clock, in milliseconds; endless for a loop. */
	endsAt: number;
	/** Stops the clock that waits for its end. */
	forget: () => void;
}

const silence: AudioDevice = { start() {}, stop() {}, setVolume() {} };

const cut = (volume: number) => Math.max(0, Math.min(1, volume));

/** Plays clips. Each gets an id of its own; its end comes by the engine's clock, with a silent device, too. */
class AudioPlayer {
	/** The page puts its own in place. */
	device: AudioDevice = silence;

	private readonly sounds = new Map<number, Sound>();
	private lastId = 0;
	private music = 0;
	private volume = 1;
	/** Milliseconds that the paused music has still to go, or null while it plays. */
	private musicLeft: number | null = null;

	constructor() {
		lifeCycle.onComponentOut.push((component) => {
			for (const sound of this.sounds.values()) if (sound.owner === component) this.stop(sound.id);
		});
	}

	/** Plays a clip beside all others; gives back its id, or -1 when it cannot start. */
	play(clip: Clip | null | undefined, { loop = false, volume = 1, owner }: PlayOptions = {}): number {
		if (!clip || (owner && !(owner.valid && owner.enabled && owner.node.inPlay))) return -1;
		const id = ++this.lastId;
		const length = loop ? Number.POSITIVE_INFINITY : clip.length * 1000;
		const sound: Sound = { id, owner, onEnd: null, endsAt: clock.now + length, forget: () => {} };
		this.sounds.set(id, sound);
		this.awaitEnd(sound);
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
		sound.forget();
		this.sounds.delete(id);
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
		const id = this.play(clip, { loop, volume });
		if (id < 0) return id;
		this.music = id;
		this.musicLeft = null;
		this.volume = volume;
		return id;
	}

	stopMusic(): void {
		this.stop(this.music);
	}

	/** The volume of the music alone, 0 to 1; can be changed while it plays. */
	get musicVolume(): number {
		return this.volume;
	}
	set musicVolume(value: number) {
		this.volume = value;
		if (this.music) guard("the sound device", () => this.device.setVolume(this.music, cut(value)));
	}

	/** Holds the music in its place. */
	pauseMusic(): void {
		const sound = this.sounds.get(this.music);
		if (!sound || this.musicLeft !== null) return;
		this.musicLeft = sound.endsAt - clock.now;
		sound.forget();
		guard("the sound device", () => this.device.setPaused?.(sound.id, true));
	}

	/** Lets the music go on. */
	resumeMusic(): void {
		const sound = this.sounds.get(this.music);
		if (!sound || this.musicLeft === null) return;
		sound.endsAt = clock.now + this.musicLeft;
		this.musicLeft = null;
		this.awaitEnd(sound);
		guard("the sound device", () => this.device.setPaused?.(sound.id, false));
	}

	private awaitEnd(sound: Sound): void {
		if (sound.endsAt === Number.POSITIVE_INFINITY) return;
		sound.forget = clock.after(sound.endsAt - clock.now, () => {
			this.sounds.delete(sound.id);
			if (sound.id === this.music) this.music = 0;
			sound.onEnd?.();
		});
	}
}

/** All sounds of the game. */
export const audio = new AudioPlayer();

engine.onReset(() => audio.stopAll());
