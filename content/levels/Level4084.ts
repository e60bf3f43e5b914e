import type { Picture } from "../../engine";
import { Level4084 } from "../../game/subLevelCode4/Level4084";
import { combined } from "../kit/combined";
import { cheer, portrait, posing, shake, still } from "../kit/figures";
import { icon } from "../kit/icons";
import { bareWall } from "../kit/places";
import {
	at,
	box,
	cutTo,
	dark,
	disc,
	faint,
	hang,
	light,
	line,
	markup,
	mirrored,
	oval,
	picture,
	shape,
	times,
} from "../kit/shapes";
import { car } from "../kit/things";
import { emperorHat } from "../kit/things/court";
import { toned } from "../kit/toned";
import { ui } from "../kit/ui";
import { level } from "../level";
import { barScene } from "../scene/barScene";
import { moving, person } from "../scene/people";
import { bubble } from "../scene/stage";
import { thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level4084, () => {
	const bucketOf = combined(icon("bucket", 92), [
		picture("white paint", 50, 16, () => oval(25, 8, 25, 8, "#ffffff")),
		0,
		24,
	]);
	const rod = picture(
		"rod",
		92,
		92,
		() => line("M16 76L76 16", "#d8323c", 14) + line("M16 76L26 66M66 26L76 16", "#ffcf4a", 16),
	);
	const cannon = picture(
		"cannon",
		110,
		92,
		() => line("M34 56L92 22", "#3a3340", 30) + disc(36, 62, 24, "#8a5a35") + disc(36, 62, 9, "#e0b27a"),
	);
	const silk = picture(
		"golden silk",
		92,
		92,
		() =>
			shape("M8 20Q46 0 84 20V76Q66 64 46 78T8 76z", "#ffcf4a") +
			line("M26 20V68M46 14V72M66 18V66", "#e0a52a", 5),
	);
	const strong = combined(portrait("man-beard", 110), [icon("flexed-biceps-light", 50), 30, -26]);
	/** They are what one knows him by. */
	const spotted = picture("glasses with a leopard's spots", 104, 46, () =>
		[
			line("M0 12H104", "#c9852e", 7),
			[26, 78]
				.map((x) => box(x - 25, 2, 50, 42, "#f2b04a", 15) + box(x - 15, 12, 30, 22, "#2b2430", 8))
				.join(""),
			[
				[8, 12],
				[22, 7],
				[38, 7],
				[46, 18],
				[45, 32],
				[32, 39],
				[16, 39],
				[6, 28],
			]
				.map(([x, y]) => disc(x, y, 3.4, "#6b3d17") + disc(x + 52, y, 3.4, "#6b3d17"))
				.join(""),
		].join(""),
	);
	const leopard = combined(portrait("man-curly-hair", 110), [spotted, 0, 4, 0.8]);
	const pirate = combined(portrait("man-wearing-turban", 110), [
		picture("eye patch", 80, 40, () => line("M0 8L80 16", "#3a3340", 5) + disc(54, 20, 14, "#3a3340")),
		0,
		2,
	]);
	const monk = portrait("man-bald", 110);
	const monkey = icon("monkey-face", 110);
	const ruler = picture(
		"emperor",
		120,
		136,
		() => hang(portrait("man", 104), 60, 84) + hang(emperorHat, 60, 30, 0.44),
	);

	/** A car on a taller ground, so that things fit on its roof. */
	const garage = (body: Picture, ...parts: Parameters<typeof combined>[1][]) =>
		picture(
			`rebuilt ${body.name} ${parts.length}`,
			460,
			360,
			() =>
				parts.map(([what, x, y, scale]) => hang(what, 230 + x, 250 - y, scale)).join("") +
				hang(body, 230, 250),
		);
	const over = (under: Picture, ...parts: Parameters<typeof combined>[1][]) =>
		combined(under, ...parts.map(([what, x, y, scale = 1]) => [what, x, y - 70, scale] as const));
	/** The cars drive to the right. */
	const ahead = (what: Picture) =>
		picture(`${what.name} ahead`, what.width, what.height, () => mirrored(what.width, markup(what)));
	/** Horses of the icon set are brown. */
	const horse = ahead(toned(icon("horse-face", 130), "#ffffff", 0.82));
	const white = over(garage(car({ color: "#ffffff" })), [horse, 176, 70]);
	const red = over(
		garage(car({ color: "#f0464d" }), [
			picture(
				"roof rod",
				380,
				30,
				() =>
					box(0, 4, 380, 22, "#d8323c", 10) +
					box(0, 2, 50, 26, "#ffcf4a", 10) +
					box(330, 2, 50, 26, "#ffcf4a", 10),
			),
			0,
			96,
		]),
		[icon("cloud", 130), -110, -70],
		[icon("cloud", 130), 110, -70],
	);
	const armed = garage(car({ style: "van", color: "#6f8f5a" }), [cannon, 40, 130, 1.5]);
	const low = picture("open car", 400, 200, () =>
		cutTo(0, 84, 400, 116, at(0, -84, markup(car({ color: "#f5b730" })))),
	);
	/** A lamp that won't shine again, with a patch like its driver's. */
	const crash = picture(
		"smashed lamp",
		90,
		80,
		() =>
			line("M2 14L88 30", "#201b26", 7) +
			disc(56, 42, 26, "#201b26") +
			line("M56 42L44 30M56 42L72 36M56 42L52 60", "#8d92a3", 4),
	);
	/** What years of puddles and gateposts have left on a door and a wing. */
	const rust = picture(
		"rust and dents",
		380,
		110,
		() =>
			shape("M6 52Q18 30 40 40Q58 34 62 56Q70 78 46 80Q30 94 16 80Q-4 74 6 52z", "#a8623a") +
			shape("M18 56Q30 46 44 54Q52 66 38 70Q22 74 18 56z", "#7d4328") +
			shape("M168 78Q186 62 208 74Q232 70 236 88Q220 104 190 98Q168 100 168 78z", "#a8623a") +
			faint(0.35, oval(268, 46, 30, 17, "#1f2a3a")) +
			line("M244 52Q268 68 294 50", "#ffffff", 3) +
			at(140, 40, box(-30, -10, 60, 20, "#f0d9a8", 4) + box(-10, -30, 20, 60, "#e6c98e", 4), 1, 28) +
			shape("M326 50Q340 36 354 46Q372 48 366 64Q350 74 334 68Q320 64 326 50z", "#a8623a"),
	);
	/** It has given up. */
	const steam = picture("steam from the bonnet", 190, 200, () =>
		(
			[
				["#9aa6b4", 0],
				["#d5dde5", 8],
				["#f4f7fa", 20],
			] as const
		)
			.map(([color, less]) =>
				[
					[60, 168, 26],
					[88, 132, 34],
					[58, 96, 40],
					[110, 70, 44],
					[150, 36, 30],
				]
					.map(([x, y, r]) => disc(x - less * 0.4, y - less * 0.4, Math.max(4, r - less), color))
					.join(""),
			)
			.join(""),
	);
	/** It stands open, and what is under it has given up. */
	const bonnet = (color: string) =>
		picture(
			`open bonnet ${color}`,
			130,
			130,
			() =>
				box(42, 88, 76, 18, "#2f2a3a", 4) +
				disc(64, 90, 11, "#8d97a6") +
				box(80, 80, 26, 16, "#c9d1d9", 4) +
				line("M100 92L84 34", "#6d7786", 5) +
				shape("M34 96L92 6Q102 -2 112 8L116 16L46 100z", dark(color, 0.35)) +
				shape("M30 92L88 2Q98 -4 106 4L108 10L40 98z", color) +
				line("M44 84L92 12", light(color, 0.4), 4),
		);
	const worn = (color: string) =>
		over(garage(car({ color })), [steam, 136, 116, 0.6], [rust, 6, 2, 0.8], [bonnet(color), 152, 44]);
	const silken = over(
		garage(car({ color: "#ffcf4a" })),
		[ahead(icon("dragon-face", 120)), 176, 60],
		[silk, -60, 20, 1.5],
	);
	const cars: readonly (readonly [Picture, Picture, Picture])[] = [
		[worn("#7fa3c4"), white, over(white, [monk, 44, 50, 0.72])],
		[worn("#a58a7a"), red, over(red, [monkey, 44, 50, 0.72])],
		[garage(car({ style: "van", color: "#a9adb8" })), armed, over(armed, [strong, 38, 56, 0.72])],
		[
			worn("#f5b730"),
			over(garage(car({ color: "#f5b730" })), [leopard, 30, 40, 0.8]),
			garage(low, [leopard, 30, 50, 1.2]),
		],
		[
			worn("#5b5570"),
			over(garage(car({ color: "#5b5570" })), [crash, 168, -10]),
			over(
				garage(car({ color: "#5b5570" })),
				[crash, 168, -10],
				[pirate, 44, 50, 0.72],
				[picture("pole of the flag", 8, 130, () => box(0, 0, 8, 130, "#8a5a34", 3)), -158, 72],
				[icon("pirate-flag", 110), -110, 90],
			),
		],
		[worn("#b3a06a"), silken, over(silken, [ruler, 44, 58, 0.66])],
	];
	/** The workshop behind the cars: its gate is up. */
	const gate = picture(
		"workshop gate",
		420,
		440,
		() =>
			box(0, 0, 420, 440, "#7d8a99", 10) +
			box(18, 18, 384, 422, "#c3e3f2") +
			box(18, 300, 384, 140, "#aab5bf") +
			times(5, (i) => box(18, 18 + i * 26, 384, 22, i % 2 ? "#d7dde3" : "#c6ced6", 4)),
	);
	/** Swept now and then; cars and people stand on it. */
	const ground = picture(
		"workshop floor",
		1100,
		560,
		() =>
			box(0, 0, 1100, 560, "#b9a58c") +
			box(0, 0, 1100, 12, "#8a7a68") +
			line("M330 12L180 560M770 12L920 560M0 150H1100M0 330H1100", "#a8947c", 4),
	);
	/** Each car has its place between two painted lines. */
	const bay = picture(
		"bay with a car's shadow",
		690,
		110,
		() =>
			line("M84 8L24 104M592 8L664 104M24 104H664", "#f2c94a", 10) +
			faint(0.3, oval(322, 42, 262, 22, "#2a2030")) +
			faint(0.35, oval(322, 40, 225, 13, "#2a2030")),
	);
	/** The next customer's car waits under the roof, where only tall phones look. */
	const hoisted = picture(
		"car on chains",
		560,
		620,
		() =>
			box(0, 190, 560, 34, "#7d6a5c", 6) +
			line("M150 0V420M410 0V420", "#6d7786", 9) +
			line("M150 224V420M410 224V420", "#c9d1d9", 4) +
			box(90, 190, 380, 34, "#8d7868", 6) +
			box(70, 430, 420, 20, "#f2b632", 6) +
			hang(car({ color: "#5f9ea0" }), 280, 350),
	);
	const rods = picture(
		"rods of the board",
		700,
		500,
		() => line("M90 0V500M610 0V500", "#6d7786", 9) + line("M90 0V500M610 0V500", "#c9d1d9", 4),
	);
	/** It hangs from the roof, and holds whatever order is next. */
	const orders = picture(
		"board for orders",
		700,
		480,
		() =>
			box(0, 176, 700, 244, "#3f5f5a", 18) +
			box(0, 170, 700, 242, "#5d837b", 18) +
			box(12, 182, 676, 218, "#547970", 12),
	);
	/** What each driver has ordered: that tells what becomes of his car, and for whom. */
	const ORDERS = [
		"取经专用：要一匹白马",
		"花果山用：车顶放得下兵器",
		"大力士用：堵车时能开路",
		"明星用：先试坐，别压扁头发",
		"船长用：车要长得像他",
		"上朝用：要有皇家气派",
	];
	const slip = picture(
		"order",
		640,
		92,
		() =>
			box(0, 4, 640, 88, "#c9b48a", 14) + box(0, 0, 640, 86, "#fff6dc", 14) + line("M22 14V72", "#f0464d", 8),
	);
	/** All six at the first crossing. */
	/** Houses behind the crossing: where each begins, how wide and how high it is. */
	const TOWN = [
		[-10, 120, 190],
		[118, 96, 260],
		[222, 130, 160],
		[420, 110, 230],
		[538, 90, 150],
		[636, 124, 270],
	] as const;
	const crossing = () =>
		hang(icon("cloud", 190), 130, 270) +
		hang(icon("cloud", 240), 610, 190) +
		TOWN.map(([x, width, height], i) => {
			const wall = i % 2 ? "#86b6d6" : "#94c4e0";
			const floors = Math.floor(height / 52);
			return (
				box(x, 540 - height, width, height, wall, 6) +
				times(floors * 3, (n) =>
					box(
						x + 16 + (n % 3) * ((width - 48) / 2),
						540 - height + 20 + Math.floor(n / 3) * 50,
						16,
						24,
						(n * 7 + i) % 5 ? "#c4e6f6" : "#fff0b8",
						3,
					),
				)
			);
		}).join("") +
		at(
			0,
			400,
			line("M-100 366H850M-100 630H850M-100 894H850", "#ffffff", 8) +
				// The wire on which the lights hang.
				line("M-200 -24Q376 30 950 -24", "#3d4754", 6) +
				hang(icon("vertical-traffic-light", 170), 376, 84) +
				// It is red: only that lamp is lit.
				faint(0.66, disc(375, 86, 21, "#2b2436") + disc(375, 132, 21, "#2b2436")),
		);
	const jam = picture(
		"traffic jam",
		950,
		1900,
		() => box(0, 0, 950, 540, "#a6dcf6") + box(0, 530, 950, 1370, "#8d92a3") + at(100, 0, crossing()),
	);
	/** By itself: the last view shows all of it. */
	const queue = picture("six cars in a queue", 750, 840, () =>
		cars
			.map(([, , driven], i) =>
				hang(
					driven,
					190 + (i % 2) * 370 - (i > 3 ? 20 : 0),
					122 + Math.floor(i / 2) * 264 + (i > 3 ? 14 : 0),
					0.88,
				),
			)
			.join(""),
	);
	const WORDS = [
		"贫僧的白马，终于有安全带了。",
		"俺老孙的筋斗云，也得系安全带？",
		"前面堵车？让一让，我开炮了！",
		"剪掉车顶，我的发型才装得下！",
		"一只眼的车，配一只眼的我！",
		"朕的龙车，怎么还要自己加油？",
	];
	const LINES = [1001, 1, 1002, 2, 1003, 3];

	return {
		row: {
			configId: 4084,
			levelName: "改装车大赛",
			title: "六辆旧车，六位司机！\n照着订单，一辆一辆改",
			time: 120,
			tipType: "E",
			lists: ["变身改造"],
		},
		card: { at: [40, 100], width: 660 },
		...barScene(Level4084, {
			place: bareWall({ wall: "#8fb3a6", floor: "#c9a98a" }),
			things: [
				thing("", gate).at(0, 165),
				thing("", ground).at(0, -330),
				thing("", rods).at(0, 730),
				thing("", orders)
					.at(0, 540)
					.holding(words("老王改装", 40, [270, 56], "#ffe9a8").at(0, 38)),
				thing("", toned(hoisted, "#e6c08a", 0.22))
					.at(10, 720)
					.scaled(0.74),
				thing("", bay).at(6, -152),
				// Behind the cars, or he would hide the heads that some of them get in front.
				person(
					"wang",
					"old-man",
					{ clothes: "overalls", top: "red" },
					{
						idle: posing(
							{ handL: [62, 178], handR: [18, 112], lean: 3, head: 5 },
							{ watches: "down left", face: "desperate" },
						),
						glad: cheer(),
					},
				)
					.at(246, -200)
					.scaled(1.14),
				thing("jam", jam).at(0, -36).above(2).hidden(),
				thing("queue", queue).at(0, -6).above(3).hidden(),
				thing("snail", ahead(icon("snail", 165)))
					.at(-230, -432)
					.above(3)
					.hidden(),
			],
			pages: cars.map(([before, rebuilt, driven], i) => [
				thing("", slip)
					.at(0, 426)
					.inSight()
					.holding(words(ORDERS[i], 42, [580, 70], ui.text)),
				moving(`car${i + 1}`, before, {
					idle2: still({ shows: rebuilt }),
					idle3: shake({ shows: driven, length: 1.4 }),
				})
					.at(-116, -150)
					.scaled(1.18),
			]),
			// Below the next order, which is read at the same time.
			bubbles: cars.map((_, i) => bubble(`car${i + 1}`, -112, 120)),
			items: {
				白油漆: { look: bucketOf },
				唐僧: { look: monk, hint: "翻到“取经专用”的车，先给白油漆，再给唐僧" },
				金箍棒: { look: rod },
				孙悟空: { look: monkey, hint: "翻到“花果山用”的车，先给金箍棒，再给孙悟空" },
				大炮: { look: cannon },
				大力王: { look: strong, hint: "翻到“大力士用”的车，先给大炮，再给大力王" },
				豹纹眼镜男: { look: leopard },
				剪刀: { look: "scissors", hint: "翻到“明星用”的车，先给豹纹眼镜男，再给剪刀" },
				锤子: { look: "hammer" },
				独眼海盗: { look: pirate, hint: "翻到“船长用”的车，先给锤子，再给独眼海盗" },
				黄色金蚕丝布: { look: silk },
				皇上四郎: { look: ruler, hint: "翻到“上朝用”的车，先给黄色金蚕丝布，再给皇上四郎" },
			},
			voices: {
				wang: "oldMan",
				car1: "man",
				car2: "monster",
				car3: "man",
				car4: "singer",
				car5: "oldMan",
				car6: "man",
				snail: "baby",
			},
			lines: {
				...Object.fromEntries(WORDS.map((text, i) => [LINES[i], [`car${i + 1}`, text] as const])),
				21: ["wang", "等等！车灰头土脸的，哪像白马？"],
				22: ["wang", "等等！他的兵器还没放上去！"],
				23: ["wang", "等等！堵车了，他拿什么开路？"],
				24: ["wang", "先别剪！等他坐进去试试，才知道剪哪儿！"],
				25: ["wang", "等等！车还有两只眼，哪像他？"],
				26: ["wang", "等等！车还没穿上龙袍呢！"],
				31: ["wang", "上错车啦！看看单子是谁订的！"],
				32: ["wang", "这可不是他的车！"],
				33: ["wang", "单子上可没写这个！"],
				34: ["wang", "装上它，客人要退车的！"],
				35: ["wang", "拿锤子开路？要敲到过年！"],
				11: ["", "六辆车一起出发……堵在了路口。"],
				12: ["snail", "借过一下，我赶时间。"],
			},
		}),
	};
});
