import type { Picture } from "../../engine";
import { Level4155 } from "../../game/subLevelCode4/Level4155";
import { type Motions, shake, shock, sleep } from "../kit/figures";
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
	line,
	mirrored,
	oval,
	picture,
	shape,
	times,
} from "../kit/shapes";
import { effect } from "../kit/sounds";
import { cupboard } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { thing } from "../scene/thing";

const HANDS = Array.from({ length: 12 }, (_, i) => `s${i + 1}`);
const SKINS = ["#a8d8f5", "#b7e0a8", "#d7c0ee"];
/** A hand of somebody who can't be seen, out to the left or to the right. */
const hand = (skin: string, side: "left" | "right") =>
	picture(`small hand ${skin} ${side}`, 190, 130, () => {
		const drawn =
			["M190 65H92", "M76 88L38 102M62 73L18 79M62 56L18 49M76 40L38 26M96 40L78 10"]
				.map((d, i) => line(d, dark(skin, 0.2), i ? 25 : 52) + line(d, skin, i ? 18 : 45))
				.join("") + disc(82, 65, 33, skin);
		return side === "left" ? drawn : mirrored(190, drawn);
	});
/** What it holds is upright and over its palm. */
const reaching = (name: string, i: number, motions: Motions) => {
	const side = i < 6 ? "left" : "right";
	const held = [side === "left" ? -0.2 : 0.2, 0.1] as const;
	return animal(name, hand(SKINS[i % 3], side), { shadow: false, marks: false, hand: held }, motions)
		.size(190, 130)
		.at(side === "left" ? -245 : 245, 197 - (i % 6) * 96);
};
const planks = picture(
	"night floor",
	900,
	1700,
	() =>
		box(0, 0, 900, 1700, "#8a6f86") +
		times(
			12,
			(i) => box(0, i * 150, 900, 5, "#775d74") + box((i % 3) * 280 + 90, i * 150, 5, 150, "#775d74"),
		) +
		// Her rug, her slippers, and the moon that looks in through the window.
		oval(450, 790, 372, 400, "#7a5a86") +
		oval(450, 790, 340, 366, "#a77ca0") +
		`<ellipse cx="450" cy="790" rx="306" ry="332" fill="none" stroke="#c9a2bd" stroke-width="10" stroke-dasharray="26 20"/>` +
		[0, 1]
			.map((i) =>
				at(
					604 + i * 62,
					1142 - i * 14,
					box(0, 0, 50, 104, "#c9788f", 25) + box(6, 6, 38, 50, "#f0b3c0", 19) + disc(25, 46, 8, "#fff3dc"),
					1,
					8 + i * 10,
				),
			)
			.join("") +
		times(4, (i) =>
			at(200 + (i % 2) * 122, 70 + (i >> 1) * 132, faint(0.2, shape("M0 0H108L124 118H16z", "#cfe0ff"))),
		) +
		// A lamp by the bed is on.
		centred(
			450,
			700,
			700,
			[
				[0, "#ffe0a8", 0.62],
				[0.45, "#f0b890", 0.34],
				[1, "#4a3560", 0.6],
			],
			(fill) => box(0, 0, 900, 1700, fill),
		),
);
const bedstead = picture(
	"bed from above",
	340,
	760,
	() => box(0, 0, 340, 760, "#8a4f30", 26) + box(16, 24, 308, 716, "#fffaf0", 20),
);
const quilted = picture(
	"blanket from above",
	318,
	500,
	() =>
		box(0, 0, 318, 500, "#f28b74", 22) +
		box(0, 0, 318, 60, "#fff3dc", 22) +
		times(4, (y) => times(3, (x) => hang(icon("cherry-blossom", 56), 60 + x * 100, 130 + y * 100))),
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
/** What is poured into them can be given. */
const cupOf = (name: string, inside: string) =>
	picture(name, 80, 80, () => shape("M10 26H70Q68 70 40 70T10 26z", "#e6eef5") + oval(40, 26, 30, 9, inside));
const glassOf = (name: string, inside: string) =>
	picture(name, 80, 80, () => shape("M18 8H62L56 74H24z", "#d5e6f2") + shape("M24 18H56L52 66H28z", inside));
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
		const arm = "M120 118H66Q30 118 30 82T66 46H150";
		const fingers = [
			"M168 28L206 18",
			"M174 40L222 38",
			"M174 54L220 58",
			"M164 66L202 76",
			"M150 62L166 92",
		];
		const skin = SKINS[side === "left" ? 0 : 1];
		const drawn =
			cutTo(0, 0, 120, 150, line(arm, dark(skin, 0.2), 52) + line(arm, skin, 45)) +
			cutTo(120, 0, 120, 90, line("M-30 46H30", dark(skin, 0.2), 52) + line("M-30 46H30", skin, 45)) +
			fingers.map((d) => line(d, dark(skin, 0.2), 25) + line(d, skin, 18)).join("") +
			disc(158, 48, 31, skin);
		return side === "left" ? drawn : mirrored(240, drawn);
	});

