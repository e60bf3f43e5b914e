import type { Clip } from "../../../engine";
import { type EffectKind, effect } from "./effects";
import { listenTo } from "./listenTo";
import { song } from "./music";
import type { Instrument, Notes } from "./tunes";

/** Melodies that everybody knows and nobody owns any more, with the seconds for a note's sign. */
export const airs = {
	/** Brahms sings a child to sleep. */
	lullaby: [0.22, "33 5...33 5...35 1'..."],
	/** "新年好" */
	newYear: [0.17, "11 1.5,. 33 3.1. 13 5.5.43 2..."],
	/** "两只老虎" */
	tigers: [0.13, "1.2.3.1. 1.2.3.1. 3.4.5..."],
	/** "小星星" */
	star: [0.2, "1.1.5.5. 6.6.5..."],
	/** "我有一只小毛驴" */
	donkey: [0.17, "1113 5555 6661' 5..."],
	/** "王老先生有块地" */
	farmer: [0.13, "1.1.1.5,. 6,.6,.5,... 3.3.2.2. 1..."],
	/** "如果感到幸福你就拍拍手" */
	happy: [0.18, "5,5, 1111 117,1 2."],
	/** "铃儿响叮当" */
	sleigh: [0.12, "3.3.3... 3.3.3... 3.5.1..2 3..."],
	/** "茉莉花" */
	jasmine: [0.22, "3.3561'1'6 5.565..."],
	/** "送别" */
	farewell: [0.24, "5.351'... 6.1'.5..."],
	/** The bell of a school. */
	school: [0.18, "3.1.2.5,... 5,.2.3.1..."],
	/** Here comes the bride. */
	bride: [0.13, "5,...1..1 1..... 5,...2..7, 1..."],
	/** Fate knocks at the door. */
	fate: [0.17, "333 1.... 222 7,...."],
	/** Somebody creeps through a mountain king's hall. */
	creeping: [0.18, "6,7,12 313. b37,b3. 2b7,2."],
	/** A dance that nobody has the breath for. */
	cancan: [0.11, "1...2432 5.5.5634 2.2.2432 11'76 5432 1."],
	/** Riders come to the rescue. */
	gallop: [0.1, "5,5,5,. 5,5,5,. 5,5,1. 2.3. 5,5,5,. 5,5,5,. 13 5....432 1.3.1."],
	/** The fairy of the sweets. */
	sweets: [0.13, "1'61'. 7.#5. 6.55 5.#4#4 #4.44 4."],
	/** The sun rises over space. */
	space: [0.17, "1...5... 1'.....3'b3'...."],
	/** Somebody is carried to his grave. */
	funeral: [0.13, "6...6..6 6...1'..7 7..66..#5 6..."],
	/** An organ in a castle at midnight. */
	organ: [0.12, "3'2'3'..... 2'1'76 #5...6..."],
	/** A bullfighter comes in. */
	bullfighter: [0.12, "5...6..5 3...3... 3..23..4 3..."],
	/** A waltz beside a river. */
	waltz: [0.16, "1.1.3.5. 5.5'.5'. ..3'.3'."],
} satisfies Record<string, readonly [pace: number, notes: Notes]>;

/** A well-known melody, who plays it and how fast (1 is as usual, the rest goes with it), and what is heard after it. */
export type Song = readonly [air: keyof typeof airs, by: Instrument, sound: EffectKind, speed?: number];

/** A well-known melody that somebody plays in the scene. */
export function air(name: string, which: keyof typeof airs, by: Instrument): Clip {
	const [pace, notes] = airs[which];
	return listenTo(name, [song(name, notes, by, pace)]);
}

/** A song that tells who sings it: by its melody, its instrument, its pace, and a sound of his own. */
export function sung(name: string, [air, by, sound, speed = 1]: Song): Clip {
	const [pace, notes] = airs[air];
	return listenTo(name, [song(name, notes, by, pace / speed), effect(sound)]);
}
