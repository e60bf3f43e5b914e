/*
 * Puts a line-up of twelve players on the steps of a stadium and lets the coach test them with
 * things from the tray. Pictures are drawn first as constants and then serve both the people who
 * wear them and the items that are dragged. Most items are shown to the group dui, while some may
 * go to the coach as well. The coach's spoken line for an item tells which kind of player goes
 * home. Names tie the parts together: the people, their voices, their motions and the numbered
 * lines refer to each other by plain strings.
 */
import { Level4097 } from "../../game/subLevelCode4/Level4097";
import {
	adore,
	cheer,
	faint,
	hit,
	keeping,
	kneel,
	type Look,
	posing,
	run,
	shakeHead,
	shiver,
	shock,
	sleep,
	sulk,
	sweat,
	talk,
} from "../kit/figures";
import { lit } from "../kit/gradients";
import { icon } from "../kit/icons";
import { stadium } from "../kit/places";
import { at, box, disc, drawing, hang, line, markup, picture, shape, times } from "../kit/shapes";
import { curledCat, dumbbell } from "../kit/things";
import { level } from "../level";
import { banner } from "../scene/banner";
import { itemScene } from "../scene/itemScene";
import { type OnStep, onSteps, terrace } from "../scene/onSteps";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

/**
 * The pictures are made before the scene so that one drawing can be used twice. The whistle hangs
 * on the ribbon and is also the look of shaozi; the boot is a hat in the team and also the look of
 * xie. A change to either therefore shows in both places, and the item stays the same thing that
 * the player saw being worn. The two helpers below keep the type of talk, so they can be handed to
 * plays without being called.
 */
