import type { Clip } from "../../../engine";
import { type EffectKind, effect, effectKinds } from "./effects";
import { music } from "./music";
import { moods } from "./tunes";

export { air, type Song, sung } from "./airs";
export { type EffectKind, effect } from "./effects";
export { listenTo } from "./listenTo";
export { music, song } from "./music";
export type { Mood } from "./tunes";
export { type Role, voice } from "./voices";

/** Further words in names, English or pinyin, that tell what a sound is. */
const words: Partial<Record<EffectKind, string>> = {
	yes: "right ok correct dui",
	no: "ao error wrong fail cuo",
	win: "success shengli",
	lose: "shibai",
	coin: "jinbi money gold qian",
	pop: "eliminate appear",
	hit: "jisha punch da",
	slap: "bazhang",
	whoosh: "fei fly swing throw",
	whistle: "shaozi",
	magic: "star shine light bianshen",
	boom: "crash explode explosion bomb baozha",
	door: "men",
	bark: "dog gou",
	meow: "cat mao",
	bird: "niao",
	ghost: "gui",
	steps: "walk run footsteps zoulu",
	clap: "applause guzhang",
	laugh: "smile xiao",
	cry: "ku",
	scream: "jianjiao",
	eat: "chi",
	drink: "he",
	cut: "scissors jiandao",
	brush: "wipe clean ca",
	splash: "water shui",
	pour: "daoshui",
	rain: "yu",
	thunder: "lei",
	fire: "huo",
	phone: "dianhua",
	car: "che",
	clock: "zhong",
};

const kindOf = new Map<string, EffectKind>();
for (const kind of effectKinds) for (const word of words[kind]?.split(" ") ?? []) kindOf.set(word, kind);
// A sound's own name comes before what others are called as well.
for (const kind of effectKinds) kindOf.set(kind, kind);

/** For names without words, "4012_18": they suit whatever happens. */
const plain: readonly EffectKind[] = ["pop", "ding", "whoosh"];

const made = new Map<string, Clip>();

/**
 * The sound for a name that nobody has made one for: "bgm" and "bgm_tense" are music, "4012_door" is a door, like "door"; a number
 * alone is a small sound that never disturbs. There is none for words that nobody knows. The same name gives the same clip.
 */
export function clipFor(name: string): Clip | undefined {
	if (!name) return undefined;
	let clip = made.get(name);
	if (!clip) {
		clip = make(name);
		if (clip) made.set(name, clip);
	}
	return clip;
}

function make(name: string): Clip | undefined {
	const parts = name.split(/[^A-Za-z]+|(?<=[a-z])(?=[A-Z])/).map((part) => part.toLowerCase());
	if (parts.includes("bgm") || parts.includes("music")) {
		return music(
			moods.find((mood) => mood !== "bgm" && parts.includes(mood)),
			name,
		);
	}
	const kind = [name, ...parts].map((part) => kindOf.get(part)).find(Boolean);
	if (!kind && /\p{Letter}/u.test(name)) return undefined;
	const number = Number(/\d+$/.exec(name)?.[0] ?? name.length);
	return effect(kind ?? plain[number % plain.length], name);
}
