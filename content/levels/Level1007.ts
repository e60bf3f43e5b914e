/*
 * Builds a village feast from which ten drumsticks have been carried off by guests and animals.
 * One drumstick is drawn afresh with its end cut away, for those held in a mouth; the others use
 * the plain icon. The scene then pairs the finds with their thieves, mostly by listing the two
 * side by side with matching places. Moving a thief therefore means moving its drumstick too,
 * except where carrying ties the two together.
 */
import { Level1007 } from "../../game/subLevelCode1/findSpotLevels";
import { byHandle } from "../kit/byHandle";
import { fly, posing, run, shock } from "../kit/figures";
import { icon } from "../kit/icons";
import { villageRoad } from "../kit/places";
import { at, cutTo, hang, line, oval, picture, shape } from "../kit/shapes";
import { table } from "../kit/things";
import { level } from "../level";
import { beast, carrying, folk, foreground, inDepth, row } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

/**
 * The icon is turned by 45 degrees about 50,43 and then cut to 100 by 94, which trims the parts
 * that swing past the frame. Finds 2, 3, 6, 9 and 10 use it, and each gives hid a further angle,
 * such as -45 or -63, to set the drumstick in its thief's mouth. Changing the 45 here would turn
 * all five.
 */
export default level(Level1007, () => {
	/** The end of its bone is in somebody's mouth. */
	const bitten = picture("leg between teeth", 100, 94, () =>
		cutTo(0, 0, 100, 94, at(50, 43, hang(icon("poultry-leg", 100), 0, 0), 1, 45)),
	);

	/** He has run out with it. */
	const ladle = byHandle(
		picture(
			"ladle",
			80,
			190,
			() =>
				line("M40 186V70", "#8b94a3", 12) +
				line("M38 182V74", "#dfe6ee", 4) +
				shape("M4 30H76Q74 82 40 82T4 30z", "#aab4c2") +
				oval(40, 30, 36, 12, "#6f7a8b"),
		),
		0,
		0.36,
	);

	// The heap shown afterwards has 4 + 3 + 2 + 1 = 10 drumsticks, as many as the title asks for.
	// Each layer is centred on x 100: with four in it, i = 0 gives 100 - 1.5 * 104 = -56 and i = 3
	// gives 256, while the single top one lands on 100, at -296 + 3 * 66 = -98. Inside that
	// callback row is the layer's index and hides the imported helper of the same name. Numbers
	// given within carrying count from the carrier, so 0,0 is a place on her head and not the
	// middle of the scene.
	return {
		row: {
			configId: 1007,
			levelName: "全村吃席",
			title: "开席啦！找出10只\n被抢走的大鸡腿",
			time: 120,
			tipType: "D",
		},
		card: { at: [-10, -50], width: 750 },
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
					thing("", icon("chicken", 210)).at(-220, -262),
					thing("", table({ width: 690, height: 190, cloth: "#e0503c" })).at(0, -440),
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
				put("rooster", 300, 156, 88),
				hid(10, bitten, 243, 169, 62, -63),
				inDepth(
					carrying(
						folk(
							"woman-with-veil",
							-296,
							-204,
							{ clothes: "gown", top: "white" },
							posing(
								{ handL: [104, 214], handR: [100, 220], lean: 5 },
								{ watches: "down right", face: "shocked", carries: true },
							),
						),
						{ head: hid(4, "poultry-leg", 0, 0, 76) },
					),
					[
						thing("table", table({ width: 330, height: 190, cloth: "#e0503c" })).at(216, -190),
						...row(60, 360, -104, 84, "steaming-bowl", "pot-of-food", hid(5, "poultry-leg")),
					],
					carrying(
						folk(
							"man-cook",
							74,
							-420,
							{ clothes: "apron", top: "white", face: "shocked", holds: ladle },
							posing(
								{ handL: [146, 92], handR: [116, 196], lean: 14, head: 0, legL: -22, legR: 22 },
								{ watches: "down left", face: "angry", carries: true },
							),
							shock(),
						).scaled(1.42),
						{ head: hid(8, "poultry-leg", -58, 18, 90) },
					),
					// It is off with the largest one.
					[beast("dog", -176, -500, 330, run()), hid(6, bitten, -302, -376, 160, -45)],
					[beast("pig", 262, -520, 230, run()), hid(3, bitten, 126, -446, 110, -45)],
					[beast("goose", 40, -530, 150, run()), hid(9, bitten, -30, -404, 80, -55)],
					hid(7, "poultry-leg", 330, -330, 84),
				),
				foreground("leafy-green", "basket"),
			],
		}),
	};
});
