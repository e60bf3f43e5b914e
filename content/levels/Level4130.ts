import { Level4130 } from "../../game/subLevelCode4/Level4130";
import { byHandle } from "../kit/byHandle";
import {
	adore,
	breathe,
	cheer,
	cry,
	eat,
	keeping,
	portrait,
	posing,
	shake,
	shiver,
	shock,
	sleep,
	still,
} from "../kit/figures";
import { lit } from "../kit/gradients";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { bathroom, livingRoom, wallOf } from "../kit/places";
import { at, box, disc, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { air, effect } from "../kit/sounds";
import { apron, basin, board, crack, cupboard, door, shelf, toilet, windowFrame } from "../kit/things";
import { level } from "../level";
import { grabber } from "../scene/grabber";
import { itemScene } from "../scene/itemScene";
import { on, wearing } from "../scene/landing";
import { motto } from "../scene/motto";
import { animal, moving, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { area, thing } from "../scene/thing";

export default level(Level4130, () => {
	const tiles = wallOf(bathroom({ only: [] }));
	/** It grows on him like a shaggy vest. */
	const moss = picture("moss", 190, 150, () => {
		const rows = [
			["#56733a", 112, 8],
			["#6a8a45", 76, 7],
			["#7f9f55", 40, 6],
		] as const;
		return rows
			.map(([color, low, many]) => {
				const wide = 168 / many;
				const tufts = times(many, (i) => `l${wide / 2} ${i % 2 ? 34 : 24}l${wide / 2} ${i % 2 ? -34 : -24}`);
				return shape(`M11 ${low}Q10 12 52 4Q95 20 138 4Q180 12 179 ${low}H11${tufts}z`, color);
			})
			.join("");
	});
	/** What still hangs out below an apron. */
	const tufts = picture("moss below an apron", 150, 44, () =>
		(
			[
				["#56733a", 42],
				["#7f9f55", 28],
			] as const
		)
			.map(([color, low], row) =>
				shape(
					`M${4 + row * 5} 2H${146 - row * 5}${times(11, (i) => `l-6 ${low - (i % 3) * 8}l-6 ${(i % 3) * 8 - low}`)}z`,
					color,
				),
			)
			.join(""),
	);
	const slippers = picture("slippers", 150, 44, () =>
		[10, 84]
			.map(
				(x) =>
					box(x, 4, 56, 36, "#e0568a", 16) +
					oval(x + 28, 13, 21, 8, "#7a2f4c") +
					box(x + 2, 18, 52, 21, "#ff7aa5", 10) +
					disc(x + 28, 25, 6, "#ffffff"),
			)
			.join(""),
	);
	const bow = picture("bow of a cat", 130, 60, () => hang(icon("ribbon", 56), 30, 28));
	/** Where the bow was tangled in its fur, nothing is left of that. */
	const shaved = picture(
		"bare skin of a cat",
		130,
		60,
		() =>
			shape(
				"M12 32L18 25L13 17L24 16L28 8L36 14L47 9L49 19L58 22L52 31L57 41L46 42L41 50L32 45L21 50L20 40z",
				"#f7b9a8",
			) + line("M22 26l6 5M36 20l5 6M34 40l7 3", "#e08f7e", 3),
	);
	const fur = picture(
		"heap of fur",
		120,
		60,
		() =>
			oval(60, 42, 56, 17, "#e39a3c") +
			line("M14 40q12-24 26-6t24-14t22 10t20 12M30 48q14-16 28-4t32 0", "#ffc66b", 6),
	);
	const bathSalt = picture(
		"jar of bath salt",
		100,
		130,
		() =>
			box(8, 26, 84, 100, "#d9f1fb", 16) +
			box(14, 52, 72, 68, "#ff9fc4", 12) +
			times(9, (i) => box(20 + (i % 3) * 23, 58 + Math.floor(i / 3) * 20, 12, 12, "#ffd3e4", 3)) +
			box(14, 4, 72, 28, "#b97a48", 8) +
			hang(icon("bathtub", 50), 50, 86),
	);
	const wheel = picture(
		"handwheel",
		90,
		120,
		() =>
			box(37, 40, 16, 80, "#aab6c2", 5) +
			disc(45, 45, 42, "#d8343f") +
			disc(45, 45, 29, "#dfeef2") +
			line("M45 6V84M6 45H84", "#d8343f", 11) +
			disc(45, 45, 11, "#8f1f2a"),
	);
	const stream = picture(
		{ name: "running water", flies: true },
		20,
		46,
		() => box(3, 0, 14, 46, "#6cc4f5", 7) + box(6, 4, 4, 36, "#ffffff", 2),
	);
	/** The baby, once it is rocked: it sleeps at once. */
	const inArms = picture(
		"baby in its arms",
		170,
		110,
		() => box(30, 34, 136, 66, "#ffcf4a", 33) + hang(portrait("baby", 92, { face: "calm" }), 48, 50),
	);
	/** He has brought a present. */
	const rattle = byHandle(
		picture("rattle", 70, 100, () =>
			at(
				70,
				100,
				line("M50 70V130", "#ffffff", 13) +
					disc(50, 130, 11, "#f0587a") +
					disc(50, 44, 40, "#ffcf4a") +
					shape("M10 44A40 40 0 0 1 90 44z", "#f0587a") +
					box(9, 38, 82, 12, "#ffffff", 5),
				0.7,
				180,
			),
		),
		0,
		-0.3,
	);
	/** The child sits as high as a nanny's chest. */
	const HIGH_CHAIR = picture(
		"high chair",
		230,
		350,
		() =>
			line("M62 150L30 340M168 150L200 340M48 262H182", "#b5713f", 17) +
			lit("#ffcf6b", (fill) => box(52, 8, 126, 150, fill, 30)) +
			lit("#e8a35c", (fill) => box(44, 140, 142, 34, fill, 12)),
	);
	const TRAY = picture("tray of a high chair", 210, 40, () =>
		lit("#f2b873", (fill) => box(2, 2, 206, 30, fill, 15)),
	);
	const inPair = picture("slippers on the floor", 150, 56, () => hang(slippers, 75, 30));
	const gap = (thing?: IconName) =>
		picture(
			`gap ${thing}`,
			150,
			130,
			() =>
				shape("M10 70L34 20L70 34L104 8L140 50L126 104L78 122L30 112z", "#b8694c") +
				line(
					"M28 44H132M13 70H132M28 96H124M58 32V42M102 14V42M78 46V68M120 46V68M52 72V94M96 72V94M74 98V118",
					"#8a4a36",
					5,
				) +
				(thing ? hang(icon(thing, 70), 76, 70) : ""),
		);

	return {
		row: {
			configId: 4130,
			levelName: "怪物当保姆",
			title: "怪物来应聘保姆！\n把它变温柔，再签合同",
			time: 180,
			tipType: "E",
		},
		card: { at: [60, 20], width: 660 },
		...itemScene(Level4130, {
			place: livingRoom({ width: 1500, only: [] }),
			opensAt: [0, 0],
			things: (acts) => [
				thing("", tiles).at(-770, 360),
				motto("美容院", "neon", -530),
				thing("", windowFrame({ width: 200, height: 220 })).at(560, 350),
				thing("", shelf({ width: 230, height: 120, rows: 1, goods: "none" })).at(-200, 330),
				thing("", board({ width: 110 })).at(-490, 80),
				moving("shui_chi", basin({ width: 200, height: 200 }), { shakes: shake() }).at(-600, -170),
				thing("water", stream).at(-564, -22).hidden(),
				thing("slt", wheel).at(-655, 62),
				moving("ma_tong", toilet({ width: 150, height: 200 }), {
					opens: shake(),
					open: still({ shows: toilet({ width: 150, height: 200, open: true }) }),
				}).at(-450, -170),
				twoLooks(
					"gui_zi",
					cupboard({ width: 190, height: 140, hung: true }),
					cupboard({ width: 190, height: 140, open: true, hung: true }),
				).at(330, 330),
				moving("lie_wen", crack({ width: 140, height: 130 }), {
					breaks: shake(),
					open: still({ shows: gap() }),
				})
					.at(427, 40)
					.scaled(0.8),

				person(
					"nz",
					"woman-red-hair",
					{ clothes: "tunic", top: "yellow", face: "scared" },
					{
						...acts("nz"),
						later: breathe({ face: "content" }),
						idle: posing(
							{ handL: [112, 60], handR: [24, 170], lean: 6, head: 4 },
							{ face: "fearful", watches: "down left" },
						),
						happy: breathe({ face: "happy" }),
						shocked: shock(),
						sleeps: sleep(),
					},
				)
					.at(318, -310)
					.scaled(1.15),
				thing("chair", HIGH_CHAIR).at(186, -322),
				person(
					"baby",
					"baby",
					{ build: "tiny", clothes: "overalls", top: "red", pose: "sits", shadow: false },
					{
						// He has found a friend.
						idle: posing({ handL: [118, 190], handR: [110, 150], head: 8 }, { face: "toothless" }),
						cries: cry(),
						sleeps: sleep(),
					},
				)
					.at(186, -330)
					.scaled(1.5),
				thing("tray of the chair", TRAY).at(186, -216),
				wearing(
					person(
						"mst",
						"man-curly-hair",
						{
							clothes: "trunks",
							bottom: "#56733a",
							skin: "blue",
							hair: "#5f7f3a",
							build: "fat",
							shoes: "none",
							face: "angry",
						},
						{
							...acts("mst"),
							idle: posing(
								{ handR: [98, 88], handL: [40, 40], lean: -13, head: -10 },
								{ watches: "down right", mouth: "grin", thing: rattle, carries: true },
							),
							stands: posing(
								{ handR: [92, 62], handL: [84, 52], lean: 2, head: 5 },
								{ watches: "down right" },
							),
							// Both hands below the child: its face is seen. It looks ahead, through its glasses.
							rocks: keeping(adore({ face: "calm", thing: null, look: { wears: inArms } }), {
								handL: [44, 56],
								handR: [10, 52],
								free: { fixed: true },
							}),
						},
						{
							comb: { head: "man", hair: "black" },
							toothbrush: { face: "cross" },
							calmer: { face: "plain" },
							kind: { face: "friendly" },
							ribbon: { wears: icon("ribbon", 100) },
							apron: { clothes: "apron", top: "pink", trim: "white", bottom: "purple" },
							duck: { holds: icon("duck", 110) },
							hat: { hat: icon("womans-hat", 170) },
							slippers: { shoes: "pink" },
						},
					)
						.at(-186, -400)
						.scaled(1.5),
					thing("moss", moss).at(0, 132).scaled(1.16),
					thing("tufts", tufts).at(0, 64).hidden(),
				),
				animal(
					"mao",
					"cat",
					{ size: 170, wears: bow },
					{ shivers: shiver() },
					{ free: { wears: shaved } },
				).at(-290, -486),
				on("mao", area("bow", -325, -412, 90, 80)),
				thing("fur", fur).at(-380, -508).hidden(),
				area("both", 50, 0, 20, 20),
				grabber(),
			],
			speaker: "mst",
			items: {
				comb: {
					look: "hair-pick",
					at: [-250, 342],
					hint: "架子上的梳子给怪物",
					says: "梳开了！里面还有三只袜子。",
				},
				toothbrush: {
					look: "toothbrush",
					at: [-490, 130],
					plays: eat({ thing: icon("toothbrush", 105), sound: "brush" }),
					hint: "左边墙上的牙刷给怪物，再笑笑看",
					says: "刷断两把，牙终于是白的！",
				},
				foam: {
					look: icon("bubbles", 110),
					at: [-600, -70],
					hint: "浴盐拖到左边洗手池，点一下红阀门，泡泡给怪物",
					says: "洗干净了！原来这不是毛衣，是青苔！",
				},
				ribbon: {
					look: "ribbon",
					at: [-230, -486],
					hint: "地上的剃须刀给猫，再把蝴蝶结给怪物",
					says: "蝴蝶结！我妈也这么打扮我。",
				},
				apron: {
					look: apron(),
					at: [150, 450],
					hint: "墙上的粉围裙给怪物",
					says: "最大号？……刚好能系上！",
				},
				glasses: {
					look: "glasses",
					at: [420, 80],
					lands: { at: [0, 325], size: 130, on: "mst", part: "face" },
					plays: cheer({ thing: null }),
					hint: "地上的锤子拖到右边的墙缝，再把眼镜给怪物",
					says: "原来我瞪人，是因为近视！",
				},
				duck: {
					look: "duck",
					at: [-446, 10],
					hint: "地上的马桶吸拖到马桶，再把鸭子给怪物",
					says: "小黄……小灰鸭！宝宝会喜欢的。",
				},
				book: {
					look: "open-book",
					at: [-150, 342],
					plays: cry(),
					hint: "架子上的书给怪物，讲个故事",
					says: "小红帽……呜呜，大灰狼太惨了！",
				},
				hat: {
					look: "womans-hat",
					at: [330, 326],
					hint: "点开右边的吊柜，把帽子给怪物",
					says: "帽子一戴，我妈都想雇我！",
				},
				slippers: {
					look: inPair,
					at: [258, -482],
					plays: cheer({ thing: null }),
					hint: "地上的粉拖鞋给怪物，脚步轻点",
					says: "穿上拖鞋，楼下不报警了！",
				},
				contract: {
					look: "scroll",
					at: [-60, -470],
					plays: cheer,
					hint: "地上的合同给妈妈，签字！",
					says: [["nz", "录用！今晚就上班！"]],
				},
				salt: { look: bathSalt, at: [-560, -300], onto: "shui_chi" },
				// Where the water comes out is as good a place to turn it on.
				slt: { by: "tap", onto: ["slt", "shui_chi"] },
				hammer: { look: "hammer", at: [520, -330], onto: "lie_wen" },
				razor: { look: "razor", at: [-420, -440], onto: "mao" },
				"razor>mst": {},
				plunger: { look: "plunger", at: [-610, -440], onto: "ma_tong" },
				bow: { by: ["left", "up", "right", "down"] },
				gui_zi: { by: "tap" },
				men: {
					look: door({ width: 150, height: 320 }),
					at: [558, -5],
					plays: cry({ thing: door({ width: 90, height: 190 }) }),
					says: "夹到我手指头了！我不干了！呜——",
				},
			},
			voices: { mst: "monster", nz: "woman", mao: "animal" },
			lines: {
				23: ["mst", "光放水？我要洗香香的！"],
				22: ["mst", "这门会夹人！我最怕疼了！"],
				31: ["mst", "这不是胡子！剃不掉，只能洗！"],
				35: ["mst", "我抱着娃呢！请老板先签！"],
				34: ["mst", "都洗干净了！眉毛留着，我还要用！"],
				32: ["mao", "喵！（蝴蝶结缠在毛里，扯着疼）"],
				33: ["nz", "门别动！上回还夹了人！"],
				1: ["mst", "我来应聘保姆！我最爱小孩……了！"],
				13: effect("pour", "4130_water"),
				14: effect("hit", "4130_wall"),
				15: ["nz", "别哭别哭！……谁来哄哄？"],
				17: air("4130_lullaby", "lullaby", "box"),
				18: effect("door", "4130_door"),
				19: effect("bubble", "4130_toilet"),
				20: ["nz", "三秒就睡着了？！……我哄了三小时！"],
				21: ["mst", "嘘……当妈的，三年没睡过整觉了。"],
			},
		}),
	};
});
