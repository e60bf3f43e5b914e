import { Level1012 } from "../../game/subLevelCode1/findSpotLevels";
import { adore, breathe, cheer, hop, laugh, run, shiver, shock, walk, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { park } from "../kit/places";
import { level } from "../level";
import { beast, carrying, folk, foreground, inDepth } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level1012, () => ({
	row: { configId: 1012, levelName: "找狗狗", title: "狗狗大逃亡！\n找出10只狗狗", time: 120, tipType: "D" },
	scene: findScene({
		place: park(),
		// All in a row, and one more.
		afterwards: {
			who: [
				person("", "man-police-officer", { clothes: "uniform", top: "navy" }, { idle: cheer() }).at(
					-215,
					-190,
				),
				person("", "woman-blonde-hair", { top: "pink", clothes: "frock" }, { idle: laugh() }).at(-30, -180),
				animal("wolf", "wolf", { size: 330 }, { idle: wave() }).at(205, -330),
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
			put("parachute", 90, 440, 110),
			hid(1, "dog-face", 88, 403, 70),
			put("kite", -80, 470, 84),
			put("owl", -320, 250, 80),
			put("parrot", -226, 200, 74),
			hid(2, "poodle", -262, 130, 70),
			put("monkey", 320, 220, 90),
			hid(3, "dog", 302, 130, 70),
			put("bird", 186, 296, 54),
			inDepth(
				put("cat", -206, -36, 84),
				hid(4, "guide-dog", -130, 10, 74),
				folk("man-bald", 40, -170, { top: "mint", holds: icon("newspaper", 90) }),
				folk("man-firefighter", 170, -190, { clothes: "uniform", top: "navy" }, run()),
				folk("old-woman", 300, -200, { top: "purple", clothes: "gown" }),
				hid(5, "poodle", 240, -200, 74),
				folk(
					"man-police-officer",
					-310,
					-250,
					{ clothes: "uniform", top: "navy", holds: icon("bone", 80) },
					run(),
				),
				put("raccoon", -190, -230, 110),
				folk("woman-blonde-hair", -70, -290, { top: "pink", clothes: "frock" }, shock()),
				beast("wolf", 62, -500, 150, adore()),
				put("deciduous-tree", -336, -280, 130),
				carrying(
					folk(
						"man-beard",
						170,
						-360,
						{ top: "orange", hair: "black" },
						shiver(),
						breathe({ face: "happy" }),
					),
					{
						head: hid(6, "dog", 0, -10, 74),
					},
				),
				beast("cow", 310, -370, 150, walk()),
				hid(7, "service-dog", 326, -242, 68),
				folk("girl", -260, -430, { build: "small", top: "yellow", hair: "brown" }, cheer()),
				put("cat", -150, -400, 96),
				put("basket", -40, -430, 130),
				hid(8, "dog-face", -40, -384, 74),
				[put("thought-balloon", 66, -284, 100), put("bone", 68, -276, 50)],
				put("rabbit", -330, -450, 112),
				put("goose", 220, -450, 110),
				hid(9, "guide-dog", 148, -488, 84),
				put("soccer-ball", -110, -512, 85),
				hid(10, "poodle", -200, -452, 84),
				put("black-cat", 322, -450, 112),
			),
			foreground("mushroom", "ewe", "tulip", "beaver", "koala"),
		],
	}),
}));
