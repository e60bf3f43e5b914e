import type { Picture } from "../../engine";
import { Level4225 } from "../../game/subLevelCode4/Level4225";
import {
	breathe,
	cheer,
	drink,
	type Face,
	holding,
	jump,
	laugh,
	type Motion,
	nod,
	point,
	shake,
	shiver,
	still,
	talk,
	think,
	wave,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { box, line, picture } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { level } from "../level";
import { barScene } from "../scene/barScene";
import { animal, person } from "../scene/people";

const remote = picture(
	"remote control",
	100,
	100,
	() =>
		box(32, 4, 36, 92, "#33415c", 12) +
		box(42, 14, 16, 12, "#f0464d", 4) +
		[38, 54, 70].map((y) => box(40, y, 8, 8, "#ffffff", 3) + box(52, y, 8, 8, "#ffffff", 3)).join(""),
);
const pole = picture(
	"bamboo pole",
	100,
	100,
	() => line("M14 88L88 12", "#7fc16b", 11) + line("M34 64l8 8M56 42l8 8M74 22l8 8", "#4f8f4a", 6),
);

/** What is tried on him, and how little of it shows. */
const steps: readonly (readonly [look: Picture, plays: Motion, hint: string, says: string])[] = [
	[
		icon("foot"),
		shiver({ length: 1.2, face: "plain" }),
		"脚底板，人人都怕",
		"挠了……他的脚趾在发抖，脸没动！",
	],
	[icon("feather"), shake({ length: 1.2 }), "手太粗，要更轻的", "羽毛都笑弯了，他还没弯。"],
	[pole, nod(), "他往后躲，要长一点的", "够着胳肢窝了！……他在背乘法表。"],
	[icon("candy"), breathe({ face: "shocked" }), "他打哈欠了，来点提神的", "凉到头顶！眉毛都结霜了，嘴没动。"],
	[icon("battery"), think(), "遥控器没电了", "电池装好了，正负极……反了。好了！"],
	[remote, shake({ length: 1.4 }), "电视里有相声", "相声来了！奶奶笑了，他在数瓜子。"],
	[icon("roasted-sweet-potato"), talk(), "奶奶爱吃热乎的，吃完就爱讲从前", "他三岁那年，抱着猪喊妈妈！"],
	[icon("hot-pepper"), shiver({ length: 1.4 }), "嘴角动了，加点火", "脸红了！嘴角动了一毫米！"],
	[icon("cup-with-straw"), drink(), "辣得喝水，往水里吹泡泡", "咕噜噜噜！泡泡从鼻子里出来了！"],
	[icon("dog"), shake({ length: 1.4 }), "最后一招：谁最爱舔脸", "旺财，上！"],
];
const faces: readonly Face[] = [
	"plain",
	"plain",
	"sly",
	"plain",
	"shocked",
	"plain",
	"sly",
	"sick",
	"sly",
	"sly",
	"happy",
];

export default level(Level4225, () => ({
	row: {
		configId: 4225,
		levelName: "不许笑挑战",
		title: "他说谁也逗不笑他！听女孩的，一样样来",
		time: 240,
		tipType: "E",
	},
	...barScene(Level4225, {
		place: livingRoom({ without: ["carpet"] }),
		things: [
			person("nainai", "old-woman", { clothes: "robe", top: "purple" }, { "4225_8": laugh, idle: nod })
				.at(10, -190)
				.scaled(0.8),
			person("nv", "girl", { clothes: "overalls", top: "yellow" }, { idle: point, idle_zhengjing: wave })
				.at(-215, -250)
				.scaled(1.1),
			person(
				"nan",
				"man-curly-hair",
				{ top: "green" },
				{
					...Object.fromEntries(steps.map(([look, plays], i) => [`4225_${i + 2}`, holding(look, plays)])),
					...Object.fromEntries(faces.map((face, i) => [`idle4225_${i + 2}`, breathe({ face })])),
					idle: still({ face: "cross" }),
					"4225_12": cheer({ face: "happy", length: 2 }),
				},
			)
				.at(215, -250)
				.scaled(1.1),
			animal("gou", "dog", { size: 260 }, { idle: jump() }).at(60, -300).scaled(-1, 1).hidden(),
		],
		onto: "nan",
		speaker: "nv",
		items: Object.fromEntries(
			steps.map(([look, , hint, says], i) => [i + 1, { look, hint, says, onto: i === 6 ? "nainai" : "nan" }]),
		),
		voices: { nv: "girl", nan: "man", nainai: "oldWoman" },
		lines: {
			1: ["nan", "我能一小时不笑。谁输了，洗一个月的碗！"],
			2: ["nv", "哼，先从脚底板开始。"],
			3: ["nv", "手太粗了，要更轻的。"],
			4: ["nv", "他往后躲！够不着，要长一点的。"],
			5: ["nv", "他打哈欠了！给他提提神。"],
			6: ["nv", "电视里有相声，可是遥控器没电了。"],
			7: ["nv", "有电啦，快开电视！"],
			8: ["nv", "请奶奶讲他小时候！奶奶要吃点热乎的。"],
			9: ["nv", "嘴角动了一下！再加点火！"],
			10: ["nv", "他在喝水！往水里吹泡泡！"],
			11: ["nv", "最后一招……谁最爱舔人的脸？"],
			12: effect("whoosh", "4225_feather"),
			13: effect("pop", "4225_pole"),
			14: effect("ding", "4225_mint"),
			15: effect("clap", "4225_tv"),
			16: effect("click", "4225_battery"),
			17: effect("eat", "4225_potato"),
			18: effect("fire", "4225_hot"),
			19: effect("bubble", "4225_bubbles"),
			20: effect("bark", "4225_dog"),
			31: ["nan", "哈哈哈哈别舔了！我洗！我洗碗！"],
		},
	}),
}));
