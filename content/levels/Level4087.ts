import type { Picture } from "../../engine";
import { Level4087 } from "../../game/subLevelCode4/Level4087";
import { animalEye } from "../kit/animalEye";
import { cheer, keeping, type Look, shock, think, vanish } from "../kit/figures";
import { lit } from "../kit/gradients";
import { icon } from "../kit/icons";
import { laidOut } from "../kit/laidOut";
import { farm } from "../kit/places";
import { at, box, hang, line, oval, picture, shape } from "../kit/shapes";
import { door, signboard } from "../kit/things";
import { thought } from "../kit/thought";
import { toned } from "../kit/toned";
import { level } from "../level";
import { wearing } from "../scene/landing";
import { animal, person } from "../scene/people";
import { selectScene } from "../scene/selectScene";
import { bubble } from "../scene/stage";
import { thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level4087, () => {
	const ears = picture(
		"fox ears",
		200,
		90,
		() =>
			shape("M20 90L34 8L90 62z", "#f78f2e") +
			shape("M180 90L166 8L110 62z", "#f78f2e") +
			shape("M35 74L42 32L69 60z", "#fff3e0") +
			shape("M165 74L158 32L131 60z", "#fff3e0"),
	);
	const tail = picture(
		"fox tail",
		190,
		190,
		() =>
			shape("M20 180Q60 170 80 110T170 10Q200 90 140 150T20 180z", "#f78f2e") +
			shape("M170 10Q200 60 170 112Q150 70 136 60z", "#fff3e0"),
	);
	/** He has eyes for nothing but that door, and licks his lips. */
	const head = () =>
		hang(icon("fox", 270), 160, 160) +
		[126, 194].map((x) => animalEye(x, 179, 20, { looks: [0.9, 0], iris: "#9a5a1e" })).join("") +
		shape("M131 244Q146 257 160 247Q174 257 189 244Q186 270 160 272Q134 270 131 244z", "#6b1f2e") +
		shape(
			"M150 266Q150 250 170 251Q188 252 194 236Q212 240 206 256Q196 274 168 271Q156 271 150 266z",
			"#f2607d",
		) +
		line("M168 261Q190 262 198 246", "#d8435f", 4) +
		shape("M214 262Q226 284 222 294A9 9 0 0 1 206 294Q203 287 214 262", "#7fd0f5");

	/** As nature made him, before he has a leaf on his head. */
	const sitting = picture(
		"sitting fox",
		340,
		430,
		() =>
			// His brush lies round him, clear of his arms.
			lit("#f08a2c", (fill) =>
				shape("M196 420Q300 428 326 344Q340 282 292 226Q296 290 262 318Q228 344 190 350z", fill),
			) +
			shape("M292 226Q340 282 328 334Q312 316 300 330Q292 306 274 308Q294 284 292 226z", "#fff3e0") +
			lit("#f78f2e", (fill) =>
				shape("M160 236Q226 244 248 330Q262 420 160 424Q58 420 72 330Q94 244 160 236z", fill),
			) +
			lit("#fff3e0", (fill) => oval(160, 354, 56, 62, fill)) +
			oval(104, 412, 40, 17, "#3a2a2a") +
			oval(216, 412, 40, 17, "#3a2a2a") +
			line("M88 414v8M104 416v8M200 416v8M216 414v8", "#6a5050", 3) +
			// Both paws hold an empty belly.
			["M98 288Q62 330 118 352", "M222 288Q258 326 204 340"]
				.map((arm) => line(arm, "#cf6c1f", 39) + line(arm, "#ee8526", 35))
				.join("") +
			line("M88 300Q74 322 90 334M230 300Q242 318 230 326", "#ffb264", 7) +
			oval(134, 356, 23, 19, "#3a2a2a") +
			oval(188, 342, 23, 19, "#3a2a2a") +
			line("M142 350l9 1M143 358l9 1M180 336l-9 1M179 344l-9 1", "#6a5050", 3) +
			// It can be heard.
			line("M140 388l8 -8l8 10l8 -10l8 10l8 -8", "#e0a070", 5) +
			at(160, 270, at(-160, -270, head()), 1, 6),
	);

	/** He holds it by its edges, before his belly. */
	const wanted = picture(
		"newspaper in both paws",
		190,
		150,
		() =>
			hang(icon("newspaper", 160), 95, 70) +
			oval(20, 92, 20, 17, "#3a2a2a") +
			oval(170, 92, 20, 17, "#3a2a2a") +
			line("M26 86l9 1M27 95l9 1M164 86l-9 1M163 95l-9 1", "#6a5050", 3),
	);

	const withEars = (what: Picture, y: number, size = 1) =>
		picture(`ears and ${what.name}`, 220, 130, () => hang(ears, 110, 60) + hang(what, 110, y, size));
	const straw = picture(
		"straw hat",
		230,
		130,
		() =>
			oval(115, 104, 112, 24, "#e0b45f") +
			shape("M50 104Q54 20 115 18T180 104z", "#f0ca78") +
			box(50, 84, 130, 16, "#d8323c", 6),
	);
	const comb = picture("comb", 110, 80, () =>
		shape("M8 78V40A16 16 0 0 1 38 32A18 18 0 0 1 74 28A16 16 0 0 1 102 46V78z", "#e8323c"),
	);
	const basket = icon("basket", 170);
	/** The basket on her back, with its lid on: nothing of him looks out any more. */
	const pannier = picture(
		"basket with a lid",
		170,
		340,
		() =>
			line("M128 190Q110 60 4 10M40 200Q40 90 4 40", "#a86a28", 11) +
			at(
				0,
				120,
				hang(basket, 85, 135) +
					shape("M10 112Q14 62 85 58Q156 62 160 112Q85 134 10 112z", "#c98a3c") +
					shape("M18 106Q24 70 85 67Q146 70 152 106Q85 124 18 106z", "#e6ac58") +
					line("M34 108Q44 80 66 70M85 114V68M136 108Q126 80 104 70M26 94Q85 108 144 94", "#c98a3c", 5) +
					oval(85, 58, 15, 10, "#a86a28"),
			),
	);
	const towel = picture(
		"folded bath towel",
		130,
		100,
		() =>
			box(6, 10, 118, 84, "#7cc4e8", 16) +
			box(6, 48, 118, 10, "#ffffff") +
			box(6, 66, 118, 5, "#ffffff") +
			line("M18 30H112", "#a9dcf4", 6),
	);
	/** By it she carries the basket. */
	const strap = picture("strap of the basket", 104, 126, () => line("M14 16Q70 50 100 122", "#a86a28", 10));
	/** Whoever works has one round his neck. */
	const roundNeck = picture(
		"bath towel round the neck",
		104,
		126,
		() =>
			shape("M8 10Q52 32 96 10L102 28L96 118H66L69 42Q52 48 35 42L38 118H8L2 28z", "#7cc4e8") +
			box(8, 94, 29, 7, "#ffffff") +
			box(67, 94, 29, 7, "#ffffff"),
	);
	const coat = picture("feather coat", 150, 110, () =>
		[20, 50, 80, 110, 35, 65, 95].map((x, i) => hang(icon("feather", 54), x + 10, i < 4 ? 34 : 72)).join(""),
	);
	/** A bottle and a bowl of it. */
	const soy = toned(icon("sake", 130), "#5a2a14", 0.72);
	/** What she can wear for the work. */
	const DRESS: Look = { clothes: "gown", top: "red" };
	const OVERALLS: Look = { clothes: "overalls", top: "white", bottom: "blue" };
	const entrance = { style: "plain", width: 240, height: 400, color: "#c8504a" } as const;
	/** He has come a long way across the field. */
	const tracks = picture("fox tracks", 420, 260, () =>
		[
			[40, 236, 60, 40],
			[128, 196, 54, 62],
			[84, 128, 48, 34],
			[176, 98, 42, 60],
			[128, 48, 36, 40],
		]
			.map(([x, y, size, turn]) =>
				at(x, y, hang(toned(icon("paw-prints", size), "#5a3420", 0.8), 0, 0), 1, turn),
			)
			.join(""),
	);
	/** It looks like a place for hens. */
	const works = picture(
		"poultry works",
		380,
		674,
		() =>
			box(22, 100, 336, 574, "#ecc893") +
			line("M78 110V674M134 110V674M190 110V674M246 110V674M302 110V674", "#d9b078", 4) +
			shape("M0 128L190 0L380 128L368 146L190 28L12 146z", "#a8573c") +
			shape("M40 126L190 28L340 126z", "#f6dcb0") +
			box(56, 604, 268, 36, "#c9a27a", 4) +
			box(34, 638, 312, 36, "#b58c62", 4),
	);

	return {
		row: {
			configId: 4087,
			levelName: "狐狸找工作",
			title: "狐狸应聘养鸡场！\n把它打扮成人，别露馅",
			time: 180,
			tipType: "E",
			lists: ["变身改造"],
		},
		...selectScene(Level4087, {
			place: farm({ only: ["fence"], width: 1250 }),
			things: (acts) => [
				// Nobody is afraid of this factory.
				thing("", icon("umbrella-on-ground", 230)).at(520, -160),
				thing("", icon("chicken", 130)).at(470, -230),
				thing("", icon("rooster", 140)).at(565, -250),
				thing("", works).at(205, 128),
				thing("way in", door({ ...entrance, open: true })).at(205, 60),
				person(
					"nan",
					"man-farmer",
					{ clothes: "apron", top: "green" },
					{ "4087_16_2": cheer(), "4087_17_2": shock() },
				)
					.at(205, -150)
					.scaled(0.78)
					.hidden(),
				thing("men", door(entrance)).at(205, 60).inSight(),
				thing("", tracks).at(150, -440),
				thing("plate", signboard({ style: "plaque", width: 300, height: 90 }))
					.at(205, 320)
					.inSight()
					.holding(words("素鸡厂招工", 46, [270, 60], 0xffffff, "text")),
				thing("hen", icon("chicken", 92)).at(112, 338),
				thing("dream", thought(icon("poultry-leg", 74)))
					.at(-196, 424)
					.scaled(1.95),
				animal(
					"huli",
					sitting,
					{ hand: [-0.03, -0.3] },
					{ "4087_2": think({ thing: wanted }), idle2: vanish({ length: 0.8 }) },
					{
						leaf: { hat: picture("leaf on the head", 120, 220, () => hang(icon("maple-leaf", 120), 44, 60)) },
					},
				)
					.size(240, 420)
					.at(-150, -400)
					.scaled(1.42),
				thing("pannier", pannier).at(-75, 5).hidden(),
				thing("weiba", tail)
					.at(-70, -40)
					.holding(thing("ribbon", icon("ribbon", 90)).at(30, 10).hidden())
					.hidden(),
				wearing(
					person(
						"nv",
						"woman",
						{ skin: "orange", clothes: "tunic", top: "beige", hair: "brown", hat: ears },
						{
							...acts("nv"),
							// Her hands keep off the strap.
							idle2: keeping(shock(), { handL: [72, 190], handR: [72, 190] }),
						},
						{
							soy: { skin: "red" },
							mask: { skin: "green" },
							powder: { skin: "fair" },
							feathers: { wears: coat },
							gown: DRESS,
							overalls: OVERALLS,
							straw: { hat: straw },
							phones: { hat: withEars(icon("headphone", 210), 76) },
							comb: { hat: withEars(comb, 30) },
							bow: { face: "happy" },
							scissors: { face: "tearful" },
							towel: { wears: roundNeck },
						},
					)
						.at(-174, -200)
						.scaled(1.08)
						.hidden(),
					thing("strap", strap).at(-8, 204).hidden(),
				),
			],
			speaker: "nv",
			// Beside him they would lie on her face.
			bubbles: [bubble("nan", 205, -165, { below: true })],
			questions: [
				{
					hint: "地上的报纸给狐狸，有招工广告",
					found: { look: icon("newspaper", 130), at: [130, -410], onto: "huli" },
				},
				{
					hint: "地上的枫叶给狐狸，顶头上",
					found: { look: icon("maple-leaf", 130), at: [130, -410], onto: "huli" },
				},
				{
					hint: "选“粉底”，盖住橙色的脸",
					asks: "脸怎么还是橙色的？！",
					choices: [
						{ look: soy, says: "刷了酱油……闻着像红烧的。" },
						{ look: icon("cucumber", 130), says: "绿了！我是狐狸，不是青蛙。" },
						{ look: "lotion-bottle", says: "白白净净！鸡见了都想叫姐。" },
					],
				},
				{
					hint: "选“工作服”，干活穿",
					asks: "去养鸡，穿什么干活？",
					choices: [
						{ look: coat, says: "这羽毛……别问是谁的。" },
						{ look: laidOut(DRESS), says: "穿礼服铲鸡粪？有气质！" },
						{ look: laidOut(OVERALLS), says: "工作服！口袋好多，装鸡……蛋。" },
					],
				},
				{
					hint: "选“草帽”，盖住耳朵",
					asks: "耳朵还竖着，得遮一遮！",
					choices: [
						{ look: straw, plays: cheer(), says: "草帽一扣，耳朵热乎乎的。" },
						{ look: "headphone", says: "四只耳朵，只听见两首歌。" },
						{ look: comb, says: "咯咯哒！……我是不是入戏太深？" },
					],
				},
				{
					hint: "别选卡片！把门边的篮子拖给她，装尾巴",
					found: { look: basket, at: [280, -165], onto: ["nv", "weiba"] },
					asks: "尾巴！尾巴还露在外面！",
					choices: [
						{ look: "ribbon", says: "尾巴系上蝴蝶结……更显眼了！" },
						{ look: "scissors", says: "剪刀？！这是亲生的！" },
					],
				},
				{ hint: "地上的蓝浴巾给她，然后敲门", found: { look: towel, at: [20, -300], onto: ["nv", "men"] } },
			],
			voices: { huli: "girl", nv: "girl", nan: "man" },
			lines: {
				1: ["huli", "三天没吃鸡了……肚子在骂我。"],
				2: ["huli", "养鸡场招人？包吃包住？包吃！！"],
				8: ["nv", "篮子一背，尾巴住进了单间。"],
				9: ["nan", "你被录取了！欢迎来到素鸡厂！"],
				10: ["nv", "素……素鸡？豆腐做的那个？！"],
				409: ["nan", "怎么一股红烧味？"],
				410: ["nan", "脸怎么绿了？"],
				412: ["nan", "这一身鸡毛，哪来的？"],
				413: ["nan", "穿礼服来干活？"],
				416: ["nan", "怎么有四只耳朵？"],
				417: ["nan", "今天连鸡也来应聘？"],
				418: ["nan", "尾巴上还系了蝴蝶结？"],
				419: ["nan", "你身后那是……尾巴？"],
				11: ["nan", "狐狸？！别跑！……先合个影！"],
				12: ["nv", "变成人了！……好像还差一点。"],
				13: ["nv", "浴巾一搭，像干了十年！好了，敲门！"],
			},
		}),
	};
});
