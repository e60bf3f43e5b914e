import type { Picture } from "../../engine";
import { Level4141 } from "../../game/subLevelCode4/Level4141";
import {
	adore,
	breathe,
	cheer,
	eat,
	faint,
	hop,
	laugh,
	nod,
	rage,
	shakeHead,
	shock,
	sleep,
	watching,
} from "../kit/figures";
import { glow, glowOn, lit } from "../kit/gradients";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { schoolYard } from "../kit/places";
import { at, box, dark, disc, hang, light, line, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { toast } from "../kit/ui";
import { level } from "../level";
import type { Acts } from "../scene/acts";
import { barScene } from "../scene/barScene";
import { grabber } from "../scene/grabber";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";
import { towed } from "../scene/towed";
import { words } from "../scene/words";

export default level(Level4141, () => {
	/** Two eyes that look to the left, with lids so far down. */
	const eyes = (lids: number, color: string) =>
		[62, 114]
			.map(
				(x) =>
					oval(x, 64, 21, 22, "#ffffff") +
					disc(x - 6, 68, 9, "#2b2040") +
					disc(x - 9, 64, 3, "#ffffff") +
					shape(`M${x - 22} ${42 + lids}A22 23 0 0 1 ${x + 22} ${42 + lids}z`, color) +
					line(`M${x - 21} ${42 + lids}H${x + 21}`, "#2b2040", 4),
			)
			.join("");
	const laughingEyes = line("M44 68Q62 44 80 68M96 68Q114 44 132 68", "#2b2040", 7);
	const openMouth =
		shape("M58 92H118Q114 124 88 124T58 92z", "#3a1a4a") +
		shape("M66 92h16l-8 12zM94 92h16l-8 12z", "#fffaf0") +
		oval(88, 118, 15, 6, "#f0758a");
	/** It reaches down from behind the roof… */
	const arm = picture("arm of Monday", 460, 640, () => {
		const reach = "M300 100Q446 300 370 430T250 524";
		return (
			line(reach, "#4f3690", 112) +
			line(reach, "#8b66d6", 98) +
			line("M340 160Q398 290 348 410", "#a584ea", 16)
		);
	});
	/** …and has her already. */
	const hand = picture(
		"hand of Monday",
		460,
		640,
		() =>
			disc(262, 528, 74, "#4f3690") +
			disc(262, 528, 67, "#8b66d6") +
			[484, 530, 576]
				.map((y, i) => {
					const tip = [86, 58, 92][i];
					const finger = `M256 ${528 + (y - 528) * 0.6}Q160 ${y - 26} ${tip} ${y + 6}`;
					return (
						line(finger, "#4f3690", 50) +
						line(finger, "#a584ea", 41) +
						line(`M200 ${y - 22}Q150 ${y - 26} ${tip + 14} ${y - 6}`, "#c4abf7", 7) +
						shape(
							`M${tip - 4} ${y - 12}Q${tip - 40} ${y - 2} ${tip - 46} ${y + 30}Q${tip - 16} ${y + 28} ${tip + 2} ${y + 20}z`,
							"#fff3d0",
						)
					);
				})
				.join(""),
	);
	/** Small cousins of the one on the roof: what they feel is in their eyes. */
	const MOODS = {
		bored: ["#8b66d6", eyes(22, "#7450bd") + line("M70 104H106", "#2b2040", 6)],
		amused: ["#8b66d6", laughingEyes + openMouth],
		hot: [
			"#e8694a",
			eyes(14, "#cf5236") +
				openMouth +
				shape("M140 44q-10 16 0 22q12 -4 0 -22zM30 60q-10 16 0 22q12 -4 0 -22z", "#8fdcff"),
		],
		cooled: [
			"#e8694a",
			laughingEyes + line("M66 98Q88 116 110 98", "#2b2040", 6) + oval(100, 110, 9, 7, "#f0a0b0"),
		],
	} as const;
	const cousin = (mood: keyof typeof MOODS) => {
		const [color, face] = MOODS[mood];
		return picture(
			`${mood} monster`,
			175,
			190,
			() =>
				shape("M44 36Q18 22 26 0Q50 4 70 20zM131 36Q157 22 149 0Q125 4 105 20z", "#f4dfae") +
				// His arms hang.
				line("M36 110Q8 130 14 164M139 110Q167 130 161 164", dark(color, 0.2), 21) +
				box(48, 156, 32, 32, dark(color, 0.25), 12) +
				box(96, 156, 32, 32, dark(color, 0.25), 12) +
				lit(color, (fill) => shape("M88 12Q156 14 154 92Q158 178 88 178T22 92Q20 14 88 12z", fill)) +
				oval(88, 148, 38, 24, light(color, 0.4)) +
				face,
		);
	};
	/** The monsters: what they look like, and what everybody calls them. */
	const MONSTERS: Readonly<Record<string, readonly [IconName | Picture, string]>> = {
		rain: ["cloud-with-rain", "下雨怪"],
		later: ["snail", "拖延怪"],
		hungry: ["t-rex", "嘴馋怪"],
		sleepy: ["sloth", "瞌睡怪"],
		late: ["turtle", "迟到怪"],
		mosquito: ["mosquito", "蚊子怪"],
		breath: ["skunk", "口臭怪"],
		fear: ["ghost", "怕黑怪"],
		bored: [cousin("bored"), "无聊怪"],
		heat: [cousin("hot"), "怕热怪"],
	};
	const HEAD = "M30 258Q14 150 66 92Q130 12 310 12Q490 12 554 92Q606 150 590 258z";
	/** It is larger than the school, and looks over the roof: the rest of it stands behind. */
	const weekday = (
		name: string,
		[skin, paw, finger, ridge, shade, gleam]: readonly string[],
		paws: readonly number[],
	) =>
		picture(name, 620, 360, () =>
			at(
				0,
				40,
				[1, -1]
					.map((side) =>
						shape(
							`M${310 + side * 130} 90Q${310 + side * 250} 60 ${310 + side * 226} -10Q${310 + side * 190} 30 ${310 + side * 70} 30z`,
							"#f4dfae",
						),
					)
					.join("") +
					lit(skin, (fill) => shape(HEAD, fill)) +
					// It is round: light on its brow, shade at its cheeks, and fur that stands out.
					glow(236, 66, 130, 44, gleam, 0.7) +
					glowOn(20, 270, 170, shade, 0.5, (fill) => shape(HEAD, fill)) +
					glowOn(610, 250, 200, shade, 0.6, (fill) => shape(HEAD, fill)) +
					line(
						"M92 150l-18 14M104 172l-18 14M84 184l-16 12M520 146l18 14M508 168l18 14M530 180l16 12",
						ridge,
						7,
					) +
					[
						[148, 62, 13],
						[182, 42, 8],
						[470, 60, 12],
						[436, 42, 8],
						[500, 88, 8],
					]
						.map(([x, y, r]) => oval(x, y, r * 1.3, r, ridge))
						.join("") +
					times(9, (i) =>
						shape(`M${120 + i * 44} ${44 - 24 * Math.sin((i * Math.PI) / 8)}l18 -34l18 34z`, paw),
					) +
					[206, 414]
						.map(
							(x) =>
								oval(x, 124, 62, 58, "#ffffff") +
								oval(x, 150, 56, 30, "#e2d8f2") +
								// It has found whom it was looking for.
								disc(x + (310 - x) * 0.26, 150, 31, "#f2b632") +
								disc(x + (310 - x) * 0.26, 154, 21, "#2b2040") +
								disc(x + (310 - x) * 0.26 - 9, 145, 7, "#ffffff") +
								shape(`M${x - 68} 118Q${x} 52 ${x + 68} 118Q${x} 94 ${x - 68} 118z`, ridge),
						)
						.join("") +
					// As wide as the gable, and full of teeth.
					shape("M184 172Q310 208 436 172Q420 240 310 242Q200 240 184 172z", "#3a1a4a") +
					[0, 1, 2, 3, 4, 5]
						.map((i) => {
							const x = 196 + i * 38;
							const y = 178 + 13 * Math.sin(((i + 0.5) * Math.PI) / 6);
							return shape(`M${x} ${y}h36l-18 34z`, "#fffaf0");
						})
						.join("") +
					// It holds on to the roof.
					paws
						.map(
							(x) =>
								oval(x, 290, 84, 36, shade) +
								lit(paw, (fill) => oval(x, 268, 88, 46, fill)) +
								[-54, 0, 54]
									.map(
										(dx) =>
											lit(finger, (fill) => box(x + dx - 26, 250, 52, 66, fill, 25)) +
											shape(`M${x + dx - 13} 302h26l-13 18z`, "#fff3d0"),
									)
									.join(""),
						)
						.join(""),
			),
		);
	const monday = weekday("Monday", ["#8b66d6", "#7a56c4", "#a584ea", "#5f429c", "#3b2174", "#d9c2ff"], [118]);
	/** Its elder brother. */
	const tuesday = weekday(
		"Tuesday",
		["#e8694a", "#cf5236", "#f58d70", "#a83a26", "#7a2016", "#ffd0bd"],
		[118, 502],
	);
	/** What all of them like: nobody who has read it feeds them unawares. */
	const noFeeding = picture(
		{ name: "sign against feeding", tells: true },
		206,
		150,
		() =>
			box(0, 0, 206, 150, "#b5322c", 14) +
			box(6, 6, 194, 138, "#fff8e0", 10) +
			box(6, 6, 194, 50, "#e8533f", 10) +
			(["bed", "mobile-phone", "hot-pepper"] as const)
				.map((food, i) => hang(icon(food, 58), 40 + i * 63, 100))
				.join(""),
	);
	const tag = (called: string) => thing("tag", toast(150, 48)).holding(words(called, 32, [136, 40]));
	/**
	 * Where each of them stands: those who are hinted at first are beside the girl. The nearer ones stand in the gaps, so that
	 * each name belongs to one monster.
	 */
	const [FAR, NEAR] = [-226, -352];
	const SPOTS: readonly (readonly [x: number, y: number])[] = [
		[-286, FAR],
		[294, FAR],
		[-176, NEAR],
		[158, NEAR],
		[480, FAR],
		[690, FAR],
		[-585, NEAR],
		[-480, FAR],
		[-690, FAR],
		[585, NEAR],
	];
	const monster = (
		acts: Acts,
		[name, [what, called]]: [string, readonly [IconName | Picture, string]],
		i: number,
		[x, y] = SPOTS[i]!,
	) =>
		animal(
			name,
			what,
			{ size: 175 },
			{
				...acts(name),
				// All of them have come for her.
				idle: watching("left", [breathe, hop, nod][i % 3]()),
				sleeps: sleep(),
				watches: adore({ thing: icon("mobile-phone", 80) }),
				burns: rage({ thing: icon("fire", 90) }),
			},
		)
			.at(x, y)
			// They all look to the left; whoever stands there is turned round, but for his name.
			.scaled(x < 0 ? -1 : 1, 1)
			.holding(
				tag(called)
					.at(0, 16)
					.scaled(x < 0 ? -1 : 1, 1),
			);

	return {
		row: {
			configId: 4141,
			levelName: "怪物来袭",
			title: "校医的星期一，怪物全来了！\n用对东西，一个打一个",
			time: 180,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		card: { at: [10, 215], width: 760 },
		...barScene(Level4141, {
			place: schoolYard({ width: 1650 }),
			things: (acts) => [
				towed("周五快来", 10),
				thing("", noFeeding)
					.at(-200, 44)
					.holding(words("禁止喂怪物", 36, [190, 44], 0xffffff).at(0, 46)),
				thing("arm", arm).at(128, 122),
				thing("monday", monday).at(0, 407).inSight(),
				thing("tuesday", tuesday)
					.at(900, 416)
					.scaled(1.08)
					.holding(tag("星期二怪").at(-196, -192))
					.hidden()
					.inSight(),
				Object.entries(MONSTERS).map((one, i) => monster(acts, one, i)),
				person(
					"doctor",
					"woman",
					{
						clothes: "jacket",
						top: "white",
						bottom: "navy",
						wears: icon("stethoscope", 96),
						holds: icon("briefcase", 100),
						holdsIn: "left",
						face: "scared",
					},
					{ cheers: cheer(), shocked: shock() },
					{ umbrella: { holds: icon("closed-umbrella", 130) } },
				)
					.at(-8, -296)
					.scaled(1.18),
				thing("hand", hand).at(128, 122),
				thing("win", icon("party-popper", 170)).at(-170, -200).hidden(),
				grabber(),
			],
			onto: Object.keys(MONSTERS),
			items: {
				coffee: {
					look: "hot-beverage",
					onto: "sleepy",
					plays: shock,
					hint: "咖啡给瞌睡怪，不加糖",
					says: "我……醒了？天哪，几点了？！",
				},
				alarm: {
					look: "alarm-clock",
					onto: "later",
					plays: hop,
					hint: "闹钟给拖延怪，催一催",
					says: "明天再走……好吧好吧，现在走！",
				},
				lunch: {
					look: "bento-box",
					onto: "hungry",
					plays: eat,
					hint: "便当给嘴馋怪，它很好哄",
					says: "饱了。我去给食堂点个赞。",
				},
				bicycle: {
					look: "bicycle",
					onto: "late",
					plays: hop,
					hint: "自行车给迟到怪，它腿短",
					says: "我骑得比你快！……我先迟到！",
				},
				racket: {
					look: "tennis",
					onto: "mosquito",
					plays: faint,
					hint: "球拍给蚊子怪，看准了",
					says: "啪！我只是……想跟你握个手……",
				},
				toothbrush: {
					look: "toothbrush",
					onto: "breath",
					plays: nod,
					hint: "牙刷给口臭怪，憋住气",
					says: "刷完牙，我改名叫口香怪！",
				},
				umbrella: {
					look: icon("closed-umbrella", 130),
					onto: "rain",
					plays: shakeHead,
					hint: "校医手里的伞，拖给下雨怪",
					says: "你有伞？没劲，我去下别人。",
				},
				torch: {
					look: "flashlight",
					onto: "fear",
					plays: shock,
					hint: "手电筒给怕黑怪，照一照",
					says: "亮了！……原来吓我的，是我自己！",
				},
				comic: {
					look: "open-book",
					onto: "bored",
					plays: laugh({ shows: cousin("amused"), thing: icon("open-book", 110) }),
					hint: "漫画给无聊怪，解解闷",
					says: "哈哈哈！这本借我！下周一还！",
				},
				ice: {
					look: "ice-cream",
					onto: "heat",
					plays: adore({ shows: cousin("cooled"), thing: icon("ice-cream", 110) }),
					hint: "冰淇淋给怕热怪，降降温",
					says: "呀——我化了……真甜……",
				},
				pillow: { look: "bed", says: [["doctor", "被窝？它们全睡着了……我也好困……"]] },
				phone: { look: "mobile-phone", says: [["doctor", "它们全来看视频了！我也看一眼……"]] },
				pepper: { look: "hot-pepper", says: [["doctor", "它们会喷火了！！"]] },
			},
			voices: {
				doctor: "woman",
				...Object.fromEntries(Object.keys(MONSTERS).map((name) => [name, "monster"])),
			},
			lines: {
				1: ["doctor", "我刚来上班，怪物们就排好队了！"],
				21: ["doctor", "别！牌子上写着，它们就爱这个！"],
				4: ["doctor", "今天……我也请个病假吧？"],
				5: ["doctor", "赢了！我把星期一打败了！"],
				6: effect("laugh", "4141_monsters"),
				16: effect("pop", "4141_beaten"),
				31: ["sleepy", "呼……别吵……再睡五分钟……"],
				32: ["later", "这个啊……等会儿再看……"],
				33: ["hungry", "这个不能吃！咕噜噜……"],
				51: ["hungry", "这个不顶饿！先来正餐！咕噜噜……"],
				34: ["late", "我腿短！没空看这个！"],
				35: ["mosquito", "嗡——没打着！"],
				36: ["breath", "哈——！你站那么远干吗？"],
				37: ["rain", "哗啦啦！淋湿的可不是我！"],
				38: ["fear", "别过来！那……那是什么？！"],
				39: ["bored", "没意思。下一个。"],
				40: ["heat", "热！拿远点，捂得慌！"],
				20: ["doctor", "等等……明天是星期二？！"],
			},
		}),
	};
});
