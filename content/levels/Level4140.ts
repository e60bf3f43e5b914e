import { Level4140 } from "../../game/subLevelCode4/Level4140";
import { adore, nod, rage, talk, think } from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { study } from "../kit/places";
import { counter, shelf, table } from "../kit/things";
import { level } from "../level";
import { animal, person } from "../scene/people";
import { selectScene } from "../scene/selectScene";
import { Thing, thing } from "../scene/thing";

const seat = (name: string, x: number, ...who: readonly (readonly [name: string, look: IconName])[]) =>
	new Thing(name)
		.at(x, 65)
		.size(270, 320)
		.holding(
			who.map(([one, look]) =>
				animal(one, look, { size: 250 }, { idle: talk(), "4140_11": nod({ thing: icon("open-book") }) })
					.at(0, -140)
					.hidden(),
			),
		);

export default level(Level4140, () => ({
	row: {
		configId: 4140,
		levelName: "图书馆招人",
		title: "图书馆要招最安静的！\n两位里，请吵的那位回去",
		time: 150,
		tipType: "E",
	},
	...selectScene(Level4140, {
		place: study({ only: [] }),
		things: () => [
			thing("", shelf({ width: 560, height: 260 })).at(0, 365),
			seat("nv_zuoL", -190, ["mao", "cat"], ["gou", "dog"], ["wugui", "turtle"], ["bianpao", "firecracker"]),
			seat(
				"nv_zuoR",
				190,
				["gongji", "rooster"],
				["gu", "drum"],
				["daxiang", "elephant"],
				["yu", "tropical-fish"],
				["chong", "bug"],
			),
			[-190, 190].map((x) => thing("", table({ width: 290, height: 110 })).at(x, -135)),
			person(
				"gong_gong",
				"woman-white-hair",
				{ clothes: "suit", top: "brown" },
				{ idle: think(), "4140_12": adore(), "4140_13": rage() },
			)
				.at(0, -508)
				.scaled(0.82),
			thing("", counter({ width: 460, height: 150 })).at(0, -475),
		],
		speaker: "gong_gong",
		questions: [
			{
				asks: [["", "猫：呼噜……　公鸡：喔喔喔！"]],
				hint: "谁天不亮就喊？",
				choices: [
					{ onto: "nv_zuoL", says: "猫睡着了，它吵谁了？" },
					{ onto: "nv_zuoR", says: "早上四点就喊，不行。" },
				],
			},
			{
				asks: [["", "猫：呼噜……　大鼓：咚！咚！"]],
				hint: "肚子空空，声音大",
				choices: [
					{ onto: "nv_zuoL", says: "猫一脸问号地走了。……鼓还在响。" },
					{ onto: "nv_zuoR", says: "肚子里没书，全是响声。" },
				],
			},
			{
				asks: [["", "猫：呼噜……　大象：（踮着脚）轰！"]],
				hint: "踮脚也没用",
				choices: [
					{ onto: "nv_zuoL", says: "那谁来赔地板？" },
					{ onto: "nv_zuoR", says: "很努力了。可是地板塌了。" },
				],
			},
			{
				asks: [["", "猫：呼噜……　小鱼：咕嘟。"]],
				hint: "仔细听，谁更轻",
				choices: [
					{ onto: "nv_zuoL", says: "猫，你打呼噜，回家睡吧。" },
					{ onto: "nv_zuoR", says: "它只吐了一个泡泡呀。" },
				],
			},
			{
				asks: [["", "小狗：汪！汪汪！　小鱼：咕嘟。"]],
				hint: "谁见谁都打招呼？",
				choices: [
					{ onto: "nv_zuoL", says: "太热情了，每位读者都要汪一遍。" },
					{ onto: "nv_zuoR", says: "小鱼更轻呀，再听听。" },
				],
			},
			{
				asks: [["", "乌龟：……　小鱼：咕嘟。"]],
				hint: "一个泡泡，也是声音",
				choices: [
					{ onto: "nv_zuoL", says: "它三个小时没出声了！" },
					{ onto: "nv_zuoR", says: "泡泡破了，“啵”的一声。可惜。" },
				],
			},
			{
				asks: [["", "乌龟：……哈——欠。　小虫：（翻了一页）"]],
				hint: "打哈欠也算",
				choices: [
					{ onto: "nv_zuoL", says: "憋了三小时，打了个哈欠。" },
					{ onto: "nv_zuoR", says: "它在看书，你没看见？" },
				],
			},
			{
				asks: [["", "鞭炮：我保证不响！　小虫：（又翻一页）"]],
				hint: "这位的保证，你信吗？",
				choices: [
					{ onto: "nv_zuoL", says: "劈里啪啦！……我就知道。" },
					{ onto: "nv_zuoR", says: "你信鞭炮？！" },
				],
			},
		],
		voices: { gong_gong: "oldWoman", chong: "animal" },
		lines: {
			1: ["gong_gong", "图书馆招管理员，只有一个条件：安静。"],
			2: ["gong_gong", "两位请坐。谁吵，我就请谁回去。"],
			11: ["gong_gong", "吵死了！……我说话也这么大声？"],
			12: ["chong", "（嘘——看到精彩的地方了）"],
			13: ["gong_gong", "就是你了！……原来是一条书虫！"],
		},
	}),
}));
