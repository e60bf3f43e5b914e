import { TallOnly } from "../../game/scripts/toolkit/TallOnly";
import { Level4294 } from "../../game/subLevelCode4/Level4294";
import { combined } from "../kit/combined";
import { nod, portrait, posing, shake, shock, work } from "../kit/figures";
import { across } from "../kit/gradients";
import { icon } from "../kit/icons";
import { bulb, onCord } from "../kit/onCord";
import { cafe } from "../kit/places";
import { box, disc, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { LAMPLIGHT, shining, softLight } from "../kit/shining";
import { effect } from "../kit/sounds";
import { crack, door } from "../kit/things";
import { bananaPeel } from "../kit/things/bananaPeel";
import { banknotes } from "../kit/things/banknote";
import { binBag } from "../kit/things/cleaners";
import { thought } from "../kit/thought";
import { level } from "../level";
import { on, wearing } from "../scene/landing";
import { animal, moving, person } from "../scene/people";
import { exchanged, improves, spotScene } from "../scene/spotScene";
import { twoLooks } from "../scene/stage";
import { area, group, thing } from "../scene/thing";

export default level(Level4294, () => {
	/** It goes on above what is seen at first. */
	const roof = picture(
		"old roof",
		900,
		720,
		() =>
			box(0, 0, 900, 708, "#8b5a3c") +
			times(12, (i) => line(`M${i * 94 + 31} 0L${i * 94 - 90} 704`, "#6f4429", 7)) +
			box(0, 476, 900, 26, "#6f4429") +
			box(0, 476, 900, 8, "#9a6a48") +
			disc(600, 416, 62, "#5d3822") +
			disc(600, 416, 50, "#a9dcf5") +
			oval(588, 436, 30, 11, "#ffffff") +
			line("M600 366V466M550 416H650", "#5d3822", 8) +
			box(0, 700, 900, 20, "#5d3822"),
	);
	const leak = picture(
		{ name: "hole in the roof", flat: true },
		130,
		110,
		() =>
			shape("M6 46L30 18L52 26L76 4L98 24L126 40L104 66L112 88L72 80L48 104L38 76z", "#4a2c1b") +
			shape("M22 46L36 28L56 36L76 18L94 34L110 44L92 62L98 76L70 70L52 88L46 66z", "#9bdcff"),
	);

	/** It comes through the crack. */
	const draught = picture({ name: "wind through the crack", flies: true }, 190, 110, () =>
		line("M4 30H110Q142 30 140 12Q132 -2 118 10M14 56H156Q186 58 182 80Q170 96 156 82M2 82H86", "#bfe0ff", 8),
	);
	/** What falls through the hole in the roof. */
	const warmth = softLight("sunlight on the two", 800, 600, "#ffdf9e", 0.95);
	/** The sun comes in by the hole. */
	const beam = picture("sunbeam from the roof", 560, 760, () =>
		across(
			[
				[0, "#fff1b8", 0.85],
				[1, "#fff1b8", 0.15],
			],
			(fill) => shape("M20 0H120L560 700Q400 770 210 740z", fill),
		),
	);
	/** The floor reaches far back. */
	const floor = picture(
		"wide floor",
		900,
		760,
		() =>
			box(0, 0, 900, 760, "#b98a64") +
			box(0, 0, 900, 12, "#9c7250") +
			// Its boards run away from whoever looks.
			times(15, (i) => line(`M${450 + (i - 7) * 82} 12L${450 + (i - 7) * 236} 760`, "#9c7250", 5)) +
			line("M286 84H382M510 150H628M96 190H232M670 92H790M330 300H440", "#9c7250", 5),
	);

	const ENTRANCE = { width: 170, height: 290, color: "#7a5a8c" } as const;
	/** Who has heard of it, from the door on. */
	const QUEUE = [
		["dog", 120],
		["poodle", 170],
		["cat", 140],
		["dog", 180],
		["black-cat", 140],
		["poodle", 200],
		["goose", 130],
	] as const;

	/** What didn't go in any more lies on top and beside it. */
	const FULL_BIN = combined(
		icon("wastebasket", 116),
		[icon("fish-cake-with-swirl", 44), -26, 50],
		[bananaPeel(), 14, 54, 0.5],
		[icon("roll-of-paper", 40), 40, 44],
	);
	const CLEAN_BIN = combined(icon("wastebasket", 116), [binBag(), 28, -26, 0.6]);
	/** Where the peel lay the boards shine. */
	const SWEPT = combined(icon("broom", 140), [icon("sparkles", 54), 40, -40]);
	/** Nobody is to know what is in it. */
	const POCKET = (isFull: boolean) =>
		picture(
			`pocket ${isFull}`,
			70,
			74,
			() =>
				(isFull
					? box(14, 2, 40, 40, "#7cc48a", 3) + box(20, 8, 28, 12, "#cdeed2", 3)
					: shape("M16 26H54L58 2Q36 16 12 4z", "#ffffff")) +
				shape("M6 26H64V58Q62 70 48 72H22Q8 70 6 58z", "#4a4a5c") +
				box(6, 26, 58, 8, "#6c6c84", 3),
		);
	const PHONE = icon("mobile-phone", 84);
	/** His next level is more important. */
	const plays = posing(
		{ handL: [30, 110], handR: [44, 130], head: 4 },
		{ face: "happy", looks: "down", thing: PHONE },
	);
	const gives = posing({ handL: [96, 150], handR: [44, 130] }, { face: "shocked", thing: PHONE });
	const lacks = posing({ handL: [90, 120], handR: [90, 120] }, { face: "crying", thing: null });

	/** He has sat on it. */
	const BOX = picture(
		"squashed box",
		286,
		150,
		() =>
			shape("M14 40Q143 84 272 40L264 144H22z", "#c98f52") +
			shape("M14 40Q143 84 272 40L240 16Q143 44 46 16z", "#8a5b33") +
			shape("M14 40L46 16L12 2L0 28zM272 40L240 16L274 2L286 28z", "#dba768"),
	);

	/** The two of them. */
	const FAMILY = picture(
		{ name: "family portrait", tells: true },
		150,
		130,
		() =>
			box(0, 0, 150, 130, "#b5713f", 10) +
			box(12, 12, 126, 106, "#bfe6ff", 4) +
			hang(portrait("woman", 62), 44, 58) +
			hang(portrait("man", 62), 104, 58) +
			hang(icon("dog-face", 50), 75, 96),
	);

	/** That is what he calls a house by the sea. */
	const doubts = posing(
		{ handL: [74, 46], handR: [74, 46], lean: -3, head: -5 },
		{ face: "cross", watches: "right" },
	);

	const pleased = posing(
		{ handL: [74, 46], handR: [62, 150], head: 5 },
		{ face: "happy", thing: icon("bouquet", 130) },
	);

	/** It sits at his neck, before the middle of him. */
	const bowTie = picture("bow tie of a dog", 290, 110, () => hang(icon("ribbon", 66), 122, 50));

	return {
		row: {
			configId: 4294,
			levelName: "四面漏风的新家",
			title: "小两口的新家四面漏风！\n修好12处",
			time: 180,
			tipType: "E",
			lists: ["变身改造"],
		},
		card: { at: [10, 20], width: 660 },
		...spotScene(Level4294, {
			place: cafe({ ownLamp: true, only: [], wall: "#f2d3a2", floor: "#c99a6c" }),
			things: [
				thing("", roof).at(0, 800),
				// Others have found a home here, too.
				thing("niao_wo", icon("nest-with-eggs", 150)).at(-96, 728).with(TallOnly),
				thing("niao", icon("bird", 110)).at(-216, 716).with(TallOnly),
				thing("", floor).at(0, -325),
				twoLooks("men", door(ENTRANCE), door({ ...ENTRANCE, open: true })).at(268, 195),
				// The sky looks in.
				improves("wu_ding", leak, icon("umbrella", 120)).at(-270, 430),
				moving("feng", draught, { idle: shake({ length: 0.5 }) })
					.at(-148, 196)
					.turned(-6),
				improves("chuang", crack({ width: 130, height: 130 }), FAMILY).at(-292, 150),
				thing("", shining(onCord(bulb, 150), { ...LAMPLIGHT, reach: 700 })).at(30, 296),
				exchanged("cangyin", "fly", "butterfly", 96, 268, 80),
				thing("", warmth).at(10, -70),
				thing("beam", beam).at(-58, 60),
				improves("tong", icon("bucket", 130), icon("bathtub", 200)).at(-262, -20),
				// He sits on it.
				improves("zhihe", BOX, icon("couch-and-lamp", 330)).at(214, -190),
				group(
					"dui",
					QUEUE.map(([look, size], i) =>
						// The last one is still in the door.
						i
							? animal("", look, { size }).at(388 - i * 110, -520 + (i % 2) * 20)
							: thing("", icon(look, size)).at(268, 104),
					).reverse(),
				).hidden(),
				improves("laji", bananaPeel(), SWEPT).at(-315, -128),
				exchanged("laoshu", "rat", "cat", -300, -262, 116),
				improves("lajitong", FULL_BIN, CLEAN_BIN).at(30, -70),
				person(
					"nv",
					"woman",
					{ clothes: "overalls", top: "mint" },
					{ idle: doubts, idle2: pleased, stares: shock() },
				)
					.at(-172, -246)
					.scaled(1.02),
				wearing(
					person(
						"nan",
						"man",
						{ clothes: "shirt", top: "orange", pose: "sits", knees: "ahead" },
						{
							idle: plays,
							idle2: lacks,
							idle3: gives,
							idle4: work({ face: "happy", thing: icon("hammer", 110) }),
						},
					)
						.at(214, -250)
						.scaled(1.1),
					thing("koudai1", POCKET(true)).at(-44, 120),
					thing("koudai2", POCKET(false)).at(-44, 120).hidden(),
				),
				on("nan", area("koudai", 166, -122, 90, 90)),
				on("nan", area("shouji", 244, -28, 120, 150), "handR"),
				thing("qipao1", thought("video-game")).at(300, 196).scaled(1.25),
				thing("qipao2", thought("hammer")).at(300, 196).scaled(1.25).hidden(),
				thing("qian", banknotes()).at(120, -222).scaled(0.7).hidden(),
				animal(
					"gou",
					"dog",
					{ size: 200 },
					{ idle: posing({ tilt: 5, squash: -0.03 }, { watches: "up left" }), idle2: nod() },
					{ ribbon: { wears: bowTie } },
				).at(24, -300),
			],
			// Larger, she would hide his face.
			isFixed: true,
			tray: { columns: 6 },
			speaker: "nv",
			spots: {
				1: {
					look: FAMILY,
					onto: "chuang",
					hint: "全家福拖到左边墙上的裂缝，挡风",
					says: "挂张全家福！一个都不少。",
				},
				2: {
					look: "umbrella",
					onto: "wu_ding",
					hint: "雨伞拖到屋顶的破洞",
					says: "屋顶插把伞！晴天一收，就是天窗。",
				},
				3: {
					by: "tap",
					onto: "koudai",
					hint: "点一下男人腰上的蓝口袋，里面有私房钱",
					says: [["nan", "我的私房钱！……修，我修还不行吗！"]],
				},
				4: {
					look: "bouquet",
					onto: "nv",
					hint: "花束给生气的女人",
					says: "有花就不生气了！……活儿还得干。",
				},
				5: {
					look: "bathtub",
					onto: "tong",
					hint: "浴缸拖到左边的蓝水桶，换个大的",
					says: "桶换成浴缸！漏一天，就泡一天！",
				},
				6: {
					look: "broom",
					onto: "laji",
					hint: "扫帚拖到左边的香蕉皮，扫掉",
					says: "香蕉皮扫走了！不用滑着进门了。",
				},
				7: {
					look: binBag(),
					onto: "lajitong",
					hint: "黑垃圾袋拖到满出来的垃圾桶",
					says: "垃圾装好了！谁去倒？……石头剪刀布！",
				},
				8: {
					look: "butterfly",
					onto: "cangyin",
					hint: "蝴蝶拖到灯边的苍蝇，换掉它",
					says: "苍蝇走了，蝴蝶来了！",
				},
				9: {
					look: "cat",
					onto: "laoshu",
					hint: "小猫拖到左下的老鼠那儿",
					says: "小猫来了！老鼠先生连夜搬家。",
				},
				10: {
					look: "couch-and-lamp",
					onto: ["zhihe", "nan"],
					hint: "沙发给坐在纸箱上的男人",
					says: "沙发来了！纸箱光荣退休。",
				},
				11: { look: "ribbon", onto: "gou", hint: "红色领结给小狗戴上", says: "戴上领结，你有名字了：元宝！" },
				qipao2: { by: "tap" },
				12: {
					by: "tap",
					onto: "shouji",
					hint: "点一下男人手里的手机，没收",
					says: [
						["nan", "我的手机！我还没存档！"],
						["nan", "……咦，原来窗外有海。"],
					],
				},
			},
			voices: { nv: "woman", nan: "man" },
			cast: { nv: { nv: "woman", nan: "man" } },
			lines: {
				1: ["nv", "这就是你说的“海景房”？！"],
				15: effect("wind", "4294_wind"),
				18: ["nv", "这双手，像是扫地的吗？！"],
				19: ["nan", "我扫？我怕扫帚累着。"],
				20: ["nv", "好看！可小狗的脖子还光着呢。"],
				21: ["nan", "给我？是她在瞪我！"],
				22: ["nv", "一块皮，用得着这么大的袋子？"],
				23: ["nv", "桶都满了，扫进去也装不下！"],
				25: ["nv", "小鸟先住进来的，是邻居！"],
				24: ["nan", "想是想修，可手里还在打游戏呢！"],
				17: ["nan", "修好了！请朋友们来坐坐吧！"],
				16: ["nv", "……是请我们的朋友，不是狗的！"],
			},
		}),
	};
});
