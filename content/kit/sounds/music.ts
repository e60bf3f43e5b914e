import type { Clip } from "../../../engine";
import { balance, chance } from "./synth";
import { type Instrument, type Mood, type Notes, type Part, type Tune, tunes } from "./tunes";

const LOUDNESS = 0.042;
/** A song is listened to while the music goes on. */
const SONG = 0.09;
const BAR = 8;
/** A note ends when it has sunk to a third so many times. */
const SINKS = 4;
/** The note 1 of the music and of songs, as half tones from the A of 440 Hz: all fit together, and chimes fit them. */
const KEY = { music: -7, song: 5 };
const SCALE = [0, 2, 4, 5, 7, 9, 11];

interface Body {
	/** Each a multiple of the note, its loudness, and the seconds until it has sunk to a third. */
	partials: readonly (readonly [number, number, number])[];
	/** Seconds that the note takes to swell; none: it is struck. */
	swell?: number;
	/** Plays this one note, in hertz, whatever is written. */
	only?: number;
	/** Is made of noise that sinks to a third in so many seconds. */
	rattle?: number;
}

const bodies: Readonly<Record<Instrument, Body>> = {
	marimba: {
		partials: [
			[1, 1, 0.3],
			[3.93, 0.2, 0.07],
			[9.2, 0.05, 0.02],
		],
	},
	pluck: {
		partials: [
			[1, 1, 0.5],
			[2, 0.4, 0.3],
			[3, 0.2, 0.2],
			[4, 0.08, 0.12],
		],
	},
	zheng: {
		partials: [
			[1, 1, 0.6],
			[2, 0.6, 0.4],
			[3, 0.4, 0.25],
			[4, 0.22, 0.18],
			[5, 0.12, 0.12],
		],
	},
	box: {
		partials: [
			[1, 1, 0.7],
			[2, 0.1, 0.4],
			[5.4, 0.08, 0.1],
		],
	},
	flute: {
		partials: [
			[1, 1, 0.8],
			[2, 0.5, 0.6],
			[3, 0.2, 0.4],
			[4, 0.06, 0.3],
		],
		swell: 0.05,
	},
	/** A mouth organ, or a toy trumpet. */
	reed: {
		partials: [
			[1, 0.6, 0.9],
			[2, 1, 0.8],
			[3, 0.8, 0.7],
			[4, 0.5, 0.6],
			[5, 0.35, 0.4],
			[6, 0.2, 0.3],
		],
		swell: 0.03,
	},
	strings: {
		partials: [
			[0.997, 1, 1],
			[1.003, 1, 1],
			[2, 0.5, 0.7],
			[3, 0.25, 0.5],
			[4, 0.12, 0.4],
		],
		swell: 0.25,
	},
	/** Its overtones tell a phone's speaker, which can't sound it, what it plays. */
	bass: {
		partials: [
			[1, 0.6, 0.4],
			[2, 0.5, 0.3],
			[3, 0.3, 0.2],
			[4, 0.15, 0.12],
		],
	},
	drum: {
		partials: [
			[1, 1, 0.09],
			[1.6, 0.4, 0.05],
		],
		only: 85,
	},
	block: {
		partials: [
			[1, 1, 0.03],
			[2.6, 0.3, 0.015],
		],
		only: 880,
	},
	shaker: { partials: [], rattle: 0.018 },
	cymbal: { partials: [], rattle: 0.07 },
};

interface Note {
	/** In eighths from the beginning of the part. */
	at: number;
	/** Steps of the scale above the note 1. */
	step: number;
	/** Half tones off the scale. */
	off: number;
}

