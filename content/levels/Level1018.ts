import { Level1018 } from "../../game/subLevelCode1/findCollectLevels";
import { laugh, posing, shiver, shock } from "../kit/figures";
import { icon } from "../kit/icons";
import { bathroom, partOf } from "../kit/places";
import { at, disc, faint, hang, line, picture, shape, times } from "../kit/shapes";
import { bathtub, curtain, towel } from "../kit/things";
import { otherWay } from "../kit/turned";
import { level } from "../level";
import { collectScene, wanted } from "../scene/collectScene";
import { carrying, folk, inDepth, onBoard, onHooks, row } from "../scene/crowd";
import { before, later, put } from "../scene/findScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level1018, () => {
	const rubberDuck = picture(
		"rubber duck",
		100,
		100,
		() =>
			shape("M8 56Q12 94 52 94Q94 94 94 60Q94 46 86 44Q80 58 62 56Q60 52 40 52Q20 62 8 56z", "#ffd02e") +
			disc(40, 34, 25, "#ffd02e") +
			shape("M20 34Q4 32 4 42Q14 50 26 44z", "#ff7d2e") +
			disc(36, 28, 4.5, "#3a2a2a") +
			shape("M50 66Q66 84 82 64Q66 60 50 66z", "#f0b21c"),
	);
	/** A cap for the shower: a bag with an elastic. */
	const showerCap = picture(
		"shower cap",
		100,
		76,
		() =>
			shape("M8 60Q-4 26 24 18Q36 -2 58 6Q84 2 90 26Q104 40 92 60z", "#ff9fc0") +
			times(5, (i) => disc(24 + i * 14, i % 2 ? 22 : 38, 6, "#ffffff")) +
			times(9, (i) => disc(10 + i * 10, 63, 8, "#ffd3e2")) +
			line("M8 62H92", "#f06a98", 4),
	);
	const hungTowel = picture("hung towel", 100, 100, () => hang(towel("#ffd3df", "#ef5f86"), 50, 50, 0.11));
	/** Whoever takes a bath there stands in his own light. */
	const drawn = picture(
		"somebody behind the curtain",
		290,
		340,
		() =>
			hang(curtain({ width: 290, height: 340, color: "#7fc8e8" }), 145, 170) +
			at(
				30,
				-62,
				faint(
					0.56,
					// A long snout full of teeth, a back of spikes, and a brush for all of them.
					shape(
						"M62 322L70 250Q52 200 70 150L62 142L76 132L70 118L84 110L82 94Q92 70 112 66Q118 52 130 60Q140 60 142 72L190 84Q198 90 190 98L182 98L178 106L172 97L164 97L160 106L153 97L145 98L141 108L133 100L138 114L144 107L150 115L158 108L163 116L170 109L186 112Q188 124 176 126L132 132Q140 160 138 178L168 162L164 148L172 148L178 154L184 150L186 164L146 200Q146 220 138 246L144 304L164 312V322H116L108 262L96 262L98 322z",
						"#1d4f78",
					) +
						shape("M72 214Q24 236 20 300Q8 270 22 236L10 232L28 220L20 210L42 204L36 192L72 180z", "#1d4f78"),
				),
				1.24,
			),
	);
	/** It runs from the pipe of the shower to the wall. */
	const pulled = curtain({ width: 290, height: 330, color: "#7fc8e8", open: true });

	return {
		row: {
			configId: 1018,
			levelName: "浴室奇遇",
			title: "谁在浴帘后面？\n找齐12样浴室小用品",
			time: 120,
			tipType: "E",
		},
		card: { at: [-110, -40], width: 540 },
		...collectScene({
			place: bathroom(),
			icons: "props/1018_p",
			afterwards: {
				place: bathroom({ without: ["bathtub", "basin", "toilet"] }),
				who: [
					person("mother", "woman", { clothes: "robe", top: "purple" }, { idle: shock }).at(-278, -250),
					person("father", "man-beard", { clothes: "robe", top: "orange" }, { idle: shiver() }).at(-80, -240),
					thing("classmate", otherWay(icon("t-rex", 400))).at(180, -150),
					thing("cap", icon("billed-cap", 120)).at(244, 20),
					person("son", "boy", { clothes: "trunks", build: "small", shadow: false }, { idle: laugh() })
						.at(20, -380)
						.scaled(1.1),
					thing("tub", bathtub({ width: 600, height: 270 })).at(60, -390),
					thing("duck", rubberDuck).at(-110, -258),
				],
				lastWord: ["son", "别怕！\n它是我同学", "boy"],
			},
			things: [
				onBoard(
					-366,
					-96,
					436,
					66,
					"cheese-wedge",
					wanted(5, "海绵", "点奶酪中间的海绵", "sponge"),
					before(put("cheese-wedge", 0, 0)),
					"potted-plant",
				),
				row(
					-70,
					70,
					326,
					56,
					wanted(8, "沐浴露", "点窗台上的沐浴露", "lotion-bottle"),
					before(put("cactus", 0, 0)),
				),
				onHooks(
					246,
					360,
					420,
					62,
					wanted(7, "马桶吸", "点花洒旁边挂着的马桶吸", "plunger"),
					wanted(4, "浴巾", "点马桶吸旁边的浴巾", hungTowel),
				),
				onBoard(150, 370, 236, 58, "spiral-shell", "candle", "baby-bottle", before(put("candle", 0, 0))),
				put("watermelon", -104, -450, 92),
				put("ring-buoy", -158, -438, 124, 12),
				row(
					-336,
					-216,
					26,
					60,
					wanted(11, "剃须刀", "点洗手台上的剃须刀", "razor"),
					before(put("alarm-clock", 0, 0)),
				),
				later(wanted(12, "小鸭子", "浴帘往左拉开，再点小鸭子", rubberDuck, 214, 22, 76)),
				thing("12_2", drawn).at(216, 10),
				thing("12_1", partOf(bathroom(), 216, 10, 294, 346))
					.at(216, 10)
					.holding(
						thing("guest", otherWay(icon("t-rex", 200))).at(-2, 40),
						thing("rim", partOf(bathroom(), 216, -60, 294, 196)).at(0, -70),
						thing("open", pulled),
					)
					.hidden(),
				inDepth(
					carrying(
						folk(
							"woman",
							-190,
							-266,
							{
								clothes: "tunic",
								top: "purple",
								pattern: "dots",
								trim: "white",
								face: "shocked",
							},
							posing({ handL: [74, 190], handR: [76, 196], head: -4 }, { face: "shocked", watches: "right" }),
							shock(),
						).scaled(0.78),
						{
							head: wanted(3, "梳子", "点姑娘头发上的梳子", "hair-pick", 8, -6, 70, -14),
						},
					),
					carrying(
						folk(
							"man-beard",
							-20,
							-320,
							{ top: "orange", pattern: "stripes", trim: "white" },
							posing({ handL: [20, 120], handR: [166, 150], lean: 6 }, { face: "scared", watches: "right" }),
							shiver(),
						).scaled(0.92),
						{
							head: wanted(9, "卷纸", "点爸爸头上的卷纸", "roll-of-paper", 0, 0, 84),
						},
					),
					carrying(
						folk(
							"boy",
							-258,
							-310,
							{ top: "green", pattern: "checks", trim: "white", build: "small" },
							posing({ handL: [96, 96], handR: [140, 128], lean: 5 }, { face: "startled", watches: "right" }),
						),
						{
							left: wanted(1, "牙刷", "点弟弟手里的牙刷", "toothbrush", 4, 22, 76, 60),
						},
					),
					[
						put("dog", 190, -290, 140),
						wanted(6, "拖鞋", "点狗狗叼着的拖鞋", "thong-sandal", 126, -284, 66, 30),
					],
					[
						put("teddy-bear", 326, -270, 130),
						wanted(10, "浴帽", "点小熊头上的浴帽", showerCap, 326, -214, 84),
					],
					[
						before(put("bubbles", 96, -334, 80)),
						wanted(2, "肥皂", "点地上泡泡里的肥皂", "soap", 122, -344, 62),
					],
					put("turtle", 262, -340, 74),
					// Somebody has dropped it all where he stood.
					[
						put("t-shirt", -272, -414, 96, -14),
						put("socks", -206, -416, 76, 16),
						put("backpack", -240, -462, 150),
					],
				),
			],
		}),
	};
});
