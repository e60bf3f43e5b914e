import type { Picture } from "../../engine";
import { Level4240 } from "../../game/subLevelCode4/Level4240";
import { combined } from "../kit/combined";
import { cheer, dance, posing, shock, wave } from "../kit/figures";
import { fading } from "../kit/gradients";
import { type IconName, icon } from "../kit/icons";
import { laidOut } from "../kit/laidOut";
import { overHead } from "../kit/overHead";
import { waitingHall } from "../kit/places";
import { at, box, dark, disc, light, line, markup, picture, shape, times } from "../kit/shapes";
import { unlit } from "../kit/shining";
import { effect } from "../kit/sounds";
import { door } from "../kit/things";
import { toned } from "../kit/toned";
import { level } from "../level";
import { grabber } from "../scene/grabber";
import { person } from "../scene/people";
import { improves, spotScene } from "../scene/spotScene";
import { thing } from "../scene/thing";

export default level(Level4240, () => {
	const GUARD = { clothes: "uniform", top: "blue" } as const;
	const bronzeHorse = toned(icon("horse"), "#5f8f7a", 0.7);

	/** A brass plate with the outline of what belongs there. */
	const plate = (what: Picture) =>
		picture(
			{ name: `plate ${what.name}`, furnishes: true },
			58,
			50,
			() =>
				box(0, 0, 58, 50, "#b98a3c", 8) +
				box(4, 4, 50, 42, "#f3d792", 6) +
				at(12, 8, markup(toned(what, "#7a5526", 1)), 34 / Math.max(what.width, what.height)),
		);
	/** What stands there now, what belongs there, and its plate so far below. */
	const exhibit = (
		name: string,
		before: IconName | Picture,
		right: Picture,
		x: number,
		y: number,
		size = 100,
		below = 34,
	) => [
		thing("", plate(right)).at(x, y - below),
		improves(name, typeof before === "string" ? icon(before, size) : before, right).at(x, y),
	];

	const plinth = (width: number, height: number) =>
		picture(
			"plinth",
			width,
			height,
			() =>
				box(8, 14, width - 16, height - 14, "#f4efe6") +
				box(8, 14, 14, height - 14, "#ffffff") +
				box(0, 0, width, 20, "#d9cfc0", 4) +
				box(0, height - 16, width, 16, "#c9bdab", 4),
		);
	/** A glass case on a wooden cabinet. */
	const showcase = picture("showcase", 394, 390, () =>
		[
			box(0, 0, 394, 156, "#9fb8c4", 10),
			box(8, 10, 378, 146, "#b9ccd4", 6),
			line("M40 130L120 24M64 132L144 26", "#d6e3e8", 10),
			// What is shown stands on a board of its own.
			shape("M24 132H370L386 152H8z", "#8a6a4c"),
			box(0, 150, 394, 240, "#3f6a78", 8),
			box(0, 150, 394, 16, light("#3f6a78", 0.3), 6),
			box(12, 240, 370, 130, dark("#3f6a78", 0.2), 8),
		].join(""),
	);
	const frame = (width: number, height: number) =>
		picture(
			{ name: "gold frame", hangs: "on a nail", furnishes: true },
			width,
			height,
			() => box(0, 0, width, height, "#c9953b", 8) + box(14, 14, width - 28, height - 28, "#fff8e8", 4),
		);
	/** He has had a bite of everything, and hides nothing. */
	const thief = combined(
		icon("monkey", 252),
		[
			picture(
				"toothy grin",
				60,
				30,
				() =>
					shape("M4 4Q30 10 56 4Q50 28 30 28T4 4z", "#7a1f2e") +
					shape("M8 6Q30 12 52 6L48 15Q30 19 12 15z", "#ffffff"),
			),
			-46,
			15,
		],
		[icon("banana", 98), -70, -46],
		[
			picture(
				"paw round the banana",
				96,
				70,
				() =>
					line("M88 6Q80 44 44 44", "#6f4128", 24) +
					line("M88 4Q78 38 44 40", "#8a5634", 18) +
					times(4, (i) => line(`M${46 - i * 3} ${26 + i * 10}h-20`, i % 2 ? "#c98a62" : "#d79a72", 10)),
			),
			-42,
			-34,
		],
	);
	/** Whatever else has been moved, one sees him first. */
	const largeThief = picture("large thief", thief.width * 1.42, thief.height * 1.42, () =>
		at(0, 0, markup(thief), 1.42),
	);
	/** Light from a lamp under the ceiling; what stands before the wall is lit from so far below it. */
	const beam = (from: number) =>
		unlit(
			picture(`beam of a spotlight ${from}`, 380, 860, () =>
				fading(
					[
						[0, "#fff2b0", 0.34],
						[0.6, "#fff2b0", 0.16],
						[1, "#fff2b0", 0],
					],
					(fill) => {
						const half = (y: number) => 40 + (y * 150) / 800;
						return shape(`M${190 - half(from)} ${from}H${190 + half(from)}L380 800Q190 860 0 800z`, fill);
					},
				),
			),
		);
	const peel = picture(
		"banana peel",
		96,
		56,
		() =>
			shape(
				"M48 4Q60 12 62 26Q84 28 94 44Q74 50 56 38Q50 54 28 54Q30 42 38 34Q16 40 2 26Q20 16 38 20Q40 8 48 4z",
				"#ffd43b",
			) +
			shape("M62 26Q84 28 94 44Q76 44 56 34zM38 20Q20 16 2 26Q18 32 38 28z", "#fff0b0") +
			disc(48, 7, 5, "#7a5a2a"),
	);
	const tail = picture("monkey's tail", 120, 200, () =>
		line("M6 190Q90 190 84 110T100 30Q60 10 62 50", "#8a5634", 16),
	);

	const hall = { only: [], wall: "#c9d3c4", seed: 3 };

	/** The pride of the house, and the one piece that they couldn't reach. */
	const bones = picture("skeleton under the ceiling", 660, 290, () => {
		const [bone, pale, far] = ["#e9d9b4", "#fff6de", "#b9a98a"];
		const back = (x: number) =>
			92 + 26 * Math.sin((x - 170) / 62) * Math.exp((170 - x) / 260) - (x > 430 ? (x - 430) * 0.16 : 0);
		const leg = (x: number, color: string) =>
			line(`M${x} 112L${x - 34} 176L${x + 16} 222L${x - 6} 268`, color, 17) +
			line(`M${x - 6} 270H${x - 46}M${x - 6} 270L${x - 36} 284M${x - 6} 270H${x + 16}`, color, 10);
		const teeth = (x: number, y: number, count: number, long: number) =>
			times(count, (i) => shape(`M${x + i * 15} ${y}h12l-6 ${long}z`, "#ffffff"));
		return (
			line("M120 34V-420M300 96V-420M520 84V-420", "#b9b2a0", 5) +
			leg(452, far) +
			times(8, (i) => {
				const x = 232 + i * 21;
				const long = 64 + 44 * Math.sin(((i + 1) / 9) * Math.PI);
				return line(`M${x} ${back(x)}q24 ${long * 0.6} -12 ${long}`, i % 2 ? bone : pale, 9);
			}) +
			line("M246 150L262 178L232 190M232 190l-12 -8M232 190l-10 8", bone, 9) +
			shape("M392 84Q430 62 466 86L450 130Q424 146 404 126z", pale) +
			leg(418, bone) +
			times(26, (i) => {
				const x = 172 + i * 19;
				return disc(x, back(x), i < 15 ? 13 : 13 - (i - 14) * 0.8, i % 2 ? bone : pale);
			}) +
			shape("M30 132L146 106Q172 112 166 134Q110 164 44 156Q26 150 30 132z", bone) +
			teeth(46, 134, 6, -17) +
			shape("M6 92Q8 60 56 52Q84 30 132 36Q176 40 180 74Q180 108 150 112L130 100L22 112Q4 110 6 92z", pale) +
			teeth(24, 108, 7, 19) +
			disc(122, 60, 17, "#5f5648") +
			shape("M62 70L92 58L90 84z", "#8a7d66") +
			disc(28, 78, 6, "#5f5648")
		);
	});

	return {
		row: {
			configId: 4240,
			levelName: "博物馆之夜",
			title: "猴子把展品玩坏了！换回13件，最后开门",
			time: 180,
			tipType: "E",
		},
		card: { at: [-20, -70], width: 700 },
		...spotScene(Level4240, {
			place: waitingHall({ ...hall, time: "night" }),
			things: [
				// It is morning when the door opens.
				thing("dawn", waitingHall(hall)).hidden(),
				// The lamp that was meant for the stone head shows who did it.
				thing("", beam(0)).at(-232, 130),
				// It hangs where only tall phones look.
				thing("", bones).at(-10, 690),
				thing("", frame(170, 150)).at(-275, 430),
				exhibit("hua_xiang", "banana", icon("framed-picture", 110), -275, 375, 110, 52),
				thing("", frame(170, 150)).at(-80, 430),
				exhibit("chuang_hu", "kite", icon("world-map", 110), -80, 375, 110, 52),
				thing("", frame(160, 150)).at(100, 462),
				exhibit("bj2", "basketball", icon("mantelpiece-clock", 120), 100, 402, 120),
				thing("", showcase).at(-176, 104),
				exhibit("beizi", "baby-bottle", icon("trophy", 96), -322, 152, 92, 36),
				exhibit("hua_ping", "coconut", icon("amphora", 96), -228, 152, 92, 36),
				exhibit("shu", "pizza", icon("scroll", 96), -134, 152, 92, 36),
				exhibit("zhuo_zi", "yo-yo", icon("crown", 96), -40, 152, 92, 36),
				improves("men", door({ width: 190, height: 400 }), door({ width: 190, height: 400, open: true })).at(
					275,
					-130,
				),
				thing("", plinth(140, 230)).at(52, -35),
				exhibit("long", "teddy-bear", icon("t-rex", 130), 52, 76, 130, 30),
				thing("wei_ba", tail).at(128, 10).scaled(-1.2, 1.2).hidden(),
				person(
					"guan_zhang",
					"old-man",
					{ clothes: "suit", top: "navy" },
					{ idle: wave(), "4240_15": shock() },
					{ hou_zi: { hat: overHead(icon("monkey-face", 240)) }, xiang_jiao: { holds: icon("banana", 110) } },
				)
					.at(262, -190)
					.scaled(0.95)
					.hidden(),
				thing("", plinth(100, 60)).at(2, -214),
				exhibit("shi_tou", "soccer-ball", icon("egg", 84), 2, -190, 84, 26),
				thing("", beam(326)).at(-232, 130),
				thing("", plinth(320, 70)).at(-200, -276),
				exhibit("chuang", largeThief, icon("moai", 290), -196, -250, 246, 34),
				thing("", peel).at(4, -290),
				thing("", peel).mirrored().at(325, -262),
				person(
					"nv1",
					"woman-curly-hair",
					{ clothes: "tunic", top: "pink", pattern: "dots" },
					{
						"4240_13": cheer(),
						"4240_14": dance(),
						later: posing(
							{ handL: [34, 120], handR: [66, 44], lean: -5, head: 3 },
							{ face: "friendly", watches: "left" },
						),
						idle: posing(
							{ handL: [152, 140], handR: [36, 190], lean: 4, head: 6 },
							{ face: "shocked", watches: "left" },
						),
						"4240_17": shock(),
					},
					{ mao_zi: { hat: icon("billed-cap", 140) }, yi_fu: { ...GUARD, pattern: undefined } },
				)
					.at(248, -304)
					.scaled(1.22),
				// Before her skirt, which would hide it.
				thing("", plinth(110, 60)).at(100, -276),
				exhibit("ma", "carousel-horse", toned(icon("horse", 104), "#5f8f7a", 0.7), 100, -252, 104, 26),
				grabber(),
			],
			tray: { columns: 7, cell: 96 },
			speaker: "nv1",
			spots: {
				1: {
					look: "moai",
					onto: "chuang",
					hint: "石像什么时候长出尾巴了？",
					says: "石像放回去！……猴子，你下来。",
				},
				2: { look: "amphora", onto: "hua_ping", hint: "椰子不是古董", says: "花瓶！里面还有半瓶香蕉汁。" },
				3: { look: "trophy", onto: "beizi", hint: "奶瓶可不是金杯", says: "金杯！我擦了三遍猴子毛。" },
				4: {
					look: "framed-picture",
					onto: "hua_xiang",
					hint: "画框里怎么是水果？",
					says: "名画回来了！可那根香蕉，有人出高价。",
				},
				5: { look: "scroll", onto: "shu", hint: "古书上怎么有芝士？", says: "古书！别闻，闻了会饿。" },
				6: {
					look: "mantelpiece-clock",
					onto: "bj2",
					hint: "墙上要挂能看时间的",
					says: "大钟！谁把篮球扣到墙上了？",
				},
				7: { look: "egg", onto: "shi_tou", hint: "圆的，可不是用来踢的", says: "恐龙蛋！它刚才进了两个球。" },
				8: { look: "crown", onto: "zhuo_zi", hint: "国王不玩溜溜球", says: "王冠！猴王，请您摘下来。" },
				9: {
					look: "world-map",
					onto: "chuang_hu",
					hint: "风筝糊的是什么纸？",
					says: "古地图！差点飞去大西洋。",
				},
				10: { look: "t-rex", onto: "long", hint: "这位恐龙太毛茸茸了", says: "恐龙！毛绒的请回家睡觉。" },
				11: {
					look: bronzeHorse,
					onto: "ma",
					hint: "这匹马，本来是青铜的",
					says: "青铜马！那匹木马上，有人投了币。",
				},
				12: {
					look: "billed-cap",
					onto: "nv1",
					hint: "保安得有个保安样",
					says: "帽子找到了，它拿去装花生。",
				},
				13: { look: laidOut(GUARD), onto: "nv1", hint: "睡衣不能值班", says: "制服！谁也看不出我睡着过。" },
				14: { look: "key", onto: ["men", "nv1"], hint: "都归位了，再开门", says: "馆长早！昨晚……很安静！" },
			},
			voices: { nv1: "woman", guan_zhang: "oldMan" },
			lines: {
				22: ["nv1", "还没换完！馆长就在门外！"],
				1: ["nv1", "我就闭了一下眼……这是谁干的？！"],
				2: ["nv1", "地上有香蕉皮！馆长马上到，快换回来！"],
				17: ["guan_zhang", "这是博物馆，还是动物园？！"],
				18: ["guan_zhang", "一件不少！很好，奖励你一根香蕉！"],
				19: ["nv1", "馆长……您后面那条，是领带吗？"],
				21: ["guan_zhang", "……吱？"],
				20: effect("zip", "4240_uniform"),
			},
		}),
	};
});
