/*
 * Builds a lost property office in a hall 1500 wide that opens on its left half, with ten who wait
 * for their things. Pictures come first, then PLACES, from which standing puts the ten where they
 * belong, then the scene. An item's key holds its own name and, after the sign >, that of a
 * figure, so the two have to match; voices and lines use the same names. The clerk stands outside
 * this scheme: he has no entry in PLACES, and no item key names him.
 */
import { Level4209 } from "../../game/subLevelCode4/Level4209";
import {
	adore,
	cheer,
	dance,
	eat,
	FOLDED_ARMS,
	laugh,
	nod,
	phone,
	posing,
	pulledDown,
	sleep,
	work,
} from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { waitingHall } from "../kit/places";
import { box, disc, faint, line, markup, oval, picture, at as put, shape, times } from "../kit/shapes";
import { broadSteps, waspsNest } from "../kit/things";
import { paperBall } from "../kit/things/crumpled";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { bubble } from "../scene/stage";
import { higher } from "../scene/tall";
import { area, type Thing, thing } from "../scene/thing";
import { words } from "../scene/words";

/**
 * chin is made once and used twice: ren6 holds it, and her bubble is tied to it. Both need the
 * same object, so don't build a second one in the scene.
 */
export default level(Level4209, () => {
	// The halves mirror each other about x 55, the middle of the width. The control points at y -4
	// lie outside the picture, but the curve itself rises no higher than about y 8, so nothing is
	// cut off.
	const moustache = picture("false moustache", 110, 50, () =>
		shape("M55 14Q30 -4 6 30Q30 46 55 26Q80 46 104 30Q80 -4 55 14z", "#3a2a2a"),
	);
	// The shine goes in relative steps from a start tied to x and y, so it moves along with the
	// disc. The radius of 23 decides how much room the wig needs.
	const curl = (x: number, y: number) =>
		disc(x, y, 23, "#29252d") + line(`M${x - 11} ${y + 4}q1 -14 12 -13q10 1 8 11`, "#655c70", 4);
	/** How curls lie round the middle of a head. */
	const round = (count: number, far: number, y: number) =>
		times(count, (i) => {
			// Dividing by count - 1 puts the first curl at 0 and the last at a full half turn, so
			// 9 curls lie 22.5 degrees apart. A count of 1 would divide 0 by 0 and give NaN: it
			// takes at least 2.
			const angle = (Math.PI * i) / (count - 1);
			// The minus on x starts the row at the left, the one on y lifts the arc, as y grows
			// downwards. With far 66 and y 92 the curls go from (24, 92) over (90, 26) to (156,
			// 92).
			return curl(90 - far * Math.cos(angle), y - far * Math.sin(angle));
		});
	// The smaller ring comes second and fills the inside of the larger one. With their radius of
	// 23 the outer curls span x 1 to 179 and begin at y 3, so 180 by 120 just holds them.
	const wig = picture("wig", 180, 120, () => round(9, 66, 92) + round(6, 38, 84));
	// The first thread starts at (66, 46), where the knitting breaks off. Its t steps mirror the
	// bend before them, so it swings to and fro along the straight edge and ends at (56, 83),
	// beside the lower corner.
	const sock = picture(
		"half a sock",
		92,
		92,
		() =>
			shape("M22 4H58V40L66 46L54 82Q22 84 22 58z", "#2f9be0") +
			line("M22 18H58M22 32H58", "#e3f3ff", 7) +
			line("M66 46q11 2 7 10t-4 10t-4 9t-9 8", "#2f9be0", 5) +
			line("M66 78Q88 88 84 66Q80 52 90 46", "#2f9be0", 4),
	);
	// The eyes at 80 and 90 sit evenly about the middle, 85, and have to come after the light
	// disc, or it would cover them. ren9 wears what pulledDown returns, not the bare picture.
	const pirateHat = pulledDown(
		picture(
			"pirate hat",
			170,
			96,
			() =>
				shape("M4 78Q14 34 46 30Q84 -12 124 30Q156 34 166 78Q86 52 4 78z", "#2b2a38") +
				line("M6 78Q86 50 164 78", "#e8b84a", 7) +
				disc(85, 38, 13, "#fff8e8") +
				box(78, 46, 14, 10, "#fff8e8", 3) +
				disc(80, 38, 3.5, "#2b2a38") +
				disc(90, 38, 3.5, "#2b2a38"),
		),
		24,
	);
	/** What nobody has asked for yet, by shelves: each with its place and its size. */
	const FORGOTTEN: readonly (readonly [what: IconName, x: number, size: number])[][] = [
		[
			["violin", 318, 118],
			["crown", 428, 84],
			["top-hat", 548, 96],
		],
		[
			["teddy-bear", 76, 104],
			["soccer-ball", 190, 84],
		],
	];
	/** Deep, with a board under everything that lies there. */
	const shelves = picture(
		"shelves of lost things",
		740,
		700,
		() =>
			box(0, 0, 740, 700, "#b98a66", 10) +
			box(16, 16, 708, 668, "#ead0b2", 4) +
			FORGOTTEN.map((row, i) => {
				// The height on which a row stands: 158 for the first, 304 for the second. The
				// first begins 142 higher, at 16, right at the inner edge of the case.
				const floor = 158 + i * 146;
				// Painted from back to front: shade, things, veil, board. An icon starts 0.97 of
				// its size above the floor: the crown, 84 large, goes from 76.52 to 160.52, and
				// the board painted after it at 158 hides the last 2.52, so it seems to rest on
				// the wood. The board also follows the veil of its row, which therefore doesn't
				// pale it.
				return (
					faint(0.22, box(16, floor - 142, 708, 26, "#7a4a2c")) +
					row
						.map(
							([what, x, size]) =>
								faint(0.2, oval(x, floor - 2, size * 0.46, 6, "#6a3c20")) +
								put(x - size / 2, floor - size * 0.97, markup(icon(what, size))),
						)
						.join("") +
					// They are there, but nobody asks for them.
					faint(0.38, box(16, floor - 142, 708, 142, "#ead0b2")) +
					box(10, floor, 720, 20, "#d8ab84", 3) +
					box(10, floor + 14, 720, 7, "#a67752", 3)
				);
			}).join(""),
	);
	/** At it things are handed out: all who wait stand before it. */
	const counter = picture(
		"counter of the office",
		1036,
		378,
		() =>
			box(0, 0, 1036, 24, "#d9a270", 6) +
			box(0, 0, 1036, 7, "#f3cc9c", 4) +
			box(4, 24, 1028, 354, "#4f868e") +
			box(4, 24, 1028, 12, "#386069") +
			times(
				7,
				(i) => box(18 + i * 144, 54, 134, 300, "#639da4", 8) + box(28 + i * 144, 64, 114, 280, "#5a939a", 6),
			),
	);
	// It is drawn without writing: the scene adds the words with holding. The plate on the counter
	// gets its words in the same way.
	const sign = picture(
		{ name: "sign of the office", tells: true },
		360,
		92,
		() => box(0, 0, 360, 92, "#8a4f2a", 16) + box(8, 8, 344, 76, "#b5713f", 12),
	);
	/** It stands before somebody who has lost nothing: he works here. */
	const plate = picture(
		{ name: "plate on the counter", tells: true },
		168,
		58,
		() => shape("M10 0H158L168 58H0z", "#b5713f") + shape("M18 7H150L157 48H11z", "#fff3d6"),
	);
	/** It holds the loudspeaker. */
	const wallArm = picture(
		{ name: "arm on the wall", flat: true },
		84,
		70,
		() =>
			line("M8 34H66", "#5d6b7c", 13) +
			box(58, 0, 22, 70, "#7f8fa1", 5) +
			disc(69, 12, 4, "#3d4754") +
			disc(69, 58, 4, "#3d4754"),
	);

	/** Where they stand, and how large: he who misses his hair has the clerk to himself, and the longer half of the queue is on the right. */
	const PLACES: Readonly<Record<number, readonly [x: number, y: number, size: number]>> = {
		1: [-448, -38, 1.24],
		7: [664, 110, 0.7],
		2: [36, -90, 0.84],
		3: [176, 110, 0.7],
		5: [300, 110, 0.7],
		9: [488, 110, 0.7],
		6: [192, -270, 1.06],
		8: [390, -270, 1.06],
		10: [646, -270, 1.06],
		4: [-262, -300, 1.34],
	};
	/** Of her who sleeps. */
	const chin = area("chin", -20, 236, 60, 40);
	// The middles of the two halves of the hall, 750 apart. Shelves of 740 leave a gap of 10,
	// while counters of 1036 overlap by 286 and so close the middle. The card and the opening view
	// have -375 written out, so change them along with this.
	const HALVES = [-375, 375];
	/** Brings somebody to his place. */
	function standing(number: number, who: Thing): Thing {
		// A number without an entry would throw here. Persons and animals both come as a Thing, so
		// one function does for them. Those at the same height share a size: 0.7 at y 110, 1.06 at
		// y -270.
		const [x, y, size] = PLACES[number];
		return who.at(x, y).scaled(size);
	}

	return {
		row: {
			configId: 4209,
			levelName: "失物招领处",
			title: "十个人来领东西！\n看清是谁的，别发错",
			time: 150,
			tipType: "E",
		},
		card: { at: [-375, 10], width: 700 },
		...itemScene(Level4209, {
			place: waitingHall({ width: 1500, only: [] }),
			opensAt: [-375, 0],
			isCrowd: true,
			// People are listed before the counters, which cover their lower parts. Where idle
			// stands after acts, as for ren6 and ren10, it wins; where it stands before, as for
			// ren2, ren7, ren8 and ren9, an idle from acts would replace it, so keep the order
			// when editing. ren3 and ren4 take no acts. Their last argument has the keys jiaming
			// and fa, the names of their items: fa gives ren4 a head with curly hair instead of
			// putting the wig on him.
			things: (acts) => [
				HALVES.map((x) => thing("", shelves).at(x, 290)),
				thing("", sign)
					.at(-619, 500)
					.scaled(0.7)
					.holding(words("失物招领处", 54, [330, 80])),
				higher(thing("", wallArm).at(3, 400), 60),
				higher(thing("laba", icon("loudspeaker", 100)).at(-25, 400), 60),
				thing("", broadSteps({ color: "#8fa3b5" })).at(400, 90),
				standing(1, animal("ren1", "bear", { size: 280 }, acts("ren1"))),
				standing(
					7,
					person(
						"ren7",
						"woman-pilot",
						{ clothes: "uniform", top: "navy" },
						{
							idle: posing(
								{ handL: [70, 12], handR: [156, 182], lean: -4 },
								{ face: "alarmed", watches: "down right" },
							),
							...acts("ren7"),
						},
					),
				),
				standing(
					3,
					person(
						"ren3",
						"man-detective",
						{ features: false, clothes: "suit", top: "brown" },
						{
							idle: posing({ handL: [70, 40], handR: [30, 158], lean: -4 }, { watches: "down right" }),
							idle2: nod,
						},
						{ jiaming: {} },
					),
				),
				standing(
					2,
					person(
						"ren2",
						"man-construction-worker",
						{ clothes: "overalls", top: "orange" },
						{
							idle: posing(
								{ handL: [64, 70], handR: [64, 70], lean: 4, head: 6 },
								{ face: "angry", watches: "down left" },
							),
							...acts("ren2"),
						},
					),
				),
				standing(5, animal("ren5", "monkey", { size: 280 }, acts("ren5"))),
				standing(
					9,
					person(
						"ren9",
						"man-red-hair",
						{ features: false, clothes: "tunic", top: "red", hat: pirateHat },
						{
							idle: posing({ ...FOLDED_ARMS, lean: 4 }, { mouth: "frown", watches: "down left" }),
							...acts("ren9"),
						},
					),
				),
				standing(
					6,
					person(
						"ren6",
						"woman-curly-hair",
						{ clothes: "tunic", top: "sky" },
						{ ...acts("ren6"), idle: sleep },
					).holding(chin),
				),
				standing(
					10,
					person(
						"ren10",
						"old-man",
						{ clothes: "suit", top: "teal" },
						{
							...acts("ren10"),
							idle: posing(
								{ handL: [150, 60], handR: [62, 190], lean: 6 },
								{ face: "pondering", watches: "down left", thing: icon("fountain-pen", 84), side: "left" },
							),
						},
					),
				),
				standing(
					8,
					person(
						"ren8",
						"old-woman",
						{ clothes: "robe", top: "pink" },
						{
							idle: posing(
								{ handL: [8, 104], handR: [8, 104], lean: -5 },
								{ face: "worried", watches: "down right" },
							),
							...acts("ren8"),
						},
					),
				),
				person(
					"clerk",
					"man-white-hair",
					{ clothes: "suit", top: "green", shadow: false },
					{
						idle: posing({ handL: [56, 172], handR: [30, 36], lean: 7, head: 12 }, { face: "asleep" }),
						wakes: cheer(),
					},
				)
					.at(-588, -340)
					.scaled(1.34),
				standing(
					4,
					person(
						"ren4",
						"man-bald",
						{ clothes: "shirt", top: "purple" },
						{
							// One hand wakes him, the other one shows what is missing.
							idle: posing(
								{ handL: [172, 128], handR: [40, 296], lean: 8, head: 4 },
								{ face: "crying", watches: "left", carries: true },
							),
							// He feels whether it's true, and hides none of those who are still waiting.
							idle2: posing({ handL: [62, 40], handR: [30, 292], lean: 8 }, { face: "laughing" }),
						},
						{ fa: { head: "man-curly-hair" } },
					),
				),
				HALVES.map((x) => thing("", counter).at(x, -381)),
				thing("", plate)
					.at(-600, -166)
					.holding(words("值班员", 38, [130, 44], 0x8a4f2a)),
				thing("zhong", icon("alarm-clock", 130)).at(-400, -132).hidden().inSight(),
			],
			// Beside her they would seem to be the words of whoever stands before her.
			bubbles: [bubble("ren6", 0, 0, { below: true }, chin)],
			tray: {},
			items: {
				"mafengwo>ren1": {
					look: waspsNest(),
					plays: eat,
					hint: "马蜂窝给棕熊，他馋",
					says: "我的蜂窝！蜜少了两口……哦，是我昨天吃的。",
				},
				"zhuantou>ren2": {
					look: "brick",
					plays: adore,
					hint: "砖头给右边戴安全帽的工人",
					says: "我的砖！我给它起了名字，叫小红。",
				},
				"jiaming>ren3": {
					look: moustache,
					lands: { at: [0, 298], size: 73, on: "ren3", part: "face" },
					hint: "假胡子给右边戴蓝帽子的",
					says: "我的假胡子。嘘……你没见过我。",
				},
				"fa>ren4": { look: wig, hint: "卷发给大哭的光头", says: "头发！你去哪儿了？我每天都摸空！" },
				"gua>ren5": {
					look: "watermelon",
					plays: dance({ thing: icon("watermelon", 50) }),
					hint: "西瓜给右边的猴子",
					says: "吱！谁咬了一口？……是我。",
				},
				"chuang>ren6": {
					look: "bed",
					plays: sleep,
					lands: { at: [62, 124], size: 104, on: "ren6" },
					hint: "床给右边站着睡的姑娘",
					says: "我的床……\n呼……",
				},
				"yun>ren7": {
					look: "cloud",
					plays: cheer,
					hint: "云给最右边的女飞行员",
					says: "我的云！我就停在楼下一分钟！",
				},
				"wa>ren8": {
					look: sock,
					plays: laugh,
					hint: "先给右边的奶奶毛线，再给她蓝袜子",
					says: "袜子齐了！谁脚冷？",
				},
				"niao>ren9": {
					look: "parrot",
					plays: phone,
					hint: "鹦鹉给右边的红衣海盗",
					says: "鹦鹉！它说它没丢，丢的是我。",
				},
				"zhituan>ren10": {
					look: paperBall,
					lands: { at: [-44, 153], size: 71, on: "ren10", part: "body" },
					plays: work,
					hint: "纸团给最右边拿钢笔的老头",
					says: "就是这团！写了十年，第一个字终于定了。",
				},
				"zhong>ren10": { look: "alarm-clock" },
				"9mao>ren8": {
					look: "yarn",
					plays: work({ side: "left", thing: icon("yarn", 90) }),
					says: "毛线找到啦！等我织完脚趾头。",
				},
			},
			voices: {
				ren1: "monster",
				ren2: "man",
				ren3: "man",
				ren4: "man",
				ren5: "animal",
				ren6: "woman",
				ren7: "woman",
				ren8: "oldWoman",
				ren9: "monster",
				ren10: "oldMan",
				laba: "narrator",
				clerk: "oldMan",
			},
			lines: {
				1: ["laba", "开门啦！一个一个来！"],
				12: ["ren6", "别吵……这个……硌脖子……"],
				13: ["ren7", "这个飞不起来，我试过。"],
				14: ["ren8", "孩子，奶奶眼睛花，心可不花。"],
				15: ["ren1", "舔一下……\n真不吃。"],
				16: ["ren2", "这个不结实，我敲敲……看，碎了。"],
				17: ["ren3", "不是我的。我也没来过。"],
				18: ["ren4", "放头上试试……不行，不像我。"],
				19: ["ren5", "吱！不甜！"],
				20: ["ren9", "它会叫“船长”吗？不会？不要！"],
				21: ["ren10", "这个……没有灵感。"],
				26: ["ren4", "别拿闹钟！他一醒，就下班了！"],
				27: ["ren4", "给他床？他更不醒了！他在上班！"],
				28: ["ren4", "他是发东西的，不是来领的！"],
				24: ["ren4", "全领完啦！……咦，这个闹钟是谁的？"],
				25: ["clerk", "我的！下班啦！"],
			},
		}),
	};
});
