/*
 * Builds a haunted room in which eight people are tied up with one another, and a guard at the
 * door. Each bond is a thing in the room, and `items` says what undoes it: most tools are dragged
 * onto the bond, while the bow and the window are pulled by themselves. The keys hold it together,
 * since `things`, `items`, `voices` and `lines` name the same people and bonds. The room has two
 * halves, and the view opens on the left one.
 */
import { Level4149 } from "../../game/subLevelCode4/Level4149";
import {
	breathe,
	dance,
	type HeadName,
	type Look,
	laugh,
	type Motion,
	posing,
	run,
	shock,
	think,
} from "../kit/figures";
import { billedCap } from "../kit/headgear";
import { icon } from "../kit/icons";
import { facade, hauntedRoom } from "../kit/places";
import { at, box, disc, drawing, faint, hang, line, picture, shape, times } from "../kit/shapes";
import { LAMPLIGHT, shining, softLight, unlit } from "../kit/shining";
import { effect } from "../kit/sounds";
import { pliers } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { thing } from "../scene/thing";
import { words } from "../scene/words";

/**
 * Places in the room count from its middle and grow upwards, whereas inside a drawing y grows
 * downwards from the top. The room is 1500 wide and so reaches from -750 to 750. Pictures are
 * drawn at a handy size here and get their final scale where they are placed.
 */
