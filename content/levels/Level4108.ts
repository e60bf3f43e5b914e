/*
 * Sets up a kitchen that has to look tidy before a video call. Most of the code draws pairs or
 * triples of pictures for the same object, such as greasy, foamy and clean, on canvases of equal
 * size so that a change of look doesn't move it. The stage names these objects, and the items
 * refer to them: keys with a > join a tool to its target, so qingjie>zao_tai is the spray on the
 * stove and bu>zao_tai the cloth on it. Other items are dropped on a person or thing, tapped, or
 * pulled aside.
 */
import type { Picture } from "../../engine";
import { Level4108 } from "../../game/subLevelCode4/Level4108";
import { breathe, laugh, portrait, posing, runOff, shock, still, wave, work } from "../kit/figures";
import { icon } from "../kit/icons";
import { kitchen } from "../kit/places";
import { at, box, disc, hang, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { lathered, splash } from "../kit/soiled";
import { apron, counter, cupboard, curtain, hood, stove, windowFrame } from "../kit/things";
import { sprayBottle } from "../kit/things/cleaners";
import { rag } from "../kit/things/rag";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { paperMotto } from "../scene/motto";
import { moving, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { nearer } from "../scene/tall";
import { thing } from "../scene/thing";

/**
 * The helpers at the top make new pictures from existing ones, so the hood and the stove are never
 * drawn a second time for their dirty look.
 */
export default level(Level4108, () => {
	/** Old grease runs down from an edge, at that height of the picture, and gathers in drops. */
	const running = (what: Picture, edge: number, from: number, to: number): Picture =>
		picture(`grease on ${what.name}`, what.width, what.height, () => {
			// The width to be covered. The seven shares in the list below add up to exactly 1, so
			// the runs fill it from end to end; after changing one share, adjust another. The
			// second number of each pair is the length of the run, shortened by share on a low
			// picture. With a height of 150 and the edge at 84, share is 54 / 96 = 0.56, and the
			// longest run of 92 ends near 144 instead of 184.
			const long = to - from;
			// No drop hangs lower than the thing itself.
			const share = Math.min(1, (what.height - edge - 12) / 96);
			// Left end of the next run. The callback moves it on, so the result depends on map
			// going through the list in order.
			let x = from;
			// Each has its own width and length, and a heavy end.
			const runs = [
				[0.17, 58],
				[0.08, 20],
				[0.13, 92],
				[0.2, 34],
				[0.09, 70],
				[0.21, 16],
				[0.12, 82],
			].map(([wide = 0, low = 0]) => {
				// Width of this run and the height of its tip. For the stove, from 8 to 222 with
				// the edge at 30, the first run is 0.17 * 214 = 36.4 wide and ends at 30 + 8 + 58
				// = 96.
				const [w, end] = [wide * long, edge + 8 + low * share];
				// left must be taken before x moves on, as the curve needs both ends. The neck
				// lies at 45 percent of the way down, here at 38 + 26.1 = 64.1.
				const [left, neck] = [x, edge + 8 + low * share * 0.45];
				// After the last run x has arrived at to, apart from rounding, which is where the
				// outline goes on upwards.
				x += w;
				// Two curves, down to the tip and up again. They start where the run before ended,
				// so no move is needed between them. The controls close in to 0.42 and 0.6 of the
				// width at the neck but spread to 0.12 and 0.88 at the tip, which makes the drop
				// thin above and heavy below. At the tip they have the same height as the end
				// point, so the bottom is round and has no corner.
				return `C${left + w * 0.42} ${neck} ${left + w * 0.12} ${end} ${left + w * 0.5} ${end}C${left + w * 0.88} ${end} ${left + w * 0.6} ${neck} ${x} ${edge + 8}`;
			});
			// The object comes first and the grease over it. The outline closes along a slightly
			// arched upper edge, and the light streak stops 40 before the right end so that it
			// looks like a gleam and not like a border.
			return (
				markup(what) +
				shape(
					`M${from} ${edge + 8}${runs.join("")}L${to} ${edge - 5}Q${(from + to) / 2} ${edge - 14} ${from} ${edge - 3}z`,
					"#a8822c",
				) +
				line(`M${from + 8} ${edge + 2}Q${(from + to) / 2} ${edge - 8} ${to - 40} ${edge}`, "#e0c05e", 5)
			);
		});
	// Three looks of one thing: greasy to begin with, idle2 under foam and idle3 clean. The foam
	// is laid over the clean picture, so no grease shows through it. Both pictures passed in
	// should have the same size, which running takes care of.
	const dirty = (name: string, what: Picture, greasy: Picture) =>
		moving(name, greasy, { idle2: still({ shows: lathered(what) }), idle3: still({ shows: what }) });

	/** A piece of the floor: after dinner, under foam, or so clean that it shines. */
	const floorWith = (what: string, draw: () => string) =>
		picture({ name: `tiles with ${what}`, flat: true }, 300, 110, draw);
	// First look of di_ban. That thing is put together by hand and not by dirty, because its last
	// look is sparkles instead of the plain object.
	const spilt = floorWith(
		"soup",
		() => splash(70, 56, 44, "#a8801f") + splash(160, 72, 34, "#a8801f") + splash(232, 48, 40, "#a8801f"),
	);
	// Just two icons and no tile, so the kitchen's own floor is seen between them.
	const shining = floorWith(
		"sparkles",
		() => hang(icon("sparkles", 70), 96, 60) + hang(icon("sparkles", 46), 200, 70),
	);
	/** All the dishes of a year: the higher they are, the more they lean over her. */
	const plates = (clean: boolean) =>
		picture({ name: `plates ${clean}`, tells: clean ? "nothing" : true }, 500, 480, () => {
			// Picked with (i * 7) % 4, which gives 0, 3, 2, 1 and then starts again, so plates
			// that touch never have the same colour. The 4 has to follow the length of this list.
			const colors = ["#ffffff", "#f6d98c", "#a9d4ee", "#f7b7a3"];
			// Counted from the bottom up. Higher plates are drawn later and so lie over the ones
			// beneath them.
			const dishes = times(clean ? 5 : 25, (i) => {
				// Divided by 24 for the clean stack too, although it has five plates. That way
				// they take the places of the lowest five in the dirty pile and stand almost
				// straight.
				const t = i / 24;
				// The square makes the pile bend more the higher it gets. Plate 12 has t = 0.5 and
				// lies at x 139.5, y 276, turned by 12; plate 24 lies at x 336, y 90, turned by
				// 24. Its half width is 66 + 50 = 116, so it reaches at most 452 of the 500
				// available. Leave room there when adding plates.
				return at(
					74 + 262 * t * t,
					462 - i * 15.5,
					oval(0, 5, 66 + 50 * t, 15, "#b59f86") +
						oval(0, 0, 66 + 50 * t, 15, clean ? "#ffffff" : colors[(i * 7) % 4]) +
						// What was eaten from it can still be seen.
						(clean ? "" : oval(i % 2 ? 24 : -20, 9, 22, 9, i % 3 ? "#a8822c" : "#8f5a34")),
					1,
					24 * t,
				);
			});
			// Clean plates carry no leftovers, so the icons below are made for the dirty pile
			// only.
			if (clean) return dishes;
			// What lies behind the plates looks out between them, the rest lies on them.
			const [between, upon] = (
				[
					[
						["shallow-pan-of-food", 90, 236, 150, -30],
						["fish", 320, 232, 110, 24],
						["fork-and-knife", 208, 330, 90, 70],
					],
					[
						["spaghetti", 330, 48, 130, 20],
						["teacup-without-handle", 216, 70, 80, -20],
						["pizza", 412, 74, 92, 24],
					],
				] as const
			).map((some) =>
				some.map(([what, x, y, size, turn]) => at(x, y, hang(icon(what, size), 0, 0), 1, turn)).join(""),
			);
			// This order puts the pan, the fish and the cutlery behind the stack and the other
			// three in front of it.
			return between + dishes + upon;
		});
	// Fallen jars turn around their corner, so they need a shift to come back into place. Turned
	// by 90, a jar of 56 would lie to the left of its x, hence the extra 56; turned by -90 it
	// would lie above its y, hence 98 instead of 42. All three then rest between 42 and 98, on one
	// level.
	const jars = (tidy: boolean) =>
		picture(`jars ${tidy}`, 170, 100, () =>
			(["salt", "honey-pot", "sake"] as const)
				.map((what, i) =>
					tidy
						? at(i * 54, 30, markup(icon(what, 66)))
						: at(i * 54 + (i % 2 ? 0 : 56), i % 2 ? 98 : 42, markup(icon(what, 56)), 1, i % 2 ? -90 : 90),
				)
				.join(""),
		);
	// Same canvas and same loop at 55 as the filthy rag, so it hangs from the same point after the
	// change.
	const washed = picture(
		"clean rag",
		110,
		150,
		() =>
			line("M55 0V20", "#8d97a6", 8) +
			box(10, 16, 90, 112, "#ff9db8", 12) +
			box(10, 98, 90, 12, "#ffffff", 4),
	);
	/** It has taken all the grease of the kitchen, and drips with it. */
	const filthy = picture(
		{ name: "filthy rag", tells: true },
		110,
		150,
		() =>
			line("M55 0V20", "#8d97a6", 8) +
			shape("M12 22Q55 8 98 22L102 118Q88 132 76 116Q62 134 46 118Q28 134 8 116z", "#d98a9c") +
			shape("M36 18Q50 60 40 118M72 18Q64 70 78 114", "#b96a7e") +
			splash(34, 50, 22, "#6b4a1c") +
			splash(74, 76, 25, "#7d5a20") +
			splash(38, 98, 20, "#5a3d18") +
			[
				[28, 128],
				[62, 136],
				[88, 126],
			]
				.map(([x = 0, y = 0]) =>
					shape(`M${x} ${y - 22}Q${x - 11} ${y + 4} ${x} ${y + 8}T${x} ${y - 22}z`, "#6b4a1c"),
				)
				.join(""),
	);
	// Given as a look in the first qingjie entry; the entries for the floor, the hood and the
	// stove leave it out.
	const cleaner = sprayBottle("#4fb0c8", icon("sparkles", 40));
	// Shared by the whole cupboard and by its loose door, which takes the colour from here but has
	// its own width, height and single door.
	const cupboardLook = { width: 170, height: 150, color: "#a8dcc8" };
	/** Clean, before it has wiped anything. */
	const cloth = rag("#ff9db8", "#ffc9d8");
	/** Empty, and bent in the middle. */
	const colaCan = picture(
		"cola can",
		66,
		104,
		() =>
			shape("M6 14Q33 4 60 14V42L55 54L60 66V92Q33 104 6 92V66L11 54L6 42z", "#e0303c") +
			line("M8 72Q30 40 58 34", "#ffffff", 9) +
			oval(33, 13, 26, 7, "#d5dbe3") +
			oval(36, 12, 9, 3, "#5b6470"),
	);
	// The canvas is 40 higher than the cupboard because the door hangs out below. Turned by 20
	// around 54, 24, its lowest corner comes to about 24 + 30 + 117 = 171. The hinge plate is
	// drawn last, over the door that hangs on it.
	const loose = picture(
		"loose cupboard",
		170,
		190,
		() =>
			// What is kept there can be seen.
			box(0, 0, 170, 150, "#8cc9b2", 8) +
			box(12, 12, 146, 126, "#4b4f5c", 5) +
			box(12, 74, 146, 8, "#8cc9b2") +
			hang(icon("salt", 52), 132, 48) +
			hang(icon("canned-food", 50), 132, 112) +
			at(54, 24, markup(cupboard({ ...cupboardLook, width: 88, height: 124, doors: 1 })), 1, 20) +
			// Of its two hinges one still holds.
			box(34, 14, 40, 24, "#c9d1d9", 5) +
			disc(44, 26, 4, "#6d7786") +
			disc(64, 26, 4, "#6d7786"),
	);
	// Keeps the height of 190 although the cupboard needs 150, or it would jump when the door is
	// mended.
	const firm = picture("firm cupboard", 170, 190, () => markup(cupboard(cupboardLook)));
	// Fits the curtain's canvas of 240 by 250: set at 15, 22, the window leaves 15 on either side
	// and 8 below.
	const view1 = { width: 210, height: 220 };
	// No window is drawn here, as the curtain is closed across the full canvas.
	const shut = picture("greasy curtain", 240, 250, () =>
		markup(curtain({ width: 240, height: 250, color: "#b3a27c" })),
	);
	// The window goes first and the open curtain over it, so the cloth hangs in front of the
	// frame.
	const pulled = picture(
		"clean curtain",
		240,
		250,
		() =>
			at(15, 22, markup(windowFrame(view1))) +
			markup(curtain({ width: 240, height: 250, color: "#ffd166", open: true })),
	);
	/** The phone stands on its legs before the kitchen that it shows. */
	const call1 = picture(
		"mother calls",
		290,
		640,
		() =>
			line("M145 390L48 630M145 390V600M145 390L242 630", "#4b4556", 15) +
			box(108, 386, 74, 34, "#2b2633", 10) +
			box(0, 0, 290, 400, "#3a3340", 30) +
			box(14, 14, 262, 372, "#cdeefd", 18) +
			shape("M36 386V340Q40 272 112 268H178Q250 272 254 340V386z", "#8a6fc0") +
			shape("M112 268Q145 316 178 268z", "#f3b98f") +
			at(30, 62, markup(portrait("woman-curly-hair", 230, { hair: "grey" }))),
	);

	return {
		row: {
			configId: 4108,
			levelName: "妈妈要看厨房",
			title: "妈妈马上视频，要看厨房！\n快收拾成天天做饭的样子",
			time: 120,
			tipType: "E",
		},
		card: { at: [-10, 150], width: 730 },
		...itemScene(Level4108, {
			place: kitchen({ only: [], wall: "#d6ecf5", freeCorners: true }),
			// Watch the spelling of the names. With underscores, xiang_jiao and ke_le_guan are
			// hidden things beside the bin, while xiangjiao and keleguan are the items to be
			// dragged; zhi_zhu_wang is the web and zhizhuwang the broom that goes onto it. For
			// chaunglian, chu_gui, panzi, tiaoliao and mobu, thing and item share one name and
			// must be changed together. The hood's grease is set in fractions of its own size, so
			// it follows if the hood's measures change. The call is raised to 17 and the cloth to
			// 15, which puts the call in front.
			things: () => [
				paperMotto("妈妈放心"),
				twoLooks("chaunglian", shut, pulled).at(252, 420),
				thing("zhi_zhu_wang", icon("spider-web", 140)).at(96, 470),
				twoLooks("chu_gui", loose, firm).at(304, -44).scaled(0.86).inSight(),
				dirty(
					"you_yan_ji",
					hood(),
					running(hood(), hood().height * 0.56, hood().width * 0.22, hood().width * 0.78),
				)
					.at(172, 226)
					.inSight(),
				dirty(
					"zao_tai",
					stove({ width: 230, height: 220 }),
					running(stove({ width: 230, height: 220 }), 30, 8, 222),
				).at(146, -130),
				thing("", counter({ width: 360, height: 190 })).at(-200, -35),
				twoLooks("panzi", plates(false), plates(true)).at(-125, 296),
				twoLooks("tiaoliao", jars(false), jars(true)).at(-152, 104),
				twoLooks("mobu", filthy, washed).at(318, 146),
				person(
					"gong_ren",
					"man-construction-worker",
					{ clothes: "overalls", top: "orange", holds: icon("screwdriver", 90) },
					{ "4108_2": work({ length: 1.6, thing: icon("screwdriver", 90) }) },
				)
					.at(234, -180)
					.scaled(0.7)
					.hidden(),
				thing("xiang_jiao", icon("banana", 84)).at(295, -152).hidden(),
				thing("ke_le_guan", colaCan).scaled(0.76).at(343, -148).hidden(),
				thing("la_ji_tong", icon("wastebasket", 130)).at(318, -210),
				moving("di_ban", spilt, {
					idle2: still({ shows: lathered(floorWith("foam", () => "")) }),
					idle3: still({ shows: shining }),
				}).at(-205, -345),
				moving("lao_shu", icon("mouse", 110), {
					idle: breathe(),
					"4108_14": runOff(),
				}).at(300, -375),
				nearer(
					person(
						"nv",
						"woman",
						{ clothes: "tshirt", top: "yellow", young: true },
						{
							later: breathe(),
							idle: posing(
								{ handL: [96, 250], handR: [84, 236], lean: -6, head: -4 },
								{ face: "desperate", watches: "up left" },
							),
							"4108_3": laugh(),
							"4108_7": work({ length: 1.2, thing: cloth }),
							"4108_12": work({ length: 1.2, thing: icon("broom", 110) }),
							"4108_15": wave(),
							"4108_16": shock(),
						},
						{ weiqun: { clothes: "apron", top: "yellow", trim: "pink" } },
					)
						.at(10, -388)
						.scaled(1.34),
					1.12,
				),
				thing("ma_ma", call1).at(-206, -85).above(17).inSight().hidden(),
				thing("rag", cloth).above(15).hidden(),
			],
			tray: { columns: 6 },
			speaker: "nv",
			items: {
				shouji: {
					look: "mobile-phone",
					onto: ["chu_gui", "nv"],
					hint: "手机给姑娘，请人来修掉下的柜门",
					says: "喂，妈……啊不，师傅！柜门掉了！",
				},
				weiqun: {
					look: apron(),
					onto: "nv",
					hint: "粉围裙给姑娘穿上",
					says: "围裙标签先剪了，不然太新。",
				},
				xiangjiao: {
					look: "banana",
					at: [170, -230],
					onto: "la_ji_tong",
					hint: "地上的香蕉拖进垃圾桶",
					says: "上次踩到它，我滑到了客厅。",
				},
				keleguan: {
					look: colaCan,
					at: [196, -330],
					onto: "la_ji_tong",
					hint: "地上的可乐罐拖进垃圾桶",
					says: "可乐罐！我跟妈妈说，我只喝汤。",
				},
				tiaoliao: { by: "tap", hint: "点一下台面上倒着的小瓶子", says: "盐，糖，酱油……洗衣粉？！" },
				chu_gui: { by: "tap" },
				panzi: { by: "tap", hint: "先给姑娘穿围裙，再点那堆脏盘子", says: "最底下那只，我找了它一年！" },
				"qingjie>panzi": { look: cleaner },
				"bu>panzi": { look: cloth },
				"qingjie>di_ban": {},
				"qingjie>you_yan_ji": {},
				"qingjie>zao_tai": {},
				"bu>di_ban": { hint: "喷壶先拖到地上的油，再拖粉抹布去擦", says: "地板会反光！……我怎么有双下巴？" },
				"bu>you_yan_ji": { hint: "喷壶先拖到油烟机，再拖粉抹布去擦", says: "油烟机上……原来有按钮！" },
				"bu>zao_tai": { hint: "喷壶先拖到灶台，再拖粉抹布去擦", says: "干净得像没用过。本来也没用过。" },
				chaunglian: {
					by: ["right", "left"],
					hint: "把右上角的窗帘往右拉开",
					says: "窗帘拉开！灰尘都出来晒太阳了。",
				},
				zhizhuwang: {
					look: "broom",
					onto: "zhi_zhu_wang",
					hint: "扫把拖到墙上的蜘蛛网",
					says: "蜘蛛大哥，我家有无线网了。",
				},
				mobu: { by: "tap", hint: "三处油都擦完，点一下墙上挂的脏抹布", says: "抹布洗完了！原来它是粉的！" },
				mieshu: {
					look: "cheese-wedge",
					onto: "lao_shu",
					hint: "奶酪给右下角的小老鼠",
					says: "吃了就搬家吧！……它早嫌这儿脏。",
				},
			},
			voices: { nv: "girl", ma_ma: "woman" },
			lines: {
				1: ["nv", "我跟妈妈说，我天天自己做饭！"],
				10: ["ma_ma", "真干净！来，镜头转一下，看看客厅！"],
				19: ["nv", "喂？妈？信号……不好……"],
				20: ["nv", "油太厚，抹布直打滑！"],
				22: ["nv", "柜门掉了！我只会开，不会修！"],
				21: ["nv", "等等！我穿的可是新衣服！"],
				23: ["nv", "扫帚对付不了油！"],
				28: ["nv", "扫帚一碰油，就成油刷子了！"],
				29: ["nv", "扫灶台？油把扫帚粘住了！"],
				24: ["nv", "别打！客客气气，请它搬家！"],
				25: ["nv", "窗帘不用擦，别挡着光就行！"],
				26: ["nv", "瓶子不脏，就是站不稳！"],
				27: ["nv", "厨房擦亮了，抹布擦黑了！"],
			},
		}),
	};
});
