import { expect, test } from "vitest";
import { kindLines } from "../../content/scene/refusedThings";
import { SOMEBODY } from "../../game/scripts/toolkit/Triggers";

test.each([
	["a thing has the words of its kind", "golden axe", "kitchen-knife", true],
	["people in pictures are people", "man-pilot", SOMEBODY, true],
	["somebody is no gift", SOMEBODY, "wrapped-gift", false],
	["what smells is no food", "mouldy bread", "bread", false],
	["a ring to swim in is no treasure", "flat ring", "ring", false],
	["a tin is no animal", "fish tin", "tropical-fish", false],
	["what clothes hang on is no dress", "clothes hanger", "dress", false],
])("%s: %s, %s", (_, one, other, isAlike) => {
	expect(kindLines(other) ?? kindLines(one)).toBeDefined();
	if (isAlike) expect(kindLines(one)).toEqual(kindLines(other));
	else expect(kindLines(one)).not.toEqual(kindLines(other));
});
