import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, right } from "../scripts/frames/give/itemTable";
import {
	type Cue,
	type Cues,
	hear,
	hide,
	inTheDark,
	loop,
	now,
	showOnly,
	sing,
	wait,
} from "../scripts/frames/shared/cues";

/** The whole song comes again within so many seconds at most: nobody waits longer for his result. */
const AGAIN = 12;

/**
 * A song stands on the screen, and each line is sung when the player has done what it tells of. At the end the whole song
 * comes once more, with all that people did for it.
 */
export abstract class SongTableFrame extends ItemTableFrame {
	/** Seconds of each line. */
	protected abstract readonly song: readonly number[];
	protected keeps = true;
	protected intro: Cues = [];
	protected closing: Cues = [
		wait(0.6),
		inTheDark(
			hide("Touch"),
			now(() => this.rested()),
		),
		now(() => this.again()),
	];

	/** What the line of that number tells of: nobody takes it before that line stands there. */
	protected sung(
		line: number,
		spineAnim?: ItemTableEntry["spineAnim"],
		{ after = [], ...more }: Partial<ItemTableEntry> = {},
	): ItemTableEntry {
		return right(undefined, spineAnim, {
			needs: line - 1,
			...more,
			answerId: line,
			after: [
				this.sings(line),
				...after,
				now(() => (line < this.song.length ? [showOnly(`lyric${line + 1}`)] : [])),
			],
		});
	}

	private sings(line: number, pace = 1): Cue {
		return now(() => [
			showOnly(`lyric${line}`),
			hear(line),
			sing(`lyric${line}`, this.song[line - 1] * pace),
		]);
	}

	/** Everybody is as he was before the song. */
	private rested(): Cues {
		const names = new Set(Object.values(this.config).map(({ spineName = "" }) => spineName));
		return [...names].map((name) => this.rest(name));
	}

	/** What others do for a line stands in its row's `begins`. */
	private again(): Cues {
		const pace = Math.min(1, AGAIN / this.song.reduce((sum, seconds) => sum + seconds));
		const rows = Object.values(this.config);
		return this.song.flatMap((_, i) => [
			...rows.flatMap(({ answerId, spineName = "", spineAnim = [], begins = [] }) =>
				answerId === i + 1
					? [
							...begins,
							...[spineAnim]
								.flat()
								.slice(-1)
								.map((motion) => loop(spineName, motion)),
						]
					: [],
			),
			this.sings(i + 1, pace),
		]);
	}
}
