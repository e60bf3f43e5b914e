import { Level4245 } from "../../game/subLevelCode4/Level4245";
import {
	adore,
	BEHIND,
	cheer,
	cry,
	dance,
	type HeadName,
	type Look,
	posing,
	rage,
	shock,
	walk,
	wave,
} from "../kit/figures";
import { fading } from "../kit/gradients";
import { type IconName, icon } from "../kit/icons";
import { stage } from "../kit/places";
import {
	at,
	box,
	disc,
	drawing,
	hang,
	line,
	markup,
	oval,
	picture,
	resized,
	shape,
	times,
} from "../kit/shapes";
import { air } from "../kit/sounds";
import { crate, dais, gardenHose, loudspeakerBox, tyre } from "../kit/things";
import { binBag, vacuumCleaner } from "../kit/things/cleaners";
import { lampshade } from "../kit/things/lampshade";
import { toned } from "../kit/toned";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";

import { thing } from "../scene/thing";

export default level(Level4245, () => {
	const MODELS: readonly HeadName[] = [
		"woman",
		"man-curly-hair",
		"woman-blonde-hair",
		"man-beard",
		"woman-red-hair",
		"man-bald",
		"woman-curly-hair",
		"man-blonde-hair",
		"old-woman",
		"man-white-hair",
	];
	const TOWELS = ["pink", "sky", "yellow", "white", "teal"] as const;
	const NAMES = ["nv", "1", "2", "3", "4", "5", "6", "7", "8", "9"];
	const hat = (name: IconName): Look => ({ clothes: "gown", top: "white", hat: icon(name, 170) });
	const worn = (name: IconName): Look => ({ clothes: "gown", top: "white", wears: icon(name, 130) });
	const SKIRT = [
		[80, 176, "#ff7aa5"],
		[125, 170, "#ffd166"],
		[170, 176, "#5bb4ec"],
		[58, 226, "#8fd06a"],
		[102, 232, "#b58ae8"],
		[148, 232, "#ff9e4f"],
		[76, 282, "#5bb4ec"],
		[125, 286, "#ff7aa5"],
		[174, 282, "#ffd166"],
	] as const;
	/** One of them has just burst. */
	const balloons = picture("dress of balloons", 250, 330, () =>
		[
			...SKIRT.map(([x, y, color]) => disc(x, y, 36, color) + oval(x - 12, y - 14, 8, 11, "#ffffff")),
			at(160, 210, markup(icon("collision", 100))),
		].join(""),
	);
	/** They shine, and creak. */
	const leather = toned(icon("jeans", 130), "#1f171b", 0.9);
	const SHOWN: Readonly<Record<string, Look>> = {
		feiji: hat("airplane"),
		huapeng: hat("potted-plant"),
		dengzhao: { clothes: "gown", top: "white", hat: lampshade() },
		qianbao: worn("purse"),
		piku: { clothes: "gown", top: "white", wears: leather },
		xichengqi: { clothes: "gown", top: "white", holds: vacuumCleaner(170, true) },
		yinxiang: { clothes: "gown", top: "white", wears: resized(loudspeakerBox(), 1.1) },
		chelun: { clothes: "gown", top: "white", wears: resized(tyre(), 1.6) },
		lajidai: { clothes: "gown", top: "black" },
		shuiguan: { clothes: "gown", top: "white", wears: resized(gardenHose(), 1.2) },
		qiqiu: { wears: balloons },
		dayi: { clothes: "robe", top: "brown" },
	};

	/** What should have been worn. */
	const parcel = picture("open parcel with clothes", 230, 210, () =>
		[
			at(6, 26, markup(icon("dress", 100))),
			at(120, 20, markup(icon("coat", 104))),
			at(62, 0, markup(icon("kimono", 110))),
			at(5, 100, markup(crate({ width: 220, height: 110 }))),
		].join(""),
	);
	const model = (i: number) =>
		person(
			NAMES[i],
			MODELS[i],
			{ clothes: i % 3 === 2 ? "robe" : "towel", top: TOWELS[i % TOWELS.length], build: "tall" },
			{
				idle: i
					? posing(...MANNERS[i % MANNERS.length])
					: posing(
							// One hand for the towel, the other one for the culprit.
							{ handL: [124, 226], handR: [10, 104], lean: 4, head: 6 },
							{ face: "wailing", watches: "up left" },
						),
				// Away from him, who praises her.
				poses: wave({ side: "left" }),
				fears: shock(),
				walks: walk(),
			},
			SHOWN,
		);

	/** What the road looks like just now. */
	const backdrop = drawing(
		"jam on the road",
		280,
		300,
		() =>
			line("M30 0V24M250 0V24", "#d9b46a", 5) +
			box(0, 20, 280, 14, "#8a5a35", 7) +
			box(10, 30, 260, 256, "#a9dcf0") +
			shape("M10 186Q80 150 150 176T270 160V216H10z", "#8fcf8a") +
			// The clothes are in the van, and the van is in the jam.
			box(10, 204, 260, 78, "#6f7890") +
			line("M14 244H266", "#dfe3ec", 4) +
			hang(icon("automobile", 62), 42, 206) +
			hang(icon("delivery-truck", 76), 52, 160) +
			hang(icon("taxi", 62), 238, 206) +
			hang(icon("bus", 70), 230, 160) +
			// The last one has its spare wheel on its back: here there is none any more.
			box(82, 236, 24, 40, "#2f3340", 8) +
			box(174, 236, 24, 40, "#2f3340", 8) +
			shape("M92 90Q94 76 108 76H172Q186 76 188 90L196 150H84z", "#d9463f") +
			shape("M102 96Q103 88 110 88H170Q177 88 178 96L182 132H98z", "#bfe6f5") +
			box(74, 142, 132, 112, "#e8584c", 16) +
			box(70, 236, 140, 20, "#8b94a3", 8) +
			box(80, 158, 14, 30, "#ffcf4a", 5) +
			box(186, 158, 14, 30, "#ffcf4a", 5) +
			disc(140, 190, 20, "#a9342f") +
			disc(140, 190, 8, "#5f6675") +
			box(0, 282, 280, 14, "#8a5a35", 7),
	);
	/** The curtain is too long: it lies on the step. */
	const folds = picture({ name: "foot of the curtain", furnishes: true }, 900, 70, () =>
		times(16, (i) =>
			shape(
				`M${i * 58 - 14} 0H${i * 58 + 62}Q${i * 58 + 78} 44 ${i * 58 + 24} ${58 + (i % 3) * 5}Q${i * 58 - 30} 44 ${i * 58 - 14} 0z`,
				i % 2 ? "#7c2f50" : "#8d3a5c",
			),
		),
	);
	/** Where the others wait, from the next one on: beside her, then up on the step, in one line and not in two rows. */
	const WAITING = [
		[-190, -140, 0.48],
		[-256, -178, 0.54],
		[-320, -132, 0.5],
		[-346, 52, 0.4],
		[-284, 70, 0.4],
		[152, 56, 0.38],
		[214, 71, 0.38],
		[276, 57, 0.38],
		[338, 72, 0.38],
	] as const;
	/** Each has a way of his own to stand about in a towel. */
	const MANNERS: readonly Parameters<typeof posing>[] = [
		[{ handL: BEHIND, handR: BEHIND, lean: 4 }, { watches: "right" }],
		[
			{ handL: [12, 100], handR: [16, 88], head: -6 },
			{ watches: "right", face: "alarmed" },
		],
		[
			{ handL: [70, 194], handR: [60, 60], lean: -4 },
			{ watches: "right", mouth: "small" },
		],
		[
			{ handL: [96, 176], handR: [44, 16], lean: 5, legR: 8 },
			{ watches: "right", face: "friendly" },
		],
		[
			{ handL: [66, 176], handR: [66, 176], head: 5 },
			{ watches: "right", face: "startled" },
		],
	];
	/** The white way on which they should walk, with lamps along its edges. */
	const runway = picture(
		"runway",
		1000,
		560,
		() =>
			box(0, 0, 1000, 560, "#4b3066") +
			shape("M330 0H720L1110 560H-60z", "#f3ecfa") +
			shape("M330 0H720L730 14H320z", "#ffffff") +
			times(
				10,
				(i) =>
					disc(322 - i * 32, 18 + i * 44, 9 + i, "#ffe08a") +
					disc(728 + i * 32, 18 + i * 44, 9 + i, "#ffe08a"),
			),
	);
	/** The light that should have fallen on a dress. */
	const beam = drawing("spotlight on her", 420, 1100, () =>
		fading(
			[
				[0, "#fff6d8", 0],
				[0.3, "#fff6d8", 0.36],
				[1, "#fff6d8", 0.2],
			],
			(fill) => shape("M180 0H240L410 1050Q210 1130 10 1050z", fill),
		),
	);

	/** He sees it before him already. */
	const sees = posing(
		{ lean: 4, head: 6, handL: [70, 44], handR: [98, 212], legL: 9 },
		{ mouth: "grin", watches: "left" },
	);

	return {
		row: {
			configId: 4245,
			levelName: "没衣服的时装周",
			title: "衣服没送到！抓到什么，就穿什么",
			time: 200,
			tipType: "E",
		},
		card: { at: [60, 120], width: 740 },
		...itemScene(Level4245, {
			place: stage({ without: ["footlights"], wall: "#a8324a", seed: 2 }),
			things: () => [
				thing("", dais({ width: 1000, color: "#8a63a8" })).at(0, 180),
				thing("", folds).at(0, 282),
				thing("", dais({ width: 1000, color: "#6f4b8e" })).at(0, -10),
				thing("", runway).at(0, -380),
				thing("", backdrop).at(-232, 394).scaled(0.95).inSight(),
				thing("lunzi", tyre()).at(-232, 356),
				thing("", beam).at(40, 290),
				WAITING.map(([x, y, size], i) =>
					model(i + 1)
						.at(x, y)
						// All of them look at her.
						.scaled(x > 40 ? -size : size, size)
						// The light falls on her alone.
						.tinted(y > 0 ? 0x8d7cab : 0xb0a0cc),
				).reverse(),
				person(
					"nan",
					"man-artist",
					{ clothes: "suit", top: "purple" },
					{
						idle: sees,
						raves: adore(),
						"4245_8_1": dance({ thing: null }),
						"4245_8_2": cheer({ thing: null }),
						"4245_12": cry(),
						"4245_14": rage(),
					},
				)
					.at(272, -300)
					.scaled(1.02),

				thing("bao_guo", parcel).at(-245, -395).hidden(),
				model(0).at(0, -296).scaled(1.36),
			],
			tray: { columns: 7, cell: 94 },
			onto: NAMES,
			speaker: "nan",
			items: {
				feiji: { look: "airplane", hint: "飞机给台上的模特，戴头上", says: "飞机帽！“诗和远方”！" },
				huapeng: {
					look: "potted-plant",
					hint: "盆栽给台上的模特，绿色时尚",
					says: "自然！清新！记得每天浇水。",
				},
				dengzhao: { look: lampshade(), hint: "橙色灯罩给台上的模特，会发光", says: "在发光！真的在发光！" },
				qianbao: { look: "purse", hint: "粉色钱包给台上的模特", says: "空钱包当衬衫？我感受到了：月底。" },
				piku: {
					look: leather,
					hint: "黑皮裤给台上的模特",
					says: "皮裤当围裙？腿往哪儿放，观众自己想！",
				},
				xichengqi: {
					look: vacuumCleaner(170, true),
					hint: "吸尘器给台上的模特，牵着走",
					says: "牵着吸尘器走秀！走到哪儿，干净到哪儿！",
				},
				yinxiang: {
					look: loudspeakerBox(),
					hint: "音箱给台上的模特",
					says: "会唱歌的裙子！……能换首歌吗？",
				},
				chelun: {
					look: tyre(),
					hint: "螺丝刀拖到背景上的大轮胎，再把轮胎给台上的模特",
					says: "圆！人生，就是一个圆！",
				},
				lajidai: { look: binBag(), hint: "黑色垃圾袋给台上的模特", says: "垃圾袋晚礼服！我出三百万！" },
				shuiguan: {
					look: gardenHose(),
					hint: "绿水管给台上的模特，绕脖子上",
					says: "水管项链！……它在滴水，它感动哭了！",
				},
				luosidao: { look: "screwdriver", onto: "lunzi" },
				"look at lunzi": { by: "tap", onto: "lunzi" },
				qiqiu: { look: "balloon", says: "气球做的裙子……啪！别拍！别拍！" },
				dayi: { look: "coat", says: "大衣？！普普通通的……大衣？！" },
			},
			voices: { nan: "man", nv: "woman" },
			lines: {
				26: ["nv", "大衣？太正常了，他会翻脸！"],
				1: ["nv", "衣服还堵在路上！怎么办？"],
				2: ["nan", "下一位！越怪越好！"],
				14: ["nan", "我的心碎了！今天不演了！"],
				16: ["nan", "天才！一百年没见过的天才！"],
				17: air("4245_radio", "gallop", "pluck"),
				18: ["nv", "衣服送到了……要不，当抹布？"],
				21: ["nan", "气球？一扎就爆，我心脏不好！"],
				22: ["nv", "好大的轮子！……拽不动。"],
				23: ["nan", "螺丝刀不是衣服！拆点大的来！"],
				24: ["nan", "我不上台！给模特穿！"],
				25: ["nan", "最后一位！还有没有更大、更圆的？"],
			},
		}),
	};
});
