/*
 * Describes a hot pot table where a man claims nothing is hot, and the player hands him things
 * that cover for him. The pictures are made first, as constants, and end up in two lists: `things`
 * says what stands where in the room, and `items` says what the player can drag, tap or swipe and
 * which motion and words answer it. The lists meet by name alone: `dong`, `shouji`, `boy`, `girl`
 * and `jacket` appear in both, and `onto: "guo"` means the thing called `guo`. A name changed in
 * one place must be changed in the other.
 */
import { Level4019 } from "../../game/subLevelCode4/Level4019";
import { byHandle } from "../kit/byHandle";
import { combined } from "../kit/combined";
import {
	cry,
	drink,
	eat,
	give,
	laugh,
	phone,
	point,
	posing,
	shiver,
	shock,
	sweat,
	wave,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { restaurant } from "../kit/places";
import { box, disc, faint, hang, line, oval, picture, resized, shape, times } from "../kit/shapes";
import { softLight } from "../kit/shining";
import { chives, hole, kettle, ladle, painting, table, tofu } from "../kit/things";
import { glassOfWater } from "../kit/things/glassOfWater";
import { orangeJuice } from "../kit/things/orangeJuice";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { twoLooks, view } from "../scene/stage";
import { area, thing } from "../scene/thing";

/**
 * Drawings count y downwards, so the pot's bottom has the larger y; places in the room count it
 * upwards, so the hole in the wall is at 410 and the table at -385. The constants must stay above
 * the `return`, because the scene takes them up as it is built.
 */
export default level(Level4019, () => {
	/** Somebody lives in the wall, and looks out. */
	const feelers = picture(
		"feelers of a cockroach",
		80,
		60,
		() =>
			line("M34 58Q28 24 6 16M46 58Q52 20 74 8", "#7a3b22", 5) +
			oval(40, 56, 13, 9, "#8f4a2a") +
			disc(35, 53, 3, "#fff3d8") +
			disc(45, 53, 3, "#fff3d8"),
	);
	/** Closed up to his chin. */
	const zip = picture(
		"zip",
		150,
		150,
		() =>
			box(67, 12, 16, 116, "#1d2b4c", 3) +
			line("M75 14V126", "#dfe6ee", 7) +
			line("M75 14V126", "#8d97a8", 2) +
			box(68, 18, 14, 12, "#f5b730", 3) +
			box(71, 28, 8, 22, "#f5b730", 4),
	);
	// One hole serves both looks of `dong`: with the feelers in it and empty. Because both are
	// drawn on the same picture, the hole doesn't jump when the look changes. The feelers are 80
	// by 60 and moved by just 4 and 2, so they stay inside the 120 by 100 outline. A larger
	// picture would stick out over the wall.
	const burrow = hole({ broken: true, width: 120, height: 100 });
	// What the phone shows, opened as `shouji2` and closed through `guan`. The three icons below
	// are 80 wide and stand 90 apart, at 80, 170 and 260, so there are gaps of 10 and the row is
	// even about 170, the middle of the card.
	const post = picture(
		"post",
		340,
		300,
		() =>
			box(0, 0, 340, 300, "#fff8e8", 18) +
			hang(icon("pot-of-food", 170), 170, 100) +
			hang(icon("smiling-face-with-sunglasses", 80), 80, 242) +
			hang(icon("thumbs-up", 80), 170, 242) +
			hang(icon("fire", 80), 260, 242),
	);
	// The parts are painted in the order they are added: body, rim, soup, sheen, bubbles, herbs.
	// The soup's oval is 17 narrower and 8 lower than the rim's on each side, which leaves the
	// golden edge. Each bubble is two discs, the lighter one 2 up and 2 left at 0.4 of the size,
	// so a bubble of 10 gets a glint of 4. The `join("")` matters: an array added to a string
	// would bring commas into the drawing.
	const hotPot = picture(
		"hot pot",
		330,
		190,
		() =>
			shape("M10 60H320L290 170Q285 186 260 186H70Q45 186 40 170z", "#c9a24a") +
			oval(165, 60, 155, 44, "#e0b85a") +
			oval(165, 60, 138, 36, "#dc4424") +
			oval(150, 54, 90, 18, "#f0602f") +
			[
				[52, 62, 9],
				[76, 44, 6],
				[250, 74, 10],
				[276, 54, 7],
				[164, 84, 7],
				[196, 36, 6],
			]
				.map(([x, y, size]) => disc(x, y, size, "#ffb070") + disc(x - 2, y - 2, size * 0.4, "#ffe3c4"))
				.join("") +
			line("M96 74l14 4M222 46l12 -5M130 40l10 3M206 80l13 -3", "#5fae4c", 7),
	);

	/** They can be seen all the time, but he takes them for something else. */
	/** He says that it isn't hot at all. */
	const steaming = overHead(
		picture("steam from both ears", 330, 190, () =>
			[1, -1]
				.map((side) =>
					[
						[88, 112, 15],
						[108, 94, 22],
						[132, 66, 29],
						[116, 44, 18],
					]
						.map(([x, y, size]) => disc(165 + side * x, y, size, "#ffffff"))
						.join(""),
				)
				.join(""),
		),
	);
	// Three wisps in one path, each begun by its own `M`, and all made faint together. It is as
	// wide as the pot's drawing, so the wisps rise from within its rim.
	const steam = picture({ name: "steam over the pot", flies: true }, 330, 340, () =>
		faint(
			0.3,
			line(
				"M90 330Q30 260 100 200T80 60M170 330Q240 250 160 180T190 20M250 330Q310 270 250 210T280 90",
				"#ffffff",
				26,
			),
		),
	);
	// For i = 0, 1, 2 they lie at x 34, 104 and 174, and the odd one sits 12 lower, so they look
	// afloat and not lined up. The middle one reaches 42 + 28 = 70, just the height of the
	// picture; any lower and it would be cut. They are scaled by 0.85 like the pot, and the two
	// scales should change together.
	const tomatoes = picture("tomatoes", 210, 70, () =>
		times(3, (i) => hang(icon("tomato", 56), 34 + i * 70, i % 2 ? 42 : 30)),
	);
	/** All the light in the room comes from here. */
	const GLOW = softLight("glow of the hot pot", 900, 900, "#ffb765", 0.75);
	/** Straight from the pot. */
	const chilli = byHandle(
		picture(
			"chilli between chopsticks",
			150,
			120,
			() =>
				line("M4 36L92 30", "#5a2416", 8) +
				hang(icon("hot-pepper", 84), 90, 58) +
				line("M2 50L86 46", "#7a3620", 8) +
				disc(80, 114, 5, "#f0602f"),
		),
		-0.4,
		-0.14,
	);
	/** It comes up over the rim of the pot. */
	const caught = byHandle(
		resized(
			picture(
				"tomato in a ladle",
				150,
				190,
				() =>
					line("M84 90L14 182", "#8b94a3", 13) +
					hang(icon("tomato", 70), 104, 36) +
					shape("M60 52H148Q148 106 104 106T60 52z", "#c3cddb") +
					line("M60 52H148", "#8b94a3", 6),
			),
			0.76,
		),
		-0.4,
		0.45,
	);

	// An item with a `look` is something to drag: nine of them, so five columns make a row of five
	// and one of four. One without a `look` is a gesture on something already in the room. Words
	// given as a plain string belong to `speaker`, the man; pairs name who talks. `boy` and
	// `jacket` answer the same swipe with the same words, so that it works on him and on his
	// jacket alike: change both together.
	return {
		row: {
			configId: 4019,
			levelName: "麻辣火锅",
			title: "他说“一点也不辣”！\n帮他撑到吃完",
			time: 150,
			tipType: "E",
		},
		...itemScene(Level4019, {
			place: restaurant({ only: ["lanterns"], time: "night" }),
			// `acts("boy")` is spread first, so the motions written after it win over any of the
			// same name. In `lalian` the zip is taken away by an explicit `undefined`; without
			// that key nothing would say that it goes with the jacket. `bingkuai` puts ice under
			// the same key `hat` that holds the steam, so one takes the place of the other. The
			// hidden cockroach waits at exactly the hole's place, 130 and 410.
			things: (acts) => [
				motto("不辣不要钱"),
				thing("", painting({ width: 170, height: 130, motif: "hills" })).at(-150, 330),
				twoLooks("dong", combined(burrow, [feelers, 4, 2]), burrow).at(130, 410),
				thing("zhanglang", icon("cockroach", 80)).at(130, 410).hidden(),
				thing("", GLOW).at(0, 120),
				thing("", steam).at(0, 20),
				person(
					"boy",
					"man",
					{ clothes: "uniform", top: "navy", skin: "red", face: "straining", hat: steaming, wears: zip },
					{
						...acts("boy"),
						idle: posing({ handL: [72, 42], handR: [76, 232], lean: -8, head: -4 }, { looks: "left" }),
						finish: posing(
							{ handL: [30, 66], handR: [22, 118], lean: 2, head: -6 },
							{ face: "laughing", thing: null },
						),
						faints: sweat({ face: "dazed", thing: null }),
					},
					{
						lalian: { clothes: "tshirt", top: "white", wears: undefined },
						bingkuai: { hat: icon("ice", 110) },
					},
				)
					.at(196, -420)
					.scaled(1.36),
				person(
					"girl",
					"woman-curly-hair",
					{ clothes: "shirt", top: "mint" },
					{
						idle: posing(
							{ handL: [70, 60], handR: [106, 158], lean: -2, head: 4 },
							{ thing: chilli, watches: "right", face: "happy" },
						),
						waits: posing(
							{ handL: [70, 60], handR: [22, 112], lean: 2 },
							{ thing: chilli, watches: "right", face: "happy" },
						),
						"4019_8": laugh,
						looks: shock,
					},
				)
					.at(-196, -420)
					.scaled(1.36),
				// Her arm lies over it, and still it is his.
				area("jacket", 190, -185, 190, 170),
				thing("table", table({ width: 920, height: 290, cloth: "#a94a3c" })).at(0, -385),
				thing("guo", hotPot).at(0, -160).scaled(0.85),
				thing("fanqie", tomatoes).at(0, -126).scaled(0.85),
				thing("shouji", icon("mobile-phone", 90)).at(318, -200).turned(-7),
				view("shouji2", "guan", post).at(0, -20),
			],
			tray: { columns: 5, cell: 92 },
			speaker: "boy",
			items: {
				shui: {
					look: glassOfWater,
					plays: drink,
					hint: "玻璃杯里的水给红脸男人",
					says: "我不怕辣！我就是……爱喝水。",
				},
				guozhi: {
					look: orangeJuice,
					plays: drink,
					hint: "橙汁给红脸男人",
					says: "果汁颜色真美……咕咚，没了。",
				},
				niunai: {
					look: "glass-of-milk",
					plays: drink,
					hint: "牛奶给红脸男人，还能长高",
					says: "牛奶！我二十八岁，还在长身体。",
				},
				girl: {
					by: "up",
					plays: wave,
					hint: "按住卷发姑娘，往上一划，让她抬头",
					says: [
						["girl", "你的脸，怎么比锅底还红？"],
						["boy", "灯……灯笼照的！"],
					],
				},
				shuihu: {
					look: kettle("#5f93c9"),
					plays: give,
					onto: "guo",
					hint: "蓝水壶拖到火锅里，加水",
					says: "汤少了，我加点水……加一壶！",
				},
				shaozi: {
					look: ladle(),
					plays: give({ thing: caught }),
					onto: "guo",
					hint: "汤勺拖到火锅里，捞红的",
					says: "我帮你捞红的，一个也不留！",
				},
				boy: {
					by: "down",
					plays: wave,
					hint: "按住男人外套的拉链，往下一划",
					says: "外套脱了吧。不是辣，是夏天。",
				},
				jacket: { by: "down", plays: wave, says: "外套脱了吧。不是辣，是夏天。" },
				doufu: {
					look: tofu(),
					plays: wave,
					lands: { at: [51, -122], size: 48 },
					onto: "guo",
					hint: "白豆腐拖到火锅里",
					says: "豆腐吸辣……不是，吸汤！",
				},
				bingkuai: {
					look: "ice",
					plays: shiver({ thing: null }),
					hint: "冰块给红脸男人，顶头上",
					says: "头上放冰块，今年最流行。",
				},
				xigua: { look: "watermelon", plays: eat, hint: "西瓜给红脸男人", says: "西瓜解辣……解闷，解闷！" },
				dong: {
					by: "tap",
					plays: point,
					hint: "点一下墙上的洞，引开姑娘",
					says: [
						["boy", "快看！那边有蟑螂！"],
						["boy", "（趁她转头）哈——哈——哈——"],
					],
				},
				shouji: {
					by: "tap",
					plays: phone,
					hint: "点一下桌上的手机，发完再关掉",
					says: "发朋友圈：微辣，小意思。",
				},
				guan: { by: "tap" },
				jiucai: {
					look: chives(),
					onto: ["boy", "guo"],
					plays: cry,
					hint: "绿韭菜给红脸男人",
					says: "韭菜塞牙，我先不说话了，嘶——",
				},
			},
			voices: { boy: "boy", girl: "woman" },
			lines: {
				1: ["boy", "辣椒？我当零食吃！……嘶。"],
				5: ["boy", "吃饱了！一点……也……不辣！"],
				19: ["boy", "直接来？太明显了，她看着呢！"],
				20: ["girl", "我不辣！你看他脸红的！"],
				25: ["boy", "别倒锅里！……先给我尝尝！"],
				21: ["boy", "（她老盯着我！……墙上有什么能看的？）"],
				22: ["boy", "好热……谁帮我把外套往下拽？"],
				23: ["boy", "（她怎么老盯着锅？抬头聊两句多好！）"],
				24: ["boy", "（我得装忙……手机呢？）"],
				18: ["girl", "当然不辣！番茄锅，配甜椒呀。"],
			},
		}),
	};
});
