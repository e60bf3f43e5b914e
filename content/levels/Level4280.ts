import { Level4280 } from "../../game/subLevelCode4/Level4280";
import { shock, sleep } from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { livingRoom } from "../kit/places";
import { board, sofa } from "../kit/things";
import { level, line, subtitle } from "../level";
import { clickScene, sought } from "../scene/clickScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

type Guest = readonly [name: string, look: IconName, size: number, says: string];
const SHELF: readonly Guest[] = [
	["猫头鹰", "owl", 86, "我才刚睡醒！"],
	["鹦鹉", "parrot", 84, "再见！再见！再见！……停不下来。"],
	["松鼠", "chipmunk", 80, "花生我打包了。"],
	["小鸡", "baby-chick", 76, "妈妈不知道我在这儿。"],
	["章鱼", "octopus", 86, "八个杯子，都洗了。"],
	["青蛙", "frog", 78, "呱！蚊子归我，蛋糕归你。"],
	["蜘蛛", "spider", 78, "八只鞋，穿到天亮。"],
];
const LOWER: readonly Guest[] = [
	["刺猬", "hedgehog", 84, "对不起，气球都是我扎的。"],
	["企鹅", "penguin", 84, "冰箱门我给你关上了。"],
	["考拉", "koala", 84, "你别动，我抱着你回家。"],
	["兔子", "rabbit", 88, "胡萝卜蛋糕里没有胡萝卜！"],
	["狐狸", "fox", 84, "鸡走了？那我也走。"],
	["鸭子", "duck", 82, "嘎，你的洗澡水还热着。"],
	["乌龟", "turtle", 84, "我昨天出门的，刚到。"],
];
const MIDDLE: readonly Guest[] = [
	["骆驼", "camel", 150, "一个月的水都喝好了。"],
	["孔雀", "peacock", 140, "屏开大了，出不了门。"],
	["长颈鹿", "giraffe", 170, "我在窗外看了一晚上。"],
	["大象", "elephant", 170, "椅子……它先动的手。"],
];
const FLOOR: readonly Guest[] = [
	["猪", "pig", 120, "剩菜呢？我来负责。"],
	["绵羊", "ewe", 120, "数我吧！数完你就睡着了。"],
	["老虎", "tiger", 130, "嗷……太饱，吼不动。"],
	["鳄鱼", "crocodile", 130, "我哭了，舍不得大家。"],
	["公鸡", "rooster", 110, "再过三小时，我就该上班了。"],
];
const FRONT: readonly Guest[] = [
	["狗", "poodle", 108, "沙发我帮你暖好了。"],
	["猫", "black-cat", 100, "我住这儿！……隔壁那个“这儿”。"],
	["海豹", "seal", 110, "鼓掌！鼓掌！散场！"],
	["猴子", "monkey", 110, "灯是我关的，也是我开的。"],
	["树懒", "sloth", 110, "我……半……小时……前……就……走……了。"],
];
const HIGH: readonly Guest[] = [
	["蝙蝠", "bat", 90, "倒挂着喝汤，洒了一身。"],
	["熊猫", "panda", 84, "黑眼圈是天生的，我不困。"],
];
const GUESTS = [SHELF, LOWER, MIDDLE, FLOOR, FRONT, HIGH].flat();
/** Guests side by side, not quite in line. */
const sit = (guests: readonly Guest[], y: number, step: number, left: number) =>
	guests.map(([name, look, size], i) =>
		sought(name, look, left + i * step + ((i * 7) % 3) * 5, y + size / 2 + ((i * 5) % 3) * 3, size),
	);

export default level(Level4280, () => ({
	row: {
		configId: 4280,
		levelName: "派对散场了",
		title: "凌晨一点，客人还不走！\n点一下，送走30位",
		time: 180,
		tipType: "D",
	},
	...clickScene(Level4280, {
		place: livingRoom({ only: [], time: "night" }),
		things: [
			[405, 285].map((y) => thing("", board({ width: 700 })).at(0, y - 6)),
			sit(SHELF, 405, 98, -300),
			sit(LOWER, 285, 98, -300),
			sought("蝙蝠", "bat", 285, 222, 90),
			MIDDLE.map(([name, look, size], i) =>
				sought(name, look, [-285, -135, 100, 285][i], [-50, 95, 110, -45][i], size),
			),
			thing("", sofa({ width: 420, height: 200 })).at(0, -60),
			sought("熊猫", "panda", 125, -20, 90),
			person(
				"zhuren",
				"woman-curly-hair",
				{ clothes: "robe", top: "rosy", pose: "sits" },
				{ idle: sleep(), "4280_32": shock() },
			)
				.at(-5, -150)
				.scaled(0.6),
			sit(FLOOR, -300, 150, -300),
			sit(FRONT, -470, 150, -290),
		],
		tells: Object.fromEntries(GUESTS.map(([name, , , says]) => [name, [`${name}还没走`, says] as const])),
		speech: [
			line(1, "zhuren", "都一点了……大家慢走，不送啊！", "woman"),
			line(32, "zhuren", "终于都走了……睡觉。", "woman"),
			subtitle(33, "门铃响了：“我们忘拿包了！三十个！”"),
		],
		bubbles: ["zhuren"],
	}),
}));
