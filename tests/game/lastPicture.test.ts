import { afterEach, expect, test } from "vitest";
import { icon } from "../../content/kit/icons";
import { bedroom } from "../../content/kit/places";
import { itemScene } from "../../content/scene/itemScene";
import { lyrics } from "../../content/scene/lyrics";
import { animal, person } from "../../content/scene/people";
import { twoLooks } from "../../content/scene/stage";
import type { Thing } from "../../content/scene/thing";
import { engine, holds, type Node, type Rect } from "../../engine";
import { ItemTableFrame } from "../../game/scripts/frames/give/ItemTableFrame";
import { itemTable, right } from "../../game/scripts/frames/give/itemTable";
import { type Cues, moveTo, say, turn, wait } from "../../game/scripts/frames/shared/cues";
import { freeScreen, PANEL } from "../../game/scripts/toolkit/freeScreen";
import { MORE } from "../../game/scripts/toolkit/SceneLight";
import { faceOf } from "../../game/scripts/toolkit/worthSeeing";
import type { Play } from "../support/play";
import { openTrial } from "../support/trial";

let play: Play;
afterEach(async () => {
	engine.fit(750, 1334);
	await play.close();
});

class Level9933 extends ItemTableFrame {
	protected override total = 1;
	config = itemTable("nan", { hat: right() });
	protected override intro = [];
	static scene: Cues = [];
	protected override closing = Level9933.scene;
	static isFilm = false;
	protected override readonly endsAsFilm = Level9933.isFilm;
}

/** Wins a level with something beside two people, and waits for its last picture. */
async function lastPicture(aside: Thing, scene: Cues = []): Promise<(name: string) => Node> {
	Level9933.scene = [...scene, wait(6)];
	play = await openTrial(Level9933, () =>
		itemScene(Level9933, {
			place: bedroom({ only: [] }),
			things: () => [aside, person("nan", "man").at(-110, -250), person("nv", "woman").at(110, -250)],
			tray: {},
			items: { hat: { look: icon("top-hat", 90), hint: "1" } },
			voices: { [aside.name]: "animal" },
			lines: { 7: [aside.name, "汪！"] },
		}),
	);
	await play.untilOpen();
	await play.drag("hat", "nan");
	await play.wait(5);
	return (name) => play.node(name);
}

const isInSight = ({ x, y, width, height }: Rect) =>
	[
		{ x, y },
		{ x: x + width, y: y + height },
	].every((corner) => holds(freeScreen(0), corner));

const dog = () => animal("dog", "dog", { size: 100 }).at(310, -250);
const drawer = () =>
	twoLooks(
		"drawer",
		icon("closed-mailbox-with-lowered-flag", 110),
		icon("open-mailbox-with-raised-flag", 110),
	).at(290, -100);
const guest = () => person("guest", "old-man").at(300, -250);

test.each<[string, string, Thing, Cues, boolean]>([
	["a dog at the edge keeps nobody away", "dog", dog(), [], false],
	["a dog that has the last word is seen", "dog", dog(), [say(7)], true],
	["what stood there all the time may be cut off", "drawer before", drawer(), [], false],
	["what has changed in the end is seen", "drawer after", drawer(), [turn("drawer")], true],
	["whoever has left keeps nobody away", "guest", guest(), [moveTo("guest", 0.5, { x: 900 })], false],
])("in a last picture %s", async (_, name, what, scene, isSeen) => {
	const node = await lastPicture(what, scene);
	expect(isInSight(node(name).ownWorldBox())).toBe(isSeen);
	expect(node("map").scaleX).toBeGreaterThan(isSeen ? 1 : 1.3);
	const faces = ["nan", "nv"].map((one) => faceOf(node(one)));
	expect(faces.map((face) => face && isInSight(face))).toEqual([true, true]);
});

test("hands may reach out of a last picture, but not with what they hold", async () => {
	const at = (holds?: ReturnType<typeof icon>) => person("guest", "man", { holds }).at(200, -250);
	const empty = (await lastPicture(at()))("map").scaleX;
	await play.close();
	expect((await lastPicture(at(icon("broom", 200))))("map").scaleX).toBeLessThan(empty - 0.05);
});

test("the lines of a song stay under the title while the scene comes near below them", async () => {
	engine.fit(390, 844);
	const node = await lastPicture(lyrics(["啦啦啦"]));
	const { y, width, height } = node("lyric1").ownWorldBox();
	expect(node("map").scaleX).toBeGreaterThan(1.3);
	expect(width).toBeCloseTo(690);
	expect(y + height).toBeCloseTo(freeScreen(0).y + freeScreen(0).height - 25);
	for (const name of ["nan", "nv"]) expect(faceOf(node(name))!.y).toBeLessThan(y - 100);
});

test.each([false, true])(
	"no gap is seen above a last picture that goes down; the title is gone: %s",
	async (isFilm) => {
		engine.fit(360, 800);
		Level9933.isFilm = isFilm;
		const aside = [moveTo("nan", 0.1, { x: -260, y: -80 }), moveTo("nv", 0.1, { x: 260, y: -80 })];
		const map = (await lastPicture(dog(), aside))("map");
		const place = map
			.descendants()
			.find(({ name }) => name === MORE)!
			.ownWorldBox();
		Level9933.isFilm = false;
		const { y, height } = engine.view;
		expect(place.y + place.height).toBeGreaterThanOrEqual(y + height - (isFilm ? 0 : PANEL.top));
	},
);
