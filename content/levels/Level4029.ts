import type { Picture } from "../../engine";
import { Level4029 } from "../../game/subLevelCode4/Level4029";
import { combined } from "../kit/combined";
import {
	BEHIND,
	breathe,
	doll,
	type Face,
	halfOf,
	inStance,
	inTwoHands,
	pictureOf,
	portrait,
	posing,
	shake,
	shock,
	sneak,
	still,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { temple } from "../kit/places";
import {
	at,
	box,
	cutTo,
	disc,
	dots,
	drawing,
	hang,
	line,
	markup,
	mix,
	picture,
	shape,
	times,
} from "../kit/shapes";
import { LAMPLIGHT, shining } from "../kit/shining";
import { effect } from "../kit/sounds";
import { swaddled } from "../kit/swaddled";
import { brickWall, door, jar, lantern, painting, wardrobe, windowFrame } from "../kit/things";
import { toned } from "../kit/toned";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { moving, person } from "../scene/people";
import { improves } from "../scene/spotScene";
import { tokens } from "../scene/stage";
import { area, thing } from "../scene/thing";

export default level(Level4029, () => {
	/** A shaved head with its six dots. */
	const shaved = (size: number, face: Face = "friendly") =>
		picture(`little monk ${size} ${face}`, size, size, () =>
			at(
				0,
				0,
				hang(portrait("baby", 100, { hair: "#ffdcbf", face }), 50, 50) +
					dots(
						"#d08e60",
						2.6,
						[42, 50, 58].flatMap((x) => [15, 23].map((y) => [x, y] as const)),
					),
				size / 100,
			),
		);
	const swaddledMonk = (face: Face) => swaddled("#f5a95c", shaved(104, face));
	const monk = shaved(84);
	const SLEEPS = ["calm", "crying"] as const;
	/** Whoever is carried sleeps, until somebody strikes the gong. */
	const bundle = inTwoHands(swaddledMonk("calm"), 0.3, 0.22);
	const howling = inTwoHands(swaddledMonk("crying"), 0.3, 0.22);
	const startled = breathe({ thing: howling, face: "shocked" });
	/** Somebody or something that carries a little monk: asleep, and awake again. */
	const carrying = (base: Picture, x: number, y: number, size: number) =>
		[bundle, howling].map((one) => combined(base, [one, x, y, size]));
	const minds = breathe({ thing: bundle });
	/** High up on the cook's hat. */
	const onHat = (who: Picture) => picture(`${who.name} on a hat`, 100, 246, () => hang(who, 50, 74, 0.72));
	const sheet = painting({ width: 200, height: 250, color: "#8a5a35", ground: "#f6e7c1", motif: "free" });
	const master = portrait("man-beard", 120);
	const pane = windowFrame({ style: "round", width: 210, height: 210, time: "night" });
	const nun = halfOf(
		"nun",
		doll("man-bald", { clothes: "robe", top: "orange", young: true, face: "friendly" }),
	);
	const planks = picture(
		"sliding shutter",
		270,
		250,
		() =>
			box(0, 0, 270, 18, "#7a4426", 5) +
			times(5, (i) => box(24 + i * 45, 14, 43, 230, i % 2 ? "#b8683f" : "#a8583a", 4)) +
			box(24, 60, 223, 14, "#8a4a2e") +
			box(24, 190, 223, 14, "#8a4a2e") +
			box(224, 108, 12, 52, "#f7c548", 5),
	);
	/** The brush leans in its water. */
	const inkstone = picture(
		"inkstone",
		120,
		40,
		() =>
			box(4, 12, 112, 28, "#3f3a48", 8) + box(12, 8, 96, 14, "#5a5468", 7) + box(22, 10, 60, 8, "#23202b", 4),
	);
	const body = picture(
		"robe of the founder",
		130,
		90,
		() => shape("M10 90Q14 12 65 8Q116 12 120 90z", "#e0812f") + line("M40 16L65 50L90 16", "#fff3da", 8),
	);
	const arms = picture("drawn arms", 170, 90, () =>
		line("M42 32Q2 70 62 76M128 32Q168 70 108 76", "#3a3340", 9),
	);
	const image = combined(sheet, [body, 0, -62], [master, 0, 34]);
	const armed = combined(image, [arms, 0, -56]);
	const held = combined(armed, [bundle, 0, -70, 0.62]);
	/** With hands again he reaches for what he has missed for three hundred years. */
	const gong = picture(
		"gong and stick",
		150,
		110,
		() =>
			disc(104, 48, 44, "#b9822a") +
			disc(104, 48, 35, "#f0b93f") +
			disc(104, 48, 12, "#ffe08a") +
			line("M20 98L72 60", "#9a6238", 9) +
			disc(72, 60, 13, "#d8323c"),
	);
	const washing = picture(
		"washing",
		200,
		300,
		() =>
			line("M20 300V20H180V300", "#9a6238", 12) + hang(toned(icon("kimono", 170), "#f08a3c", 0.75), 100, 120),
	);
	const bowl = jar({ width: 180, height: 170, water: true });
	/** He sits in it up to his chin. */
	const bathing = (face: Face) =>
		picture(`bath ${face}`, 180, 230, () => at(0, 60, markup(bowl)) + hang(shaved(84, face), 90, 68));
	/** Large enough for somebody who would rather sweep. */
	const hideout = drawing("jar with fingers on its rim", 250, 252, () =>
		[
			at(0, 12, markup(jar({ width: 250, height: 240, water: false }))),
			...[22, 168].map((x) =>
				times(
					4,
					(i) =>
						box(x + i * 15, 4 + (i % 3 ? 0 : 4), 15, 32, "#e9b48e", 8) +
						box(x + 2 + i * 15, 5 + (i % 3 ? 0 : 4), 10, 25, "#ffd9b8", 6),
				),
			),
		].join(""),
	);
	const horse = icon("horse", 220);
	const cat = icon("cat", 150);
	const stone = picture(
		"stone lion",
		170,
		230,
		() =>
			box(10, 160, 150, 70, "#a9adb8", 8) +
			hang(icon("lion", 170), 85, 85).replace(/#[0-9a-f]{6}/gi, (own) =>
				mix(own.toLowerCase(), "#a9adb8", 0.72),
			),
	);
	/** A light burns in it all night. */
	const stoneLantern = shining(
		picture(
			"stone lantern",
			130,
			230,
			() =>
				box(20, 206, 90, 24, "#8d8f9c", 6) +
				box(48, 130, 34, 80, "#a3a6b2", 4) +
				box(24, 112, 82, 22, "#8d8f9c", 6) +
				box(34, 58, 62, 56, "#a3a6b2", 4) +
				box(45, 66, 40, 42, "#FFD98A", 6) +
				box(63, 66, 4, 42, "#a3a6b2") +
				shape("M4 62Q30 50 44 26H86Q100 50 126 62z", "#8d8f9c") +
				disc(65, 18, 13, "#a3a6b2"),
		),
		{ ...LAMPLIGHT, reach: 460 },
	);
	/** They run along the whole wall, and the lanterns hang from them. */
	const eaves = picture(
		"long eaves",
		1650,
		90,
		() =>
			box(0, 0, 1650, 62, "#2f3654") +
			times(42, (i) => box(i * 40 + 4, 0, 26, 66, "#46507a", 6) + disc(i * 40 + 17, 66, 14, "#5d6894")) +
			box(0, 74, 1650, 16, "#6d3420"),
	);
	const scrolls = { width: 240, height: 400 };
	/** Worn flags that the lanterns have warmed. */
	const flags = drawing(
		"flagstones",
		1650,
		560,
		() =>
			box(0, 0, 1650, 560, "#d8ad84") +
			box(0, 0, 1650, 12, "#a87a58") +
			line(
				[70, 160, 280, 430].map((y) => `M0 ${y}H1650`).join("") +
					times(19, (i) => `M${i * 92} 12L${825 + (i * 92 - 825) * 1.5} 560`),
				"#bd9069",
				4,
			),
	);
	/** He has squeezed in among the scrolls, and the doors don't quite close. */
	const squeezed = pictureOf(
		"master in a cupboard",
		inStance(
			doll("old-man", { clothes: "robe", top: "beige", features: false }),
			{ face: "fearful", handL: [16, 100], handR: [16, 108] },
			-1,
		),
		300,
	);
	const gap = picture(
		"gap between the doors",
		116,
		344,
		() =>
			box(0, 0, 116, 344, "#2b1710", 3) +
			cutTo(4, 0, 108, 344, hang(squeezed, 54, 176, 0.72)) +
			// The edges of both doors.
			box(0, 0, 8, 344, "#f0b878") +
			box(108, 0, 8, 344, "#8a4f2c"),
	);
	const shutCabinet = combined(wardrobe(scrolls), [gap, 0, 0]);
	const entrance = { style: "palace", width: 210, height: 370 } as const;

	return {
		row: {
			configId: 4029,
			levelName: "带娃大师",
			title: "12个小和尚全醒了！\n大师们都躲哪儿去了？",
			time: 120,
			tipType: "E",
		},
		card: { at: [135, 60], width: 480 },
		...itemScene(Level4029, {
			place: temple({ width: 1650, only: ["trees"], time: "night", ownSun: true }),
			things: () => [
				thing("", icon("full-moon", 120)).at(-150, 690),
				thing("wall", brickWall({ width: 1650, height: 640, color: "#b4b6d6", joint: "#a3a5c9" })).at(0, 190),
				thing("", flags).at(0, -410),
				thing("", eaves).at(0, 512),
				[-720, -460, -190, 190, 470, 730].map((x) =>
					thing("", lantern({ width: 130, height: 220 })).at(x, 380),
				),
				[-712, -96, 735].map((x) => thing("", stoneLantern).at(x, -120)),
				moving("gate", door(entrance), { idle2: still({ shows: door({ ...entrance, open: true }) }) }).at(
					-560,
					-130,
				),
				thing("pane", pane).at(-330, 120),
				improves(
					"nun",
					combined(pane, [nun, 0, 2, 0.58]),
					...carrying(combined(pane, [nun, -14, 2, 0.58]), 34, -36, 0.5),
				)
					.at(-330, 15)
					.hidden(),
				thing("shutter", planks).at(-330, 125),
				thing("", inkstone).at(262, 240),
				moving("founder", image, {
					idle2: still({ shows: armed }),
					idle3: still({ shows: held }),
					rings: shake({ shows: combined(armed, [howling, -16, -70, 0.62], [gong, 22, -70, 0.8]) }),
				})
					.at(-6, 284)
					.inSight(),
				moving("cabinet", shutCabinet, {
					idle2: still({ shows: wardrobe({ ...scrolls, open: true, coats: false }) }),
				})
					.at(252, -176)
					.inSight(),
				improves(
					"robe",
					washing,
					...SLEEPS.map((face) => combined(washing, [shaved(84, face), -62, 8, 0.8])),
				).at(660, -180),
				person(
					"abbot",
					"man-bald",
					{ clothes: "robe", top: "red", trim: "gold" },
					{ idle: sneak, idle2: minds, idle3: startled },
				)
					.at(-560, -190)
					.scaled(0.75)
					.hidden(),
				person(
					"elder",
					"old-man",
					{ clothes: "robe", top: "beige" },
					{
						idle: still({ face: "calm" }),
						idle2: breathe({ thing: bundle, face: "tearful" }),
						idle3: startled,
					},
				)
					.at(322, -180)
					.scaled(0.72)
					.hidden(),
				improves("lion", stone, ...carrying(stone, 44, -22, 0.6)).at(-478, -300),
				person(
					"cook",
					"woman-cook",
					{ clothes: "apron", top: "orange", build: "fat" },
					{
						idle: posing(
							{ handL: [128, 92], handR: [74, 60], lean: 13, head: 9, legR: 14 },
							{ face: "angry", watches: "down left", carries: true },
						),
						idle2: breathe({ thing: bundle, face: "happy" }),
						idle3: breathe({ thing: bundle, face: "laughing" }),
						starts: shock({ thing: howling }),
					},
					{ second: { hat: onHat(bundle) }, wakes: { hat: onHat(howling) } },
				)
					.at(44, -366)
					.scaled(1.36),
				// On her, or on her hat.
				area("cook_2", 44, -60, 400, 620),
				improves("horse", horse, ...carrying(horse, 26, 44, 0.66)).at(530, -340),
				person(
					"sweeper",
					"man-white-hair",
					{ clothes: "robe", top: "grey", holds: icon("broom", 190), holdsIn: "left" },
					{
						idle: posing(
							// He would rather not be seen.
							{ handL: BEHIND, handR: BEHIND, crouch: 22, lean: 6, head: 4 },
							{ face: "fearful", watches: "up right", carries: true },
						),
						idle2: breathe({ thing: bundle, face: "happy" }),
						idle3: startled,
					},
				)
					.at(-250, -402)
					.scaled(1),
				thing("hideout", hideout).at(-252, -275),
				improves("jar", bowl, ...SLEEPS.map(bathing)).at(400, -388),
				improves("cat", cat, ...carrying(cat, 20, 26, 0.54)).at(-660, -380),
			],
			tokens: tokens("monk", monk, 12),
			lifts: true,
			items: {
				cook: { hint: "炒菜的阿姨力气大", says: [["cook", "一手抱娃，一手炒菜！"]] },
				lion: { hint: "石狮子最有耐心", says: [["lion", "吼……嘘，他睡着了。"]] },
				cat: { hint: "左边的猫也吃素", says: [["cat", "喵弥陀佛。"]] },
				robe: { hint: "右边晾着的袍子，袖子好大", says: [["robe", "袖子这么大，装个娃正好。"]] },
				jar: { hint: "大水缸边上能玩水", says: [["jar", "呱。（这只青蛙，头真亮。）"]] },
				founder: { hint: "画上的祖师没有手，用毛笔画上", says: [["founder", "三百岁了，重新上岗！"]] },
				abbot: { hint: "最左边的红门里有动静", says: [["abbot", "我在闭关！……唉，关不住了。"]] },
				cook_2: { hint: "炒菜的阿姨，帽子上还空着", says: [["cook", "再来一个？坐帽子上，抓稳了！"]] },
				horse: { hint: "右边那匹马，背上空着", says: [["horse", "我驮过经书，没驮过尿布。"]] },
				nun: { hint: "圆窗户的木板，往左一拨", says: [["nun", "我就看看……好吧，来一个。"]] },
				elder: { hint: "打开经书柜，里面有位老师父", says: [["elder", "三十年，\n白躲了！"]] },
				sweeper: { hint: "扫地的那位，才是高手", says: [["sweeper", "扫地可以，哄睡更是绝招。"]] },
				bi: {
					look: "paintbrush",
					at: [278, 278],
					onto: "founder",
					says: [["founder", "有手了！墨还没干，等等。"]],
				},
				gate: { by: "tap" },
				shutter: { by: "left" },
				cabinet: { by: "tap" },
				"monk>gate": {},
				"monk>shutter": {},
				"monk>cabinet": {},
			},
			voices: {
				cook: "woman",
				lion: "monster",
				cat: "animal",
				robe: "ghost",
				jar: "animal",
				founder: "oldMan",
				abbot: "man",
				horse: "animal",
				nun: "woman",
				elder: "oldMan",
				sweeper: "oldMan",
			},
			lines: {
				1: ["cook", "该带娃了！"],
				10: ["cook", "全睡着了。谁也别出声……"],
				11: ["cook", "谁敲的锣？！"],
				22: ["cook", "还剩一个？给我！我胖，装得下！"],
				21: ["founder", "有手了，忍不住。"],
				15: ["founder", "我也想抱，可是没人给我画手！"],
				18: effect("door", "4029_11"),
				19: effect("whoosh", "4029_12"),
				20: effect("gong", "4029_20"),
			},
		}),
	};
});
