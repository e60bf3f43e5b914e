import { Level4187 } from "../../game/subLevelCode4/Level4187";
import { beHit, fly, jump, rage, shock, sleep } from "../kit/figures";
import { icon } from "../kit/icons";
import { bedroom } from "../kit/places";
import { effect } from "../kit/sounds";
import { bed } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { moving, person } from "../scene/people";
import { thing } from "../scene/thing";

const PLACES = [
	[-225, 325],
	[-75, 365],
	[75, 310],
	[225, 365],
	[-235, 150],
	[-80, 195],
	[85, 150],
	[235, 190],
	[-230, -20],
	[235, 15],
] as const;
const flies = fly();

export default level(Level4187, () => ({
	row: {
		configId: 4187,
		levelName: "十只蚊子",
		title: "十只蚊子，十个弱点！\n让他睡个好觉",
		time: 120,
		tipType: "E",
	},
	card: { at: [0, 40], width: 640 },
	...itemScene(Level4187, {
		place: bedroom({ only: [], time: "night" }),
		things: (acts) => [
			person(
				"nan",
				"man-curly-hair",
				{ clothes: "shirt", top: "sky" },
				{ ...acts("nan"), idle: rage(), "4187_14": sleep() },
			)
				.at(0, -170)
				.scaled(0.82),
			thing("", bed({ width: 620, height: 270 })).at(0, -130),
			PLACES.map(([x, y], i) =>
				moving(`nv${i}`, icon("mosquito", 132), { idle: flies, leaves: jump() }).at(x, y).hidden(),
			),
		],
		tray: { columns: 6 },
		onto: PLACES.map((_, i) => `nv${i}`),
		speaker: "nan",
		items: {
			lajiao: {
				look: "hot-pepper",
				onto: "nv0",
				hint: "左上角那只，口味很重",
				says: [["nv0", "他的血是特辣的！水！水！"]],
			},
			ziqian: {
				look: "money-bag",
				onto: "nv1",
				hint: "最上面偏左那只爱钱",
				says: [["nv1", "给我钱？好，我去咬隔壁。"]],
			},
			honshu: {
				look: "roasted-sweet-potato",
				onto: "nv2",
				hint: "第三只鼻子特别灵",
				says: [["nv2", "噗？……这是什么毒气！"]],
			},
			shuaige: {
				look: "fly",
				onto: "nv3",
				hint: "右上角那只还是单身",
				says: [["nv3", "好帅的苍蝇！等等我！"]],
			},
			jingzi: {
				look: "mirror",
				onto: "nv4",
				hint: "左边那只，从没照过镜子",
				says: [["nv4", "啊！这么丑的蚊子！……是我？"]],
			},
			shizhong: {
				look: "alarm-clock",
				onto: "nv5",
				hint: "有一只，准点下班",
				says: [["nv5", "十二点了？夜班结束，打卡！"]],
			},
			shouhuan: {
				look: "herb",
				onto: "nv6",
				hint: "驱蚊草，给中间那只闻闻",
				says: [["nv6", "什么味道？……像我婆婆！"]],
			},
			hua: {
				look: "blossom",
				onto: "nv7",
				hint: "右边那只想改吃素",
				says: [["nv7", "医生让我多喝花蜜，少喝血。"]],
			},
			hulu: {
				look: "frog",
				onto: "nv8",
				hint: "左下那只，胆子最小",
				says: [["nv8", "青、青蛙大哥！我路过的！"]],
			},
			xianhua: {
				look: "musical-score",
				onto: "nv9",
				hint: "右下那只，嗡嗡嗡其实在练歌",
				says: [["nv9", "有谱子了！我要去参加比赛！"]],
			},
			szj: { look: "raised-hand", onto: "nan", plays: beHit(), says: "啪！……我打的是我自己！" },
			zhiqian: {
				look: "flashlight",
				onto: "nan",
				plays: shock(),
				says: "开灯看看……外面怎么又飞来五十只？！",
			},
		},
		voices: { nan: "man", ...Object.fromEntries(PLACES.map((_, i) => [`nv${i}`, "animal" as const])) },
		lines: {
			1: ["nan", "关灯，睡觉！今晚谁也别吵我。"],
			2: ["nan", "嗡嗡嗡！要咬就咬，能不能别唱歌！"],
			16: ["nan", "终于……安静了……"],
			17: ["", "“滴——！”六点整，闹钟响了。"],
			1001: effect("wind", "4187_gas"),
		},
	}),
}));
