import { Level4035 } from "../../game/subLevelCode4/Level4035";
import {
	breathe,
	cheer,
	cry,
	doll,
	halfOf,
	keeping,
	laugh,
	posing,
	shakeHead,
	shock,
	wave,
	wig,
} from "../kit/figures";
import { strands } from "../kit/hairy";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { at, box, disc, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { door } from "../kit/things";
import { banknotes } from "../kit/things/banknote";
import { compact } from "../kit/things/cosmetics";
import { hairTonic } from "../kit/things/hairTonic";
import { level } from "../level";
import { shod } from "../scene/landing";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { selectScene } from "../scene/selectScene";
import { thing } from "../scene/thing";

export default level(Level4035, () => {
	const pearlCream = picture(
		"pearl cream",
		150,
		150,
		() =>
			shape("M24 66H126L118 136Q75 148 32 136z", "#f7d3e2") +
			shape("M32 100H118L115 122H35z", "#ffffff") +
			times(3, (i) => disc(55 + i * 20, 111, 8, "#e3d6ea") + disc(53 + i * 20, 108, 3, "#ffffff")) +
			oval(75, 64, 54, 16, "#e8a9c6") +
			oval(75, 60, 44, 12, "#fffdf8") +
			disc(75, 40, 24, "#efe6f2") +
			disc(67, 31, 8, "#ffffff"),
	);
	const skippingRope = picture(
		"skipping rope",
		150,
		150,
		() =>
			line("M32 62Q10 146 76 138T118 62", "#f0464d", 8) +
			box(22, 14, 20, 52, "#ffd45e", 8) +
			box(108, 14, 20, 52, "#ffd45e", 8) +
			box(22, 28, 20, 8, "#e0a93a") +
			box(108, 28, 20, 8, "#e0a93a"),
	);
	const tube = picture(
		"tube of cream",
		150,
		150,
		() =>
			shape("M46 52H104L112 142H38z", "#9fd8c8") +
			box(36, 134, 78, 12, "#5fa893", 3) +
			shape("M60 52L66 24H84L90 52z", "#ffffff") +
			oval(75, 92, 22, 26, "#ffffff") +
			line("M66 84v14M75 80v18M84 84v14", "#4b3024", 4) +
			line("M54 114L96 70", "#e5484d", 6),
	);
	const corset = picture(
		"corset",
		150,
		150,
		() =>
			shape("M28 14Q75 30 122 14Q110 72 124 136Q75 150 26 136Q40 72 28 14z", "#8f6fd0") +
			line("M48 22Q54 76 44 138M102 22Q96 76 106 138", "#6f50ae", 5) +
			line("M64 40L86 56M86 40L64 56M64 68L86 84M86 68L64 84M64 96L86 112M86 96L64 112", "#ffffff", 5),
	);
	const legHair = picture("hairy leg", 40, 36, () => at(4, 0, strands(11, [6, 0, 58, 20], "#4b3024"), 0.5));
	/** So many doors later. */
	const bump = picture(
		"bump",
		150,
		70,
		() => oval(75, 52, 34, 34, "#f5866e") + oval(66, 36, 10, 8, "#ffc0ae"),
	);
	const plaster = picture(
		"last tuft",
		150,
		70,
		() =>
			hang(icon("adhesive-bandage", 62), 92, 46) + line("M48 52Q40 26 26 24M56 48Q56 22 48 10", "#4b3024", 6),
	);
	const beautician = halfOf(
		"beautician in uniform",
		doll("woman-blonde-hair", { clothes: "uniform", top: "pink" }),
	);
	const way = { width: 230, height: 420 };

	return {
		row: {
			configId: 4035,
			levelName: "丑男逆袭",
			title: "电影十分钟后开场！\n五步，让他变帅",
			time: 120,
			tipType: "C",
		},
		...selectScene(Level4035, {
			place: livingRoom({ only: [], wall: "#a9c6d6", time: "dusk" }),
			things: (acts) => [
				motto("稳住，别慌", "wood"),
				thing("", door(way)).at(258, 90),
				thing("open door", door({ ...way, open: true }))
					.at(258, 90)
					.hidden(),
				person(
					"kuaidi",
					"man-curly-hair",
					{ clothes: "uniform", top: "yellow", holds: icon("package", 120) },
					{ idle: wave() },
				)
					.at(275, -126)
					.scaled(0.95)
					.hidden(),
				person(
					"zhifunv",
					"woman-blonde-hair",
					{ clothes: "uniform", top: "pink", holds: icon("razor", 110) },
					{ idle: wave() },
				)
					.at(275, -160)
					.scaled(0.85)
					.hidden(),
				person(
					"meinv",
					"woman",
					{ clothes: "frock", top: "mint" },
					{
						idle: breathe(),
						idle_dui: cheer(),
						idlecuo: shakeHead(),
						laughs: laugh(),
						right: cheer(),
						wrong: shakeHead(),
					},
				)
					.at(-290, -225)
					.scaled(0.98),
				shod(
					person(
						"nan",
						"man-beard",
						{ clothes: "sporty", top: "teal", bottom: "navy", build: "fat", skin: "red", face: "tired" },
						{
							...acts("nan"),
							idle: posing({ handL: [62, 30], handR: [40, 112] }, { face: "worried", watches: "left" }),
							glad: laugh(),
							screams: cry(),
							shocked: keeping(shock(), { handR: [112, 96] }),
						},
						{
							shiny: { skin: "fair" },
							powdered: { complexion: "fair" },
							moist: { skin: "fair", complexion: "red" },
							worn: { face: "tired" },
							sick: { face: "sick" },
							slim: { build: "plain" },
							cut: { head: "man-bald", hat: plaster },
							smooth: { head: "man-bald", young: true, face: "happy" },
							flat: { head: "man-bald", hat: bump },
							ginger: { hat: icon("ginger-root", 150) },
							grass: { hat: icon("seedling", 120) },
							hair: { hat: wig("man") },
							burning: { stockings: "red" },
							bandaged: { stockings: "white" },
							himself: { head: "man-beard", hat: undefined, build: "fat" },
						},
					),
					thing("leg hair L", legHair).at(-4, 43),
					thing("leg hair R", legHair).at(-4, 43),
				)
					.at(104, -225)
					.scaled(1.1),
				thing("cha", icon("cross-mark", 420)).at(0, 60).hidden(),
			],
			speaker: "nan",
			questions: [
				{
					hint: "选“全身珍珠蜜”，别只抹脸",
					asks: "在海边睡着了，从头红到脚！",
					choices: [
						{ look: pearlCream, says: "全身抹一遍！凉快，还会反光。" },
						{ look: compact(), says: "脸好了，脖子还在海边。" },
						{ look: "lotion-bottle", says: "身上好了，脸还红着呢。" },
					],
				},
				{
					hint: "选“束腰”，勒一勒就瘦",
					asks: "肚子先进门了！十分钟怎么瘦？",
					choices: [
						{ look: skippingRope, says: "跳了三下，饿得想吃五碗。" },
						{ look: "pill", says: "说明书写着：三个月见效。" },
						{ look: corset, says: "瘦了！就是……说话……只能……短。" },
					],
				},
				{
					hint: "选“手机”，不用动刀",
					asks: "待会儿要合影！这张脸得修修，别动刀！",
					choices: [
						{ look: "scissors", says: "手一滑，胡子、头发都没了。" },
						{ look: "mobile-phone", says: "美颜开到最大！……头发也磨没了。" },
						{ look: "door", says: "门缝里看人，果然扁。头发还夹着呢。" },
					],
				},
				{
					hint: "选“钱”，头发也能买",
					asks: "现在最缺的，是头发！",
					choices: [
						{ look: "ginger-root", says: "头发没长，火锅味先出来了。" },
						{ look: hairTonic(), says: "说好三天长头发，先长了棵草。" },
						{ look: banknotes(), says: "跑腿小哥两分钟送到，还包邮！" },
					],
				},
				{
					hint: "选“制服美女”，请专业的来",
					asks: "腿毛能编辫子了！我自己弄，准出事。",
					choices: [
						{ look: tube, says: "说明书：涂上，等一晚。腿先红了。" },
						{ look: beautician, says: "嘶啦——！……谢……谢谢……" },
						{ look: "razor", says: "刮了三下，缠了两卷纱布。" },
					],
				},
			],
			voices: { nan: "man", meinv: "woman" },
			lines: {
				1: ["meinv", "电影十分钟后开场，我只等你十分钟！"],
				3: ["nan", "十分钟？帮我变帅，越快越好！"],
				2: ["meinv", "哇，帅哥！你看见我男朋友了吗？"],
				4: ["nan", "就是我呀！我……"],
				7: ["nan", "手机没电了……腰也崩了……"],
				5: ["meinv", "哈哈，还是这张脸顺眼！走！"],
				404: ["meinv", "你的脸和脖子，认识吗？"],
				405: ["meinv", "你一见我就脸红，还红得这么匀？"],
				406: ["meinv", "喘成这样，人家以为放恐怖片！"],
				407: ["meinv", "三个月见效？电影都下线了！"],
				409: ["meinv", "凑近一看……你的头是谁剪的？"],
				411: ["meinv", "侧面一看……你怎么是2D的？"],
				412: ["meinv", "你头上……在煮火锅？"],
				413: ["meinv", "你头上长草了！"],
				415: ["meinv", "你的腿……是麻辣的？"],
				417: ["meinv", "你这是去看电影，还是去医院？"],
				6: ["meinv", "算了，电影我自己去看！"],
			},
		}),
	};
});
