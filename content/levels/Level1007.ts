import { Level1007 } from "../../game/subLevelCode1/findSpotLevels";
import { adore, cheer, drink, eat, fly, laugh, run, shock, talk, think } from "../kit/figures";
import { icon } from "../kit/icons";
import { villageRoad } from "../kit/places";
import { table } from "../kit/things";
import { level } from "../level";
import { beast, carrying, folk, foreground, inDepth, row } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level1007, () => ({
	row: {
		configId: 1007,
		levelName: "全村吃席",
		title: "开席啦！找出10只\n被抢走的大鸡腿",
		time: 120,
		tipType: "D",
	},
	scene: findScene({
		place: villageRoad(),
		// What he has cooked.
		afterwards: {
			who: [
				person("", "woman-with-veil", { clothes: "gown", top: "white" }, { idle: shock }).at(-245, -210),
				person("", "man-red-hair", { clothes: "suit", top: "black" }, { idle: shock }).at(-90, -200),
				person("man-cook", "man-cook", { clothes: "apron", top: "white" }, { idle: shock })
					.at(190, -230)
					.scaled(1.15),
				thing("", table({ width: 690, height: 190, cloth: "#e0503c" })).at(0, -440),
				...Array.from({ length: 10 }, (_, i) =>
					thing("", icon("poultry-leg", 120)).at(
						-110 + 205 * Math.cos((i * Math.PI) / 9),
						-300 + 165 * Math.sin((i * Math.PI) / 9),
					),
				),
				thing("", icon("chicken", 200)).at(-110, -264),
			],
			lastWord: ["man-cook", "十条腿？我只炖了一只鸡！", "man"],
		},
		things: [
			beast("eagle", 40, 350, 120, fly()),
			hid(1, "poultry-leg", 44, 386, 64, 20),
			put("balloon", -290, 420, 74),
			put("balloon", -230, 390, 74, 10),
			hid(2, "poultry-leg", -272, 194, 64),
			put("cat", -222, 190, 88),
			hid(10, "poultry-leg", 196, 166, 62),
			put("rooster", 236, 164, 88),
			hid(3, "poultry-leg", -104, 152, 64, -30),
			put("monkey", -60, 132, 88),
			inDepth(
				folk("woman-farmer", -320, -190, { top: "mint", clothes: "frock" }, talk()),
				folk("man-white-hair", -215, -190, { clothes: "tunic", top: "red" }, laugh()),
				folk("man-beard", -95, -190, { top: "blue", hair: "black" }, eat()),
				folk("woman-with-veil", 10, -190, { clothes: "gown", top: "white" }, adore()),
				folk("man-red-hair", 105, -190, { clothes: "suit", top: "black", wears: icon("rosette", 70) }),
				carrying(folk("old-woman", 215, -190, { top: "purple" }, think()), {
					head: hid(4, "poultry-leg", 0, -10, 68),
				}),
				folk("man-bald", 318, -190, { top: "yellow" }, drink()),
				[
					thing("table", table({ width: 716, cloth: "#e0503c" })).at(0, -250),
					...row(
						-300,
						300,
						-160,
						74,
						"steaming-bowl",
						"fish",
						hid(5, "poultry-leg"),
						"pot-of-food",
						"crab",
						"cooked-rice",
						"beer-mug",
					),
				],
				folk("boy", -290, -440, { build: "small", top: "green", hair: "brown" }, run()),
				hid(6, "poultry-leg", -222, -323, 70),
				beast("dog", -150, -450, 120, run()),
				folk("girl", 0, -450, { build: "small", top: "pink", clothes: "frock", hair: "black" }, cheer()),
				hid(7, "poultry-leg", 78, -424, 68),
				put("pig", 150, -430, 130),
				carrying(folk("man-cook", 292, -460, { clothes: "apron", top: "white" }, shock(), shock()), {
					head: hid(8, "poultry-leg", 0, 10, 68),
				}),
				put("firecracker", -60, -504, 96),
				put("watermelon", -330, -474, 109),
				hid(9, "poultry-leg", -306, -457, 70, 30),
				put("chopsticks", 40, -496, 80),
				put("peanuts", 170, -506, 66),
				put("wrapped-gift", 340, -504, 109),
			),
			foreground("goose", "leafy-green", "basket", "jack-o-lantern", "cow"),
		],
	}),
}));
