import { Level5046 } from "../../game/subLevelCode5/clickFindLevels";
import { carry, cheer, nod, posing, sulk } from "../kit/figures";
import { snowLand } from "../kit/places";
import { line, picture, shape } from "../kit/shapes";
import { unlit } from "../kit/shining";
import {
	airFryer,
	catHeadphones,
	drone,
	duckTongs,
	handWarmer,
	house,
	medal2022,
	robotDog,
	selfHeatingPot,
	selfieStick,
	smartWatch,
	snowDuck,
	table,
	vrGoggles,
} from "../kit/things";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { carrying, folk, inDepth, laid, nearest } from "../scene/crowd";
import { put } from "../scene/findScene";
import { hillside } from "../scene/hillside";
import { thing } from "../scene/thing";

/** The dog pulls the sled. */
const tow = picture("tow", 70, 20, () => line("M3 4Q40 20 67 14", "#b98b4a", 5));

const drift = unlit(
	picture(
		"snowdrift",
		340,
		90,
		() =>
			shape("M0 60Q60 8 150 20Q260 30 340 66Q250 92 150 86Q50 84 0 60z", "#6f80cf") +
			shape("M0 60Q60 8 150 20Q260 30 340 66Q240 44 150 44Q60 42 0 60z", "#8c9ce6"),
	),
);

/** Moonlight lies on the crests, and blue shade behind them. */
const banks = unlit(
	picture(
		"banks of snow",
		800,
		330,
		() =>
			shape("M0 60Q150 6 330 44T800 26V130Q520 60 330 96T0 120z", "#b9c6fb") +
			shape("M0 92Q170 40 340 74T800 60V190Q560 110 350 150T0 170z", "#8291df") +
			shape("M0 214Q190 130 420 196T800 176V330H0z", "#aebcf8") +
			line("M0 214Q190 130 420 196T800 176", "#dde5ff", 7),
	),
);

export default level(Level5046, () => ({
	row: {
		configId: 5046,
		levelName: "怀旧下雪",
		title: "1980年，雪人带了手机？\n找出13样后来才有的",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	card: { at: [-40, 16], width: 700 },
	...clickScene(Level5046, {
		lastWord: ["grandpa", "有机器人扫雪？怎么不早说！", "oldMan"],
		marker: true,
		place: snowLand({ time: "night", only: [] }),
		things: [
			put("dove", -60, 490, 60),
			sought("无人机", drone(), 60, 440, 100),
			hillside("#eaf4fb", [250, 60, -140]),
			thing(
				"house",
				house({ width: 320, height: 320, style: "chinese", color: "#d9a06e", roof: "#f8fcff", lit: true }),
			).at(-230, 270),
			put("cat", -270, 438, 66),
			put("red-paper-lantern", -96, 214, 66),
			thing("tow", tow).at(256, 186),
			sought("机器雪橇犬", robotDog("left"), 196, 196, 100),
			[
				put("sled", 318, 172, 104),
				folk("girl", 318, 180, { top: "yellow", build: "small", shadow: false, pose: "sits" }, cheer()),
			],
			[
				folk("woman", -250, 10, { clothes: "tunic", top: "red" }, nod()).scaled(0.5),
				...laid(
					table({ width: 220, height: 84 }),
					-246,
					-10,
					sought("自热火锅", selfHeatingPot(), -74, 0, 68),
					sought("空气炸锅", airFryer(), 66, 0, 68),
				),
			],
			thing("", banks).at(0, -390),
			// Snow on snow is only seen where one lies in the shade.
			thing("", drift).at(250, -190),
			thing("", drift).at(290, -350),
			thing("", drift).at(-130, -150).scaled(-0.8, 0.8),
			// The largest one sees more than all others.
			put("snowman-without-snow", 40, 50, 520),
			sought("雪人的VR眼镜", vrGoggles(), 42, 184, 168),
			put("snowman-without-snow", -138, -80, 180),
			put("snowman-without-snow", 262, -100, 230),
			sought("雪人的手表", smartWatch(), -112, 46, 50, 40),
			sought("猫耳耳机", catHeadphones(), 254, -37, 134),
			sought("2022冬奥金牌", medal2022(), -138, -95, 58),
			sought("自拍的雪人", selfieStick(), 346, -62, 54),
			inDepth(
				// It sweeps behind his back.
				[sought("铲雪机器人", "robot", -58, -224, 200), { ...put("broom", 26, -248, 110), held: true }],
				carrying(
					folk(
						"old-man",
						-234,
						-392,
						{ clothes: "robe", top: "navy" },
						posing(
							{ handR: [118, 62], handL: [74, 44], lean: 5, head: 6 },
							{ face: "alarmed", watches: "up right", carries: true },
						),
						sulk(),
					)
						.scaled(0.96)
						.called("grandpa"),
					{
						right: put("broom", -34, -36, 150),
					},
				),
				put(snowDuck(), 262, -350, 72),
				put(snowDuck(), 326, -336, 72),
				[
					put("wood", 44, -366, 90),
					under(put("gloves", 44, -320, 96), sought("充电暖手宝", handWarmer(), 44, -326, 70)),
				],
				carrying(
					folk(
						"boy",
						152,
						-386,
						{ clothes: "tunic", top: "blue", build: "small" },
						carry({ face: "laughing" }),
						carry({ face: "laughing" }),
					).scaled(0.94),
					{
						right: sought("鸭子雪球夹", duckTongs(), 0, 24, 80),
					},
				),
			),
			under(
				put("snowman-without-snow", 330, -232, 104),
				sought("手机", "mobile-phone", 346, -200, 60, 20),
				put("hot-beverage", -250, 98, 60),
			),
			nearest("wood", "dog", "carrot"),
		],
	}),
}));
