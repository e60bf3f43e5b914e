import { expect, it } from "vitest";
import { cheer, posing, sleep } from "../../content/kit/figures";
import { moods, person } from "../../content/scene/people";
import { instantiate, Skeleton } from "../../engine";

/** The eyes of somebody who does that, in a mood or in none. */
function eyes(animation: string, mood = "default") {
	const motions = {
		idle: posing({}, { face: "startled" }),
		say: posing({}, { face: "startled", talks: true }),
		idle1: sleep(),
		cheers: cheer({ face: "happy" }),
	};
	const figure = instantiate(person("nan", "man", {}, motions, moods("angry"))).get(Skeleton)!;
	figure.wear(mood);
	figure.play(animation, true);
	return figure.posed().find(({ name }) => name === "gaze")?.picture;
}

it("a mood is seen of whoever stands there or speaks, but not of a sleeper, and not in a gesture of its own", () => {
	const changed = ["idle", "say", "idle1", "cheers"].filter((one) => eyes(one) !== eyes(one, "angry"));
	expect(changed).toEqual(["idle", "say"]);
});
