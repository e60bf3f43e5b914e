import { Level5020 } from "../../game/subLevelCode5/clickFindLevels";
import { laugh, shakeHead, sleep, sulk, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { riverside } from "../kit/places";
import { at, disc, line, markup, oval, picture, shape } from "../kit/shapes";
import {
	airFryer,
	crate,
	drone,
	fishingRod,
	powerBank,
	ringLight,
	selfieStick,
	sharedBike,
	smartWatch,
	tablet,
	vrGoggles,
} from "../kit/things";
import { boatOnly } from "../kit/things/boats";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { beast, inDepth, laid, nearest } from "../scene/crowd";
import { put } from "../scene/findScene";
import { onlooker } from "../scene/people";
import { thing } from "../scene/thing";

/** Brings the fish their worm. */
const feeder = picture("feeding drone", 100, 118, () =>
	[line("M50 50V76", "#5b6573", 3), markup(drone()), at(28, 70, markup(icon("worm", 46)))].join(""),
);

/** As large as a house, for the bath of a giant. */
const giantDuck = picture("giant duck", 150, 130, () =>
	[
		shape("M8 74Q30 86 54 76H132Q148 78 142 100Q134 128 92 128H52Q10 128 8 74z", "#ffd21f"),
		disc(92, 44, 40, "#ffd21f"),
		shape("M120 40Q148 34 146 48Q142 62 118 60z", "#ff7a2b"),
		disc(104, 32, 7, "#2b2b33"),
		disc(106, 30, 2.4, "#ffffff"),
		line("M46 94Q66 114 92 96", "#e8a90c", 6),
	].join(""),
);

/** Somebody stands on two jets of water. */
const flyer = picture("flying on water", 100, 190, () =>
	[
		line("M38 92Q30 140 24 180M62 92Q70 140 76 180", "#ffffff", 13),
		line("M38 92Q32 140 28 180M62 92Q68 140 72 180", "#8fd6f5", 5),
		oval(50, 180, 46, 9, "#ffffff"),
		at(2, 4, markup(icon("man-dancing", 96))),
	].join(""),
);

export default level(Level5020, () => ({
	row: {
		configId: 5020,
		levelName: "怀旧钓鱼",
		title: "1980年的河边，鱼都笑了！找出12样后来才有的",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	...clickScene(Level5020, {
		lastWord: ["grandpa", "机器人钓了一桶，我钓了只拖鞋！", "oldMan"],
		place: riverside(),
		things: [
			sought("无人机喂鱼", feeder, -236, 450, 104, -6),
			put("dove", -60, 440, 60),
			put("kite", 120, 468, 80, 10),
			put("hut", -150, 282, 104),
			sought("共享单车", sharedBike(), 40, 268, 104),
			put("ox", 196, 256, 74),
			sought("大黄鸭", giantDuck, -266, 150, 136),
			put("swan", -160, 88, 62),
			onlooker("boatman", "man-beard", { clothes: "tunic", top: "brown" }).at(-40, 92).scaled(0.32),
			onlooker("son", "boy", { build: "small", top: "red" }, wave()).at(24, 98).scaled(0.38),
			put(boatOnly("canoe"), -6, 132, 150),
			sought("水上飞人", flyer, 204, 150, 74),
			put("duck", 322, 84, 62),
			put("duck", 262, 62, 46),
			put("lotus", 220, -10, 60),
			beast("tropical-fish", 40, -44, 96, laugh()),
			beast("blowfish", -320, 22, 84, laugh()),
			under(
				put("fish", -120, -24, 104),
				sought("防水手表", smartWatch(), -120, -28, 56),
				put("worm", -140, -312, 66),
			),
			inDepth(
				[
					onlooker(
						"grandpa",
						"old-man",
						{ clothes: "tunic", top: "green", pose: "sits", holds: icon("thong-sandal", 90) },
						sulk(),
						shakeHead(),
					)
						.at(-196, -238)
						.scaled(0.52),
					thing("grandpa's rod", fishingRod()).mirrored().at(-300, -96),
				],
				[
					// It has caught more than its bucket holds, and grandpa's stays empty.
					put("fish", -112, -214, 56, -60),
					put("fish", -32, -214, 56, -120),
					put("bucket", -72, -250, 80),
					sought("机器人钓友", "robot", -72, -184, 92),
					thing("robot's rod", fishingRod()).at(18, -104),
				],
				[
					onlooker("father", "man", { clothes: "tshirt", top: "white", pose: "sits" }, sleep())
						.at(146, -232)
						.scaled(0.52),
					sought("VR钓鱼", vrGoggles(), 146, -72, 92),
					thing("father's rod", fishingRod()).at(250, -90),
				],
				onlooker("girl", "girl", { clothes: "frock", top: "orange", build: "small" }, laugh())
					.at(304, -300)
					.scaled(0.56),
				[put("rock", -326, -352, 78), sought("钓鱼直播", ringLight(), -326, -264, 76)],
				put("bucket", -226, -332, 84),
				laid(
					crate({ style: "wood", width: 96, height: 50 }),
					36,
					-329,
					sought("空气炸锅", airFryer(), 0, 0, 66),
				),
				put("frog", -66, -352, 66),
				sought("青蛙自拍", selfieStick(), -32, -318, 56),
				sought("看屏找鱼", tablet("fish"), 150, -296, 84),
				sought("充电宝", powerBank(), 112, -352, 52),
				put("basket", 222, -348, 88),
				put("crab", 340, -350, 56),
			),
			nearest("rock", "basket", "herb"),
		],
	}),
}));
