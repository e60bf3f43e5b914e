import { Level1024 } from "../../game/subLevelCode1/findSpotLevels";
import { dance, drink, fly, laugh, sleep, sulk, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { rooftop } from "../kit/places";
import { hang } from "../kit/shapes";
import { table } from "../kit/things";
import { level } from "../level";
import { beast, folk, foreground, inDepth, laid } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
import { inDisguise } from "../scene/hiders";
import { animal, person } from "../scene/people";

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
			beast("flying-saucer", 70, 296, 210, fly()),
			put("parachute", -120, 450, 110),
			hid(1, "alien", -120, 410, 64),
			put("ringed-planet", -300, 440, 90),
			put("black-cat", -330, 246, 80),
			hid(2, "alien", -114, 262, 70),
			put("mirror-ball", -150, 240, 130),
			put("bat", 150, 230, 60),
			inDepth(
				[
					inDisguise(3, "alien", -316, -150, { clothes: "suit", top: "black" }, shades),
					put("top-hat", -316, 112, 92),
				],
				folk(
					"man-curly-hair",
					-222,
					-200,
					{ top: "purple", hair: "black", wears: icon("headphone", 90) },
					dance(),
				),
				folk("woman-blonde-hair", -132, -160, { top: "pink", clothes: "frock" }, dance()),
				folk("woman-superhero", 140, -160, { top: "teal", clothes: "gown" }, dance()),
				[
					inDisguise(4, "alien", 232, -170, { clothes: "frock", top: "yellow" }, shades),
					put("womans-hat", 232, 92, 124),
				],
				folk("man-firefighter", 326, -215, { clothes: "uniform", top: "navy" }, drink()),
				folk(
					"old-woman",
					4,
					-390,
					{ clothes: "tunic", top: "green", holds: icon("microphone", 110) },
					laugh(),
				).scaled(1.08),
				[
					hid(6, "alien", 290, -464, 80),
					...laid(
						table({ width: 290, height: 180, cloth: "#9a6be0" }),
						246,
						-480,
						put("birthday-cake", -80, 0, 92),
						hid(5, "alien", 8, -6, 78),
						put("pizza", 90, 0, 84),
					),
				],
				folk("man-astronaut", -266, -430, { clothes: "overalls", top: "white" }, wave()),
				[hid(7, "alien", -290, -452, 76), put("cactus", -338, -490, 140)],
				[hid(8, "alien", 60, -488, 84), put("top-hat", 60, -442, 98)],
				[hid(9, "alien", 196, -478, 74), put("jack-o-lantern", 176, -510, 120)],
				[hid(10, "alien", -154, -462, 74), put("guitar", -130, -500, 130)],
			),
			foreground("speaker-high-volume", "party-popper", "beer-mug", "balloon", "confetti-ball"),
		],
	}),
}));
