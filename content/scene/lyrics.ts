import { Align, type ComponentClass, Label, Mask, textWidth } from "../../engine";
import type { SongTableFrame } from "../../game/subLevelCode4/SongTableFrame";
import { subtitleStrip } from "../kit/ui";
import { group, Thing, thing } from "./thing";

const SIZE = 46;
const WIDTH = 690;

/** Words in brackets are missing until the line is sung. */
const MISSING = /\[(.+?)\]/g;

/** The lines of a song for a level's `lines`, by their numbers: this one sings them, each for as long as the level's `song` says. */
export function sungBy(type: ComponentClass<SongTableFrame>, singer: string, texts: readonly string[]) {
	const { song } = new type();
	return Object.fromEntries(
		texts.map((text, i) => [i + 1, [singer, text.replace(MISSING, "$1"), song[i]] as const]),
	);
}

/** How far the lines stand under the upper edge of the screen, and so under the title. */
const DOWN = 190;
/** How far a line stands under another one. */
const BELOW = 98;

/**
 * The lines of a song, in one place under the title, named "lyric1" and on; all but the first wait hidden. The cue `sing` lets the
 * colour run over one. What stands in brackets is missing till then: "My [heart] is yours".
 * Of a `couplet` the last line stands below the one before it.
 */
export function lyrics(texts: readonly string[], last?: "couplet"): Thing {
	return group(
		"song",
		texts.map((text, i) => {
			const whole = text.replace(MISSING, "$1");
			const width = Math.min(WIDTH - 40, SIZE * textWidth(whole));
			const words = (name: string, color: number, said = whole) =>
				new Thing(name)
					.size(width, SIZE * 1.5)
					.tinted(color)
					.with(Label, { text: said, size: SIZE, shrink: true });
			const sung = new Thing("sung")
				.anchor(0, 0.5)
				.at(-width / 2, 0)
				.size(0, SIZE * 1.5)
				.with(Mask)
				.holding(words("", 0xffd23f).at(width / 2, 0));
			const line = thing(`lyric${i + 1}`, subtitleStrip(WIDTH, 90)).holding(
				words(
					"asked",
					0xffffff,
					text.replace(MISSING, (_, word) => "＿".repeat(word.length)),
				),
				words("whole", 0xffffff).hidden(),
				sung,
			);
			if (last && i === texts.length - 1) line.at(0, -BELOW);
			return i ? line.hidden() : line;
		}),
	).with(Align, { top: DOWN });
}
