import type { Picture } from "../../engine";
import { Level4056 } from "../../game/subLevelCode4/Level4056";
import { adore, cheer, keeping, kneel, nod, portrait, posing, rage, shock, work } from "../kit/figures";
import { icon } from "../kit/icons";
import { diningRoom } from "../kit/places";
import { at, box, disc, hang, line, markup, picture, repainted, resized, shape, stand } from "../kit/shapes";
import { apron, cupboard, table, wallClock, wardrobe, windowFrame } from "../kit/things";
import { clothesPile } from "../kit/things/clothesPile";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";

export default level(Level4056, () => {
	/** They were of one mind once. */
	const wedding = picture(
		{ name: "wedding photograph", tells: true, furnishes: true },
		190,
		160,
		() =>
			box(0, 0, 190, 160, "#a8703f", 8) +
			box(6, 6, 178, 148, "#d9a566", 6) +
			box(16, 16, 158, 128, "#f7e3d0") +
			shape("M28 144Q30 104 66 102Q98 104 100 144z", "#ffffff") +
			shape("M90 144Q92 104 126 102Q162 104 164 144z", "#33405c") +
			hang(portrait("woman-curly-hair", 82, { face: "happy" }), 66, 66) +
			hang(portrait("man-beard", 80, { face: "content" }), 126, 66),
	);

	const PAINT = "#9dbcae";
	const LEFT = { width: 222, height: 190, doors: 2, color: PAINT, hung: true };
	const RIGHT = { width: 224, height: 430 };
	/** It has one drawer under its top. */
	const teaTable = (open: boolean) =>
		picture(`tea table ${open ? "with its drawer open" : "with a page in its drawer"}`, 196, 124, () =>
			[
				stand(table({ width: 196, height: 124, color: "#c98752" }), 98, 124),
				open
					? box(40, 27, 116, 22, "#4a2c1a", 3) +
						box(32, 46, 132, 34, "#e3ac74", 6) +
						box(32, 46, 132, 6, "#f6cf9f", 3)
					: shape("M62 34L56 18L104 12L112 34z", "#ffcf33") +
						line("M66 25L98 20", "#b98a1c", 4) +
						box(38, 30, 120, 34, "#e3ac74", 6),
				disc(98, open ? 65 : 48, 7, "#8a4f2a"),
			].join(""),
		);
	/** What is in a cupboard doesn't quite fit: some of it is seen outside. */
	const peeps = (cupboard: Picture, what: () => string) =>
		picture(
			`${cupboard.name} that holds something`,
			cupboard.width,
			cupboard.height,
			() => hang(cupboard, cupboard.width / 2, cupboard.height / 2) + what(),
		);
	const POSTER = picture(
		"poster of a company that seeks people",
		96,
		124,
		() =>
			box(0, 0, 96, 124, "#fff6dc", 5) +
			box(0, 0, 96, 30, "#e0524a", 5) +
			line("M16 15H80", "#ffe9a8", 8) +
			hang(icon("briefcase", 50), 48, 62) +
			line("M14 96H82M14 110H62", "#b3a88c", 5),
	);
	/** The husband's own: hers is on him already. */
	const APRON = picture("blue apron", 100, 110, () =>
		repainted(markup(apron()), { "#ff8fa8": "#6fb4e8", "#e0607c": "#3a7dbb", "#ffd0da": "#cfe8fa" }),
	);
	/** Whoever washes up gets some of it. */
	const SUDS = picture("suds", 110, 110, () =>
		[
			[12, 52, 11],
			[26, 60, 13],
			[14, 72, 9],
			[88, 92, 12],
			[100, 82, 9],
			[76, 100, 8],
		]
			.map(([x, y, size]) => disc(x, y, size, "#c3e4f5") + disc(x - 2, y - 3, size * 0.78, "#ffffff"))
			.join(""),
	);
	const pass = () => at(92, 140, hang(POSTER, 0, 0, 0.7), 1, 12);
	const sleeve = () =>
		shape("M110 70L150 84L162 136L132 142L124 108L110 112z", "#62c14a") +
		line("M133 134L161 128", "#ffffff", 5);

	return {
		row: {
			configId: 4056,
			levelName: "夫妻交换",
			title: "她上班，他管家！\n东西给对人，最后把他俩拉到一起",
			time: 150,
			tipType: "E",
		},
		...itemScene(Level4056, {
			place: diningRoom({ only: [], wall: "#b9dccf", freeCorners: true }),
			things: (acts) => [
				motto("家和万事兴", "old"),
				thing("", windowFrame({ width: 260, height: 200 })).at(0, 425),
				thing("", wedding).at(-255, 412),
				thing("eight", wallClock({ size: 120, hour: 8 })).at(258, 420),
				thing("nine", wallClock({ size: 120, hour: 9 }))
					.at(258, 420)
					.hidden(),
				thing("six", wallClock({ size: 120, hour: 6 }))
					.at(258, 420)
					.hidden(),
				twoLooks("guizi", peeps(cupboard(LEFT), pass), cupboard({ ...LEFT, open: true })).at(-262, 205),
				twoLooks("yigui", peeps(wardrobe(RIGHT), sleeve), wardrobe({ ...RIGHT, open: true })).at(262, 85),
				thing("", cupboard({ width: 520, height: 170, doors: 3, color: PAINT })).at(-115, -45),
				thing("pile", clothesPile(330, 300, "#f7d060", "#8f7fd0", "#e8705e", "#5aa7d0"))
					.at(-262, -190)
					.hidden(),
				person(
					"baobao",
					"baby",
					{ build: "small", pose: "sits", clothes: "overalls", top: "mint", holds: icon("cookie", 80) },
					{
						idle: posing({ handL: [96, 150], handR: [34, 110], lean: 4 }, { face: "laughing" }),
						"4056_14": cheer({ thing: icon("briefcase", 170) }),
					},
				)
					.at(-278, -210)
					.scaled(0.9)
					.hidden(),
				draggable(
					person(
						"nan",
						"man-beard",
						{ clothes: "suit", top: "navy" },
						{
							...acts("nan"),
							idle: posing(
								{ handR: [62, 18], handL: [70, 42], lean: 1, head: 4 },
								{ face: "cross", watches: "left" },
							),
							"4056_14": kneel(),
						},
						{
							bao: { holds: icon("laptop", 130) },
							weiqun: { clothes: "apron", top: "navy", trim: "pink" },
							wan: { wears: SUDS },
							weiqun2: { clothes: "apron", top: "navy", trim: "sky" },
							// An apron would hide his knees.
							kneels: { clothes: "suit", top: "navy" },
						},
					),
					"nan",
				)
					.at(189, -362)
					.scaled(1.24),
				draggable(
					person(
						"nv",
						"woman-curly-hair",
						{ clothes: "tshirt", top: "yellow" },
						{
							...acts("nv"),
							idle: posing(
								{ handL: [84, 42], handR: [112, 120], lean: 1, head: -6 },
								{ face: "angry", watches: "right" },
							),
							// Once he has the apron, she keeps her hands off his face.
							later: posing({ handL: [84, 42], handR: [74, 44], lean: 1, head: -4 }, { watches: "right" }),
							"4056_12": rage(),
							// Her laptop hides no smile.
							"4056_14": keeping(adore(), { handL: [92, 70], handR: [26, 146] }),
						},
						{
							weiqun: { clothes: "apron", top: "yellow", trim: "pink" },
							yifu: { clothes: "suit", top: "beige", trim: "brown" },
							diannao: { holds: icon("laptop", 130), holdsIn: "left" },
							huazhuangpin: { face: "happy" },
							zhaopin: { wears: resized(POSTER, 0.7) },
						},
					),
					"nv",
				)
					.at(-88, -362)
					.scaled(1.24),
				twoLooks("chouti", teaTable(false), teaTable(true)).at(276, -340),
				// What has been washed is his stool in the end.
				thing("wash", clothesPile(190, 114, "#f7d060", "#5aa7d0", "#e8705e"))
					.at(60, -403)
					.hidden(),
			],
			tray: { columns: 4, cell: 110 },
			items: {
				weiqun: {
					look: apron(),
					plays: shock,
					hint: "妻子腰上的粉围裙，拖给丈夫",
					says: [
						["nan", "不就是围裙吗？……怎么系的？"],
						["nv", "先干活！干完再换回来！"],
					],
				},
				yifu: {
					look: "coat",
					plays: nod,
					hint: "外套给妻子，上班去",
					says: [["nv", "五年没穿了，扣子……吸气！"]],
				},
				diannao: {
					look: "laptop",
					// Her hand stays on the keys.
					plays: keeping(work({ thing: null }), { handR: [16, 44] }),
					hint: "丈夫手里的电脑，拖给妻子",
					says: [["nv", "凌晨两点来邮件，只写着：“在吗？”"]],
				},
				huazhuangpin: {
					look: "lipstick",
					// Beside the laptop that she may have already.
					plays: (held) =>
						posing({ handL: [84, 42], handR: [70, 96], head: -6 }, { ...held, face: "loving" }),
					hint: "口红给妻子，精神点",
					says: [["nv", "妆是我画的，饼是老板画的。"]],
				},
				guizi: { by: "tap" },
				zhaopin: {
					look: POSTER,
					at: [-262, 200],
					plays: shock,
					hint: "点开左边的柜子，海报给妻子",
					says: [["nv", "招能加班、会微笑、不喝水的……是人吗？"]],
				},
				wan: {
					look: "bowl-with-spoon",
					plays: work,
					hint: "饭碗给丈夫，轮到他洗",
					says: [["nan", "洗完了！……怎么又来一桌？"]],
				},
				saoba: {
					look: "broom",
					plays: keeping(work(), { handR: [62, 30] }),
					hint: "扫把给丈夫，扫扫地",
					says: [["nan", "扫了三遍，宝宝倒了一包饼干。"]],
				},
				yigui: { by: "left" },
				weiqun2: {
					look: APRON,
					at: [300, 205],
					plays: shock,
					hint: "右边的衣柜往左划开，围裙给丈夫",
					says: [["nan", "还有一条？……原来围裙也要换班！"]],
				},
				chouti: { by: "tap" },
				zhangben: {
					look: "ledger",
					at: [276, -326],
					// His face keeps off her raised hand.
					plays: (held) =>
						posing({ handL: [80, 36], handR: [60, 78], lean: -5, head: 5 }, { ...held, face: "pondering" }),
					hint: "点开茶几的抽屉，账本给丈夫",
					says: [["nan", "葱也涨价了？我的私房钱白藏了！"]],
				},
				baobao: { by: "tap" },
				pile: { by: "tap" },
				nan: { onto: "nv", hint: "两边都忙完了，把丈夫拖到妻子身上" },
				nv: { onto: "nan" },
			},
			voices: { nan: "man", nv: "woman", baobao: "baby" },
			lines: {
				1: ["nan", "我上班那么累，你在家多舒服！"],
				2: ["nv", "舒服？那换一天，围裙也换！"],
				13: ["nv", "才干了几样就要换？！明天继续！"],
				14: ["nan", "老婆，我错了。家务比老板还凶！"],
				16: ["nv", "等等！先让他有个干活的样子！"],
				21: ["baobao", "呀！（指指柜子，又指指爸妈）"],
				22: ["nan", "这堆归洗衣机！……它也想换班。"],
				18: ["nan", "我今天不上班，给她！"],
				19: ["nv", "我今天不管家，给他！"],
				15: ["nv", "我也错了。老板……比宝宝还难哄。"],
				17: ["baobao", "那明天，换我去上班！"],
			},
		}),
	};
});
