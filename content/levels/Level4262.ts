import { Level4262 } from "../../game/subLevelCode4/Level4262";
import {
	adore,
	dance,
	eat,
	FOLDED_ARMS,
	fret,
	type HeadName,
	hug,
	type Look,
	type Motion,
	motion,
	rage,
	shake,
	shock,
	sweat,
	swing,
	work,
} from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { room } from "../kit/places";
import { at, box, hang, line, markup, picture, shape, times } from "../kit/shapes";
import { SCREEN, shining } from "../kit/shining";
import { effect } from "../kit/sounds";
import { cupboard, door, windowFrame } from "../kit/things";
import { thought } from "../kit/thought";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { animal, moving, person, thermometer } from "../scene/people";
import { group, thing } from "../scene/thing";

/** Who is there, how he looks, and what he thinks of. */
const PEOPLE: readonly (readonly [HeadName, Look, IconName])[] = [
	["man-beard", { top: "red" }, "fork-and-knife-with-plate"],
	["woman-curly-hair", { top: "yellow" }, "musical-notes"],
	["old-man", { clothes: "tunic", top: "brown" }, "fire"],
	["woman", { clothes: "tunic", top: "pink" }, "paw-prints"],
	["boy", { top: "sky", build: "small" }, "joystick"],
	["woman-blonde-hair", { top: "purple" }, "shopping-bags"],
	["man-bald", { top: "green" }, "top-hat"],
];
/** Every other one sits up on the loft. */
const placeOf = (i: number): readonly [number, number] =>
	i % 2 ? [-300 + i * 54, 198] : [-276 + i * 58, -250];

/** Each has his own way of keeping warm, and none helps. */
const WARMING = [
	{ handL: [18, 66], handR: [26, 88], crouch: 8 },
	{ handL: [16, 168], handR: [16, 164] },
	{ ...FOLDED_ARMS, lean: 5 },
	{ handL: [74, 190], handR: [74, 190] },
] as const;
const freezes = (i: number): Motion =>
	motion(
		0.8,
		{ face: (["freezing", "fearful", "freezing", "scared"] as const)[i % 4] },
		(share, _, length) => ({
			...WARMING[(i * 3 + (i >> 2)) % 4],
			x: 3 * swing(share, length, 0.1, i / 7),
			head: (i % 3) * 7 - 7 + 1.5 * swing(share, length, 0.2),
		}),
	);

const loft = picture(
	"loft",
	480,
	450,
	() => box(0, 0, 480, 26, "#6d4526", 6) + line("M14 26V96L84 30M466 26V84L404 30", "#7d5230", 16),
);
/** Nobody falls out of bed. */
const rail = picture(
	"rail of the loft",
	480,
	92,
	() => times(9, (i) => box(10 + i * 56, 8, 11, 84, "#8a5a35", 4)) + box(0, 0, 480, 15, "#a06c40", 7),
);
/** Where the necks of the four are. */
const NECKS = [80, 196, 312, 428];
/** From one shoulder to the next, and down under each chin. */
const hem = NECKS.map((x, i) => `Q${x - 26} 26 ${x} 62Q${x + 26} 26 ${x + 58} ${i === 3 ? 34 : 20}`).join("");
/** The only one they have, round all four of them. */
const blanket = picture(
	"patchwork blanket",
	500,
	190,
	() =>
		shape(`M12 34${hem}Q506 100 494 168Q440 194 384 172T264 180T146 172T6 170Q-4 100 12 34z`, "#d9645a") +
		NECKS.map((x, i) =>
			[0, 1, 2, 3]
				.map((n) =>
					at(
						x + (n % 2 ? 27 : -27),
						n < 2 ? 92 : 138,
						box(-21, -17, 42, 34, ["#f2c25e", "#7fb6d6", "#f6e3c4"][(i + n) % 3], 6),
						1,
						n % 2 ? 9 : -9,
					),
				)
				.join(""),
		).join("") +
		// It hangs in folds between them, and each holds it shut.
		line("M138 26Q128 96 140 172M254 26Q264 96 252 176M370 26Q360 96 372 170", "#b24a44", 7) +
		line(NECKS.map((x) => `M${x} 64V112`).join(""), "#b24a44", 5) +
		line(`M12 34${hem}`, "#f3a08c", 8),
);
/** Its other side, round their backs. */
const collar = picture(
	"blanket behind their backs",
	530,
	200,
	() =>
		shape(
			"M8 190Q-6 70 60 34Q110 6 150 40Q200 8 262 36Q320 6 376 36Q430 2 478 40Q536 80 520 190z",
			"#a8433f",
		) + line("M20 96Q30 54 70 42M510 96Q500 54 466 46", "#f3a08c", 8),
);
/** It blows in under the door. */
const draught = picture(
	"draught",
	230,
	130,
	() =>
		line("M220 96Q150 112 96 92Q44 74 60 46Q78 26 92 48Q94 62 80 62", "#8fd0f2", 9) +
		line("M214 72Q176 76 150 60Q128 40 146 24Q164 14 170 34", "#c4e8fa", 8) +
		line("M216 114Q120 132 30 108", "#c4e8fa", 7) +
		hang(icon("snowflake", 32), 112, 24),
);
/** What the draught comes through: the sign tells whose room it is. */
const entrance = picture(
	"entrance",
	180,
	400,
	() =>
		markup(door({ width: 180, height: 400, color: "#8a5a35" })) +
		box(66, 262, 76, 76, "#e8f6ff", 12) +
		hang(icon("snowflake", 62), 104, 300),
);

