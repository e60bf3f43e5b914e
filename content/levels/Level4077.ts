import { Level4077 } from "../../game/subLevelCode4/Level4077";
import { combined } from "../kit/combined";
import {
	adore,
	cheer,
	dance,
	type Motions,
	nod,
	posing,
	push,
	run,
	shake,
	shiver,
	shock,
	sleep,
	still,
	think,
	walk,
	work,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { beach } from "../kit/places";
import { box, cutTo, disc, faint, hang, line, markup, picture, shape, stand } from "../kit/shapes";
import { boat, bridgePiece, crate, fence, signboard } from "../kit/things";
import { ui } from "../kit/ui";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { improves } from "../scene/spotScene";
import { twoLooks } from "../scene/stage";
import { nearer } from "../scene/tall";
import { area, thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level4077, () => {
	const mouse = icon("mouse", 130);
	const as = (...parts: Parameters<typeof combined>[1][]) =>
		shake({ shows: combined(mouse, ...parts), length: 1.2 });
	const SHEET = "M10 116Q4 10 60 8Q116 10 110 116L90 104L72 116L54 104L34 116z";
	const white = picture(
		"white sheet",
		120,
		120,
		() =>
			shape(SHEET, "#ffffff") +
			line(SHEET, "#b4c1cf", 5) +
			disc(44, 50, 8, "#3a3340") +
			disc(78, 50, 8, "#3a3340"),
	);
	const black = picture(
		"black cloth",
		120,
		120,
		() =>
			shape("M4 112Q10 6 60 6T116 112Q102 122 88 112T60 112T32 112T4 112z", "#3a3340") +
			line("M34 46Q26 76 30 102M60 36V102M86 46Q94 76 90 102", "#635a70", 5),
	);
	const fishes = picture(
		{ name: "fish poster", tells: true },
		96,
		120,
		() => box(2, 2, 92, 116, "#fff6dc", 6) + hang(icon("fish", 74), 48, 50) + line("M22 96H74", "#f0464d", 8),
	);
	const toolbox = icon("toolbox", 110);
	const cart = icon("shopping-cart", 130);
	/** The first one trembles, the next ones duck, stretch to see the cat, or would rather be at home. */
	const FEARS = [
		shiver({ speed: 0.6 }),
		posing({ squash: 0.22, tilt: -6 }, { face: "scared" }),
		posing({ squash: -0.16, tilt: 13, up: 4 }, { face: "shocked" }),
		posing({ turn: -1, tilt: -5 }, { face: "worried" }),
	];
	/** As they come to the cat, so they run past her: nobody takes off his disguise before he is aboard. */
	const RUNS: Motions = {
		...Object.fromEntries(
			["yarn", "haibao", "yanjing", "gangbi", "box"].map((key) => [`gets ${key} and runs`, run]),
		),
		"gets baibu and runs": run({ shows: combined(mouse, [white, 0, 20]) }),
		"gets heibu and runs": run({ shows: combined(mouse, [black, 0, 10]) }),
		"gets yifu and runs": run({ shows: combined(mouse, [icon("dress", 96), 22, -26]) }),
		"gets gongjuxiang and runs": run({ thing: toolbox }),
		"gets xiaotuiche and runs": run({ thing: cart }),
	};
	/** The ten who have got past the cat, behind the rail; two still wear what has brought them there. */
	const crew = picture("crew", 420, 170, () =>
		[0, 1, 2, 3, 4, 5, 6, 7, 8, 9]
			.map((i) => {
				const [x, y] = [i < 5 ? 82 + i * 66 : 44 + (i - 5) * 80, i < 5 ? 50 : 118];
				return hang(icon("mouse-face", 84), x, y) + (i === 6 ? hang(white, x, y, 0.72) : "");
			})
			.join(""),
	);
	/** The hull hides its lower part. */
	const cheese = picture("cheese in the hull", 220, 150, () =>
		cutTo(0, 0, 220, 128, hang(icon("cheese-wedge", 220), 110, 100)),
	);
	/** He stands in it up to the belt. */
	const aroundHim = picture("box around him", 260, 460, () =>
		stand(crate({ width: 250, height: 190, open: true }), 130, 440),
	);
	/** Its keel is under water. */
	const afloat = picture("cheese ship, afloat", 600, 600, () =>
		cutTo(0, 0, 600, 568, markup(boat({ width: 600, height: 600, color: "#e8a83c", sail: "#ffe39c" }))),
	);
	/** The sea lies around the hull. */
	const waterline = picture(
		"water around the hull",
		620,
		50,
		() =>
			faint(0.3, shape("M40 16H580Q540 50 310 48T40 16z", "#1f4f66")) +
			line("M10 20Q46 8 84 16T182 15T290 16T400 15T512 16T610 18", "#e8f6f0", 8),
	);
	const trunk = crate({ width: 170, height: 130, color: "#a8603c", style: "wood" });
	const form = picture(
		"boarding form",
		110,
		130,
		() => box(4, 4, 102, 122, "#ffffff", 6) + line("M22 34H88M22 58H88M22 82H60", "#9aa5b5", 7),
	);

	return {
		row: {
			configId: 4077,
			levelName: "奶酪号开船了",
			title: "10只老鼠要上船，猫在检票！\n每只想一个办法混过去",
			time: 130,
			tipType: "E",
		},
		card: { at: [60, -78], width: 730 },
		...itemScene(Level4077, {
			place: beach({ time: "dusk", width: 1650, only: [] }),
			opensAt: [98, 0],
			things: (acts) => {
				const reactions: Motions = { idle: shiver({ speed: 0.6 }), ...acts(""), walk, ...RUNS };
				const row = (behind: number) =>
					Array.from({ length: 5 }, (_, i) => {
						const place = 2 * i + behind;
						const motions = { ...reactions, idle: FEARS[place % FEARS.length] ?? still() };
						return animal(`mouse${place + 1}`, mouse, { mirrored: true, hand: [-0.42, 0] }, motions)
							.at(-50 - place * 74, behind ? -290 : -350)
							.scaled([1.12, 0.84, 0.92, 1.08, 0.8][i]);
					});
				return [
					nearer(
						thing("ship", combined(afloat, [cheese, 10, -144], [waterline, 0, -278]))
							.at(330, 262)
							.scaled(0.98)
							.holding(thing("crew", crew).at(0, -130).hidden()),
						1.1,
						-40,
					),
					thing("pier", bridgePiece({ style: "plank", width: 560, height: 160 })).at(420, -170),
					thing("gate", fence({ width: 250, height: 110 })).at(270, -225),
					thing("hidden box", icon("package", 110)).at(236, -318),
					nearer(
						person(
							"cat",
							"man",
							{ animal: "cat-face", clothes: "uniform", top: "blue", hat: icon("billed-cap", 150) },
							{
								// Nobody gets past this paw.
								idle: posing(
									{ handL: [142, 108], handR: [74, 44], lean: 7, head: 5 },
									{ face: "angry", watches: "down left" },
								),
								"4077_2": dance({ thing: icon("yarn", 110) }),
								"4077_8": adore({ thing: fishes }),
								"4077_9": think({ thing: icon("glasses", 120) }),
								"4077_10": nod,
								"4077_11_1": shake,
								awake: shock(),
								"4077_11_2": sleep({ look: { wears: aroundHim } }),
							},
						)
							.at(176, -384)
							.scaled(1.18),
						1.08,
					),
					row(1),
					thing("hidden pen", icon("fountain-pen", 70)).at(-44, -236),
					row(0),
					area("mouse", -50, -200, 20, 20),
					// Whoever stands first in line, and the pen behind him.
					area("pocket", -52, -282, 130, 170),
					twoLooks(
						"xinglixiang",
						trunk,
						crate({ width: 170, height: 130, color: "#a8603c", style: "wood", open: true }),
					).at(-290, -120),
					thing("sign", signboard({ style: "post", width: 230, height: 330 }))
						.at(-120, 10)
						.holding(words("检票处", 52, [190, 90], ui.text, "text").at(0, 106)),
					improves("form", form, combined(form, [icon("cat-face", 60), 0, -18])).at(-120, -135),
				];
			},
			tray: { columns: 7, cell: 96 },
			onto: Array.from({ length: 10 }, (_, i) => `mouse${i + 1}`),
			speaker: "mouse",
			items: {
				yarn: {
					look: "yarn",
					onto: "cat",
					plays: cheer(),
					hint: "猫看见毛线球就忘了上班",
					says: [["cat", "毛线球？！我就玩一秒钟……"]],
				},
				baibu: {
					look: white,
					plays: as([white, 0, 20]),
					hint: "披上白布，扮成什么？",
					says: [
						["mouse", "呜——我是幽灵，免票！"],
						["cat", "慢……慢走，欢迎下次光临。"],
					],
				},
				gongjuxiang: {
					look: "toolbox",
					plays: work({ thing: toolbox }),
					hint: "工具箱一提，就是修船的",
					says: [
						["mouse", "我是来修船的。"],
						["cat", "快修！上面有个洞，像老鼠啃的。"],
					],
				},
				yifu: {
					look: "dress",
					at: [-290, -115],
					plays: as([icon("dress", 96), 22, -26]),
					hint: "后面的木箱里有条裙子",
					says: [
						["mouse", "喵～人家是猫小姐。"],
						["cat", "小姐，您的耳朵……真圆。请！"],
					],
				},
				xiaotuiche: {
					look: "shopping-cart",
					plays: push({ thing: cart }),
					hint: "推上小车去送货",
					says: [
						["mouse", "让一让，送奶酪的！"],
						["cat", "货到了？人呢？……哦，鼠呢？"],
					],
				},
				heibu: {
					look: black,
					plays: as([black, 0, 10]),
					hint: "披上黑布，谁也看不见",
					says: [
						["mouse", "我只是一个影子……"],
						["cat", "影子走这么快，赶着下班？"],
					],
				},
				haibao: {
					look: fishes,
					onto: "cat",
					plays: cheer(),
					hint: "猫也追星，它的偶像会游泳",
					says: [["cat", "哇，海报上的鱼……都不动，真乖。"]],
				},
				yanjing: {
					look: "glasses",
					onto: "cat",
					plays: cheer(),
					hint: "猫看得太清楚了，帮它模糊一点",
					says: [["cat", "戴上好清楚！您是……一头大象？请。"]],
				},
				gangbi: {
					look: "fountain-pen",
					at: [34, -362],
					onto: "form",
					takesPress: true,
					plays: cheer,
					hint: "排头的老鼠背后藏着一支笔，拿去填木牌上的表",
					says: [
						["mouse", "登记表填好了。职业：猫。"],
						["cat", "同事啊！早说嘛！"],
					],
				},
				box: {
					look: icon("package", 110),
					at: [410, -328],
					onto: "cat",
					plays: cheer(),
					hint: "猫往上一拨，它藏着一个纸箱",
					says: [["cat", "纸箱！世界上最舒服的地方……"]],
				},
				xinglixiang: { by: "tap" },
				pocket: { by: "tap" },
				cat: { by: "up" },
			},
			voices: { mouse: "baby", cat: "animal", ship: "baby" },
			lines: {
				1: ["cat", "排好队！没票的，我一口一个。"],
				18: ["ship", "开船啦！奶酪岛，我们来啦！"],
				20: ["cat", "给我干嘛？我又不坐船。"],
				24: ["cat", "别拍马屁，也别拍猫！票呢？"],
				21: ["mouse", "我用不上……猫会不会喜欢？"],
				22: ["mouse", "我戴上，还是老鼠。得让猫看不清！"],
				23: ["cat", "先填表！木牌上那张。"],
				19: ["cat", "呼……等等，那艘船是我的！"],
			},
		}),
	};
});
