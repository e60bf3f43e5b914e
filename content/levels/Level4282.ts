import type { Picture } from "../../engine";
import { Level4282 } from "../../game/subLevelCode4/Level4282";
import { byHandle } from "../kit/byHandle";
import { combined } from "../kit/combined";
import {
	breathe,
	cry,
	dance,
	drink,
	type Face,
	faint as faints,
	type HeadName,
	type Look,
	laugh,
	type Motion,
	nod,
	posing,
	pulledDown,
	sleep,
} from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { oldRoof } from "../kit/oldRoof";
import { onLogs } from "../kit/onLogs";
import { courtyard } from "../kit/places";
import {
	at,
	box,
	disc,
	drawing,
	hang,
	line,
	mix,
	oval,
	picture,
	resized,
	shape,
	stand,
	times,
} from "../kit/shapes";
import { LAMPLIGHT, shining } from "../kit/shining";
import { mud } from "../kit/soiled";
import { effect } from "../kit/sounds";
import { bed, fence, foldingScreen, haystack, sofa, tub } from "../kit/things";
import { consortHat, emperorHat } from "../kit/things/court";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { improves } from "../scene/spotScene";
import { area, group, type Thing, thing } from "../scene/thing";

type Job = readonly [name: string, look: (name: string) => Thing, says: string, hint: string];

