/*
 * Hands `level` the game class and a builder that returns one description: the table row, the
 * framing of the card and whatever `itemScene` makes of the street, its people, the tray and the
 * spoken lines. The string names tie these parts together: `onto`, `on`, `speaker`, `voices` and
 * the first half of a spoken line refer to the names given under `things`. Renaming a person there
 * therefore means renaming him in those other places too.
 */
import { Level4237 } from "../../game/subLevelCode4/Level4237";
import { combined } from "../kit/combined";
import {
	cheer,
	cry,
	dance,
	drink,
	eat,
	keeping,
	laugh,
	posing,
	rage,
	run,
	shiver,
	shock,
	sleep,
} from "../kit/figures";
import { billedCap } from "../kit/headgear";
import { icon } from "../kit/icons";
import { street } from "../kit/places";
import { disc, line, picture, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { busStop } from "../kit/things";
import { glassOfWater } from "../kit/things/glassOfWater";
import { incenseBurner } from "../kit/things/incense";
import { pocketWatch } from "../kit/things/pocketWatch";
import { level } from "../level";
import { banner } from "../scene/banner";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { nearer } from "../scene/tall";
import { area, thing } from "../scene/thing";

/**
 * The pictures are locals of this function and not of the module, so none of them is drawn before
 * `level` calls it, and a second call would draw them afresh.
 */
export default level(Level4237, () => {
	// The same picture lies on the street as `bao`, is carried off in `steals`, and is held up by
	// the girl in `4237_14`. Sharing it keeps the bag recognisable as it changes hands; another
	// size here changes all three.
	const BAG = icon("handbag", 130);
	/** It has been standing in the sun since Monday. */
	const offMilk = combined(
		icon("glass-of-milk", 100),
		[
			picture("yellow milk", 56, 46, () => shape("M2 4H54L48 44H8z", "#e8c53a") + disc(20, 18, 5, "#a8b030")),
			0,
			-14,
		],
		[icon("fly", 38), 30, 36],
	);
	// The order of the strokes matters: the pale one lies on the dark one as its shine. It runs
	// about 5.7 units up and left of the middle, and with half its width, 3.5, it reaches 9.2,
	// still inside the dark stroke's half width of 10. The disc comes last and closes the upper
	// end.
	const pipe = picture(
		"steel pipe",
		110,
		110,
		() =>
			line("M14 96L96 14", "#6d7a8c", 20) + line("M12 90L90 12", "#c3cedb", 7) + disc(96, 14, 7, "#3d4656"),
	);

	return {
		row: {
			configId: 4237,
			levelName: "坏蛋赖着不走",
			title: "坏蛋抢了包，还赖着不走！\n不动手，把他赶跑",
			time: 230,
			tipType: "E",
		},
		card: { at: [60, 0], width: 700 },
		...itemScene(Level4237, {
			place: street({ only: [] }),
			// A function, because the robber's motions come in through `acts`. They are spread
			// first, so that his own `idle`, `4237_2`, `flees` and `steals` win if a name occurs
			// twice. Both bystanders have a motion called `4237_14`: one name gives the woman her
			// shock and the girl her bag, so it has to be changed on both.
			things: (acts) => [
				// Rain comes from above.
				area("sky", 0, 470, 750, 460),
				banner("包不在你手里？抓紧！", 0, 680).scaled(0.92),
				thing("", busStop({ width: 520, height: 470 })).at(20, 70),
				nearer(
					person(
						"nan",
						"man-beard",
						{ clothes: "jacket", top: "black", hair: "black", hat: billedCap() },
						{
							...acts("nan"),
							idle: posing(
								// What he has is before him, not at her face.
								{ handL: [92, 52], handR: [36, 44], lean: -3, head: 4 },
								{ face: "sly", watches: "right" },
							),
							"4237_2": posing({ handL: [92, 52], handR: [92, 52] }, { face: "laughing", watches: "right" }),
							flees: run({ face: "desperate" }),
							steals: run({ face: "laughing", thing: BAG }),
						},
					)
						.at(-20, -262)
						.scaled(1.06),
				),
				thing("bao", BAG).at(112, -196).inSight(),
				person(
					"nv1",
					"woman-red-hair",
					{ clothes: "overalls", top: "yellow" },
					{
						idle: posing(
							{ handL: [92, 52], handR: [136, 150], lean: -4 },
							{ face: "angry", watches: "right" },
						),
						"4237_9": eat({ thing: icon("roasted-sweet-potato", 100) }),
						"4237_14": shock(),
					},
				)
					.at(-268, -262)
					.scaled(0.94),
				person(
					"nv2",
					"girl",
					{ clothes: "frock", top: "pink" },
					{ idle: cry(), "4237_14": keeping(cheer({ thing: BAG }), { handL: [60, 190], handR: [104, 60] }) },
				)
					.at(276, -262)
					.scaled(0.94),
			],
			tray: { columns: 6 },
			speaker: "nan",
			items: {
				bao: { by: "tap" },
				wenjiyun: {
					look: incenseBurner(),
					plays: sleep(),
					hint: "香炉给坏蛋，闻着犯困",
					says: "好香……好困……哎哟，差点躺下！",
				},
				yangcong: {
					look: "onion",
					plays: cry,
					hint: "洋葱给坏蛋，辣眼睛",
					says: "我没哭！坏蛋……不哭……呜呜！",
				},
				diaopai: {
					look: "label",
					onto: ["nan", "bao"],
					plays: shock,
					hint: "吊牌给坏蛋，看看价钱",
					says: "九块九？！我为它跑了三条街！",
				},
				huaibiao: {
					look: pocketWatch(),
					plays: dance({ face: "dazed" }),
					hint: "金色怀表给坏蛋，晃一晃",
					says: "看着表……我是一只鸡……咯咯哒！",
				},
				jimao: {
					look: "feather",
					plays: laugh(),
					hint: "羽毛给坏蛋，挠痒痒",
					says: "别挠！哈哈哈！抢劫呢，严肃点！",
				},
				wuyun: {
					look: "cloud-with-rain",
					onto: ["nan", "sky"],
					lands: { at: [0, 590], size: 170, on: "nan" },
					plays: shiver(),
					hint: "下雨的云给坏蛋，只淋他",
					says: "站牌底下还能淋雨？！就淋我一个！",
				},
				hongshu: {
					look: "roasted-sweet-potato",
					onto: ["nan", "nv1"],
					plays: rage({ thing: null }),
					hint: "烤红薯给坏蛋，等一会儿",
					says: "谁放的？！……这比我还坏！",
				},
				huangniunai: {
					look: offMilk,
					plays: drink,
					hint: "有苍蝇的黄牛奶给坏蛋，别拿错",
					says: "这奶怎么是黄的？……肚子，咕噜噜！",
				},
				shui: { look: glassOfWater, plays: drink, says: "跑渴了，正好！谢谢，我又能跑了！" },
				niunai: { look: "glass-of-milk", plays: drink, says: "新鲜牛奶，强壮坏蛋！再见！" },
				gangguan: {
					look: pipe,
					plays: posing({ handL: [86, 122], handR: [136, 190] }, { face: "laughing" }),
					says: "还给我送武器？你们真客气！",
				},
			},
			voices: { nan: "man", nv1: "woman", nv2: "girl" },
			lines: {
				1: ["nv1", "抢了人家的包，还坐等公交车？！"],
				26: ["nan", "别拽！包在我这儿！"],
				2: ["nan", "嘿嘿，包是我的！就不走！"],
				14: ["nv2", "包回来了！……怎么多了三个钱包？"],
				20: ["nv1", "……最旧的那个，是我的！"],
				21: ["nv1", "别给他水！他正跑累了呢！"],
				22: ["nv1", "这杯是新鲜的！他会更有劲！"],
				23: ["nv1", "不能打人！再说，他力气比我大！"],
				24: ["nv1", "别给我，对付他！"],
				25: ["nv2", "呜……我只要我的包！"],
				16: effect("whoosh", "4237_incense"),
				17: effect("thunder", "4237_cloud"),
				18: effect("bubble", "4237_milk"),
				19: effect("clock", "4237_watch"),
			},
		}),
	};
});
