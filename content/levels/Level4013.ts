/*
 * Sets up a puzzle about getting through a day at the office: it draws its own pictures, places
 * furniture and people, and lists what can be dragged or tapped, with hints and spoken lines. The
 * pictures come first because the scene uses them as looks, poses and tray items alike. Names tie
 * the parts together: targets, voices and lines all point at things by the names given in the list
 * of things. Nine items carry a hint, one for each hour between nine and eighteen on the wall
 * clock.
 */
import { Level4013 } from "../../game/subLevelCode4/Level4013";
import { combined } from "../kit/combined";
import {
	cheer,
	comeIn,
	doll,
	drink,
	eat,
	handsOn,
	phone,
	pictureOf,
	posing,
	run,
	runOff,
	shock,
	sleep,
	still,
	work,
} from "../kit/figures";
import { lit } from "../kit/gradients";
import { icon } from "../kit/icons";
import { office } from "../kit/places";
import { at, box, disc, line, markup, picture, shape } from "../kit/shapes";
import { desk, door, fridge, plant, sofa, wallClock } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { paperMotto } from "../scene/motto";
import { moving, person, stages } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { area, thing } from "../scene/thing";

/**
 * Each drawing is a string of shapes in which later ones lie over earlier ones. That is why hugged
 * adds the pillow last, over the blanket and the tops of the knees. Placed at x 60 and 130 wide,
 * it ends at 190 and so sits in the middle of the 250 wide picture. The pillow item has the same
 * look, so a change to it shows in both places.
 */
