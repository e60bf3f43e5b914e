import type { Picture } from "../../engine";
import type { Traits } from "../../game/scripts/toolkit/traits";
import { at, drawing, type Markup, markup } from "./shapes";

const TICK = `<circle r="15" fill="#2fbf5b" stroke="#ffffff" stroke-width="4"/><path d="M-7 0l5 5 9-10" fill="none" stroke="#ffffff" stroke-width="4.5" stroke-linecap="round" stroke-linejoin="round"/>`;

/** The rim of an icon is a thick stroke round all its shapes. */
const stroked = (body: string, rim: number) =>
	`<g stroke="#ffffff" stroke-width="${rim}" stroke-linejoin="round">${body}</g>${body}`;

/** In the units of an icon, of which 32 are its width: a large one has a broader rim, but by a little only. */
const iconRim = (width: number) => Math.min(7, ((12 + width * 0.05) * 32) / width);

/** A figure is put together from pictures of different scales, in which a stroke would be as different. */
const widened = (body: string, rim: number) =>
	`<filter id="rim${rim}"><feMorphology in="SourceAlpha" operator="dilate" radius="${rim}"/><feComponentTransfer result="rim"><feFuncR type="table" tableValues="1 1"/><feFuncG type="table" tableValues="1 1"/><feFuncB type="table" tableValues="1 1"/></feComponentTransfer><feMerge><feMergeNode in="rim"/><feMergeNode in="SourceGraphic"/></feMerge></filter><g filter="url(#rim${rim})">${body}</g>`;

/** The head of a figure ends there, from above: a tick beside it hides no face, and isn't hidden by what covers the legs. */
const CHIN = 200;

const cutOutOf = (source: Picture, isIcon: boolean): Markup => {
	const { width, height } = source;
	// A figure itself stays below: a smaller one would let its hair and hands stick out.
	if (!isIcon) return widened(markup(source), 8);
	return at(width * 0.07, height * 0.07, stroked(markup(source), iconRim(width)), 0.86);
};

const tickOn = ({ width, height }: Picture, isIcon: boolean): Markup => {
	const badge = isIcon ? Math.max(20, width * 0.34) : width * 0.2;
	// A figure doesn't reach into the corner.
	const [x, y] = isIcon
		? [width - badge / 2, height - badge / 2]
		: [width * 0.72, Math.min(height * 0.85, CHIN)];
	return at(x, y, TICK, badge / 38);
};

const as =
	(name: string, is: Traits, ...parts: readonly ((source: Picture, isIcon: boolean) => Markup)[]) =>
	(source: Picture, isIcon = true): Picture =>
		drawing({ ...is, name: `${name} ${source.name}` }, source.width, source.height, () =>
			parts.map((part) => part(source, isIcon)).join(""),
		);

/** A picture cut out with a thick white rim, as a found thing shows itself. The size stays. */
export const cutOut = as("cut out", { shines: null }, cutOutOf);
/** The tick on a found thing, in a picture as large as that. */
export const tick = as("tick on", { shines: null, tells: "found" }, tickOn);
/** Both in one. */
export const sticker = as("found", { shines: null, tells: "found" }, cutOutOf, tickOn);
