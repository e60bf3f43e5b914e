import { Level5020 } from "../../game/subLevelCode5/clickFindLevels";
import { cheer, laugh, shakeHead, sulk, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { riverside } from "../kit/places";
import { at, disc, line, markup, oval, picture, shape } from "../kit/shapes";
import {
	airFryer,
	crate,
	drone,
	fishingRod,
	selfieStick,
	sharedBike,
	smartWatch,
	tablet,
	vrGoggles,
} from "../kit/things";
import { boatOnly } from "../kit/things/boats";
import { qrCode } from "../kit/things/qrCode";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { beast, laid, nearest, wearer } from "../scene/crowd";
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
	card: { at: [-96, -200], width: 500 },
	...clickScene(Level5020, {
		lastWord: ["grandpa", "机器人钓了一桶，我钓了只拖鞋！", "oldMan"],
		place: riverside({ time: "dusk" }),
		things: [
			sought("无人机喂鱼", feeder, -236, 440, 120, -6),
			put("dove", -60, 440, 60),
			put("kite", 120, 468, 80, 10),
			put("hut", -130, 282, 104),
			put("ox", 244, 256, 80),
			sought("大黄鸭", giantDuck, -262, 170, 170),
			onlooker("boatman", "man-beard", { clothes: "tunic", top: "brown" }).at(-40, 92).scaled(0.32),
			onlooker("son", "boy", { build: "small", top: "red" }, wave()).at(24, 98).scaled(0.38),
			put(boatOnly("canoe"), -6, 132, 150),
			sought("船上自拍", selfieStick(), 76, 206, 54),
			sought("水上飞人", flyer, 170, 160, 100),
			beast("blowfish", 300, 130, 76, laugh()),
			beast("tropical-fish", 26, -16, 92, laugh()),
			sought("鱼喝奶茶", "bubble-tea", -44, 30, 72, 16),
			under(
				put("fish", -150, 30, 96),
				sought("防水手表", smartWatch(), -150, 26, 54),
				put("worm", 42, -372, 62),
			),
			// He has no rod, but what a fish!
			wearer(
				onlooker("father", "man", { clothes: "tshirt", top: "white" }, cheer()).at(304, -180).scaled(0.66),
				sought("VR钓鱼", vrGoggles(), 304, 50, 116),
			),
			onlooker("girl", "girl", { clothes: "frock", top: "orange", build: "small" }, laugh())
				.at(-82, -226)
				.scaled(0.7),
			// Its bucket is full, and the line pulls again.
			thing("robot's rod", fishingRod()).at(120, -84).scaled(1.1, 1.6),
			sought("钓上单车", sharedBike(), 186, -112, 136, 14),
			sought("机器人钓友", "robot", 20, -226, 200),
			onlooker(
				"grandpa",
				"old-man",
				{ clothes: "tunic", top: "green", pose: "sits", holds: icon("thong-sandal", 110) },
				sulk(),
				shakeHead(),
			)
				.at(-226, -390)
				.scaled(0.92),
			thing("grandpa's rod", fishingRod()).mirrored().at(-318, -98).scaled(-0.9, 1.8),
			laid(
				crate({ style: "wood", width: 110, height: 50 }),
				-44,
				-384,
				put("fish", 4, 48, 60, 80),
				sought("现钓现炸", airFryer(), 0, 0, 84),
			),
			put("fish", 106, -270, 70, -60),
			put("fish", 156, -264, 70, -120),
			put("bucket", 130, -328, 120),
			sought("扫码买鱼", qrCode(), 136, -336, 50),
			put("cat", 316, -300, 120),
			sought("猫的电子鱼", tablet("fish"), 250, -332, 96),
			nearest("rock", "basket", "herb"),
		],
	}),
}));
