import { Level9001 } from "../../game/subLevelCode9/ballLevels";
import { cheer, posing } from "../kit/figures";
import { icon } from "../kit/icons";
import { cafe } from "../kit/places";
import { at, disc, faint, markup, oval, picture, shape, line as stroke } from "../kit/shapes";
import { level, line } from "../level";
import { person } from "../scene/people";
import { ball } from "../scene/physics";
import { onShelf, pourStage, tally } from "../scene/pour";
import { thing } from "../scene/thing";

const pearl = picture(
	"pearl",
	28,
	28,
	() => disc(14, 14, 14, "#4b2a1c") + disc(14, 13, 12, "#5d3625") + faint(0.6, disc(10, 8.5, 3.4, "#ffffff")),
);

/** It crouches on its shelf and stares up at what may come down: as large as there is room. */
const frightened = picture(
	"frightened cat",
	190,
	204,
	() =>
		stroke("M150 132Q186 128 178 92Q172 70 158 82", "#c97a35", 17) +
		stroke("M150 132Q186 128 178 92Q172 70 158 82", "#f0a04e", 12) +
		oval(112, 124, 58, 28, "#f0a04e") +
		stroke("M128 98L124 116M146 102L140 120", "#b9692b", 7) +
		at(17, 20, markup(icon("cat-face", 122))) +
		[56, 100]
			.map((x) => disc(x, 80, 18, "#4b2a20") + disc(x, 80, 16, "#ffffff") + disc(x + 1, 71, 7, "#2b1a14"))
			.join("") +
		oval(78, 117, 8, 10, "#7a1f2b") +
		[44, 112].map((x) => oval(x, 142, 18, 10, "#c97a35") + oval(x, 140, 17, 9, "#ffd9a0")).join(""),
);
/** The tea laps at the shelf. */
const ripples = picture(
	"ripples round the shelf",
	400,
	60,
	() =>
		stroke("M14 8Q40 34 110 36H290Q360 34 386 8", "#f6dcc0", 5) +
		faint(0.6, stroke("M70 52Q200 60 330 52", "#f6dcc0", 4)),
);

/** It swims: most of it is below the surface. */
const ice = picture(
	"ice cube in the tea",
	130,
	120,
	() =>
		faint(0.5, shape("M8 30L92 22L122 42V98L40 112L12 96z", "#eef8ff")) +
		faint(0.5, shape("M8 30L92 22L122 42L38 52z", "#ffffff")) +
		stroke("M8 30L92 22L122 42L38 52zM38 52L40 112", "#ffffff", 4) +
		stroke("M56 66L100 60M58 80L80 77", "#ffffff", 5),
);

export default level(Level9001, () => ({
	row: {
		configId: 9001,
		levelName: "珍珠奶茶",
		title: "放下珍珠，别挤走猫咪",
		time: 180,
		tipType: "D",
		lists: ["主编推荐"],
	},
	card: { at: [0, 20], width: 560 },
	settings: { vacancy: ball("pearl", pearl) },
	...pourStage({
		props: [
			["bubble-tea", -278, 150],
			["bubble-tea", -155, 170],
			["cookie", -44, 90],
		],
		place: cafe({ only: [], wall: "#c4dfe6", floor: "#a9b8b4" }),
		fluid: "#dfb48a",
		tiles: ["strawberry", "lemon", "grapes", "kiwi-fruit"],
		into: { box: [0, 370] },
		inside: [
			tally(100, -46, -236).scaled(0.8),
			...onShelf(frightened, thing("prize", icon("bubble-tea", 78)).at(-66, -1)),
			thing("", ripples).at(0, -152),
			thing("", ice).at(-262, -146).turned(-9),
			thing("", ice).at(284, -136).turned(14).scaled(0.8),
		],
		before: [
			person(
				"nv1",
				"woman",
				{ top: "teal" },
				{
					idle: posing(
						{ handL: [112, 232], handR: [72, 42], lean: 5, head: 9 },
						{ face: "alarmed", watches: "up left" },
					),
					idle2: posing(
						{ handL: [112, 232], handR: [72, 42], lean: 5, head: 9 },
						{ face: "alarmed", watches: "up left" },
					),
					idle3: cheer({ thing: icon("bubble-tea", 96) }),
				},
			)
				.at(245, -655)
				.scaled(0.82),
		],
		bubbles: ["nv1"],
	}),
	speech: [
		line(2, "nv1", "换一换，三个一样的连成线，珍珠就掉下去啦！", "woman"),
		line(3, "nv1", "猫掉进去了！……新品：喵喵奶茶？", "woman"),
		line(4, "nv1", "齐了！猫咪也来一杯？", "woman"),
	],
}));
