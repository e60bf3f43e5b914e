import {
	Align,
	Button,
	type Handler,
	Label,
	Layout,
	Mask,
	type NodeSpec,
	type Ref,
	ref,
	ScrollView,
	type Settings,
} from "../../engine";
import { box } from "../kit/shapes";
import { type ButtonLook, buttonText, DROP, pill, roundButton, type Sign, ui } from "../kit/ui";
import { drawing } from "../kit/ui/drawing";
import { Thing, thing } from "../scene/thing";

/** What a press calls. */
export type Press = Ref<Handler>;

/** "#ff7a3d" as the number that nodes take. */
export const rgb = (color: string): number => Number.parseInt(color.slice(1), 16);

export interface TextLook extends Settings<Label> {
	width?: number;
	height?: number;
	color?: string;
}

/** A text that becomes smaller where its room is short. Without a width it takes what it needs. */
export function text(name: string, words: string, look: TextLook = {}): Thing {
	const { width = 0, height = 0, color = ui.text, ...settings } = look;
	return new Thing(name)
		.size(width, height)
		.tinted(rgb(color))
		.with(Label, { text: words, size: 36, shrink: width > 0, ...settings });
}

interface ButtonOptions {
	width?: number;
	height?: number;
	look?: ButtonLook;
	size?: number;
	/** What the node with the words is called. */
	label?: string;
	/** Stands at the left of the words. */
	sign?: NodeSpec & { width?: number };
}

/** A button with words, at least as high as a finger needs. */
export function button(name: string, words: string, press: Press, options: ButtonOptions = {}): Thing {
	const { width = 300, height = 96, look = "primary", size = 38, sign } = options;
	const taken = sign ? (sign.width ?? 0) + 10 : 0;
	const label = text(options.label ?? "label", words, {
		width: width - 48 - taken,
		height: height - 24,
		size,
		...buttonText[look],
	}).at(taken / 2, DROP / 2);
	return thing(name, pill(width, height, look))
		.with(Button, { handlers: [press] })
		.holding(label, sign ? [sign] : []);
}

/** A round button with a sign, or with a picture of its own on it. */
export function round(name: string, sign: Sign, press: Press, size = 88, look: ButtonLook = "amber"): Thing {
	return thing(name, roundButton(size, sign, look)).with(Button, { handlers: [press] });
}

/** The film camera that says: this costs a video. */
export function videoSign(name: string, size = 44): Thing {
	return thing(
		name,
		drawing(
			"videoSign",
			size,
			size * 0.8,
			() =>
				`<g transform="scale(${size / 50})">${box(0, 2, 50, 36, "#ffffff", 10)}<path d="M19 11v18l16 -9z" fill="${ui.orange}" stroke="${ui.orange}" stroke-width="4" stroke-linejoin="round"/></g>`,
		),
	);
}

/** Keeps a thing at the screen's edges. */
export function pinned<T extends Thing>(one: T, margins: Settings<Align>): T {
	return one.with(Align, margins);
}

/** Buttons side by side around its middle, also when some of them are hidden. */
export function row(name: string, ...buttons: Thing[]): Thing {
	const height = Math.max(...buttons.map((one) => one.height ?? 0));
	return new Thing(name)
		.size(0, height)
		.with(Layout, { kind: "row", grow: true, spacingX: 26 })
		.holding(buttons);
}

/** A window over something higher than itself, which the finger scrolls. */
export function scrolling(name: string, width: number, height: number, content: Thing): Thing {
	return new Thing(name)
		.size(width, height)
		.with(Mask)
		.with(ScrollView, { content: ref(content), horizontal: false })
		.holding(content);
}
