/** A level's row of the level table; the catalogue lists change it in place. */
export interface LevelConfig {
	/** Four digits; the first one is the series. Names the level's bundle, prefab, component and hints. */
	configId: number;
	levelName: string;
	/** The panel's title. */
	title: string;
	/** Seconds on the clock; 0: no clock. */
	time: number;
	/** The hint style, "A" to "F". */
	tipType: string;
	/** The music; empty: "bgm". */
	bgm: string;
	/** The groups that the level belongs to, separated by ",": "p0" the main ones, "p1" the extra ones. */
	group: string;
	/** The place in the table's own order, highest first. */
	orderId: number;
	/** Which tag the level select shows; a digit as text after an overlay: compare it as a number. */
	state: number | string;
	/** A thumbnail from outside; empty: the game's own. */
	imageUrl?: string;
	/** 1: the level starts again after a win in automatic play. */
	isAi: number;
	/** The place, from 1, in the last catalogue list that named the level. */
	id: number;
}

/** What a catalogue list says about one of its levels. */
export interface CatalogueEntry {
	levelId: number;
	name: string;
	imageUrl?: string;
	time?: number;
	tipType?: string;
	state?: string;
	group?: string;
}

export interface CatalogueList {
	success: boolean;
	code: number;
	msg: string;
	data?: CatalogueEntry[];
}

/** The pairs of a line-matching level: the i-th text of `front` belongs to the i-th of `after`. */
export interface FillLineConfig {
	id: number;
	/** Texts separated by ",", as in the three others. */
	front: string;
	frontSound: string;
	after: string;
	afterSound: string;
}

/** What can be fetched ahead: some prefabs, pictures or sounds of a bundle. */
export interface ResourceRow {
	type: "Prefab" | "SpriteFrame" | "AudioClip";
	/** The bundle. */
	path1: string;
	/** The folder of the pictures. */
	path2: string;
	/** Separated by ",". */
	names: string;
}

/** A spoken line of a level. */
export interface SpeakLine {
	id: number;
	/** The node of the speech bubble. */
	role: string;
	/** The bubble's text; empty: the line is a subtitle. */
	duihua: string;
	/** The clip. */
	sound: string;
	/** Other clips of it, where several people speak in this role: by whoever does so at that moment. */
	sounds?: Readonly<Record<string, string>>;
	/** The subtitle's text. */
	zimu: string;
}

/** A hint of a level. */
export interface AnswerRow {
	id: number;
	content: string;
	/** 1: a step of the solution; 0: a wrong one. */
	isRight: number;
}
