import { Align } from "../../engine";
import { Level4132 } from "../../game/subLevelCode4/Level4132";
import {
	cheer,
	doll,
	eat,
	give,
	inStance,
	open,
	pictureOf,
	point,
	posing,
	shock,
	talk,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { livingRoom } from "../kit/places";
import {
	box,
	cutTo,
	disc,
	dots,
	faint,
	hang,
	line,
	markup,
	oval,
	picture,
	shape,
	stand,
	times,
} from "../kit/shapes";
import { effect } from "../kit/sounds";
import {
	carpet,
	crate,
	cupboard,
	door,
	giftBox,
	lamp,
	painting,
	table,
	television,
	tree,
	windowFrame,
} from "../kit/things";
import { toned } from "../kit/toned";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { fingersOver } from "../scene/landing";
import { motto } from "../scene/motto";
import { animal, meter, moving, person, turning } from "../scene/people";
import { tokens, twoLooks } from "../scene/stage";
import { group, type Thing, thing } from "../scene/thing";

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
	const paperBall = picture(
		"paper ball",
		84,
		80,
		() =>
			shape(
				"M9 34Q8 18 24 14Q30 2 46 7Q64 2 70 18Q84 28 76 44Q80 62 62 66Q52 80 36 73Q16 74 14 56Q2 46 9 34z",
				"#fdfaf2",
			) +
			shape("M14 56Q28 62 44 58T76 44Q80 62 62 66Q52 80 36 73Q16 74 14 56z", "#e2dccd") +
			line("M24 14Q34 22 30 34M70 18Q54 22 50 36M30 46Q40 42 46 48M58 52Q64 46 62 40", "#c9c1b0", 3),
	);
	const strip = (name: string, letters: string) =>
		picture(
			name,
			330,
			110,
			() =>
				line("M0 10Q165 50 330 10", "#a8654a", 6) +
				[...letters]
					.map((color, i) =>
						shape(
							`M${14 + i * 44} ${24 + (i % 7 > 1 && i % 7 < 5 ? 10 : 0)}h38l-19 54z`,
							{ r: "#f0464d", y: "#ffcf4a", b: "#5087ff" }[color] ?? "#ffffff",
						),
					)
					.join(""),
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
	/** He stands there with a mask, and thinks that nobody sees him. */
	const cousin = pictureOf(
		"cousin",
		doll("boy", {
			clothes: "tshirt",
			top: "green",
			build: "small",
			hat: overHead(icon("see-no-evil-monkey", 210)),
		}),
		260,
		350,
	);
	const confetti = picture("confetti", 790, 620, () =>
		times(70, (i) => {
			const [x, y] = [(i * 197) % 780, (i * 131) % 600];
			const color = ["#f0464d", "#ffcf4a", "#5087ff", "#4fb66a", "#ff7aa5"][i % 5];
			return i % 3 ? box(x, y, 16, 10, color, 3) : disc(x, y, 8, color);
		}),
	);
	const lit = picture(
		"candles",
		150,
		130,
		() => hang(icon("candle", 90), 40, 78) + hang(icon("candle", 90), 108, 78),
	);

	/** He is as near as the window, and waits with his back to it: he mustn't see the cake. */
	const husband = picture("husband at the window", 206, 262, () =>
		cutTo(
			0,
			0,
			206,
			262,
			stand(
				toned(
					pictureOf(
						"husband",
						inStance(
							doll("man", { clothes: "suit", top: "navy", face: "friendly" }),
							{ handL: [20, 214], handR: [26, 216], lean: 4, head: 6 },
							-1,
						),
					),
					"#ff9a5c",
					0.12,
				),
				96,
				384,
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
			levelName: "惊喜还没藏好",
			title: "他快到家了，生日惊喜还没藏！\n花布一盖就变，地毯最后铺",
			time: 180,
			tipType: "E",
		},
		card: { at: [30, 170], width: 740 },
		...itemScene(Level4132, {
			place: livingRoom({ plain: true, wall: "#a9cdd0", width: 1650, only: [], time: "dusk" }),
			opensAt: [-34, 0],
			things: () => [
				thing("", windowFrame({ time: "dusk", width: 300, height: 400 })).at(206, 230),
				thing("comes", husband).at(206, 200).scaled(1.26).inSight(),
				// Below the cake that melts away.
				group("", motto("此地无蛋糕", "wood", 130)).at(0, -45),
				meter("wdj", 12, "birthday-cake", { empties: true }).with(Align, { top: 130 }).inSight(),
				thing("", cupboard({ width: 230, height: 170 })).at(468, -90),
				turning(
					"banner",
					strip("flags", "rybrybr"),
					painting({ motif: "hills", width: 220, height: 110 }),
				).at(536, 280),
				turning("gift", giftBox({ width: 160, height: 140 }), television({ width: 190, height: 140 })).at(
					468,
					-5,
				),
				twoLooks(
					"matong",
					crate({ width: 150, height: 130 }),
					crate({ width: 150, height: 130, open: true }),
				).at(-480, -310),
				turning("toilet", icon("bubble-tea", 120), icon("potted-plant", 130)).at(-480, -340).hidden(),
				moving("men", door({ width: 210, height: 410 }), {
					opens: open({ shows: door({ width: 210, height: 410, open: true }) }),
				}).at(640, -150),
				turning("band", icon("accordion", 170), icon("teddy-bear", 170)).at(738, -268),
				turning("cousin", cousin, tree({ width: 230, height: 350 })).at(-690, -220),
				thing("side table", table({ width: 200, height: 150 })).at(450, -292),
				turning("parrot", icon("parrot", 150), icon("mantelpiece-clock", 150)).at(396, -216),
				animal("dgr", "poodle", { size: 190 }, { idle: talk(), eats: eat() }).at(546, -396),
				turning("sausages", icon("hot-dog", 96), icon("yarn", 100)).at(496, -222),
				turning(
					"floor",
					carpet({ width: 170, height: 60, color: "#b58a5a" }),
					carpet({ width: 260, height: 100, color: "#e8505b" }),
				).at(640, -355),
				thing("party", confetti).at(450, 230).hidden(),
				behindTable(
					person(
						"jinlian",
						"woman-curly-hair",
						{ clothes: "frock", top: "yellow", bottom: "orange", hair: "black", face: "scared" },
						{
							// How does one hide a cake that is as large as oneself?
							idle: posing(
								{ handL: [70, 84], handR: [70, 50], lean: 12, head: 12, crouch: 34 },
								{ face: "fearful", watches: "right", carries: true },
							),
							happy: cheer(),
							remembers: shock(),
							ready: point({ face: "happy" }),
						},
					)
						.at(-112, -290)
						.scaled(1.42),
					// She is behind the table, and the cake before her.
					thing("", longTable).at(-94, -262),
					turning("balloons", bunch, icon("red-paper-lantern", 150)).at(-332, -152),
					turning("cake", icon("birthday-cake", 216), icon("top-hat", 216)).at(-118, -166),
					turning("candles", lit, lamp({ height: 150, style: "table" })).at(110, -156),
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
				thing("huoyan", icon("sparkles", 80)).at(110, -24),
				person(
					"dalang",
					"man",
					{ clothes: "suit", top: "navy" },
					{
						// The cake must surprise her.
						idle: posing({ handL: [26, 40], handR: [26, 40], lean: -3 }, { face: "friendly" }),
						gives: give({
							face: "friendly",
							thing: icon("birthday-cake", 150),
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
				cake: { hint: "桌上的蛋糕，变成帽子", says: "蛋糕变礼帽。谁也别舔！" },
				balloons: { hint: "左边飘着一把气球", says: "气球变灯笼，提前过年！" },
				gift: { hint: "柜子上的礼物盒", says: "礼物变电视。别问怎么没声。" },
				candles: { hint: "蜡烛还亮着呢", says: "蜡烛变台灯，省电！" },
				banner: { hint: "墙上的彩旗太显眼", says: "彩旗变成画。……谁往下扔纸？" },
				cousin: { hint: "最左边，表弟戴着猴子面具", says: "表弟，捂眼睛没用！当棵树吧。" },
				parrot: { hint: "右边桌上的鹦鹉，嘴最快", says: "鹦鹉嘴太快，变座钟！别报时！" },
				bone: {
					look: icon("bone", 100),
					at: [392, -352],
					hint: "香肠底下有骨头，喂给小狗",
					says: [["dgr", "汪！（我只看见了骨头）"]],
				},
				toilet: { hint: "地上的箱子打开看看", says: "奶茶变盆栽。记得别浇水。" },
				band: { hint: "右边的手风琴，别出声", says: "手风琴变小熊，捏一下还响！" },
				ball1: {
					look: paperBall,
					at: [-270, -340],
					onto: "ljt",
					hint: "三个纸团，扔进垃圾桶",
					says: "三个纸团全进桶，好球！",
				},
				ball2: { look: paperBall, at: [110, -350], onto: "ljt" },
				ball3: { look: paperBall, at: [-350, -320], onto: "ljt" },
				floor: { hint: "都藏好了，再到门口铺地毯", says: "地毯铺好了……开门！" },
				sausages: { says: "香肠变毛线。咦，下面有骨头？" },
				comes: { by: "tap" },
				matong: { by: "tap" },
			},
			voices: { jinlian: "woman", dalang: "man", dgr: "animal", cousin: "boy" },
			lines: {
				26: ["jinlian", "地毯最后铺！惊喜还没藏好！"],
				1: ["jinlian", "他五分钟就到家！惊喜还没藏好！"],
				2: ["jinlian", "幸好有花布，盖什么，像什么！"],
				27: ["jinlian", "嘘！他就在窗外，别招惹他！"],
				16: ["dalang", "咦？这是……给我的惊喜？我先出去重进！"],
				17: ["jinlian", "生日快乐！！"],
				18: ["dalang", "……老婆，今天是你的生日。"],
				19: effect("phone", "4132_call"),
				20: effect("door", "4132_door"),
				21: ["dalang", "我回来了。家里……怎么怪怪的？"],
				22: effect("cheer", "4132_party"),
				24: ["cousin", "憋死我了！树也想吃蛋糕！"],
				23: ["jinlian", "全藏好了！门口就看地毯的了！"],
			},
		}),
	};
});
