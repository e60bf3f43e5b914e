import type { TouchEvent } from "../../../../engine";
import type { Direction } from "../../utils/Tools";

/** What a frame tells of the present touch, and of the scene. */
export interface Hand {
	/** Takes the named thing when the press lies on it; with `drag` the thing follows the finger. */
	isTouch(name: string, drag?: boolean): boolean;
	/** The finger was lifted over the thing that it had pressed, or has only slipped off it a little. */
	isClick(name: string): boolean;
	/** The finger has moved more than a tap does. */
	readonly hasMoved: boolean;
	/** The finger was swiped this way. */
	checkDir(direction: Direction): boolean;
	/** The held thing lies on the named one. */
	isDrog(name: string): boolean;
	/** The finger was lifted over the named thing. */
	isUnderFinger(name: string): boolean;
	/** Whether a thing is shown. */
	isShown(name: string): boolean;
	/** Shows a thing, or hides it. */
	show(name: string, shown?: boolean): void;
	/** The animation that a figure has begun last: what it shows. */
	getSpineAnim(name: string): string;
	/** Lets a figure do something, again and again if told so. */
	setAni(name: string, animation: string, loop?: boolean): void;
	/** Shakes a thing a little, once. */
	nudge(name: string): void;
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
	/** What follows the finger: the thing itself, or another one. When nothing takes it, it is as it was before. */
	held?: string;
	/** What a release can do; the first that fits happens. */
	endings: readonly Ending[];
	/** Whether it can be taken now. */
	when?(hand: Hand): boolean;
	/** It has been taken. */
	taken?(hand: Hand): void;
	/** It was let go where nothing takes it. */
	missed?(hand: Hand): void;
	/** It has been let go, whatever came of it. */
	letGo?(): void;
}

/** What must hold before something can be done. */
export type Gate = (hand: Hand) => boolean;

/** A figure shows one of these animations: `plays("door", "open")`. */
export const plays =
	(figure: string, ...animations: readonly string[]): Gate =>
	(hand) =>
		animations.includes(hand.getSpineAnim(figure));

/** A thing that is tapped: pressed and let go. */
export function tap(name: string, act: Ending["act"], when?: Gate): Touchable {
	return { name, when, endings: [{ fits: (hand) => hand.isClick(name), act }] };
}

/** A thing that hears every touch that begins on it, wherever the finger is lifted. */
export function press(name: string, act: Ending["act"], when?: Gate): Touchable {
	return { name, when, endings: [{ fits: () => true, act }] };
}

/** A thing that is swiped. Touched any other way it shakes: something can be done with it. */
export function swipe(name: string, direction: Direction, act: Ending["act"], when?: Gate): Touchable {
	return {
		name,
		when,
		endings: [{ fits: (hand) => hand.checkDir(direction), act }],
		missed: (hand) => hand.nudge(name),
	};
}

/** A thing that is dragged; it goes back when it is let go where nothing takes it. */
export function drag(name: string, ...endings: readonly Ending[]): Touchable {
	return { name, held: name, endings };
}

/** Something taken out of a thing or from a person: hidden until then, and hidden again when it goes back. */
export function takeOut(name: string, held: string, ...endings: readonly Ending[]): Touchable {
	return { name, held, endings };
}

/** A dragged thing dropped on another one: they touch. What is hidden takes nothing; an `area` does. */
export function onto(target: string, act: Ending["act"], when?: Gate): Ending {
	return { fits: (hand) => (when?.(hand) ?? true) && hand.isDrog(target), act };
}

/** A dragged thing let go over another one: the finger tells, however large the thing is. */
export function over(target: string, act: Ending["act"], when?: Gate): Ending {
	return { fits: (hand) => hand.hasMoved && (when?.(hand) ?? true) && hand.isUnderFinger(target), act };
}

/** What people say when they are offered something that they have no use for: a line for each name. */
export type Refusals = Readonly<Record<string, number>>;

/** Takes the first of the things that the press lies on. */
export function takeFirst(things: readonly Touchable[], hand: Hand): Touchable | null {
	return (
		things.find(({ name, held, when }) => (when?.(hand) ?? true) && hand.isTouch(name, held === name)) ?? null
	);
}
