import { Align } from "../../engine";
import { Triggers } from "../../game/scripts/toolkit/Triggers";
import { Level4132 } from "../../game/subLevelCode4/Level4132";
import {
	doll,
	eat,
	give,
	inStance,
	open,
	pictureOf,
	point,
	portrait,
	posing,
	shakeHead,
	shock,
	talk,
} from "../kit/figures";
import { glow } from "../kit/gradients";
import { icon } from "../kit/icons";
import { bathroom, livingRoom, wallOf } from "../kit/places";
import { box, cutTo, dots, faint, hang, line, markup, oval, picture, shape, stand } from "../kit/shapes";
import { effect } from "../kit/sounds";
import {
	carpet,
	cupboard,
	door,
	giftBox,
	lamp,
	painting,
	sausages,
	table,
	television,
	toilet,
	wardrobe,
	windowFrame,
} from "../kit/things";
import { paperBall } from "../kit/things/crumpled";
import { toque } from "../kit/things/toque";
import { toned } from "../kit/toned";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { fingersOver } from "../scene/landing";
import { motto } from "../scene/motto";
import { animal, meter, moving, person, turning } from "../scene/people";
import { tokens, twoLooks } from "../scene/stage";
import { area, group, type Thing, thing } from "../scene/thing";

export default level(Level4132, () => {
	const cloth = picture(
		"cloth",
		84,
		84,
		() =>
			shape("M6 18Q40 2 78 16Q70 44 80 72Q44 84 8 74Q16 44 6 18z", "#ff9db8") +
			line("M6 18Q40 2 78 16Q70 44 80 72Q44 84 8 74Q16 44 6 18z", "#e0708f", 4) +
			dots("#ffffff", 11, [
				[24, 26],
				[48, 24],
				[66, 30],
				[34, 44],
				[58, 48],
				[22, 62],
				[46, 66],
				[68, 66],
			]),
	);
	/** Where they lie; the last one only falls there. */
	const BALLS = [
		[-270, -340],
		[110, -350],
		[-350, -320],
	] as const;
	/** The pizza man, as he looks on the wall. */
	const photo = picture(
		"photograph of a visitor",
		150,
		150,
		() =>
			box(0, 0, 150, 150, "#c9883f", 12) +
			box(12, 12, 126, 126, "#ffe3c2", 6) +
			hang(portrait("man-cook", 112), 75, 84),
	);
	/** On the table, like the balloons before. */
	const onStand = picture(
		"lantern on a stand",
		190,
		440,
		() =>
			line("M40 428V120Q40 96 64 96H98V112", "#8a5230", 9) +
			box(8, 424, 66, 14, "#8a5230", 6) +
			hang(icon("red-paper-lantern", 150), 98, 180),
	);
	const bunch = picture(
		"balloons",
		190,
		440,
		() =>
			line("M46 96Q60 150 94 176M144 92Q132 150 96 176M95 130Q84 300 95 438", "#8f6a5a", 3) +
			(
				[
					[46, 54, "#ff86b4"],
					[144, 50, "#ffc845"],
					[95, 84, "#f0464d"],
				] as const
			)
				.map(
					([x, y, color]) =>
						shape(`M${x} ${y + 40}l9 14h-18z`, color) +
						oval(x, y, 38, 46, color) +
						faint(0.5, oval(x - 14, y - 18, 8, 13, "#ffffff")),
				)
				.join("") +
			// A little sack of sand keeps them on the table.
			shape("M78 404Q95 396 112 404L122 438H68z", "#e8587a") +
			line("M82 406H108", "#ffd45e", 6) +
			shape("M95 176L76 166V188zM95 176L114 166V188z", "#ff9db8"),
	);
	/** He thinks that nobody sees him, but the curtain is too short for a man with such a hat. */
	const behindCurtain = picture(
		"visitor behind a short curtain",
		230,
		400,
		() =>
			stand(pictureOf("visitor", doll("man-cook", { clothes: "apron", top: "white" })), 115, 392, 0.86) +
			line("M4 150H226", "#8a5a35", 10) +
			shape("M14 150H216L222 338Q196 326 170 338T118 338T66 338T10 338z", "#5fae9c") +
			line("M52 156L48 328M90 156L90 334M130 156L134 330M172 156L178 332", "#4b9382", 6),
	);
	const hat = picture(
		"hat that has fallen in",
		130,
		104,
		() => hang(toned(toque, "#ffd98a", 0.55), 65, 52, 0.76) + box(22, 70, 86, 18, "#e0464d", 5),
	);
	const tiles = wallOf(bathroom({ only: [], wall: "#dbe6ea" }));
	const shoes = picture(
		"visitor's shoes",
		170,
		76,
		() => hang(icon("mans-shoe", 84), 46, 42) + hang(icon("mans-shoe", 84), 122, 44),
	);
	const lit = picture(
		"candles",
		150,
		130,
		() => hang(icon("candle", 90), 40, 78) + hang(icon("candle", 90), 108, 78),
	);

	/** They burn high: nobody overlooks a dinner for two. */
	const flames = picture({ name: "flames of the candles", flies: true }, 112, 70, () =>
		[22, 90]
			.map(
				(x) =>
					glow(x, 38, 22, 32, "#ffd45e", 0.6) +
					shape(
						`M${x} 2Q${x + 18} 28 ${x + 14} 46Q${x + 10} 62 ${x} 62T${x - 14} 46Q${x - 17} 28 ${x} 2z`,
						"#ff8a2c",
					) +
					shape(
						`M${x} 22Q${x + 10} 40 ${x + 7} 50Q${x + 4} 58 ${x} 58T${x - 7} 50Q${x - 9} 40 ${x} 22z`,
						"#ffe27a",
					),
			)
			.join(""),
	);

	/** He is as near as the window, and looks away from it: he mustn't see the pizza. */
	const husband = picture("husband at the window", 206, 285, () =>
		cutTo(
			0,
			0,
			206,
			285,
			stand(
				toned(
					pictureOf(
						"husband",
						inStance(
							doll("man", { clothes: "apron", top: "navy", face: "friendly" }),
							{ lean: 0, head: 0 },
							1,
						),
					),
					"#ff9a5c",
					0.12,
				),
				112,
				372,
				0.82,
			),
		),
	);
	/** It reaches to the floor: nobody would see what is below it. */
	const longTable = picture("table with a long cloth", 660, 256, () =>
		cutTo(0, 0, 660, 256, markup(table({ width: 660, height: 430, cloth: "#ffb3c7" }))),
	);

	/** Her fingers lie around what stands before her. */
	const behindTable = (who: Thing, ...before: readonly Thing[]) => [who, ...before, ...fingersOver(who)];

	return {
		row: {
			configId: 4132,
			levelName: "大郎快回来了",
			title: "大郎快到家，客人还没藏好！\n花布一盖就变，门口的鞋最后盖",
			time: 180,
			tipType: "E",
		},
		card: { at: [30, 200], width: 740 },
		...itemScene(Level4132, {
			place: livingRoom({ plain: true, wall: "#a9cdd0", width: 1650, only: [], time: "dusk" }),
			opensAt: [-34, 0],
			things: () => [
				thing("", tiles).at(-805, 360),
				thing("", windowFrame({ style: "open", time: "dusk", width: 300, height: 400 })).at(206, 230),
				thing("comes", husband).at(206, 234).scaled(1.26).inSight(),
				// Below the pizza that gets less.
				group("", motto("此地无披萨", "wood", 130)).at(0, -45),
				meter("wdj", 10, "pizza", { empties: true }).with(Align, { top: 130 }).inSight(),
				thing("", cupboard({ width: 230, height: 170 })).at(468, -90),
				turning("photo", photo, painting({ motif: "hills", width: 220, height: 110 })).at(536, 280),
				turning("gift", giftBox({ width: 160, height: 140 }), television({ width: 190, height: 140 })).at(
					468,
					-5,
				),
				// A cloth on its lid is meant for nothing beside it.
				twoLooks(
					"matong",
					toilet({ width: 170, height: 220 }),
					toilet({ width: 170, height: 220, open: true }),
				)
					.at(-520, -215)
					.with(Triggers),
				turning("toilet", hat, icon("potted-plant", 130)).at(-520, -258).hidden(),
				moving("men", door({ width: 210, height: 410 }), {
					opens: open({ shows: door({ width: 210, height: 410, open: true }) }),
				}).at(640, -150),
				turning("scooter", icon("motor-scooter", 190), icon("carousel-horse", 190)).at(738, -262),
				turning("chuanglian", behindCurtain, wardrobe({ width: 250, height: 400 })).at(-690, -170),
				person(
					"nan",
					"man-cook",
					{ clothes: "apron", top: "white" },
					{ idle: posing({ handL: [30, 40], handR: [84, 160], lean: -3 }, { face: "shy" }) },
				)
					.at(-60, -396)
					.scaled(1.16)
					.hidden(),
				thing("side table", table({ width: 200, height: 150 })).at(450, -292),
				turning("parrot", icon("parrot", 150), icon("mantelpiece-clock", 150)).at(396, -216),
				animal("dgr", "poodle", { size: 190 }, { idle: talk(), eats: eat() }).at(546, -396),
				turning("sausages", sausages(), icon("yarn", 100)).at(496, -222),
				turning("shoes", shoes, carpet({ width: 260, height: 100, color: "#e8505b" })).at(640, -355),
				behindTable(
					person(
						"jinlian",
						"woman-curly-hair",
						{ clothes: "frock", top: "yellow", bottom: "orange", hair: "black", face: "scared" },
						{
							// How does one hide a pizza that is as large as oneself?
							idle: posing(
								{ handL: [70, 84], handR: [70, 50], lean: 12, head: 12, crouch: 34 },
								{ face: "fearful", watches: "right", carries: true },
							),
							denies: shakeHead({ face: "shy" }),
							remembers: shock(),
							ready: point({ face: "happy" }),
						},
					)
						.at(-112, -290)
						.scaled(1.42),
					// She is behind the table, and the pizza before her.
					thing("", longTable).at(-94, -262),
					turning("balloons", bunch, onStand).at(-332, -152),
					turning("pizza", icon("pizza", 210), icon("womans-hat", 216)).at(-118, -166),
					// Behind them: what turns into something else is covered whole.
					thing("huoyan", flames).at(110, -62),
					turning("candles", lit, lamp({ height: 124, style: "table" })).at(110, -156),
				),
				thing("ljt", icon("wastebasket", 150))
					.at(-20, -350)
					.holding(
						[1, 2, 3].map((n) =>
							thing(`${n}`, paperBall)
								.scaled(0.5)
								.at(n * 30 - 60, 50)
								.hidden(),
						),
					),
				BALLS.map(([x, y], i) => {
					const paper = area(`paper${i + 1}`, x, y, 84, 80);
					return i < 2 ? paper : paper.hidden();
				}),
				person(
					"dalang",
					"man",
					{ clothes: "apron", top: "navy" },
					{
						// Nobody must know what he has there.
						idle: posing({ handL: [26, 40], handR: [26, 40], lean: -3 }, { face: "friendly" }),
						hurt: posing({ handL: [30, 40], handR: [60, 120], head: 6 }, { face: "tearful" }),
						gives: give({
							face: "friendly",
							thing: icon("pizza", 150),
							side: "left",
						}),
					},
				)
					.at(620, -310)
					.scaled(1.32)
					.hidden(),
			],
			tokens: tokens("cloth", cloth, 11),
			speaker: "jinlian",
			items: {
				pizza: { hint: "花布拖到桌上的披萨，盖住", says: "披萨变草帽！油就当是汗。" },
				balloons: { hint: "花布拖到左边的气球", says: "气球变灯笼，提前过年！" },
				gift: { hint: "花布拖到右边柜子上的礼物盒", says: "礼物变电视。别问怎么没声。" },
				candles: { hint: "花布拖到桌上的蜡烛", says: "烛光晚餐变台灯，省电！" },
				photo: { hint: "花布拖到右边墙上厨师的照片", says: "他的照片变山水画。……谁往下扔纸？" },
				scooter: { hint: "花布拖到最右边的送餐车", says: "送餐车变木马。骑着不费油！" },
				parrot: { hint: "花布拖到右边桌上的鹦鹉，让它闭嘴", says: "鹦鹉嘴太快，变座钟！别报时！" },
				bone: {
					look: icon("bone", 100),
					at: [392, -352],
					hint: "花布拖到右边桌上的香肠，底下的骨头给小狗",
					says: [["dgr", "汪！（我只看见了骨头）"]],
				},
				toilet: { hint: "点开左边的马桶，花布拖到里面的厨师帽", says: "厨师帽变盆栽。浇水？不用了。" },
				chuanglian: { hint: "花布拖到最左边，盖住窗帘后的客人", says: "窗帘太短！变衣柜，你进去！" },
				ball1: {
					look: paperBall,
					at: BALLS[0],
					onto: "ljt",
					hint: "三个纸团都拖进垃圾桶，有一个在厨师照片后面",
					says: "三张账单全进桶，没人点过餐！",
				},
				ball2: { look: paperBall, at: BALLS[1], onto: "ljt" },
				ball3: { look: paperBall, at: BALLS[2], onto: "ljt" },
				shoes: { hint: "全藏好了，最后花布拖到门口的鞋", says: "鞋变地垫……开门！" },
				sausages: { says: "香肠变毛线。咦，下面有骨头？" },
				comes: { by: "tap" },
				matong: { by: "tap" },
			},
			voices: { jinlian: "woman", dalang: "man", dgr: "animal", nan: "man" },
			lines: {
				28: ["jinlian", "纸团不用变，扔了就行！"],
				29: ["jinlian", "马桶早盖好了！……里面那个呢？"],
				26: ["jinlian", "一盖鞋他就进门！还没藏好呢！"],
				1: ["jinlian", "大郎卖烧饼，我却叫了披萨！他快回来了！"],
				2: ["jinlian", "幸好有花布，盖什么，像什么！"],
				27: ["jinlian", "嘘！大郎就在窗外，别招惹他！"],
				16: ["dalang", "披萨？！我的烧饼……不香了吗？"],
				17: ["jinlian", "没人来过！就……就我和烧饼！"],
				18: ["dalang", "小声点。其实……我也吃腻了。"],
				19: effect("phone", "4132_call"),
				20: effect("door", "4132_door"),
				21: ["dalang", "我回来了！家里……怎么这么香？"],
				24: ["nan", "那……第二份，给你们半价？"],
				23: ["jinlian", "全藏好了！就差门口那双鞋！"],
			},
		}),
	};
});
