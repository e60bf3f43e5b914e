import { Level2005 } from "../../game/subLevelCode2/Level2005";
import { adore, cheer, dance, nod, runOff, shock, sulk, swim, talk, think } from "../kit/figures";
import { icon } from "../kit/icons";
import { park } from "../kit/places";
import { box, cutTo, disc, hang, line, picture, times } from "../kit/shapes";
import { bench } from "../kit/things";
import { scarf } from "../kit/things/scarf";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { exchanged, improves } from "../scene/spotScene";
import { tokens } from "../scene/stage";
import { thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";

const dry = picture(
	"dry fountain",
	270,
	270,
	() =>
		cutTo(0, 130, 270, 140, hang(icon("fountain", 270), 135, 5)) + hang(icon("fallen-leaf", 80), 150, 112),
);
const blanket = picture(
	"old blanket",
	180,
	90,
	() =>
		times(12, (i) => line(`M${10 + i * 14.5} 76V88`, "#8f7a5e", 5)) +
		box(0, 4, 180, 74, "#c9b08c", 12) +
		line("M0 24H180M0 58H180M40 4V78M140 4V78", "#a98a62", 7) +
		box(60, 18, 38, 34, "#e0866a", 4) +
		line("M56 26H66M56 42H66M92 26H102M92 42H102", "#fff3df", 4) +
		disc(160, 44, 9, "#5f4a35"),
);

export default level(Level2005, () => ({
	row: {
		configId: 2005,
		levelName: "跳广场舞",
		title: "奶奶想跳舞，缺个舞伴！\n最后一枚硬币请他上场",
		time: 120,
		tipType: "E",
		// Until they dance.
		bgm: "bgm_calm",
		lists: ["变身改造"],
	},
	card: { at: [0, 50], width: 740 },
	...itemScene(Level2005, {
		place: park({ without: ["bench", "lamp"] }),
		things: () => [
			improves("shui_chi", dry, icon("fountain", 270)).at(5, 50),
			thing("", bench({ width: 230, height: 110 })).at(245, 50),
			exchanged("yin_xiang", "radio", "loudspeaker", 245, 55, 140),
			draggable(
				person(
					"ye_ye",
					"old-man",
					{ clothes: "tunic", top: "brown", hair: "brown", face: "tired" },
					{
						idle2: nod({ face: "happy" }),
						idle3: shock(),
						idle4: dance({ face: "scared", speed: 1.5 }),
						washes: swim({ length: 1.5 }),
					},
					{ gan_jing: { clothes: "suit", top: "sky", hair: "white", face: "happy" } },
				),
				"ye_ye",
			)
				.at(-290, -270)
				.scaled(0.9),
			person(
				"nai_nai",
				"old-woman",
				{ clothes: "sporty", top: "purple" },
				{ idle: talk(), idle2: dance(), idle3: dance({ speed: 1.5 }) },
				{
					wei_jin: { wears: scarf() },
					mei_gui: { holds: icon("rose", 90) },
				},
			)
				.at(-125, -270)
				.scaled(0.9),
			person(
				"lao_liu",
				"man-white-hair",
				{ clothes: "tshirt", top: "white", bottom: "sky" },
				{ idle: think(), idle2: nod(), idle3: dance(), idle4: adore() },
				{ xi_zhuang: { clothes: "suit", top: "navy" } },
			)
				.at(165, -270)
				.scaled(0.9),
			person(
				"kid",
				"boy",
				{ build: "small", clothes: "overalls", top: "yellow" },
				{ idle: sulk(), idle2: cheer({ thing: icon("lollipop", 80) }), runs: runOff({ face: "happy" }) },
			)
				.at(305, -310)
				.scaled(0.9),
			draggable(improves("mao_tan", blanket, icon("scarf", 140)), "mao_tan", {
				drag: { isSuccessHide: true },
			}).at(-240, -390),
			draggable(
				animal("cat", "cat", { size: 140 }, { idle2: dance({ shows: icon("tiger", 230) }) }),
				"cat",
			).at(30, -372),
		],
		tokens: tokens("coin", icon("coin", 92), 8),
		speaker: "nai_nai",
		items: {
			mao_tan: { hint: "旧毯子能变成好东西" },
			"mao_tan>nai_nai": { hint: "奶奶的脖子有点冷", says: "这围巾一戴，我就是领舞！" },
			lao_liu: { hint: "老刘穿着背心，不好意思上场", says: [["lao_liu", "结婚那套西装！扣子……先不扣。"]] },
			yin_xiang: { hint: "收音机的声音太小", says: "声音够大！楼上关窗户了。" },
			kid: { says: [["kid", "棒棒糖！可我还有一样宝贝不卖。"]] },
			"kid 2": { hint: "多给小朋友一枚，他有宝贝", says: "他跑去买第二根了，玫瑰归我们！" },
			shui_chi: { hint: "水池干了" },
			"ye_ye>shui_chi": { hint: "带泥巴爷爷去洗个澡", says: [["ye_ye", "洗掉三层泥，年轻三十岁！"]] },
			"mei_gui>nai_nai": {
				look: "rose",
				at: [310, -330],
				hint: "戴着围巾，收一枝玫瑰",
				says: "谁送的花？不管了，先跳再说！",
			},
			cat: { hint: "小猫也想长大", says: [["cat", "喵……嗷！我怎么变声了？"]] },
			"cat>ye_ye": { says: [["ye_ye", "别过来！我不好吃，我三年没洗澡！"]] },
			"lao_liu 2": { hint: "都准备好了，再请老刘上场", says: [["lao_liu", "你好，我能……踩你的脚吗？"]] },
		},
		voices: { nai_nai: "oldWoman", ye_ye: "oldMan", lao_liu: "oldMan", kid: "boy", cat: "monster" },
		lines: {
			1: ["nai_nai", "音乐、舞步都有了，就差个舞伴！"],
			2: ["nai_nai", "这毯子比我还旧，不要！"],
			3: ["nai_nai", "我不要钱，我要舞伴！"],
			6: ["ye_ye", "给钱没用，先给我洗洗吧。"],
			9: ["nai_nai", "老虎！快跑！……这舞步不错。"],
			13: ["ye_ye", "一滴水都没有，洗空气吗？"],
			17: ["nai_nai", "脖子冷，没心情收花。"],
			18: ["lao_liu", "大家都没准备好，我害羞。"],
			19: ["nai_nai", "踩吧！我穿了三双袜子！"],
		},
	}),
}));
