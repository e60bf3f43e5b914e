/** What a layer sounds like; "throat" is a voice without words. */
export type Wave = "sine" | "buzz" | "bell" | "noise" | "throat";

/** One tone, noise or cry of a sound, once or many times. */
export interface Layer {
	readonly wave: Wave;
	/** Hertz; of several, it glides through them. Noise: the middle of its band. */
	readonly pitch: number | readonly number[];
	/** Seconds. */
	readonly long: number;
	/** When it begins, in seconds. */
	readonly at?: number;
	readonly volume?: number;
	/** Seconds until it is at its loudest. */
	readonly attack?: number;
	/** How it dies away: 0 not at all, 2 like something struck, more is shorter. */
	readonly fall?: number;
	/** Trembling of the pitch: times a second, and how much (0.1 is 10 %). */
	readonly vibrato?: readonly [number, number];
	/** Trembling of the volume: times a second, and how much (1 is down to silence). */
	readonly tremolo?: readonly [number, number];
	/** Noise: how narrow its band is (1 wide, 10 almost a whistle). */
	readonly narrow?: number;
	/** Throat: the vowels it glides through. */
	readonly vowels?: string;
	/** Throat: how small its owner is; 1 is a grown man. */
	readonly small?: number;
	/** Throat: how much air is heard in it; 0.2 is hoarse, 1 almost a whisper. */
	readonly breath?: number;
	readonly times?: number;
	/** Seconds from one time to the next. */
	readonly every?: number;
	/** What each next time multiplies the pitch with. */
	readonly step?: number;
	/** How irregular the times are, from 0 to 1. */
	readonly loose?: number;
}

/** The overtones of a throat sink to a third with each so many hertz, whatever its pitch. */
const BRIGHT = 1200;
/** The two resonances that make a vowel, in hertz; a third one is the same for all. */
const vowelBands: Readonly<Record<string, readonly [number, number]>> = {
	a: [800, 1300],
	e: [500, 1800],
	i: [320, 2300],
	o: [500, 950],
	u: [340, 750],
};
const THIRD = 2700;

/** Pitch, filters and the like change once in so many samples. */
const BLOCK = 32;

/** Chance that comes out the same on every device; from -1 to 1. */
export function chance(seed = 1): () => number {
	let state = seed | 0 || 1;
	return () => {
		state ^= state << 13;
		state ^= state >>> 17;
		state ^= state << 5;
		return state / 0x80000000;
	};
}

/** Seconds until the last layer has ended. */
export function lengthOf(layers: readonly Layer[]): number {
	const ends = layers.map(({ at = 0, long, times = 1, every = long }) => at + (times - 1) * every + long);
	return Math.round(Math.max(...ends) * 1000) / 1000;
}

/** Sounds all layers into samples of the given length. */
export function render(layers: readonly Layer[], seconds: number, rate: number): Float32Array {
	const out = new Float32Array(Math.round(seconds * rate));
	const random = chance(out.length);
	for (const layer of layers) {
		const { at = 0, times = 1, every = layer.long, step = 1, loose = 0 } = layer;
		for (let time = 0; time < times; time++) {
			const late = time && loose ? random() * loose * every : 0;
			const pitch = step ** time * (1 + random() * loose * 0.3);
			const start = Math.min(Math.max(0, at + time * every + late), seconds - layer.long);
			sound(layer, out, Math.max(0, Math.floor(start * rate)), pitch, rate, random);
		}
	}
	return out;
}

