import { Level4288 } from "../../game/subLevelCode4/Level4288";
import { ail, laugh, portrait, posing, push, shock, sweat } from "../kit/figures";
import { flat } from "../kit/flat";
import { lit } from "../kit/gradients";
import { type IconName, icon } from "../kit/icons";
import { dormitory } from "../kit/places";
import { at, box, disc, drawing, faint, hang, line, oval, picture, shape } from "../kit/shapes";
import { LAMPLIGHT, shining } from "../kit/shining";
import { bed, board, curtain, wardrobe, windowFrame } from "../kit/things";
import { clothesPile } from "../kit/things/clothesPile";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { wearing } from "../scene/landing";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { group, thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level4288, () => {
	const closet = { width: 220, height: 400 };
	/** It has all rolled out at her feet. */
	const MESS: readonly (readonly [look: IconName, x: number, y: number, turn: number])[] = [
		["newspaper", 205, -150, 12],
		["wastebasket", 285, -190, 100],
		["plunger", 150, -215, -35],
		["roll-of-paper", 235, -245, 18],
		["wilted-flower", 325, -270, 50],
		["t-shirt", 160, -300, -14],
		["takeout-box", 250, -325, 28],
		["socks", 175, -385, -20],
		["roll-of-paper", -150, -440, -70],
	];

	/** It looks up to her face, and has her on its little screen. */
	const FILMS = drawing("camera that films her", 210, 330, () =>
		[
			line("M110 120L54 322M110 120V326M110 120L166 322", "#8d89a0", 12),
			box(92, 112, 36, 26, "#6d6985", 6),
			at(
				112,
				72,
				[
					line("M-26 -36V-56H38V-36", "#6d6985", 10),
					shape("M-46 -22L-82 -38V38L-46 22z", "#3a3350"),
					oval(-82, 0, 14, 38, "#a9a5c0"),
					oval(-83, 0, 10, 30, "#5fb4e8"),
					oval(-86, -10, 4, 10, "#ffffff"),
					lit("#5d5978", (fill) => box(-50, -38, 116, 76, fill, 14)),
					box(-34, -26, 64, 52, "#2c2742", 6),
					box(-30, -22, 56, 44, "#ffc6d8", 4),
					hang(portrait("woman-curly-hair", 42, { face: "happy" }), -2, 1),
					disc(48, -20, 8, "#ff4f5e"),
					disc(48, 8, 6, "#c9c5dc"),
				].join(""),
				1,
				14,
			),
		].join(""),
	);

	/** Over the floor, not up a wall. */
	const crawling = picture(
		"crawling cockroach",
		84,
		54,
		() => `<g transform="translate(42 25) scale(1 .56) rotate(-64)">${hang(icon("cockroach", 76), 0, 0)}</g>`,
	);

	/** It has been up there for three years, and keeps out the light. */
	const TAPED = picture(
		"newspaper taped to the curtain",
		206,
		180,
		() =>
			at(
				103,
				92,
				faint(0.3, box(-78, -66, 164, 148, "#7a2c1c", 4)) + hang(icon("newspaper", 186), 0, 0),
				1,
				-5,
			) + line("M14 40L48 18M160 12L192 38M10 138L42 162M164 166L196 142", "#f2e3b0", 19),
	);

	/** She has bought that before anything else. */
	const NEON = shining(
		drawing(
			{ name: "neon sign", tells: true },
			310,
			130,
			() =>
				box(0, 0, 310, 130, "#5a2340", 22) +
				box(8, 8, 294, 114, "#ff5f96", 18) +
				box(15, 15, 280, 100, "#7d2c55", 13) +
				disc(36, 65, 11, "#ff5f6e"),
		),
		{ ...LAMPLIGHT, reach: 420, strength: 0.5 },
	);

	/** It has been full for a week. */
	const FULL_BIN = picture(
		"full bin",
		100,
		132,
		() =>
			[
				[30, 34, 17],
				[66, 36, 18],
				[48, 18, 17],
			]
				.map(([x, y, r]) => disc(x, y, r, "#ffffff") + line(`M${x - 8} ${y - 4}l7 6l8 -7`, "#c3cad6", 3))
				.join("") + hang(icon("wastebasket", 100), 50, 80),
	);

	/** Somewhere below is a pillow. */
	const CLOTHES = clothesPile(400, 290, "#4f8fb8", "#d9707c", "#e8b45c", "#8a6fb8", "#6fae78", "#f09a5c");

	/** How things stick out of the full wardrobe: above it, and beside its doors. */
	const STICKING: Readonly<Record<string, readonly [look: IconName, x: number, y: number, turn: number]>> = {
		zhituan1: ["roll-of-paper", 165, 182, 20],
		zhituan2: ["roll-of-paper", 330, 178, -24],
		zhijin: ["newspaper", 214, 196, 12],
		shachong: ["cockroach", 148, 60, 70],
		takeout: ["takeout-box", 290, 190, -10],
		yifu: ["t-shirt", 250, 188, 8],
		sai: ["plunger", 352, 96, -70],
		siwa: ["socks", 146, -40, 40],
		lajitong: ["wastebasket", 350, -20, -50],
		shuye: ["wilted-flower", 196, 204, 34],
	};

	/** The lamp of the camera is on: nobody has to know what is behind her. */
	const beams = posing(
		{ lean: -9, head: -6, handL: [-8, 46], handR: [154, 150], legL: -20 },
		{ mouth: "grin", watches: "down right" },
	);
	const enjoys = posing(
		{ lean: -5, head: -6, handR: [34, 96], handL: [20, 70] },
		{ face: "laughing", thing: icon("popcorn", 120) },
	);

	return {
		row: {
			configId: 4288,
			levelName: "马上开播",
			title: "还有两分钟直播！乱七八糟的全塞进衣柜",
			time: 120,
			tipType: "E",
		},
		...itemScene(Level4288, {
			place: dormitory({ only: [], time: "night" }),
			things: (acts) => [
				motto("断舍离", "old", 20),
				group(
					"sticks out",
					Object.entries(STICKING).map(([name, [look, x, y, turn]]) =>
						thing(name, icon(look, 96)).at(x, y).turned(turn).hidden(),
					),
				),
				twoLooks("gui", wardrobe(closet), wardrobe({ ...closet, open: true })).at(245, -40),
				thing("", bed({ width: 430, height: 240 })).at(-165, -30),
				thing("", board({ width: 300 })).at(-200, 255),
				twoLooks(
					"chuang",
					curtain({ width: 220, height: 230 }),
					windowFrame({ width: 210, height: 220, time: "night" }),
				).at(130, 350),
				thing("pai", NEON)
					.at(-200, 440)
					.holding(words("马上开播", 54, [240, 80], 0xfff3f7, "zi")),
				thing("bao", icon("shopping-bags", 104)).at(-100, 312),
				person("shiyou", "girl", { clothes: "tunic", top: "mint", build: "small" }, { idle: enjoys })
					.at(-262, -420)
					.scaled(1.16),
				wearing(
					person(
						"nv",
						"woman-curly-hair",
						{ clothes: "frock", top: "pink" },
						{ ...acts("nv"), idle: beams, "4288_12": shock() },
					),
					thing("xiaoming", icon("cockroach", 110)).at(30, 425).turned(-20).hidden(),
				)
					.at(72, -410)
					.scaled(1.24),
				group(
					"heap",
					MESS.map(([name, x, y, turn]) => thing("", icon(name, 116)).at(x, y).turned(turn)),
				).hidden(),
				// Its lamp is on.
				thing("", shining(FILMS, { ...LAMPLIGHT, reach: 1150, from: 0.7 })).at(278, -372),
			],
			speaker: "nv",
			onto: "gui",
			items: {
				zhituan1: {
					look: "roll-of-paper",
					at: [-300, 310],
					plays: sweat,
					hint: "两卷纸，一卷在架子上",
					says: "纸卷塞好！昨天看电影，哭掉两卷。",
				},
				zhituan2: { look: "roll-of-paper", at: [130, -480], hint: "还有一卷滚到地上了" },
				zhijin: {
					look: TAPED,
					at: [130, 350],
					plays: push,
					hint: "报纸怎么贴在窗帘上？",
					says: "报纸挡光，挡了三年。塞！",
				},
				shachong: {
					look: crawling,
					at: [-150, -335],
					plays: (given) => shock({ ...given, side: "left" }),
					hint: "地上那位，不是我请来的",
					says: "室友，你也进去躲躲！",
				},
				chuang: { by: "tap" },
				bao: { by: "tap" },
				shiyou: { by: "tap" },
				takeout: {
					look: "takeout-box",
					at: [-100, 310],
					plays: ail,
					hint: "架子上的袋子里，是什么味道？",
					says: "螺蛳粉！柜门关紧，别漏味儿！",
				},
				yifu: {
					look: CLOTHES,
					at: [-222, 118],
					plays: push,
					hint: "床上堆着的衣服",
					says: "衣服一团，塞！妈妈看见会晕倒。",
				},
				sai: {
					look: flat(icon("plunger", 130), 20),
					at: [-96, -2],
					plays: laugh,
					hint: "这东西怎么会在床上？",
					says: "马桶塞怎么在床上？别问。",
				},
				siwa: {
					look: "socks",
					at: [-192, 38],
					plays: ail,
					hint: "一双，总算是一双",
					says: "袜子！一黄一蓝，正好凑一双。",
				},
				lajitong: {
					look: FULL_BIN,
					at: [-130, -462],
					plays: push,
					hint: "满出来的那个桶",
					says: "垃圾桶也进去！和大家挤挤。",
				},
				shuye: {
					look: "wilted-flower",
					at: [130, 300],
					plays: sweat,
					hint: "撕掉报纸，打开窗帘，谁忘了浇水？",
					says: "这朵……浇过水的，去年。塞进去！",
				},
			},
			voices: { shiyou: "girl", nv: "woman" },
			lines: {
				27: ["nv", "等等！先把这味儿关进去！"],
				29: ["nv", "还有一卷呢？别让观众看见！"],
				28: ["shiyou", "什么味儿？！镜头都熏歪了！"],
				1: ["nv", "今晚播什么？《如何保持房间整洁》！"],
				12: ["nv", "窗帘被报纸糊住了，先撕下来！"],
				21: ["shiyou", "别看我，我是观众。"],
				22: ["shiyou", "蟑螂叫小明，它交房租的。"],
				23: ["shiyou", "你还看我？表在走！"],
				24: ["shiyou", "衣柜看见你，腿都软了。"],
				25: ["shiyou", "我的床？早就归你的衣服了。"],
				26: ["shiyou", "要我帮忙？我帮你吃爆米花。"],
				13: ["nv", "家人们好！看我的房间，多干净！"],
				18: ["nv", "……下面，是抽奖环节。看上哪件，拿走！"],
			},
		}),
	};
});
