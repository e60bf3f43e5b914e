import { Level4247 } from "../../game/subLevelCode4/Level4247";
import {
	cheer,
	faint,
	type HeadName,
	type Look,
	rage,
	run,
	shock,
	sweat,
	walk,
	wholePerson,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { street } from "../kit/places";
import { effect } from "../kit/sounds";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { inTwoRows } from "../scene/queue";
import { area, thing } from "../scene/thing";

const LINE: readonly (readonly [head: HeadName, look: Look])[] = [
	["woman", { clothes: "frock", top: "red" }],
	["man-beard", { top: "green" }],
	["girl", { clothes: "uniform", top: "sky" }],
	["old-man", { clothes: "tunic", top: "grey" }],
	["woman-blonde-hair", { clothes: "suit", top: "purple" }],
	["man-curly-hair", { top: "orange" }],
	["old-woman", { clothes: "apron", top: "pink" }],
	["man-student", { top: "teal" }],
	["woman-red-hair", { clothes: "overalls", top: "yellow" }],
	["man-bald", { clothes: "sporty", top: "navy" }],
];

export default level(Level4247, () => ({
	row: {
		configId: 4247,
		levelName: "排队买奶茶",
		title: "前面还有十个人！帮他们想起更重要的事",
		time: 180,
		tipType: "E",
	},
	...itemScene(Level4247, {
		place: street(),
		things: (acts) => [
			thing("", icon("convenience-store", 230)).at(-255, 110),
			inTwoRows(
				LINE.map(([head, look], i) =>
					person(`ren${i + 1}`, head, look, {
						...acts(""),
						sees: shock(),
						likes: cheer(),
						hates: rage(),
						goes: run(),
						walks: walk(),
					}).scaled(0.54),
				),
				[-240, -245],
				50,
				100,
			),
			area("nv", -235, 90, 20, 20),
			person(
				"nan",
				"man",
				{ clothes: "tshirt", top: "sky" },
				{ idle: sweat(), "4247_13": faint() },
				{ hua: { wears: icon("bouquet", 130) } },
			)
				.at(302, -262)
				.scaled(0.72),
		],
		tray: { columns: 5 },
		speaker: "nv",
		items: {
			shuitong: { look: "bucket", hint: "谁家的水龙头没关？", says: "什么？我家水漫出来了？！" },
			jiandao: { look: "scissors", hint: "理发店今天打折", says: "剪头发九块九？还等什么奶茶！" },
			gou: { look: "dog", hint: "谁的狗跑了？", says: "旺财！你嘴里叼的是我的袜子！" },
			shouji: { look: "mobile-phone", hint: "老板来电话了", says: "老板？……我在厕所，马上到！" },
			laba: { look: "loudspeaker", hint: "广场舞开始了！", says: "音乐响了！第一排的位置是我的！" },
			banlang: {
				look: wholePerson("man-in-tuxedo", 140),
				hint: "今天是不是有人结婚？",
				says: "伴郎？哎呀！今天是我结婚！",
			},
			dianshan: { look: "snowflake", hint: "隔壁商场开空调了", says: "商场免费吹空调？我去凉快！" },
			dahongbao: {
				look: "ticket",
				at: [208, -232],
				hint: "对面在抽大奖，点点他的口袋",
				says: "对面抽奖？一等奖是奶茶机！",
			},
			xianhua: {
				look: "bouquet",
				at: [302, -165],
				hint: "纪念日，忘了就完了。花在他怀里",
				says: "结婚纪念日！……我命都要没了！",
			},
			lingshi: { look: "pretzel", hint: "饿了，先垫垫肚子", says: "免费试吃？吃饱了谁还喝！" },
			nan: { by: "tap", says: [["nan", "我口袋里有张抽奖券……谁要？"]] },
			hongbao: { look: "red-envelope", says: "给我两块钱，想插队？！大家评评理！" },
			hongbaodi: { look: "coin", says: "一块钱？！后面的听着，他想插队！" },
		},
		voices: { nv: "woman", nan: "man" },
		lines: {
			1: ["nan", "限量奶茶！前面怎么有十个人……"],
			6: ["nan", "他在厕所接的电话？"],
			8: ["nan", "真快，音响还没插电呢。"],
			14: ["nan", "终于轮到我了！一杯珍珠奶茶！"],
			15: ["", "“对不起，最后一杯，店长自己喝了。”"],
			17: effect("wind", "4247_cool"),
		},
	}),
}));
