import { Level6004 } from "../../game/subLevelCode6/galleryLevels";
import { cry, laugh, posing, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { overHead, redHood } from "../kit/overHead";
import {
	bareWall,
	beach,
	desert,
	farm,
	forest,
	heaven,
	houseFront,
	meadow,
	palace,
	river,
	villageRoad,
} from "../kit/places";
import { box, disc, faint, hang, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { bush, cloud } from "../kit/things";
import { boatOnly } from "../kit/things/boats";
import { toned } from "../kit/toned";
import { level } from "../level";
import { put } from "../scene/findScene";
import { gallery, mistaken, painted } from "../scene/gallery";
import type { Afterwards } from "../scene/lastWord";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

const wide = { width: 1200 };
/** Her sleeves reach for the moon. */
const flies = posing(
	{ tilt: -34, handL: [120, 60], handR: [120, 232], lean: -8, legL: -10, legR: 8 },
	{ watches: "up right" },
);
/** It has borrowed the grandmother's, and stands on its tail. */
const inBonnet = picture(
	"shark in a bonnet",
	230,
	230,
	() =>
		faint(0.25, oval(84, 206, 46, 8, "#1c3320")) +
		hang(icon("shark", 220), 115, 112) +
		shape("M52 62Q44 16 92 10Q140 8 142 58Q98 34 52 62z", "#fff6f2") +
		line("M48 64Q96 30 146 60", "#f2a3b5", 10) +
		line("M60 42Q94 18 130 38", "#e3d3d8", 4),
);
const track = picture(
	"race track",
	720,
	100,
	() =>
		shape("M40 0H680L720 100H0z", "#d98f5e") +
		line("M38 3H682M20 50H700M4 96H716", "#fff3e0", 5) +
		// What stands there is where they finish.
		times(14, (i) => {
			const [row, column] = [i % 7, Math.floor(i / 7)];
			return box(
				184 - row * 3 + column * 14,
				5 + row * 13,
				14,
				13,
				(row + column) % 2 ? "#33303c" : "#fffaf0",
			);
		}),
);

const goldfish = picture(
	"goldfish of the tale",
	120,
	120,
	() => markup(toned(icon("fish", 120), "#ff9c1a", 0.93)) + disc(31.7, 65.7, 5, "#2b2226"),
);

/** It reaches into the picture from a tree at its edge. */
const bough = picture(
	"bough over the river",
	190,
	60,
	() =>
		line("M0 20Q90 6 180 34", "#7d5638", 14) +
		[
			[20, 14],
			[62, 4],
			[96, 24],
			[140, 12],
		]
			.map(([x, y]) => oval(x, y + 6, 20, 9, "#3f8a5c"))
			.join(""),
);

/** The right wolf in the right tale: somebody liked the misprint better. */
const afterwards: Afterwards = {
	place: forest(),
	who: [
		animal("", "wolf", { size: 350, shadow: false }, { idle: laugh }).at(130, -270),
		thing("", bush({ width: 440, height: 190 })).at(150, -240),
		person(
			"girl",
			"girl",
			{ clothes: "frock", top: "red", build: "small", hat: overHead(redHood) },
			{ idle: talk({ face: "scared" }) },
		)
			.at(-140, -300)
			.scaled(1.35),
		// Who has played the wolf packs up.
		animal("", "shark", { size: 250 }, { idle: cry }).at(130, -490),
		thing("", icon("briefcase", 110)).at(-40, -440),
	],
	lastWord: ["girl", "改对了？还是鲨鱼好……", "girl"],
};

export default level(Level6004, () => ({
	row: {
		configId: 6004,
		levelName: "童话书印错了",
		title: "童话书印错了！\n上下翻翻，改对19处",
		time: 120,
		tipType: "D",
	},
	card: { at: [-10, 365], width: 540 },
	...gallery(bareWall({ wall: "#c9cfe6" }), afterwards, [
		{
			title: "小红帽",
			place: forest(wide),
			things: [
				painted(
					"girl",
					-150,
					{
						face: "fearful",
						clothes: "frock",
						top: "red",
						build: "small",
						hat: overHead(redHood),
					},
					0.8,
					undefined,
					posing({ handL: [24, 150], handR: [112, 34], lean: 4 }, { watches: "right", carries: true }),
				),
				mistaken("briefcase", "basket", -70, -88, 84),
				mistaken(inBonnet, "wolf", 140, -36, 230, 0, 220),
			],
		},
		{
			title: "龟兔赛跑",
			place: meadow(wide),
			things: [
				put(track, 0, -106, 720),
				put("dashing-away", 318, -70, 80),
				put("dashing-away", 62, -78, 54),
				mistaken("toilet", "chequered-flag", -256, -34, 150),
				put("turtle", -64, -36, 210, 6),
				mistaken("racing-car", "rabbit", 170, -46, 230, 5, 170),
			],
		},
		{
			title: "嫦娥奔月",
			place: heaven({ ...wide, time: "night" }),
			things: [
				put("full-moon", 220, 56, 190),
				...[
					[-40, -104, 230],
					[96, -140, 150],
					[-190, -140, 150],
				].map(([x, y, size]) => put(cloud({ width: 260, height: 90 }), x, y, size)),
				painted(
					"woman",
					-40,
					{ face: "puffing", clothes: "robe", top: "rosy", shadow: false },
					0.54,
					-96,
					flies,
				),
				mistaken("pig", "rabbit", 90, -104, 100),
				mistaken("cheese-wedge", "moon-cake", -190, -110, 90, 0, 70),
			],
		},
		{
			title: "白雪公主",
			place: houseFront(wide),
			things: [
				painted("princess", -60, { face: "stuffed", clothes: "gown", top: "yellow" }),
				mistaken("pineapple", "red-apple", 40, -70, 90, 0, 56),
				mistaken("television", "mirror", 200, -80, 130),
				put("bird", -250, -100, 70),
			],
		},
		{
			title: "灰姑娘",
			place: palace(wide),
			things: [
				painted("woman-blonde-hair", -130, { face: "alarmed", clothes: "gown", top: "sky" }),
				mistaken("roller-skate", "high-heeled-shoe", 0, -108, 90, 0, 60),
				painted("prince", 130, { face: "shocked", clothes: "suit", top: "white" }),
				mistaken("cactus", "mantelpiece-clock", 280, -80, 110),
			],
		},
		{
			title: "猴子捞月",
			place: river({ ...wide, time: "night" }),
			things: [
				// They hold each other, from the tree down to the moon in the water.
				put(bough, -258, 130, 190),
				put("monkey", -185, 92, 110, 50),
				put("monkey", -115, 40, 110, 50),
				mistaken("penguin", "monkey", -45, -14, 110, 50),
				mistaken("cookie", "full-moon", 50, -90, 100),
			],
		},
		{
			title: "三只小猪",
			place: villageRoad(wide),
			things: [
				put("pig", -260, -90, 110),
				put("pig", -130, -90, 110),
				mistaken("hippopotamus", "pig", 10, -84, 130, 0, 110),
				mistaken("birthday-cake", "house", 220, -60, 150),
			],
		},
		{
			title: "拔萝卜",
			place: farm(wide),
			things: [
				mistaken("saxophone", "carrot", -230, -80, 130),
				painted("old-man", -110, { face: "straining", clothes: "shirt", top: "orange" }),
				painted("old-woman", 0, { face: "fearful", clothes: "tunic", top: "purple" }),
				put("dog", 110, -96, 100),
				mistaken("crocodile", "cat", 230, -100, 110),
			],
		},
		{
			title: "渔夫和金鱼",
			place: beach({ ...wide, only: [] }),
			things: [
				mistaken("bathtub", boatOnly("sailboat"), 240, 90, 130),
				painted("man-farmer", -150, { face: "shocked", clothes: "shirt", top: "teal" }),
				mistaken("cow", goldfish, 50, 66, 120),
				put("crab", -290, -110, 70),
			],
		},
		{
			title: "神灯",
			place: desert(wide),
			things: [
				painted("man-genie", 60, { face: "cross", clothes: "robe", top: "purple", skin: "blue" }),
				mistaken("teapot", "diya-lamp", -80, -106, 100),
				put("two-hump-camel", -250, -60, 130),
				put("coin", 240, -120, 56),
				put("gem-stone", 300, -114, 64),
			],
		},
	]),
}));
