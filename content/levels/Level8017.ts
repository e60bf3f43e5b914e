/*
 * Builds a conversation level at a hotel reception: the clerk asks ten questions and the monkey
 * answers for himself and his companions. The first half draws the props that the questions turn
 * on; the second returns the table row, the card and the scene made by replyScene. Props for later
 * moments, such as the staff, the needle, the passports and the signed paper, are put in place at
 * once but hidden. The list of things also settles who stands in front of whom, and its names
 * return in voices, speakers and lines.
 */
import type { Picture } from "../../engine";
import { Level8017 } from "../../game/subLevelCode8/Level8017";
import { byHandle } from "../kit/byHandle";
import {
	adore,
	cheer,
	cry,
	eat,
	handsOn,
	posing,
	shock,
	sleep,
	talk,
	turnedAway,
	work,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { corridor, street } from "../kit/places";
import { at, box, disc, hang, line, markup, picture, repainted, resized, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { signboard, windowFrame } from "../kit/things";
import { level } from "../level";
import { moods, person } from "../scene/people";
import { listening } from "../scene/replies";
import { replyScene } from "../scene/replyScene";
import { higher, nearer } from "../scene/tall";
import { group, thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level8017, () => {
	// The jewel sits on the crest of the band: halfway along, the curve is at 95 across and (44 +
	// 2 x 4 + 44) / 4 = 24 down, next to the disc's 95, 23. Whoever bends the line must move the
	// disc too.
	const band = overHead(
		picture(
			"golden band",
			190,
			142,
			() => line("M40 44Q95 4 150 44", "#f2b32c", 15) + disc(95, 23, 14, "#ffd76a"),
		),
	);
	/** What the needle is when it has its own size. */
	const staff = picture(
		"staff",
		60,
		1500,
		() =>
			box(8, 0, 44, 1500, "#c8342b", 16) +
			box(2, 0, 56, 110, "#f2b32c", 12) +
			box(2, 1390, 56, 110, "#f2b32c", 12) +
			box(16, 120, 8, 1260, "#e8695c", 4),
	);
	/** He once ate who came by. The cord shows on whom it hangs when only the skull looks over somebody's head. */
	const necklace = picture(
		"necklace with a skull",
		130,
		110,
		() => line("M42 4C40 44 48 70 65 70S90 44 88 4", "#f2dfb4", 7) + hang(icon("skull", 48), 65, 84),
	);
	/** With it he wants to fight monsters. */
	const rake = picture(
		"rake",
		126,
		520,
		() =>
			line("M63 60V520", "#a8743f", 14) +
			box(4, 40, 118, 22, "#8f98a8", 8) +
			times(9, (i) => line(`M${9 + i * 13.5} 44V6`, "#b9c2d0", 6)),
	);
	// The table pairs colours of the horse icon with their replacements, so it depends on the
	// exact colours of that icon; an entry whose colour is not there has nothing to replace. The
	// darkest ones turn grey, not white, which keeps the details visible on the pale face. In the
	// scene the horse comes between two window frames at the same spot, the one with a pane behind
	// it and the one without in front, so that it looks out of the window.
	const whiteHorse = picture("white horse", 130, 130, () =>
		repainted(markup(icon("horse-face", 130)), {
			"#a56953": "#f7f4f0",
			"#824c3b": "#d2ccc8",
			"#2a2329": "#8b8696",
			"#51434c": "#a9a4b2",
			"#d9937c": "#f0b9ae",
		}),
	);
	/** One for each room, in its pigeonhole. */
	const keys = picture(
		{ name: "rack of keys", tells: true, furnishes: true },
		250,
		300,
		() =>
			box(0, 0, 250, 300, "#8a5636", 10) +
			times(12, (i) => {
				// Three columns and four rows, filled row by row. Number 7 is in column 1 and row
				// 2, so at 14 + 76 = 90 and 14 + 140 = 154. The last hole ends at 236 and 286,
				// which leaves the same margin of 14 on every side. i % 5 === 3 holds for 3 and 8,
				// so these two stay empty. Plus binds more tightly than the question mark, so an
				// empty hole lacks both the string and the tag.
				const [x, y] = [14 + (i % 3) * 76, 14 + Math.floor(i / 3) * 70];
				return (
					box(x, y, 70, 62, "#5f3a26", 5) +
					box(x + 8, y + 50, 54, 12, "#a87048", 3) +
					(i % 5 === 3
						? ""
						: line(`M${x + 35} ${y + 6}v14`, "#f2c14e", 4) + box(x + 27, y + 20, 16, 24, "#e0524d", 5))
				);
			}),
	);
	/** She stands behind it, and her guests before it. */
	const reception = picture(
		"reception desk",
		360,
		240,
		() =>
			box(14, 16, 346, 224, "#9a5f3a", 6) +
			[30, 142, 254]
				.map((x) => box(x, 50, 98, 190, "#7f4a2c", 6) + box(x + 8, 58, 82, 182, "#a96c44", 4))
				.join("") +
			box(0, 0, 360, 28, "#e0a96e", 8) +
			box(4, 26, 356, 9, "#6d3f26"),
	);
	// The left part of the picture stays empty: the badge begins at 74, right of the middle at 65.
	// The necklace has the same width of 130 and is centred on 65, so trimming this picture to the
	// badge would shift it towards the middle of the chest.
	const badge = picture(
		"name badge",
		130,
		46,
		() =>
			// On one side, beside the open collar.
			box(74, 6, 40, 27, "#ffffff", 5) +
			box(74, 6, 40, 10, "#f2b32c", 5) +
			line("M80 21H108M80 27H98", "#5b6b82", 3),
	);
	/** It sticks to the front of the desk. */
	const paper = picture(
		"signed paper",
		220,
		130,
		() =>
			box(0, 0, 220, 130, "#fffdf5", 8) +
			at(24, 16, box(-22, -8, 44, 16, "#f2c063", 3), 1, -40) +
			at(196, 16, box(-22, -8, 44, 16, "#f2c063", 3), 1, 40),
	);
	/** He once turned into it, and his tail was left over: a flagpole. */
	const temple = picture(
		"temple with a flagpole",
		128,
		128,
		() =>
			line("M106 116V10", "#8a5a35", 7) +
			shape("M106 12H74L82 24L74 36H106z", "#f2b32c") +
			box(18, 62, 72, 52, "#d8453c", 4) +
			box(42, 74, 24, 40, "#5b2a22", 10) +
			shape("M2 66Q22 60 32 34H76Q86 60 106 66Q100 74 90 72H18Q8 74 2 66z", "#3f8f74") +
			line("M30 34H78", "#f2b32c", 8) +
			box(8, 112, 92, 10, "#b8a89a", 3),
	);
	/** One of his seventy-two faces. */
	const passport = (face: Picture) =>
		picture(
			`passport ${face.name}`,
			84,
			104,
			() => box(0, 0, 84, 104, "#ffffff", 8) + hang(resized(face, 68 / face.width), 42, 52),
		);

	// The clerk comes before the desk in the list and the monkey after it, which puts the desk
	// between them. His pose reveals sets the left hand at -160, the x of the staff, so the two
	// must move together. The staff is 1500 long and centred on 655, which puts its foot at -95.
	// Among the clerk's poses, listening is a set of poses, unlike the function of that name in
	// other levels. It is spread after idle and say and could replace them, while shocked follows
	// it and stands.
	return {
		row: {
			configId: 8017,
			levelName: "大圣住酒店",
			title: "师徒四人来住店！\n悟空，别吓跑前台",
			time: 0,
			tipType: "E",
		},
		card: { at: [16, 110], width: 640 },
		...replyScene(Level8017, {
			place: corridor({ only: [], plain: true }),
			things: [
				higher(
					thing("", signboard({ width: 300, height: 100, style: "plaque" }))
						.at(205, 476)
						.holding(words("取经大酒店", 48, [260, 70])),
					110,
				),
				higher(thing("", windowFrame({ width: 190, height: 160, style: "open" })).at(-262, 440), 100),
				higher(thing("horse", whiteHorse).at(-262, 441).scaled(0.9).hidden(), 100),
				higher(
					thing("", windowFrame({ width: 190, height: 160, style: "open", pane: false })).at(-262, 440),
					100,
				),
				thing("", keys).at(262, 196),
				thing("hei", street({ time: "night" })).hidden(),
				nearer(
					person(
						"seng",
						"man-bald",
						{ clothes: "robe", top: "red", trim: "gold", wears: icon("prayer-beads", 80) },
						{
							idle: posing(
								{ handL: [12, 150], handR: [12, 150], head: 4 },
								{ watches: "right", face: "content" },
							),
							chants: adore({ face: "calm", length: 1.4 }),
						},
					)
						.at(-318, -130)
						.scaled(0.9),
					1.14,
				),
				nearer(
					person(
						"sha",
						"man-beard",
						{ clothes: "robe", top: "navy", trim: "gold", wears: necklace },
						{
							idle: posing(
								{ handL: [70, 40], handR: [30, 60], lean: -5, head: -6 },
								{ face: "worried", watches: "right" },
							),
							dozes: sleep({ length: 4 }),
						},
					)
						.at(-206, -160)
						.scaled(0.8),
					1.14,
				),
				nearer(
					person(
						"zhu",
						"man",
						{
							clothes: "robe",
							top: "black",
							build: "fat",
							animal: "pig-face",
							holds: byHandle(rake, 0, 0.06, 2),
							holdsIn: "left",
						},
						{
							idle: posing(
								{ handR: [60, 40], handL: [82, 116], lean: -5, head: -5 },
								{ watches: "right", mouth: "grin" },
							),
							proud: cheer({ length: 1.2 }),
							picks: eat({ thing: icon("chopsticks", 70), length: 2 }),
							// The rake stays beside his face.
							shocked: posing(
								{ handR: [66, 182], handL: [82, 116], lean: 3, head: 4 },
								{ face: "shocked", watches: "up right" },
							),
							cries: cry,
						},
					)
						.at(-204, -318)
						.scaled(0.74),
					1.12,
				),
				nearer(
					person(
						"nv",
						"woman",
						{ clothes: "suit", top: "sky", hair: "brown", wears: badge },
						{
							idle: posing(
								{ handL: [66, 188], handR: [60, 182], lean: -11, head: -6 },
								{ face: "alarmed", watches: "left" },
							),
							say: posing(
								{ handL: [66, 188], handR: [60, 182], lean: -11, head: -6 },
								{ face: "alarmed", talks: true, watches: "left" },
							),
							...listening,
							shocked: turnedAway(shock()),
						},
						moods("angry"),
					)
						.at(262, -176)
						.scaled(1.06),
					1.08,
				),
				group(
					"desk",
					thing("", reception).at(246, -226),
					thing("", icon("bellhop-bell", 84)).at(322, -70),
					thing("needle", icon("sewing-needle", 90)).at(214, -72).hidden(),
					group(
						"photos",
						[icon("monkey-face", 68), icon("parrot", 68), temple].map((face, i) =>
							thing("", passport(face))
								.at(180 + i * 62, -62)
								.turned(8 - 8 * i),
						),
					).hidden(),
					thing("signed", paper)
						.at(236, -170)
						.turned(4)
						.holding(words("到此一游", 46, [190, 70], 0xe2342d))
						.hidden(),
				),
				thing("staff", staff).at(-160, 655).hidden(),
				nearer(
					person(
						"hou",
						"man",
						{
							clothes: "robe",
							top: "gold",
							trim: "red",
							animal: "monkey-face",
							hat: band,
						},
						{
							idle: posing(
								// Nothing shines there.
								{ handL: [14, 52], handR: [128, 104], lean: -10, head: -6 },
								{ watches: "right", mouth: "grin" },
							),
							say: talk,
							poses: cheer({ length: 1.6 }),
							// He leans on it.
							reveals: handsOn(posing({ lean: 4, head: 4, handR: [30, 66] }, { face: "laughing" }), {
								left: [-160, 24],
							}),
							"8017_31": work({ thing: icon("paintbrush", 90) }),
							"8017_32": sleep,
						},
					)
						.at(-20, -330)
						.scaled(1.2)
						// It is as small as he wants it.
						.holding(thing("glint", icon("sparkles", 96)).at(150, 246).scaled(0.55))
						.inSight(),
					1.12,
				),
			],
			voices: { nv: "woman", hou: "monster" },
			asks: "nv",
			replies: "hou",
			rounds: [
				{
					ask: "欢迎光临！您耳朵里，什么在发光？",
					replies: [
						["定海神针，很重", "定海神针！一万三千五百斤！"],
						["绣花针，补衣服的", "绣花针，给我师父补衣服的！"],
						["耳屎有点硬", "耳屎……这几天有点硬。"],
					],
					smile: "先别变大",
				},
				{
					ask: "头上的金圈，照相请摘一下。",
					replies: [
						["发箍，摘不下来", "这是发箍，师父送的，摘不下来！"],
						["一碰就疼，你试试", "一碰就疼！不信你试试！哎哟！"],
						["天线，找妖怪的", "天线！附近有三个妖怪！"],
					],
					smile: "这句是真话",
				},
				{
					ask: "您的证件照，怎么有七十二张？",
					replies: [
						["都是我，您挑", "都是我！这只鸟也是，这座庙也是！"],
						["那张是我变的你", "最后一张是你，我变得像吧？"],
						["谁拍照不修图", "现在谁拍照不修一修？"],
					],
					smile: "前台也修",
				},
				{
					ask: "出生地……“石头里”？",
					replies: [
						["石家庄，写错了", "石家庄！我手一滑，写错了。"],
						["我爸是块石头", "没错！我爸就是块石头！"],
						["您不是吗？", "难道您不是石头里蹦的？"],
					],
				},
				{
					ask: "年龄……五百多岁？",
					replies: [
						["多写了个零", "多写了个零！五十，五十！"],
						["压山下不算", "压在山下那五百年，不算！"],
						["偷桃吃的", "桃子吃多了，不显老吧？"],
					],
					smile: "一下年轻四百多岁",
				},
				{
					ask: "后面这位……是人，还是猪？",
					replies: [
						["以前是元帅", "他以前是元帅，投错了胎！"],
						["是明天的早饭", "他是我们明天的早饭。"],
						["他就是胖了点", "别这么说！他就是胖了点！"],
					],
					smile: "给八戒留点面子",
				},
				{
					ask: "九个齿的大耙子，不能带进房间！",
					replies: [
						["打妖怪用的", "那怎么行！晚上还得打妖怪！"],
						["他的牙签", "那是他的牙签，他牙缝大！"],
						["您想试试？", "您想试试？来，站好别动！"],
					],
					smile: "牙口真好",
				},
				{
					ask: "您师父一直在念经，后面的客人投诉了！",
					replies: [
						["催眠曲，免费的", "那是催眠曲！不收钱！"],
						["我比他还头疼", "他们算什么？我才头疼呢！"],
						["让他们也出家", "让他们也出家，一起念！"],
					],
					smile: "谁听谁困",
				},
				{
					ask: "楼下那匹白马，也要开房吗？",
					replies: [
						["它睡停车场", "它是我们的车，睡停车场！"],
						["它是龙，要泳池", "它是龙！要带泳池的那种！"],
						["要一张大床", "要！大床，它爱踢被子。"],
					],
					smile: "白马没意见",
				},
				{
					ask: "好的。请问住几晚？",
					replies: [
						["一晚，明早赶路", "一晚！明早还得往西赶路。"],
						["八十一晚", "八十一晚！一晚一难！"],
						["住到妖怪来", "住到妖怪来为止！"],
					],
					smile: "趁她没反悔",
				},
			],
			lines: {
				41: ["nv", "好的，孙先生。请在这儿签个字。"],
				42: ["nv", "保安！保安！有四个怪人！"],
				43: ["hou", "签好了：到此一游！"],
				44: ["nv", "这……这叫绣花针？！"],
				1001: effect("boom", "8017_staff"),
			},
		}),
	};
});
