import { Level2008 } from "../../game/subLevelCode2/Level2008";
import { adore, cheer, laugh, posing, shiver } from "../kit/figures";
import { fading } from "../kit/gradients";
import { icon } from "../kit/icons";
import { room } from "../kit/places";
import {
	at,
	box,
	disc,
	dots,
	drawing,
	edged,
	faint,
	hang,
	line,
	markup,
	oval,
	picture,
	shape,
	times,
} from "../kit/shapes";
import { FIRELIGHT } from "../kit/shining";
import { carpet, crack, cupboard, curtain, hole, painting, windowFrame } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { improves } from "../scene/spotScene";
import { tokens } from "../scene/stage";
import { thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";

export default level(Level2008, () => {
	const foot = line("M75 120V190M35 192H115", "#7d8aa0", 14);
	/** It is turned to him, and blows. */
	const fan = picture(
		"fan",
		250,
		200,
		() =>
			foot +
			line("M40 78H80", "#7d8aa0", 40) +
			oval(84, 76, 48, 74, "#7f97ae") +
			oval(94, 76, 46, 72, "#9fb4c9") +
			oval(97, 76, 38, 62, "#e6f2fa") +
			`<g transform="translate(97 76) scale(.62 1)">${times(3, (i) => at(0, 0, oval(0, -30, 17, 29, "#6cb8e6"), 1, i * 120 + 20))}</g>` +
			oval(97, 76, 8, 12, "#3f6f95") +
			line("M152 34q24 -12 44 0t40 -4M158 76q24 -12 42 0t44 -4M152 118q24 -12 44 0t36 -4", "#ffffff", 8),
	);
	const heater = picture(
		"heater",
		250,
		200,
		() =>
			foot +
			disc(75, 75, 72, "#9fb4c9") +
			disc(75, 75, 62, "#ff8a3c") +
			disc(75, 75, 44, "#ffb14a") +
			disc(75, 75, 24, "#fff0a8") +
			times(8, (i) => at(75, 75, line("M0 -14V-64", "#7d8aa0", 4), 1, i * 45)),
	);
	const bare = windowFrame({ width: 190, height: 220, snow: true });
	/** Its warm plate smooths faces. */
	const beautyDevice = picture(
		"beauty device",
		110,
		140,
		() =>
			line("M62 60L30 122", "#e77fa6", 34) +
			line("M58 58L28 116", "#ffb3cb", 12) +
			oval(72, 40, 36, 34, "#e77fa6") +
			oval(74, 37, 28, 26, "#fff4d6") +
			oval(74, 37, 19, 17, "#ffc35c") +
			disc(46, 90, 7, "#ffffff") +
			line("M12 30L26 36M30 4L38 16M104 76L94 68", "#ffd23e", 6),
	);
	const papered = picture(
		{ name: "papered window", window: "bright" },
		190,
		220,
		() =>
			hang(bare, 95, 110) +
			hang(icon("newspaper", 104), 66, 84) +
			hang(icon("newspaper", 100), 124, 142) +
			line("M22 44l22 -12M92 40l20 10M84 108l18 -14M158 104l14 14M80 186l18 12", "#e9d28a", 12),
	);
	const grand = picture(
		"grand window",
		240,
		240,
		() =>
			hang(bare, 120, 125) +
			shape("M0 0H70Q70 130 10 220H0z", "#e0566f") +
			shape("M240 0H170Q170 130 230 220H240z", "#e0566f") +
			box(0, 0, 240, 16, "#f2b01e", 8),
	);
	const hotPepper = picture(
		"devil pepper",
		120,
		130,
		() =>
			hang(icon("fire", 120), 60, 62) +
			shape("M52 46Q34 40 36 18Q46 32 64 34zM86 34Q102 32 110 16Q114 40 96 48z", "#5a1420") +
			hang(icon("hot-pepper", 92), 60, 76) +
			oval(60, 74, 9, 10, "#fff3c9") +
			oval(82, 76, 9, 10, "#fff3c9") +
			disc(62, 76, 4, "#3a0d14") +
			disc(80, 78, 4, "#3a0d14") +
			line("M48 60L68 68M94 62L76 69", "#5a1420", 6) +
			line("M54 92q10 8 20 0", "#5a1420", 5),
	);
	const hearth = picture(
		{ name: "hearth", stands: "firmly", carries: "on top", shines: FIRELIGHT },
		170,
		150,
		() =>
			box(0, 0, 170, 150, "#b8653f", 8) +
			box(24, 34, 122, 116, "#4a2412", 40) +
			hang(icon("fire", 90), 85, 102),
	);
	const tankOf = (name: string, frame: string, water: string) =>
		picture(name, 260, 190, () => box(0, 40, 260, 150, frame, 20) + box(14, 54, 232, 122, water, 14));
	const fish = () => hang(icon("tropical-fish", 90), 130, 115);
	const murky = picture("old tank", 260, 190, () => markup(tankOf("murky", "#8a8378", "#a3b08a")) + fish());
	const clear = picture("fine tank", 260, 190, () => markup(tankOf("clear", "#f2b01e", "#8fdcff")) + fish());
	const bath = tankOf("bath", "#f2b01e", "#8fdcff");
	const hotBath = picture(
		"hot bath",
		260,
		190,
		() =>
			markup(tankOf("red", "#f2b01e", "#ff7a4a")) +
			hang(icon("hot-pepper", 70), 80, 110) +
			hang(icon("leafy-green", 60), 180, 120),
	);
	/** One solid block, seen a little from above and from the left; his breath has frozen on his nose. */
	const iceBlock = drawing("ice block", 380, 590, () => {
		const front = "M34 62L52 46H300L318 60L322 300L316 566H30L26 310z";
		return (
			fading(
				[
					[0, "#c9efff", 0.36],
					[0.45, "#8fd6ff", 0.2],
					[1, "#4fa8e8", 0.56],
				],
				(fill) => shape(front, fill),
			) +
			faint(0.82, shape("M34 62L52 46H300L318 60L358 26L340 8H96L78 16z", "#f2fcff")) +
			faint(0.62, shape("M318 60L358 26L364 290L354 548L316 566L322 300z", "#3d8fd6")) +
			faint(0.5, shape("M318 60L332 48L338 300L330 560L316 566L322 300z", "#bfe9ff")) +
			edged(front, "none", "#ffffff", 7) +
			line("M318 60L358 26L364 290L354 548M34 62L78 16L96 8H340L358 26", "#e9f9ff", 6) +
			faint(0.75, shape("M50 84h26L60 330H42zM88 84h10L82 250h-9zM300 420l8 -30l-4 150h-10z", "#ffffff")) +
			faint(0.7, line("M262 486l22 -40l-8 -30l26 -34M284 446l22 10M60 470l26 30l-6 30", "#ffffff", 4)) +
			dots("#ffffff", 9, [
				[66, 420],
				[78, 392],
				[290, 130],
				[276, 108],
				[296, 176],
				[60, 356],
			]) +
			// What drips from him has frozen, too.
			shape("M180 192q15 -10 30 0l-12 52l-6 -2z", "#e2f7ff") +
			line("M188 196l4 34", "#ffffff", 4) +
			[
				[44, 58],
				[76, 34],
				[112, 70],
				[152, 30],
				[232, 44],
				[266, 72],
				[300, 34],
			]
				.map(([x = 0, long = 0]) => shape(`M${x - 13} 46h26l-11 ${long}h-4z`, "#f4fcff"))
				.join("") +
			shape(
				"M2 590Q-2 552 40 556Q66 526 112 548Q160 530 200 552Q250 530 290 550Q350 528 376 562Q384 576 378 590z",
				"#f8fdff",
			) +
			shape("M2 590Q-2 572 40 576Q110 562 190 578Q280 564 378 590z", "#cfe8f6")
		);
	});

	/** The whole flat is blue with cold until he thaws. */
	const frost = picture(
		"frost",
		900,
		1700,
		() =>
			faint(0.3, box(0, 0, 900, 1700, "#4a9cf0")) +
			// Snow has blown in through the hole, and lies along the wall.
			shape(
				"M0 1000V930Q90 890 190 950Q300 990 420 960Q560 930 640 968Q760 900 900 930V1000Q450 1030 0 1000z",
				"#f4fbff",
			) +
			box(0, 0, 900, 88, "#eefaff", 10) +
			times(15, (i) => {
				const [x, length] = [20 + i * 62, 70 + ((i * 47) % 90)];
				return shape(`M${x - 20} 80H${x + 20}L${x} ${80 + length * 1.3}z`, "#e3f5ff");
			}) +
			times(12, (i) => {
				const [x, length] = [44 + i * 76, 26 + ((i * 31) % 40)];
				return shape(`M${x - 12} 80H${x + 12}L${x} ${80 + length * 1.3}z`, "#b9e3fa");
			}),
	);
	/** The mouse has come into money. */
	const richMouse = picture(
		"rich mouse",
		110,
		130,
		() => hang(icon("mouse", 110), 55, 75) + hang(icon("top-hat", 46), 34, 22),
	);

	return {
		row: {
			configId: 2008,
			levelName: "冰封爷座",
			title: "爷爷吹风扇，冻成冰棍了！\n把家里和爷爷都捂热",
			time: 120,
			tipType: "E",
			lists: ["变身改造", "绝处逢生"],
		},
		card: { at: [-40, -20], width: 480 },
		...itemScene(Level2008, {
			place: room({ wall: "#f3ead8", seed: 3, ownLamp: true }),
			things: () => [
				thing("leng", frost),
				improves("chuang", papered, bare, grand).at(-240, 160),
				improves(
					"qiang",
					picture({ name: "mould", flat: true }, 170, 150, () =>
						hang(crack({ width: 150, height: 140 }), 85, 75),
					),
					painting({ motif: "heart", width: 160, height: 150 }),
				).at(40, 290),
				improves("dong", hole({ broken: true, width: 130, height: 110 }), hearth).at(-290, -128),
				thing("gui", cupboard({ width: 290, height: 110 })).at(225, -85),
				improves("yu_gang", murky, clear, bath, hotBath).at(225, -35),
				thing("lian_zi", curtain({ width: 330, height: 330, color: "#7fa9bd" })).at(225, 100),
				improves(
					"di",
					picture(
						"puddle",
						300,
						70,
						() => oval(150, 35, 150, 35, "#a9dcf2") + oval(120, 28, 70, 12, "#e2f6ff"),
					),
					carpet({ width: 360, height: 100, color: "#ff9d5c" }),
				).at(-20, -345),
				draggable(
					person(
						"ye_ye",
						"old-man",
						{ clothes: "tshirt", top: "red", bottom: "navy", face: "scared" },
						{
							idle: shiver(),
							idle2: cheer(),
							idle3: shiver({ face: "happy" }),
							idle4: adore(),
							// Both arms stay in the tank.
							idle5: posing({ handL: [16, 84], handR: [28, 124] }, { face: "happy" }),
						},
					),
					"ye_ye",
				)
					.at(-20, -345)
					.scaled(1.22),
				thing("bing", iceBlock).at(-20, -85),
				thing("huo", icon("fire", 400)).at(-20, -150).hidden(),
				thing("lan_zi", icon("basket", 130)).at(215, -266),
				person(
					"xiao_yu",
					"woman-blonde-hair",
					{ clothes: "gown", top: "sky", hair: "orange" },
					{ idle2: laugh() },
				)
					.at(285, -395)
					.scaled(0.74)
					.hidden(),
				improves("dian_shan", fan, heater).at(-235, -330),
				improves("lao_shu", icon("mouse", 110), richMouse).at(306, -410),
				// One for the ice, and one for later.
				["mo_gui2", "mo_gui"].map((name, i) =>
					draggable(improves(name, icon("hot-pepper", 110), hotPepper), "mo_gui", {
						drag: { isSuccessHide: true },
					}).at(238 - 44 * i, -395 - 8 * i),
				),
			],
			tokens: tokens("coin", icon("coin", 92), 10),
			speaker: "ye_ye",
			items: {
				dian_shan: { hint: "金币给左下角的风扇，大冬天的！", says: "风扇换成暖炉，早说啊！" },
				chuang: { hint: "金币给糊着报纸的窗户，透透光", says: "报纸上说今天降温。报纸是去年的。" },
				mo_gui: { onto: ["mo_gui", "mo_gui2"], hint: "金币给地上的辣椒，再辣一点", says: "这辣椒长脾气了！" },
				"mo_gui>ye_ye": {
					onto: ["ye_ye", "bing"],
					hint: "冒火的辣椒给冰里的爷爷，化开他",
					says: "辣！冰化了，我的眼泪也出来了！",
				},
				yu_gang: { hint: "把右边的帘子往左拉，再给鱼缸一枚金币", says: "金边鱼缸！鱼都挺起胸了。" },
				dong: { hint: "金币给左边墙上的大洞，它漏风", says: "洞变壁炉！老鼠呢？先出来。" },
				lao_shu: { hint: "金币给小老鼠，它也想发财", says: [["lao_shu", "从今天起，请叫我鼠总。"]] },
				lan_zi: { hint: "金币给右下角的篮子，里面有宝贝", says: "美容仪？盒子上写着：专治鱼尾纹。" },
				"mei_rong>yu_gang": {
					look: beautyDevice,
					at: [221, -262],
					hint: "右下角的粉色美容仪，拖给鱼缸里的鱼",
					says: [["xiao_yu", "鱼尾纹没了，尾巴也没了！缸也用不上啦！"]],
				},
				"chuang 2": { hint: "再给窗户一枚金币，要气派", says: "这窗帘，比我结婚时还隆重。" },
				"ye_ye>yu_gang": {
					hint: "把化了冰的爷爷拖进鱼缸，泡个澡",
					says: [["xiao_yu", "水有点凉？要不要加点料？"]],
				},
				"mo_gui>yu_gang": {
					hint: "冒火的辣椒拖进鱼缸，水还凉着",
					says: [["xiao_yu", "麻辣泡澡！香菜要不要？"]],
				},
				qiang: { hint: "金币给墙上的裂缝，挡挡风", says: "贴上一颗心，墙都热了。" },
				di: { hint: "金币给地上那摊水，别滑倒", says: "地毯！终于不用溜着去厕所了。" },
				lian_zi: { by: "left" },
				bing: { by: "tap" },
				zong: { by: "tap", onto: "lao_shu" },
				kai_guan: { by: "tap", onto: "dian_shan" },
			},
			voices: { ye_ye: "oldMan", xiao_yu: "woman", lao_shu: "animal" },
			lines: {
				4: ["ye_ye", "就这点辣？给冰块挠痒痒呢！"],
				6: ["ye_ye", "我……就……吹了……一会儿……"],
				10: ["ye_ye", "帘子后面还有鱼？我忘了喂！"],
				11: ["ye_ye", "钱能点火吗？不能？不要！"],
				25: ["ye_ye", "冰化了，骨头还凉着……真想泡个澡！"],
				26: ["ye_ye", "我这皱纹，它得加班到明年！"],
				27: ["ye_ye", "水还有点凉，钱可泡不热！"],
				28: ["ye_ye", "帘子后面咕噜咕噜的，是谁？"],
				29: ["ye_ye", "别敲！敲碎了算谁的？得慢慢化！"],
				30: ["ye_ye", "关……关不掉！开关也冻住了！"],
				31: ["lao_shu", "鼠总在开会，请预约！"],
				16: ["ye_ye", "鱼缸这么脏，美什么容都白美。"],
				18: ["ye_ye", "我还没缓过来呢，先别下水！"],
				23: ["ye_ye", "鱼还在缸里，我挤不下！"],
				19: ["ye_ye", "空缸辣给谁吃？先让我下去！"],
				32: ["ye_ye", "别辣鱼！它一哭，水就咸了！"],
				22: ["ye_ye", "墙先等等，我比它冷！"],
				21: ["xiao_yu", "爷爷，您熟了没有？"],
			},
		}),
	};
});
