/*
 * Lets the player turn a shabby room into a castle for a live broadcast by dragging things from a
 * tray onto spots in the room. Most of what can be improved is placed with two looks, before and
 * after, and `spots` ties an item of the tray to the name of its target, with the hint and the
 * spoken line. Several targets take more than one item: the window, the woman and the laptop. The
 * wardrobe is the trap, with an avalanche and the picture on the fans' phone waiting hidden.
 */
import { Level4198 } from "../../game/subLevelCode4/Level4198";
import { breathe, cheer, posing, shock, still } from "../kit/figures";
import { lit } from "../kit/gradients";
import { type IconName, icon } from "../kit/icons";
import { laidOut } from "../kit/laidOut";
import { oldRoom } from "../kit/places";
import { at, box, dark, disc, faint, hang, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { carpet, cord, crack, longArm, painting, table, wardrobe, windowFrame } from "../kit/things";
import { clothesPile } from "../kit/things/clothesPile";
import { worn } from "../kit/worn";
import { level } from "../level";
import { grabber } from "../scene/grabber";
import { paperMotto } from "../scene/motto";
import { moving, person } from "../scene/people";
import { improves, spotScene } from "../scene/spotScene";
import { twoLooks } from "../scene/stage";
import { nearer } from "../scene/tall";
import { area, thing } from "../scene/thing";

/**
 * What is placed in the room and what is listed in `spots` meet only through names: `onto` has to
 * repeat the name of a thing exactly, as with `qiang_1` or `di_ban_1`. A thing renamed on one side
 * alone can no longer be hit by its item.
 */
export default level(Level4198, () => {
	// Bulb and chandelier share a canvas of 130 by 130 and both hang from (65, 0), the middle of
	// the upper edge. That keeps the hanging point under the cord, which is placed at the same x
	// of -90, when one takes the place of the other.
	const bulb = picture(
		{ name: "bare bulb", flies: true },
		130,
		130,
		() => line("M65 0V60", "#5b6b82", 6) + disc(65, 82, 24, "#fff3c0"),
	);
	// Five bottles hang 22 apart, and each second one 20 lower. The string reaches 4 into its
	// bottle so that no gap shows: for i = 1 it runs from 50 to 82 at x = 44, and the bottle round
	// y = 90 with radius 12 begins at 78. The same picture lies in the tray.
	const chandelier = picture(
		"bottle chandelier",
		130,
		130,
		() =>
			line("M65 0V40", "#f5b730", 6) +
			box(14, 40, 102, 12, "#f5b730", 6) +
			times(
				5,
				(i) =>
					line(`M${22 + i * 22} 50v${12 + (i % 2) * 20}`, "#f5b730", 3) +
					disc(22 + i * 22, 70 + (i % 2) * 20, 12, "#c9ecff") +
					disc(18 + i * 22, 66 + (i % 2) * 20, 4, "#ffffff"),
			),
	);
	// One picture for the tray and for the floor, so what is dragged is what lies there
	// afterwards. It is 10 wider than the puddle it takes the place of.
	const rug = carpet({ width: 260, height: 80 });
	// Used for the garment laid out in the tray and for what she wears afterwards, so the two
	// can't differ. It names no `bottom`, in keeping with the joke that the pyjama trousers stay
	// on. `as const` keeps the values as literals, which a type with fixed names for clothes
	// needs.
	const party = { clothes: "suit", top: "gold", trim: "purple" } as const;
	// The books go down first and the laptop over them: they start at y = 70 while the laptop
	// reaches to 120, so it seems to rest on the pile.
	const onBooks = picture(
		"laptop on books",
		120,
		170,
		() => at(10, 70, markup(icon("books", 100))) + markup(icon("laptop", 120)),
	);
	// Shared by the window's three looks, grey, dusk and sea, so that the frame stays put as they
	// change. The canvas of `withSea` repeats 190 and 200 as plain numbers and has to follow any
	// change here.
	const pane = { width: 190, height: 200 };
	// The water is laid over the finished window in two pieces, from 17 to 89 and from 103 to 173.
	// The 14 between them leave the middle bar of the frame uncovered; one wide piece would paint
	// it over.
	const withSea = picture(
		"window to the sea",
		190,
		200,
		() =>
			markup(windowFrame(pane)) +
			box(17, 122, 72, 50, "#4f9fdc") +
			box(103, 122, 70, 50, "#4f9fdc") +
			at(34, 96, markup(icon("water-wave", 60))) +
			at(104, 90, markup(icon("sailboat", 56))),
	);
	// The stuffed and the open wardrobe are both built to this size, so opening it doesn't make it
	// jump. The bulge and the clothes in the gap are drawn with fixed coordinates round x = 140,
	// half of this width, and would not follow another size. The gap is 4 wide at the top, 8 at
	// the bottom and about 27 halfway down, since its sides curve apart.
	const CLOSET = { width: 280, height: 500 };
	/** What is caught between the doors: its outline, its colour, its folds. */
	const CAUGHT = [
		[
			"M134 150Q180 140 198 186Q216 214 206 244Q208 270 200 294L158 288Q164 262 158 244Q166 226 156 208Q146 192 134 196z",
			"#e2474f",
			"M150 158Q168 168 176 186M202 206Q184 206 174 216M206 246Q188 240 170 250M172 286Q178 272 176 262",
		],
		[
			"M146 236Q116 230 100 256Q86 284 96 304Q84 330 92 374H126Q120 340 130 316Q122 296 130 284Q136 276 146 276z",
			"#4f7fc0",
			"M140 246Q122 250 116 264M96 304Q110 300 118 306M94 340Q104 334 112 340M108 372V356",
		],
		[
			"M136 84Q110 84 104 104L100 138Q84 142 78 156Q84 170 112 164Q128 158 126 140L130 112H140z",
			"#ffd45c",
			"M102 140Q112 142 114 152M128 94Q118 98 116 106",
		],
		[
			"M138 366Q172 372 178 400Q188 424 186 452H156Q160 430 150 410Q146 400 138 400z",
			"#7fb56a",
			"M150 380Q162 390 164 402M182 420Q172 418 166 426",
		],
	] as const;
	/** It doesn't all go in: the doors bulge, and what is caught between them hangs out. */
	const stuffed = picture("stuffed wardrobe", CLOSET.width, CLOSET.height, () =>
		[
			markup(wardrobe(CLOSET)),
			// How the doors are bent outwards.
			faint(0.28, oval(78, 250, 46, 150, "#fff0c8") + oval(204, 250, 46, 150, "#fff0c8")),
			shape("M140 40Q118 240 138 456H146Q166 240 144 40z", "#3b1f1a"),
			line("M139 42Q117 240 137 454M145 42Q167 240 147 454", "#f0b986", 4),
			// A sleeve, a sock, the leg of some trousers and the end of a scarf, each with its folds.
			...CAUGHT.map(([outline, color, folds]) =>
				[
					faint(0.3, at(7, 9, shape(outline, "#3b1f1a"))),
					lit(color, (fill) => shape(outline, fill)),
					line(folds, dark(color, 0.3), 5),
				].join(""),
			),
			line("M160 284L199 289", "#fff3dc", 11),
			line("M103 112L129 114", "#ff8a5c", 8),
			line("M160 452v14M170 452v14M180 452v14", "#7fb56a", 5),
		].join(""),
	);
	/** What has no room in it hangs on a line from wall to wall. */
	const burst = picture(
		"washing on a line",
		560,
		330,
		() =>
			line("M104 110Q290 70 444 10", "#7a5a48", 5) +
			disc(104, 110, 8, "#5a4034") +
			disc(444, 10, 8, "#5a4034") +
			(
				[
					["socks", 152, 146, 90, -12],
					["t-shirt", 256, 116, 140, -12],
					["bikini", 366, 64, 100, -10],
				] as const
			)
				.map(([what, x, y, size, turn]) => at(x, y, hang(icon(what, size), 0, 0), 1, turn))
				.join(""),
	);
	// Every `t` in the path mirrors the bend before it, which makes a noodle wave up and down
	// without further control points. The first takes four steps of 28, from x = 40 to 152, and
	// stays within the paler oval. The bowl comes last and is tilted by 24, as if just knocked
	// over.
	const puddle = picture(
		"noodle soup on the floor",
		250,
		110,
		() =>
			oval(120, 76, 116, 30, "#d98f3a") +
			oval(112, 72, 96, 22, "#eaae58") +
			line(
				"M40 72q14 -14 28 0t28 0t28 0t28 0M58 84q12 -12 24 0t24 0t24 0M74 60q12 -10 24 0t24 0",
				"#ffe9a8",
				7,
			) +
			at(150, 2, markup(icon("steaming-bowl", 96)), 1, 24),
	);
	/** All that she has stuffed away; it lies over her. */
	const STUFF: readonly IconName[] = [
		"socks",
		"pizza",
		"t-shirt",
		"teddy-bear",
		"running-shoe",
		"books",
		"umbrella",
		"jeans",
		"basketball",
		"pot-of-food",
		"guitar",
	];
	// Five rows of two to six things make a pile of twenty. A row starts 48 further left than the
	// one above, half the step of 96, which keeps the pile symmetrical but for small shifts. These
	// come from remainders, not from chance, so the picture is the same every time: for row 2, i =
	// 1 they are 20 and 12, which gives (265, 238) and index 10, the guitar. Steps of 4 through 11
	// things never repeat one within a row; with 8 things they would. The hand is drawn first, so
	// the pile covers its wrist.
	const heap = picture(
		"avalanche",
		640,
		520,
		() =>
			at(262, 0, markup(icon("waving-hand", 130))) +
			[2, 3, 4, 5, 6]
				.map((many, row) =>
					times(many, (i) =>
						at(
							245 - row * 48 + i * 96 + ((i * 7 + row * 5) % 3) * 10,
							90 + row * 68 + ((i * 5 + row) % 3) * 12,
							markup(icon(STUFF[(i * 4 + row * 3) % STUFF.length], 145)),
						),
					),
				)
				.join(""),
	);
	// Both the rat after its dressing up and the star of the fans' screen, so the two always
	// match.
	const bow = picture(
		"rat with a bow",
		90,
		90,
		() => markup(icon("rat", 90)) + at(34, -4, markup(icon("ribbon", 40))),
	);
	// The label spans 4 to 40, just the width of the bottle's body, so it neither sticks out nor
	// leaves a strip at the side.
	const mineralWater = picture(
		"bottle of mineral water",
		44,
		96,
		() =>
			box(14, 0, 16, 14, "#3f7fd0", 4) +
			shape("M15 14H29Q30 24 40 32V88Q40 96 32 96H12Q4 96 4 88V32Q14 24 15 14z", "#bfe6f7") +
			box(4, 46, 36, 24, "#3f9fe0") +
			line("M10 58q6 -7 12 0t12 0", "#ffffff", 4) +
			line("M11 36V42M11 76V86", "#ffffff", 4),
	);
	// The rat is the room's own picture enlarged by 240 / 90, from 90 to 240, with socks and pizza
	// below it and no woman: that is the point of the line about the camera facing the wrong way.
	const phone = picture(
		"what the fans see",
		380,
		640,
		() =>
			box(0, 0, 380, 640, "#33415c", 40) +
			box(18, 30, 344, 580, "#f3e2c8", 18) +
			at(66, 120, markup(bow), 240 / 90) +
			at(60, 400, markup(icon("socks", 130))) +
			at(200, 420, markup(icon("pizza", 120))) +
			disc(330, 60, 12, "#f0464d"),
	);

	// `chuang_hu` is the target of two spots, and the hint asks for the sun before the waves,
	// matching the looks `idle2` and `idle3`. The camera and the key name two targets each; the
	// key also takes `door`, a strip of the wardrobe beside the woman, as she stands in front of
	// part of it. Broom and key carry no hint, since neither belongs to the makeover. In `lines`
	// the numbers are keys, not an order, and 1003 is a sound instead of speech. The avalanche
	// starts hidden high up at y = 900, with 18 to bring it in front of the room.
	return {
		row: {
			configId: 4198,
			levelName: "城堡直播间",
			title: "马上开播！把出租屋变成城堡\n千万别开衣柜",
			time: 180,
			tipType: "E",
			lists: ["变身改造"],
		},
		...spotScene(Level4198, {
			place: oldRoom({ only: [], plain: true, wall: "#bfe0dc" }),
			things: [
				paperMotto("城堡一角", 16),
				moving("chuang_hu", worn(windowFrame(pane)), {
					idle2: still({ shows: windowFrame({ ...pane, time: "dusk" }) }),
					idle3: still({ shows: withSea }),
				}).at(-255, 300),
				improves("qiang_1", crack({ width: 140, height: 140 }), painting({ motif: "hills" })).at(-206, 100),
				thing("", cord("#5b6b82")).at(-90, 818),
				improves("deng", bulb, chandelier).at(-90, 440),
				twoLooks("zhu_wang_1", icon("spider-web", 110), icon("sparkles", 100)).at(-316, 205),
				thing("burst", burst).at(30, 330).inSight(),
				twoLooks("yigui_1", stuffed, wardrobe({ ...CLOSET, open: true }))
					.at(222, 110)
					.scaled(1.2),
				// What she doesn't cover of it.
				area("door", 330, -128, 70, 110),
				thing("", clothesPile(270, 200, "#e2799b", "#5fa7c9", "#f2c14e", "#7fb56a")).at(240, -180),
				thing("", table({ width: 330, height: 130 })).at(-215, -160),
				improves("lao_shu", icon("rat", 90), bow).at(-327, -106).inSight(),
				improves("dian_nao", icon("laptop", 120), onBooks).at(-188, -98).inSight(),
				improves("kuang_quan_shui", mineralWater, icon("wine-glass", 90)).at(-266, -112),
				improves("di_ban_1", puddle, rug).at(-226, -258),
				nearer(
					person(
						"nv",
						"woman-curly-hair",
						{ clothes: "tshirt", top: "red", bottom: "pink" },
						{
							later: breathe(),
							idle: posing(
								{ handL: [116, 150], handR: [118, 196], lean: -16, head: 14, legL: -34, legR: 2 },
								{ face: "desperate", watches: "up right" },
							),
							"4198_11": cheer,
							"4198_13": shock,
						},
						{ yi_fu: { ...party, wears: icon("gem-stone", 60) } },
					)
						.at(20, -268)
						.scaled(1.4),
				),
				thing("4198_14", phone).at(-215, -15).scaled(0.72).hidden(),
				thing("heap", heap).at(40, 900).above(18).hidden(),
				grabber(longArm("#f2c14e", "smooth", "#e2474f")),
			],
			tray: { columns: 6 },
			speaker: "nv",
			voices: { nv: "woman" },
			spots: {
				qiang: {
					look: "framed-picture",
					onto: "qiang_1",
					hint: "带框的画拖到墙上的裂缝",
					says: "裂缝？不，这叫艺术墙。",
				},
				diban: {
					look: rug,
					onto: "di_ban_1",
					hint: "地毯拖到地上的泡面汤，盖住！",
					says: "地毯一铺，泡面汤就成了花纹。",
				},
				chuanghu: {
					look: "sun-with-face",
					onto: "chuang_hu",
					hint: "太阳拖到左边的窗户，换个傍晚",
					says: "夕阳滤镜！谁知道外面是菜市场。",
				},
				deng: {
					look: chandelier,
					onto: "deng",
					hint: "水晶灯拖到房顶的灯泡",
					says: "水晶灯！轻点，是汽水瓶做的。",
				},
				laoshu: {
					look: "ribbon",
					onto: "lao_shu",
					hint: "蝴蝶结给老鼠，打扮打扮",
					says: "这位是夏洛特，我的……仓鼠。",
				},
				kuangquanshui: {
					look: "wine-glass",
					onto: "kuang_quan_shui",
					hint: "高脚杯拖到桌上的矿泉水",
					says: "矿泉水加点葡萄汁，一口八千。",
				},
				nvhai: {
					look: laidOut(party),
					onto: "nv",
					hint: "金色礼服给女孩，睡裤别管",
					says: "上半身礼服，下半身睡裤。完美。",
				},
				diannao: {
					look: "books",
					onto: "dian_nao",
					hint: "书拖到桌上的电脑，垫高点",
					says: "垫三本字典，脸小了一圈。",
				},
				zzch: {
					look: "water-wave",
					onto: "chuang_hu",
					hint: "先把太阳、再把海浪拖到左边的窗户",
					says: "海景房！连海风都是鱼摊现送的。",
				},
				nvhaiOver: {
					look: "camera",
					onto: ["nv", "dian_nao"],
					hint: "别的都布置好，就把相机给女孩",
					says: "大家好！欢迎来到我的城堡！",
				},
				zhizhuwang: { look: "broom", onto: "zhu_wang_1" },
				yigui: { look: "old-key", onto: ["yigui_1", "door"], says: "别——开——衣——柜——！" },
			},
			bubbles: [],
			lines: {
				19: ["nv", "别开衣柜！里面塞得快炸了！"],
				1: ["nv", "五分钟后开播！粉丝都以为我住城堡！"],
				13: ["nv", "粉丝说……镜头反了？他们看了十分钟老鼠？"],
				15: ["nv", "别扫它！它交了房租的。"],
				16: ["nv", "泡面汤，越扫越香！"],
				14: ["nv", "窗外灰蒙蒙的，哪像海边？"],
				18: ["nv", "扫干净了！……白扫，镜头拍不到那儿。"],
				17: ["nv", "灰扫不掉！那是窗外的天。"],
				1003: effect("door", "4198_creak"),
			},
		}),
	};
});
