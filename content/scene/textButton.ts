import { Label } from "../../engine";
import { type ButtonLook, pill } from "../kit/ui";
import { Thing, thing } from "./thing";

/** A button with a word on it that lies in the scene. */
export function textButton(name: string, text: string, width = 230, look: ButtonLook = "primary"): Thing {
	const word = new Thing("text")
		.size(width - 40, 60)
		.at(0, 5)
		.tinted(0xffffff);
	return thing(name, pill(width, 92, look)).holding(word.with(Label, { text, size: 42, shrink: true }));
}
