import type { Picture } from "../../engine";
import { Level4041 } from "../../game/subLevelCode4/Level4041";
import { combined } from "../kit/combined";
import { faced } from "../kit/faced";
import { breathe, hop, littleArm, shiver, wholePerson } from "../kit/figures";
import { lit } from "../kit/gradients";
import { type IconName, icon } from "../kit/icons";
import { corridor } from "../kit/places";
import { at, box, disc, faint, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { board, carpet, cupboard, signboard, vacuumCleaner } from "../kit/things";
import { level } from "../level";
import { faultList } from "../scene/faultList";
import { itemScene } from "../scene/itemScene";
import { moving } from "../scene/people";
import { bubble, twoLooks } from "../scene/stage";
import { higher } from "../scene/tall";
import { area, thing } from "../scene/thing";
import { writtenCard } from "../scene/writtenCard";

export default level(Level4041, () => {
	const ROBOT = picture(
		"robot cleaner",
		230,
		96,
		() =>
			oval(115, 60, 112, 34, "#3f4d60") +
			oval(115, 46, 112, 34, "#6f8096") +
			oval(115, 40, 60, 15, "#9fd6f0") +
			disc(115, 40, 6, "#2c3a4a"),
	);
	const STRAWS = picture(
		"fallen straws",
		110,
		60,
		() =>
			line("M8 50L50 16M30 54L74 22M60 52L104 30M16 20L60 40", "#8a4f1d", 11) +
			line("M8 50L50 16M30 54L74 22M60 52L104 30M16 20L60 40", "#ffd24a", 6),
	);
	/** Of iron: it has carried the broom for thirty years. */
	const HOOK = picture(
		"iron hook",
		84,
		84,
		() =>
			box(28, 4, 28, 34, "#59616f", 6) +
			disc(42, 13, 4, "#c3ccd6") +
			line("M42 34V56Q42 74 56 74Q70 74 70 58", "#2f3642", 12),
	);
	const SOCKET = picture(
		"socket",
		92,
		92,
		() => box(0, 0, 92, 92, "#cfd6de", 14) + box(8, 8, 76, 76, "#f7f9fb", 10) + disc(46, 30, 20, "#dfe5ec"),
	);
	const CABLE = picture("cable", 60, 370, () => line("M44 6Q30 110 52 190Q66 270 8 330", "#39404d", 7));
	/** A cupboard whose front rolls up. */
	const rolling = (isOpen: boolean) =>
		combined(cupboard({ width: 210, height: 150, doors: 1 }), [
			picture(
				`roll front ${isOpen}`,
				188,
				98,
				() =>
					box(0, 0, 188, 98, "#7a4a2c", 6) +
					times(isOpen ? 1 : 6, (i) => box(0, i * 16.3, 188, 14, "#f0c898", 4)) +
					box(70, isOpen ? 14 : 84, 48, 9, "#8a5a35", 4),
			),
			0,
			1,
		]);
	/** Only one of them. */
	const SOCK = picture(
		"single sock",
		92,
		92,
		() =>
			shape("M22 6H58V46Q58 54 68 58L80 64Q92 72 84 82Q78 90 64 86L34 76Q22 72 22 56z", "#3f82e8") +
			box(19, 4, 42, 15, "#ffcf4a", 6) +
			line("M24 32H56M24 46H56", "#a9d0ff", 6),
	);
	/** Tufts of it everywhere, each curled its own way. */
	const FUR = picture("cat hair", 680, 130, () =>
		Array.from({ length: 22 }, (_, i) => {
			const [x, y] = [30 + ((i * 233) % 610), 26 + ((i * 71) % 80)];
			const tuft = line(
				"M-20 8Q-8 -16 12 -8M-16 12Q2 -8 20 2M-8 14Q8 0 18 12M-22 0Q-12 -14 2 -14",
				"#d97a22",
				4,
			);
			return at(x, y, tuft, 0.8 + (i % 3) * 0.2, (i * 67) % 360);
		}).join(""),
	);
	/** It stands up to the other one, a hand on its side and a finger out. */
	const standingBroom = picture(
		"standing broom",
		450,
		560,
		() =>
			box(210, 8, 30, 326, "#8a4c34", 14) +
			box(216, 18, 8, 306, "#b9765a", 4) +
			littleArm(
				[
					[192, 350],
					[70, 352],
					[130, 410],
				],
				{ color: "#8a4c34" },
			) +
			lit("#f0a022", (fill) =>
				shape(
					"M172 352H278Q300 446 338 536L312 526L294 550L266 532L240 554L212 534L184 552L162 530L136 546L112 534Q150 446 172 352z",
					fill,
				),
			) +
			line("M190 400Q182 470 160 526M208 490L202 528M242 490L246 530M262 400Q270 470 294 528", "#c9801a", 5) +
			line("M168 374Q226 392 282 374M163 392Q226 412 288 392", "#e8372f", 9) +
			lit("#a9acb6", (fill) => shape("M194 318Q226 310 256 318L282 362Q226 376 168 362z", fill)) +
			littleArm(
				[
					[266, 344],
					[318, 356],
					[346, 312],
				],
				{ color: "#8a4c34", grasp: "points" },
			),
	);
	/** It rears its hose like a snake, right into the other one's face. */
	const fightingCleaner = picture(
		"fighting vacuum cleaner",
		490,
		430,
		() =>
			line("M232 330C140 372 118 306 178 272C238 236 214 186 142 196", "#3c4858", 26) +
			line("M232 330C140 372 118 306 178 272C238 236 214 186 142 196", "#5d6c80", 17) +
			line("M170 334C142 318 148 296 186 272C222 246 214 206 176 194", "#9aa9ba", 4) +
			lit("#e0607c", (fill) => shape("M150 174L152 216L108 216L112 176z", fill)) +
			shape("M114 168L110 222L62 248Q50 194 66 140z", "#33485e") +
			shape("M66 140Q50 194 62 248L48 244Q38 194 52 144z", "#1d2a38") +
			hang(vacuumCleaner(310), 330, 326),
	);
	/** On the rug, below whoever stands there. */
	const shade = picture("shade on the rug", 300, 44, () => faint(0.34, oval(150, 22, 148, 20, "#2a2030")));
	/** Both have a face, and show what they think of each other. */
	const quarrels = (
		name: string,
		mood: Parameters<typeof faced>[1],
		face: (mood: Parameters<typeof faced>[1]) => Picture,
	) =>
		moving(name, face(mood), {
			idle: breathe(),
			speak: hop({ shows: face("angry") }),
			gan_ga: shiver({ shows: face("shocked") }),
			glad: hop({ shows: face("happy") }),
		});
	/** What is wrong with one of them, as its list shows it. */
	const fault = (look: IconName | Picture) => ({
		by: "tap" as const,
		worn: typeof look === "string" ? icon(look, 80) : look,
	});

	return {
		row: {
			configId: 4041,
			levelName: "扫把大战吸尘器",
			title: "谁才是扫地之王？\n点出双方的12个毛病",
			time: 150,
			tipType: "E",
		},
		...itemScene(Level4041, {
			place: corridor({ only: [], wall: "#a9c6cf", time: "dusk" }),
			things: () => [
				higher(faultList("you_che", icon("broom", 64), "扫把的毛病", -238, 6)),
				higher(faultList("dian_che", vacuumCleaner(54, true), "吸尘器的毛病", 238, 6)),
				higher(
					thing("chepai", signboard({ width: 130, height: 140, style: "wall" }))
						.at(0, 400)
						.holding(thing("", wholePerson("woman-mage", 96))),
				),
				higher(thing("", board({ width: 270 })).at(72, 165)),
				higher(thing("candle", icon("candle", 100)).at(-12, 220)),
				higher(thing("baodan", icon("blue-book", 92)).at(76, 216)),
				higher(thing("zidong", icon("pill", 76)).at(160, 206)),
				twoLooks("chouti", rolling(false), rolling(true)).at(0, -60),
				thing("shouji", icon("mobile-phone", 84)).at(0, -50).hidden(),
				thing("", SOCKET).at(320, 82),
				thing("xian", icon("electric-plug", 96)).at(320, 60),
				thing("hook", HOOK).at(-315, 130),
				thing("", carpet({ width: 745, height: 215, color: "#9dbfc4", trim: "#f3ead8" })).at(0, -425),
				thing("", shade).at(-212, -398).scaled(0.8, 1),
				thing("", shade).at(234, -364),
				quarrels("you_che", "angry", (mood) => faced(standingBroom, mood, 4, -172, 9, 1, 0.4)).at(-215, -400),
				thing("spider", icon("spider", 70)).at(-205, -96),
				thing("straws", STRAWS).at(-100, -395),
				thing("deng", icon("dashing-away", 100)).at(-320, -365),
				thing("", CABLE).at(318, -145),
				quarrels("dian_che", "cross", (mood) => faced(fightingCleaner, mood, 62, -112, 9, -1, 0.4)).at(
					142,
					-408,
				),
				area("xuhang", 205, -303, 280, 164),
				thing("sock", SOCK).at(-10, -452),
				thing("mao", FUR).at(0, -458).hidden(),
				thing("mi_che", ROBOT)
					.at(-560, -420)
					.holding(thing("cheng_ke", icon("cat", 130)).at(0, 78).hidden())
					.hidden(),
				higher(writtenCard("shuoming", "closeBaodan", ["第1页：插电", "第2页：别吸袜子", "……还有118页"])),
				higher(writtenCard("zhangdan", "closeShouji", ["吸尘器：200元", "扫把：0元"])),
			],
			speaker: "you_che",
			bubbles: [bubble("mi_che", 5, -262)],
			items: {
				xian: {
					...fault("electric-plug"),
					hint: "墙上的插头：没它不行",
					says: "一根尾巴，走到哪儿绊倒到哪儿！",
				},
				xuhang: {
					...fault("wastebasket"),
					hint: "它圆圆的肚子里装着什么？",
					says: "吃饱了还要人给它掏肚子！",
				},
				candle: {
					...fault("candle"),
					hint: "架子上的蜡烛，哪天会用到？",
					says: "停电那天，它躺着，我加班！",
				},
				baodan: { by: "tap" },
				closeBaodan: {
					...fault("books"),
					hint: "架子上那本书有多厚？翻开再合上",
					says: "说明书一百二十页！我的说明书：扫。",
				},
				chouti: { by: "up" },
				shouji: { by: "tap" },
				closeShouji: {
					...fault("money-with-wings"),
					hint: "柜门往上一推，手机里有张账单",
					says: "上个月电费两百！我连水都不喝！",
				},
				sock: { ...fault(SOCK), hint: "地上那只袜子，另一只呢？", says: "另一只袜子在谁肚子里？说！" },
				straws: {
					...fault(STRAWS),
					hint: "扫把脚边掉了什么？",
					says: [["dian_che", "扫一下掉三根毛，自己就是垃圾！"]],
				},
				deng: {
					...fault("dashing-away"),
					hint: "灰去哪儿了？",
					says: [["dian_che", "你那叫扫灰？你那叫给灰搬家！"]],
				},
				hook: {
					...fault(HOOK),
					hint: "墙上的钩子给谁用的？",
					says: [["dian_che", "站都站不稳，天天挂在墙上！"]],
				},
				chepai: {
					...fault("airplane"),
					hint: "墙上那位，是骑什么来的？",
					says: [["dian_che", "还兼职当飞机！你有驾照吗？"]],
				},
				spider: {
					...fault("spider"),
					hint: "它身上住着一位八条腿的",
					says: [["dian_che", "身上还住着房客！收租吗？"]],
				},
				zidong: {
					...fault("pill"),
					hint: "架子上的药，治哪儿疼？",
					says: [["dian_che", "用你十分钟，腰疼三天！"]],
				},
				fan: {
					look: icon("cat", 130),
					at: [-30, 66],
					// It parks before the one who would take her as well.
					onto: ["mi_che", "dian_che"],
					hint: "机器人来了，送它一位乘客",
					says: [["mi_che", "检测到……猫。她不下车。"]],
				},
			},
			voices: { you_che: "oldMan", dian_che: "woman", mi_che: "girl" },
			lines: {
				1: ["you_che", "我扫了三十年地！你算老几？"],
				2: ["dian_che", "我一口顶你一天！"],
				15: ["you_che", "哼，反正地是我扫！"],
				16: ["dian_che", "是我！……咦，地怎么干净了？"],
				18: ["mi_che", "本机改为公交车。扫地……请二位来。"],
				19: ["you_che", "别给我！猫毛最难扫，谁沾上谁头疼！"],
				24: ["dian_che", "猫毛？我不怕！先把毛病说完！"],
				25: ["you_che", "还有呢！她吃的电，账单藏哪个抽屉了？"],
				21: ["you_che", "看！满地猫毛！"],
				22: ["dian_che", "太好了！你左边，我右边！"],
				20: ["mi_che", "二位下岗了。我全自动，没有毛病。"],
				23: ["you_che", "没有毛病？那就送它一个！"],
			},
		}),
	};
});
