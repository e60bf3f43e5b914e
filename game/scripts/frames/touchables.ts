import type { TouchEvent } from "../../../engine";
import type { Direction } from "../utils/Tools";

/** What a frame tells of the present touch. */
export interface Hand {
	/** Takes the named thing when the press lies on it; with `drag` the thing follows the finger. */
	isTouch(name: string, drag?: boolean): boolean;
	/** The finger was lifted over the thing that it had pressed. */
	isClick(name: string): boolean;
	/** The finger was swiped this way. */
	checkDir(direction: Direction): boolean;
	/** The held thing lies on the named one. */
	isDrog(name: string): boolean;
	/** The finger was lifted over the named thing. */
	isUnderFinger(name: string): boolean;
}

/** One thing that a release can do. */
export interface Ending {
	/** Whether it is this one. */
	fits(hand: Hand): boolean;
	act(event: TouchEvent): void;
	/** The held thing is not used up: the act says where it stays. */
	stays?: boolean;
}

/** Something that a press can take. What a level wants besides it adds itself: `{ ...tap("door", open), when }`. */
export interface Touchable {
	/** The thing or area that must be pressed. */
	name: string;
	/** What follows the finger: the thing itself, or another one that is hidden until it is taken out. */
	held?: string;
	/** What a release can do; the first that fits happens. */
	endings: readonly Ending[];
	/** Whether it can be taken now. */
	when?(): boolean;
	/** It has been taken. */
	taken?(): void;
	/** It was let go where nothing takes it. */
	missed?(): void;
	/** It has been let go, whatever came of it. */
	letGo?(): void;
}

/** A thing that is tapped: pressed and let go. */
export function tap(name: string, act: Ending["act"], when?: () => boolean): Touchable {
	return { name, when, endings: [{ fits: (hand) => hand.isClick(name), act }] };
}

/** A thing that is swiped. */
export function swipe(
	name: string,
	direction: Direction,
	act: Ending["act"],
	when?: () => boolean,
): Touchable {
	return { name, when, endings: [{ fits: (hand) => hand.checkDir(direction), act }] };
}

/** A thing that is dragged; it goes back when it is let go where nothing takes it. */
export function drag(name: string, ...endings: readonly Ending[]): Touchable {
	return { name, held: name, endings };
}

/** Something taken out of a thing or from a person: hidden until then, and hidden again when it goes back. */
export function takeOut(name: string, held: string, ...endings: readonly Ending[]): Touchable {
	return { name, held, endings };
}

/** A dragged thing dropped on another one: their boxes meet. */
export function onto(target: string, act: Ending["act"], when?: () => boolean): Ending {
	return { fits: (hand) => (when?.() ?? true) && hand.isDrog(target), act };
}

/** A dragged thing dropped where the finger points at another one. */
export function pointedAt(target: string, act: Ending["act"], when?: () => boolean): Ending {
	return { fits: (hand) => (when?.() ?? true) && hand.isUnderFinger(target), act };
}

/** Takes the first of the things that the press lies on. */
export function takeFirst(things: readonly Touchable[], hand: Hand): Touchable | null {
	return (
		things.find(({ name, held, when }) => (when?.() ?? true) && hand.isTouch(name, held === name)) ?? null
	);
}
