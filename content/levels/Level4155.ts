import type { Picture } from "../../engine";
import { Level4155 } from "../../game/subLevelCode4/Level4155";
import { breathe, keeping, type Motion, type Motions, shake, shock, sleep, watching } from "../kit/figures";
import { centred } from "../kit/gradients";
import { icon } from "../kit/icons";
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
	resized,
	shape,
	times,
} from "../kit/shapes";
import { effect } from "../kit/sounds";
import { cupboard, kettle } from "../kit/things";
import { thermos } from "../kit/things/thermos";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { area, thing } from "../scene/thing";

export default level(Level4155, () => {
	const HANDS = Array.from({ length: 12 }, (_, i) => `s${i + 1}`);
	const SKINS = ["#79bdf0", "#8fd076", "#b794ea"];
	/** How the fingers of three hands lie: spread, beckoning, and begging; the thumb comes last. */
	const FINGERS = [
		["M76 88L38 102", "M62 73L18 79", "M62 56L18 49", "M76 40L38 26", "M96 40L78 10"],
		["M76 88Q44 104 34 88", "M62 76Q20 88 14 66", "M62 58Q22 56 20 34", "M76 42Q48 30 52 12", "M98 40L92 10"],
		["M78 90L46 108", "M62 78L20 96", "M60 62L8 66", "M70 46L26 34", "M94 38Q70 22 52 12"],
	] as const;
	const TIPS = [
		[
			[38, 102],
			[18, 79],
			[18, 49],
			[38, 26],
		],
		[
			[34, 88],
			[14, 66],
			[20, 34],
			[52, 12],
		],
		[
			[46, 108],
			[20, 96],
			[8, 66],
			[26, 34],
		],
	] as const;
	const SLEEVES = ["#f0b35a", "#e5748a", "#6aa5d8", "#8d78c9"];
	/** The hand of somebody who can't be seen, out to the left or to the right; no two are alike. */
	const hand = (i: number, side: "left" | "right") =>
		picture(`reaching hand ${i}`, 190, 130, () => {
			const skin = SKINS[i % 3];
			const way = (i * 2 + (i >> 2)) % 3;
			const wears = i % 4;
			const sleeve = SLEEVES[(i + 1) % 4];
			const cuff =
				wears === 0
					? // Furry as far as the wrist.
						line("M190 65H118", dark(skin, 0.16), 58) +
						shape("M124 36L102 44L116 54L98 65L116 76L102 86L124 94z", dark(skin, 0.16))
					: wears === 1
						? line("M190 65H130", sleeve, 62) +
							line("M176 36V94M152 36V94", "#fffaf0", 9) +
							line("M126 36V94", dark(sleeve, 0.2), 12)
						: wears === 2
							? [132, 156, 178].map((x, n) => disc(x, n % 2 ? 78 : 54, 8, dark(skin, 0.18))).join("")
							: line("M190 65H136", sleeve, 60) + line("M132 38V92", "#fffaf0", 15);
			const nails =
				wears === 1
					? ""
					: TIPS[way]
							.map(([x, y]) => disc(x, y, wears === 2 ? 7 : 6, wears === 2 ? "#4a3a5c" : "#fff3dc"))
							.join("");
			const drawn =
				// They hang a little above the carpet.
				faint(
					0.28,
					at(6, 13, ["M190 65H92", ...FINGERS[way]].map((d, n) => line(d, "#2c1c44", n ? 20 : 50)).join("")),
				) +
				["M190 65H92", ...FINGERS[way]]
					.map((d, n) => line(d, dark(skin, 0.34), n ? 25 : 52) + line(d, skin, n ? 18 : 45))
					.join("") +
				disc(82, 65, 33, skin) +
				// The lamp at the bed shines on their upper sides.
				at(
					0,
					-4,
					["M186 54H96", ...FINGERS[way]].map((d, n) => line(d, light(skin, 0.42), n ? 6 : 12)).join(""),
				) +
				line("M84 50Q70 64 84 82", dark(skin, 0.14), 5) +
				nails +
				cuff;
			return side === "left" ? drawn : mirrored(190, drawn);
		});
	/** What it holds is upright and over its palm. */
	const reaching = (name: string, i: number, motions: Motions) => {
		const side = i < 6 ? "left" : "right";
		const held = [side === "left" ? -0.2 : 0.2, 0.1] as const;
		return animal(name, hand(i, side), { shadow: false, marks: false, hand: held }, motions)
			.size(190, 130)
			.scaled([1.06, 0.92, 1.12, 0.96, 1.04, 0.9][(i * 5 + (i >> 2)) % 6])
			.turned([9, -12, 4, -7, 13, -3][(i + (i >> 1)) % 6])
			.at((side === "left" ? -1 : 1) * (230 + ((i * 7) % 5) * 6 - 8), 197 - (i % 6) * 96);
	};
	/** Her bedroom at night, with the head of the bed against the wall. */
	const WALL = 452;
	const nightRoom = picture(
		"night room",
		900,
		1700,
		() =>
			box(0, 0, 900, WALL, "#8f86b8") +
			times(13, (i) => box(i * 72 + 10, 0, 30, WALL, "#9c93c4")) +
			// The moon looks in.
			box(150, 60, 190, 240, "#f4ecdc", 12) +
			box(164, 74, 162, 212, "#2c3a6e", 6) +
			disc(270, 130, 30, "#fff0b8") +
			disc(256, 122, 26, "#2c3a6e") +
			[
				[190, 110],
				[214, 200],
				[292, 220],
				[196, 254],
			]
				.map(([x, y]) => disc(x, y, 4, "#fff6d8"))
				.join("") +
			box(240, 74, 10, 212, "#f4ecdc") +
			box(140, 296, 210, 18, "#f4ecdc", 6) +
			// A photograph of an old friend.
			box(572, 90, 150, 180, "#8a5a35", 8) +
			box(586, 104, 122, 152, "#f1dfc0", 4) +
			at(600, 140, markup(hand(2, "right")), 0.5) +
			box(0, WALL - 26, 900, 26, "#cfc3d8") +
			box(0, WALL, 900, 1700 - WALL, "#a8828a") +
			times(11, (i) => box(0, WALL + i * 62 + i * i * 6, 900, 5, "#8f6b76")) +
			times(11, (i) => box(((i * 317) % 800) + 40, WALL + i * 62 + i * i * 6, 5, 62 + i * 12, "#8f6b76")) +
			oval(450, 850, 420, 372, "#7d5f8f") +
			oval(450, 846, 412, 362, "#b58bb0") +
			`<ellipse cx="450" cy="846" rx="378" ry="328" fill="none" stroke="#d9b3cc" stroke-width="9" stroke-dasharray="26 20"/>` +
			// Only the lamp at her bed is on.
			centred(
				450,
				560,
				860,
				[
					[0, "#ffe2a6", 0.55],
					[0.4, "#f3b98c", 0.26],
					[0.7, "#5a4280", 0.35],
					[1, "#33265a", 0.7],
				],
				(fill) => box(0, 0, 900, 1700, fill),
			),
	);
	const [WOOD, DEEP] = ["#b06a3c", "#8a4f30"];
	/** One looks down on it from its foot. */
	const bedstead = picture(
		"bed from its foot",
		372,
		760,
		() =>
			shape("M16 190V52Q16 34 40 34H110Q186 -26 262 34H332Q356 34 356 52V190z", WOOD) +
			shape("M34 190V58H118Q186 4 254 58H338V190z", "#c98352") +
			box(20, 110, 332, 640, DEEP, 16) +
			box(30, 100, 312, 640, "#fffaf0", 18),
	);
	/** Some who are under it look out. */
	const footboard = picture(
		"foot of the bed",
		372,
		208,
		() =>
			box(24, 108, 324, 80, "#2c2140", 6) +
			[
				[82, 152],
				[158, 160],
				[226, 150],
				[292, 158],
			]
				.map(([x, y], i) =>
					[-12, 13]
						.map(
							(aside) =>
								oval(x + aside, y, 10, 12, "#fff6d0") +
								disc(x + aside + (i % 2 ? 3 : -3), y + 2, 5, "#2c2140"),
						)
						.join(""),
				)
				.join("") +
			shape("M6 128V32Q6 16 24 16H348Q366 16 366 32V128z", WOOD) +
			box(6, 18, 34, 186, DEEP, 8) +
			box(332, 18, 34, 186, DEEP, 8) +
			box(52, 34, 268, 78, "#c98352", 10) +
			disc(23, 20, 20, WOOD) +
			disc(349, 20, 20, WOOD),
	);
	const quilted = picture(
		"blanket from above",
		318,
		410,
		() =>
			box(0, 6, 318, 404, "#f28b74", 22) +
			// She is round under it.
			line("M74 70Q46 190 84 400M244 70Q272 190 234 400", "#d96f5c", 7) +
			times(3, (y) => times(3, (x) => hang(icon("cherry-blossom", 56), 60 + x * 100, 125 + y * 100))) +
			shape(
				"M0 26Q0 12 20 12Q80 22 110 8Q159 -6 208 8Q238 22 298 12Q318 12 318 26V58Q318 70 296 70Q159 52 22 70Q0 70 0 58z",
				"#fff3dc",
			) +
			line("M100 14Q94 36 104 54M218 14Q224 36 214 54", "#e6d2b0", 4),
	);
	/** Whoever wakes up thirsty has all at hand. */
	const rack = picture(
		"drinks by the bed",
		212,
		190,
		() =>
			box(0, 0, 212, 190, "#8a5a35", 10) +
			box(10, 10, 192, 88, "#6f4529", 6) +
			box(10, 108, 192, 70, "#6f4529", 6) +
			box(0, 94, 212, 14, "#c98752", 4) +
			box(0, 176, 212, 14, "#c98752", 4),
	);
	const boiling = resized(kettle(), 0.72);
	/** What is poured into them can be given; a tea bag is in the cup already. */
	const cupOf = (name: string, inside: string) =>
		picture(
			name,
			80,
			80,
			() =>
				shape("M10 26H70Q68 70 40 70T10 26z", "#e6eef5") +
				oval(40, 26, 30, 9, inside) +
				line("M46 26Q58 28 56 44", "#8a5a35", 3) +
				box(47, 43, 18, 18, "#5fae4a", 3),
		);
	const glassOf = (name: string, inside: string) =>
		picture(
			name,
			80,
			80,
			() => shape("M18 8H62L56 74H24z", "#d5e6f2") + shape("M24 18H56L52 66H28z", inside),
		);
	const polish = picture(
		"nail polish",
		90,
		90,
		() =>
			shape("M36 4H54L58 44H32z", "#3c3550") +
			box(20, 42, 50, 44, "#e5395f", 12) +
			box(28, 50, 9, 26, "#ff9db4", 4),
	);
	/** It comes from under the bed, and round its edge back onto the blanket. */
	const tucking = (side: "left" | "right") =>
		picture(`tucking hand ${side}`, 240, 150, () => {
			// The elbow sticks out beside the bed.
			const sleeve = "M150 118H78Q34 116 38 84Q44 48 118 46";
			const fingers = [
				"M168 28L206 18",
				"M174 40L222 38",
				"M174 54L220 58",
				"M164 66L202 76",
				"M150 62L166 92",
			];
			const [skin, cloth] = side === "left" ? [SKINS[0], SLEEVES[0]] : [SKINS[1], SLEEVES[1]];
			const drawn =
				cutTo(
					0,
					0,
					125,
					150,
					line(sleeve, dark(cloth, 0.25), 56) +
						line(sleeve, cloth, 48) +
						line("M16 92L34 98M24 112L42 108", dark(cloth, 0.2), 5) +
						line("M30 66Q46 36 110 32", light(cloth, 0.42), 7),
				) +
				line("M122 46H160", dark(skin, 0.34), 43) +
				fingers.map((d) => line(d, dark(skin, 0.34), 25)).join("") +
				line("M122 46H160", skin, 36) +
				fingers.map((d) => line(d, skin, 18)).join("") +
				disc(158, 48, 31, skin) +
				line("M128 34H166L200 15M178 34L216 32", light(skin, 0.42), 6) +
				line("M118 25V67", "#fffaf0", 15);
			return side === "left" ? drawn : mirrored(240, drawn);
		});

	/** None of her own hands looks out among the others. */
	const tuckedIn = (doing: Motion) => keeping(doing, { handL: [40, 60], handR: [40, 60] });

	/** What is poured straight over a hand runs down between its fingers. */
	const spilt = (name: string, from: Picture, color: string, turn: number) =>
		thing(
			name,
			picture(
				name,
				180,
				240,
				() =>
					at(90, 56, hang(from, 0, 0, 1.25), 1, turn) +
					shape(
						"M30 122Q54 106 90 118T152 126Q172 144 150 156Q142 196 132 156Q122 148 114 158Q106 226 94 160Q84 150 74 158Q68 206 56 156Q44 152 34 154Q10 146 30 122z",
						color,
					) +
					disc(62, 224, 9, color) +
					disc(152, 214, 8, color),
			),
		)
			.anchor(0.5, 0.3)
			.hidden();

	return {
		row: {
			configId: 4155,
			orderId: 9910,
			levelName: "床下有手",
			title: "床下伸出12只手！\n奶奶说：别怕，一只给一样",
			time: 180,
			tipType: "E",
			lists: ["绝处逢生"],
			state: 2,
		},
		card: { at: [0, 310], width: 640 },
		...itemScene(Level4155, {
			place: nightRoom,
			things: (acts) => [
				// The photograph on the wall.
				area("photo", 197, 670, 170, 200),
				// What a hand holds lies over its neighbour: above it on the left, below it on the right.
				[...HANDS.keys()]
					.sort((a, b) => (a < 6 || b < 6 ? a - b : b - a))
					.map((i) => reaching(HANDS[i], i, { ...acts(""), shakes: shake({ thing: null }) })),
				thing("bed", bedstead).at(0, 140),
				thing(
					"pillow",
					picture(
						"pillow",
						250,
						120,
						() => box(0, 0, 250, 120, "#cfe6f8", 40) + box(14, 10, 222, 84, "#e6f3fb", 34),
					),
				).at(0, 385),
				// Her head lies on the pillow, the blanket reaches to her shoulders.
				person(
					"ren",
					"old-woman",
					{ clothes: "tunic", top: "mint", hair: "grey", shadow: false, face: "friendly" },
					{
						idle: watching("down left", tuckedIn(breathe({ face: "friendly" }))),
						sleeps: tuckedIn(sleep()),
						shocked: tuckedIn(shock()),
					},
				)
					.at(0, -20)
					.scaled(1.16),
				thing("blanket", quilted).at(0, 24),
				thing("", footboard).at(0, -256),
				animal("left", tucking("left"), { shadow: false, marks: false }).at(-170, 139).hidden(),
				animal("right", tucking("right"), { shadow: false, marks: false }).at(170, 139).hidden(),
				twoLooks(
					"drawer",
					cupboard({ width: 150, height: 110, drawers: true }),
					cupboard({ width: 150, height: 110, drawers: true, open: true }),
				).at(-280, 418),
				thing("rack", rack).at(268, 460),
				thing("cup", cupOf("empty cup", "#b9c6d6")).at(215, 420),
				thing("mug", glassOf("empty glass", "#b3c9dc")).at(320, 420),
				spilt("spilt kettle", boiling, "#cfe9f7", -50),
				spilt("spilt pot", thermos, "#cfe9f7", -125),
			],
			tray: { columns: 8, cell: 84 },
			speaker: "ren",
			onto: HANDS,
			items: {
				gloves: { look: "gloves", hint: "手套给床下一只空手，别冻着", says: "手冰成这样，你妈不说你？" },
				polish: { look: polish, hint: "红指甲油给一只空手，手也爱美", says: "指甲都劈了，涂点红的，喜庆。" },
				ring: { look: "ring", hint: "戒指给一只空手，闪一闪", says: "单身吧？我给你介绍一只左手。" },
				yarn: { look: "yarn", hint: "毛线团给一只空手，别打结", says: "闲着也是闲着，帮我绕毛线。" },
				dumpling: {
					look: icon("dumpling", 84),
					at: [-108, 344],
					hint: "点一下枕头，把饺子给一只空手",
					says: "半夜饿了吧？韭菜馅的，趁热。",
				},
				envelope: {
					look: "red-envelope",
					hint: "红包给一只空手，它不会推",
					says: "过年不来，压岁钱给你留着呢。",
				},
				bandage: {
					look: "adhesive-bandage",
					hint: "创可贴给一只空手，吹一吹",
					says: "破皮了也不吭声，傻孩子。",
				},
				tile: {
					look: "mahjong-red-dragon",
					hint: "麻将牌给一只空手，它手痒",
					says: "三缺一？早说啊，这张给你！",
				},
				tea: {
					look: cupOf("cup of tea", "#b5703a"),
					at: [215, 420],
					hint: "水壶拖到下面的杯子，再把茶给一只空手",
					says: "端稳了，别抖。抖也吓不着我。",
				},
				water: {
					look: glassOf("glass of hot water", "#cfe9f7"),
					at: [320, 420],
					hint: "暖瓶拖到下面的玻璃杯，再把水给一只空手",
					says: "哪儿不舒服？多喝热水。",
				},
				lotion: {
					look: icon("lotion-bottle", 84),
					at: [-280, 418],
					hint: "点开床头左边的抽屉，护手霜给一只空手",
					says: "护手霜，一天三次，指缝也抹。",
				},
				homework: { look: "memo", hint: "纸和笔给一只空手，写作业啦", says: "这字抖的……是冷，还是不会写？" },
				pillow: { by: "tap" },
				drawer: { by: "tap" },
				photo: { by: "tap" },
				"kettle>cup": {},
				"pot>mug": {},
				kettle: {
					look: boiling,
					at: [215, 500],
					says: "哎呀！烫着没有？！奶奶看看！",
				},
				pot: {
					look: thermos,
					at: [320, 500],
					says: "哎呀！开水！奶奶给你吹吹！",
				},
			},
			voices: { ren: "oldWoman", left: "monster" },
			lines: {
				23: ["ren", "别掀被子，冷！"],
				25: ["ren", "那是老朋友，半夜老来讨饺子吃。"],
				24: ["ren", "今晚的枕头，怎么热乎乎的？"],
				22: ["ren", "整瓶给？那是开水！"],
				21: ["ren", "整壶给？会烫着手的！"],
				1: ["ren", "排好队，一只给一样！\n谁也别抢！"],
				20: ["ren", "渴了的别急，奶奶先倒杯里！"],
				4: ["ren", "都走啦？……明晚早点来啊。"],
				19: ["left", "嘘……奶奶晚安。"],
				5: effect("whoosh", "4155_gone"),
				18: effect("pour", "4155_pour"),
			},
		}),
	};
});
