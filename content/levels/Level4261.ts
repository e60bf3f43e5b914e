import { Level4261 } from "../../game/subLevelCode4/Level4261";
import { comeIn, cry, doll, inStance, pictureOf, point, posing, shake, shock, still } from "../kit/figures";
import { fading, glow } from "../kit/gradients";
import { type IconName, icon } from "../kit/icons";
import { park } from "../kit/places";
import {
	at,
	box,
	channels,
	disc,
	drawing,
	faint,
	line,
	markup,
	mix,
	oval,
	picture,
	recolored,
	shape,
} from "../kit/shapes";
import { unlit } from "../kit/shining";
import { effect } from "../kit/sounds";
import { crate } from "../kit/things";
import { scarf } from "../kit/things/scarf";
import { level } from "../level";
import { banner } from "../scene/banner";
import { itemScene } from "../scene/itemScene";
import { moving, person, thermometer } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { higher } from "../scene/tall";
import { area, thing } from "../scene/thing";

export default level(Level4261, () => {
	/** Carved like a statue, in ice that the light goes through. */
	const carved = pictureOf(
		"lady of stone",
		inStance(doll("woman-white-hair", { skin: "stone", clothes: "gown", top: "grey", young: true }), {
			handL: [62, 60],
			handR: [62, 60],
			head: -5,
			face: "content",
		}),
	);
	/** Where the stone is dark, the ice is deep blue. */
	const frozen = (stone: string) => {
		const [red = 0, green = 0, blue = 0] = channels(stone);
		const bright = (red + green + blue) / 3 / 255;
		return mix("#1f78b8", "#e6f8ff", Math.min(1, Math.max(0, (bright - 0.36) / 0.46)));
	};
	const icicle = (x: number, y: number, long: number) =>
		shape(
			`M${x - 7} ${y}Q${x - 3} ${y + long * 0.6} ${x} ${y + long}Q${x + 3} ${y + long * 0.6} ${x + 7} ${y}z`,
			"#d9f3ff",
		) + disc(x, y + long + 12, 5, "#5fb6e8");
	const beauty = picture(
		"lady of ice",
		300,
		450,
		() =>
			glow(150, 230, 170, 240, "#e2f7ff", 0.7) +
			recolored(markup(carved), frozen) +
			// She drips already, and her hem has run.
			[
				[46, 216, 30],
				[62, 214, 18],
				[254, 216, 34],
				[240, 216, 16],
			]
				.map(([x = 0, y = 0, long = 0]) => icicle(x, y, long))
				.join("") +
			shape(
				"M60 440Q60 408 96 414Q120 398 150 410Q184 398 206 414Q244 408 242 440Q150 458 60 440z",
				"#a5dcf6",
			) +
			line("M84 430Q110 420 138 428M176 426Q200 418 222 430", "#f2fcff", 5) +
			line("M214 158V186M200 172H228M70 246V266M60 256H80", "#ffffff", 5),
	);
	const pole = picture(
		"flagpole",
		14,
		560,
		() => box(0, 0, 14, 560, "#c9a06a", 6) + box(0, 0, 5, 560, "#e6c896", 3),
	);
	/** The first twig of autumn. */
	const redBranch = picture(
		"red branch",
		150,
		140,
		() =>
			line("M6 116Q50 96 84 66M44 98L52 60M62 84L104 96", "#7a4f32", 8) +
			at(66, 4, markup(icon("maple-leaf", 84)), 1, 0) +
			at(26, 22, markup(icon("maple-leaf", 52)), 1, -24) +
			at(92, 76, markup(icon("maple-leaf", 50)), 1, 20),
	);
	const meltwater = drawing(
		"meltwater",
		380,
		70,
		() =>
			shape(
				"M8 40Q10 14 70 18Q150 -4 230 14Q350 6 372 36Q368 62 290 56Q200 76 120 58Q20 66 8 40z",
				"#7fc8ee",
			) + line("M60 36Q90 28 120 32M270 44Q310 46 336 36", "#ffffff", 6),
	);
	const puddle = picture(
		"what is left of her",
		260,
		420,
		() =>
			oval(130, 390, 128, 28, "#8fd0f2") +
			at(150, 150, markup(icon("umbrella", 110)), 1, 14) +
			at(35, 200, markup(icon("shaved-ice", 190))),
	);
	/** Steam rises wherever it gets too hot for her. */
	const steaming = (what: IconName) =>
		picture(
			`steaming ${what}`,
			150,
			210,
			() =>
				faint(0.8, disc(58, 66, 26, "#ffffff") + disc(92, 40, 32, "#ffffff") + disc(62, 18, 17, "#ffffff")) +
				at(10, 80, markup(icon(what, 130))),
		);

	const blazing = unlit(
		picture(
			"blazing sun",
			560,
			560,
			() =>
				glow(280, 280, 280, 280, "#ffe88a", 0.95, 0.3) +
				disc(280, 280, 92, "#fff3b8") +
				disc(280, 280, 78, "#fffdf0"),
		),
	);
	const rays = unlit(
		picture("rays of the sun", 460, 700, () =>
			fading(
				[
					[0, "#fff0a0", 0.75],
					[0.55, "#fff0a0", 0.34],
					[1, "#fff0a0", 0],
				],
				(fill) =>
					shape("M216 0H282L440 700H20z", fill) +
					shape("M232 0H250L190 700H80zM252 0H266L360 700H250z", fill),
			),
		),
	);
	/** The crown of the tree that the red twig is broken from. */
	const maple = picture("red maple", 300, 310, () =>
		[
			[90, 190, 96, "#b9452f"],
			[206, 200, 92, "#a83c2c"],
			[80, 110, 78, "#c9523a"],
			[214, 116, 80, "#c04a34"],
			[150, 80, 78, "#d96845"],
			[146, 170, 84, "#cf5a3d"],
		]
			.map(([x, y, r, color]) => disc(+x, +y, +r, `${color}`))
			.join(""),
	);

	return {
		row: {
			configId: 4261,
			levelName: "冰雕要化了",
			title: "比赛还有十分钟，冰雕在化！快给她盖上",
			time: 180,
			tipType: "E",
		},
		card: { at: [-60, 40], width: 600 },
		...itemScene(Level4261, {
			place: park({ seed: 5, without: ["lamp"] }),
			things: () => [
				// It has chosen her.
				higher(thing("", rays).at(78, 150), 170),
				higher(thing("", blazing).at(96, 440), 170),
				banner("冰雕大赛", -175, 680, "#c9303c"),
				thermometer("wenduji", 12, { falls: true, post: 100 }).at(322, -190),
				thing("", meltwater).at(60, -246),
				thing("", pole).at(246, 70),
				moving("bing_ren", beauty, {
					"4261_2": shake({ length: 0.6 }),
					"4261_14": shake({ length: 0.4 }),
					"4261_15": still({ shows: puddle }),
				})
					.at(60, -250)
					.scaled(1.1)
					.inSight(),
				area("lower fish", 205, 212, 150, 100),
				area("boughs", -270, 760, 260, 210),
				area("banner", -190, 660, 270, 130),
				thing("yu_qi", icon("carp-streamer", 140)).mirrored().at(196, 280),
				// Its twig grows out of the crown.
				thing("shu_zhi", redBranch).at(-176, 262),
				thing("", maple).at(-318, 170),
				twoLooks("li_wu", icon("wrapped-gift", 100), crate({ width: 96, height: 84, color: "#ffc83d" })).at(
					-322,
					-226,
				),
				twoLooks(
					"gongjuxiang",
					icon("toolbox", 104),
					crate({ width: 96, height: 80, color: "#f0464d", open: true }),
				).at(238, -236),
				person(
					"nan",
					"man-artist",
					{ clothes: "apron", top: "sky" },
					{
						idle: posing(
							{ handL: [72, 42], handR: [122, 330], lean: -10, head: -4, legL: -14 },
							{ face: "desperate", watches: "right" },
						),
						weeps: cry(),
						"4261_17": shock({ face: "shy" }),
					},
				)
					.at(-214, -256)
					.scaled(1.12),
				person(
					"ping_wei",
					"old-woman",
					{ clothes: "suit", top: "purple", wears: icon("military-medal", 70) },
					{ come: comeIn(), "4261_16": point({ side: "left", face: "happy" }) },
				)
					.at(280, -255)
					.scaled(0.9)
					.hidden(),
			],
			tray: { columns: 7, cell: 96, mix: 2 },
			speaker: "nan",
			items: {
				carp: {
					look: "carp-streamer",
					lands: { at: [0, 41], size: 155, on: "bing_ren" },
					hint: "工具箱里有剪刀，把旗杆上的鲤鱼剪下来",
					says: "先盖脚！脚一化，人就矮了。",
				},
				sponge: {
					look: "sponge",
					lands: { at: [53, 364], size: 58, on: "bing_ren" },
					hint: "能吸水的",
					says: "海绵！汗……不，水都吸走。",
				},
				ribbon: {
					look: "ribbon",
					lands: { at: [0, 147], size: 118, on: "bing_ren" },
					hint: "礼物上有条丝带，剪下来",
					says: "腰上系一条，苗条。",
				},
				umbrella: {
					look: "closed-umbrella",
					lands: { look: "umbrella", at: [0, 500], size: 264, on: "bing_ren" },
					hint: "太阳怕什么？",
					says: "打把伞！美女都怕晒。",
				},
				scarf: {
					look: "scarf",
					lands: { look: scarf(), at: [2, 238], size: 173, on: "bing_ren" },
					hint: "越冷越要围，越热也要围",
					says: "围巾！反着用，保冷。",
				},
				bin: {
					look: "ice-cream",
					lands: { at: [124, 182], size: 84, on: "bing_ren" },
					hint: "给她一个冷冰冰的朋友",
					says: "雪糕陪她！……你别先化。",
				},
				fuchen: {
					look: "folding-hand-fan",
					lands: { at: [-111, 182], size: 100, on: "bing_ren" },
					hint: "扇扇风",
					says: "扇！对着太阳扇！",
				},
				shuye: {
					look: "maple-leaf",
					lands: { at: [91, 255], size: 91, turned: -30, on: "bing_ren" },
					hint: "树上有一片特别红，剪下来",
					says: "树叶！大自然的窗帘。",
				},
				zouzhe: {
					look: "newspaper",
					lands: { at: [0, 311], size: 109, turned: 6, on: "bing_ren" },
					hint: "爷爷睡觉时盖脸的",
					says: "报纸盖脸！头条是：今天最热。",
				},
				snowflake: {
					look: "snowflake",
					lands: { at: [-40, 191], size: 64, on: "bing_ren" },
					hint: "冬天剩下的",
					says: "我存了一片雪花，终于用上了！",
				},
				jimao: {
					look: "womans-hat",
					lands: { at: [0, 400], size: 155, on: "bing_ren" },
					hint: "头顶还晒着",
					says: "帽子！她点头了？……是化了一点。",
				},
				pifeng: {
					look: "coat",
					lands: { at: [0, 173], size: 273, on: "bing_ren" },
					hint: "最后来件大的",
					says: "大衣！热天穿大衣，冰才懂。",
				},
				magnifier: {
					look: "magnifying-glass-tilted-left",
					lands: { look: steaming("magnifying-glass-tilted-left"), at: [5, 227], size: 209, on: "bing_ren" },
					says: "拿放大镜看看细节……怎么冒烟了？！",
				},
				hotDrink: {
					look: "hot-beverage",
					lands: { look: steaming("hot-beverage"), at: [5, 227], size: 209, on: "bing_ren" },
					says: "敬她一杯热茶……我在干什么！",
				},
				gongjuxiang: { by: "tap" },
				"jiandao>lower fish": {},
				"jiandao>yu_qi": { look: icon("scissors", 92), at: [238, -180] },
				"jiandao>li_wu": {},
				"jiandao>shu_zhi": {},
			},
			voices: { nan: "man", ping_wei: "oldWoman" },
			lines: {
				30: ["nan", "热的？她可是冰做的！"],
				29: ["nan", "放大镜？太阳一照能点火！"],
				1: ["nan", "我雕了三个月！评委十分钟后到！"],
				28: ["nan", "别管我，先盖她！"],
				4: ["nan", "评委老师，请看！——"],
				5: effect("gasp", "4261_melts"),
				6: effect("cut", "4261_cut"),
				7: effect("whoosh", "4261_cloth"),
				24: ["ping_wei", "服装设计，满分！……冰雕呢？"],
				31: ["nan", "红布吸热，盖上化得更快！"],
				32: ["nan", "绿叶太小！身后那枝大红枫才够盖！"],
				26: ["nan", "……在里面。"],
				27: ["nan", "剪刀呢？……对，在工具箱里！"],
				25: ["nan", "三个月……就剩一碗冰沙了。"],
			},
		}),
	};
});
