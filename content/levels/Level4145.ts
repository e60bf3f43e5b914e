import { Level4145 } from "../../game/subLevelCode4/Level4145";
import { faced } from "../kit/faced";
import { type Bow, breathe, cheer, hop, littleArm, pulledDown, shiver } from "../kit/figures";
import { lit } from "../kit/gradients";
import { strapless } from "../kit/headgear";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { kitchen, meadow } from "../kit/places";
import { at, box, cutTo, disc, hang, line, oval, picture, shape } from "../kit/shapes";
import { pot, stove } from "../kit/things";
import { cowboyHat, lasso } from "../kit/things/cowboy";
import { level } from "../level";
import { type DoorPairs, doorStage } from "../scene/doorScene";
import { motto } from "../scene/motto";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

/** Something that he wears: its size, and where its middle is. */
type Worn = readonly [what: IconName, size: number, x: number, y: number];

export default level(Level4145, () => {
	const KITCHEN: DoorPairs = [
		["seedling", "kitchen-knife", "泥土！我的老被窝。"],
		["goggles", "fork-and-knife-with-plate", "防护镜！切洋葱的也别想惹哭我。"],
		["teddy-bear", "shallow-pan-of-food", "抱着小熊，不抱平底锅。"],
		["sunglasses", "fire", "墨镜一戴，谁认得我是土豆？"],
		["bed", "pot-of-food", "躺下是睡觉，躺进锅里是炖。"],
		["rabbit", "hamburger", "兔子只吃胡萝卜，好朋友！"],
		["crown", "crown", "两边都是皇冠？今天运气真好！"],
		["rescue-workers-helmet", "cheese-wedge", "奶酪别过来！你一来我就成拉丝土豆。"],
		["airplane", "oil-drum", "坐飞机！油桶滚得再快，也追不上。"],
		["star", "french-fries"],
	];
	/** Two round eyes, under lids if somebody has seen too much, and a mouth. */
	const face = (mouth: string, lids = "", gaze: readonly [x: number, y: number] = [0, 0]) =>
		[80, 136]
			.map(
				(x) =>
					disc(x, 104, 20, "#ffffff") +
					disc(x + 4 + gaze[0], 107 + gaze[1], 11, "#4b2a20") +
					disc(x + 8 + gaze[0], 102 + gaze[1], 4, "#ffffff") +
					(lids && shape(`M${x - 22} 106A22 22 0 0 1 ${x + 22} 106z`, lids)),
			)
			.join("") + line(mouth, "#6e3a18", 6);
	/** It grows thinner from the shoulder at the left or the right, and ends in a glove. */
	const arm = (way: Bow, color: string, isRaised = false) =>
		littleArm(way, { color, thick: 9, thumb: way[0][0] < 120 ? 1 : -1, grasp: isRaised ? "open" : "closed" });
	const [SKIN, DARKER] = ["#dca262", "#c48a4c"];
	const wornBy = (what: IconName, size: number) =>
		what === "goggles" || what === "rescue-workers-helmet" ? strapless(what, size) : icon(what, size);
	const potato = (name: string, ...worn: readonly Worn[]) => {
		const isAfraid = name === "plain potato";
		return picture(name, 260, 240, () =>
			at(
				20,
				10,
				arm(
					[
						[180, 132],
						[222, 138],
						[208, 172],
					],
					DARKER,
				) +
					(name === "flying" || isAfraid
						? arm(
								[
									[38, 132],
									[-2, 112],
									[10, 52],
								],
								DARKER,
								true,
							)
						: arm(
								[
									[38, 132],
									[-4, 138],
									[10, 172],
								],
								DARKER,
							)) +
					lit(SKIN, (fill) =>
						shape(
							"M116 8C160 8 186 46 188 98C190 130 196 150 188 178C178 214 146 228 108 228C66 228 36 212 30 172C26 146 36 128 36 98C38 46 70 8 116 8z",
							fill,
						),
					) +
					oval(82, 40, 20, 12, "#eabb80") +
					[
						[150, 44, 9],
						[54, 146, 8],
						[164, 150, 11],
						[74, 198, 10],
						[140, 206, 7],
					]
						.map(([x, y, r]) => oval(x, y, r, r * 0.7, "#b97f42"))
						.join("") +
					disc(58, 132, 11, "#ef9a6c") +
					disc(158, 132, 11, "#ef9a6c") +
					(isAfraid
						? // He has seen the knife.
							line("M60 74Q74 60 94 68M156 74Q142 60 122 68", "#8a5a2c", 6) +
							face("M84 156Q96 140 108 152T134 150", "", [1, -10])
						: face("M86 142Q108 168 132 142")) +
					worn.map(([what, size, x, y]) => hang(wornBy(what, size), x, y)).join(""),
			),
		);
	};
	/** The cook has noticed that somebody is missing. */
	const threat = picture(
		"hand with a knife",
		620,
		430,
		() =>
			line("M-40 20L170 190", "#e9edf3", 128) +
			line("M118 230L214 112", "#c9d2de", 26) +
			at(306, 296, hang(icon("kitchen-knife", 320), 0, 0), 1, -20) +
			oval(222, 214, 66, 56, "#f3b98f") +
			[0, 1, 2, 3].map((i) => line(`M${222 + i * 17} ${176 + i * 19}l-34 34`, "#f8c8a4", 27)).join("") +
			[0, 1, 2].map((i) => line(`M${234 + i * 17} ${183 + i * 19}l-40 40`, "#cf8a62", 5)).join(""),
	);
	/** He has been hungry for chips for days, and is ready. */
	const bigMouth = picture(
		"monster with a big mouth",
		260,
		250,
		() =>
			shape("M14 120Q10 18 130 16Q250 18 246 120Q256 246 130 246Q4 246 14 120z", "#6f55b5") +
			shape("M24 112Q22 30 130 28Q238 30 236 112Q244 226 130 230Q16 226 24 112z", "#8f72d8") +
			shape("M44 112Q130 84 216 112Q226 214 130 218Q34 214 44 112z", "#5a1433") +
			shape(
				"M58 108l15 28l14 -33l16 31l14 -35l16 34l15 -34l15 33l14 -31l15 25l9 -18Q130 84 58 108z",
				"#ffffff",
			) +
			oval(130, 190, 58, 24, "#f2708f") +
			[88, 172].map((x) => disc(x, 62, 23, "#ffffff") + disc(x - 6, 66, 11, "#2b2140")).join(""),
	);
	/** A mushroom that nobody should eat, and his crown. */
	const poisonKing = picture(
		"king of poison",
		220,
		220,
		() => hang(faced(icon("mushroom", 200), "sly"), 110, 150) + hang(icon("crown", 110), 110, 40),
	);

	/** The way out, with the light that falls in. */
	const wayOut = picture("way out", 420, 470, () => {
		const [wood, sky] = ["#a8693c", "#bfe6fb"];
		return (
			box(40, 0, 300, 470, wood, 12) +
			cutTo(
				62,
				22,
				256,
				448,
				box(0, 0, 256, 448, sky) +
					disc(176, 84, 34, "#ffe28a") +
					shape("M0 280Q80 200 170 258T256 246V448H0z", "#a3cf7c") +
					shape("M0 338Q110 290 256 326V448H0z", "#83bb60") +
					shape("M106 322H146L214 448H38z", "#ffe6c4"),
			) +
			// The door stands open, towards whoever comes.
			shape("M318 22L408 50V462L318 470z", "#c98752") +
			shape("M334 60L392 74V230L334 226z", "#b5713f") +
			shape("M334 262L392 262V424L334 432z", "#b5713f") +
			disc(396, 250, 8, "#ffd25e")
		);
	});
	const SPROUT: Worn = ["seedling", 76, 122, 16];
	const GOGGLES: Worn = ["goggles", 116, 108, 84];
	const SHADES: Worn = ["sunglasses", 116, 108, 106];
	const BEAR: Worn = ["teddy-bear", 84, 40, 170];
	const RABBIT: Worn = ["rabbit", 74, 182, 178];
	const CROWN: Worn = ["crown", 90, 122, 26];
	const HELMET: Worn = ["rescue-workers-helmet", 120, 118, 36];
	/** What the right doors bring him stays with him, by their turns. */
	const WORN: Readonly<Record<number, readonly Worn[]>> = {
		0: [SPROUT],
		1: [SPROUT, GOGGLES],
		2: [SPROUT, GOGGLES, BEAR],
		3: [SPROUT, SHADES, BEAR],
		5: [SPROUT, SHADES, BEAR, RABBIT],
		6: [CROWN, SHADES, BEAR, RABBIT],
		7: [HELMET, SHADES, BEAR, RABBIT],
	};
	const stewed = picture(
		"potato in a pot",
		290,
		260,
		() => hang(potato("stewed face"), 145, 116, 0.95) + hang(pot({ width: 280 }), 145, 180),
	);
	const hero = picture(
		"super potato",
		320,
		240,
		() =>
			shape("M112 84Q40 120 2 214Q40 200 66 232Q110 206 160 236Q210 206 244 226Q240 140 204 84z", "#e0434d") +
			hang(potato("flying"), 160, 120) +
			hang(strapless("goggles", 124), 158, 74) +
			hang(icon("star", 60), 160, 196),
	);

	return {
		row: {
			configId: 4145,
			levelName: "土豆不想变薯条",
			title: "土豆要逃出厨房！\n走错一步就下锅",
			time: 220,
			tipType: "F",
			lists: ["变身改造", "绝处逢生"],
			isAi: 1,
		},
		...doorStage(Level4145, {
			place: kitchen({ only: ["window"], plain: true }),
			hero: animal(
				"tudou",
				potato("plain potato"),
				{ legs: "#e5484d" },
				{
					idle: breathe(),
					idle2: breathe(),
					idle3: hop(),
					idle4: cheer({ shows: hero }),
					stewed: shiver({ shows: stewed }),
				},
				Object.fromEntries(
					Object.entries(WORN).map(([turn, worn]) => [
						`right${turn}`,
						{ what: potato(`potato after door ${turn}`, ...worn) },
					]),
				),
			).scaled(1.4),
			indoors: true,
			seconds: 5,
			things: [
				motto("闲薯免进", "wood", 110),
				thing("", wayOut).at(30, 105),
				thing("threat", threat).at(-102, 350),
				thing("", stove({ height: 246 })).at(300, -10),
				thing("", pot({ lid: true }))
					.at(285, 150)
					.scaled(0.8),
				person(
					"niuzai",
					"man",
					{ clothes: "shirt", top: "red", hat: pulledDown(cowboyHat, 26), holds: lasso },
					{ idle: breathe({ face: "sly" }) },
				)
					.at(262, -106)
					.scaled(0.62),
				animal("juduwang", poisonKing, { size: 161 }).at(140, -124),
				animal("tudouchaoren", hero, { size: 220, legs: "#e5484d", shadow: false }).at(-215, 20),
				animal("xianrenzhang", faced(icon("cactus", 190), "calm"), { size: 190 }).at(-300, -200),
				thing("field", meadow()).hidden(),
			],
			before: [animal("dazuiguai", bigMouth, { size: 230, legs: "#6f55b5" }).at(292, -330)],
			bubbles: {
				tudou: "follows",
				niuzai: "follows",
				juduwang: "follows",
				tudouchaoren: "follows",
				dazuiguai: "follows",
			},
			pairs: KITCHEN,
			speaker: "tudou",
			voices: { tudou: "boy", niuzai: "man", juduwang: "monster", tudouchaoren: "man", dazuiguai: "monster" },
			lines: [
				["niuzai", "站住，土豆！跟我下锅，做薯条！"],
				["juduwang", "蘸上本王的毒酱，谁吃谁变绿！"],
				["dazuiguai", "啊——！我先张着嘴等！"],
				["tudouchaoren", "小土豆别怕！走对十道门，你也是超人！"],
				["tudou", "我要当超人，不当薯条！"],
			],
			said: {
				20: ["tudou", "闻到油香了……番茄酱，你好。"],
				21: ["tudou", "土豆超人来也！谁敢削我的皮？"],
				22: ["dazuiguai", "啊——……薯条呢？我嘴都酸了。"],
			},
		}),
		card: { at: [20, -200], width: 700 },
	};
});
