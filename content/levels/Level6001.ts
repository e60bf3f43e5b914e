/*
 * Hangs ten pictures on a wall, each with two things in it that don't belong there, and hands them
 * to gallery together with the wall and a closing scene. A mistake is a pair, the wrong thing
 * first and then the right one, for the same spot. The helpers at the top make what the icons
 * alone don't give: clothes on a penguin, shadows, the glow of a fire and animals that stare at
 * the intruder. The closing scene shows the painter between two crooked frames and lets him speak
 * the last word.
 */
import type { Picture } from "../../engine";
import { Level6001 } from "../../game/subLevelCode6/galleryLevels";
import { combined } from "../kit/combined";
import { doll, type Motion, pictureOf, posing, shiver, talk, watching } from "../kit/figures";
import { framed } from "../kit/framed";
import { type IconName, icon } from "../kit/icons";
import {
	bareWall,
	bathroom,
	classroom,
	desert,
	farm,
	hospital,
	kitchen,
	palace,
	room,
	snowLand,
	space,
	underwater,
} from "../kit/places";
import { faint, line, oval, picture, shape } from "../kit/shapes";
import { softLight } from "../kit/shining";
import { turned } from "../kit/turned";
import { level } from "../level";
import { put } from "../scene/findScene";
import { gallery, mistaken, painted, tableInFront } from "../scene/gallery";
import type { Afterwards } from "../scene/lastWord";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

/**
 * Both halves of the penguin pair go through dressed, so the bird is the same and only bikini and
 * scarf differ. In stares, y is the middle of the animal, as with put, and 0.45 of the size is
 * taken off to reach its feet: the camel, 320 large at 0, stands at -144, close to its shade at
 * -142. The animal's own shadow is off, so a shade has to be put before it where one is wanted.
 * The parameter watches counts only for the default motion; whoever passes another, as for the
 * octopus, must give the direction there too.
 */
