import type { Picture } from "../../engine";
import type { IconName } from "./iconNames";
import { icon } from "./icons";
import { drawing, hang } from "./shapes";

/** Two shoes side by side, as somebody wears them. */
export const pair = (shoe: IconName): Picture =>
	drawing(`pair of ${shoe}`, 170, 80, () => hang(icon(shoe, 78), 42, 40) + hang(icon(shoe, 78), 128, 40));
