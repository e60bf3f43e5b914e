import { type Cue, loop, now, takeOff, wear } from "../shared/cues";

/**
 * The figure that has an item until the player takes it: it wears the item as a skin, or does one motion with it and another
 * without.
 */
export type Owner =
	| { readonly figure: string; readonly wears: string }
	| { readonly figure: string; readonly full: string; readonly empty: string };

/** Lets the owner of an item show whether it is there. */
export const ownerHas = (owner: Owner, there: boolean): Cue =>
	now(() => {
		const { figure } = owner;
		if ("wears" in owner) return [there ? wear(figure, owner.wears) : takeOff(figure, owner.wears)];
		return [loop(figure, there ? owner.full : owner.empty)];
	});
