import { Level4263 } from "../../game/subLevelCode4/Level4263";
import { adore, cheer, eat, greet, jump, point, pull, push, shock, sleep, talk, think } from "../kit/figures";
import { icon } from "../kit/icons";
import { bareWall } from "../kit/places";
import { box, faint, line, oval, picture, times } from "../kit/shapes";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

const mist = picture("patch of mist", 230, 190, () =>
	faint(0.93, oval(115, 95, 114, 94, "#eef4f8") + oval(80, 70, 70, 60, "#ffffff")),
);
const pane = picture(
	"pane",
	600,
	400,
	() => box(0, 0, 600, 400, "#7a4a21", 16) + box(16, 16, 568, 368, "#bfe3b4", 8),
);
const PATCHES = [
	[-180, 345],
	[0, 350],
	[180, 345],
	[-180, 180],
	[180, 180],
	[-70, 180],
	[80, 190],
] as const;

export default level(Level4263, () => ({
	row: {
		configId: 4263,
		levelName: "看不见的熊猫",
		title: "玻璃全是雾！想办法看一眼熊猫宝宝",
		time: 180,
		tipType: "E",
	},
	...itemScene(Level4263, {
		place: bareWall({ wall: "#f2dfc0" }),
		things: (acts) => [
			thing("", pane).at(0, 260),
			animal("xiong_mao", "panda", { size: 250 }, { idle: eat(), "4263_14": sleep() }).at(0, 80),
			thing(
				"lian_zi",
				picture(
					"blind",
					560,
					180,
					() =>
						box(0, 0, 560, 180, "#ffb545", 6) +
						line(
							times(5, (i) => `M0 ${20 + i * 34}H560`),
							"#e0982a",
							6,
						),
				),
			).at(0, 350),
			PATCHES.map(([x, y], i) => thing(`wu_${i + 1}`, mist).at(x, y)),
			person("nan3", "old-woman", { clothes: "frock", top: "purple" }, { idle: point() })
				.at(-250, -250)
				.scaled(0.72),
			person("nan2", "girl", { clothes: "overalls", top: "yellow", build: "small" }, { idle: jump() })
				.at(250, -250)
				.scaled(0.8),
			person(
				"nan1",
				"man-curly-hair",
				{ clothes: "tshirt", top: "green", holds: icon("camera", 70) },
				{ ...acts("nan1"), idle: think() },
			)
				.at(0, -250)
				.scaled(0.74),
		],
		tray: { columns: 6 },
		speaker: "nan1",
		items: {
			xichenqi: { look: "sponge", plays: push(), hint: "擦玻璃用什么？", says: "擦！……擦了一只耳朵出来！" },
			yangqipin: { look: "wind-face", plays: greet(), hint: "有人特别能吹", says: "吹！……是你的口水吗？" },
			fengshan: {
				look: "folding-hand-fan",
				plays: greet,
				hint: "轻轻扇一扇",
				says: "扇开一块！竹子，竹子，还是竹子。",
			},
			chuwuji: {
				look: "lotion-bottle",
				plays: push(),
				hint: "喷一点，不起雾",
				says: "洗洁精一喷，又看见一只脚。",
			},
			dahuoji: { look: "candle", plays: adore(), hint: "热一点，雾就散", says: "烤一烤……生日快乐？" },
			nuanfengji: {
				look: "sun-with-face",
				plays: cheer,
				hint: "请天上那位帮忙",
				says: "太阳出来了！雾害羞了。",
			},
			nan: {
				look: "bubbles",
				plays: talk(),
				hint: "最后一块，哈口气再擦",
				says: "哈——擦！全亮了！……我早上吃的蒜。",
			},
			chuifengji: {
				look: "speech-balloon",
				plays: talk(),
				hint: "叫一叫它的名字",
				says: "团团！……它翻了个身，继续吃。",
			},
			maojin: {
				look: "hook",
				plays: pull(),
				hint: "上面还有个帘子，钩开它",
				says: "帘子钩开！原来它坐着呢！",
			},
			shouji: { look: "selfie", plays: greet(), hint: "看见了，拍一张", says: "来，一起拍！三，二，一！" },
			choufengji: { look: "cloud-with-rain", plays: shock, says: "洒点水洗洗……雾更大了，它也走了！" },
		},
		voices: { nan1: "man", nan2: "girl", nan3: "oldWoman" },
		lines: {
			1: ["nan3", "我坐了十小时火车来看熊猫宝宝！"],
			2: ["nan2", "我只看见白白的……是熊猫的白吗？"],
			14: ["nan2", "拍到啦！……它背对着我们！"],
			16: ["nan3", "背影也可爱！明年再来看正面！"],
		},
	}),
}));
