import { afterEach, expect, test, vi } from "vitest";
import { icon } from "../../content/kit/icons";
import { park } from "../../content/kit/places";
import { itemScene } from "../../content/scene/itemScene";
import { person } from "../../content/scene/people";
import { Label, type Node, Skeleton, Sprite } from "../../engine";
import { GameApp, SpeechBubble } from "../../game/scripts";
import { lastWord } from "../../game/scripts/frames/find/lastWord";
import { ItemTableFrame } from "../../game/scripts/frames/give/ItemTableFrame";
import { itemTable, right } from "../../game/scripts/frames/give/itemTable";
import type { PhysicsStageFrame } from "../../game/scripts/frames/pour/PhysicsStageFrame";
import { say } from "../../game/scripts/frames/shared/cues";
import { isShadow } from "../../game/scripts/toolkit/GroundShadows";
import { faceOf, overlap } from "../../game/scripts/toolkit/worthSeeing";
import { levelOf, Play } from "../support/play";
import { openTrial } from "../support/trial";
import { give, itemOf } from "./giving";
import { won } from "./levels/5024";

let play: Play;

afterEach(() => play.close());

/** The middle of somebody's face. */
function headAt(name: string) {
	const { x, y, width, height } = faceOf(play.node(name))!;
	return { x: x + width / 2, y: y + height / 2 };
}

test("people who have changed places speak from where they stand", async () => {
	play = await Play.open(4107);
	await play.untilOpen();
	await play.drag("xn", "bn2");
	await play.wait(1);
	const bubbles = play.node("duihua").children.filter((bubble) => bubble.active);
	expect(bubbles.map(({ name }) => name)).toEqual(["xn"]);
	expect(Math.abs(bubbles[0].toWorld().x - headAt("xn").x)).toBeLessThan(20);
});

test("whoever walks out of the picture takes the bubble along once the line has been said", async () => {
	play = await Play.open(4220);
	await give(play, "beizi", "guaizhang");
	const isLeaving = () => play.node("nv").get(Skeleton)?.animation === "4220_4";
	await play.until("she leaves", isLeaving);
	expect(play.node("duihua/nv").inPlay).toBe(true);
	await play.wait(1.8);
	expect(isLeaving()).toBe(true);
	expect(play.node("duihua/nv").inPlay).toBe(false);
});

test("words of somebody off the screen hide nobody who is in sight", async () => {
	play = await Play.open(4107);
	await play.untilOpen();
	await play.swipe("bn4", "left");
	play.reach("bn2");
	await play.wait(0.5);
	const bubble = play.node("duihua/bn4");
	expect(bubble.inPlay).toBe(true);
	const hidden = ["bn2", "xn"].map((name) => overlap(faceOf(play.node(name))!, bubble.ownWorldBox()));
	expect(Math.max(...hidden)).toBeLessThan(0.1);
});

test("the last word hides nobody's face", async () => {
	play = await Play.open(7004);
	lastWord(play.level, 0, "content1", "content2", "onlookers");
	await play.wait(2);
	const bubble = play.node("last word").getBeneath(SpeechBubble)!.node.ownWorldBox();
	const faces = play
		.node("afterwards")
		.descendants()
		.flatMap((one) => faceOf(one) ?? []);
	expect(Math.max(...faces.map((face) => overlap(face, bubble)))).toBeLessThan(0.1);
});

test("nor does a line hide that of an animal that stands there like a person", async () => {
	play = await Play.open(4122);
	const cat = play.node("ren1");
	const { x, y } = cat.toWorld(
		cat
			.get(Skeleton)!
			.posed()
			.find(({ name }) => name === "head")!,
	);
	const bubble = play.node("duihua/nv").ownWorldBox();
	expect(overlap({ x: x - 5, y: y - 5, width: 10, height: 10 }, bubble)).toBe(0);
});

test("soot on a face lifts no bubble: its tail ends at the speaker's hair", async () => {
	play = await Play.open(8011);
	await play.untilOpen();
	const [speaker, bubble] = [play.node("role2"), play.node("duihua/role2")];
	const head = speaker.toWorld({ x: 0, y: speaker.height }).y;
	const tip = bubble.child("tail")!.ownWorldBox().y;
	expect(tip - head).toBeLessThan(50);
});

test.each([
	[4074, "girl", "over the pan on her head", 20, 130],
	[4013, "nan", "close to his hair", 0, 10],
])("%i: %s speaks in a bubble %s", async (level, name, _, least, most) => {
	play = await Play.open(level);
	const bubble = play.node("duihua").children.find(({ active }) => active)!;
	const speaker = play.node(name);
	const gap = bubble.y - bubble.height / 2 - speaker.y - speaker.height * speaker.scaleY;
	expect(gap).toBeGreaterThanOrEqual(least);
	expect(gap).toBeLessThanOrEqual(most);
});

