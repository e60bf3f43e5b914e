import { Level4298 } from "../../game/subLevelCode4/Level4298";
import { animalEye } from "../kit/animalEye";
import { combined } from "../kit/combined";
import { adore, breathe, cheer, eat, shake, shiver, shock, sulk, swim } from "../kit/figures";
import { icon } from "../kit/icons";
import { sea } from "../kit/places";
import { at, box, faint, line, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { spinach } from "../kit/things";
import { level } from "../level";
import { banner } from "../scene/banner";
import { itemScene } from "../scene/itemScene";
import { wearing } from "../scene/landing";
import { animal, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { nearer } from "../scene/tall";
import { group, thing } from "../scene/thing";

export default level(Level4298, () => {
	const raft = picture(
		"raft",
		330,
		90,
		() =>
			times(6, (i) => box(0, i * 15, 330, 14, i % 2 ? "#b98552" : "#c99a66", 7)) +
			line("M60 0V90M270 0V90", "#7a4a21", 9),
	);

	/** Nobody has fed it for three days. */
	const HUNGRY = combined(icon("shark", 330), [
		picture("jaws", 330, 330, () =>
			at(
				0,
				0,
				shape("M3.2 14.1Q9 12.4 17.8 13Q17 19.9 10 19.8Q5 19.3 3.2 14.1z", "#c9c9cf") +
					shape("M4.5 14.3Q10 13 16.6 13.6Q15.6 18.8 10.2 18.7Q6.2 18.2 4.5 14.3z", "#7a0d2e") +
					oval(11.4, 17.9, 3, 1, "#f2607d") +
					shape(
						`${times(7, (i) => `M${5 + i * 1.6} ${14.3 - i * 0.1}h1.6l-.8 1.9z`)}${times(4, (i) => `M${7.6 + i * 1.7} 18.5h1.4l-.7 -1.4z`)}`,
						"#ffffff",
					) +
					animalEye(10.4, 10.6, 2, { looks: [-1, 0.4], iris: "#5b6470" }) +
					line("M8.5 8.2Q10.4 6.8 12.4 8", "#4a4a52", 0.8),
				330 / 32,
			),
		),
		0,
		0,
	]);

	/** All that is seen of a relative. */
	const fin = picture(
		"fin in the water",
		120,
		96,
		() => shape("M22 84Q40 20 96 6Q82 46 98 84z", "#7d8794") + line("M4 86Q32 76 60 86T116 86", "#d9f2ff", 7),
	);
	const KIN = [
		[-240, -300, 1],
		[-60, -350, 1.25],
		[150, -310, 1.1],
		[290, -370, 0.9],
		[-280, -420, 1.2],
		[60, -440, 1],
	] as const;

	/** It has dressed for dinner. */
	const SHIRT = picture(
		"shirt of a shark",
		140,
		190,
		() =>
			// As round as its back.
			shape("M12 19Q46 14 78 36Q110 52 124 84Q134 112 131 140Q62 186 10 166Q24 94 12 19z", "#5f9be0") +
			line("M42 26Q54 94 41 164M86 50Q98 100 94 158", "#8fbcf0", 8) +
			line("M23 70Q64 62 110 70M23 122Q64 114 124 120", "#8fbcf0", 8) +
			times(4, (i) => `<circle cx="${64 + i}" cy="${42 + i * 36}" r="6" fill="#fff"/>`),
	);
	/** What is left of it. */
	const VEST = picture(
		"vest of a shark",
		120,
		170,
		() =>
			shape(
				"M30 10L48 4L56 30L72 28L78 4L94 8L98 60L112 74L104 96L114 124L92 150L74 138L56 158L36 140L18 148L24 112L12 92L28 62z",
				"#5f9be0",
			) + line("M40 66Q64 74 92 64M34 116Q62 126 98 114", "#8fbcf0", 8),
	);
	const HAT = icon("womans-hat", 110);
	/** It has been rained upon. */
	const MOSSY = combined(HAT, [icon("seedling", 40), -20, 26]);

	/** Whoever swims is in the water, not on it. */
	const waves = picture("waves", 900, 500, () =>
		faint(
			0.82,
			shape(
				`M0 26${times(9, (i) => `Q${i * 100 + 25} 0 ${i * 100 + 50} 22T${i * 100 + 100} 26`)}V500H0z`,
				"#4fb0d8",
			),
		),
	);

	return {
		row: {
			configId: 4298,
			levelName: "鲨鱼吃什么",
			title: "鲨鱼饿了！给它什么都行，别给自己",
			time: 180,
			tipType: "E",
			lists: ["绝处逢生"],
			state: 2,
		},
		card: { at: [-10, -20], width: 660 },
		...itemScene(Level4298, {
			place: sea({ only: ["island"] }),
			things: (acts) => [
				banner("禁止喂鲨", 0, 680, "#3f8a62"),
				thing("", raft).at(-210, -195),
				// In the end he sits astride: the shark hides his legs.
				nearer(
					person(
						"nan",
						"boy",
						{ clothes: "trunks", top: "orange", build: "small" },
						{ idle: shiver(), hopes: breathe({ face: "friendly" }), "4298_23": cheer() },
					)
						.at(-226, -172)
						.scaled(1.08),
					1.34,
				),
				thing("", icon("basket", 116)).at(-300, -180),
				twoLooks("maozi", HAT, MOSSY).at(-150, -182),
				nearer(
					wearing(
						animal(
							"shayu",
							"shark",
							{ size: 330, shadow: false },
							{
								...acts("shayu"),
								idle: swim({ shows: HUNGRY }),
								"4298_23": swim({ face: "content" }),
							},
						)
							// Only its head and its back are above the water.
							.at(138, -414)
							.scaled(1.55),
						thing("chenyi", SHIRT).at(70, 200),
						thing("beixin", VEST).at(60, 200).hidden(),
					),
					1.06,
				),
				thing("", waves).at(0, -446),
				group(
					"kin",
					KIN.map(([x, y, size]) => thing("", fin).at(x, y).scaled(size)),
				).hidden(),
			],
			tray: { columns: 7, cell: 96 },
			speaker: "nan",
			items: {
				fumu: {
					look: "wood",
					plays: eat,
					hint: "木头给鲨鱼，磨磨牙",
					says: [["nan", "木头，高纤维！"]],
				},
				hongshu: {
					look: "roasted-sweet-potato",
					at: [-324, -140],
					plays: eat,
					hint: "篮子里的烤红薯给鲨鱼，后劲大",
					says: [
						["nan", "海边烤红薯！"],
						["shayu", "噗噜噜噜——我变成汽艇了！"],
					],
				},
				dianchi: {
					look: "battery",
					plays: shake({ face: "dazed" }),
					lands: { at: [109, 210], size: 84, on: "shayu", part: "body", look: "high-voltage" },
					hint: "电池给鲨鱼，充充电",
					says: [
						["nan", "补充能量！"],
						["shayu", "滋滋！我会发光了！"],
					],
				},
				zhen: {
					look: "syringe",
					plays: shock({ face: "crying" }),
					hint: "针筒给鲨鱼，打一针",
					says: [
						["nan", "先打疫苗，一点都不疼！"],
						["shayu", "哇——！谁说不疼？我要妈妈！"],
					],
				},

				wuyun: {
					look: "cloud-with-lightning",
					plays: shock,
					lands: { at: [67, 421], size: 116, on: "shayu", part: "body" },
					hint: "乌云给鲨鱼，当棉花糖吃",
					says: [
						["nan", "棉花糖！"],
						["shayu", "它咬我！轰隆隆！"],
					],
				},

				shitou: {
					look: "rock",
					plays: sulk(),
					hint: "石头给鲨鱼，最顶饱",
					says: [
						["nan", "法式面包，放久了点。"],
						["shayu", "沉……我怎么浮不起来了？"],
					],
				},
				bocai: {
					look: spinach(),
					at: [-276, -134],
					plays: eat(),
					hint: "篮子里的菠菜给鲨鱼，长力气",
					says: [
						["nan", "吃菠菜，长力气！"],
						["shayu", "有劲了！浑身都鼓起来了！"],
					],
				},
				shouji: {
					look: "mobile-phone",
					plays: shock({ face: "laughing" }),
					lands: { at: [-118, -118], size: 74 },
					hint: "手机给鲨鱼看，就忘了饿",
					says: [["nan", "看个搞笑视频！"]],
				},
				deng: {
					look: "light-bulb",
					plays: adore(),
					lands: { at: [-37, 301], size: 77, on: "shayu", part: "body" },
					hint: "灯泡给鲨鱼，装在头上",
					says: [["nan", "给你装盏灯！"]],
				},

				maozi: { by: "tap" },
				mogu: {
					look: "mushroom",
					at: [-150, -138],
					plays: eat,
					hint: "先把乌云给鲨鱼，再给它草帽上长的蘑菇",
					says: [
						["nan", "帽子淋了雨，长蘑菇了！"],
						["shayu", "真鲜！比小朋友还鲜！"],
					],
				},
			},
			voices: { nan: "boy", shayu: "monster" },
			lines: {
				1: ["shayu", "减肥第三天……算了。你好呀，午饭！"],
				2: ["nan", "等等！我包里有别的！"],
				23: ["shayu", "饱了。走，我送你回家！"],
				4: ["shayu", "嘎嘣脆！还有吗？"],
				18: ["shayu", "哈哈哈！……没电了，嗝。"],
				20: ["shayu", "我是灯笼鱼！……我本来是什么鱼？"],
				24: effect("ding", "4298_ding"),
				25: effect("electric", "4298_battery"),
				26: effect("thunder", "4298_cloud"),
				27: effect("fart", "4298_boat"),
				28: effect("splash", "4298_rock"),
				29: effect("tear", "4298_shirt"),
				31: ["nan", "我不饿！饿的是它！"],
				32: ["nan", "帽子不给，太晒了！要是下场雨……"],
				30: ["nan", "好啊！……你家有多少亲戚？"],
			},
		}),
	};
});
