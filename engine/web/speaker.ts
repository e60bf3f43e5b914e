import { type AudioDevice, audio } from "../audio/audio";
import type { Clip } from "../audio/clip";

/** A clip on its way out of the speaker; a loop may wait here for the first touch. */
interface Playing {
	readonly clip: Clip;
	readonly loop: boolean;
	volume: number;
	source?: AudioBufferSourceNode;
	gain?: GainNode;
}

/** Samples of so many seconds are kept; those unheard for the longest go first. */
const KEPT_SECONDS = 240;
const TOUCHES = ["pointerdown", "pointerup", "touchend", "keydown"] as const;

/** Sounds clips by Web Audio, and lines by the browser's Chinese voice where it has one. Silent where neither works. */
class Speaker implements AudioDevice {
	/** None until the player touches the page: browsers allow no sound before that. */
	private context: AudioContext | null = null;
	private readonly playing = new Map<number, Playing>();
	private readonly buffers = new Map<Clip, AudioBuffer>();
	private voice: SpeechSynthesisVoice | null = null;
	/** The line that the voice says; it can say one at a time. */
	private speaking = -1;
	private hidden = false;

	constructor() {
		this.findVoice();
		globalThis.speechSynthesis?.addEventListener?.("voiceschanged", () => this.findVoice());
		for (const type of TOUCHES) addEventListener(type, () => this.wake(), { capture: true, passive: true });
	}

	start(id: number, clip: Clip, loop: boolean, volume: number): void {
		if (this.speak(id, clip, volume)) return;
		// Without a device only what goes on and on is worth keeping.
		if (!this.context && !loop) return;
		const playing = { clip, loop, volume };
		this.playing.set(id, playing);
		this.sound(id, playing);
	}

	stop(id: number): void {
		if (id === this.speaking) {
			this.speaking = -1;
			speechSynthesis.cancel();
		}
		const playing = this.playing.get(id);
		this.playing.delete(id);
		if (playing) this.silence(playing);
	}

	setVolume(id: number, volume: number): void {
		const playing = this.playing.get(id);
		if (!playing) return;
		playing.volume = volume;
		playing.gain?.gain.setTargetAtTime(volume, this.context?.currentTime ?? 0, 0.02);
	}

	/** Everything stands still while the page is hidden. */
	hide(hidden: boolean): void {
		this.hidden = hidden;
		if (hidden) this.context?.suspend().catch(ignore);
		else if (this.context) this.wake();
		if (this.speaking >= 0) speechSynthesis[hidden ? "pause" : "resume"]();
	}

	/** Opens the device at the first touch, and again when the system has taken it away, as for a call. */
	private wake(): void {
		// What a device has to play before it may sound would all come at once later.
		if (this.hidden || navigator.userActivation?.hasBeenActive === false) return;
		try {
			if (!this.context) {
				this.context = new AudioContext({ latencyHint: "interactive" });
				for (const [id, playing] of this.playing) this.sound(id, playing);
			}
			if (this.context.state !== "running") this.context.resume().catch(ignore);
		} catch {
			// A device without sound: the game goes on silently.
		}
	}

	private sound(id: number, playing: Playing): void {
		const { context } = this;
		const buffer = context && this.samples(context, playing.clip);
		if (!context || !buffer) return;
		const source = context.createBufferSource();
		const gain = context.createGain();
		source.buffer = buffer;
		source.loop = playing.loop;
		gain.gain.value = playing.volume;
		source.connect(gain).connect(context.destination);
		source.start();
		source.onended = () => this.playing.delete(id);
		playing.source = source;
		playing.gain = gain;
	}

	private silence(playing: Playing): void {
		const { source, gain } = playing;
		if (!source) return;
		source.onended = null;
		source.stop();
		source.disconnect();
		gain?.disconnect();
		playing.source = playing.gain = undefined;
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

const ignore = () => {};

/** Makes the game heard; the page calls it once. */
export function startSpeaker(): { hide(hidden: boolean): void } {
	const speaker = new Speaker();
	audio.device = speaker;
	return speaker;
}
