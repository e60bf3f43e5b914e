/*
 * Sets up a video call in which a mother asks about her son's life in the city and he picks a
 * reply that must not worry her. His bare room surrounds him, while she appears on a large phone
 * whose screen is a mask that cuts off whatever goes past its edge. After each of the first seven
 * questions he has a look of his own to go with the reply. The eighth turns on the cap on his
 * head, which has to be pushed aside. Two further scenes, her arrival with luggage and a meal at
 * home, wait hidden.
 */
import { Mask } from "../../engine";
import { Level8033 } from "../../game/subLevelCode8/Level8033";
import { adore, cheer, cry, eat, keeping, land, posing, shock, talk } from "../kit/figures";
import { across, fading } from "../kit/gradients";
import { billedCap } from "../kit/headgear";
import { icon } from "../kit/icons";
import { oldRoom, room } from "../kit/places";
import { at, box, disc, drawing, hang, line, markup, oval, picture, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { crate, table } from "../kit/things";
import { level } from "../level";
import { motto } from "../scene/motto";
import { person, replyProps } from "../scene/people";
import { choosePanel, conversation } from "../scene/replies";
import { bubble, mapScene } from "../scene/stage";
import { area, group, Thing, thing } from "../scene/thing";

/**
 * `shows` gathers the son's looks. The numbers given to `replyProps` and the keys `reply1` and
 * `reply4` together cover questions 1 to 7: noodles for supper, a telescope for the stars, and so
 * on. Those two are written out because they need a home-made picture or a change of clothes. The
 * hole in the wall is painted from the outside in, plaster, bricks, thick edge and then sky, each
 * shape smaller than the last. Its moon is a pale disc of radius 15 with a dark one of 13 set 7 to
 * the right, which leaves a crescent.
 */
export default level(Level8033, () => {
	// `across` hands its gradient to the callback as `fill`, and the case is drawn with it: a
	// light left edge that darkens within the first 6 percent, about 19 of the 320. The inner box
	// is 7 in on all sides. The screen laid over it is 284 by 430 and 6 below the middle, so it
	// begins 41 from the top and leaves the speaker and the camera, at about 20, uncovered. A
	// taller screen would hide them.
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
	/** Supper from a paper cup, with the fork that comes with it. */
	const cupNoodles = picture(
		"cup of noodles",
		116,
		140,
		() =>
			line("M40 56L32 26M21 8L24 22Q27 30 34 27Q41 24 40 16L37 3M29 5L32 24", "#b9c3d0", 9) +
			line("M40 56L32 26M21 8L24 22Q27 30 34 27Q41 24 40 16L37 3M29 5L32 24", "#ffffff", 5) +
			shape("M70 50Q78 14 110 18Q116 36 100 52z", "#f3d9a4") +
			shape("M12 50H104L93 132Q92 140 84 140H32Q24 140 23 132z", "#e5453a") +
			shape("M16 78H100L95 116H21z", "#fff3e0") +
			hang(icon("steaming-bowl", 40), 58, 97) +
			oval(58, 50, 48, 11, "#fff3e0") +
			oval(58, 50, 40, 7, "#f5c052") +
			line("M28 50q8 -6 15 0t15 0t15 0t14 0", "#d99a2e", 3),
	);
	// This cap is a thing of its own in the scene, `tou`, and not part of the man, since the last
	// hint asks the player to push it to the left. It therefore stays put when he moves. His poses
	// `idle` and `idle2` share the same lean and head angle for that reason; change one and his
	// head will slip out from under it. The `capped` look has a hat that belongs to the figure,
	// for movements in which the head goes far.
	const cap = icon("billed-cap", 170);
	// Shown in two ways: as the hidden thing `piao` above his head and in his hand through the
	// `ticket` look. The train is 78 wide and starts at 46, so its middle is at 85, half of the
	// ticket's width.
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
		{ name: "hole", flat: true },
		270,
		220,
		() =>
			// Plaster has come off round it, and one sees the bricks.
			shape(
				"M6 60L44 14L96 22L150 2L214 16L262 54L250 110L266 160L214 204L150 194L92 216L40 196L16 150L2 104z",
				"#d9d2e2",
			) +
			shape(
				"M18 64L50 26L98 34L152 14L208 28L248 60L238 110L250 154L208 190L150 182L94 202L48 184L28 146L14 104z",
				"#8d4f4a",
			) +
			line(
				"M30 62H236M20 96H242M26 130H242M38 164H236M70 34V60M130 28V60M190 30V60M46 64V94M110 64V94M210 64V94M30 98V128M226 98V128M50 132V162M210 132V162M90 166V196M160 166V182",
				"#b98a86",
				5,
			) +
			// The thick edge of the wall, in shade above and in the moon's light below.
			shape("M52 70L96 50L148 56L200 46L220 96L200 130L206 158L146 150L92 168L60 148L66 110z", "#3d2430") +
			shape("M66 110L60 148L92 168L146 150L206 158L202 144L146 136L96 152L72 138z", "#c9d6ff") +
			fading(
				[
					[0, "#101840"],
					[1, "#4a6cc4"],
				],
				(fill) =>
					shape("M64 78L100 60L148 66L194 56L210 96L192 128L198 146L146 137L96 153L72 139L76 108z", fill),
			) +
			[
				[96, 84, 4],
				[118, 120, 3],
				[178, 118, 4],
				[134, 86, 3],
			]
				.map(([x, y, r]) => disc(x, y, r, "#ffe9a8"))
				.join("") +
			disc(166, 88, 15, "#ffe9a8") +
			disc(173, 84, 13, "#182350"),
	);
	/** Cold light falls through it into his room. */
	const moonbeam = drawing("moonbeam", 520, 640, () =>
		fading(
			[
				[0, "#b9ccff", 0.42],
				[1, "#b9ccff", 0],
			],
			(fill) => shape("M20 30L150 0L520 640H120z", fill),
		),
	);

	/** What he shows with each reply. */
	const shows = {
		...replyProps({
			2: "telescope",
			3: "motor-scooter",
			5: "takeout-box",
			6: "bacon",
			7: "onion",
		}),
		reply1: { holds: cupNoodles },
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
		capped: { hat: billedCap() },
	} as const;

	return {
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
				motto("报喜不报忧", "wood", 44),
				group(
					"city",
					thing("", moonbeam).at(-40, 130),
					thing("", hole).at(-232, 440),
					thing("", icon("bucket", 104)).at(-44, -170),
					thing("", crate({ width: 124, height: 76 })).at(-312, -172),
					thing("", cupNoodles).at(-312, -82).scaled(0.86),
				),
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
								.at(46, -500)
								.scaled(1.5),
						),
				)
					.size(320, 500)
					.at(176, 34)
					.scaled(1.13)
					.turned(-3),
				// A smile for her, and a hand on what she must not see.
				person(
					"nz",
					"man",
					{ clothes: "overalls", top: "orange" },
					{
						idle: posing(
							{ handL: [62, 150], handR: [125, 210], lean: 4, head: -5 },
							{ face: "desperate", looks: "right", carries: true },
						),
						// The cap on his head doesn't go along.
						idle2: posing(
							{ handL: [62, 150], handR: [125, 210], lean: 4, head: -5 },
							{ looks: "right", talks: true, carries: true },
						),
						shocked: shock,
						happy: cheer,
					},
					shows,
				)
					.at(-190, -215)
					.scaled(1.18),
				thing("piao", ticket).at(-190, 340).hidden(),
				area("face", -196, 150, 230, 250),
				thing("tou", cap).at(-196, 262).turned(-6).scaled(1.4),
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
					thing("", oldRoom({ without: ["pillars", "table"] })),
					person(
						"son",
						"man",
						{ clothes: "overalls", top: "orange", build: "fat" },
						{
							feasts: keeping(eat({ thing: icon("cooked-rice", 110), face: "stuffed" }), {
								legL: -4,
								legR: 4,
							}),
						},
					)
						.at(-190, -310)
						.scaled(1.5, 1.2),
					person("", "old-woman", { clothes: "tunic", top: "red", pattern: "flowers" }, { idle: adore })
						.at(205, -310)
						.scaled(1.2),
					thing("", table({ width: 380, height: 190, cloth: "#e2583f" })).at(4, -345),
					thing("", icon("pot-of-food", 190)).at(4, -186),
					thing("", icon("dumpling", 104)).at(-126, -225),
					thing("", icon("cooked-rice", 104)).at(136, -225),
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
					smile: "汤管饱",
				},
				{
					ask: "你租的房子，大不大呀？",
					replies: [
						["大，抬头看星星", "大！一抬头就能看见星星！"],
						["跟冰箱差不多", "跟咱家冰箱，差不多大。"],
						["屋顶漏了个洞", "大，屋顶都没了。"],
					],
					smile: "星星不收租",
				},
				{
					ask: "上班累不累？",
					replies: [
						["累成狗了", "累成狗了！汪！"],
						["老板才骂我八次", "不累，老板今天才骂我八次。"],
						["坐着就把钱挣了", "不累！天天坐着……坐电动车上。"],
					],
					smile: "坐得住就行",
				},
				{
					ask: "城里冷，衣服够不够穿？",
					replies: [
						["够，全穿身上了", "够！一件不落，全穿身上了！"],
						["不够，裹着窗帘", "不够，我裹着窗帘呢。"],
						["冷得牙打架", "冷！您听，我的牙在打架。"],
					],
					smile: "一件不落",
				},
				{
					ask: "交女朋友了没有？",
					replies: [
						["天天有姑娘等我", "天天有姑娘，等我去敲门！"],
						["人家嫌我穷", "没有，人家嫌我穷。"],
						["谈了八个全吹了", "谈了八个，全吹了。"],
					],
					smile: "姑娘都饿着",
				},
				{
					ask: "寄给你的腊肉，吃了没有？",
					replies: [
						["被老鼠吃了", "老鼠吃了。老鼠都胖了。"],
						["忘了去拿", "忘了拿……好像已经臭了。"],
						["天天闻着它下饭", "舍不得吃！天天闻着它下饭！"],
					],
					smile: "越闻越香",
				},
				{
					ask: "你脸上怎么湿湿的？是不是哭了？",
					replies: [
						["想家想的", "想家……呜呜呜！"],
						["被老板骂的", "被骂的。骂了八次呢。"],
						["刚切了洋葱", "没有！刚切了三斤洋葱！"],
					],
					smile: "洋葱真呛",
				},
				{
					ask: "在屋里还戴着帽子？有事瞒着妈吧？",
					replies: ["没有没有！", "没有没有！", "没有没有！"],
					hint: "把他头上的帽子往左拨",
				},
			],
			lines: {
				32: ["erzi", "妈！车票我买好了，明天就到家！"],
				35: ["mm", "瘦了！你看你，瘦成什么样了！"],
				33: ["mm", "你等着！妈这就过来！"],
				34: effect("phone", "8033_34"),
			},
		}),
	};
});
