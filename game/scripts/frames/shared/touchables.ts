import type { TouchEvent } from "../../../../engine";
import type { Direction } from "../../utils/Tools";

/** What a frame tells of the present touch, and of the scene. */
export interface Hand {
	/** Takes the named thing when the press lies on it; with `drag` the thing follows the finger. */
	isTouch(name: string, drag?: boolean): boolean;
	/** The finger was lifted over the thing that it had pressed, or has only slipped off it a little. */
	isClick(name: string): boolean;
	/** The finger was swiped this way. */
	checkDir(direction: Direction): boolean;
	/** The held item lies on the named target. */
	isDrog(name: string): boolean;
	/** So does the finger itself. */
	isOver(name: string): boolean;
	/** Whether a thing is shown. */
	isShown(name: string): boolean;
	/** The finger has moved more than a tap does. */
	readonly hasMoved: boolean;
	/** Lets a thing show that it is loose, and the way that it can go. */
	showLoose(name: string, way?: Direction): void;
}

/** One thing that a release can do. */
export interface Ending {
	/** Whether it is this one. */
	fits(hand: Hand): boolean;
	act(event: TouchEvent): void;
	/** The target that gets the item. */
	readonly to?: string;
	/** It loses: the line that is said while the item is held over the target. The item must lie on it then, not just touch it. */
	readonly warns?: number;
}

/** Something that a press can take. What a level wants besides it adds itself: `{ ...tap("door", open), when }`. */
export interface Touchable {
	/** The thing or area that must be pressed. */
	name: string;
	/** It follows the finger. */
	isDragged?: boolean;
	/** What a release can do; the first that fits happens. */
	endings: readonly Ending[];
	/** Whether it can be taken now. */
	when?(hand: Hand): boolean;
	/** It has been taken. */
	taken?(): void;
	/** It was let go where nothing takes it. */
	missed?(hand: Hand): void;
}

/** What must hold before something can be done. */
export type Gate = (hand: Hand) => boolean;

/** A thing that is tapped: pressed and let go. */
export function tap(name: string, act: Ending["act"], when?: Gate): Touchable {
	return { name, when, endings: [{ fits: (hand) => hand.isClick(name), act }] };
}

/** A thing that hides something, and has no other use: it is tapped, or pulled any way. */
export const pull = (name: string, act: Ending["act"], when?: Gate): Touchable => ({
	name,
	when,
	endings: [{ fits: () => true, act }],
});

/** A thing that is swiped, or tapped. Swiped another way it shows where it can go. */
export function swipe(name: string, direction: Direction, act: Ending["act"], when?: Gate): Touchable {
	return {
		name,
		when,
		endings: [{ fits: (hand) => !hand.hasMoved || hand.checkDir(direction), act }],
		missed: (hand) => hand.showLoose(name, direction),
	};
}

/** An item: it is dragged, and goes back where no target takes it. Tapped, it shows that it is loose. */
export function drag(name: string, ...endings: readonly Ending[]): Touchable {
	return { name, isDragged: true, endings, missed: (hand) => !hand.hasMoved && hand.showLoose(name) };
}

/** An item dropped on a target: they touch. What is hidden takes nothing; an `area` does. */
export function onto(target: string, act: Ending["act"], when?: Gate): Ending {
	return { fits: (hand) => (when?.(hand) ?? true) && hand.isDrog(target), act, to: target };
}

/**
 * An item with one use only, where all else is pressed: it is brought to one of its targets, or just pressed, which gives it to
 * the first.
 */
export function use(name: string, targets: readonly string[], act: Ending["act"]): Touchable {
	const pressed: Ending = { fits: (hand) => !hand.hasMoved, act, to: targets[0] };
	return drag(name, ...targets.map((target) => onto(target, act)), pressed);
}

/** Takes the first of the things that the press lies on. */
export function takeFirst(things: readonly Touchable[], hand: Hand): Touchable | null {
	return (
		things.find(({ name, isDragged, when }) => (when?.(hand) ?? true) && hand.isTouch(name, isDragged)) ??
		null
	);
}
