import { Level4253 } from "../../game/subLevelCode4/Level4253";
import {
	adore,
	breathe,
	cheer,
	dance,
	drink,
	greet,
	kneel,
	posing,
	shiver,
	shock,
	talk,
} from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { zoo } from "../kit/places";
import { disc, hang, line, picture, times } from "../kit/shapes";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { area, thing } from "../scene/thing";

/** He has brought them up, and now this. */
const presents = posing(
	{ lean: 6, head: 5, handL: [150, 120], handR: [14, 104] },
	{ face: "happy", looks: "left" },
);
/** What zoo folk think a wedding needs. */
const bananaArch = picture(
	"arch of bananas",
	520,
	560,
	() =>
		line("M30 556V250Q30 30 260 30T490 250V556", "#5fa860", 26) +
		times(15, (i) => {
			const turn = Math.PI * (i / 14);
			const [x, y] = [260 - 228 * Math.cos(turn), 250 - 218 * Math.sin(turn)];
			return i % 2 ? disc(x, y, 21, "#ff9fb4") + disc(x, y, 9, "#ffe08a") : hang(icon("banana", 84), x, y);
		}) +
		times(3, (i) => disc(30, 330 + i * 84, 17, "#ff9fb4") + disc(490, 330 + i * 84, 17, "#ff9fb4")),
);

/** Where the lipstick ended up. */
const brows = picture("red brows", 60, 20, () => line("M4 16Q14 0 26 10M34 10Q46 0 56 16", "#e8336f", 8));

/** He has a high forehead. */
const high = picture("high hat", 110, 180, () => hang(icon("top-hat", 110), 55, 55));
/** Hers is low, and she carries it in front of her. */
const onHer = (what: IconName, size: number) =>
	picture(`her ${what}`, 90, 130, () => hang(icon(what, size), 45, 45));
const beads = picture("her beads", 220, 190, () => hang(icon("prayer-beads", 96), 60, 112));

export default level(Level4253, () => ({
	row: {
		configId: 4253,
		levelName: "猴子的婚礼",
		title: "动物园今天有喜事！帮猴子们办一场婚礼",
		time: 180,
		tipType: "E",
	},
	...itemScene(Level4253, {
		place: zoo({ seed: 2 }),
		things: (acts) => [
			area("long_zi", 0, 120, 380, 280),
			thing("", bananaArch).at(-108, 20).inSight(),
			animal("giraffe", "giraffe", { size: 440 }, { idle: breathe() }).at(-105, -125).hidden(),
			person("qian", "man-farmer", { clothes: "overalls", top: "green" }, { ...acts("qian"), idle: presents })
				.at(262, -235)
				.scaled(0.95),
			animal("lion", "lion", { size: 190 }, { idle: shiver() }).at(318, -268).hidden(),
			animal(
				"hou1",
				"orangutan",
				{ size: 260 },
				{ ...acts("hou1"), idle: adore(), "4253_14": dance() },
				{ topHat: { hat: high }, daizi: { wears: icon("necktie", 90) } },
			)
				.at(-222, -250)
				.scaled(1.18),
			animal(
				"hou2",
				"monkey",
				{ size: 250, head: -0.22, hat: onHer("ribbon", 78) },
				{ ...acts("hou2"), idle: posing({ lean: 5, head: 6 }, { face: "shy" }), "4253_14": dance() },
				{
					crown: { hat: onHer("crown", 84) },
					xianglian: { wears: beads },
				},
			)
				.at(2, -262)
				.scaled(1.2),
			animal("he_ma", "hippopotamus", { size: 470 }, { idle: breathe({ face: "happy" }) })
				.holding(thing("", icon("bouquet", 160)).at(-188, 126))
				.at(-30, -515)
				.hidden(),
		],
		tray: { columns: 6 },
		speaker: "qian",
		items: {
			bouquet: {
				look: "bouquet",
				lands: { at: [-88, -216], size: 110, on: "hou2" },
				plays: cheer,
				hint: "新娘手里要拿什么？",
				says: "捧花！……别吃，别吃！",
			},
			lipstick: {
				look: "lipstick",
				lands: { at: [-40, -51], size: 72, on: "hou2", look: brows },
				plays: adore(),
				hint: "新娘子要漂漂亮亮",
				says: "口红涂好了！涂到眉毛上了。",
			},
			topHat: {
				look: "top-hat",
				plays: dance(),
				hint: "新郎头上少点派头",
				says: "礼帽！他在里面藏了三根香蕉。",
			},
			daizi: { look: "necktie", plays: cheer, hint: "新郎脖子光秃秃的", says: "领带！他以为是秋千。" },
			crown: { look: "crown", plays: adore(), hint: "她今天是女王", says: "头冠戴好，猴王都没这么亮。" },
			xianglian: {
				look: "prayer-beads",
				plays: dance(),
				hint: "脖子上挂一串",
				says: "项链！她在数有几颗能吃。",
			},
			selfie: {
				look: "mobile-phone",
				plays: greet,
				hint: "新郎想自拍一张",
				says: "自拍！……手指头全在镜头里。",
			},
			key: {
				look: "old-key",
				onto: ["qian", "long_zi"],
				plays: cheer,
				hint: "客人进不来，先开锁",
				says: "大门打开！长颈鹿已经伸进来了。",
			},
			nv: {
				look: "microphone",
				plays: talk(),
				hint: "谁来当司仪？",
				says: "各位来宾，各位香蕉……不，各位朋友！",
			},
			firecracker: {
				look: "firecracker",
				onto: ["qian", "hou1", "hou2"],
				plays: shock,
				hint: "喜事要有响声",
				says: "放鞭炮！狮子吓得抱住我的腿！",
			},
			wineGlass: {
				look: "wine-glass",
				onto: ["hou1", "hou2"],
				plays: drink,
				hint: "交杯酒，换成能喝的",
				says: "交杯果汁！他全喝了，只肯交出杯子。",
			},
			ring: {
				look: "ring",
				onto: ["hou1", "hou2"],
				lands: { at: [111, -82], size: 76, on: "hou2" },
				plays: kneel(),
				hint: "最重要的，小小的、圆圆的",
				says: "戒指！……他给她套在尾巴上了。",
			},
		},
		voices: { qian: "man" },
		lines: {
			14: ["qian", "礼成！新娘把捧花扔给……河马了！"],
			16: ["qian", "口红！……哎呀，你俩换边了？差点涂给新郎！"],
			17: ["qian", "礼帽！……咦，刚才新郎不是在左边吗？"],
			18: ["qian", "长颈鹿进来就问：到底哪个是新郎？"],
			19: ["qian", "有请左边的新郎……不对，右边的！"],
			20: ["qian", "放鞭炮！狮子一吓，把我当新郎抱住了！"],
			21: ["qian", "这是给新娘的！"],
			22: ["qian", "这是给新郎的！"],
			15: ["qian", "左边新郎，右边新娘，挠了三年痒，今天结婚！"],
		},
	}),
}));