export default level(Level4149, () => {
	/** In each half of the room those who are worst entangled are right in front, and the others wait behind them. */
	const RING: readonly (readonly [x: number, y: number, size: number])[] = [
		[-300, -400, 1.2],
		[-508, -400, 1.2],
		[-654, -300, 0.94],
		[540, -360, 1.16],
		[280, -360, 1.16],
		[150, 40, 0.76],
		[640, 20, 0.84],
		[-72, -320, 0.96],
	];
	// Makes one of the eight prisoners. Only head, look and idle motion differ; running off and
	// laughing are the same for each. The number decides the place, but not who is in front: that
	// follows from the order of the calls in `things`, which is 7, 6, 5, 4, 3, 2, 1, 8. The guard
	// has a place and motions of his own and doesn't go through here.
	const one = (number: number, head: HeadName, look: Look, idle: Motion) => {
		// People count from 1, the list from 0: number 1 gets (-300, -400) at 1.2. Only 1 to 8
		// will do, as any other number finds no entry and taking it apart throws.
		const [x, y, size] = RING[number - 1];
		// The key `ren` plus number is what the tools, voices and lines refer to, so a new number
		// here needs the same change there.
		return person(`ren${number}`, head, look, { idle, runs: run({ face: "happy" }), laughs: laugh() })
			.at(x, y)
			.scaled(size);
	};

	/** The hand on that side is tied to the neighbour's, and pulls. */
	const tied = (side: "left" | "right", face: "cross" | "desperate") =>
		posing(
			side === "right"
				? { handR: [84, 112], handL: [72, 42], lean: 9, head: -2, legR: 12 }
				: { handL: [84, 112], handR: [84, 24], lean: -11, head: 5, legL: -14 },
			{ face, watches: side, carries: true },
		);

	// The middles of the two halves of a room 1500 wide. Door, guard, gate and the opening view
	// use -375 as a plain number, so another width means changing those as well.
	const HALVES = [-375, 375];
	/** The only lamp shines on those in front. */
	const pool = softLight("light on the floor", 760, 220, "#ffd9a0", 0.6);
	// An oval made of two half arcs, there and back, because a single arc that ends where it
	// starts draws nothing in SVG. For link(22, 30, 12, 10) the path starts at 10, runs to 34 and
	// returns. `wide` and `high` are half the size.
	const link = (x: number, y: number, wide: number, high: number, color = "#c7d0dc") =>
		line(
			`M${x - wide} ${y}a${wide} ${high} 0 1 0 ${2 * wide} 0a${wide} ${high} 0 1 0 ${-2 * wide} 0`,
			color,
			7,
		);
	/** Round both of their bellies: it sinks in between them, and is gone behind their backs. */
	const chain = drawing("chain round two people", 330, 120, () =>
		[30]
			.map((up) =>
				[
					["#4a5268", 3, 5],
					["#dbe2ec", 0, 0],
				]
					.map(([color, dx, dy]) =>
						times(15, (i) => {
							// The links stand 20 apart but are 24 or 30 wide, so neighbours
							// overlap: the first reaches from 10 to 34, the second starts at 27.
							// The fifteenth ends at 314, which leaves room for the stroke and the
							// shadow within 330.
							const x = 22 + i * 20;
							// Two equal bows, each 154 wide. The sag is 0 at x = 8, 162 and 316
							// and nearly 24 halfway, around 85 and 239. For the first link, x =
							// 22, it is 24 times the sine of 14/154 of a half turn, about 6.8.
							const sag = 24 * Math.sin((((x - 8) % 154) / 154) * Math.PI);
							// Round and flat links take turns, as in a real chain where every
							// other link is seen from its edge. The dark round of links, shifted
							// by (3, 5), is drawn first and becomes the shadow of the light one.
							// `Number` and the template string only settle the types, since the
							// little lists mix text and numbers.
							return link(x + Number(dx), up + sag + Number(dy), i % 2 ? 15 : 12, i % 2 ? 5 : 10, `${color}`);
						}),
					)
					.join(""),
			)
			.join(""),
	);
	/** Their feet are in it. */
	const ice = picture(
		"ice up to the knees",
		380,
		170,
		() =>
			faint(
				0.64,
				shape(
					"M4 164L22 92L52 58L74 76L98 34L128 66L150 44L176 82L206 52L232 30L258 64L286 42L318 78L346 96L376 164Q190 176 4 164z",
					"#8fd8f7",
				),
			) +
			faint(
				0.4,
				shape(
					"M22 92L52 58L60 120L40 164H4zM98 34L128 66L118 130L92 104zM232 30L258 64L250 120L222 92z",
					"#ffffff",
				) + shape("M286 42L318 78L346 96L376 164H300L312 112zM150 44L176 82L170 164H140L150 110z", "#3f94c8"),
			) +
			line("M60 120L84 164M118 130L110 164M222 92L206 140L214 164M250 120L268 150", "#e6f8ff", 4),
	);
	/** From one's leg to the other's, and back again, with a bow. */
	const LACES =
		"M12 22Q80 62 150 30T288 18M10 62Q90 20 160 66T290 58M18 100Q80 130 150 96T284 104M150 98Q84 40 78 92T150 98Q222 44 224 96T150 98M150 98Q130 140 100 160M150 98Q176 140 204 158";
	// The same path twice: dark, 17 wide and 5 lower, then yellow, 11 wide, on top. Along a level
	// stretch the dark reaches from 3.5 above the path to 13.5 below it and the yellow 5.5 either
	// way, so 8 of the dark show underneath and none above.
	const laces = picture(
		"knotted laces",
		300,
		190,
		() => at(0, 5, line(LACES, "#a8741a", 17)) + line(LACES, "#ffd34f", 11),
	);
	/** It has burst on the neighbour's cheek, and goes on growing. */
	const gum = picture(
		{ name: "bubble of gum", flies: true },
		190,
		170,
		() =>
			line("M8 74Q30 60 46 84M6 104Q26 116 48 100M184 92H150", "#f58abb", 13) +
			faint(0.86, disc(98, 86, 66, "#ff9ecb")) +
			faint(0.6, disc(82, 66, 34, "#ffc6e0")) +
			line("M62 56Q76 36 98 34M118 36l8 4", "#ffffff", 10),
	);
	// A puddle with two drips in one outline; the pale strokes come after it and lie on top as
	// gloss. The hint tells the player to look for yellow glue, so its colour can't change without
	// the text.
	const glue = picture(
		"spilt glue",
		330,
		120,
		() =>
			shape(
				"M14 30Q30 4 90 12Q160 -6 232 10Q306 4 318 30Q322 50 296 50Q288 56 288 74Q284 90 272 74Q272 54 252 54Q236 56 236 90Q230 116 214 92Q214 60 190 56Q160 54 158 68Q150 82 140 66Q136 54 112 56Q96 60 94 98Q84 120 72 96Q74 58 50 52Q10 50 14 30z",
				"#ffbe2e",
			) + line("M44 28Q110 14 170 22M200 22Q240 16 270 24M84 62V92M224 62V86", "#ffe08a", 8),
	);
	// It never lies in the room: it is the look of the item `qiyou`. The hint calls it the red
	// can, so the red of its body matters.
	const petrol = picture(
		"can of petrol",
		120,
		130,
		() =>
			line("M38 30V14H78V30", "#a82f2a", 10) +
			box(86, 14, 22, 20, "#4a4f5c", 5) +
			box(10, 28, 100, 98, "#e0463c", 12) +
			box(18, 36, 12, 80, "#f58a7a", 6) +
			shape("M62 50Q90 88 62 108Q34 88 62 50z", "#ffd54a"),
	);
	// Seven links, 32 wide and 26 apart, so each overlaps the next by 6. The lock is hung last and
	// hides the middle one, whose centre at 94 is almost its own.
	const cuffs = picture(
		"padlock",
		190,
		100,
		() => times(7, (i) => link(16 + i * 26, 44, 16, 9)) + hang(icon("locked", 84), 95, 56),
	);
	/** Round both wrists, with a bow that nobody can reach. */
	const band = picture(
		"ribbon round two wrists",
		170,
		150,
		() =>
			[-15, 0, 15]
				.map(
					(y) =>
						line(`M42 ${76 + y}Q85 ${90 + y} 128 ${76 + y}`, "#8f1824", 17) +
						line(`M43 ${74 + y}Q85 ${88 + y} 127 ${74 + y}`, "#e8414d", 12),
				)
				.join("") +
			line("M78 92Q60 124 44 140M92 92Q112 122 124 142", "#e8414d", 13) +
			hang(icon("ribbon", 88), 85, 74),
	);
	/** The room from outside: iron bars keep the guard from the daylight. */
	const cell = picture("dark room", 350, 480, () => box(0, 0, 350, 480, "#2b2145", 8));
	// As large as `cell` and put at the same place, so the bars cover the dark room exactly. The
	// bars run from 10 to 470, and the rails, drawn after them, hide both ends. The posts follow,
	// and the lock comes last so that nothing crosses it.
	const gate = picture(
		"barred gate",
		350,
		480,
		() =>
			times(8, (i) => box(24 + i * 42, 10, 11, 460, "#7d879a", 4) + box(26 + i * 42, 10, 3, 460, "#c7d0dc")) +
			[0, 456].map((y) => box(0, y, 350, 24, "#5b6478", 6)).join("") +
			[0, 328].map((x) => box(x, 0, 22, 480, "#5b6478", 6)).join("") +
			hang(icon("locked", 84), 40, 406),
	);
	// Only the plate is drawn; the words are laid on it where it is placed, in a field of 190 by
	// 80 that fits the inner plate of 244 by 80.
	const board = picture(
		{ name: "sign of the room", tells: true },
		260,
		96,
		() => box(0, 0, 260, 96, "#8f2535", 14) + box(8, 8, 244, 80, "#c4384a", 10),
	);
	/** Down to the floor, and so dirty that one hardly sees who stands behind it. */
	const dirtyWindow = picture(
		"dirty window",
		140,
		300,
		() =>
			faint(0.78, box(6, 6, 128, 288, "#2c2440")) +
			faint(0.5, disc(44, 70, 30, "#5a4a5c") + disc(98, 196, 38, "#5a4a5c") + disc(52, 250, 22, "#5a4a5c")) +
			faint(0.4, line("M24 130L60 82M30 160L80 94M86 130L116 92", "#cfe6ff", 6)) +
			[0, 100, 200, 288].map((y) => box(0, y, 140, 12, "#e8d2b0", 3)).join("") +
			[0, 64, 128].map((x) => box(x, 0, 12, 300, "#e8d2b0", 3)).join("") +
			box(46, 270, 48, 13, "#f2b632", 5),
	);
	/** Somebody is shut in behind its window. */
	const cubicle = picture(
		"cubicle",
		184,
		330,
		() =>
			box(10, 10, 164, 320, "#3b2a52") +
			[0, 168].map((x) => box(x, 0, 16, 330, "#7a4f3c", 5) + box(x + 3, 4, 4, 322, "#b07c58", 2)).join("") +
			box(0, 0, 184, 26, "#8a5a44", 7) +
			box(4, 3, 176, 6, "#c08c66", 3),
	);
	/** The guard has left it open: the only light in here comes in behind him. */
	const doorway = picture(
		"open door to the lit corridor",
		210,
		360,
		() =>
			box(0, 0, 210, 360, "#4a3560", 8) +
			box(14, 14, 182, 346, "#ffe6a8") +
			shape("M14 360V292L60 262H150L196 292V360z", "#e3b873") +
			box(60, 14, 90, 248, "#fff3cf"),
	);
	/** Along the back wall the floor is higher: door, cubicle and whoever waits there stand on it. */
	const landing = picture(
		"landing along the wall",
		1500,
		200,
		() =>
			box(0, 60, 1500, 140, "#4a5690") +
			times(15, (i) => box(i * 100 + 8, 84, 84, 104, "#53609c", 4)) +
			box(0, 0, 1500, 64, "#8390c8") +
			box(0, 56, 1500, 16, "#a3aedd"),
	);
	// One picture for both webs. They have separate keys, and the broom lists both, so a web added
	// elsewhere needs its own key there too.
	const web = unlit(icon("spider-web", 150));
	// The arrow stands right of the middle because the words take up the left part; they are
	// shifted by -38 for that.
	const exit = picture(
		{ name: "exit sign", tells: true },
		210,
		84,
		() => box(0, 0, 210, 84, "#2fa866", 12) + hang(icon("right-arrow", 62), 166, 42),
	);

	return {
		row: {
			configId: 4149,
			orderId: 9908,
			levelName: "密室逃脱",
			title: "密室里，八个人缠成一团！\n谁解开了，谁先跑",
			time: 150,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		...itemScene(Level4149, {
			place: hauntedRoom({ width: 1500, only: ["portrait"], wall: "#6f86c8" }),
			opensAt: [-375, 0],
			// Later things cover earlier ones, so each bond comes after the people it holds: the
			// chain at -194 follows `ren1` at -300 and `ren8` at -72. The woman in the cubicle
			// stands between its back and its window. The window hangs from its top edge at 364
			// and reaches down to 43, just past the cubicle's foot. Hints for bonds in the right
			// half begin by telling the player to look right, so a bond that changes sides needs a
			// new hint. The outside and the gate are last, to cover the whole room once shown.
			things: (acts) => [
				motto("团结就是力量", "old", -320),
				thing("exit", unlit(exit))
					.at(-625, 496)
					.holding(words("出口", 44, [110, 60], 0xffffff).at(-38, 0)),
				thing("", landing).at(0, -34),
				thing("doorway", shining(doorway, { ...LAMPLIGHT, reach: 620 }))
					.at(-375, 250)
					.scaled(1.3),
				HALVES.map((x) => thing("", pool).at(x, -340)),
				person(
					"ren9",
					"man-police-officer",
					{ clothes: "uniform", top: "navy" },
					{
						...acts("ren9"),
						// His feet are there already.
						idle: posing(
							{ handL: [120, 214], handR: [112, 120], sway: 10, lean: -5, head: 6 },
							{ face: "happy" },
						),
						runs: run({ face: "happy" }),
						returns: run({ face: "happy" }),
						shocked: shock(),
					},
					{ radio: { holds: icon("radio", 120) } },
				)
					.at(-375, 20)
					.scaled(0.96),
				one(
					7,
					"man-beard",
					{ top: "yellow", hat: billedCap(), holds: icon("package", 110), holdsIn: "left" },
					posing(
						{ handL: [84, 60], handR: [92, 66], lean: -4 },
						{ face: "cross", watches: "right", carries: true },
					),
				),
				thing("cubicle", cubicle).at(140, 220).scaled(1.28, 1.05),
				one(
					6,
					"woman-curly-hair",
					{ clothes: "frock", top: "rosy" },
					// The window before her is no wider than she.
					posing({ handL: [30, 176], handR: [30, 170], lean: 2 }, { face: "desperate" }),
				),
				one(5, "man-student", { top: "blue" }, think()),
				one(4, "woman-red-hair", { clothes: "overalls", top: "white", bottom: "purple" }, breathe()),
				thing("chuang_hu1", dirtyWindow).anchor(0.5, 1).at(140, 364).scaled(1.48, 1.07),
				thing("jiao_shui", unlit(glue)).at(270, -160).scaled(0.78, 1),
				thing("suo", unlit(cuffs)).at(630, 110).scaled(0.8),
				thing("pao_pao", gum).at(408, 0).scaled(0.7),
				one(
					3,
					"woman",
					{ clothes: "suit", top: "white", bottom: "navy", hair: "#b0623a" },
					tied("right", "cross"),
				),
				one(2, "man-curly-hair", { clothes: "sporty", top: "pink" }, tied("left", "desperate")),
				one(
					1,
					"man",
					{ top: "green" },
					posing({ handL: [50, 150], handR: [52, 146] }, { face: "freezing", watches: "right" }),
				),
				one(
					8,
					"woman-blonde-hair",
					{ clothes: "tunic", top: "red" },
					posing({ handL: [36, 176], handR: [40, 170], lean: 4 }, { face: "chilled", watches: "left" }),
				),
				thing("xie_dai", unlit(laces)).at(-408, -366).scaled(0.68, 0.62),
				// It and the chain go on in the other half, round those who stand there.
				thing("zhi_zhu_wang", web).at(-655, -150),
				thing("more web", web).at(705, 200).scaled(0.7),
				thing("bing", unlit(ice)).at(-150, -340).scaled(0.9),
				thing("tie_lian", unlit(chain)).at(-194, -176).scaled(1.16, 1),
				thing("more chain", unlit(chain)).at(540, -170).scaled(0.56, 0.9),
				thing("hu_die_jie", unlit(band)).at(-594, -170),
				thing("outside", facade({ width: 1500, only: [] }))
					.holding(
						thing("", cell).at(-375, 50),
						thing("", unlit(board))
							.at(-375, 345)
							.holding(words("密室", 60, [190, 80], 0xffe9b0)),
					)
					.hidden(),
				thing("gate", gate).at(-375, 50).hidden(),
			],
			tray: { columns: 8, cell: 84 },
			speaker: "",
			items: {
				cd: {
					look: "radio",
					plays: dance,
					hint: "收音机给门口的保安，放首歌",
					says: [["ren9", "这首歌！我的广场舞要迟到了！"]],
				},
				jiandao: {
					look: "scissors",
					onto: ["xie_dai", "ren2", "ren1"],
					hint: "剪刀拖到脚下的黄鞋带，咔嚓",
					says: [["ren2", "谁把我俩的鞋带系一块儿了？"]],
				},
				hu_die_jie: {
					by: "down",
					hint: "把左边的红蝴蝶结往下拉",
					says: [["ren3", "一拉就开？！我咬了半小时！"]],
				},
				laohupian: {
					look: pliers(),
					onto: ["tie_lian", "more chain", "ren8", "ren1", "ren4"],
					hint: "钳子拖到没上锁的铁链，用点力",
					says: [["ren8", "咔！……你手劲好大。"]],
				},
				chuang_hu1: {
					by: "up",
					hint: "往右看：小隔间的窗户往上推",
					says: [["ren6", "亮了！原来没停电，是窗户太脏！"]],
				},
				"1": {
					look: "safety-pin",
					onto: ["pao_pao", "ren5", "ren4"],
					hint: "往右看：别针拖到大泡泡糖上",
					says: [["ren4", "啪！谁吹的泡泡糖？……哦，是我。"]],
				},
				taiyang: {
					look: "sun",
					onto: ["bing", "ren1", "ren8"],
					hint: "太阳拖到脚下的冰块，晒一晒",
					says: [["ren1", "冰化了！裤子……也湿了。"]],
				},
				saoba: {
					look: "broom",
					onto: ["zhi_zhu_wang", "more web", "ren7", "ren3"],
					hint: "扫把拖到蜘蛛网上，轻一点",
					says: [["ren7", "蜘蛛是真的！这家店好拼！"]],
				},
				qiyou: {
					look: petrol,
					onto: ["jiao_shui", "ren5", "ren6"],
					hint: "往右看：红油桶拖到黄胶水上",
					says: [["ren5", "胶水化了！……谁也别点蜡烛！"]],
				},
				yaoshi: {
					look: "key",
					onto: ["suo", "ren7", "ren6"],
					hint: "往右看：钥匙拖到黄色的挂锁上",
					says: [["ren7", "有钥匙？！我刚学会撬锁……"]],
				},
			},
			voices: {
				ren1: "man",
				ren2: "man",
				ren3: "woman",
				ren4: "woman",
				ren5: "man",
				ren6: "woman",
				ren7: "man",
				ren8: "woman",
				ren9: "man",
			},
			lines: {
				1: ["ren9", "我是保安，来救你们！……快点，我还赶着去跳舞。"],
				3: ["ren9", "别锁门！我跳完就回来！"],
				4: ["ren9", "跳完了！我来救你们……人呢？"],
				5: effect("door", "4149_shut"),
				6: ["ren9", "……喂？谁把门锁上了？！"],
				7: ["ren5", "再跳一支，就放你出来！"],
				21: ["ren1", "自由啦！下次还来！"],
				22: ["ren2", "跑！……鞋带呢？！"],
				23: ["ren3", "我先走，你们慢慢玩！"],
				24: ["ren4", "我的外卖凉了！"],
				25: ["ren5", "一百分！我是天才！"],
				26: ["ren6", "出去第一件事：上厕所！"],
				27: ["ren7", "我其实是来送快递的！"],
				28: ["ren8", "等等我！谁拿了我的包？"],
				30: ["ren3", "别剪！这蝴蝶结是我新买的！"],
				31: ["ren8", "剪刀剪铁链？断的是剪刀！"],
				32: ["ren3", "别剪，越剪越粘！"],
				33: ["ren4", "剪刀拿远点！我的鼻子在后面！"],
				34: ["ren7", "别夹！锁坏了要赔三百！"],
				35: ["ren8", "这链子，哪儿有锁眼？"],
				36: ["ren5", "越晒越粘！"],
				37: ["ren2", "钳子？越夹越紧！"],
				38: ["ren1", "别夹！冰碎了，我脚也碎了！"],
				39: ["ren7", "撬锁？我也才学了一半……"],
				40: ["ren4", "咔！……你练过吧？"],
				41: ["ren3", "扫干净了？蜘蛛在我头上吗？"],
			},
		}),
	};
});
