import type { Picture } from "../../../engine/assets/picture";
import { at, box, disc, faint, line, type Markup, shape } from "../shapes";
import { drawing } from "./drawing";
import { ui } from "./palette";
import { DROP, raised } from "./raised";

export type ButtonLook = "primary" | "secondary" | "disabled" | "green" | "amber" | "reply";

const LOOKS: Readonly<Record<ButtonLook, { face: string; rim: string; gloss: boolean }>> = {
	primary: { face: ui.orange, rim: ui.white, gloss: true },
	secondary: { face: ui.cream, rim: ui.rim, gloss: false },
	disabled: { face: ui.grey, rim: "#f4eee6", gloss: false },
	green: { face: "#3ecb7c", rim: ui.white, gloss: true },
	amber: { face: ui.amber, rim: ui.white, gloss: true },
	reply: { face: ui.cream, rim: ui.amber, gloss: true },
};

interface Lettering {
	readonly color: `#${string}`;
	readonly outline: { readonly color: number; readonly width: number } | null;
}

/** Orange, amber and green are too light for white letters alone: they have a dark rim there. */
export const onBright: Lettering = { color: ui.white, outline: { color: 0x8f3a0a, width: 3 } };

/** How the text on a button is written. */
export const buttonText: Readonly<Record<ButtonLook, Lettering>> = {
	primary: onBright,
	secondary: { color: ui.heading, outline: null },
	disabled: { color: ui.greyText, outline: null },
	green: onBright,
	amber: onBright,
	reply: { color: ui.text, outline: null },
};

/** A button as long as its text needs. */
export function pill(width: number, height: number, look: ButtonLook = "primary"): Picture {
	return drawing({ name: "pillButton", control: true, shines: null }, width, height, () =>
		raised(width, height, LOOKS[look]),
	);
}

/** A tab of the level select; the chosen one is orange. */
export const tab = (width: number, height: number, chosen: boolean): Picture =>
	pill(width, height, chosen ? "primary" : "secondary");

export type Sign =
	| "pause"
	| "left"
	| "right"
	| "back"
	| "close"
	| "home"
	| "again"
	| "sound"
	| "silent"
	| "gear"
	| "play"
	| "plus"
	| "hint"
	| "share"
	| "none";

const spoke = (turn: number) =>
	`<rect x="-4.5" y="-20" width="9" height="11" rx="2" transform="rotate(${turn})"/>`;
const speaker = shape("M-17 -6h8l11 -9v30l-11 -9h-8z", "#ffffff");

/** White signs around their own middle, 40 units wide. */
const SIGNS: Readonly<Record<Sign, Markup>> = {
	none: "",
	pause: box(-11, -15, 7, 30, "#ffffff", 3) + box(4, -15, 7, 30, "#ffffff", 3),
	left: line("M6 -14L-8 0L6 14", "#ffffff", 8),
	right: line("M-6 -14L8 0L-6 14", "#ffffff", 8),
	back: line("M15 0H-13M-2 -13L-15 0L-2 13", "#ffffff", 8),
	close: line("M-12 -12L12 12M12 -12L-12 12", "#ffffff", 8),
	home: shape("M0 -19L20 0H14V16H5V4H-5V16H-14V0H-20z", "#ffffff"),
	again: line("M13 -8A15 15 0 1 0 15 4", "#ffffff", 7) + shape("M17 -19V-2H1z", "#ffffff"),
	sound: speaker + line("M8 -6q5 6 0 12M14 -12q9 12 0 24", "#ffffff", 4.5),
	silent: speaker + line("M9 -6L20 6M20 -6L9 6", "#ffffff", 4.5),
	gear: `<g fill="#ffffff">${[0, 45, 90, 135, 180, 225, 270, 315].map(spoke).join("")}</g><circle r="10.5" fill="none" stroke="#ffffff" stroke-width="7"/>`,
	play: shape("M-9 -16Q-9 -19 -6 -17L16 -2Q19 0 16 2L-6 17Q-9 19 -9 16z", "#ffffff"),
	plus: line("M0 -13V13M-13 0H13", "#ffffff", 8),
	hint: disc(0, -5, 13, "#ffe98a") + shape("M-6 6h12v5h-12z", "#ffe98a") + box(-6, 12, 12, 7, "#ffffff", 3),
	share:
		line("M-11 0L10 -12M-11 0L10 12", "#ffffff", 5) +
		disc(-11, 0, 7, "#ffffff") +
		disc(11, -12, 7, "#ffffff") +
		disc(11, 12, 7, "#ffffff"),
};

/** A round button with a white rim and one sign; with "none" there is room for an icon. */
export function roundButton(size: number, sign: Sign = "none", look: ButtonLook = "amber"): Picture {
	return drawing(
		{ name: "roundButton", control: true, shines: null },
		size,
		size + DROP,
		() => raised(size, size + DROP, LOOKS[look]) + at(size / 2, size / 2, SIGNS[sign], size / 78),
	);
}

export const closeButton = (size = 72): Picture => roundButton(size, "close", "primary");
export const pageArrow = (side: "left" | "right", size = 88): Picture => roundButton(size, side);

/** The orange button at the lower right; a bulb at its left leaves room for the word. */
export function hintButton(width = 166, height = 84): Picture {
	const y = (height - DROP) / 2;
	const bulb =
		faint(0.35, disc(0, -4, 25, "#fff3b0")) +
		disc(0, -5, 17, "#ffd84a") +
		disc(-6, -11, 5, "#fff6cf") +
		shape("M-9 8h18l-3 8h-12z", "#ffd84a") +
		box(-7, 13, 14, 10, "#e3e8ec", 4);
	return drawing(
		"hintButton",
		width,
		height,
		() => raised(width, height, LOOKS.primary) + at(y + 5, y, bulb, height / 84),
	);
}

/** A switch for a setting. */
export function toggle(on: boolean, width = 120, height = 64): Picture {
	const r = height / 2;
	return drawing(
		"toggle",
		width,
		height,
		() =>
			box(0, 0, width, height, on ? "#3ecb7c" : "#cfc3b5", r) +
			faint(0.3, disc(on ? width - r : r, r + 3, r - 6, ui.shadow)) +
			disc(on ? width - r : r, r, r - 6, "#ffffff"),
	);
}
