import type { Somebody } from "./figures/somebody";
import { randomFrom } from "./random";

// Rooms and people differ from level to level without a word from their scenes. Whatever is made while a level is built has its
// home there, also when it is drawn later, and the home's number draws the lots: the colour of a wall, the shape of a nose.

/** What pictures know of the level that they belong to. */
export interface Home {
	/** The level's number, known once all of it is made. */
	level: number;
	/** All who live there, each once, in the order in which they were made. */
	readonly people: Somebody[];
	/** Glasses matter in the level: nobody else wears any. */
	aboutGlasses?: boolean;
	/** Nobody else moves in: who is only drawn later, on a poster, changes nothing about the others. */
	isMade?: boolean;
}

/** What belongs to no level: the people of screens, and what all levels share. */
const NOWHERE: Home = { level: 0, people: [], isMade: true };

/** The home of all that is made or drawn now. */
let here = NOWHERE;

export const currentHome = (): Home => here;

function within<T>(home: Home, make: () => T): T {
	const before = here;
	here = home;
	try {
		return make();
	} finally {
		here = before;
	}
}

/** Makes all of a level, which tells its number in the end. */
export function makeLevel<T>(make: () => T, numberOf: (made: T) => number): T {
	const home: Home = { level: 0, people: [] };
	const made = within(home, make);
	home.level = numberOf(made);
	home.isMade = true;
	return made;
}

/** Makes what all levels share. */
export const inNoLevel = <T>(make: () => T): T => within(NOWHERE, make);

/** A function that is called later: what it makes then has the same home as the function itself. */
export function atHome<Given extends unknown[], T>(make: (...given: Given) => T): (...given: Given) => T {
	const home = here;
	return (...given) => within(home, () => make(...given));
}

/** A pair of glasses is made, as a thing by itself. */
export function bringGlasses(): void {
	if (!here.isMade) here.aboutGlasses = true;
}

/** From 0 to 1, the same whenever the same place is drawn. What is drawn `about` other things is drawn by itself. */
export function lot(variety: number, about: number): number {
	const random = randomFrom((variety * 131 + about * 7919) % 1_048_573);
	random();
	return random();
}

/** One of a list, by lot. */
export const choice = <L extends readonly unknown[]>(variety: number, about: number, list: L): L[number] =>
	list[Math.floor(lot(variety, about) * list.length)];
