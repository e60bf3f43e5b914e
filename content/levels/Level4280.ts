import type { Picture } from "../../engine";
import { TallOnly } from "../../game/scripts/toolkit/TallOnly";
import { Level4280 } from "../../game/subLevelCode4/Level4280";
import { shock, sleep } from "../kit/figures";
import { flat } from "../kit/flat";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { cutTo, hang, oval, picture, shape } from "../kit/shapes";
import { carpet, cord, lamp, sofa, wallClock, windowFrame } from "../kit/things";
import { otherWay } from "../kit/turned";
import { level, line, subtitle } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { put } from "../scene/findScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level4280, () => {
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
	/** It stands outside, and has only its head in the room. */
	const giraffe = picture("giraffe behind the sofa", 190, 300, () =>
		cutTo(0, 0, 190, 300, hang(icon("giraffe", 400), 186, 204)),
	);
	/** Who sits on the left looks at her, too. */
	const facing = (what: IconName) => otherWay(icon(what, 100));
	/** Whose picture is only a head gets what belongs beneath it. */
	const seated = (head: Picture, fur: string, belly: string, tail = "") =>
		picture({ name: `${head.name} that sits`, tells: true }, 120, 150, () =>
			[
				tail,
				oval(60, 112, 31, 34, fur),
				oval(60, 116, 18, 25, belly),
				[-1, 1]
					.map((side) => oval(60 + side * 22, 141, 15, 9, fur) + oval(60 + side * 26, 106, 9, 20, fur))
					.join(""),
				hang(head, 60, 52),
			].join(""),
		);
	const KOALA = seated(icon("koala", 104), "#8d96a3", "#d5dae1");
	const FOX = seated(
		facing("fox"),
		"#e8772e",
		"#ffe9d2",
		shape("M80 136Q124 140 116 92Q100 104 92 120z", "#e8772e") +
			shape("M116 92Q122 112 110 122Q102 112 106 102z", "#fff4e6"),
	);
	const furniture = (picture: Parameters<typeof thing>[1], x: number, y: number) =>
		thing("", picture).at(x, y);

	/** She has somebody on her head. */
	const host = person(
		"zhuren",
		"woman-curly-hair",
		{ clothes: "robe", top: "yellow", pose: "sits" },
		{ idle: sleep(), "4280_32": shock() },
	)
		.at(0, -200)
		.scaled(1.6);

	/** They have all settled round her: the largest behind the sofa, the smallest at her feet. */
	const BEHIND = () => [
		furniture(windowFrame({ width: 230, height: 250, time: "night" }), -225, 385),
		// It is one, and not at noon.
		thing("", wallClock({ size: 150, hour: 1 }))
			.at(60, 598)
			.with(TallOnly),
		furniture(cord(), 196, 790),
		furniture(lamp({ style: "hanging", height: 130, on: false }), 196, 512),
		guest("树懒", "sloth", 196, 424, 124, "我……半……小时……前……就……走……了。"),
		guest("长颈鹿", giraffe, -262, 330, 250, "我站这儿看了一晚上。"),
		guest("鹦鹉", "parrot", -150, 440, 92, "再见！再见！再见！……停不下来。"),
		guest("大象", facing("elephant"), 238, 214, 330, "椅子……它先动的手。"),
		guest("猴子", "monkey", 300, 363, 120, "灯是我关的，也是我开的。"),
		guest("猫头鹰", "owl", 334, 128, 104, "我才刚睡醒！"),
		guest("熊猫", "panda", -180, 160, 230, "黑眼圈是天生的，我不困。"),
		guest("青蛙", "frog", -320, 126, 116, "呱！蚊子归我，蛋糕归你。"),
		furniture(sofa({ width: 750, height: 340, color: "#d0566a" }), 0, -80),
	];
	const BEFORE = () => [
		{ ...guest("小鸡", "baby-chick", 10, 440, 92, "妈妈不知道我在这儿。"), on: host },
		guest("蝙蝠", "bat", 146, 196, 84, "倒挂着喝汤，洒了一身。", 180),
		guest("骆驼", facing("camel"), -270, -4, 220, "一个月的水都喝好了。"),
		guest("考拉", KOALA, 196, 40, 210, "你别动，我抱着你回家。"),
		guest("企鹅", "penguin", 300, -30, 140, "放心，冰箱门关好了！"),
		guest("狗", "poodle", -146, -34, 150, "沙发我帮你暖好了。"),
		guest("猫", "black-cat", 10, -60, 130, "我住这儿！……隔壁那个“这儿”。"),
		guest("章鱼", "octopus", 186, -108, 120, "八个杯子，都洗了。"),

		furniture(carpet({ width: 740, height: 260 }), 0, -400),
		guest("老虎", "tiger", 262, -240, 230, "嗷……太饱，吼不动。"),
		guest("孔雀", "peacock", -290, -236, 180, "屏开大了，出不了门。"),
		guest("绵羊", "ewe", -160, -256, 141, "数我吧！数完你就睡着了。"),
		guest("公鸡", "rooster", 112, -260, 129, "再过三小时，我就该上班了。"),
		guest("狐狸", FOX, -20, -262, 172, "我没盯着鸡看。真的没有。"),
		guest("海豹", "seal", 240, -396, 250, "鼓掌！鼓掌！散场！"),
		guest("鳄鱼", flat(icon("crocodile", 190), 62), -240, -372, 250, "我哭了，舍不得大家。"),
		guest("猪", facing("pig"), 50, -378, 150, "剩菜呢？我来负责。"),
		guest("兔子", facing("rabbit"), -92, -384, 150, "胡萝卜蛋糕里没有胡萝卜！"),
		guest("乌龟", facing("turtle"), -280, -468, 150, "我昨天出门的，刚到。"),
		guest("刺猬", "hedgehog", -160, -476, 120, "对不起，气球都是我扎的。"),
		guest("鸭子", "duck", -50, -474, 120, "嘎，你的洗澡水还热着。"),
		guest("松鼠", "chipmunk", 58, -476, 116, "花生我打包了。"),
		under(put("running-shoe", 178, -474, 116), guest("蜘蛛", "spider", 144, -486, 90, "八只鞋，穿到天亮。")),
	];

	return {
		row: {
			configId: 4280,
			levelName: "派对散场了",
			title: "凌晨一点，客人还不走！\n点一下，送走30位",
			time: 180,
			tipType: "D",
		},
		card: { at: [0, 190], width: 660 },
		...clickScene(Level4280, {
			marker: true,
			place: livingRoom({ only: [], time: "night", ownLamp: true }),
			things: [
				...BEHIND(),

				host,
				...BEFORE(),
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
	};
});
