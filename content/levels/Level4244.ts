import type { Picture } from "../../engine";
import { Level4244 } from "../../game/subLevelCode4/Level4244";
import { combined } from "../kit/combined";
import {
	beHit,
	drink,
	eat,
	greet,
	type HeadName,
	type Look,
	laugh,
	type Motion,
	point,
	posing,
	pull,
	push,
	run,
	shock,
	sit,
	sleep,
	walk,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { at, box, line, markup, picture } from "../kit/shapes";
import { SCREEN, shining } from "../kit/shining";
import { effect } from "../kit/sounds";
import { board, electricFan, gardenHose, proteinPowder, sofa, television } from "../kit/things";
import { worn } from "../kit/worn";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { paperMotto } from "../scene/motto";
import { person } from "../scene/people";
import { group, thing } from "../scene/thing";

export default level(Level4244, () => {
	const set = television({ width: 300, height: 220 });
	/** What is on. */
	const shows = (name: string, ground: string, ...what: readonly (readonly [Picture, number, number])[]) =>
		thing(
			name,
			shining(
				combined(
					set,
					[picture(`screen ${name}`, 268, 156, () => box(0, 0, 268, 156, ground, 6)), 0, 16],
					...what,
				),
				SCREEN,
			),
		);
	const tie = picture(
		"desk of a newsreader",
		268,
		50,
		() => box(0, 12, 268, 38, "#2f5f9f") + box(0, 12, 268, 6, "#8fc0f0"),
	);
	/** Something in her shoe can be smelled from afar. */
	const stink = picture("smell of feet", 50, 90, () =>
		[8, 25, 42].map((x, i) => line(`M${x} ${88 - i * 6}q-9 -12 0 -24t0 -24t0 -22`, "#6f9a1f", 8)).join(""),
	);
	const cable = picture(
		"torn cable",
		110,
		110,
		() =>
			line("M6 96Q40 100 46 66T84 34", "#3d4250", 12) +
			line("M84 34L104 20M84 34L106 38M84 34L92 12", "#f2a03c", 5) +
			at(58, 4, markup(icon("high-voltage", 42))),
	);

	/** Four behind the sofa and three on it; whoever sits nearest to her goes last. */
	const OTHERS: readonly (readonly [head: HeadName, look: Look, x: number, y: number])[] = [
		["boy", { top: "orange" }, -20, -214],
		["old-woman", { clothes: "apron", top: "pink" }, -150, -214],
		["man-bald", { clothes: "sporty", top: "navy" }, -280, -214],
		["woman-red-hair", { clothes: "overalls", top: "yellow" }, -6, -84],
		["man-student", { top: "teal" }, -102, -110],
		["woman-blonde-hair", { clothes: "suit", top: "purple" }, -212, -110],
		["old-man", { clothes: "tunic", top: "grey" }, -320, -110],
	];
	const watching = ([head, look, x, y]: (typeof OTHERS)[number], i: number) =>
		person(`ren${i + 1}`, head, i < 3 ? { ...look, pose: "sits", knees: "ahead" } : look, {
			idle: posing(
				{ handL: [20 + i * 6, 84], handR: [34 + ((i * 17) % 30), 90], head: (i % 3) * 3 - 3 },
				{ face: i % 2 ? "happy" : "startled", watches: "up right" },
			),
			idle2: laugh(),
			flees: run({ face: "desperate" }),
		})
			.at(x, y)
			.scaled(i < 3 ? 0.72 : 0.7);

	/** What she does to others can be brought to any of them. */
	const anybody = ["nv1", ...OTHERS.map((_, i) => `ren${i + 1}`)];
	/** Nothing of it is left in her hands when she has her next idea. */
	const done = (doing: Motion): Motion => ({ ...doing, usesUp: true });

	return {
		row: {
			configId: 4244,
			levelName: "八个人抢电视",
			title: "八个人抢一台电视！\n把她身边的人一个个气走",
			time: 200,
			tipType: "E",
		},
		card: { at: [0, 0], width: 740 },
		...itemScene(Level4244, {
			place: livingRoom({ only: [], time: "dusk" }),
			things: (acts) => [
				paperMotto("只看一集"),
				thing("", board({ width: 310 })).at(216, 317),
				group(
					"dian_shi",
					shows("dong_hua", "#8fdcff", [icon("rabbit", 110), -50, 10], [icon("carrot", 70), 50, 4]),
					shows("xin_wen", "#d5e6f7", [icon("office-worker", 120), 0, 20], [tie, 0, -36]).hidden(),
					thing("sui", combined(worn(set, "broken"), [icon("rock", 90), 0, 10])).hidden(),
					thing("hei", set).hidden(),
				)
					.at(216, 424)
					.scaled(0.86),
				OTHERS.map((one, i) => ({ one, i }))
					.slice(3)
					.map(({ one, i }) => watching(one, i)),
				thing("", sofa({ width: 500, height: 226, color: "#4fa39a" })).at(-140, -122),
				OTHERS.slice(0, 3).map(watching),
				person(
					"nan",
					"man-beard",
					{ clothes: "shirt", top: "blue" },
					{
						walk: walk(),
						idle_shibai: point({ side: "right" }),
						"4244_12": sit({ face: "happy", thing: icon("mobile-phone", 70) }),
						"4244_13": sleep({ look: { pose: "sits" } }),
					},
				)
					.at(-520, -240)
					.scaled(1.05)
					.hidden(),
				person(
					"nv1",
					"girl",
					{ clothes: "frock", top: "red" },
					{
						...acts("nv1"),
						idle: posing(
							{ handL: [92, 52], handR: [92, 52], lean: 3 },
							{ face: "puffing", watches: "left", thing: null },
						),
						flees: run({ face: "sick", thing: null }),
					},
				)
					.at(190, -262)
					.scaled(1.02),
				thing("chou", stink).at(336, -180),
				thing("xie", icon("running-shoe", 96)).at(322, -240),
			],
			tray: { columns: 5, cell: 100 },
			speaker: "nv1",
			items: {
				zhizhuwang: {
					look: "spider-web",
					onto: anybody,
					plays: done(pull()),
					hint: "蜘蛛网给看电视的人",
					says: "看，蜘蛛网！……咦，人呢？",
				},
				fengshan: {
					look: electricFan(),
					onto: [...anybody, "chou"],
					plays: done(push()),
					hint: "电风扇给看电视的人，冻走他",
					says: "风扇开到最大！……谁在发抖？",
				},
				huojian: {
					look: "rocket",
					onto: anybody,
					plays: done(greet()),
					hint: "火箭给看电视的人，送他上天",
					says: "免费坐火箭！……单程的。",
				},
				danbaifen: {
					look: proteinPowder(),
					plays: drink,
					hint: "蛋白粉给红裙小姑娘，长力气",
					says: "喝完有劲！屁股一挤，宽敞多了！",
				},
				feng: {
					look: "wind-face",
					onto: [...anybody, "chou"],
					plays: done(beHit()),
					hint: "吹风的蓝脸给看电视的人，吹走他",
					says: "大风来啦！谁的彩票飞出去了？",
				},
				shuiguan: {
					look: gardenHose(),
					onto: anybody,
					plays: done(push()),
					hint: "绿水管给看电视的人，浇走他",
					says: "我浇花呢！……哎呀，浇到谁了？",
				},
				hanbao: {
					look: "hamburger",
					plays: eat,
					hint: "汉堡给红裙小姑娘，吃饱就打嗝",
					says: "嗝——！洋葱味的，请慢用！",
				},
				xie: { by: "tap", says: "鞋一脱……嘿嘿，谁先晕？" },
				wazi: {
					look: "socks",
					at: [322, -240],
					onto: anybody,
					plays: done(greet({ thing: icon("socks", 110) })),
					hint: "点掉红裙小姑娘脚边的鞋，把里面的袜子给看电视的人",
					says: "臭袜子一挥！三天的，限量版！",
				},
				shitou: {
					look: "rock",
					plays: shock({ thing: null }),
					says: [["nan", "谁砸的电视？！都去写作业！"]],
				},
				dianxian: { look: cable, plays: shock, says: [["nan", "谁拔的电线？！黑了正好，都睡觉！"]] },
			},
			voices: { nv1: "girl", nan: "man" },
			lines: {
				1: ["nv1", "一台电视，八个人抢？"],
				2: ["nv1", "我要一个人看！把他们都气走！"],
				13: ["nan", "咦，没人看？那爸爸看新闻了！"],
				19: ["nan", "呼噜……别换台！我看着呢！"],
				21: ["nv1", "呕……先把那只袜子用掉！"],
				22: ["nv1", "扯电线？电视也会黑的！"],
				23: ["nv1", "就剩我了！再来一下，庆祝庆祝！"],
				24: ["nv1", "糟了，过头了……我自己也受不了！"],
				25: ["nv1", "石头？砸到电视，谁都没得看！"],
				14: effect("wind", "4244_wind"),
				15: effect("whoosh", "4244_rocket"),
				16: effect("burp", "4244_burp"),
				17: effect("glass", "4244_rock"),
				18: effect("electric", "4244_spark"),
			},
		}),
	};
});
