import { Level5017 } from "../../game/subLevelCode5/clickFindLevels";
import { wave } from "../kit/figures";
import { courtyard } from "../kit/places";
import { qrCode } from "../kit/qrCode";
import { bench, television } from "../kit/things";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { put } from "../scene/findScene";
import { onlooker, person } from "../scene/people";

export default level(Level5017, () => ({
	row: {
		configId: 5017,
		levelName: "怀旧乘凉",
		title: "1985年的夏夜，谁穿越了？找出12样后来才有的东西",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	...clickScene(Level5017, {
		place: courtyard({ time: "dusk" }),
		things: [
			put("crescent-moon", -300, 480, 80),
			put("glowing-star", -180, 500, 34),
			put("glowing-star", 60, 460, 28),
			put("dove", -60, 392, 50),
			put("kite", 84, 396, 76, 12),
			put("bell", 168, 316, 60),
			put("red-paper-lantern", -20, 330, 60),
			sought("光盘", "dvd", -318, 236, 64),
			put("butterfly", -172, 196, 44, 16),
			put("cricket", 336, 150, 46),
			put("bicycle", -150, -96, 150),
			put(bench(), 14, -60, 220),
			sought("液晶电视", television({ on: true }), 14, 64, 160),
			put("radio", -66, 14, 60),
			put("alarm-clock", 92, 8, 44),
			person("grandma", "old-woman", { top: "purple", clothes: "frock" }, { idle: wave })
				.at(-285, -150)
				.scaled(0.62),
			onlooker("mother", "woman", { top: "pink", clothes: "frock" }).at(182, -150).scaled(0.6),
			sought("手机", "mobile-phone", 118, -32, 54, 12),
			onlooker("father", "man", { top: "white" }).at(300, -190).scaled(0.64),
			sought("VR眼镜", "goggles", 304, 30, 94),
			put("folding-hand-fan", -196, -4, 62, 20),
			put("television", 14, -104, 76),
			onlooker("boy", "boy", { build: "small", top: "green" }).at(-190, -270).scaled(0.62),
			sought("无线手柄", "video-game", -134, -196, 60, -10),
			onlooker("girl", "girl", { build: "small", top: "orange" }).at(196, -300).scaled(0.62),
			sought("奶茶", "bubble-tea", 138, -216, 56),
			put("watermelon", -24, -152, 74),
			put("watermelon", 44, -160, 66, -20),
			sought("二维码", qrCode(), 14, -220, 58, 6),
			put("cat", -86, -232, 74),
			put("teapot", 84, -240, 54),
			sought("高铁", "high-speed-train", -318, -212, 70),
			put("rooster", -330, -290, 70),
			sought("机器人", "robot", 296, -256, 70),
			put("peanuts", 50, -290, 50),
			under(put("basket", -62, -320, 112), sought("快递", "package", -62, -306, 58)),
			put("thong-sandal", 116, -338, 44, 24),
			put("abacus", 262, -344, 60),
			put("yo-yo", -262, -262, 44),
			put("dog", -262, -340, 78),
			sought("笔记本", "laptop", 340, -338, 70),
			put("candle", -152, -346, 44),
			put("frog", 20, -350, 48),
			sought("滑板车", "kick-scooter", -326, -66, 84),
		],
	}),
}));
