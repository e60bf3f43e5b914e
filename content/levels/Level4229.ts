/*
 * Describes level 4229, where the player helps a man in a purple robe, awake all night, to pass
 * for ill while the emperor still reads his scroll. The callback first draws the pictures special
 * to this level, then returns the row, the card and what itemScene makes of the Level4229 class
 * and a description of the scene. Ids hold that description together: the targets of items, the
 * speaker, the voices and the spoken lines refer to names given in the things list. A renamed id
 * therefore has to be changed in all of these.
 */
import { Level4229 } from "../../game/subLevelCode4/Level4229";
import { combined } from "../kit/combined";
import {
	ail,
	breathe,
	cheer,
	cry,
	dance,
	eat,
	greet,
	kneel,
	lowHat,
	posing,
	shiver,
	shock,
	still,
	sweat,
	talk,
	think,
	turnedAway,
	watching,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { oldRoom } from "../kit/places";
import { disc, faint, hang, line, picture, shape } from "../kit/shapes";
import { unlit } from "../kit/shining";
import { effect } from "../kit/sounds";
import { board, sackOfRice, table } from "../kit/things";
import { blossomBranch } from "../kit/things/blossomBranch";
import { emperorHat } from "../kit/things/court";
import { incenseBurner } from "../kit/things/incense";
import { lampshade } from "../kit/things/lampshade";
import { foldedQuilt } from "../kit/things/quilt";
import { rag } from "../kit/things/rag";
import { throughWindow } from "../kit/things/throughWindow";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { moving, person } from "../scene/people";
import { nearer } from "../scene/tall";
import { thing } from "../scene/thing";

/**
 * The drawings are made inside the callback, so none exists before it runs. Their order counts:
 * gust reads pane at once, and tired reads rings, so the sources have to stay above them.
 */
export default level(Level4229, () => {
	/** The sun is up, and so is he still. */
	const pane = unlit(
		throughWindow({ width: 290, height: 280, time: "dusk", sun: false }, [
			icon("sun-with-face", 140),
			48,
			-24,
		]),
	);
	// Laid over pane itself and not over a second window, so the sun and the frame stay as they
	// were when chuang_hu goes into idle2, and only the wind face is new. A change to pane reaches
	// both states.
	const gust = combined(pane, [icon("wind-face", 120), -66, 44]);

	// One drawing with two uses: the dengzhao item shows it, and wang_ye has it for a hat in his
	// deng_zhao look, so the colour agrees in both.
	const shade = lampshade("#f0564a");
	// Shared likewise by the beizi item and the bei_zi thing, which begins hidden near the
	// right-hand table. Item keys are written without the underscore and thing ids with it, so the
	// two names can't be swapped.
	const quilt = foldedQuilt("#5f93c9");

	// The disc fills its frame: centre 30 and radius 30 reach from 0 to 60, so there is no margin
	// to allow for where it lands. The huazhi item puts it on his face at size 37, in place of the
	// branch it shows as its own look. The pale spot comes second to lie on top, and stays inside:
	// its farthest point is about 15 + 8 = 23 from the centre.
	const redNose = picture("red nose", 60, 60, () => disc(30, 30, 30, "#e8463c") + disc(20, 19, 8, "#ffb3a8"));

	/** It has won all night, and so has he. */
	const champion = picture(
		"cricket with a crown",
		176,
		170,
		() => hang(icon("cricket", 176), 88, 90) + hang(icon("crown", 62), 36, 46),
	);
	// A function, because tired takes it as its whole drawing and triumphant adds its result after
	// the cricket. For x = 87 the curve runs from 70 to 104 at y 258; a quadratic curve goes only
	// halfway to its control point, so it sags to 267, not 276. Without the join, the array turned
	// into text would have a comma between the two lines.
	const rings = () =>
		faint(0.75, [87, 152].map((x) => line(`M${x - 17} 258Q${x} 276 ${x + 17} 258`, "#7a4a86", 10)).join(""));
	// The rings are part of a hat, so a look with another hat has to draw them itself if they are
	// to stay, as triumphant does for ququ. Both pictures are 250 by 330, which lets the same
	// coordinates serve in each.
	const tired = lowHat(240, picture("rings below his eyes", 250, 330, rings));
	const triumphant = lowHat(
		83,
		picture("cricket on his head", 250, 330, () => hang(champion, 125, 143) + rings()),
	);

	/** Others fill theirs with flowers. */
	const sachet = picture(
		"sachet full of garlic",
		100,
		124,
		() =>
			hang(icon("garlic", 62), 50, 34) +
			shape("M24 40Q50 52 76 40L70 60Q104 84 90 112Q50 134 10 112Q-4 84 30 60z", "#c0496b") +
			line("M29 58Q50 66 71 58", "#f5b730", 9) +
			disc(50, 92, 13, "#f5b730"),
	);

	/** Where a champion and his prize can be hidden. */
	const AWAY = ["you_zhuo", "zuo_zhuo", "ping_zi", "huan_huan"];

	/** Wax on his face, which passes for a rash. */
	const rash = picture(
		"rash",
		120,
		90,
		() =>
			disc(14, 20, 8, "#e0524d") +
			disc(34, 48, 9, "#e0524d") +
			disc(12, 70, 7, "#e0524d") +
			disc(104, 24, 9, "#e0524d") +
			disc(90, 54, 8, "#e0524d") +
			disc(110, 76, 7, "#e0524d"),
	);

	// The scene is spread in last, so a key from it named row or card would replace the one
	// written above. Ten of the fourteen items carry a hint; chabei, shoupa, ququ and jiangbei do
	// not. The last two may go onto any id in AWAY. The two taps, chuanghu and huanhuan, have no
	// look and name in onto what is to be touched.
	return {
		row: {
			configId: 4229,
			levelName: "王爷不上朝",
			title: "王爷斗了一夜蛐蛐！帮他装病，躲过早朝",
			time: 180,
			tipType: "E",
		},
		card: { at: [0, 196], width: 740 },
		...itemScene(Level4229, {
			place: oldRoom({ only: [], plain: true, wall: "#8fb4b8", time: "dusk" }),
			// What acts returns for wang_ye is spread first, so a pose written after it wins under
			// the same name. Names such as 4229_5 need their quotes: bare, it would be read as the
			// number 42295 with a separator. The rag is built twice, for the maid's hand and for
			// its item, so its colours have to be changed in both calls.
			things: (acts) => [
				motto("勤政爱民", "old"),
				moving("chuang_hu", pane, { idle2: still({ shows: gust }) })
					.at(-212, 258)
					.inSight(),
				thing("zuo_zhuo", table({ width: 130, height: 100 })).at(-302, -210),
				// Up there one sees them.
				thing("", board({ width: 110, height: 22 })).at(-312, 112),
				thing("hua_ping", blossomBranch).at(-304, 192).scaled(1.08).turned(25).hidden(),
				thing("ping_zi", icon("amphora", 88)).at(-318, 166).hidden(),
				nearer(
					person(
						"huang_shang",
						"man-beard",
						{ clothes: "robe", top: "gold", trim: "red", hat: emperorHat, holds: icon("scroll", 120) },
						{
							// He reads, and hasn't looked up yet.
							idle: posing(
								{ handL: [46, 74], handR: [40, 70], lean: -2, head: 8 },
								{ face: "calm", watches: "down left" },
							),
							pities: talk(),
							scolds: posing(
								{ handL: [70, 42], handR: [34, 56], lean: -3 },
								{ face: "angry", watches: "left" },
							),
						},
					)
						.at(282, -168)
						.scaled(0.98),
				),
				thing("you_zhuo", table({ width: 200, height: 110 })).at(268, -205),
				thing("bei_zi", quilt).at(217, -122).scaled(0.8).hidden(),
				thing("mi_dai", sackOfRice()).scaled(0.72).at(270, -112).hidden(),
				thing("xiang_lu", incenseBurner()).at(332, -108).scaled(0.8).hidden(),
				nearer(
					person(
						"huan_huan",
						"girl",
						{ clothes: "robe", top: "mint" },
						{
							idle: posing(
								{ handL: [46, 176], handR: [104, 104], lean: 5, head: -4 },
								{ face: "desperate", watches: "right" },
							),
							"4229_5": cry(),
						},
						{ shou_pa: { holds: rag("#f7a8bd", "#ffd3de"), holdsIn: "left" } },
					)
						.at(-252, -262)
						.scaled(1.06),
				),
				nearer(
					person(
						"wang_ye",
						"man",
						{ clothes: "robe", top: "purple", trim: "gold", features: false, hat: tired },
						{
							...acts("wang_ye"),
							// Away from his maid, whose tears are to be seen.
							later: turnedAway(watching("left", ail())),
							idle: posing(
								{ handL: [88, 262], handR: [92, 84], lean: -7, head: -6 },
								{ face: "shocked", watches: "up left" },
							),
							moans: posing({ handL: [22, 84], handR: [22, 58] }, { face: "sick", watches: "left" }),
							"4229_14": watching("left", kneel({ face: "sobbing" })),
							caught: posing({ handL: [40, 120], handR: [62, 190] }, { face: "shocked", watches: "right" }),
						},
						{
							ququ: { hat: triumphant },
							jiangbei: { holds: icon("trophy", 120) },
							xiang_nang: { wears: sachet },
							deng_zhao: { hat: shade },
						},
					)
						.at(22, -268)
						.scaled(1.24),
					1.1,
				),
			],
			tray: { columns: 6 },
			speaker: "wang_ye",
			items: {
				huaping: {
					look: "amphora",
					plays: shiver({ look: { hat: icon("amphora", 170) } }),
					hint: "花瓶给王爷，顶在头上",
					says: "头……头好重！抬不起来！",
				},
				huazhi: {
					look: blossomBranch,
					lands: { at: [0, 323], size: 37, on: "wang_ye", part: "face", look: redNose },
					plays: shiver({ face: "straining" }),
					hint: "花枝给王爷，凑近闻一闻",
					says: "阿嚏！这回是真的。",
				},
				chuanghu: {
					by: "tap",
					onto: "chuang_hu",
					plays: shiver(),
					hint: "点一下窗户，吹吹冷风",
					says: "太阳晒着，冷风吹着……鼻涕到位！",
				},
				huanhuan: {
					by: "tap",
					onto: "huan_huan",
					plays: think(),
					hint: "点一下绿衣服的丫鬟，让她哭",
					says: "哭大声点！想想上个月的工钱！",
				},
				beizi: {
					look: quilt,
					plays: sweat(),
					hint: "蓝被子给王爷，捂出汗",
					says: "三层棉被！脑门能煎鸡蛋了！",
				},
				shuji: {
					look: "books",
					lands: { at: [-128, -222], size: 84 },
					plays: shock,
					hint: "一摞书给王爷，别念出声",
					says: "书？！头疼！这个不用装！",
				},
				xiangnang: {
					look: sachet,
					plays: greet(),
					hint: "装着大蒜的香囊给王爷，熏走大夫",
					says: "大蒜香囊，三步之内没有人。",
				},
				dengzhao: {
					look: shade,
					plays: breathe({ face: "shy" }),
					hint: "红灯罩给王爷，照红脸",
					says: "脸红不红？……谁把我头点着了？",
				},
				midai: {
					look: sackOfRice(),
					plays: eat,
					hint: "米袋给王爷，塞一嘴",
					says: "唔唔……唔……本王唔行了……",
				},
				lazhu: {
					look: "candle",
					lands: { at: [0, 322], size: 86, on: "wang_ye", part: "face", look: rash },
					plays: shock,
					hint: "蜡烛给王爷，小心烫",
					says: "点几颗麻子……烫烫烫！",
				},
				chabei: { look: "teacup-without-handle", plays: dance, says: "一杯浓茶……哇！好精神！翻个跟头！" },
				shoupa: {
					look: rag("#f7a8bd", "#ffd3de"),
					plays: cheer({ face: "shocked" }),
					says: "擦擦汗……糟了，病全擦掉了！",
				},
				ququ: {
					look: champion,
					onto: AWAY,
					takesPress: true,
					lands: { at: [300, -227], size: 50 },
					says: "冠军先躲桌下！……可我脸色还是太好。",
				},
				jiangbei: {
					look: icon("trophy", 120),
					onto: AWAY,
					takesPress: true,
					lands: { at: [250, -219], size: 66 },
					says: "奖杯藏好了！病人得有病人的样子！",
				},
			},
			voices: { wang_ye: "man", huan_huan: "girl", huang_shang: "oldMan" },
			lines: {
				1: ["wang_ye", "我的蛐蛐赢了！……天怎么亮了？"],
				2: ["huan_huan", "皇上看您来了！趁他看奏折，快装病！"],
				14: ["huang_shang", "病得挺欢实？去边关吹吹风吧！"],
				15: ["huang_shang", "可怜的弟弟！朕这就去搬奏折，念给你听！"],
				21: ["huan_huan", "浓茶提神！哪有病人这么精神？"],
				22: ["huan_huan", "别擦！一擦，病就全没了！"],
				27: ["wang_ye", "我都病成这样了，怎么没人伤心？"],
				26: ["huan_huan", "王爷，就您一个人演？我也会！"],
				25: ["huan_huan", "屋里这么暖和，谁信您着凉？"],
				16: effect("drink", "4229_tea"),
				17: effect("brush", "4229_wipe"),
			},
		}),
	};
});
