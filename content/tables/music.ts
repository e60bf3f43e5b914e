import type * as places from "../kit/places";
import type { Mood } from "../kit/sounds/tunes";

type Place = keyof typeof places;
/** A place, a list, a time of day, or a character of the level's name. */
type Sign =
	| Place
	| ("绝处逢生" | "变身改造" | "八十年代")
	| ("dusk" | "night")
	| ("鬼" | "尸" | "怪" | "救" | "逃" | "狮" | "年" | "婚" | "爱" | "情" | "恋");

/** What is played where: the first line counts that names a sign of the scene. */
const scenes: readonly (readonly [tunes: readonly Mood[], signs: readonly Sign[]])[] = [
	[
		["spooky", "tense"],
		["鬼", "尸", "怪", "hauntedRoom", "graveyard", "cave", "ruins", "underwater"],
	],
	[
		["action", "tense", "cheerful"],
		["绝处逢生", "救", "逃"],
	],
	[
		["festive", "cheerful"],
		["狮", "年", "婚"],
	],
	[
		["festive", "cheerful", "romantic"],
		["palace", "courtyard", "temple", "weddingHall", "heaven", "market", "oldStreet"],
	],
	[
		["romantic", "calm"],
		["爱", "情", "恋"],
	],
	[
		["calm", "sad", "romantic", "bgm"],
		["oldRoom", "八十年代"],
	],
	[
		["calm", "romantic", "bgm"],
		["night", "dusk"],
	],
	[
		["action", "cheerful", "tense"],
		["stadium", "gym", "pool", "space", "desert", "mountain", "carRoad", "facade", "rooftop"],
	],
	[
		["tense", "bgm", "cheerful"],
		["hospital", "policeStation", "office", "lift", "alley", "corridor"],
	],
	[
		["festive", "cheerful", "bgm"],
		["villageRoad", "farm", "stage", "restaurant", "diningRoom", "zoo", "playground"],
	],
	[
		["calm", "romantic", "cheerful"],
		[
			"garden",
			"forest",
			"meadow",
			"river",
			"riverside",
			"stream",
			"beach",
			"sea",
			"snowLand",
			"park",
			"cafe",
			"变身改造",
		],
	],
];
const EVERYDAY: readonly Mood[] = ["bgm", "cheerful", "calm"];

/** A level as its file tells of it. */
export interface Scene {
	/** Its places, the time of day, the characters of its name. */
	readonly signs: readonly string[];
	/** The lists of the level select that it is in, besides those of all. */
	readonly lists?: readonly string[];
	/** The music that its row names. */
	readonly bgm?: string;
}

/**
 * The music of levels that follow one another: what suits the scene and hasn't been heard for longest, so that
 * neighbours differ, in each list too.
 */
export function musicFor(levels: readonly Scene[]): string[] {
	/** All tunes, the one heard last at the end. */
	let heard: string[] = [];
	const lastIn = new Map<string, string>();
	return levels.map(({ signs, lists = [], bgm }, i) => {
		const all = [...signs, ...lists];
		const [tunes] = scenes.find(([, known]) => known.some((sign) => all.includes(sign))) ?? [EVERYDAY];
		const names = tunes.map((mood) => (mood === "bgm" ? mood : `bgm_${mood}`));
		const taken = [heard.at(-1), levels[i + 1]?.bgm, ...lists.map((list) => lastIn.get(list))];
		names.sort((a, b) => heard.indexOf(a) - heard.indexOf(b));
		const chosen = bgm ?? names.find((name) => !taken.includes(name)) ?? names[0];
		heard = [...heard.filter((name) => name !== chosen), chosen];
		for (const list of lists) lastIn.set(list, chosen);
		return chosen;
	});
}
