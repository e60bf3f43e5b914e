import type { Picture } from "../../engine";
import { Level4203 } from "../../game/subLevelCode4/Level4203";
import {
	ail,
	beHit,
	breathe,
	cheer,
	faint as collapse,
	comeIn,
	cry,
	doll,
	eat,
	halfOf,
	hit,
	jump,
	type Look,
	lie,
	type Motions,
	motion,
	posing,
	rage,
	run,
	shiver,
	swing,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { ruins } from "../kit/places";
import {
	at,
	box,
	cutTo,
	disc,
	drawing,
	faint,
	hang,
	line,
	markup,
	oval,
	picture,
	shape,
	times,
} from "../kit/shapes";
import { effect } from "../kit/sounds";
import { stockings, waspsNest } from "../kit/things";
import { paperBall } from "../kit/things/crumpled";
import { onTripod } from "../kit/things/onTripod";
import { turned } from "../kit/turned";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { higher, nearer } from "../scene/tall";
import { group, thing } from "../scene/thing";

export default level(Level4203, () => {
	/** A screen on two poles, which shows the last take to everybody. */
	const screen = picture(
		{ name: "screen", tells: true },
		380,
		620,
		() =>
			box(40, 240, 16, 380, "#3d4355", 6) +
			box(324, 240, 16, 380, "#3d4355", 6) +
			box(0, 0, 380, 262, "#33415c", 20) +
			box(16, 16, 348, 230, "#4d5b78", 12),
	);
	const take = picture(
		"last take",
		348,
		230,
		() => box(0, 0, 348, 230, "#dff1fb", 12) + disc(318, 30, 12, "#f0464d"),
	);

	/** Its small end is at her lips, and its bell in his face. */
	const loudhailer = picture(
		"megaphone to shout through",
		190,
		130,
		() =>
			line("M70 70L62 116", "#8f2f2a", 15) +
			shape("M30 50L150 8V122L30 78z", "#f2b23c") +
			shape("M30 66L150 70V122L30 78z", "#d08f24") +
			box(14, 46, 22, 36, "#d8443c", 7) +
			oval(150, 65, 20, 58, "#ffd77a") +
			oval(153, 65, 13, 46, "#7a4a1c"),
	);
	/** Worn like a hat, so that it goes where her mouth goes. */
	const atLips: Picture = {
		...drawing("megaphone at somebody's lips", 440, 430, () => at(212, 316, markup(loudhailer), 0.95, -3)),
		air: 280,
	};

	const suit: Look = { clothes: "suit", top: "red" };
	/** Between two takes it shows whose film this is. */
	const poster = picture(
		{ name: "poster of the star", tells: true, shines: null },
		348,
		230,
		() =>
			box(0, 0, 348, 230, "#6a4fb3", 12) +
			times(9, (i) => at(174, 130, shape("M-16 0L-30 -260H30L16 0z", "#7f63c9"), 1, i * 40)) +
			cutTo(
				0,
				0,
				348,
				230,
				hang(
					halfOf("star on his poster", doll("man", { ...suit, trim: "gold", holds: undefined })),
					174,
					160,
					0.86,
				),
			) +
			at(120, 78, markup(icon("sunglasses", 108))) +
			at(14, 130, markup(icon("glowing-star", 74))) +
			at(262, 130, markup(icon("glowing-star", 74))),
	);

	/** Half a melon, as he wears it. */
	const rind = picture(
		"melon helmet",
		180,
		90,
		() =>
			shape("M4 86Q4 4 90 4Q176 4 176 86z", "#3f9a4f") +
			line("M46 82Q48 36 70 10M90 80V8M134 82Q132 36 110 10", "#2c7a3c", 9) +
			box(0, 78, 180, 12, "#ff6b6b", 6),
	);

	/** What a shoe leaves on a forehead. */
	const print = picture("shoe print", 50, 90, () =>
		faint(
			0.75,
			oval(25, 28, 20, 27, "#8a5a3c") +
				oval(25, 74, 14, 14, "#8a5a3c") +
				line("M10 18H40M7 30H43M12 42H38M14 72H36", "#f3c9a5", 4),
		),
	);
	/** As long as he is. */
	const longBed = picture(
		"long bed",
		560,
		190,
		() =>
			box(0, 60, 26, 130, "#7a4a2c", 8) +
			box(534, 10, 26, 180, "#7a4a2c", 8) +
			box(14, 110, 532, 50, "#9a6238", 8) +
			box(22, 84, 516, 40, "#f3ead9", 14) +
			box(406, 58, 120, 42, "#ffffff", 18),
	);
	const blanket = picture("blanket", 330, 210, () =>
		shape("M30 40Q60 -2 170 6Q290 14 312 60L326 190Q160 210 6 190z", "#5087ff"),
	);

	const shows: Motions = {
		idle4203_3: run({ length: 1.5, thing: waspsNest(), face: "shocked" }),
		idle4203_4: beHit({ thing: icon("brick", 80) }),
		idle4203_5: cry({ thing: icon("razor", 80) }),
		idle4203_6: ail,
		idle4203_7: eat({ thing: icon("watermelon", 100) }),
		idle4203_8: lie({ face: "asleep", side: "left" }),
		// With his arms near, so that he doesn't slap the director.
		idle4203_9: motion(1.6, {}, (share, _, length) => ({
			up: 90 + 14 * swing(share, length, 1.6),
			legL: -8,
			legR: -14,
			handL: [92, 150 + 24 * swing(share, length, 0.8)],
			handR: [110, 150 + 24 * swing(share, length, 0.8)],
		})),
		idle4203_10: shiver({ face: "sick" }),
		idle4203_11: jump({ face: "shocked" }),
		idle4203_12: collapse({ thing: paperBall }),
	};

	return {
		row: {
			configId: 4203,
			levelName: "替身演员",
			title: "导演总说“再来一条”！\n给替身换道具",
			time: 240,
			tipType: "E",
		},
		...itemScene(Level4203, {
			place: ruins({ seed: 2, without: ["car", "barrier"] }),
			things: () => [
				higher(thing("", screen).at(20, 205), 190),
				higher(thing("", poster).at(20, 384), 190),
				higher(
					group(
						"nan2",
						thing("", take),
						person("hui_fang", "man", suit, { ...shows, idle: cheer }, { tutou: { head: "man-bald" } })
							.at(0, -108)
							.scaled(0.46),
					)
						.at(20, 384)
						.hidden(),
					190,
				),
				thing("", onTripod("movie-camera")).at(-52, -142).scaled(1.2),
				nearer(
					person(
						"nv",
						"woman-artist",
						{ clothes: "tunic", top: "black", hat: atLips },
						{
							throws: hit({ thing: null, face: "cross" }),
							idle: posing(
								{ handL: [72, 42], handR: [58, 150], lean: -6, head: -3 },
								{ watches: "right", mouth: "talk", carries: true },
							),
							"4203_2": rage,
						},
						{ barefoot: { shoes: "none" } },
					)
						.at(-240, -250)
						.scaled(1.24),
					1.08,
				),
				// He has let go of it.
				thing("yun_duo", icon("cloud", 170)).at(-270, 370).hidden(),
				thing("da_chuang", longBed).at(60, -190).hidden(),
				thing("xiao_chuang", icon("bed", 210)).at(262, -165).hidden(),
				thing("chouqi", icon("dashing-away", 110)).at(-100, -190).hidden(),
				nearer(
					person(
						"nan1",
						"man",
						suit,
						{
							...shows,
							idle: posing(
								{ handL: [84, 170], handR: [98, 196], lean: -10, head: -5, legL: -10 },
								{ face: "fearful", watches: "left" },
							),
						},
						{ tutou: { head: "man-bald" } },
					)
						.at(178, -250)
						.scaled(1.32),
					1.08,
				),
				// It carries him.
				thing("yun_ti", icon("cloud", 270)).at(176, -104).hidden(),
				thing("bei_zi", blanket).at(-70, -130).hidden(),
				nearer(
					person(
						"ming_xing",
						"man",
						{ ...suit, trim: "gold", wears: icon("sunglasses", 70) },
						{
							comes: comeIn({ side: "left", face: "content" }),
							poses: breathe({ thing: icon("trophy", 130), face: "content" }),
						},
					)
						.at(272, -250)
						.scaled(-1, 1)
						.hidden(),
				),
			],
			tray: {},
			speaker: "nan1",
			items: {
				mafengwo: {
					look: waspsNest(),
					lands: { look: "honeybee", at: [-37, 374], size: 52, on: "nan1" },
					hint: "马蜂窝给红衣替身，抱紧",
					says: "马蜂窝是真的？！它们也想要签名！",
				},
				zhuantou: {
					look: "brick",
					lands: { look: "adhesive-bandage", at: [-27, 306], size: 46, on: "nan1", part: "face" },
					hint: "砖头给红衣替身，轻点",
					says: "砖头是泡沫做的吧？……不是吧？！",
				},
				razor: { look: "razor", hint: "剃刀给红衣替身，换发型", says: "演和尚？早说呀！我刚烫的头……没了。" },
				shoe: {
					look: "running-shoe",
					lands: { look: print, at: [20, 388], size: 48, turned: -20, on: "nan1", part: "head" },
					hint: "球鞋给红衣替身，别闻",
					says: "导演的鞋……这一下，我晕得特别真。",
				},
				gua: {
					look: "watermelon",
					lands: { look: rind, at: [7, 395], size: 121, on: "nan1" },
					hint: "西瓜给红衣替身，接住",
					says: "西瓜从天上掉下来！疼……但是甜。",
				},
				chuang: {
					look: "bed",
					hint: "床给红衣替身，躺会儿",
					says: "这场只要躺着？导演我爱您……呼。",
				},
				yun: {
					look: "cloud",
					hint: "云给红衣替身，飞一个",
					says: "踩在云上，风好大！我的台词飞走啦！",
				},
				wa: {
					look: turned(stockings(), 82, 132, 108),
					at: [300, -194],
					lands: { look: stockings(), at: [7, 268], size: 50, on: "nan1", part: "face" },
					hint: "先给红衣替身床，再给他右下角的黑丝袜",
					says: "叼着它说“我爱你”？！我……呕……爱你。",
				},
				niao: {
					look: "bird",
					lands: { at: [7, 423], size: 73, on: "nan1" },
					hint: "红鸟给红衣替身，它找窝",
					says: "鸟大哥，那是我的头，不出租！",
				},
				zhituan: {
					look: paperBall,
					hint: "纸团给红衣替身，新剧本",
					says: "新剧本：\n全部重来",
				},
			},
			voices: { nv: "woman", nan1: "man", ming_xing: "man" },
			lines: {
				1: ["nv", "替身就位！这场戏很简单！"],
				2: ["nan1", "昨天您也说简单，然后我进了鳄鱼池。"],
				3: ["nv", "卡！再来一条！"],
				21: ["nv", "卡！眼睛眨早了！再来一条！"],
				22: ["nv", "卡！疼得不够真！再来一条！"],
				23: ["nv", "卡！我刚才在吃盒饭。再来一条！"],
				4: ["nan1", "还来？！"],
				16: ["nv", "完美！替身辛苦了。有请大明星！"],
				24: ["ming_xing", "最佳动作奖？哎呀，我受之有愧！"],
				17: effect("bee", "4203_bees"),
				18: effect("hit", "4203_bonk"),
				19: effect("whoosh", "4203_fly"),
				31: ["nv", "给我干吗？挨砸的是他！"],
			},
		}),
	};
});
