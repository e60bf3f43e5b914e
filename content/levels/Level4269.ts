import { Level4269 } from "../../game/subLevelCode4/Level4269";
import { breathe, jump, type Look, wave } from "../kit/figures";
import { room } from "../kit/places";
import { box, disc, picture, shape, times } from "../kit/shapes";
import { curtain, windowFrame } from "../kit/things";
import { level } from "../level";
import { person } from "../scene/people";
import { improves, spotScene } from "../scene/spotScene";
import { thing } from "../scene/thing";

const DWARFS: readonly Look[] = [
	{ top: "red" },
	{ top: "orange" },
	{ top: "yellow" },
	{ top: "green" },
	{ top: "sky" },
	{ top: "purple" },
	{ top: "pink" },
];
const cap = (color: string) =>
	picture(
		`night cap ${color}`,
		170,
		130,
		() =>
			shape("M20 130Q30 20 150 10Q120 60 150 130z", color) +
			disc(152, 14, 15, "#ffffff") +
			box(14, 112, 144, 22, "#ffffff", 10),
	);
const CAPS = ["#f0464d", "#ff8a3d", "#ffcf4a", "#4fb66a", "#6cc4f5", "#9a6be0", "#ff7aa5"];

/** The upper beds stand on it. */
const loft = picture("loft", 900, 150, () => box(0, 0, 900, 30, "#c48a55") + box(0, 30, 900, 120, "#8d5a36"));

export default level(Level4269, () => ({
	row: {
		configId: 4269,
		levelName: "七个小矮人赖床",
		title: "早饭凉了！用他们最在意的东西叫醒他们",
		time: 180,
		tipType: "E",
	},
	...spotScene(Level4269, {
		place: room({ wall: "#d9b98c", floor: "#a8703f", only: [] }),
		things: [
			improves(
				"chuang_hu",
				curtain({ width: 210, height: 230 }),
				windowFrame({ width: 210, height: 230 }),
			).at(-220, 290),
			thing("", loft).at(0, -55),
			DWARFS.flatMap((look, i) => {
				const [x, y] = i < 3 ? [-270 + i * 185, 20] : [-285 + (i - 3) * 190, -215];
				return [
					thing(
						"",
						picture(
							`small bed ${i}`,
							170,
							120,
							() => box(0, 30, 170, 90, "#9a6238", 12) + box(8, 0, 154, 60, "#fff6e6", 20),
						),
					).at(x, y + 35),
					person(
						`nv${i + 1}`,
						"man-beard",
						{ ...look, clothes: "tunic", build: "tiny", hat: cap(CAPS[i]) },
						{ idle: breathe({ face: "asleep" }), idle2: jump({ face: "shocked" }) },
					)
						.at(x, y + 40)
						.scaled(0.95),
				];
			}),
			thing(
				"bei_zi",
				picture(
					"quilt over his head",
					190,
					200,
					() =>
						box(0, 0, 190, 200, "#7fc16b", 40) +
						times(9, (i) => disc(36 + (i % 3) * 58, 40 + Math.floor(i / 3) * 58, 12, "#ffffff")),
				),
			).at(-285, -130),
			person("nv", "woman", { clothes: "gown", top: "yellow", bottom: "blue" }, { idle: wave() })
				.at(285, 20)
				.scaled(0.78),
		],
		tray: { columns: 4, cell: 100 },
		speaker: "nv1",
		spots: {
			1: { look: "pick", onto: "nv1", hint: "第一个爱挖矿", says: "矿里发现金子了？我的镐！" },
			2: {
				look: "sneezing-face",
				onto: "nv2",
				hint: "第二个一闻花粉就……",
				says: [["nv2", "阿——阿——阿嚏！我醒了！"]],
			},
			3: {
				look: "pie",
				onto: "nv3",
				hint: "第三个鼻子最灵",
				says: [["nv3", "苹果派！先让我检查有没有毒！"]],
			},
			4: {
				look: "sun-with-face",
				onto: "chuang_hu",
				hint: "屋里太黑，请太阳进来",
				says: [["nv", "太阳晒屁股啦！"]],
			},
			5: {
				look: "bell",
				onto: "nv4",
				hint: "第四个蒙着头，先掀被子",
				says: [["nv4", "听见了听见了！我在被窝里数钱呢！"]],
			},
			6: { look: "mirror", onto: "nv5", hint: "第五个爱漂亮", says: [["nv5", "我的胡子睡歪了！！"]] },
			7: {
				look: "mobile-phone",
				onto: "nv6",
				hint: "第六个怕错过打折",
				says: [["nv6", "最后一分钟打折？！起来了！"]],
			},
			8: {
				look: "rooster",
				onto: "nv7",
				hint: "第七个，只服一种声音",
				says: [["nv7", "喔喔喔！……我叫得比它响！"]],
			},
			bei_zi: { by: "up" },
		},
		voices: {
			nv: "woman",
			nv1: "man",
			nv2: "man",
			nv3: "man",
			nv4: "man",
			nv5: "man",
			nv6: "man",
			nv7: "man",
		},
		lines: {
			8: ["nv", "七位先生！早饭都热了三遍！"],
			10: ["nv4", "（被子里）听不见……听不见……"],
			11: ["nv", "都起来了？今天是星期天，接着睡吧。"],
			12: ["nv1", "…………"],
		},
	}),
}));
