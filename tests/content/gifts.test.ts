import { expect, test } from "vitest";
import {
	cheer,
	creature,
	doll,
	eat,
	HAND,
	type Motions,
	prop,
	pull,
	skeleton,
} from "../../content/kit/figures";
import { icon } from "../../content/kit/icons";
import { actsOf } from "../../content/scene/acts";
import { person } from "../../content/scene/people";
import { Skeleton, type SkeletonData } from "../../engine";
import { bringIcons } from "../../tools/bringIcons";
import { freshScene, put } from "../engine/stage";

freshScene();
bringIcons(["woman", "cat", "door"]);

const table = {
	slots: "",
	config: {
		cake: { spineName: "her", spineAnim: "eats" },
		rope: { spineName: "her", spineAnim: "pulls" },
		hat: { spineName: "her", spineAnim: "dresses", skin: "hat" },
		pen: { spineName: "her", spineAnim: "writes" },
		bomb: { spineName: "her", spineAnim: "runs", isLose: true },
		milk: { spineName: "her", spineAnim: "looks on" },
	},
};
const gifts = {
	cake: { look: "birthday-cake", plays: eat },
	rope: { look: "knot", plays: pull() },
	hat: { look: "top-hat", plays: cheer },
	pen: { look: "pen", plays: cheer },
	bomb: { look: "bomb" },
	milk: { look: "glass-of-milk", onto: "cat" },
} as const;
const motions: Motions = actsOf(table, gifts, { voices: { her: "woman", cat: "animal" } })("her");

/** What a figure has in its hand while it does something, and when it rests again. */
function hands(data: SkeletonData, motion: string) {
	const figure = put("figure").add(Skeleton);
	figure.data = data;
	const held = () => figure.posed().find(({ name }) => name === HAND)?.picture.name ?? "nothing";
	figure.play(motion);
	const meanwhile = held();
	figure.play("idle");
	return [meanwhile, held()];
}

test("whoever gets a thing has it in the hand, and keeps what isn't eaten, worn or somebody else's", () => {
	const skins = { hat: doll("woman", { hat: icon("top-hat", 150) }) };
	const her = skeleton("her", doll("woman"), { idle: pull, ...motions }, skins);
	expect(Object.fromEntries(Object.keys(motions).map((name) => [name, hands(her, name)]))).toEqual({
		eats: ["birthday-cake", "nothing"],
		pulls: ["knot", "knot"],
		dresses: ["nothing", "nothing"],
		writes: ["pen", "pen"],
		runs: ["bomb", "nothing"],
		"looks on": ["nothing", "nothing"],
	});
	const things = [prop(icon("door", 200)), creature("cat")];
	expect(things.map((one) => hands(skeleton("it", one, { idle: pull, ...motions }), "pulls")[0])).toEqual([
		"nothing",
		"knot",
	]);
});

test("skins add up: each changes only what it names", () => {
	const spec = person(
		"her",
		"woman",
		{ top: "blue" },
		{},
		{ coat: { clothes: "robe" }, red: { top: "red" } },
	);
	const figure = put("figure").add(Skeleton);
	figure.data = spec.components[0].settings["data"] as SkeletonData;
	const body = () => figure.posed().find(({ name }) => name === "body")?.picture;
	figure.wear("coat");
	figure.wear("red");
	const self = { head: "woman", name: "her", look: { top: "blue" } } as const;
	const both = person("both", "woman", { self, clothes: "robe", top: "red" }).components[0].settings["data"];
	expect(body()).toBe((both as SkeletonData).slots.find(({ name }) => name === "body")?.picture);
});
