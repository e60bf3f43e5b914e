import { dark, light } from "../shapes";
import type { Cloth, Clothes } from "./clothes";
import { colorOf, skinOf } from "./colors";
import { furOf } from "./fur";
import type { HeadName } from "./heads";
import type { Look } from "./look";
import { physiqueOf, styleOf, wornBelow, wovenFor } from "./physique";

export const SKIN = "fair";
/** A long shirt would look like a dress on a man: he wears a jacket of that kind. */
export const fitFor = (name: HeadName, clothes: Clothes): Clothes =>
	clothes === "tunic" && /^(old-man|man|boy)(-|$)/.test(name) ? "jacket" : clothes;

/** Nobody wears shoes with them, unless a level says so. */
const BAREFOOT: ReadonlySet<Look["clothes"]> = new Set(["swimsuit", "trunks", "towel", "fur"]);

/** Everybody has his own trousers and shoes to them. */
const EVERYDAY: ReadonlySet<Look["clothes"]> = new Set([
	"shirt",
	"tshirt",
	"sporty",
	"tunic",
	"jacket",
	"frock",
	"overalls",
	"apron",
]);

/** They have one colour from the neck down. */
const ONE_PIECE: ReadonlySet<Look["clothes"]> = new Set(["frock", "gown", "spacesuit"]);

/** Nothing of the skin is seen in a suit for space. */
const GLOVES = "#8d9bb0";

/** What everybody has in his own style. */
const STYLED: ReadonlySet<Look["clothes"]> = new Set(["shirt", "tshirt", "tunic", "frock"]);

/** What the clothes of a look are painted with. */
export function clothOf(name: HeadName, look: Look): Cloth {
	const fur = look.animal && furOf(look.animal);
	const { clothes = fur ? "fur" : "shirt", skin = SKIN, top = "blue" } = look;
	const woven = look.pattern || fur || !STYLED.has(clothes) ? undefined : wovenFor(look);
	const pattern = look.pattern ?? woven;
	const [trousers, footwear] = EVERYDAY.has(clothes) ? wornBelow(name, look) : (["navy", "black"] as const);
	const { shoes = BAREFOOT.has(clothes) ? "none" : footwear } = look;
	const isSealed = clothes === "spacesuit";
	const flesh = isSealed ? GLOVES : fur && !look.skin ? dark(fur.limbs, 0.08) : skinOf(skin)[0];
	const isBare = fur && clothes === "fur";
	return {
		top: colorOf(look.top ?? (isBare ? fur.body : top)),
		bottom: colorOf(look.bottom ?? (ONE_PIECE.has(clothes) ? top : trousers)),
		trim: colorOf(look.trim ?? (isBare ? fur.belly : "white")),
		shoes: shoes === "none" ? flesh : colorOf(shoes),
		heels: look.heels,
		skin: flesh,
		socks: look.socks && colorOf(look.socks),
		flipFlops: look.flipFlops && colorOf(look.flipFlops),
		stockings: look.stockings && colorOf(look.stockings),
		gloves: look.gloves && colorOf(look.gloves),
		form: physiqueOf(name, look),
		pattern,
		ink: woven && light(colorOf(look.top ?? top), 0.3),
		style: (!look.pattern && STYLED.has(clothes) && styleOf(look)) || undefined,
		paws: fur ? true : undefined,
		tail: isBare ? fur.tail : undefined,
	};
}
