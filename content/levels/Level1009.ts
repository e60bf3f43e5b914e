import { Level1009 } from "../../game/subLevelCode1/findSpotLevels";
import { ail, change, cry, eat, shock, sulk, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { shop } from "../kit/places";
import { level } from "../level";
import { beast, carrying, folk, foreground, inDepth, row, stocked } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level1009, () => ({
	row: {
		configId: 1009,
		levelName: "绿色食物",
		title: "医生说多吃绿的：\n找出12种绿色食物",
		time: 120,
		tipType: "D",
	},
	scene: findScene({
		place: shop({ only: ["sign"] }),
		// He has eaten up all twelve.
		afterwards: {
			place: shop(),
			who: [
				person(
					"",
					"man",
					{ clothes: "suit", top: "white", wears: icon("stethoscope", 84), holds: icon("clipboard", 100) },
					{ idle: shock },
				)
					.at(-200, -260)
					.scaled(1.1),
				person("man-bald", "man-bald", { build: "fat", top: "orange", skin: "green" }, { idle: ail() })
					.at(100, -320)
					.scaled(1.25),
				thing("", icon("broccoli", 120)).at(290, -440),
				thing("", icon("leafy-green", 140)).at(-90, -470),
				thing("", icon("cucumber", 120)).at(-250, -460),
			],
			lastWord: ["man-bald", "医生，我脸都吃绿了……", "man"],
		},
		things: [
			put("cut-of-meat", -50, 458, 66),
			put("hamburger", 40, 458, 66),
			stocked(
				-190,
				-165,
				360,
				90,
				["bread", hid(1, "broccoli"), "cheese-wedge"],
				["egg", "pizza", hid(3, "pea-pod"), "doughnut"],
				["carrot", hid(2, "cucumber"), "tomato"],
				["eggplant", "potato", "honey-pot", "onion"],
			),
			stocked(
				190,
				-165,
				360,
				90,
				["birthday-cake", "cupcake", hid(4, "kiwi-fruit")],
				["red-apple", hid(5, "pear"), "strawberry", "lemon"],
				["banana", hid(6, "avocado"), "peach", "grapes"],
				["cookie", "tangerine", "cherries", "mango"],
			),
			inDepth(
				folk(
					"man",
					-290,
					-300,
					{ clothes: "suit", top: "white", wears: icon("stethoscope", 84), holds: icon("clipboard", 80) },
					talk(),
				),
				folk(
					"man-bald",
					-120,
					-330,
					{ build: "fat", top: "orange", holds: icon("poultry-leg", 90) },
					eat(),
					change({ look: { skin: "green", holds: icon("leafy-green", 90) }, face: "sick" }),
				),
				hid(7, "leafy-green", -24, -345, 74),
				carrying(
					folk("woman-curly-hair", 60, -280, { top: "purple", clothes: "frock", hair: "brown" }, sulk()),
					{
						head: put("pineapple", 0, 0, 80),
					},
				),
				folk("boy", 190, -360, { build: "small", top: "red", hair: "black" }, cry(), cry()),
				beast("rabbit", 310, -330, 130, eat()),
				hid(8, "bell-pepper", 170, -408, 70),
				[put("shopping-cart", -230, -440, 170), ...row(-300, -180, -400, 70, "french-fries", "popcorn")],
				hid(9, "lime", -320, -459, 70),
				put("hot-dog", -110, -420, 76),
				put("jack-o-lantern", -20, -450, 110),
				hid(10, "green-apple", 40, -424, 70),
				put("croissant", 140, -450, 96),
				hid(11, "melon", 232, -450, 78),
				put("shrimp", 338, -486, 78),
				put("chocolate-bar", -130, -508, 85),
				put("candy", 40, -490, 75),
				hid(12, "olive", 288, -468, 70),
			),
			foreground("shopping-cart", "glass-of-milk", "popcorn", "pancakes", "basket"),
		],
	}),
}));
