import { Label } from "../../engine";
import { Level4174 } from "../../game/subLevelCode4/Level4174";
import { cheer, sweat } from "../kit/figures";
import { icon } from "../kit/icons";
import { carRoad } from "../kit/places";
import { box, disc, line, picture } from "../kit/shapes";
import { level } from "../level";
import { doorStage } from "../scene/doorScene";
import { person } from "../scene/people";
import { group, Thing, thing } from "../scene/thing";

const tricycle = picture(
	"tricycle",
	330,
	210,
	() =>
		line("M70 40H260", "#3a3340", 14) +
		box(40, 60, 250, 90, "#4aa3df", 20) +
		box(40, 60, 250, 26, "#7fc4ef", 12) +
		[60, 270].map((x) => disc(x, 162, 40, "#3a3340") + disc(x, 162, 18, "#c9d4dc")).join("") +
		disc(165, 108, 22, "#ffe27a"),
);

export default level(Level4174, () => ({
	row: {
		configId: 4174,
		levelName: "燕子别走",
		title: "燕子坐车去南方了！\n帮大叔的三轮车提速",
		time: 300,
		tipType: "E",
	},
	...doorStage(Level4174, {
		place: carRoad({ only: ["trees"] }),
		hero: person(
			"si_ji",
			"man-beard",
			{ clothes: "robe", top: "brown", hair: "black", holds: icon("watermelon", 130) },
			{ idle2: cheer(), idle3: sweat() },
			{
				right1: { holds: icon("feather", 110) },
				wrong1: { holds: icon("watermelon", 190) },
				right2: { clothes: "tshirt", top: "white" },
				wrong2: { clothes: "robe", top: "red", trim: "white" },
				right3: { holds: icon("megaphone", 120) },
				wrong3: { holds: icon("lollipop", 110) },
				right4: { hat: icon("duck", 110) },
				wrong4: { hat: icon("rescue-workers-helmet", 150) },
				right5: { holds: icon("world-map", 120) },
				wrong5: { holds: icon("snail", 110) },
				right6: { holds: icon("sailboat", 130) },
				wrong6: { holds: icon("anchor", 130) },
				right7: { holds: icon("jeans", 120) },
				wrong7: { holds: icon("socks", 110) },
			},
		)
			.scaled(0.8)
			.holding(thing("", tricycle).at(0, 70)),
		way: "#a3a7b5",
		seconds: 5,
		things: [
			group("yan_zi", thing("", icon("oncoming-bus", 150)), thing("", icon("blackbird", 90)).at(0, 106))
				.size(150, 300)
				.at(-120, -20),
		],
		before: [
			new Thing("su_du")
				.size(330, 50)
				.at(175, 480)
				.tinted(0x4a2c18)
				.with(Label, {
					text: "当前速度:20/100",
					size: 34,
					shrink: true,
					outline: { color: 0xffffff, width: 8 },
				}),
		],
		bubbles: { si_ji: [-24, -115], yan_zi: "follows" },
		pairs: [
			["battery", "low-battery", "满电！小三轮都抬头了。", "没电了，全靠我在车上使劲。"],
			["feather", "watermelon", "西瓜卸了，轻得要飞！", "又装一车西瓜？我是追鸟，不是赶集。"],
			["running-shirt", "coat", "脱了棉袄，跑出残影！", "越穿越热，车都出汗了。"],
			["megaphone", "lollipop", "燕子——！……全城都回头了。", "含着糖喊，口水比声音快。"],
			["motorway", "construction", "走大路！鸡鸭让一让！", "前面修路，我差点被修进去。"],
			["world-map", "snail", "看地图，绝不迷路！", "跟着蜗牛走，它说快到了。"],
			["sailboat", "anchor", "挂上船帆，顺风！", "谁给三轮车下锚了？"],
			["jeans", "socks", "毛裤带上了！", "拿错了，这是我自己的袜子。"],
		],
		speaker: "si_ji",
		voices: { si_ji: "man", yan_zi: "girl" },
		lines: [
			["yan_zi", "天冷了，我去南方过冬啦！"],
			["si_ji", "燕子别走！你忘了东西！"],
			["si_ji", "坐稳了，小三轮！油门在哪？哦，是脚蹬子。"],
			["yan_zi", "大叔，你追了八条街，到底什么事？"],
			["si_ji", "你的毛裤！天冷，别冻着！"],
			["yan_zi", "大叔……南方三十度。"],
			["yan_zi", "后面那位大叔在跳舞？真热情。"],
			["si_ji", "燕子——！……明年春天，记得回来拿毛裤。"],
		],
	}),
	hints: [
		"三轮车没电跑不动",
		"车上的东西太重",
		"穿得越少跑得越快",
		"喊一嗓子，要让它听见",
		"近路和修路，别看错",
		"认路要靠谱",
		"借一点风的力气",
		"燕子忘了什么？毛裤！",
	],
}));
