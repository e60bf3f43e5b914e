import {
	type BundleContent,
	type Clip,
	type Component,
	type ComponentClass,
	type ComponentSpec,
	type NodeSpec,
	type Picture,
	type Settings,
	use,
} from "../engine";
import type { AnswerRow, SpeakLine } from "../game/scripts";
import { voice } from "./kit/sounds";
import { makeLevel } from "./kit/variety";
import { showOutcry } from "./scene/outcry";

/** A level's row of the level table. It must be a plain literal: the table is gathered from the files' texts. */
export interface LevelRow {
	/** Four digits; the first is the series. */
	configId: number;
	/** What the level select shows. */
	levelName: string;
	/** What stands above the level: what the player is to do. */
	title: string;
	/** Seconds on the clock; 0: none. */
	time: number;
	/**
	 * What the hint button gives: "E" a list that grows by one hint at a time, the usual one; "D" a sign in the scene at what
	 * comes next, which the level shows itself, as searched pictures do; "C" the one hint for the present step; "F" the solved
	 * picture. "A" and "B" sell the whole list as well; no level has them.
	 */
	tipType: "A" | "B" | "C" | "D" | "E" | "F";
	/** A tune, "bgm_tense"; none: one that suits the scene, as `tables/music.ts` chooses. */
	bgm?: string;
	/** "p0" the main list, "p1" the extra levels. */
	group?: string;
	/**
	 * Place in the level select, highest first: for the few that a new player meets first, each played in another way than the
	 * one before. None: behind those, its series spread among the others.
	 */
	orderId?: number;
	/**
	 * The lists that name it besides "最新关卡" and, for series 4, "主编推荐": "变身改造" if somebody or something is made over,
	 * "绝处逢生" if somebody gets out of a tight spot, "八十年代" if it plays in the old days, "音乐连线" if it is about songs,
	 * "对话选择" if the player talks. Without any, series 7 and 8 are in the last two. "none": no list at all.
	 */
	lists?: import("./tables/catalogue").ListTitle[] | "none";
	/** The tag on the level select: 0 none, 1 new, 2 much played. */
	state?: number;
	/** Plays itself again in automatic play. */
	isAi?: number;
}

/** A line that somebody says, as the level's tables have it, with the voice that says it. */
export interface SpokenLine extends SpeakLine {
	clip: Clip;
	/** The same line in the voices of others who speak in this role. */
	others?: readonly Clip[];
}

/** A look at a scene, for a level's card. */
export interface CardView {
	/** The middle of what is seen, in the scene's own places. */
	at?: readonly [x: number, y: number];
	/** How much of the scene is seen from left to right; as a rule all that a phone shows. */
	width?: number;
	/** Seconds after the level has opened; as a rule six. */
	after?: number;
	/** Things that aren't shown, by their names. */
	without?: readonly string[];
	/** Things that come out only later, by their names. */
	appears?: readonly string[];
}

/** Everything that a level consists of besides its script. */
export interface LevelContent<C extends Component> {
	row: LevelRow;
	/** What the level's card shows of the scene, where the best isn't found by itself: the largest faces. */
	card?: CardView;
	/** What stands in the scene, back to front; the origin is the middle of the screen. */
	scene: readonly NodeSpec[];
	/** Settings of the level's own component. */
	settings?: Settings<C>;
	/** Further components of the root. */
	components?: readonly ComponentSpec[];
	/** The texts of the hint list, in order; `wrong(text)` for a step that is none. */
	hints?: readonly (string | AnswerRow)[];
	speech?: readonly SpokenLine[];
	/** Tables that the script asks for by name: "propConfig" and the like. */
	tables?: Readonly<Record<string, unknown>>;
	/** Pictures that the script asks for by path. */
	pictures?: Readonly<Record<string, Picture>>;
	/** Sounds that the script asks for by name and that the kit's rules don't give. */
	clips?: readonly Clip[];
}