test.each([
	[4058, "keys of all rooms"],
	[8037, "poster"],
	[4224, "television + broken-heart"],
])('%i: a bubble leaves the picture "%s" free', async (level, picture) => {
	play = await Play.open(level);
	await play.untilOpen();
	const bubble = play.node("duihua").children.find(({ active }) => active)!;
	const seen = play.level.node.descendants().find((one) => {
		const sprite = one.get(Sprite);
		return one.inPlay && !isShadow(one) && sprite?.picture?.name === picture;
	})!;
	expect(overlap(seen.ownWorldBox(), bubble.ownWorldBox())).toBeLessThan(0.03);
});

test("a bubble makes room for the hat that its speaker puts on", async () => {
	play = await Play.open(4064);
	await play.until("his first line", () => play.node("duihua/nan").inPlay);
	const bubble = play.node("duihua/nan");
	const bottom = () => bubble.toWorld({ x: 0, y: -bubble.height / 2 }).y;
	const before = bottom();
	play.node("nan").get(Skeleton)!.wear("jiafa");
	await play.wait(0.3);
	expect(bottom() - before).toBeGreaterThan(20);
});

test("whoever stands at the tip of a bubble speaks in it, and it goes with him", async () => {
	play = await Play.open(4037);
	await play.untilOpen();
	const bubble = play.node("duihua/nan");
	bubble.active = true;
	await play.wait(0.1);
	const away = () => bubble.x - play.node("nan").x;
	// At an edge it would stay on the screen.
	play.node("nan").x = 0;
	await play.wait(1);
	const before = away();
	play.node("nan").x = 40;
	await play.wait(0.1);
	expect(away()).toBeCloseTo(before, 0);
});

test("the last word of somebody who has come forward stands until the result", async () => {
	play = await Play.open(9005);
	await play.untilOpen();
	levelOf<PhysicsStageFrame>(play).winCall();
	await play.until("her last word", () => play.node("duihua/nv").active);
	const seen = vi.fn();
	while (!play.results) {
		seen(play.node("duihua/nv").active);
		await play.wait(0.1);
	}
	expect(seen).not.toHaveBeenCalledWith(false);
});

test("an answer in the bubble that still stands there can be read, however far its speaker has gone", async () => {
	play = await Play.open(4013);
	await play.untilOpen();
	await play.wait(3);
	const bubble = play.node("duihua").children.find(({ active }) => active)!;
	const label = bubble.getBeneath(Label)!;
	const wish = label.text;
	label.text = "不要！";
	play.node("nan").x += 80;
	await play.wait(0.2);
	expect(bubble.active).toBe(true);
	label.text = wish;
	await play.wait(0.2);
	expect(bubble.active).toBe(false);
});

test("whoever is carried away takes his words along", async () => {
	play = await Play.open(4233);
	await play.untilOpen();
	await play.drag("Touch/dingzi", "nv1");
	const words = play.node("duihua/nv1");
	await play.until("her line", () => words.inPlay);
	await play.until("the fall", () => play.node("lan_zi").y < -900);
	expect(words.inPlay).toBe(false);
});

test("whoever has left the head of a line leaves no words to the next one", async () => {
	play = await Play.open(4052);
	await give(play, "feizao");
	await play.until("he has gone", () => !play.node("nan1").active);
	await play.untilOpen();
	expect(play.node("duihua").children.filter((bubble) => bubble.active)).toEqual([]);
});

test("a bubble comes down to an animal that falls over", async () => {
	play = await Play.open(4215);
	await play.untilOpen();
	const bubble = play.node("duihua").children.find(({ active }) => active)!;
	const octopus = bubble.get(SpeechBubble)!.who!;
	const before = bubble.y;
	octopus.get(Skeleton)!.play("4215_11");
	await play.wait(1.5);
	expect(before - bubble.y).toBeGreaterThan(20);
});

test("people who speak in one role have their own voices and places", async () => {
	play = await Play.open(4232);
	const heard = vi.spyOn(GameApp.audioManager, "speak");
	await play.untilOpen();
	const speakers: (string | undefined)[] = [];
	const places: (string | undefined)[] = [];
	for (const [thing, who] of [
		["qiqiu", "1"],
		["haiou", "2"],
	]) {
		heard.mockClear();
		await play.drag(`Touch/${thing}`, who);
		places.push(play.node("duihua/1").get(SpeechBubble)!.who?.name);
		await play.untilOpen();
		speakers.push(`${heard.mock.calls[0][0]}`.split("_").at(-1));
	}
	expect([speakers, places]).toEqual([
		["1", "2"],
		["1", "2"],
	]);
});

test("whoever opens a level with an outcry looks worried until half is done", async () => {
	play = await Play.open(4259);
	const level = play.level as unknown as { total: number; updateTipsArray(id: number): void };
	const isWorried = () => play.node("nan").get(Skeleton)!.skin.includes("uneasy");
	for (let found = 0; found < level.total - 1; found++) {
		expect(isWorried(), `${found} of ${level.total}`).toBe(2 * found < level.total);
		level.updateTipsArray(found + 1);
	}
});

