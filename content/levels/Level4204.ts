import { Level4204 } from "../../game/subLevelCode4/Level4204";
import {
	adore,
	cheer,
	cry,
	dance,
	fly,
	greet,
	laugh,
	nod,
	runOff,
	shiver,
	shock,
	sulk,
	talk,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { graveyard } from "../kit/places";
import { at, box, disc, line, markup, mirrored, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { bush, tree } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { group, thing } from "../scene/thing";

/** Fangs out of a joke shop. */
const fangs = picture(
	"fangs",
	92,
	70,
	() =>
		box(4, 6, 84, 34, "#e8505b", 16) +
		times(5, (i) => box(12 + i * 14, 22, 12, i === 1 || i === 3 ? 42 : 20, "#ffffff", 5)),
);

const apples = picture("apples", 230, 90, () =>
	times(4, (i) => disc(26 + i * 58, 30 + (i % 2) * 34, 20, "#e8505b")),
);

const crow = picture(
	"crow",
	96,
	90,
	() =>
		shape("M12 60Q20 20 56 18Q78 18 80 40L92 46L78 52Q72 82 40 80L8 88L22 70z", "#3b3548") +
		shape("M30 52Q50 40 66 56Q48 74 30 66z", "#55506a") +
		disc(66, 34, 5, "#ffffff") +
		shape("M78 36L96 45L78 52z", "#f5b730"),
);

/** Long green hair, for a head that has none. */
const hair = picture(
	"hair of vines",
	280,
	210,
	() =>
		shape("M36 110Q40 6 140 6Q240 6 244 110Q200 44 140 46Q80 44 36 110z", "#3f8a4a") +
		times(8, (i) => {
			const x = i < 4 ? 14 + i * 14 : 224 + (i - 4) * 14;
			return (
				line(`M${x} 60Q${x - 10} 120 ${x + 4} ${180 - (i % 3) * 22}`, i % 2 ? "#5cb85c" : "#4a9e57", 9) +
				disc(x + 4, 186 - (i % 3) * 22, 9, "#7cd07c")
			);
		}),
);
/** A coat as it hangs below a ghost'snake mouth. */
const worn = picture("coat of a ghost", 230, 330, () => at(0, 100, markup(icon("coat", 230))));

/** It points at whom it shall frighten. */
const horn = picture("loudspeaker to the left", 100, 100, () =>
	mirrored(100, markup(icon("loudspeaker", 100))),
);
/** What is left of the bush when it is drawn aside. */
const trodden = picture("trodden grass", 190, 46, () =>
	times(10, (i) =>
		line(
			`M${16 + i * 17} 40Q${12 + i * 17} ${22 + (i % 3) * 6} ${2 + i * 17} ${12 + (i % 3) * 9}`,
			i % 2 ? "#4f8f68" : "#6fae84",
			8,
		),
	),
);

/** The tree leans over when it is drawn aside. */
const trunk = { style: "bare", height: 460, width: 300 } as const;

export default level(Level4204, () => ({
	row: {
		configId: 4204,
		levelName: "小鬼的第一天",
		title: "小鬼第一天上班，吓不到人！\n帮它变可怕",
		time: 150,
		tipType: "E",
		lists: ["变身改造"],
	},
	...itemScene(Level4204, {
		place: graveyard({ without: ["tree", "stones"] }),
		things: (acts) => [
			group(
				"scene",
				twoLooks("shu", tree(trunk), tree({ ...trunk, width: 420 })).at(-250, 30),
				thing("guo_shi", apples).at(-250, 200),
			).hidden(),
			person(
				"nv",
				"woman-curly-hair",
				{ clothes: "tunic", top: "teal" },
				{
					"4204_8": shock({ length: 1.6 }),
					"4204_12": laugh(),
					"4204_13": shiver({ face: "scared" }),
					"4204_14": runOff({ side: "left" }),
				},
			)
				.at(-150, -262)
				.scaled(1.05),
			animal(
				"gui",
				"ghost",
				{ size: 350, shadow: false },
				{ ...acts("gui"), "4204_1": sulk, "4204_13": dance({ length: 2 }) },
				{ coat: { wears: worn } },
			).at(170, -232),
			animal("mama", "ghost", { size: 330, shadow: false, mirrored: true }, { idle: cheer() })
				.holding(thing("", icon("ribbon", 110)).turned(-12).at(40, 300))
				.at(-170, -190)
				.hidden(),
			twoLooks("cao", bush(), trodden).at(-320, -222),
		],
		tray: {},
		speaker: "gui",
		items: {
			knot: {
				look: "knot",
				plays: fly,
				lands: { at: [-300, 205], size: 120 },
				hint: "用绳子荡过去，很突然",
				says: "用绳子荡过去——呜！……荡过头了。",
			},
			snail: {
				look: "snail",
				plays: cry,
				lands: { at: [240, -44], size: 54, on: "gui", part: "body" },
				hint: "脸上要有慢慢流的东西",
				says: "蜗牛当眼泪，慢慢流……流到星期三。",
			},
			herb: {
				look: "herb",
				plays: greet,
				lands: { look: hair, at: [170, 40], size: 300, on: "gui", part: "body" },
				hint: "鬼都有长头发",
				says: "藤蔓当长头发！洗头要用浇花壶。",
			},
			snake: {
				look: "snake",
				plays: talk,
				lands: { at: [88, -140], size: 120, on: "gui", part: "body" },
				hint: "围一条会动的围巾",
				says: "围巾会吐舌头，怕了吧？……别咬我呀。",
			},
			web: {
				look: "spider-web",
				at: [-320, 60],
				plays: nod,
				lands: { at: [288, -150], size: 130, on: "gui", part: "body" },
				hint: "拨开枯树，后面有张网",
				says: "蜘蛛网披风！……蜘蛛说，晚上要还。",
			},
			fangs: {
				look: fangs,
				plays: laugh,
				lands: { at: [172, -62], size: 86, on: "gui", part: "body" },
				hint: "鬼嘴里少了点什么",
				says: [
					["gui", "看我的獠牙！嗷呜！"],
					["nv", "标签没撕，九块九。"],
				],
			},
			loudspeaker: {
				look: "loudspeaker",
				at: [-300, -205],
				plays: cheer,
				lands: { look: horn, at: [8, -60], size: 100, on: "gui", part: "body" },
				hint: "草丛里有个大喇叭，能吓人一跳",
				says: "呜——呜——！这个好用，还能卖西瓜。",
			},
			flashlight: {
				look: "flashlight",
				plays: shiver({ face: "shocked" }),
				lands: { at: [250, -226], size: 96, turned: 90, on: "gui", part: "body" },
				hint: "手电筒从下巴往上照",
				says: "手电筒照下巴！我自己都不敢照镜子。",
			},
			coat: {
				look: "coat",
				plays: adore(),
				hint: "穿件长外衣，显得高",
				says: "长外衣，显高！猜猜里面有没有人？",
			},
			yun: {
				look: "cloud",
				plays: dance,
				lands: { at: [212, 415], size: 250 },
				hint: "月亮太亮，没有气氛",
				says: "乌云遮月亮，气氛满分！……你在哪儿？",
			},
			shu: { by: "left" },
			cao: { by: "tap" },
			wuya: { look: crow, plays: runOff, says: "乌鸦！我最怕乌鸦！妈妈——" },
		},
		voices: { gui: "ghost", nv: "woman" },
		lines: {
			1: ["nv", "抄近路回家，好黑呀……"],
			2: ["gui", "呜——我是鬼！"],
			3: ["nv", "谁家的床单掉了？我帮你叠好。"],
			4: ["gui", "今天是我第一天上班……谁来帮帮我？"],
			17: ["nv", "啊——好可怕！太可怕了！"],
			18: ["gui", "成功啦！妈妈，我吓到人啦！"],
			27: ["nv", "原来是个胆小鬼呀！"],
			19: effect("whoosh", "4204_rope"),
			20: effect("roar", "4204_fangs"),
			22: effect("siren", "4204_speaker"),
			23: effect("click", "4204_torch"),
			24: effect("zip", "4204_coat"),
			26: effect("bird", "4204_crow"),
			31: ["nv", "这是那条床单的吧？"],
		},
	}),
}));
