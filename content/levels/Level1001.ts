import { Level1001 } from "../../game/subLevelCode1/findSpotLevels";
import { carry, change, cheer, dance, greet, posing, shock, watching } from "../kit/figures";
import { icon } from "../kit/icons";
import { oldStreet } from "../kit/places";
import { disc, hang, line, markup, mirrored, oval, picture, shape, times } from "../kit/shapes";
import { rope } from "../kit/things";
import { written } from "../kit/written";
import { level } from "../level";
import { beast, carrying, folk, foreground, inDepth } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
import { flock } from "../scene/flock";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

/** What dances wears an apron of red silk, with white fur all round. */
const apron = picture("apron of a dancing lion", 260, 330, () => {
	const edge = times(17, (i) => {
		const turn = (i * Math.PI) / 16;
		return disc(130 + 74 * Math.cos(turn), 200 + 84 * Math.sin(turn) ** 0.8, 17, "#fff8ec");
	});
	return (
		edge +
		[0, 1, 2, 3]
			.map((i) => disc(56, 108 + i * 26, 17, "#fff8ec") + disc(204, 108 + i * 26, 17, "#fff8ec"))
			.join("") +
		shape("M58 84H202V200Q200 278 130 282Q60 278 58 200z", "#e03434") +
		line("M72 96V198Q74 262 130 266Q186 262 188 198V96", "#ffd257", 6) +
		disc(130, 184, 40, "#ffd257") +
		written("福", 130, 184, 56, "#c42a2a")
	);
});

/** Whoever stands there sees nothing but the lion. */
const marvels = (watches: "left" | "right") =>
	posing(
		watches === "right"
			? { handL: [72, 42], handR: [120, 190], head: -4 }
			: { handL: [120, 190], handR: [72, 42], head: 4 },
		{ watches, mouth: "talk" },
	);
/** They sit there with their noses to the right. */
const mouse = picture("mouse to the right", 70, 70, () => mirrored(70, markup(icon("mouse", 70))));

/** It has its chin and both paws on the edge of the drum. */
const peeps = picture(
	"mouse over an edge",
	84,
	76,
	() =>
		hang(icon("mouse-face", 76), 42, 36) +
		[14, 70]
			.map((x) => oval(x, 66, 11, 8, "#c9a392") + line(`M${x - 4} 66v6M${x + 3} 66v6`, "#8f6b5c", 2))
			.join(""),
);

export default level(Level1001, () => ({
	row: {
		configId: 1001,
		levelName: "舞狮大会",
		title: "狮子采青，老鼠偷看\n找出10只老鼠",
		time: 120,
		tipType: "D",
		lists: ["主编推荐"],
	},
	card: { at: [-6, -90], width: 560 },
	scene: findScene({
		place: oldStreet({ time: "dusk" }),
		// The mask is off.
		afterwards: {
			who: [
				person("", "woman", { top: "pink", clothes: "gown", hair: "black" }, { idle: shock }).at(-235, -190),
				person("", "man-bald", { top: "red", clothes: "tunic" }, { idle: shock }).at(235, -190),
				person(
					"lion",
					"man",
					{ animal: "cat-face", clothes: "tunic", top: "red", skin: "orange" },
					{ idle: greet() },
				)
					.at(0, -310)
					.scaled(1.25),
				thing("mask", icon("lion", 180)).at(262, -316).turned(-24),
				...flock("mouse", 10),
			],
			lastWord: ["lion", "不装了，我是猫！", "monster"],
		},
		things: [
			put("cat", -262, 364, 90),
			hid(1, "mouse", -200, 354, 68),
			put("rooster", 300, 362, 90),
			hid(3, mouse, -62, 318, 66),
			[-118, 122].map((x) => thing(`cord ${x}`, rope({ width: 8, height: 60, knots: false })).at(x - 8, 186)),
			put("firecracker", -118, 130, 96, 20),
			put("firecracker", 122, 130, 96, 20),
			thing("string", rope({ width: 12, height: 110, knots: false })).at(-6, 176),
			put("leafy-green", 0, 102, 132),
			hid(2, mouse, 30, 178, 62),
			put("red-envelope", 4, 66, 50, 12),
			inDepth(
				hid(4, "mouse", 80, 498, 66),
				folk("man-beard", -322, -134, { top: "navy", hair: "black" }, cheer()),
				folk("woman-blonde-hair", -186, -134, { top: "mint", clothes: "frock" }, marvels("right")),
				carrying(
					folk(
						"old-man",
						214,
						-150,
						{ top: "red", clothes: "tunic" },
						posing({ handL: [120, 150], handR: [72, 42], lean: 4 }, { watches: "left", carries: true }),
					),
					{
						head: hid(5, "mouse", 2, -4, 66),
					},
				),
				folk(
					"man-bald",
					-266,
					-334,
					{ top: "red", clothes: "tunic", holds: icon("drum", 90) },
					posing({ handL: [20, 96], handR: [112, 74], lean: -4 }, { watches: "right", mouth: "talk" }),
				).scaled(0.7),
				[put("long-drum", -210, -362, 170), hid(6, peeps, -210, -266, 80)],
				folk(
					"man",
					-6,
					-440,
					{ animal: "lion", clothes: "robe", top: "gold", trim: "red", skin: "orange", wears: apron },
					posing({ handL: [112, 330], handR: [112, 330], lean: 3 }, { watches: "up", mouth: "talk" }),
					change({ look: { animal: "cat-face" } }),
				).scaled(1.06),
				folk(
					"woman",
					280,
					-346,
					{ top: "pink", clothes: "gown", hair: "black" },
					posing({ handL: [66, 168], handR: [72, 42], lean: 4 }, { watches: "up left", mouth: "round" }),
				).scaled(0.78),
				hid(7, mouse, 230, 354, 68),
				beast("lion", 190, -500, 170, dance(), "#ff8a3d", change({ look: { animal: "cat-face" } })),
				folk("boy", -322, -520, { build: "small", top: "green", hair: "brown" }, cheer()),
				carrying(
					folk(
						"girl",
						318,
						-500,
						{ build: "small", top: "purple", hair: "black" },
						watching("up left", carry()),
					),
					{
						left: put("lollipop", -6, 20, 64),
					},
				),
				[
					hid(9, mouse, -222, -436, 70),
					put("tangerine", -170, -416, 60),
					put("cheese-wedge", -126, -412, 84),
					hid(8, "mouse", -88, -418, 70),
					put("basket", -150, -466, 150),
				],
				hid(10, mouse, 92, -488, 70),
			),
			foreground("drum", "wrapped-gift", "firecracker", "red-paper-lantern", "tangerine"),
		],
	}),
}));