class Level9937 extends ItemTableFrame {
	protected override total = 1;
	config = itemTable("girl", { sweet: right() });
	protected override intro = [say(1)];
}

test("a child's bubble leaves the hat free of whoever stands behind her", async () => {
	play = await openTrial(Level9937, () =>
		itemScene(Level9937, {
			place: park(),
			things: () => [
				person("guard", "man", { hat: icon("top-hat", 190) }).at(-110, -230),
				person("girl", "girl", { build: "small" }).at(40, -250),
			],
			tray: {},
			items: { sweet: { look: icon("candy", 90), hint: "1" } },
			voices: { girl: "girl" },
			lines: { 1: ["girl", "叔叔，你的帽子里有兔子吗？"] },
		}),
	);
	await play.until("her line", () => play.node("duihua/girl").inPlay);
	const guard = play.node("guard");
	const hat = guard
		.get(Skeleton)!
		.posed()
		.find(({ name }) => name === "hat")!;
	const at = guard.toWorld(hat);
	const seen = { x: at.x - 50, y: at.y - 40, width: 100, height: 80 };
	expect(overlap(seen, play.node("duihua/girl").ownWorldBox())).toBeLessThan(0.3);
});

class Level9936 extends ItemTableFrame {
	protected override total = 1;
	config = itemTable("girl", { sweet: right() });
	protected override intro = [say(1)];
}

test("whoever comes back from where he began to speak has his bubble right over him again", async () => {
	play = await openTrial(Level9936, () =>
		itemScene(Level9936, {
			place: park(),
			things: () => [
				person("father", "man").at(-200, -230),
				person("girl", "girl", { build: "small" }).at(-200, -250),
			],
			tray: {},
			items: { sweet: { look: icon("candy", 90), hint: "1" } },
			voices: { girl: "girl" },
			lines: { 1: ["girl", "爸，你别挡着！"] },
		}),
	);
	await play.until("her line", () => play.node("duihua/girl").inPlay);
	const [words, girl] = [play.node("duihua/girl"), play.node("girl")];
	const aside = () => Math.abs(words.toWorld().x - headAt("girl").x);
	girl.x = 150;
	await play.wait(0.7);
	expect(aside()).toBeLessThan(20);
	expect(words.toWorld().y).toBeGreaterThan(girl.toWorld().y + 300);
});

test("who is named in a line says it, though another head is nearer to the bubble's own place", async () => {
	play = await Play.open(4004);
	await play.until("the boy's line", () => play.node("duihua/er_zi").inPlay);
	expect(play.node("duihua/er_zi").get(SpeechBubble)!.who).toBe(play.node("er_zi"));
});

/** Where the tail of a bubble ends. */
const tipOf = (bubble: Node) => {
	const tail = bubble.child("tail")!;
	return tail.toWorld({ x: 0, y: -tail.height / 2 });
};

test("whoever comes into sight again when a map is moved has the tail of his bubble over his face", async () => {
	play = await Play.open(4105);
	await play.untilOpen();
	await give(play, "yangtou");
	const [bubble, speaker] = [play.node("duihua/nan"), play.node("nan")];
	play.reach(itemOf(play, "mabu"));
	await play.wait(0.5);
	expect(Math.abs(tipOf(bubble).x - faceOf(speaker)!.x - faceOf(speaker)!.width / 2)).toBeLessThan(60);
});

test("the tail reaches the hair of somebody who sits and leans", async () => {
	play = await Play.open(5024);
	await won(play);
	const bubble = () => play.level.node.descendants().find((one) => one.get(SpeechBubble) && one.inPlay);
	await play.until("the last word", () => !!bubble());
	await play.wait(1);
	const { x, y, width, height } = faceOf(bubble()!.get(SpeechBubble)!.who!)!;
	const tip = tipOf(bubble()!);
	expect(Math.abs(tip.x - x - width / 2)).toBeLessThan(0.5 * width);
	expect((tip.y - y) / height).toBeLessThan(1.7);
});

test("a thing with a face speaks from there, and nobody's bubble hides it", async () => {
	play = await Play.open(4041);
	await play.untilOpen();
	for (const thing of ["xian", "xuhang", "hengfu"]) {
		await play.tap(thing);
		await play.untilOpen();
		const faces = ["you_che", "dian_che"].map((name) => faceOf(play.node(name))!);
		const bubble = play.node("duihua/you_che");
		expect(Math.max(...faces.map((face) => overlap(face, bubble.ownWorldBox())))).toBeLessThan(0.1);
		expect(Math.abs(tipOf(bubble).x - faces[0].x - faces[0].width / 2)).toBeLessThan(100);
	}
});
