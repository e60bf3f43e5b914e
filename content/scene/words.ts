import { Label } from "../../engine";
import { Thing } from "./thing";

/** A line of words that gets smaller where it is too long for its room; white, if no colour is given. */
export const words = (
	text: string,
	size: number,
	[width, height]: readonly [width: number, height: number],
	color: Parameters<Thing["tinted"]>[0] = 0xffffff,
	name = "",
): Thing => new Thing(name).size(width, height).tinted(color).with(Label, { text, size, shrink: true });
