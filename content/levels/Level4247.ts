/*
 * Sets up a scene in which ten people block the way to a house and the player hands out things
 * that make them leave. LINE says who they are and how they wait, QUEUE where they stand and how
 * large. Both are read by the same index, and from it come the ids ren1 to ren10 that the wigs,
 * the landing places, the taps and the voices share. The small pictures are drawn first, and then
 * itemScene gets them as things in the scene, things to give and lines to say. Keep the two lists
 * equally long and in the same order.
 */
import { Level4247 } from "../../game/subLevelCode4/Level4247";
import { combined } from "../kit/combined";
import {
	breathe,
	cheer,
	faint,
	type HeadName,
	hop,
	keeping,
	type Look,
	type Motion,
	phone,
	posing,
	rage,
	run,
	shock,
	sleep,
	sulk,
	think,
	walk,
	wave,
	wholePerson,
	wig,
} from "../kit/figures";
import { flat } from "../kit/flat";
import { fading } from "../kit/gradients";
import { icon } from "../kit/icons";
import { street } from "../kit/places";
import { at, box, disc, hang, line, markup, picture, resized, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { balcony, door, electricFan, house } from "../kit/things";
import { consortHat } from "../kit/things/court";
import { toned } from "../kit/toned";
import { otherWay } from "../kit/turned";
import { written } from "../kit/written";
import { level } from "../level";
import type { Acts } from "../scene/acts";
import { banner } from "../scene/banner";
import { itemScene } from "../scene/itemScene";
import { wearing } from "../scene/landing";
import { person } from "../scene/people";
import { area, thing } from "../scene/thing";

/**
 * Pictures, people and lists are made inside this function, so they come into being when level
 * calls it and not when the module is imported.
 */
export default level(Level4247, () => {
	/** Whatever somebody does meanwhile, he looks to where the line goes. */
	const ahead = (doing: Motion, glance: "left" | "right" | "up left"): Motion =>
		keeping(doing, { free: { glance, fixed: true } });

	/** Whoever comes next keeps his face. */
	const aside = cheer({ side: "left" });

	/** Everybody waits in his own way. */
	const LINE: readonly (readonly [head: HeadName, look: Look, waits: Motion])[] = [
		["woman", { clothes: "frock", top: "red" }, breathe()],
		["man-beard", { top: "green" }, phone()],
		["girl", { clothes: "uniform", top: "sky" }, hop()],
		["old-man", { clothes: "tunic", top: "grey" }, sleep()],
		["woman-blonde-hair", { clothes: "suit", top: "purple" }, sulk()],
		["man-curly-hair", { top: "orange" }, think()],
		["old-woman", { clothes: "apron", top: "pink" }, breathe()],
		["man-student", { top: "teal" }, breathe()],
		["woman-red-hair", { clothes: "overalls", top: "yellow" }, sulk()],
		// Away from whoever comes behind him, who would hide his face.
		["man-white-hair", { clothes: "sporty", top: "navy" }, keeping(sleep(), { lean: -4 })],
	];
	/** From him along the carpet, round its bend and back to the house: who is nearer is larger. */
	const QUEUE: readonly (readonly [x: number, y: number, size: number])[] = [
		[46, -286, 0.92],
		[196, -206, 0.76],
		[290, -86, 0.6],
		[282, 80, 0.46],
		[201, 102, 0.39],
		[134, 96, 0.36],
		[80, 98, 0.35],
		[24, 100, 0.35],
		[-34, 100, 0.35],
		[-90, 98, 0.35],
	];
	/** He is quite near her, as birds fly. */
	const HERO = [-256, -292] as const;
	// A touch more than the 0.92 of the first in line: he stands at -292, slightly nearer than she
	// does at -286, and nearer means larger here.
	const HERO_SIZE = 0.95;
	// Makes one of the waiting people. Who it is comes from LINE, and where from the place handed
	// in, so a shorter or longer queue needs both lists changed.
	const waiting = (i: number, acts: Acts, [x, y, size]: (typeof QUEUE)[number]) => {
		// The index counts from 0, front to back. An index beyond the end of LINE would throw
		// here, since there is no tuple to take apart.
		const [head, look, idle] = LINE[i];
		// Everybody gets the same reactions, and only the idle motion is personal. The keys are
		// the names by which motions are asked for, so renaming one here is not enough.
		const does = { idle, sees: shock(), likes: cheer(), hates: rage(), goes: run(), walks: walk() };
		// Later entries win: these reactions replace any of the same name from acts, and the last
		// idle replaces the plain one, so that each waits in his own way but with his eyes to the
		// left.
		const motions = { ...acts(""), ...does, idle: ahead(idle, "left") };
		// Index 0 becomes ren1 and index 9 becomes ren10. The same ids are built again for the
		// wigs, for onto and for the asks entries, and written out by hand under cast. The skin tu
		// puts the same bald head on all ten, women too.
		return person(`ren${i + 1}`, head, look, motions, { tu: { head: "man-bald" } })
			.at(x, y)
			.scaled(size);
	};
	// The numbers are given from back to front, because what comes later in the list covers what
	// came before: 2, 1, 0 puts the first in line before the other two.
	const who = (acts: Acts, ...numbers: readonly number[]) => numbers.map((i) => waiting(i, acts, QUEUE[i]));
	/** What the wind leaves nobody. */
	const wigs = LINE.map(([head], i) =>
		thing(
			`jia_fa ren${i + 1}`,
			picture(`wig ${head}`, 260, 260, () => hang(wig(head), 130, 130)),
		)
			.at(36, 66)
			.scaled(0.92)
			.hidden(),
	);
	/** It has got hold of somebody's present. */
	const thief = combined(icon("dog", 140), [icon("red-envelope", 44), -56, -12]);
	/** Twice the sign for joy, as on every wedding. */
	const joy = (size: number) =>
		picture(`double joy ${size}`, size, size, () =>
			at(
				0,
				0,
				disc(50, 50, 49, "#f2c25a") +
					disc(50, 50, 44, "#d9404a") +
					written("喜", 33, 52, 46, "#ffe08a") +
					written("喜", 68, 52, 46, "#ffe08a"),
				size / 100,
			),
		);
	/** There is only a coin in it. */
	const thin = combined(icon("red-envelope", 100), [icon("coin", 44), 22, -22]);
	/** Somebody has stepped on it. */
	const trodden = picture("envelope with a footprint", 100, 100, () =>
		at(
			100,
			0,
			markup(toned(icon("red-envelope", 100), "#8a7a70", 0.35)) + at(30, 34, markup(icon("footprints", 40))),
			1,
			90,
		),
	);
	// Serves twice: in full size as the thing to give, and at 0.66 in the groom's hand as the skin
	// hongbao. A change here shows in both places.
	const thick = combined(icon("red-envelope", 130), [joy(60), 0, -16]);
	/** Round this bend the line goes. */
	const CARPET = "M120 134H560Q790 150 778 300Q760 440 560 466L150 500";
	/** The square before the house, with a carpet that shows the way. */
	const square = picture("square with a carpet", 900, 700, () =>
		[
			fading(
				[
					[0, "#9aa6cc"],
					[0.7, "#c3cbe6"],
				],
				(fill) => box(0, 0, 900, 700, fill),
			),
			times(9, (i) => line(`M${250 + i * 50} 0L${-350 + i * 200} 700`, "#8f9ac2", 3)),
			[60, 150, 270, 420].map((y) => line(`M0 ${y}H900`, "#8f9ac2", 3)).join(""),
			at(0, 8, line(CARPET, "#8a3434", 92)),
			line(CARPET, "#f2c25a", 92),
			line(CARPET, "#cf4f4a", 78),
		].join(""),
	);
	/** Something looks out of it. */
	const pocket = picture("trouser pocket", 62, 56, () =>
		[
			shape("M2 4H60V40Q58 54 44 54H18Q4 54 2 40z", "#3b322f"),
			line("M7 12H55", "#7a6a60", 3),
			line("M7 20V40Q9 49 19 49H43Q53 49 55 40V20", "#5c4e47", 2.5),
		].join(""),
	);
	/** What keeps a queue in its place. */
	const ropes = (wide: number) =>
		picture(`posts with a rope ${wide}`, wide * 110 + 24, 96, () =>
			[
				times(wide, (i) => line(`M${12 + i * 110} 22q55 50 110 0`, "#d9404a", 8)),
				times(
					wide + 1,
					(i) => box(7 + i * 110, 12, 10, 80, "#d9a441", 5) + disc(12 + i * 110, 12, 11, "#f3cf7a"),
				),
			].join(""),
		);

	return {
		row: {
			configId: 4247,
			levelName: "十个人堵门",
			title: "新郎来接新娘，十个人堵门！\n一个一个哄走",
			time: 180,
			tipType: "E",
		},
		card: { at: [0, 20], width: 740 },
		...itemScene(Level4247, {
			place: street({ without: ["lamp", "tree"] }),
			// Listed from back to front, with the ropes between the groups of people they
			// separate. Positions are the middles of pictures: the house, 470 high at 262, and the
			// door, 172 high at 113, both end below at 27, so they stand on the same ground. The
			// balcony comes after xin_niang to hide her lower half. The hidden wigs start at 0.92,
			// the size of the first place in QUEUE, so move or resize them together with it.
			things: (acts) => [
				banner("百年好合 堵门有理", 60, 725),
				thing("", square).at(0, -226),
				thing("", house({ style: "block", floors: 2, width: 290, height: 470 })).at(-236, 262),
				// As high as she is.
				thing("", door({ width: 112, height: 172, color: "#b5483a" })).at(-236, 113),
				thing("", joy(150)).at(90, 380).inSight(),
				person(
					"xin_niang",
					"woman",
					{ clothes: "robe", top: "red", trim: "gold", hair: "black", hat: consortHat },
					{ idle: wave(), "4247_15": shock() },
				)
					.at(-236, 252)
					.scaled(0.54),
				thing("", balcony({ width: 180 })).at(-236, 266),
				who(acts, 9, 8, 7, 6, 5),
				thing("", ropes(4)).at(0, 34).scaled(0.8),
				who(acts, 4, 3),
				thing("", ropes(3)).at(66, -132),
				who(acts, 2, 1, 0),
				wearing(
					person(
						"nan",
						"man",
						{ clothes: "suit", top: "black", trim: "red" },
						{
							idle: posing(
								{ handL: [14, 84], handR: [22, 80], lean: -6, head: 6 },
								{ face: "desperate", watches: "right" },
							),
							walks: walk(),
							"4247_13": cheer(),
							"4247_14": faint({ side: "right" }),
						},
						{ hua: { wears: icon("bouquet", 130) }, hongbao: { holds: resized(thick, 0.66) } },
					)
						.holding(
							// His whole side catches the finger, but for the flowers.
							area("kou_dai", 60, 40, 190, 200).holding(
								thing("", icon("red-envelope", 84)).turned(12).at(-18, 92),
							),
						)
						.at(...HERO)
						.scaled(HERO_SIZE),
					thing("", pocket).turned(7).at(66, 114),
				),
				thing("gou_pao", otherWay(thief)).at(150, -215).hidden(),
				thing("feng_shan", electricFan()).at(-112, -196).hidden(),
				wigs,
				area("nv", -62, 196, 20, 20),
			],
			onto: LINE.map((_, i) => `ren${i + 1}`),
			tray: { columns: 5 },
			speaker: "nv",
			items: {
				shuitong: {
					look: "bucket",
					plays: shock,
					hint: "水桶给堵门的第一位，他家漏水",
					says: "水桶？……哎呀！我家水龙头没关！",
				},
				jiandao: {
					look: "scissors",
					hint: "剪刀给堵门的第一位，请他理发",
					says: "理发店今天九块九？等我剪完再堵！",
				},
				gou: {
					look: thief,
					plays: shock(),
					hint: "叼红包的小狗给堵门的第一位",
					says: "站住！你叼的是我的红包！",
				},
				shouji: {
					look: "mobile-phone",
					hint: "手机给堵门的第一位，老板找",
					says: "老板？……我在加班！马上到！",
				},
				laba: {
					look: "loudspeaker",
					plays: aside,
					hint: "喇叭给堵门的第一位，喊开席",
					says: "开席了？！第一桌是我的！",
				},
				banlang: {
					look: wholePerson("man-in-tuxedo", 140),
					hint: "穿礼服的伴郎给堵门的第一位",
					says: "伴郎来了？走，先陪我喝三杯！",
				},
				dianshan: { look: electricFan(), plays: shock(), hint: "电风扇给堵门的第一位，吹头发" },
				dahongbao: {
					look: thick,
					plays: aside,
					hint: "点新郎的口袋，把厚厚的大红包给堵门的第一位",
					says: "这么厚！……里面请，里面请！",
				},
				xianhua: {
					look: "bouquet",
					hint: "新郎怀里的花给堵门的第一位",
					says: "送我的？！……我也要去结婚！",
				},
				lingshi: { look: "pretzel", hint: "零食给堵门的第一位，堵嘴", says: "零食！嘴忙着呢，不堵了。" },
				kou_dai: { by: "tap", says: [["nan", "大红包在这儿！我自己都舍不得看。"]] },
				...Object.fromEntries(LINE.map((_, i) => [`asks ren${i + 1}`, { by: "tap", onto: `ren${i + 1}` }])),
				hongbao: { look: thin, says: "一块钱？！大家把门焊上！" },
				hongbaodi: { look: flat(trodden, 14), at: [-98, -222], says: "地上捡的？！还有鞋印！不嫁了！" },
			},
			voices: { nv: "woman", nan: "man", xin_niang: "girl" },
			cast: {
				nv: {
					ren1: "woman",
					ren2: "man",
					ren3: "girl",
					ren4: "oldMan",
					ren5: "woman",
					ren6: "man",
					ren7: "oldWoman",
					ren8: "man",
					ren9: "woman",
					ren10: "man",
				},
			},
			lines: {
				1: ["nan", "老婆，我来了！……怎么有十个人堵门？"],
				6: ["nan", "加班？在我的婚礼上？"],
				8: ["nan", "真快，厨师还没起床呢。"],
				14: ["nan", "老婆，没人堵门了！我们去吃酒席！"],
				15: ["xin_niang", "客人全被你哄走了……十桌菜，谁吃？"],
				17: effect("wind", "4247_fan"),
				18: effect("magic", "4247_flowers"),
				19: ["nv", "我的假发——！别跑！"],
				21: ["nan", "东西都送完了……我身上呢？"],
				22: ["nan", "别给我！是他们不让我进！"],
				23: ["xin_niang", "我早就想出来了！哄他们呀！"],
				24: ["nv", "想接新娘？先过我这关！"],
				25: ["nv", "这么薄？里面就一块钱吧！"],
				26: ["nv", "地上捡的，也敢拿来？"],
			},
		}),
	};
});
