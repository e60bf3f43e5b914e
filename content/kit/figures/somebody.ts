import type { Home } from "../variety";
import type { HeadName } from "./heads";
import type { Look } from "./look";

/** One of a level's people, as he was when the level began: he stays who he is, whatever he puts on. */
export interface Somebody {
	readonly head: HeadName;
	readonly look: Look;
	/** Somebody in a photograph has none. */
	readonly name?: string;
	/** He comes to look like somebody else: what only he had on his face would give him away. */
	readonly isDisguised?: boolean;
}

/** The same head under the same name, or in the same clothes, is the same person, or his twin. */
const isSame = (one: Somebody, other: Somebody) =>
	one.head === other.head &&
	((one.name !== undefined && one.name === other.name) ||
		(one.look.hair === other.look.hair &&
			one.look.clothes === other.look.clothes &&
			one.look.top === other.look.top));

/** Which of a level's people somebody is; he joins them if he is new. */
export function meet({ isMade, people }: Home, somebody: Somebody): Somebody {
	const known = people.find((one) => isSame(one, somebody));
	if (!known && !isMade) people.push(somebody);
	return known ?? somebody;
}

/** Whose head this is: without a body, the hair decides it. */
export const ownerOf = (people: readonly Somebody[], head: HeadName, { self, hair }: Look) =>
	people.find((one) => (self ? isSame(one, self) : one.head === head && one.look.hair === hair));
