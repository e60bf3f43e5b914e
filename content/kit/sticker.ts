import type { Picture } from "../../engine";
import { at, markup, picture } from "./shapes";

/** A picture cut out with a thick white rim and ticked off, as a found thing shows itself. The size stays. */
export function sticker(source: Picture): Picture {
	const { width, height } = source;
	const rim = Math.max(5, width * 0.1);
	const badge = Math.max(20, width * 0.34);
	const body = () => markup(source);
	return picture(`found ${source.name}`, width, height, () => {
		const tick = `<circle r="15" fill="#2fbf5b" stroke="#ffffff" stroke-width="4"/><path d="M-7 0l5 5 9-10" fill="none" stroke="#ffffff" stroke-width="4.5" stroke-linecap="round" stroke-linejoin="round"/>`;
		const shrunk = (inner: string) => at(width * 0.07, height * 0.07, inner, 0.86);
		return `${shrunk(`<g stroke="#ffffff" stroke-width="${rim}" stroke-linejoin="round">${body()}</g>`)}${shrunk(body())}${at(width - badge / 2, height - badge / 2, tick, badge / 38)}`;
	});
}
