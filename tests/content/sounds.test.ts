import levelConfig from "virtual:level-rows";
import { expect, test } from "vitest";
import { air, clipFor, effect, music, song, voice } from "../../content/kit/sounds";
import { airs } from "../../content/kit/sounds/airs";
import { effectKinds } from "../../content/kit/sounds/effects";
import { readNotes } from "../../content/kit/sounds/music";
import { moods, type Tune, tunes } from "../../content/kit/sounds/tunes";
import { voiceRoles } from "../../content/kit/sounds/voices";
import { late } from "../../content/tables/catalogue";
import { musicFor } from "../../content/tables/music";
import type { Clip } from "../../engine";

const RATE = 24000;

/** Loudness of the whole, highest point, and the step from the last sample to the first. */
function measure(clip: Clip) {
	const samples = clip.samples?.(RATE) ?? new Float32Array();
	let power = 0;
	let peak = 0;
	for (const value of samples) {
		power += value * value;
		peak = Math.max(peak, Math.abs(value));
	}
	return {
		exact: samples.length === Math.round(clip.length * RATE),
		loudness: Math.sqrt(power / samples.length),
		peak,
		seam: Math.abs(samples[0] - samples[samples.length - 1]),
	};
}

test.each([
	["music", moods.map((mood) => music(mood)), 0.02, 0.08],
	["songs", [song("slow", "5.3.2.1. | 6.5.3..."), song("quick", "1.1.5.5.", "flute", 0.15)], 0.02, 0.1],
	["melodies", Object.keys(airs).map((name) => air(name, name as keyof typeof airs, "box")), 0.03, 0.12],
	["effects", effectKinds.map((kind) => effect(kind)), 0.03, 0.2],
	["voices", voiceRoles.map((role) => voice(role, "你好，今天吃什么？我要一个大汉堡！", role)), 0.03, 0.12],
])(
	"%s are as long as they say, neither lost nor too loud, and begin and end without a crack",
	(_, clips, least, most) => {
		for (const clip of clips) {
			const { exact, loudness, peak, seam } = measure(clip);
			expect(exact, clip.name).toBe(true);
			expect(loudness, clip.name).toBeGreaterThan(least);
			expect(loudness, clip.name).toBeLessThan(most);
			expect(peak, clip.name).toBeLessThanOrEqual(0.901);
			expect(seam, clip.name).toBeLessThan(0.01);
		}
	},
);

test("every bar of every tune has eight eighths", () => {
	for (const mood of moods) {
		const { parts, backing }: Tune = tunes[mood];
		for (const [instrument, , notes] of [...parts, ...backing]) {
			for (const bar of notes.split(/[|\n]/).filter((text) => text.trim())) {
				expect(readNotes(bar).length, `${mood}, ${instrument}: ${bar}`).toBe(8);
			}
		}
	}
});

test("all tunes are played, and neighbours in the level select have different ones", async () => {
	const music = new Map(levelConfig.map(({ configId, bgm }) => [configId, bgm]));
	expect(new Set(music.values())).toEqual(
		new Set(moods.map((mood) => (mood === "bgm" ? mood : `bgm_${mood}`))),
	);
	for (const list of ["最新关卡", "八十年代", "变身改造", "绝处逢生"]) {
		const levels = (await late("tables", list))?.data.map(({ levelId }) => levelId) ?? [];
		expect(levels.length, list).toBeGreaterThan(9);
		expect(
			levels.filter((id, i) => music.get(id) === music.get(levels[i + 1])),
			list,
		).toEqual([]);
	}
});

test("a level has the music that it names, and its neighbours have another", () => {
	const named = { signs: ["palace"], bgm: "bgm_calm" };
	const park = { signs: ["park"] };
	expect(musicFor([park, named, park, named])).toEqual([
		"bgm_romantic",
		"bgm_calm",
		"bgm_cheerful",
		"bgm_calm",
	]);
});

test.each([
	["", 0.8],
	["好", 0.8],
	["一二三四五六七八九十", 1.9],
	["一二三四五六七八九十。。。", 1.9],
	["一二三四五，六七八九十", 2.03],
	["一二三四五！六七八九十", 2.16],
	["“一二三四五”六七八九十", 1.9],
	["……一二三四五六七八九十", 1.9],
	["来个pizza和2杯水", 1.55],
])("the line %j takes %d seconds", (text, seconds) => {
	expect(voice("line", text, "girl").length).toBeCloseTo(seconds, 5);
});

test("a line can be given its length; the browser's voice hurries to keep it", () => {
	const text = "天上的星星亮晶晶";
	const [short, own, long] = [1.3, undefined, 6.5].map((seconds) => voice("song", text, "singer", seconds));
	expect([short.length, long.length]).toEqual([1.3, 6.5]);
	expect(short.speech?.rate).toBeGreaterThan(own.speech?.rate ?? 9);
	expect(long.speech?.rate).toBeLessThan(own.speech?.rate ?? 0);
	expect(measure(long).exact).toBe(true);
});

test.each([
	["bgm", music("bgm")],
	["bgm_tense", music("tense")],
	["yes", effect("yes")],
	["4012_yes", effect("yes")],
	["ao", effect("no")],
	["openDoor2", effect("door")],
	["jinbi", effect("coin")],
	["4012_18", effect("pop")],
])("the name %j alone gives its sound", (name, { length }) => {
	expect(clipFor(name)).toMatchObject({ name, length });
	expect(clipFor(name)).toBe(clipFor(name));
});

test.each(["", "window", "4012_doro"])("the name %j has no sound", (name) =>
	expect(clipFor(name)).toBeUndefined(),
);
