import { Level1012 } from "../../game/subLevelCode1/findSpotLevels";
import { adore, breathe, cheer, hop, laugh, posing, run, walk, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { park } from "../kit/places";
import { line, oval, picture } from "../kit/shapes";
import { level } from "../level";
import { beast, carrying, folk, foreground, inDepth } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

/** What sits in a tree sits on a branch. */
const branch = picture("branch", 150, 44, () =>
	[
		line("M4 30Q70 16 144 20M84 20L112 6", "#7a4f32", 11),
		line("M6 27Q70 13 140 17", "#a87449", 4),
		oval(122, 6, 15, 8, "#5fae4c"),
		oval(142, 26, 12, 7, "#74c05c"),
	].join(""),
);

export default level(Level1012, () => ({
	row: { configId: 1012, levelName: "找狗狗", title: "狗狗大逃亡！\n找出10只狗狗", time: 120, tipType: "D" },
	card: { at: [-10, -180], width: 620 },
	scene: findScene({
		place: park(),
		// All in a row, and one more.
		afterwards: {
			who: [
				person("", "man-police-officer", { clothes: "uniform", top: "navy" }, { idle: cheer() }).at(
					-232,
					-170,
				),
				person("", "woman-blonde-hair", { top: "pink", clothes: "frock" }, { idle: laugh() }).at(-56, -170),
				animal("wolf", "wolf", { size: 330 }, { idle: wave() }).at(212, -375),
				...Array.from({ length: 10 }, (_, i) => {
					const [x, y] = [-300 + (i % 5) * 118, i < 5 ? -420 : -510];
					const dog = (["poodle", "dog", "guide-dog"] as const)[i % 3];
					return [
						animal("", dog, { size: 120 }, { idle: hop({ speed: 0.8 + (i % 3) * 0.2 }) }).at(x, y),
						thing("", icon("bone", 50)).at(x - 40, y + 4),
					];
				}).flat(),
			],
			lastWord: ["wolf", "汪！也给我一根骨头！", "animal"],
		},
		things: [
			put("parachute", 90, 440, 130),
			hid(1, "service-dog", 92, 384, 92),
			put("kite", -80, 470, 84),
			...[
				[-300, 206, 1],
				[-246, 96, 1],
				[308, 172, -1],
				[304, 92, -1],
			].map(([x, y, side]) => thing("branch", branch).at(x, y).scaled(side, 1)),
			put("owl", -320, 250, 80),
			put("parrot", -246, 240, 74),
			hid(2, "poodle", -262, 130, 70),
			put("monkey", 320, 220, 90),
			hid(3, "dog", 302, 130, 70),
			put("bird", 186, 296, 54),
			inDepth(
				put("cat", -206, -36, 84),
				hid(4, "guide-dog", -130, 10, 74),
				folk(
					"man-bald",
					20,
					-140,
					{ top: "mint", holds: icon("newspaper", 90) },
					posing({ handR: [100, 130], lean: -5 }, { watches: "right", face: "startled" }),
				),
				folk(
					"man-firefighter",
					206,
					-130,
					{ clothes: "uniform", top: "navy" },
					posing({ handL: [150, 140], lean: 6 }, { watches: "left", face: "alarmed" }),
				),
				folk(
					"old-woman",
					308,
					-190,
					{ top: "purple", clothes: "gown" },
					posing({ handL: [150, 160], lean: 6 }, { watches: "left", face: "startled" }),
				),
				folk(
					"man-police-officer",
					-280,
					-200,
					{ clothes: "uniform", top: "navy", holds: icon("bone", 80), holdsIn: "left" },
					run(),
				),
				folk(
					"woman-blonde-hair",
					-164,
					-280,
					{ top: "pink", clothes: "frock" },
					posing({ handL: [66, 180], handR: [128, 110], lean: -7 }, { watches: "right", face: "shocked" }),
				),
				carrying(
					folk(
						"man-beard",
						150,
						-290,
						{ top: "orange", hair: "black" },
						posing({ handL: [92, 220], handR: [92, 220], head: 4 }, { watches: "left", face: "scared" }),
						breathe({ face: "happy" }),
					),
					{
						head: hid(6, "service-dog", 4, -26, 92),
					},
				),
				[
					beast("wolf", -10, -500, 330, adore()),
					put("thought-balloon", -20, -96, 124),
					put("bone", -17, -86, 62),
				],
				[hid(7, "dog", 296, -262, 84), beast("cow", 292, -440, 200, walk())],
				folk("girl", -314, -480, { build: "small", top: "yellow", hair: "brown" }, cheer()),
				[hid(8, "dog-face", -200, -404, 80), put("basket", -200, -460, 150)],
				hid(9, "guide-dog", 176, -490, 88),
				[hid(5, "poodle", 250, -462, 80), put("black-cat", 310, -484, 120)],
				[hid(10, "poodle", -110, -496, 84)],
			),
			foreground("mushroom", "ewe", "tulip", "beaver", "koala"),
		],
	}),
}));
