/*
 * Sets out a bedroom at night where a doctor outside the window guides a husband through a birth.
 * Pictures are built up from one another first, so that a towel, a tub or a quilt stays
 * recognisable as its state changes. The returned data then joins settings and scene: the list of
 * things holds these states under fixed names, many of them hidden at first, and the items name
 * what the player drags or taps. Items with a look but no position belong to the tray, the others
 * lie in the room or are things already standing there. Keys of items, targets and motions have to
 * agree with the names used by Level4017.
 */
import { Mask } from "../../engine";
import { Level4017 } from "../../game/subLevelCode4/Level4017";
import { combined } from "../kit/combined";
import { breathe, drink, faint, posing, shake, shiver, still, take, talk } from "../kit/figures";
import { flat } from "../kit/flat";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { bedroom } from "../kit/places";
import { at, box, disc, hang, line, markup, faint as pale, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { swaddled } from "../kit/swaddled";
import { bed, board, cord, lamp, shutters, tub, wardrobe } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { moving, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { area, group, thing } from "../scene/thing";
import { veil } from "../scene/veil";

/**
 * Everything below is built when level calls this function. Several pictures are used twice, once
 * as an item to drag and once as what is seen after its use, so check both places before changing
 * a size.
 */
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
	// Two of these make the open shutters: 94 wide each, at x 0 and 336 of 430, which leaves a gap
	// of 242. The pane behind is 250 wide and has the same centre, so each wing covers 4 of its
	// frame and no wall shows between them.
	const wing = shutters({ width: 94, height: 280, color: "#9a6238" });
	const openWings = picture(
		"shutters to both sides",
		430,
		280,
		() => at(0, 0, markup(wing)) + at(336, 0, markup(wing)),
	);
	// At 260 by 280 it is a little larger than the pane of 250 by 270, and it stands later in the
	// list of things, so it hides the night, the doctor and the open wings until it is taken away.
	const shut = combined(shutters({ width: 260, height: 280, color: "#9a6238" }), [
		picture("bar", 240, 26, () => box(0, 0, 240, 26, "#6f4122", 6) + box(104, 4, 32, 18, "#4d5566", 4)),
		0,
		-10,
	]);
	// The two white bars share their centre with the red body: one spans x 48 to 62 and y 32 to
	// 76, the other x 33 to 77 and y 47 to 61, so both are centred on (55, 54). Shift them
	// together or the cross goes askew.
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
	// This is the dry towel from the tray. Its stripes keep the same distance of 10 from the upper
	// and the lower edge, so it looks alike either way up.
	const cloth = picture(
		"small towel",
		110,
		92,
		() => box(5, 8, 100, 76, "#a9dcf7", 10) + box(5, 18, 100, 7, "#5087ff") + box(5, 67, 100, 7, "#5087ff"),
	);
	// Three wisps 22 apart. In each, the t command mirrors the bend before it, which makes an S
	// out of one curve; it rises from y 54 to 8 and so stays inside the height of 60.
	const steam = picture({ name: "steam", flies: true }, 80, 60, () =>
		line("M18 54q-9 -13 0 -26t0 -20M40 54q-9 -13 0 -26t0 -20M62 54q-9 -13 0 -26t0 -20", "#ffffff", 5),
	);
	// Built on the towel from the tray, so that the player knows it again. It serves both as the
	// item towel above the tub and as the hidden thing laid on her later.
	const warm = combined(cloth, [steam, 0, 0]);
	// Drawn by itself because it is needed twice: as the item mouth in the cupboard, and inside
	// the larger picture below that he wears.
	const mask = picture(
		"face mask",
		130,
		74,
		() =>
			shape("M20 12Q65 0 110 12V50Q65 90 20 50z", "#bfe6f7") +
			line("M20 20H2M110 20H128M34 30H96M34 44H96", "#8fc4dc", 5),
	);
	// The mask sits below the middle of a picture as large as a head. Scaled by 1.1, its height of
	// 74 becomes about 81, so it reaches from y 131 to 213 and leaves the eyes free. The look
	// kou_zhao puts it on him.
	const onFace = picture("mask on a face", 240, 240, () => hang(mask, 120, 172, 1.1));
	// The first of three states of the thing pen. The others are laid over this very picture, so
	// the tub itself doesn't jump when they change.
	const washtub = tub({ width: 210, height: 120 });
	// Bubbles only, shown by idle4; idle5 lays steam over the same picture. The soap and the cloth
	// are both aimed at pen, and the warm towel lies right above it.
	const fuller = combined(washtub, [icon("bubbles", 70), -20, 22]);
	// The small quilt from the tray is also the one on the bed, stretched there by 1.62 and 2.66
	// to about 389 by 293. That is close to the belly's 430 by 284, which it has to cover, so a
	// new size here needs new factors there.
	const wool = picture(
		"warm quilt",
		240,
		110,
		() =>
			shape("M4 102Q10 6 120 4Q230 6 236 102Q207 114 178 104T120 104T62 104T4 102z", "#e8604c") +
			line("M60 24V98M120 10V98M180 24V98", "#f7c860", 8),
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
	/** What she is covered with, and who isn't born yet. */
	const belly = picture(
		"blanket over a belly",
		430,
		284,
		() =>
			shape("M6 284Q-4 120 60 96Q130 84 170 40Q230 -20 300 44Q350 96 410 110Q436 170 426 284z", "#8fb8f0") +
			line("M60 130Q150 116 190 70M300 70Q340 120 400 136", "#6f9bd8", 6) +
			line("M8 268H424", "#ffffff", 12),
	);
	/** Folded many times: its edges lie over each other on the right. */
	const linen = picture(
		"clean sheet",
		110,
		92,
		() =>
			times(
				4,
				(i) =>
					box(4, 66 - i * 11, 102, 20, i % 2 ? "#d9c8f7" : "#a98be0", 10) +
					line(`M22 ${76 - i * 11}H96`, i % 2 ? "#a98be0" : "#e9ddfb", 3),
			) +
			shape("M6 40L26 8H100L106 40Q106 46 96 46H14Q4 46 6 40z", "#c3abf0") +
			times(7, (i) => disc(22 + (i % 4) * 21 + (i > 3 ? 8 : 0), i > 3 ? 20 : 35, 5, "#ffffff")),
	);
	// What the folded sheet looks like once it is on the bed, hence the same purple and white
	// dots. Stretched sideways by 1.16 it is about 545 wide, within the bed's 600. The dots run
	// from x 20 to 449 and alternate between two heights.
	const spread = picture(
		"sheet over the edge of the bed",
		470,
		80,
		() =>
			shape("M0 0H470V54Q430 84 392 58T314 58T236 58T158 58T80 58T0 56z", "#c3abf0") +
			line("M0 12H470", "#a98be0", 8) +
			times(12, (i) => disc(20 + i * 39, 30 + (i % 2) * 14, 6, "#ffffff")),
	);
	/** He had just lain down. */
	const pillow = picture(
		"pillow in his arms",
		160,
		170,
		() =>
			shape(
				"M6 8Q20 2 34 10Q80 20 126 10Q140 2 154 8Q158 20 148 34Q138 85 148 136Q158 150 154 162Q140 168 126 160Q80 150 34 160Q20 168 6 162Q2 150 12 136Q22 85 12 34Q2 20 6 8z",
				"#ffe9a8",
			) +
			line(
				"M12 14Q28 22 36 38M148 14Q132 22 124 38M12 156Q28 148 36 132M148 156Q132 148 124 132",
				"#e0b860",
				5,
			) +
			line("M60 30V140M80 32V138M100 30V140", "#f08a8a", 6),
	);
	// Shared by the closed and the open cupboard, so that only the doors change. The mask and the
	// gloves lie at x 480, within its outline, and must move along with it.
	const cupboardOf = { width: 210, height: 300 };

	// The card leaves out the group dark, so its picture isn't dimmed. The item ys accepts the
	// doctor, the pane and the open wings as targets, which lets a tap count anywhere on the
	// window. The lines are looked up by number, so the order in which they are written has no
	// meaning.
	return {
		row: {
			configId: 4017,
			levelName: "半夜接生",
			title: "老婆要生了！门又卡住了！\n医生隔着窗教他接生",
			time: 150,
			tipType: "E",
		},
		card: { at: [0, 30], width: 640, without: ["dark"] },
		...itemScene(Level4017, {
			place: bedroom({ width: 1650, only: [], time: "night", ownLamp: true }),
			// Listed from back to front. The doctor's group is a Mask of 218 by 252, about the
			// opening of the pane, and cuts off whatever of him sticks out. Towel, quilt and belly
			// come after her so that they lie on top. For the husband, acts("nan") is spread
			// first: motions written after it replace those of the same name, and putting it last
			// would undo them.
			things: (acts) => [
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
				// It lies behind the two: they are seen in the dark, too.
				group("dark", veil("", "#1c2458", 12).size(1650, 1700), thing("", moonlight).at(60, -160)),
				area("family", 0, 0, 20, 20),
				// Whoever speaks, her face is seen.
				area("her face", 50, 50, 240, 280).inSight(),
				thing("", bed({ width: 600, height: 300 })).at(200, -280),
				thing("clean sheet", spread).at(200, -340).scaled(1.16, 1).hidden(),
				person(
					"lp",
					"woman",
					{ clothes: "tunic", top: "pink", pose: "lies", legs: false, shadow: false },
					{
						idle: breathe({ face: "alarmed" }),
						idle2: breathe({ face: "happy" }),
					},
				)
					.at(180, -330)
					.scaled(1.1),
				thing("belly", belly).at(285, -217),
				thing("warm towel", warm).at(-40, -172).turned(69).scaled(0.85).hidden(),
				// Over all of her, down to the edge of the bed.
				thing("warm quilt", wool).at(290, -206).scaled(1.62, 2.66).hidden(),
				moving("pen", washtub, {
					idle4: still({ shows: fuller }),
					idle5: still({ shows: combined(fuller, [steam, 52, 30]) }),
				}).at(-380, -390),
				person(
					"nan",
					"man",
					{ clothes: "shirt", top: "sky", pattern: "stripes", face: "tired" },
					{
						...acts("nan"),
						dozes: posing(
							{ handL: [-24, 108], handR: [30, 104], lean: -7, head: -14 },
							{ face: "asleep", thing: pillow },
						),
						idle3: faint,
						speak2: drink({ thing: icon("hot-beverage", 130) }),
					},
					{ kou_zhao: { hat: overHead(onFace) }, shou_tao: { gloves: "purple" } },
				)
					.at(-232, -320)
					.scaled(1.2),
				moving("baby", swaddled(), { idle: shake({ length: 1 }) })
					.turned(76)
					.at(330, -92)
					.scaled(1.1)
					.hidden(),
			],
			tray: { columns: 6 },
			items: {
				coffee: {
					look: "hot-beverage",
					hint: "热咖啡给打瞌睡的男人",
					says: [
						["nan", "啊？要生了？……谁要生了？！"],
						["lp", "我！！！"],
					],
				},
				chuang_hu: {
					by: "tap",
					hint: "点一下左边的窗板，医生在外面",
					says: [
						["ys", "我是医生！你家门卡住了！"],
						["ys", "我进不来，你来！不会就敲窗问我！"],
					],
				},
				kit: {
					look: kit,
					plays: take,
					hint: "红色急救箱给穿条纹衣的男人",
					says: [["nan", "急救箱里……怎么只有灯泡？"]],
				},
				bulb: {
					look: flat(icon("light-bulb", 92), 60),
					at: [-94, -350],
					onto: "lamp",
					hint: "急救箱里掉出的灯泡，拖到吊灯上",
					says: [
						["ys", "亮了！……咦，你睡衣穿反了。"],
						["lp", "别管他的睡衣！"],
					],
				},
				mouth: {
					look: mask,
					at: [480, 80],
					hint: "点开右边的柜子，口罩和手套都给男人",
					says: [
						["ys", "口罩手套都戴好，像个医生了！"],
						["nan", "那你的工资，分我一半。"],
					],
				},
				gloves: { look: "gloves", at: [480, -35] },
				towel: {
					look: warm,
					at: [-380, -262],
					onto: "lp",
					hint: "肥皂、蓝毛巾依次放进木盆，热毛巾给床上的她",
					says: [
						["lp", "再烫一点！……谢谢。"],
						["ys", "她骂人了吗？骂了，就快了！"],
					],
				},
				sheet: {
					look: linen,
					onto: "lp",
					hint: "紫床单和红被子，都给床上的她",
					says: [["ys", "好！大家一起，吸气——呼气——！"]],
				},
				quilt: { look: wool, onto: "lp" },
				ys: { by: "tap", onto: ["ys", "pane", "open wings"], anyhow: false },
				gui_zi: { by: "tap" },
				soap: { look: "soap", onto: "pen" },
				cloth: { look: cloth, onto: "pen" },
			},
			voices: { nan: "man", lp: "woman", ys: "man", baby: "baby" },
			lines: {
				1: ["lp", "老公！！！要生了！！！"],
				2: ["nan", "呼……谁在放鞭炮……"],
				20: ["baby", "哇——！"],
				21: ["ys", "恭喜！母子平安！……爸爸呢？"],
				22: effect("baby", "4017_22"),
				23: ["nan", "别急，先听医生的！"],
				26: ["nan", "哈——欠……睁不开眼，先来口热的。"],
				24: ["nan", "没有肥皂，越洗越脏！"],
				39: ["nan", "这是给老婆敷热毛巾用的，等会儿！"],
				40: ["nan", "蒙上床单？那我成接生的鬼了！"],
				25: ["lp", "躺着呢。喊疼的，也是他。"],
				31: ["ys", "咚咚！医生在外面呢！"],
				32: ["ys", "空着两只手，怎么接生？"],
				33: ["ys", "太黑了！我看不见你！"],
				38: ["ys", "咚咚咚！他怎么还不醒？"],
				34: ["ys", "就这样接生？口罩呢？手套呢？"],
				35: ["ys", "她疼得直冒冷汗！要热的，要干净的！"],
				36: ["ys", "床都湿透了，她在发抖！宝宝要来了！"],
				41: ["ys", "口罩戴好了！可是那双手……"],
				42: ["ys", "手套戴好了！别对着宝宝喘气呀！"],
				43: ["ys", "床干了，可她还在发抖！"],
				44: ["ys", "她暖和了，可床还湿着！"],
			},
		}),
	};
});
