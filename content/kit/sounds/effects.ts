import type { Clip } from "../../../engine";
import { balance, type Layer, lengthOf, render, type Wave } from "./synth";

const LOUDNESS = 0.12;

type More = Omit<Layer, "wave" | "pitch" | "long">;
const layer =
	(wave: Wave) =>
	(pitch: Layer["pitch"], long: number, more?: More): Layer => ({ wave, pitch, long, ...more });
const sine = layer("sine");
const buzz = layer("buzz");
const bell = layer("bell");
const noise = layer("noise");
const throat = layer("throat");

/** Bell notes one after the other. */
const chime = (pitches: readonly number[], every: number, long = 0.5): Layer[] =>
	pitches.map((pitch, i) => bell(pitch, long, { at: i * every, fall: 3 }));

/** All sounds that aren't music, by their names. What is short comes out loud: see `softer` below. */
const effects = {
	// The game's own
	click: [sine([900, 520], 0.07, { fall: 3 }), noise(2500, 0.02, { volume: 0.3 })],
	yes: chime([880, 1175, 1480], 0.08, 0.4),
	no: [buzz([370, 300], 0.16, { fall: 1 }), buzz([294, 210], 0.3, { at: 0.18, fall: 1 })],
	win: [
		...chime([587, 740, 880, 1175, 880, 1175], 0.13, 0.6),
		...chime([1480, 1760], 0, 1.1).map((l) => ({ ...l, at: 0.8 })),
	],
	lose: [
		buzz([392, 380], 0.3, { fall: 1 }),
		buzz([370, 355], 0.3, { at: 0.3, fall: 1 }),
		buzz([349, 335], 0.3, { at: 0.6, fall: 1 }),
		buzz([330, 300], 0.9, { at: 0.9, fall: 1, vibrato: [6, 0.03] }),
	],
	bianshen: [
		sine([300, 1800], 0.7, { fall: 0.5, vibrato: [18, 0.08], volume: 0.5 }),
		bell(1000, 0.3, { times: 7, every: 0.08, step: 1.122, at: 0.25, volume: 0.5 }),
		noise([800, 6000], 0.7, { attack: 0.5, volume: 0.5 }),
	],
	coin: [bell(1319, 0.1, { fall: 1 }), bell(1760, 0.45, { at: 0.08, fall: 3 })],
	pop: [sine([480, 1300], 0.09, { fall: 1 })],
	tick: [sine(1500, 0.04, { fall: 4 }), noise(3500, 0.03, { fall: 4, volume: 0.6 })],
	ding: [bell(1175, 0.6, { fall: 3 })],
	magic: [bell(1047, 0.35, { times: 10, every: 0.07, step: 1.09, volume: 0.6 })],
	// Moves and things
	whoosh: [noise([400, 2600, 700], 0.4, { attack: 0.16, fall: 1 })],
	wind: [noise([350, 700, 420, 800, 350], 2.4, { attack: 0.6, narrow: 4, fall: 0.7 })],
	spring: [buzz([260, 700], 0.6, { vibrato: [14, 0.25] })],
	hit: [buzz([260, 90], 0.2), noise(1800, 0.16, { fall: 3, volume: 2.5 })],
	/** Somebody or something heavy falls to the ground. */
	thud: [buzz([330, 110], 0.16, { fall: 3 }), noise([1100, 500], 0.14, { fall: 3, volume: 2 })],
	slap: [noise(2600, 0.18, { fall: 4, narrow: 0.8 }), sine([400, 200], 0.05, { volume: 0.3 })],
	boom: [noise([1800, 250], 1.2, { fall: 3, volume: 3 }), buzz([140, 45], 0.9)],
	sword: [bell([2600, 2500], 0.7, { fall: 4, volume: 0.5 }), noise([2500, 6000], 0.25, { attack: 0.04 })],
	knock: [
		buzz([440, 270], 0.09, { times: 3, every: 0.2, volume: 0.6 }),
		noise(1100, 0.06, { times: 3, every: 0.2, fall: 4, volume: 3 }),
	],
	door: [
		throat([110, 210, 150], 0.7, { vowels: "eie", small: 1.6, fall: 0.3, tremolo: [19, 0.7] }),
		buzz([200, 90], 0.2, { at: 0.75, volume: 0.15 }),
		noise(700, 0.1, { at: 0.75, fall: 3, volume: 0.4 }),
	],
	/** A drawer, a cupboard, a lid that is opened. */
	latch: [
		noise(2200, 0.04, { fall: 3 }),
		noise([700, 1500], 0.2, { at: 0.05, attack: 0.08, fall: 1, narrow: 3 }),
		buzz([420, 240], 0.06, { at: 0.2, volume: 0.3 }),
	],
	glass: [
		noise(4500, 0.15, { fall: 3, volume: 1.2 }),
		bell(2600, 0.25, { times: 9, every: 0.05, loose: 0.9, fall: 4, volume: 0.4 }),
	],
	zip: [noise([1500, 4500], 0.4, { fall: 0, tremolo: [70, 0.9], narrow: 3 })],
	cut: [
		noise([3000, 5500], 0.09, { times: 2, every: 0.17, attack: 0.04, narrow: 3 }),
		bell(3400, 0.05, { at: 0.08, times: 2, every: 0.17, volume: 0.3 }),
	],
	tear: [noise([1800, 3800], 0.55, { fall: 0.3, tremolo: [43, 0.7] })],
	/** Clothes that are put on. */
	rustle: [noise([1300, 3400, 1800], 0.24, { times: 2, every: 0.26, attack: 0.1, fall: 1, narrow: 0.8 })],
	brush: [noise([1800, 3200], 0.17, { times: 4, every: 0.2, attack: 0.07, fall: 1 })],
	saw: [
		noise([900, 1700], 0.26, {
			times: 3,
			every: 0.3,
			attack: 0.08,
			fall: 0.5,
			tremolo: [55, 0.7],
			narrow: 3,
		}),
	],
	drill: [
		throat([70, 95, 90], 1.2, { vowels: "ae", fall: 0.1, tremolo: [22, 0.8] }),
		noise(2200, 1.2, { fall: 0.1, tremolo: [22, 0.9], volume: 0.8 }),
	],
	keyboard: [
		noise(3600, 0.03, { times: 9, every: 0.13, loose: 0.6, fall: 3 }),
		sine(520, 0.03, { times: 9, every: 0.13, volume: 0.15 }),
	],
	/** Mahjong, when it is mixed. */
	tiles: [
		noise(2600, 0.03, { times: 26, every: 0.05, loose: 1, fall: 4, narrow: 3 }),
		sine(2100, 0.025, { times: 26, every: 0.05, loose: 1, fall: 3, volume: 0.4 }),
	],
	camera: [noise(3000, 0.05, { times: 2, every: 0.09, fall: 3 }), sine(900, 0.02, { volume: 0.3 })],
	steps: [
		buzz([230, 110], 0.1, { times: 4, every: 0.3, volume: 0.4 }),
		noise(1100, 0.08, { times: 4, every: 0.3, fall: 3, volume: 2 }),
	],
	clock: [
		sine(1900, 0.05, { times: 2, every: 1, fall: 4 }),
		noise(3600, 0.03, { times: 2, every: 1, fall: 4, narrow: 3, volume: 2 }),
		sine(1300, 0.05, { at: 0.5, times: 2, every: 1, fall: 4 }),
		noise(2500, 0.03, { at: 0.5, times: 2, every: 1, fall: 4, narrow: 3, volume: 2 }),
	],
	alarm: [
		buzz(880, 0.16, { times: 5, every: 0.34, fall: 0 }),
		buzz(1175, 0.16, { at: 0.17, times: 5, every: 0.34, fall: 0 }),
	],
	phone: [
		buzz(1400, 0.7, { times: 2, every: 1, fall: 0, tremolo: [20, 1] }),
		sine(1750, 0.7, { times: 2, every: 1, fall: 0, tremolo: [20, 1] }),
	],
	siren: [buzz([600, 1100, 600, 1100, 600], 2.4, { fall: 0, attack: 0.1 })],
	car: [
		throat([60, 85, 130, 105, 75], 1.6, { vowels: "oao", small: 0.8, fall: 0.6, attack: 0.15 }),
		noise([300, 900, 400], 1.6, { attack: 0.3, fall: 1, narrow: 0.7, volume: 0.5 }),
	],
	horn: [buzz(415, 0.5, { fall: 0.1, attack: 0.02 }), buzz(523, 0.5, { fall: 0.1, attack: 0.02 })],
	brake: [
		buzz([1500, 1250], 0.8, { fall: 0.5, vibrato: [37, 0.03] }),
		noise(2400, 0.8, { volume: 0.7, narrow: 3 }),
	],
	electric: [
		throat(100, 0.12, { times: 5, every: 0.14, loose: 0.6, vowels: "e", fall: 0.4 }),
		noise(4500, 0.1, { times: 5, every: 0.14, loose: 0.6 }),
	],
	whistle: [sine([2100, 2350, 2200], 0.7, { fall: 0.2, vibrato: [28, 0.04] })],
	bell: [bell(880, 1.6, { fall: 4 }), sine(1767, 0.9, { fall: 4, volume: 0.3 })],
	gong: [
		bell([150, 144], 2.6, { fall: 3 }),
		bell(263, 2.2, { fall: 3, volume: 0.6, attack: 0.05 }),
		bell(587, 1.6, { fall: 3, volume: 0.5, attack: 0.03 }),
		noise(1800, 1.4, { fall: 4, volume: 0.8 }),
	],
	drum: [
		buzz([260, 130], 0.35, { times: 3, every: 0.24, fall: 3, volume: 0.7 }),
		noise(1000, 0.1, { times: 3, every: 0.24, fall: 3, volume: 2.5 }),
	],
	firecrackers: [
		noise(1500, 0.08, { times: 22, every: 0.075, loose: 0.9, fall: 3, narrow: 0.8 }),
		sine([600, 150], 0.03, { times: 22, every: 0.075, loose: 0.9, volume: 0.2 }),
	],
	// Water, weather, fire
	splash: [
		noise([600, 2600, 900], 0.7, { fall: 3, volume: 1.4 }),
		sine([480, 160], 0.14, { volume: 0.6 }),
		sine([300, 900], 0.07, { at: 0.2, times: 5, every: 0.08, loose: 0.9, volume: 0.25 }),
	],
	pour: [
		sine([420, 720], 0.06, { times: 30, every: 0.05, loose: 0.9, fall: 1 }),
		noise(1500, 1.5, { fall: 0.2, attack: 0.1, volume: 0.5 }),
	],
	/** What has been stuck in a pipe goes down. */
	glug: [
		sine([190, 520], 0.16, { times: 4, every: 0.2, loose: 0.3, fall: 1 }),
		noise([700, 300], 0.5, { at: 0.75, fall: 1, volume: 0.8 }),
	],
	bubble: [sine([450, 1100], 0.08, { times: 7, every: 0.12, loose: 0.8, fall: 1 })],
	spray: [noise(5000, 0.35, { attack: 0.03, fall: 0.6 })],
	rain: [
		noise(4200, 2.5, { attack: 0.3, fall: 0.3, narrow: 0.7 }),
		noise(2500, 0.02, { times: 120, every: 0.02, loose: 1 }),
	],
	thunder: [
		noise([1500, 300], 0.5, { fall: 3, volume: 2 }),
		noise([700, 300, 200], 2.6, { tremolo: [6, 0.5], narrow: 1, volume: 3 }),
	],
	fire: [
		noise(400, 2, { attack: 0.2, fall: 0.3, volume: 0.6, tremolo: [7, 0.4] }),
		noise(2400, 0.025, { times: 38, every: 0.05, loose: 1, fall: 3 }),
	],
	// People
	laugh: [throat([330, 270], 0.13, { times: 6, every: 0.17, step: 0.96, vowels: "a", small: 1.2, fall: 1 })],
	cry: [
		throat([420, 520, 380], 0.6, {
			times: 3,
			every: 0.68,
			step: 0.94,
			vowels: "uau",
			small: 1.25,
			fall: 0.5,
			vibrato: [8, 0.05],
			attack: 0.08,
		}),
	],
	baby: [
		throat([430, 520, 500, 390], 0.6, {
			times: 3,
			every: 0.75,
			vowels: "uaae",
			small: 1.5,
			breath: 0.15,
			fall: 0.3,
			tremolo: [19, 0.5],
			attack: 0.05,
		}),
	],
	scream: [
		throat([600, 1000, 950, 700], 1, {
			vowels: "iaa",
			small: 1.3,
			fall: 0.4,
			vibrato: [9, 0.03],
			attack: 0.03,
		}),
	],
	gasp: [
		noise([900, 2200], 0.35, { attack: 0.2, narrow: 4 }),
		throat([280, 420], 0.3, { vowels: "a", small: 1.2, attack: 0.1, volume: 0.3 }),
	],
	sigh: [
		throat([260, 170], 0.8, { vowels: "au", attack: 0.12, fall: 1 }),
		noise([1300, 600], 0.8, { attack: 0.1, narrow: 3, volume: 0.4 }),
	],
	cheer: [
		...[300, 370, 430, 250].map((pitch, i) =>
			throat([pitch, pitch * 1.35, pitch * 1.2], 1.5, {
				vowels: "ea",
				small: 1.2,
				attack: 0.2,
				at: i * 0.06,
				fall: 0.6,
			}),
		),
		noise(1700, 0.05, { times: 60, every: 0.028, loose: 1, fall: 3, volume: 0.7 }),
	],
	clap: [
		noise(1500, 0.05, { times: 90, every: 0.022, loose: 1, fall: 3 }),
		noise(1100, 0.05, { times: 60, every: 0.033, loose: 1, fall: 3 }),
	],
	eat: [
		noise(1300, 0.09, { times: 4, every: 0.22, loose: 0.2, fall: 2, tremolo: [60, 0.8] }),
		noise(450, 0.08, { at: 0.05, times: 4, every: 0.22 }),
	],
	drink: [
		sine([420, 900], 0.12, { times: 4, every: 0.24, fall: 1 }),
		noise([700, 1300], 0.1, { times: 4, every: 0.24, volume: 0.6 }),
	],
	snore: [
		throat([70, 95, 85], 1, {
			times: 2,
			every: 1.9,
			vowels: "oeo",
			attack: 0.3,
			fall: 0.3,
			tremolo: [26, 0.7],
		}),
		noise([900, 1300], 1, { times: 2, every: 1.9, attack: 0.3, fall: 0.3, tremolo: [26, 0.7], volume: 0.4 }),
		noise([1600, 900], 0.7, { at: 1.1, attack: 0.2, narrow: 4, volume: 0.3 }),
	],
	kiss: [
		sine([700, 1700], 0.08, { at: 0.07, fall: 1, volume: 0.6 }),
		noise([1800, 3800], 0.13, { attack: 0.09, narrow: 5 }),
	],
	fart: [throat([110, 80, 100, 65], 0.6, { vowels: "ueou", attack: 0.02, fall: 0.4, tremolo: [27, 0.6] })],
	burp: [
		throat([95, 150, 120, 130, 75], 0.75, {
			vowels: "uaoeo",
			small: 0.9,
			breath: 0.15,
			attack: 0.05,
			fall: 0.3,
			tremolo: [21, 0.6],
		}),
	],
	heartbeat: [
		buzz([210, 130], 0.16, { times: 3, every: 0.8 }),
		buzz([180, 110], 0.18, { at: 0.22, times: 3, every: 0.8, volume: 0.8 }),
		noise(750, 0.1, { times: 3, every: 0.8, fall: 1, volume: 3 }),
		noise(650, 0.1, { at: 0.22, times: 3, every: 0.8, fall: 1, volume: 2.5 }),
	],
	// Animals and spirits
	bark: [
		throat([380, 540, 290], 0.15, { times: 2, every: 0.32, vowels: "oao", small: 1.05, breath: 0.1 }),
		noise([800, 1500, 600], 0.12, { times: 2, every: 0.32, volume: 0.35 }),
	],
	meow: [throat([480, 700, 680, 600, 420], 0.8, { vowels: "iaaou", small: 1.5, attack: 0.08, fall: 0.4 })],
	bird: [sine([2600, 3600, 2900], 0.09, { times: 5, every: 0.13, loose: 0.3, fall: 0.5 })],
	owl: [
		sine([560, 680, 640], 0.4, { attack: 0.08, fall: 0.3 }),
		sine([600, 690, 660], 0.16, { at: 0.7, attack: 0.04, fall: 0.3 }),
		sine([600, 690, 580], 0.55, { at: 0.95, attack: 0.06, fall: 0.4, vibrato: [9, 0.03] }),
		noise([600, 690], 0.4, { attack: 0.08, fall: 0.3, narrow: 9 }),
	],
	howl: [
		throat([290, 520, 610, 610, 590, 400], 2.1, {
			vowels: "auoou",
			small: 1.1,
			attack: 0.15,
			fall: 0.3,
			vibrato: [5, 0.015],
		}),
	],
	chicken: [
		throat([480, 620], 0.08, { times: 3, every: 0.16, vowels: "o", small: 1.4 }),
		noise(1300, 0.07, { times: 3, every: 0.16, volume: 0.4 }),
		throat([600, 950, 700], 0.35, { at: 0.5, vowels: "eae", small: 1.4 }),
		noise(1600, 0.3, { at: 0.5, volume: 0.2 }),
	],
	duck: [
		throat([330, 350, 270], 0.17, {
			times: 4,
			every: 0.23,
			step: 0.95,
			vowels: "eae",
			small: 1.9,
			breath: 0.12,
			attack: 0.015,
			fall: 0.5,
		}),
	],
	cow: [
		throat([115, 145, 180, 175, 125], 1.7, { vowels: "uuoou", attack: 0.25, fall: 0.3 }),
		noise([500, 900, 600], 1.7, { attack: 0.3, fall: 0.5, volume: 0.1 }),
	],
	pig: [
		throat([95, 130, 90], 0.22, {
			times: 3,
			every: 0.3,
			vowels: "oe",
			tremolo: [32, 0.5],
			attack: 0.03,
			fall: 1,
		}),
		noise([900, 1500, 800], 0.22, {
			times: 3,
			every: 0.3,
			tremolo: [32, 0.7],
			attack: 0.03,
			fall: 1,
			volume: 0.8,
		}),
	],
	roar: [
		throat([90, 140, 110, 70], 1.3, {
			vowels: "oao",
			small: 0.9,
			breath: 0.4,
			attack: 0.1,
			fall: 0.4,
			tremolo: [29, 0.8],
		}),
		noise([600, 1300, 500], 1.3, { attack: 0.1, fall: 0.7, tremolo: [29, 0.6], volume: 0.7 }),
	],
	bee: [
		throat([215, 245, 220, 250, 205], 1.4, {
			vowels: "ia",
			small: 0.9,
			attack: 0.2,
			fall: 0.3,
			vibrato: [11, 0.03],
		}),
		noise(3000, 1.4, { attack: 0.2, fall: 0.3, narrow: 0.7, volume: 0.1 }),
	],
	ghost: [
		sine([330, 520, 480, 280], 1.7, { attack: 0.35, fall: 0.5, vibrato: [5, 0.05] }),
		throat([330, 520, 480, 280], 1.7, {
			vowels: "uou",
			attack: 0.35,
			fall: 0.5,
			vibrato: [5, 0.05],
			volume: 0.5,
		}),
	],
} satisfies Record<string, readonly Layer[]>;

export type EffectKind = keyof typeof effects;

export const effectKinds = Object.keys(effects) as EffectKind[];

/** Backgrounds and what is heard all the time stay behind the rest. */
const softer: Partial<Record<EffectKind, number>> = {
	click: 0.5,
	tick: 0.4,
	pop: 0.6,
	keyboard: 0.5,
	clock: 0.5,
	rain: 0.4,
	fire: 0.5,
	wind: 0.5,
};

/** A short sound of its kind, under the name that a script asks for. */
export function effect(kind: EffectKind, name: string = kind): Clip {
	const layers = effects[kind];
	const length = lengthOf(layers);
	return {
		name,
		length,
		samples: (rate) => balance(render(layers, length, rate), LOUDNESS * (softer[kind] ?? 1), rate),
	};
}
