/**
 * Notes by their numbers in the scale, an eighth each: `'` an octave up, `,` an octave down, `#` and `b` half
 * a tone up and down, `.` lets the note before ring on. Spaces and `|` are for the reader.
 */
export type Notes = string;

/** An instrument, how loud it is, and what it plays; a short part repeats until the tune ends. */
export type Part = readonly [instrument: Instrument, volume: number, notes: Notes];

export type Instrument =
	| "marimba"
	| "pluck"
	| "zheng"
	| "box"
	| "flute"
	| "reed"
	| "strings"
	| "bass"
	| "drum"
	| "block"
	| "shaker"
	| "cymbal";

export interface Tune {
	/** Seconds for an eighth. */
	readonly pace: number;
	/** One for each bar of eight; they repeat, too. */
	readonly chords: Notes;
	/** The first sets how long the tune is. */
	readonly parts: readonly Part[];
	/** Parts that move with the chords: 1, 3 and 5 are the notes of the chord. */
	readonly backing: readonly Part[];
}

export const tunes = {
	/** The game's own music. */
	bgm: {
		pace: 0.25,
		chords: "1 6, 4, 5, 1 6, 2 5, 4, 5, 3, 6, 2, 5, 1 1",
		parts: [
			[
				"marimba",
				1,
				`5.35.1'.. | 6.53..5. | 4.46.1'.. | 5..2.3..
				 5.35.1'.. | 3'.2'1'..6. | 6.1'6.4.. | 5...5.6.
				 1'..6.4.6 | 7..5.2.5 | 7.5.3.5. | 6..1'...3
				 4.46.1'6. | 5.72'.7.. | 1'.5.3.5. | 1'.......`,
			],
			["shaker", 0.16, "1.1.1.11"],
			["block", 0.12, "....1..."],
		],
		backing: [
			["bass", 0.8, "1,..1,5,..."],
			["pluck", 0.3, ".3.5.3.5"],
		],
	},
	cheerful: {
		pace: 0.2,
		chords: "1 1 4, 5, 1 6, 2 5, 4, 1 4, 1 2 5, 1 1",
		parts: [
			[
				"pluck",
				1,
				`1.3.5.35 | 6.5.3... | 4.6.1'.64 | 5.4.2...
				 1.3.5.35 | 1'.6.3... | 2.4.6.42 | 5.6.7.5.
				 1'.1'6..4. | 5.53..1. | 1'.1'6..4. | 5.3.5...
				 6.64..2. | 7.5.2'.7. | 1'.5.3.5. | 1'...5...`,
			],
			["shaker", 0.2, "1.111.11"],
			["block", 0.15, "..1...1."],
		],
		backing: [
			["bass", 0.8, "1,...5,..."],
			["marimba", 0.3, "..35..35"],
		],
	},
	calm: {
		pace: 0.32,
		chords: "1 3, 4, 1 6, 3, 4, 5,",
		parts: [
			[
				"flute",
				0.6,
				`5'...3'... | 2'...7... | 1'...6.1'. | 3'.......
				 6'...5'... | 3'...2'.3'. | 4'...6'.5'. | 2'.......
				 5'...1''... | 7'...5'... | 6'...1''.6'. | 5'.......
				 3'...6'... | 5'...3'.2'. | 1'...4'... | 2'...5...`,
			],
		],
		backing: [
			["pluck", 0.5, "1,5,13.5.3"],
			["bass", 0.4, "1,......."],
		],
	},
	romantic: {
		pace: 0.28,
		chords: "1 5, 6, 3, 4, 1 2 5,",
		parts: [
			[
				"box",
				0.8,
				`3'...2'.1'. | 7...5... | 1'...7.6. | 5...3...
				 6...5.4. | 5...3.5. | 4.5.6.1'. | 7...2'...
				 3'..5'.3'2'. | 2'...7... | 1'..3'.1'7. | 7...5...
				 6.1'.4'.3'. | 3'...1'... | 2'.1'.6.4. | 5.......`,
			],
		],
		backing: [
			["strings", 0.35, "1......."],
			["strings", 0.3, "5......."],
			["pluck", 0.4, "1,.5,.3.5."],
		],
	},
	sad: {
		pace: 0.36,
		chords: "6, 4, 1 5, 6, 4, 2, 3,",
		parts: [
			[
				"pluck",
				1,
				`3...6.7. | 1'...6... | 5...3.2. | 2.......
				 3...6.7. | 1'...2'.1'. | 6...4... | 3.......
				 1'...7.6. | 6...4... | 5...1'... | 7...5...
				 6.7.1'.3'. | 2'...1'... | 6...4.2. | 3.......`,
			],
		],
		backing: [
			["strings", 0.4, "1......."],
			["strings", 0.3, "3......."],
			["pluck", 0.35, "1,.5,.1.5,."],
		],
	},
	tense: {
		pace: 0.21,
		chords: "6, 6, 4, 3, 6, 6, 2, 3,",
		parts: [
			[
				"marimba",
				0.7,
				`6..6..1'. | 7..6.... | 6..6..1'. | 7..#5....
				 6..6..3'. | 2'..1'.... | 4..6..1'. | 7..#5..3.
				 ........ | 3'.2'.1'.7. | ........ | 1'.7.6.#5.
				 6..6..1'. | 7..6.... | 4.4.6.4. | 3..#5....`,
			],
			["block", 0.25, "1...1..."],
			["shaker", 0.15, "..1...11"],
		],
		backing: [
			["bass", 0.5, "1,.1,.1,.1,1,"],
			["strings", 0.3, "5......."],
		],
	},
	spooky: {
		pace: 0.3,
		chords: "6, 6, 2, 3, 6, 4, 2, 3,",
		parts: [
			[
				"box",
				0.8,
				`3'..6..1'. | b3'..6.... | 2'..#4..6. | #5.......
				 3'..1'..6. | 4'..1'.... | 2'.b2'.1'.7. | #5...3...
				 6.....3. | b3'.3'..... | 6.....2. | #5.7.....
				 1'.7.6.3. | 4..1'.... | 4.#4.6.b7. | #5.......`,
			],
			["block", 0.15, "1.....1."],
		],
		backing: [
			["strings", 0.4, "1......."],
			["bass", 0.7, "1,.....5,."],
		],
	},
	action: {
		pace: 0.165,
		chords: "6, 6, 4, 5, 6, 6, 2 3 4, 5, 6, 6, 4, 5, 6, 6,",
		parts: [
			[
				"pluck",
				0.9,
				`6.67.61'. | 6..5.3.. | 4.46.1'6. | 5.57.2'..
				 6.67.61'. | 3'..2'.1'.. | 2'.2'1'.6.4 | 3.#5.7...
				 1'..1'..6. | 2'..2'..7. | 3'.3'2'.1'2'. | 3'..1'.6..
				 4.6.1'.6. | 5.7.2'.7. | 6..6.56. | 6.......`,
			],
			["drum", 0.8, "1..1..1."],
			["cymbal", 0.16, "..1...1."],
			["shaker", 0.15, "11111111"],
		],
		backing: [
			["bass", 0.8, "1,1,.1,1,.5,1,"],
			["marimba", 0.3, "1.5.1.5."],
		],
	},
	/** Old China, at a feast. */
	festive: {
		pace: 0.19,
		chords: "1 1 6, 5, 1 2 5, 1",
		parts: [
			[
				"zheng",
				0.9,
				`5.561'.65 | 3.235... | 6.61'2'.1'6 | 5.......
				 3'.2'3'1'.61' | 2'.1'26... | 5.653.25 | 1.......
				 1'.1'.6.1'. | 5.653... | 6.1'.2'.3'. | 2'.....5.
				 3'3'2'1'6.1'. | 2'.1'65... | 3.5.2.3. | 1...5,...`,
			],
			["drum", 0.7, "1...1.11"],
			["cymbal", 0.2, "..1...1."],
			["block", 0.2, "1.111.1."],
		],
		backing: [["bass", 0.6, "1,...5,..."]],
	},
} satisfies Record<string, Tune>;

/** What a piece of music feels like. */
export type Mood = keyof typeof tunes;

export const moods = Object.keys(tunes) as Mood[];
