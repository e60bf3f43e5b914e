import { Mask } from "../../engine";
import { Level4017 } from "../../game/subLevelCode4/Level4017";
import { combined } from "../kit/combined";
import { ail, breathe, dance, drink, faint, posing, shiver, still, take, talk } from "../kit/figures";
import { flat } from "../kit/flat";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { bareWall, cafe, wallOf } from "../kit/places";
import {
	at,
	box,
	disc,
	hang,
	line,
	markup,
	faint as pale,
	picture,
	shape,
	stand,
	times,
} from "../kit/shapes";
import { LAMPLIGHT, shining, softLight } from "../kit/shining";
import { effect } from "../kit/sounds";
import { board, cord, haystack, lamp, shutters, tub, wardrobe } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { animal, moving, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { area, group, thing } from "../scene/thing";
import { veil } from "../scene/veil";

export default level(Level4017, () => {
	/** It stands open, so that somebody can look in. */
	const pane = picture(
		"open window at night",
		250,
		270,
		() =>
			box(0, 0, 250, 270, "#7d4c2a", 10) +
			box(16, 16, 218, 254, "#27305e", 4) +
			disc(58, 64, 22, "#ffe9a8") +
			[
				[200, 52],
				[70, 110],
				[120, 36],
				[212, 130],
			]
				.map(([x, y]) => disc(x, y, 4, "#ffffff"))
				.join(""),
	);
	const wing = shutters({ width: 94, height: 280, color: "#9a6238" });
	const openWings = picture(
		"shutters to both sides",
		430,
		280,
		() => at(0, 0, markup(wing)) + at(336, 0, markup(wing)),
	);
	const shut = combined(shutters({ width: 260, height: 280, color: "#9a6238" }), [
		picture("bar", 240, 26, () => box(0, 0, 240, 26, "#6f4122", 6) + box(104, 4, 32, 18, "#4d5566", 4)),
		0,
		-10,
	]);
	const kit = picture(
		"first aid kit",
		110,
		92,
		() =>
			box(0, 16, 110, 76, "#f0464d", 10) +
			box(36, 2, 38, 18, "#b8323a", 6) +
			box(48, 32, 14, 44, "#ffffff") +
			box(33, 47, 44, 14, "#ffffff"),
	);
	const cloth = picture(
		"small towel",
		110,
		92,
		() => box(5, 8, 100, 76, "#a9dcf7", 10) + box(5, 18, 100, 7, "#5087ff") + box(5, 67, 100, 7, "#5087ff"),
	);
	const steam = picture({ name: "steam", flies: true }, 80, 60, () =>
		line("M18 54q-9 -13 0 -26t0 -20M40 54q-9 -13 0 -26t0 -20M62 54q-9 -13 0 -26t0 -20", "#ffffff", 5),
	);
	const warm = combined(cloth, [steam, 0, 0]);
	const mask = picture(
		"face mask",
		130,
		74,
		() =>
			shape("M20 12Q65 0 110 12V50Q65 90 20 50z", "#bfe6f7") +
			line("M20 20H2M110 20H128M34 30H96M34 44H96", "#8fc4dc", 5),
	);
	const onFace = picture("mask on a face", 240, 240, () => hang(mask, 120, 172, 1.1));
	const washtub = tub({ width: 210, height: 120 });
	const fuller = combined(washtub, [icon("bubbles", 70), -20, 22]);
	const straw = haystack({ width: 330, height: 90 });
	const wool = picture(
		"warm quilt",
		240,
		110,
		() =>
			shape("M4 110Q10 6 120 4Q230 6 236 110z", "#e8604c") +
			line("M60 24V104M120 10V104M180 24V104", "#f7c860", 8),
	);
	/** The moon looks in between the slats. */
	const moonlight = picture("moonlight", 760, 820, () =>
		[0, 1, 2]
			.map((i) =>
				pale(
					0.2 - i * 0.03,
					shape(`M220 ${60 + i * 62}L${760 - i * 60} ${560 + i * 70}v70L220 ${88 + i * 62}z`, "#cfe0ff"),
				),
			)
			.join(""),
	);
	const stableLantern = shining(
		picture(
			"stable lantern",
			80,
			120,
			() =>
				line("M16 40Q40 -22 64 40", "#6a5a52", 5) +
				box(16, 34, 48, 12, "#7a4a3a", 4) +
				box(20, 46, 40, 54, "#ffe08a", 8) +
				disc(40, 76, 12, "#fff6d0") +
				line("M22 46V100M58 46V100", "#7a4a3a", 5) +
				box(12, 98, 56, 16, "#7a4a3a", 5),
		),
		{ ...LAMPLIGHT, reach: 900, strength: 1 },
	);
	/** What the lantern lights up of the wall and the hay. */
	const glow = softLight("glow in the stable", 1100, 1100, "#ffd08a", 0.9);
	/** Whoever leans on it can sleep on his feet. */
	const hayfork = picture(
		"hayfork",
		70,
		500,
		() =>
			line("M35 222V420", "#a9713f", 12) +
			line("M8 486V440Q8 418 35 418Q62 418 62 440V486M35 418V490", "#8d97a6", 8),
	);
	/** Where the hay for the winter lies. */
	const loft = picture("hay loft", 1650, 260, () =>
		[
			times(9, (i) => stand(haystack({ width: 330, height: 130 + ((i * 5) % 4) * 24 }), i * 196 + 30, 212)),
			line(
				times(
					26,
					(i) =>
						`M${20 + i * 63 + (i % 3) * 9} 206q${(i % 3) * 8 - 8} 16 ${(i % 2) * 14 - 6} ${26 + (i % 4) * 8}`,
				),
				"#e0b250",
				5,
			),
			box(0, 196, 1650, 34, "#7a4a2a"),
			box(0, 196, 1650, 8, "#9a6238"),
		].join(""),
	);
	const cupboardOf = { width: 210, height: 300 };

	return {
		row: {
			configId: 4017,
			levelName: "半夜接生",
			title: "小牛要出生了！\n兽医不敢进来，听他的",
			time: 150,
			tipType: "E",
		},
		card: { at: [0, 30], width: 640, without: ["dark"] },
		...itemScene(Level4017, {
			place: bareWall({ width: 1650, wall: "#c08a58", floor: "#d8b26a", time: "night", ownLamp: true }),
			things: (acts) => [
				thing(
					"boards",
					wallOf(
						cafe({ width: 1650, only: [], wall: "#c89662", floor: "#d8b26a", time: "night", ownLamp: true }),
					),
				).at(0, 360),
				thing("", loft).at(0, 500),
				thing("pane", pane).at(-230, 245),
				// He is seen from the waist up.
				group("outside", [
					person(
						"ys",
						"man-scientist",
						{ clothes: "shirt", top: "white", shadow: false },
						{ idle: shiver, speak: talk },
					)
						.at(0, -205)
						.scaled(0.78),
				])
					.at(-230, 242)
					.size(218, 252)
					.with(Mask),
				thing("open wings", openWings).at(-230, 245).hidden(),
				thing("sill", board({ width: 280 })).at(-230, 113),
				thing("chuang_hu", shut).at(-230, 245),
				thing("", cord()).at(80, 700),
				moving("lamp", lamp({ style: "hanging", height: 190, on: false }), {
					idle3: still({ shows: lamp({ style: "hanging", height: 190, on: true }) }),
				}).at(80, 360),
				twoLooks("gui_zi", wardrobe(cupboardOf), wardrobe({ ...cupboardOf, open: true })).at(480, 10),
				thing("hay", haystack({ width: 300, height: 220 })).at(-600, -60),
				thing("bed of hay", straw).at(170, -345).scaled(1.3).hidden(),
				thing("heap", haystack({ width: 420, height: 300 })).at(290, -110),
				// It lies behind the two: they are seen in the dark, too.
				group("dark", veil("", "#1c2458", 12).size(1650, 1700), thing("", moonlight).at(60, -160)),
				thing("", glow).at(30, 20),
				area("family", 0, 0, 20, 20),
				// Whoever speaks, her face is seen.
				area("her face", 50, 50, 240, 280).inSight(),
				animal(
					"lp",
					"cow",
					{ size: 600 },
					{ idle: ail({ face: "alarmed" }), idle2: breathe({ face: "happy" }) },
				).at(190, -375),
				thing("warm towel", warm).at(218, -75).scaled(1.55).hidden(),
				thing("warm quilt", wool).at(214, -14).scaled(1.62).hidden(),
				// It has been left burning for her.
				thing("", stableLantern).at(-20, -330),
				moving("pen", washtub, {
					idle4: still({ shows: fuller }),
					idle5: still({ shows: combined(fuller, [steam, 52, 30]) }),
				}).at(-380, -390),
				person(
					"nan",
					"man-farmer",
					{ clothes: "tunic", top: "green", face: "tired" },
					{
						...acts("nan"),
						dozes: posing(
							{ handL: [-24, 142], handR: [30, 138], lean: -7, head: -14 },
							{ face: "asleep", thing: hayfork },
						),
						idle3: faint,
						speak2: drink({ thing: icon("hot-beverage", 130) }),
					},
					{ kou_zhao: { hat: overHead(onFace) }, shou_tao: { holds: icon("gloves", 130) } },
				)
					.at(-232, -320)
					.scaled(1.2),
				animal("calf", "cow", { size: 230 }, { idle: dance }).at(270, -420).hidden(),
			],
			tray: { columns: 6 },
			items: {
				coffee: {
					look: "hot-beverage",
					hint: "他还没睡醒，喝点热的",
					says: [
						["nan", "啊？要生了？我老婆……哦，是牛！"],
						["lp", "哞！（快点！）"],
					],
				},
				chuang_hu: {
					by: "tap",
					hint: "是谁在敲窗？",
					says: [
						["ys", "我是兽医！可我……怕牛。"],
						["ys", "我就站这儿说，你来做！"],
					],
				},
				kit: {
					look: kit,
					plays: take,
					hint: "兽医说，先拿好箱子",
					says: [["nan", "急救箱里……怎么只有灯泡？"]],
				},
				bulb: {
					look: flat(icon("light-bulb", 92), 60),
					at: [-94, -350],
					onto: "lamp",
					hint: "太黑了，灯怎么不亮？",
					says: [
						["ys", "亮了！……妈呀，牛好大！"],
						["lp", "哞。（你也不小。）"],
					],
				},
				mouth: {
					look: mask,
					at: [480, 80],
					hint: "右边柜子里，有两样像医生的",
					says: [
						["ys", "口罩手套都戴好，像个医生了！"],
						["nan", "那你的工资，分我一半。"],
					],
				},
				gloves: { look: "gloves", at: [480, -50] },
				towel: {
					look: warm,
					at: [-380, -262],
					onto: "lp",
					hint: "盆里差两样，毛巾才热乎",
					says: [
						["lp", "哞……（再烫一点，谢谢。）"],
						["ys", "她在叫！她是不是生我气了？"],
					],
				},
				hay: {
					look: "sheaf-of-rice",
					onto: "lp",
					hint: "地上凉，身上也凉",
					says: [["ys", "好！现在大家一起……闭上眼睛！"]],
				},
				quilt: { look: wool, onto: "lp" },
				heap: { by: "tap" },
				ys: { by: "tap" },
				gui_zi: { by: "tap" },
				soap: { look: "soap", onto: "pen" },
				cloth: { look: cloth, onto: "pen" },
			},
			voices: { nan: "man", lp: "animal", ys: "man", calf: "animal" },
			lines: {
				1: ["lp", "哞——！（要生了！）"],
				2: ["nan", "呼……谁在按喇叭……"],
				20: ["calf", "哞！"],
				21: ["ys", "恭喜！母子平安！……爸爸呢？"],
				22: effect("cow", "4017_22"),
				23: ["nan", "别急，先听兽医的！"],
				26: ["nan", "哈——欠……睁不开眼，先来口热的。"],
				24: ["nan", "没有肥皂，越洗越脏！"],
				25: ["lp", "哞。（每次晕倒的都是他。）"],
				37: ["nan", "这堆是她的早饭！铺地用我袋里那把。"],
				31: ["ys", "咚咚！兽医来了，开窗就行！"],
				32: ["ys", "先把急救箱拿好！"],
				33: ["ys", "灯泡！快换上，我怕黑！"],
				38: ["ys", "咚咚咚！他怎么还不醒？"],
				34: ["ys", "口罩手套！右边柜子里找！"],
				35: ["ys", "肥皂毛巾先下盆，再给她敷上！"],
				36: ["ys", "铺草，盖被子！别让她看我！"],
			},
		}),
	};
});
