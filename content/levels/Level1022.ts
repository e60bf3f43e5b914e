import { Level1022 } from "../../game/subLevelCode1/findSpotLevels";
import { eat, fly, laugh, portrait, posing, shiver, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { villageRoad } from "../kit/places";
import { at, box, line, markup, picture } from "../kit/shapes";
import { barrel, bush, haystack, pot } from "../kit/things";
import { level } from "../level";
import { beast, folk, foreground, inDepth } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
import { hiding, peeping } from "../scene/hiders";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

/** By its handle, and the egg stays in it. */
const pan = picture("pan by its handle", 260, 260, () =>
	at(130, 130, at(-113, -100, markup(icon("cooking", 128))), 1, 56),
);
const chimney = picture(
	"chimney",
	62,
	88,
	() =>
		box(4, 8, 54, 80, "#c08a72") +
		box(42, 8, 16, 80, "#a87560") +
		line("M6 32H56M6 54H56M6 74H56M24 12V32M40 32V54M20 54V74", "#a87560", 3) +
		box(0, 0, 62, 15, "#96695a", 4),
);
/** He holds on to the edge of what he hides behind. */
const fingers = picture("fingers", 100, 24, () =>
	[8, 22, 36, 64, 78, 92].map((x) => box(x - 7, 0, 13, 24, "#f3bd94", 6)).join(""),
);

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
			// Out of the chimney.
			hid(1, peeping("man-beard", { top: "blue", face: "scared" }), -153, 164, 104),
			put(chimney, -153, 112, 62),
			put(fingers, -153, 148, 50),
			put("cat", -240, 190, 80),
			hid(2, portrait("woman", 62), 318, 214, 62, -8),
			put("empty-nest", 318, 168, 120),
			put("rooster", 232, 160, 80),
			put("kite", 80, 330, 90, 20),
			inDepth(
				[
					hiding(7, "man-bald", 196, -180, { top: "teal", face: "scared" }),
					thing("hay", haystack({ width: 290, height: 290 })).at(66, -110),
				],
				[
					folk(
						"woman-farmer",
						-30,
						-390,
						{ clothes: "apron", top: "orange", holds: pan },
						posing({ handL: [42, 184], handR: [124, 92], lean: 4, head: 6 }, { face: "alarmed" }),
					).scaled(1.08),
				],
				folk(
					"man-white-hair",
					-268,
					-200,
					{ clothes: "tunic", top: "brown", holds: icon("loudspeaker", 110), holdsIn: "left" },
					talk(),
				),
				[hiding(6, "boy", 322, -200, { top: "sky", build: "small" }), put("tractor", 290, -190, 200)],
				[
					hid(5, peeping("man-red-hair", { top: "green", face: "scared" }), -316, -226, 130, -7),
					thing("barrel", barrel({ width: 140, height: 160 })).at(-316, -326),
					put(fingers, -316, -252, 110),
				],
				[
					hiding(4, "girl", 218, -340, { build: "small", top: "pink", face: "sly" }),
					beast("cow", 186, -390, 210, eat()),
				],
				[
					hiding(3, "old-man", 300, -480, { top: "grey", build: "small" }),
					thing("walking bush", bush({ width: 180, height: 140, flowers: "#ffd45e" })).at(300, -424),
				],
				[
					hid(8, peeping("woman-curly-hair", { top: "purple", face: "sly" }), -170, -410, 150, 8),
					thing("bush", bush({ width: 210, flowers: "#ff7aa5" })).at(-170, -476),
				],
				[put("hot-pepper", -16, -440, 74), put("hot-pepper", 24, -448, 74, 40), put("basket", 4, -484, 120)],
				[
					hid(9, peeping("old-woman", { top: "red", face: "scared" }), 150, -446, 140, -7),
					put("jack-o-lantern", 150, -498, 140),
					put(fingers, 150, -446, 96),
				],
				[
					hid(10, peeping("man", { top: "blue", face: "sly" }), -316, -450, 140, -9),
					put("leafy-green", -316, -510, 150),
				],
			),
			put("honeybee", -250, 60, 46),
			foreground("leafy-green", "potato", "hot-pepper", "carrot", "tulip"),
		],
	}),
}));
