import { Level1020 } from "../../game/subLevelCode1";
import { palace } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { findScene, hid, strew } from "../scene/findScene";
import { person } from "../scene/people";

export default level(Level1020, {
	row: {
		configId: 1020,
		levelName: "宫斗大戏",
		title: "谁偷了娘娘的月饼？\n找出10块月饼",
		time: 120,
		tipType: "D",
		lists: ["最新关卡", "主编推荐"],
	},
	thumb: cover("princess", { beside: "moon-cake" }),
	scene: findScene({
		place: palace(),
		things: [
			strew(
				[-350, 260, 350, 490],
				62,
				4,
				"red-paper-lantern",
				"wind-chime",
				hid(1, "moon-cake"),
				"framed-picture",
				"red-paper-lantern",
				hid(2, "moon-cake"),
				"knot",
			),
			person("emperor", "person-with-skullcap", { clothes: "robe", top: "yellow" }).at(0, -130).scaled(0.72),
			person("queen", "princess", { clothes: "robe", top: "red" }).at(-165, -160).scaled(0.68),
			person("rival", "woman-elf", { clothes: "robe", top: "purple" }).at(170, -160).scaled(0.68),
			hid(3, "moon-cake", -85, 80, 50),
			person("maid", "woman", { clothes: "robe", top: "green" }).at(-310, -260).scaled(0.64),
			person("guard", "ninja", { clothes: "robe", top: "black" }).at(315, -260).scaled(0.64),
			strew(
				[-220, -340, 220, -200],
				62,
				5,
				"teapot",
				hid(4, "moon-cake"),
				"folding-hand-fan",
				"mirror",
				hid(5, "moon-cake"),
				"lotus",
			),
			strew(
				[-360, -525, 360, -350],
				62,
				7,
				"scroll",
				hid(6, "moon-cake"),
				"cat",
				"sewing-needle",
				"ring",
				hid(7, "moon-cake"),
				"spider",
				"amphora",
				"gem-stone",
				"hair-pick",
				hid(8, "moon-cake"),
				"candle",
				"peach",
				"dagger",
				"long-drum",
				hid(9, "moon-cake"),
				"tropical-fish",
				"crown",
				"teacup-without-handle",
				hid(10, "moon-cake"),
				"parrot",
				"tulip",
			),
		],
	}),
});
