import type { Clip } from "../../../engine";
import { song } from "./music";
import { chance } from "./synth";
import type { Instrument, Notes } from "./tunes";

/** Five notes that sound well in any order, from low to high. */
const SCALE = ["5,", "6,", "1", "2", "3", "5", "6", "1'", "2'", "3'"];
/** Where notes begin in a bar; the last bar comes to rest. */
const RHYTHMS = ["x.x.x.xx", "x..xx.x.", "xxx.x.x.", "x.xxx.xx", "x...x.xx", "xx.xx.x."];
const REST = "x.x.x...";
const BANDS: readonly (readonly [Instrument, pace: number])[] = [
	["box", 0.25],
	["pluck", 0.2],
	["flute", 0.28],
	["marimba", 0.17],
	["zheng", 0.22],
];

/** A short melody that belongs to a song's title: the same title always sounds the same, and others otherwise. */
export function melody(name: string, title: string): Clip {
	const random = chance([...title].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 1_000_003, 7));
	const pick = <T>(all: readonly T[]): T => all[Math.floor(((random() + 1) / 2) * all.length) % all.length];
	const [instrument, pace] = pick(BANDS);
	const rhythm = pick(RHYTHMS);
	let place = 3 + pick([0, 1, 2, 3]);
	const bar = (beats: string): Notes =>
		beats.replace(/x/g, () => {
			place = Math.max(0, Math.min(SCALE.length - 1, place + pick([-2, -1, -1, 1, 1, 2])));
			return SCALE[place];
		});
	const notes = `${bar(rhythm)} ${bar(rhythm)} ${bar(REST)}`;
	return song(name, notes.replace(/[1-7][,']?(\.*)$/, "1$1"), instrument, pace);
}
