import { Level4178 } from "../../game/subLevelCode4/Level4178";
import {
	adore,
	aside,
	cheer,
	dance,
	drink,
	eat,
	type Face,
	give,
	greet,
	handsOn,
	jump,
	laugh,
	motion,
	posing,
	rage,
	shake,
	shock,
	sleep,
	swing,
	think,
	work,
} from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { villageRoad } from "../kit/places";
import { box, disc, line, oval, picture, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { hole } from "../kit/things";
import { level } from "../level";
import { banner } from "../scene/banner";
import { grabber } from "../scene/grabber";
import { itemScene } from "../scene/itemScene";
import { moving, person } from "../scene/people";
import { bubble } from "../scene/stage";
import type { Said } from "../scene/story";
import { Thing, thing } from "../scene/thing";

export default level(Level4178, () => {
	const girl = {
		skin: "light",
		clothes: "frock",
		top: "yellow",
		bottom: "green",
		hat: icon("sunflower", 110),
	} as const;

	const headstone = picture(
		"headstone",
		250,
		330,
		() =>
			shape("M10 330V110Q10 6 125 6T240 110V330z", "#8b95a8") +
			shape("M30 330V116Q30 26 125 26T220 116V330z", "#a9b3c4") +
			line("M84 60L100 92L90 116", "#7b859a", 6),
	);
	/** The last thing that she can hold on to. */
	const post = picture(
		"post by the road",
		64,
		470,
		() =>
			box(6, 8, 52, 462, "#8f5d38", 8) +
			box(12, 12, 16, 452, "#c08a5a", 6) +
			line("M40 60V150M36 210V330M44 360V430", "#6f4528", 4) +
			box(0, 0, 64, 20, "#a86f44", 7),
	);
	/** He has drawn it up to his chest. */
	const mound = picture(
		"mound of earth",
		330,
		190,
		() =>
			shape("M0 176Q20 30 110 22T250 30Q320 60 330 176Q165 204 0 176z", "#8a5f3f") +
			shape("M26 92Q60 28 130 24T262 40Q180 52 130 50T26 92z", "#a87850") +
			[70, 150, 226].map((x, i) => oval(x, 106 + (i % 2) * 34, 15, 9, "#6f4a30")).join("") +
			box(272, 92, 6, 46, "#4fae5c", 3) +
			disc(275, 84, 15, "#ff9ac0") +
			disc(275, 84, 6, "#ffcf4a"),
	);

	const BEAR = icon("teddy-bear", 120);

	/** The zombie stands where the way out is. */
	const GIRL_X = -125;
	const ZOMBIE_X = 125;
	/** He has her by the foot and pulls. */
	const reaches = motion(2.4, { face: "sad" }, (share, _, length) => ({
		handL: [118 - 4 * swing(share, length, 1.2), 46],
		handR: [74, 44],
		lean: -15 - 2 * swing(share, length, 1.2),
		head: 10,
		crouch: 14,
		legL: -24,
		legR: 18,
		clings: true,
		free: { glance: "left", fixed: true },
	}));
	/** She hangs in the air between him and the post. */
	const pulled = motion(2.4, { face: "wailing" }, (share, _, length) => ({
		tilt: 42 + 2 * swing(share, length, 1.2),
		up: 60,
		handL: [64, 196],
		handR: [-30, 150],
		head: -30,
		legL: 8,
		legR: 16,
		clings: true,
	}));
	/** On her feet while he has let go of her. */
	const stands = (face: Face) =>
		posing({ x: -48, handL: [66, 50], handR: [84, 118], lean: 5, head: 4 }, { face, watches: "right" });
	/** They talk to each other: their bubbles stand side by side. */
	const BESIDE = { width: 330, text: 30 };

	/** What the girl says to a gift, and what the zombie says to that. */
	const both = (she: string, he: string): Said[] => [
		["nz", she],
		["js", he],
	];
	/** Whoever gets it, it goes wrong. */
	const trap = (look: IconName) => ({ look, onto: ["js", "nz"] });

	return {
		row: {
			configId: 4178,
			levelName: "拯救葵花妹",
			title: "送葵花妹10样东西\n气跑僵尸",
			time: 200,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		...itemScene(Level4178, {
			place: villageRoad({ sunny: true }),
			isFixed: true,
			things: (acts) => [
				banner("僵尸勿入", 0, 680, "#d2683a"),
				thing("13keng", hole({ width: 360, height: 90 }))
					.at(0, -165)
					.hidden(),
				thing("headstone", headstone)
					.at(ZOMBIE_X + 84, -88)
					.hidden(),
				thing("", post).at(-338, -25),

				person("nz", "girl", girl, {
					...acts("nz"),
					idle: pulled,
					glad: stands("friendly"),
					fears: stands("fearful"),
				})
					.at(GIRL_X, -235)
					.scaled(1.1),

				person(
					"js",
					"man-white-hair",
					{ skin: "green", clothes: "suit", top: "brown", face: "sly" },
					{
						idle: handsOn(reaches, { left: [-62, -122] }),
						// He steps back from her, so that both faces are seen.
						speak: aside(56, rage()),
						gloats: laugh(),
						idle4178_13: work({ thing: icon("pick", 120) }),
						hugs: adore({ thing: BEAR }),
						naps: sleep({ thing: BEAR }),
					},
				)
					.at(ZOMBIE_X, -235)
					.scaled(1.1),
				thing("mound", mound)
					.at(ZOMBIE_X + 40, -285)
					.hidden(),

				person("nz2", "girl", girl, {
					idle4178_12: shock({ thing: icon("video-game", 90), face: "dazed" }),
					idle4178_15: cheer,
					offers: give({ thing: BEAR, face: "friendly" }),
				})
					.at(GIRL_X, -235)
					.scaled(1.1)
					.hidden(),
				moving("yx_play", icon("video-game", 150), { idle: shake({ length: 1.5 }) })
					.at(GIRL_X, -90)
					.hidden(),
				// What lies beneath it can be seen a little.
				new Thing("leaf")
					.size(108, 108)
					.at(280, -456)
					.above(1)
					.holding(thing("", icon("firecracker", 92)), thing("", icon("leafy-green", 104)).at(-8, -8)),
				grabber(),
			],
			tray: { columns: 6 },
			items: {
				umbrella: {
					look: "closed-umbrella",
					held: "umbrella",
					plays: cheer({ thing: icon("umbrella", 120) }),
					hint: "雨伞给葵花妹，遮遮太阳",
					says: both("有伞啦！太阳再大也不怕！", "我最怕晒……能分我一半吗？"),
				},
				bucket: {
					look: "bucket",
					plays: drink({ thing: icon("bucket", 70) }),
					hint: "水桶给葵花妹，浇浇水",
					says: both("咕咚咕咚，葵花就爱喝水！", "我只喝番茄汁，谢谢。"),
				},
				sun: {
					look: "sun-with-face",
					plays: dance(),
					hint: "太阳给葵花妹，晒一晒",
					says: both("晒到太阳，我腰杆都直了！", "晒到太阳，我皮都掉了！"),
				},
				garlic: {
					look: "garlic",
					plays: greet({ thing: icon("garlic", 70) }),
					hint: "大蒜给葵花妹，熏跑僵尸",
					says: both("大蒜在手，谁来都不怕！", "呕——僵尸也是讲究口气的！"),
				},
				mirror: {
					look: "mirror",
					plays: adore({ thing: icon("mirror", 80) }),
					hint: "镜子给葵花妹，照一照",
					says: both("镜子里这朵花，是谁家的？真美！", "啊！里面那个丑八怪是谁？！"),
				},
				clock: {
					look: "alarm-clock",
					plays: jump({ thing: icon("alarm-clock", 70) }),
					hint: "闹钟给葵花妹，吵醒大家",
					says: both("叮铃铃！起床啦！", "才睡三百年，再睡五分钟嘛！"),
				},
				broccoli: {
					look: "broccoli",
					plays: eat({ thing: icon("broccoli", 70) }),
					hint: "西蓝花给葵花妹，多吃菜",
					says: both("多吃西蓝花，长得高高的！", "拿走拿走，我小时候就不吃菜！"),
				},
				firecracker: {
					look: "firecracker",
					plays: laugh(),
					hint: "菜叶往左划，再把鞭炮给葵花妹",
					says: both("噼里啪啦，过年啦！", "吓得我魂都……哦，我没有魂。"),
				},
				homework: {
					look: "memo",
					plays: think({ thing: icon("memo", 70) }),
					hint: "作业本给葵花妹，谁都怕",
					says: both("作业来了，你帮我写好不好？", "作业？！这比僵尸还可怕！"),
				},
				bear: {
					look: "wrapped-gift",
					held: "teddy-bear",
					plays: adore({ thing: icon("teddy-bear", 90) }),
					hint: "礼物盒给葵花妹，里面有惊喜",
					says: both("是小熊！我最喜欢了！", "怎么没有我的礼物？呜呜呜……"),
				},
				game: trap("video-game"),
				pick: trap("pick"),
				leaf: { by: "left" },
			},
			voices: { nz: "girl", nz2: "girl", js: "monster" },
			bubbles: [bubble("js", ZOMBIE_X, 195, BESIDE), bubble("nz", GIRL_X, 250, BESIDE)],
			lines: {
				36: ["nz", "别拿镐！他抢过去会挖坑的！"],
				35: ["nz", "游戏机？我一玩就忘了逃命！"],
				1: ["nz", "救命！这僵尸非要拉我去他家做客！"],
				22: ["nz", "游戏机！我再玩一局，就一局……"],
				23: ["js", "嘿嘿，这下谁也别想走！"],
				24: ["nz2", "小熊借你，抱着睡不做噩梦！"],
				25: ["js", "吵死了！我回坟里补觉去！"],
				26: ["nz2", "自由啦！僵尸叔叔，下次早点睡！"],
				27: effect("win", "4178_27"),
				28: effect("ding", "4178_28"),
				29: effect("lose", "4178_29"),
				30: ["js", "镐头？正好，我来挖个大坑！"],
				31: effect("boom", "4178_31"),
				33: ["js", "……谢谢。别告诉别的僵尸。"],
				32: ["js", "别给我！她一开心，我就来气。"],
			},
		}),
	};
});
