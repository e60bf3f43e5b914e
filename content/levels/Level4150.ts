import { Level4150 } from "../../game/subLevelCode4/Level4150";
import {
	adore,
	breathe,
	cry,
	drink,
	eat,
	give,
	nod,
	open,
	rage,
	shake,
	shock,
	still,
	sweat,
	talk,
	think,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { dormitory } from "../kit/places";
import { fridge, wardrobe } from "../kit/things";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { animal, moving, person } from "../scene/people";
import { selectScene } from "../scene/selectScene";
import { thing } from "../scene/thing";
import { taps } from "../scene/toolkit";

const pot = icon("pot-of-food", 120);
const noodles = icon("steaming-bowl", 120);
const cold = fridge({ width: 130, height: 250 });
const chest = fridge({ width: 130, height: 170, color: "#ffffff" });

export default level(Level4150, () => ({
	row: { configId: 4150, levelName: "宿管查寝", title: "宿管来了！把东西藏好", time: 180, tipType: "E" },
	thumb: cover("detective", { beside: "pot-of-food" }),
	...selectScene(Level4150, {
		place: dormitory({ only: ["window"] }),
		things: (acts) => [
			thing("cupboard", wardrobe({ width: 170, height: 330 })).at(-280, 20),
			moving("bing_xiang", cold, { ...acts("bing_xiang"), idle: still }).at(120, -140),
			moving("bing_gui", chest, { ...acts("bing_gui"), idle: still }).at(285, -140),
			taps(
				moving("da_yi", icon("coat", 210), { "4150_29": shake() }).at(-95, 40).hidden(),
				Level4150,
				"clickCall",
			),
			animal("gou", "poodle", { size: 120 }).at(-330, -270),
			thing("guo", icon("pot-of-food", 90)).at(210, -260),
			thing("mian_2", icon("steaming-bowl", 90)).at(300, -260),
			thing("pi_jiu", icon("beer-mug", 80)).at(90, 150),
			thing("niu_nai", icon("glass-of-milk", 80)).at(90, 150).hidden(),
			person("nv", "girl", { clothes: "frock", top: "pink" }).at(-235, -290).scaled(0.66),
			person("nan", "man-student", { top: "green" }, { ...acts("nan"), idle: sweat })
				.at(-40, -290)
				.scaled(0.78),
			person(
				"su_guan",
				"old-woman",
				{ clothes: "uniform", top: "blue" },
				{
					...acts("su_guan"),
					idle: think,
					"4150_19": talk(),
					"4150_30": rage(),
					"4150_31": nod(),
					"4150_32": adore(),
				},
			)
				.at(150, -290)
				.scaled(0.74),
		],
		speaker: "su_guan",
		questions: [
			{
				asks: "查寝！谁在煮东西？我闻见了！",
				hint: "电饭锅踩在脚下，就是小板凳",
				choices: [
					{ look: "top-hat", plays: shock({ look: { hat: pot } }), says: "这是新帽子……有点烫。" },
					{ look: "door", plays: open(), says: [["su_guan", "柜子里怎么冒热气？"]] },
					{ look: "foot", plays: breathe({ look: { shoes: "grey" } }), says: "我长高了！昨晚长的。" },
				],
			},
			{
				asks: "那方便面呢？香味还在！",
				hint: "方便面扣在头上，就是烫了头",
				choices: [
					{ look: "money-bag", plays: give, says: "阿姨，请您吃面……" },
					{ look: "top-hat", plays: breathe({ look: { hat: noodles } }), says: "我刚烫的头，泡面卷。" },
					{ look: "fork-and-knife", plays: eat, says: "唔……我没吃……嗝！" },
				],
			},
			{
				asks: "桌上这一杯，是什么？",
				hint: "换成牛奶，阿姨也喜欢",
				choices: [
					{ look: "fire-extinguisher", says: "那是灭火用的！" },
					{ look: "glass-of-milk", says: "牛奶！我还在长身体。" },
					{ look: "beer-mug", plays: drink, says: "喝掉就没有了……晕。" },
				],
			},
			{
				asks: "冰箱打开，我看看！",
				hint: "放双臭鞋，谁还想看冰箱",
				choices: [
					{ look: "cup-with-straw", plays: shake(), says: [["nan", "只有汽水……十二箱。"]] },
					{ look: "running-shoe", plays: shake(), says: [["nan", "鞋，放冰箱里，不臭。"]] },
					{ look: "books", plays: shake(), says: [["nan", "书要冷静地读！"]] },
				],
			},
			{
				asks: "刚才谁在汪汪叫？",
				hint: "小狗请进柜子",
				choices: [
					{ look: "poodle", says: "它是……我的室友，毛有点多。" },
					{ look: "door", says: "是柜子！柜门该上油了，汪。" },
					{ look: "raised-hand", plays: cry, says: "送给您……它叫旺财，呜！" },
				],
			},
			{
				asks: "冰柜里又装了什么？",
				hint: "冰柜里放水，最清白",
				choices: [
					{ look: "ice-cream", plays: shake(), says: [["nan", "雪糕！……您别全拿走啊。"]] },
					{ look: "girl", plays: shake(), says: [["nan", "她说里面凉快……"]] },
					{ look: "potable-water", plays: shake(), says: [["nan", "水，冻成了冰，还是水。"]] },
				],
			},
			{
				asks: "最后一件：我听见女生的声音了！",
				hint: "墙上挂着一件大衣，点点它",
				choices: [
					{ look: "bed", says: [["su_guan", "被子怎么有辫子？"]] },
					{ look: "ice", says: [["su_guan", "冰柜在打喷嚏？"]] },
					{ look: "socks", says: [["su_guan", "床底下的鞋，怎么有两双脚？"]] },
				],
			},
		],
		voices: { nan: "man", su_guan: "oldWoman" },
		lines: {
			27: ["nan", "这件大衣啊……它比较厚。"],
			28: ["su_guan", "抓到了！写检查，五千字！"],
			29: ["su_guan", "嗯……好像没什么问题。"],
			30: ["su_guan", "大衣真好看！送我穿两天？"],
		},
	}),
}));
