/*
 * Lays out a bathhouse level in which an old man washes ten customers in turn while the player
 * taps, swipes and drags things to hurry them. Pictures drawn here are placed in things together
 * with figures and furniture from the kit, and items then says how they are acted on. Names tie
 * the parts together: an item used in place, such as pentou, has the same name as its thing in the
 * scene, while an item with a look brings its own picture.
 */
import { Level4052 } from "../../game/subLevelCode4/Level4052";
import { breathe, cheer, handsOn, portrait, posing, shake, shock, still, walk } from "../kit/figures";
import { glow } from "../kit/gradients";
import { type IconName, icon } from "../kit/icons";
import { bathroom } from "../kit/places";
import { box, disc, hang, line, picture, shape, times } from "../kit/shapes";
import { mud } from "../kit/soiled";
import { effect } from "../kit/sounds";
import { board, drape, windowFrame } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { moving, person } from "../scene/people";
import { bubble, twoLooks, view } from "../scene/stage";
import { area, group, thing } from "../scene/thing";

/**
 * The pictures and lists are locals of this callback, so a call builds a fresh set and no scene
 * state is kept at module level.
 */
export default level(Level4052, () => {
	/** The way out, where the others wait who have washed already. */
	const doorway = picture(
		"doorway of the bathhouse",
		170,
		330,
		() => box(0, 0, 170, 330, "#8a5a3c", 8) + box(14, 14, 142, 316, "#3f3340", 4),
	);
	/** Somebody outside has no patience left. */
	const foot = picture(
		"foot in the doorway",
		130,
		150,
		() =>
			line("M112 0Q104 60 74 108", "#ffd9b8", 34) +
			shape("M92 92Q70 84 52 104Q30 122 6 126Q0 140 14 142H62Q88 128 98 142H108V112z", "#e5484d"),
	);
	// The pale inner box is inset by 12 at the left, right and top, but 12 + 328 = 340 takes it
	// right down to the lower edge. No dark border shows there, where the rim goes in front.
	const basin = picture(
		"water of the pool",
		330,
		340,
		() => box(0, 0, 330, 340, "#5fb4cc", 18) + box(12, 12, 306, 328, "#8ad8ea", 12),
	);
	// Tiles are 60 wide at a pitch of 67, which leaves joints of 7: the last column starts at 10 +
	// 4 * 67 = 278 and ends at 338, inside the 350. The pale ledge is drawn last. The rim is 20
	// wider than the water and placed at the same x, so it overlaps the pool on both sides.
	const rim = picture(
		"rim of the pool",
		350,
		120,
		() =>
			box(0, 0, 350, 120, "#7fb6c4", 12) +
			times(
				5,
				(i) => box(10 + i * 67, 36, 60, 34, "#a9d6df", 4) + box(10 + i * 67, 76, 60, 34, "#a9d6df", 4),
			) +
			box(0, 0, 350, 28, "#e9f6f8", 12),
	);
	// Both looks come from one drawing and differ in nothing but the colours of the bars and the
	// lamp, so the heater doesn't jump when it is switched. The flag is part of the picture's name
	// too, which keeps the two names apart. The bars lie at 20, 38 and 56, and the lowest ends at
	// 65, within the dark window that reaches to 74.
	const heater = (isOn: boolean) =>
		picture(
			`heater ${isOn}`,
			130,
			110,
			() =>
				box(12, 94, 18, 16, "#5a4a55", 4) +
				box(100, 94, 18, 16, "#5a4a55", 4) +
				box(0, 0, 130, 98, "#e9e2dc", 14) +
				box(12, 12, 106, 62, "#4a3a45", 8) +
				times(3, (i) => box(20, 20 + i * 18, 90, 9, isOn ? "#ff7a3a" : "#8a7a85", 4)) +
				disc(108, 85, 6, isOn ? "#f0464d" : "#a9a0a5"),
		);
	// A plain disc gives the ball its body, and nine curls are drawn over it in a grid of three by
	// three.
	const steelWool = picture(
		"steel wool",
		92,
		92,
		() =>
			disc(46, 48, 36, "#9aa3ad") +
			times(9, (i) => {
				// The remainder picks the column and the whole quotient the row: i = 5 is column
				// 2, row 1, so its curl starts at x = 64, y = 44.
				const [x, y] = [20 + (i % 3) * 22, 24 + Math.floor(i / 3) * 20];
				// After the starting point the path is relative, so the same curl can be put down
				// anywhere; it ends 2 left of and 2 below its start, almost a closed loop. With
				// three curls to a row, odd and even fall like a chessboard, and light never lies
				// directly beside light.
				return line(`M${x} ${y}q14 -14 20 2t-14 14t-8 -14`, i % 2 ? "#d9e0e6" : "#6f7883", 4);
			}),
	);
	// The six jets spread on their way down: they start 22 apart and end 27 apart, so the first
	// runs from x = 20 to 8 and the last from 130 to 143.
	const water = picture({ name: "cold water", flies: true }, 150, 420, () =>
		times(6, (i) => line(`M${20 + i * 22} 0L${8 + i * 27} 410`, i % 2 ? "#bfe9fa" : "#7cc8ee", 7)),
	);
	/** It thins out as it rises. */
	const steam = picture({ name: "steam", flies: true }, 420, 300, () =>
		(
			[
				[90, 236, 90, 60],
				[220, 220, 170, 74],
				[150, 160, 120, 84],
				[290, 150, 120, 84],
				[220, 90, 130, 84],
			] as const
		)
			.map(([x, y, wide, high]) => glow(x, y, wide, high, "#ffffff", 0.5))
			.join(""),
	);
	/** From the first one on; the last one was here a year ago. */
	const MEN = [
		"man",
		"man-blonde-hair",
		"man-bald",
		"man-curly-hair",
		"person-beard",
		"man-red-hair",
		"person",
		"man-white-hair",
		"person-curly-hair",
		"man-beard",
	] as const satisfies readonly IconName[];
	const TEAM = ["boy", "child", "boy", "child"] as const;

	/** The shower hangs on it. */
	const pipe = picture("water pipe", 40, 520, () => line("M28 0V484Q28 500 8 514", "#a9adb8", 14));

	/** What it is for stands on its label. */
	const dishSoap = picture(
		"washing-up liquid",
		84,
		132,
		() =>
			box(32, 0, 20, 18, "#f0464d", 5) +
			box(24, 14, 36, 16, "#ffffff", 5) +
			shape("M24 28H60Q80 42 78 66V120Q78 130 68 130H16Q6 130 6 120V66Q4 42 24 28z", "#6cc24a") +
			box(12, 58, 60, 60, "#ffffff", 8) +
			hang(icon("fork-and-knife-with-plate", 54), 42, 88),
	);

	// A plain string in says is spoken by the scene's speaker, nan, while a pair names its own
	// speaker. The customers in the scene are nan1 to nan10, so the shared name nan is what the
	// voice and the speech bubble go by, whoever is being washed. The five items with a look fill
	// the tray's five columns. The button guiling sits inside the view biao, the close-up of the
	// hourglass, and its hint therefore sends the player to the hourglass first.
	return {
		row: {
			configId: 4052,
			levelName: "快速洗澡",
			title: "还有十个人等着搓澡！\n让他们一个个快点洗完",
			time: 150,
			tipType: "E",
		},
		...itemScene(Level4052, {
			place: bathroom({ only: [] }),
			// The list runs from back to front, so the wife and the foot come before the door
			// curtain that hides them, and the rim comes after the bathers. Those are numbered
			// before the list is reversed, which puts nan1 in front. He stands at full size at
			// (-178, -350); the others wait in rows of three that rise and shrink, the middle row
			// shifted by 28. For nan6, n - 2 = 4 gives row 1, column 1: x = 132 + 90 + 28 = 250, y
			// = -166, scale 0.47. The tenth alone wears mud.
			things: () => [
				thing("", doorway).at(-290, 0),
				thing("jiao", foot).at(-262, -92).hidden(),
				thing("laopo", portrait("woman-red-hair", 118, { face: "angry" }))
					.at(-318, 104)
					.hidden(),
				thing("menlian", drape({ width: 164, height: 310, color: "#4f7fc4" })).at(-290, 6),
				thing("", windowFrame({ width: 190, height: 180 })).at(92, 330),
				thing("luren", portrait("woman-curly-hair", 104, { face: "alarmed" }))
					.at(92, 296)
					.hidden(),
				thing("chuanglian", drape({ width: 200, height: 196, color: "#e58f6b", rod: "#9c6d45" }))
					.anchor(0.5, 1)
					.at(92, 430),
				thing("", board({ width: 130 })).at(285, 262),
				moving("daojishi", icon("hourglass-not-done", 110), {
					idle: still(),
					idle2: shake({ length: 0.3 }),
				}).at(285, 268),
				thing("", basin).at(222, -26),
				MEN.map((head, i) => ({ head, n: i + 1 }))
					.reverse()
					.map(({ head, n }) =>
						person(
							`nan${n}`,
							head,
							{ clothes: "towel", top: "white", ...(n === 10 ? { wears: mud() } : {}) },
							{ idle: breathe(), shuohua: shock(), zou: walk() },
						)
							.at(
								n === 1 ? -178 : 132 + ((n - 2) % 3) * 90 + (Math.floor((n - 2) / 3) % 2) * 28,
								n === 1 ? -350 : -262 + Math.floor((n - 2) / 3) * 96,
							)
							.scaled(n === 1 ? 1 : 0.52 - Math.floor((n - 2) / 3) * 0.05),
					),
				thing("", rim).at(222, -208),
				thing("", pipe).at(-82, 590),
				thing("pentou", icon("shower", 140)).at(-150, 290),
				thing("shui", water).at(-160, 20).hidden(),
				area("chi", -160, -140, 220, 430),
				person(
					"daye",
					"old-man",
					{ clothes: "tshirt", top: "white", bottom: "blue", shoes: "none" },
					{
						idle: handsOn(posing({ lean: 8, head: 4 }, { face: "worried", watches: "left" }), {
							left: [-98, -150],
							flat: true,
						}),
						"4052_12": cheer(),
						shocked: shock(),
					},
				)
					.at(80, -358)
					.scaled(0.94),
				twoLooks("jiareqi", heater(false), heater(true)).at(300, -330),
				thing("zhengqi", steam).at(-120, -120).hidden(),
				group(
					"qiudui",
					TEAM.map((head, i) =>
						person(
							`qiu${i}`,
							head,
							{ clothes: "sporty", top: "red", wears: mud(4 - (i % 2)) },
							{ idle: cheer() },
						)
							.at(-70 + i * 118, -272)
							.scaled(0.66),
					),
					person(
						"sunzi",
						"boy",
						{ clothes: "sporty", top: "red", wears: mud(), holds: icon("soccer-ball", 90) },
						{ idle: cheer() },
					)
						.at(107, -428)
						.scaled(0.74),
				).hidden(),
				view(
					"biao",
					"guiling",
					icon("keycap-10", 230),
					"归零",
					thing("ling", icon("keycap-0", 230)).at(0, 35).hidden(),
				),
			],
			tray: { columns: 5, cell: 98 },
			onto: ["daye", "chi"],
			speaker: "nan",
			bubbles: [bubble("nan", -160, 130)],
			items: {
				menlian: {
					by: "tap",
					hint: "点一下左边的蓝门帘，有人找",
					says: [
						["laopo", "洗三个小时了！出来！"],
						["nan", "来了来了，老婆大人！"],
					],
				},
				feizao: {
					look: "soap",
					lands: { at: [-250, -352], size: 80 },
					hint: "肥皂给大爷，小心脚下",
					says: "哎哟！滑出去了——！",
				},
				chuanglian: { by: "up", hint: "橙色窗帘往上划，看风景", says: "外面有人！我没穿衣服！" },
				pentou: { by: "tap", hint: "点一下墙上的花洒", says: "凉水！！我醒了，我走！" },
				gangsiqiu: {
					look: steelWool,
					lands: { at: [-60, -362], size: 76 },
					hint: "银色钢丝球给大爷",
					says: "大爷，您这是刷锅呢？！",
				},
				douzi: {
					look: "beans",
					lands: { at: [120, -270], size: 90, look: "dashing-away" },
					hint: "豆子给大爷，捂好鼻子",
					says: [
						["daye", "不是我，是豆子。"],
						["nan", "开窗！快开窗！"],
					],
				},
				daojishi: { by: "tap" },
				guiling: {
					by: "tap",
					hint: "点一下架子上的沙漏，再按“归零”",
					says: [["daye", "到点了！加钟先交钱！"]],
				},
				pelorin: {
					look: "glass-of-milk",
					lands: { at: [70, -354], size: 80 },
					hint: "牛奶给大爷，加个价",
					says: [["daye", "要牛奶浴？另收八百！"]],
				},
				jiareqi: { by: "tap", hint: "点一下右下角的加热器", says: "烫烫烫！我又不是火锅！" },
				xijiejing: {
					look: dishSoap,
					lands: { at: [-160, -170], size: 190, look: "bubbles" },
					hint: "最后一位来了，绿瓶洗洁精给大爷",
					says: [
						["daye", "这位……得上洗洁精！"],
						["nan", "哇！轻了三斤！"],
					],
				},
			},
			voices: { nan: "man", daye: "oldMan", laopo: "woman", sunzi: "boy" },
			lines: {
				1: ["daye", "搓完这十个，我得去接孙子！"],
				15: ["daye", "洗洁精？留着，还没脏到那份上！"],
				16: ["daye", "搓完了！接孙子去！"],
				17: ["sunzi", "爷爷，不用接！我带球队来洗澡了！"],
				18: ["daye", "……还有五个？！"],
				20: effect("splash", "4036_10"),
				21: effect("bubble", "4052_beans"),
			},
		}),
	};
});
