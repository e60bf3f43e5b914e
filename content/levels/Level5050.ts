/*
 * Builds an old kitchen of 1976 in which thirteen things from later times are hidden among lamp,
 * hearth and people. It draws nothing of its own: ready pictures from the kit are placed straight
 * in the list that goes to clickScene, and the result is spread into the object beside the row and
 * the card. Things to be found pass through sought, and the rest is scenery or cover for them.
 */
import { Level5050 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, carry, eat, posing, sulk } from "../kit/figures";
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
	tablet,
} from "../kit/things";
import { qrCode } from "../kit/things/qrCode";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { beast, carrying, folk, nearest, onBoard } from "../scene/crowd";
import { put } from "../scene/findScene";
import { thing } from "../scene/thing";

/**
 * The round brackets make the braces an object; without them they would open a function body. The
 * 13 in the title equals the number of sought calls below, counting those on the shelf, under
 * covers and in the boy's hands. What stands on the shelf may come without coordinates, as the
 * fryer does, since onBoard is given the place. The scale and the cat on it share x 284, so they
 * have to move together.
 */
export default level(Level5050, () => ({
	row: {
		configId: 5050,
		levelName: "怀旧炼油渣",
		title: "1976年，炼猪油最香！\n找出13样后来才有的",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	card: { at: [70, 100], width: 620 },
	...clickScene(Level5050, {
		lastWord: ["grandpa", "无油？那还叫油渣？", "oldMan"],
		isCrowd: false,
		marker: true,
		place: oldRoom({ only: ["window"], wall: "#dfeed6", freeCorners: true }),
		things: [
			thing("lamp", lamp({ style: "hanging" })).at(-262, 690),
			sought("闻香的无人机", drone(), -262, 320, 104),
			[thing("sill", board({ width: 230 })).at(-250, 132)],
			sought("会说话的音箱", smartSpeaker(), -230, 182, 76),
			sought("智能手表", smartWatch(), -330, 74, 60),
			sought("网红点赞牌", likeSign(), -312, 178, 84),
			onBoard(
				64,
				366,
				400,
				92,
				sought("无油空气炸锅", airFryer()),
				"bowl-with-spoon",
				under(put("jar", 0, 4, 100), sought("蓝牙耳机", earbuds())),
			),
			folk(
				"old-woman",
				-66,
				-200,
				{ clothes: "apron", top: "navy", holds: icon("spoon", 140), holdsIn: "left" },
				posing(
					{ handL: [108, 224], handR: [72, 42], lean: -7, head: -4, swing: 10 },
					{ face: "angry", watches: "right" },
				),
				sulk(),
			).scaled(1.22),
			folk(
				"old-man",
				222,
				-214,
				{ clothes: "tunic", top: "red", holds: icon("chopsticks", 100), holdsIn: "left" },
				posing({ handL: [76, 96], handR: [20, 70], lean: -4, head: 6 }, { face: "stuffed", watches: "left" }),
				eat(),
			)
				.scaled(1.16)
				.called("grandpa"),
			thing("hearth", hearth()).at(90, -185).scaled(1.36, 1.2),
			sought("电子菜谱", tablet("cooking"), 214, -66, 90),
			under(put("pot-of-food", 312, -54, 116), sought("红色百元", redHundred(), 312, -78, 84), "up"),
			sought("付款码", qrCode(), 180, -186, 80),
			// He keeps the fire going.
			carrying(
				folk(
					"boy",
					-246,
					-362,
					{ top: "yellow", build: "small" },
					carry({ face: "happy" }),
					carry({ face: "laughing" }),
				).scaled(1.12),
				{ left: sought("奶茶", "bubble-tea", 0, 0, 84), right: sought("小风扇吹火", handFan(), 0, 20, 96) },
			),
			[sought("体脂秤", flat(bodyScale()), 284, -350, 150), beast("cat", 284, -354, 124, breathe())],
			under(put("dog", 126, -318, 104), sought("洞洞鞋", foamClog(), 130, -334, 70)),

			nearest("leafy-green", "bucket", "potato"),
		],
	}),
}));
