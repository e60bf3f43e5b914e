import { Level4205 } from "../../game/subLevelCode4/Level4205";
import { combined } from "../kit/combined";
import {
	adore,
	cheer,
	cry,
	dance,
	headphones,
	keeping,
	type Motions,
	motion,
	nod,
	phone,
	posing,
	rage,
	shake,
	shock,
	sleep,
	swing,
	think,
	work,
} from "../kit/figures";
import { grip } from "../kit/handle";
import { icon } from "../kit/icons";
import { classroom, floorOf } from "../kit/places";
import { at, box, disc, faint, line, picture, shape, times } from "../kit/shapes";
import { softLight } from "../kit/shining";
import { effect } from "../kit/sounds";
import { desk, lightSwitch } from "../kit/things";
import { glassOfWater } from "../kit/things/glassOfWater";
import { level } from "../level";
import { dimmed } from "../scene/dimmed";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { moving, person } from "../scene/people";
import { thing } from "../scene/thing";
import { veil } from "../scene/veil";

export default level(Level4205, () => {
	/** A window full of sun, and its curtain. */
	const curtain = (isDrawn: boolean) =>
		picture(
			`curtain ${isDrawn}`,
			190,
			250,
			() =>
				box(6, 16, 178, 214, "#ffffff", 8) +
				box(18, 28, 154, 190, "#a9e0ff", 4) +
				disc(110, 92, 36, "#ffd34e") +
				box(89, 28, 12, 190, "#ffffff") +
				times(isDrawn ? 7 : 2, (i) => box(4 + i * 26, 10, 28, 232, i % 2 ? "#5fb86a" : "#7cd07c", 8)) +
				box(0, 0, 190, 14, "#9a6238", 6),
		);
	/** What a bucket of water leaves on somebody. */
	const wet = picture("drops", 190, 150, () =>
		[
			[18, 40],
			[64, 8],
			[118, 12],
			[168, 46],
			[8, 96],
			[176, 104],
		]
			.map(([x, y]) => shape(`M${x} ${y}q14 20 0 30q-14 -10 0 -30z`, "#4fb4f0"))
			.join(""),
	);

	const emptyGlass = picture(
		"empty glass",
		92,
		92,
		() => shape("M16 6H76L68 88H24z", "#cfeeff") + line("M62 16L57 76", "#ffffff", 6),
	);
	const alarm = combined(icon("mobile-phone", 92), [icon("alarm-clock", 44), 0, 4]);

	/** In the middle of the sum, with the chalk still on the board. */
	const NODDED_OFF = posing(
		{ handL: [122, 226], handR: [52, -4], lean: 6, head: 12 },
		{ face: "asleep", carries: true },
	);
	/** High before the blackboard, above the heads of the back row. */
	const raises: typeof cheer = (options) =>
		keeping(cheer({ ...options, side: "left" }), { handL: [136, 290], handR: [58, 0] });
	/** One hand on his hip, so that nobody behind him is hidden. */
	const scolds = keeping(rage({ look: { hat: wet } }), { handL: [40, 50], handR: [64, 290] });
	/** He holds it over the desk, where nobody is to see it. */
	const giggles = motion(1.2, { face: "laughing", thing: icon("orange-book", 100) }, (share, _, length) => ({
		headUp: 3 * swing(share, length, 0.3),
		head: 4 * swing(share, length, 1.2),
		handL: [30, 150],
		handR: [66, 142],
	}));
	/** It has grown in at the window, and somebody lives on it. */
	const branch = picture(
		{ name: "branch with a caterpillar", held: grip(-0.4, 0.3) },
		190,
		110,
		() =>
			line("M6 88Q80 78 176 34M92 72L122 92", "#8a5a35", 10) +
			[
				[52, 77, -20],
				[120, 91, 84],
				[174, 35, 24],
			]
				.map(([x, y, turn]) => at(x, y, shape("M0 0Q-18 -18 0 -40Q18 -18 0 0z", "#6dbb55"), 0.9, turn))
				.join("") +
			times(5, (i) => disc(92 + i * 14, 54 - i * 7 - (i % 2) * 5, 11, i % 2 ? "#c5e05a" : "#a4c93a")) +
			disc(150, 17, 3, "#2b211c") +
			disc(157, 19, 3, "#2b211c") +
			line("M148 10L144 0M158 10L164 1", "#6b8a24", 3),
	);
	const bracket = picture(
		"bell's bracket",
		74,
		30,
		() => box(31, 8, 12, 22, "#7a4a2c", 4) + box(0, 0, 74, 13, "#9a6238", 6),
	);
	const schoolroom = () => classroom({ seed: 7, only: ["board"] });
	const skirting = picture(
		"skirting",
		900,
		30,
		() => box(0, 0, 900, 30, "#a9744c") + box(0, 0, 900, 8, "#c9956b"),
	);
	/** A pupil behind a desk. */
	const DESK = desk({ width: 190, height: 112 });
	const seat = (x: number, y: number, scale = 1) => thing("", DESK).at(x, y).scaled(scale);
	/** Everybody is glad when it rings again. */
	const pupil = (motions: Motions): Motions => ({ ...motions, cheers: cheer() });

	/** What he has written before he fell asleep. */
	const chalked = picture(
		{ name: "chalk marks on the blackboard", flat: true, furnishes: true },
		230,
		150,
		() =>
			line(
				"M12 26l14 -12v60M46 44h34M63 27v34M100 26l14 -12v60M134 36h34M134 54h34M186 32q4 -20 22 -18q20 4 14 24q-4 10 -16 18v8M206 76v1",
				"#eaf6ee",
				7,
			) +
			faint(
				0.7,
				line(
					"M14 112h90M14 132h64M150 138a24 24 0 1 1 1 0M142 112l8 3M166 112l-8 3M146 126q8 6 16 0",
					"#eaf6ee",
					5,
				),
			),
	);

	return {
		row: {
			configId: 4205,
			levelName: "下课铃响了",
			title: "下课铃响了，没人听见！\n让开小差的同学都回神",
			time: 120,
			tipType: "E",
		},
		card: { at: [0, 190], width: 750 },
		...itemScene(Level4205, {
			place: schoolroom(),
			things: (acts) => [
				// Seen from farther up, so that the rows at the back stand on it as well.
				thing("", floorOf(schoolroom())).at(0, -380).scaled(1, 1.306),
				thing("", skirting).at(0, 104),
				motto("好好学习，天天向上", "red", -30),
				thing("2chuanlian2", curtain(true)).at(-280, 320).hidden(),
				thing("2chuanlian1", curtain(false)).at(-280, 320),
				thing(
					"cl",
					picture("window place", 190, 220, () => ""),
				).at(-280, 330),
				thing("", chalked).at(-84, 340).scaled(0.85),
				thing("kg", lightSwitch()).at(325, 306),
				thing("", bracket).at(325, 450),
				moving("xiakeling", icon("bell", 90), { "4205_1": shake({ length: 0.5 }) }).at(325, 398),
				person(
					"2jingzi",
					"woman-blonde-hair",
					{ top: "pink" },
					pupil({ ...acts("2jingzi"), idle: adore({ thing: icon("mirror", 110) }), idle4205_2: nod }),
				)
					.at(-310, 6)
					.scaled(0.56),
				seat(-310, 20, 0.72),
				person(
					"3shouji",
					"man-curly-hair",
					{ top: "green" },
					pupil({
						...acts("3shouji"),
						idle: phone({ thing: icon("mobile-phone", 90) }),
						idle4205_3_2: work({ thing: icon("pencil", 90) }),
					}),
				)
					.at(-186, 6)
					.scaled(0.56),
				seat(-186, 20, 0.72),
				person(
					"5erji",
					"woman-curly-hair",
					{ top: "purple" },
					pupil({ ...acts("5erji"), idle: dance({ look: { hat: headphones() } }), idle4205_5_2: nod }),
				)
					.at(318, 6)
					.scaled(0.56),
				seat(318, 20, 0.72),
				person(
					"6manhua",
					"man-red-hair",
					{ top: "sky" },
					pupil({
						...acts("6manhua"),
						idle: giggles,
						idle4205_6_2: work({ thing: icon("blue-book", 110) }),
					}),
				)
					.at(-62, 6)
					.scaled(0.56),
				seat(-62, 20, 0.72),
				dimmed(-80, 270),
				person(
					"laoshi",
					"man-white-hair",
					{ clothes: "suit", top: "brown" },
					{ ...acts("laoshi"), idle: NODDED_OFF, idle2_nu: scolds },
				)
					.at(138, -60)
					.scaled(1.3),
				person(
					"4shuijiao",
					"boy",
					{ top: "red" },
					pupil({ ...acts("4shuijiao"), idle: sleep, idle4205_4_2: think() }),
				)
					.at(-176, -352)
					.scaled(1.2),
				thing("zhuo", DESK).at(-176, -312).scaled(1.6),
				person(
					"nvzhu",
					"girl",
					{ clothes: "frock", top: "navy", wears: icon("star", 50) },
					{
						idle: posing(
							{ handL: [152, 110], handR: [40, 172], lean: -3, head: 6 },
							{ face: "alarmed", watches: "left" },
						),
						idle4205_8: cry,
						cheers: cheer({ face: "happy" }),
					},
				)
					.at(200, -395)
					.scaled(1.12),
				thing("empty", emptyGlass).at(-284, -184).hidden(),
				veil("3guandeng1", "#1d1826", 158).above(10).hidden(),
				// His telephone lights up his face.
				thing("glow", softLight("light of a telephone", 190, 190, "#bfe9ff", 0.85))
					.at(-160, 190)
					.above(11)
					.hidden(),
			],
			tray: {},
			items: {
				cl: {
					by: "tap",
					plays: shock,
					hint: "点左边的窗帘，镜子就黑了",
					says: "窗帘一拉，镜子里只剩黑板了。",
				},
				kg: {
					by: "tap",
					plays: shock,
					hint: "点右边墙上的开关，关灯",
					says: "怎么全班都看我？……哦，我在发光。",
				},
				phone: {
					look: alarm,
					plays: shock,
					hint: "手机闹钟给打瞌睡的红衣男孩",
					says: "妈，早！……咦，你们怎么都在我家？",
				},
				radio: {
					look: "radio",
					plays: shake({ face: "shocked" }),
					hint: "收音机给戴耳机的女孩，换台",
					says: "怎么变成《九九乘法歌》了？！",
				},
				book: {
					look: "blue-book",
					plays: think,
					hint: "蓝课本给看漫画的红发男孩",
					says: "这集没有打架？……咦，方程挺好看。",
				},
				shuzhi: {
					look: branch,
					held: branch,
					at: [-296, 268],
					plays: raises,
					hint: "同学都回神了，就拿窗边的树枝挠老师",
					says: "谁挠我眉毛？！……虫子也来听课？",
				},
				"2jingzi": { by: "tap" },
				"3shouji": { by: "tap" },
				"5erji": { by: "tap" },
				"6manhua": { by: "tap" },
				xiakeling: { by: "tap" },
				"water>zhuo": {},
				water: {
					look: glassOfWater,
					at: [-284, -184],
					onto: "4shuijiao",
					plays: shock({ look: { hat: wet } }),
					says: "下雨了！！快收衣服！！",
				},
			},
			voices: {
				laoshi: "oldMan",
				"2jingzi": "woman",
				"3shouji": "man",
				"4shuijiao": "boy",
				"5erji": "girl",
				"6manhua": "man",
				nvzhu: "girl",
			},
			lines: {
				40: ["nvzhu", "对，放桌上，别碰着他！"],
				39: ["nvzhu", "泼水？会溅到老师身上的！"],
				1: ["nvzhu", "下课啦！……有人听见吗？"],
				2: ["nvzhu", "嘘！老师醒来看见你们这样，全班留堂！"],
				8: ["nvzhu", "好！都像样了！现在轮到老师了！"],
				10: ["laoshi", "谁在下雨？！……全班留堂，写检讨！"],
				16: ["laoshi", "全班都坐得这么直？好，下课！"],
				17: ["laoshi", "……等等！再讲最后一题！"],
				33: ["2jingzi", "别抢镜子！我还没照够呢！"],
				34: ["3shouji", "别动！马上就通关了！"],
				35: ["5erji", "啊？不摘！这歌太好听了！"],
				36: ["6manhua", "别拉！下一页就打起来了！"],
				37: ["nvzhu", "铃早响过了！谁也没听见！"],
				38: ["laoshi", "呼……铃响了……再睡一节……"],
				31: ["laoshi", "呼……这题……会游泳吗……"],
				32: ["laoshi", "呼……下一题……选枕头……"],
				12: effect("rustle", "4205_leaves"),
				13: effect("alarm", "4205_alarm"),
				14: effect("splash", "4205_splash"),
			},
		}),
	};
});
