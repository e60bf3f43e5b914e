import { expect, it } from "vitest";
import { featuresOf } from "../../content/kit/figures/features";
import { headNames } from "../../content/kit/figures/heads";

const HOME = { level: 4066 };
const LEVELS = Array.from({ length: 60 }, (_, i) => ({ level: 4001 + i }));

it("somebody keeps his features in other clothes, with other hair, and with another head", () => {
	const woman = featuresOf("woman", {}, HOME);
	expect(featuresOf("woman", { hair: "grey", skin: "red", top: "pink" }, HOME)).toEqual(woman);
	expect(featuresOf("woman-with-veil", { firstHead: "woman" }, HOME)).toEqual(woman);
});

it("people who stand together have other features, and so has the same head elsewhere", () => {
	const family = ["man", "woman", "old-man", "old-woman", "boy", "girl"] as const;
	const alike = LEVELS.filter(
		(home) => new Set(family.map((name) => JSON.stringify(featuresOf(name, {}, home)))).size < family.length,
	);
	expect(alike).toEqual([]);
	expect(new Set(LEVELS.map((home) => JSON.stringify(featuresOf("man", {}, home)))).size).toBeGreaterThan(40);
});

it("nobody wears glasses of his own where the level is about glasses", () => {
	const wearers = (hasGlasses: boolean) =>
		LEVELS.flatMap((home) => headNames.map((name) => featuresOf(name, {}, { ...home, hasGlasses }))).filter(
			({ mark }) => mark === "glasses",
		).length;
	expect(wearers(false)).toBeGreaterThan(100);
	expect(wearers(true)).toBe(0);
});
