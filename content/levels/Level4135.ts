import type { Picture } from "../../engine";
import { Level4135 } from "../../game/subLevelCode4/Level4135";
import { byHandle } from "../kit/byHandle";
import { adore, ail, breathe, cheer, cry, posing, shake, shakeHead, still, think } from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { restaurant } from "../kit/places";
import { box, hang, line, oval, picture, shape } from "../kit/shapes";
import { dentures, fishingRod, hood, leeks, pot, stove, table } from "../kit/things";
import { level } from "../level";
import { motto } from "../scene/motto";
import { animal, moving, person } from "../scene/people";
import { selectScene } from "../scene/selectScene";
import { thing } from "../scene/thing";

export default level(Level4135, () => {
	const goji = picture(
		"wolfberries",
		150,
		150,
		() =>
			line("M76 12Q70 60 40 96M74 40Q96 70 110 100M70 56Q74 90 76 120", "#6f9a4a", 6) +
			shape("M76 20Q110 4 124 30Q100 48 76 20zM70 50Q34 34 26 62Q50 78 70 50z", "#7fb85a") +
			[
				[36, 108],
				[76, 126],
				[114, 108],
				[56, 84],
				[98, 82],
			]
				.map(([x, y]) => oval(x, y, 13, 20, "#e03a2f") + oval(x - 4, y - 7, 4, 6, "#ff9a86"))
				.join(""),
	);
	/** What can be had for each guest; the pot shows what is in it. */
	const GOODS: readonly (readonly (IconName | Picture)[])[] = [
		[goji, "lollipop", "oyster", "ice", leeks(150)],
		["doughnut", "banana", "baguette-bread", "cookie", "tangerine"],
		["custard", "peanuts", "glass-of-milk", "lobster", "soft-ice-cream"],
	];

	/** All that a dish can hold, side by side; what isn't in it stays hidden. */
	const goods = (x: number, y: number, size = 84) =>
		GOODS.flatMap((row, guest) =>
			row.flatMap((look, i) =>
				[0, 1, 2].map((copy) => {
					const shown = typeof look === "string" ? icon(look, size) : look;
					return thing(`${guest + 1}_${i}_${copy}`, shown)
						.at(x + (i - 2) * 38 + copy * 14, y)
						.scaled(size / Math.max(shown.width, shown.height))
						.hidden();
				}),
			),
		);
	const circle = picture("circle", 104, 104, () => line("M52 10A42 42 0 1 1 51.9 10z", "#e8608c", 14));
	/** What the dish is for: strength, a round birthday, a mouth without teeth. */
	const RECIPES: readonly (IconName | Picture)[] = ["flexed-biceps", circle, dentures()];
	const recipe = (sign: IconName | Picture) => {
		const shown = typeof sign === "string" ? icon(sign, 104) : sign;
		return picture(
			{ name: `recipe ${shown.name}`, tells: true },
			190,
			230,
			() =>
				box(0, 0, 190, 230, "#b5713f", 10) +
				box(9, 9, 172, 212, "#fff6dc", 6) +
				line("M36 34H154", "#c98742", 8) +
				hang(shown, 95, 108) +
				[46, 95, 144].map((x) => box(x - 18, 172, 36, 36, "#f0dcb0", 8)).join(""),
		);
	};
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
	/** From the hood up to the ceiling. */
	const flue = picture(
		"flue",
		96,
		172,
		() => box(5, 0, 86, 172, "#d3dbe2") + box(0, 0, 96, 12, "#b4bfc9", 4),
	);
	const plate = picture(
		"empty plate",
		250,
		44,
		() => oval(125, 24, 125, 20, "#cfd8e2") + oval(125, 19, 125, 19, "#ffffff"),
	);

	return {
		row: {
			configId: 4135,
			levelName: "中华厨神",
			title: "每位客人一道怪菜！\n五样里选三样，一起下锅",
			time: 180,
			tipType: "E",
		},
		card: { at: [0, 50], width: 740, after: 1 },
		...selectScene(Level4135, {
			place: restaurant({ only: [], wall: "#a9cfd0", plain: true }),
			things: (acts) => [
				motto("吃啥补啥", "old"),
				thing("", flue).at(-230, 592),
				thing("", hood({ width: 290, height: 180 })).at(-230, 420),
				person(
					"ke1",
					"man-curly-hair",
					{ clothes: "tshirt", top: "red", build: "thin" },
					{ ...acts("ke1"), idle: ail() },
				)
					.at(620, -330)
					.scaled(1.25)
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
							{ handR: [96, 236], handL: [136, 84], lean: -9, head: -6 },
							{ face: "scared", watches: "left" },
						),
						// Nothing but the rod reaches beyond him.
						rested: posing({ handL: [70, 24], handR: [96, 70], lean: -3 }, { face: "happy" }),
					},
					{ back: { holds: fishingRod(), holdsIn: "right" } },
				)
					.at(620, -345)
					.scaled(1.36)
					.hidden(),
				RECIPES.map((sign, i) =>
					thing(`shipu${i + 1}`, recipe(sign))
						.at(642, 330)
						.hidden(),
				),
				thing("", table({ width: 440, height: 270, cloth: "#e8505b" })).at(148, -295),
				thing("", icon("teapot", 110)).at(244, -112),
				thing("", jar).at(330, -92),
				thing("cai", plate).at(165, -150).holding(goods(0, 42)).hidden(),
			],
			questions: [
				{
					asks: "爬一层楼，我喘三回。给我补补！",
					hint: "选枸杞、生蚝、韭菜，老话说的",
					choices: GOODS[0].map((look, i) => ({
						look,
						plays: i % 2 ? shakeHead() : cheer({ thing: icon("flexed-biceps", 110) }),
						says: i
							? i === 1
								? "棒棒糖？我要力气，不要蛀牙！"
								: i === 3
									? "冰块？我现在又喘又抖！"
									: []
							: [
									["ke1", "热气上来了！力气也上来了！"],
									["ke1", "我走了！……才十八楼？不够我爬！"],
								],
					})),
				},
				{
					asks: "今天我生日，每样都要圆圆的。",
					hint: "选甜甜圈、饼干、橘子，都是圆的",
					choices: GOODS[1].map((look, i) => ({
						look,
						plays: i === 1 || i === 2 ? shakeHead() : adore(),
						says: i
							? i === 1
								? "弯的？这是笑话我的眉毛？"
								: i === 2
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
					hint: "选布丁、牛奶、冰淇淋，不费牙",
					choices: GOODS[2].map((look, i) => ({
						look,
						plays: i % 2 ? cry() : cheer({ face: "toothless" }),
						says:
							i === 0
								? [
										["ke3", "滑下去了！一口没嚼！"],
										["ke3", "真香。帮我打包，给牙也尝尝。"],
									]
								: i === 1
									? "花生米……它在跟我的牙床打架。"
									: i === 3
										? "这壳，比我年纪还硬！"
										: [],
					})),
				},
			],
			voices: { laoban: "man", ke1: "man", ke2: "woman", ke3: "oldMan" },
			lines: {
				1: ["laoban", "今天你掌勺！客人都有点……特别。"],
				2: ["laoban", "一道菜三样东西。我去……买菜，别找我。"],
				19: ["ke1", "光补一样？另外两样呢？"],
				29: ["ke2", "圆是圆，可我要三样！"],
				39: ["ke3", "软是软，可老吃一个味儿啊。"],
				3: ["laoban", "三位都说好吃？那明天我还去……买菜！"],
			},
		}),
	};
});
