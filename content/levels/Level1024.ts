import { Level1024 } from "../../game/subLevelCode1/findSpotLevels";
import { cheer, dance, drink, fly, laugh, sleep, sulk, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { rooftop } from "../kit/places";
import { hang } from "../kit/shapes";
import { table } from "../kit/things";
import { level } from "../level";
import { beast, folk, foreground, inDepth, row } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
import { inDisguise } from "../scene/hiders";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

const shades = () => hang(icon("sunglasses", 190), 120, 128);

export default level(Level1024, () => ({
	row: {
		configId: 1024,
		levelName: "外星来客",
		title: "外星人混进了派对！\n找出10个外星人",
		time: 120,
		tipType: "D",
		lists: "none",
	},
	scene: findScene({
		place: rooftop({ time: "night" }),
		// The party is over.
		afterwards: {
			who: [
				animal("flying-saucer", "flying-saucer", { size: 440 }, { idle: fly() }).at(0, 60),
				...(["blue", "pink", "orange", "purple"] as const).map((top, i) =>
					person(
						"",
						"boy",
						{
							build: "small",
							clothes: "tunic",
							top,
							pattern: i % 2 ? "dots" : "stripes",
							trim: "white",
							hat: overHead(icon("alien", 240)),
						},
						{ idle: i % 2 ? sulk() : sleep() },
					)
						.at(-270 + i * 180, -380 - (i % 2) * 60)
						.scaled(1.1),
				),
			],
			lastWord: ["flying-saucer", "孩子们，十点了！\n回火星睡觉！", "monster"],
		},
		things: [
			beast("flying-saucer", 60, 350, 200, fly()),
			put("parachute", -120, 450, 110),
			hid(1, "alien", -120, 410, 60),
			put("ringed-planet", -300, 440, 90),
			put("satellite", -190, 330, 80),
			put("black-cat", -330, 246, 80),
			hid(2, "alien", -24, 262, 66),
			put("mirror-ball", -60, 240, 130),
			put("bat", 130, 230, 60),
			inDepth(
				[
					inDisguise(3, "alien", -280, -140, { clothes: "suit", top: "black" }, shades),
					put("top-hat", -280, 122, 92),
				],
				folk(
					"man-curly-hair",
					-180,
					-200,
					{ top: "purple", hair: "black", wears: icon("headphone", 90) },
					dance(),
				),
				folk("woman-blonde-hair", -60, -200, { top: "pink", clothes: "frock" }, dance()),
				[
					inDisguise(4, "alien", 50, -190, { clothes: "frock", top: "yellow" }, shades),
					put("womans-hat", 50, 74, 124),
				],
				folk("woman-superhero", 170, -205, { top: "teal", clothes: "gown" }, dance()),
				folk("man-firefighter", 310, -220, { clothes: "uniform", top: "navy" }, drink()),
				[
					hid(5, "alien", -186, -196, 68),
					hid(6, "alien", 96, -212, 66),
					thing("table", table({ width: 330, cloth: "#9a6be0" })).at(-40, -340),
					...row(-195, 115, -252, 68, "birthday-cake", "cocktail-glass", "doughnut", "pizza", "popcorn"),
				],
				folk(
					"old-woman",
					230,
					-390,
					{ clothes: "tunic", top: "green", holds: icon("microphone", 80) },
					laugh(),
				),
				folk("man-astronaut", -276, -430, { clothes: "overalls", top: "white" }, wave()),
				beast("robot", -150, -500, 120, cheer(), "#5087ff"),
				[hid(7, "alien", 312, -398, 68), put("cactus", 334, -430, 130)],
				[hid(8, "alien", 20, -470, 76), put("top-hat", 20, -428, 90)],
				beast("ghost", 110, -510, 110, dance()),
				[hid(9, "alien", 246, -458, 70), put("jack-o-lantern", 226, -490, 112)],
				[hid(10, "alien", -316, -468, 66), put("guitar", -300, -500, 120)],
				put("frog", -50, -506, 76),
			),
			foreground("speaker-high-volume", "party-popper", "beer-mug", "balloon", "confetti-ball"),
		],
	}),
}));
