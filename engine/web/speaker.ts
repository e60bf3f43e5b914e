import { type AudioDevice, audio } from "../audio/audio";
import type { Clip } from "../audio/clip";

interface Playing {
	/** Absent while the browser's voice speaks. */
	source?: AudioBufferSourceNode;
	volume?: GainNode;
	clip: Clip;
	loop: boolean;
	/** When it began, on the audio clock, less what it had played before a pause. */
	from: number;
	pausedAt: number | null;
}

/** Samples of so many seconds are kept; those unheard for the longest go first. */
const KEPT_SECONDS = 240;
const TOUCHES = ["pointerdown", "pointerup", "touchend", "keydown"] as const;

/** Sounds clips by Web Audio, and lines by the browser's Chinese voice where it has one. Silent where neither works. */
class Speaker implements AudioDevice {
	private context: AudioContext | null = null;
	private readonly playing = new Map<number, Playing>();
	private readonly buffers = new Map<Clip, AudioBuffer>();
	private voice: SpeechSynthesisVoice | null = null;
	/** The line that the voice says; it can say one at a time. */
	private speaking = -1;
	private hidden = false;
	private touched = false;

	constructor() {
		try {
			this.context = new AudioContext({ latencyHint: "interactive" });
			this.context.onstatechange = () => this.wake();
		} catch (error) {
			console.warn("no sound on this device:", error);
		}
		this.findVoice();
		globalThis.speechSynthesis?.addEventListener?.("voiceschanged", () => this.findVoice());
		// Browsers keep silent until the player touches the page.
		const unlock = () => {
			this.touched = true;
			this.wake();
		};
		for (const type of TOUCHES) addEventListener(type, unlock, { capture: true, passive: true });
	}

	start(id: number, clip: Clip, loop: boolean, volume: number): void {
		if (this.speak(id, clip, volume)) return;
		const playing: Playing = { clip, loop, from: this.context?.currentTime ?? 0, pausedAt: null };
		this.playing.set(id, playing);
		this.sound(id, playing, volume, 0);
	}

	stop(id: number): void {
		if (id === this.speaking) {
			this.speaking = -1;
			speechSynthesis.cancel();
		}
		const playing = this.playing.get(id);
		this.playing.delete(id);
		this.silence(playing);
	}

	setVolume(id: number, volume: number): void {
		const gain = this.playing.get(id)?.volume?.gain;
		if (gain && this.context) gain.setTargetAtTime(volume, this.context.currentTime, 0.02);
	}

	setPaused(id: number, paused: boolean): void {
		const playing = this.playing.get(id);
		if (!playing || !this.context || paused === (playing.pausedAt !== null)) return;
		const volume = playing.volume?.gain.value ?? 1;
		if (paused) {
			playing.pausedAt = this.context.currentTime - playing.from;
			this.silence(playing);
		} else {
			const at = playing.pausedAt ?? 0;
			playing.pausedAt = null;
			playing.from = this.context.currentTime - at;
			this.sound(id, playing, volume, at);
		}
	}

	/** Everything stands still while the page is hidden. */
	hide(hidden: boolean): void {
		this.hidden = hidden;
		if (hidden) {
			this.context?.suspend().catch(() => {});
			if (this.speaking >= 0) speechSynthesis.pause();
		} else {
			this.wake();
			if (this.speaking >= 0) speechSynthesis.resume();
		}
	}

	private wake(): void {
		if (!this.hidden && this.context && this.context.state !== "running")
			this.context.resume().catch(() => {});
	}

	private sound(id: number, playing: Playing, volume: number, offset: number): void {
		const { context } = this;
		// While the device is locked, clips would pile up and sound all at once later; music may wait.
		if (context?.state !== "running" && !this.touched && !playing.loop) return;
		const buffer = context && this.samples(context, playing.clip);
		if (!context || !buffer) return;
		const source = context.createBufferSource();
		const gain = context.createGain();
		source.buffer = buffer;
		source.loop = playing.loop;
		gain.gain.value = volume;
		source.connect(gain).connect(context.destination);
		source.start(0, playing.loop ? offset % buffer.duration : offset);
		source.onended = () => {
			if (playing.source === source && playing.pausedAt === null) this.playing.delete(id);
		};
		playing.source = source;
		playing.volume = gain;
	}

	private silence(playing: Playing | undefined): void {
		if (!playing?.source) return;
		playing.source.onended = null;
		playing.source.stop();
		playing.source.disconnect();
		playing.volume?.disconnect();
		playing.source = undefined;
	}

	/** The samples of a clip, made when it is first heard. */
	private samples(context: AudioContext, clip: Clip): AudioBuffer | null {
		const known = this.buffers.get(clip);
		if (known) {
			this.buffers.delete(clip);
			this.buffers.set(clip, known);
			return known;
		}
		const samples = clip.samples?.(context.sampleRate);
		if (!samples?.length) return null;
		const buffer = context.createBuffer(1, samples.length, context.sampleRate);
		buffer.copyToChannel(samples as Float32Array<ArrayBuffer>, 0);
		this.buffers.set(clip, buffer);
		let seconds = 0;
		for (const one of this.buffers.values()) seconds += one.duration;
		for (const [old, { duration }] of this.buffers) {
			if (seconds <= KEPT_SECONDS || old === clip) break;
			this.buffers.delete(old);
			seconds -= duration;
		}
		return buffer;
	}

	/** Lets the browser's voice say a line; false when it has none that can. */
	private speak(id: number, { speech }: Clip, volume: number): boolean {
		if (!speech || !this.voice || volume <= 0) return false;
		if (this.speaking >= 0) speechSynthesis.cancel();
		const line = new SpeechSynthesisUtterance(speech.text);
		line.voice = this.voice;
		line.lang = this.voice.lang;
		line.pitch = Math.max(0, Math.min(2, speech.pitch));
		line.rate = Math.max(0.5, Math.min(3, speech.rate));
		line.volume = volume;
		line.onend = line.onerror = () => {
			if (this.speaking === id) this.speaking = -1;
		};
		this.speaking = id;
		speechSynthesis.speak(line);
		return true;
	}

	private findVoice(): void {
		const voices = globalThis.speechSynthesis?.getVoices() ?? [];
		// A voice from the network answers too late for lines that drive the game.
		const chinese = voices.filter((voice) => /^(zh|cmn)/i.test(voice.lang) && voice.localService);
		this.voice =
			chinese.find((voice) => /^(zh|cmn)[-_](Hans[-_])?CN/i.test(voice.lang)) ?? chinese[0] ?? null;
	}
}

/** Makes the game heard; the page calls it once. */
export function startSpeaker(): { hide(hidden: boolean): void } {
	const speaker = new Speaker();
	audio.device = speaker;
	return speaker;
}