export default level(Level4262, () => ({
	row: {
		configId: 4262,
		levelName: "雪山小木屋",
		title: "七个人冻得直抖！给每人一样想要的",
		time: 180,
		tipType: "E",
		lists: ["绝处逢生"],
	},
	...itemScene(Level4262, {
		place: room({ wall: "#a8733f", floor: "#7a5230", only: [], time: "night", ownLamp: true }),
		things: (acts) => [
			// There is no other light, and no warmth.
			thing(
				"",
				shining(windowFrame({ width: 170, height: 180, time: "night" }), { ...SCREEN, reach: 1350 }),
			).at(196, 470),
			thermometer("wenduji", 8).at(328, 245).scaled(0.85),
			thing("", cupboard({ width: 150, height: 190, color: "#b5773f" })).at(140, -35),
			thing("shou_bing", icon("video-game", 100)).at(140, 100),
			thing("men_kou", door({ width: 180, height: 400, color: "#8a5a35", open: true }))
				.at(295, 42)
				.scaled(0.86)
				.hidden(),
			moving("men", entrance, acts("men")).at(295, -130).scaled(0.86),
			thing("", loft).at(-135, -24),
			thing("", collar).at(-106, -92),
			PEOPLE.map(([head, look], i) =>
				person(`nv${i + 1}`, head, look, {
					idle: freezes(i),
					idle2: acts(`nv${i + 1}`).idle2,
					"4262_11": shock(),
				})
					.at(...placeOf(i))
					.scaled((look.build ? 0.92 : 0.72) * (i % 2 ? 0.88 : 1)),
			).reverse(),
			thing("", blanket).at(-106, -166).inSight(),
			thing("", rail).at(-135, 238).inSight(),
			person(
				"xiong",
				"man-bald",
				{
					animal: "polar-bear",
					skin: "grey",
					build: "fat",
					clothes: "tshirt",
					top: "orange",
					holds: icon("luggage", 150),
					holdsIn: "left",
				},
				{ idle: fret() },
			)
				.at(262, -425)
				.scaled(1.15)
				.hidden(),
			animal("qi_e", "penguin", { size: 270 }, { idle: shock() }).at(-215, -470).hidden(),
			group(
				"xiang_fa",
				PEOPLE.map(([, , of], i) => {
					const [x, y] = placeOf(i);
					return thing(`${i + 1}`, thought(of))
						.at(x + 8, i % 2 ? y + 304 : 108)
						.scaled(0.8);
				}),
				thing("8", draught).at(226, -200),
			),
		],
		tray: { columns: 5 },
		speaker: "nv1",
		items: {
			sweetPotato: {
				look: "roasted-sweet-potato",
				plays: eat,
				hint: "大胡子想抱个热乎的",
				says: [["nv1", "烤红薯！先抱着，再吃掉。"]],
			},
			tuoba: {
				look: "broom",
				lands: { at: [-214, 236], size: 130, turned: 20, on: "nv2" },
				plays: dance,
				hint: "卷头发的想动一动",
				says: [["nv2", "跳扫帚舞！出汗了！"]],
			},
			pepper: {
				look: "hot-pepper",
				lands: { at: [-160, -122], size: 62, on: "nv3" },
				plays: rage(),
				hint: "爷爷爱吃辣",
				says: [["nv3", "辣——！我感觉回到了二十岁！"]],
			},
			cat: {
				look: "cat",
				lands: { at: [-136, 262], size: 84, on: "nv4" },
				plays: hug(),
				hint: "姑娘想要个毛茸茸的暖炉",
				says: [["nv4", "猫咪暖手！它用我暖脚。"]],
			},
			videoGame: {
				look: "video-game",
				lands: { at: [-44, -152], size: 84, on: "nv5" },
				plays: work,
				hint: "小朋友想玩，可游戏机没电了",
				says: [["nv5", "手指都冒烟啦！"]],
			},
			receipt: {
				look: "receipt",
				lands: { at: [-12, 262], size: 72, on: "nv6" },
				plays: sweat(),
				hint: "买了那么多，账单来了会怎样？",
				says: [["nv6", "购物账单……好热，好热！"]],
			},
			hat: {
				look: "womans-hat",
				lands: { at: [72, 58], size: 112, on: "nv7" },
				plays: adore(),
				hint: "最凉的，是光光的头顶",
				says: [["nv7", "帽子！原来冷风是从上面进的！"]],
			},
			dian_chi: { look: "battery", onto: "shou_bing" },
			shu: {
				look: "books",
				onto: "men",
				lands: { at: [252, -98], size: 96 },
				plays: shake({ length: 0.5 }),
				hint: "门缝在漏风，谁最厚谁去堵",
				says: [["nv1", "《如何取暖》正好塞门缝！"]],
			},
		},
		voices: {
			nv1: "man",
			nv2: "woman",
			nv3: "oldMan",
			nv4: "girl",
			nv5: "boy",
			nv6: "woman",
			nv7: "man",
			xiong: "monster",
		},
		lines: {
			1: ["nv6", "暖气？这里只有“冷气”……"],
			9: ["xiong", "我订的是冷气房！怎么这么热？"],
			10: effect("wind", "4262_storm"),
			12: ["nv6", "……怪不得没有暖气！"],
			21: ["nv1", "这个不顶饿。"],
			22: ["nv2", "它不会陪我跳舞。"],
			23: ["nv3", "不辣，不要。"],
			24: ["nv4", "没有毛，不暖和。"],
			25: ["nv5", "这个不好玩！"],
			26: ["nv6", "看了也不出汗。"],
			27: ["nv7", "戴不到头上呀。"],
		},
	}),
}));