/** A level as the game's bundles serve it. */
export interface LevelBundle extends BundleContent {
	readonly prefabs: Readonly<Record<string, NodeSpec>>;
	readonly hints: readonly AnswerRow[];
	readonly sounds: readonly Clip[];
	readonly card?: CardView;
}

/** Builds a level. It is built anew each time it opens, so that nothing stays in memory of those that were left. */
export type LevelBuilder = () => LevelBundle;

/** Puts a level together: its script, its scene, its tables, its sounds. */
export function level<C extends Component>(
	type: ComponentClass<C>,
	describe: () => LevelContent<C>,
): LevelBuilder {
	return () =>
		bundleOf(
			type,
			makeLevel(describe, ({ row }) => row.configId),
		);
}

function bundleOf<C extends Component>(type: ComponentClass<C>, content: LevelContent<C>): LevelBundle {
	const name = `Level${content.row.configId}`;
	const speech = content.speech ?? [];
	showOutcry(content.scene, speech);
	const root: NodeSpec = {
		name,
		width: 750,
		height: 1334,
		components: [use(type, content.settings), ...(content.components ?? [])],
		children: content.scene,
	};
	return {
		scripts: { [name]: type },
		prefabs: { [name]: root },
		pictures: content.pictures,
		tables: {
			...content.tables,
			...(speech.length
				? { taiciConfig: speech.map(({ clip: _clip, others: _others, ...line }) => line) }
				: {}),
		},
		hints: (content.hints ?? []).map((hint, i) =>
			typeof hint === "string" ? { id: i + 1, content: hint, isRight: 1 } : { ...hint, id: hint.id || i + 1 },
		),
		card: content.card,
		sounds: [...speech.flatMap(({ clip, others = [] }) => [clip, ...others]), ...(content.clips ?? [])],
	};
}

/** A line in a bubble: `role` names the bubble's node, `speaker` the voice. */
export function line(
	id: number,
	role: string,
	duihua: string,
	speaker: Parameters<typeof voice>[2],
	seconds?: number,
): SpokenLine {
	const sound = `line_${role}_${id}_${textKey(duihua)}`;
	return { id, role, duihua, sound, zimu: duihua, clip: voice(sound, duihua, speaker, seconds) };
}

/** The same line for a role in which several people speak, each with a voice of his own. */
export function inTheirVoices(
	one: SpokenLine,
	voices: Readonly<Record<string, Parameters<typeof voice>[2]>>,
): SpokenLine {
	const clips = Object.entries(voices).map(
		([who, role]) => [who, voice(`${one.sound}_${who}`, one.duihua, role)] as const,
	);
	const sounds = Object.fromEntries(clips.map(([who, { name }]) => [who, name]));
	return { ...one, sounds, others: clips.map(([, clip]) => clip) };
}

/** A line in the panel's subtitle. */
export function subtitle(
	id: number,
	zimu: string,
	speaker: Parameters<typeof voice>[2] = "narrator",
): SpokenLine {
	return { ...line(id, "", zimu, speaker), duihua: "", zimu };
}

/** A line that is only heard: a sound instead of words. */
export function heard(id: number, clip: Clip): SpokenLine {
	return { id, role: "", duihua: "", zimu: "", sound: clip.name, clip };
}

/**
 * The lines of a level, numbered from 1: first who speaks with which voice, then who says what. A line by "" is a
 * subtitle.
 */
export function dialogue<R extends string>(
	voices: Readonly<Record<R, Parameters<typeof voice>[2]>>,
	...lines: readonly (readonly [role: R | "", text: string])[]
): SpokenLine[] {
	return lines.map(([role, text], i) =>
		role === "" ? subtitle(i + 1, text) : line(i + 1, role, text, voices[role]),
	);
}

/** Tells lines of different levels apart. */
function textKey(text: string): string {
	let key = 7;
	for (const letter of text) key = (key * 31 + (letter.codePointAt(0) ?? 0)) % 0x7fffffff;
	return key.toString(36);
}