export default level(Level6001, () => {
	/** A scarf that is worn, and doesn't lie there in a ring. */
	const roundNeck = picture(
		"scarf round a neck",
		156,
		156,
		() =>
			shape("M98 58L128 50L124 140L94 144z", "#d8393f") +
			line("M97 96L125 92M96 118L124 114", "#ffb9a8", 6) +
			shape("M2 10Q78 44 154 10L151 42Q78 80 5 42z", "#ec4a4c") +
			line("M30 22L32 54M64 30L65 62M98 30L97 62M130 20L127 52", "#ffb9a8", 6),
	);
	/** Whoever presses it means what it wears. */
	const dressed = (what: Picture) => combined(icon("penguin", 290), [what, 0, -32]);
	/** Below whoever stands on the ground. */
	const shade = picture("shade on the ground", 130, 22, () => faint(0.26, oval(65, 11, 64, 10, "#3a3350")));
	/** What a fire throws on the ground and into the water around it. */
	const glare = softLight("glare of a fire", 280, 200, "#ffb04a", 0.6);
	/** Whoever lives there can't take his eyes off what has come in. */
	const stares = (
		what: IconName,
		x: number,
		y: number,
		size: number,
		watches: "left" | "right" | "down left",
		doing: Motion = posing({}, { face: "startled", watches }),
	) => animal("", what, { size, shadow: false }, { idle: doing }).at(x, y - size * 0.45);
	// The ten places share this width, so one change here reaches them all. Three spread it into
	// options of their own, which leaves this object as it was, and the other seven take it
	// directly. The two small frames in the closing scene don't use it.
	const wide = { width: 1200 };
	// A doll turned into a picture, because the girl is the right half of a pair and has to take
	// the same spot and size as the gorilla that stands in for her, 160 at 40, -44.
	const pupil = pictureOf("pupil", doll("girl", { clothes: "frock", top: "pink", build: "small" }));

	/** The painter himself, who still isn't sober. */
	const afterwards: Afterwards = {
		place: room({ plain: true }),
		who: [
			thing("", framed(snowLand(), 264, 214, { frame: "#e0a344" }))
				.at(172, 320)
				.turned(11),
			thing("", framed(desert(), 264, 214, { frame: "#e0a344" }))
				.at(176, 45)
				.turned(-9),
			person(
				"painter",
				"man-artist",
				{ clothes: "shirt", top: "purple", holds: icon("paintbrush", 120) },
				{ idle: talk({ face: "dazed" }) },
			)
				.at(-150, -330)
				.scaled(1.25),
			thing("", turned(icon("bottle-with-popping-cork", 130), 43, 130, 157)).at(4, -300),
		],
		lastWord: ["painter", "都改对了！咦，墙怎么歪了？", "man"],
	};

	// Ten frames with two mistakes each make the 20 of the title, so a pair added or dropped
	// changes that number. Within a frame the list runs from back to front: shades come before
	// those who stand on them, the glare before the fire, and the cook before the table that hides
	// his legs, with the food after it. Coordinates start anew in each frame, with 0, 0 at its
	// middle, so the same numbers may recur in several of them. The name painter in lastWord must
	// stay that of the person in the closing scene.
	return {
		row: {
			configId: 6001,
			orderId: 9904,
			levelName: "画展挂错了",
			title: "画家喝多了！上下翻翻，\n点出20处不对劲的地方",
			time: 120,
			tipType: "D",
		},
		card: { at: [-90, 356], width: 580 },
		...gallery(bareWall({ wall: "#c9dccf" }), afterwards, [
			{
				title: "海底世界",
				place: underwater({ ...wide, only: ["bubbles"] }),
				things: [
					put("jellyfish", 40, 118, 64),
					put("turtle", 318, 104, 84, -14),
					put("crab", -334, -142, 54),
					put("spiral-shell", 322, -146, 50),
					put(glare, 10, -70, 440),
					// It has never been so hot there.
					stares("octopus", -176, 6, 316, "right", watching("right", shiver({ face: "shocked" }))),
					put(shade, 18, -150, 180),
					mistaken("fire", "coral", 18, -66, 190),
					put("bubbles", 18, 70, 76),
					put(shade, 206, -140, 210),
					mistaken("cat", "tropical-fish", 206, -24, 256),
					put("tropical-fish", 96, 60, 56),
					put("tropical-fish", 134, 112, 44),
				],
			},
			{
				title: "雪地一日",
				// The palm has the sky for itself.
				place: snowLand({ ...wide, only: ["hut"] }),
				things: [
					put("evergreen-tree", -296, 60, 200),
					put(shade, 256, -70, 150),
					mistaken("palm-tree", "christmas-tree", 256, 34, 220),
					put("sled", 280, -124, 96),
					stares("seal", -170, -36, 310, "right"),
					put(shade, 60, -146, 200),
					mistaken(dressed(icon("bikini", 156)), dressed(roundNeck), 60, -14, 290),
					put(shade, 178, -146, 100),
					stares("penguin", 178, -92, 120, "left"),
					put("ice-skate", -338, -138, 50),
				],
			},
			{
				title: "沙漠旅行",
				place: desert({ ...wide, only: ["rocks"] }),
				things: [
					put("tent", -136, 54, 90),
					// It has come quite near to what can't be there.
					put(shade, 190, -142, 280),
					stares("camel", 190, 0, 320, "left"),
					put(shade, -40, -144, 180),
					mistaken("snowman", "cactus", -40, -40, 220),
					put(shade, -244, -144, 170),
					mistaken("penguin", "two-hump-camel", -244, -36, 230),
					put("lizard", 336, -146, 54),
				],
			},
			{
				title: "农场早晨",
				place: farm(wide),
				things: [
					put("ewe", 56, -12, 84),
					put("cow", -246, -22, 190),
					mistaken("shark", "pig", -70, -46, 160),
					put("rooster", 146, -74, 84),
					put("tractor", 268, -36, 180),
					put("carrot", -280, -130, 54),
					put("carrot", -180, -130, 54),
					mistaken("fried-shrimp", "carrot", -76, -126, 70),
					put("carrot", 30, -130, 54),
					put("carrot", 130, -130, 54),
				],
			},
			{
				title: "厨房飘香",
				place: kitchen(wide),
				things: [
					painted("man-cook", -16, { clothes: "apron", top: "white" }, 0.56, -140),
					tableInFront(),
					put("cooked-rice", -286, -38, 98),
					mistaken("hiking-boot", "poultry-leg", -170, -36, 106),
					put("tomato", -88, -58, 56),
					put("cucumber", 42, -54, 64),
					mistaken("wrench", "kitchen-knife", 130, -38, 102),
					put("dumpling", 216, -54, 64),
					put("teapot", 292, -40, 94),
				],
			},
			{
				title: "认真上课",
				place: classroom(wide),
				things: [
					painted("woman-red-hair", -270, { top: "blue", holds: icon("blue-book", 110) }, 0.5, -120),
					painted("boy", -100, { build: "small", top: "green" }, 0.5),
					mistaken("gorilla", pupil, 40, -44, 160),
					put("backpack", 150, -110, 70),
					mistaken("pizza", "open-book", 230, -110, 80),
					put("globe-showing-asia-australia", 310, -100, 70),
				],
			},
			{
				title: "太空漫步",
				place: space(wide),
				things: [
					mistaken("bicycle", "rocket", -250, 20, 120),
					painted("man-astronaut", -110, { clothes: "uniform", top: "white", bottom: "white" }, 0.46),
					put("ringed-planet", 20, 90, 90),
					mistaken("fish", "satellite", 160, 40, 100),
					put("comet", 290, 100, 70),
					put("triangular-flag", 40, -90, 100),
					put("satellite-antenna", 270, -76, 110),
				],
			},
			{
				title: "病房探望",
				place: hospital(wide),
				things: [
					painted("man", -280, { top: "white" }, 0.5),
					mistaken("hammer", "syringe", -226, -58, 84),
					tableInFront(500, 90, "#ffffff"),
					put("stethoscope", -100, -50, 70),
					put("pill", -24, -60, 50),
					mistaken("cockroach", "bouquet", 70, -40, 92),
					put("grapes", 180, -50, 70),
					put("adhesive-bandage", 276, -54, 64),
				],
			},
			{
				title: "皇帝驾到",
				place: palace(wide),
				things: [
					painted("old-man", 0, { clothes: "robe", top: "yellow" }, 0.52),
					mistaken("mobile-phone", "scroll", 56, -74, 70),
					put("amphora", -150, -90, 80),
					mistaken("motor-scooter", "horse", -270, -70, 130),
					put("teacup-without-handle", 170, -110, 56),
					put("moon-cake", 230, -116, 54),
					put("potted-plant", 310, -84, 110),
				],
			},
			{
				title: "洗个痛快",
				place: bathroom(wide),
				things: [
					mistaken("crocodile", "duck", 190, 0, 130),
					put("bubbles", 280, 60, 60),
					put("soap", -300, -110, 60),
					put("sponge", -200, -116, 60),
					mistaken("paintbrush", "toothbrush", -90, -100, 84),
					put("lotion-bottle", 20, -104, 70),
					put("roll-of-paper", 110, -116, 56),
				],
			},
		]),
	};
});