const carton = picture(
	"milk carton",
	64,
	88,
	() =>
		shape("M6 28L18 6H46L58 28z", "#d7e6f2") +
		box(16, 0, 32, 10, "#5b8fd0", 3) +
		box(6, 28, 52, 58, "#ffffff", 4) +
		box(6, 72, 52, 14, "#5b8fd0", 4) +
		hang(icon("cow-face", 40), 32, 50),
);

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

export default level(Level4155, () => ({
	row: {
		configId: 4155,
		orderId: 9910,
		levelName: "床下有手",
		title: "床下伸出12只手！\n奶奶说：别怕，一只给一样",
		time: 180,
		tipType: "E",
	},
	card: { at: [0, 310], width: 640 },
	...itemScene(Level4155, {
		place: planks,
		things: (acts) => [
			// What a hand holds lies over its neighbour: above it on the left, below it on the right.
			[...HANDS.keys()]
				.sort((a, b) => (a < 6 || b < 6 ? a - b : b - a))
				.map((i) => reaching(HANDS[i], i, { ...acts(""), shakes: shake({ thing: null }) })),
			thing("bed", bedstead).at(0, 90),
			thing(
				"pillow",
				picture(
					"pillow",
					250,
					120,
					() => box(0, 0, 250, 120, "#cfe6f8", 40) + box(14, 10, 222, 84, "#e6f3fb", 34),
				),
			).at(0, 385),
			// All but her head is under the blanket.
			person(
				"ren",
				"old-woman",
				{ clothes: "tunic", top: "white", hair: "grey", shadow: false, face: "friendly" },
				{ sleeps: sleep(), shocked: shock() },
			).at(0, 2),
			thing("blanket", quilted).at(0, 0),
			animal("left", tucking("left"), { shadow: false, marks: false }).at(-170, 139).hidden(),
			animal("right", tucking("right"), { shadow: false, marks: false }).at(170, 139).hidden(),
			twoLooks(
				"drawer",
				cupboard({ width: 150, height: 110, drawers: true }),
				cupboard({ width: 150, height: 110, drawers: true, open: true }),
			).at(-280, 440),
			thing("rack", rack).at(268, 460),
			thing("cup", cupOf("empty cup", "#b9c6d6")).at(215, 420),
			thing("mug", glassOf("empty glass", "#b3c9dc")).at(320, 420),
			spilt("spilt kettle", icon("teapot", 90), "#c07a3a", -50),
			spilt("spilt pot", carton, "#ffffff", -125),
		],
		tray: { columns: 8, cell: 84 },
		speaker: "ren",
		onto: HANDS,
		items: {
			gloves: { look: "gloves", hint: "大半夜的，床底下多冷啊", says: "手冰成这样，你妈不说你？" },
			polish: { look: polish, hint: "是手，就爱美", says: "指甲都劈了，涂点红的，喜庆。" },
			ring: { look: "ring", hint: "给它说个对象", says: "单身吧？我给你介绍一只左手。" },
			yarn: { look: "yarn", hint: "让它帮忙绕毛线", says: "闲着也是闲着，帮我绕毛线。" },
			dumpling: {
				look: icon("dumpling", 84),
				at: [0, 440],
				hint: "点点枕头，底下藏着夜宵",
				says: "半夜饿了吧？韭菜馅的，趁热。",
			},
			envelope: { look: "red-envelope", hint: "过年没来的，补个红包", says: "过年不来，压岁钱给你留着呢。" },
			bandage: {
				look: "adhesive-bandage",
				hint: "摸黑爬出来，难免蹭破点皮",
				says: "破皮了也不吭声，傻孩子。",
			},
			tile: { look: "mahjong-red-dragon", hint: "它在等一张牌", says: "三缺一？早说啊，这张给你！" },
			tea: {
				look: cupOf("cup of tea", "#b5703a"),
				at: [215, 420],
				hint: "茶要先倒进杯子里",
				says: "端稳了，别抖。抖也吓不着我。",
			},
			milk: {
				look: glassOf("glass of milk", "#ffffff"),
				at: [320, 420],
				hint: "牛奶也倒进杯子里",
				says: "喝完牛奶早点睡，长指头。",
			},
			lotion: {
				look: icon("lotion-bottle", 84),
				at: [-280, 440],
				hint: "抽屉里有护手霜",
				says: "护手霜，一天三次，指缝也抹。",
			},
			homework: { look: "memo", hint: "让它写两个字，看它抖不抖", says: "这字抖的……是冷，还是不会写？" },
			pillow: { by: "tap" },
			drawer: { by: "tap" },
			"kettle>cup": {},
			"pot>mug": {},
			kettle: {
				look: icon("teapot", 90),
				at: [215, 500],
				says: "哎呀！烫着没有？！奶奶看看！",
			},
			pot: {
				look: carton,
				at: [320, 500],
				says: "哎呀！洒你一手！奶奶给你擦！",
			},
		},
		voices: { ren: "oldWoman", left: "monster" },
		lines: {
			1: ["ren", "又来了？别挤，排好队，一只一样！"],
			4: ["ren", "都走啦？……明晚早点来啊。"],
			19: ["left", "嘘……奶奶晚安。"],
			5: effect("whoosh", "4155_gone"),
			18: effect("pour", "4155_pour"),
		},
	}),
}));
