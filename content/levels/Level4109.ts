/*
 * Describes level 4109 as data for the scene kit: a mage tells a boy that he can score nothing but
 * noughts, and he then swaps the unlucky things at home for lucky ones. The builder first prepares
 * poses, looks and pictures, then returns a config row merged with what `spotScene` makes of the
 * place, things, spots, voices and lines. Strings tie these parts together: a spot's `onto` and a
 * line's speaker name entries in `things`. The opening group `bj1` is listed last and raised above
 * the room, which is already set up behind it.
 */
import { Level4109 } from "../../game/subLevelCode4/Level4109";
import {
	cheer,
	cry,
	dance,
	eat,
	fret,
	type Look,
	motion,
	nod,
	open,
	posing,
	shock,
	sulk,
	talk,
} from "../kit/figures";
import { fissure } from "../kit/fissure";
import { flat } from "../kit/flat";
import { glow } from "../kit/gradients";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { oldStreet, room } from "../kit/places";
import { at, box, cutTo, disc, faint, line, markup, picture, shape, times } from "../kit/shapes";
import { LAMPLIGHT, shining, softLight } from "../kit/shining";
import { apron, bed, board, door, table, windowFrame } from "../kit/things";
import { bananaPeel } from "../kit/things/bananaPeel";
import { worn } from "../kit/worn";
import { level } from "../level";
import { motto } from "../scene/motto";
import { moving, person } from "../scene/people";
import { exchanged, improves, spotScene } from "../scene/spotScene";
import { nearer } from "../scene/tall";
import { textButton } from "../scene/textButton";
import { group, thing } from "../scene/thing";

/**
 * The constants come first because the returned scene uses several of them more than once: one
 * list of positions serves two pyramids, one look serves two figures, and one window size serves
 * four frames.
 */
