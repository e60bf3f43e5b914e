import type { Picture } from "../../engine";
import { at, markup, picture } from "./shapes";

const TICK = `<circle r="15" fill="#2fbf5b" stroke="#ffffff" stroke-width="4"/><path d="M-7 0l5 5 9-10" fill="none" stroke="#ffffff" stroke-width="4.5" stroke-linecap="round" stroke-linejoin="round"/>`;

/** The rim of an icon is a thick stroke round all its shapes. */
const stroked = (body: string, rim: number) =>
	`<g stroke="#ffffff" stroke-width="${rim}" stroke-linejoin="round">${body}</g>${body}`;

/** A figure is put together from pictures of different scales, in which a stroke would be as different. */
const widened = (body: string, rim: number) =>
	`<filter id="rim${rim}"><feMorphology in="SourceAlpha" operator="dilate" radius="${rim}"/><feComponentTransfer result="rim"><feFuncR type="table" tableValues="1 1"/><feFuncG type="table" tableValues="1 1"/><feFuncB type="table" tableValues="1 1"/></feComponentTransfer><feMerge><feMergeNode in="rim"/><feMergeNode in="SourceGraphic"/></feMerge></filter><g filter="url(#rim${rim})">${body}</g>`;

/** A picture cut out with a thick white rim and ticked off, as a found thing shows itself. The size stays. */
export function sticker(source: Picture, isIcon = true): Picture {
	const { width, height } = source;
	const badge = isIcon ? Math.max(20, width * 0.34) : width * 0.2;
	return picture(`found ${source.name}`, width, height, () => {
		const cutOut = isIcon ? stroked(markup(source), Math.max(5, width * 0.1)) : widened(markup(source), 8);
		// A figure doesn't reach into the corner.
		const [x, y] = isIcon ? [width - badge / 2, height - badge / 2] : [width * 0.72, height * 0.85];
		// The figure itself stays below: a smaller one would let its hair and hands stick out.
		return (isIcon ? at(width * 0.07, height * 0.07, cutOut, 0.86) : cutOut) + at(x, y, TICK, badge / 38);
	});
}
