import { Level4206 } from "../../game/subLevelCode4/Level4206";
import {
	adore,
	breathe,
	eat,
	motion,
	point,
	posing,
	shake,
	shiver,
	shock,
	still,
	swing,
	think,
} from "../kit/figures";
import { fading, glow } from "../kit/gradients";
import { icon } from "../kit/icons";
import { park } from "../kit/places";
import { at, box, disc, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { crow } from "../kit/things";
import { vine } from "../kit/things/vine";
import { toned } from "../kit/toned";
import { level } from "../level";
import { banner } from "../scene/banner";
import { grabber } from "../scene/grabber";
import { itemScene } from "../scene/itemScene";
import { animal, moving, person } from "../scene/people";
import { nearer } from "../scene/tall";
import { area, thing } from "../scene/thing";

export default level(Level4206, () => {
	const bark = picture("rope round her", 150, 120, () =>
		// It follows her shoulders, and goes on behind her.
		[44, 30, 24, 24]
			.map((from, i) =>
				line(`M${from} ${38 + i * 24}Q75 ${54 + i * 24} ${150 - from} ${38 + i * 24}`, "#d9a866", 10),
			)
			.join(""),
	);
	const vines = picture(
		"vines",
		230,
		120,
		() =>
			line("M16 84Q115 10 214 84", "#3f8a4a", 14) +
			// Its leaves sit on it, now above and now below.
			times(13, (i) => {
				const x = 16 + i * 16.5;
				const y = 84 - 37 * (1 - ((x - 115) / 99) ** 2);
				return at(
					x,
					y,
					oval(0, i % 2 ? 13 : -13, 10, 19, i % 3 ? "#5cb85c" : "#7cd07c"),
					1,
					(x - 115) * 0.35 + (i % 2 ? 24 : -24),
				);
			}),
	);
	const leaves = picture("crown of leaves", 270, 150, () =>
		times(15, (i) =>
			disc(30 + ((i * 47) % 212), 36 + ((i * 31) % 84), 30, ["#5cb85c", "#7cd07c", "#4a9e57"][i % 3]),
		),
	);
	/** It lies on the ground, so that the tree still looks out of it. */
	const mist = picture(
		"mist",
		1100,
		760,
		() =>
			// Soft, and in layers: whatever has an edge looks like stones.
			times(7, (i) => glow(70 + i * 160, 116 + (i % 2) * 30, 230, 66, "#ffffff", 0.7, 0.1)) +
			times(6, (i) => glow(120 + i * 175, 196 + (i % 3) * 14, 280, 96, "#f7f9fb", 1, 0.4)) +
			// So thick where she stands that nobody sees feet in it.
			times(5, (i) => glow(210 + i * 80, 214 + (i % 2) * 22, 130, 84, "#ffffff", 1, 0.75)) +
			fading(
				[
					[0, "#f2f5f7", 0],
					[0.12, "#f2f5f7", 0.9],
					[1, "#f2f5f7", 0.9],
				],
				(fill) => box(0, 120, 1100, 640, fill),
			),
	);
	/** As a weather forecast shows it. */
	const fog = picture(
		"fog",
		110,
		110,
		() =>
			at(13, -12, markup(icon("cloud", 84))) +
			line(
				"M18 70Q32 62 46 70T74 70T94 68M8 86Q24 78 40 86T72 86T102 84M26 102Q40 94 54 102T86 100",
				"#7f9cb8",
				8,
			),
	);
	/** What looks out of the bag. */
	const sleeve = picture(
		"red sleeve",
		90,
		80,
		() => line("M8 20Q40 8 50 30L58 58", "#f0464d", 26) + line("M44 68L74 58", "#b8323a", 9),
	);
	/** Both hands before his eyes. */
	const counts = motion(2, { face: "calm" }, (share, _, length) => ({
		headUp: 2 * swing(share, length, 1),
		handL: [26, 214],
		handR: [26, 214],
	}));
	const coat = picture("red coat", 110, 110, () =>
		shape("M34 6H76L106 34L92 56L82 48L94 106H16L28 48L18 56L4 34z", "#f0464d"),
	);
	const bag = icon("handbag", 100);
	const leafyBag = picture(
		"leafy bag",
		100,
		100,
		() => markup(bag) + at(6, 10, markup(icon("fallen-leaf", 88))),
	);

	return {
		row: {
			configId: 4206,
			orderId: 9905,
			levelName: "捉迷藏冠军",
			title: "捉迷藏，没地方躲！\n把她变成一棵树",
			time: 120,
			tipType: "E",
			lists: ["变身改造"],
		},
		...itemScene(Level4206, {
			place: park({ seed: 11 }),
			things: (acts) => [
				banner("爱护树木", 0, 680, "#3f8a62"),
				moving("nv_bao", bag, { "4206_8": still({ shows: leafyBag }) }).at(-330, -262),
				thing("xiu_zi", sleeve).at(-296, -232).scaled(0.8).hidden(),
				area("air", 0, 330, 750, 760),
				// Whoever wants to feed the crow means it there.
				area("crow's place", 190, 338, 130, 130),
				area("lawn", 60, -330, 620, 180),
				nearer(
					person(
						"nv",
						"woman",
						{ clothes: "tunic", top: "brown", shoes: "white" },
						{
							...acts("nv"),
							idle: posing(
								{ handL: [132, 176], handR: [36, 112], lean: 8, head: 4, legR: 16 },
								{ face: "alarmed", looks: "right" },
							),
							caught: shock(),
						},
						{
							coat: { clothes: "jacket", top: "red" },
							knot: { wears: bark },
							leaves: { hat: leaves },
						},
					)
						.at(-130, -262)
						.scaled(1.26),
				),
				// From there everybody hears it.
				animal("wu_ya", crow(), { size: 122, shadow: false }, acts("wu_ya")).at(-145, 286).hidden(),
				person(
					"nan",
					"man-beard",
					{ clothes: "shirt", top: "blue" },
					{ idle: counts, "4206_11": think(), "4206_12": point({ side: "left" }) },
				)
					.at(225, -215)
					.scaled(0.8),
				thing("wu", mist).at(0, -465).faded(246).hidden(),
				grabber(),
			],
			tray: {},
			speaker: "nv",
			items: {
				knot: {
					look: toned(icon("knot", 100), "#d99a4a", 0.85),
					hint: "绳子给她，当树皮",
					says: "绳子绕几圈，就是树皮。别勒，我刚吃饱。",
				},
				snail: {
					look: "snail",
					lands: { at: [68, 249], size: 64, on: "nv", part: "body" },
					hint: "蜗牛给她，当住户",
					says: "蜗牛先生请坐。别急……你也急不了。",
				},
				herb: {
					look: vine,
					lands: { look: vines, at: [0, 381], size: 191, on: "nv" },
					hint: "绿藤给她，挡住脸",
					says: "藤蔓垂下来，比我的刘海还省钱。",
				},
				snake: {
					look: "snake",
					lands: { at: [-30, 200], size: 84, on: "nv", part: "body" },
					plays: shiver({ length: 2 }),
					hint: "蛇给她，当树枝",
					says: "蛇先生，您好凉快……您是真的吗？！",
				},
				web: {
					look: "spider-web",
					lands: { at: [30, 123], size: 96, on: "nv", part: "body" },
					hint: "蜘蛛网给她，装老树",
					says: "挂张蜘蛛网，显得我在这儿站了三年。",
				},
				leaves: { look: "leafy-green", hint: "绿叶菜给她，插满头", says: "叶子插满头！谁也别浇水。" },
				fallenLeaf: {
					look: "fallen-leaf",
					plays: breathe,
					onto: "nv_bao",
					hint: "落叶给左边的手提包，包也藏好",
					says: [["nv", "包也要藏。哎，小鸟，那不是窝！"]],
				},
				"fallenLeaf>nv": {
					lands: { look: "fallen-leaf", at: [-62, 92], size: 84, turned: -20, on: "nv", part: "body" },
					plays: breathe,
					says: "秋天到了，我也得落两片叶子。",
				},
				candy: {
					look: "candy",
					lands: { look: "bubbles", at: [22, 296], size: 56, on: "nv" },
					plays: eat,
					hint: "糖给她，堵住嘴",
					says: "嚼着泡泡糖就不会笑……啪！谁？不是我。",
				},
				coat: {
					look: coat,
					plays: adore({ thing: null }),
					takesPress: true,
					onto: ["nv_bao", "nan", "lawn", "air"],
					hint: "脱下她的红外套，塞进手提包",
					says: [["nv", "红外套脱掉！怪不得蜜蜂一直跟着我。"]],
				},
				yun: {
					look: fog,
					onto: ["nv", "nan", "lawn", "air"],
					plays: breathe({ thing: null }),
					hint: "别的都用完了，把云雾给她",
					says: "起雾啦！连我都找不到我的脚了。",
				},
				wuya: {
					look: crow(),
					at: [190, 338],
					plays: shake(),
					onto: "nv",
					says: [["wu_ya", "哇！哇！这棵树穿着球鞋！"]],
				},
			},
			voices: { nv: "woman", nan: "man", wu_ya: "animal" },
			lines: {
				1: ["nan", "八、九……我要来抓啦！"],
				2: ["nv", "这儿连根柱子都没有！快，把我变成树！"],
				15: ["nan", "人呢？……算了，先靠着这棵树歇会儿。"],
				17: ["nv", "啪！……（完了）"],
				18: ["nan", "这树还会吐泡泡？……好树！"],
				16: ["nan", "抓到啦！树是不会跑的！"],
				32: ["nv", "哪有红外套的树啊？太显眼了！"],
				33: ["nv", "树上是该有鸟……可它嗓门太大了！"],
				34: ["nv", "噗……我快憋不住笑了！拿什么堵上嘴？"],
				35: ["nv", "给它糖？它含着都能叫！"],
				31: ["nan", "别闹！我数到几了？"],
			},
		}),
	};
});
