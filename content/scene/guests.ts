import { type ComponentClass, Label, type Picture } from "../../engine";
import type { GuestFrame } from "../../game/scripts/frames/give/GuestFrame";
import { panel, pill } from "../kit/ui";
import { group, Thing, thing } from "./thing";
import { taps } from "./toolkit";

/** The two buttons that send a guest away or let him in. */
export function verdict(level: ComponentClass<GuestFrame>, out: string, into: string): Thing {
	const button = (answer: string, look: Picture, x: number, text: string) => {
		const words = new Thing("text").size(240, 70).at(0, 5).tinted(0xffffff);
		return taps(thing(answer, look).at(x, -470), level, "sentence", answer).holding(
			words.with(Label, { text, size: 44 }),
		);
	};
	return group(
		"verdict",
		button("out", pill(300, 104), -170, out),
		button("in", pill(300, 104, "green"), 170, into),
	).hidden();
}

/** What tells about a guest while he stands there: a picture, and some lines. */
export function guestCard(who: string, look: Picture, ...lines: readonly string[]): Thing {
	const [width, height] = [470, 210];
	const text = (words: string, i: number) =>
		new Thing("line")
			.size(width - 210, 50)
			.at(84, ((lines.length - 1) / 2 - i) * 54)
			.tinted(0x7a4a21)
			.with(Label, { text: words, size: 32, align: "left", shrink: true });
	return thing(`${who} card`, panel(width, height))
		.at(120, 390)
		.holding(thing("", look).at(-width / 2 + 100, 0), lines.map(text))
		.hidden();
}
