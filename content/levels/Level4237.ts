import { Level4237 } from "../../game/subLevelCode4/Level4237";
import { adore, cry, laugh, posing, rage, shake, shiver, shock, sit, sulk } from "../kit/figures";
import { icon } from "../kit/icons";
import { studio } from "../kit/places";
import { at, box, disc, line, markup, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { eyeDrops, table } from "../kit/things";
import { otherWay } from "../kit/turned";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person, stages } from "../scene/people";
import { nearer } from "../scene/tall";
import { area, thing } from "../scene/thing";

export default level(Level4237, () => {
	const jar = (found: number) =>
		picture(`jar of tears ${found}`, 120, 260, () =>
			[
				box(0, 0, 120, 260, "#ffffff", 24),
				box(10, 10, 100, 240, "#e3eef6", 18),
				box(10, 250 - found * 29, 100, found * 29, "#5bb4ec", 14),
				at(30, 90, markup(icon("droplet", 60))),
			].join(""),
		);
	/** What a mosquito leaves of a nose. */
	const bite = picture(
		"swollen nose",
		60,
		60,
		() => disc(30, 30, 30, "#e8463c") + disc(20, 19, 8, "#ffb3a8"),
	);
	/** It looks at the actor. Its cord runs down to the floor. */
	const camera = picture(
		"camera on its stand",
		200,
		330,
		() =>
			line("M100 130L40 322M100 130L160 322M100 130V322", "#33374a", 12) +
			disc(78, 34, 32, "#454b63") +
			disc(140, 34, 32, "#454b63") +
			disc(78, 34, 12, "#7d86a6") +
			disc(140, 34, 12, "#7d86a6") +
			box(46, 58, 130, 78, "#33374a", 12) +
			shape("M46 78L8 62V132L46 116z", "#5d6685") +
			disc(156, 78, 8, "#7a4a50"),
	);
	/** Its wide end is turned to him. */
	const mirroredMegaphone = otherWay(icon("megaphone", 104));
	/** The costume of somebody who has lost everything. */
	const PATCHES = picture(
		"patches on a shirt",
		150,
		150,
		() =>
			`<g transform="rotate(-8 42 104)">${box(18, 82, 48, 44, "#6f8fb8", 5)}${line("M14 92h8M14 108h8M62 92h8M62 108h8M30 78v8M48 78v8M30 122v8M48 122v8", "#fff3dc", 4)}</g>` +
			`<g transform="rotate(12 112 52)">${box(92, 34, 40, 38, "#c98f4a", 5)}${line("M88 44h8M88 60h8M128 44h8M128 60h8M104 30v8M120 30v8M104 68v8M120 68v8", "#fff3dc", 4)}</g>`,
	);
	/** The painted town behind him: rain, a lamp, and a bench on which nobody waits any more. */
	const rainyNight = picture(
		"painted rainy night",
		690,
		470,
		() =>
			box(0, 0, 690, 470, "#8a5f45", 10) +
			box(14, 14, 662, 442, "#4c6a98", 4) +
			disc(120, 92, 44, "#dfe6ee") +
			disc(142, 82, 38, "#4c6a98") +
			shape(
				"M14 300V190H90V230H150V150H230V250H300V200H380V270H440V170H520V220H590V140H676V456H14z",
				"#3b5480",
			) +
			[52, 182, 340, 476, 630].map((x, i) => box(x, 232 + (i % 2) * 30, 22, 28, "#f3c66a", 3)).join("") +
			shape("M14 372Q345 340 676 372V456H14z", "#2f4368") +
			shape("M346 150L250 400H442z", "#7f93ad") +
			line("M346 400V120", "#22304d", 12) +
			shape("M312 136L326 92H366L380 136z", "#ffd98a") +
			box(306, 132, 80, 10, "#22304d", 4) +
			shape("M320 94L346 72L372 94z", "#22304d") +
			times(26, (i) => {
				const [x, y] = [30 + ((i * 149) % 620), 30 + ((i * i * 37 + i * 90) % 340)];
				return line(`M${x + 10} ${y}L${x} ${y + 36}`, "#a9c4e2", 4);
			}),
	);
	/** Scenery for whoever loses everything. */
	const heartbreak = picture(
		"scenery of a broken heart",
		330,
		520,
		() => line("M90 0V300M240 0V300", "#c9c4bc", 5) + at(15, 210, markup(icon("broken-heart", 300))),
	);
	/** Room for one plug, and a telephone has it. */
	const socket = picture(
		"socket with a telephone",
		210,
		90,
		() =>
			line("M150 60q34 -34 56 -50", "#33374a", 7) +
			box(50, 46, 74, 38, "#f4f1ec", 8) +
			disc(87, 65, 9, "#c9c4bc") +
			// It stands on the socket, out of his reach.
			at(56, -2, markup(icon("mobile-phone", 62))) +
			at(126, 34, markup(icon("electric-plug", 50)), 1, 0),
	);

	return {
		row: {
			configId: 4237,
			levelName: "哭戏",
			title: "导演只要真眼泪，他却只会笑！帮他哭出来",
			time: 180,
			tipType: "E",
		},
		...itemScene(Level4237, {
			place: studio({ without: ["camera", "desk", "screen"] }),
			things: (acts) => [
				thing("scenery", heartbreak).at(60, 815),
				thing("", rainyNight).at(0, 250),
				thing("", table({ width: 130, height: 100 })).at(-300, -160),
				stages("lei", 8, jar).scaled(0.72).at(-300, -112),
				thing("", camera).at(50, -90),
				thing("", socket).at(132, -202).scaled(1.1),
				nearer(
					person(
						"jie",
						"woman-blonde-hair",
						{ clothes: "suit", top: "black", holds: mirroredMegaphone, holdsIn: "left" },
						{
							later: posing(
								{ handL: [66, 74], handR: [72, 42], lean: -3, head: 5 },
								{ face: "content", watches: "left" },
							),
							idle: posing(
								{ handL: [104, 204], handR: [40, 66], lean: 8 },
								{ face: "angry", watches: "left" },
							),
							"4237_14": shock(),
							angry: rage(),
						},
					)
						.at(248, -268)
						.scaled(1.14),
				),
				nearer(
					person(
						"nan",
						"man-curly-hair",
						{ clothes: "shirt", top: "brown", wears: PATCHES },
						{
							...acts("nan"),
							idle: posing(
								{ handL: [18, 66], handR: [76, 44], lean: -4 },
								{ face: "laughing", watches: "right" },
							),
							"4237_14": cry(),
							"4237_15": adore({ face: "shy" }),
						},
					)
						.at(-158, -270)
						.scaled(1.22),
				),
				area("ji", 60, -70, 110, 150),
				area("shou_ji", 122, -200, 130, 110),
			],
			tray: { columns: 6 },
			speaker: "nan",
			items: {
				mosquito: {
					look: "mosquito",
					lands: { at: [2, 316], size: 43, on: "nan", look: bite },
					plays: shake(),
					hint: "咬一口鼻子，眼睛会酸",
					says: "咬我鼻子！哈哈，痒……咦，有点湿了。",
				},
				yangcong: {
					look: "onion",
					plays: cry,
					hint: "厨房里谁最会让人哭？",
					says: "辣眼睛！……突然好想吃炒鸡蛋。",
				},
				diaopai: {
					look: "label",
					plays: shock,
					hint: "看看戏服的价钱",
					says: "这件三万？！从我工资里扣？！",
				},
				huaibiao: {
					look: "watch",
					plays: sulk,
					hint: "现在几点了？几点下班？",
					says: "都七点了？说好五点下班的！",
				},
				jimao: {
					look: "feather",
					plays: laugh(),
					hint: "笑过头，也会有眼泪",
					says: "别挠胳肢窝！哈哈哈！笑出眼泪了！",
				},
				wuyun: {
					look: "cloud-with-rain",
					lands: { at: [0, 607], size: 169, on: "nan" },
					plays: shiver(),
					hint: "伤心的戏，都要下什么？",
					says: "一下雨，我就想起晒在外面的被子。",
				},
				hongshu: {
					look: "roasted-sweet-potato",
					plays: cry,
					hint: "前女友最爱吃的",
					says: "她走的那天，也拿走了我的红薯……",
				},
				pepper: {
					look: "hot-pepper",
					plays: rage(),
					hint: "最后一把火，吃下去",
					says: "斯哈——！眼泪鼻涕都来了！",
				},
				shui: { look: eyeDrops(), plays: shock, says: "滴点眼药水……导演一眼看出是假的！" },
				niunai: {
					look: "glass-of-milk",
					plays: posing(
						{ handL: [86, 122], handR: [76, 44], lean: -4, head: -5 },
						{ face: "laughing", side: "left" },
					),
					says: "白眼泪？导演说我像奶牛！",
				},
				shou_ji: { by: "tap" },
				hammer: { look: "hammer", plays: sit({ face: "dazed" }), says: "敲一下脚就……（咚）" },
			},
			voices: { nan: "man", jie: "woman" },
			lines: {
				1: ["jie", "这场戏，他失去了一切！哭！开始！"],
				2: ["nan", "嘿嘿……对不起，我早上中奖了。"],
				26: ["nan", "一淋雨我准哭……可后面那雨，是画的！"],
				14: ["nan", "呜呜呜呜！我停不下来了！"],
				15: ["jie", "太好了！……谁把机器的插头拔了？！"],
				21: ["jie", "眼药水？我要真眼泪！"],
				22: ["nan", "牛奶？流下来可是白的！"],
				23: ["jie", "别敲！晕过去了谁来演？"],
				24: ["jie", "别碰机器！拍的是他的脸！"],
				25: ["nan", "手机充着电呢！弄坏它，我也哭不出来。"],
				20: ["nan", "我……手机没电了。"],
				16: effect("whoosh", "4237_mosquito"),
				17: effect("thunder", "4237_cloud"),
				18: effect("sigh", "4237_memory"),
				19: effect("no", "4237_cut"),
			},
		}),
	};
});
