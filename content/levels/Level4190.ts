import type { Picture } from "../../engine";
import { Level4190 } from "../../game/subLevelCode4/Level4190";
import { combined } from "../kit/combined";
import {
	adore,
	ail,
	breathe,
	cheer,
	cry,
	dance,
	eat,
	headphones,
	laugh,
	lie,
	posing,
	runOff,
	shake,
	shock,
	walk,
} from "../kit/figures";
import { across, glow, lit } from "../kit/gradients";
import { icon } from "../kit/icons";
import { street } from "../kit/places";
import { at, box, disc, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { CANDLELIGHT, LAMPLIGHT, shining, softLight, unlit } from "../kit/shining";
import { sharedBike } from "../kit/things";
import { level } from "../level";
import { shadowUnder } from "../scene/groundShadows";
import { animal, moving, person } from "../scene/people";
import { listening } from "../scene/replies";
import { selectScene } from "../scene/selectScene";
import { nearer } from "../scene/tall";
import { group, thing } from "../scene/thing";

export default level(Level4190, () => {
	const GRANNY = { clothes: "robe", top: "brown" } as const;
	/** Where everybody crosses the street. */
	const crossing = picture("crossing", 330, 326, () =>
		times(5, (i) => box(i * 70, 0, 42, 326, "#f4f1ea", 4)),
	);

	/** The street goes on below its picture, which lies higher than usual, as dark as that. */
	const pavement = picture(
		"pavement",
		2300,
		500,
		() => box(0, 0, 2300, 500, "#6a66a6") + times(16, (i) => line(`M${i * 150 + 40} 0V500`, "#5f5b9a", 4)),
	);

	/** Its lamp shows who holds up the traffic. */
	const beam = unlit(
		picture({ name: "light of the lamp", shines: null, flies: true }, 330, 330, () =>
			across(
				[
					[0, "#fff1b0", 0.75],
					[0.5, "#fff1b0", 0.4],
					[1, "#fff1b0", 0.1],
				],
				(fill) => shape("M0 66L330 0V300Q250 340 150 290L0 104z", fill),
			),
		),
	);
	const lanes = picture("line between the lanes", 700, 10, () =>
		times(6, (i) => box(i * 120, 0, 74, 10, "#e9e4f2", 4)),
	);

	/** So much higher than usual lies the street: the wheels stand on the road. */
	const ROAD = 262;

	/** Eighty candles, and what becomes of them. */
	const blaze = combined(
		picture({ name: "room for a fire", shines: CANDLELIGHT }, 330, 560, () => ""),
		[icon("fire", 330), 0, 100],
		[icon("birthday-cake", 300), 0, -130],
		...Array.from({ length: 9 }, (_, i) => [icon("candle", 74), i * 30 - 120, 8 - (i % 2) * 22] as const),
	);

	const soaked = combined(
		picture("room for a wet cake", 260, 320, () => ""),
		[icon("birthday-cake", 240), 0, 0],
		// Where the flames were.
		[
			picture("smoke of three candles", 150, 92, () =>
				times(3, (i) => {
					const x = 24 + 51 * i;
					return disc(x, 68, 22, "#aaa5b8") + disc(x + 8, 38, 16, "#c4c0d0") + disc(x, 16, 10, "#dad7e2");
				}),
			),
			0,
			108,
		],
		[icon("sweat-droplets", 56), -102, -6],
	);
	/** Out of the hose, over to the cake. */
	const jet = picture(
		{ name: "jet of water", flies: true },
		320,
		200,
		() =>
			line("M10 150Q120 -40 290 110", "#5fc0ee", 24) +
			line("M14 146Q122 -34 284 104", "#d6f2ff", 8) +
			disc(296, 138, 10, "#8fd6f5") +
			disc(268, 150, 8, "#5fc0ee"),
	);

	/** The sky over a fire. */
	const blush = unlit(softLight("glow of a fire", 700, 700, "#ff8a3d", 0.75));
	/** One sees from afar where it burns. */
	const PUFFS = [
		[70, 78, 66],
		[150, 56, 54],
		[40, 138, 36],
		[118, 140, 64],
		[206, 122, 52],
		[176, 196, 46],
		[232, 204, 40],
		[228, 250, 32],
		[268, 262, 28],
		[298, 302, 20],
	] as const;
	/** All of it in one tone after the other, so that it is one cloud and not many balls. */
	const smoke = picture({ name: "smoke", flies: true }, 370, 340, () =>
		(
			[
				["#6d7383", 0, 1],
				["#8a909f", 0.14, 0.84],
				["#a9aebb", 0.34, 0.52],
			] as const
		)
			.map(([tone, up, size]) =>
				PUFFS.map(([x, y, r]) => disc(x - r * up * 0.8, y - r * up, r * size, tone)).join(""),
			)
			.join(""),
	);
	/** Tongues that come out of the window and lick up the wall. */
	const FLAMES = [
		[
			"M64 330Q20 270 52 214Q66 238 82 232Q60 150 116 84Q110 150 142 166Q150 110 134 40Q214 104 204 196Q222 184 222 156Q268 246 224 330z",
			"#f0562e",
		],
		[
			"M80 334Q48 284 70 246Q84 264 98 254Q86 186 124 138Q126 190 152 206Q164 170 154 112Q200 166 188 232Q204 228 210 206Q232 276 206 334z",
			"#ff9431",
		],
		[
			"M98 338Q80 298 96 272Q108 284 116 274Q114 232 138 200Q142 240 160 250Q170 226 166 192Q192 240 182 282Q190 282 196 270Q204 306 188 338z",
			"#ffd24a",
		],
		["M122 340Q112 312 126 292Q138 300 144 264Q164 296 160 316Q168 314 172 304Q176 326 164 340z", "#fff6c4"],
	] as const;
	/** It lights up whoever stands below. */
	const burning = shining(
		picture(
			"burning window",
			290,
			420,
			() =>
				// Soot on the wall above.
				glow(146, 150, 130, 150, "#2a1a30", 0.6) +
				box(56, 226, 178, 166, "#5a2f3a", 6) +
				box(68, 238, 154, 150, "#ffb347", 3) +
				FLAMES.map(([way, color]) => at(0, 44, shape(way, color))).join("") +
				line("M64 232V388M226 232V388", "#6f3a40", 12) +
				box(44, 384, 202, 18, "#a86a62", 4),
		),
		{ ...LAMPLIGHT, reach: 520 },
	);

	/** What is behind the driver. */
	const cabin = picture(
		"inside of the cab",
		250,
		210,
		() =>
			shape("M0 0H194L232 210H0z", "#3a2f5c") +
			box(14, 70, 90, 140, "#54457c", 24) +
			box(0, 0, 194, 26, "#2c2348"),
	);
	const wheel = (x: number) =>
		disc(x, 610, 64, "#221f33") + disc(x, 610, 34, "#d6d3e2") + disc(x, 610, 12, "#8a869c");
	const side = () =>
		// The ladder, and the lamp on the cab.
		line("M0 286H400M0 326H400", "#c3c7d8", 13) +
		line(
			times(9, (i) => `M${20 + i * 46} 286V326`),
			"#c3c7d8",
			9,
		) +
		line("M40 330V372M350 330V372", "#8b90a6", 14) +
		box(470, 196, 96, 16, "#5d5a72", 6) +
		shape("M484 198V176Q486 152 518 152T552 176V198z", "#ff4a5c") +
		line("M500 188V178Q502 166 514 165", "#ffc4c0", 8) +
		lit("#ea3340", (fill) => box(-20, 364, 440, 240, fill, 10)) +
		lit(
			"#ea3340",
			(fill) =>
				`<path fill-rule="evenodd" fill="${fill}" d="M398 604V238Q398 208 428 208H596Q622 208 630 232L666 424Q690 436 690 462V604zM426 240H590Q602 240 606 254L636 418H426z"/>`,
		) +
		line("M426 418V240H590Q602 240 606 254L636 418z", "#9c1524", 7) +
		line("M420 216H596", "#ff8478", 7) +
		// Shutters for the hoses.
		[20, 214]
			.map(
				(x) =>
					box(x, 390, 172, 84, "#8b90a6", 6) +
					times(5, (i) => box(x + 6, 396 + i * 15, 160, 11, "#c9c3d4", 3)),
			)
			.join("") +
		box(-20, 494, 710, 34, "#ffffff") +
		box(-20, 528, 710, 7, "#9c1524") +
		line("M412 430V590", "#9c1524", 5) +
		line("M440 460H480", "#ffd0c4", 9) +
		box(-20, 590, 716, 22, "#5d5a72", 8) +
		oval(682, 562, 16, 24, "#fff6c4") +
		[130, 560].map((x) => disc(x, 606, 78, "#5a1020") + wheel(x)).join("");
	/** Its driver looks out of the open window. */
	const engine: Picture = {
		...unlit(
			picture(
				"fire engine on the road",
				700,
				700,
				() =>
					oval(350, 672, 344, 24, "#2a2550") +
					// Its front and its roof, since one sees it from before it.
					shape("M640 462L682 436V576L640 604z", "#a3182a") +
					shape("M580 232L622 212L660 410L616 424z", "#3d4f7c") +
					line("M626 230L646 336", "#8fa6d6", 7) +
					shape("M616 424L660 406L684 438L640 462z", "#ff6a6a") +
					shape("M360 210L392 186H590Q616 188 624 212L580 236z", "#ff7d74") +
					shape("M640 590L688 562V580L646 612z", "#45425a") +
					[0, 1, 2].map((i) => line(`M648 ${488 + i * 16}l28 -17`, "#6f0f1e", 6)).join("") +
					at(-50, 0, side()),
			),
		),
		air: 150,
	};
	const camera = picture(
		"surveillance camera",
		150,
		120,
		() =>
			box(8, 8, 16, 76, "#7d879a", 5) +
			line("M20 46H52", "#7d879a", 12) +
			at(84, 56, box(-44, -24, 88, 46, "#eef2f7", 12) + box(30, -18, 20, 34, "#3a4358", 6), 1, -14) +
			disc(122, 66, 10, "#5bb4ec") +
			disc(62, 62, 6, "#f0464d"),
	);
	/** It goes wherever she dances: on wheels, with a handle. */
	const boombox = picture(
		"loudspeaker on wheels",
		120,
		200,
		() =>
			line("M38 40V8H82V40", "#aab4c2", 8) +
			disc(30, 188, 11, "#221f33") +
			disc(90, 188, 11, "#221f33") +
			lit("#e0468a", (fill) => box(10, 36, 100, 150, fill, 14)) +
			box(18, 44, 84, 134, "#3a2f4c", 10) +
			disc(60, 76, 22, "#8a7fa6") +
			disc(60, 76, 10, "#3a2f4c") +
			disc(60, 136, 34, "#8a7fa6") +
			disc(60, 136, 24, "#5b4f78") +
			disc(60, 136, 9, "#ffd45e"),
	);
	/** Its edge is broken, and one doesn't see the ground. */
	const hole = picture(
		{ name: "hole in the street", flat: true },
		330,
		150,
		() =>
			shape(
				"M6 70L40 30L96 34L140 8L200 22L262 14L300 50L324 78L286 120L220 128L170 146L100 130L44 128z",
				"#8f8ab8",
			) +
			shape(
				"M24 72L54 42L104 46L146 22L198 36L256 28L288 58L306 78L274 108L214 114L168 130L106 116L54 114z",
				"#1c1830",
			),
	);
	const plank = picture(
		"broken plank",
		330,
		110,
		() =>
			shape("M4 20L160 40L150 66L170 74L0 52z", "#c98a4d") +
			shape("M326 20L176 44L190 62L172 78L330 52z", "#b5763c"),
	);
	const flooded = picture({ name: "water in the hole", flat: true }, 280, 100, () =>
		[
			shape("M6 50L40 18L120 8L190 16L250 20L274 50L240 82L160 96L60 88z", "#5fc0ee"),
			line("M70 44q20 -10 40 0t40 0M150 66q16 -8 32 0t32 0", "#d6f2ff", 6),
			hang(icon("duck", 76), 176, 30),
		].join(""),
	);
	const ramp = picture(
		"ramp",
		230,
		130,
		() =>
			shape("M0 128L180 20H226V128z", "#8a5a35") +
			shape("M0 122L180 12H228L226 26H184L10 128z", "#e0a565") +
			line("M70 128V92M130 128V56M190 128V28", "#6f4428", 9),
	);

	return {
		row: {
			configId: 4190,
			levelName: "救火路上",
			title: "前面着火了！\n谁挡路，就想法子请走",
			time: 180,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		card: { at: [-10, 5], width: 740, after: 7.5 },
		...selectScene(Level4190, {
			// The driver fits into his cab, and granny stands beside her cake.
			isFixed: true,
			place: street({ only: ["shops"], time: "night" }),
			things: (acts) => [
				thing("lu", street({ only: ["shops"], width: 2300, time: "night" }))
					.at(620, ROAD)
					.holding(
						[-450, 390].map((x) => thing("", crossing).at(x, -549)),
						thing("", pavement).at(0, -1095),
						// Everybody makes way, but for one.
						thing("", lanes).at(-780, -548),
						// They see it, too.
						person(
							"mama",
							"woman-red-hair",
							{ clothes: "frock", top: "mint", hair: "brown" },
							{
								idle: posing(
									{ handL: [26, 168], handR: [156, 184], lean: 5 },
									{ face: "shocked", watches: "up right" },
								),
								flees: runOff(),
							},
						)
							.at(-490, -300)
							.scaled(0.74),
						person(
							"son",
							"boy",
							{ clothes: "tshirt", top: "yellow", build: "small" },
							{
								idle: posing(
									{ handL: [30, 110], handR: [26, 118], lean: 5, head: 6 },
									{ face: "shocked", watches: "up" },
								),
								flees: runOff(),
							},
						)
							.at(-330, -326)
							.scaled(0.74),
					),
				thing("schein", blush).at(290, 480),
				thing("yan", smoke).at(200, 566).holding(thing("", burning).at(62, -166).scaled(0.84)),
				thing("beam", beam).at(238, -198),
				thing("dong", hole)
					.at(235, -222)
					.holding(
						thing("muban", plank).at(0, 20).hidden(),
						thing("shui", flooded).hidden(),
						thing("xiepo", ramp).at(-160, 40).hidden(),
					)
					.hidden(),
				group(
					"dui",
					thing("", cabin).at(-62, 84),
					person(
						"nan1",
						"man-firefighter",
						{ clothes: "uniform", top: "red", shadow: false },
						{
							idle: posing(
								{ handL: [40, 90], handR: [70, 120], lean: -8, head: -6 },
								{ face: "alarmed", watches: "down right" },
							),
							...listening,
							"4190_37": cry(),
						},
					)
						.at(-76, -146)
						.scaled(0.8),
					animal(
						"xiaofangche",
						engine,
						{ size: 700, marks: false, shadow: false, hand: [0.42, -0.3] },
						{ ...acts("xiaofangche"), idle: breathe() },
					).at(-200, -261),
				),
				// Nothing can pass it, and it has all the time in the world.
				animal("woniu", "snail", { size: 400 }, { idle: breathe() }).at(180, -450),
				group(
					"rider",
					shadowUnder(218, -280, 330),
					thing("", sharedBike()).at(218, -170).scaled(2),
					person(
						"che2",
						"man-firefighter",
						{ clothes: "uniform", top: "red", shadow: false, pose: "sits", knees: "right" },
						{
							idle: posing(
								{ handL: [-66, 62], handR: [92, 62], lean: -8 },
								{ face: "alarmed", watches: "right", carries: true },
							),
							"4190_36": eat({ thing: icon("shortcake") }),
						},
					).at(168, -200),
				).hidden(),
				person("ke1", "woman-with-veil", { clothes: "gown", top: "white" }, { ...acts("ke1"), idle: adore() })
					.at(620, -215)
					.hidden(),
				person(
					"ke2",
					"old-man",
					{ clothes: "tunic", top: "green" },
					{ ...acts("ke2"), idle: lie({ face: "wailing" }), walks: walk() },
				)
					.at(620, -215)
					.hidden(),
				person(
					"ke3",
					"man-beard",
					{ clothes: "robe", top: "brown", holds: icon("bowl-with-spoon", 90) },
					{ ...acts("ke3"), idle: ail() },
				)
					.at(620, -215)
					.hidden(),
				person(
					"ke4",
					"woman-curly-hair",
					{ clothes: "sporty", top: "purple" },
					{ ...acts("ke4"), idle: dance({ close: true }) },
				)
					.at(620, -215)
					.holding(moving("yinxiang", boombox, { booms: shake({ length: 0.6 }) }).at(112, -22))
					.hidden(),
				thing("huo", blaze).at(118, -14).scaled(0.8).hidden(),
				group("soaked", shadowUnder(118, -226, 230), thing("", soaked).at(118, -118)).hidden(),
				thing("jet", jet).at(-20, 50).hidden(),
				nearer(
					person("nv1", "old-woman", GRANNY, {
						idle: posing(
							{ handL: [40, 60], handR: [110, 150], lean: 5, head: 4 },
							{ face: "startled", watches: "right" },
						),
					})
						.at(-205, -440)
						.scaled(1.5),
				),
				nearer(
					person(
						"nan",
						"man-curly-hair",
						{ clothes: "sporty", top: "sky" },
						{
							idle: posing(
								{ handL: [78, 176], handR: [150, 200], lean: 6, legL: -14, legR: 8 },
								{ face: "shocked", watches: "up right" },
							),
							flees: runOff(),
						},
					)
						.at(160, -440)
						.scaled(1.5),
				),
				person("nainai", "old-woman", GRANNY, { idle: laugh({ thing: icon("shortcake") }) })
					.at(280, -235)
					.hidden(),
			],
			questions: [
				{
					asks: "我今天出嫁！车子不许超过我！",
					hint: "选红包，大喜的日子",
					choices: [
						{ look: "megaphone", says: "“让开”？大家一起喊：“百年好合！”" },
						{
							look: "red-envelope",
							plays: cheer({ thing: icon("red-envelope", 84) }),
							says: "红包！还祝我红红火火？您先请！",
						},
						{ look: "rose", says: "抢、抢亲的来了！拦住他！" },
					],
				},
				{
					asks: "哎哟！你撞到我了！赔钱！",
					hint: "选监控摄像头，给他看看",
					choices: [
						{ look: "money-bag", says: "这么多？那……再撞一次？" },
						{ look: "adhesive-bandage", plays: cry(), says: "贴这儿，还有这儿……哎哟，全身都疼！" },
						{
							look: camera,
							plays: shock({ thing: null }),
							says: "监控？！……我就是躺下，看看星星。",
						},
					],
				},
				{
					asks: "行行好……三天没吃东西了……",
					hint: "选便当，他饿了",
					choices: [
						{ look: "bento-box", plays: eat, says: "热的！好人！车先走，我来拦别人！" },
						{ look: "credit-card", says: "刷卡？我的碗刷不了……" },
						{ look: "fork-and-knife", plays: cry(), says: "刀叉有了，可是……吃什么？" },
					],
				},
				{
					asks: "动次打次！这条街我跳了十年！",
					hint: "选耳机，只给她一个人听",
					choices: [
						{ look: "drum", says: "有鼓！姐妹们，再来十遍！" },
						{ look: "bouquet", says: "请我跳舞？好！跳到天亮！" },
						{
							look: "headphone",
							plays: dance({ look: { hat: headphones() } }),
							says: "声音更清楚了！我边跳边往家走。",
						},
					],
				},
				{
					asks: "路上这么大一个坑！怎么过去？",
					hint: "选斜坡，车就能飞过去",
					choices: [
						{ look: "wood", says: "咔嚓！……木头没车重。" },
						{ look: "bucket", says: "灌满水？……鸭子倒是过去了。" },
						{ look: ramp, says: "斜坡！坐稳了——飞啦！" },
					],
				},
				{
					asks: "滴——滴——没油了。",
					hint: "点一下路边的自行车，别选东西",
					found: { look: unlit(sharedBike()), at: [250, -130] },
					choices: [
						{ look: "olive", says: "咕嘟……这是炒菜的油！冒香气了！" },
						{ look: "bubble-tea", says: "噗！珍珠卡住了！" },
						{ look: "battery", says: "我不是玩具车……" },
					],
				},
			],
			voices: {
				nan1: "man",
				ke1: "woman",
				ke2: "oldMan",
				ke3: "man",
				ke4: "woman",
				che2: "man",
				xiaofangche: "monster",
				nainai: "oldWoman",
				nv1: "oldWoman",
				nan: "man",
			},
			lines: {
				1: ["nan1", "幸福路八号冒烟了！出发！"],
				2: ["nan1", "三分钟就到！……应该吧。"],
				3: ["che2", "共享单车！救火，也得先扫码！"],
				4: ["che2", "消防车我也拖来了！奶奶，火在哪儿？！"],
				5: ["nainai", "火？八十岁生日，蜡烛多了点！"],
				6: ["nainai", "火灭了，蛋糕也湿了。来都来了，吃一块！"],
				7: ["nan1", "来不及啦！……重新绕一圈！"],
				8: ["nan", "奶奶家着火啦！别怕，我去叫消防车！"],
				9: ["nv1", "哎！你听我说完……"],
			},
		}),
	};
});
