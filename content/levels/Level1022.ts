import { Level1022 } from "../../game/subLevelCode1/findSpotLevels";
import { eat, fly, laugh, portrait, run, shiver, sleep, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { villageRoad } from "../kit/places";
import { barrel, bush, haystack, pot } from "../kit/things";
import { level } from "../level";
import { beast, folk, foreground, inDepth } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
import { hiding, peeping } from "../scene/hiders";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level1022, () => ({
	row: {
		configId: 1022,
		levelName: "乡村找人",
		title: "村长喊吃饭啦\n找出躲着的10个村民",
		time: 120,
		tipType: "D",
		lists: ["主编推荐", "八十年代"],
	},
	scene: findScene({
		place: villageRoad({ time: "dusk" }),
		// Dinner.
		afterwards: {
			who: [
				person("", "man-white-hair", { clothes: "tunic", top: "brown" }, { idle: shiver() }).at(-260, -230),
				person("", "man-beard", { top: "blue" }, { idle: shiver() }).at(265, -230),
				person(
					"woman-farmer",
					"woman-farmer",
					{ clothes: "apron", top: "orange", holds: icon("hot-pepper", 110) },
					{ idle: laugh() },
				)
					.at(0, -250)
					.scaled(1.1),
				person("", "girl", { build: "small", top: "pink" }, { idle: shiver() }).at(-190, -400),
				person("", "boy", { build: "small", top: "sky" }, { idle: shiver() }).at(200, -400),
				...[-90, -45, 0, 45, 90].map((x, i) =>
					thing("", icon("hot-pepper", 96))
						.at(x, -268 + (i % 2) * 22)
						.turned(i * 40),
				),
				thing("pot", pot({ width: 330, height: 220 })).at(0, -400),
			],
			lastWord: ["woman-farmer", "躲什么？\n今天只放一斤辣椒！", "woman"],
		},
		things: [
			beast("bat", -140, 400, 84, fly()),
			hid(1, portrait("man-beard", 66), -153, 178, 66),
			put("cat", -240, 190, 80),
			hid(2, portrait("woman", 76), 318, 226, 76),
			put("empty-nest", 318, 168, 120),
			put("rooster", 232, 160, 80),
			put("kite", 80, 330, 90, 20),
			inDepth(
				[
					hiding(7, "man-bald", 168, -190, { top: "teal", face: "scared" }),
					thing("hay", haystack({ width: 270, height: 270 })).at(70, -110),
				],
				[
					folk("woman-farmer", -16, -300, { clothes: "apron", top: "orange", holds: icon("cooking", 110) }),
					put("hot-pepper", -134, -274, 60),
					put("hot-pepper", -104, -290, 60, 40),
					put("basket", -122, -314, 90),
				],
				folk(
					"man-white-hair",
					-212,
					-216,
					{ clothes: "tunic", top: "brown", holds: icon("loudspeaker", 110) },
					talk(),
				),
				[hiding(6, "boy", 316, -200, { top: "sky", build: "small" }), put("tractor", 290, -190, 190)],
				[
					hid(5, peeping("man-red-hair", { top: "green", face: "scared" }), -316, -196, 120),
					thing("barrel", barrel({ width: 130, height: 150 })).at(-316, -290),
				],
				[
					hiding(4, "girl", 200, -350, { build: "small", top: "pink", face: "sly" }),
					beast("cow", 160, -390, 190, eat()),
				],
				beast("pig", -190, -400, 130, sleep()),
				[
					hiding(3, "old-man", 284, -470, { top: "grey", build: "small" }),
					thing("walking bush", bush({ width: 170, height: 130, flowers: "#ffd45e" })).at(284, -364),
				],
				[
					hid(8, peeping("woman-curly-hair", { top: "purple" }), -70, -404, 140),
					thing("bush", bush({ width: 190, flowers: "#ff7aa5" })).at(-70, -466),
				],
				beast("goose", 60, -520, 100, run()),
				[hid(9, peeping("old-woman", { top: "red" }), 150, -440, 130), put("jack-o-lantern", 150, -490, 130)],
				[hid(10, peeping("man", { top: "blue" }), -290, -420, 130), put("leafy-green", -290, -480, 140)],
			),
			put("honeybee", -250, 60, 46),
			foreground("leafy-green", "potato", "hot-pepper", "carrot", "tulip"),
		],
	}),
}));
