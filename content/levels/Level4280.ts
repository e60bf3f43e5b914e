import type { Picture } from "../../engine";
import { Level4280 } from "../../game/subLevelCode4/Level4280";
import { shock, sleep } from "../kit/figures";
import { flat } from "../kit/flat";
import { glow } from "../kit/gradients";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import {
	box,
	cutTo,
	hang,
	markup,
	mirrored,
	oval,
	picture,
	shape,
	stand,
	line as stroke,
} from "../kit/shapes";
import { softLight } from "../kit/shining";
import { carpet, cord, drape, fridge, lamp, plant, shelf, sofa, table, windowFrame } from "../kit/things";
import { level, line, subtitle } from "../level";
import { clickScene, sought } from "../scene/clickScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

const SAY: Record<string, string> = {};
/** Somebody who hides, and what he says when he goes. */
function guest(
	name: string,
	look: IconName | Picture,
	x: number,
	y: number,
	size: number,
	says: string,
	turn = 0,
) {
	SAY[name] = says;
	return sought(name, look, x, y, size, turn);
}
/** With its shadow: it stands on the floor. */
const onFloor = (what: IconName) =>
	picture(`${what} on the floor`, 116, 108, () => stand(icon(what, 100), 58, 98));
/** It stands outside, and has only its head in the room. */
const giraffe = picture("giraffe at the window", 190, 224, () =>
	cutTo(0, 0, 190, 224, hang(icon("giraffe", 400), 186, 204)),
);
/** Who sits on the left looks at her, too. */
const facing = (what: IconName) =>
	picture(`${what} to the right`, 100, 100, () => mirrored(100, markup(icon(what, 100))));
const furniture = (picture: Parameters<typeof thing>[1], x: number, y: number) => thing("", picture).at(x, y);

const thread = picture("thread of a spider", 6, 130, () => box(1, 0, 3, 130, "#e6e2f2"));
/** The party was a great one. */
const pennants = picture("pennants", 900, 190, () =>
	[
		stroke("M0 6Q240 96 450 70T900 10", "#f3e6c8", 5),
		...Array.from({ length: 10 }, (_, i) => {
			const x = 62 + i * 82;
			const y = 66 - ((x - 430) / 430) ** 2 * 44;
			return shape(
				`M${x - 32} ${y}H${x + 32}L${x} ${y + 78}z`,
				["#ff7aa5", "#ffcf4a", "#6cc4f5", "#7fd8be", "#c79bf0"][i % 5],
			);
		}),
	].join(""),
);
/** Nobody has swept. */
const confetti = picture("confetti on the floor", 760, 420, () =>
	[
		glow(380, 210, 380, 210, "#ffc27a", 0.75, 0.3),
		...Array.from({ length: 54 }, (_, i) => {
			const [x, y] = [(i * 197 + 30) % 740, 12 + ((i * 131) % 390)];
			return oval(x, y, 9, 5, ["#ff7aa5", "#ffcf4a", "#6cc4f5", "#7fd8be"][i % 4]);
		}),
	].join(""),
);

