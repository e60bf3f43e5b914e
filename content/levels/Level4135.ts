import { Level4135 } from "../../game/subLevelCode4/Level4135";
import { byHandle } from "../kit/byHandle";
import { adore, breathe, cheer, cry, posing, shake, shakeHead, still, think, wave } from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { restaurant } from "../kit/places";
import { box, line, oval, picture, shape } from "../kit/shapes";
import { fishingRod, hood, pot, stove, table } from "../kit/things";
import { level } from "../level";
import { motto } from "../scene/motto";
import { animal, moving, person } from "../scene/people";
import { selectScene } from "../scene/selectScene";
import { thing } from "../scene/thing";

export default level(Level4135, () => {
	/** What can be had for each guest; the pot shows what is in it. */
	const GOODS: readonly (readonly IconName[])[] = [
		["tomato", "strawberry", "hot-pepper", "broccoli", "ear-of-corn"],
		["doughnut", "banana", "cookie", "baguette-bread", "tangerine"],
		["peanuts", "custard", "glass-of-milk", "lobster", "soft-ice-cream"],
	];

	/** All that a dish can hold, side by side; what isn't in it stays hidden. */
	const goods = (x: number, y: number, size = 84) =>
		GOODS.flatMap((row, guest) =>
			row.map((look, i) =>
				thing(`${guest + 1}_${i}`, icon(look, size))
					.at(x + (i - 2) * 38, y)
					.hidden(),
			),
		);
	/** Its other end is in the pot. */
	const ladle = picture(
		"ladle",
		110,
		110,
		() =>
			line("M48 54L96 10", "#7d8998", 13) +
			line("M50 49L92 11", "#dfe6ee", 5) +
			oval(47, 56, 17, 5, "#ffd9a0"),
	);
	const jar = picture(
		"jar of chopsticks",
		80,
		150,
		() =>
			line("M28 100L16 12M38 100L36 4M48 100L58 10M54 100L70 24", "#8a3a2c", 7) +
			box(14, 70, 52, 76, "#f3ead8", 8) +
			box(14, 70, 14, 76, "#fffaf0", 6) +
			box(14, 96, 52, 10, "#4d86c8"),
	);
	/** It covers the lower half of what swims in it. */
	const soup = picture("soup", 172, 20, () => shape("M0 0Q86 14 172 0Q166 20 86 20T0 0z", "#ffc36b"));
	const plate = picture(
		"empty plate",
		250,
		44,
		() => oval(125, 24, 125, 20, "#cfd8e2") + oval(125, 19, 125, 19, "#ffffff"),
	);

	return {
		row: {
			configId: 4135,
			levelName: "小厨神",
			title: "每位客人一道怪菜！\n五样里选三样，一起下锅",
			time: 180,
			tipType: "E",
		},
		card: { at: [0, 50], width: 740, after: 1 },
		...selectScene(Level4135, {
			place: restaurant({ only: [], wall: "#a9cfd0" }),
			things: (acts) => [
				motto("吃啥补啥", "old"),
				thing("", hood({ width: 290, height: 180 })).at(-230, 420),
				person(
					"ke1",
					"boy",
					{ clothes: "tshirt", top: "red", build: "small" },
					{ ...acts("ke1"), idle: wave() },
				)
					.at(620, -330)
					.scaled(1.5)
					.hidden(),
				person(
					"ke2",
					"woman-curly-hair",
					{ clothes: "frock", top: "pink", pattern: "dots", build: "fat" },
					{ ...acts("ke2"), idle: think() },
				)
					.at(620, -330)
					.scaled(1.25)
					.hidden(),
				person(
					"ke3",
					"old-man",
					{ clothes: "tunic", top: "grey" },
					{ ...acts("ke3"), idle: breathe({ face: "toothless" }) },
				)
					.at(620, -330)
					.scaled(1.25)
					.hidden(),
				thing("", stove({ width: 330, height: 260, lit: true })).at(-206, -278),
				moving("guo", pot({ width: 250, height: 140 }), { idle: still(), cooks: shake({ length: 0.3 }) })
					.at(-206, -166)
					.scaled(1.14)
					.holding(
						goods(0, 112, 74),
						animal("octopus", "octopus", { size: 270, shadow: false }, { idle: still({ face: "sly" }) }).at(
							0,
							70,
						),
						thing("", soup).at(0, 83),
					),
				person(
					"laoban",
					"man-cook",
					{
						clothes: "apron",
						top: "white",
						build: "fat",
						holds: byHandle(ladle, 0.34, -0.3),
						holdsIn: "left",
					},
					{
						idle: posing(
							{ handR: [96, 236], handL: [136, 160], lean: -9, head: -6 },
							{ face: "scared", watches: "left" },
						),
						// Nothing but the rod reaches beyond him.
						rested: posing({ handL: [70, 24], handR: [96, 70], lean: -3 }, { face: "happy" }),
					},
					{ back: { holds: fishingRod(), holdsIn: "right" } },
				)
					.at(150, -345)
					.scaled(1.36)
					.hidden(),
				thing("", table({ width: 440, height: 270, cloth: "#e8505b" })).at(148, -295),
				thing("", icon("teapot", 110)).at(244, -112),
				thing("", jar).at(330, -92),
				thing("cai", plate).at(165, -150).holding(goods(0, 42)).hidden(),
			],
			questions: [
				{
					asks: "我要一盘“红灯”！",
					hint: "路口的灯，哪一盏叫你停下？",
					choices: GOODS[0].map((look, i) => ({
						look,
						plays: i < 3 ? cheer({ look: { skin: "red" } }) : shakeHead(),
						says: i
							? i === 3
								? "绿灯亮了！我得走了！"
								: i === 4
									? "黄灯！吃还是不吃？"
									: []
							: [
									["ke1", "红灯停！……停下来慢慢吃！"],
									["ke1", "啊——辣！红灯在我嘴里！"],
								],
					})),
				},
				{
					asks: "今天我生日，每样都要圆圆的。",
					hint: "圆圆的才团圆",
					choices: GOODS[1].map((look, i) => ({
						look,
						plays: i % 2 ? shakeHead() : adore(),
						says: i
							? i === 1
								? "弯的？这是笑话我的眉毛？"
								: i === 3
									? "这么长一根，我圆给你看？"
									: []
							: [
									["ke2", "圆的，圆的，圆的！"],
									["ke2", "吃完，我也圆了。团圆！"],
								],
					})),
				},
				{
					asks: "我啊……牙都在家里的杯子里。",
					hint: "不用牙也能吃完的",
					choices: GOODS[2].map((look, i) => ({
						look,
						plays: i === 0 || i === 3 ? cry() : cheer({ face: "toothless" }),
						says:
							i === 1
								? [
										["ke3", "滑下去了！一口没嚼！"],
										["ke3", "真香。帮我打包，给牙也尝尝。"],
									]
								: i === 0
									? "花生米……它在跟我的牙床打架。"
									: i === 3
										? "这壳，比我年纪还硬！"
										: [],
					})),
				},
			],
			voices: { laoban: "man", ke1: "boy", ke2: "woman", ke3: "oldMan" },
			lines: {
				1: ["laoban", "今天你掌勺！客人都有点……特别。"],
				2: ["laoban", "一道菜三样东西。我去……买菜，别找我。"],
				3: ["laoban", "三位都说好吃？那明天我还去……买菜！"],
			},
		}),
	};
});
