import { Level4026 } from "../../game/subLevelCode4/Level4026";
import { cumulus } from "../kit/clouds";
import { combined } from "../kit/combined";
import { cheer, climb, dangle, doll, halfOf, inStance, keeping, lie, shock, wave } from "../kit/figures";
import { across, fading } from "../kit/gradients";
import { type IconName, icon } from "../kit/icons";
import { SKY } from "../kit/light";
import { at, box, boxes, disc, faint, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { greasy } from "../kit/soiled";
import {
	airConditioner,
	balcony,
	basin,
	board,
	curtain,
	houseWindow,
	sausages,
	stockings,
} from "../kit/things";
import { walkingStick } from "../kit/things/walkingStick";
import { toned } from "../kit/toned";
import { turned } from "../kit/turned";
import { written } from "../kit/written";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { area, thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";
import { way } from "../scene/way";

export default level(Level4026, () => {
	const HIGH = 3000;
	/** So much more sky and pavement: the moon must be seen on a small phone, too. */
	const MORE = 100;
	/** Bare arms and legs stand out before it. */
	const WALL = "#c6d6ea";
	const tower = picture("tall house", 900, HIGH + 2 * MORE, () =>
		[
			fading(
				[
					[0, "#4fa6ec"],
					[1, "#d3eefb"],
				],
				(fill) => box(0, 0, 900, MORE + 420, fill),
			),
			cumulus(SKY.day, "tower", 190, MORE + 390, 190),
			cumulus(SKY.day, "heap", 760, MORE + 300, 210, -1),
			box(0, HIGH + MORE - 4, 900, MORE + 4, "#c9c0c6"),
			at(0, MORE, house()),
		].join(""),
	);
	/** Whatever holds can be tied to the rope itself, too. */
	const TIED = ["nvzhu", "way", "hook"];
	/** Where its windows are, from above. */
	const FLOORS = [500, 960, 1420, 1880];
	/** Things are borrowed floor by floor, so each floor says which it is. */
	const floorPlate = (i: number) =>
		box(0, 4, 84, 48, "#2f5a78", 8) +
		box(0, 0, 84, 48, "#4f8fb8", 8) +
		line(
			[
				"M29 7L14 29H37M31 20V41",
				"M14 8H33L23 20Q36 22 33 32T13 38",
				"M14 15Q16 7 24 7T33 16Q33 24 13 40H35",
				"M17 14L26 7V41",
			][i],
			"#ffffff",
			6,
		) +
		written("楼", 60, 25, 38, "#ffffff");
	const house = () =>
		[
			across(
				[
					[0, "#e2ebf6"],
					[0.5, WALL],
					[1, "#9fb4d2"],
				],
				(fill) => box(0, 390, 900, HIGH - 390, fill),
			),
			boxes(
				"#b4c7e0",
				Array.from({ length: 90 }, (_, i) => [
					(i * 211) % 880,
					450 + ((i * 7) % 90) * 21,
					50 + (i % 3) * 8,
					18,
				]),
			),
			times(5, (i) => box(0, 420 + i * 460, 900, 16, "#f2f7fd") + box(0, 436 + i * 460, 900, 10, "#93a8c8")),
			fading(
				[
					[0, "#b3a8b0"],
					[0.3, "#c9c0c6"],
				],
				(fill) => box(0, 2420, 900, 600, fill),
			),
			box(0, 2400, 900, 24, "#7f90ac"),
			// The roof, its chimney and the aerial.
			box(566, 214, 74, 130, "#c9694f") + box(556, 202, 94, 24, "#dc8a70", 4),
			line("M772 340V190M736 206H808M746 230H798", "#6f6470", 7),
			box(0, 318, 900, 84, "#c8604a"),
			times(2, (row) =>
				times(16, (i) => disc(i * 60 + (row % 2) * 30, 338 + row * 34, 32, row ? "#d9735a" : "#b85440")),
			),
			box(0, 388, 900, 22, "#f2f7fd", 6) + box(0, 408, 900, 12, "#8398ba"),
			...FLOORS.map((y, i) => {
				const slats = (x: number) =>
					box(x, y - 100, 46, 196, "#7fae9f", 5) +
					times(7, (row) => box(x + 7, y - 88 + row * 26, 32, 8, "#628f82", 3));
				const window = houseWindow({
					width: 164,
					height: 214,
					behind: (["curtains", "plant", "lamp", "curtains"] as const)[i],
					color: ["#fbe3c0", "#f4b8b0", "#cfe3d8", "#fbe3c0"][i],
					flowers: i === 0,
				});
				return slats(568) + slats(786) + hang(window, 700, y);
			}),
			...FLOORS.map((y, i) => at(84, y - 78, floorPlate(i))),
			box(862, 400, 18, 2010, "#a3b4cc"),
			times(9, (i) => box(856, 470 + i * 230, 30, 14, "#8698b4", 4)),
		].join("");
	const pane = { width: 230, height: 240 };
	/** He lives on the fourth floor, and has his mouth full. */
	const BRUSHING = halfOf(
		"somebody who brushes his teeth",
		inStance(doll("man-curly-hair", { clothes: "tunic", top: "mint", holds: icon("toothbrush", 110) }), {
			handR: [24, 160],
		}),
		14,
	);
	const washingLine = (width: number) =>
		picture(
			`washing line ${width}`,
			width,
			28,
			() =>
				box(0, 11, width, 6, "#8a7a72", 3) + [9, width - 9].map((x) => disc(x, 14, 9, "#8a7a72")).join(""),
		);
	/** Rolled up: so it reaches from one piece of rope to the next. */
	const wire = picture(
		"roll of wire",
		110,
		110,
		() =>
			times(5, (i) =>
				at(
					55,
					55,
					line("M-48 0a48 38 0 1 0 96 0a48 38 0 1 0 -96 0", i % 2 ? "#7b748a" : "#3a3444", 5),
					1,
					i * 36,
				),
			) +
			// Its two ends.
			line("M70 92Q84 104 78 110M82 84Q100 96 106 92", "#3a3444", 6) +
			line("M77 106L75 110M103 94L109 91", "#f0a04a", 6),
	);
	/** What the wire hangs from. */
	const insulator = picture(
		"insulator",
		24,
		40,
		() => box(0, 0, 24, 12, "#8a7a72", 3) + box(4, 10, 16, 24, "#f4efe6", 6),
	);
	/** Somebody has not finished with it. */
	const pipe = picture(
		"water pipe",
		70,
		110,
		() =>
			box(0, 4, 14, 42, "#8a7a72", 5) +
			line("M10 25H34Q52 25 52 43V110", "#a86c40", 20) +
			line("M10 23H34Q50 23 50 43V110", "#d39a68", 12) +
			line("M14 20H34Q46 22 47 40", "#f0c89c", 4) +
			box(38, 62, 28, 16, "#a86c40", 4),
	);
	/** Two blossoms and a thread: one sees what it would carry. */
	const vine = picture(
		"flowering vine",
		90,
		150,
		() =>
			line("M46 0Q20 40 48 74T40 146", "#5f9a4a", 5) +
			[
				[26, 28],
				[64, 62],
				[28, 108],
			]
				.map(([x, y]) => oval(x, y, 13, 7, "#7cc04f"))
				.join("") +
			hang(icon("hibiscus", 50), 54, 28) +
			hang(icon("hibiscus", 44), 30, 80) +
			hang(icon("hibiscus", 36), 50, 126),
	);
	/** Two pegs hold it on the washing line, and it hangs a little from them. */
	const pegged = (what: IconName) =>
		picture(
			`${what} on the line`,
			104,
			116,
			() => hang(icon(what, 104), 52, 64) + [26, 72].map((x) => box(x, 4, 8, 26, "#e8b56a", 3)).join(""),
		);
	/** It is tied to the eaves, and much too short. */
	const hook = picture(
		"rope from the roof",
		70,
		250,
		() =>
			box(12, 0, 46, 22, "#8a7a72", 5) +
			line("M35 18V244", "#a87a48", 16) +
			line("M35 18V242", "#dcb27a", 11) +
			line("M31 40L39 48M31 74L39 82M31 108L39 116M31 142L39 150M31 176L39 184M31 210L39 218", "#b98d58", 3),
	);
	/** It goes round her waist, so that she has her hands free to wave them. */
	const tied = picture(
		"rope round the waist",
		140,
		110,
		() =>
			line("M35 89Q70 98 110 87", "#a87a48", 17) +
			line("M35 89Q70 98 110 87", "#dcb27a", 12) +
			line("M34 84L40 94M52 88L58 98M88 89L82 99M106 84L100 94", "#b98d58", 3) +
			disc(70, 92, 12, "#a87a48") +
			disc(70, 92, 9, "#e8c48e"),
	);
	const cone = picture(
		"cone",
		110,
		110,
		() =>
			shape("M44 8h22l26 84H18z", "#ff8a3d") +
			shape("M34 42h42l6 20H28z", "#fff8e8") +
			box(6, 90, 98, 16, "#e2702a", 6),
	);

	/** By day it is pale. */
	const DAY_MOON = toned(icon("crescent-moon", 92), "#f6fbff", 0.2);
	/** Two rings and the string that it is tied up with: it has just been washed. */
	const washed = curtain({ width: 120, height: 130, color: "#7a8fe0", rod: "#e8b56a" });

	/** It rises to the fourth floor: whatever waits below is hot, and spicy. */
	const smell = picture("smell from below", 170, 560, () =>
		faint(
			0.62,
			line("M96 556Q20 480 92 400T70 250Q20 170 84 100Q110 60 60 6", "#fff3d8", 15) +
				line("M140 540Q80 470 138 390T120 250Q84 190 124 130", "#fff3d8", 10),
		),
	);

	return {
		row: {
			configId: 4026,
			levelName: "高空营救",
			title: "绳子太短，她挂在四楼下不来！\n接点结实的，救她下楼",
			time: 180,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		card: { at: [10, 850], width: 600 },
		...itemScene(Level4026, {
			place: tower,
			opensAt: [0, 750],
			things: () => [
				twoLooks(
					"chuanghu",
					combined(
						houseWindow({ ...pane, color: "#9fd0c4" }),
						[BRUSHING, -6, 12, 0.6],
						[icon("bubbles", 36), -10, -1],
					),
					picture(
						"open window",
						230,
						240,
						() =>
							box(0, 0, 230, 240, "#fff8e8", 8) +
							box(14, 14, 202, 212, "#6b5a6a") +
							hang(icon("potted-plant", 84), 176, 172),
					),
				).at(-240, 890),
				person(
					"shuaya",
					"man-curly-hair",
					{ clothes: "tunic", top: "mint" },
					{},
					{ yashua: { holds: icon("toothbrush", 150) } },
				)
					.at(-250, 780)
					.scaled(0.5)
					.hidden(),
				thing("", balcony({ width: 250, height: 70 })).at(-240, 790),
				thing("", board({ width: 210, height: 24 })).at(240, 250),
				thing("", airConditioner({ width: 150 })).at(250, 768),
				thing("", insulator).at(150, 406),
				thing("", washingLine(300)).at(-210, 462),
				thing("", washingLine(300)).at(-210, 62),
				thing("", airConditioner({ width: 150 })).at(-250, 230),
				thing("", airConditioner({ width: 150 })).at(-250, -560),
				area("below yeye", 0, -472, 20, 20),
				thing("shuichi", basin({ width: 170, height: 130 })).at(-270, -170),
				thing("", board({ width: 230, height: 24 })).at(-260, -245),
				person(
					"yeye",
					"old-man",
					{ clothes: "tunic", top: "teal" },
					{ wave },
					{ guaizhang: { holds: walkingStick(170) } },
				)
					.at(230, -230)
					.scaled(0.55),
				thing("", balcony({ width: 230, height: 70 })).at(230, -215),
				area("kong_di", 0, -900, 260, 320),
				thing("hook", hook).at(0, 970),
				way(11, [0, 806], [0, -114], { size: 88, by: "cord" }),
				thing("", smell).at(150, 420),

				person(
					"nvzhu",
					"woman",
					{ clothes: "sporty", top: "pink", bottom: "navy", shadow: false, wears: tied },
					{
						idle: dangle({ face: "desperate" }),
						hangs: dangle({ face: "scared" }),
						climb,
						cheer: keeping(cheer(), { seat: "sits" }),
						stares: keeping(shock(), { seat: "sits" }),
						shock,
						lands: lie({ face: "dazed", side: "right" }),
					},
					{ siwa: { stockings: "purple" } },
				)
					.at(0, 326)
					.scaled(1.2),
				draggable(
					person(
						"nan",
						"man",
						{ clothes: "uniform", top: "yellow", holds: icon("takeout-box", 120) },
						{ wave, waits: cheer({ face: "worried" }), flat: lie({ face: "dazed", side: "right" }) },
					),
					"nan",
				)
					.at(224, -1000)
					.scaled(0.9),
				area("tiao", 0, -815, 280, 390).hidden(),
			],
			speaker: "nvzhu",
			items: {
				"2yueliang": {
					onto: TIED,
					look: DAY_MOON,
					worn: turned(DAY_MOON, -45),
					at: [288, 1262],
					hint: "天上的月亮给她，接在绳子上",
					says: "月亮钩子！明天还你啊。",
				},
				yashua: {
					onto: TIED,
					look: "toothbrush",
					worn: turned(icon("toothbrush", 92), 45),
					hint: "点开左边那扇窗，牙刷给她",
					says: [["shuaya", "牙刷给你！我……咕噜咕噜……"]],
				},
				"4shuiguan": {
					onto: TIED,
					look: pipe,
					at: [212, 856],
					hint: "四楼墙上的弯水管给她",
					says: "水管！比我的胳膊可靠。",
				},
				"6chuanglian": {
					onto: TIED,
					look: washed,
					at: [-280, 404],
					hint: "三楼晾着的蓝窗帘给她",
					says: "窗帘！……对面大哥，先别看。",
				},
				"7yifu": {
					onto: TIED,
					look: pegged("t-shirt"),
					at: [-150, 424],
					hint: "三楼晾着的绿T恤给她",
					says: "这件T恤，从XL拉成了XXXL。",
				},
				"8dianxian": {
					onto: TIED,
					look: wire,
					at: [150, 350],
					hint: "三楼右边的黑电线给她，放心，没电",
					says: "电线早就没电了，我问过啦！",
				},
				"10lachang": {
					look: sausages(),
					at: [-160, 20],
					hint: "二楼挂着的腊肠给她，省着点抓",
					says: "腊肠！不能吃，不能吃……",
				},
				ganjingwazi: {
					look: "socks",
					at: [-270, -130],
					hint: "二楼的臭袜子先放水池里洗，洗完给她",
					says: "洗干净的袜子，抓着放心。",
				},
				"12guaizhang": {
					look: walkingStick(100),
					hint: "二楼爷爷的拐杖给她",
					says: [["yeye", "姑娘，也给我捎双筷子！"]],
				},
				"15sanjiaobiao": {
					look: cone,
					at: [-250, -880],
					hint: "一楼的橙色路障给她",
					says: "路障！终于闻到饭香了。",
				},
				"16siwa": {
					onto: TIED,
					look: stockings("purple"),
					hint: "她腿上的丝袜接到绳子上，再把小哥拖到她脚下，点他一下",
					says: "丝袜也用上！腿凉，心里热。",
				},
				mianbao: { look: "bread", at: [-310, 850], says: "面包绳？……软了！断了！啊！" },
				"9penzai": { look: "potted-plant", at: [240, 305], says: "花盆一抓，根就出来了！啊！" },
				"13huateng": { look: vine, at: [-290, -10], says: "这花藤……是塑料的！啊！" },
				chouwazi: { look: greasy(icon("socks", 92)), at: [-160, -200], says: "太臭了！手一松……啊！" },
				"chouwazi>shuichi": {},
				chuanghu: { by: "tap" },
				nan: { onto: ["kong_di", "nvzhu"] },
				tiao: { by: "tap" },
			},
			voices: { nvzhu: "woman", shuaya: "man", yeye: "oldMan", nan: "boy" },
			lines: {
				1: ["nvzhu", "救命！我就想下楼取个麻辣烫！"],
				17: ["nan", "您的外卖……哎哟，少了双筷子。"],
				18: ["nvzhu", "搓一搓，水都变黑了！"],
				19: ["nvzhu", "绳子到头了，地还在下面！谁接我一下？"],
				20: ["nvzhu", "得一层一层借！上面的还没借完呢。"],
				32: ["nvzhu", "这是洗东西的，可挂不住我！"],
				21: ["nvzhu", "丝袜？还没到山穷水尽呢！"],
				22: ["nan", "绳子还短！现在跳，我俩都得躺下。"],
				23: ["nan", "我站稳了！拍我一下，我喊三二一！"],
				33: ["nvzhu", "还高着呢！先把绳子接长！"],
				34: ["nan", "我站稳了！绳子再长一截，就接得住！"],
				35: ["nvzhu", "就差一截了！还有啥能接上？"],
				31: ["nan", "我站歪了？拉我到你脚下去呀！"],
				27: ["nvzhu", "这花的根都松了，拽它准摔！"],
				28: ["nvzhu", "这花藤是塑料的吧？一扯就断！"],
				29: ["nvzhu", "谁的袜子？熏得我手都要松了！"],
				30: ["nvzhu", "面包？软得像枕头，经得住我吗？"],
				26: ["nan", "三、二、一……跳！"],
				25: ["nan", "您的外卖到了！……您也到了。"],
				24: ["yeye", "姑娘，我也还等着筷子呢！"],
			},
		}),
	};
});
