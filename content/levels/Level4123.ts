import type { Picture } from "../../engine";
import { Level4123 } from "../../game/subLevelCode4/Level4123";
import {
	breathe,
	cheer,
	comeIn,
	fret,
	keeping,
	type Look,
	phone,
	posing,
	pulledDown,
	wave,
} from "../kit/figures";
import { flat } from "../kit/flat";
import { framed } from "../kit/framed";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { pile } from "../kit/pile";
import { bedroom, farm } from "../kit/places";
import { at, box, disc, hang, line, markup, mirrored, oval, picture, shape, stand } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { bed, board, carpet, crate, desk } from "../kit/things";
import { worn } from "../kit/worn";
import { level } from "../level";
import { animal, person } from "../scene/people";
import { exchanged, improves, spotScene } from "../scene/spotScene";
import { twoLooks } from "../scene/stage";
import { nearer } from "../scene/tall";
import { textButton } from "../scene/textButton";
import { group, thing } from "../scene/thing";

export default level(Level4123, () => {
	const couchOf = (what: IconName) =>
		picture(
			`bed with ${what}`,
			430,
			240,
			() => stand(bed({ width: 430, height: 200 }), 215, 240) + at(230, 26, markup(icon(what, 110))),
		);
	const framed1 = (what: IconName) =>
		picture(
			{ name: `poster of ${what}`, tells: true },
			140,
			160,
			() =>
				box(0, 0, 140, 160, "#c98752", 10) +
				box(10, 10, 120, 140, "#fff8e8", 6) +
				at(20, 28, markup(icon(what, 100))),
		);
	/** Says on its front what belongs into it. */
	const boxFor = (what: IconName) =>
		picture(
			`box for ${what}`,
			110,
			100,
			() =>
				markup(crate({ width: 110, height: 100 })) +
				box(24, 40, 62, 52, "#fff8e8", 6) +
				hang(icon(what, 46), 55, 66),
		);
	const [shoeBox, robotBox] = [boxFor("running-shoe"), boxFor("robot")];
	const dogFood = picture(
		"dog food",
		90,
		110,
		() =>
			box(6, 8, 78, 100, "#f0685a", 9) +
			box(6, 4, 78, 16, "#c94a42", 5) +
			disc(45, 56, 31, "#fff8e8") +
			hang(icon("dog-face", 50), 45, 56) +
			hang(icon("bone", 30), 45, 94),
	);
	/** What looks out of it is what it is full of. */
	const bagWith = (what: Picture) =>
		picture(
			`school bag with ${what.name}`,
			110,
			130,
			() => hang(what, 62, 36, 0.74) + hang(icon("backpack", 100), 54, 80),
		);
	/** Lies open on the shelf, so that it is seen for a book. */
	const openBook = (name: string, cover: string, pages: string) =>
		picture(
			{ name, tells: true },
			124,
			100,
			() =>
				shape("M0 14Q32 4 62 16Q92 4 124 14V96Q92 88 62 100Q32 88 0 96z", cover) +
				shape("M6 8Q36 -2 62 12V92Q36 80 6 88zM118 8Q88 -2 62 12V92Q88 80 118 88z", "#fffaf0") +
				pages +
				line("M62 13V91", "#b9a88c", 3),
		);
	/** Its hero is a cat. */
	const comic = openBook(
		"comic",
		"#e0404a",
		box(12, 12, 44, 32, "#ffd84f", 2) +
			hang(icon("collision", 40), 34, 28) +
			box(12, 48, 20, 30, "#8fd0f2", 2) +
			box(36, 48, 20, 30, "#ffb3c7", 2) +
			box(68, 12, 44, 66, "#ffe9a8", 2) +
			hang(icon("cat-face", 42), 90, 52) +
			oval(92, 22, 17, 9, "#ffffff") +
			line("M82 22H102", "#3a3340", 3) +
			line("M12 12H56V44H12zM12 48H32V78H12zM36 48H56V78H36zM68 12H112V78H68z", "#3a3340", 2.5),
	);
	const dogBook = openBook(
		"book about dogs",
		"#4f8fd0",
		hang(icon("dog-face", 46), 34, 44) +
			hang(icon("bone", 34), 90, 28) +
			line("M74 50H108M74 60H108M74 70H98", "#9aa5b5", 4),
	);
	/** It lies where a dog has found it: a whole corner is gone, between the marks of the teeth. */
	const bittenPhone = picture("bitten phone", 110, 100, () =>
		at(
			18,
			2,
			shape(
				"M10 0H28Q26 12 36 13Q34 25 45 25Q44 36 58 36V88Q58 96 50 96H10Q2 96 2 88V8Q2 0 10 0z",
				"#2f3746",
			) +
				shape("M8 8H22Q23 18 31 19Q31 31 40 32Q42 41 52 42V84H8z", "#9fdcf5") +
				line("M31 22L24 44L34 58L22 80M34 58L50 70", "#ffffff", 3) +
				shape("M46 4l10 3l-6 9zM62 18l9 6l-10 5z", "#2f3746"),
			1,
			12,
		),
	);
	/** What she must not see. */
	const mess = pile(
		"mess in the wardrobe",
		320,
		760,
		["jeans", 160, 680, 220, 60],
		["backpack", 150, 560, 220, -14],
		["banana", 220, 470, 130, 20],
		["guitar", 150, 430, 290, 24],
		["billed-cap", 90, 80, 130, -16],
		["socks", 170, 60, 120, 20],
		["pizza", 240, 90, 140, 30],
		["basket", 200, 360, 180, -20],
		["t-shirt", 210, 180, 160, 24],
	);
	/** It pushes the doors apart. */
	const bursting = pile(
		"what is about to fall out",
		300,
		340,
		["soccer-ball", 76, 90, 124],
		["pizza", 84, 220, 130, -24],
		["teddy-bear", 180, 160, 210, 14],
	);
	const frame = () =>
		box(6, 770, 428, 44, "#a9662c", 8) +
		box(0, 20, 440, 760, "#c98543", 12) +
		box(18, 40, 404, 730, "#5b3a2e") +
		box(0, 6, 440, 36, "#e2a45c", 10);
	const door = (left: boolean) => {
		const leaf =
			shape("M0 36L138 8V800L0 764z", left ? "#f0b46c" : "#dd9a52") +
			line("M22 62L116 44V370L22 362zM22 420L116 430V760L22 734z", "#c07c38", 6) +
			shape("M130 10L138 8V800L130 798z", left ? "#ffd9a0" : "#b8742f");
		return left ? leaf : at(440, 0, mirrored(0, leaf));
	};
	/** Both doors stand ajar: too much is in it. */
	const wardrobe = picture(
		"wardrobe that bursts",
		440,
		830,
		() => frame() + at(60, 30, markup(mess)) + door(true) + door(false) + at(76, 130, markup(bursting)),
	);
	/** He got it shut, all but a sock. */
	const shut = picture(
		"wardrobe, shut",
		440,
		830,
		() =>
			frame() +
			[20, 221]
				.map(
					(x) =>
						box(x, 42, 199, 726, "#f0b46c", 4) +
						box(x + 24, 70, 151, 290, "#dd9a52", 6) +
						box(x + 24, 400, 151, 336, "#dd9a52", 6),
				)
				.join("") +
			disc(200, 380, 12, "#8a5a35") +
			disc(240, 380, 12, "#8a5a35") +
			hang(icon("socks", 90), 226, 720),
	);
	/** Its tongue is gone from its mouth: nobody pants at such a sight. */
	const howl = picture(
		"howl",
		110,
		110,
		() => oval(55, 60, 34, 40, "#ffeac8") + oval(55, 60, 20, 27, "#5a1f2a") + oval(55, 76, 14, 10, "#e8414f"),
	);
	/** The call as he has it on his phone, only larger. */
	const callFrame = picture(
		"frame of a video call",
		444,
		690,
		() =>
			box(178, 640, 88, 40, "#3a4152") +
			box(102, 668, 240, 22, "#262b38", 10) +
			box(0, 0, 444, 650, "#262b38", 46) +
			box(8, 8, 428, 634, "#3a4152", 40) +
			box(172, 18, 100, 13, "#1b1f2a", 7) +
			disc(222, 625, 13, "#f0464d") +
			line("M215 625h14", "#ffffff", 5),
	);
	/** The dog looks on from there until it comes itself. */
	const liveScreen = picture(
		"screen with the dogs' home",
		178,
		150,
		() =>
			box(0, 0, 178, 150, "#3a4152", 16) +
			box(10, 10, 158, 130, "#bfe6f7", 8) +
			shape("M10 96Q90 72 168 96V132Q168 140 160 140H18Q10 140 10 132z", "#8fcf86") +
			disc(26, 26, 7, "#f0464d"),
	);
	/** Nobody has combed it today. */
	const onEnd = pulledDown(
		picture("hair on end", 210, 120, () =>
			shape(
				"M22 112L2 66L36 70L22 24L62 44L70 4L98 38L124 2L134 42L176 16L168 60L208 54L186 112Q104 58 22 112z",
				"#2b2333",
			),
		),
		12,
	);
	/** Both feet stay on the ground. */
	const glad = keeping(cheer(), { up: 0 });
	/** He keeps both doors shut, and nobody is to notice. */
	const wary = posing(
		{ handR: [146, 168], handL: [146, 176], lean: -5, head: -4, legL: -16, legR: 14, crouch: 10 },
		{ face: "desperate", watches: "right", carries: true },
	);
	const boy: Look = { clothes: "tshirt", top: "orange", build: "small" };

	return {
		row: {
			configId: 4123,
			levelName: "小狗来家访",
			title: "想领养小狗？先让它看看你家！\n把小狗不喜欢的换掉",
			time: 120,
			tipType: "E",
		},
		...spotScene(Level4123, {
			place: bedroom({ plain: true, seed: 2, only: [], wall: "#cfe6f2" }),
			things: [
				thing("", board({ width: 400 })).at(-140, 320),
				thing("", board({ width: 300 })).at(-190, 160),
				group(
					"live",
					thing("", liveScreen),
					animal(
						"",
						"dog-face",
						{ size: 116, shadow: false },
						{ idle: posing({}, { face: "happy", watches: "down" }) },
					).at(0, -66),
				)
					.at(66, 464)
					.inSight(),
				twoLooks("wardrobe", shut, wardrobe).at(292, 60).scaled(0.46),
				improves("hai_bao", framed1("cat-face"), framed1("dog-face")).at(230, 340),
				improves("nao_zhong", worn(icon("alarm-clock", 100)), icon("alarm-clock", 100)).at(-300, 334),
				improves("man_hua", comic, dogBook).at(-180, 334),
				improves("robotBox", icon("robot", 100), robotBox).at(-60, 334),
				improves("shu_bao", bagWith(icon("chocolate-bar", 74)), bagWith(dogFood)).at(-305, 174),
				exchanged("bucket", "cup-with-straw", "bucket", -190, 174, 100),
				improves("teddy", couchOf("cactus"), couchOf("teddy-bear")).at(150, -170),
				improves("xie", icon("running-shoe", 110), shoeBox).at(-305, -205),
				improves("shou_ji", bittenPhone, icon("bone", 100)).at(-205, -262),
				exchanged("tennis", "video-game", "tennis", 315, -262, 100),
				nearer(
					person(
						"boy3",
						"boy",
						boy,
						{ idle: fret(), "4123_3": glad },
						{
							tou_fa1: { hat: onEnd },
							tou_fa2: { hat: undefined },
							yifu: { clothes: "sporty", top: "green" },
						},
					)
						.at(25, -264)
						.scaled(1.12),
					1.2,
				),
				animal(
					"gou",
					"dog-face",
					{ size: 270 },
					{ idle: breathe(), come: comeIn({ length: 1.4 }), "cheng-gong": cheer() },
					{ up: { shadow: false } },
				)
					.at(235, -262)
					.hidden(),
				group(
					"bj1",
					thing("", bedroom({ plain: true, seed: 2, only: ["window", "curtain"], wall: "#cfe6f2" })),
					thing("", wardrobe).at(-160, 44),
					thing("", carpet({ width: 700, height: 190 })).at(-40, -415),
					thing("", flat(icon("video-game", 120))).at(120, -440),
					group(
						"call",
						thing("", desk({ width: 400, height: 140 })).at(176, -284),
						thing("", callFrame).at(176, 14).scaled(0.72),
						thing("", framed(farm({ only: ["barn"] }), 400, 560, { floor: 0.62 }))
							.at(176, 31)
							.scaled(0.72),
						person(
							"dian_hua",
							"woman",
							{ clothes: "overalls", top: "green", face: "friendly" },
							{ "4123_1": phone(), idle2: wave() },
						)
							.at(96, -116)
							.scaled(0.67),
						animal(
							"",
							"dog-face",
							{ size: 330, hat: pulledDown(howl, 174) },
							{
								idle: posing(
									{ handL: [110, 150], handR: [96, 170], lean: -9, head: -6 },
									{ face: "scared", watches: "left" },
								),
							},
						).at(214, -168),
						group(
							"lose",
							person(
								"xiao_pang",
								"girl",
								{ clothes: "frock", top: "pink", build: "small" },
								{ idle: cheer() },
							)
								.at(104, -168)
								.scaled(0.62),
						).hidden(),
					).at(20, -20),
					nearer(
						person("boy1", "boy", boy, {
							idle: wary,
							"4123_1_1": phone({ face: "worried" }),
							"4123_1_2": wary,
						})
							.at(-164, -444)
							.scaled(1.36),
						1.1,
					),
					group(
						"btn",
						textButton("yes", "方便！快来！", 320, "green").at(-170, 0),
						textButton("no", "改天吧……", 280, "amber").at(180, 0),
					).at(0, -1100),
				).above(16),
			],
			tray: { columns: 6 },
			speaker: "boy3",
			spots: {
				yes: { by: "tap", hint: "选“方便！快来！”，先答应再说", says: "还有十分钟！小狗要来检查我家！" },
				no: {
					by: "tap",
					says: [
						["boy1", "那……改天吧，我先打完这局。"],
						["xiao_pang", "汤圆归我啦！它说它喜欢勤快的！"],
					],
				},
				bone: {
					look: "bone",
					onto: "shou_ji",
					hint: "骨头拖到地上的破手机上",
					says: "骨头换手机！上一部手机，它一口就接了。",
				},
				comb: {
					look: "hair-pick",
					onto: "boy3",
					hint: "梳子给男孩，头发都竖起来了",
					says: "头发梳顺了！不然它以为我也是狗。",
				},
				man_hua: {
					look: dogBook,
					onto: "man_hua",
					hint: "画着狗的书，拖到架子上的漫画上",
					says: "漫画换成《小狗在想什么》。第一页：吃。",
				},
				dogPoster: {
					look: "dog-face",
					onto: "hai_bao",
					hint: "小狗头像拖到墙上的猫画上",
					says: "猫的画像收起来！对不起，咪咪。",
				},
				teddy: {
					look: "teddy-bear",
					onto: "teddy",
					hint: "玩具熊拖到床上，换走仙人掌",
					says: "床分它一半！……一小半。",
				},
				tennis: {
					look: "tennis",
					onto: "tennis",
					hint: "网球拖到地上的游戏机上",
					says: "游戏机换网球！反正我也老输。",
				},
				xie: {
					look: shoeBox,
					onto: "xie",
					hint: "画着鞋的箱子，拖到地上的鞋上",
					says: "鞋收进盒子！上一只，至今没找到。",
				},
				dogFood: {
					look: dogFood,
					onto: "shu_bao",
					hint: "狗粮拖到架子上的书包里",
					says: "书包装狗粮！“作业被狗吃了”，这回是真的。",
				},
				naozhong: {
					look: "alarm-clock",
					onto: "nao_zhong",
					hint: "闹钟拖到架子上的坏闹钟上",
					says: "六点起床遛狗！……六点还有早上的？",
				},
				bucket: {
					look: "bucket",
					onto: "bucket",
					hint: "水桶拖到架子上的可乐杯上",
					says: "可乐换成水！它打嗝，我怕忍不住笑。",
				},
				robotBox: {
					look: robotBox,
					onto: "robotBox",
					hint: "画着机器人的箱子，拖到架子上的机器人上",
					says: "机器人进箱子！它零件多，狗胃口好。",
				},
				yifu: {
					look: "running-shirt",
					onto: "boy3",
					hint: "运动背心给男孩，准备开跑",
					says: "运动服！到时候，不知道谁遛谁。",
				},
			},
			voices: { boy1: "boy", boy3: "boy", dian_hua: "woman", gou: "animal", xiao_pang: "girl" },
			lines: {
				32: ["boy3", "真要改天？它今天就想来！"],
				1: ["dian_hua", "您好，流浪狗之家！汤圆想去您家看看。"],
				2: ["dian_hua", "今天方便吗？"],
				18: ["gou", "汪！（床，归我。）"],
				19: ["boy3", "欢迎回家，汤圆！……我睡哪儿？"],
				31: ["boy3", "小狗嫌弃的，多半在屋里！我只占一小半！"],
				33: ["boy3", "书包里得装正餐！骨头留着给它磨牙！"],
				34: ["boy3", "狗粮放地上？它连盒子一起吃！"],
				1001: effect("phone", "4123_call"),
			},
		}),
	};
});
