import { Level1007 } from "../../game/subLevelCode1/findSpotLevels";
import { carry, eat, fly, posing, run, shock, watching } from "../kit/figures";
import { icon } from "../kit/icons";
import { villageRoad } from "../kit/places";
import { at, cutTo, hang, picture } from "../kit/shapes";
import { table } from "../kit/things";
import { level } from "../level";
import { beast, carrying, folk, foreground, inDepth, row } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

/** The end of its bone is in somebody's mouth. */
const bitten = picture("leg between teeth", 100, 94, () =>
	cutTo(0, 0, 100, 94, at(50, 43, hang(icon("poultry-leg", 100), 0, 0), 1, 45)),
);

export default level(Level1007, () => ({
	row: {
		configId: 1007,
		levelName: "全村吃席",
		title: "开席啦！找出10只\n被抢走的大鸡腿",
		time: 120,
		tipType: "D",
	},
	card: { at: [20, -40], width: 620 },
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
				thing("", icon("chicken", 210)).at(-220, -256),
				...[4, 3, 2, 1].flatMap((count, row) =>
					Array.from({ length: count }, (_, i) =>
						thing("", icon("poultry-leg", 130)).at(100 + (i - (count - 1) / 2) * 104, -296 + row * 66),
					),
				),
			],
			lastWord: ["man-cook", "十条腿？我只炖了一只鸡！", "man"],
		},
		things: [
			beast("eagle", 40, 350, 130, fly()),
			hid(1, "poultry-leg", 44, 386, 64, 20),
			put("balloon", -290, 420, 74),
			put("balloon", -250, 390, 74, 10),
			put("cat", -222, 190, 88),
			hid(2, bitten, -273, 189, 64, -63),
			put("rooster", 236, 164, 88),
			hid(10, bitten, 179, 177, 62, -63),
			inDepth(
				folk(
					"man-white-hair",
					-284,
					-185,
					{ clothes: "tunic", top: "red" },
					posing(
						{ handL: [70, 40], handR: [112, 150], lean: -5 },
						{ face: "laughing", watches: "down right" },
					),
				),
				folk("woman-with-veil", -162, -150, { clothes: "gown", top: "white" }, shock()),
				folk(
					"man-red-hair",
					-56,
					-180,
					{ clothes: "suit", top: "black", wears: icon("rosette", 70) },
					shock(),
				),
				carrying(folk("old-woman", 250, -165, { top: "purple" }, watching("down left", carry())), {
					right: hid(4, "poultry-leg", -2, 24, 68, 135),
				}),
				[
					thing("table", table({ width: 360, height: 230, cloth: "#e0503c" })).at(-178, -260),
					thing("second table", table({ width: 360, height: 230, cloth: "#e0503c" })).at(178, -260),
					...row(-350, -70, -160, 78, "steaming-bowl", "pot-of-food", hid(5, "poultry-leg")),
					...row(180, 360, -160, 78, "cooked-rice", "beer-mug"),
				],
				[beast("dog", -98, -486, 190, run()), hid(6, bitten, -172, -415, 92, -45)],
				// He has it by its tail.
				carrying(
					folk(
						"man-cook",
						136,
						-470,
						{ clothes: "apron", top: "white", face: "shocked" },
						posing(
							{ handL: [150, 122], handR: [96, 216], lean: 7, head: 8, legL: -16, legR: 14, crouch: 8 },
							{ watches: "down left", face: "angry", carries: true },
						),
						shock(),
					).scaled(1.1),
					{ head: hid(8, "poultry-leg", 6, -20, 76) },
				),
				folk(
					"boy",
					-296,
					-400,
					{ build: "small", top: "green", hair: "brown", holds: icon("chopsticks", 70) },
					posing({ handL: [60, 30], handR: [124, 176], lean: -4 }, { face: "laughing" }),
				).scaled(0.7),
				carrying(
					folk(
						"girl",
						312,
						-420,
						{ build: "small", top: "pink", clothes: "frock", hair: "black" },
						watching("left", carry()),
					),
					{ left: hid(7, "poultry-leg", 0, 27, 76, 135) },
				),
				[beast("pig", 290, -530, 150, eat()), hid(3, bitten, 201, -482, 74, -45)],
				[beast("raccoon", -270, -530, 120, eat()), hid(9, bitten, -322, -482, 70, -55)],
			),
			foreground("goose", "leafy-green", "basket", "jack-o-lantern"),
		],
	}),
}));
