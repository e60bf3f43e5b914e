import { Mask } from "../../engine";
import { Level8033 } from "../../game/subLevelCode8/Level8033";
import { adore, cheer, cry, eat, land, posing, shock, talk } from "../kit/figures";
import { across, fading } from "../kit/gradients";
import { icon } from "../kit/icons";
import { oldRoom, room } from "../kit/places";
import { at, box, disc, line, markup, picture, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { crate, table } from "../kit/things";
import { level } from "../level";
import { person, replyProps } from "../scene/people";
import { choosePanel, conversation } from "../scene/replies";
import { bubble, mapScene } from "../scene/stage";
import { group, Thing, thing } from "../scene/thing";

const handset = picture(
	"handset",
	320,
	500,
	() =>
		across(
			[
				[0, "#8a86a0"],
				[0.06, "#4a4358"],
				[0.94, "#332d3e"],
				[1, "#1d1926"],
			],
			(fill) => box(0, 0, 320, 500, fill, 40),
		) +
		box(7, 7, 306, 486, "#2a2533", 34) +
		box(118, 14, 84, 12, "#100d16", 6) +
		disc(190, 20, 4, "#5a78b8"),
);
const cap = icon("billed-cap", 170);
const ticket = picture(
	"train ticket",
	170,
	96,
	() =>
		box(0, 0, 170, 96, "#ffffff", 10) +
		box(6, 6, 158, 84, "#bfe3ff", 8) +
		at(46, 8, markup(icon("high-speed-train", 78))),
);
/** The roof leaks, and he calls it a starry sky. */
const hole = picture(
	"hole",
	200,
	150,
	() =>
		// Plaster has come off round it, and one sees the laths.
		shape("M2 44L54 2L112 14L176 0L200 70L160 108L168 148L92 130L36 150L20 94z", "#a5a0c8") +
		line("M14 56H190M26 100H164M40 134H150", "#7a5a58", 9) +
		fading(
			[
				[0, "#101840"],
				[1, "#3c58a8"],
			],
			(fill) => shape("M18 46L60 16L110 30L166 14L186 68L146 104L152 134L90 114L44 132L36 88z", fill),
		) +
		disc(70, 60, 6, "#ffe9a8") +
		disc(120, 80, 5, "#ffe9a8") +
		disc(146, 44, 11, "#ffe9a8") +
		disc(151, 41, 10, "#16204e"),
);

/** What he shows with each reply. */
const shows = {
	...replyProps({
		1: "steaming-bowl",
		2: "telescope",
		3: "motor-scooter",
		5: "takeout-box",
		6: "bacon",
		7: "onion",
	}),
	// He wears all that he has.
	reply4: {
		clothes: "suit",
		top: "brown",
		wears: icon("scarf", 120),
		holds: icon("gloves", 100),
		build: "fat",
	},
	ticket: { holds: ticket },
	// It goes along with a head that starts back.
	capped: { hat: cap },
} as const;

export default level(Level8033, () => ({
	row: {
		configId: 8033,
		levelName: "外出打工",
		title: "妈妈打来视频！\n别让她担心，也别露馅",
		time: 0,
		tipType: "E",
	},
	scene: mapScene({
		place: room({ wall: "#d6cfbf", floor: "#9d8468", time: "night" }),
		things: [
			group(
				"city",
				thing("", hole).at(-250, 455),
				thing("", icon("bucket", 110)).at(-320, -120),
				thing("", crate({ width: 124, height: 76 })).at(-42, -172),
				thing("", icon("steaming-bowl", 112)).at(-42, -92),
			),
			// A smile for her, and a hand on what she must not see.
			person(
				"nz",
				"man",
				{ clothes: "overalls", top: "orange" },
				{
					idle: posing(
						{ handL: [62, 10], handR: [124, 176], lean: 2 },
						{ face: "desperate", looks: "right" },
					),
					idle2: talk,
					shocked: shock,
					happy: cheer,
				},
				shows,
			)
				.at(-190, -215)
				.scaled(1.18),
			thing("piao", ticket).at(-190, 340).hidden(),
			thing("tou", cap).at(-190, 248).scaled(1.24),
			group(
				"dianhua",
				thing("", handset),
				new Thing("screen")
					.size(284, 430)
					.at(0, -6)
					.with(Mask)
					.holding(
						thing("", oldRoom({ only: ["window"] }))
							.at(0, -60)
							.scaled(0.62),
						person(
							"mu",
							"old-woman",
							{ clothes: "tunic", top: "red", pattern: "flowers" },
							{
								idle: posing(
									{ handL: [72, 42], handR: [78, 214], lean: 3, head: 6 },
									{ looks: "left", mouth: "wavy" },
								),
								idle2: talk,
								happy: cheer,
								glad: adore({ length: 1.8 }),
								worried: cry({ length: 1.8 }),
							},
						)
							.at(0, -270)
							.scaled(0.98),
					),
			)
				.size(320, 500)
				.at(182, 62)
				.scaled(1.13),
			person(
				"42",
				"old-woman",
				{ clothes: "tunic", top: "red", pattern: "flowers", holds: icon("luggage", 110) },
				{ "8033_42": land },
			)
				.at(150, -215)
				.scaled(1.15)
				.hidden(),
			group(
				"41",
				thing("", oldRoom()),
				person(
					"son",
					"man",
					{ clothes: "overalls", top: "orange", build: "fat" },
					{ feasts: eat({ thing: icon("cooked-rice", 110), face: "stuffed" }) },
				)
					.at(-190, -310)
					.scaled(1.5, 1.2),
				person("", "old-woman", { clothes: "tunic", top: "red", pattern: "flowers" }, { idle: adore })
					.at(205, -310)
					.scaled(1.2),
				thing("", table({ width: 380, height: 190, cloth: "#e2583f" })).at(10, -370),
				thing("", icon("pot-of-food", 160)).at(10, -225),
				thing("", icon("dumpling", 104)).at(-112, -250),
				thing("", icon("cooked-rice", 104)).at(132, -250),
			)
				.above(13)
				.hidden(),
		],
		bubbles: [bubble("mm", 190, 372, { width: 340 }), bubble("erzi", -190, 335, { width: 350 })],
		beside: [choosePanel(Level8033)],
	}),
	...conversation(new Level8033().ansArr, {
		voices: { mm: "oldWoman", erzi: "man" },
		asks: "mm",
		replies: "erzi",
		rounds: [
			{
				ask: "儿子，晚饭吃了吗？吃的啥？",
				replies: [
					["没吃，饿着呢", "没吃，饿得啃桌子呢。"],
					["吃了，有面有汤", "吃了！有面有汤，还送叉子！"],
					["又是泡面", "泡面。昨天也是。前天也是。"],
				],
				hint: "泡面也是面，说好听一点",
			},
			{
				ask: "你租的房子，大不大呀？",
				replies: [
					["大，抬头看星星", "大！一抬头就能看见星星！"],
					["跟冰箱差不多", "跟咱家冰箱，差不多大。"],
					["屋顶漏了个洞", "大，屋顶都没了。"],
				],
				hint: "抬头看看，那个洞其实也挺美",
			},
			{
				ask: "上班累不累？",
				replies: [
					["累成狗了", "累成狗了！汪！"],
					["老板才骂我八次", "不累，老板今天才骂我八次。"],
					["坐着就把钱挣了", "不累！天天坐着……坐电动车上。"],
				],
				hint: "他送外卖，一天都坐着",
			},
			{
				ask: "城里冷，衣服够不够穿？",
				replies: [
					["够，全穿身上了", "够！一件不落，全穿身上了！"],
					["不够，裹着窗帘", "不够，我裹着窗帘呢。"],
					["冷得牙打架", "冷！您听，我的牙在打架。"],
				],
				hint: "他只说“够”，没说一共几件",
			},
			{
				ask: "交女朋友了没有？",
				replies: [
					["天天有姑娘等我", "天天有姑娘，等我去敲门！"],
					["人家嫌我穷", "没有，人家嫌我穷。"],
					["谈了八个全吹了", "谈了八个，全吹了。"],
				],
				hint: "送外卖的一敲门，谁都高兴",
			},
			{
				ask: "寄给你的腊肉，吃了没有？",
				replies: [
					["被老鼠吃了", "老鼠吃了。老鼠都胖了。"],
					["忘了去拿", "忘了拿……好像已经臭了。"],
					["天天闻着它下饭", "舍不得吃！天天闻着它下饭！"],
				],
				hint: "好东西，舍不得一次吃完",
			},
			{
				ask: "你眼睛怎么红红的？是不是哭了？",
				replies: [
					["想家想的", "想家……呜呜呜！"],
					["被老板骂的", "被骂的。骂了八次呢。"],
					["刚切了洋葱", "没有！刚切了三斤洋葱！"],
				],
				hint: "厨房里，有样东西专门惹人哭",
			},
			{
				ask: "在屋里还戴着帽子？摘了给妈看看！",
				replies: ["不摘不摘！", "不摘不摘！", "不摘不摘！"],
				hint: "好消息就藏在他头上，拨开看看",
			},
		],
		lines: {
			32: ["erzi", "妈！车票我买好了，明天就到家！"],
			35: ["mm", "瘦了！你看你，瘦成什么样了！"],
			33: ["mm", "你等着！妈这就过来！"],
			34: effect("phone", "8033_34"),
		},
	}),
}));
