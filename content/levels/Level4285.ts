import { Level4285 } from "../../game/subLevelCode4/Level4285";
import { breathe, cheer, push, sweat } from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { villageRoad } from "../kit/places";
import { box, disc, picture, shape, times } from "../kit/shapes";
import { level, line } from "../level";
import { clickScene, sought } from "../scene/clickScene";
import { person } from "../scene/people";
import { group, thing } from "../scene/thing";

const chair = picture(
	"sedan chair",
	560,
	640,
	() =>
		box(0, 470, 560, 26, "#8a4b2a", 10) +
		shape("M280 10L470 130H90z", "#f2b632") +
		disc(280, 26, 22, "#e8343c") +
		box(70, 126, 420, 40, "#b5252b", 12) +
		box(96, 166, 368, 400, "#dd3b3f") +
		box(140, 200, 280, 250, "#5a1620", 18) +
		[96, 452].map((x) => box(x, 160, 14, 420, "#f2b632")).join("") +
		times(7, (i) => disc(120 + i * 54, 172, 12, "#f7cf5a")) +
		box(84, 556, 392, 30, "#b5252b", 10),
);
const RIDERS: readonly (readonly [
	name: string,
	look: IconName,
	x: number,
	y: number,
	size: number,
	says: string,
])[] = [
	["猫", "cat", -130, 395, 96, "我是陪嫁。"],
	["公鸡", "rooster", 10, 470, 90, "我负责喊：“起——轿——”"],
	["猴子", "monkey", 150, 390, 96, "我是乐队。全部的乐队。"],
	["鹅", "goose", -250, 250, 110, "迎亲要带一只鹅，你们忘了。"],
	["西瓜", "watermelon", -90, 60, 90, "我是路上解渴的。"],
	["电视机", "television", 90, 50, 100, "听说婆家的太小。"],
	["自行车", "bicycle", 275, 110, 130, "万一你们抬累了，骑我。"],
	["雪人", "snowman", -190, -40, 110, "里面凉快。……我化了几斤？"],
	["忍者", "ninja", 190, -40, 96, "你看不见我。"],
	["猪", "pig", -60, -125, 120, "我是聘礼，顺便回趟娘家。"],
	["青蛙", "frog", 60, -70, 80, "我是王子，顺路找个人亲一下。"],
	["钢琴", "musical-keyboard", -270, 80, 120, "没有我，婚礼多安静。"],
	["石头", "rock", 150, -150, 96, "压轿子用的，怕风。"],
	["外卖员", "motor-scooter", 285, -60, 130, "新娘点的奶茶，超时了！"],
	["大象", "elephant", -260, -130, 170, "我就坐个边儿。"],
];

export default level(Level4285, () => ({
	row: {
		configId: 4285,
		levelName: "花轿太重了",
		title: "轿子怎么抬不动？\n点出15位搭便车的",
		time: 150,
		tipType: "D",
	},
	...clickScene(Level4285, {
		place: villageRoad({ only: ["houses", "tree"] }),
		things: [
			group(
				"jiaozi",
				thing("", chair).at(0, 130),
				person(
					"xinniang",
					"woman-with-veil",
					{ clothes: "gown", top: "red", pose: "sits" },
					{ idle: breathe(), lifted: cheer() },
				)
					.at(0, 40)
					.scaled(0.6),
			),
			RIDERS.map(([name, look, x, y, size]) => sought(name, look, x, y, size)),
			person("jiaofu", "man-bald", { clothes: "robe", top: "blue" }, { idle: push(), lifts: cheer() })
				.at(-255, -480)
				.scaled(0.68),
			person("jiaofu2", "man-beard", { clothes: "robe", top: "blue" }, { idle: sweat(), lifts: cheer() })
				.at(255, -480)
				.scaled(0.68),
		],
		tells: Object.fromEntries(
			RIDERS.map(([name, , , , , says]) => [name, [`轿子上有一位：${name}`, says] as const]),
		),
		speech: [line(1, "jiaofu", "一、二、三，起！……新娘子，您是不是又吃了？", "man")],
		bubbles: ["jiaofu"],
	}),
}));
