import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, right } from "../scripts/frames/give/itemTable";
import {
	type Cue,
	type Cues,
	hear,
	hide,
	inTheDark,
	loop,
	meanwhile,
	now,
	playCues,
	run,
	type Stage,
	showOnly,
	sing,
	wait,
	wear,
} from "../scripts/frames/shared/cues";
import { parted } from "../scripts/frames/shared/lines";
import { Memory } from "../scripts/frames/shared/Memory";

/** Seconds in which a letter, or an open drawer, can be seen when the whole song comes again. */
const SEEN = 0.8;

/** What was said between the lines of the song isn't said again. */
const silently =
	(cues: Cues): Cue =>
	(stage, next) => {
		const say: Stage["say"] = (...lines) => parted(lines).after?.();
		playCues(cues, { ...stage, say, answer: say }, next);
	};

/**
 * A song stands on the screen, and each line is sung when the player has done what it tells of. At the end the whole song
 * comes once more, as a small film of all that was done for it.
 */
export abstract class SongTableFrame extends ItemTableFrame {
	/** Seconds of each line. */
	abstract readonly song: readonly number[];
	/** The same for the whole song, where that has another pace. */
	protected readonly wholeSong?: readonly number[];
	/** The line that is said to whatever comes before its turn in the song. */
	protected readonly tooEarly?: number;
	/** The lines are sung in turn, whatever is done for them. */
	protected readonly inAnyOrder: boolean = false;
	/** What happens between the song and the whole song, and after that. */
	protected interlude: Cues = [];
	protected encore: Cues = [];
	protected override keeps = true;
	protected override readonly endsAsFilm = true;
	protected override intro: Cues = [];
	protected override closing: Cues = [
		now(() => this.interlude),
		wait(0.6),
		inTheDark(
			run(() => {
				this.memory?.restore();
				// It is a film now.
				if (this.layerScript) this.layerScript.node.active = false;
			}),
			// Only now: the tray was there before the song as well.
			hide("Touch"),
			this.shows(1),
		),
		now(() => this.again()),
		now(() => this.encore),
	];

	/** How everything was before the song. */
	private memory?: Memory;
	/** The whole song comes again. */
	protected isAgain = false;

	protected override untilNextMove(): Stage {
		this.memory ??= new Memory(this.players);
		const { thing, figure } = this.memory.stage;
		return { ...super.untilNextMove(), thing, figure };
	}

	/** What the line of that number tells of: nobody takes it before that line stands there, but in a song in any order. */
	protected sung(
		line: number,
		spineAnim?: ItemTableEntry["spineAnim"],
		{ after = [], ...more }: Partial<ItemTableEntry> = {},
	): ItemTableEntry {
		return right(undefined, spineAnim, {
			needs: this.inAnyOrder ? undefined : line - 1,
			notYet: this.tooEarly,
			...more,
			answerId: line,
			after: [
				now(() => {
					if (!this.state.isWhole(line)) return [];
					const sung = this.inAnyOrder && !this.isAgain ? this.count : line;
					return [this.sings(sung), ...after, ...(sung < this.song.length ? [this.shows(sung + 1)] : [])];
				}),
			],
		});
	}

	/** Puts a line of the song on the screen. It has no colour yet, though it has been sung before. */
	protected shows(line: number): Cue {
		return now(() => {
			const colour = this.thing(`lyric${line}`)?.child("sung");
			if (colour) colour.width = 0;
			return [showOnly(`lyric${line}`)];
		});
	}

	/** A line of the song is sung, and filled with colour meanwhile. */
	protected sings(line: number): Cue {
		return now(() => {
			const { [line - 1]: seconds } = (this.isAgain && this.wholeSong) || this.song;
			return [this.shows(line), hear(line), sing(`lyric${line}`, seconds)];
		});
	}

	/** Everything happens again: in the order in which the player did it, or in that of the song. */
	private again(): Cues {
		this.isAgain = true;
		// What has only been answered is no part of the song.
		const done = [...this.given].filter((row) => !this.config[row]?.inVain);
		const rows = this.inAnyOrder ? Object.keys(this.config).filter((row) => done.includes(row)) : done;
		/** Where several things make a word, the line is sung with the last of them. */
		const isPart = (row: string, i: number) =>
			rows.slice(i + 1).some((later) => {
				const { answerId } = this.config[later] ?? {};
				return !!answerId && answerId === this.config[row]?.answerId;
			});
		return rows.flatMap((row, i) => {
			const {
				spineName = "",
				spineAnim = [],
				skin,
				answerId,
				before = [],
				...entry
			} = this.config[row] ?? {};
			const motions = [spineAnim].flat().slice(-1);
			return [
				silently([
					...this.landed(row),
					...(entry.begins ?? []),
					...motions.map((motion) => loop(spineName, motion)),
					...(skin ? [wear(spineName, skin)] : []),
					// Where nothing has to come first, the song goes on beside it.
					...(this.inAnyOrder ? [meanwhile(...before)] : before),
					...(isPart(row, i) ? [] : (entry.after ?? [])),
				]),
				...(answerId ? [] : [wait(SEEN)]),
			];
		});
	}
}
