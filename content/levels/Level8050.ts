/*
 * Stages a family that is proud of saving money and a girl who has to persuade seven relatives,
 * one in each round, by showing that comfort is cheaper. The relatives are made by one helper and
 * share one spot opposite her. Each reply has three parts: its short label, the girl's full
 * sentence and the relative's answer. The last round goes beyond words, as its hint leads from the
 * girl's pocket to a phone. A second family in a shabbier room, years later, is prepared as a
 * hidden group on top.
 */
import { Level8050 } from "../../game/subLevelCode8/Level8050";
import { faced } from "../kit/faced";
import {
	breathe,
	cheer,
	comeIn,
	cry,
	type HeadName,
	type Look,
	posing,
	pulledDown,
	sweat,
	talk,
	walkOff,
} from "../kit/figures";
import { glow } from "../kit/gradients";
import { icon } from "../kit/icons";
import { room } from "../kit/places";
import { at, box, disc, faint, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { airConditioner, curtain, washingMachine, windowFrame } from "../kit/things";
import { luckySign } from "../kit/written";
import { level } from "../level";
import { ridesOn } from "../scene/landing";
import { motto } from "../scene/motto";
import { moods, person } from "../scene/people";
import { listening } from "../scene/replies";
import { replyScene } from "../scene/replyScene";
import { group, thing } from "../scene/thing";
import { taps } from "../scene/toolkit";
import { veil } from "../scene/veil";
import { words } from "../scene/words";

/**
 * The hidden things new1, new2, new3 and new6 carry the number of the round they belong to: air
 * conditioner, washing machine, fresh meal and bus. The gaps are intended, as the other rounds
 * have their subject elsewhere: the fourth in the window behind the curtain, the fifth in the
 * girl's look "dressed", the seventh in the savings and the phone.
 */
export default level(Level8050, () => {
	// Makes a relative at the common place, 176, -215. Since they would stand inside one another,
	// they start hidden unless isThere is given, which is done for the grandfather alone: his
	// round is the first and he is at home.
	const comer = (name: string, head: HeadName, look: Look, isThere = false) => {
		// A relative cheers at a wrong reply too, because such a reply agrees with the family's
		// thrift. The movement "comes" exists for the one who is already there as well, but as a
		// short breath of 0.2 in place of an entrance, so that it can be played for any relative.
		const one = person(name, head, look, {
			idle: breathe,
			say: talk,
			...listening,
			wrong: cheer({ length: 1 }),
			comes: isThere ? breathe({ length: 0.2 }) : comeIn({ length: 1 }),
			happy: cheer({ length: 1 }),
			goes: walkOff({ length: 1 }),
		})
			.at(176, -215)
			.scaled(1.14);
		// Hiding comes last, after place and scale are set, so a hidden relative already stands
		// where it will be seen.
		return isThere ? one : one.hidden();
	};
	// Two arcs on each side, mirrored about x 88: 32 answers to 144 and 14 to 162. The middle is
	// left empty for the pocket, which is 84 wide and has the same place in the scene, so it fits
	// between the arcs.
	const ringing = picture("ringing", 176, 110, () =>
		line("M32 20Q12 55 32 90M14 8Q-10 55 14 102M144 20Q164 55 144 90M162 8Q186 55 162 102", "#ffb020", 7),
	);
	/** A message has come, and what is in it can be seen. */
	const phone = picture("phone with a message", 190, 140, () =>
		[
			at(30, 5, markup(icon("mobile-phone", 130))),
			at(67, 38, markup(icon("red-envelope", 56))),
			disc(126, 18, 16, "#e8433f"),
			box(123, 8, 6, 20, "#ffffff", 2),
			line(
				"M40 34Q22 70 40 106M22 24Q-2 70 22 116M150 34Q168 70 150 106M168 24Q192 70 168 116",
				"#ffb020",
				7,
			),
		].join(""),
	);
	/** Twenty years of red envelopes. */
	const savings = picture(
		"savings",
		190,
		190,
		() => markup(icon("money-bag", 190)) + at(44, 68, markup(luckySign(102))),
	);
	/** Forty degrees, indoors. */
	const thermometer = picture(
		{ name: "thermometer on the wall", tells: true },
		84,
		210,
		() =>
			box(0, 0, 84, 210, "#c98d55", 18) +
			box(8, 8, 68, 194, "#fffaf0", 12) +
			box(32, 22, 20, 150, "#e3e8ee", 10) +
			disc(42, 172, 20, "#e8433f") +
			box(36, 34, 12, 140, "#e8433f", 6) +
			line("M58 36h10M58 62h10M58 88h10M58 114h10M58 140h10", "#8a6f4d", 5),
	);
	/** For what is washed by hand. */
	const tub = picture(
		"washtub",
		190,
		130,
		() =>
			faint(0.34, oval(98, 124, 92, 12, "#3a2114")) +
			shape("M118 62L142 0L176 12L158 66z", "#d9a066") +
			line("M134 26l30 10M130 38l30 10M126 50l30 10", "#a8703f", 5) +
			shape("M8 58H182L164 126Q95 134 26 126z", "#b5763f") +
			line("M48 64L58 124M82 66L86 128M116 66L112 128M146 64L136 124", "#8f5a2e", 4) +
			line("M15 84Q95 96 175 84", "#8a97a8", 8) +
			oval(95, 58, 88, 16, "#8f5a2e") +
			oval(95, 57, 78, 12, "#bfe6f7") +
			shape(
				"M20 60Q12 42 34 42Q38 24 58 32Q72 14 94 28Q114 14 128 34Q150 26 154 44Q176 44 168 60Q95 72 20 60z",
				"#f3fafe",
			) +
			line(
				"M40 50q10 -10 20 -2M76 42q12 -10 22 0M116 50q10 -10 20 0M62 58q8 -6 16 0M100 60q8 -6 16 0",
				"#c2dfee",
				4,
			),
	);
	/** What is behind her feet: the rim and the water. */
	const basinWater = picture(
		"water in the basin",
		250,
		60,
		() =>
			oval(125, 30, 123, 29, "#ffffff") +
			oval(125, 32, 114, 24, "#2f74b4") +
			oval(125, 36, 108, 19, "#a9dcf5"),
	);
	/** Her feet are in cold water; it was cold. */
	const basin = picture(
		"basin for her feet",
		250,
		90,
		() =>
			faint(0.3, oval(125, 82, 112, 9, "#3a2114")) +
			shape("M4 22Q10 50 125 50T246 22L222 74Q125 96 28 74z", "#3f8fd0") +
			shape("M4 22Q10 50 125 50T246 22L240 40Q220 64 125 64T10 40z", "#2f74b4") +
			line("M5 20Q10 48 125 48T245 20", "#ffffff", 10) +
			line("M44 62Q70 72 96 74", "#8fcaf2", 7),
	);
	// The brim is painted over the lower edge of the wool and the ends of the ribs, and the bobble
	// over the top, where the ribs draw together. The grandfather wears it pulled down, with a
	// scarf, in a room at forty degrees.
	const bobble = picture(
		"woollen hat",
		170,
		130,
		() =>
			shape("M18 96Q16 26 85 26T152 96z", "#e0434d") +
			line("M50 90Q52 50 68 32M85 90V30M120 90Q118 50 102 32", "#b52f3c", 6) +
			box(8, 82, 154, 36, "#fff3dc", 16) +
			disc(85, 22, 21, "#fff3dc"),
	);
	/** The sun has found the only window, and presses against its curtain. */
	const blaze = picture(
		"sun behind a curtain",
		900,
		900,
		() =>
			glow(450, 450, 450, 450, "#ffe27a", 0.95, 0.3) +
			faint(
				0.3,
				times(14, (i) => at(450, 450, shape("M-22 150L0 430L22 150z", "#fff3b0"), 1, (i * 360) / 14)),
			),
	);
	// Shared by the bare window, the curtain before it, the faded curtain in front of the sun and
	// the curtain of the later room. They also share the place 10, 390, so they cover one another
	// exactly; a size changed for one of them alone would leave an edge showing.
	const frame = { width: 230, height: 250 };
	// The striped clothes that run in the family: the girl, and later the old woman and the child,
	// spread them first and then add their own. The girl's top and trim come after the spread and
	// so replace these; the other two keep them as they are.
	const patched = { clothes: "tunic", top: "#e2857a", pattern: "stripes", trim: "#f3d9a0" } as const;
	/** Years later, and nothing has got better. */
	const later = () =>
		group(
			"bj2",
			thing("", room({ seed: 4, wall: "#b5a78c", floor: "#8f6c4e" })),
			thing("", curtain({ ...frame, color: "#6d5f50" })).at(10, 390),
			person(
				"nv2",
				"old-woman",
				{ ...patched, holds: icon("folding-hand-fan", 100) },
				{ idle: breathe, say: talk },
			)
				.at(-180, -215)
				.scaled(1.25),
			person("sun", "child", { ...patched, build: "small" }, { idle: breathe, say: talk, melts: sweat })
				.at(195, -215)
				.scaled(1.4),
		);

	// Kept in a constant because three entries need the same figure: she stands in the list
	// herself, and both the pocket and its ringing ride on her body. Calling person again for them
	// would tie them to another girl. She is barefoot because her feet are in the basin: the water
	// is listed before her and the front of the basin after her, which puts her between the two.
	// The look "cool" sets her face to undefined, to be rid of the desperate one she starts with.
	const girl = person(
		"nv1",
		"girl",
		{ ...patched, top: "#e08a6f", trim: "#8fb3b8", shoes: "none", face: "desperate" },
		{
			idle: posing(
				{ handL: [90, 158], handR: [22, 96], lean: 2, head: 10, crouch: 10 },
				{ watches: "right", thing: icon("folding-hand-fan", 130), side: "left" },
			),
			say: talk,
			cries: cry,
			hugs: cheer,
		},
		{
			cool: { face: undefined },
			...moods("friendly"),
			dressed: { clothes: "frock", top: "pink", pattern: "flowers", trim: "white" },
		},
	)
		.at(-186, -190)
		.scaled(1.1);

	return {
		row: {
			configId: 8050,
			levelName: "吃苦一家人",
			title: "全家都爱省钱吃苦！\n用更会省钱的道理说服他们",
			time: 0,
			tipType: "E",
		},
		card: { at: [0, 110], width: 720, without: ["yeye"], appears: ["tainai"] },
		...replyScene(Level8050, {
			place: room({ seed: 4, wall: "#ffd98f", floor: "#c98f5c" }),
			things: [
				motto("省到就是赚到", "red", 50),
				thing("chuanghu2", windowFrame(frame)).at(10, 390).hidden(),
				thing("glare", blaze).at(10, 372),
				thing("chuanghu3", curtain({ ...frame, color: "#f0a050" })).at(10, 390),
				thing("new1", airConditioner({ width: 210 }))
					.at(-245, 480)
					.hidden(),
				thing("new2", washingMachine({ width: 150, height: 190 }))
					.at(0, -50)
					.hidden(),
				thing("new3", icon("bento-box", 96)).at(0, 84).hidden(),
				// It stops before the window.
				thing("new6", icon("bus", 92)).at(-45, 338).hidden(),
				// That is how they live at first.
				group(
					"heat",
					thing("", faced(icon("sun", 190), "sly", 0, 4, 7, 0, -1))
						.at(26, 384)
						.inSight(),
					// It is seen through the cloth.
					thing("", curtain({ ...frame, color: "#f0a050" }))
						.at(10, 390)
						.faded(110),
					thing("", basinWater).at(-186, -162).scaled(1.14, 1),
					thing("", thermometer)
						.at(-318, 440)
						.scaled(0.82)
						.holding(words("40度", 46, [100, 56], 0xc8372d).at(0, -134)),
				),
				thing("tub", tub).at(0, -140),
				thing("saved", savings).at(0, -150).hidden(),
				veil("dim", "#241a4a", 135).hidden(),
				girl,
				thing("sweat", basin).at(-186, -186).scaled(1.14, 1),
				// He is at home.
				comer(
					"yeye",
					"old-man",
					{
						clothes: "robe",
						top: "teal",
						trim: "gold",
						build: "fat",
						hat: pulledDown(bobble, 34),
						wears: icon("scarf", 130),
						holds: icon("hot-beverage", 110),
					},
					true,
				),
				comer("waipo", "woman-white-hair", { clothes: "apron", top: "sky", holds: icon("soap", 80) }),
				comer("waigong", "man-white-hair", {
					clothes: "shirt",
					top: "brown",
					hair: "grey",
					holds: icon("pot-of-food", 110),
				}),
				comer("baba", "man-beard", { clothes: "overalls", top: "green", holds: icon("candle", 90) }),
				comer("mama", "woman", { clothes: "tunic", top: "purple", holds: icon("sewing-needle", 80) }),
				comer("tainai", "woman-white-hair", {
					clothes: "robe",
					top: "black",
					trim: "gold",
					hair: "grey",
					holds: icon("mans-shoe", 90),
				}),
				comer("nainai", "old-woman", {
					clothes: "tunic",
					top: "red",
					pattern: "flowers",
					holds: icon("red-envelope", 84),
				}),
				ridesOn(thing("rings", ringing).at(-185, -61).hidden(), girl, "body"),
				taps(
					ridesOn(
						thing(
							"koudai",
							picture(
								"pocket",
								84,
								84,
								() =>
									box(0, 0, 84, 84, "#ff9cc0", 14) +
									box(6, 6, 72, 20, "#d9588a", 6) +
									box(24, -8 + 8, 36, 14, "#6cc4f5", 4),
							),
						).at(-185, -61),
						girl,
						"body",
					).hidden(),
					Level8050,
					"takeOut",
					"",
					{ anyhow: true },
				),
				later().above(12).hidden(),
			],
			uses: { shouji: { look: phone, at: [-185, 35], onto: ["nv1", "nainai"], hidden: true } },
			voices: {
				nv1: "girl",
				nv2: "oldWoman",
				sun: "boy",
				yeye: "oldMan",
				waipo: "oldWoman",
				waigong: "oldMan",
				baba: "man",
				mama: "woman",
				tainai: "oldWoman",
				nainai: "oldWoman",
			},
			replies: "nv1",
			rounds: [
				{
					by: "yeye",
					ask: "才四十度，开什么空调！费电！",
					replies: [
						["我快熟了", "爷爷，我快熟了，能上桌了！", "正好，省得买菜！"],
						["中暑看病更贵", "中暑看病，一次八百！电费才八块！", "八百？！快开快开！"],
						["您给我扇一天", "那您给我扇一天扇子！", "扇就扇！呼……呼……"],
					],
					smile: "药费更烫",
				},
				{
					by: "waipo",
					ask: "要什么洗衣机？手搓多省水！",
					replies: [
						["我不换衣服了", "那我一个月换一次衣服！", "对！我年轻时一年一次！"],
						["下雨天再洗", "那下雨时，人站院子里一起洗！", "好主意！明天就下雨！"],
						["手疼，膏药更贵", "搓完手疼，膏药二十块一张！", "我贴了三十张……快买洗衣机！"],
					],
					smile: "膏药按张卖",
				},
				{
					by: "waigong",
					ask: "这锅菜才剩了五天，不许倒！",
					replies: [
						["拉肚子更费纸", "吃完拉肚子，纸都得用三卷！", "三卷？！倒了！倒了！"],
						["它会自己走了", "外公，它会自己走路了！", "走不远，我追得上！"],
						["留着过年吧", "那留着，过年当年夜饭！", "好孙女！随我！"],
					],
					smile: "纸也涨价了",
				},
				{
					by: "baba",
					ask: "大白天黑点怕什么？不许开灯！",
					replies: [
						["您踩着我了", "爸，您踩着我的脚了！", "我还以为是地毯！"],
						["拉开窗帘，不要钱", "拉开窗帘，太阳不要钱！", "……我交了二十年冤枉钱！"],
						["我发光给您看", "我吃点萤火虫，自己发光！", "行！抓虫子不要钱！"],
					],
					smile: "太阳不收费",
				},
				{
					by: "mama",
					ask: "这件衣服，你太奶奶穿过，还能穿！",
					replies: [
						["都成渔网了", "妈，它都成渔网了！", "太好了！明天去打鱼！"],
						["等它变成古董", "再穿几年，就是古董了！", "那更不能换了！"],
						["剪开，十块抹布", "剪开能当十块抹布，三年不用买！", "十块！快脱下来，给你买新的！"],
					],
					smile: "一块都不浪费",
				},
				{
					by: "tainai",
					ask: "上学坐什么车？走三十里就到了！",
					replies: [
						["走坏鞋，更贵", "走坏一双鞋八十，坐车才两块！", "八十？！快坐车，鞋给我留着！"],
						["我是蜗牛吗", "太奶奶，我走到都毕业了！", "那不正好省了学费！"],
						["我住学校门口", "那我睡在学校门口！", "记得把房租省下来！"],
					],
					smile: "鞋底有话说",
				},
				{
					by: "nainai",
					ask: "压岁钱，奶奶替你存着！",
					replies: [
						["存在哪儿了？", "奶奶，您存在哪儿了？", "存在……一个安全的地方！"],
						["我都二十了", "奶奶，我今年都二十了！", "那就再存二十年！"],
						["给点利息吧", "那……给点利息吧？", "利息？我还没收保管费呢！"],
					],
					hint: "点一下女孩的口袋，再点拿出来的手机",
				},
			],
			lines: {
				43: ["nv1", "咦？手机响了。有人给我转钱？"],
				44: ["nv1", "“压岁钱，二十年，连本带利”……奶奶！"],
				1: ["nv1", "省钱三招：忍、忍、再忍！"],
				45: ["sun", "呜……我也要吃苦了！"],
				54: ["nv2", "才五十度，开什么空调！费电！"],
				55: ["nainai", "说了替你存着，就是替你存着！"],
				1001: effect("ding", "8050_ding"),
			},
		}),
	};
});
