import { Level4184 } from "../../game/subLevelCode4/Level4184";
import { icon } from "../kit/icons";
import { hospital } from "../kit/places";
import { level } from "../level";
import { type Share, sharedDoor } from "../scene/sharedDoor";
import { exchanged } from "../scene/spotScene";
import { thing } from "../scene/thing";

const THINGS: readonly Share[] = [
	["pirate-flag", "adhesive-bandage", "wears"],
	["anchor", "syringe", "holds"],
	["parrot", "teddy-bear", "holds"],
	["gem-stone", "pill", "wears"],
	["world-map", "clipboard", "holds"],
	["telescope", "stethoscope", "holds"],
	["hook", "thermometer", "holds"],
	["sailboat", "ambulance", "holds"],
	["coin", "tooth", "wears"],
	["coconut", "red-apple", "holds"],
	["skull", "x-ray", "holds"],
	["crossed-swords", "lotion-bottle", "holds"],
];

export default level(Level4184, () => ({
	row: {
		configId: 4184,
		levelName: "海盗和护士",
		title: "海盗和护士拿错了箱子！\n点一下，两人就换位置",
		time: 300,
		tipType: "C",
		lists: ["变身改造"],
	},
	...sharedDoor(Level4184, {
		place: hospital({ only: ["window", "cross"] }),
		first: ["man-beard", { clothes: "shirt", top: "red", bottom: "black", trim: "gold", hair: "black" }],
		second: [
			"woman-blonde-hair",
			{ clothes: "uniform", top: "white", bottom: "white", trim: "sky", hair: "brown" },
		],
		things: THINGS,
		find: exchanged("pai", "top-hat", "ship", 250, 100, 140),
		found: { hat: icon("top-hat", 150) },
		finale: thing("bj2", icon("ship", 330)).at(0, 220).hidden(),
		voices: { nv1: "man", nv2: "woman" },
		lines: [
			["nv1", "我的钩子呢？谁把我的帽子挂墙上了！"],
			["nv1", "帽子下面藏着我的船！谁让你们看的？"],
			["nv2", "我拿着铁钩量体温，病人全跑光了！"],
			["nv1", "宝贝都在！护士小姐，谢谢你！"],
			["nv2", "不客气。先别走，你有三颗蛀牙。"],
		],
	}),
	hints: [
		"医院门口，不挂这种旗",
		"打针的不是海盗",
		"病房要安静，不收会学舌的",
		"护士的口袋里，只有棉签",
		"图上打叉的地方，不是病房",
		"看病人，不用站那么远",
		"铁钩不能量体温",
		"海盗不坐救护车",
		"看病收号，不收这种圆的",
		"荒岛上吃椰子",
		"骷髅头是装饰，不是检查结果",
		"刀剑不能带进病房",
		"墙上挂着海盗的帽子",
	],
}));
