import { afterEach, expect, test } from "vitest";
import { icon } from "../../content/kit/icons";
import { bareWall } from "../../content/kit/places";
import { box, picture } from "../../content/kit/shapes";
import { itemScene } from "../../content/scene/itemScene";
import { person } from "../../content/scene/people";
import { area, thing } from "../../content/scene/thing";
import { ItemTableFrame } from "../../game/scripts/frames/give/ItemTableFrame";
import { itemTable, losing, right } from "../../game/scripts/frames/give/itemTable";
import { levelOf, type Play } from "../support/play";
import { openTrial } from "../support/trial";

let play: Play;
afterEach(() => play.close());

const look = "top-hat";

/** He eats out of a pot, and a ladder stands beside it. */
class Level9971 extends ItemTableFrame {
	protected override intro = [];
	config = itemTable("nan", { hat: right(), key: right(), soap: losing() });
}

/** Three wait in line. */
class Level9972 extends ItemTableFrame {
	protected override intro = [];
	override line = ["1", "2", "3"];
	config = itemTable("", { hat: right(), key: right(), soap: losing() });
}

const [gift, loser] = [{ look, hint: "帽子" }, { look }] as const;
const items = { hat: gift, key: gift, soap: loser };

/** Drops the thing that loses there, and tells whether it has. */
async function loses(where: string): Promise<boolean> {
	await play.untilOpen();
	await play.drag("Touch/soap", where);
	await play.wait(0.5);
	return play.level.isDecided;
}

async function gives(key: string, where: string): Promise<void> {
	await play.untilOpen();
	await play.drag(`Touch/${key}`, where);
	await play.wait(2);
}

test("other places help to what is right, and what loses is taken at its own place alone", async () => {
	play = await openTrial(Level9971, () =>
		itemScene(Level9971, {
			place: bareWall(),
			things: () => [
				person("nan", "man").at(-220, 0).scaled(0.7),
				thing("pot", icon("pot-of-food", 120)).at(60, 100),
				area("way", 260, 200, 100, 300),
			],
			onto: ["pot", "nan"],
			tray: {},
			items: { ...items, soap: { look, lands: { at: [0, 200], size: 40, on: "nan" } } },
			voices: { nan: "man" },
			lines: {},
		}),
	);
	for (const place of ["nan", "way"]) expect(await loses(place), place).toBe(false);
	expect(play.node("Touch/soap").active, "it goes back").toBe(true);
	await gives("hat", "way");
	expect(levelOf<Level9971>(play).count).toBe(1);
	expect(await loses("pot")).toBe(true);
});

test("whoever waits in line helps to what is right, and only the first one takes what loses", async () => {
	play = await openTrial(Level9972, () =>
		itemScene(Level9972, {
			place: bareWall(),
			things: () =>
				["1", "2", "3"].map((name, i) =>
					person(name, "man")
						.at(-220 + 220 * i, 0)
						.scaled(0.7),
				),
			tray: {},
			items,
			voices: { 1: "man" },
			lines: {},
		}),
	);
	for (const place of ["2", "3"]) expect(await loses(place), place).toBe(false);
	await gives("hat", "3");
	expect(levelOf<Level9972>(play).line).toEqual(["2", "3"]);
	expect(await loses("3")).toBe(false);
	expect(await loses("2")).toBe(true);
});

/** He wants nothing but the flag. */
class Level9973 extends ItemTableFrame {
	protected override intro = [];
	config = itemTable("flag", { hat: right(), key: right(), soap: losing() });
}

/** A pole at the left edge, and a cloth at its top: below that, to the right, nothing is drawn. */
const flag = picture("flag", 300, 400, () => box(0, 0, 40, 400, "#8a6a4a") + box(40, 0, 260, 120, "#d8402c"));

/** Stands before the lower half of the pole. */
const desk = picture("desk", 160, 160, () => box(0, 0, 160, 160, "#b98a5a"));

/** Stands before the desk, which one sees through it. */
const frame = picture(
	"frame",
	200,
	200,
	() => box(0, 0, 200, 16, "#4a5a8a") + box(0, 184, 200, 16, "#4a5a8a"),
);

test("what loses does so on what is seen, and neither in the empty part of its picture nor behind a desk", async () => {
	play = await openTrial(Level9973, () =>
		itemScene(Level9973, {
			place: bareWall(),
			things: () => [
				thing("flag", flag).at(0, 100),
				area("below", 60, 0, 60, 60),
				thing("desk", desk).at(-130, -50),
				thing("frame", frame).at(-130, -50),
			],
			tray: {},
			items,
			voices: {},
			lines: {},
		}),
	);
	for (const place of ["below", "desk"]) expect(await loses(place), place).toBe(false);
	expect(await loses("flag")).toBe(true);
});
