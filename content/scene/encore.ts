import type { Clip, Picture } from "../../engine";
import { type Role, voice } from "../kit/sounds";
import { groundShadows } from "./groundShadows";
import { bubble } from "./stage";
import { group, type Thing, thing } from "./thing";

/** Who comes out once everything has been found or joined, and has the last word. */
export interface Encore {
	/** Where that is, if not before the level's own place. */
	readonly place?: Picture;
	/** What stands there then, back to front. */
	readonly who: readonly Thing[];
	/** One of them says something: his name, the words, the voice. */
	readonly says: readonly [name: string, text: string, voice: Role];
}

/** The hidden scene that a level's script brings out at the end, over the level's place, and its voice. */
export function encore(
	id: number,
	before: Picture,
	{ place, who, says }: Encore,
): { scene: Thing; clip: Clip } {
	const [name, text, role] = says;
	const speaker = who.find((one) => one.name === name);
	if (!speaker) throw new Error(`nobody called "${name}" comes out`);
	const said = group("duihua", bubble(name, 0, 0, { says: text }, speaker));
	return {
		scene: group(
			"encore",
			place ? thing("place", place) : [],
			groundShadows(place ?? before, who),
			who,
			said,
		).hidden(),
		clip: voice(`encore_${id}`, text, role),
	};
}