export default level(Level4013, () => {
	const pillow = picture(
		"pillow",
		130,
		96,
		() =>
			box(4, 8, 122, 80, "#ffc94d", 30) +
			box(12, 14, 106, 66, "#ffdd85", 24) +
			[34, 64, 94].map((x, i) => disc(x, i % 2 ? 58 : 38, 8, "#f0775a")).join("") +
			line("M10 20l-8 -8M120 20l8 -8M10 78l-8 8M120 78l8 8", "#f0a93a", 7),
	);
	/** As low as her arms. */
	const hugged = picture(
		"hugged pillow",
		250,
		520,
		() =>
			// A blanket from home lies over her knees, and hangs down before them.
			shape("M46 370L44 424Q70 434 98 427T152 427T206 424L204 370z", "#3f8a7e") +
			line("M84 396L82 428M125 390V430M166 396L168 428", "#317267", 5) +
			line("M46 412Q125 422 204 412", "#e0cb96", 6) +
			line("M50 427v9M74 430v9M98 428v9M125 430v9M152 428v9M176 430v9M200 427v9", "#f6e3b4", 4) +
			lit("#5aa89a", (fill) =>
				shape(
					"M74 300Q125 312 176 300Q204 326 203 370Q202 400 168 400Q146 400 125 388Q104 400 82 400Q48 400 47 370Q46 326 74 300z",
					fill,
				),
			) +
			line("M56 340Q125 356 194 340M50 376Q88 388 125 374Q162 388 200 376", "#f6e3b4", 6) +
			line("M92 306Q74 350 82 398M158 306Q176 350 168 398", "#3f8a7e", 5) +
			at(60, 245, markup(pillow)),
	);
	// Shared by the shut door and the open one with the boss in it, so the frame keeps its size
	// when one replaces the other. The const assertion keeps style as the literal "glass" instead
	// of widening it to string.
	const way = { style: "glass", width: 200, height: 360 } as const;
	// Door and man are one picture. The idle2 state of "men" shows it whole, so he can't be seen
	// without the open door.
	const boss = combined(door({ ...way, open: true }), [
		pictureOf("boss", doll("man-bald", { clothes: "suit", top: "navy" })),
		20,
		-34,
		0.66,
	]);
	// Spread into both fridge looks, which therefore differ by nothing but the open flag.
	const cold = { width: 170, height: 420 };
	// Seen twice: as the item called work, and in his hands when 4013_12 plays.
	const report = picture(
		"report",
		92,
		110,
		() =>
			box(2, 6, 88, 104, "#3f7fd0", 10) +
			box(12, 20, 68, 82, "#ffffff", 4) +
			box(28, 0, 36, 18, "#c3cbd8", 6) +
			line("M22 42H70M22 60H70M22 78H50", "#7d8a9e", 7) +
			box(58, 80, 14, 14, "#f0464d", 3),
	);

	// Items go to "nan" unless they name their own target, as work does with the computer as a
	// second place to drop it. Keys in lines are whole numbers, which JavaScript enumerates in
	// ascending order, so the order they are written in means nothing.
	return {
		row: {
			configId: 4013,
			levelName: "摸鱼一天",
			title: "离下班还有九个小时！\n帮他撑到六点",
			time: 120,
			tipType: "E",
		},
		...itemScene(Level4013, {
			place: office({ width: 1650, only: ["windows"], wall: "#d4e3d6" }),
			// The poses from acts are spread first, so a key written after them, such as idle,
			// replaces one of the same name. The clock's hour is 9 plus the number found: 3 gives
			// 12, and 9 gives 18, the six o'clock of the title.
			things: (acts) => [
				paperMotto("准点下班"),
				moving("men", door(way), { idle2: still({ shows: boss }) }).at(-490, -130),
				twoLooks("bing_xiang", fridge(cold), fridge({ ...cold, open: true })).at(570, 65),
				// Whoever presses the sleeping colleague before it doesn't mean the fridge.
				area("fridge top", 570, 160, 170, 230),
				area("fridge side", 628, -40, 54, 200),
				stages("zhong", 9, (found) =>
					wallClock({ size: 470, hour: 9 + found, color: "#f2a65a", long: 1.35 }),
				).at(146, -290),
				area("clock hands", 146, -20, 130, 260),
				thing("desk", desk({ width: 250, height: 170 })).at(262, -300),
				moving("dian_nao", icon("desktop-computer", 150)).at(262, -218),
				person(
					"nan",
					"man-curly-hair",
					{ clothes: "shirt", top: "sky" },
					{
						...acts("nan"),
						"4013_3_1": drink({ thing: icon("teacup-without-handle", 140) }),
						idle: handsOn(
							posing({ lean: -10, head: -4, legL: -18 }, { watches: "up right", face: "straining" }),
							{ left: [27, -58], right: [65, -62] },
						),
						idle2: runOff({ face: "happy" }),
						leaves: runOff({ side: "left", face: "happy" }),
						returns: comeIn({ side: "left" }),
						idle3: shock,
						"4013_12": cheer({ thing: report }),
					},
				)
					.at(-172, -376)
					.scaled(1.4),
				thing("", sofa({ width: 230, height: 240, color: "#6f8fb8" })).at(494, -210),
				person(
					"bao_zhen",
					"woman-red-hair",
					{ clothes: "suit", top: "purple", pose: "sits" },
					{
						idle: posing(
							{ handL: [22, 76], handR: [22, 70], lean: -4, head: -12 },
							{ face: "asleep", look: { wears: hugged } },
						),
						idle2: sleep,
						wakes: cheer,
					},
				)
					.at(484, -322)
					.scaled(0.86),
				area("both", -290, 0, 20, 20),
				area("desk end", 440, 0, 20, 20),
				thing("plant", plant({ width: 130, height: 230 })).at(-680, -130),
			],
			tray: { columns: 5 },
			onto: "nan",
			items: {
				breakfast: {
					look: "hamburger",
					plays: eat,
					hint: "汉堡给卷发小哥，先吃早饭",
					says: "不吃饱，哪有力气发呆！",
				},
				tea: {
					look: "teacup-without-handle",
					hint: "茶杯给卷发小哥，让他去接水",
					says: "我去接杯水！（走最远的那台。）",
				},
				lunch: {
					look: "bento-box",
					at: [576, 104],
					plays: eat,
					hint: "点开房间右边的冰箱，饭盒给卷发小哥",
					says: "几点吃午饭？不看表，看肚子。",
				},
				pillow: {
					look: pillow,
					plays: sleep,
					hint: "房间右边红发同事的枕头，拖给卷发小哥",
					says: "睡一会儿，是为了醒来更好地发呆。",
				},
				"second tea": { hint: "茶杯再给卷发小哥一次，他又渴了", says: "喝完了，再接一杯！步数第一。" },
				phone: {
					look: "mobile-phone",
					plays: phone,
					hint: "手机给卷发小哥，看着就很忙",
					says: "老板，我在回复客户……的朋友圈。",
				},
				paper: {
					look: "roll-of-paper",
					plays: run,
					hint: "卷纸给卷发小哥，他要去厕所",
					says: "失陪！这一去，四十分钟。",
				},
				"third tea": { hint: "茶杯第三次给卷发小哥", says: "第三杯！饮水机都认识我了。" },
				work: {
					look: report,
					onto: ["nan", "dian_nao"],
					plays: work,
					hint: "别的都做完，最后把文件夹给卷发小哥",
					says: "最后十分钟，打开文件……收工！",
				},
				bing_xiang: { by: "tap", onto: ["fridge top", "fridge side"] },
				"clock hands": { by: "tap", anyhow: true },
			},
			voices: { nan: "man", men: "oldMan", bao_zhen: "woman" },
			lines: {
				1: ["nan", "九点整。离下班，只剩九个小时！"],
				9: ["nan", "老板要来巡视了，快装忙！"],
				18: ["nan", "现在就打开？剩下的时间干什么！"],
				19: ["nan", "时间推不动！……得找点事混过去。"],
				11: ["nan", "老板，文件提前做完了！"],
				12: ["men", "六点了，还在做文件？加工资！"],
				16: ["nan", "下班！明天继续……努力。"],
				17: ["bao_zhen", "下班了？那我起床了！"],
				15: ["men", "这么快？太好了，这里还有十份！"],
			},
		}),
	};
});
