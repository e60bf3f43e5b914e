import { Level4281 } from "../../game/subLevelCode4/Level4281";
import { adore, cheer, shiver, sleep, sweat } from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { palace } from "../kit/places";
import { dots, picture, shape } from "../kit/shapes";
import { bed, curtain, lamp, windowFrame } from "../kit/things";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { barScene } from "../scene/barScene";
import { person } from "../scene/people";
import { improves } from "../scene/spotScene";
import { thing } from "../scene/thing";

type Given = readonly [look: IconName, hint: string, says: string];
const MOTIONS = Object.fromEntries(
	Array.from({ length: 12 }, (_, i) => [`4281_${i + 4}`, i % 2 ? cheer() : adore()]),
);
/** What one of them is given, with the numbers of the table. */
const gifts = (onto: string, first: number, given: readonly Given[]) =>
	Object.fromEntries(
		given.map(([look, hint, says], i) => [
			first + i,
			{ look: icon(look, 92), onto, hint, says: [[onto, says]] as const },
		]),
	);

export default level(Level4281, () => ({
	row: {
		configId: 4281,
		levelName: "一个热一个冷",
		title: "皇上热得睡不着，娘娘冷得睡不着！",
		time: 180,
		tipType: "E",
	},
	thumb: cover("person-in-bed", { beside: "thermometer" }),
	...barScene(Level4281, {
		place: palace({ only: [], time: "night" }),
		things: [
			improves(
				"chuang_hu",
				curtain({ width: 200, height: 210 }),
				windowFrame({ width: 200, height: 210, time: "night" }),
			).at(-235, 300),
			improves(
				"deng",
				lamp({ style: "hanging", height: 230 }),
				lamp({ style: "hanging", height: 230, on: false, color: "#8f7a6a" }),
			).at(235, 365),
			thing("", bed({ width: 680, height: 290 })).at(0, -120),
			person(
				"huangshang",
				"man-beard",
				{ clothes: "tunic", top: "gold" },
				{ idle: sweat({ face: "tired" }), sleeps: sleep(), ...MOTIONS },
			)
				.at(-165, -250)
				.scaled(0.98),
			person(
				"huanhuan",
				"woman",
				{ clothes: "tunic", top: "pink" },
				{ idle: shiver(), sleeps: sleep(), ...MOTIONS },
			)
				.at(165, -250)
				.scaled(0.98),
			thing(
				"bei",
				picture(
					"quilt that both hold",
					230,
					200,
					() =>
						shape("M6 14Q115 76 224 14L214 178Q115 214 16 178z", "#f0666d") +
						shape("M6 14Q115 76 224 14L221 56Q115 112 9 56z", "#fff3e0") +
						dots("#ffcf4a", 13, [
							[50, 110],
							[115, 130],
							[180, 110],
							[68, 164],
							[162, 164],
						]),
				),
			).at(0, -165),
		],
		speaker: "huangshang",
		items: {
			chuang_hu: { by: "up", hint: "窗帘闷得慌，往上划开", says: "开窗！……她怎么更抖了？" },
			deng: { by: "down", hint: "灯太亮，往下划", says: "关灯！月亮省油。" },
			bei: { by: "left", hint: "这床被子归谁？往左划开", says: [["huanhuan", "被子归我了！皇上不用！"]] },
			...gifts("huangshang", 4, [
				["watermelon", "给热的那位来片水果", "西瓜！抱着睡！"],
				["folding-hand-fan", "扇一扇", "扇风！……左边一点。"],
				["ice", "枕头太热了", "枕着冰块，脑子都清醒了！"],
				["ice-cream", "甜甜凉凉的", "雪糕！睡前吃，梦里甜。"],
				["carp-streamer", "夏天铺床用的", "凉席！脸上印了格子。"],
				["droplet", "洗把脸", "哗！……全泼龙袍上了。"],
			]),
			...gifts("huanhuan", 10, [
				["socks", "给冷的那位，先暖脚", "棉袜！脚趾说谢谢。"],
				["hot-beverage", "喝点热的", "热茶！……等会儿又要起夜。"],
				["scarf", "脖子也要围", "围巾！只露一个鼻子。"],
				["fire", "抱个暖和的", "火炉！离皇上远一点。"],
				["cat", "会打呼噜的暖手宝", "猫咪！它嫌我脚凉。"],
				["roasted-sweet-potato", "先暖手，后暖胃", "烤红薯！一人一半？不给。"],
			]),
		},
		voices: { huangshang: "oldMan", huanhuan: "woman" },
		lines: {
			1: ["huangshang", "热死朕了！"],
			11: ["huanhuan", "终于睡着了……皇上，您怎么踢被子踢到我脸上？！"],
		},
	}),
}));
