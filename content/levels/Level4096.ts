import { Level4096 } from "../../game/subLevelCode4/Level4096";
import {
	adore,
	ail,
	cry,
	eat,
	faint,
	garment,
	type Look,
	laugh,
	point,
	run,
	shock,
	talk,
	think,
	wave,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { policeStation } from "../kit/places";
import { hang, picture } from "../kit/shapes";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { HOST, hostBubble, type InLine, lineup } from "../scene/lineup";
import { person } from "../scene/people";

const dress: Look = { clothes: "gown", top: "white", trim: "red" };
/** The policeman has it on over his uniform. */
const frock = picture("frock", 120, 130, () =>
	hang(garment({ clothes: "frock", top: "rosy" }), 60, 84, 0.72),
);
const singers: readonly InLine[] = [
	["woman", dress],
	["woman-curly-hair", dress],
	["woman-with-headscarf", dress],
	["old-woman", dress],
	["woman-red-hair", dress],
	["woman", { ...dress, build: "fat", hair: "brown" }],
	["girl", { ...dress, build: "small" }],
	["woman-white-hair", dress],
	["woman-curly-hair", { ...dress, hair: "brown", build: "thin" }],
	[
		"woman",
		{ ...dress, hat: icon("womans-hat", 150), hair: "#20303a" },
		{ ...dress, skin: "green", hat: icon("fly", 70), holds: icon("lizard", 110) },
	],
	["woman-wearing-turban", dress],
	["woman-blonde-hair", dress],
];

export default level(Level4096, () => ({
	row: {
		configId: 4096,
		levelName: "找出蜥蜴人",
		title: "合唱团里混进了一个蜥蜴人！\n一样一样考考她们",
		time: 120,
		tipType: "E",
	},
	...itemScene(Level4096, {
		place: policeStation({ only: ["badge"] }),
		things: () => [
			lineup("nv", "4096", "#8fa6c9", singers, [
				[think(), cry()],
				[think(), run({ face: "happy" })],
				[think(), wave({ thing: icon("selfie", 90) })],
				[think(), faint()],
				[think(), shock()],
				[think(), adore()],
				[think(), ail()],
				[think(), eat({ thing: icon("cookie", 80) })],
				[think(), laugh()],
			]),
			person(
				"jing_cha",
				"man-police-officer",
				{ clothes: "uniform", top: "blue" },
				{ idle: think(), speak: talk(), "4096_10": point() },
				{ bi: { holds: icon("pen", 90) }, yifu: { clothes: "frock", top: "rosy" } },
			)
				.at(HOST.x, HOST.y)
				.scaled(HOST.scale),
		],
		tray: { columns: 6 },
		onto: "dui",
		speaker: "jing_cha",
		bubbles: [hostBubble("jing_cha")],
		items: {
			shangkou: { look: "syringe", hint: "人都怕这个尖尖的", says: "打针啦！……先哭再说的，是人。" },
			huaibiao: { look: "alarm-clock", hint: "一到点，人就跑了", says: "下班啦！……跑得没影的，是人。" },
			jiguangdeng: {
				look: "flashlight",
				hint: "有了灯光，人会干什么？",
				says: "打个光！……马上自拍的，是人。",
			},
			bi: {
				look: "pen",
				hint: "警察手里的笔，能签一张吓人的表",
				says: "签加班表！……当场晕倒的，是人。",
			},
			toushijing: { look: "mirror", hint: "没化妆的时候最怕它", says: "照镜子！……吓坏自己的，是人。" },
			yifu: {
				look: frock,
				at: [-270, -125],
				hint: "警察身上那条裙子，打一折试试",
				says: "裙子一折！……两眼爱心的，是人。",
			},
			shengzi: { look: "knot", hint: "一说要运动，人就哪儿都疼", says: "跳绳五百下！……喊肚子疼的，是人。" },
			binggan: { look: "cookie", hint: "说好了减肥的", says: "谁在减肥？……点着头吃的，是人。" },
		},
		voices: { jing_cha: "man", nv10: "woman" },
		lines: {
			1: ["jing_cha", "我在卧底！可人有人的毛病，一考就知道。"],
			10: ["jing_cha", "什么毛病都没有……就是你！"],
			11: ["nv10", "嘶……我只是喜欢唱歌，嘶。"],
			12: ["jing_cha", "低音缺一个。……归队！"],
		},
	}),
}));
