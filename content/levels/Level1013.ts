import { Level1013 } from "../../game/subLevelCode1/findSpotLevels";
import { eat, type Look, posing, sleep, talk, walk } from "../kit/figures";
import { icon } from "../kit/icons";
import { farm } from "../kit/places";
import { at, box, edged, line, oval, picture } from "../kit/shapes";
import { crate, curledCat } from "../kit/things";
import { level } from "../level";
import { beast, carrying, folk, foreground, inDepth } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
import { flock } from "../scene/flock";
import { closesOn } from "../scene/landing";
import { person } from "../scene/people";
import { type Thing, thing } from "../scene/thing";

/** The horse looks out over it. */
const halfDoor = picture(
	"half-door",
	102,
	62,
	() => box(0, 0, 102, 62, "#ffffff", 4) + box(6, 6, 90, 50, "#c9553f", 3),
);

/** A flat board along the top of the roof. */
const ridge = picture(
	"board on the roof",
	170,
	22,
	() => box(0, 4, 170, 18, "#8f2f27", 7) + box(0, 0, 170, 11, "#d9604a", 5),
);
/** A feather that points down from the origin. */
const feather = (length: number) =>
	edged(
		`M0 0Q${length * 0.3} ${length * 0.6} 0 ${length}Q${length * -0.3} ${length * 0.6} 0 0z`,
		"#ffffff",
		"#bfc6e4",
		4,
	);
/** A hen has wings where others have arms: one lies over her sleeve from the elbow on. */
const wing = picture(
	"white wing",
	220,
	260,
	() =>
		[-40, 40, -27, 27, -14, 14, 0]
			.map((turn) => at(110, 44, feather(196 - Math.abs(turn)), 1, turn))
			.join("") +
		[-30, 30, -11, 11].map((turn) => at(110, 34, feather(118), 1, turn)).join("") +
		oval(110, 52, 36, 34, "#ffffff"),
);
const HEN: Look = { animal: "chicken", build: "small", clothes: "apron", top: "pink", skin: "orange" };
/** Calls for her chicks with both of them. */
const mother = folk(
	"woman",
	24,
	-500,
	HEN,
	posing(
		{ handL: [164, 150], handR: [116, 226], lean: 4, head: 4 },
		{ face: "shocked", watches: "down left", carries: true },
	),
).scaled(-1.7, 1.7);
/** She has counted them. */
const proud = person("woman", "woman", HEN, { idle: talk() }).at(-120, -330).scaled(1.35);
const winged = (hen: Thing) =>
	(["L", "R"] as const).map((hand) => closesOn(thing("", wing).scaled(0.6 * (hen.scaleY ?? 1)), hen, hand));
/** The nest lies in it. */
const fork = picture(
	"forked branch",
	170,
	120,
	() =>
		line("M166 112Q110 100 82 62L20 26M92 76Q86 40 104 8", "#7a5233", 17) +
		line("M160 106Q112 94 84 58L22 22", "#a8764c", 5),
);

export default level(Level1013, () => ({
	row: {
		configId: 1013,
		orderId: 9915,
		levelName: "找小鸡",
		title: "鸡妈妈急坏了！\n找出12只小鸡",
		time: 120,
		tipType: "D",
	},
	card: { at: [0, -160], width: 560 },
	scene: findScene({
		place: farm(),
		// There he is.
		afterwards: {
			who: [
				person("", "man-farmer", { clothes: "overalls", top: "blue" }, { idle: sleep() })
					.at(215, -200)
					.scaled(1.1),
				thing("", icon("rooster", 150)).at(215, 330),
				proud,
				...winged(proud),
				...flock("baby-chick", 12),
			],
			lastWord: ["woman", "十二个，齐了！\n咦，孩子他爸呢？", "animal"],
		},
		things: [
			hid(1, "baby-chick", 52, 372, 66),
			put("balloon", 84, 440, 110),
			put("dove", 250, 380, 66),
			thing("ridge", ridge).at(-200, 212),
			put(curledCat(), -200, 264, 118),
			hid(2, "baby-chick", -190, 314, 62),
			hid(3, "baby-chick", -190, 2, 60),
			put("horse-face", -200, -62, 100),
			thing("half-door", halfDoor).at(-200, -118),
			hid(4, "baby-chick", 262, 222, 66),
			thing("fork", fork).at(304, 138),
			put("empty-nest", 262, 178, 110),
			hid(5, "baby-chick", 118, 60, 66),
			inDepth(
				folk(
					"woman-farmer",
					-326,
					-130,
					{ clothes: "apron", top: "orange" },
					posing({ handL: [74, 190], handR: [146, 150], lean: -4 }, { looks: "right", face: "alarmed" }),
				).scaled(0.42),
				[put("tractor", 190, -116, 180), hid(6, "baby-chick", 216, -88, 60)],
				carrying(folk("man-farmer", 318, -140, { clothes: "overalls", top: "blue" }, sleep()).scaled(0.46), {
					head: put("rooster", 0, 10, 70),
				}),
				[beast("cow", -230, -380, 230, eat()), hid(9, "baby-chick", -204, -196, 72)],
				[hid(12, "front-facing-baby-chick", 158, -330, 74), mother, ...winged(mother)],
				carrying(
					folk(
						"boy",
						290,
						-450,
						{ build: "small", top: "green", hair: "brown" },
						posing({ handL: [140, 176], handR: [70, 40], lean: 4 }, { looks: "left", mouth: "grin" }),
					).scaled(0.66),
					{
						head: hid(7, "baby-chick", 0, 0, 72),
					},
				),
				[
					put("lemon", 256, -432, 72),
					hid(8, "baby-chick", 300, -424, 72),
					put("lemon", 342, -434, 70),
					put("basket", 300, -482, 160),
				],
				[
					put("egg", -330, -448, 72),
					hid(11, "hatching-chick", -276, -440, 76),
					put("egg", -222, -448, 72),
					thing("crate", crate({ style: "wood", open: true, width: 210, height: 120 })).at(-276, -498),
				],
				[hid(10, "front-facing-baby-chick", 130, -458, 74), put("bucket", 130, -504, 110)],
				beast("duck", -110, -530, 120, walk()),
			),
			foreground("leafy-green", "ear-of-corn", "sunflower", "potato", "sheaf-of-rice"),
		],
	}),
}));