export default level(Level4097, () => {
	/** He holds it low: his words have their place above it. */
	const shows: typeof talk = (options) => keeping(talk(options), { handR: [112, 40] });
	/** What would cover his arm he shows with both hands. */
	const showsLarge: typeof talk = (options) => keeping(talk(options), { handR: [0, 48] });

	// The parts are joined into one string and painted in that order, so a later part covers an
	// earlier one. The dark disc of radius 9 has to follow the one of radius 17, or the hole would
	// vanish behind its rim. The ribbon reuses this drawing at a scale of 0.62, which makes the
	// 120 by 90 whistle about 74 by 56 there; a new size here needs a new look at that number.
	const whistle = picture(
		"whistle",
		120,
		90,
		() =>
			lit("#f7b531", (fill) => shape("M6 14H84Q114 18 114 48Q114 82 80 82Q52 82 46 50H6z", fill)) +
			box(36, 10, 22, 14, "#5b3a12", 3) +
			disc(80, 48, 17, "#c9851a") +
			disc(80, 48, 9, "#5b3a12") +
			line("M12 22H30", "#fff0bd", 6),
	);
	/** It hangs from his neck on a ribbon. */
	const whistleOnRibbon = picture(
		"whistle on a ribbon",
		104,
		150,
		() =>
			line("M8 6Q30 60 52 92M96 6Q74 60 52 92", "#8e2430", 12) +
			line("M8 6Q30 60 52 92M96 6Q74 60 52 92", "#e5484d", 8) +
			hang(whistle, 50, 114, 0.62),
	);
	/** A delicacy: brown, soft, and all over warts. */
	const seaCucumber = picture(
		"sea cucumber",
		150,
		100,
		() =>
			lit("#6d4a3a", (fill) =>
				shape("M8 62Q4 30 36 26Q76 8 116 24Q148 32 144 60Q140 88 104 86Q70 96 38 88Q10 86 8 62z", fill),
			) +
			[
				[26, 40, 30, 22],
				[52, 30, 52, 10],
				[78, 26, 80, 5],
				[104, 30, 110, 11],
				[126, 42, 138, 26],
			]
				.map(([x, y, tipX, tipY]) => shape(`M${x - 9} ${y}L${tipX} ${tipY}L${x + 9} ${y + 1}z`, "#8d6350"))
				.join("") +
			times(4, (i) => disc(38 + i * 25, 54 + (i % 2) * 8, 6, "#a67a63")) +
			times(3, (i) => disc(50 + i * 26, 74, 4, "#4f3327")),
	);
	/** As long as the belly that it has to go round. */
	const measuringTape = picture(
		"measuring tape",
		190,
		110,
		() =>
			line("M44 84H176", "#c98a1e", 42) +
			line("M44 84H176", "#ffd84f", 36) +
			times(10, (i) => box(68 + i * 11, 66, 4, i % 2 ? 13 : 22, "#5a3a1a")) +
			box(174, 60, 10, 48, "#8a8f9c", 4) +
			lit("#ef5a4c", (fill) => box(4, 8, 92, 98, fill, 26)) +
			disc(50, 56, 20, "#b5372c"),
	);
	/** On the grass, as it lies. */
	const curled = picture("cat curled up in the goal", 240, 240, () => at(0, 106, markup(curledCat())));
	/** With studs: it stays where it is, on any head. */
	const boot = picture(
		"football boot",
		176,
		112,
		() =>
			times(5, (i) => box(22 + i * 29, 90, 15, 18, "#2b3348", 4)) +
			shape("M6 76H170Q174 96 154 96H22Q6 96 6 76z", "#3f4a66") +
			shape("M8 82V20Q24 30 42 22L56 8Q66 18 74 32Q96 56 134 58Q170 62 170 82z", "#ffc22e") +
			shape("M8 82V20Q18 27 28 27Q22 56 34 82z", "#e8651c") +
			shape("M10 22Q26 32 42 22L56 8Q34 2 10 22z", "#5b3a12") +
			line("M84 78L102 54M104 80L120 58M124 80L138 61", "#e0363f", 9) +
			line("M58 24L78 14M66 36L86 26M78 46L96 36", "#ffffff", 7),
	);

	const kit: Look = { clothes: "sporty", top: "red", bottom: "white" };
	const team: readonly OnStep[] = [
		["man", { ...kit, face: "sly" }],
		["man-beard", { ...kit, build: "tall" }],
		["man-bald", { ...kit, build: "fat", face: "happy" }],
		["man-curly-hair", { ...kit, build: "thin", face: "fearful" }],
		["man-red-hair", { ...kit, face: "tired" }],
		["man", { ...kit, hair: "brown", build: "tall", face: "sly" }],
		["man-curly-hair", { ...kit, build: "fat", face: "stuffed" }],
		["man-blonde-hair", kit, { ...kit, top: "green" }],
		["man-bald", { ...kit, face: "laughing" }],
		["boy", { ...kit, build: "small", face: "scared" }],
		["old-woman", { ...kit, top: "yellow" }],
		["man-white-hair", kit, { ...kit, hat: boot }],
	];

	/** Each is sure that it will be him, and shows it in his own way. */
	const WAITING = (
		[
			[[70, 42], [70, 42], 3],
			[[-14, 92], [-18, 80], -3],
			[[34, 46], [124, 190], 4],
			[[22, 146], [24, 138], -3],
			[[76, 4], [62, 222], 6],
			[[108, 196], [108, 196], -3],
			[[20, 66], [26, 60], 3],
			[[70, 42], [66, 226], 13],
			[[30, 50], [154, 112], 5],
			[[56, 170], [56, 170], 2],
			[[74, 236], [70, 42], -3],
			[[70, 42], [34, 46], 3],
		] as const
	).map(([handL, handR, lean], i) =>
		posing({ handL, handR, lean }, { watches: i % 6 < 5 ? "down right" : "down" }),
	);

	/** Empty seats in the shade: whoever stands before them is clearly seen. */
	const upperTier = picture(
		"upper tier",
		900,
		400,
		() =>
			box(0, 0, 900, 400, "#2c4270") +
			box(0, 0, 900, 16, "#5d7fb4") +
			times(4, (row) =>
				times(15, (i) =>
					box(8 + i * 60 + (row % 2) * 20, 40 + row * 74, 44, 40, row % 2 ? "#3a5488" : "#36507f", 9),
				),
			),
	);

	/** It keeps the team off the grass: the front row looks over it. */
	const barrier = drawing(
		"boards at the edge of the pitch",
		900,
		140,
		() =>
			lit("#f4f7fb", (fill) => box(0, 14, 900, 126, fill)) +
			box(0, 122, 900, 18, "#c3cedd") +
			times(8, (i) => hang(icon(i % 2 ? "trophy" : "soccer-ball", 62), 58 + i * 112, 68)) +
			times(5, (i) => box(i * 224 - 2, 14, 5, 126, "#b8c4d4")) +
			box(0, 0, 900, 18, "#e5484d") +
			box(0, 0, 900, 6, "#ff8a7c"),
	);

	// The result of itemScene is spread last, so a key of the same name in it would replace row or
	// card. Inside it, onto gives dui as the usual target, and yifu and xie name their own list
	// because their hints send them to the coach. The entry people is tapped instead of dragged.
	// The key 10 in lines belongs to the coach, and his kneeling motion 4097_10 carries the same
	// number, so the two should be changed together.
	return {
		row: {
			configId: 4097,
			levelName: "球王诞生",
			title: "十二个人，只有一个球王！\n用东西考全队，送走不行的",
			time: 120,
			tipType: "E",
		},
		card: { at: [-10, 205], width: 520 },
		...itemScene(Level4097, {
			place: stadium({ without: ["goal", "lights"] }),
			// The first eight pairs of motions stand in the order of the items from yifu to kuzi,
			// and the second of a pair suits the player who is sent home: the fourth is sleep, and
			// yaling's line dismisses the one who dozed off on the dumbbell. Moving an item means
			// moving its pair. Three rows and four columns give twelve places for the twelve
			// players. The coach's acts are spread first, so his own idle and 4097_10 win over
			// entries of the same name. The ball starts hidden.
			things: (acts) => [
				banner("谁是球王", 0, 700),
				thing("", upperTier).at(0, 372),
				onSteps(
					"qiu_yuan",
					"4097",
					"#43638f",
					team,
					[
						[cheer(), shiver()],
						[shakeHead(), run({ face: "happy" })],
						[sulk(), sweat()],
						[shakeHead(), sleep()],
						[shakeHead(), faint({ side: "left" })],
						[shakeHead(), faint({ side: "left" })],
						[shakeHead(), shock()],
						[shakeHead(), adore({ thing: icon("mirror", 90) })],
						[cheer(), hit()],
					],
					{
						...terrace,
						rows: [282, 142, -96],
						columns: [-240, -66, 108, 282],
						staggered: -60,
						scale: 0.55,
						nearer: 1.36,
						bottom: -150,
					},
					WAITING,
				),
				thing("barrier", barrier).at(0, -30),
				thing("qiu_men", icon("goal-net", 400)).at(-160, -190),
				// Their keeper has seen it all before.
				animal("mao", "cat", { size: 210 }, { idle: sleep({ shows: curled }) }).at(-168, -346),
				thing("zu_qiu", icon("soccer-ball", 80)).at(-25, -230).hidden(),
				person(
					"jiao_lian",
					"older-person",
					{ clothes: "suit", top: "navy" },
					{
						...acts("jiao_lian"),
						idle: posing(
							{ handL: [148, 96], handR: [72, 44], lean: 5, head: 6 },
							{ face: "cross", mouth: "talk", watches: "up left" },
						),
						"4097_10": kneel({ face: "loving" }),
					},
					{ kou_shao: { wears: whistleOnRibbon } },
				)
					.at(230, -440)
					.scaled(1.3),
			],
			tray: { columns: 5 },
			onto: "dui",
			speaker: "jiao_lian",
			items: {
				yifu: {
					look: "t-shirt",
					plays: shows,
					onto: ["jiao_lian", "dui"],
					hint: "右边那件绿球衣，拖给教练",
					says: "新球衣！……怕弄脏的，回家！",
				},
				haishen: {
					look: seaCucumber,
					plays: showsLarge,
					hint: "棕色的海参给球员们看，开饭",
					says: "有海参！……扔下球跑的，回家！",
				},
				juanchi: {
					look: measuringTape,
					plays: showsLarge,
					hint: "卷尺给球员们，量量腰",
					says: "量腰围！……比球还圆的，回家！",
				},
				yaling: {
					look: dumbbell(),
					plays: shows,
					hint: "哑铃给球员们，练练力气",
					says: "举哑铃！……枕着睡着的，回家！",
				},
				xie: {
					look: boot,
					plays: showsLarge,
					onto: ["jiao_lian", "dui"],
					hint: "最右边的人头上顶着只黄球鞋，拖给教练",
					says: "系鞋带！……系成一只的，回家！",
				},
				shaozi: {
					look: whistle,
					takesPress: true,
					plays: showsLarge,
					hint: "点一下教练胸前的哨子，吹响它",
					says: "吹哨！……没碰就倒的，回家！",
				},
				qiu: {
					look: "soccer-ball",
					plays: talk(),
					hint: "足球给球员们，先别射门",
					says: "传球！……抱着头躲的，回家！",
				},
				kuzi: {
					look: "shorts",
					plays: showsLarge,
					hint: "球裤给球员们，看谁换得慢",
					says: "换球裤！……照到天黑的，回家！",
				},
				people: { by: "tap", says: "光用眼睛看，个个都是球王！" },
			},
			voices: { jiao_lian: "oldMan", qiu_yuan11: "oldWoman" },
			lines: {
				1: ["jiao_lian", "谁是球王？东西给我，我考全队！"],
				20: ["jiao_lian", "先考人，再射门！"],
				22: ["jiao_lian", "袋子空了！谁身上穿的戴的，借来考考！"],
				10: ["jiao_lian", "就剩你了！你……踢一个？"],
				11: ["qiu_yuan11", "进了？我是守门的呀！"],
				12: ["jiao_lian", "球王！门让猫守！"],
			},
		}),
	};
});
