import { box, drawing } from "../kit/shapes";
import { type Thing, thing } from "./thing";

/** What veils are made of. */
export const white = drawing("white", 8, 8, () => box(0, 0, 8, 8, "#ffffff"));

/** Covers the whole scene with a colour, as densely as its opacity says: the light is off, or a flash blinds. */
export const veil = (name: string, color: `#${string}`, opacity = 255): Thing =>
	thing(name, white).size(2400, 3200).tinted(color).faded(opacity);
