import { Level1024 } from "../../game/subLevelCode1/findSpotLevels";
import { cheer, dance, drink, fly, laugh, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { rooftop } from "../kit/places";
import { table } from "../kit/things";
import { level } from "../level";
import { beast, folk, foreground, inDepth, row } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
import { thing } from "../scene/thing";

export default level(Level1024, () => ({
	row: {
		configId: 1024,
		levelName: "外星来客",
		title: "派对里混进了\n10个外星人",
		time: 120,
		tipType: "D",
		lists: "none",
	},
	scene: findScene({
		place: rooftop({ time: "night" }),
		things: [
			beast("flying-saucer", 40, 350, 200, fly()),
			hid(1, "alien", -90, 407, 70),
			put("parachute", -90, 450, 100),
			put("ringed-planet", -300, 440, 90),
			put("comet", 230, 490, 80),
			put("black-cat", -330, 246, 80),
			hid(2, "alien", -200, 248, 70),
			put("satellite", 300, 390, 90),
			hid(3, "alien-monster", 196, 427, 70),
			put("mirror-ball", -60, 240, 130),
			hid(5, "alien-monster", -52, 233, 70),
			put("bat", 100, 230, 60),
			hid(4, "alien", -288, 44, 70),
			row(-130, 350, -20, 62, "owl", "balloon", "potted-plant", "bird"),
			inDepth(
				folk(
					"man-curly-hair",
					-180,
					-200,
					{ top: "purple", hair: "black", wears: icon("headphone", 90) },
					dance(),
				),
				folk("woman-blonde-hair", -60, -200, { top: "pink", clothes: "frock" }, dance()),
				folk("man-superhero", 60, -200, { clothes: "sporty", top: "red" }, cheer()),
				folk("woman-genie", 180, -205, { top: "teal", clothes: "gown" }, dance()),
				folk("man-firefighter", 310, -220, { clothes: "uniform", top: "navy" }, drink()),
				beast("robot", -310, -250, 150, dance(), "#5087ff"),
				hid(6, "alien", 122, -185, 70),
				[
					thing("table", table({ width: 330, cloth: "#9a6be0" })).at(-40, -340),
					...row(
						-195,
						115,
						-252,
						68,
						"birthday-cake",
						"cocktail-glass",
						hid(7, "alien-monster"),
						"pizza",
						"popcorn",
					),
				],
				folk(
					"old-woman",
					230,
					-400,
					{ clothes: "tunic", top: "green", holds: icon("microphone", 80) },
					laugh(),
				),
				folk("man-astronaut", -290, -440, { clothes: "overalls", top: "white" }, wave()),
				hid(8, "alien", 330, -357, 70),
				put("cactus", 334, -420, 110),
				beast("ghost", -160, -470, 110, dance()),
				put("frog", -70, -460, 90),
				put("guitar", 60, -460, 110),
				hid(9, "alien", 144, -468, 70),
				put("jack-o-lantern", 230, -496, 112),
				put("octopus", -350, -452, 104),
				put("doughnut", -10, -476, 80),
				hid(10, "alien-monster", -222, -506, 70),
				put("rocket", 320, -484, 104),
			),
			foreground("speaker-high-volume", "party-popper", "beer-mug", "top-hat", "confetti-ball"),
		],
	}),
}));
