import { Level4253 } from "../../game/subLevelCode4/Level4253";
import {
	adore,
	breathe,
	cheer,
	dance,
	drink,
	greet,
	kneel,
	posing,
	shiver,
	shock,
	talk,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { zoo } from "../kit/places";
import { box, disc, hang, line, picture, shape, times } from "../kit/shapes";
import { level } from "../level";
import { banner } from "../scene/banner";
import { itemScene } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { nearer } from "../scene/tall";
import { thing } from "../scene/thing";

export default level(Level4253, () => {
	/** He has brought them up, and now this. */
	const presents = posing(
		{ lean: 6, head: 5, handL: [150, 120], handR: [14, 104] },
		{ face: "happy", looks: "left" },
	);
	/** What zoo folk think a wedding needs. */
	const bananaArch = picture(
		"arch of bananas",
		520,
		560,
		() =>
			line("M30 556V250Q30 30 260 30T490 250V556", "#5fa860", 26) +
			times(15, (i) => {
				const turn = Math.PI * (i / 14);
				const [x, y] = [260 - 228 * Math.cos(turn), 250 - 218 * Math.sin(turn)];
				return i % 2 ? disc(x, y, 21, "#ff9fb4") + disc(x, y, 9, "#ffe08a") : hang(icon("banana", 84), x, y);
			}) +
			times(3, (i) => disc(30, 330 + i * 84, 17, "#ff9fb4") + disc(490, 330 + i * 84, 17, "#ff9fb4")),
	);

	/** White slats below leaves: the guests wait behind it. */
	const gate = picture(
		"garden gate in the arch",
		440,
		520,
		() =>
			shape("M0 520V216Q8 0 220 0T440 216V520z", "#a9d8a4") +
			times(9, (i) => {
				const x = 14 + i * 46;
				const top = 60 + 0.0034 * (x + 20 - 220) ** 2;
				return shape(`M${x} 520V${top + 14}L${x + 20} ${top}L${x + 40} ${top + 14}V520z`, "#eef3dc");
			}) +
			box(6, 210, 428, 22, "#d5dfbf") +
			box(6, 440, 428, 22, "#d5dfbf") +
			line("M220 66V520", "#a9bd98", 5) +
			hang(icon("locked", 84), 220, 84),
	);
	/** Both halves stand aside, and the way lies open. */
	const openGate = picture(
		"open garden gate",
		440,
		520,
		() =>
			shape("M0 520V216Q8 0 220 0T440 216V520z", "#cdeaf2") +
			shape("M0 520V250Q60 170 130 220T290 210T440 250V520z", "#a9d8a4") +
			shape("M150 520L196 300H244L290 520z", "#ecd9a6") +
			[0, 376]
				.map(
					(x) =>
						times(3, (i) => box(x + i * 22, x ? 190 + i * 10 : 210 - i * 10, 18, 330, "#eef3dc", 6)) +
						box(x, 260, 64, 18, "#d5dfbf") +
						box(x, 440, 64, 18, "#d5dfbf"),
				)
				.join(""),
	);

	/** Where the lipstick ended up. */
	const brows = picture("red brows", 60, 20, () => line("M4 16Q14 0 26 10M34 10Q46 0 56 16", "#e8336f", 8));

	/** It comes out from under her gown. */
	const ringed = picture(
		"tail with a ring",
		120,
		150,
		() =>
			line("M4 138Q74 150 70 92T92 26Q110 12 104 40", "#5d3528", 20) +
			line("M4 134Q68 144 66 92T90 28", "#8a5340", 8) +
			hang(icon("ring", 66), 70, 78),
	);

	return {
		row: {
			configId: 4253,
			levelName: "猴子的婚礼",
			title: "动物园今天有喜事！帮猴子们办一场婚礼",
			time: 180,
			tipType: "E",
		},
		...itemScene(Level4253, {
			place: zoo({ seed: 2, without: ["cage", "sign"] }),
			things: (acts) => [
				banner("百年好猴", 0, 690),
				twoLooks("long_zi", gate, openGate).at(-100, 10).scaled(1.05),
				thing("", bananaArch).at(-100, 30).scaled(1.05).inSight(),
				animal("giraffe", "giraffe", { size: 440 }, { idle: breathe() }).at(-108, -88).hidden(),
				nearer(
					person(
						"qian",
						"man-farmer",
						{ clothes: "overalls", top: "green" },
						{ ...acts("qian"), idle: presents },
					)
						.at(268, -235)
						.scaled(0.92),
					1.08,
				),
				animal("lion", "lion", { size: 190 }, { idle: shiver() }).at(318, -268).hidden(),
				nearer(
					person(
						"hou1",
						"man",
						{ animal: "monkey-face", clothes: "shirt", top: "white", bottom: "navy" },
						{
							...acts("hou1"),
							idle: posing(
								{ handL: [72, 42], handR: [108, 44], lean: -3, head: -4 },
								{ face: "loving", watches: "right", carries: true },
							),
							later: posing(
								{ handL: [72, 42], handR: [34, 66], lean: 3, head: -5 },
								{ face: "loving", watches: "right" },
							),
							"4253_14": dance(),
						},
						{ topHat: { hat: icon("top-hat", 130) }, daizi: { wears: icon("necktie", 90) } },
					).at(-250, -262),
					1.08,
				),
				nearer(
					person(
						"hou2",
						"woman",
						{ animal: "monkey-face", clothes: "gown", top: "pink", hat: icon("ribbon", 100) },
						{
							...acts("hou2"),
							idle: posing(
								{ handL: [108, 44], handR: [34, 150], lean: 2, head: 6 },
								{ face: "shy", watches: "left", carries: true },
							),
							later: posing(
								{ handL: [50, 70], handR: [34, 66], lean: -2, head: 5 },
								{ face: "shy", watches: "left" },
							),
							"4253_14": dance(),
						},
						{
							crown: { hat: icon("crown", 110) },
							xianglian: { wears: icon("prayer-beads", 110) },
						},
					).at(34, -262),
					1.08,
				),
				animal("he_ma", "hippopotamus", { size: 470 }, { idle: breathe({ face: "happy" }) })
					.holding(thing("", icon("bouquet", 160)).at(-188, 126))
					.at(-30, -515)
					.hidden(),
			],
			tray: { columns: 6 },
			speaker: "qian",
			items: {
				bouquet: {
					look: "bouquet",
					lands: { at: [-102, 134], size: 120, on: "hou2" },
					plays: cheer,
					hint: "新娘手里要拿什么？",
					says: "捧花！……别吃，别吃！",
				},
				lipstick: {
					look: "lipstick",
					lands: { at: [-4, 346], size: 120, on: "hou2", part: "head", look: brows },
					plays: adore(),
					hint: "新娘子要漂漂亮亮",
					says: "口红涂好了！涂到眉毛上了。",
				},
				topHat: {
					look: "top-hat",
					plays: dance(),
					hint: "新郎头上少点派头",
					says: "礼帽！他在里面藏了三根香蕉。",
				},
				daizi: { look: "necktie", plays: cheer, hint: "新郎脖子光秃秃的", says: "领带！他以为是秋千。" },
				crown: { look: "crown", plays: adore(), hint: "她今天是女王", says: "头冠戴好，猴王都没这么亮。" },
				xianglian: {
					look: "prayer-beads",
					plays: dance(),
					hint: "脖子上挂一串",
					says: "项链！她在数有几颗能吃。",
				},
				selfie: {
					look: "mobile-phone",
					plays: greet,
					hint: "新郎想自拍一张",
					says: "自拍！……手指头全在镜头里。",
				},
				key: {
					look: "old-key",
					onto: ["qian", "long_zi"],
					plays: cheer,
					hint: "客人进不来，先开锁",
					says: "大门打开！长颈鹿已经伸进来了。",
				},
				nv: {
					look: "microphone",
					plays: talk(),
					hint: "谁来当司仪？",
					says: "各位来宾，各位香蕉……不，各位朋友！",
				},
				firecracker: {
					look: "firecracker",
					onto: ["qian", "hou1", "hou2"],
					plays: shock,
					hint: "喜事要有响声",
					says: "放鞭炮！狮子吓得抱住我的腿！",
				},
				wineGlass: {
					look: "wine-glass",
					onto: ["hou1", "hou2"],
					plays: drink,
					hint: "交杯酒，换成能喝的",
					says: "交杯果汁！他全喝了，只肯交出杯子。",
				},
				ring: {
					look: "ring",
					onto: ["hou1", "hou2"],
					lands: { at: [102, 112], size: 120, on: "hou2", look: ringed },
					plays: kneel(),
					hint: "最重要的，小小的、圆圆的",
					says: "戒指！……他给她套在尾巴上了。",
				},
			},
			voices: { qian: "man" },
			lines: {
				14: ["qian", "礼成！新娘把捧花扔给……河马了！"],
				23: ["qian", "我来拍？新郎说，他要自拍！"],
				16: ["qian", "口红！……哎呀，你俩换边了？差点涂给新郎！"],
				17: ["qian", "礼帽！……咦，刚才新郎不是在左边吗？"],
				18: ["qian", "长颈鹿进来就问：到底哪个是新郎？"],
				19: ["qian", "有请左边的新郎……不对，右边的！"],
				20: ["qian", "放鞭炮！狮子一吓，把我当新郎抱住了！"],
				21: ["qian", "这是给新娘的！"],
				22: ["qian", "这是给新郎的！"],
				15: ["qian", "左边新郎，右边新娘，挠了三年痒，今天结婚！"],
			},
		}),
	};
});
