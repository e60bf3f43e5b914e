import { Level4244 } from "../../game/subLevelCode4/Level4244";
import { combined } from "../kit/combined";
import { adore, beHit, drink, eat, greet, laugh, point, pull, push, shock, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { diningRoom } from "../kit/places";
import { at, box, disc, line, markup, oval, picture, shape, type Title, times } from "../kit/shapes";
import { CANDLELIGHT, LAMPLIGHT, shining } from "../kit/shining";
import { effect } from "../kit/sounds";
import { proteinPowder, table } from "../kit/things";
import { otherWay } from "../kit/turned";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { area, group, thing } from "../scene/thing";

export default level(Level4244, () => {
	const candle = (title: Title, top: string) =>
		picture(title, 40, 120, () => box(10, 54, 20, 66, "#ffb3c7", 6) + top);
	/** It shines, and each that goes out leaves the room darker. */
	const burning = candle(
		{ name: "stubborn candle", shines: CANDLELIGHT },
		shape("M20 10Q40 36 20 54Q0 36 20 10z", "#ffb03b") + shape("M20 28Q30 42 20 52Q10 42 20 28z", "#fff3c0"),
	);
	const smoking = candle("smoking wick", line("M20 50q-12 -10 0 -20t0 -20", "#a9aeb8", 5));
	const cake = picture(
		"large cake",
		460,
		200,
		() =>
			box(0, 60, 460, 140, "#ffcf8a", 24) +
			box(0, 110, 460, 26, "#ff7aa5") +
			box(0, 30, 460, 60, "#ffffff", 26) +
			times(8, (i) => disc(30 + i * 57, 88, 19, "#ffffff")),
	);
	const sparks = picture(
		{ name: "sparks", flies: true },
		190,
		190,
		() =>
			times(14, (i) =>
				at(
					95,
					95,
					line(`M0 -${24 + (i % 2) * 12}V-${62 + (i % 3) * 14}`, i % 2 ? "#ff7aa5" : "#ffb03b", 8),
					1,
					i * 25.7,
				),
			) + disc(95, 95, 18, "#fff3c0"),
	);
	/** Something in his shoe can be smelled from afar. */
	const stink = picture("smell of feet", 50, 90, () =>
		[8, 25, 42].map((x, i) => line(`M${x} ${88 - i * 6}q-9 -12 0 -24t0 -24t0 -22`, "#6f9a1f", 8)).join(""),
	);
	const ruined = picture(
		"ruined cake",
		460,
		200,
		() =>
			oval(230, 150, 230, 50, "#ffcf8a") +
			oval(110, 112, 100, 62, "#ffcf8a") +
			oval(345, 112, 104, 66, "#ffcf8a") +
			oval(230, 110, 110, 52, "#ff7aa5") +
			oval(112, 82, 84, 34, "#ffffff") +
			oval(344, 80, 88, 36, "#ffffff") +
			at(145, -6, markup(icon("rock", 170))),
	);
	/** The flame that has been taken away. */
	const wrapped = shining(combined(icon("spider-web", 130), [icon("fire", 56), 0, 0]), {
		...LAMPLIGHT,
		reach: 180,
	});
	const partyHat = picture(
		"party hat",
		120,
		130,
		() =>
			shape("M60 12L104 124Q60 138 16 124z", "#8a6be0") +
			[
				[54, 60],
				[74, 92],
				[40, 104],
			]
				.map(([x, y]) => disc(x, y, 8, "#ffd166"))
				.join("") +
			disc(60, 14, 13, "#ff7aa5"),
	);
	const cream = picture("splashes of cream", 130, 110, () =>
		[
			[40, 40, 26],
			[84, 58, 30],
			[58, 84, 16],
			[106, 22, 12],
		]
			.map(([x, y, size]) => disc(x, y, size, "#ffffff"))
			.join(""),
	);

	return {
		row: {
			configId: 4244,
			levelName: "吹不灭的蜡烛",
			title: "八根蜡烛吹不灭！一根一根想办法",
			time: 180,
			tipType: "E",
		},
		card: { at: [0, 140], width: 800 },
		...itemScene(Level4244, {
			place: diningRoom({ only: ["window", "clock"], time: "night", ownLamp: true }),
			things: (acts) => [
				motto("一口气"),
				person(
					"nv1",
					"girl",
					{ clothes: "frock", top: "pink", hat: partyHat },
					{ ...acts("nv1"), idle: wave(), "4244_12": adore(), "4244_13": shock() },
					{ nai_you: { wears: cream }, guang_tou: { hat: undefined } },
				)
					.at(-95, -170)
					.scaled(1.2),
				thing("", table({ width: 560, height: 140, cloth: "#8fc9e8" })).at(-80, -250),
				twoLooks("dan_gao", cake, ruined).at(-80, -95),
				group(
					"la_zhu",
					Array.from({ length: 8 }, (_, i) =>
						twoLooks(`ren${i + 1}`, burning, smoking).at(-262 + i * 52, 20),
					),
				),
				group(
					"yan_hua",
					[-262, -162, -22, 92].map((x, i) =>
						thing("", sparks)
							.at(x, i % 3 ? 52 : 84)
							.scaled(i % 3 ? 0.55 : 1),
					),
				).hidden(),
				area("zhuo", -80, -60, 480, 270),
				person(
					"nan",
					"boy",
					{ top: "green", build: "small", shoes: "none" },
					{ idle: laugh(), beaten: shock() },
				)
					.at(270, -258)
					.scaled(1.15),
				thing("chou", stink).at(344, -196),
				thing("xie", icon("running-shoe", 96)).at(286, -246),
			],
			tray: { columns: 5, cell: 100 },
			onto: ["nv1", "zhuo"],
			speaker: "nv1",
			items: {
				zhizhuwang: {
					look: "spider-web",
					lands: { at: [318, 232], size: 110, look: wrapped },
					plays: pull(),
					hint: "火苗也怕粘住",
					says: "蜘蛛网一兜！火苗被打包带走了。",
				},
				fengshan: {
					look: "folding-hand-fan",
					plays: greet,
					hint: "嘴不行，用手扇",
					says: "扇！……奶油飞我一身。好吃。",
				},
				huojian: {
					look: "rocket",
					lands: { at: [-262, 372], size: 84 },
					plays: point(),
					hint: "送到没有空气的地方去",
					says: "送它上太空！火苗说：喘不上气……噗。",
				},
				danbaifen: {
					look: proteinPowder(),
					plays: drink,
					hint: "力气不够大？练一练",
					says: "练过的！吸——呼——！",
				},
				feng: {
					look: "wind-face",
					plays: beHit(),
					hint: "请一位嘴更大的来吹",
					says: "大风来啦！……我的帽子！",
				},
				waterPistol: {
					look: otherWay(icon("water-pistol", 120)),
					plays: push(),
					hint: "火最怕什么？",
					says: "滋——灭了！蛋糕会游泳了。",
				},
				hanbao: {
					look: "hamburger",
					plays: eat,
					hint: "吃太饱，会有一股气冲上来",
					says: "吃饱了……嗝——！灭了一根！",
				},
				xie: { by: "tap", says: [["nan", "别脱我的鞋！……你会后悔的。"]] },
				wazi: {
					look: "socks",
					at: [278, -232],
					plays: shock,
					hint: "火也有鼻子。谁的鞋里有秘密武器？",
					says: "臭袜子一挥，火自己走了。",
				},
				shitou: { look: "rock", plays: shock({ thing: null }), says: "用石头压住……啊！我的蛋糕！" },
				dianxian: { look: "electric-plug", plays: shock, says: "插上电……蜡烛变成烟花了！" },
			},
			voices: { nv1: "girl", nan: "boy" },
			lines: {
				1: ["nv1", "许愿，呼——！……怎么又着了？"],
				2: ["nan", "嘿嘿，吹不灭的！一通电还会炸！"],
				13: ["nv1", "全灭啦！八根蜡烛，八个愿望！"],
				19: ["nv1", "又着了？……太好了，再许八个！"],
				21: ["nv1", "呕……先把那只袜子用掉！"],
				22: ["nv1", "插电？！他说会炸的！"],
				25: ["nv1", "石头？会压扁蛋糕的！"],
				23: ["nan", "别给我呀，火在她那儿！"],
				24: ["nv1", "还剩一根！……咦，什么味儿？"],
				14: effect("wind", "4244_wind"),
				15: effect("whoosh", "4244_rocket"),
				16: effect("burp", "4244_burp"),
				17: effect("hit", "4244_rock"),
				18: effect("electric", "4244_spark"),
			},
		}),
	};
});
