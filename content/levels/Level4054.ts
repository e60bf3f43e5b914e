/*
 * Sets up a level in which a man swaps his costly belongings for shabby ones before he lets his
 * childhood friend in. In the room, improves puts a rich look and its poor successor under one
 * name; a spot then names that thing in onto and carries the picture that is dragged there. So the
 * name in onto must match a thing in the list. Two spots, the glove and the rags, go to the man
 * himself, whose extra looks zou and po show a plaster and torn clothes.
 */
import { Level4054 } from "../../game/subLevelCode4/Level4054";
import { combined } from "../kit/combined";
import { adore, cheer, cry, garment, portrait, posing, shock, talk, watching, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { room } from "../kit/places";
import { at, box, disc, faint, hang, line, oval, picture, shape, times } from "../kit/shapes";
import {
	carpet,
	cover as cloth,
	door,
	fishBowl,
	fridge,
	sofa,
	stove,
	table,
	windowFrame,
} from "../kit/things";
import { smallStool } from "../kit/things/smallStool";
import { throughWindow } from "../kit/things/throughWindow";
import { level } from "../level";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { improves, spotScene } from "../scene/spotScene";
import { nearer } from "../scene/tall";
import { thing } from "../scene/thing";

/**
 * TIN, BRICKS, IOU and ICEBOX are built once and used twice, as the item to drag and as what then
 * stands in the room, so a change to one of them shows in both. The cardboard and the light bulb
 * have a separate picture for each use.
 */
export default level(Level4054, () => {
	// The lid is an ellipse with a radius of 43 around x = 55, so it spans 12 to 98, exactly the
	// width of the body. Its lower edge is at y = 30, where the label begins.
	const TIN = picture(
		"fish tin",
		110,
		110,
		() =>
			box(12, 14, 86, 92, "#aab4c0", 12) +
			box(12, 30, 86, 58, "#ffe3a3") +
			oval(55, 18, 43, 12, "#d5dce4") +
			oval(55, 18, 33, 7, "#8f9aa8") +
			hang(icon("fish", 62), 55, 60),
	);
	// The pot is drawn last because it stands in front: it reaches down to about y = 98, while the
	// bricks begin at about 77, so it overlaps them and doesn't float.
	const BRICKS = picture(
		"pot on bricks",
		120,
		140,
		() =>
			hang(icon("brick", 62), 34, 108) +
			hang(icon("brick", 62), 88, 108) +
			hang(icon("pot-of-food", 92), 60, 52),
	);
	// The far edge is 270 long and the near one 326, which makes the carton look as if it lies on
	// the floor. It is 330 wide like the carpet it replaces, so it covers the same stretch of
	// ground.
	const CARTON = picture(
		"flattened carton",
		330,
		70,
		() =>
			shape("M30 6H300L328 64H2z", "#c99a63") +
			line("M165 6V64M20 34H312", "#a97b48", 5) +
			line("M150 20h30", "#e8cfa5", 14),
	);
	/** It lies flat on the ground like a carpet, and one corner won't stay down. */
	const SHEET = picture(
		"sheet of cardboard",
		170,
		74,
		() =>
			shape("M36 6H134L168 62H2z", "#d3a269") +
			line("M85 8V60M20 33H150", "#b5844f", 4) +
			shape("M2 62H138V70H2z", "#94683a") +
			shape("M138 62Q140 40 162 34L154 62Q148 70 138 70z", "#f3d9ae") +
			line("M138 66Q142 44 160 36", "#94683a", 4),
	);
	/** He owes as much as fits on the sheet. */
	const onNail = combined(icon("old-key", 84), [
		picture("nail of the key", 14, 14, () => disc(7, 8, 6, "#4a2412") + disc(6, 6, 5, "#d9b36a")),
		19,
		31,
	]);
	// The three lines of writing lie at y = 38, 52 and 66, and the seal around y = 80 begins at
	// 70, just clear of the last one. In the room this sheet takes the place of the key on its
	// nail.
	const IOU = picture(
		"bill of debt",
		80,
		96,
		() =>
			box(0, 0, 80, 96, "#fff6dc", 4) +
			line("M14 18H66", "#e0524a", 9) +
			times(3, (i) => line(`M14 ${38 + i * 14}H66`, "#b3a88c", 5)) +
			disc(56, 80, 10, "#e0524a"),
	);
	// The candles stand at 24, 70, 140 and 186, which are the ends of the two curved arms, so arms
	// and list have to be changed together. The join is needed because adding an array to a string
	// would put commas into the drawing. The five drops run from x = 45 to 165, evenly about the
	// middle at 105.
	const CHANDELIER = picture(
		"chandelier",
		210,
		170,
		() =>
			line("M105 0V62", "#d99a1e", 8) +
			line("M24 84Q30 128 105 128Q180 128 186 84M70 84Q72 116 105 118Q138 116 140 84", "#f0b93a", 9) +
			disc(105, 66, 16, "#ffd866") +
			[24, 70, 140, 186]
				.map((x) => box(x - 8, 58, 16, 26, "#fff8e4", 3) + oval(x, 46, 9, 13, "#ffb52e"))
				.join("") +
			times(5, (i) => shape(`M${45 + i * 30} 130l8 14l-8 16l-8 -16z`, "#bfe8ff")),
	);
	// It has the same size as the chandelier, and its wire also starts at the top of x = 105, so
	// the lamp keeps its hanging point when it is swapped. The bulb is hung at 0, 0 before it is
	// turned by 180, since otherwise the turn would carry it away from its place. Its upturned
	// base reaches to about y = 76 and so overlaps the wire, which ends at 82.
	const BULB = picture(
		"bare bulb on its wire",
		210,
		170,
		() => line("M105 0V82", "#4b4455", 5) + at(105, 118, hang(icon("light-bulb", 84), 0, 0), 1, 180),
	);
	/** What keeps cold by itself; a boxing glove is frozen into the ice. */
	const iceBox = (isFull: boolean) =>
		picture(
			isFull ? "box with a glove in the ice" : "box with broken ice",
			150,
			190,
			() =>
				(isFull
					? box(10, 2, 130, 130, "#9adcf7", 16) +
						hang(icon("boxing-glove", 108), 75, 60) +
						faint(0.16, box(10, 2, 130, 130, "#dff5ff", 16)) +
						line("M28 22V92M44 18H78", "#ffffff", 8) +
						line("M104 24L118 42L108 58", "#e6f7ff", 5)
					: hang(icon("ice", 62), 44, 100) + hang(icon("ice", 58), 104, 102)) +
				shape("M4 104H146L137 188H13z", "#f4f7fa") +
				line("M4 106H146", "#d3dde6", 10) +
				line("M44 148H106", "#9fc6dd", 12),
		);
	// The fridge has three stages: itself, this box with the glove in the ice, and the box with
	// broken ice. This middle one is kept in a constant because the spot ice shows it too. The
	// glove's own spot lies at x = 34, the same as the box, so it appears where the ice was.
	const ICEBOX = iceBox(true);
	// The colour is the same as that of the shirt in the man's look po; keep the two equal, or the
	// rags change colour when he puts them on. The two short strokes cross to form a mended tear.
	const RAGS = picture(
		"worn vest",
		130,
		120,
		() =>
			hang(garment({ clothes: "tshirt", top: "#a39880" }), 65, 78, 0.72) +
			line("M46 66l14 14M60 66l-14 14", "#5f5646", 5),
	);
	// The four stitches are centred on the upper corners of the patches: the one from (4, 12) to
	// (12, 20) has its middle at (8, 16), where the first patch begins. If a patch is moved, its
	// two stitches have to move as well.
	const patch = picture(
		"patches",
		110,
		80,
		() =>
			box(8, 16, 34, 32, "#c0604a", 4) +
			box(64, 34, 36, 32, "#5f83a8", 4) +
			line("M4 12l8 8M38 12l8 8M60 30l8 8M96 30l8 8", "#3d3628", 4),
	);

	/** On his cheek. */
	const PLASTER = picture("plaster on a cheek", 130, 130, () => hang(icon("adhesive-bandage", 46), 98, 84));

	/** She has found the way. Her face is high enough to be seen above what he says. */
	const outside = throughWindow(
		{ width: 150, height: 170, time: "night", style: "open" },
		[picture("her shoulders", 104, 46, () => shape("M0 46Q2 12 34 6H70Q102 12 104 46z", "#ff7aa5")), 2, -50],
		[portrait("woman-curly-hair", 112, { face: "happy" }), 2, 8],
	);

	// The sports car stands between two window frames at the same place, with its cloth in front
	// of it; the second frame has no pane and closes the view so that car and cloth seem to be
	// outside. The cloth is lifted by a swipe up, and the ice and the knock are taps, so those
	// three spots have no look. The glove has a place of its own in the room, which leaves eleven
	// items for a tray of six columns. The numbers in lines may stand in any order, because each
	// is looked up by its key.
	return {
		row: {
			configId: 4054,
			levelName: "逃离青梅",
			title: "青梅来了：你有钱她就嫁！\n把家弄穷，最后再开门",
			time: 180,
			tipType: "E",
			lists: ["变身改造", "绝处逢生"],
		},
		...spotScene(Level4054, {
			place: room({ time: "night", only: [], wall: "#f3d9b1", floor: "#c98f5e", ownLamp: true }),
			things: [
				thing(
					"",
					picture({ name: "cord of the lamp", flies: true }, 8, 260, () => box(1, 0, 6, 260, "#c98a1e")),
				).at(50, 620),
				motto("艰苦朴素", "old"),
				thing("", windowFrame({ width: 290, height: 230, time: "night" })).at(-215, 345),
				improves("haoche", icon("racing-car", 190), icon("motor-scooter", 150)).at(-215, 247),
				thing("chezhao", cloth({ width: 230, height: 116, color: "#b9c3d6" })).at(-215, 306),
				thing("", windowFrame({ width: 290, height: 230, pane: false })).at(-215, 345),
				improves("diaodeng", CHANDELIER, BULB).at(50, 330),
				thing("peeping", outside).at(262, 360).inSight(),
				improves("yaoshi", onNail, IOU).at(130, 190),
				improves(
					"door",
					door({ width: 180, height: 400, color: "#a0663c" }),
					door({ width: 180, height: 400, color: "#a0663c", open: true }),
				).at(270, -170),
				person(
					"nv",
					"woman-curly-hair",
					{ clothes: "frock", top: "pink" },
					{ idle: watching("left", wave()), "4054_14": adore(), "4054_15": cheer() },
				)
					.at(268, -190)
					.scaled(0.94)
					.hidden(),
				improves("bingxiang", fridge({ width: 125, height: 310 }), ICEBOX, iceBox(false))
					.at(34, -135)
					.inSight(),
				improves("zhaotai", stove({ width: 130, height: 150 }), BRICKS).at(-104, -140),
				improves("shafa", sofa({ width: 240, height: 200, color: "#3f6fd0" }), smallStool).at(-268, -125),
				improves("diban", carpet({ width: 330, height: 90, color: "#c9404a" }), CARTON).at(130, -332),
				improves("zhuozi", table({ width: 230, height: 110 }), icon("package", 130)).at(-215, -318),
				improves("yugang", fishBowl(icon("tropical-fish", 62)), TIN).at(-215, -213),
				nearer(
					person(
						"nan",
						"man",
						{ clothes: "suit", top: "navy" },
						{
							idle: watching("up right", talk({ face: "scared" })),
							"4054_11": shock({ thing: icon("boxing-glove", 120) }),
							"4054_12": cry(),
							"4054_16": posing({ handL: [40, 170], handR: [40, 170], crouch: 10 }, { face: "scared" }),
						},
						{
							zou: { hat: overHead(PLASTER) },
							po: { clothes: "tshirt", top: "#a39880", wears: patch },
						},
					).at(172, -306),
					1.1,
				),
			],
			tray: { columns: 6, cell: 96 },
			speaker: "nan",
			spots: {
				carton: {
					look: SHEET,
					onto: "diban",
					hint: "纸板拖到地上的红毯，换掉它",
					says: "地毯卷走，铺纸板。脚感……挺硬朗。",
				},
				bricks: {
					look: BRICKS,
					onto: "zhaotai",
					hint: "架着锅的砖头，拖到灶台上",
					says: "灶台？两块砖，照样煮面。",
				},
				can: {
					look: TIN,
					onto: "yugang",
					hint: "鱼罐头拖到左边的鱼缸",
					says: "我们家的鱼？在罐头里，是空的。",
				},
				stool: {
					look: smallStool,
					onto: "shafa",
					hint: "小板凳拖到蓝沙发上",
					says: "沙发换板凳。客人多了，轮流坐。",
				},
				parcel: {
					look: "package",
					onto: "zhuozi",
					hint: "快递纸箱拖到鱼缸下面的桌子",
					says: "桌子？快递箱。里面是下一张桌子……嘘。",
				},
				iou: {
					look: IOU,
					onto: "yaoshi",
					hint: "欠条拖到墙上的钥匙，别墅没了",
					says: "别墅钥匙换成欠条，谁看谁想走。",
				},
				bulb: {
					look: "light-bulb",
					onto: "diaodeng",
					hint: "灯泡拖到水晶吊灯上",
					says: "换个灯泡！……先别开，省电。",
				},
				scooter: {
					look: "motor-scooter",
					onto: "haoche",
					hint: "窗外的布往上掀，小摩托拖到跑车上",
					says: "跑车换小摩托。喇叭得我自己喊。",
				},
				ice: {
					look: ICEBOX,
					onto: "bingxiang",
					hint: "有冰的白箱子拖到冰箱上",
					says: "冰箱？冰在这儿，箱也在这儿！",
				},
				glove: {
					look: "boxing-glove",
					at: [34, -160],
					onto: "nan",
					hint: "点碎白箱子里的冰，拳套给男人",
					says: "咚！……就说是债主打的。",
				},
				rags: {
					look: RAGS,
					onto: "nan",
					hint: "破衣服给男人，换掉西装",
					says: "破衣服！这几个洞，是我花钱剪的。",
				},
				chezhao: { by: "up" },
				bing: { by: "tap", onto: "bingxiang", says: "冰敲碎了！这拳套……她送我的！" },
				knock: { by: "tap", onto: "door" },
				bell: {
					look: "bell",
					onto: "door",
					hint: "全都弄穷了，最后把铃铛拖到门上",
					says: "来啦……（咳咳）没力气，慢点开。",
				},
			},
			voices: { nan: "man", nv: "woman" },
			lines: {
				27: ["nan", "我脸上太光鲜！得像挨过揍才惨！"],
				26: ["nan", "还没变穷呢！她一进来就要嫁！"],
				28: ["nan", "嘘！别理她，当没人在家！"],
				29: ["nan", "她可换不掉！换屋里值钱的！"],
				30: ["nan", "灯泡烤不化！冰用手敲！"],
				1: ["nan", "青梅发短信：“到楼下了！你有钱，我就嫁！”"],
				2: ["nan", "小时候她一拳，我哭三天！快装穷！"],
				20: ["nan", "盖着布也看得出，是辆跑车！"],
				22: ["nan", "这么换，还是像有钱人！"],
				23: ["nan", "穷人家，这儿该摆什么？"],
				21: ["nan", "先别开！屋里还有值钱的！"],
				14: ["nv", "哇，发财啦！婚纱我都穿来了！"],
				15: ["nv", "你怎么穷成这样！……别怕，以后我养你！"],
				16: ["nan", "……啊？！"],
			},
		}),
	};
});
