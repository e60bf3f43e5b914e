/*
 * Builds a search puzzle in a single picture of a crossing, where thirteen things that don't
 * belong on the road are to be found. The lanes are laid down first, and inDepth then takes the
 * traffic in rows from the far lanes to the near ones, so that nearer vehicles cover those behind.
 * Within a row the order decides who sits in something and who sits on it. Taxi, wheels, shades
 * and the woman with the cart are there for the scene and don't count as finds.
 */
import { Level5032 } from "../../game/subLevelCode5/clickFindLevels";
import { laugh, posing, push, sleep } from "../kit/figures";
import { icon } from "../kit/icons";
import { crossroads } from "../kit/places";
import { box, faint, hang, oval, picture, times } from "../kit/shapes";
import { car } from "../kit/things";
import { bananaPeel } from "../kit/things/bananaPeel";
import { boatOnly } from "../kit/things/boats";
import { level } from "../level";
import { clickScene, refined, sought } from "../scene/clickScene";
import { folk, inDepth } from "../scene/crowd";
import { put } from "../scene/findScene";
import { thing } from "../scene/thing";

/**
 * The top of the island is painted last, because it has to cover the upper ends of the red
 * stripes. On the lanes the near dashes are 50 by 9 and the far ones 34 by 5, which gives the road
 * its depth.
 */
export default level(Level5032, () => {
	/** The policeman stands on it in the middle of the crossing. */
	const island = picture(
		"island",
		150,
		64,
		() =>
			box(0, 16, 150, 32, "#ffffff") +
			oval(75, 48, 75, 16, "#ffffff") +
			times(4, (i) => box(10 + i * 38, 20, 18, 40, "#f0464d")) +
			oval(75, 16, 75, 16, "#fff6dc"),
	);

	/** Two lanes to the left and two to the right, the wider the nearer. */
	const lanes = picture("lanes", 900, 280, () =>
		[
			times(15, (i) => box(i * 62, 10, 34, 5, "#e8edf2")),
			box(0, 98, 900, 5, "#f2c14e"),
			box(0, 108, 900, 5, "#f2c14e"),
			times(11, (i) => box(i * 86 - 20, 222, 50, 9, "#f4f7fa")),
		].join(""),
	);
	/** Below what would hover otherwise. */
	const shade = picture("shade on the road", 100, 18, () => faint(0.4, oval(50, 9, 49, 8, "#1f2638")));

	/** So full that the bed behind it isn't seen through its side. */
	const fullCart = picture(
		"full shopping cart",
		130,
		130,
		() =>
			hang(icon("leafy-green", 58), 56, 42) +
			hang(icon("leafy-green", 58), 86, 46) +
			hang(icon("shopping-cart", 130), 65, 65),
	);

	// Whoever presses the driver means what he drives.
	const sitter = folk(
		"man-curly-hair",
		256,
		-140,
		{ top: "orange", pose: "sits", shadow: false },
		laugh(),
	).scaled(0.38);
	// Listed before the tub, which therefore hides his legs. The wheels at -322 and -138 have
	// their middle at his -230, so man, wheels and tub have to be moved as one.
	const bather = folk("man-bald", -230, -276, { clothes: "trunks", shadow: false }, laugh()).scaled(0.86);
	// Sleeps in both of his poses, so he doesn't wake when the other one is used. He comes before
	// the bed in his row, whereas the driver of the sofa comes after it, to sit on top.
	const sleeper = folk(
		"man-blonde-hair",
		288,
		-276,
		{ pose: "lies", top: "sky", shadow: false },
		sleep(),
		sleep(),
	).scaled(0.5);

	// Thirteen sought entries answer to the title. The policeman gets his id through called, and
	// lastWord finds its speaker by that name. A shade is listed before the thing that hovers over
	// it and shares its position across, so the two need moving together.
	return {
		row: {
			configId: 5032,
			levelName: "交通检查",
			title: "交警叔叔今天特别忙！找出13样不该上路的",
			time: 120,
			tipType: "D",
		},
		card: { at: [-10, 70], width: 620 },
		...clickScene(Level5032, {
			lastWord: ["police", "泡澡可以，先系安全带！", "man"],
			isCrowd: false,
			marker: true,
			place: crossroads({ seed: 6 }),
			things: [
				sought("路过的飞碟", "flying-saucer", -196, 330, 130),
				put(shade, -156, 108, 74),
				sought("滑雪的", "skier", -156, 152, 96),
				thing("", lanes).at(0, -166),
				inDepth(
					// The far lanes drive to the left, the jam grows towards us.
					[
						put(car({ style: "taxi", left: true }), 292, 6, 176),
						sought("小船", boatOnly("sailboat"), 290, 86, 120),
					],
					[
						put(car({ left: true, color: "#7fc4b4" }), -318, 6, 176),
						sought("开车的猫", "cat-face", -326, 46, 84),
					],
					[put(shade, 176, -40, 100), sought("旋转木马", "carousel-horse", 176, 20, 118)],
					[put(shade, -100, -72, 110), sought("骑马上班", "horse-racing", -100, -14, 134)],
					[
						sought("火箭", "rocket", 352, -84, 110, 45),
						refined(sought("沙发", "couch-and-lamp", 280, -96, 170), { also: sitter }),
						sitter,
					],
					[
						thing("island", island).at(44, -230).scaled(1.7, 1.3),
						folk(
							"man-police-officer",
							36,
							-206,
							{ clothes: "uniform", top: "navy", shadow: false },
							posing(
								{ handL: [126, 212], handR: [96, 240], legL: -16, legR: 18, lean: -7, head: -4 },
								{ face: "shocked", watches: "down left" },
							),
							posing(
								{ handL: [70, 40], handR: [124, 196], lean: 4, head: 5 },
								{ face: "cross", watches: "left" },
							),
						)
							.scaled(1.06)
							.called("police"),
					],
					// The near ones drive to the right, and he can't believe it.
					[
						bather,
						put("wheel", -322, -336, 84),
						put("wheel", -138, -336, 84),
						refined(sought("澡盆车", "bathtub", -232, -214, 346), { also: bather }),
					],
					[sleeper, refined(sought("床也上路", "bed", 276, -234, 256), { also: sleeper })],
					[sought("乌龟飙车", "turtle", -56, -312, 124)],
					sought("香蕉皮", bananaPeel(), 32, -332, 62),
					[
						folk("old-woman", 108, -382, { clothes: "frock", top: "purple" }, push(), push()).scaled(0.46),
						sought("购物车", fullCart, 218, -316, 130),
					],
				),
			],
		}),
	};
});