export default level(Level4282, () => {
	const ROOM = { width: 144, height: 172 };
	const [LEFT, TOP] = [-288, 452];
	const PAPERS = ["#fff0d8", "#fbe8cf"];

	/** From the first of its parts to the last one: a house has large rooms and small ones. */
	const ROOMS_WIDE = [
		[
			[0, 1],
			[2, 2],
			[3, 4],
		],
		[
			[0, 0],
			[1, 2],
			[3, 4],
		],
	] as const;

	const lattice =
		box(14, 26, 54, 54, "#b98a63", 4) +
		box(19, 31, 44, 44, "#fff4cf") +
		line("M41 31V75M19 53H63", "#b98a63", 4);
	/** What stands and hangs in the rooms besides the work: little, since there is work enough. */
	const FURNISHED: Readonly<Record<number, string>> = { 3: lattice };

	/** The house without its front: five rooms on each of two floors, and a step to the yard. */
	const house = picture("open house", 750, 560, () =>
		[at(0, 80, rooms()), oldRoof(375, 146, 374, 100, "#5f7f8c")].join(""),
	);
	const rooms = () =>
		[
			box(8, 86, 734, 356, "#c99a88"),
			ROOMS_WIDE.map((storey, floor) =>
				storey
					.map(([from, to], i) => {
						const [x, y] = [19 + from * ROOM.width, 90 + floor * (ROOM.height + 4)];
						const width = (to - from + 1) * ROOM.width - 8;
						const paper = PAPERS[(i + floor) % 2] ?? "#ffffff";
						return (
							box(x, y, width, ROOM.height - 4, paper) +
							times(Math.floor(width / 34), (stripe) =>
								box(x + 12 + stripe * 34, y, 10, ROOM.height - 34, mix(paper, "#ffffff", 0.4)),
							) +
							box(x, y + ROOM.height - 34, width, 30, "#dcbb98") +
							box(x, y + ROOM.height - 40, width, 7, "#b98f78") +
							// Carved wood below the beam, and a post at each side.
							line(`M${x} ${y + 9}H${x + width}`, "#d8a894", 12) +
							line(
								times(Math.floor(width / 24), (n) => `M${x + 12 + n * 24} ${y + 5}v8`),
								"#f6e2c0",
								4,
							) +
							shape(`M${x} ${y + 14}h26q-4 14 -26 22zM${x + width} ${y + 14}h-26q4 14 26 22z`, "#d8a894")
						);
					})
					.join(""),
			).join(""),
			times(10, (i) =>
				at(19 + (i % 5) * ROOM.width, 90 + Math.floor(i / 5) * (ROOM.height + 4), FURNISHED[i] ?? ""),
			),

			box(0, 438, 750, 34, "#d9cfbe", 6),
		].join("");

	/** It stands on stone, and a few steps go down to the yard. */
	const terrace = picture("terrace of the house", 900, 200, () =>
		[
			box(0, 0, 900, 200, "#d3c5b4"),
			times(3, (row) =>
				times(8, (i) => box(4 + i * 120 - (row % 2) * 60, 20 + row * 60, 112, 52, "#dfd3c3", 5)),
			),
			times(4, (i) => box(300 - i * 14, 8 + i * 48, 300 + i * 28, 48, i % 2 ? "#e9dfd0" : "#f0e7da", 4)),
			times(4, (i) => box(300 - i * 14, 46 + i * 48, 300 + i * 28, 10, "#bfae9b", 3)),
			box(0, 0, 900, 14, "#f3ebde", 4),
		].join(""),
	);
	/** Bricks have fallen out of the wall, and the sky looks in. */
	const gap = picture(
		"gap in the wall",
		116,
		96,
		() =>
			shape("M14 30L34 28L38 10L70 6L74 22L104 24L108 56L92 60L90 84L52 90L48 74L20 76L8 52z", "#b8694a") +
			shape("M26 38L42 36L46 20L66 18L70 32L94 34L96 50L80 54L78 74L58 78L56 64L30 64L20 50z", "#7cc4ec") +
			line("M14 44H24M94 40H106M50 84H84M42 14H60", "#8f4a34", 4) +
			disc(56, 48, 9, "#ffffff") +
			disc(70, 46, 11, "#ffffff"),
	);
	const small = (look: IconName) => icon(look, 104);
	/** Grown-ups sit lower than the rest, and a baby is large enough for a finger. */
	const SIZES: Partial<Record<HeadName, number>> = { "old-woman": 0.38, baby: 0.62 };
	/** Somebody small in a room, before and after the maid has been there. */
	const dweller = (head: HeadName, look: Look, idle: Motion, idle2: Motion) => (name: string) =>
		person(name, head, look, { idle, idle2 }).scaled(SIZES[head] ?? 0.46);
	/** A thing that she puts right, in one go or two. */
	const matter =
		(from: Picture | IconName, ...to: readonly (Picture | IconName)[]) =>
		(name: string) => {
			const [before, ...after] = [from, ...to].map((one) => (typeof one === "string" ? small(one) : one));
			return improves(name, before, ...after);
		};
	/** One thing on another, such as a pot on its stove. */
	const on = (name: string, below: Picture, above: Picture, rise: number) =>
		picture(
			name,
			Math.max(below.width, above.width),
			rise + above.height,
			() =>
				stand(below, Math.max(below.width, above.width) / 2, rise + above.height) +
				stand(above, Math.max(below.width, above.width) / 2, above.height),
		);

	/** Of brick, with its fire below. */
	const oven = (lit: boolean) =>
		picture(`brick stove ${lit}`, 124, 94, () =>
			[
				box(4, 10, 116, 84, "#b8694a", 5),
				times(4, (row) =>
					times(4, (i) =>
						box(8 + i * 28 - (row % 2) * 3, 22 + row * 18, 25, 14, i % 2 ? "#cf8260" : "#c57553", 3),
					),
				),
				shape("M36 94V70Q36 46 62 46T88 70V94z", "#3f2a24"),
				lit
					? shape("M44 94Q38 74 52 62Q54 72 60 56Q74 66 72 76L80 70Q86 86 78 94z", "#ff8a3c") +
						shape("M54 94Q50 82 62 72Q74 84 68 94z", "#ffd04a")
					: line("M50 90L74 82M52 82L72 90", "#8a7a70", 6),
				box(0, 2, 124, 14, "#e3c9ae", 5),
				oval(62, 4, 40, 5, "#4b4f5c"),
			].join(""),
		);
	/** Its lid doesn't close over all that hangs out of it. */
	const chest = (isTidy: boolean) =>
		picture(
			`chest ${isTidy}`,
			118,
			100,
			() =>
				(isTidy
					? box(6, 24, 106, 26, "#a8324a", 8)
					: at(6, 37, box(0, -22, 108, 24, "#a8324a", 8), 1, -8) +
						shape("M18 50Q20 26 40 30Q56 14 70 32Q92 24 100 50z", "#8fd0f5") +
						shape("M58 50Q66 26 86 36Q98 40 100 50z", "#ffcf6a")) +
				box(4, 46, 110, 52, "#bd3c56", 7) +
				box(4, 46, 110, 8, "#e0627a", 4) +
				line("M22 50V96M96 50V96", "#ffcf6a", 7) +
				box(48, 42, 22, 24, "#ffcf6a", 5) +
				disc(59, 53, 4, "#7a4a21") +
				(isTidy
					? ""
					: shape("M26 46H46L50 78Q36 84 24 76z", "#8fd0f5") +
						shape("M74 46H92L90 70Q80 76 72 68z", "#ffcf6a")),
		);
	const berth = (options: Parameters<typeof bed>[0]) =>
		resized(bed({ width: 300, height: 215, ...options }), 0.43);
	const washtub = tub({ width: 124, height: 62 });
	/** Its bowl is empty, or full. */
	const fowl = (food: IconName) =>
		picture(
			`rooster and ${food}`,
			196,
			132,
			() => hang(icon("rooster", 128), 130, 66) + hang(icon(food, 68), 38, 98),
		);
	const heap = picture("heap of leaves", 130, 90, () =>
		[
			[34, 62],
			[70, 66],
			[100, 64],
			[52, 38],
			[86, 36],
		]
			.map(([x, y]) => hang(icon("fallen-leaf", 52), x, y))
			.join(""),
	);
	const stick = (name: string, more: string) =>
		picture(name, 150, 50, () => line("M8 40L142 12", "#a8713f", 12) + more);
	const broken = picture(
		"broken stick",
		150,
		70,
		() => line("M8 58L64 40M84 22L142 30", "#a8713f", 12) + line("M64 40l8 -10M84 22l-8 12", "#e2b98a", 5),
	);
	/** It has lain under the tree until lately. */
	const sprig =
		line("M58 30L42 8M104 20L118 36", "#a8713f", 6) + hang(icon("leaf-fluttering-in-wind", 34), 36, 12);
	const bow = disc(75, 26, 9, "#f0464d") + shape("M75 26L52 8V44zM75 26L98 8V44z", "#f0666d");

	/** What there is to do in the rooms, from the upper left, and then in the yard. */
	const ROOMS: readonly Job[] = [
		[
			"qiangdong",
			matter(gap, icon("framed-picture", 116)),
			"墙洞挂幅画，风也有文化了。",
			"把绿衣娘娘拖到左上的墙洞",
		],
		[
			"pingfeng",
			matter(foldingScreen(true), foldingScreen()),
			"屏风补好了，花是我现画的。",
			"把绿衣娘娘拖到破屏风那儿",
		],
		[
			"huangshang",
			(name) =>
				person(
					name,
					"man-beard",
					{ clothes: "robe", top: "gold", trim: "red", pose: "sits", hat: emperorHat },
					{ idle: sleep(), idle2: cry(), idle3: drink({ thing: icon("teacup-without-handle", 120) }) },
				).scaled(0.335),
			"皇上醒醒！……怎么还哭上了？",
			"把绿衣娘娘拖到睡着的皇上那儿",
		],
		[
			"chuang",
			matter(
				combined(berth({ style: "old", blanket: "#b5a48c" }), [icon("empty-nest", 62), 4, 12]),
				berth({ blanket: "#f0666d" }),
			),
			"床铺好了，我能躺一分钟吗？",
			"把绿衣娘娘拖到有鸟窝的床那儿",
		],
		[
			"yinger",
			dweller("baby", { clothes: "tshirt", top: "mint", build: "tiny" }, cry(), laugh()),
			"宝宝不哭，姐姐也想哭。",
			"把绿衣娘娘拖到大哭的宝宝那儿",
		],
		[
			"xiangzi",
			matter(chest(false), chest(true)),
			"箱子整理好了，里面还是箱子。",
			"把绿衣娘娘拖到左边的红箱子那儿",
		],
		[
			"zaotai",
			matter(oven(false), on("dinner on the stove", oven(true), icon("pot-of-food", 84), 92)),
			"饭煮上了！谁点的糖醋排骨？",
			"把绿衣娘娘拖到灶台，该做饭了",
		],
		[
			"xiyipeng",
			matter(
				on("socks in the tub", washtub, icon("socks", 78), 40),
				on("clean washing", washtub, icon("t-shirt", 92), 54),
			),
			"袜子洗成了衣服，神奇吧？",
			"把绿衣娘娘拖到泡袜子的木盆那儿",
		],
		[
			"haizi",
			dweller(
				"boy",
				{ clothes: "tshirt", top: "blue", build: "small" },
				dance(),
				nod({ thing: icon("open-book", 130) }),
			),
			"小皇子去念书！书一翻开，他就打哈欠。",
			"把绿衣娘娘拖到蓝衣服的男孩那儿",
		],
	];
	const YARD: readonly (readonly [...Job, x: number, y: number])[] = [
		[
			"caodui",
			matter(haystack({ width: 130, height: 48 }), haystack({ width: 110, height: 104 })),
			"草堆叠高了，鸡说这是五星级。",
			"把绿衣娘娘拖到右边屋里的草堆",
			290,
			120,
		],
		[
			"ji",
			matter(fowl("bowl-with-spoon"), fowl("cooked-rice")),
			"鸡喂好了。等它下蛋？它是公的。",
			"把绿衣娘娘拖到右边的公鸡那儿",
			290,
			-326,
		],
		[
			"chaihuo",
			matter("wood", onLogs(icon("fire", 120))),
			"柴劈好，火也生好了。我也冒烟了。",
			"把绿衣娘娘拖到紫衣娘娘那儿，再拖到她让出的木柴",
			-146,
			-516,
		],
		[
			"saodi",
			matter("fallen-leaf", heap, "sparkles"),
			"扫成一堆了，还没倒！风，你别过来！",
			"把绿衣娘娘拖到右下的红叶子",
			322,
			-508,
		],
		[
			"gunzi",
			matter(stick("stick", sprig), broken, stick("mended stick", bow)),
			"棍子捡起来了！……断了。",
			"把绿衣娘娘拖到院子右边的棍子",
			264,
			-420,
		],
	];
	/** What is said the second time, and what there is to do then. */
	const AGAIN: Readonly<Record<string, readonly [says: string, hint: string]>> = {
		"huangshang 2": ["喝口茶，皇上，您就别添乱了。", "叫醒皇上以后，把绿衣娘娘再拖过去，倒茶"],
		"saodi 2": ["倒掉了！谁也不许再摇树！", "叶子扫成堆以后，把绿衣娘娘再拖过去，倒掉"],
		"gunzi 2": ["接好了，还打了个蝴蝶结。", "棍子断了以后，把绿衣娘娘再拖过去，接上"],
	};

	/** What hangs on the wall of its room, and how high. */
	const HANGS: Readonly<Record<string, number>> = { qiangdong: 48 };

	/** The floor of a room: people stand on it, things lie there. */
	const floorOf = (i: number) =>
		[LEFT + (i % 5) * ROOM.width, TOP - Math.floor(i / 5) * (ROOM.height + 4) - ROOM.height + 16] as const;

	const CHORES = 17;
	const LITTER = ["fallen-leaf", "feather", "spider-web", "herb"] as const;
	/** What is in her hair after so many chores. */
	const litter = (pieces: number) =>
		drawing(`litter ${pieces}`, 150, 110, () =>
			LITTER.slice(0, pieces)
				.map((one, i) => at(28 + i * 32, 36 - (i % 2) * 8, hang(icon(one, 46), 0, 0), 1, i * 40 - 50))
				.join(""),
		);
	/** How she looks after so many chores: greyer, muddier and more tired each time. */
	function after(chores: number): Motion {
		const faces: readonly Face[] = ["alarmed", "plain", "worried", "tired", "straining", "dazed"];
		return breathe({
			face: faces[Math.floor((chores * faces.length) / (CHORES + 1))],
			look: {
				top: `#${mix("#2fa8a0", "#8b7a62", chores / CHORES).slice(1)}`,
				...(chores > 2 ? { wears: mud(Math.min(4, Math.floor(chores / 3))) } : {}),
				...(chores > 4 ? { hat: pulledDown(litter(Math.min(4, Math.floor((chores - 2) / 3))), 34) } : {}),
			},
		});
	}

	/** The yard is decorated already; only tall screens show it. */
	const lanterns = shining(
		drawing(
			"lanterns for the guests",
			1380,
			190,
			() =>
				// It goes on beyond the picture, wherever one looks from.
				line("M0 -96Q150 -18 300 20Q690 120 1080 20Q1230 -18 1380 -96", "#5a2f2a", 5) +
				[390, 540, 690, 840, 990]
					.map((x) => hang(icon("red-paper-lantern", 104), x, 118 - ((x - 690) / 60) ** 2))
					.join(""),
		),
		{ ...LAMPLIGHT, reach: 640 },
	);

	/** What is to be done, in pictures. */
	const list = byHandle(
		picture(
			"list of chores",
			150,
			310,
			() =>
				box(14, 14, 122, 282, "#c9925a", 4) +
				box(18, 14, 114, 282, "#fff6e0", 3) +
				(["broom", "bucket", "baby-bottle", "cooking"] as const)
					.map((what, i) => hang(icon(what, 62), 75, 58 + i * 65))
					.join("") +
				line("M9 14H141M9 296H141", "#8a4f32", 20),
		),
		0,
		-0.46,
	);

	const orders = posing(
		{ lean: 2, head: -5, handL: [16, 70], handR: [134, 186] },
		{ mouth: "grin", watches: "right", thing: list },
	);
	/** The list is done, and now he sees whose house this is. */
	const ownsUp = posing({ handL: [20, 70], handR: [70, 186], head: -6 }, { face: "shy", talks: true });
	/** All that, and the guests come tonight. */
	const overwhelmed = posing(
		{ lean: -4, head: -6, handL: [70, 190], handR: [70, 190] },
		{ face: "alarmed", watches: "up right" },
	);

	return {
		row: {
			configId: 4282,
			levelName: "冷宫大扫除",
			title: "娘娘进冷宫，活儿十七样！\n拖着她去干",
			time: 180,
			tipType: "E",
			lists: ["变身改造"],
		},
		card: { at: [10, -150], width: 700 },
		...itemScene(Level4282, {
			place: courtyard({ only: [] }),
			things: () => [
				thing("deng", lanterns).at(0, 650),

				thing("", house).at(0, 338),

				// The old lady dozes in it.
				thing("", resized(sofa({ width: 270, height: 260, color: "#b9774a", cushion: "#f2c063" }), 0.44)).at(
					floorOf(2)[0],
					floorOf(2)[1] + 62,
				),
				area("wu_ding", 0, 505, 740, 110),
				ROOMS.map(([name, look], i) => {
					const [x, y] = floorOf(i);
					return look(name).at(x, y + (HANGS[name] ?? 0));
				}),
				thing("", terrace).at(0, -40),
				thing("", fence({ width: 300, height: 120, style: "stone", color: "#a58a7c" })).at(246, -196),
				YARD.map(([name, look, , , x, y]) =>
					look(name)
						.at(x, y)
						// They are as near as the two people.
						.scaled(1),
				),
				person(
					"nv4",
					"woman-red-hair",
					{ clothes: "robe", top: "purple", trim: "gold", hair: "black", hat: consortHat },
					{ idle: orders, "owns up": ownsUp },
				)
					.at(-264, -484)
					.scaled(1.16),
			],
			tokens: group(
				"people",
				person(
					"nv",
					"woman",
					{ clothes: "robe", top: "#2fa8a0", build: "small" },
					{
						idle: overwhelmed,
						...Object.fromEntries(Array.from({ length: CHORES }, (_, i) => [`idle${i + 1}`, after(i + 1)])),
						faints: faints({ look: after(CHORES).at(0).look, side: "right" }),
					},
				)
					.at(126, -516)
					.scaled(1.68),
			),
			speaker: "nv",
			items: {
				...Object.fromEntries([...ROOMS, ...YARD].map(([name, , says, hint]) => [name, { hint, says }])),
				...Object.fromEntries(Object.entries(AGAIN).map(([name, [says, hint]]) => [name, { hint, says }])),
				nv4: { by: "tap" },
				"nv>nv4": {},
			},
			voices: { nv: "girl", nv4: "woman" },
			lines: {
				1: ["nv4", "这冷宫归你了！\n活儿也归你！"],
				19: ["nv", "十七样，全做完了！"],
				24: ["nv", "姐姐，您踩着柴火呢！让一让？"],
				25: ["nv4", "哦？难怪比别处高！"],
				26: ["nv4", "哎哟，我脚底下怎么硌得慌？"],
				27: ["nv", "这儿没活儿了！……能歇会儿吗？"],
				28: ["nv4", "别来拉我！我是贵妃，不是活儿！"],
				31: ["nv", "等等，树叶还堆在院子里，没倒呢！"],
				32: ["nv", "等等，棍子还断着，没接呢！"],
				30: ["nv", "瓦片也要擦？屋里先忙完！"],
				29: ["nv", "灯笼天黑会亮的！我先忙别的！"],
				20: effect("hit", "4282_axe"),
				21: effect("brush", "4282_paint"),
				22: ["nv4", "辛苦了！……哎呀，你的冷宫在隔壁！"],
			},
		}),
	};
});
