/*
 * Builds a puzzle in which a palace room in June is turned into a winter one before the emperor is
 * let in. Pictures and outfits are made first, then handed to spotScene twice over: as things
 * standing in the room and as numbered spots with an item, a target and a spoken line. A spot
 * finds its target by the name the thing was given, so the two lists have to agree. The hints lay
 * down an order: well and socks before the doctor goes out of the window, the key after the other
 * changes.
 */
import { Level4240 } from "../../game/subLevelCode4/Level4240";
import { combined } from "../kit/combined";
import { beHit, comeIn, doll, greet, halfOf, point, posing, shock, still, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { laidOut } from "../kit/laidOut";
import { oldRoom } from "../kit/places";
import { at, box, disc, drawing, hang, line, markup, oval, picture, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { bed, board, curtain, door, longArm, well, windowFrame } from "../kit/things";
import { consortHat, emperorHat, officialHat } from "../kit/things/court";
import { quilt } from "../kit/things/quilt";
import { level } from "../level";
import { grabber } from "../scene/grabber";
import { closesOn } from "../scene/landing";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { improves, spotScene } from "../scene/spotScene";
import { type Thing, thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";

/**
 * The constants are evaluated from top to bottom when this function runs, so a picture has to
 * stand above the combined call that takes it: salt and tree before snowy, pane before window and
 * dug. Moving snowy above salt would throw, because a const can't be read before its own line has
 * run.
 */
export default level(Level4240, () => {
	// The same outfit is laid out as the item of spot 2 and worn by nv1 under yi_fu, so a colour
	// changed here changes both, and the coat she puts on stays the one that was dragged. With as
	// const the values keep their literal types instead of widening to string.
	const COAT = { clothes: "tunic", top: "purple", trim: "white" } as const;

	// Both states of chuang are built on this one bed, first with a fan on it and then with a red
	// quilt, so just the cover seems to be swapped. The quilt is 290 wide against 300 here; a
	// narrower bed needs a narrower quilt.
	const mat = bed({ width: 300, height: 180, style: "old", blanket: "#a9c77a" });
	// Shared by three frames: the closed window, the open one with the well, and the one without a
	// pane that is listed again after jing_li at the same place, (-236, 236). They line up because
	// each is spread from here; a size changed in one of them alone would leave a second edge
	// beside the first.
	const pane = { width: 230, height: 230, view: "trees" } as const;
	// Starting state of chuang_hu. Inside this function the name hides the browser's global
	// window, so code added here can't reach that one by its plain name.
	const window = windowFrame(pane);
	// Finished state of chuang_hu, the open frame with the well set into it. The well is built at
	// 280 by 380, the same as the item of spot 10, and 0.4 brings it down to 112 by 152, which
	// fits the 230 by 230 window. jing_li stands at the same x, -236, so moving the window means
	// moving that figure too.
	const dug = combined(windowFrame({ ...pane, style: "open" }), [
		well({ width: 280, height: 380 }),
		0,
		-34,
		0.4,
	]);
	/** Warm underwear, in the colour that brings luck. */
	const longJohns = picture(
		"long johns",
		90,
		110,
		() =>
			shape("M12 8H78L84 104H54L46 42L38 104H6z", "#d9404a") +
			box(12, 4, 66, 14, "#f07a74", 5) +
			box(5, 94, 34, 12, "#b02f3c", 4) +
			box(53, 94, 32, 12, "#b02f3c", 4),
	);
	/** As thick as for the North Pole, with fur round the wrist. */
	const mitten = (thumb: 1 | -1) =>
		drawing(`mitten ${thumb}`, 76, 92, () =>
			// A hand hangs from its wrist.
			at(
				76,
				92,
				[
					shape(
						`M${38 - thumb * 12} 46Q${38 - thumb * 40} 44 ${38 - thumb * 34} 22Q${38 - thumb * 20} 10 ${38 - thumb * 14} 32z`,
						"#b02f3c",
					),
					box(14, 4, 48, 70, "#d9404a", 22),
					line("M24 26L32 18L40 26L48 18L54 24", "#ffe0d0", 5),
					box(10, 66, 56, 22, "#fffaf2", 11),
				].join(""),
				1,
				180,
			),
		);
	// A mitten is drawn turned by 180 degrees, hanging from its wrist, so a second half turn sets
	// it upright here. The turn is about the corner, hence the offsets: a point first drawn at x
	// lands at 76 - (76 - x) = x for one mitten and at 152 - (76 - x) = 76 + x for the other. They
	// fill 0 to 76 and 76 to 152, side by side.
	const mittens = picture(
		"pair of mittens",
		152,
		92,
		() => at(76, 92, markup(mitten(1)), 1, 180) + at(152, 92, markup(mitten(-1)), 1, 180),
	);
	/** She wears them for the rest of June. */
	const gloved = (who: Thing): Thing =>
		who.holding(
			closesOn(thing("mitten1", mitten(1)).hidden(), who, "L"),
			closesOn(thing("mitten2", mitten(-1)).hidden(), who, "R"),
		);
	/** Snow, firs and frost: nobody takes it for another season. */
	const winter = picture({ name: "winter picture", tells: true }, 120, 120, () =>
		[
			box(0, 0, 120, 120, "#7fa9d6", 4),
			shape("M0 92L34 34L58 70L84 22L120 84V120H0z", "#ffffff"),
			shape("M34 34L58 70L50 96L40 70zM84 22L120 84V96L92 62z", "#cfe0f2"),
			shape("M0 98Q60 82 120 100V120H0z", "#f4f9ff"),
			hang(icon("evergreen-tree", 40), 24, 92),
			hang(icon("snowflake", 30), 22, 22),
			hang(icon("snowflake", 22), 56, 18),
			[
				[44, 44],
				[104, 20],
				[66, 50],
				[10, 52],
			]
				.map(([x, y]) => disc(x, y, 4, "#ffffff"))
				.join(""),
		].join(""),
	);
	// Each triple is a centre and a half width, and the half height is half of that again, which
	// flattens the heaps. The first one, 65, 14, 26, spans 39 to 91 across and 1 to 27 down; a new
	// one should stay within 130 by 100 in the same way. This is the layer for the plant, while
	// the item of spot 5 is the icon called salt.
	const salt = picture("salt that looks like snow", 130, 100, () =>
		[
			[65, 14, 26],
			[30, 34, 22],
			[98, 36, 24],
			[60, 52, 24],
			[22, 68, 14],
			[108, 70, 16],
		]
			.map(([x, y, size]) => oval(x, y, size, size * 0.5, "#ffffff"))
			.join(""),
	);
	// Both the starting state of shu and the base of snowy, so the plant keeps its size and shape
	// when the salt falls on it.
	const tree = icon("potted-plant", 140);
	// The offset 0, 20 suits a plant of size 140 and has to be set anew if the tree is made larger
	// or smaller.
	const snowy = combined(tree, [salt, 0, 20]);
	/** Three days of June are in them. */
	const socks = picture(
		"socks that smell",
		100,
		110,
		() =>
			[24, 50, 76].map((x) => line(`M${x} 40q-8 -9 0 -18t0 -18`, "#7f9a2f", 6)).join("") +
			at(14, 36, markup(icon("socks", 72))),
	);
	const whiffs = picture({ name: "whiffs", flies: true }, 120, 60, () =>
		[14, 46, 78, 106].map((x) => line(`M${x} 54q-10 -12 0 -24t0 -24`, "#9dbb3a", 7)).join(""),
	);
	// The table stays when the ice cream gives way to the hot pot, so it is a nameless thing of
	// its own below zhuo_zi, and both share x 96. The legs start where the top ends, at 18, and
	// reach 18 + 52 = 70, the full height.
	const table = picture(
		"low table",
		130,
		70,
		() => box(4, 0, 122, 18, "#a9623c", 6) + box(16, 18, 14, 52, "#8a4a2c") + box(100, 18, 14, 52, "#8a4a2c"),
	);
	/** The doctor has found the coolest place of the palace. */
	const outOfWell = halfOf(
		"doctor in the well",
		doll("old-man", { clothes: "robe", top: "navy", trim: "sky", hat: officialHat, face: "laughing" }),
		36,
	);

	// Spot 13 has no look, because its item is already in the room: draggable ties the figure
	// taiyi to "13". Spots 9, 10 and 13 share the target chuang_hu, and 2, 4 and 11 share nv1, so
	// a target alone doesn't tell which step was taken. lian_zi, jing_li and huangshang start
	// hidden. JavaScript lists whole-number keys in ascending order however they are written, so
	// the place of 28 right after 2 in lines has no effect.
	return {
		row: {
			configId: 4240,
			levelName: "六月过冬天",
			title: "皇上说，下雪才放假！\n把六月变成冬天，最后开门",
			time: 180,
			tipType: "E",
		},
		card: { at: [25, 82], width: 700 },
		...spotScene(Level4240, {
			place: oldRoom({ only: [], wall: "#f2d9a0" }),
			things: [
				motto("冬暖夏凉", "old"),
				improves("chuang_hu", window, dug).at(-236, 236),
				thing("jing_li", outOfWell).at(-236, 353).scaled(0.42).hidden(),
				// The well is outside.
				thing("", windowFrame({ ...pane, style: "open", pane: false }))
					.anchor(0.5, 0)
					.at(-236, 236),
				thing("lian_zi", curtain({ width: 260, height: 250, color: "#7d8fb8", open: true }))
					.at(-236, 356)
					.hidden(),
				improves(
					"bj2",
					combined(icon("framed-picture", 150), [icon("palm-tree", 84), 0, 0]),
					combined(icon("framed-picture", 150), [winter, 0, 0, 0.76]),
				).at(10, 300),
				improves(
					"men",
					door({ width: 190, height: 400, color: "#a04a3c" }),
					door({ width: 190, height: 400, color: "#a04a3c", open: true }),
				).at(275, -130),
				thing("", board({ width: 280 })).at(-226, 58),
				improves("beizi", icon("tropical-drink", 96), icon("hot-beverage", 96)).at(-310, 72),
				improves("shu", tree, snowy).at(-180, 72),
				improves(
					"chuang",
					combined(mat, [icon("folding-hand-fan", 80), 30, -6]),
					combined(mat, [quilt(290, 110, "#d9404a"), 6, -22]),
				).at(-216, -130),
				person(
					"huangshang",
					"man-beard",
					{ clothes: "robe", top: "gold", trim: "red", hat: emperorHat },
					{ idle: greet(), "4240_16": point({ side: "left" }), "4240_17": comeIn(), begs: wave() },
				)
					.at(262, -206)
					.scaled(1.05)
					.hidden(),
				improves("di", icon("watermelon", 90), icon("snowman-without-snow", 130)).at(-325, -300),
				draggable(
					person(
						"taiyi",
						"old-man",
						{ clothes: "robe", top: "navy", trim: "sky", hat: officialHat },
						{
							idle: wave({ thing: icon("folding-hand-fan", 110), side: "left" }),
							"4240_13": beHit(),
							dazed: still({ face: "dazed" }),
						},
					),
					"13",
				)
					.at(-40, -290)
					.scaled(0.85),
				gloved(
					person(
						"nv1",
						"woman",
						{ clothes: "frock", top: "mint", hair: "black", hat: consortHat },
						{
							idle: posing(
								{ handL: [60, 230], handR: [70, 40], lean: 3 },
								{ face: "desperate", watches: "left" },
							),
							idle2: posing({ handL: [20, 100], handR: [20, 100] }, { face: "happy", watches: "left" }),
							idle3: posing({ handL: [40, 120], handR: [66, 44] }, { face: "straining", watches: "left" }),
							idle4: posing({ handL: [20, 100], handR: [20, 100] }, { face: "straining", watches: "left" }),
							gapes: shock(),
						},
						{
							wa_zi: { socks: "yellow" },
							yi_fu: COAT,
							qiu_ku: { stockings: "red" },
						},
					)
						.at(236, -300)
						.scaled(1.2),
				),
				thing("smell", whiffs).at(262, -252),
				thing("", table).at(96, -290),
				improves("zhuo_zi", icon("soft-ice-cream", 100), icon("pot-of-food", 120)).at(96, -256),
				grabber(longArm("#f8c8a4", "smooth", "#f5b730")),
			],
			isFixed: true,
			tray: { columns: 7, cell: 96 },
			speaker: "nv1",
			spots: {
				1: {
					look: quilt(110, 76, "#d9404a"),
					onto: "chuang",
					hint: "红棉被拖到床上，捂一捂",
					says: "三斤的棉被！躺进去，十分钟就熟。",
				},
				2: {
					look: laidOut(COAT),
					onto: "nv1",
					hint: "紫棉袄给冒汗的姑娘，捂一捂",
					says: "棉袄！我不是出汗，我是……化雪。",
				},
				3: {
					look: "hot-beverage",
					onto: "beizi",
					hint: "热茶拖到架子上的冰饮料",
					says: "热茶！喝一口，头顶冒一次烟。",
				},
				4: {
					look: longJohns,
					onto: "nv1",
					hint: "红秋裤给冒汗的姑娘，别嫌土",
					says: "秋裤！穿上它，谁敢说不是冬天？",
				},
				5: {
					look: "salt",
					onto: "shu",
					hint: "盐瓶拖到架子上的盆栽",
					says: "撒点盐，下雪啦！蚂蚁们，别舔。",
				},
				6: {
					look: winter,
					onto: "bj2",
					hint: "雪山画拖到墙上的椰子树画",
					says: "换成雪山！看一眼，凉半秒。",
				},
				7: {
					look: "snowman-without-snow",
					onto: "di",
					hint: "雪人拖到地上的西瓜",
					says: "雪人是面团捏的！放久了，会发。",
				},
				8: {
					look: "pot-of-food",
					onto: "zhuo_zi",
					hint: "热锅拖到小桌上的甜筒",
					says: "六月吃火锅！一口菜，一碗汗。",
				},
				9: {
					look: curtain({ width: 90, height: 96, color: "#7d8fb8" }),
					onto: "chuang_hu",
					hint: "蓝灰色的帘子拖到窗户上",
					says: "挂上棉帘！挡风……哪来的风？",
				},
				10: {
					look: well({ width: 280, height: 380 }),
					onto: "chuang_hu",
					hint: "小亭子一样的井，拖到窗户外面",
					says: "院里挖口枯井！里面可凉快了。",
				},
				11: {
					look: mittens,
					onto: "nv1",
					hint: "手套给冒汗的姑娘，捂一捂",
					says: "棉手套！一拧，能拧出半碗水。",
				},
				12: {
					look: socks,
					onto: "taiyi",
					hint: "姑娘脚上的臭袜子拖给太医，熏倒他",
					says: "他晕了！……袜子也是六月的味道。",
				},
				13: {
					onto: "chuang_hu",
					hint: "先把井放到窗外、用袜子熏倒太医，再把他拖出窗户",
					says: "太医，您在井里凉快凉快！",
				},
				14: {
					look: "key",
					onto: "men",
					hint: "其他都改完了，最后把钥匙拖到门上",
					says: "皇上快进来！外头……咳，雪大！",
				},
			},
			voices: { nv1: "woman", huangshang: "man", taiyi: "oldMan", jing_li: "oldMan" },
			lines: {
				1: ["nv1", "皇上说，\n下雪就放假！\n可现在是六月……"],
				2: ["nv1", "他来看雪了！夏天的东西，全换成冬天的！"],
				28: ["nv1", "雪人得站在地上！占谁的位子好呢？"],
				17: ["huangshang", "这叫冬天？朕的龙袍都晒褪色了！"],
				21: ["huangshang", "去院里扫雪！扫到有雪为止！"],
				18: ["huangshang", "真是冬天！放假！……可朕怎么一身汗？"],
				22: ["jing_li", "皇上！今天三十八度！只有井里凉快！"],
				23: ["huangshang", "……往里挪挪！朕也来！"],
				24: ["taiyi", "老夫还醒着呢！大热天的，别拉拉扯扯！"],
				25: ["nv1", "从窗口送出去？外面只有大太阳！"],
				26: ["nv1", "屋里还像夏天！皇上一看就知道！"],
				27: ["nv1", "太医一醒就会说漏嘴！哪儿凉快，哪儿待着！"],
				19: effect("knock", "4240_knock"),
				20: effect("thud", "4240_well"),
			},
		}),
	};
});