export default level(Level4109, () => {
	/** With a hand in his hair, clear of his face. */
	const despairs = motion(1.8, { face: "desperate" }, (share) => {
		// The sine makes one full swing as `share` goes from 0 to 1, so the loop closes without a
		// jump: the hand is at 226 at both ends, 231 at a quarter and 221 at three quarters. The
		// lean uses the same sine, so body and hand move in step between -2 and 2, while the hand
		// in his hair stays fixed.
		const up = 226 + 5 * Math.sin(share * 2 * Math.PI);
		return { handL: [106, up], handR: [72, 40], lean: 2 * Math.sin(share * 2 * Math.PI) };
	});
	/** Whoever asks it sees the same. */
	const prophecy = picture(
		"crystal ball with a nought",
		300,
		330,
		() =>
			shape("M62 270H238L266 322Q150 336 34 322z", "#c98a2e") +
			box(54, 262, 192, 24, "#f0be55", 12) +
			disc(150, 142, 140, "#5a3aa8") +
			disc(150, 142, 130, "#7d55d6") +
			glow(150, 142, 126, 126, "#ffe9a0", 0.9) +
			`<ellipse cx="150" cy="142" rx="52" ry="76" fill="none" stroke="#c8322f" stroke-width="36"/>` +
			`<ellipse cx="150" cy="142" rx="52" ry="76" fill="none" stroke="#ff5a4a" stroke-width="26"/>` +
			line("M48 108Q64 54 112 34", "#ffffff", 13),
	);
	// Distance between neighbours in a row; rows are 0.8 of it apart, 35.2. The bottom row of four
	// gets x = -66, -22, 22 and 66, the next -44, 0 and 44, so each fruit sits over a gap. That
	// makes 4 + 3 + 2 + 1 = 10 places, shared by the papers and the tangerines, so a change here
	// moves both heaps. At 52 and 56 wide the pictures overlap a little, which closes the pile.
	const SIDE = 44;
	/** The rows of the pyramid, from below. */
	const oranges = [4, 3, 2, 1].flatMap((many, row) =>
		Array.from({ length: many }, (_, i) => [(i - (many - 1) / 2) * SIDE, row * SIDE * 0.8] as const),
	);
	// Worn by the mage in the opening group and by the one sitting in the room, so that the player
	// recognises her as the same woman.
	const MAGE: Look = { clothes: "robe", top: "purple", trim: "gold" };
	// Shared by `boy0` in the opening and `boy` in the room; a change for one of them alone would
	// make him look like a different child.
	const pupil: Look = { clothes: "shirt", top: "sky", build: "small" };
	// Draws both states of the desk. Without a cloth the crack is laid on the table top at 112, 2;
	// with one it is left out, since the cloth hides it. The colour is part of the picture's name,
	// so the two states never share a name.
	const desk1 = (cloth?: string) =>
		picture(
			`table ${cloth}`,
			280,
			150,
			() =>
				markup(table({ width: 280, height: 150, cloth })) +
				(cloth ? "" : at(112, 2, fissure(44, 44, "table"))),
		);
	/** What he has brought home from school so far. */
	const nought = picture(
		"nought",
		120,
		110,
		() =>
			at(26, 4, box(0, 0, 84, 96, "#e9e4da", 4), 1, 12) +
			box(8, 8, 84, 96, "#ffffff", 4) +
			`<ellipse cx="50" cy="48" rx="17" ry="25" fill="none" stroke="#f0464d" stroke-width="8"/>` +
			box(26, 86, 48, 6, "#f0464d", 3),
	);
	/** Another one, and he wanted nobody to see it. */
	const crumpled = picture(
		"crumpled paper",
		56,
		54,
		() =>
			shape("M8 16L22 4L38 8L52 20L50 38L36 51L18 49L4 34z", "#e3dccd") +
			shape("M10 16L22 6L37 9L50 20L44 34L30 42L12 38L6 30z", "#ffffff") +
			line("M22 6L26 18L12 26M26 18L42 16M30 42L34 28L48 24", "#cfc7b6", 3) +
			`<ellipse cx="24" cy="30" rx="5" ry="7.5" fill="none" stroke="#f0464d" stroke-width="3.5"/>`,
	);
	/** As it lies on a table, with its fringe: nobody takes it for a brush, or for bedclothes. */
	const redCloth = picture(
		"red cloth",
		110,
		96,
		() =>
			shape("M4 38H106L102 82Q91 70 80 82T58 82T36 82T14 82L8 82z", "#c4323a") +
			shape("M24 8H86L106 40H4z", "#f0464d") +
			line("M4 40H106", "#ff8a86", 4) +
			line("M32 52V70M55 52V70M78 52V70", "#9c2730", 4) +
			times(5, (i) => line(`M${13 + i * 21} 82V92`, "#ffcf4a", 5)) +
			times(3, (i) => disc(34 + i * 21, 24, 5, "#ffcf4a")),
	);
	// Matches the 200 by 220 of the window pictures below. If the frame and those pictures
	// differed in size, the window would shift or be cropped when one state replaces another.
	const pane = { width: 200, height: 220 };
	/** Somebody small has waited outside all the time. */
	const dogOutside = picture("window with a dog outside", 200, 220, () => {
		// Drawn again after the dog, because later shapes cover earlier ones: with the frame's own
		// bar alone, the dog would seem to sit in front of the window. The grey strip at its right
		// edge gives the bar some depth.
		const bar = box(95, 16, 10, 170, "#ffffff") + box(104, 16, 4, 170, "#c9d2da");
		// The cut keeps the dog inside the glass, from 16 to 184 across and 16 to 188 down. The
		// icon starts at 76 and is 112 high, so its lower edge falls exactly on 188 and it appears
		// to stand at the sill.
		const dog = cutTo(16, 16, 168, 172, at(35, 76, markup(icon("dog", 112))));
		return (
			markup(windowFrame(pane)) + dog + bar + faint(0.35, line("M34 70L74 30M34 96L54 76", "#ffffff", 9))
		);
	});
	/** Both wings lean into the room; no bar stands before the sky. */
	const openWindow = picture("open window", 200, 220, () => {
		// One wing, with its hinge on x = 0 and its free edge at -34. The hinge has to stay on 0,
		// because the mirroring below turns the shape about that line.
		const wing = "M0 0L-34 20V196L0 186z";
		// In the same coordinates as the wing and 7 inside both its upright edges, so one
		// transform carries the two together.
		const glass = "M-7 16L-27 30V180L-7 174z";
		// Each pair is a hinge position and a side. Side 1 gives a scale of -1, so the free edge
		// lands at 14 + 34 = 48; side -1 leaves the shape as drawn and it lands at 186 - 34 = 152.
		// Both wings thus reach towards the middle. The translation stands before the scale, so
		// the hinge position itself is not mirrored.
		const wings = [
			[14, 1],
			[186, -1],
		].map(
			([x, side]) =>
				`<g transform="translate(${x} 10) scale(${-side} 1)">${shape(wing, "#ffffff")}${shape(glass, "#cdeefd")}</g>`,
		);
		// The sky is borrowed from a second frame 420 wide, shifted by 18 and cut to the opening.
		// Its middle falls at 210 - 18 = 192, past the right end of the cut at 182, so a bar
		// standing there stays out of sight. The wings come last, to lie over the sky.
		return (
			markup(windowFrame(pane)) +
			cutTo(18, 18, 164, 174, at(-18, -18, markup(windowFrame({ ...pane, width: 420 })))) +
			wings.join("")
		);
	});
	// A 110 icon with a margin of 10 all round fills the same 130 square as `onNail`, so the wall
	// decoration keeps its place when one replaces the other.
	const patch = (look: IconName) =>
		picture({ name: `wall ${look}`, flat: true }, 130, 130, () => at(10, 10, markup(icon(look, 110))));
	// The order matters: the nail's head covers the top of the cord, and the lantern, starting at
	// 34, covers its lower end at 44, so no gap shows between them.
	const onNail = picture(
		{ name: "lantern on a nail", flat: true },
		130,
		130,
		() =>
			line("M65 8V44", "#8a4b2a", 4) +
			disc(65, 8, 6, "#6f5850") +
			at(19, 34, markup(icon("red-paper-lantern", 92))),
	);

	// In `things` y grows upwards, while inside the pictures it grows downwards. Spots for the
	// table also accept `juan_zi`, because the marked paper lies on it and may be what the player
	// hits; the tangerine accepts `papers` as well. The ten papers and ten tangerines start
	// hidden, numbered from 1 in the order of `oranges`. Renaming a thing means renaming it in
	// `onto`, `voices` and `lines` too.
	return {
		row: {
			configId: 4109,
			levelName: "改变命运",
			title: "大师说他这辈子只能考零分！\n霉运全换成好运，再开门",
			time: 120,
			tipType: "E",
		},
		...spotScene(Level4109, {
			place: room({ wall: "#f2e2c4", seed: 4 }),
			things: [
				motto("逢考必过"),
				thing("", board({ width: 250 })).at(-230, 235),
				improves("qiang", patch("spider-web"), onNail).at(-270, 395),
				improves(
					"chuang_hu",
					worn(windowFrame({ ...pane, time: "night" }), "stained"),
					dogOutside,
					openWindow,
				).at(-60, 305),
				moving("men", door({ width: 180, height: 390 }), {
					idle2: open({ shows: door({ width: 180, height: 390, open: true }) }),
				}).at(275, -130),
				person(
					"lao_shi",
					"man-white-hair",
					{ clothes: "suit", top: "navy", holds: icon("memo", 90), holdsIn: "left" },
					{
						idle: sulk(),
						// His face is beside her hat.
						"4109_16_2": posing(
							{ handL: [50, 104], handR: [72, 44], lean: -7, head: 2 },
							{ face: "laughing" },
						),
					},
				)
					.at(316, -150)
					.scaled(0.82)
					.hidden(),
				exchanged("jiu_ping", "bottle-with-popping-cork", "amphora", -300, 249, 100),
				improves("wei_qun", worn(apron(), "stained"), icon("bouquet", 100)).at(-180, 249),
				improves(
					"chuang",
					worn(bed({ width: 300, height: 170 }), "broken"),
					bed({ width: 300, height: 170 }),
				).at(-225, -150),
				person("da_shi", "woman-mage", MAGE, {
					idle: sulk(),
					idle2: posing(
						{ handL: [60, 40], handR: [70, 150] },
						{ face: "loving", thing: icon("lollipop", 110) },
					),
				})
					.at(174, -112)
					.scaled(0.66),
				improves("zhuo_zi", desk1(), desk1("#f0464d")).at(90, -150),
				thing("juan_zi", nought).at(42, 40),
				group(
					"papers",
					oranges.map(([x, y], i) =>
						thing(`paper${i + 1}`, crumpled)
							.at(100 + x, -238 + y)
							.turned(i * 70)
							.hidden(),
					),
				),
				group(
					"qiu",
					oranges.map(([x, y], i) =>
						thing(`qiu${i + 1}`, icon("tangerine", 52))
							.at(62 + x, 20 + y)
							.hidden(),
					),
				),
				improves("di_ban", bananaPeel(), flat(icon("four-leaf-clover", 110))).at(-290, -262),
				nearer(
					person(
						"boy",
						"boy",
						pupil,
						{
							idle: fret(),
							"4109_2": shock(),
							"4109_3": cheer(),
							"4109_15_1": cry(),
							"4109_16": dance(),
							chews: eat({ thing: icon("tangerine", 70) }),
						},
						{ ergou: { hat: icon("dog", 130) } },
					).at(-150, -262),
					1.12,
				),
				group(
					"bj1",
					thing("", oldStreet({ time: "dusk" })),
					person("nv", "woman-mage", MAGE, { idle: nod(), "4109_1_1": talk() }).at(222, -440).scaled(1.62),
					person("boy0", "boy", pupil, { idle: despairs }).at(-206, -426).scaled(2.05),
					// The ball shines on both of them from below.
					thing("", softLight("light of the ball", 660, 560, "#a65cff", 0.62)).at(8, -190),
					thing("", table({ width: 470, height: 210, cloth: "#b8405e" })).at(0, -440),
					thing("", shining(prophecy, { ...LAMPLIGHT, reach: 520, strength: 0.8 }))
						.at(8, -212)
						.scaled(0.92),
					textButton("hui_jia", "回家，改命！", 330).at(0, -475).hidden(),
				).above(16),
			],
			tray: { columns: 6 },
			speaker: "boy",
			spots: {
				nan: {
					by: "tap",
					onto: ["hui_jia", "boy0"],
					hint: "点一下“回家，改命！”",
					says: [
						["boy", "命不好？那我就把它改了！"],
						["da_shi", "十块钱还没给呢！我坐这儿等。"],
						["boy", "妈妈说老师要来，快！"],
					],
				},
				diban: {
					look: "four-leaf-clover",
					onto: "di_ban",
					hint: "幸运草拖到地上的香蕉皮",
					says: "香蕉皮换幸运草！难怪我天天滑倒。",
				},
				jiuping: {
					look: "amphora",
					onto: "jiu_ping",
					hint: "花瓶拖到架子上的空酒瓶",
					says: "酒瓶换花瓶！瓶瓶安安！",
				},
				chuang: {
					look: "hammer",
					onto: "chuang",
					hint: "锤子拖到快散架的床",
					says: "床修好了！睡得好，才梦得到答案。",
				},
				weiqun: {
					look: "bouquet",
					onto: "wei_qun",
					hint: "花束拖到架子上的脏围裙",
					says: "脏围裙换鲜花！今晚妈妈不做饭，好运！",
				},
				qingmian: {
					look: "red-paper-lantern",
					onto: "qiang",
					hint: "红灯笼拖到墙角的蜘蛛网",
					says: "蜘蛛网换红灯笼！蜘蛛也说亮堂。",
				},
				zhuozi: {
					look: redCloth,
					onto: ["zhuo_zi", "juan_zi"],
					hint: "红布拖到裂了缝的桌子",
					says: "铺红布！红红火火，遮住裂缝。",
				},
				zhuoi: { by: "tap", onto: "juan_zi", says: "零分卷子，折成飞机，飞走！" },
				dargByzhuoi: {
					look: "tangerine",
					onto: ["zhuo_zi", "juan_zi", "papers"],
					hint: "点一下桌上的零分卷子，再把橘子拖到桌上",
					says: "大吉大利，摆十个！……九个，我吃一个。",
				},
				nv: {
					look: "lollipop",
					onto: "da_shi",
					hint: "棒棒糖给板着脸的大师",
					says: [["da_shi", "真甜！……你这命，我再看看！"]],
				},
				chuanghu: {
					look: "sponge",
					onto: "chuang_hu",
					hint: "海绵拖到脏窗户上，擦亮",
					says: "窗户一擦……二狗？你也想进来？",
				},
				chuanghuDian: { by: "tap", onto: "chuang_hu", says: "开窗！好运请进！……二狗，来！" },
				ergou: {
					look: "dog",
					onto: "boy",
					at: [-60, 375],
					hint: "屋里全换好，就点开窗户，把小狗拖给男孩",
					says: "二狗！旺旺旺！旺财就是你！",
				},
				men: { by: "tap", hint: "全都换好了，最后点一下门" },
			},
			voices: {
				nv: "woman",
				da_shi: "woman",
				boy0: "boy",
				boy: "boy",
				lao_shi: "man",
				chuang_hu: "animal",
			},
			lines: {
				1: ["nv", "啧啧……你这辈子，只能考零分。"],
				2: ["boy0", "啊？！语文也零分吗？"],
				3: ["nv", "家里倒霉的东西太多。十块钱，谢谢。"],
				17: ["lao_shi", "老师来家访！……一股霉味，狗都不进来！"],
				18: ["boy", "是……是命。"],
				19: ["lao_shi", "这次考试，零分！"],
				20: ["lao_shi", "哇！这么整洁！劳动课，一百分！"],
				21: ["lao_shi", "数学嘛……十二分。"],
				22: ["boy", "桌上还放着零分卷子呢！"],
				23: ["boy", "不是零分！命运改变啦！"],
				32: ["boy", "等等！屋里、窗外，都换成好运了吗？"],
				33: ["boy", "大师怕酸，一吃就说坏话！"],
				26: ["boy", "屋里还有霉运！二狗进来站哪儿？"],
				41: ["boy", "玻璃这么脏，外面有谁都看不见！"],
				27: ["boy", "橘子放窗台？二狗会叼走的！"],
				28: ["boy", "橘子放地上？滚来滚去，更滑！"],
				29: ["boy", "幸运草长在地上！谁占了它的地方？"],
				30: ["boy", "这是桌布，不是抹布！"],
				34: ["boy", "换到这儿，没好运！看看谁更缺它！"],
				35: ["boy", "好运也得对得上号！"],
				38: ["boy", "这是桌布！铺床上，做梦都在吃席！"],
				36: ["boy", "桌面薄，敲不得！遮一遮就行！"],
				31: ["boy", "倒霉的不是我，是家里！换家里的！"],
				40: ["boy", "零分换什么，都是零分！别留着它！"],
				39: ["chuang_hu", "汪！汪汪！"],
			},
		}),
	};
});
