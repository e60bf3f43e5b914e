import type { Picture } from "../../engine";
import { Level4061 } from "../../game/subLevelCode4/Level4061";
import { combined } from "../kit/combined";
import {
	appear,
	breathe,
	bust,
	hit,
	laugh,
	motion,
	posing,
	shock,
	sleep,
	sneak,
	still,
	swing,
	wave,
	wholePerson,
} from "../kit/figures";
import { flat } from "../kit/flat";
import { icon } from "../kit/icons";
import { room } from "../kit/places";
import { box, cutTo, disc, drawing, faint, hang, line, markup, oval, picture, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import {
	bed,
	board,
	cord,
	crack,
	curtain,
	door,
	hole,
	lamp,
	painting,
	sofa,
	vent,
	washingMachine,
	windowFrame,
} from "../kit/things";
import { dialogue, level } from "../level";
import { motto } from "../scene/motto";
import { moving, person } from "../scene/people";
import { bubble, mapScene } from "../scene/stage";
import { area, thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level4061, () => {
	const light = lamp({ style: "hanging", height: 190, on: true });

	/** Somebody hangs on the lamp, and shines with it. */
	const baldLight = picture(
		"bald light",
		150,
		390,
		() =>
			hang(light, 75, 195) +
			hang(wholePerson("man-bald", 100), 75, 302) +
			cutTo(0, 0, 150, 270, hang(light, 75, 195)),
	);

	/** Under the quilt: first one sees a foot. */
	const grandpa = wholePerson("old-man", 150);

	/** He sits in the shade, and looks out under its rim. */
	const peeping = picture(
		"lamp with eyes",
		light.width,
		light.height,
		() =>
			markup(light) +
			[44, 86].map((x) => disc(x, 176, 12, "#ffffff") + disc(x + 3, 179, 6, "#3a2a30")).join("") +
			line("M28 166H102", "#c9822c", 9),
	);

	/** It hangs from its upper end, and somebody hangs on it. */
	const swaying = (shows: Picture, seconds: number, every: number) =>
		motion(seconds, { shows }, (share, _, length) => {
			const sway = swing(share, length, every);
			return { tilt: 5 * sway, x: 8.5 * sway };
		});
	/** Somebody sleeps below. */
	const snoring = motion(2, {}, (share, _, length) => ({ up: 7 + 7 * swing(share, length, 2) }));
	const CUSHION = picture("cushion", 72, 72, () => box(0, 0, 72, 72, "#ffd166", 16));
	const SHOES = picture("two shoes", 110, 40, () =>
		// Their toes look out from under the curtain.
		[4, 58]
			.map(
				(x) =>
					shape(`M${x} 34Q${x - 2} 8 ${x + 24} 6Q${x + 50} 8 ${x + 48} 34z`, "#a8552f") +
					shape(`M${x + 8} 16Q${x + 24} 4 ${x + 38} 14Q${x + 24} 18 ${x + 8} 16z`, "#e09a6a") +
					line(`M${x + 14} 22H${x + 34}M${x + 17} 28H${x + 31}`, "#fff3dc", 3) +
					box(x - 1, 32, 50, 7, "#4a2a20", 3),
			)
			.join(""),
	);
	/** Eyes behind the slats. */
	const PEEPING = picture("peeping eyes", 80, 26, () =>
		[22, 58].map((x) => disc(x, 13, 9, "#ffffff") + disc(x + 3, 13, 4, "#3a2a30")).join(""),
	);
	/** The shaft without its grating. */
	const SHAFT = picture(
		"open shaft",
		150,
		110,
		() =>
			box(0, 0, 150, 110, "#8f9aa5", 12) +
			box(12, 10, 126, 88, "#4a4350", 6) +
			box(34, 26, 82, 58, "#2f2a36", 4),
	);
	/** The dark below the bed, between its legs. */
	const UNDER = picture(
		"dark under the bed",
		520,
		110,
		() =>
			box(30, 0, 460, 94, "#4a2a30", 6) +
			box(2, 0, 20, 110, "#8a5638", 5) +
			box(498, 0, 20, 110, "#8a5638", 5),
	);

	/** Whoever lies there can hardly hold it in. */
	const GIGGLES = picture("giggling eyes", 180, 84, () =>
		[46, 134]
			.map(
				(x, i) =>
					oval(x, 40, 34, 32, "#ffffff") +
					disc(x + 8, 32, 15, "#3a2a30") +
					disc(x + 13, 26, 5, "#ffffff") +
					// Laughing lifts the lower lids.
					shape(`M${x - 36} 58Q${x} 34 ${x + 36} 58V84H${x - 36}z`, "#4a2a30") +
					line(i ? `M${x - 22} 4L${x + 20} 0` : `M${x - 20} 0L${x + 22} 4`, "#c98a78", 7),
			)
			.join(""),
	);
	/** Somebody is behind it. */
	const WEDDING = combined(
		painting({ width: 140, height: 170, motif: "free" }),
		[bust("man", 62, { face: "happy", top: "navy" }), -23, -28],
		[bust("woman-with-veil", 62, { face: "happy", top: "red" }), 23, -28],
	);

	/** Where the couple's bubbles begin: they leave the bed and the washing machine free. */
	const HEAD = -46;

	/** Her veil falls behind her to the ground. */
	const TULLE = drawing(
		"fall of tulle",
		300,
		330,
		() =>
			faint(
				0.5,
				shape(
					"M70 0H230Q252 130 296 300Q250 330 206 310Q150 334 96 310Q50 330 4 300Q48 130 70 0z",
					"#fff3f6",
				),
			) +
			faint(
				0.55,
				line(
					"M84 40Q72 180 44 306M112 60Q104 200 98 306M188 60Q196 200 204 306M216 40Q228 180 256 306",
					"#ffffff",
					4,
				),
			),
	);

	/** Nobody comes to a wedding without one. */
	const INVITATION = picture(
		{ name: "invitation to the wedding", flat: true },
		124,
		78,
		() =>
			box(0, 0, 124, 78, "#a8242c", 6) +
			box(3, 2, 118, 70, "#e8383f", 5) +
			line("M10 10H114V64H10z", "#ffd66b", 4),
	);

	/** Cut out of red paper, as it hangs wherever somebody marries. */
	const DOUBLE_JOY = picture("double joy", 190, 190, () => {
		const joy = (x: number) =>
			line(
				`M${x} 61h30M${x + 15} 53v20M${x + 3} 73h24M${x + 4} 83h22v11h-22zM${x + 9} 99l2 7M${x + 21} 99l-2 7M${x + 4} 119h22v14h-22z`,
				"#ffd66b",
				5,
			);
		return (
			shape("M95 2L188 95L95 188L2 95z", "#d8323c") +
			line("M95 17L173 95L95 173L17 95z", "#ffd66b", 4) +
			joy(60) +
			joy(100) +
			line("M54 111H136", "#ffd66b", 5)
		);
	});

	return {
		row: {
			configId: 4061,
			levelName: "闹洞房",
			title: "新房里有人偷笑！\n揪出躲着的10个损友",
			time: 120,
			tipType: "E",
		},
		clips: [effect("laugh", "4061_17"), effect("hit", "4028_11")],
		scene: mapScene({
			place: room({ wall: "#ffd0b8", floor: "#e0a673", ownLamp: true }),
			things: [
				motto("新房重地", "red", -90),
				thing("", DOUBLE_JOY).at(268, 660),
				thing("window", windowFrame({ time: "night", width: 180, height: 230 })).at(-262, 350),
				person("role9", "man-curly-hair", { top: "green" }, { idle: wave })
					.at(-262, 215)
					.scaled(0.5)
					.hidden(),
				thing("lian2", curtain({ width: 230, height: 280, color: "#e8505b", open: true }))
					.at(-262, 350)
					.hidden(),
				thing("", board({ width: 250 })).at(-262, 196),
				thing("lian", curtain({ width: 230, height: 280, color: "#e8505b" }))
					.at(-262, 350)
					.holding(thing("", SHOES).at(10, -140)),
				thing("zhaopian", WEDDING).at(-50, 390).turned(-7),
				thing("role8_bd", hole({ width: 118, height: 128, broken: true, color: "#ffffff" }))
					.at(-50, 390)
					.hidden(),
				thing("role8", wholePerson("man-beard", 100)).at(-50, 400).hidden(),
				thing("liefeng", crack()).at(-95, 190),
				thing("role11_bd", hole({ width: 150, height: 130, broken: true, color: "#ffd9cf" }))
					.at(-95, 190)
					.hidden(),
				thing("role11", wholePerson("man-red-hair", 100)).at(-95, 205).hidden(),
				thing("tongfeng", vent()).at(285, 440),
				thing("role7_bd", SHAFT).at(285, 440).hidden(),
				thing("role7", wholePerson("boy", 100)).at(285, 435).hidden(),
				thing("", door({ width: 190, height: 350, color: "#c0643c", open: true })).at(285, 45),
				thing("xiyiji", washingMachine({ width: 130, height: 165 })).at(300, -52),
				thing("role5", wholePerson("man-blonde-hair", 80)).at(300, -66).hidden(),
				thing("men", door({ width: 190, height: 350, color: "#c0643c" })).at(285, 45),
				thing("", cord()).at(110, 790),
				moving("deng", light, {
					idle: swaying(peeping, 2.4, 2.4),
					hangs: still(),
					"4061_10": swaying(baldLight, 3, 0.6),
				}).at(110, 355),
				moving("role", icon("foot-light", 90), {
					"4061_3": appear({ shows: grandpa }),
					idle_4061_3: breathe({ shows: grandpa }),
				}).at(40, 104),
				thing("", UNDER).at(-104, -86),
				thing("chuang", bed({ width: 520, height: 250, blanket: "#e8505b" })).at(-104, 86),
				person("role2", "ninja", { top: "black" }, { idle: sneak }).at(-285, -300).scaled(0.5).hidden(),
				thing("yizi", sofa({ width: 190, height: 160, color: "#ff9e7a" })).at(-270, -400),
				thing("role6_bd", icon("feather", 80)).at(-215, -340).hidden(),
				person("role6", "man-juggling", { top: "purple" }, { idle: laugh })
					.at(-270, -400)
					.scaled(0.5)
					.hidden(),
				person(
					"role4",
					"man-white-hair",
					{ clothes: "suit", top: "navy", holds: icon("wine-glass", 110) },
					{ idle: posing({ handL: [77, 3], handR: [12, 150] }, { face: "laughing" }) },
				)
					.at(322, -446)
					.scaled(0.84),
				thing("", TULLE).at(138, -344).scaled(1.17),
				person(
					"xinniang",
					"woman-with-veil",
					{ clothes: "gown", top: "red", trim: "gold" },
					{
						idle: posing({ handL: [104, 108], handR: [16, 112], lean: -4, head: 9 }, { face: "shy" }),
						sleep,
					},
				)
					.at(140, -540)
					.scaled(1.1),
				person(
					"xinlang",
					"man",
					{ clothes: "suit", top: "red" },
					{
						idle: posing({ handL: [30, 142], handR: [118, 112], lean: -9, head: -6 }, { face: "loving" }),
						gapes: shock,
					},
				)
					.at(-112, -540)
					.scaled(1.2),
				thing("qingtie", INVITATION)
					.at(250, -496)
					.holding(words("请帖", 40, [90, 50], 0xffe08a)),
				thing("chuizi", flat(icon("hammer", 110))).at(-244, -506),
				area("chuangXiaRect", -210, -86, 290, 110).holding(thing("eyes", GIGGLES).at(-40, 10)),
				area("beiZiRect", -26, 64, 316, 140),
				area("xiYiJiRect", 298, -45, 150, 190),
				area("zuoXiRect", -270, -396, 190, 148).holding(
					moving("", CUSHION, { idle: snoring }).at(13, -34).turned(10),
				),
				area("tongFengRect", 285, 440, 140, 100).holding(thing("", PEEPING).at(0, 4)),
				area("dengRect", 110, 402, 130, 156),
				area("role4Rect", 322, -270, 130, 330),
				area("zhaoPianRect", -50, 390, 110, 130),
				area("lieFengRect", -95, 190, 80, 110),
				moving("chuiziSpine", icon("hammer", 120), { animation: hit }).hidden(),
			],
			bubbles: [
				bubble("xinlang", -95, HEAD, { width: 340 }),
				bubble("xinniang", 70, HEAD, { width: 340 }),
				bubble("yeye", 40, 225),
				"role4",
			],
		}),
		hints: [
			"床底下的眼睛，往下一划",
			"点一下被子里露出的脚",
			"请帖给右边拿酒杯的客人，明天请早",
			"点开右边的门，再点里面的洗衣机",
			"点一下左边沙发上的黄坐垫",
			"点一下右上角的通风口",
			"锤子拖到墙上的结婚照，用力",
			"点一下左边的红窗帘",
			"晃来晃去的吊灯，往下一划",
			"锤子拖到墙上的裂缝，用力",
		],
		speech: dialogue(
			{ xinlang: "man", xinniang: "woman", yeye: "oldMan", role4: "man" },
			["xinlang", "娘子，终于只剩咱俩了！"],
			["xinniang", "那……是谁在偷笑？"],
			["xinniang", "忍者，出来交房租！"],
			["xinlang", "怪不得被窝是热的！"],
			["xinlang", "喜酒明天喝，门在那边！"],
			["xinniang", "转了三圈，坏笑没洗掉？"],
			["xinlang", "难怪坐垫会打呼噜！"],
			["xinniang", "同学，作业写完了吗？"],
			["xinlang", "画里怎么钻出个人？"],
			["xinniang", "你的脚比窗帘还长！"],
			["xinlang", "灯这么亮，原来是脑门！"],
			["xinniang", "钻墙缝，你是壁虎吗？"],
			["xinlang", "赶跑九个啦！娘子……咦，你怎么睡着了？"],
			["yeye", "嘘……\n第十个在给你们\n捂被窝呢。"],
			["role4", "我是客人！……哪家的？就是你们家的呀！"],
			["xinlang", "钉死了，手掰不动！"],
			["xinniang", "墙缝太窄，手伸不进去！"],
			["role4", "又戳？……没有请帖，我可不走！"],
		),
	};
});