/** Reads the notation of the tunes; `length` counts the eighths. */
export function readNotes(notes: Notes): { notes: Note[]; length: number } {
	const found: Note[] = [];
	let length = 0;
	for (const [sign, accent, digit, octaves] of notes.matchAll(/([#b]?)([1-7])([',]*)|\./g)) {
		if (sign !== ".") {
			const step = Number(digit) - 1 + [...octaves].reduce((sum, mark) => sum + (mark === "'" ? 7 : -7), 0);
			found.push({ at: length, step, off: accent === "#" ? 1 : accent === "b" ? -1 : 0 });
		}
		length++;
	}
	return { notes: found, length };
}

/** One note of an instrument, ringing until nothing is left of it. */
function strike({ partials, swell, rattle }: Body, hertz: number, rate: number): Float32Array {
	// High notes die away sooner.
	const ring = Math.min(1.5, Math.sqrt(330 / hertz));
	const longest = rattle ?? Math.max(...partials.map(([, , seconds]) => seconds)) * ring;
	const out = new Float32Array(Math.ceil(longest * SINKS * rate));
	if (rattle) {
		const random = chance(7);
		let before = 0;
		for (let i = 0; i < out.length; i++) {
			const value = random();
			out[i] = (value - before) * Math.exp(-i / rate / rattle) * Math.min(1, i / rate / 0.004);
			before = value;
		}
	}
	for (const [multiple, volume, seconds] of partials) {
		const turn = (2 * Math.PI * hertz * multiple) / rate;
		if (turn > 2.5) continue;
		ringing(out, turn, volume, seconds * ring * rate);
		// Less a copy that dies sooner, it starts from silence.
		if (swell) ringing(out, turn, -volume, (1 / (1 / (seconds * ring) + 1 / swell)) * rate);
	}
	return out;
}

/** Adds a sine that sinks to a third in so many samples; each sample follows from the two before it. */
function ringing(out: Float32Array, turn: number, volume: number, samples: number): void {
	const sink = Math.exp(-1 / samples);
	const one = 2 * sink * Math.cos(turn);
	const two = sink * sink;
	const count = Math.min(out.length, Math.ceil(samples * SINKS));
	let before = 0;
	let value = volume * sink * Math.sin(turn);
	for (let i = 1; i < count; i++) {
		out[i] += value * (1 - i / count);
		const next = one * value - two * before;
		before = value;
		value = next;
	}
}

/**
 * Plays a tune once, a note a step; what rings on at its end sounds at its beginning, so that it loops without a seam.
 */
function* play(
	{ chords, parts, backing }: Tune,
	key: number,
	eighths: number,
	seconds: number,
	loudness: number,
	rate: number,
): Generator<void, Float32Array> {
	const out = new Float32Array(Math.round(seconds * rate));
	const struck = new Map<string, Float32Array>();
	const roots = readNotes(chords).notes;
	const perform = function* ([instrument, volume, written]: Part, moves: boolean) {
		const { notes, length } = readNotes(written);
		const body = bodies[instrument];
		for (let round = 0; round < eighths; round += length) {
			for (const { at, step, off } of notes) {
				const eighth = round + at;
				if (eighth >= eighths) break;
				const place = step + (moves ? roots[Math.floor(eighth / BAR) % roots.length].step : 0);
				const tone = key + off + SCALE[((place % 7) + 7) % 7] + 12 * Math.floor(place / 7);
				const name = `${instrument} ${body.only ? 0 : tone}`;
				let sound = struck.get(name);
				if (!sound) struck.set(name, (sound = strike(body, body.only ?? 440 * 2 ** (tone / 12), rate)));
				const accent = eighth % BAR === 0 ? 1 : eighth % 2 ? 0.75 : 0.88;
				mix(out, sound, Math.round((eighth / eighths) * out.length), volume * accent);
				yield;
			}
		}
	};
	for (const part of parts) yield* perform(part, false);
	for (const part of backing) yield* perform(part, true);
	return balance(out, loudness, rate);
}

function mix(out: Float32Array, sound: Float32Array, from: number, volume: number): void {
	for (let start = 0, place = from; start < sound.length; place = 0) {
		const target = out.subarray(place, place + sound.length - start);
		const source = sound.subarray(start);
		for (let i = 0; i < target.length; i++) target[i] += source[i] * volume;
		start += target.length;
	}
}

function clipOf(name: string, tune: Tune, key: number, loudness: number): Clip {
	const eighths = readNotes(tune.parts[0][2]).length;
	const length = Math.round(eighths * tune.pace * 1000) / 1000;
	const inSteps = (rate: number) => play(tune, key, eighths, length, loudness, rate);
	return { name, length, inSteps, samples: (rate) => atOnce(inSteps(rate)) };
}

function atOnce<T>(steps: Generator<void, T>): T {
	let step = steps.next();
	while (!step.done) step = steps.next();
	return step.value;
}

/** A quiet loop of a mood, under the name that a script or a level's row asks for. */
export const music = (mood: Mood = "bgm", name: string = mood): Clip =>
	clipOf(name, tunes[mood], KEY.music, LOUDNESS);

/** The melody of a song, to be listened to: a few bars, played once. */
export function song(name: string, notes: Notes, instrument: Instrument = "box", pace = 0.25): Clip {
	// The last note rings on for half a bar.
	const parts: Part[] = [[instrument, 1, `${notes} | ....`]];
	return clipOf(name, { pace, chords: "1", parts, backing: [] }, KEY.song, SONG);
}
