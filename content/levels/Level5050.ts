import { Level5050 } from "../../game/subLevelCode5/clickFindLevels";
import { adore, breathe, carry, eat, posing, sulk } from "../kit/figures";
import { flat } from "../kit/flat";
import { icon } from "../kit/icons";
import { oldRoom } from "../kit/places";
import {
	airFryer,
	board,
	bodyScale,
	drone,
	earbuds,
	foamClog,
	handFan,
	hearth,
	lamp,
	likeSign,
	redHundred,
	smartSpeaker,
	smartWatch,
	table,
	tablet,
} from "../kit/things";
import { qrCode } from "../kit/things/qrCode";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { beast, carrying, folk, inDepth, nearest, onBoard, onHooks } from "../scene/crowd";
import { put } from "../scene/findScene";
import { thing } from "../scene/thing";

export default level(Level5050, () => ({
	row: {
		configId: 5050,
		levelName: "怀旧炼油渣",
		title: "1976年，炼猪油最香！\n找出13样后来才有的",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	card: { at: [60, 70], width: 600 },
	...clickScene(Level5050, {
		lastWord: ["grandpa", "没熟呢，我再尝一块！", "oldMan"],
		marker: true,
		place: oldRoom({ only: ["window"], wall: "#e6cda0" }),
		things: [
			thing("lamp", lamp({ style: "hanging" })).at(-262, 690),
			sought("闻香的无人机", drone(), -262, 290, 84),
			onHooks(
				-30,
				366,
				470,
				68,
				"garlic",
				"hot-pepper",
				sought("智能手表", smartWatch()),
				"ear-of-corn",
				"kitchen-knife",
			),
			sought("会说话的音箱", smartSpeaker(), -150, 178, 66),
			put("teapot", -212, 170, 66),
			thing("sill", board({ width: 210 })).at(-180, 132),
			put("tear-off-calendar", 4, 306, 92),
			onBoard(
				70,
				366,
				222,
				70,
				sought("无油空气炸锅", airFryer()),
				"bowl-with-spoon",
				under(put("jar", 0, 4, 88), sought("蓝牙耳机", earbuds())),
			),
			inDepth(
				folk(
					"old-woman",
					10,
					-170,
					{ clothes: "apron", top: "navy", holds: icon("spoon", 130) },
					posing(
						{ handR: [116, 214], handL: [72, 42], lean: -6, head: -6, swing: -26 },
						{ face: "cross", watches: "right" },
					),
					sulk(),
				).scaled(0.86),
				folk(
					"old-man",
					214,
					-150,
					{ clothes: "tunic", top: "grey", holds: icon("chopsticks", 100), holdsIn: "left" },
					posing({ handL: [34, 150], handR: [20, 70], lean: -3, head: 6 }, { face: "stuffed" }),
					eat(),
				)
					.scaled(0.78)
					.called("grandpa"),
				folk("girl", -262, -190, { top: "red", build: "small" }, adore()).scaled(0.84),
				// He keeps the fire going.
				carrying(
					folk(
						"boy",
						-92,
						-340,
						{ top: "white", build: "small" },
						carry({ face: "happy" }),
						carry({ face: "laughing" }),
					).scaled(0.9),
					{ left: sought("奶茶", "bubble-tea", 0, 0, 72), right: sought("小风扇吹火", handFan(), 0, 20, 76) },
				),
				[
					thing("table", table({ width: 220, height: 130 })).at(-252, -195),
					sought("网红点赞牌", likeSign(), -332, -102, 74),
					sought("付款码", qrCode(), -184, -104, 62),
				],
				[
					thing("hearth", hearth()).at(110, -165),
					sought("电子菜谱", tablet("cooking"), 184, -62, 78),
					under(put("pot-of-food", 272, -44, 100), sought("红色百元", redHundred(), 272, -66, 76), "up"),
				],
				[sought("体脂秤", flat(bodyScale()), 280, -330, 150), beast("cat", 280, -334, 120, breathe())],
				under(
					put("dog", 10, -328, 100),
					sought("洞洞鞋", foamClog(), 14, -336, 62),
					put("cut-of-meat", -256, -108, 66),
				),
			),
			nearest("leafy-green", "bucket", "potato"),
		],
	}),
}));
