import { Level4047 } from "../../game/subLevelCode4/Level4047";
import { breathe, faint, hit, portrait, shock, think, work } from "../kit/figures";
import { study } from "../kit/places";
import { at, box, line, markup, picture, shape } from "../kit/shapes";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person, stages } from "../scene/people";

const DIRT = [
	"M30 40h120v110H20z",
	"M140 30h120l10 90H150z",
	"M16 130h110v100H20z",
	"M130 120h140v90H120z",
	"M20 210h100v110H16z",
	"M110 200h90v110h-100z",
	"M190 190h90v110h-90z",
	"M30 300h120v80H20z",
	"M150 300h120v80H140z",
] as const;
const portraitOf = (found: number) =>
	picture(
		`old portrait ${found}`,
		300,
		410,
		() =>
			box(0, 0, 300, 410, "#b8863b", 14) +
			box(16, 16, 268, 378, found === 10 ? "#c9ecff" : "#a9b8a0", 6) +
			at(40, 110, markup(portrait("man-white-hair", 220))) +
			shape("M70 394Q70 310 150 310T230 394z", "#5b6f8f") +
			DIRT.slice(found)
				.map((d, i) => shape(d, i % 2 ? "#6e5a41" : "#7d684c"))
				.join("") +
			(found
				? ""
				: box(16, 16, 268, 378, "#dff3ff88", 6) + line("M60 60L120 130M70 180L170 60", "#ffffff", 8)) +
			(found === 10 ? line("M40 60L90 30M40 110L140 40", "#ffffff", 9) : ""),
	);

export default level(Level4047, () => ({
	row: {
		configId: 4047,
		levelName: "千年古画",
		title: "这幅画脏了一千年！\n敲开玻璃，一层层擦干净",
		time: 120,
		tipType: "E",
		lists: ["变身改造"],
	},
	...itemScene(Level4047, {
		place: study({ only: [], wall: "#e6d3bf" }),
		things: (acts) => [
			stages("hua", 10, portraitOf).at(0, 50).scaled(1.15),
			person(
				"nan",
				"man-white-hair",
				{ clothes: "suit", top: "#5b6f8f" },
				{ ...acts("nan"), idle: think(), "4047_11": shock() },
			).at(-215, -285),
			person(
				"nv",
				"woman-blonde-hair",
				{ clothes: "overalls", top: "mint" },
				{ ...acts("nv"), idle: breathe(), "4047_11": faint() },
			).at(205, -285),
		],
		onto: "hua",
		tray: { columns: 5, cell: 102 },
		speaker: "nv",
		items: {
			cz: {
				look: "hammer",
				plays: hit,
				hint: "外面那层玻璃，先敲掉",
				says: "当！碎了。……轻轻的，我很轻的。",
			},
			gsq: { look: "sponge", plays: work, hint: "软软的，吸水", says: "出来一块脑门！好亮！" },
			xjst: {
				look: "bread",
				plays: work,
				hint: "修画的真的用它擦灰",
				says: "面包粘灰，很专业的。……不能再吃了。",
			},
			bj: {
				look: "toothbrush",
				plays: work,
				hint: "牙缝能刷，画缝也能",
				says: "牙刷刷眼睛……他好像眨了一下？",
			},
			sg: { look: "bucket", plays: work, hint: "冲一冲", says: "冲掉一层！他看我的眼神好熟。" },
			tx: { look: "razor", plays: work, hint: "刮一刮", says: "刮下三斤泥，这人一千年没洗脸。" },
			czj: {
				look: "broom",
				plays: work,
				hint: "地上用的，墙上也行",
				says: "鼻子出来了！跟您的一样大，馆长。",
			},
			jmd: { look: "lotion-bottle", plays: work, hint: "香香的泡沫", says: "打点泡沫，衣服也干净了。" },
			stys: { look: "soap", plays: work, hint: "滑滑的一块", says: "最后一块泥！……怎么他也在流汗？" },
			gjnr: {
				look: "label",
				at: [105, 110],
				onto: "nan",
				plays: think,
				hint: "泥下面露出一张标签，给馆长看",
				says: "这上面写着……“更衣室专用”？",
			},
		},
		voices: { nan: "oldMan", nv: "woman" },
		lines: {
			1: ["nan", "一千年前的自画像！价值连城！"],
			13: ["nv", "黑乎乎的，看不出是谁……我来擦。"],
			15: ["nv", "有玻璃隔着呢，先敲开！"],
			4: ["nan", "他也抬手了？！……这是一面镜子！"],
			16: ["nv", "我擦了三个月镜子？！"],
		},
	}),
}));
