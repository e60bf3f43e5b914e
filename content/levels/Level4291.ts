import type { Picture } from "../../engine";
import { Level4291 } from "../../game/subLevelCode4/Level4291";
import { cheer, dance, nod, posing, shake, shock, still } from "../kit/figures";
import { glow } from "../kit/gradients";
import { icon } from "../kit/icons";
import { bulb, onCord } from "../kit/onCord";
import { room } from "../kit/places";
import {
	at,
	box,
	dark,
	disc,
	drawing,
	faint,
	hang,
	line,
	picture,
	resized,
	shape,
	times,
} from "../kit/shapes";
import { effect } from "../kit/sounds";
import { door, nailFile, painting, windowFrame } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { moving, person, stages } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { thing } from "../scene/thing";
import { worker } from "../scene/worker";

export default level(Level4291, () => {
	const STRANDS = 10;
	/** Their arms are inside the rope. */
	const TIED = { handL: [84, 6], handR: [84, 6] } as const;
	/** From the strand that holds the knot outwards, so far down does each lie. */
	const WOUND = [60, 46, 74, 33, 88, 20, 102, 8, 115, -4] as const;
	/** The rope that is wound round both of them, with so many strands gone. The last one holds the knot. */
	const rope = (gone: number) =>
		picture(`rope ${gone}`, 400, 190, () => {
			const [bright, deep, edge] = ["#ecc78a", "#b98243", "#74481f"];
			const strands = WOUND.slice(0, STRANDS - gone).map((y, i) => {
				// Shoulders and hands are closer together than elbows.
				const narrow = y < 0 ? 22 : y < 15 ? 13 : y < 25 ? 6 : y > 100 ? 18 : y > 85 ? 8 : 0;
				// Wound by hand: no two lie alike. Each goes round both bellies, sinks in between them and is gone behind the backs.
				const slant = [0, 9, -8, -6, 7][i % 5];
				const way = `M${46 + narrow} ${y - 7 - slant}Q${50 + narrow} ${y + 6 - slant} 120 ${y + 12 - slant / 2}Q176 ${y + 12} 198 ${y}Q222 ${y + 12} 280 ${y + 12 + slant / 2}Q${350 - narrow} ${y + 6 + slant} ${354 - narrow} ${y - 7 + slant}`;
				return { y, slant, way, narrow };
			});
			const twist = ({ y, slant }: (typeof strands)[number]) =>
				times(18, (j) => {
					const x = 68 + j * 15.4;
					const sag = Math.abs(x - 198) < 16 ? 3 : x < 84 || x > 316 ? 6 : 11;
					return `M${x - 4} ${y + sag + ((x - 200) / 150) * slant + 4}l7 -8`;
				});
			return at(
				0,
				18,
				// It presses into their clothes.
				faint(0.3, strands.map(({ way }) => at(0, 7, line(way, "#2a1420", 13))).join("")) +
					strands
						.toReversed()
						.map((one) => line(one.way, edge, 14) + line(one.way, bright, 10) + line(twist(one), deep, 2.6))
						.join("") +
					// It turns away at their arms, and goes on behind them.
					strands
						.map(({ y, slant, narrow }) =>
							[
								[0.22, 56 + narrow, 344 - narrow],
								[0.16, 68 + narrow, 332 - narrow],
							]
								.map(([dark, left, right]) =>
									faint(
										dark,
										line(
											`M${46 + narrow} ${y - 10 - slant}L${left} ${y - slant}M${354 - narrow} ${y - 10 + slant}L${right} ${y + slant}`,
											"#4a2a12",
											13,
										),
									),
								)
								.join(""),
						)
						.join("") +
					(strands.length
						? [edge, bright]
								.map((color, i) =>
									line(
										"M206 68Q236 88 232 122M194 68Q166 92 172 128M200 64Q256 18 264 54Q262 80 204 70Q142 82 136 54Q144 18 200 64",
										color,
										i ? 9 : 14,
									),
								)
								.join("") +
							disc(200, 66, 18, edge) +
							disc(200, 66, 14, bright) +
							line("M190 58Q200 70 211 60M190 72Q201 80 210 72", deep, 3.5)
						: ""),
			);
		});
	/** It hangs round her neck. */
	const lens = picture(
		"lens on a ribbon",
		130,
		150,
		() =>
			line("M14 0Q30 24 64 34Q98 24 116 0", "#3f7fd0", 6) +
			disc(64, 36, 7, "#ffcf4a") +
			hang(icon("magnifying-glass-tilted-left", 74), 62, 70),
	);

	/** The only lamp hangs right over them. */
	const lampGlow = drawing({ name: "light under the bulb", shines: null, flies: true }, 900, 1100, () =>
		glow(450, 420, 430, 560, "#ffe3a1", 0.75),
	);

	const shard = picture(
		"shard",
		80,
		80,
		() => shape("M8 70L34 6L72 46L50 74z", "#c8744a") + shape("M34 6L72 46L46 40z", "#e59b6e"),
	);
	/** One tile has been put into the boards, and it has split. */
	const splitTile = picture(
		{ name: "split tile in the floor", flat: true },
		190,
		92,
		() =>
			shape("M38 12H184L172 90H4z", "#7a4226") +
			shape("M40 4H186L174 80H6z", "#d98a60") +
			shape("M40 4H186L185 10H37z", "#f0b08a") +
			line("M112 4L98 26L118 40L96 80M118 40L146 48L180 42M98 26L62 32L26 28", "#4a2617", 6),
	);
	/** One piece has jumped out. */
	const smashedTile = picture(
		{ name: "smashed tile", flat: true },
		190,
		92,
		() =>
			shape("M38 12H184L172 90H4z", "#7a4226") +
			shape("M40 4H186L174 80H6z", "#4a2f24") +
			shape("M40 4H104L90 26L58 32L24 28z", "#d98a60") +
			shape("M124 4H186L180 40L148 46L126 36z", "#c8744a") +
			shape("M18 40L56 44L84 80H6z", "#c8744a") +
			shape("M128 56L176 54L174 80H112z", "#d98a60"),
	);

	/** Outside the window: whoever sits on it has the sun behind him. */
	const twig = picture(
		{ name: "twig before the window", flat: true },
		104,
		44,
		() =>
			line("M102 30Q60 14 8 20M62 19L44 36", "#7a4a2c", 6) +
			shape("M10 20Q-2 8 4 0Q18 6 14 20zM46 34Q34 34 30 44Q46 46 48 36z", "#5f8f4a"),
	);

	const hole = picture({ name: "mouse hole", flat: true }, 100, 90, () =>
		shape("M4 90V50Q4 4 50 4T96 50V90z", "#3a2a2a"),
	);

	const chest = picture(
		"chest",
		220,
		200,
		() =>
			[8, 184].map((x) => shape(`M${x} 180h28l-5 20h-18z`, "#7a4a2c")).join("") +
			box(2, 14, 216, 172, "#a9673a", 8) +
			box(2, 100, 216, 8, "#8a5230") +
			shape("M14 0H206L220 16H0z", "#e0a169") +
			box(0, 14, 220, 8, "#c4824c", 4),
	);
	const shut = picture(
		"shut drawer",
		196,
		78,
		() => box(0, 0, 196, 78, "#d9955c", 6) + disc(98, 40, 10, "#7a4a2c"),
	);
	const pulled = picture(
		"pulled drawer",
		196,
		78,
		() =>
			box(0, 0, 196, 50, dark("#b5713f", 0.6), 6) +
			box(0, 44, 196, 34, "#e0a169", 6) +
			disc(98, 62, 8, "#7a4a2c"),
	);

	/** A bamboo tube in which a roll of paper glows; whoever blows on it has a flame. */
	const tinder = picture("tinder tube", 92, 92, () =>
		at(
			46,
			46,
			[
				shape("M0 -52Q20 -32 12 -18Q6 -10 0 -10Q-8 -10 -12 -18Q-18 -30 0 -52z", "#ff8a2a"),
				shape("M0 -36Q9 -24 6 -16Q0 -10 -6 -16Q-8 -24 0 -36z", "#ffe07a"),
				box(-9, -16, 18, 14, "#7a4a2c", 4),
				box(-15, -6, 30, 54, "#c9a24a", 7),
				box(-17, -6, 34, 9, "#8fae4a", 4),
				line("M-15 22H15", "#96752e", 5),
			].join(""),
			0.94,
			28,
		),
	);

	const looks: Readonly<Record<string, Picture>> = {
		niao: icon("bird", 78),
		laoshu: icon("rat", 92),
		jing: icon("magnifying-glass-tilted-left", 92),
		dao: icon("kitchen-knife", 92),
		zhijia: nailFile(),
		jiandao: icon("scissors", 92),
		huo: tinder,
		suipian: shard,
		ya: icon("tooth", 92),
	};

	/** Where the things work at the rope, one after the other. */
	const PLACES = Array.from({ length: STRANDS }, (_, i) =>
		thing(`pos${i + 1}`).at(-150 + ((i * 3) % STRANDS) * 34, -134 + (i % 3) * 22),
	);

	/** Rice in a leaf, and well tied up. */
	const ZONGZI = picture(
		"zongzi",
		150,
		140,
		() =>
			shape("M75 6Q86 6 142 112Q148 130 130 132H20Q2 130 8 112Q64 6 75 6z", "#8fa04a") +
			shape("M75 6Q86 6 142 112Q148 130 130 132H84z", "#75863a") +
			line("M34 66Q74 88 116 66M18 98Q74 122 132 98M75 10V130", "#d9483b", 8),
	);

	const gate = { width: 190, height: 350 };

	return {
		row: {
			configId: 4291,
			levelName: "松绑",
			title: "“绑匪”去吃饭了！用10样东西磨断绳子",
			time: 120,
			tipType: "E",
			state: 1,
		},
		card: { at: [-8, 10], width: 740 },
		...itemScene(Level4291, {
			place: room({ wall: "#7f8f86", floor: "#e3c39a", time: "dusk" }),
			things: (acts) => [
				motto("五花大绑", "old", 176),
				thing("window", windowFrame({ width: 200, height: 210, time: "dusk" })).at(-255, 330),
				thing("", twig).at(-208, 312).scaled(0.76),
				moving("men", door(gate), { "4291_12": still({ shows: door({ ...gate, open: true }) }) }).at(
					262,
					-100,
				),
				thing("", lampGlow).at(0, 60),
				thing("lamp", onCord(bulb)).at(0, 520),
				thing("", painting({ motif: "free", ground: "#5f9c8e", width: 150, height: 150 })).at(250, 340),
				thing("dong", hole).at(-318, -75),
				// In the end they stand on it.
				moving("difeng", splitTile, {
					"4291_10": shake({ shows: splitTile }),
					idle2: still({ shows: smashedTile }),
				}).at(-252, -376),
				person(
					"nan",
					"man",
					{ clothes: "shirt", top: "blue" },
					{
						...acts("nan"),
						idle: posing(
							{ ...TIED, handR: [52, 24], lean: -9, head: -7 },
							{ face: "tired", watches: "left", carries: true },
						),
						"4291_12": dance,
						stares: shock(),
						sniffs: posing({ ...TIED, lean: -9, head: -7 }, { face: "tearful", carries: true }),
					},
				)
					.at(70, -300)
					.scaled(1.3),
				person(
					"nv",
					"woman",
					{ clothes: "tshirt", top: "pink" },
					{
						idle: posing(
							{ ...TIED, handL: [108, 8], lean: 8, head: 6 },
							{ face: "angry", watches: "right", carries: true },
						),
						hopes: posing(
							{ ...TIED, handL: [108, 8], lean: 8, head: 6 },
							{ face: "friendly", carries: true },
						),
						"4291_12": cheer,
						stares: shock(),
					},
					{ tang: { holds: icon("candy", 84), holdsIn: "left" } },
				)
					.at(-78, -300)
					.scaled(1.3),
				stages("shenzi", STRANDS, rope).at(6, -216).scaled(1.37, 1.14),
				PLACES,
				person(
					"bang",
					"ninja",
					{ clothes: "tshirt", top: "black", holds: resized(ZONGZI, 1.25), holdsIn: "left" },
					{ idle: posing({ handL: [70, 60], handR: [20, 20] }, { face: "friendly", carries: true }) },
				)
					.at(258, -246)
					.hidden(),
				thing("chest", chest).at(262, -296),
				twoLooks("top", shut, pulled).at(262, -255),
				twoLooks("bottom", shut, pulled).at(262, -342),
				worker("work", new Level4291().config, looks),
			],
			// It ties them both.
			onto: ["shenzi", "nan", "nv"],
			speaker: "nv",
			tray: { y: -485 },
			items: {
				niao: {
					look: looks.niao,
					at: [-207, 348],
					hint: "窗外的小鸟拖到绳子上，它会啄",
					says: "啄绳子，别啄我！……谢谢。",
				},
				laoshu: {
					look: looks.laoshu,
					at: [-318, -70],
					hint: "她手里的糖拖到老鼠洞，再把老鼠拖到绳子上",
					says: "一颗糖，咬一根。它说很公道。",
				},
				hua: {
					look: "tulip",
					onto: ["nan", "shenzi"],
					plays: nod({ face: "straining" }),
					lands: { at: [-40, -372], size: 84, turned: 80 },
					hint: "郁金香给男的闻，等他打喷嚏",
					says: [["nan", "阿……阿嚏！！崩断了一根！"]],
				},
				jing: {
					look: lens,
					onto: ["shenzi", "nan", "window"],
					at: [-97, -26],
					hint: "窗外的鸟拖到绳子上，再把她胸前的放大镜也拖来",
					says: "太阳公公，往左一点点……糊了！",
				},
				dao: { look: looks.dao, hint: "菜刀拖到绳子上，小心手", says: "慢点切！这件衣服还能退。" },
				zhijia: {
					look: looks.zhijia,
					hint: "粉色指甲锉拖到绳子上，慢慢磨",
					says: "锉完绳子，顺便做个美甲。",
				},
				jiandao: {
					look: looks.jiandao,
					at: [262, -246],
					hint: "点开上面的抽屉，把剪刀拖到绳子上",
					says: "咔嚓！早说有剪刀啊！",
				},
				huo: {
					look: looks.huo,
					at: [262, -332],
					hint: "点开下面的抽屉，把火折子拖到绳子上",
					says: "小心火烛，也小心我！",
				},
				suipian: {
					look: looks.suipian,
					at: [-252, -366],
					hint: "锤子拖到左下裂开的地砖，再把碎片拖到绳子上",
					says: "碎碎平安，绳子也碎。",
				},
				ya: {
					look: looks.ya,
					at: [250, 340],
					hint: "右边墙上的大牙，拖到绳子上",
					says: "这牙口，比绑匪的好！",
				},
				tang: { look: "candy", onto: "dong" },
				top: { by: "tap" },
				bottom: { by: "tap" },
				chuizi: { look: "hammer", onto: "difeng" },
			},
			voices: { nv: "woman", nan: "man", bang: "man" },
			lines: {
				1: ["nv", "谁把我们捆成粽子了？"],
				2: ["nan", "是你报名的“双人密室”。"],
				3: ["nv", "那……谁报名解绳子？"],
				14: ["nan", "自由啦！走，去吃粽子！"],
				20: ["bang", "别走呀！我带粽子回来了！"],
				15: ["nv", "……这根绳子，谁来解？"],
				19: ["nv", "小鸟挡着太阳呢！先请它过来。"],
				21: ["nan", "别冲我来！我又不是钉子！"],
				22: ["nv", "都被绑着，谁有胃口吃糖！"],
				23: ["nan", "阿……阿……憋回去了。谁拿着花？"],
				16: effect("eat", "4291_gnaw"),
				18: effect("glass", "4291_smash"),
			},
		}),
	};
});