/** Who hides behind what, back to front. */
const HIDING = () => [
	furniture(windowFrame({ width: 230, height: 250, time: "night" }), -215, 375),
	guest("长颈鹿", giraffe, -222, 362, 190, "我在窗外看了一晚上。"),
	furniture(drape({ width: 84, height: 310 }), -335, 365),
	furniture(drape({ width: 84, height: 310 }), -108, 365),
	guest("鹦鹉", "parrot", 272, 482, 80, "再见！再见！再见！……停不下来。"),
	furniture(cord(), 112, 790),

	furniture(lamp({ style: "hanging", height: 150, on: true }), 112, 462),
	guest("蝙蝠", "bat", 112, 362, 78, "倒挂着喝汤，洒了一身。", 180),
	guest("猴子", "monkey", 118, 462, 92, "灯是我关的，也是我开的。"),
	furniture(shelf({ width: 220, height: 290 }), 245, 300),
	furniture(thread, 245, 378),
	guest("猫头鹰", "owl", 190, 484, 84, "我才刚睡醒！"),
	guest("小鸡", "baby-chick", 326, 480, 70, "妈妈不知道我在这儿。"),
	guest("蜘蛛", "spider", 245, 300, 78, "八只鞋，穿到天亮。"),
	guest("青蛙", "frog", -268, 66, 92, "呱！蚊子归我，蛋糕归你。"),
	furniture(plant({ width: 130, height: 230 }), -322, 15),
	guest("大象", "elephant", 226, 190, 330, "椅子……它先动的手。"),
	guest("熊猫", "panda", -232, 186, 210, "黑眼圈是天生的，我不困。"),
	furniture(sofa({ width: 500, height: 240 }), -20, -6),

	// These two have found the softest places.
	guest("考拉", "koala", 156, 62, 190, "你别动，我抱着你回家。"),
	guest("狗", "poodle", -176, 24, 190, "沙发我帮你暖好了。"),
	guest("猫", "black-cat", 176, -160, 104, "我住这儿！……隔壁那个“这儿”。"),
	guest("企鹅", "penguin", 244, -110, 110, "冰箱门我给你关上了。"),
	furniture(fridge({ width: 130, height: 250 }), 315, -45),
	guest("章鱼", "octopus", 315, 120, 88, "八个杯子，都洗了。"),
	furniture(carpet({ width: 430, height: 150 }), 140, -316),
	guest("骆驼", facing("camel"), -262, -120, 250, "一个月的水都喝好了。"),
	guest("狐狸", facing("fox"), -46, -312, 132, "我没盯着鸡看。真的没有。"),
	furniture(table({ width: 300, height: 150, cloth: "#fff3df" }), -215, -310),
	furniture(icon("shortcake", 66), -150, -208),
	furniture(icon("tropical-drink", 80), -96, -204),
	guest("松鼠", "chipmunk", -225, -205, 78, "花生我打包了。"),
	guest("孔雀", "peacock", -10, -226, 170, "屏开大了，出不了门。"),
	guest("绵羊", onFloor("ewe"), 112, -226, 132, "数我吧！数完你就睡着了。"),
	guest("公鸡", onFloor("rooster"), 206, -224, 116, "再过三小时，我就该上班了。"),
	guest("鳄鱼", flat(icon("crocodile", 190), 62), 140, -342, 200, "我哭了，舍不得大家。"),
	guest("老虎", "tiger", 286, -262, 190, "嗷……太饱，吼不动。"),
	furniture(icon("wrapped-gift", 120), 318, -330),
	guest("兔子", facing("rabbit"), -285, -378, 135, "胡萝卜蛋糕里没有胡萝卜！"),
	furniture(icon("package", 165), -285, -458),
	guest("乌龟", facing("turtle"), -112, -476, 170, "我昨天出门的，刚到。"),
	guest("刺猬", "hedgehog", -140, -412, 108, "对不起，气球都是我扎的。"),
	guest("鸭子", "duck", 78, -410, 108, "嘎，你的洗澡水还热着。"),
	furniture(icon("bucket", 138), 78, -468),
	guest("猪", facing("pig"), -22, -432, 116, "剩菜呢？我来负责。"),
	guest("海豹", "seal", 226, -446, 240, "鼓掌！鼓掌！散场！"),
	guest("树懒", "sloth", -320, 455, 112, "我……半……小时……前……就……走……了。"),
];

export default level(Level4280, () => ({
	row: {
		configId: 4280,
		levelName: "派对散场了",
		title: "凌晨一点，客人还不走！\n点一下，送走30位",
		time: 180,
		tipType: "D",
	},
	card: { at: [0, 190], width: 660 },
	...clickScene(Level4280, {
		place: livingRoom({ only: [], time: "night", ownLamp: true }),
		things: [
			furniture(pennants, 0, 606),
			// One lamp is still on, and shines on those who lean on her.
			furniture(softLight("last light of the party", 1000, 1050, "#ffb866", 0.8), 0, 120),
			furniture(confetti, 0, -420),
			...HIDING(),

			person(
				"zhuren",
				"woman-curly-hair",
				{ clothes: "robe", top: "rosy", pose: "sits" },
				{ idle: sleep(), "4280_32": shock() },
			)
				.at(-20, -138)
				.scaled(1.4),
		],
		tells: Object.fromEntries(
			Object.entries(SAY).map(([name, says]) => [name, [`${name}还没走`, says] as const]),
		),
		speech: [
			line(1, "zhuren", "大家慢走……不送啦……", "woman"),
			line(32, "zhuren", "终于都走了……睡觉。", "woman"),
			subtitle(33, "门铃响了：“我们忘拿包了！三十个！”"),
		],
		bubbles: ["zhuren"],
	}),
}));
