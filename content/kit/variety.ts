import { meet, type Somebody } from "./figures/somebody";
import { randomFrom } from "./random";

// Rooms and windows differ from level to level without a word from their scenes.

/** The level that a picture belongs to. Its number is known once the level is put together, before anything is drawn. */
export interface Home {
	level: number;
	/** Nobody wears glasses of his own there: the level is about some, or they haven't been invented. */
	noGlasses?: boolean;
	/** All who live there, each once, in the order in which they have come. */
	people?: Somebody[];
}

let homeless: Home[] = [];

/** For a picture that is made now: the level that is put together next. */
export function home(): Home {
	const one = { level: 0 };
	homeless.push(one);
	return one;
}

/** The level that is being put together, or whose file is being read. */
let next: Home | undefined;
/** The one that is shown, and drawn piece by piece. */
let shown: Home | undefined;
let isDrawing = false;

/**
 * The same for all figures of a level, also for those made when it is drawn: who appears in it twice looks alike. Who is made
 * by the file of another level, while this one is shown, belongs to the other.
 */
export function household(): Home {
	if (isDrawing && shown) return shown;
	next ??= home();
	return next;
}

/** The level whose pictures are drawn now. */
export const present = (): Home => shown ?? household();

/** Draws something: whoever is made for it belongs to the level that is shown. */
export function drawn<T>(draw: () => T): T {
	const before = isDrawing;
	isDrawing = true;
	try {
		return draw();
	} finally {
		isDrawing = before;
	}
}

/** Glasses have been made that the level is about. */
export function bringGlasses(): void {
	household().noGlasses = true;
}

/** Another level is put together from here on. */
export function moveOut(): void {
	next = shown = undefined;
}

/** All pictures that have been made since somebody asked. */
export function newcomers(): readonly Home[] {
	const all = homeless;
	homeless = [];
	next = undefined;
	return all;
}

/** Figures of a screen: they look the same whichever level is played. */
export function inNoLevel<T>(make: () => T): T {
	const before = next;
	next = { level: 0 };
	const made = make();
	next = before;
	return made;
}

/** Tells the pictures that have been made for a level which one it is, with those that its file had made `before`. */
export function moveIn(level: number, before: readonly Home[] = []): void {
	const all = [...newcomers(), ...before];
	const people: Somebody[] = [];
	for (const one of all) for (const somebody of one.people ?? []) meet(people, somebody);
	const noGlasses = all.some((one) => one.noGlasses) || people.some(({ look }) => look.clothes === "robe");
	for (const one of all) Object.assign(one, { level, noGlasses, people });
	shown = { level, noGlasses, people };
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
