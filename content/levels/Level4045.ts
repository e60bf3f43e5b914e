import { Level4045 } from "../../game/subLevelCode4/Level4045";
import { combined } from "../kit/combined";
import { cheer, inTwoHands, portrait, posing, pulledDown, shake, shock, sulk } from "../kit/figures";
import { flat } from "../kit/flat";
import { billedCap } from "../kit/headgear";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { at, box, disc, dots, hang, line, markup, oval, picture, shape } from "../kit/shapes";
import { cupboard, door, fishBowl, fridge, hole, painting, sofa, table, windowFrame } from "../kit/things";
import { slidingWindow } from "../kit/things/slidingWindow";
import { toned } from "../kit/toned";
import { closeButton } from "../kit/ui";
import { level } from "../level";
import { itemScene, slotAt } from "../scene/itemScene";
import { moving, person } from "../scene/people";
import { twoLooks, view } from "../scene/stage";
import { higher, nearer } from "../scene/tall";
import { area, thing } from "../scene/thing";

export default level(Level4045, () => {
	const BOTTLE = picture(
		"bottle of soda",
		92,
		92,
		() =>
			box(35, 2, 22, 12, "#e8434e", 4) +
			shape("M38 13H54V26Q70 34 70 50V82Q70 90 62 90H30Q22 90 22 82V50Q22 34 38 26z", "#7a4326") +
			shape("M38 13H54V26H38z", "#a8653c") +
			box(22, 50, 48, 22, "#ffffff") +
			disc(46, 61, 8, "#7a4326") +
			line("M31 40V46", "#c98d64", 6),
	);
	/** He hugs the one that he has found already, and has drunk from it. */
	const SLY = inTwoHands(
		picture("his own bottle", 130, 170, () => hang(BOTTLE, 65, 85, 1.8)),
		0.42,
		0.2,
	);
	/** In the fish bowl, behind glass and water. */
	const SUNK = picture("sunk bottle", 70, 70, () => hang(toned(BOTTLE, "#6cc4f5", 0.4), 35, 35, 0.74));
	const FISH = picture("fish beside it", 70, 52, () => hang(icon("tropical-fish", 40), 20, 30));
	const FOR_SALE = picture("soda for sale", 220, 210, () => hang(BOTTLE, 110, 105, 2.2));
	/** What comes out of ten shaken bottles. */
	const FOUNTAIN = picture(
		"fountain of soda",
		420,
		420,
		() =>
			[
				["M210 420Q200 120 60 70", 26],
				["M210 420Q215 80 210 20", 34],
				["M210 420Q225 120 360 80", 26],
				["M210 420Q190 220 20 210", 20],
				["M210 420Q235 220 400 220", 20],
			]
				.map(
					([d, width]) => line(`${d}`, "#8f5630", Number(width)) + line(`${d}`, "#f0d6b4", Number(width) / 3),
				)
				.join("") +
			dots("#8f5630", 15, [
				[30, 110],
				[110, 30],
				[290, 26],
				[396, 130],
				[16, 260],
				[404, 280],
			]),
	);
	const EMPTY = picture(
		"empty bottle",
		92,
		92,
		() =>
			shape("M38 6H54V26Q70 34 70 50V82Q70 90 62 90H30Q22 90 22 82V50Q22 34 38 26z", "#d5e9ea") +
			box(24, 80, 44, 9, "#8f5630", 4) +
			box(22, 50, 48, 22, "#ffffff") +
			disc(46, 61, 8, "#7a4326"),
	);
	/** What has become of the tower. */
	const EMPTIES = picture(
		"empty bottles",
		420,
		250,
		() =>
			shape("M20 226Q60 204 210 206T404 226Q420 250 210 248T20 226", "#8f5630") +
			at(60, 212, markup(servingTray)) +
			[
				[120, 180, 0],
				[176, 180, 0],
				[240, 194, 86],
				[318, 180, 0],
				[150, 118, -80],
				[44, 212, -96],
				[382, 212, 78],
				[322, 112, 14],
				[240, 146, 100],
				[196, 62, 24],
			]
				.map(([x, y, turn]) => at(x, y, at(-46, -46, markup(EMPTY)), 0.9, turn))
				.join(""),
	);
	/** Mother has opened the door in the wrong moment: it runs down from her hair. */
	const SOAKED = picture(
		"soda in the hair",
		190,
		350,
		() =>
			shape(
				"M22 176Q24 104 95 100Q166 104 168 176Q170 226 158 226Q148 224 150 186Q146 168 138 174Q136 208 126 208Q116 206 118 176Q112 160 102 166Q100 194 90 194Q80 192 82 168Q72 160 66 172Q68 214 56 214Q46 212 48 184Q40 172 38 190Q40 236 30 236Q18 232 22 176",
				"#7a4326",
			) +
			line("M44 136Q60 114 92 112", "#f0d6b4", 8) +
			dots("#7a4326", 7, [
				[56, 232],
				[127, 226],
				[160, 246],
				[90, 212],
			]),
	);
	const PLANK = picture(
		{ name: "loose board", flat: true },
		180,
		96,
		() =>
			// Its hole, and what looks out below the end that stands up.
			shape("M6 58L20 34H150L174 58L168 92H12z", "#3a2118") +
			at(112, 8, markup(BOTTLE), 0.62, 18) +
			shape("M10 58H176L172 94H4z", "#4a2a1c") +
			shape("M8 50L150 34L176 66L12 84z", "#d29a68") +
			shape("M12 84L176 66V75L12 93z", "#8f5a35") +
			line("M34 56L118 47M52 72L146 61", "#b07a4c", 3) +
			dots("#4a2f22", 6, [
				[24, 57],
				[26, 74],
			]),
	);
	/** With a rim and two handles: it carries the whole tower. */
	const servingTray = picture(
		"tray for the tower",
		300,
		40,
		() =>
			line("M14 20Q-2 4 22 4M286 20Q302 4 278 4", "#8a4f2a", 8) +
			shape("M14 8H286L268 36H32z", "#b9793f") +
			shape("M14 8H286L280 18H20z", "#f2c45a") +
			line("M16 8H284", "#ffe3a0", 5),
	);
	/** It holds a bottle below the table. */
	const GUM = picture(
		"chewing gum",
		84,
		30,
		() =>
			shape("M16 0H68Q70 14 56 13Q50 18 49 30H35Q34 18 28 13Q14 14 16 0z", "#ff8fb0") +
			line("M24 5Q34 9 44 5", "#ffd3df", 4),
	);
	const soda = (name: string, at: readonly [number, number], hint: string, says: string) =>
		[name, { look: BOTTLE, at, hint, says }] as const;
	/** A pyramid, from below. */
	const TOWER = [0, 1, 2, 3].flatMap((row) =>
		Array.from({ length: 4 - row }, (_, i) => [(i - (3 - row) / 2) * 58, 40 + row * 66] as const),
	);

	/** Open, with its tools looking out. */
	const TOOLS = picture(
		"open toolbox",
		210,
		130,
		() =>
			box(6, 14, 198, 116, "#c93a3a", 10) +
			box(0, 0, 210, 30, "#e2534c", 8) +
			box(6, 66, 198, 9, "#a32c30") +
			box(84, 52, 42, 36, "#f6c64c", 6) +
			box(97, 62, 16, 16, "#a8721f", 4),
	);
	/** Somebody has sewn the sofa up again. */
	const seam = (isCut: boolean) =>
		picture({ name: `seam ${isCut}`, flat: true }, 110, 50, () =>
			isCut
				? shape("M4 25Q55 -16 106 25Q55 60 4 25z", "#2c4789")
				: line("M4 25H106M18 14L26 36M40 14L48 36M62 14L70 36M84 14L92 36", "#8fb0f5", 5),
		);
	const WINDOW = windowFrame({ width: 230, height: 200 });
	const GARDEN = combined(WINDOW, [icon("deciduous-tree", 150), -48, 0]);

	/** Whatever he does, she sees it: in oil, with folded arms. */
	const GLARE = picture({ name: "portrait of mother", tells: true }, 234, 300, () =>
		[
			box(0, 0, 234, 300, "#7b6a4a"),
			oval(112, 110, 108, 112, "#a08a5c"),
			line(
				"M14 40Q40 20 66 30M168 26Q196 34 214 62M12 150Q20 176 14 200M206 130Q220 160 214 190",
				"#b79f6c",
				9,
			),
			shape("M14 300Q14 214 84 204H150Q220 214 220 300z", "#a8324a"),
			shape("M92 180H142V212Q117 240 92 212z", "#e2a98a"),
			shape("M84 204Q117 256 150 204L160 212Q120 278 74 212z", "#f2dcc0"),
			line("M34 270Q40 244 52 236M200 270Q194 244 182 236", "#7c2036", 6),
			shape("M30 276Q110 248 204 278L200 300H32z", "#bf4560"),
			line("M40 278Q110 256 196 282", "#7c2036", 5),
			at(
				3,
				-6,
				hang(portrait("woman", 300, { face: "cross" }), 150, 150) +
					[108, 192]
						.map(
							(x) =>
								oval(x, 161, 27, 17, "#ffffff") +
								disc(x - 9, 167, 11, "#7a4a32") +
								disc(x - 10, 169, 7, "#1d1216") +
								disc(x - 13, 164, 3, "#ffffff"),
						)
						.join(""),
				0.76,
			),
		].join(""),
	);

	return {
		row: {
			configId: 4045,
			levelName: "汽水挑战",
			title: "妈妈把可乐都藏起来了！\n凑齐10瓶，叠成塔",
			time: 150,
			tipType: "E",
		},
		card: { at: [-40, -185], width: 670 },
		...itemScene(Level4045, {
			place: livingRoom({ plain: true, only: [], wall: "#6f9d98", floor: "#b0703f" }),
			things: () => [
				twoLooks("chuanghu", slidingWindow(false, GARDEN), slidingWindow(true, GARDEN)).at(256, 392),
				twoLooks(
					"guizimen",
					cupboard({ width: 220, height: 190, doors: 2, hung: true }),
					cupboard({ width: 220, height: 190, doors: 2, open: true, hung: true }),
				).at(-258, 372),
				twoLooks(
					"bingxiangmen",
					fridge({ width: 176, height: 282 }),
					fridge({ width: 176, height: 282, open: true }),
				)
					.at(-280, 10)
					.inSight(),
				thing("", fishBowl(FISH)).at(-284, 210).scaled(1.3),
				twoLooks("men", door({ width: 170, height: 380 }), door({ width: 170, height: 380, open: true })).at(
					275,
					65,
				),
				higher(
					thing("", painting({ width: 274, height: 340, motif: "free" }))
						.at(-4, 326)
						.holding(thing("", GLARE)),
					70,
				),
				person("waimaiyuan", "man", {
					clothes: "uniform",
					top: "yellow",
					hat: billedCap("#ffb31f"),
				})
					.at(275, -130)
					.scaled(0.75)
					.hidden(),
				thing("", sofa({ width: 370, height: 200 }))
					.at(40, -56)
					.inSight(),
				area("at shafa", 40, -56, 370, 200),
				thing("shouji", flat(icon("mobile-phone", 96), -70)).at(160, -62),
				twoLooks("shafadian", seam(false), seam(true)).size(110, 100).at(90, -66),
				twoLooks("dong", PLANK, hole({ broken: true, width: 150, height: 70 })).at(262, -470),
				person(
					"mama",
					"woman",
					{ clothes: "frock", top: "rosy", hat: pulledDown(SOAKED, 60) },
					{ idle: sulk() },
				)
					.at(275, -130)
					.scaled(0.75)
					.hidden(),
				thing("", table({ width: 420, height: 120 }))
					.at(110, -356)
					.inSight(),
				thing("", GUM).at(225, -330),
				moving("ta", servingTray, { "4045_4": shake({ length: 0.15 }) })
					.at(136, -302)
					.holding(TOWER.map(([x, y]) => slotAt(x, y, 76))),
				thing("kong", EMPTIES).at(100, -179).hidden(),
				nearer(
					person(
						"nan",
						"boy",
						{ clothes: "tshirt", top: "red", build: "small" },
						{
							idle: posing(
								{ handR: [0, 76], crouch: 14, lean: 6, head: 8, legL: -16 },
								{ face: "scared", watches: "up", thing: SLY },
							),
							"4045_3": cheer(),
							"4045_5": shock(),
						},
					)
						.at(-150, -528)
						.scaled(1.9)
						// Before the bottle on the table.
						.above(1),
					1.03,
				),
				area("heguo", -130, -300, 100, 180),
				thing("", TOOLS).at(40, -486).scaled(0.86).above(1),
				thing("pen", FOUNTAIN).at(100, 60).above(1).hidden(),
				view(
					"dingdan",
					"xiadan",
					FOR_SALE,
					"下单",
					thing("guan", closeButton(90)).at(FOR_SALE.width / 2, FOR_SALE.height / 2 + 70),
				),
			],
			onto: "ta",
			speaker: "nan",
			items: {
				...Object.fromEntries([
					soda("chaji", [-34, -256], "桌子左边的可乐，拖到黄色托盘", "这瓶根本没藏！太看不起我了。"),
					soda("shafa", [120, -16], "沙发上的可乐，拖到黄色托盘", "沙发上的，还热乎……妈妈坐过。"),
					soda(
						"shafali",
						[90, -50],
						"沙发上空了以后，剪刀剪开坐垫，里面的可乐拖到托盘",
						"藏在沙发肚子里！它喝得饱饱的。",
					),
					soda("diban", [262, -470], "锤子敲开地上的木板，下面的可乐拖到托盘", "地板下面！妈妈是海盗吗？"),
					soda(
						"waimai",
						[275, -20],
						"点沙发上的手机下单，往右划开门，可乐拖到托盘",
						"叔叔，妈妈问起来，您没来过。",
					),
					[
						"yugang",
						{
							look: SUNK,
							held: BOTTLE,
							worn: BOTTLE,
							at: [-268, 208] as const,
							hint: "鱼缸里的可乐，拖到黄色托盘",
							says: "鱼缸里的！它还吐泡泡呢。",
						},
					] as const,
					soda("zhuomian", [225, -378], "桌子底下的可乐，拖到黄色托盘", "桌子底下粘着一瓶，还有三块口香糖。"),
					soda("bingxiang", [-324, 84], "往右划开冰箱，可乐拖到黄色托盘", "冰箱里！妈妈知道我从不开它做菜。"),
					soda("shushang", [213, 400], "往右划开窗户，树上的可乐拖到托盘", "树上也有？！她怎么上去的？"),
					soda("guizi", [-258, 377], "点开左上角的柜子，可乐拖到托盘", "柜子里的，旁边贴着：“别拿。”"),
				]),
				jiandao: { look: "scissors", at: [4, -402], onto: ["shafadian", "at shafa"] },
				chuizi: { look: "hammer", at: [76, -404], onto: "dong" },
				shouji: { by: "tap" },
				xiadan: { by: "tap", onto: ["xiadan", "view"] },
				// Whoever presses beside the phone has done with it.
				guan: { by: "tap", onto: ["guan", "beside view"] },
				men: { by: "right" },
				bingxiangmen: { by: "right" },
				chuanghu: { by: "right" },
				guizimen: { by: "tap" },
				heguo: { by: "tap" },
				dong: { by: "tap" },
			},
			voices: { nan: "boy", waimaiyuan: "man", mama: "woman" },
			lines: {
				1: ["nan", "妈妈出门了！我要凑齐十瓶！"],
				12: ["nan", "十瓶！我先摇一摇，听听够不够！"],
				13: ["nan", "别喷！别喷！啊——谁在开门？！"],
				18: ["mama", "……可乐？还有吗？"],
				19: ["nan", "有！在您头发上！"],
				14: ["nan", "下单！备注：从门进来，别按门铃。"],
				15: ["waimaiyuan", "可乐到！就一瓶？送了三公里。"],
				16: ["nan", "先把上面那瓶拿走。"],
				17: ["nan", "门外没人，谁也没敲门。"],
				21: ["nan", "钉住了，手指头撬不动！"],
				20: ["nan", "这瓶不算！我喝过了。"],
			},
		}),
	};
});
