import type { Picture } from "../../../engine/assets/picture";
import type { IconName } from "../icons";
import type { Knees } from "./aside";
import type { Clothes, Pattern } from "./clothes";
import type { Color, SkinColor } from "./colors";
import type { Face } from "./faces";
import type { Somebody } from "./somebody";
import type { Shadow } from "./whole";

/** What a doll wears and how it is built; everything has a default. */
export interface Look {
	readonly clothes?: Clothes;
	/** Colour of shirt, coat or robe. */
	readonly top?: Color;
	/** Colour of trousers or skirt. */
	readonly bottom?: Color;
	/** Belts, ties, collars, buttons, patterns. */
	readonly trim?: Color;
	readonly pattern?: Pattern;
	readonly shoes?: Color | "none";
	/** Her shoes have high ones. */
	readonly heels?: boolean;
	/** On both hands. */
	readonly gloves?: Color;
	/** Striped, up to the calf: they are seen over shoes, too, where nothing covers the legs. */
	readonly socks?: Color;
	/** On bare feet. */
	readonly flipFlops?: Color;
	/** Cover bare legs. */
	readonly stockings?: Color;
	readonly skin?: SkinColor;
	/** The colour of the face, where that of the body is another one. */
	readonly complexion?: SkinColor;
	/** The icon's own hair when left out. */
	readonly hair?: Color;
	readonly build?: "plain" | "tall" | "thin" | "fat" | "small" | "tiny";
	/** Who he was before he put on something else, or another head: he keeps his features. */
	readonly self?: Somebody;
	/** False for a face that a level draws upon: it looks like any other. */
	readonly features?: false;
	/** A grown-up with a young face: a bride, a student. */
	readonly young?: boolean;
	/** The head of an animal instead of his own: its eyes and mouth live like his. */
	readonly animal?: IconName;
	/** Sits on the head, some 130 to 170 units wide. */
	readonly hat?: Picture;
	/** Hangs on the chest: a necklace, a medal, a number. */
	readonly wears?: Picture;
	readonly holds?: Picture;
	/** In which hand, as we see it; the right one if it isn't said. */
	readonly holdsIn?: "left" | "right";
	/** False for a ghost: below the hem there is nothing. */
	readonly legs?: false;
	/** False for whoever swims: there is no ground below. "near" for whoever stands on a ledge, too narrow for a long one. */
	readonly shadow?: Shadow;
	/** The face that it makes when a motion asks for no other. */
	readonly face?: Face;
	/** The face that his empty hands go with, where his own one would clench them. */
	readonly handsAs?: Face;
	/** How it is when a motion asks for nothing else. */
	readonly pose?: "stands" | "sits" | "kneels" | "lies";
	/** Where the knees point when he sits or kneels; if it isn't said, to the middle of the scene. */
	readonly knees?: Knees | "ahead";
}
