import { type AudioDevice, audio } from "../audio/audio";
import type { Clip } from "../audio/clip";

/** A clip on its way out of the speaker; a loop may wait here for the first touch. */
interface Playing {
	readonly clip: Clip;
	readonly loop: boolean;
	volume: number;
	/** It waits in silence. */
	isHeld?: boolean;
	/** Where in the clip it begins, and when it has begun, in seconds. */
	from: number;
	since: number;
	source?: AudioBufferSourceNode;
	gain?: GainNode;
}

/** Samples a second: enough for what a phone can sound, and half the work of what it could take. */
const RATE = 24000;
/** A long clip is made for so many milliseconds at a time, with so many between. */
const MAKING = 3;
const PAUSE = 20;
/** Samples of so many seconds are kept; those unheard for the longest go first. */
const KEPT_SECONDS = 240;
const TOUCHES = ["pointerdown", "pointerup", "touchend", "keydown"] as const;

/** Sounds clips by Web Audio, and lines by the browser's Chinese voice where it has one. Silent where neither works. */
class Speaker implements AudioDevice {
	/** None until the player touches the page: browsers allow no sound before that. */
	private context: AudioContext | null = null;
	/** Where all sounds go. */
	private output: AudioNode | null = null;
	private readonly playing = new Map<number, Playing>();
	private readonly buffers = new Map<Clip, AudioBuffer>();
	private voice: SpeechSynthesisVoice | null = null;
	/** The line that the voice says; it can say one at a time. */
	private speaking = -1;
	private isSpeechHeld = false;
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
		const playing = { clip, loop, volume, from: 0, since: 0 };
		this.playing.set(id, playing);
		this.sound(id, playing);
	}

	stop(id: number): void {
		if (id === this.speaking) {
			this.speaking = -1;
			speechSynthesis.cancel();
			// Its silence outlives the line, and would swallow the next one.
			if (this.isSpeechHeld) speechSynthesis.resume();
			this.isSpeechHeld = false;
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

	hold(id: number): void {
		if (id === this.speaking) this.holdSpeech(true);
		const playing = this.playing.get(id);
		if (!playing) return;
		playing.isHeld = true;
		if (!playing.source) return;
		playing.from += (this.context?.currentTime ?? 0) - playing.since;
		this.silence(playing);
	}

	goOn(id: number): void {
		if (id === this.speaking) this.holdSpeech(false);
		const playing = this.playing.get(id);
		if (!playing?.isHeld) return;
		playing.isHeld = false;
		this.sound(id, playing);
	}

	private holdSpeech(isHeld: boolean): void {
		this.isSpeechHeld = isHeld;
		if (!this.hidden) speechSynthesis[isHeld ? "pause" : "resume"]();
	}

	/** Everything stands still while the page is hidden. */
	hide(hidden: boolean): void {
		this.hidden = hidden;
		if (hidden) this.context?.suspend().catch(ignore);
		else if (this.context) this.wake();
		if (this.speaking >= 0 && !this.isSpeechHeld) speechSynthesis[hidden ? "pause" : "resume"]();
	}

	/** Opens the device at the first touch, and again when the system has taken it away, as for a call. */
	private wake(): void {
		// What a device has to play before it may sound would all come at once later.
		if (this.hidden || navigator.userActivation?.hasBeenActive === false) return;
		try {
			if (!this.context) {
				this.context = new AudioContext({ latencyHint: "interactive" });
				this.output = softly(this.context);
				for (const [id, playing] of this.playing) this.sound(id, playing);
			}
			if (this.context.state !== "running") this.context.resume().catch(ignore);
		} catch {
			// A device without sound: the game goes on silently.
		}
	}

	private sound(id: number, playing: Playing): void {
		const { context } = this;
		const { clip } = playing;
		if (!context || playing.isHeld) return;
		const known = this.buffers.get(clip);
		if (!known && playing.loop && clip.inSteps) this.make(id, playing, clip.inSteps(RATE));
		else this.begin(context, id, playing, known ?? this.keep(context, clip.samples?.(RATE)));
	}

	/** Makes a long clip bit by bit, and sounds it unless it has been stopped before. */
	private make(id: number, playing: Playing, steps: Generator<void, Float32Array>): void {
		const { context } = this;
		if (!context || this.playing.get(id) !== playing || playing.isHeld) return;
		const end = performance.now() + MAKING;
		let step = steps.next();
		while (!step.done && performance.now() < end) step = steps.next();
		if (step.done) this.begin(context, id, playing, this.keep(context, step.value));
		else setTimeout(() => this.make(id, playing, steps), PAUSE);
	}

	private begin(context: AudioContext, id: number, playing: Playing, buffer: AudioBuffer | null): void {
		if (!buffer || playing.source) return;
		// What has been heard last is kept longest.
		this.buffers.delete(playing.clip);
		this.buffers.set(playing.clip, buffer);
		const source = context.createBufferSource();
		const gain = context.createGain();
		source.buffer = buffer;
		source.loop = playing.loop;
		gain.gain.value = playing.volume;
		source.connect(gain).connect(this.output ?? context.destination);
		source.start(0, playing.from % buffer.duration);
		playing.since = context.currentTime;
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

	/** Keeps the samples of a clip for the next time, in place of those unheard for the longest. */
	private keep(context: AudioContext, samples?: Float32Array): AudioBuffer | null {
		if (!samples?.length) return null;
		const buffer = context.createBuffer(1, samples.length, RATE);
		buffer.copyToChannel(samples as Float32Array<ArrayBuffer>, 0);
		let seconds = buffer.duration;
		for (const one of this.buffers.values()) seconds += one.duration;
		for (const [old, { duration }] of this.buffers) {
			if (seconds <= KEPT_SECONDS) break;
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

/** Bends the peaks of what sounds together, up to twice as much as a device can take: cut off, they would crackle. */
function softly(context: AudioContext): AudioNode {
	const straight = 0.6;
	const curve = new Float32Array(2049);
	for (let i = 0; i < curve.length; i++) {
		const value = i / 512 - 2;
		const over = Math.max(0, Math.abs(value) - straight) / (1 - straight);
		curve[i] = Math.sign(value) * (Math.min(Math.abs(value), straight) + (1 - straight) * Math.tanh(over));
	}
	const half = context.createGain();
	const bend = context.createWaveShaper();
	half.gain.value = 0.5;
	bend.curve = curve;
	half.connect(bend).connect(context.destination);
	return half;
}

/** Makes the game heard; the page calls it once. */
export function startSpeaker(): { hide(hidden: boolean): void } {
	const speaker = new Speaker();
	audio.device = speaker;
	return speaker;
}
