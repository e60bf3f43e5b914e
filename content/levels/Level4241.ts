/*
 * Builds a puzzle in which an icy palace room is made warm piece by piece until the emperor can be
 * asked in. An object that changes is given to improves under a name, as a cold picture and a warm
 * one, and a numbered spot pairs an item with the names it may be dropped on. The hints ask for
 * some order: the hammer has to open the small wardrobe before the dress can be handed over, the
 * doctor must be tapped until he holds up the lantern, and the key comes last. spotScene joins
 * room, spots and lines, and its result is spread beside row and card.
 */
import type { Picture } from "../../engine";
import { Level4241 } from "../../game/subLevelCode4/Level4241";
import { combined } from "../kit/combined";
import {
	adore,
	breathe,
	FOLDED_ARMS,
	greet,
	inTwoHands,
	point,
	posing,
	type Stance,
	shock,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { laidOut } from "../kit/laidOut";
import { leftOnFloor, pair } from "../kit/pair";
import { oldRoom } from "../kit/places";
import {
	at,
	box,
	disc,
	drawing,
	faint,
	hang,
	line,
	markup,
	oval,
	picture,
	shape,
	times,
} from "../kit/shapes";
import { LAMPLIGHT, shining, softLight } from "../kit/shining";
import { effect } from "../kit/sounds";
import { bed, cupboard, door, ginseng, lantern, longArm, table, windowFrame } from "../kit/things";
import { consortHat, emperorHat, officialHat } from "../kit/things/court";
import { vase } from "../kit/things/vase";
import { toned } from "../kit/toned";
import { written } from "../kit/written";
import { level } from "../level";
import { grabber } from "../scene/grabber";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { improves, spotScene } from "../scene/spotScene";
import { thing } from "../scene/thing";

/**
 * gojiTea, pillow, novel and warmer each serve twice, as the item of a spot and as what then
 * appears in the room or in her hands. One constant for both keeps the dragged thing and the
 * result alike. lantern and the bed are called or named separately in the two places, so a change
 * to them has to be made twice.
 */
export default level(Level4241, () => {
	/** What was left in it is a lump by now. */
	const frozenCup = combined(icon("ice", 62), [toned(icon("hot-beverage", 76), "#dff1ff", 0.72), 0, -6, 0.6]);
	// The berry fills its 14 by 20 exactly: centre 7, 10 with radii 7 and 10. The pale spot at 5,
	// 6 lies up and to the left as a gloss. gojiTea sets it on the pot three times, so one change
	// here alters all three berries.
	const goji = picture(
		"goji berry",
		14,
		20,
		() => oval(7, 10, 7, 10, "#e0322f") + oval(5, 6, 2, 3, "#ffb0a0"),
	);
	/** Its berries are painted on it. */
	const gojiTea = combined(
		toned(icon("teapot", 84), "#f7e3bd", 0.6),
		...[
			[-12, 2],
			[4, -10],
			[14, 4],
		].map(([x = 0, y = 0]) => [goji, x, y] as const),
	);
	/** There is nothing on it. */
	const bare = table({ width: 190, height: 74, color: "#a8673c" });
	// Reuses bare, so the table itself is the same before and after. It is put at y 96, and 96 +
	// 74 = 170 brings its feet to the lower edge. The pot is centred, 34 + 61 = 95 being half of
	// 190, and it reaches down to 9 + 122 = 131, over the table top, so that it stands on the
	// table and doesn't float above it.
	const laid = picture(
		"table with a hot pot",
		190,
		170,
		() => at(0, 96, markup(bare)) + at(34, 9, markup(icon("pot-of-food", 122))),
	);
	/** Her wardrobe, small as it is: its doors have been frozen together since the winter before last, with a sleeve between them. */
	const wardrobe = (isFrozen: boolean) =>
		picture(
			`small wardrobe ${isFrozen}`,
			150,
			150,
			() =>
				box(12, 0, 126, 14, "#ffcf6a", 5) +
				box(18, 10, 114, 132, "#a8324a", 6) +
				box(24, 140, 16, 10, "#7a2438", 3) +
				box(110, 140, 16, 10, "#7a2438", 3) +
				(isFrozen
					? [24, 77]
							.map((x) => box(x, 18, 49, 118, "#c9465f", 4) + box(x + 8, 28, 33, 98, "#a8324a", 3))
							.join("") +
						disc(67, 76, 5, "#ffcf6a") +
						disc(83, 76, 5, "#ffcf6a") +
						shape("M68 92H82L90 130Q75 138 60 130z", "#ff9ec2") +
						line("M61 128Q75 136 89 128", "#ffcf6a", 6) +
						faint(0.24, box(12, 4, 126, 138, "#bfe6fb", 10)) +
						shape(
							"M8 16Q12 -2 75 -2T142 16Q130 12 120 22Q108 34 96 20Q82 10 72 24Q60 38 48 22Q36 12 28 26Q16 30 8 16z",
							"#f4fcff",
						) +
						shape("M20 84H58L52 104L44 86L36 114L28 86L22 98zM96 84H130L126 106L118 86L108 98z", "#e4f6ff") +
						line("M28 132L50 108M38 136L64 110", "#ffffff", 5)
					: box(26, 18, 98, 118, "#5a1c2c", 4) +
						line("M28 36H122", "#ffcf6a", 5) +
						line("M58 36V46L46 56H70L58 46M94 36V46L82 56H106L94 46", "#e8c79a", 4) +
						// Both doors stand open.
						shape("M26 16L10 26V148L26 138zM124 16L140 26V148L124 138z", "#c9465f") +
						disc(14, 84, 4, "#ffcf6a") +
						disc(136, 84, 4, "#ffcf6a")),
		);
	/** Cold jokes, and what everybody talks about. */
	const jokes = combined(icon("blue-book", 104), [icon("snowflake", 44), 4, 6]);
	// Laid out just like jokes, with a book of 104 and a sign of 44 at 4, 6, so the swap at shu
	// changes the colour and the sign but not the size. Keep the two in step.
	const novel = combined(icon("orange-book", 104), [icon("fire", 44), 4, 6]);
	// Takes the place of the brick at zhentou, which lies across the bed. Because the two things
	// overlap, spots 1 and 9 each name both chuang and zhentou, with their own target first.
	const pillow = picture(
		"pillow",
		110,
		64,
		() =>
			box(0, 2, 110, 60, "#f2557a", 24) +
			box(7, 7, 96, 44, "#ff9db8", 20) +
			line("M24 42q30 10 62 0", "#ffd3de", 5),
	);
	// The hat is part of it because he has no second outfit in this level; his three poses are all
	// struck in these clothes.
	const EMPEROR = { clothes: "robe", top: "gold", trim: "red", hat: emperorHat } as const;
	// It has no hat on purpose of use: laidOut shows the robe alone as the item of spot 13, and
	// yifu adds consortHat when nv1 wears it. A hat put in here would be handed to laidOut as
	// well.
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
	const lit = shining(
		picture(
			{ name: "lantern under the sign", flies: true },
			150,
			290,
			() => box(73, 6, 4, 104, "#8b5a3c") + disc(75, 10, 9, "#b9743c") + hang(lantern(), 75, 195),
		),
		{ ...LAMPLIGHT, reach: 1500 },
	);
	// Starting state of xiezi. A pair of boots replaces it at the same place, while the tray shows
	// a single boot icon.
	const flatSlippers = leftOnFloor("thong-sandal");
	// Used for the snowy window and again, without its pane, for the frame laid over the sun. The
	// picture of the snow repeats 200 and 230 as plain numbers, so a new size has to be entered
	// there too.
	const pane = { width: 200, height: 230, time: "dusk" } as const;
	// The pale box hides the dusk view, and the flakes go on top of it. The remainders keep their
	// centres within 30 to 173 and 32 to 187, so with a radius of 7 they stay inside the box. For
	// i = 3 that gives 30 + 15 = 45 and 32 + 111 = 143. Nothing is random, so the pattern is the
	// same at each drawing. The middle bar comes last because a flake such as i = 4, at 98, 180,
	// would otherwise lie over it.
	const snowing = picture(
		{ name: "snow at the window", flat: true },
		200,
		230,
		() =>
			markup(windowFrame(pane)) +
			box(14, 14, 172, 194, "#b9cbd8", 6) +
			times(12, (i) => disc(30 + ((i * 53) % 144), 32 + ((i * 37) % 156), 7, "#ffffff")) +
			box(95, 12, 10, 196, "#ffffff"),
	);
	// The fire is drawn first and the bowl after it: the flame reaches down to 68 and the bowl
	// starts at 56, so the lowest 12 are hidden and the fire seems to burn inside. It is centred,
	// 16 + 34 being half of 100.
	const warmer = picture(
		"hand warmer",
		100,
		110,
		() => at(16, 0, markup(icon("fire", 68))) + shape("M6 56H94Q92 106 66 108H34Q8 106 6 56z", "#c9953b"),
	);
	/** They hang from whatever has an edge, until the sun looks in. */
	const icicles = drawing("icicles", 750, 330, () => {
		// Hangs count icicles from the line at height y, going right from x. Their shapes follow
		// from i alone, so each row begins with the same sequence.
		const row = (x: number, y: number, count: number) =>
			times(count, (i) => {
				// The remainders give an uneven look that stays the same at each drawing. Widths
				// are 17, 20 or 23 and lengths run from 26 to 75. For i = 1, 5 % 3 = 2 makes the
				// width 17 + 6 = 23, and the length is 26 + 37 = 63.
				const [wide, long] = [17 + ((i * 5) % 3) * 3, 26 + ((i * 37) % 50)];
				// The step of 21 is less than the greatest width, so an icicle 23 wide runs 2 into
				// its neighbour, while one of 17 leaves a gap of 4.
				const left = x + i * 21;
				// The tip lies at 0.55 of the width, a little off the middle. In the first row i =
				// 1 has left 47, so its tip is at about 59.7 across and 84 + 63 = 147 down. The
				// white sliver starts 3 in from the left and runs down 0.6 of the length as a
				// gleam, so it has to come second.
				return (
					shape(`M${left} ${y}H${left + wide}L${left + wide * 0.55} ${y + long}z`, "#cfeafa") +
					shape(`M${left + 3} ${y}h5l2 ${long * 0.6}z`, "#ffffff")
				);
			});
		// The rows belong to the window, the cupboard and the door. With the 750 wide drawing
		// centred on x 0, the starts 26, 46 and 558 become -349, -329 and 183, close to the left
		// edges of those three, so moving one of them means changing its row. The longest possible
		// icicle in the second row ends at 246 + 75 = 321, inside 330, and the last one in the
		// third ends at 746, inside 750.
		return row(26, 84, 9) + row(46, 246, 13) + row(558, 24, 9);
	});

	/** The only warm thing in the house, and the only one who stays with her. */
	const warms = posing(
		{ handL: [70, 120], handR: [112, 190], lean: -2, head: -4 },
		{ face: "chilled", watches: "right", thing: shining(icon("candle", 170), { ...LAMPLIGHT, reach: 700 }) },
	);

	/** He has it with him, on a strap. */
	const medicineBox = picture(
		"medicine box",
		250,
		250,
		() =>
			line("M176 6L62 150", "#8a5427", 10) +
			box(10, 146, 104, 88, "#b9743c", 10) +
			box(10, 146, 104, 24, "#d9975a", 10) +
			box(52, 160, 20, 18, "#ffcf6a", 4) +
			disc(62, 204, 25, "#fff3df") +
			written("药", 62, 204, 38, "#b3312c"),
	);
	/** It is full of such things. */
	const SHOWS: Stance = { handL: [70, 120], handR: [128, 176], head: 4 };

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
				improves(
					"chuang_hu",
					snowing,
					combined(
						snowing,
						[icon("sun-with-face", 150), 0, 10],
						[windowFrame({ ...pane, pane: false }), 0, 0],
					),
				).at(-255, 210),
				improves("deng", hangs(icon("spider-web", 150)), lit).at(-70, 350),
				improves(
					"men",
					door({ width: 190, height: 400, color: "#a04a3c" }),
					door({ width: 190, height: 400, color: "#a04a3c", open: true }),
				).at(275, -130),
				thing("", cupboard({ width: 270, height: 200, drawers: true, color: "#9a6a4c" })).at(-196, -40),
				improves("hua", vase("wilted-flower"), vase("hibiscus")).at(-99, 54),
				improves("beizi", frozenCup, icon("hot-beverage", 76)).at(-161, 54),
				improves("gouqishui", toned(icon("teapot", 84), "#dff1ff", 0.72), gojiTea).at(-231, 54),
				improves("guizi1", wardrobe(true), wardrobe(false)).at(-300, 54).scaled(0.85),
				improves("chuang", coffin, bed({ width: 320, height: 190, style: "old" })).at(-212, -165),
				improves("zhentou", icon("brick", 84), pillow).at(-300, -72),
				improves("shu", jokes, novel).at(-310, -266),
				improves("xiezi", flatSlippers, pair("womans-boot")).at(-196, -262),
				thing("icicles", icicles).at(0, 130),
				thing("", softLight("candlelight", 900, 900, "#ffb45e", 0.75)).at(80, 0),
				person("huangshang", "man-beard", EMPEROR, {
					idle: point({ side: "left" }),
					"4241_16": adore(),
					"4241_18": shock(),
				})
					.at(186, -196)
					.scaled(1.05)
					.hidden(),
				person(
					"gonggong",
					"man-bald",
					{ clothes: "robe", top: "teal", trim: "gold", hat: officialHat },
					{ "4241_16": greet() },
					{ xing_li: { holds: icon("luggage", 140) }, xi_gua: { holds: icon("watermelon", 130) } },
				)
					.at(312, -262)
					.scaled(0.85)
					.hidden(),
				person(
					"nv1",
					"woman",
					{ clothes: "tunic", top: "grey" },
					{
						// Both hands hold the fire before her: farther out nobody would see it.
						"4241_13": posing({ lean: 3 }, { face: "happy" }),
						"4241_14": posing({ lean: 3 }, { face: "happy" }),
						later: breathe(),
						idle: posing({ ...FOLDED_ARMS, lean: 1, crouch: 12 }, { face: "chilled", watches: "down left" }),
						"4241_17": posing(
							{ handL: [60, 90], handR: [90, 150], lean: 6, head: 8 },
							{ face: "shy", carries: true },
						),
					},
					{ shou: { holds: inTwoHands(warmer, 0.42, 0.24) }, yifu: { ...CONSORT, hat: consortHat } },
				)
					.at(226, -306)
					.scaled(1.38),
				person(
					"taiyi",
					"old-man",
					{ clothes: "robe", top: "navy", trim: "sky", hat: officialHat, wears: medicineBox },
					{
						idle: warms,
						idle2: posing(SHOWS, { face: "sad", thing: icon("sewing-needle", 110) }),
						idle3: posing(SHOWS, { face: "sad", thing: ginseng() }),
						idle4: posing(SHOWS, { face: "happy" }),
					},
					{ deng_long: { holds: lantern({ height: 150 }) } },
				)
					.at(-52, -306)
					.scaled(0.92),
				improves("zhuo_zi", bare, laid).at(96, -318),
				grabber(longArm("#f8c8a4", "smooth", "#f5b730")),
			],
			tray: { columns: 7, cell: 96 },
			speaker: "nv1",
			spots: {
				1: {
					look: "bed",
					onto: ["chuang", "zhentou"],
					hint: "新床拖到枕着砖头的旧床",
					says: "换张有被子的！原来那张……有盖子。",
				},
				2: {
					look: "womans-boot",
					onto: ["xiezi", "nv1"],
					hint: "靴子拖到地上的拖鞋，暖暖脚",
					says: "棉靴！脚趾终于回来了。",
				},
				3: {
					look: "hot-beverage",
					onto: ["beizi", "nv1"],
					hint: "热茶拖到茶壶旁边结冰的杯子",
					says: "来杯热的！喝着喝着，人也解冻了。",
				},
				4: {
					look: gojiTea,
					onto: ["gouqishui", "nv1"],
					hint: "枸杞茶拖到柜子上结冰的茶壶",
					says: "枸杞水！以前只有西北风。",
				},
				5: {
					look: "pot-of-food",
					onto: ["zhuo_zi", "nv1"],
					hint: "火锅拖到前面的空桌子",
					says: "火锅！冷宫的正确打开方式！",
				},
				6: { look: "hibiscus", onto: "hua", hint: "鲜花拖到柜子上蔫了的花", says: "开花了！比我先熬出头。" },
				7: {
					look: "hammer",
					onto: "guizi1",
					hint: "锤子拖到冻住的小衣柜",
					says: "冰敲开了！我的漂亮衣服，还活着！",
				},
				8: {
					look: "sun-with-face",
					onto: "chuang_hu",
					hint: "太阳拖到窗户上，赶走雪",
					says: "画个太阳！望日止冷。",
				},
				9: {
					look: pillow,
					onto: ["zhentou", "chuang"],
					hint: "软枕头拖到床上的砖头",
					says: "软枕头！砖头睡久了，头都方了。",
				},
				10: {
					look: novel,
					onto: ["shu", "nv1"],
					hint: "橙色的书拖到地上的蓝书",
					says: "《冷笑话》换成《热闹》！心里暖了。",
				},
				11: {
					look: lantern({ height: 150 }),
					onto: "deng",
					hint: "连点太医，等他举起灯笼，把灯笼拖到墙上的蜘蛛网",
					says: "挂盏灯！蜘蛛这才发现，网织歪了。",
				},
				12: {
					look: warmer,
					onto: ["nv1", "taiyi"],
					hint: "火炉给娘娘，暖暖手",
					says: "抱个火炉，手能动了！",
				},
				13: {
					look: laidOut(CONSORT),
					onto: "nv1",
					hint: "先用锤子敲开冻住的小衣柜，再把里面的衣服给娘娘",
					says: "这身好看！就是有点……透风。",
				},
				14: {
					look: "key",
					onto: "men",
					hint: "其他都改完了，最后把钥匙拖到门上",
					says: "皇上请进！小心，里面热！",
				},
				taiyi: { by: "tap" },
			},
			voices: { nv1: "woman", huangshang: "man", gonggong: "boy", taiyi: "oldMan" },
			lines: {
				37: ["nv1", "还没暖和！皇上会冻成冰棍！"],
				30: ["nv1", "这火是暖手的，煮不了东西！"],
				31: ["nv1", "一杯顶一壶？不够喝！"],
				32: ["nv1", "一壶哪塞得进杯子！"],
				33: ["nv1", "锅比杯子大多了！放不下！"],
				34: ["nv1", "别敲！茶壶会碎的！"],
				35: ["nv1", "枕着站？我又不是马！"],
				36: ["nv1", "太医，您的药箱里，还有什么？"],
				38: ["nv1", "那是我的衣柜，冻了整整两年！"],
				41: ["nv1", "衣柜没上锁！这是大门的钥匙。"],
				39: ["nv1", "蜘蛛住那儿，天一黑就迷路！"],
				40: ["taiyi", "老臣自己带着药箱呢！"],
				22: ["taiyi", "老臣……还是先烤烤火。"],
				23: ["taiyi", "蜡烛得烤火！……针？冻弯了。再找找！"],
				24: ["taiyi", "人参？……冻成冰棍了。再找找！"],
				25: ["taiyi", "灯笼？……这也算一味药！"],
				1: ["nv1", "阿嚏！冷宫，是真的冷啊……"],
				2: ["nv1", "皇上今天路过！先把这儿弄暖和！"],
				17: ["huangshang", "这么冷？！正好，朕的西瓜放这儿！"],
				18: ["huangshang", "真暖和！朕的寝宫漏风，朕搬过来了！"],
				21: ["nv1", "皇上……那您睡有盖子的那张？"],
				19: effect("wind", "4241_wind"),
				20: ["gonggong", "娘娘请搬走，别占了西瓜的地方！"],
			},
		}),
	};
});
