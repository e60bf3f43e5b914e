import { AudioSource, type Picture } from "../../engine";
import { CloseUp } from "../../game/scripts/toolkit/CloseUp";
import { type Role, voice } from "../kit/sounds";
import { groundShadows } from "./groundShadows";
import { withLight } from "./sceneLight";
import { skyAbove } from "./skyAbove";
import { bubble } from "./stage";
import { group, Thing, thing } from "./thing";

/** Who has the last word when all has been found or joined: his name, as it is or begins; the words; the voice. */
export type LastWord = readonly [who: string, words: string, voice: Role];

/**
 * The last word, with its voice: the level's script brings it out. Its bubble is alone in there, since it takes whatever lies
 * beside it for other bubbles.
 */
export function lastWord(things: readonly object[], [who, says, role]: LastWord): Thing {
	const speaker = things.find(
		(one): one is Thing => one instanceof Thing && `${one.name} `.startsWith(`${who} `),
	);
	if (!speaker) throw new Error(`nobody called "${who}" can have the last word`);
	const words = bubble("words", 0, 0, { says }, speaker);
	words.active = true;
	const clip = voice(`last word of ${who}`, says, role);
	return group("last word", words).with(AudioSource, { clip }).hidden();
}

/** Who comes out in the place of what has been found or joined; one of them has the last word. */
export interface Afterwards {
	/** Where that is, if not before the level's own place. */
	readonly place?: Picture;
	/** What stands there then, back to front. */
	readonly who: readonly Thing[];
	readonly lastWord: LastWord;
}

/** The hidden scene of that, over the level's place `before`. */
export function afterwards(before: Picture, { place, who, lastWord: word }: Afterwards): Thing {
	return group(
		"afterwards",
		thing("place", place ?? before),
		groundShadows(place ?? before, who),
		withLight(who),
		lastWord(who, word),
	)
		.with(CloseUp, { above: skyAbove })
		.hidden();
}
