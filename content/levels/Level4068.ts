/*
 * Lays out a crowded lift in which the player takes things off eight people, and hands it to
 * `itemScene` together with Level4068. People, worn things and covers are kept in three tables
 * that refer to one another by name. `placed` turns an offset measured on a person into a place in
 * the scene, and `on` gathers one row of people at a time, the back row before the front one. The
 * two tables of things are read a second time for the items, so the gesture, hint and reply of a
 * thing stay tied to the name it has in the scene.
 */
import type { Picture } from "../../engine";
import type { Direction } from "../../game/scripts/utils/Tools";
import { type COVERS, type FINDS, Level4068 } from "../../game/subLevelCode4/Level4068";
import { type Face, type HeadName, type Look, posing, shock } from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { lift } from "../kit/places";
import { at, box, disc, drawing, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { dumbbell } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { fingersOver, ridesOn } from "../scene/landing";
import { person } from "../scene/people";
import { type Thing, thing } from "../scene/thing";
import { words } from "../scene/words";

/**
 * Taken from the game's own list of names, so the `WORN` table must have an entry for each find:
 * one left out or misspelt does not compile. `Cover` binds the `OVER` table in the same way. Both
 * lists are imported as types, so their values cannot be read here.
 */
type Find = (typeof FINDS)[number];
type Cover = keyof typeof COVERS;
/**
 * An offset from the point where a person stands, x to the right and y upwards, in the units that
 * hold before the person is scaled.
 */
type Place = readonly [x: number, y: number];

/**
 * The two values of y in PEOPLE, -122 and -520, make the back and the front row, and both rows use
 * the same four values of x. Whoever is moved to the other row must also change lists in the calls
 * of `on` below, which name the people of a row one by one.
 */
export default level(Level4068, () => {
	/** All stand upright with their arms down, so that everything sits where one would wear it. */
	const PEOPLE = {
		nan_zuo: ["man-curly-hair", { clothes: "tshirt", top: "yellow" }, -274, -122, "content"],
		nv_shang: ["woman-blonde-hair", { clothes: "frock", top: "sky", shoes: "none" }, -94, -122, "worried"],
		mu_nai_yi: [
			"man",
			{ clothes: "tshirt", top: "white", bottom: "white", shoes: "white" },
			94,
			-122,
			"tearful",
		],
		nan_you: ["man", { clothes: "suit", top: "navy" }, 274, -122, "tired"],
		nv_zuo: ["woman", { clothes: "frock", top: "green" }, -274, -520, "friendly"],
		nv_xia: ["old-woman", { clothes: "tshirt", top: "pink", bottom: "grey" }, -94, -520, "stuffed"],
		nan_xia: ["man-bald", { clothes: "tshirt", top: "orange", bottom: "navy" }, 94, -520, "sly"],
		nv_you: ["woman-red-hair", { clothes: "frock", top: "teal" }, 274, -520, "shy"],
	} as const satisfies Readonly<Record<string, readonly [HeadName, Look, number, number, Face]>>;
	// The names come from the table itself: `as const` keeps them as literals while `satisfies`
	// checks the shape of each entry. A thing given to somebody who is not in the lift is
	// therefore a compile error.
	type Who = keyof typeof PEOPLE;
	// Shrinks the people, what they wear and the offsets between them alike. If one of the three
	// went without it, things would slide off the body: a hat 420 up sits 369.6 up once scaled.
	const SIZE = 0.88;

	const HEAD: Place = [0, 420];
	const HAND: Place = [94, 74];
	// On the red-haired woman the clutch bag and the money bag both use this place, the clutch at
	// size 124 and the money at 100. The shared constant keeps them together when it is moved.
	const OTHER: Place = [-94, 74];

	const record = picture("record", 120, 120, () =>
		[
			disc(60, 60, 58, "#2b2733"),
			[46, 36, 28]
				.map((r) => `<circle cx="60" cy="60" r="${r}" fill="none" stroke="#4b4455" stroke-width="3"/>`)
				.join(""),
			disc(60, 60, 20, "#f0565a"),
			disc(60, 60, 5, "#fffaf0"),
		].join(""),
	);
	const bun = picture("steamed bun", 80, 66, () =>
		[
			shape("M4 56Q2 10 40 8Q78 10 76 56Q74 64 40 64Q6 64 4 56z", "#fffaf0"),
			line("M40 14Q30 22 24 34M40 14Q50 22 56 34M40 14V34", "#e0d2bc", 4),
		].join(""),
	);
	// Serves three finds: the one at the old woman's chest and the two shoulder pads of the blonde
	// woman. A change to this drawing shows in all three.
	const plainBun = picture("plain bun", 80, 60, () =>
		[
			shape("M4 52Q2 8 40 6Q78 8 76 52Q74 58 40 58Q6 58 4 52z", "#fffaf0"),
			line("M18 22Q28 12 42 12", "#ffffff", 6),
			line("M8 52H72", "#e0d2bc", 4),
		].join(""),
	);
	const soyMilk = picture("cup of soy milk", 60, 92, () =>
		[
			line("M34 30L42 2", "#f0565a", 6),
			box(6, 24, 48, 10, "#ffffff", 4),
			shape("M10 32H50L45 90H15z", "#fff3d6"),
			box(14, 50, 32, 20, "#d9a24a", 4),
		].join(""),
	);
	const coat = picture("thick coat", 210, 210, () =>
		[
			shape(
				"M42 6Q105 -10 168 6Q204 20 208 150L170 158L164 80L172 206H38L46 80L40 158L2 150Q6 20 42 6z",
				"#c9683c",
			),
			shape("M62 0Q105 -8 148 0L105 66z", "#f3e6d0"),
			line("M105 66V204", "#8a4426", 6),
			[96, 134, 172].map((y) => disc(118, y, 7, "#5a2d1a")).join(""),
			line("M52 150H84M126 150H158", "#8a4426", 6),
		].join(""),
	);
	// Each zigzag starts at x 40 and its eight steps add up to 98, so it ends at 138, within the
	// body that reaches from 38 to 142. The four of them lie 26 apart, from y 44 down to 122, and
	// take turns in colour.
	const sweater = picture("sweater over it", 180, 150, () =>
		[
			shape("M36 6Q90 -8 144 6Q174 18 176 90L146 96L142 60V146H38V60L34 96L4 90Q6 18 36 6z", "#7a5fc0"),
			times(4, (i) =>
				line(
					`M40 ${44 + i * 26}l12 -10l12 10l12 -10l13 10l13 -10l12 10l12 -10l12 10`,
					i % 2 ? "#ffd45e" : "#fffaf0",
					6,
				),
			),
			line("M60 6Q90 20 120 6", "#5a429a", 9),
		].join(""),
	);
	// The petals of a flower sit on a circle of radius 8. 1.257 is about a fifth of a full turn in
	// radians, so five of them close the ring evenly.
	const trousers = picture("padded trousers", 136, 108, () =>
		[
			shape("M14 4H122L132 104H76L68 44L60 104H4z", "#d8323c"),
			(
				[
					[32, 34],
					[104, 40],
					[24, 80],
					[108, 84],
					[68, 24],
				] as const
			)
				.map(
					([x, y]) =>
						times(5, (i) => disc(x + 8 * Math.cos(i * 1.257), y + 8 * Math.sin(i * 1.257), 6, "#ffb3c7")) +
						disc(x, y, 5, "#ffe27a"),
				)
				.join(""),
		].join(""),
	);
	const stocking = picture(
		"long stocking",
		44,
		84,
		() => shape("M6 2H38L35 60Q40 80 22 82Q4 80 9 60z", "#3a3340") + line("M7 8H37", "#6b6178", 6),
	);
	const shoe = picture(
		"high shoe",
		66,
		44,
		() =>
			shape("M4 6Q30 -2 40 18Q62 20 62 36H4z", "#e23b4a") +
			box(4, 34, 12, 10, "#a82430", 2) +
			box(30, 34, 32, 8, "#a82430", 4) +
			line("M14 12Q24 10 32 20", "#ff8a94", 4),
	);
	const clip = picture("heavy hair clip", 84, 60, () =>
		[
			shape("M42 30Q4 -6 6 30Q4 64 42 30zM42 30Q80 -6 78 30Q80 64 42 30z", "#f5b730"),
			disc(42, 30, 11, "#e23b4a"),
			disc(39, 27, 3, "#ffffff"),
		].join(""),
	);
	const hoop = picture("huge earring", 66, 96, () =>
		[
			line("M33 2V18", "#d99a2a", 5),
			`<circle cx="33" cy="46" r="26" fill="none" stroke="#f5b730" stroke-width="10"/>`,
			hang(icon("gem-stone", 40), 33, 78),
		].join(""),
	);
	const hair = picture("splendid hair", 190, 110, () =>
		[
			shape(
				"M8 106Q-4 40 50 22Q96 -12 140 16Q192 26 184 104Q164 70 132 66Q80 78 46 64Q20 76 8 106z",
				"#3a2a2a",
			),
			line("M40 46Q80 20 124 34M60 62Q96 44 140 52", "#6b5148", 6),
		].join(""),
	);
	// Shared by the halves and the sleeves, so that the coat looks like one piece while it is
	// closed. A half is drawn from -46 to 46 around x 0 and then moved by 46, so it fills its
	// width of 92 whichever way it is mirrored. The buttons are near the edge at -46, which makes
	// side 1 the right half and side -1 the left one.
	const COAT = "#8f62b8";
	/** Half of her purple coat. */
	const half = (side: 1 | -1) =>
		drawing(`half a purple coat ${side}`, 92, 176, () =>
			at(
				46,
				0,
				`<g transform="scale(${side} 1)">${shape("M-46 12Q-10 -4 22 6Q40 14 42 60L46 170Q0 180 -46 172z", COAT)}${shape("M-46 12Q-24 0 -8 2L-30 66L-46 74z", "#b48ad6")}${line("M-43 74V172", "#6b4490", 5)}${disc(-32, 96, 6, "#ffd45e")}${disc(-32, 136, 6, "#ffd45e")}</g>`,
			),
		);
	// The shape is not symmetric: it reaches from -24 to 44. Moved by 27 it covers 3 to 71;
	// mirrored it reaches from -44 to 24 and needs 47 to cover the same 3 to 71. With one shift
	// for both, a sleeve would be cut off at the edge of the 74 wide picture.
	const sleeve = (side: 1 | -1) =>
		drawing(`thick sleeve ${side}`, 74, 150, () =>
			at(
				side > 0 ? 27 : 47,
				0,
				`<g transform="scale(${side} 1)">${shape("M-24 12Q-14 -2 4 10Q34 60 44 128Q20 150 -8 138Q-12 96 -24 70z", COAT)}${shape("M44 128Q20 150 -8 138L-10 116Q16 126 41 106z", "#b48ad6")}${line("M-22 50Q-6 84 0 112", "#6b4490", 4)}</g>`,
			),
		);
	// The colour is part of the name, so that the legs of the old woman and of the bald man are
	// told apart as pictures.
	const leg = (color: string) =>
		picture(
			`wide trouser leg ${color}`,
			66,
			96,
			() => shape("M18 12Q33 -6 48 12L62 92Q33 100 4 92z", color) + line("M10 82H56", "#ffffff55", 5),
		);
	const lips = picture(
		"mouth that is kept shut",
		74,
		40,
		() =>
			shape("M4 20Q20 4 37 12Q54 4 70 20Q54 36 37 34Q20 36 4 20z", "#d9606a") +
			line("M8 20Q37 26 66 20", "#8f2f3c", 5),
	);
	// The number of gauze lines follows the height: 130 gives five, the last starting at y 128,
	// and 110 gives four, the last starting at 102. Rounding down keeps the last line from
	// starting below the picture.
	const cast = (name: string, width: number, height: number) =>
		picture(
			name,
			width,
			height,
			() =>
				box(0, 0, width, height, "#fffdf6", 24) +
				times(Math.floor(height / 26), (i) =>
					line(`M6 ${24 + i * 26}L${width - 6} ${12 + i * 26}`, "#cfd3dc", 5),
				),
		);
	/** How far from the left each turn of the bandages begins, from his head down. */
	const WOUND = [56, 42, 40, 42, 50, 44, 30, 24, 22, 24, 56, 58, 58] as const;
	/** He is wound up from head to foot; two eyes look out, and a knot sticks out. */
	const wraps = picture("mummy's bandages", 230, 440, () =>
		[
			shape(
				"M36 120Q24 10 115 8Q206 10 194 120Q196 172 164 184Q214 196 218 330L186 336L178 260L172 432H122L115 356L108 432H58L52 260L44 336L12 330Q16 196 66 184Q34 172 36 120z",
				"#f4f1e6",
			),
			times(13, (i) => line(`M${WOUND[i]} ${44 + i * 30}L${230 - WOUND[i]} ${28 + i * 30}`, "#d3ccb8", 6)),
			box(62, 88, 106, 40, "#5a4a44", 18),
			[92, 138].map((x) => oval(x, 108, 16, 13, "#ffffff") + disc(x + 3, 109, 7, "#3a2a2a")).join(""),
			line("M168 236L204 214M168 236L208 246", "#f4f1e6", 14),
			disc(168, 236, 13, "#d3ccb8"),
		].join(""),
	);

	// A string for the look means an icon, anything else is a drawing. The size is the length of
	// the longer side before SIZE is applied, and the owner is also the one who speaks the reply.
	// There are 29 entries, and the title and the display of the lift say 29 as plain text, so a
	// change in the number of finds has to be carried over to both by hand.
	const WORN: Readonly<
		Record<
			Find,
			readonly [who: Who, place: Place, look: Picture | IconName, size: number, hint: string, says: string]
		>
	> = {
		nv_xia_baozi_l: ["nv_xia", [-46, 116], bun, 84, "紫衣服左半边往左拉，点里面的包子", "包子！给孙子带的。"],
		nv_xia_baozi_r: [
			"nv_xia",
			[46, 116],
			bun,
			84,
			"紫衣服右半边往右拉，点里面的包子",
			"这个是孙女的！一碗水端平。",
		],
		nv_xia_mantou: [
			"nv_xia",
			[0, 182],
			plainBun,
			74,
			"紫衣服两边都拉开，点胸口的馒头",
			"馒头！揣着当暖宝宝。",
		],
		nv_xia_juanbing_l: [
			"nv_xia",
			[-82, 116],
			"burrito",
			76,
			"点紫衣大妈左边的袖子，再点卷饼",
			"卷饼！这叫“袖”色可餐。",
		],
		nv_xia_juanbing_r: [
			"nv_xia",
			[90, 156],
			"burrito",
			76,
			"点紫衣大妈右边的袖子，再点卷饼",
			"另一只袖子？当然也有！",
		],
		nv_xia_doujiang_l: [
			"nv_xia",
			[-30, 46],
			soyMilk,
			84,
			"点紫衣大妈左边的裤腿，再点豆浆",
			"豆浆！走一步，晃一晃。",
		],
		nv_xia_doujiang_r: [
			"nv_xia",
			[30, 40],
			soyMilk,
			80,
			"点紫衣大妈右边的裤腿，再点豆浆",
			"少一杯，我走路会歪！",
		],
		nv_xia_regou: [
			"nv_xia",
			[0, 282],
			"hot-dog",
			92,
			"点前排白发大妈鼓鼓的嘴，再点热狗",
			"唔……早饭还没咽呢！",
		],
		nan_you_yanjing2: [
			"nan_you",
			[0, 388],
			"glasses",
			116,
			"点西装男头顶的眼镜",
			"备用眼镜！找眼镜的时候戴。",
		],
		nan_you_bao1: ["nan_you", OTHER, "briefcase", 116, "点西装男手里的公文包", "公文包！里面全是加班。"],
		nv_zuo_bao1: ["nv_zuo", [44, 66], "handbag", 120, "点黑发女人的手提包", "包里没什么，就一个家。"],
		nan_xia_tixudao: [
			"nan_xia",
			[30, 46],
			"razor",
			84,
			"点橙衣男的棕色粗裤腿，再点剃须刀",
			"剃须刀！腿毛也是毛。",
		],
		nan_xia_toufa: ["nan_xia", [0, 386], hair, 190, "点橙衣男头上蓬蓬的头发", "我的头发！！……轻多了。"],
		nan_zuo_changpian2: ["nan_zuo", HAND, record, 112, "点黄衣男手里的黑唱片", "唱片！轻点，会跑调！"],
		er_ji_2: ["nan_zuo", [0, 346], "headphone", 220, "点黄衣男头上的大耳机", "你说什么？……哦，太挤了？"],
		nv_shang_yifu1: ["nv_shang", [0, 146], coat, 210, "点金发女人的橙色大衣", "大衣！我妈觉得我冷。"],
		nv_shang_yifu2: [
			"nv_shang",
			[0, 168],
			sweater,
			180,
			"点掉金发女人的大衣，再点毛衣",
			"毛衣！我奶奶觉得我冷。",
		],
		nv_shang_yifu3: [
			"nv_shang",
			[-50, 214],
			plainBun,
			76,
			"点掉金发女人的大衣、毛衣，再点她左肩",
			"垫肩！馒头做的，显精神。",
		],
		nv_shang_yifu4: [
			"nv_shang",
			[50, 214],
			plainBun,
			76,
			"点掉金发女人的大衣、毛衣，再点她右肩",
			"这边也拿走？那我就塌了！",
		],
		nv_shang_mian_ku: ["nv_shang", [0, 52], trousers, 136, "点金发女人的大花裤", "棉裤！我外婆觉得我冷。"],
		nv_shang_hei_si_l: [
			"nv_shang",
			[-25, 48],
			stocking,
			98,
			"点掉金发女人的花裤，再点左腿的黑袜",
			"长袜！我外公觉得我冷。",
		],
		nv_shang_hei_si_r: [
			"nv_shang",
			[25, 48],
			stocking,
			98,
			"点掉金发女人的花裤，再点右腿的黑袜",
			"这只？我家狗觉得我冷。",
		],
		nv_shang_xie_l: ["nv_shang", [-36, 2], shoe, 66, "点金发女人左脚的红鞋", "鞋跟占地方？那我矮一点。"],
		nv_shang_xie_r: ["nv_shang", [36, 2], shoe, 66, "点金发女人右脚的红鞋", "……现在两边一样高了。"],
		nv_shang_faqia: [
			"nv_shang",
			[34, 392],
			clip,
			84,
			"金发女人的帽子往上掀，点里面的发卡",
			"发卡！半斤重，镇发型的。",
		],
		nv_you_erhuan: ["nv_you", [76, 256], hoop, 96, "点红发女人的大耳环", "耳环！摘了，头都正了。"],
		nv_you_qian1: [
			"nv_you",
			OTHER,
			"money-bag",
			100,
			"红发女人的粉色小包往右推，点钱袋",
			"私房钱！嘘——我老公站后面！",
		],
		yaling: [
			"mu_nai_yi",
			[-110, 76],
			dumbbell(),
			96,
			"剪刀拖到绷带上，点胳膊的石膏，再点哑铃",
			"我是轻伤……就是胳膊有点重。",
		],
		xigua: [
			"mu_nai_yi",
			[34, 38],
			"watermelon",
			96,
			"剪刀拖到绷带上，点腿上的石膏，再点西瓜",
			"腿肿了！……好吧，是西瓜。",
		],
	};
	// Covers keep the size of their drawing, so there is no size here. The halves of the coat
	// stand at -40 and 40 and are 92 wide, which makes them overlap by 12 in the middle; the bun
	// at x 0 lies behind both. The gesture points away from the body: the left half goes left, the
	// right one right, the hat up.
	const OVER: Readonly<
		Record<Cover, readonly [who: Who, place: Place, look: Picture, by: "tap" | Direction]>
	> = {
		nv_xia_l1: ["nv_xia", [-86, 146], sleeve(-1), "tap"],
		nv_xia_r1: ["nv_xia", [86, 146], sleeve(1), "tap"],
		ziyf_zuo: ["nv_xia", [-40, 150], half(-1), "left"],
		ziyf_you: ["nv_xia", [40, 150], half(1), "right"],
		nv_xia_kuzi_l: ["nv_xia", [-32, 46], leg("#5b6b8f"), "tap"],
		nv_xia_kuzi_r: ["nv_xia", [32, 46], leg("#5b6b8f"), "tap"],
		zui: ["nv_xia", [0, 280], lips, "tap"],
		nan_xia_kuzi1: ["nan_xia", [32, 46], leg("#8a6a3c"), "tap"],
		tou: ["nv_shang", HEAD, icon("womans-hat", 180), "up"],
		qian: ["nv_you", OTHER, icon("clutch-bag", 124), "right"],
		node1: ["mu_nai_yi", [-84, 130], cast("cast on his arm", 72, 130), "tap"],
		node2: ["mu_nai_yi", [30, 52], cast("cast on his leg", 84, 110), "tap"],
	};
	/** What is worn throws no shadow of its own. */
	const worn = (look: Picture): Picture => ({ ...look, is: { ...look.is, flat: true } });
	// Scales the offset as well as the drawing, since the person is scaled too. The record in the
	// hand of the man at (-274, -122) has the offset [94, 74] and lands at about (-191.3, -56.9);
	// its scale of 112 / 120 becomes about 0.82 with SIZE.
	const placed = (name: string, who: Who, [dx, dy]: Place, look: Picture, scale = 1) => {
		const [, , x, y] = PEOPLE[who];
		return thing(name, worn(look))
			.at(x + dx * SIZE, y + dy * SIZE)
			.scaled(SIZE * scale);
	};
	const door = picture("door of the lift", 400, 1700, () =>
		[
			box(0, 0, 400, 1700, "#aebbc8"),
			box(12, 12, 376, 1676, "#c9d4de", 4),
			line("M80 240L200 1460M250 240L330 1100", "#dfe7ee", 16),
		].join(""),
	);
	// The `y` of -46 is half the height of 92, counted down from the middle, so it must be changed
	// along with the height.
	const display = {
		...picture(
			"display of the lift",
			380,
			92,
			() => box(0, 0, 380, 92, "#59636f", 14) + box(9, 9, 362, 74, "#1f2630", 10),
		),
		// Its words come out of its lower edge.
		face: { x: -6, y: -46, width: 12, height: 12 },
	};

	// `itemScene` is spread after `row` and `clips`, so a key of the same name coming from it
	// would win.
	return {
		row: {
			configId: 4068,
			levelName: "拥挤的电梯",
			title: "太挤了，电梯门关不上！\n点出大家身上多余的29样",
			time: 180,
			tipType: "E",
			isAi: 1,
		},
		clips: [effect("ding", "4068_ding")],
		...itemScene(Level4068, {
			place: lift({ only: ["walls"] }),
			isFixed: true,
			things: () => {
				// Made once and kept in a variable, because the things at a head and the fingers
				// round the dumbbell are tied to these very objects. A second set of people would
				// leave them tied to somebody who is not in the scene.
				const people = (Object.keys(PEOPLE) as Who[]).map((who) => {
					const [head, look, x, y, face] = PEOPLE[who];
					return person(who, head, look, {
						idle: posing({ handL: [96, 0], handR: [96, 0] }, { face, carries: true }),
						shocked: shock(),
					})
						.at(x, y)
						.scaled(SIZE);
				});
				/** What is in his hand has his fingers round it. */
				const fist = (who: Thing) => fingersOver(who, "L");
				/** What is at his head goes along with it. */
				const onHead = (one: Thing, who: Who) => {
					const owner = people.find(({ name }) => name === who);
					// Scaled on both sides, so it asks whether the offset is above 250. The
					// earring at 256 just counts as being at the head, while the shoulder pads at
					// 214 stay with the body. An earring moved down by a few units would no longer
					// follow the head.
					const isHigh = (one.y ?? 0) - (owner?.y ?? 0) > 250 * SIZE;
					return owner && isHigh ? ridesOn(one, owner) : one;
				};
				// Gives four lists in this order: people, `before`, finds, covers. The caller
				// joins them with `.flat()`. Only the back row passes something as `before`,
				// namely the bandages; for the front row that list is empty.
				const on = (row: readonly Who[], ...before: readonly Thing[]) => [
					people.filter(({ name }) => row.includes(name as Who)),
					before,
					Object.entries(WORN)
						.filter(([, [who]]) => row.includes(who))
						.map(([name, [who, place, look, size]]) => {
							const seen = typeof look === "string" ? icon(look, size) : look;
							// Fits the longer side to the size in the table. The cup of soy milk
							// is 60 by 92 with size 84, which gives about 0.91; with SIZE it ends
							// up about 74 high.
							const one = placed(name, who, place, seen, size / Math.max(seen.width, seen.height));
							// The filter leaves one person, and `flatMap` gives a flat list of
							// what `fist` returns. What `holding` returns is dropped here, so it
							// is relied on to change the dumbbell itself.
							if (name === "yaling") one.holding(people.filter((own) => own.name === who).flatMap(fist));
							return onHead(one, who);
						}),
					Object.entries(OVER)
						.filter(([, [who]]) => row.includes(who))
						.map(([name, [who, place, look]]) => onHead(placed(name, who, place, look), who)),
				];
				// One sees nothing of him but his bandages at first.
				people.find(({ name }) => name === "mu_nai_yi")?.hidden();
				// The back row goes in with its finds and covers before anybody of the front row,
				// so the two calls must not be swapped or merged. The doors come last, share one
				// picture and start hidden, one at each side.
				return [
					thing("dian_ti", display).at(-60, 470),
					words("太挤了 29", 54, [340, 70], "#ff6b5a", "ping").at(-60, 470),
					...on(
						["nan_zuo", "nv_shang", "mu_nai_yi", "nan_you"],
						placed("bengdai", "mu_nai_yi", [0, 212], wraps),
					).flat(),
					...on(["nv_zuo", "nv_xia", "nan_xia", "nv_you"]).flat(),
					thing("men_l", door).at(-600, 0).hidden(),
					thing("men_r", door).at(600, 0).hidden(),
				];
			},
			items: {
				...Object.fromEntries(
					Object.entries(WORN).map(([name, [who, , , , hint, says]]) => [
						name,
						{ by: "tap" as const, hint, says: [[who, says]] as const },
					]),
				),
				...Object.fromEntries(Object.entries(OVER).map(([name, [, , , by]]) => [name, { by }])),
				jian_dao: {
					look: { ...icon("scissors", 110), is: { hangs: "on a nail" } },
					at: [250, 446],
					onto: "bengdai",
				},
			},
			voices: {
				dian_ti: "woman",
				nan_zuo: "man",
				nv_shang: "woman",
				mu_nai_yi: "man",
				nan_you: "man",
				nv_zuo: "woman",
				nv_xia: "oldWoman",
				nan_xia: "man",
				nv_you: "woman",
			},
			lines: {
				1: ["dian_ti", "太挤了，门关不上！"],
				40: ["dian_ti", "叮！二楼到了。"],
				41: ["nv_shang", "就二楼？！我袜子都脱了！"],
				45: ["nv_xia", "唔！唔唔唔！"],
				42: ["nv_xia", "衣服是我自己的，不算多余！"],
				43: ["nv_shang", "帽子又不占地方，不算！"],
				44: ["nv_you", "这小包不算！……别往后看！"],
			},
		}),
	};
});
