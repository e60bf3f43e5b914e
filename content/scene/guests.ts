import { type ComponentClass, Label, type Picture } from "../../engine";
import type { GuestFrame } from "../../game/scripts/frames/give/GuestFrame";
import { type ButtonLook, panel, ui } from "../kit/ui";
import { drawerTray } from "./drawer";
import { textButton } from "./textButton";
import { group, Thing, thing } from "./thing";
import { taps } from "./toolkit";

/** The two buttons that send a guest away or let him in; where there is a tray, they lie in its drawer. */
export function verdict(level: ComponentClass<GuestFrame>, out: string, into: string): Thing {
	const button = (answer: string, text: string, x: number, look: ButtonLook) =>
		taps(textButton(answer, text, 300, look), level, "sentence", answer).at(x, -470);
	return group("verdict", button("out", out, -170, "primary"), button("in", into, 170, "green"))
		.above(1)
		.hidden();
}

/** The drawer of these buttons, where no tray has one. */
export const verdictDrawer = (): Thing => drawerTray("tray", 710, 112).at(0, -470);

/** What tells about a guest while he stands there: a picture, and some lines. */
export function guestCard(who: string, look: Picture, ...lines: readonly string[]): Thing {
	const [width, height] = [470, 210];
	const text = (words: string, i: number) =>
		new Thing("line")
			.size(width - 210, 50)
			.at(84, ((lines.length - 1) / 2 - i) * 54)
			.tinted(ui.text)
			.with(Label, { text: words, size: 32, align: "left", shrink: true });
	return thing(`${who} card`, panel(width, height))
		.at(120, 390)
		.holding(thing("", look).at(-width / 2 + 100, 0), lines.map(text))
		.hidden();
}
