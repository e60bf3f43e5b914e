import { Label } from "../../engine";
import { type ButtonLook, buttonText } from "../kit/ui";
import { Thing } from "./thing";

/** A line of words that gets smaller where it is too long for its room; white, if no colour is given. */
export const words = (
	text: string,
	size: number,
	[width, height]: readonly [width: number, height: number],
	color: Parameters<Thing["tinted"]>[0] = 0xffffff,
	name = "",
): Thing => new Thing(name).size(width, height).tinted(color).with(Label, { text, size, shrink: true });

/** The words on a button of that look. */
export function buttonWords(
	text: string,
	size: number,
	room: readonly [width: number, height: number],
	look: ButtonLook = "primary",
	name = "text",
): Thing {
	const { color, outline } = buttonText[look];
	return new Thing(name)
		.size(...room)
		.tinted(color)
		.with(Label, { text, size, shrink: true, outline });
}
