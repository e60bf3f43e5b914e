import type { Picture } from "../../engine";
import { Level4042 } from "../../game/subLevelCode4/Level4042";
import { combined } from "../kit/combined";
import { type Look, laugh, posing, sulk, watching } from "../kit/figures";
import { icon } from "../kit/icons";
import { corridor } from "../kit/places";
import { at, box, disc, hang, line, picture, shape } from "../kit/shapes";
import { carpet, door, ginseng, goldChain, signboard, stockings, table } from "../kit/things";
import { houseDeed } from "../kit/things/houseDeed";
import { luckyMoney } from "../kit/things/luckyMoney";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level4042, () => {
	/** The guard's coat, on a hanger. */
	const uniform = picture(
		"uniform",
		120,
		130,
		() =>
			line("M60 30V14q0 -10 10 -10", "#8b94a3", 5) +
			shape("M38 28L60 38L82 28L116 52L100 76L90 68V126H30V68L20 76L4 52z", "#5087ff") +
			box(56, 38, 8, 88, "#2f3e57") +
			disc(78, 62, 8, "#ffcf4a"),
	);

	/** A car has driven through the puddle beside her: it runs down the cloth. */
	const mud = picture(
		"mud",
		120,
		130,
		() =>
			shape(
				"M30 62Q44 46 62 56Q84 44 98 62Q112 80 98 94L96 118Q92 126 88 118L86 98Q76 96 74 104L72 128Q67 136 62 128L60 100Q48 104 44 96L42 112Q38 120 34 112L32 92Q14 82 30 62z",
				"#7a4f2e",
			) +
			line("M44 68Q58 60 70 66", "#9a6b44", 6) +
			disc(24, 44, 6, "#7a4f2e") +
			disc(104, 42, 7, "#7a4f2e") +
			disc(14, 104, 5, "#7a4f2e") +
			disc(110, 116, 5, "#7a4f2e"),
	);

	const muddy: Look = { clothes: "tunic", top: "white", wears: mud };

	/** It was the cheapest gold to be had: somebody has tried it. */
	const goldBar = (side: number) =>
		picture(`gold bar ${side}`, side, side, () =>
			at(
				0,
				0,
				shape("M20 30H78L92 58H6z", "#ffe27a") +
					shape("M6 58H92L84 82H14z", "#f0b22f") +
					line("M26 38H66M14 68H60", "#fff6cf", 5) +
					shape("M64 28Q64 40 74 40Q74 52 86 52L92 58L88 70L96 66V24z", "#7a4526") +
					line("M64 28Q64 40 74 40Q74 52 86 52L92 58L88 70", "#fffaf0", 4),
				side / 100,
			),
		);
	/** What is said to be in it stands on it. */
	const ginsengBag = (side: number) =>
		picture(
			`gift bag with ginseng ${side}`,
			side,
			side,
			() =>
				hang(icon("shopping-bags", side), side / 2, side / 2) +
				hang(ginseng(), side * 0.37, side * 0.62, side / 250),
		);
	/** The house is his. */
	const DEED = combined(houseDeed(92), [icon("dog", 46), 12, -25]);
	/** One sees what it opens. */
	const carKey = picture(
		"car key",
		100,
		100,
		() =>
			at(
				36,
				34,
				box(-5, 10, 10, 52, "#b9c3cf", 3) +
					line("M5 44H12M5 54H11", "#b9c3cf", 5) +
					box(-18, -30, 36, 48, "#2f3742", 13) +
					disc(0, -16, 6, "#8f9bab") +
					disc(0, 2, 6, "#f0565a"),
				1,
				-32,
			) + hang(icon("automobile", 54), 70, 28),
	);

	/** In which such people carry everything: woven, with stripes. */
	const BAG = picture(
		"woven bag",
		180,
		130,
		() =>
			line("M50 24Q50 -4 90 2Q130 -4 130 24", "#3f63b0", 8) +
			box(4, 18, 172, 112, "#f4f1ea", 12) +
			[14, 64, 114]
				.map((x) => box(x, 18, 16, 112, "#4a7fd0") + box(x + 24, 18, 16, 112, "#e2574c"))
				.join("") +
			line("M4 54H176M4 92H176", "#ffffff", 4) +
			line("M8 22H172", "#3f63b0", 7),
	);

	/** Tonight they are free for the rich. They have read the sign. */
	const TANK = picture(
		"lobster tank",
		300,
		230,
		() =>
			box(0, 0, 300, 230, "#8a5a38", 14) +
			box(14, 14, 272, 202, "#2f8fb8", 6) +
			box(14, 34, 272, 182, "#49b6d6", 6) +
			shape("M14 190Q80 168 150 188T286 182V210Q286 216 280 216H20Q14 216 14 210z", "#e6c58c") +
			line("M232 190Q214 150 236 120T226 70M256 188Q268 150 250 128", "#3aa66a", 9) +
			hang(icon("lobster", 112), 78, 130) +
			hang(icon("lobster", 96), 176, 146) +
			[
				[120, 70, 8],
				[134, 50, 5],
				[208, 84, 7],
				[60, 54, 6],
			]
				.map(([x, y, r]) => disc(x!, y!, r!, "#c4ecf6"))
				.join("") +
			line("M34 54V150M52 54V100", "#c4ecf6", 7),
	);

	/** What they bring is for him, and lies on the table then. */
	const FOR_THE_GUARD = ["baobiao", "gifts"];

	const gift = (name: string, look: Picture, x: number) => thing(name, look).at(x, 86).hidden();

	return {
		row: {
			configId: 4042,
			levelName: "富豪晚宴",
			title: "龙虾随便吃，只放富豪进！\n把他俩扮成富豪",
			time: 150,
			tipType: "E",
			lists: ["变身改造"],
		},
		...itemScene(Level4042, {
			place: corridor({ only: [], time: "night", wall: "#f6d6da", floor: "#c98f7c" }),
			things: (acts) => [
				thing("carpet", carpet({ width: 420, height: 130, color: "#e8505b" })).at(130, -200),
				thing("hall", door({ style: "palace", open: true, width: 230, height: 400 })).at(130, 70),
				thing("", TANK).at(-230, 300),
				thing("", icon("lobster", 190)).at(130, 450),
				thing("", signboard({ width: 320, style: "plaque" }))
					.at(130, 350)
					.holding(
						words("富豪晚宴", 42, [180, 56], 0xffffff).at(0, 3),
						thing("", icon("lobster", 60)).at(-118, 3),
						thing("", icon("lobster", 60)).at(118, 3),
					),

				thing("door", door({ style: "palace", width: 230, height: 400 })).at(130, 70),
				thing("gifts", table({ width: 300, height: 190, cloth: "#ffffff" })).at(-240, -25),
				gift("jintiao1", goldBar(84), -335),
				gift("3renshendai", ginsengBag(84), -258),
				person(
					"nan1",
					"man",
					{ top: "green", clothes: "tshirt" },
					{
						...acts("nan1"),
						idle: posing(
							{ handL: [72, 42], handR: [26, 104], lean: 6, head: -12, legR: 10 },
							{ mouth: "teeth", watches: "up right" },
						),
						guards: sulk(),
					},
					{
						key: { holds: carKey },
						chain: { wears: goldChain() },
						uniform: { clothes: "uniform", top: "blue", trim: "gold" },
					},
				)
					.at(-82, -352)
					.scaled(0.94),
				person(
					"nv1",
					"woman",
					muddy,
					{
						...acts("nv1"),
						idle: posing(
							{ handL: [70, 76], handR: [92, 60], lean: -6, head: -6 },
							{ face: "sly", watches: "up right" },
						),
						idle4042_16: laugh({ thing: icon("lobster", 140) }),
					},
					{
						deed: { holds: DEED, holdsIn: "left" },
						gown: { clothes: "frock", top: "red", bottom: "red" },
						hei_si: { stockings: "black" },
						clean: { wears: undefined },
					},
				)
					.at(-246, -338)
					.scaled(0.88),
				person(
					"baobiao",
					"man-bald",
					{ clothes: "tshirt", top: "white" },
					{
						...acts("baobiao"),
						idle: watching("left", sulk()),
					},
					{
						coat: { clothes: "uniform", top: "blue", trim: "gold" },
					},
				)
					.at(196, -262)
					.scaled(1.34),
				thing("bag", BAG).at(94, -317).above(1),
			],
			tray: {},
			items: {
				"2jintiao": {
					look: goldBar(92),
					at: [50, -250],
					onto: FOR_THE_GUARD,
					hint: "编织袋里的“金条”，拖到左边桌上",
					says: [["nan1", "金条摆好！咦，谁在上面咬了一口？巧克力味的。"]],
				},
				"11renshendai": {
					look: ginsengBag(96),
					at: [136, -248],
					onto: FOR_THE_GUARD,
					hint: "编织袋里装人参的礼袋，也拖到桌上",
					says: [["nv1", "百年人参！……昨天刚挖的。掉了一根！"]],
				},
				deed: {
					look: DEED,
					at: [97, -216],
					hint: "编织袋里的房产证给姑娘，房子归她管",
					says: "房产证！房子虽小，我家旺财住得很满意。",
				},
				carKey: {
					look: carKey,
					hint: "车钥匙给小伙：可以没车，不能没钥匙",
					says: "车钥匙到手！车停在超市门口，里面还能放白菜。",
				},
				chain: { look: goldChain(), hint: "金链子给小伙，当围巾", says: "金链子一挂，头都抬不起来了！" },
				qian: {
					look: luckyMoney(80),
					// His loving face stays in sight over it.
					plays: posing(
						{ handL: [34, 74], handR: [30, 78], lean: 3, head: 8 },
						{ thing: luckyMoney(90), face: "loving", watches: "down" },
					),
					hint: "红包给保安，悄悄的",
					says: "给我的？我什么都没看见。外套热，谁爱拿谁拿。",
				},
				"7left": {
					look: uniform,
					hint: "保安热了：把他身上的蓝外套拖给小伙",
					says: "制服真合身，我差点把自己拦在门外！",
				},
				"11renshen": {
					look: ginseng(),
					onto: "nv1",
					hint: "掉出来的人参给姑娘，补补力气",
					says: [["nv1", "人参真补！多跑了十圈，晚礼服穿上啦！"]],
				},
				hei_si: {
					look: stockings(),
					hint: "黑丝袜给姑娘，别给错人",
					says: "黑丝袜！腿上的蚊子包，一个都看不见了。",
				},
				soap: {
					look: "soap",
					hint: "肥皂给姑娘，洗掉裙子上的泥",
					says: "泥一洗掉，我瘦了两斤！",
				},
			},
			voices: { nv1: "woman", nan1: "man", baobiao: "monster" },
			lines: {
				1: ["nv1", "龙虾随便吃，只放富豪进！我管房子，你管车子！"],
				19: ["baobiao", "少来这套！我只认富豪！"],
				27: ["baobiao", "别给了！我什么都没看见！"],
				28: ["nv1", "晚礼服拉不上！想跑两圈，可是没力气！"],
				14: ["nan1", "我用不上，这个不归我。"],
				29: ["nan1", "我又不看门！先让他高兴高兴！"],
				15: ["nv1", "这个我用不上！"],
				20: ["nv1", "给我干吗？看门的又不是我！"],
				21: ["nv1", "我只管房子，车子归他管！"],
				22: ["nv1", "这么粗的金链子！我脖子细，扛不住！"],
				23: ["nv1", "红包给我干吗？我又没拦着你！"],
				24: ["nv1", "这么大！装得下两个我！"],
				25: ["baobiao", "嘘！红包摆桌上，大家都看见了！"],
				26: ["nan1", "这个不送人，咱俩自己打扮用！"],
				17: ["nv1", "这根给我啃！我没力气换礼服了！"],
				16: ["nv1", "站着吧！你那份龙虾，我替你吃！"],
				12: ["nan1", "制服太像了……他们让我站岗，站到下班！"],
			},
		}),
	};
});
