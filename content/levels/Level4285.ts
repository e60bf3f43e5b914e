import { Level4285 } from "../../game/subLevelCode4/Level4285";
import { cheer, posing, pull, push, shake, shock } from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { villageRoad } from "../kit/places";
import { at, box, disc, drawing, oval, picture, shape, line as stroke, times } from "../kit/shapes";
import { level, line } from "../level";
import { clickScene, sought } from "../scene/clickScene";
import { moving, person } from "../scene/people";
import { group, thing } from "../scene/thing";

const chair = picture(
	"sedan chair",
	560,
	640,
	() =>
		// Its eaves turn up, so that nobody slips off; where the elephant sits, they don't any more.
		shape(
			"M280 14Q330 92 486 100Q522 100 544 68Q552 134 492 150H68Q4 156 2 112Q26 134 76 130Q200 132 222 88Q264 56 280 14z",
			"#f2b632",
		) +
		stroke("M280 40Q266 96 214 136M280 40Q298 96 384 136M280 44V138", "#cf8f1c", 6) +
		stroke("M6 118Q28 138 78 135Q202 136 228 92Q266 62 280 22Q330 98 486 106Q522 104 542 74", "#ffe08a", 6) +
		disc(280, 22, 22, "#e8343c") +
		box(58, 138, 444, 26, "#b5252b", 12) +
		box(96, 166, 368, 400, "#dd3b3f") +
		box(140, 200, 280, 250, "#5a1620", 18) +
		[96, 452].map((x) => box(x, 160, 14, 420, "#f2b632")).join("") +
		times(7, (i) => disc(120 + i * 54, 172, 12, "#f7cf5a")) +
		box(84, 556, 392, 30, "#b5252b", 10),
);
/** What hides half of those inside: the curtains and the wall below the window; and the pole on which it is carried. */
const front = picture(
	"front of the sedan chair",
	760,
	640,
	() =>
		["M236 196H276Q274 330 242 452H236z", "M524 196H484Q486 330 518 452H524z"]
			.map((drape) => shape(drape, "#f0646a"))
			.join("") +
		box(210, 444, 340, 112, "#dd3b3f") +
		box(226, 440, 308, 16, "#f2b632", 8) +
		box(6, 474, 748, 26, "#8a4b2a", 12),
);

/** The ninja has let himself down on it. */
const rope = picture("rope in the window", 12, 60, () => stroke("M6 4V56", "#d9b98a", 6));

const legs = picture("legs below the sedan chair", 110, 96, () =>
	[18, 70].map((x) => box(x, 0, 20, 76, "#ffd3b0", 6) + box(x - 10, 70, 36, 24, "#e8343c", 10)).join(""),
);

/** The firecrackers have been let off already. */
const scraps = drawing("scraps of firecrackers", 620, 230, () =>
	times(46, (i) => {
		const [x, y] = [20 + ((i * 137) % 580), 16 + ((i * 71) % 200)];
		const color = (["#e0343c", "#f0656a", "#f2b632"] as const)[i % 3] ?? "#e0343c";
		return at(x, y, oval(0, 0, 5 + y * 0.035, 2.4 + y * 0.016, color), 1, (i * 47) % 90);
	}),
);
/** The end of the pole, on the shoulder that is nearer to us. */
const onShoulder = picture(
	"pole on a shoulder",
	300,
	230,
	() => box(0, 12, 300, 34, "#8a4b2a", 14) + box(8, 17, 284, 8, "#c07a48", 4),
);
/** The pole lies on his shoulders, and he holds on to it. */
const bears = (lean: number) => {
	const [near, far] = [
		[96, 152],
		[122, 186],
	] as const;
	const isLeft = lean < 0;
	return posing(
		{
			handL: isLeft ? near : far,
			handR: isLeft ? far : near,
			lean,
			head: 2 * lean,
			crouch: 26,
			legL: -12,
			legR: 12,
		},
		{ face: "straining", carries: true },
	);
};

type Rider = readonly [name: string, look: IconName, x: number, y: number, size: number, says: string];
const BEHIND: readonly Rider[] = [
	["公鸡", "rooster", -104, 348, 92, "我负责喊：“起——轿——”"],
	["自行车", "bicycle", 20, 332, 141, "万一你们抬累了，骑我。"],
	["猪", "pig", -116, -290, 136, "我是聘礼，顺便回趟娘家。"],
	["钢琴", "musical-keyboard", 16, -299, 128, "没有我，婚礼多安静。"],
	["石头", "rock", 134, -295, 110, "压轿子用的，怕风。"],
	["大象", "elephant", -100, 274, 175, "我就坐个边儿。"],
	["猫", "cat", 92, 286, 101, "我是陪嫁。"],
	["鹅", "goose", -222, 240, 112, "迎亲要带一只鹅，你们忘了。"],
];
const INSIDE: readonly Rider[] = [
	["雪人", "snowman", -90, -17, 123, "里面凉快。……我化了几斤？"],
	["忍者", "ninja", -86, 88, 92, "你看不见我。"],
	["青蛙", "frog", 81, -116, 84, "我是王子，顺路找个人亲一下。"],
	["电视机", "television", 88, -31, 114, "听说婆家的太小。"],
];
const OUTSIDE: readonly Rider[] = [
	["外卖员", "motor-scooter", 190, 264, 136, "新娘点的奶茶，超时了！"],
	["猴子", "monkey", 184, 62, 124, "我是乐队。全部的乐队。"],
	["西瓜", "watermelon", -88, -116, 92, "我是路上解渴的。"],
];
const RIDERS = [BEHIND, INSIDE, OUTSIDE].flat();
const ride = (riders: readonly Rider[]) =>
	riders.map(([name, look, x, y, size]) => sought(name, look, x, y, size));

export default level(Level4285, () => ({
	row: {
		configId: 4285,
		levelName: "花轿太重了",
		title: "轿子怎么抬不动？\n点出15位搭便车的",
		time: 150,
		tipType: "D",
	},
	card: { at: [0, 40], width: 700 },
	...clickScene(Level4285, {
		place: villageRoad({ only: ["road", "houses", "tree"] }),
		things: [
			ride(BEHIND),
			moving("tui", legs, { runs: shake({ length: 0.5 }) })
				.at(0, -312)
				.hidden(),
			thing("", scraps).at(20, -530),
			thing("jiaozi", chair).at(0, -2).scaled(1.01),
			thing("", rope).at(-86, 124),
			ride(INSIDE),
			group(
				"qianmian",
				person("xinniang", "woman-with-veil", { clothes: "gown", top: "red" }, { lifted: cheer() })
					.at(0, -228)
					.scaled(0.6),
				thing("", front).at(0, -2).scaled(1.01),
			),
			ride(OUTSIDE),
			person(
				"jiaofu",
				"man-bald",
				{ clothes: "robe", top: "blue", wears: onShoulder },
				{ idle: bears(-6), lifts: push({ face: "happy" }) },
			)
				.at(-268, -420)
				.scaled(0.98),
			person(
				"jiaofu2",
				"man-beard",
				{ clothes: "robe", top: "blue", wears: onShoulder },
				{ idle: bears(6), lifts: pull({ face: "happy" }), stares: shock() },
			)
				.at(268, -420)
				.scaled(0.98),
		],
		tells: Object.fromEntries(
			RIDERS.map(([name, , , , , says]) => [name, [`轿子上有一位：${name}`, says] as const]),
		),
		speech: [line(1, "jiaofu", "起！……您又吃了？", "man")],
		bubbles: ["jiaofu"],
	}),
}));
