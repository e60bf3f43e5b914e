import { Level6004 } from "../../game/subLevelCode6/galleryLevels";
import { cry, doll, laugh, pictureOf, posing, sweat, talk, watching } from "../kit/figures";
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
import { at, box, cutTo, disc, faint, hang, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { bush, cloud } from "../kit/things";
import { boatOnly } from "../kit/things/boats";
import { toned } from "../kit/toned";
import { level } from "../level";
import { put } from "../scene/findScene";
import { gallery, mistaken, painted } from "../scene/gallery";
import type { Afterwards } from "../scene/lastWord";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level6004, () => {
	const wide = { width: 1200 };
	/** It stands there in its own fur. */
	const wolf = pictureOf("wolf in the wood", doll("man", { animal: "wolf" }), 450);
	/** Her sleeves reach for the moon. */
	const flies = posing(
		{ tilt: -40, handL: [96, 30], handR: [124, 206], lean: -6, head: 8, legL: -6, legR: 8 },
		{ watches: "up right" },
	);
	/** It has borrowed all that the grandmother wears at night, and thinks that nobody notices. */
	const inBonnet = picture(
		"shark in a nightgown",
		260,
		290,
		() =>
			faint(0.25, oval(134, 280, 84, 9, "#1c3320")) +
			line("M104 262V276M156 262V276", "#f2a3b5", 26) +
			shape("M92 96Q84 140 90 168H194V96z", "#d3d6de") +
			cutTo(0, 0, 260, 172, hang(icon("shark", 236), 130, 128)) +
			// Its gown, with frills at the neck and at the hem.
			shape("M62 146Q150 184 240 140Q238 196 246 256Q134 282 30 256Q56 204 62 146z", "#e9f0ff") +
			line("M112 178Q104 220 92 258M150 180Q152 224 152 264M184 166Q196 214 206 252", "#c3cfe8", 5) +
			line("M32 254Q134 280 244 254", "#f2a3b5", 13) +
			line("M60 148Q150 186 242 142", "#f2a3b5", 15) +
			[198, 226].map((y) => disc(132, y, 6, "#f2a3b5")).join("") +
			// A fin on its heart.
			shape("M176 168Q150 176 118 206Q112 216 126 216Q168 208 196 184z", "#8b8f9c") +
			disc(198, 176, 25, "#dfe8fb") +
			line("M176 166Q180 184 196 198", "#f2a3b5", 9) +
			shape("M60 76Q50 24 104 18Q158 16 160 70Q110 44 60 76z", "#fff6f2") +
			line("M56 78Q108 40 164 74", "#f2a3b5", 12) +
			line("M70 54Q108 26 148 48", "#e3d3d8", 5),
	);
	/** Silk that the wind of her flight pulls out behind her. */
	const ribbons = picture(
		"ribbons in the wind",
		420,
		230,
		() =>
			shape(
				"M404 26C340 -6 284 16 250 60S140 110 6 70Q30 96 22 110Q100 148 180 118T318 52Q360 34 404 40z",
				"#f0b83c",
			) +
			shape("M250 60S140 110 6 70Q30 96 22 110Q130 124 214 96Q240 84 250 60z", "#ffdc80") +
			shape(
				"M398 62C340 54 300 84 280 120S180 176 40 176Q66 194 62 214Q150 222 214 190T330 104Q360 80 398 80z",
				"#e8608a",
			) +
			shape("M280 120S180 176 40 176Q66 194 62 214Q170 200 240 160Q270 142 280 120z", "#ffa6c2"),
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

	/** Whoever drives it has never had so easy a race. */
	const raced = picture(
		"racing car with its driver",
		340,
		340,
		() => at(0, 0, markup(icon("racing-car", 340))) + hang(icon("rabbit-face", 128), 222, 172),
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

	return {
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
						1.01,
						-159,
						posing(
							{ handL: [70, 196], handR: [92, 40], lean: 12, head: 8 },
							{ watches: "right", carries: true },
						),
					),
					mistaken(inBonnet, wolf, 180, 8, 308, 0, 304),
					mistaken("briefcase", "basket", -44, -112, 104),
				],
			},
			{
				title: "龟兔赛跑",
				place: meadow(wide),
				things: [
					put(track, 0, -106, 720),
					mistaken("toilet", "chequered-flag", -304, -6, 116),
					// Neck and neck, but for a neck.
					mistaken(raced, "rabbit", 176, 10, 340, 4, 230),
					animal(
						"",
						"turtle",
						{ size: 300, shadow: false },
						{ idle: watching("right", sweat({ face: "straining" })) },
					).at(-120, -158),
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
					put(ribbons, -150, -44, 360),
					painted(
						"woman",
						-30,
						{ face: "puffing", clothes: "robe", top: "rosy", shadow: false },
						0.62,
						-92,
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
					// He pulls at it, and she pulls at him.
					painted(
						"old-man",
						-106,
						{ face: "straining", clothes: "shirt", top: "orange" },
						undefined,
						undefined,
						posing(
							{ handL: [112, 88], handR: [-74, 90], lean: -12, legL: -14, legR: 14 },
							{ watches: "left" },
						),
					),
					painted(
						"old-woman",
						4,
						{ face: "fearful", clothes: "tunic", top: "purple" },
						undefined,
						undefined,
						posing(
							{ handL: [104, 70], handR: [-40, 60], lean: -9, legL: -10, legR: 12 },
							{ watches: "left" },
						),
					),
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
	};
});
