/*
 * Lays out a level in which a spoilt girl spends a week in a farmhouse and must tick off eight
 * tasks before she may swap back with a boy. The drawings are built first as plain values, then
 * placed by id in the scene, where items and numbered lines of speech refer to the same ids. The
 * rules come from the imported Level4049, so an id here has to agree with what that class looks
 * up. The rows in DONE are also keys of the items, which ties a finished task to its tick on the
 * wall list.
 */
import { Level4049, tickOf } from "../../game/subLevelCode4/Level4049";
import {
	cheer,
	cry,
	FOLDED_ARMS,
	hop,
	nod,
	phone,
	portrait,
	posing,
	shock,
	walk,
	work,
} from "../kit/figures";

import { icon } from "../kit/icons";
import { oldRoom } from "../kit/places";
import { box, disc, hang, line, markup, oval, picture, shape } from "../kit/shapes";
import { board, fridge, hole, jar, shutters } from "../kit/things";
import { banknotes } from "../kit/things/banknote";
import { kettle } from "../kit/things/utensils";
import { otherWay } from "../kit/turned";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { group, thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";
import { words } from "../scene/words";

/**
 * The callback builds the drawings before it returns, because the returned scene refers to them.
 * An id such as "money>podong" is spelled in DONE, in the items and through tickOf, so rename it
 * in these places together.
 */
export default level(Level4049, () => {
	// Later pieces paint over earlier ones: the sky fills the whole opening and the field then
	// covers it from y 118 down. The size equals that of AJAR, and both are placed at (-195, 232),
	// so the shutters cover the view exactly. Resize or move one and the other must follow.
	const VIEW = picture(
		"view of the fields",
		360,
		270,
		() =>
			box(0, 0, 360, 270, "#8a5a3a", 10) +
			box(12, 12, 336, 246, "#9fdcf7", 6) +
			box(12, 118, 336, 140, "#8ccb6a", 6),
	);
	/** The harvest is pushing in. */
	const AJAR = picture(
		"shutters that don't close",
		360,
		270,
		() =>
			markup(shutters({ width: 360, height: 270 })) +
			box(146, 12, 68, 246, "#6b4022", 4) +
			box(154, 18, 52, 234, "#9fdcf7", 2) +
			box(154, 130, 52, 122, "#8ccb6a", 2) +
			hang(icon("sheaf-of-rice", 124), 180, 118),
	);

	// The brim comes first so that the crown stands on it, and the red band comes after the crown,
	// whose width it shares (x 36 to 114). The hat takes the place of the girl's crown in her won
	// look.
	const STRAW_HAT = picture(
		"straw hat",
		150,
		74,
		() =>
			oval(75, 54, 74, 18, "#e0a83e") +
			shape("M36 54Q36 6 75 6T114 54z", "#f5c95c") +
			box(36, 42, 78, 12, "#c4503a", 4) +
			line("M14 56Q75 76 136 56", "#c98a2a", 4),
	);

	// The bottle reaches down to y 70 and the body starts at 66, so the body, drawn later, hides
	// the joint. It is as wide as the jar it replaces in "shuigang", 110, but 40 taller.
	const DISPENSER = picture(
		"water dispenser",
		110,
		170,
		() =>
			shape("M28 8H82L86 70H24z", "#8fd0f2") +
			box(24, 4, 62, 12, "#5a9fce", 5) +
			box(14, 66, 82, 102, "#f7f4ee", 10) +
			box(28, 86, 54, 30, "#5a6a7a", 5) +
			disc(43, 96, 6, "#f0464d") +
			disc(67, 96, 6, "#5aa9f0"),
	);

	/** Of the only one who understands her. */
	const POSTER = picture(
		{ name: "poster of an idol", tells: true },
		100,
		100,
		() =>
			box(6, 0, 88, 100, "#7a4fd0", 8) +
			box(14, 8, 72, 84, "#ffd3de", 4) +
			hang(portrait("man-blonde-hair", 66, { face: "sly" }), 50, 56) +
			hang(icon("glowing-star", 26), 76, 20),
	);
	/** There is something round in it. */
	const PILLOW = picture(
		"pillow with a seam",
		130,
		96,
		() =>
			shape("M12 12Q65 0 118 12Q130 48 118 84Q65 96 12 84Q0 48 12 12z", "#f3dcc0") +
			shape("M20 18Q65 8 104 16Q60 24 26 50Q12 40 20 18z", "#fff2df") +
			disc(66, 52, 23, "#e5c7a3") +
			line("M42 74L90 30M46 62l8 8M56 53l8 8M66 44l8 8M76 35l8 8", "#c4503a", 4),
	);

	/** She has it before her, where she can see it. */
	const SCHOOL_BAG = picture("school bag with its straps", 120, 140, () =>
		[line("M42 70Q22 40 16 4M78 70Q98 40 104 4", "#b8323c", 9), hang(icon("backpack", 100), 60, 88)].join(""),
	);

	/** For one week. She won't set a foot on the floor. */
	const TRUNKS = picture("trunks for a week", 380, 176, () => {
		// Straps and buckles sit at shares of the width, so one function serves both sizes. For
		// the lower trunk, x 8 and width 364, the straps start at 73.52 and 284.64. A buckle
		// starts 2 earlier and is 22 wide against 18, so it sticks out by 2 on both sides. The
		// handle is centred: 8 + 182 - 24 = 166, then 48 across to 214.
		const trunk = (x: number, y: number, width: number, height: number, color: string, edge: string) =>
			box(x, y, width, height, color, 14) +
			box(x, y + height * 0.3, width, 6, edge) +
			[0.18, 0.76].map((share) => box(x + width * share, y, 18, height, edge, 3)).join("") +
			[0.18, 0.76]
				.map((share) => box(x + width * share - 2, y + height * 0.26, 22, 18, "#ffd45e", 4))
				.join("") +
			line(`M${x + width / 2 - 24} ${y + height * 0.52}v12h48v-12`, edge, 8);
		// The upper trunk ends at 4 + 80 = 84, just where the lower one begins, so they look
		// stacked without a gap. The icons come last or the trunks would cover them.
		return (
			trunk(8, 84, 364, 92, "#e86f8c", "#a83f62") +
			trunk(18, 4, 334, 80, "#f7b7c4", "#c9607f") +
			hang(icon("crown", 44), 190, 32) +
			hang(icon("lipstick", 40), 196, 118)
		);
	});

	// Only the plate is drawn here; its text is held by the "year" thing as words of 360 by 90,
	// which fit inside the inner panel of 404 by 94.
	const YEARS = picture(
		"ten years later",
		420,
		110,
		() => box(0, 0, 420, 110, "#3a3348", 24) + box(8, 8, 404, 94, "#5a4f70", 18),
	);

	// The rows hold 4, 3 and 1 boxes, eight together, to match the entries of DONE. The ticks are
	// separate things placed by their own arithmetic, so a box moved here leaves its tick behind
	// unless that is changed too.
	const LIST = picture("list of eight things", 390, 116, () => {
		// A brown box with a pale one inset by 3 makes the frame. Boxes are 48 apart; the fourth
		// starts at 186 + 144 = 330 and ends at 368, still inside the panel, which ends at 383. A
		// fifth would run off the board.
		const boxes = (y: number, count: number) =>
			Array.from(
				{ length: count },
				(_, i) => box(186 + i * 48, y, 38, 30, "#a8743f", 6) + box(189 + i * 48, y + 3, 32, 24, "#fffaf0", 4),
			).join("");
		// Rows start at 11, 43 and 75, a step of 32 for boxes 30 high. The three captions in the
		// "list" group use the same step, so they stay level with their rows.
		return (
			box(0, 0, 390, 116, "#8a5a3a", 10) +
			box(7, 7, 376, 102, "#f3dcae", 6) +
			boxes(11, 4) +
			boxes(43, 3) +
			boxes(75, 1)
		);
	});
	// The pale inside, 192 by 94, leaves a red border of 7 and room for words of 190 by 80. Placed
	// at x 88 in the list, it spans -15 to 191 and so covers the columns of boxes. It comes after
	// the ticks there, to lie on top of them.
	const STAMP = picture(
		"stamp",
		206,
		108,
		() => box(0, 0, 206, 108, "#d8323c", 12) + box(7, 7, 192, 94, "#fff2df", 7),
	);
	/** What has been done is seen in its box: the rows are what she learns, what the house needs, and what granny gets. */
	const DONE = [
		["niunai", "cow-face"],
		["shubao", "backpack"],
		["saoba", "broom"],
		["cai", "leafy-green"],
		["money>podong", "adhesive-bandage"],
		["money>shuigang", "droplet"],
		["money>guzi", "delivery-truck"],
		["money>nainai", "red-heart"],
	] as const;
	// Ticks are placed from the middle of the list with y going up, while the picture counts from
	// its top left corner. The first box has its middle at (205, 26) in a picture of 390 by 116,
	// which gives 205 - 195 = 10 and 58 - 26 = 32. The order of DONE decides which box an entry
	// gets.
	const ticks = DONE.map(([row, look], i) => {
		const [column, line] = i < 7 ? [i % 4, Math.floor(i / 4)] : [0, 2];
		return thing(tickOf(row), icon(look, 30))
			.at(10 + column * 48, 32 - line * 32)
			.hidden();
	});

	return {
		row: {
			configId: 4049,
			levelName: "变形记",
			title: "城里姑娘来乡下住一周！\n学干活，花钱办事，孝敬奶奶",
			time: 160,
			tipType: "E",
		},
		card: { at: [-10, -8], width: 760 },
		...itemScene(Level4049, {
			place: oldRoom({ only: [], wall: "#a9c0b4" }),
			// The list runs from back to front: the view comes before the shutters and the trunks
			// before the girl who sits on them. The "tian" group has no position, so its children
			// use scene coordinates, while those of "list" count from (172, 492); its first tick
			// appears at (182, 524). The two fridges have equal size, so opening the door doesn't
			// shift them. The girl's won and lost looks name wears as undefined on purpose:
			// leaving the key out is not the same when looks are merged.
			things: (acts) => [
				motto("入乡随俗", "old"),
				group(
					"tian",
					thing("", VIEW).at(-195, 232),
					twoLooks("shuigang", jar({ width: 110, height: 130 }), DISPENSER).at(-300, 201),
					thing("guzi", icon("sheaf-of-rice", 140)).at(-100, 240),
					thing("huoche", icon("delivery-truck", 150)).at(-90, 222).hidden(),
				).hidden(),
				thing("chuanghu", AJAR).at(-195, 232),
				twoLooks("podong", hole({ broken: true, width: 130, height: 120 }), icon("adhesive-bandage", 120)).at(
					-240,
					446,
				),
				group(
					"list",
					thing("", LIST).at(0, 0),
					...["学干活", "花钱办事", "孝敬奶奶"].map((text, i) =>
						words(text, 30, [170, 36], 0x6b3a1c).at(-98, 32 - i * 32),
					),
					...ticks,
					thing("in vain", STAMP)
						.at(88, 0)
						.holding(words("白住了", 56, [190, 80], 0xd8323c).at(0, 0))
						.hidden(),
				).at(172, 492),
				thing("", board({ width: 370 })).at(175, 316),
				twoLooks("dianhua", icon("telephone", 105), icon("mobile-phone", 105)).at(60, 375),
				twoLooks("shuihu", kettle(), icon("bubble-tea", 105)).at(175, 375),
				twoLooks("baicai", icon("green-salad", 105), icon("french-fries", 105)).at(290, 375),
				twoLooks(
					"bingxiang",
					fridge({ width: 150, height: 300 }),
					fridge({ width: 150, height: 300, open: true }),
				).at(300, 2),
				person(
					"nainai",
					"old-woman",
					{ clothes: "tshirt", top: "sky" },
					{
						...acts("nainai"),
						idle: posing(
							{ handL: [98, 206], handR: [50, 56], lean: 13, head: 9 },
							{ face: "cross", watches: "left" },
						),
					},
				)
					.at(128, -232)
					.scaled(1.1),
				thing("trunks", TRUNKS).at(-205, -290).scaled(0.8),
				draggable(
					person(
						"girl",
						"girl",
						{ clothes: "frock", top: "pink", hat: icon("crown", 84) },
						{
							...acts("girl"),
							idle: posing({ ...FOLDED_ARMS, lean: -4, head: -10 }, { face: "sour" }),
							later: posing({ ...FOLDED_ARMS, lean: -3, head: -4 }, { face: "friendly", watches: "right" }),
							won: cheer(),
							lost: phone({ face: "sad" }),
						},
						{
							shubao: { wears: SCHOOL_BAG },
							spoilt20: { holds: icon("lipstick", 110) },
							spoilt2: { holds: icon("laptop", 120) },
							spoilt4: { holds: POSTER },
							won: {
								clothes: "overalls",
								top: "blue",
								hat: STRAW_HAT,
								wears: undefined,
								holds: icon("carrot", 110),
							},
							lost: { hat: undefined, wears: undefined, holds: icon("mobile-phone", 90) },
						},
					),
					"girl",
				)
					.at(-205, -222)
					.scaled(0.86),
				thing("luggage", icon("luggage", 84)).at(180, -346),
				draggable(
					person(
						"boy",
						"boy",
						{ clothes: "suit", top: "navy" },
						{
							idle: posing({ handL: [60, 20], handR: [60, 20] }, { face: "friendly", watches: "left" }),
							won: cheer(),
							lost: cry(),
						},
						{ won: { holds: icon("mobile-phone", 90) }, lost: { clothes: "suit", top: "grey" } },
					),
					"boy",
				)
					.at(284, -352)
					.scaled(0.8),
				thing("year", YEARS)
					.at(60, 484)
					.holding(words("十年后", 64, [360, 90], 0xffffff).at(0, 0))
					.hidden(),
			],
			tray: { columns: 7, cell: 94 },
			speaker: "girl",
			items: {
				huazhuangpin: { look: "lipstick", plays: hop(), says: "先补个妆，再补个觉。明天也是。" },
				diannao: { look: "laptop", plays: nod(), says: "看别人种地的视频，也算种地。" },
				haibao: { look: POSTER, plays: hop(), says: "先给偶像找个好位置！别的明天说。" },
				niunai: {
					look: "glass-of-milk",
					// It stands before her, on the trunk.
					lands: { at: [-318, -184], size: 70 },
					plays: nod({ thing: null }),
					hint: "牛奶给姑娘，刚挤的",
					says: "奶是从牛里面出来的？！盖子在哪儿？",
				},
				shubao: {
					look: "backpack",
					plays: walk,
					hint: "书包给姑娘，翻山上学",
					says: "翻了两座山去上学……到了，放学了。",
				},
				saoba: {
					look: "broom",
					// It leans on her trunks.
					lands: { look: otherWay(icon("broom", 130)), at: [-27, -262], size: 130 },
					plays: work,
					hint: "扫把给姑娘，该干活了",
					says: "扫了三遍！……原来地就是土做的？",
				},
				bingxiang: { by: "right" },
				cai: {
					look: "leafy-green",
					at: [314, 52],
					lands: { at: [34, -356], size: 84 },
					plays: shock,
					hint: "把冰箱往右划开，里面的青菜给姑娘",
					says: "菜是地里长的？！我还以为是冰箱长的！",
				},
				chuanghu: { by: "tap" },
				"money>nainai": {
					look: banknotes(),
					lands: { look: PILLOW, at: [-92, 126], size: 89, on: "nainai", part: "handR" },
					plays: nod(),
					hint: "钱给奶奶，她自有去处",
					says: [["nainai", "缝进枕头里！嘘，谁也别说。"]],
				},
				"money>podong": {
					hint: "钱拖到墙上的破洞，请师傅补",
					says: [
						["girl", "洞补好了！"],
						["", "（墙里面）咚咚咚！我还没出来呢！"],
					],
				},
				"money>shuigang": {
					hint: "点开百叶窗，再把钱给外面的水缸",
					says: "换成饮水机！鸭子们都来排队了。",
				},
				"money>guzi": { hint: "点开百叶窗，再把钱给外面的谷子", says: "一天的活，五分钟！剩下的全是午觉。" },
				guzi: { by: "tap" },
				shuigang: { by: "tap" },
				podong: { by: "tap" },
				"money>dianhua": {},
				"money>shuihu": {},
				"money>baicai": {},
				"money>bingxiang": {},
				girl: { onto: "boy", hint: "八件事都办好后，把姑娘拖到男孩身上" },
				boy: { onto: "girl" },
				huan_girl: { by: "tap", onto: "girl" },
				huan_boy: { by: "tap", onto: "boy" },
			},
			voices: { girl: "girl", boy: "boy", nainai: "oldWoman" },
			lines: {
				1: ["girl", "没有Wi-Fi？！我要回家！"],
				29: ["nainai", "跟铁蛋换一周！墙上八件事办好，才准换回去。"],
				16: ["girl", "整座山的菜，都归我种！"],
				17: ["boy", "我在城里帮她卖，天天催她发货！"],
				18: ["girl", "我还在找Wi-Fi……"],
				19: ["boy", "我还在等她办八件事……"],
				35: ["girl", "呼呼的！墙在吹口哨？"],
				36: ["girl", "缸里有只青蛙，它先喝的。"],
				37: ["girl", "这么多谷子，我收不动！请人收吧！"],
				38: ["nainai", "八件事都办好了！丫头出师了！"],
				39: ["nainai", "办好一半了！"],
				40: ["girl", "我割？我只会剪刘海！请人割吧！"],
				41: ["girl", "喝这个？青蛙在看我！换掉它！"],
				42: ["girl", "让我堵墙？裙子很贵的！请师傅吧！"],
				43: ["nainai", "关着窗，钱往哪儿花？"],
				44: ["nainai", "冰箱好好的，别白花钱！"],
				47: ["nainai", "风一吹，偶像的脸鼓成河豚！"],
				48: ["nainai", "堵不住风！"],
				27: ["nainai", "这个谁都别玩！一玩，这周就白住！"],
				31: ["boy", "我不要！也别给她，一玩就白住了！"],
				32: ["nainai", "别拉到我这儿！办完八件事，他俩才换！"],
				59: ["boy", "我就是铁蛋！来，牵手换吧！"],
				60: ["boy", "八件事办好了，我才跟你换！"],
				...Object.fromEntries(
					[..."一两三四五六七"].map((done, i) => [
						61 + i,
						["boy", `才办好${done}件，还差${"七六五四三两一"[i]}件！`] as const,
					]),
				),
				51: ["boy", "这周白住了！换回去，重来！"],
				52: ["nainai", "那碗是我的晚饭，别动！"],
				53: ["girl", "这手机怎么划不动？……还拴着绳子！"],
				26: ["nainai", "玩上这个，这一周就白住了！"],
				28: ["nainai", "又娇气上了！这周白住！找铁蛋换回去吧！"],
				22: ["nainai", "新电话？白花钱！线呢？被谁偷了？！"],
				23: ["nainai", "又白花钱！……茶里怎么有药丸？"],
				24: ["girl", "薯条！蔬菜早该长成这样。"],
				55: ["nainai", "我的茶！谁也别动！"],
				56: ["nainai", "这个教她用！孝敬我，得来点实在的！"],
				58: ["nainai", "我够啦！这个教她用！"],
				57: ["nainai", "钱给她？明天全变口红！"],
				54: ["nainai", "白花钱！我的晚饭呢？"],
			},
		}),
	};
});
