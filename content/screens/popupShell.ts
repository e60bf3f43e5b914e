import {
	Align,
	Blocker,
	type ComponentClass,
	call,
	type MethodName,
	type NodeSpec,
	type Settings,
	Sprite,
} from "../../engine";
import type { Popup } from "../../game/scripts/screens/Popup";
import { box } from "../kit/shapes";
import { closeButton, onBright, panel } from "../kit/ui";
import { drawing } from "../kit/ui/drawing";
import { Thing, thing } from "../scene/thing";
import { round, text } from "./parts";

const SHADE = drawing("shade", 8, 8, () => box(0, 0, 8, 8, "#2b1608"));
/** Far beyond every screen, where the blur of a stretched picture's edge isn't seen. */
const WIDE = [2000, 4000] as const;

/** A dark veil over the whole screen that lets no touch through. */
export function veil(opacity = 165): Thing {
	return new Thing("veil")
		.faded(opacity)
		.with(Align, { fill: true })
		.with(Blocker)
		.holding(new Thing("dark").size(...WIDE).with(Sprite, { picture: SHADE, fixedSize: true }));
}

export interface PlateOptions {
	/** The words on the ribbon; none: a panel without one. */
	title?: string;
	width?: number;
	height?: number;
	/** Without a close button there must be another way out. */
	closes?: boolean;
}

export interface PopupOptions<C extends Popup> extends PlateOptions {
	settings?: Settings<C>;
	/** Things of the root beside the panel. */
	beside?: readonly NodeSpec[];
}

/** Where the close button of a wide panel stands, so that it stays on the screen. */
const OUTERMOST = 326;
/** The height of the title's ribbon above the panel's plate. */
const RIBBON = 44;

/**
 * A popup: a veil that keeps all touches, and in the middle the panel "pop_bd" with title, close button and content.
 * The content's places count from the middle of the panel. Its script closes it with `clickCloseBtn`.
 */
export function popup<C extends Popup>(
	name: string,
	type: ComponentClass<C>,
	options: PopupOptions<C>,
	...content: (NodeSpec | readonly NodeSpec[])[]
): Thing {
	const { settings, beside = [] } = options;
	return new Thing(name)
		.fillsScreen()
		.with(type, settings)
		.holding(veil(), plate("pop_bd", type, options, ...content), ...beside);
}

/** The panel of a popup with its title and its close button. */
export function plate<C extends Popup>(
	name: string,
	type: ComponentClass<C>,
	{ title, width = 620, height = 720, closes = true }: PlateOptions,
	...content: (NodeSpec | readonly NodeSpec[])[]
): Thing {
	const made = thing(name, panel(width, height, { ribbon: !!title }));
	if (title)
		made.holding(
			text("title", title, { width: width * 0.6, height: 70, size: 46, ...onBright }).at(0, height / 2 - 46),
		);
	made.holding(...content);
	if (closes) {
		const close = call("", type, "clickCloseBtn" as MethodName<C>);
		made.holding(
			round("closeBtn", "close", close, closeButton(84).width, "primary").at(
				Math.min(width / 2 - 14, OUTERMOST),
				height / 2 - (title ? RIBBON : 0) - 10,
			),
		);
	}
	return made;
}
