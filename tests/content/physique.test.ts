import { expect, it } from "vitest";
import { dress } from "../../content/kit/figures/dress";
import type { HeadName } from "../../content/kit/figures/heads";
import type { Look } from "../../content/kit/figures/look";
import { physiqueOf } from "../../content/kit/figures/physique";

/** Somebody as a scene makes him: he remembers who he was when it began. */
const somebody = (head: HeadName, look: Look, name = "one"): Look => ({
	...look,
	self: { head, look, name },
});

it("somebody keeps his body in other clothes and with another head", () => {
	for (const top of ["red", "blue", "green", "teal", "pink"] as const) {
		const look = somebody("man-beard", { top });
		const own = physiqueOf("man-beard", look);
		expect(physiqueOf("man-bald", { ...look, clothes: "suit", top: "black" })).toEqual(own);
	}
});

it("people with the same head have different bodies", () => {
	const tops = ["red", "blue", "green", "teal", "pink", "orange", "purple", "grey"] as const;
	for (const head of ["man", "woman", "boy", "old-man"] as const) {
		const bodies = tops.map((top) => JSON.stringify(physiqueOf(head, somebody(head, { top }))));
		expect(new Set(bodies).size, head).toBeGreaterThan(1);
	}
});

it("new shoes leave the clothes alone", () => {
	const look = somebody("woman", { top: "red" });
	const [before, after] = [dress("woman", look), dress("woman", { ...look, shoes: "gold" })];
	expect(after.body).toBe(before.body);
	expect(after.legL).not.toBe(before.legL);
});

it("an animal stands there in its fur unless it wears something", () => {
	const markup = (look: Look) => {
		const svg = dress("man", look).body?.svg;
		return typeof svg === "function" ? svg() : svg;
	};
	const bare = markup({ animal: "fox" });
	expect(bare).toBe(markup({ animal: "fox", clothes: "fur" }));
	expect(bare).not.toBe(markup({ animal: "fox", clothes: "shirt" }));
});
