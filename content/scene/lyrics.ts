import { Label, Mask, textWidth } from "../../engine";
import { subtitleStrip } from "../kit/ui";
import { Thing, thing } from "./thing";

const SIZE = 46;
const WIDTH = 690;

/**
 * The lines of a song, in one place, named "lyric1" and on; all but the first wait hidden. The cue `sing` lets the
 * colour run over one.
 */
export function lyrics(texts: readonly string[], y = 440): Thing[] {
	return texts.map((text, i) => {
		const width = Math.min(WIDTH - 40, SIZE * textWidth(text));
		const words = (color: number) =>
			new Thing("words")
				.size(width, SIZE * 1.5)
				.tinted(color)
				.with(Label, { text, size: SIZE, shrink: true });
		const sung = new Thing("sung")
			.anchor(0, 0.5)
			.at(-width / 2, 0)
			.size(0, SIZE * 1.5)
			.with(Mask)
			.holding(words(0xffd23f).at(width / 2, 0));
		const line = thing(`lyric${i + 1}`, subtitleStrip(WIDTH, 90))
			.at(0, y)
			.holding(words(0xffffff), sung);
		return i ? line.hidden() : line;
	});
}
