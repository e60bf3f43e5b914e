/*
 * Shows nine studio portraits, each with two props that were mixed up, and gives them to gallery
 * with the wall and a closing scene. Most of the code before them serves the hands: poses put a
 * hand somewhere, and a picture of a fist round a handle is laid on that spot. Wrong and right
 * prop are made in the same way, so one can take the place of the other. The gorilla dressed as a
 * granny is drawn once and turns up in the family portrait, on the camera's display and in the
 * closing scene.
 */
import { Level6002 } from "../../game/subLevelCode6/galleryLevels";
import { doll, fingersRound, pictureOf, posing, shock, talk } from "../kit/figures";
import { flat } from "../kit/flat";
import { type IconName, icon } from "../kit/icons";
import {
	bareWall,
	carRoad,
	dressingRoom,
	livingRoom,
	office,
	restaurant,
	riverside,
	stadium,
	studio,
	waitingHall,
	weddingHall,
} from "../kit/places";
import { at, box, disc, dots, line, markup, picture, shape } from "../kit/shapes";
import { swaddled } from "../kit/swaddled";
import { table, windowFrame } from "../kit/things";
import { onTripod } from "../kit/things/onTripod";
import { level } from "../level";
import { put } from "../scene/findScene";
import { gallery, mistaken, painted, tableInFront } from "../scene/gallery";
import type { Afterwards } from "../scene/lastWord";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

/**
 * In gripped, across and down are parts of the icon's size, 150, counted from its middle. For the
 * stop sign, 0 and 0.5 shift the icon by -75 and -150, so the middle of its lower edge lands on
 * 130, 130, the centre of the picture. The turn goes round that same point, and the fingers are
 * painted there last, over the handle. Since the fist is at the centre for any icon, both props of
 * a pair can share one place and size without the hand jumping.
 */
