import { Align } from "../../engine";
import { type ButtonLook, pill } from "../kit/ui";
import { videoSign } from "../screens/parts";
import { type Thing, thing } from "./thing";
import { buttonWords } from "./words";

/** A button with a word on it that lies in the scene. */
export const textButton = (name: string, text: string, width = 230, look: ButtonLook = "primary"): Thing =>
	thing(name, pill(width, 92, look)).holding(buttonWords(text, 42, [width - 40, 60], look).at(0, 5));

/** The button in the corner that slows things down, for a video. */
export const slower = (text: string): Thing =>
	thing("speedCut", pill(230, 76, "green"))
		.at(-246, 480)
		.with(Align, { top: 149 })
		.holding(videoSign("ad", 44).at(-78, 4), buttonWords(text, 34, [150, 44], "green", "0.5x").at(28, 4));
