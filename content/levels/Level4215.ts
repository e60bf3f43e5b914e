import type { Picture } from "../../engine";
import { Level4215 } from "../../game/subLevelCode4/Level4215";
import { combined } from "../kit/combined";
import { faced } from "../kit/faced";
import {
	adore,
	ail,
	aside,
	cheer,
	dance,
	drink,
	faint,
	greet,
	laugh,
	lowHat,
	type Motion,
	portrait,
	posing,
	push,
	rage,
	run,
	shake,
	shiver,
	shock,
	swim,
	talk,
} from "../kit/figures";
import { divingMask } from "../kit/headgear";
import { type IconName, icon } from "../kit/icons";
import { pool } from "../kit/places";
import { at, box, disc, hang, line, markup, oval, picture, resized, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { crack, windowFrame } from "../kit/things";
import { lifeJacket } from "../kit/things/lifeJacket";
import { plasticBag } from "../kit/things/plasticBag";
import { wornBuoy } from "../kit/things/wornBuoy";
import { level } from "../level";
import { grabber } from "../scene/grabber";
import { itemScene } from "../scene/itemScene";
import { type Landing, wearing } from "../scene/landing";
import { motto } from "../scene/motto";
import { animal, moving, person } from "../scene/people";
import { nearer } from "../scene/tall";
import { area, thing } from "../scene/thing";
import { taps } from "../scene/toolkit";
import { words } from "../scene/words";

export default level(Level4215, () => {
	/** The arm of something large: it comes from above. */
	const tentacle = picture(
		"tentacle",
		260,
		1300,
		() =>
			shape(
				"M70 0H210Q200 720 236 920Q262 1090 170 1220Q96 1312 44 1250Q8 1200 60 1160Q130 1130 112 960Q78 700 70 0z",
				"#ff7a5c",
			) + times(10, (i) => oval(126 + i * 5, 120 + i * 100, 20, 16, "#ffc9b0")),
	);

	/** It has had a hole, and makes no sound. */
	const patchedRing = picture(
		"patched ring",
		92,
		92,
		() => markup(icon("ring-buoy", 92)) + at(50, 2, markup(icon("adhesive-bandage", 36))),
	);
	const wornRing = combined(wornBuoy(), [icon("adhesive-bandage", 76), 6, 30]);
	/** Nothing is wrong with it, but that it sings. */
	const singingRing = picture(
		"ring that sings",
		104,
		104,
		() => at(0, 20, markup(icon("ring-buoy", 84))) + at(52, 0, markup(icon("musical-notes", 52))),
	);

	/** Half of his arms; the others are the same the other way round. */
	const ARMS = [
		"M150 190Q70 176 40 214Q14 256 48 266Q74 268 66 242",
		"M150 210Q96 214 74 262Q60 312 100 312Q124 308 112 284",
		"M156 210Q136 250 134 300",
	];
	const monsterBody = picture(
		"sea monster",
		340,
		330,
		() =>
			[1, -1]
				.map((way) =>
					at(
						170,
						0,
						`<g transform="scale(${way} 1)">${at(
							-170,
							0,
							ARMS.map((arm, i) => line(arm, i % 2 ? "#f0603f" : "#ff7a5c", 34)).join("") +
								[
									[44, 222],
									[72, 198],
									[84, 250],
									[78, 284],
									[136, 262],
									[134, 292],
								]
									.map(([x, y]) => disc(x, y, 7, "#ffc9b0"))
									.join(""),
						)}</g>`,
					),
				)
				.join("") +
			shape(
				"M170 4C262 4 300 70 290 136C282 188 232 226 170 226C108 226 58 188 50 136C40 70 78 4 170 4z",
				"#ff7a5c",
			) +
			oval(88, 158, 20, 12, "#ff9f86") +
			oval(252, 158, 20, 12, "#ff9f86") +
			disc(250, 62, 13, "#f0603f") +
			disc(266, 92, 8, "#f0603f") +
			disc(84, 72, 10, "#f0603f"),
	);
	/** Pushed up over his eyes: he wants to see whom he hugs. */
	const maskUp = lowHat(
		41,
		picture(
			"mask on the crown",
			250,
			270,
			() =>
				// Its strap goes round his head.
				line("M6 136Q44 92 125 90Q206 92 244 136", "#c93a45", 14) + hang(icon("diving-mask", 124), 125, 96),
		),
	);
	const suckers = (...places: readonly (readonly [x: number, y: number, size: number])[]) =>
		places.map(([x, y, size]) => disc(x, y, size, "#ffc9b0")).join("");
	/** It comes out of the water, and wants to be shaken. */
	const reaching = picture(
		"arm that reaches out",
		150,
		330,
		() =>
			line("M98 326Q136 226 104 142", "#d94c2b", 48) +
			line("M104 142Q88 92 54 98", "#d94c2b", 36) +
			line("M54 98Q20 98 22 66Q28 42 48 54", "#d94c2b", 25) +
			line("M98 326Q136 226 104 142", "#ff7a5c", 41) +
			line("M104 142Q88 92 54 98", "#ff7a5c", 29) +
			line("M54 98Q20 98 22 66Q28 42 48 54", "#ff7a5c", 18) +
			suckers(
				[100, 290, 9],
				[107, 258, 9],
				[108, 226, 8],
				[105, 194, 8],
				[98, 164, 7],
				[88, 136, 6],
				[72, 112, 5],
			),
	);
	/** It has her by the waist; its tip looks out from behind her. */
	const embrace = picture("arm round a waist", 270, 360, () => {
		const round = "M198 330Q246 206 190 172Q144 152 104 170";
		const tip = "M150 142Q214 150 222 104Q222 70 196 80";
		return [
			line(tip, "#d94c2b", 31) + line(tip, "#ff7a5c", 24),
			line(round, "#d94c2b", 54) + line(round, "#ff7a5c", 46),
			suckers(
				[210, 300, 9],
				[220, 266, 9],
				[218, 230, 8],
				[194, 192, 8],
				[162, 174, 8],
				[130, 170, 7],
				[104, 176, 6],
			),
			// It comes out of the water.
			at(196, 346, line("M-42 -6Q0 18 42 -6", "#d5f5fc", 8), 1, 22),
		].join("");
	});
	const monster = (face: Parameters<typeof faced>[1]) => faced(monsterBody, face, 0, 8, 12);

	/** The pool begins right behind the sea monster. */
	const basin = picture(
		"basin of a pool",
		900,
		720,
		() =>
			box(0, 0, 900, 26, "#ffffff", 6) +
			box(0, 24, 900, 14, "#9fcbd6") +
			box(0, 36, 900, 684, "#8fdbea") +
			line("M60 62H170M250 54H330M420 66H560M690 56H800", "#d5f5fc", 7),
	);
	/** The water before him, with the lanes. */
	const nearWater = picture("near water", 900, 560, () => {
		const top = "M0 30Q50 4 100 30T200 30T300 30T400 30T500 30T600 30T700 30T800 30T900 30";
		return (
			shape(`${top}V560H0z`, "#6fcbe3") +
			line(top, "#d5f5fc", 8) +
			line("M120 72Q170 56 220 70M500 76Q560 58 620 74", "#b5ebf6", 7) +
			[150, 330]
				.map((y) => times(12, (i) => box(i * 76, y, 68, 18, i % 2 ? "#ffffff" : "#ff7d5e", 9)))
				.join("")
		);
	});

	/** The water that hides her legs. */
	const wake = picture("wake", 900, 250, () => {
		const top = "M0 44Q75 4 150 44T300 44T450 44T600 44T750 44T900 44";
		return (
			shape(`${top}V250H0z`, "#6fcbe3") +
			line(top, "#d5f5fc", 9) +
			line("M90 100Q150 78 210 98M400 104Q470 80 540 102M700 96Q760 78 820 96", "#d5f5fc", 8)
		);
	});

	/** A few of the balls that children wade in. */
	const balls = picture("play balls", 100, 100, () =>
		[
			[30, 66, "#f0464d"],
			[70, 68, "#5087ff"],
			[50, 32, "#ffcf4a"],
		]
			.map(([x, y, color]) => disc(+x, +y, 27, `${color}`) + disc(+x - 9, +y - 10, 6, "#ffffff"))
			.join(""),
	);
	const bottle = picture(
		"water bottle",
		60,
		110,
		() =>
			box(18, 0, 24, 16, "#5087ff", 5) +
			shape("M20 16H40L54 38V98Q54 108 44 108H16Q6 108 6 98V38z", "#bfe9f7") +
			box(6, 52, 48, 26, "#5087ff"),
	);
	const tap = picture(
		"tap",
		110,
		110,
		() =>
			line("M6 46H62Q86 46 86 74", "#8b94a3", 22) +
			line("M40 46V18M18 16H62", "#f0464d", 13) +
			shape("M86 84Q100 104 86 108Q72 104 86 84z", "#5ab8f5"),
	);

	const glass = { width: 260, height: 230 };

	/** What she does with a thing of the tray, and what comes of it. */
	const tray = (look: IconName | Picture, hint: string, says: string, plays: Motion, lands?: Landing) => ({
		look,
		hint,
		says,
		plays,
		lands,
	});
	/** Where she carries a thing from then on. */
	const onHer = (x: number, y: number, size = 74, turned = 0): Landing => ({
		at: [x, y],
		size,
		turned,
		on: "nv",
		part: "body",
	});

	/** They hang over every pool, so that one knows on one's back where it ends. */
	const pennants = picture("pennants over the pool", 900, 190, () => {
		const sag = (x: number) => 20 + 90 * (1 - ((x - 450) / 450) ** 2);
		return (
			times(15, (i) => {
				const x = i * 60 + 14;
				return shape(
					`M${x} ${sag(x)}L${x + 42} ${sag(x + 42)}L${x + 21} ${sag(x + 21) + 62}z`,
					["#f0525a", "#ffcb52", "#4fb7e8"][i % 3],
				);
			}) + line("M0 20Q450 200 900 20", "#f4f8fa", 6)
		);
	});

	return {
		row: {
			configId: 4215,
			levelName: "泳池来了海怪",
			title: "海怪占了泳池！凑齐装备再下水",
			time: 180,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		card: { at: [0, 85], width: 860 },
		...itemScene(Level4215, {
			place: pool({ without: ["windows", "chairs"] }),
			things: (acts) => [
				motto("禁止拥抱", "blue"),
				thing("", pennants).at(0, 545),
				moving("chuang_hu", windowFrame(glass), {
					"4215_8_1": shake(),
					"4215_8_2": shake(),
				}).at(40, 246),
				words("咚咚！", 64, [220, 90], 0xd9434e, "dong dong").at(40, 372).hidden(),
				thing("sui_pian", crack({ width: 170, height: 150 }))
					.at(40, 356)
					.hidden(),
				thing("", basin).at(0, -548),
				wearing(
					animal(
						"yao_guai",
						monster("sly"),
						{ size: 340, shadow: false },
						{
							speaks: talk({ shows: monster("sly") }),
							idle2: rage({ shows: monster("cross") }),
							"4215_8_2": run({ shows: monster("cross") }),
							"4215_8_3": rage({ length: 1, shows: monster("cross") }),
							"4215_11": faint({ shows: monster("dazed") }),
							givesUp: ail({ shows: monster("dazed") }),
							hugs: adore({ shows: monster("loving") }),
						},
						{ mianzhao: { hat: maskUp } },
					)
						.at(136, -336)
						.scaled(1.6),
					thing("reaching", reaching).at(-134, 152).hidden(),
					thing("caught", portrait("woman", 150, { face: "dazed" }))
						.at(-120, 140)
						.hidden(),
				),
				thing("water", nearWater).at(0, -450),
				nearer(
					wearing(
						person(
							"nv",
							"woman",
							{ clothes: "sporty", top: "pink" },
							{
								...acts("nv"),
								idle: posing(
									{ handL: [72, 46], handR: [16, 104], lean: 9, head: 6, legR: 12 },
									{ face: "alarmed", watches: "down right" },
								),
								idle2: shiver,
								floats: greet(),
								held: aside(
									12,
									posing(
										{ handL: [46, 208], handR: [76, 74], lean: 8, head: 8, legL: -34, legR: 18 },
										{ face: "alarmed", watches: "right", carries: true },
									),
								),
							},
							{
								goggles: { hat: divingMask() },
								vest: { wears: resized(lifeJacket(), 1.2) },
							},
						)
							.at(-212, -182)
							.scaled(1.22),
						thing("embrace", embrace).at(20, 121),
					),
					1.16,
				),
				thing("wake", wake).at(0, -520).hidden(),
				taps(area("knock", 40, 361, 260, 230), Level4215, "clickCall", "bi", { anyhow: true }),
				area("MoveNv", -205, 50, 280, 460).hidden(),
				grabber(tentacle),
			],
			tray: {},
			speaker: "nv",
			items: {
				haiyangqiu: tray(
					balls,
					"彩色海洋球给她，会漂",
					"海洋球！沉不下去的糖豆！",
					adore(),
					onHer(85, 144, 66),
				),
				youyongquan: tray(
					patchedRing,
					"贴着创可贴的游泳圈给她，不吵",
					"破了个洞，贴好了！它一声不响，真懂事！",
					dance(),
					{ ...onHer(0, 112, 262), look: wornRing },
				),
				suliaodai: tray(
					plasticBag,
					"红条纹塑料袋给她，装满气",
					"袋子灌满空气，五毛钱的气垫！",
					push(),
					onHer(-87, 174, 82),
				),
				shuiping: tray(
					bottle,
					"塑料水瓶给她，能浮",
					"先喝空它！咕咚咕咚……嗝。",
					drink(),
					onHer(-69, 98, 74, 20),
				),
				shuilongtou: {
					look: tap,
					onto: ["nv", "yao_guai"],
					plays: laugh,
					lands: { at: [-364, -178], size: 84 },
					hint: "水龙头给她，放掉点水",
					says: [
						["nv", "放掉一点水，我就踩得到底了！"],
						["yao_guai", "谁拔的塞子？我的屁股露出来了！"],
					],
				},
				mianzhao: {
					look: "diving-mask",
					plays: cheer,
					hint: "摘下海怪头上的潜水镜，给她",
					says: [
						["nv", "潜水镜借我用用！"],
						["yao_guai", "还给我！水进我眼睛啦！"],
					],
				},
				MoveNv: {
					by: "left",
					plays: swim,
					hint: "拿笔敲窗户，海怪一扑来，就把她往左划",
					says: "闪！……它一头撞在窗上了。",
				},
				hetun: {
					...tray(
						"blowfish",
						"水里的河豚给她，会鼓气",
						"小河豚，\n作业写完没？\n……鼓起来了！",
						greet(),
						onHer(85, 213, 74),
					),
					at: [-40, -222],
				},
				jiushengyi: tray(lifeJacket(), "橙色救生衣给她，听妈的", "救生衣穿好，妈妈放心！", cheer()),
				bi: { look: "pen", onto: "chuang_hu", says: [["yao_guai", "谁敲我的窗？！"]] },
				wazi: { look: "socks", plays: ail, says: "呕，谁的袜子！……它也闻到了！" },
				youyongquanBuhuai: { look: singingRing, plays: shock, says: "这个圈怎么唱歌？嘶——它听见了！" },
			},
			voices: { nv: "woman", yao_guai: "monster" },
			lines: {
				28: ["nv", "这个圈会响！它听得见的！"],
				27: ["nv", "臭袜子？谁臭它就抱谁！"],
				29: ["nv", "给它闻？它闻着味儿就抱过来了！"],
				30: ["nv", "窗户关着呢，外面闻不到！"],
				1: ["yao_guai", "这泳池归我了！谁臭谁吵，我抱谁！"],
				2: ["nv", "水太深，我踩不到底！可我刚办了年卡！"],
				14: ["nv", "装备齐了！海怪，敢不敢比一圈？"],
				15: ["yao_guai", "不比了不比了，八只脚都抽筋了！"],
				18: ["yao_guai", "抱到你啦！"],
				25: ["nv", "写检讨？占了泳池的又不是我！"],
				26: ["yao_guai", "签名？不签！也别敲我的窗！"],
				24: ["nv", "它来抱我了！快躲！"],
				31: ["nv", "它还堵在那儿！它不走，我怎么下水？"],
				20: effect("roar", "4215_roar"),
				21: effect("knock", "4215_knock"),
				22: effect("glass", "4215_glass"),
			},
		}),
	};
});
