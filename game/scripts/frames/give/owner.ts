import { type Cue, loop, now, takeOff, wear } from "../shared/cues";

/**
 * Who has a thing until the player takes it: somebody who wears it, as a part of his clothes; or a figure that does one
 * thing with it and another one without.
 */
export type Owner =
	| { readonly figure: string; readonly wears: string }
	| { readonly figure: string; readonly full: string; readonly empty: string };

/** Lets the owner of a thing show whether he has it. */
export const ownerHas = (owner: Owner, there: boolean): Cue =>
	now(() => {
		const { figure } = owner;
		if ("wears" in owner) return [there ? wear(figure, owner.wears) : takeOff(figure, owner.wears)];
		return [loop(figure, there ? owner.full : owner.empty)];
	});
