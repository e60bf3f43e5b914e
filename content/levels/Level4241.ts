import type { Picture } from "../../engine";
import { Level4241 } from "../../game/subLevelCode4/Level4241";
import { combined } from "../kit/combined";
import {
	adore,
	breathe,
	cheer,
	dance,
	doll,
	type Face,
	FOLDED_ARMS,
	halfOf,
	point,
	posing,
	shock,
} from "../kit/figures";

import { type IconName, icon } from "../kit/icons";
import { laidOut } from "../kit/laidOut";
import { leftOnFloor, pair } from "../kit/pair";
import { oldRoom } from "../kit/places";
import { at, box, disc, drawing, hang, line, markup, picture, shape, times } from "../kit/shapes";
import { LAMPLIGHT, shining, softLight } from "../kit/shining";
import { effect } from "../kit/sounds";
import { bed, cage, cupboard, door, lantern, longArm, windowFrame } from "../kit/things";
import { consortHat, emperorHat } from "../kit/things/court";
import { vase } from "../kit/things/vase";
import { toned } from "../kit/toned";
import { level } from "../level";
import { grabber } from "../scene/grabber";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { improves, spotScene } from "../scene/spotScene";
import { group, thing } from "../scene/thing";

export default level(Level4241, () => {
	/** What was left in it is a lump by now. */
	const frozenCup = combined(icon("ice", 62), [toned(icon("hot-beverage", 76), "#dff1ff", 0.72), 0, -24]);
	const jewelBox = (inside: IconName) =>
		picture(
			`jewel box with ${inside}`,
			112,
			112,
			() =>
				box(10, 2, 92, 58, "#a8324a", 10) +
				box(18, 9, 76, 46, "#f7cdd6", 6) +
				hang(icon(inside, 74), 56, 46) +
				box(2, 64, 108, 46, "#bd3c56", 9) +
				box(2, 64, 108, 9, "#e0627a", 4) +
				disc(56, 78, 8, "#ffcf6a"),
		);
	const EMPEROR = { clothes: "robe", top: "gold", trim: "red", hat: emperorHat } as const;
	const CONSORT = { clothes: "robe", top: "pink", trim: "gold" } as const;

	/** Something under the ceiling. */
	const hangs = (what: Picture) =>
		picture({ name: `${what.name} under the ceiling`, flies: true }, 150, 190, () =>
			hang(what, 75, what.height / 2),
		);

	/** What she has slept in so far. */
	const coffin = picture(
		"coffin with a pillow",
		320,
		130,
		() =>
			shape("M6 44L44 10H286L316 44z", "#4a2c20") +
			box(36, 0, 92, 46, "#ffffff", 20) +
			// Her blanket is thin, and too short.
			shape(
				"M118 16Q170 2 222 18L236 44L228 78L210 66L192 80L172 66L152 80L134 66L114 76L108 44z",
				"#9fb6cf",
			) +
			line("M128 34H226M122 54H232", "#7f98b5", 5) +
			shape(
				"M0 42H112L116 60H114L112 76L134 66L152 80L172 66L192 80L210 66L228 78L236 42H320L296 130H24z",
				"#8a5a3c",
			) +
			shape("M236 42H320L317 56H234z", "#a9764f") +
			shape("M0 42H108V56H3z", "#a9764f") +
			line("M22 100H298", "#6a4029", 4) +
			[70, 250].map((x) => line(`M${x - 16} 86q16 26 32 0`, "#f2c45a", 7)).join("") +
			shape("M232 34L312 -22L336 -8L262 52z", "#b98a5f") +
			line("M246 38L322 -14", "#8a5a3c", 4),
	);
	/** Its light reaches every corner of the cold room. */
	const lit = shining(hangs(lantern()), { ...LAMPLIGHT, reach: 1500 });
	const flatSlippers = leftOnFloor("thong-sandal");
	const snowing = picture(
		{ name: "snow at the window", flat: true },
		200,
		230,
		() =>
			markup(windowFrame({ width: 200, height: 230, time: "dusk" })) +
			box(14, 14, 172, 194, "#b9cbd8", 6) +
			times(12, (i) => disc(30 + ((i * 53) % 144), 32 + ((i * 37) % 156), 7, "#ffffff")) +
			box(95, 12, 10, 196, "#ffffff"),
	);
	const warmer = picture(
		"hand warmer",
		100,
		110,
		() => at(16, 0, markup(icon("fire", 68))) + shape("M6 56H94Q92 106 66 108H34Q8 106 6 56z", "#c9953b"),
	);
	/** A portrait of the emperor that makes faces. */
	const portrait = (name: string, face: Face) =>
		thing(
			name,
			picture({ name: `${face} portrait`, tells: true }, 130, 150, () =>
				[
					box(0, 0, 130, 150, "#b8773f", 8),
					box(10, 10, 110, 130, "#f6e3b8", 4),
					at(-5, 12, markup(halfOf(`${face} emperor's bust`, doll("man-beard", { ...EMPEROR, face }))), 0.47),
				].join(""),
			),
		);

	/** They hang from whatever has an edge, until the sun looks in. */
	const icicles = drawing("icicles", 750, 330, () => {
		const row = (x: number, y: number, count: number) =>
			times(count, (i) => {
				const [wide, long] = [17 + ((i * 5) % 3) * 3, 26 + ((i * 37) % 50)];
				const left = x + i * 21;
				return (
					shape(`M${left} ${y}H${left + wide}L${left + wide * 0.55} ${y + long}z`, "#cfeafa") +
					shape(`M${left + 3} ${y}h5l2 ${long * 0.6}z`, "#ffffff")
				);
			});
		return row(26, 84, 9) + row(46, 246, 13) + row(558, 24, 9);
	});

	/** The only warm thing in the house, and the only one who stays with her. */
	const warms = posing(
		{ handL: [70, 120], handR: [112, 190], lean: -2, head: -4 },
		{ face: "freezing", watches: "right", thing: shining(icon("candle", 170), { ...LAMPLIGHT, reach: 700 }) },
	);

	return {
		row: {
			configId: 4241,
			levelName: "冷宫大改造",
			title: "冷宫冷得像冰箱！改造13处，最后请皇上",
			time: 180,
			tipType: "E",
		},
		card: { at: [90, 10], width: 560 },
		...spotScene(Level4241, {
			place: oldRoom({ only: [], wall: "#b9c6d0", floor: "#8d98a3", time: "night", ownLamp: true }),
			things: [
				motto("暖阁", "old"),
				improves("chuang_hu", snowing, combined(snowing, [icon("sun-with-face", 150), 0, 10])).at(-255, 210),
				improves("deng", hangs(icon("spider-web", 150)), lit).at(-70, 350),
				improves(
					"niao",
					combined(cage({ width: 140, height: 170 }), [icon("owl", 96), 0, -18]),
					combined(cage({ width: 140, height: 170 }), [icon("parrot", 96), 0, -18]),
				).at(288, 408),
				group(
					"taiyi",
					portrait("face1", "cross"),
					portrait("face2", "happy").hidden(),
					portrait("face3", "loving").hidden(),
					portrait("face4", "asleep").hidden(),
				)
					.size(130, 150)
					.at(62, 380),
				improves(
					"men",
					door({ width: 190, height: 400, color: "#a04a3c" }),
					door({ width: 190, height: 400, color: "#a04a3c", open: true }),
				).at(275, -130),
				thing("", cupboard({ width: 270, height: 200, drawers: true, color: "#9a6a4c" })).at(-196, -40),
				improves("hua", vase("wilted-flower"), vase("hibiscus")).at(-99, 54),
				improves("beizi", toned(icon("teapot", 84), "#dff1ff", 0.72), icon("teapot", 84)).at(-231, 54),
				improves("gouqishui", frozenCup, icon("hot-beverage", 76)).at(-161, 54),
				improves("guizi1", jewelBox("mouse-trap"), jewelBox("gem-stone")).at(-300, 54),
				improves("chuang", coffin, bed({ width: 320, height: 190, style: "old" })).at(-212, -165),
				improves("di", icon("rat", 100), icon("cat", 110)).at(-305, -262),
				improves("xiezi", flatSlippers, pair("womans-boot")).at(-196, -262),
				thing("icicles", icicles).at(0, 130),
				thing("", softLight("candlelight", 900, 900, "#ffb45e", 0.75)).at(80, 0),
				person(
					"huangshang",
					"man-beard",
					EMPEROR,
					{ idle: point({ side: "left" }), "4241_16": adore(), "4241_18": shock() },
					{ xing_li: { holds: icon("luggage", 140) }, xi_gua: { wears: icon("watermelon", 130) } },
				)
					.at(248, -206)
					.scaled(1.1)
					.hidden(),
				person(
					"nv1",
					"woman",
					{ clothes: "tunic", top: "grey" },
					{
						"4241_13": cheer(),
						"4241_14": dance(),
						later: breathe(),
						idle: posing({ ...FOLDED_ARMS, lean: 1, crouch: 12 }, { face: "freezing", watches: "down left" }),
						"4241_17": adore({ face: "shy" }),
					},
					{ shou: { holds: warmer }, yifu: { ...CONSORT, hat: consortHat } },
				)
					.at(226, -306)
					.scaled(1.38),
				person(
					"ya_huan",
					"girl",
					{ clothes: "tunic", top: "sky", hair: "black" },
					{ idle: warms, later: breathe() },
				)
					.at(-62, -312)
					.scaled(0.96),
				improves("zhuo_zi", icon("wood", 120), icon("pot-of-food", 130)).at(96, -318),
				grabber(longArm("#f8c8a4", "smooth", "#f5b730")),
			],
			tray: { columns: 7, cell: 96 },
			speaker: "nv1",
			spots: {
				1: {
					look: "bed",
					onto: "chuang",
					hint: "这张床，看着就不敢闭眼",
					says: "换张有被子的！原来那张……有盖子。",
				},
				2: { look: "womans-boot", onto: "xiezi", hint: "大冬天还穿拖鞋？", says: "棉靴！脚趾终于回来了。" },
				3: {
					look: "teapot",
					onto: "beizi",
					hint: "茶壶冻住了，换一壶热的",
					says: "有茶了！以前只有西北风。",
				},
				4: {
					look: "hot-beverage",
					onto: "gouqishui",
					hint: "杯子里冻成了块",
					says: "来杯热的！喝着喝着，人也解冻了。",
				},
				5: {
					look: "pot-of-food",
					onto: "zhuo_zi",
					hint: "木头可以烧，上面煮什么？",
					says: "火锅！冷宫的正确打开方式！",
				},
				6: { look: "hibiscus", onto: "hua", hint: "花比她还没精神", says: "开花了！比我先熬出头。" },
				7: {
					look: "gem-stone",
					onto: "guizi1",
					hint: "首饰盒里不该是夹子",
					says: "首饰！夹过老鼠的，擦擦。",
				},
				8: {
					look: "red-paper-lantern",
					onto: "deng",
					hint: "屋角黑漆漆的",
					says: "挂盏灯。蜘蛛这才发现，网织歪了。",
				},
				9: { look: "cat", onto: "di", hint: "有位室友，不交房租", says: "小主来抓鼠！……你们怎么在聊天？" },
				10: {
					look: "sun-with-face",
					onto: "chuang_hu",
					hint: "窗外永远在下雪",
					says: "画个太阳！望日止冷。",
				},
				11: {
					look: "parrot",
					onto: "niao",
					hint: "找只会说好话的鸟",
					says: "快学：“皇上英明！”\n……“黄瓜英明！”",
				},
				12: {
					look: warmer,
					onto: ["nv1", "ya_huan"],
					hint: "手冻僵了，先暖一暖",
					says: "抱个火炉，手能动了！",
				},
				13: {
					look: laidOut(CONSORT),
					onto: "nv1",
					hint: "见皇上，换身衣服",
					says: "这身好看！就是有点……透风。",
				},
				14: { look: "key", onto: "men", hint: "暖和了，再请人进来", says: "皇上请进！小心，里面热！" },
				taiyi: { by: "tap" },
			},
			voices: { nv1: "woman", huangshang: "oldMan" },
			lines: {
				37: ["nv1", "还没暖和！皇上会冻成冰棍！"],
				30: ["nv1", "这火是暖手的！木头上，先架口锅！"],
				31: ["nv1", "一杯顶一壶？冻住的是茶壶！"],
				32: ["nv1", "一壶顶一杯？冻住的是杯子！"],
				33: ["nv1", "锅比茶壶还大！壶得换壶。"],
				34: ["nv1", "这不是钻石，是冻住的水！来杯热的！"],
				38: ["nv1", "先放回首饰盒！……盒里怎么有个老鼠夹？"],
				35: ["nv1", "那是老鼠夹！我的首饰盒里，就剩它了。"],
				1: ["nv1", "阿嚏！冷宫，是真的冷啊……"],
				2: ["nv1", "皇上今天路过！先把这儿弄暖和！"],
				17: ["huangshang", "这么冷？！正好，朕的西瓜放这儿！"],
				18: ["huangshang", "真暖和！朕的寝宫漏风，朕搬过来了！"],
				21: ["nv1", "皇上……那您睡有盖子的那张？"],
				19: effect("wind", "4241_wind"),
				20: ["huangshang", "你也搬走，别占了西瓜的地方！"],
			},
		}),
	};
});
