import { clock } from "../core/clock";
import type { Component } from "../core/component";
import { engine } from "../core/engine";
import { held } from "../core/held";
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
	/** A sound falls silent where it is, or goes on from there. */
	hold(id: number): void;
	goOn(id: number): void;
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
	/** When it ends, in milliseconds; a loop never does. */
	ends: number;
	/** Stops the clock that waits for that. */
	forget: (() => void) | null;
	/** The milliseconds that are left of it, while it is held. */
	left: number | null;
}

const silence: AudioDevice = { start() {}, stop() {}, setVolume() {}, hold() {}, goOn() {} };

/** What is left of the music while something is to be listened to. */
const BEHIND = 0.15;

/** Milliseconds at the end of a sound that ring out, also when it is held: alone they would only be a crackle later. */
const RINGS_OUT = 150;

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
		held.onChange.push(() => {
			for (const [id, sound] of this.sounds)
				if (!held.node) this.goOn(id, sound);
				else if (id !== this.music && (!sound.owner || held.has(sound.owner.node))) this.hold(id, sound);
		});
	}

	/** Plays a clip beside all others; gives back its id, or -1 when it cannot start. */
	play(clip: Clip | null | undefined, { loop = false, volume = 1, owner }: PlayOptions = {}): number {
		if (!clip || (owner && !(owner.valid && owner.enabled && owner.node.inPlay))) return -1;
		const id = ++this.lastId;
		const ends = loop ? Number.POSITIVE_INFINITY : clock.now + clip.length * 1000;
		const sound: Sound = { owner, alone: !!clip.alone, onEnd: null, ends, forget: null, left: null };
		this.sounds.set(id, sound);
		this.awaitEnd(id, sound);
		if (clip.alone) this.setMusic();
		guard("the sound device", () => this.device.start(id, clip, loop, cut(volume)));
		if (held.has(owner?.node)) this.hold(id, sound);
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

	private awaitEnd(id: number, sound: Sound): void {
		const { ends } = sound;
		if (ends < Number.POSITIVE_INFINITY) sound.forget = clock.after(ends - clock.now, () => this.end(id));
	}

	/** Its owner stands still, and what follows it has to wait. */
	private hold(id: number, sound: Sound): void {
		if (sound.left !== null) return;
		sound.forget?.();
		sound.left = sound.ends - clock.now;
		if (sound.left > RINGS_OUT) guard("the sound device", () => this.device.hold(id));
	}

	private goOn(id: number, sound: Sound): void {
		if (sound.left === null) return;
		sound.ends = clock.now + sound.left;
		sound.left = null;
		this.awaitEnd(id, sound);
		guard("the sound device", () => this.device.goOn(id));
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
