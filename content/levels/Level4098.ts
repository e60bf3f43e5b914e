import { Align } from "../../engine";
import { Level4098 } from "../../game/subLevelCode4/Level4098";
import {
	cheer,
	comeIn,
	cry,
	give,
	greet,
	type HeadName,
	type Look,
	type Motions,
	posing,
	rage,
	type Stance,
	shock,
	talk,
	think,
	walkOff,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { oldStreet } from "../kit/places";
import { box, disc, hang, line, picture } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { meter, person } from "../scene/people";
import { thing } from "../scene/thing";

/** Whoever is in there is seen from the chest up, and from the knees down. */
const stall = picture(
	"door of a street toilet",
	250,
	330,
	() =>
		box(0, 0, 22, 330, "#8a5a35", 6) +
		box(228, 0, 22, 330, "#8a5a35", 6) +
		box(18, 90, 214, 180, "#e0a468", 8) +
		line("M62 94V266M106 94V266M150 94V266M194 94V266", "#c98752", 5) +
		hang(icon("restroom", 84), 125, 176) +
		disc(208, 186, 9, "#6b4a2c"),
);

const passer = (name: string, head: HeadName, look: Look, motions: Motions) =>
	person(name, head, look, { ...motions, come: comeIn({ length: 1.1 }), back: walkOff({ length: 1.1 }) })
		.at(140, -250)
		.hidden();

const listener = (head: HeadName, x: number, y: number, look: Look, stance: Stance) =>
	person(`listener ${x}`, head, look, { idle: posing(stance, { face: "laughing", looks: "left" }) })
		.at(x, y)
		.scaled(0.68);

export default level(Level4098, () => ({
	row: {
		configId: 4098,
		levelName: "中文十级",
		title: "他说中文没问题！\n把东西给他，听听街坊怎么说",
		time: 0,
		tipType: "E",
	},
	card: { at: [-70, 90], width: 620 },
	...itemScene(Level4098, {
		place: oldStreet({ without: ["jars"] }),
		things: (acts) => [
			meter("ProgressBar", 8, "hundred-points", { empties: true }).with(Align, { top: 130 }),
			// The whole street has come to listen.
			listener(
				"woman-curly-hair",
				112,
				-136,
				{ clothes: "frock", top: "rosy" },
				{ handL: [70, 190], handR: [16, 66], lean: -8 },
			),
			listener(
				"older-person",
				214,
				-172,
				{ clothes: "jacket", top: "grey" },
				{ handL: [18, 66], handR: [76, 44], head: 6 },
			),
			person(
				"guan_zhong3",
				"child",
				{ clothes: "tshirt", top: "yellow", build: "small" },
				{ idle: posing({ handL: [36, 128], handR: [62, 20], lean: 3 }, { face: "happy", watches: "left" }) },
				{ scj: { holds: icon("microphone", 100), holdsIn: "left" }, mhd: { hat: icon("top-hat", 130) } },
			)
				.at(320, -236)
				.scaled(0.84),
			person(
				"lao_wai",
				"man-blonde-hair",
				{ clothes: "shirt", top: "sky", trim: "white" },
				{
					// Nobody can tell him anything.
					idle: posing(
						{ handL: [76, 24], handR: [26, 122], lean: 4, head: 6, legR: 10 },
						{ watches: "right", mouth: "grin" },
					),
					idle2: think(),
					"4098_10": shock({ length: 1.6, face: "dazed" }),
					"4098_11": cry(),
				},
			)
				.at(-34, -262)
				.scaled(1.06),
			// She has him by the sleeve.
			person(
				"tal_mor",
				"woman",
				{ clothes: "tunic", top: "teal" },
				{
					idle: posing({ handL: [70, 30], handR: [100, 92], lean: -4, head: -3 }, { looks: "right" }),
					"4098_1": talk(),
					...acts("tal_mor"),
				},
			)
				.at(-270, -258)
				.scaled(1.06),
			passer(
				"tav_rin",
				"old-woman",
				{ clothes: "tunic", top: "purple", pattern: "flowers" },
				acts("tav_rin"),
			),
			passer("si_lang", "boy", { clothes: "sporty", top: "red", build: "small" }, acts("si_lang")),
			passer("sol_mek", "man-bald", { clothes: "shirt", top: "orange" }, acts("sol_mek")),
			passer("pur_dix", "man-curly-hair", { clothes: "overalls", top: "green" }, acts("pur_dix")),
			passer("ma_dong_mei", "old-man", { clothes: "tshirt", top: "beige" }, acts("ma_dong_mei")),
			passer(
				"yuan_hua",
				"man-beard",
				{ clothes: "robe", top: "red", trim: "gold", hat: icon("crown", 120) },
				acts("yuan_hua"),
			),
			passer(
				"gem_vol",
				"woman-curly-hair",
				{ clothes: "suit", top: "navy", hat: icon("top-hat", 130) },
				acts("gem_vol"),
			),
			thing("stall", stall).at(140, -95).hidden(),
		],
		tray: { columns: 6 },
		onto: "lao_wai",
		items: {
			coat: {
				look: "coat",
				lands: { at: [-53, -78], size: 226, on: "lao_wai", part: "body" },
				plays: talk,
				hint: "聊聊穿衣服",
				says: "冬天能穿多少穿多少，夏天能穿多少穿多少！",
			},
			pingPong: {
				look: "ping-pong",
				lands: { at: [-152, -161], size: 98, turned: 20, on: "lao_wai", part: "body" },
				plays: cheer,
				hint: "聊聊打球",
				says: "乒乓球，谁也赢不了！足球……谁也赢不了。",
			},
			bicycle: {
				look: "bicycle",
				lands: { at: [48, -300], size: 150 },
				plays: talk(),
				hint: "聊聊骑车",
				says: "车把歪了，幸亏我一把把把把住了！",
			},
			redEnvelope: {
				look: "red-envelope",
				lands: { at: [-23, -61], size: 69, turned: 10, on: "lao_wai", part: "body" },
				plays: give,
				hint: "老师想送他一点东西",
				says: "没什么意思，就是意思意思，别不好意思。",
			},
			paperRoll: {
				look: "roll-of-paper",
				lands: { at: [-70, -326], size: 80 },
				plays: rage,
				hint: "有人急着用它",
				says: "别敲门！我正在方便，现在不方便！",
			},
			shoppingBags: {
				look: "shopping-bags",
				lands: { at: [-170, -312], size: 110 },
				plays: talk,
				hint: "大爷要去超市",
				says: "我去买东西。……南北？南北没得买！",
			},
			microphone: {
				look: "microphone",
				lands: { at: [43, -155], size: 103, turned: -15, on: "lao_wai", part: "body" },
				plays: greet(),
				hint: "小朋友手里的，唱戏用",
				says: [
					["yuan_hua", "咿——呀——啊——"],
					["lao_wai", "这句我懂！……他是踩到脚了吗？"],
				],
			},
			topHat: {
				look: "top-hat",
				at: [307, 74],
				lands: { at: [-56, 208], size: 136, on: "lao_wai", part: "head" },
				plays: talk(),
				hint: "小朋友头上戴的，老板也有一顶",
				says: "干一行行一行，一行行，行行行！",
			},
		},
		voices: {
			tal_mor: "woman",
			lao_wai: "man",
			tav_rin: "oldWoman",
			si_lang: "boy",
			sol_mek: "man",
			pur_dix: "man",
			ma_dong_mei: "oldMan",
			yuan_hua: "singer",
			gem_vol: "woman",
		},
		lines: {
			1: ["tal_mor", "中文十级，今天上街考！"],
			13: ["lao_wai", "没问题！我学了八年，满分！"],
			6: ["tal_mor", "等他方便的时候，你再问他。"],
			7: ["lao_wai", "（敲门）您好，您方便吗？"],
			11: ["lao_wai", "我……我还是回去学数学吧。"],
			14: ["tal_mor", "别走呀！下午还考方言呢！"],
			1002: effect("gasp", "4098_lost"),
		},
	}),
}));
