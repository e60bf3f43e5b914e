import type { Picture } from "../../engine";
import { TallOnly } from "../../game/scripts/toolkit/TallOnly";
import { Level4252, STEPS } from "../../game/subLevelCode4/Level4252";
import {
	ail,
	cheer,
	climb,
	dangle,
	doll,
	eat,
	halfOf,
	handsOn,
	keeping,
	phone,
	posing,
	shake,
	shock,
	watching,
	wave,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { atTime } from "../kit/light";
import { facade } from "../kit/places";
import { partlyLit } from "../kit/places/place";
import { box, disc, hang, line, type Markup, markup, oval, picture, shape, times } from "../kit/shapes";
import { LAMPLIGHT, shining } from "../kit/shining";
import { effect } from "../kit/sounds";
import {
	airConditioner,
	balcony,
	cloud,
	door,
	playTool,
	spade,
	streetLamp,
	windowFrame,
} from "../kit/things";
import { bareWire } from "../kit/things/bareWire";
import { crow } from "../kit/things/crow";
import { turned } from "../kit/turned";
import { level } from "../level";
import { itemScene, slotAt } from "../scene/itemScene";
import { person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { area, group, thing } from "../scene/thing";

export default level(Level4252, () => {
	/** A large thing, as small as what lies in the tray. */
	const small = (large: Picture) =>
		picture(`small ${large.name}`, 92, 92, () =>
			hang(large, 46, 46, 90 / Math.max(large.width, large.height)),
		);

	/** Full of air, which gets out at its valve. */
	const airStick = picture("stick full of air", 92, 92, () =>
		[
			line("M6 60q-6 -8 4 -14t2 -14M26 88q8 6 14 -4t14 -2", "#6fa8d6", 6),
			line("M26 66L70 22", "#8a5a30", 22) + line("M56 36L72 20", "#8a5a30", 34),
			line("M26 66L70 22", "#b97d42", 15) + line("M56 36L72 20", "#b97d42", 27),
			line("M34 54L62 26M48 50L74 24", "#dba468", 4),
			line("M14 78L25 67", "#d9382f", 15) + line("M10 82L13 79", "#ff8a7a", 19),
		].join(""),
	);

	const pane = windowFrame({ width: 140, height: 150, sun: false, view: "hills", time: "night" });
	/** What can be seen of those who live there. */
	const behindPanes = (): Readonly<Record<string, Markup>> => ({
		// Somebody is at home, and has the lamp on.
		drawn:
			box(14, 14, 112, 122, "#FFE7A6") +
			disc(70, 66, 26, "#FFF6D8") +
			shape("M14 14H66Q62 78 14 136zM126 14H74Q78 78 126 136z", "#F7B877") +
			line("M70 14V136", "#fffaf0", 7),
		flowers:
			times(5, (i) => disc(18 + i * 26, 118 - (i % 2) * 9, 15, "#5fa860")) +
			times(5, (i) => disc(18 + i * 26, 112 - (i % 2) * 9, 8, i % 2 ? "#ffd45e" : "#ff8f9c")) +
			box(-4, 122, 148, 26, "#b5653f", 6),
		washing:
			[-40, 168].map((x) => box(x, 14, 12, 34, "#8a6242", 4)).join("") +
			line("M-34 26Q70 50 174 26", "#fbe3ca", 5),
	});
	/** Floor by floor, from above. Behind the last gap is the door. */
	const FLOORS = [
		["drawn", "washing", "flowers"],
		["", "door", ""],
		["flowers", "door", "drawn"],
		["", "door", ""],
	];

	/** Where the windows of each floor begin, from above. One looks up at the house: it gets narrower towards its roof. */
	const STOREYS = [322, 512, 716, 905];
	const nearing = (y: number) => 0.87 + (y - 280) / 3400;
	/** Somebody's window, `aside` from the middle of the house; its sides lean like the walls. */
	const seenFromBelow = (aside: number, y: number, body: Markup) => {
		const scale = nearing(y + 60);
		return `<g transform="matrix(${scale} 0 ${((aside + 70) / 3400).toFixed(3)} ${scale} ${450 + aside * scale} ${y})">${body}</g>`;
	};
	const ledge = (y: number) => {
		const half = 420 * nearing(y);
		return box(450 - half, y, 2 * half, 13, "#fbe3ca") + box(450 - half, y + 13, 2 * half, 8, "#d99f76");
	};

	const house = picture("house front", 900, 1700, () =>
		atTime(
			"night",
			[
				box(0, 0, 900, 1100, "#28336E"),
				hang(cloud({ width: 300, height: 130 }), 290, 92),
				times(16, (i) => disc((i * 331) % 900, 30 + ((i * 97) % 560), 3 + (i % 2), "#fff3c0")),
				shape("M82 200L122 150H778L818 200L850 296H50z", "#c0654a"),
				times(3, (row) => times(16, (i) => oval(75 + i * 50, 196 + row * 32, 24, 20, "#a9523b"))),
				shape("M85 286H815L916 1100H-16z", "#f2c49c"),
				times(60, (i) => {
					const y = 330 + ((i * 7) % 29) * 26;
					return box(450 + (((i * 211) % 760) - 380) * nearing(y), y, 40 + (i % 3) * 8, 15, "#e9b488", 3);
				}),
				box(50, 280, 800, 22, "#fbe3ca"),
				[474, 676, 884].map(ledge).join(""),
				FLOORS.flatMap((homes, row) =>
					homes.map((home, i) =>
						home === "door"
							? ""
							: seenFromBelow(i * 270 - 340, STOREYS[row] ?? 0, markup(pane) + (behindPanes()[home] ?? "")),
					),
				).join(""),
				box(0, 1096, 900, 604, "#cfc6bf"),
				line(
					times(10, (i) => `M${i * 100} 1112L${i * 118 - 80} 1700`),
					"#b9aea6",
					5,
				),
				box(0, 1090, 900, 18, "#a3988f"),
			].join(""),
			false,
		),
	);
	/** All that she can think of. */
	const keys = shining(
		picture(
			{ name: "keys on a nail", tells: true },
			170,
			160,
			() => hang(icon("old-key", 112), 74, 96) + hang(icon("key", 92), 106, 94) + disc(88, 26, 9, "#8a5a35"),
		),
		{ ...LAMPLIGHT, reach: 420 },
	);
	/** Stone round the door, a step below it and a small roof over it: it belongs to the house. */
	const porch = picture("porch", 300, 470, () =>
		[
			box(28, 92, 244, 364, "#fbe3ca", 6),
			times(7, (i) => box(28, 100 + i * 50, 30, 5, "#d9a884") + box(242, 100 + i * 50, 30, 5, "#d9a884")),
			box(50, 104, 200, 352, "#6f3528"),
			box(8, 450, 284, 20, "#b9aea6", 5),
			shape("M38 20H262L296 74H4z", "#c0654a"),
			times(8, (i) => oval(24 + i * 36, 72, 19, 13, "#a9523b")),
			line("M34 84L58 128M266 84L242 128", "#8a4a36", 10),
		].join(""),
	);
	/** She got so far by jumping: its bar gives way below her hands. */
	const BENT = [84, 88, 96, 112, 130, 138, 130, 112, 96, 88, 84] as const;
	const bar = BENT.map((y, i) => `${i ? "L" : "M"}${8 + i * 44.4} ${y}`).join("");
	const awning = picture("striped awning", 460, 180, () =>
		[
			times(10, (i) => {
				const [from, to] = [i, i + 1].map((at) => `${8 + at * 44.4} ${BENT[at]}`);
				const color = i % 2 ? "#fff6e4" : "#ee5a4c";
				return (
					shape(`M${44 + i * 37.2} 0h37.8L${to}L${from}z`, color) +
					oval(
						30 + i * 44.4,
						((BENT[i] ?? 0) + (BENT[i + 1] ?? 0)) / 2 + 6,
						22,
						18,
						i % 2 ? "#fff0d6" : "#d9473c",
					)
				);
			}),
			line(bar, "#8a5a2a", 19),
			line(bar, "#ffd27a", 12),
		].join(""),
	);
	/** It has been left on for her. */
	const doorLamp = shining(
		picture(
			"lamp over the door",
			90,
			64,
			() =>
				box(36, 0, 18, 14, "#5d4a3a", 4) +
				shape("M18 44Q20 12 45 12T72 44z", "#3f6f62") +
				shape("M24 44H66Q62 62 45 62T24 44z", "#FFF0B0"),
		),
		{ ...LAMPLIGHT, reach: 430, from: 0.2 },
	);
	/** From the balcony to the street, for those who live there and are small. */
	const slide = picture("slide from the balcony", 250, 420, () =>
		[
			line("M40 70V408M96 150V408", "#5b9be0", 12),
			line("M34 8Q40 150 104 250T236 396", "#b8532f", 62),
			line("M34 8Q40 150 104 250T236 396", "#ff8f5e", 48),
			line("M20 8Q26 156 92 262T228 408", "#ffc49a", 7),
		].join(""),
	);
	const curlers = picture("curlers", 150, 60, () =>
		[16, 54, 92]
			.map(
				(x, i) =>
					box(x, i % 2 ? 6 : 16, 42, 30, "#ff8fb0", 14) + box(x + 16, i % 2 ? 6 : 16, 8, 30, "#ffd0de"),
			)
			.join(""),
	);

	const sill = picture(
		"sill with flowers",
		176,
		44,
		() =>
			times(6, (i) => disc(20 + i * 27, 14 + (i % 2) * 5, 13, "#5fa860")) +
			times(6, (i) => disc(20 + i * 27, 9 + (i % 2) * 6, 6, i % 2 ? "#ffd45e" : "#ff8f9c")) +
			box(2, 20, 172, 24, "#b5653f", 5) +
			box(2, 20, 172, 7, "#d98a5f", 4),
	);
	/** There she wants to go: somebody has the light on. */
	const balconyDoor = shining(
		picture(
			"lit balcony door",
			150,
			186,
			() =>
				box(0, 0, 150, 186, "#fbe3ca", 6) +
				box(12, 12, 126, 174, "#ffe08a") +
				disc(75, 66, 34, "#fff6d0") +
				shape("M12 12H54Q46 100 12 168zM138 12H96Q104 100 138 168z", "#f08f5a") +
				line("M75 12V190M12 84H138", "#fffaf0", 7),
		),
		{ ...LAMPLIGHT, reach: 300 },
	);

	/** She comes home late. */
	const front = partlyLit(house, facade({ only: [], time: "night" }));

	/** Both hands are on the bar, and nothing is below her feet. */
	const hangs = handsOn(
		keeping(watching("up left", dangle({ face: "desperate" })), {
			legL: -62,
			legR: 18,
			lean: -3,
			head: -3,
			clings: true,
		}),
		{ left: [-42, 168], right: [182, 168] },
	);

	/** It has stood there longer than the house. */
	const pole = picture(
		"telegraph pole",
		92,
		130,
		() =>
			line("M2 34Q20 46 46 30T90 34", "#4b4f5c", 3) +
			box(39, 4, 14, 124, "#a8713f", 5) +
			box(42, 8, 4, 116, "#cf9a62", 2) +
			box(12, 22, 68, 10, "#8a5a30", 4) +
			box(18, 44, 56, 9, "#8a5a30", 4) +
			[16, 34, 58, 76].map((x) => disc(x, 18, 5, "#f4f1ec")).join("") +
			box(36, 76, 20, 24, "#fff3d8", 2) +
			line("M40 84h12M40 91h8", "#d9404a", 3),
	);

	return {
		row: {
			configId: 4252,
			levelName: "忘带钥匙",
			title: "门锁了！踩着这些东西，爬上三楼的阳台",
			time: 180,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		card: { at: [-60, 190], width: 680 },
		...itemScene(Level4252, {
			place: front,
			things: (acts) => [
				area("wall", 0, 80, 740, 640),
				// It has seen her forget them every night.
				thing("", icon("full-moon-face", 134)).at(236, 758).with(TallOnly),
				thing("", icon("black-cat", 66)).at(-306, -190),
				thing("", icon("t-shirt", 52)).at(-34, 470),
				thing("", icon("jeans", 52)).at(32, 468),
				thing("", balconyDoor).at(-270, 280).scaled(1.35),
				thing("keys", keys).at(-270, 326).scaled(1.15),
				person("nan", "man", { clothes: "tunic", top: "sky", face: "tired" }, { idle: wave() })
					.at(-276, 168)
					.scaled(0.68)
					.hidden(),
				// Half the house is awake.
				thing(
					"",
					halfOf(
						"neighbour",
						doll("old-woman", { clothes: "tunic", top: "pink", hat: curlers, face: "cross" }),
					),
				)
					.at(272, 34)
					.scaled(0.5),
				thing("", sill).at(278, -28),
				thing("hua_ti", slide).at(-222, -56),
				thing("", balcony({ width: 196, height: 112 })).at(-270, 196),
				thing("", porch).at(10, 3).scaled(1.15),
				thing("", doorLamp).at(-110, 130),
				twoLooks(
					"men",
					door({ width: 190, height: 340, color: "#c8402f" }),
					door({ width: 190, height: 340, color: "#c8402f", open: true }),
				)
					.at(10, -66)
					.scaled(1.15),
				thing("", awning).at(68, 184),
				thing("", icon("cat", 84)).at(250, 466),
				group(
					"daoju",
					STEPS.map(({ x, y }) => slotAt(x, y - 24, 92)),
				),
				person(
					"nv",
					"woman-red-hair",
					{ clothes: "overalls", top: "mint", shadow: false },
					{
						...acts("nv"),
						idle: posing(
							{ handL: [92, 256], handR: [118, 128], lean: 3, head: 4, legL: -8, legR: 12 },
							{ face: "worried", watches: "up left" },
						),
						jumps: hangs,
						arrives: posing(
							{ handL: [30, 60], handR: [58, 206], lean: -4, head: -4 },
							{ face: "shocked", looks: "left" },
						),
						climb: climb(),
						down: ail({ face: "dazed" }),
						slides: posing(
							{ handL: [120, 220], handR: [120, 220], lean: 8, legL: 50, legR: 60 },
							{ face: "shocked" },
						),
						lands: cheer(),
					},
				)
					.at(72, -226)
					.scaled(1.08),
			],
			tray: { columns: 8, cell: 84 },
			// A step can also be set against the house; what doesn't hold is only hers.
			onto: ["nv", "wall"],
			speaker: "nv",
			items: {
				ludeng: {
					look: small(streetLamp({ height: 170, on: true })),
					hint: "路灯给红发姑娘，当台阶",
					says: "踩着路灯，前途一片光明。",
				},
				// Its blade is in the wall.
				tieqiao: {
					look: turned(spade(), 180),
					hint: "铁锹给红发姑娘，插墙上踩",
					says: "一锹插墙上！房东别看。",
				},
				xiezi: { look: "running-shoe", hint: "跑鞋给红发姑娘，垫垫脚", says: "踩自己的鞋，不算踩别人。" },
				wuya: { look: crow(), hint: "乌鸦给红发姑娘，踩着上", says: "借你的背站一下……它骂我了。" },
				dianxiangan: {
					look: pole,
					hint: "电线杆给红发姑娘，踩着上",
					says: "电线杆！上面的小广告，我都会背了。",
				},
				kongtiao: {
					look: small(airConditioner()),
					hint: "空调给红发姑娘，踩着上",
					says: "邻居的空调，踩上去凉飕飕。",
				},
				qiuqian: {
					look: small(playTool({ style: "swing" })),
					hint: "秋千给红发姑娘，荡上去",
					says: "荡上去！呜——呼——差点荡回家乡。",
				},
				lvzhi: { look: "potted-plant", hint: "盆栽给红发姑娘，垫垫脚", says: "踩花盆……对不起，它说没事。" },
				laoshu: { look: "rat", hint: "老鼠给红发姑娘，它会爬墙", says: "老鼠带路！它比我先到家。" },
				paizi: { look: "placard", hint: "木牌给红发姑娘，先别看字", says: "牌子上写着：禁止攀爬。……" },
				she: { look: "snake", hint: "蛇给红发姑娘，它够长", says: "谢谢你，绳子！……你怎么有舌头？！" },
				shouji: {
					look: "mobile-phone",
					plays: phone({ face: "shocked" }),
					hint: "其他都踩完了，爬到阳台边，再给她手机",
					says: "喂？老公？……你在家？！",
				},
				men: { by: "tap" },
				keys: { by: "tap" },
				hua_ti: { by: "tap" },
				dianxian: {
					look: bareWire(),
					onto: "nv",
					plays: shake({ face: "dazed" }),
					says: "抓住这根线……滋滋滋滋！",
				},
				hongshu: {
					look: "roasted-sweet-potato",
					onto: "nv",
					plays: eat,
					says: "先吃口红薯补补……噗——崩飞了！",
				},
				mubang: { look: airStick, onto: "nv", plays: shock, says: "这根木棒……怎么是充气的？！" },
			},
			voices: { nv: "woman", nan: "man" },
			lines: {
				29: ["nv", "钥匙在玻璃里头！看得见，摸不着！"],
				30: ["nv", "滑梯？我爬了三次，滑下来三次！"],
				31: ["nv", "哇——！……我能再爬一次吗？"],
				28: ["nv", "这木棒，怎么轻飘飘的？"],
				27: ["nv", "红薯？吃多了会放炮的！"],
				26: ["nv", "这根线在冒火花！"],
				1: ["nv", "钥匙在家里，家在三楼。……爬！"],
				17: effect("fart", "4252_rocket"),
				18: effect("electric", "4252_wire"),
				20: ["nan", "你怎么从阳台进来？门没锁呀。"],
				21: ["nv", "……是往外拉的？"],
				23: ["nv", "这门我推了半天，推不开！"],
				24: ["nv", "到啦！……阳台门也锁着？叫谁来开？"],
				25: ["nv", "不用爬了，开门就行！"],
			},
		}),
	};
});