export default level(Level6002, () => {
	// The right half of the pair in the family portrait, where the gorilla is the wrong one. The
	// old woman in the closing scene wears the same tunic in purple, so whoever changes her
	// clothes has to do it in both places.
	const granny = pictureOf("granny", doll("old-woman", { clothes: "tunic", top: "purple" }));
	// Shared by the nine portraits. Where a place needs options of its own it is spread into a new
	// object, so nothing done there changes the width of the others.
	const wide = { width: 1200 };
	/** Whoever catches it marries next. */
	const throws = posing(
		{ handL: [70, 30], handR: [140, 156], lean: 9, head: 6, crouch: 30 },
		{ watches: "up right" },
	);
	/** A thing with the fingers that close round its handle, which is the picture's middle: `across` and `down` from that of the thing. */
	const gripped = (name: IconName, across: number, down: number, turn = 0) =>
		picture(
			`${name} in a fist`,
			260,
			260,
			() =>
				at(130, 130, at(-(0.5 + across) * 150, -(0.5 + down) * 150, markup(icon(name, 150))), 1, turn) +
				at(130, 130, fingersRound(), 1.3, 128),
		);
	/** He should fry an egg with this? */
	const wonders = posing(
		{ handL: [20, 150], handR: [116, 158], lean: 5, head: -6, crouch: 50 },
		{ watches: "right" },
	);
	/** They are glad where they stand: their frames have no room for a hop. */
	const delighted = posing(
		{ handL: [20, 150], handR: [116, 158], lean: 3, head: 4, crouch: 50 },
		{ face: "happy", watches: "right" },
	);
	// Hands, crouch and gaze are those of throws, and only lean, head and face change, so the fist
	// with the bouquet still meets her arm. The same holds for delighted and wonders. Whoever
	// moves a hand in one of the two poses must move it in the other.
	const beams = posing(
		{ handL: [70, 30], handR: [140, 156], lean: 6, head: -4, crouch: 30 },
		{ face: "happy", watches: "up right" },
	);
	/** Nobody passes. */
	const halts = posing({ handL: [72, 42], handR: [140, 170], lean: -4 });
	/** With his left hand, so that the catch hangs beside him. */
	const angles = posing({ handL: [120, 140], handR: [72, 42], lean: -3 }, { watches: "left" });
	// The free hand rests at 72, 42, as the left one does in halts and the right one in angles.
	// The fist with the scissors is placed by its own numbers, 13, -20, and doesn't follow this
	// pose: a new handR means new numbers there.
	const snips = posing({ handL: [72, 42], handR: [110, 122], lean: 3 }, { watches: "right" });

	/** He has played her part with all his heart: her dress, her bun, her glasses. */
	const understudy = picture("gorilla as a granny", 400, 430, () =>
		at(
			0,
			50,
			markup(icon("gorilla", 400)) +
				// The dress goes round his neck, and over his arm down to the elbow.
				shape(
					"M84 172Q118 178 142 164Q184 132 178 84L276 102Q346 118 370 172Q388 232 368 290Q332 310 296 292Q250 302 198 272L180 246L172 264Q128 276 82 260Z",
					"#9a62d8",
				) +
				shape("M276 102Q346 118 370 172Q388 232 368 290Q350 300 334 298Q356 200 276 102z", "#8450c2") +
				line("M190 110Q200 180 178 246M256 130Q286 210 268 290", "#8450c2", 7) +
				line("M84 174Q118 180 142 166Q186 134 180 88", "#ffffff", 12) +
				dots("#e9d6ff", 7, [
					[112, 206],
					[146, 226],
					[160, 190],
					[222, 140],
					[226, 202],
					[232, 256],
					[290, 168],
					[300, 226],
					[312, 268],
				]) +
				disc(116, 6, 27, "#b8b3bd") +
				shape("M50 74Q50 22 106 18Q160 20 172 88Q150 76 138 52Q96 62 50 74z", "#b8b3bd") +
				line("M70 58Q100 34 134 36M84 66Q110 48 138 48", "#9a95a0", 4) +
				[62, 102]
					.map((x) => `<circle cx="${x}" cy="92" r="18" fill="none" stroke="#4a2c18" stroke-width="5"/>`)
					.join("") +
				line("M80 90H84M120 90L160 94", "#4a2c18", 5),
		),
	);

	/** We stand behind the camera, and see whom it sees. */
	const display = picture("display of the camera", 130, 96, () =>
		[
			box(0, 0, 130, 96, "#4a3a5e", 12),
			box(13, 12, 104, 72, "#8fd6f7", 6),
			at(36, 18, markup(understudy), 0.14),
		].join(""),
	);

	/** Who stood in for somebody has lost his part. */
	const afterwards: Afterwards = {
		place: studio({ only: ["screen"] }),
		who: [
			person("", "old-woman", { clothes: "tunic", top: "purple" }, { idle: shock })
				.at(-200, -240)
				.scaled(1.1),
			animal("gorilla", understudy, { size: 430 }, { idle: talk }).at(110, -300),
			thing("", icon("pineapple", 120)).at(-40, -300),
			thing("", onTripod("camera-with-flash"))
				.at(-150, -390)
				.scaled(1.3)
				.holding(thing("", display).at(0, 37)),
		],
		lastWord: ["gorilla", "奶奶回来了，那我演谁？", "monster"],
	};

	// Nine portraits with two mistakes each make the 18 of the title. One of them, the sandal and
	// the running shoe, is written out as wrong and right, because the two need different heights,
	// -126 and -110, while mistaken gives a pair one place. Order is depth here: the police car
	// comes before the officer, the window before the aeroplane, and a fist after the one whose
	// hand it is. Where painted gets undefined twice, these only hold the places of scale and
	// height, so that a pose can follow.
	return {
		row: {
			configId: 6002,
			levelName: "照相馆发错了道具",
			title: "照相馆发错了道具！\n上下翻翻，找出18处",
			time: 120,
			tipType: "D",
		},
		card: { at: [-20, 375], width: 540 },
		...gallery(bareWall({ wall: "#e8d3c0" }), afterwards, [
			{
				title: "大厨",
				place: restaurant({ ...wide, without: ["window"] }),
				things: [
					painted(
						"man-cook",
						-40,
						{ face: "shocked", clothes: "apron", top: "white", build: "fat" },
						0.88,
						-179,
						wonders,
						delighted,
					),
					tableInFront(690, 0, "#f6ead2"),
					mistaken(gripped("ping-pong", -0.32, 0.34), gripped("cooking", 0.36, 0.3, 90), 72, -2, 270),
					put("tomato", -262, -64, 76),
					put("egg", -214, -78, 54),
					mistaken("soccer-ball", "dumpling", 214, -62, 84),
					put("hot-pepper", 276, -78, 60),
				],
			},
			{
				title: "新娘",
				place: weddingHall(wide),
				things: [
					painted(
						"woman-with-veil",
						20,
						{ face: "shocked", clothes: "gown", top: "white" },
						0.76,
						-137,
						throws,
						beams,
					),
					mistaken(gripped("broccoli", -0.14, 0.34), gripped("bouquet", 0.36, 0.22, 90), 131, 56, 242),
					put(table({ width: 180, height: 100, cloth: "#ffffff" }), -176, -104, 230),
					put("bottle-with-popping-cork", -236, -36, 84),
					mistaken("doughnut", "ring", -150, -42, 84, 0, 58),
				],
			},
			{
				title: "交警",
				place: carRoad({ ...wide, without: ["sign"] }),
				things: [
					mistaken("turtle", "police-car", -96, -52, 222),
					painted(
						"man-police-officer",
						-100,
						{ face: "sly", clothes: "uniform", top: "blue" },
						0.66,
						-113,
						halts,
					),
					mistaken(gripped("lollipop", 0.26, 0.26, 90), gripped("stop-sign", 0, 0.5, 45), 4, 29, 226),
					put("construction", 220, -90, 100),
				],
			},
			{
				title: "程序员",
				place: office(wide),
				things: [
					painted("man-beard", -150, { face: "tired", clothes: "shirt", top: "teal" }),
					tableInFront(480, 100),
					mistaken("waffle", "laptop", -40, -32, 112),
					mistaken("mouse", "computer-mouse", 80, -46, 80, 0, 56),
					put("hot-beverage", 180, -46, 80),
					put("headphone", 276, -50, 70),
				],
			},
			{
				title: "渔夫",
				place: riverside(wide),
				things: [
					painted(
						"man-farmer",
						40,
						{ face: "alarmed", clothes: "overalls", top: "orange" },
						undefined,
						undefined,
						angles,
					),
					mistaken(gripped("violin", 0.22, -0.22), gripped("fishing-pole", 0.26, 0.36), -18, -4, 188),
					put("bucket", 170, -100, 90),
					mistaken("banana", "fish", 270, -106, 96),
					put("duck", -260, -40, 70),
				],
			},
			{
				title: "球星",
				place: stadium(wide),
				things: [
					painted("man-curly-hair", 0, { face: "fearful", clothes: "sporty", top: "red" }),
					mistaken("watermelon", "soccer-ball", 100, -106, 90),
					{
						wrong: put(flat(icon("thong-sandal", 90), 70), -110, -126, 90),
						right: put("running-shoe", -110, -110, 90),
					},
					put("trophy", 270, -80, 110),
					put("megaphone", -280, -110, 80),
				],
			},
			{
				title: "机长",
				place: waitingHall({ ...wide, without: ["seats"] }),
				things: [
					// He is seen through the window, where an aeroplane should rise.
					put(windowFrame({ width: 330, height: 170, frame: "#9fb4c2", sun: false }), 180, 62, 330),
					mistaken("rooster", "airplane", 180, 66, 104),
					painted("woman-pilot", -60, { face: "startled", clothes: "uniform", top: "navy" }),
					mistaken("shopping-cart", "luggage", 40, -94, 100),
					put(flat(icon("ticket", 80)), -250, -120, 80),
				],
			},
			{
				title: "理发师",
				place: dressingRoom(wide),
				things: [
					painted(
						"woman-curly-hair",
						-60,
						{ face: "sly", clothes: "apron", top: "pink" },
						undefined,
						undefined,
						snips,
					),
					mistaken(gripped("axe", 0.2, 0.2), gripped("scissors", 0, -0.22), 13, -20, 188),
					tableInFront(290, 200),
					mistaken("fish", "hair-pick", 140, -42, 88),
					put("lotion-bottle", 260, -44, 84),
					put(flat(icon("ribbon", 74)), -260, -126, 74),
				],
			},
			{
				title: "全家福",
				place: livingRoom({ ...wide, only: ["sofa"] }),
				things: [
					painted("old-man", -270, { face: "shocked", clothes: "shirt", top: "brown" }),
					mistaken(understudy, granny, -126, -62, 170, 0, 150),
					painted("man-beard", -8, { clothes: "suit" }),
					painted("woman-red-hair", 164, { face: "shy", clothes: "frock", top: "green" }),
					mistaken("pineapple", swaddled(), 256, -98, 88),
					put("dog", 326, -110, 66),
				],
			},
		]),
	};
});