function sound(
	{ wave, pitch, long, volume = 1, attack = 0.004, fall = 2, vibrato, tremolo, ...layer }: Layer,
	out: Float32Array,
	from: number,
	factor: number,
	rate: number,
	random: () => number,
): void {
	const pitches = typeof pitch === "number" ? [pitch] : pitch;
	const { small: size = 1, breath: air = 0.03 } = layer;
	const vowels = [...(layer.vowels ?? "a")].map((vowel) => vowelBands[vowel] ?? vowelBands.a);
	const [lows, highs] = [0, 1].map((band) => vowels.map((bands) => bands[band] * size));
	const count = Math.min(Math.round(long * rate), out.length - from);
	const low = new Band(layer.narrow ?? (wave === "throat" ? 6 : 1.5));
	const high = new Band(7);
	const top = new Band(7);
	top.tune(THIRD * size, rate);
	/** How strong it is after so many seconds. Whatever its shape, it begins and ends softly: a jump would crack. */
	const strengthAt = (seconds: number) => {
		const left = Math.max(0, 1 - seconds / long);
		const shake = tremolo ? 1 - tremolo[1] * (0.5 - 0.5 * Math.cos(6.283 * tremolo[0] * seconds)) : 1;
		return Math.min(1, seconds / attack, (left * long) / 0.008) * (fall ? left ** fall : 1) * shake;
	};
	let phase = 0;
	let strength = 0;
	for (let start = 0; start < count; start += BLOCK) {
		const done = start / (long * rate);
		let hertz = glide(pitches, done) * factor;
		if (vibrato) hertz *= 1 + vibrato[1] * Math.sin((6.283 * vibrato[0] * start) / rate);
		const turn = (6.2832 * hertz) / rate;
		if (wave === "noise") low.tune(hertz, rate);
		if (wave === "throat") {
			low.tune(glide(lows, done), rate);
			high.tune(glide(highs, done), rate);
		}
		const overtones = Math.exp(-hertz / BRIGHT);
		const change = (strengthAt((start + BLOCK) / rate) - strength) / BLOCK;
		const end = Math.min(start + BLOCK, count);
		for (let i = start; i < end; i++) {
			phase += turn;
			strength += change;
			let value: number;
			if (wave === "sine") value = Math.sin(phase);
			else if (wave === "buzz") value = Math.sin(phase + 1.6 * Math.sin(phase));
			else if (wave === "bell") value = Math.sin(phase + 1.4 * strength * Math.sin(phase * 3.52));
			else if (wave === "noise") value = low.pass(random());
			else {
				const pulse = (1 - overtones ** 2) / (1 + overtones ** 2 - 2 * overtones * Math.cos(phase));
				const breath = 0.16 * pulse + random() * air;
				value = low.pass(breath) + 0.8 * high.pass(breath) + 0.5 * top.pass(breath);
			}
			out[from + i] += value * strength * volume;
		}
	}
}

/** The value at a part (0 to 1) of the way through the points. */
function glide(points: readonly number[], part: number): number {
	const place = part * (points.length - 1);
	const index = Math.min(Math.floor(place), points.length - 2);
	return index < 0 ? points[0] : points[index] * (points[index + 1] / points[index]) ** (place - index);
}

/** Lets a band of frequencies through. */
class Band {
	private a = 0;
	private b = 0;
	private g = 0;
	private readonly damping: number;

	constructor(narrow: number) {
		this.damping = 1 / narrow;
	}

	tune(hertz: number, rate: number): void {
		this.g = Math.tan((Math.PI * Math.min(hertz, rate * 0.4)) / rate);
	}

	pass(input: number): number {
		const { g, damping } = this;
		const band = (this.a + g * (input - this.b)) / (1 + g * (g + damping));
		const low = this.b + g * band;
		this.a = 2 * band - this.a;
		this.b = 2 * low - this.b;
		return band * damping;
	}
}

/**
 * Brings samples to a loudness, and never over the top. What counts is the mean power of their loudest fifth of a
 * second, without the depths that a phone hardly sounds.
 */
export function balance(samples: Float32Array, loudness: number, rate: number): Float32Array {
	const span = Math.ceil(rate / 5);
	const slowness = 1 - Math.exp((-2 * Math.PI * 400) / rate);
	let deep = 0;
	let loudest = 0;
	let peak = 0;
	for (let from = 0; from < samples.length; from += span) {
		let power = 0;
		for (let i = from; i < Math.min(from + span, samples.length); i++) {
			const value = samples[i];
			deep += (value - deep) * slowness;
			power += (value - deep) ** 2;
			if (value > peak) peak = value;
			else if (-value > peak) peak = -value;
		}
		if (power > loudest) loudest = power;
	}
	if (!peak) return samples;
	const gain = Math.min(loudness / Math.sqrt(loudest / span), 0.9 / peak);
	for (let i = 0; i < samples.length; i++) samples[i] *= gain;
	return samples;
}
