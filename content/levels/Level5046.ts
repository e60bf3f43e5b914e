import { Level5046 } from "../../game/subLevelCode5/clickFindLevels";
import { carry, cheer, nod, sulk, work } from "../kit/figures";
import { snowLand } from "../kit/places";
import { line, picture } from "../kit/shapes";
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
	tree,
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

export default level(Level5046, () => ({
	row: {
		configId: 5046,
		levelName: "怀旧下雪",
		title: "1980年，雪人带了手机？\n找出13样后来才有的",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	card: { at: [60, -70], width: 620 },
	...clickScene(Level5046, {
		lastWord: ["grandpa", "有机器人扫雪？怎么不早说！", "oldMan"],
		marker: true,
		place: snowLand({ time: "night", only: [] }),
		things: [
			put("dove", 20, 490, 60),
			sought("无人机", drone(), -130, 470, 92),
			hillside("#eaf4fb", [250, 90, -100]),
			thing("near pine", tree({ style: "pine", height: 190, width: 96, color: "#7fb5ac" })).at(-44, 330),
			thing("far pine", tree({ style: "pine", height: 130, width: 66, color: "#7fb5ac" })).at(30, 304),
			thing(
				"house",
				house({ width: 300, height: 290, style: "chinese", color: "#d9a06e", roof: "#f8fcff", lit: true }),
			).at(-230, 250),
			put("cat", -270, 418, 62),
			put("red-paper-lantern", -96, 204, 66),
			put("wood", -122, 122, 70),
			inDepth(
				carrying(
					folk("old-man", -318, 46, { clothes: "robe", top: "navy" }, work(), sulk()).called("grandpa"),
					{
						right: put("broom", 0, 0, 90),
					},
				),
				// It sweeps behind his back.
				[sought("铲雪机器人", "robot", -176, 66, 108), { ...put("broom", -130, 44, 76), held: true }],
				thing("tow", tow).at(222, 134),
				sought("机器雪橇犬", robotDog("left"), 136, 142, 116),
				[
					put("sled", 292, 118, 116),
					folk("girl", 294, 128, { top: "yellow", build: "small", shadow: false, pose: "sits" }, cheer()),
				],
				put("rabbit", 136, 16, 62),
				put("snowman-without-snow", 10, -30, 320),
				put("snowman-without-snow", 234, -66, 240),
				put("snowman-without-snow", -150, -96, 180),
			),
			sought("雪人的手表", smartWatch(), -96, -20, 50, 40),
			sought("雪人的VR眼镜", vrGoggles(), 10, 52, 104),
			sought("猫耳耳机", catHeadphones(), 226, 0, 140),
			sought("2022冬奥金牌", medal2022(), -150, -112, 56),
			sought("自拍的雪人", selfieStick(), 326, -28, 52),
			inDepth(
				[
					folk("woman", -262, -344, { clothes: "tunic", top: "red" }, nod()).scaled(0.74),
					...laid(
						table({ width: 270, height: 116 }),
						-236,
						-372,
						sought("自热火锅", selfHeatingPot(), -92, 0, 82),
						sought("空气炸锅", airFryer(), 74, 0, 84),
					),
				],
				put(snowDuck(), 250, -346, 66),
				put(snowDuck(), 312, -338, 66),
				[
					put("wood", -36, -262, 96),
					under(put("gloves", -36, -216, 96), sought("充电暖手宝", handWarmer(), -36, -222, 70)),
				],
				carrying(
					folk(
						"boy",
						140,
						-380,
						{ clothes: "tunic", top: "blue", build: "small" },
						carry({ face: "laughing" }),
						carry({ face: "laughing" }),
					).scaled(0.94),
					{
						right: sought("鸭子雪球夹", duckTongs(), 0, 24, 76),
					},
				),
			),
			under(
				put("snowman-without-snow", 320, -226, 104),
				sought("手机", "mobile-phone", 336, -194, 60, 20),
				put("hot-beverage", -246, -232, 66),
			),
			nearest("wood", "dog", "carrot"),
		],
	}),
}));
