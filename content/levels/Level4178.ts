import { Level4178 } from "../../game/subLevelCode4";
import {
	adore,
	cheer,
	dance,
	drink,
	eat,
	jump,
	land,
	laugh,
	rage,
	shake,
	shock,
	sulk,
	sweat,
	think,
	wave,
	work,
} from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { villageRoad } from "../kit/places";
import { at, box, dark, hang, picture } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { handBack, handNails, hole } from "../kit/things";
import { cover } from "../kit/thumbs";
import { heard, level, line } from "../level";
import { moving, person } from "../scene/people";
import { bubble, items, mapScene } from "../scene/stage";
import { Thing, thing } from "../scene/thing";

const gift = (name: string, what: IconName) => thing(name, icon(what, 92));

/** A gift that looks otherwise while it is held. */
const changing = (name: string, before: IconName, inHand: IconName) =>
	new Thing(name)
		.size(92, 92)
		.holding(thing(`${name}_1`, icon(before, 92)), thing(`${name}_2`, icon(inHand, 110)).hidden());

/** Where somebody can be dropped on: the middle of the body. */
const middle = thing("rect").at(0, 200).size(150, 330);

const girl = {
	skin: "light",
	clothes: "frock",
	top: "yellow",
	bottom: "green",
	hat: icon("sunflower", 110),
} as const;

/** The family's long arm: it comes down from above, and its upper end is never seen. */
const LIMB = "#8fc052";
const arm = picture("arm", 432, 1100, () => {
	const hand = hang(handBack(LIMB), 216, 264, 0.6) + hang(handNails("claws"), 216, 264, 0.6);
	return at(432, 1100, hand, 1, 180) + box(151, 0, 130, 680, dark(LIMB, 0.14)) + box(161, 0, 118, 680, LIMB);
});

/** The zombie stands where the way out is. */
const GIRL_X = -125;
const ZOMBIE_X = 125;
/** They talk at the same time: their bubbles stand side by side. */
const BESIDE = { width: 244, height: 206, text: 30 };

/** What the girl says to each gift, and what the zombie says to that. */
const TALK = [
	["有伞啦！太阳再大也不怕！", "我最怕晒……能分我一半吗？"],
	["咕咚咕咚，葵花就爱喝水！", "我只喝番茄汁，谢谢。"],
	["晒到太阳，我腰杆都直了！", "晒到太阳，我皮都掉了！"],
	["大蒜在手，谁来都不怕！", "呕——僵尸也是讲究口气的！"],
	["镜子里的我真好看！", "啊！里面那个丑八怪是谁？！"],
	["叮铃铃！起床啦！", "才睡三百年，再睡五分钟嘛！"],
	["多吃西蓝花，长得高高的！", "拿走拿走，我小时候就不吃菜！"],
	["噼里啪啦，过年啦！", "吓得我魂都……哦，我没有魂。"],
	["作业来了，你帮我写好不好？", "作业？！这比僵尸还可怕！"],
	["是小熊！我最喜欢了！", "怎么没有我的礼物？呜呜呜……"],
];

export default level(Level4178, () => ({
	row: {
		configId: 4178,
		levelName: "拯救葵花妹",
		title: "送葵花妹10样东西\n气跑僵尸",
		time: 120,
		tipType: "E",
	},
	thumb: cover("sunflower", { beside: "ghost" }),
	scene: mapScene({
		place: villageRoad(),
		things: [
			thing("13keng", hole({ width: 430, height: 120 }))
				.at(0, -235)
				.hidden(),
			person(
				"js",
				"man-white-hair",
				{ skin: "green", clothes: "suit", top: "purple", face: "sly" },
				{ idle: sulk, speak: rage, idle4178_13: work({ thing: icon("pick", 120) }) },
			)
				.at(ZOMBIE_X, -235)
				.holding(middle),
			person("nz", "girl", girl, {
				idle: sweat,
				"4178_2": cheer({ thing: icon("umbrella", 120) }),
				"4178_3": drink({ thing: icon("bucket", 70) }),
				"4178_4": dance,
				"4178_5": wave({ thing: icon("garlic", 70) }),
				"4178_6": adore({ thing: icon("mirror", 80) }),
				"4178_7": jump({ thing: icon("alarm-clock", 70) }),
				"4178_8": eat({ thing: icon("broccoli", 70) }),
				"4178_9": laugh,
				"4178_10": think({ thing: icon("memo", 70) }),
				"4178_11": adore({ thing: icon("teddy-bear", 90) }),
			})
				.at(GIRL_X, -235)
				.holding(middle),
			person("nz2", "girl", girl, {
				idle4178_12: shock({ thing: icon("video-game", 90), face: "dazed" }),
				idle4178_15: cheer,
			})
				.at(GIRL_X, -235)
				.hidden(),
			moving("yx_play", icon("video-game", 150), { idle: shake({ length: 1.5 }) })
				.at(GIRL_X, -90)
				.hidden(),
			items(
				[
					changing("1", "closed-umbrella", "umbrella"),
					gift("2", "bucket"),
					gift("3", "sun-with-face"),
					gift("12", "pick"),
					gift("4", "garlic"),
					gift("5", "mirror"),
					gift("6", "alarm-clock"),
					gift("8", "firecracker").hidden(),
					gift("7", "broccoli"),
					gift("11", "video-game"),
					gift("9", "memo"),
					changing("10", "wrapped-gift", "teddy-bear"),
				],
				{ columns: 6 },
			),
			// What lies beneath it can be seen a little.
			new Thing("8_1")
				.size(108, 108)
				.at(-168, -456)
				.holding(thing("", icon("firecracker", 92)), thing("", icon("leafy-green", 104)).at(-8, -8)),
			moving("zhua", arm, { zhua: land }).at(GIRL_X, -40).hidden(),
		],
		bubbles: [
			bubble("js", ZOMBIE_X, 195, BESIDE),
			bubble("nz", GIRL_X, 250, BESIDE),
			bubble("nz2", GIRL_X, 250, BESIDE),
		],
	}),
	hints: [
		"太阳太大，送她一把伞",
		"葵花口渴了，送她一桶水",
		"葵花最爱太阳公公",
		"大蒜能熏到僵尸",
		"让僵尸照照镜子",
		"闹钟一响，僵尸就头疼",
		"西蓝花有营养",
		"菜叶往左一拨，下面有鞭炮",
		"谁都怕写作业",
		"拆开礼物，里面有惊喜",
	],
	speech: [
		line(1, "nz", "救命！这僵尸非要拉我去他家做客！", "girl"),
		...TALK.flatMap(([girlSays, zombieSays], i) => [
			line(2 * i + 2, "nz", girlSays, "girl"),
			line(2 * i + 3, "js", zombieSays, "monster"),
		]),
		line(22, "nz", "游戏机！我再玩一局，就一局……", "girl"),
		line(23, "js", "嘿嘿，这下谁也别想走！", "monster"),
		line(25, "js", "吵死了！我回坟里补觉去！", "monster"),
		line(26, "nz2", "自由啦！僵尸叔叔，下次早点睡！", "girl"),
		heard(27, effect("win", "4178_27")),
		heard(28, effect("ding", "4178_28")),
		heard(29, effect("lose", "4178_29")),
		line(30, "js", "镐头？正好，我来挖个大坑！", "monster"),
		line(32, "js", "别给我！她一开心，我就来气。", "monster"),
		heard(31, effect("boom", "4178_31")),
	],
}));
