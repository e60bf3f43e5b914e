/*
 * Describes the start of a race as a barScene: pictures drawn from shapes, the contestants, and
 * the things handed to them. A runner is built in two copies at the same place, a visible one that
 * waits and a hidden one that already has his kit, so the start can be shown by swapping them.
 * PLACES gives both their position and size, and names made from the runner's number tie figures,
 * landing spots and voices together. The hedgehog, number 1, has the same pair of names but is put
 * together by hand.
 */
import type { Picture } from "../../engine";
import { Level4207 } from "../../game/subLevelCode4/Level4207";
import {
	adore,
	cheer,
	type HeadName,
	keeping,
	type Look,
	phone,
	posing,
	run,
	shake,
	sleep,
	sweat,
	think,
	watching,
} from "../kit/figures";
import { fading } from "../kit/gradients";
import { grip } from "../kit/handle";
import { type IconName, icon } from "../kit/icons";
import { stadium } from "../kit/places";
import { box, disc, drawing, line, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { sofa } from "../kit/things";
import { thought } from "../kit/thought";
import { toned } from "../kit/toned";
import { toast } from "../kit/ui";
import { level } from "../level";
import { barScene } from "../scene/barScene";
import { shadowUnder } from "../scene/groundShadows";
import { animal, moving, person } from "../scene/people";
import { higher } from "../scene/tall";
import { group, thing } from "../scene/thing";
import { words } from "../scene/words";

/** What somebody has from then on: on him, and below him. */
interface Kit {
	/**
	 * Laid over the waiting look, so a key given here wins: number 2 waits with shoes "none" and
	 * runs with "gold", while her clothes stay. It may be empty.
	 */
	readonly has: Look;
	/**
	 * A name becomes an icon of size 150, a ready picture is taken as it is. Without it the
	 * running figure isn't raised by 34.
	 */
	readonly rides?: IconName | Picture;
}

export default level(Level4207, () => {
	// The blades turn about (50, 42) by 0, 90, 180 and 270 degrees. i also picks the colour, so a
	// fifth blade would need a fifth colour. The white hub comes last and covers the point where
	// they meet.
	const windmill = picture(
		"pinwheel",
		100,
		100,
		() =>
			line("M50 46V98", "#9a6238", 8) +
			times(
				4,
				(i) =>
					`<g transform="rotate(${i * 90} 50 42)">${shape("M50 42Q46 10 80 8Q72 34 50 42z", ["#f0464d", "#ffcf4a", "#4fb66a", "#5087ff"][i])}</g>`,
			) +
			disc(50, 42, 6, "#ffffff"),
	);
	// The disc is painted last, over the joint of shaft and blade. Item 11_2 and the hand of
	// runner 10 share this picture, so a change shows in both.
	const glaive = picture(
		{ name: "crescent blade", held: grip(-0.3, 0.3) },
		100,
		100,
		() =>
			line("M16 92L66 38", "#9a6238", 9) +
			shape("M56 46Q50 8 90 4Q98 34 70 56z", "#cfd8e2") +
			disc(62, 46, 8, "#f0464d"),
	);
	const lance = picture(
		{ name: "lance", held: grip(-0.3, 0.3) },
		100,
		100,
		() =>
			shape("M96 4L40 50L50 60z", "#cfd8e2") +
			line("M46 54L8 92", "#b5653f", 11) +
			disc(42, 58, 13, "#f5b730"),
	);
	/** What a knight wears who fights against windmills. */
	const basin = picture(
		"barber's basin",
		190,
		84,
		() => shape("M40 66Q40 4 95 4Q150 4 150 66z", "#f0c04a") + oval(95, 68, 92, 13, "#d99a25"),
	);
	// The strap dips to y 36, but the card starts at 34 and is painted after it, so the tip of the
	// strap vanishes behind the card.
	const badge = picture(
		"work badge",
		100,
		100,
		() =>
			line("M30 4L50 36L70 4", "#5087ff", 7) +
			box(20, 34, 60, 60, "#ffffff", 8) +
			disc(50, 56, 12, "#f8c8a4") +
			box(32, 74, 36, 8, "#5087ff", 4),
	);
	const scholarHat = picture(
		"scholar's hat",
		130,
		80,
		() =>
			box(2, 40, 126, 10, "#3a3340", 5) + box(32, 10, 66, 50, "#3a3340", 14) + disc(65, 34, 10, "#f5b730"),
	);

	/** It hangs over the whole track, and nobody starts below it. */
	const banner = picture("banner of the start", 560, 680, () => {
		// 28 squares of 20 fill the width of 560 exactly, the even ones white. A row is 14 high,
		// so the calls with 4 and 80 cover 4 to 18 and 80 to 94, the two edges of the cloth.
		const check = (y: number) =>
			times(28, (i) => (i % 2 ? box(i * 20, y, 20, 14, "#33415c") : box(i * 20, y, 20, 14, "#ffffff")));
		// The poles come first, so that the cloth hides their tops, and the checks lie on the
		// cloth. The words are hung on it later, in the scene.
		return (
			box(28, 0, 16, 680, "#8b94a3", 6) +
			box(516, 0, 16, 680, "#8b94a3", 6) +
			box(0, 4, 560, 90, "#e2474f", 6) +
			check(4) +
			check(80)
		);
	});

	/** The track comes towards us from the line at which everybody should start. */
	const lanes = drawing("lanes of the track", 900, 620, () => {
		// One lane edge, from the far line to the near end. The gap grows from 100 to 190, which
		// gives the depth. Edge 0 runs from x 100 to -215 and edge 7 from 800 to 1115: both pairs
		// are centred on 450, half the width, so starts and steps must be changed together.
		const edge = (i: number) => `M${100 + i * 100} 0L${-215 + i * 190} 620`;
		// Every edge begins with its own M, so the eight can be joined into one path and drawn by
		// a single call. The white starting line comes last, over their upper ends.
		return (
			fading(
				[
					[0, "#c9694c"],
					[1, "#e58d66"],
				],
				(fill) => box(0, 0, 900, 620, fill),
			) +
			line(times(8, edge), "#fff3e6", 9) +
			box(0, 0, 900, 16, "#ffffff")
		);
	});
	// The colour stays the same and just the opacity rises, from 0 to 0.74. Starting at 0 avoids a
	// hard edge on that side.
	const haze = drawing("haze before the stands", 900, 360, () =>
		fading(
			[
				[0, "#dceaf4", 0],
				[0.4, "#dceaf4", 0.62],
				[1, "#dceaf4", 0.74],
			],
			(fill) => box(0, 0, 900, 360, fill),
		),
	);
	/** He has brought it along. */
	const armchair = sofa({ width: 290, height: 240, color: "#2f9a96", cushion: "#ffcf4a" });

	// It has to be 150 already, because runner gives that size to names and not to pictures. The
	// wish of number 10 repeats the tint on a smaller icon, so keep the two alike.
	const redHorse = toned(icon("horse", 150), "#e02b20", 0.6);

	// The running group divides by this again: number 9 gets 0.42 / 0.56 = 0.75, and 0.75 × 0.56
	// brings him back to 0.42. His car isn't shrunk by SIZE and takes the group's factor alone:
	// 150 × 0.75 = 112.5.
	const SIZE = 0.56;
	/** Where they stand, and how large: he who has sat down in front, the hedgehog beside him, the others far off at the line. */
	const PLACES: Readonly<Record<number, readonly [x: number, y: number, size: number]>> = {
		1: [300, -388, 0.62],
		5: [-310, 214, 0.42],
		9: [-206, 220, 0.42],
		4: [-104, 214, 0.4],
		3: [122, 226, 0.44],
		10: [-42, 56, 0.54],
		2: [66, 40, 0.54],
		8: [180, 56, 0.52],
		7: [312, 44, 0.5],
		6: [84, -372, 1.12],
	};

	/** A runner as he stands there, and as he runs off with all his kit. */
	function runner(
		number: number,
		head: HeadName,
		look: Look,
		{ has, rides }: Kit,
		idle = sweat(),
		missing = 0,
	) {
		// A number without an entry in PLACES would throw here, although the record's type
		// promises one for any number.
		const [x, y, size] = PLACES[number];
		// Both copies get the same head and differ in name, look and motion, so he stays
		// recognisable when one takes the place of the other.
		const one = (name: string, its: Look, motion: typeof idle) =>
			person(name, head, its, { idle: motion }).scaled(SIZE);
		// The tint depends on y: number 6, at -372, keeps plain white, those above 0 turn bluish
		// grey. The running size is capped at 0.8, so number 6 shrinks from 1.12. A note with the
		// count is added, hidden, unless missing is 0. The count has to match the items that land
		// on him: 3 for number 3, who gets 4_1, 4_2 and 4_3.
		return [
			one(`ren${number}_zhan`, look, idle)
				.holding(...wishOf(number))
				.at(x, y)
				.scaled(size)
				// Whoever stands at the line is far away.
				.tinted(y > 0 ? 0xd6dcec : 0xffffff),
			group(
				`ren${number}_pao`,
				one(`runs${number}`, { ...look, ...has }, run({ speed: 1.6 })).at(0, rides ? 34 : 0),
				rides
					? [
							moving(`rides${number}`, typeof rides === "string" ? icon(rides, 150) : rides, {
								idle: shake(),
							}).at(0, -8),
						]
					: [],
			)
				.at(x, y)
				// Whoever runs in front leaves the others in sight.
				.scaled(Math.min(size, 0.8) / SIZE)
				.hidden(),
			...(missing
				? [
						thing(`que${number}`, toast(140, 44))
							.at(x, y + 44)
							.scaled(0.85)
							.above(1)
							.holding(words(`还差${missing}样`, 28, [130, 36], 0xffffff, "word"))
							.hidden(),
					]
				: []),
		];
	}

	/** What goes through their heads. */
	const WISHES: Readonly<Record<number, IconName | Picture>> = {
		2: toned(icon("high-heeled-shoe", 62), "#f5b730", 0.8),
		3: "crossed-swords",
		4: "egg",
		5: "office-building",
		6: "wind-face",
		7: "basketball",
		8: "hundred-points",
		9: "wheel",
		10: toned(icon("horse", 62), "#e02b20", 0.6),
	};
	/** It floats above his head until he runs, and hides nobody behind him. */
	const WISH_AT: Readonly<Record<number, readonly [x: number, y: number, size: number]>> = {
		2: [-30, 400, 0.9],
		3: [14, 462, 1.6],
		6: [150, 372, 0.6],
	};
	// Gives a list of one or none, so that runner can spread it into holding. It may stand below
	// runner, because runner is first called in the returned object, when this const already has
	// its value.
	const wishOf = (number: number) => {
		// Numbers 2, 3 and 6 have places of their own, the others share the one at height 500. It
		// counts from the waiting figure, which holds the wish.
		const [x, y, size] = WISH_AT[number] ?? [10, 500, 1.7];
		// The keys are strings, but in turns the number into one, so 3 is found. The running copy
		// gets no wish.
		return number in WISHES
			? [thing(`wish${number}`, thought(WISHES[number])).at(x, y).scaled(size).hidden()]
			: [];
	};

	/** A thing stays by its owner while he waits for the others. */
	const kept = (number: number, x: number, y: number, size = 125) => ({
		at: [x, y] as const,
		size,
		on: `ren${number}_zhan`,
		part: "body" as const,
	});

	// Where somebody needs several items, one of them carries his words and hint, such as 4_1 for
	// number 3, and the rest give just a look and a landing spot. kept finds the waiting body by
	// its name, so renaming a figure means changing kept and voices, too. The sofa is listed
	// before number 6, who sits on it.
	return {
		row: {
			configId: 4207,
			levelName: "谁都不肯跑",
			title: "比赛开始了，谁都不肯跑！\n给每个人缺的装备",
			time: 180,
			tipType: "E",
		},
		card: { at: [-70, -110], width: 600 },
		...barScene(Level4207, {
			place: stadium(),
			things: [
				higher(
					thing("", banner)
						.at(60, 203)
						.holding(words("起跑线", 54, [260, 80], 0xffffff).at(0, 290).inSight()),
					150,
				),
				// The spectators are far away.
				thing("", haze).at(0, 300),
				thing("", lanes).at(0, -100).scaled(1, 1.26),
				// They are stuck into the ground behind the cup.
				thing("zhong_dian", icon("chequered-flag", 210)).at(270, -122).hidden(),
				group("jin_bei", shadowUnder(0, -84, 130), thing("", icon("trophy", 190)))
					.at(270, -235)
					.hidden(),
				// He stands at the line, behind those who have come nearer.
				runner(
					3,
					"old-man",
					{ clothes: "uniform", top: "grey", trim: "gold", hat: basin },
					{ has: { holds: lance }, rides: "horse" },
					watching("down", sweat()),
					3,
				),
				runner(
					2,
					"woman-red-hair",
					{ clothes: "sporty", top: "yellow", shoes: "none" },
					{ has: { shoes: "gold" } },
					keeping(watching("up left", sweat()), { seat: "sits", crouch: 46 }),
				),
				runner(
					4,
					"old-woman",
					{ clothes: "robe", top: "purple" },
					{ has: { holds: icon("basket", 120) } },
					adore(),
				),
				runner(
					5,
					"man",
					{ clothes: "suit", top: "navy" },
					{ has: { holds: icon("hot-beverage", 100), wears: badge } },
					sleep(),
					2,
				),
				runner(8, "boy", { clothes: "robe", top: "sky" }, { has: { hat: scholarHat } }, think()),
				runner(
					7,
					"man-curly-hair",
					{ clothes: "sporty", top: "orange", build: "tall" },
					{ has: { holds: icon("basketball", 110) } },
				),
				runner(
					9,
					"man-white-hair",
					{ clothes: "suit", top: "black" },
					{ has: {}, rides: "automobile" },
					phone(),
					2,
				),
				runner(
					10,
					"man-beard",
					{ clothes: "robe", top: "green", trim: "gold" },
					{ has: { holds: glaive }, rides: redHorse },
					watching("down", sweat()),
					2,
				),
				thing("sha_fa", armchair).at(84, -258).scaled(1.1),
				runner(
					6,
					"man-bald",
					{ clothes: "tshirt", top: "pink", build: "fat", knees: "ahead" },
					{ has: {}, rides: "tornado" },
					keeping(sleep(), {
						seat: "sits",
						crouch: 36,
						legL: -6,
						legR: 6,
						handL: [20, 66],
						handR: [16, 60],
						head: -10,
					}),
				),
				// She has fired her shot, and he hasn't even woken up.
				person(
					"laba",
					"woman-curly-hair",
					{ clothes: "sporty", top: "white" },
					{
						idle: posing(
							{ handL: [84, 60], handR: [104, 204], lean: -8, legL: -14, legR: 10 },
							{ face: "angry", mouth: "roar", thing: icon("loudspeaker", 130), watches: "right" },
						),
						crowns: cheer({ thing: icon("loudspeaker", 130) }),
					},
				)
					.at(-232, -384)
					.scaled(1),
				animal("ren1_zhan", "hedgehog", { size: 132 }, { idle: sweat })
					.holding(thing("", thought("pot-of-food")).at(-4, 186).scaled(0.9))
					.at(PLACES[1][0], PLACES[1][1]),
				animal("ren1_pao", "hedgehog", { size: 200, hat: icon("mushroom", 98), head: 0.12 }, { idle: run })
					.at(PLACES[1][0], PLACES[1][1])
					.scaled(0.66)
					.hidden(),
			],
			items: {
				"4_1": {
					look: windmill,
					lands: kept(3, -79, 214),
					says: "马、长枪、风车，齐了！风车，看招！",
					hint: "马、武器、风车，都给金帽老头",
				},
				"8": {
					look: icon("basketball"),
					says: "运球，过人！……裁判，这是赛跑？",
					hint: "篮球给橙衣卷发小伙",
				},
				"6_1": {
					look: icon("hot-beverage"),
					lands: kept(5, -71, 161),
					says: "喝了咖啡，戴上工牌，还有一分钟打卡！",
					hint: "咖啡、工牌，都给站着睡的西装男",
				},
				"7": {
					look: icon("tornado"),
					says: "我不想跑……呜哇！风替我跑了！",
					hint: "龙卷风给沙发上的光头，叫车",
				},
				"5": {
					look: icon("basket"),
					says: "超市鸡蛋打八折！都给我让开！",
					hint: "篮子给紫衣奶奶，抢鸡蛋",
				},
				"11_2": {
					look: glaive,
					lands: kept(10, 79, 196, 179),
					says: "刀在，马在，某去也！……终点在哪？",
					hint: "偃月刀、赤兔马，都给绿袍大胡子",
				},
				"3": {
					look: toned(icon("high-heeled-shoe"), "#f5b730", 0.8),
					says: "黄金鞋！可惜只有一只，我单脚跑！",
					hint: "黄金鞋给红发姑娘",
				},
				"4_2": { look: lance, lands: kept(3, 79, 214, 161) },
				"11_1": { look: redHorse, lands: kept(10, -75, 125) },
				"10_2": {
					look: icon("automobile"),
					lands: kept(9, 11, 71, 150),
					says: "跑？我坐车。师傅，稳一点。",
					hint: "小汽车、司机，都给打电话的白发老板",
				},
				"6_2": { look: badge, lands: kept(5, 11, 150, 79) },
				"4_3": { look: icon("horse"), lands: kept(3, 11, 143, 161) },
				"9": { look: scholarHat, says: "考中啦！我要跑回家告诉娘！", hint: "状元帽给蓝袍书生" },
				"2": {
					look: icon("mushroom"),
					says: "蘑菇！快带回家，妈妈等着下锅！",
					hint: "蘑菇给右下角的刺猬",
				},
				"10_1": { look: icon("man-pilot"), lands: kept(9, -86, 107) },
			},
			voices: {
				ren1_zhan: "baby",
				ren2_zhan: "woman",
				ren3_zhan: "oldMan",
				ren4_zhan: "oldWoman",
				ren5_zhan: "man",
				ren6_zhan: "man",
				ren7_zhan: "man",
				ren8_zhan: "boy",
				ren9_zhan: "oldMan",
				ren10_zhan: "monster",
				laba: "woman",
			},
			lines: {
				1: ["laba", "各就各位，跑！……你怎么坐下了？"],
				12: effect("steps", "4207_run"),
				13: effect("pop", "4207_mushroom"),
				14: effect("spring", "4207_ball"),
				15: ["laba", "全跑啦！……哎！终点在这边！"],
				17: ["ren10_zhan", "某只骑红马！"],
				18: ["ren3_zhan", "太红了……我那匹是瘦的。"],
				16: ["laba", "冠军是——小刺猬！"],
			},
		}),
	};
});
