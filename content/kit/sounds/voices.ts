import type { Clip } from "../../../engine";
import { balance, type Layer, render } from "./synth";

const LOUDNESS = 0.08;
/** Seconds for a syllable, after a part of a sentence, after a sentence, after the last word. */
const SYLLABLE = 0.175;
const COMMA = 0.13;
const STOP = 0.26;
const REST = 0.15;
const SHORTEST = 0.8;

interface Throat {
	/** Hertz of the babble. */
	pitch: number;
	/** How small its owner is; 1 is a grown man. */
	small: number;
	/** For the browser's voice: 1 is as it comes. */
	spoken: number;
	/** How much the voice trembles. */
	shaky?: number;
	/** How hoarse it is: 1 is a growl. */
	rough?: number;
	/** How much air is heard in it: 1 is almost a whisper. */
	airy?: number;
	sings?: boolean;
}

const roles = {
	man: { pitch: 150, small: 1.05, spoken: 0.65 },
	woman: { pitch: 265, small: 1.2, spoken: 1.2 },
	boy: { pitch: 300, small: 1.35, spoken: 1.4 },
	girl: { pitch: 350, small: 1.4, spoken: 1.6 },
	oldMan: { pitch: 112, small: 0.95, spoken: 0.4, shaky: 0.05, rough: 0.7 },
	oldWoman: { pitch: 235, small: 1.25, spoken: 0.8, shaky: 0.06, rough: 0.6 },
	baby: { pitch: 430, small: 1.6, spoken: 1.9 },
	animal: { pitch: 320, small: 1.6, spoken: 1.75, rough: 0.8 },
	monster: { pitch: 80, small: 0.8, spoken: 0.1, shaky: 0.06, rough: 1 },
	ghost: { pitch: 210, small: 1, spoken: 0.25, shaky: 0.09, airy: 0.8 },
	narrator: { pitch: 190, small: 1.12, spoken: 1 },
	singer: { pitch: 294, small: 1.2, spoken: 1.2, shaky: 0.015, sings: true },
} satisfies Record<string, Throat>;

/** Who speaks a line. */
export type Role = keyof typeof roles;

export const voiceRoles = Object.keys(roles) as Role[];

/** The four tones of Chinese, as ways of the pitch. */
const tones = [
	[1.1, 1.1],
	[0.95, 1.2],
	[0.95, 0.82, 1],
	[1.25, 0.9],
];
/** What a line is sung to, by the notes of an old scale; 8 is the upper 1. It ends on the note 1. */
const phrases = ["335686565321", "123565353212", "668653563211"];
const heights: Readonly<Record<string, number>> = { 1: 1, 2: 9 / 8, 3: 5 / 4, 5: 3 / 2, 6: 5 / 3, 8: 2 };

interface Syllable {
	at: number;
	/** Tells one sound from another. */
	key: number;
	/** The sign that ends its sentence. */
	end: string;
}

/** When each syllable of a text is said, and how long all take. */
function timing(text: string): { syllables: Syllable[]; seconds: number } {
	const syllables: Syllable[] = [];
	let at = 0;
	let seconds = 0;
	let open = 0;
	for (const [part] of text.matchAll(/[a-z]+|[\p{L}\p{N}]|[^\p{L}\p{N}\s]+/giu)) {
		if (/^[\p{L}\p{N}]/u.test(part)) {
			// A foreign word has a syllable for about three letters.
			for (let letter = 0; letter < part.length; letter += 3) {
				syllables.push({ at, key: part.codePointAt(letter) ?? 0, end: "" });
				at += SYLLABLE;
			}
			seconds = at;
		} else if (/[。！？!?….~～—；;]/.test(part)) {
			const end = /[？?]/.test(part) ? "?" : /[！!]/.test(part) ? "!" : ".";
			for (; open < syllables.length; open++) syllables[open].end = end;
			if (syllables.length) at = seconds + STOP;
		} else if (/[，,、：:]/.test(part) && syllables.length) at = Math.max(at, seconds + COMMA);
	}
	return { syllables, seconds };
}

function babble(text: string, role: Role, pace: number, isSung: boolean): Layer[] {
	const { pitch, small, shaky, rough = 0, airy = rough / 4, sings = isSung }: Throat = roles[role];
	const { syllables } = timing(text);
	const phrase = phrases[text.length % phrases.length];
	return syllables.map(({ at, key, end }, i) => {
		const last = !syllables[i + 1] || syllables[i + 1].at - at > SYLLABLE * 1.5;
		// A question rises at its end, a call is high all along, anything else sinks.
		const melody = end === "!" ? 1.15 : last ? (end === "?" ? 1.35 : 0.88) : 1;
		const way = sings
			? [heights[syllables[i + 1] ? phrase[i % phrase.length] : 1]]
			: tones[key % 4].map((tone) => tone * melody);
		return {
			wave: "throat",
			pitch: way.map((part) => part * pitch),
			long: SYLLABLE * pace * (sings ? 0.97 : last ? 1.1 : 0.85),
			at: at * pace,
			volume: end === "!" ? 1.2 : 1,
			attack: 0.02,
			fall: 0.6,
			small,
			vowels: ["a", "ia", "o", "ua", "e", "ai", "i", "ou", "u"][key % 9],
			vibrato: shaky ? [6, shaky] : undefined,
			tremolo: rough ? [28, 0.8 * rough] : undefined,
			breath: airy || undefined,
		};
	});
}

/**
 * A spoken line. Its length follows from the text alone, so that a script runs alike on every device; a line of a song gives its
 * `seconds`, and is sung.
 */
export function voice(name: string, text: string, role: Role, seconds?: number): Clip {
	const own = timing(text).seconds + REST;
	const length = seconds ?? Math.round(Math.max(SHORTEST, own) * 100) / 100;
	const pace = seconds ? seconds / own : 1;
	return {
		name,
		length,
		samples: (rate) => balance(render(babble(text, role, pace, !!seconds), length, rate), LOUDNESS, rate),
		// The browsers' voices take about a quarter of a second for a syllable.
		speech: { text, pitch: roles[role].spoken, rate: Math.min(2, Math.max(0.6, 1.45 / pace)) },
	};
}
