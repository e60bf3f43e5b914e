import { Label } from "../../engine";
import { Level4036 } from "../../game/subLevelCode4/Level4036";
import { combined } from "../kit/combined";
import { faced } from "../kit/faced";
import { ail, breathe, laugh, watching } from "../kit/figures";
import { lit } from "../kit/gradients";
import { icon } from "../kit/icons";
import { studio } from "../kit/places";
import {
	at,
	box,
	dark,
	disc,
	drawing,
	faint,
	hang,
	light,
	line,
	oval,
	picture,
	shape,
	stand,
	times,
} from "../kit/shapes";
import { cover, cupboard, fridge, jar, signboard, table } from "../kit/things";
import { toque } from "../kit/things/toque";
import { level } from "../level";
import { itemScene, slotAt } from "../scene/itemScene";
import { animal } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { nearer } from "../scene/tall";
import { area, group, thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";
import { words } from "../scene/words";

/** How the edge of a slice looks: smooth, in waves, running down, or in lumps. */
type Edge = "smooth" | "waves" | "drips" | "lumps";

export default level(Level4036, () => {
	const EDGES: Record<Edge, (color: string) => string> = {
		smooth: () => "",
		waves: (color) => times(8, (i) => oval(20 + i * 27, 28, 17, 12, i % 2 ? color : dark(color, 0.12))),
		drips: (color) => [34, 92, 130, 196].map((x, i) => box(x, 18, 22, 22 + (i % 2) * 9, color, 10)).join(""),
		lumps: (color) =>
			times(7, (i) => disc(22 + i * 31, 19, 17, i % 2 ? dark(color, 0.14) : light(color, 0.16))),
	};
	/** A slice of the burger. */
	const layer = (color: string, edge: Edge = "smooth") =>
		picture(
			`layer ${color} ${edge}`,
			230,
			50,
			() => box(0, 3, 230, 33, color, 15) + EDGES[edge](color) + box(16, 8, 198, 6, "#ffffff55", 3),
		);
	/** It lies on a plate, with its soft side up. */
	const BUN = picture(
		"lower half of a bun",
		260,
		60,
		() =>
			shape("M0 44H260Q250 60 214 60H46Q10 60 0 44z", "#dfe6f2") +
			box(0, 42, 260, 7, "#ffffff", 3) +
			shape("M8 14Q6 48 62 48H198Q254 48 252 14z", "#c9762c") +
			shape("M8 14Q8 40 62 40H198Q252 40 252 14z", "#e39a48") +
			shape("M22 24Q34 36 70 36H120Q60 32 40 22z", "#f6bd75") +
			oval(130, 14, 122, 13, "#f0c37c") +
			oval(130, 13, 114, 10, "#fff0cf") +
			times(11, (i) => oval(38 + i * 18, 9 + ((i * 5) % 3) * 4, 5, 2, "#ecc68c")),
	);

	/** Somebody's socks have lain on what is in it. */
	const smelly = picture(
		"smelly burger",
		380,
		260,
		() =>
			hang(BUN, 190, 130) +
			faint(0.6, line("M36 136q-22 -26 0 -52t0 -52M344 136q22 -26 0 -52t0 -52", "#9a8f5a", 7)) +
			[
				[12, 70],
				[60, 40],
				[320, 34],
				[366, 84],
			]
				.map(([x, y]) => hang(icon("fly", 40), x, y))
				.join(""),
	);

	/** On her toes, with both paws up: she only just sees over the table. */
	const standing = (mood: Parameters<typeof faced>[1]) =>
		faced(
			drawing(
				"otter on her toes",
				240,
				430,
				() =>
					at(
						0,
						90,
						shape("M140 318Q222 330 238 226Q214 258 176 262Q150 268 132 280z", "#6d4029") +
							// Both arms come from behind the shoulders, and end in paws with short fingers.
							line("M104 176Q42 176 16 112M138 176Q196 172 224 104", "#8a5636", 34) +
							line("M96 166Q50 164 26 116M146 166Q188 160 214 108", "#ad7549", 9) +
							disc(14, 104, 19, "#6d4029") +
							disc(226, 96, 19, "#6d4029") +
							line("M4 92L-1 82M14 88V76M24 92L29 82M216 84L211 74M226 80V68M236 84L241 74", "#6d4029", 10) +
							oval(88, 330, 30, 11, "#6d4029") +
							oval(154, 330, 30, 11, "#6d4029") +
							lit("#9a6340", (fill) =>
								shape("M64 328Q30 210 72 134Q120 96 168 134Q210 210 178 328Q120 342 64 328z", fill),
							) +
							lit("#ecc397", (fill) =>
								shape("M86 322Q62 220 92 162Q120 142 148 162Q178 220 156 322Q120 332 86 322z", fill),
							) +
							line(
								"M92 190l8 12l6 -12M128 214l8 12l6 -12M98 252l8 12l6 -12M130 282l8 12l6 -12",
								"#c9986a",
								4,
							) +
							disc(62, 44, 15, "#6d4029") +
							disc(176, 44, 15, "#6d4029") +
							faint(0.4, oval(119, 138, 50, 12, "#4a2a1a")) +
							lit("#9a6340", (fill) => oval(119, 78, 70, 58, fill)) +
							oval(119, 104, 42, 30, "#f0cfa4") +
							oval(119, 84, 13, 9, "#3a2320") +
							line("M70 98L40 92M70 108L42 112M168 98L198 92M168 108L196 112", "#f0cfa4", 3),
					) + hang(toque, 119, 74, 0.92),
			),
			mood,
			-8,
			47,
			7,
			-1,
			0.8,
		);
	/** After seventeen layers nobody stands. */
	const FULL = combined(icon("otter", 280), [toque, -70, 96, 0.76]);

	/** What all of them see of her at home. */
	const live = picture(
		"phone that films",
		88,
		146,
		() =>
			line("M44 120L22 144M44 120L66 144", "#2b2f52", 8) +
			box(0, 0, 88, 128, "#2b2f52", 12) +
			box(7, 8, 74, 112, "#ffe3b0", 6) +
			hang(icon("otter", 66), 44, 84) +
			box(12, 14, 34, 14, "#f0464d", 6) +
			hang(icon("red-heart", 18), 66, 24) +
			hang(icon("red-heart", 13), 60, 44),
	);
	/** Who likes it how it smells. */
	const flies = (...places: readonly (readonly [x: number, y: number, turn: number])[]) =>
		places.map(([x, y, turn]) => at(x, y, hang(icon("fly", 30), 0, 0), 1, turn)).join("");
	const SOCKS = drawing(
		"smelly socks",
		130,
		110,
		() =>
			faint(0.5, line("M46 30q-8 -7 0 -14t0 -14M84 30q8 -7 0 -14t0 -14", "#9a8f5a", 5)) +
			hang(icon("socks", 84), 65, 68) +
			flies([16, 34, -30], [114, 46, 40]),
	);
	/** Earth and a smell cling to its foot. */
	const uncut = drawing(
		"smelly mushroom",
		120,
		170,
		() =>
			faint(0.5, line("M20 166q-8 -8 0 -16t0 -16M100 166q8 -8 0 -16t0 -16", "#9a8f5a", 5)) +
			flies([8, 126, 20], [114, 122, -40]) +
			shape("M38 154Q35 170 46 166L53 170L61 165L69 170L75 165Q85 168 81 154z", "#5a4a2a") +
			hang(icon("brown-mushroom", 100), 60, 112),
	);
	const slices = picture(
		"slices of cheese",
		100,
		92,
		() =>
			["#e8a21c", "#f7b928", "#ffd04a"]
				.map((color, i) => at(0, 26 - 13 * i, shape("M6 34L50 12L94 34L50 56z", color)))
				.join("") +
			oval(38, 32, 7, 4, "#e8a21c") +
			oval(62, 38, 6, 3, "#e8a21c") +
			oval(54, 22, 5, 3, "#e8a21c"),
	);

	const veiledJar = picture(
		"jar under a cloth",
		150,
		140,
		() =>
			stand(jar({ width: 116, height: 128 }), 75, 140) +
			hang(cover({ width: 146, height: 84, color: "#d8323c" }), 75, 44),
	);

	/** Behind the burger: how high it shall be. */
	const mark = thing(
		"mark",
		picture(
			{ name: "mark", flat: true },
			300,
			40,
			() => line("M0 20H232", "#ffcf4a", 8) + box(232, 0, 68, 40, "#ffcf4a", 12),
		),
	)
		.at(4, 235)
		.holding(words("17", 30, [60, 36], "#4a2f7a").at(116, 1));

	/** What she has promised: a crown of bread is there, and below it only a dashed line in the air. */
	const PLANNED = drawing("burger that shall be", 290, 530, () => {
		const crown = "M8 112Q4 10 145 8Q286 10 282 112Q280 130 258 130H32Q10 130 8 112z";
		return (
			faint(0.3, shape("M20 120H270V480Q270 510 240 510H50Q20 510 20 480z", "#fff6df")) +
			`<g stroke-dasharray="26 18">${line("M20 140V480Q20 510 50 510H240Q270 510 270 480V140", "#c8642a", 9)}</g>` +
			shape(crown, "#c9762c") +
			lit("#eda24c", (fill) => shape("M8 100Q6 10 145 8Q284 10 282 100Q270 116 145 116T8 100z", fill)) +
			faint(0.75, shape("M34 70Q52 24 128 22Q84 36 62 78Q44 92 34 70z", "#ffd596")) +
			[
				[96, 52, -20],
				[140, 34, 4],
				[186, 46, 24],
				[228, 72, 34],
				[122, 82, -8],
				[174, 84, 14],
				[66, 90, -30],
			]
				.map(([x, y, turn]) => at(x as number, y as number, oval(0, 0, 10, 5, "#fff3d2"), 1, turn))
				.join("")
		);
	});

	/** The lamp under the ceiling shines on the table, where the burger grows. */
	const spotlit = picture("cone of light", 460, 700, () =>
		[0.09, 0.08]
			.map((strength, i) =>
				faint(strength, shape(`M${130 + i * 8} 0H${190 - i * 8}L${460 - i * 50} 700H${i * 50}z`, "#fff1c0")),
			)
			.join(""),
	);

	return {
		row: {
			configId: 4036,
			levelName: "水獭吃播",
			title: "叠一个全网最高的汉堡！\n17层自己找，臭的一层就砸锅",
			time: 180,
			tipType: "E",
		},
		card: { at: [40, -130], width: 700 },
		...itemScene(Level4036, {
			place: studio({ only: ["lights"], wall: "#cfe5e0", floor: "#e8b07a" }),
			things: () => [
				thing("", spotlit).at(-60, 112),
				thing("", signboard({ width: 310, height: 84, style: "wall" }))
					.at(-62, 504)
					.holding(
						thing("renqi").size(280, 60).tinted(0x7a4a21).with(Label, { text: "人气值：0万", size: 38 }),
					),
				twoLooks(
					"men",
					fridge({ width: 216, height: 430, color: "#fbf3e6" }),
					fridge({ width: 216, height: 430, color: "#fbf3e6", open: true }),
				).at(-262, 5),
				twoLooks(
					"guizi",
					cupboard({ width: 230, height: 180, doors: 2 }),
					cupboard({ width: 230, height: 180, doors: 2, open: true }),
				).at(245, 438),
				thing("tui", icon("poultry-leg", 120)).at(190, 438).hidden(),
				thing("ru", icon("cheese-wedge", 112)).at(-314, 264),
				area("gen", -208, 268, 110, 110),
				thing("", table({ width: 370, height: 120 })).at(-72, -290),
				twoLooks("gang", veiledJar, icon("jar", 130)).at(-44, -350).scaled(0.8),
				thing("plan", PLANNED).at(-30, 62).inSight(),
				mark,
				thing("", live).at(-208, -168),
				thing("lanzi", icon("basket", 150)).at(-290, -325).inSight(),
				twoLooks("hanbao1", BUN, smelly).at(-30, -212),
				// The next layer goes where it shall be, too.
				area("top", -30, 62, 150, 530),
				group("hanbao", ...Array.from({ length: 17 }, (_, i) => slotAt(0, i * 25 - 6, 90).size(230, 50))).at(
					-30,
					-172,
				),
				nearer(
					draggable(
						animal(
							"nv",
							standing("alarmed"),
							{},
							{
								idle: watching("up left", breathe()),
								// Too full to leave the plate.
								"4036_19": laugh({ shows: FULL }),
								sickened: ail({ shows: standing("sick") }),
							},
						),
						"nv",
						{ drag: { comes: true, inHand: 0.6 } },
					)
						.at(198, -418)
						.scaled(1.3),
					1.08,
				),
			],
			tray: { columns: 9, cell: 76 },
			onto: ["hanbao1", "top", "nv"],
			speaker: "nv",
			items: {
				rou: {
					look: "cut-of-meat",
					worn: layer("#8a4a2f", "lumps"),
					hint: "汉堡没它不行",
					says: "肉来了！欢迎一位观众……是我妈。",
				},
				shengcai: {
					look: "leafy-green",
					worn: layer("#7cc04f", "waves"),
					hint: "绿的垫一下",
					says: "加片菜叶，今天就算减肥了。",
				},
				ru: { by: "tap", says: "这么大一块！得先切一刀。" },
				"dao>ru": { look: "kitchen-knife" },
				nailao: {
					look: slices,
					at: [-314, 264],
					worn: layer("#ffc93c", "drips"),
					hint: "架子上那大块，用刀切开",
					says: "奶酪！别告诉隔壁老鼠。",
				},
				mogu0: {
					look: uncut,
					at: [-208, 287],
					says: "等等……脚丫子味？！蘑菇得先切根！",
				},
				wazi: {
					look: SOCKS,
					at: [-200, 326],
					onto: "lanzi",
					lands: { at: [-288, -286], size: 96 },
				},
				"dao>gen": {},
				mogu: {
					look: icon("brown-mushroom", 84),
					at: [-208, 258],
					worn: layer("#c98b6b", "lumps"),
					hint: "蘑菇：先把怪东西放进篮子，再切根",
					says: "蘑菇切干净了！……剩下的味道，算调料。",
				},
				shrimp: {
					look: "fried-shrimp",
					worn: layer("#ff9d5c", "lumps"),
					hint: "炸过的，翘尾巴",
					says: "虾说：我比你红。",
				},
				yu: { look: "fish", worn: layer("#7fb5d5"), hint: "会游的", says: "生鱼片……有点太完整了。" },
				xiangchang: {
					look: "hot-dog",
					worn: layer("#d1603d"),
					hint: "圆的里面夹个长的",
					says: "汉堡里夹热狗，谁是谁的晚饭？",
				},
				men: { by: "tap" },
				zhu: {
					look: "bacon",
					at: [-262, 140],
					worn: layer("#e5737a", "waves"),
					hint: "门后是冷库，第一格",
					says: "培根！拿出来时它还在打呼噜。",
				},
				luobo: {
					look: "carrot",
					at: [-262, 5],
					worn: layer("#ff8c2e"),
					hint: "冷库第二格，兔子也爱",
					says: "兔子点了个赞！",
				},
				pizza: {
					look: "pizza",
					at: [-312, -118],
					worn: layer("#f0b04a", "drips"),
					hint: "冷库最下面，圆的切成角",
					says: "披萨说它从没当过夹心。",
				},
				guizi: { by: "tap" },
				tui: { by: "tap", says: "带骨头的？塞不进去，切一下！" },
				"dao>tui": {},
				jitui: {
					look: "poultry-leg",
					at: [190, 422],
					worn: layer("#c47a3a"),
					hint: "柜子里的鸡腿太大，切一刀",
					says: "去骨鸡腿！骨头留给狗，狗关注了我。",
				},
				bingqilin: {
					look: "ice-cream",
					at: [300, 422],
					worn: layer("#fff0dc", "drips"),
					hint: "柜子里还有甜的",
					says: "冰淇淋：我不行了，快吃——我化了。",
				},
				gang: { by: "down" },
				huanggua: {
					look: "cucumber",
					at: [-44, -368],
					worn: layer("#4f9a4a", "lumps"),
					hint: "坛子上盖着布，往下一拉",
					says: "酸！酸到五官集合！",
				},
				hebaodan: {
					look: "cooking",
					worn: layer("#ffe27a", "drips"),
					hint: "锅里那个太阳",
					says: "流心的！流到我腮帮子里了。",
				},
				huasheng: {
					look: "peanuts",
					worn: layer("#b98a55", "lumps"),
					hint: "一剥两粒",
					says: "我胳肢窝有口袋，先存三颗。剩下的放！",
				},
				miantiao: {
					look: "spaghetti",
					worn: layer("#f5d27a", "waves"),
					hint: "长长的，绕一圈",
					says: "用面条捆一捆，抗震！",
				},
				nv: {
					worn: layer("#e0a050"),
					onto: ["hanbao1", "top"],
					hint: "还缺一层最可爱的：谁自己也想上去？",
					says: "再来一层：我！",
				},
			},
			voices: { nv: "girl" },
			lines: {
				31: ["nv", "这蘑菇根上，有股脚丫子味！"],
				1: ["nv", "家人们！今天\n叠十七层！我才\n一张桌子高！"],
				19: ["nv", "谢谢家人们！我开动啦！"],
				20: ["nv", "……嗝。明天播减肥。"],
				27: ["nv", "还差一层！\n上面的风景，\n真好吧……"],
				28: ["nv", "冰箱上什么味儿？\n苍蝇都来了！"],
				29: ["nv", "蘑菇根还是臭的！\n被袜子腌入味了。"],
				30: ["nv", "我要站在汉堡上，\n不是旁边！"],
				22: ["nv", "蘑菇上有双袜子！谁的？先放篮子里。"],
			},
		}),
	};
});
