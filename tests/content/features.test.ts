/*
 * Checks which features and marks featuresOf gives to people, over 200 level numbers, because a
 * rule that holds in one level may fail in another. Somebody is told from others by name, head and
 * clothes, and the people handed over with the home decide whom he must differ from.
 */
import { expect, it } from "vitest";
import { featuresOf } from "../../content/kit/figures/features";
import type { HeadName } from "../../content/kit/figures/heads";
import type { Somebody } from "../../content/kit/figures/somebody";
import type { Home } from "../../content/kit/variety";

const HOME: Home = { level: 4066, people: [] };
const LEVELS = Array.from({ length: 200 }, (_, i) => ({ level: 4001 + i, people: [] }));

const FAMILY = ["man", "woman", "old-man", "old-woman", "boy", "girl"] as const;
const somebody = (head: HeadName, top: Somebody["look"]["top"], name?: string): Somebody => ({
	head,
	look: { top },
	name,
});
/**
 * Seven heads in two colours make 14 people, with each head there twice.
 */
const CROWD = [...FAMILY, "man-bald" as const].flatMap((head) =>
	(["red", "green"] as const).map((top) => somebody(head, top)),
);

/**
 * The people given here replace those of the home, so each call decides who stands together.
 */
const markOf = (self: Somebody, people: Somebody[], home = HOME) =>
	featuresOf(self.head, { ...self.look, self }, { ...home, people }).mark;

it("somebody keeps his features in other clothes, with other hair, and with another head", () => {
	const self = somebody("woman", "blue");
	const home = { ...HOME, people: [self] };
	const woman = featuresOf("woman", { self }, home);
	expect(featuresOf("woman", { self, hair: "grey", skin: "red", top: "pink" }, home)).toEqual(woman);
	expect(featuresOf("woman-with-veil", { self }, home)).toEqual(woman);
});

it("people who stand together have other features, and so has the same head elsewhere", () => {
	// Gathers the levels in which two of the six have the same features, so a failure shows which
	// ones they are.
	const alike = LEVELS.filter(
		(home) => new Set(FAMILY.map((name) => JSON.stringify(featuresOf(name, {}, home)))).size < FAMILY.length,
	);
	expect(alike).toEqual([]);
	expect(new Set(LEVELS.map((home) => JSON.stringify(featuresOf("man", {}, home)))).size).toBeGreaterThan(40);
});

it("two with the same head have other marks, unless they are twins or the same person", () => {
	// These two share a head but neither name nor clothes.
	const [one, other] = [somebody("man", "red", "cook"), somebody("man", "green", "guest")];
	// The twin has the clothes of the first under another name; the other has his name in other
	// clothes. Both must get his mark, although neither is among the people handed over.
	const [twin, changed] = [somebody("man", "red", "brother"), somebody("man", "blue", "cook")];
	for (const home of LEVELS) {
		const marks = [one, other, twin, changed].map((who) => markOf(who, [one, other], home));
		expect(marks[1]).not.toBe(marks[0]);
		expect(marks.slice(2)).toEqual([marks[0], marks[0]]);
	}
});

it("few wear glasses, never two in a level, and nobody where the level is about them or who is disguised", () => {
	// Counts the wearers in each level.
	const wearers = (aboutGlasses: boolean, crowd = CROWD) =>
		LEVELS.map(
			(home) =>
				crowd.filter((who) => markOf(who, crowd, { ...home, aboutGlasses } as typeof home) === "glasses")
					.length,
		);
	const usual = wearers(false);
	// Exactly 1: no level has two, and at least one level has somebody with glasses.
	expect(Math.max(...usual)).toBe(1);
	// More than half of the 200 levels have a wearer.
	expect(usual.filter(Boolean).length).toBeGreaterThan(100);
	expect(Math.max(...wearers(true))).toBe(0);
	// The same crowd as before, so the missing glasses come from the disguise alone.
	const disguised = CROWD.map((who) => ({ ...who, isDisguised: true }));
	expect(Math.max(...wearers(false, disguised))).toBe(0);
});
