/*
 * Builds a level in which seven sealed doors, standing one behind the other, are opened by
 * bringing the fitting thing to each. The pictures come first and share one door size and place;
 * they are then joined into the groups m1 to m7 and set into a scene with people, items and spoken
 * lines. Names hold the parts together: what an item is dragged onto, who speaks a line and whose
 * voice it is refer to names given in the list of things.
 */
import { Level4142 } from "../../game/subLevelCode4/Level4142";
import {
	adore,
	drink,
	handsOn,
	keeping,
	lowHat,
	posing,
	pulledDown,
	rage,
	shock,
	sleep,
	sulk,
	walkOff,
} from "../kit/figures";
import { flat } from "../kit/flat";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { temple } from "../kit/places";
import { at, box, dark, disc, faint, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { jar, cover as sheet, table } from "../kit/things";
import { level } from "../level";
import { banner } from "../scene/banner";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { area, group, thing } from "../scene/thing";
import { words } from "../scene/words";

/**
 * WIDE, HIGH and DOOR are shared by the halves, the ice, the chamber and the touch area. Some
 * numbers are fitted to them by hand: the jagged outline of the ice, the panels in a half, and the
 * man's -130, which is the foot of the doors (95 - 450 / 2). A new size means redoing those too.
 */
export default level(Level4142, () => {
	const [WIDE, HIGH] = [320, 450];
	/** Beside it there is room for two who fight about it. */
	const DOOR = -100;
	// One colour for each door, front to back. Its length decides how many doors are made, and the
	// same index reads WANTS, so both lists must stay equally long and in step.
	const COLORS = ["#3f9a9c", "#5087ff", "#7fb46a", "#ff9db8", "#b98a5a", "#9a6be0", "#f0464d"];
	/** What each door wants, from the first to the last. */
	const WANTS: readonly IconName[] = [
		"collision",
		"movie-camera",
		"nose-light",
		"rolling-on-the-floor-laughing",
		"cold-face",
		"speak-no-evil-monkey",
		"locked-with-key",
	];
	// The colour is part of the name, so no two colours share one picture name. The dark box shows
	// as a rim, 5 wide at the left and 3 at the right (160 - 5 - 152). The two panels are 170 high
	// and start at 30 and 250, which leaves 30 free above and below in a height of 450.
	const half = (color: string) =>
		picture(
			`half ${color}`,
			WIDE / 2,
			HIGH,
			() =>
				box(0, 0, WIDE / 2, HIGH, dark(color, 0.3)) +
				box(5, 5, WIDE / 2 - 8, HIGH - 10, color, 4) +
				[30, 250].map((y) => box(26, y, WIDE / 2 - 50, 170, dark(color, 0.12), 8)).join(""),
		);
	// The lighter red ends at 140 of 150, so the dark red below it looks like a thick lower edge.
	// The icon of 116 sits in a cream field of 124, with 4 to spare on each side.
	const sign = (wants: IconName) =>
		picture(
			{ name: `sign ${wants}`, tells: true },
			150,
			150,
			() =>
				box(0, 0, 150, 150, "#b5322c", 22) +
				box(5, 4, 140, 136, "#e8533f", 18) +
				box(13, 13, 124, 124, "#fff8e0", 14) +
				hang(icon(wants, 116), 75, 75),
		);
	/** As all of his order wear their hair, with a pin through it. */
	const winecup = picture(
		"wine cup",
		92,
		76,
		() =>
			box(30, 58, 32, 14, "#c9d6ea", 5) +
			shape("M4 14H88Q84 64 46 64Q8 64 4 14z", "#f4f8fd") +
			oval(46, 14, 42, 10, "#a9bfe0") +
			oval(46, 16, 35, 6, "#e9f2fb"),
	);
	// The pin is drawn before the bun, which hides its middle, so it seems to go through the hair.
	// The bead comes last and caps the pin's right end at 132, 30.
	const topknot = pulledDown(
		picture(
			"topknot with a pin",
			150,
			84,
			() =>
				line("M18 44L132 30", "#7a4a24", 9) +
				oval(75, 40, 31, 32, "#8f959f") +
				line("M54 30Q75 12 96 30M50 44Q75 26 100 44", "#b9bec6", 5) +
				box(46, 58, 58, 17, "#2f4a78", 7) +
				line("M52 63H98", "#6f92cc", 4) +
				disc(132, 30, 8, "#57b58a"),
		),
		14,
	);
	/** It hangs round his neck. */
	const mirror = picture(
		"mirror on a cord",
		130,
		150,
		() => line("M40 2Q46 34 65 52Q84 34 90 2", "#8f3b2c", 6) + hang(icon("mirror", 84), 65, 92),
	);
	/** Its cord goes down into his robe, which bulges there. */
	const hidden = picture(
		"something round under a robe",
		130,
		150,
		() =>
			line("M40 2Q42 30 52 52M90 2Q88 30 78 52", "#8f3b2c", 6) +
			faint(0.5, disc(65, 94, 40, "#c98f1c")) +
			disc(65, 90, 39, "#f0c030") +
			faint(0.5, line("M44 78Q50 66 64 63", "#fff0a0", 7)) +
			line("M34 122Q65 140 98 120M24 104Q16 112 10 126M106 104Q114 112 120 126", "#c98f1c", 4),
	);
	/** The fifth door is frozen over. */
	const ice = picture(
		"ice on a door",
		WIDE,
		HIGH,
		() =>
			faint(
				0.86,
				shape(
					`M0 0H${WIDE}V150L306 236L290 140L262 96L246 176L226 84L190 62L172 118L150 58L118 74L100 150L82 84L52 104L34 214L16 130L0 190z`,
					"#c4ecfb",
				) + shape(`M0 ${HIGH}V350L40 392L84 372L140 420L196 388L250 410L${WIDE} 340V${HIGH}z`, "#c4ecfb"),
			) + line("M30 30L84 22M60 50L92 44M220 26L288 34M24 424L70 414M240 432L296 418", "#ffffff", 7),
	);
	// The index gives door i the name m(i + 1), its colour and its sign; i = 4 is m5, which also
	// gets the ice. Both halves are anchored at their outer edges, at -160 and 160, so they meet
	// at 0 and a change of width would pull them away from the middle. The sign comes after the
	// ice so that it stays readable. Its names men_l, men_r and sign repeat in all the groups; the
	// group's name tells them apart.
	const sealed = () =>
		COLORS.map((color, i) =>
			group(
				`m${i + 1}`,
				thing("men_l", half(color))
					.anchor(0, 0.5)
					.at(-WIDE / 2, 0),
				thing("men_r", half(color))
					.anchor(1, 0.5)
					.at(WIDE / 2, 0),
				i === 4 ? [thing("ice", ice)] : [],
				thing("sign", sign(WANTS[i])).at(-46, 96),
			).at(DOOR, 95),
		);
	/** The doors are those of a hall, from which nobody comes out otherwise. */
	const hall = picture("hall with one door", 880, 720, () => {
		// Ridge and eaves are laid out around x 440, half of 880: the ridge runs from 196 to 684,
		// 244 to either side. In the lower edge, T mirrors the last control point through 440, 216
		// and so carries on the curve without a kink.
		const roof = "M0 190Q120 172 196 40H684Q760 172 880 190Q800 226 440 216T0 190z";
		// Later strings paint over earlier ones. The step at 684 covers the feet of walls and
		// pillars, which reach 690, and the ridge beam comes last because it hides the upper ends
		// of the tile lines at y 44.
		return (
			box(70, 190, 740, 500, "#e9b25e") +
			[84, 196, 650, 762].map((x) => box(x, 200, 34, 490, "#c8402f")).join("") +
			box(40, 684, 800, 36, "#d8cab2", 5) +
			shape(roof, "#54808a") +
			// Tiles run down to round ends at the eaves.
			times(17, (i) => {
				// The rows fan out from ridge to eaves: 28.5 apart above, 47.5 below. Row 0 runs
				// from 212 to 60, row 8 straight down at 440, row 16 from 668 to 820. The factor
				// 0.3 keeps the bend near the ridge, at 166.4 for row 0.
				const [top, low] = [212 + i * 28.5, 60 + i * 47.5];
				return (
					line(`M${top} 44Q${top + (low - top) * 0.3} 130 ${low} 196`, "#6f9ca5", 9) +
					disc(low, 204, 12, "#3c626c") +
					disc(low, 203, 6, "#8fb8bf")
				);
			}) +
			line("M0 190Q-6 164 18 150M880 190Q886 164 862 150", "#3c626c", 16) +
			[168, 712]
				.map(
					(x) =>
						line(`M${x} 206v40`, "#5a3526", 6) +
						oval(x, 282, 44, 38, "#e8443a") +
						line(`M${x - 20} 252q-16 30 0 60M${x + 20} 252q16 30 0 60`, "#ffb04a", 4) +
						box(x - 20, 240, 40, 10, "#f2b632", 3) +
						box(x - 20, 314, 40, 10, "#f2b632", 3) +
						line(`M${x} 324v34`, "#f2b632", 6),
				)
				.join("") +
			box(180, 26, 520, 22, "#3c626c", 9)
		);
	});
	// The frame is 30 wide at either side, so its opening is as wide as the doors. Placed at y
	// 110, the opening reaches from 321 down to -135, just past the doors' 320 and -130, so no gap
	// shows.
	const chamber = picture(
		"chamber",
		WIDE + 60,
		HIGH + 40,
		() => box(0, 0, WIDE + 60, HIGH + 40, "#8a4f30", 10) + box(30, 34, WIDE, HIGH + 6, "#4a3550"),
	);

	/** One smells it through a door. */
	const smelly = picture(
		"smelly socks",
		120,
		150,
		() =>
			hang(icon("socks", 110), 60, 92) +
			line("M30 40q-14 -12 0 -20t0 -18M60 34q-14 -12 0 -18t0 -14M90 40q-14 -12 0 -20t0 -18", "#7fa83c", 7),
	);

	/** Behind her ear. */
	const tucked = lowHat(
		80,
		picture("feather in the hair", 240, 200, () => at(196, 120, hang(icon("feather", 110), 0, 0), 1, 18)),
	);

	// Seven items go onto men: hammer, ticket, smelly sock, feather, candle, scroll and key,
	// written in the order of WANTS. The others serve to get at these, as the hints tell: the tea
	// is traded for the ticket, the mirror for the key. In lines the numbers are the keys, and
	// JavaScript lists such keys in rising order, however they are written here.
	return {
		row: {
			configId: 4142,
			levelName: "营救帅哥",
			title: "帅哥被关在七道门里！\n看牌子，一道一道开",
			time: 180,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		card: { at: [20, 90], width: 740 },
		...itemScene(Level4142, {
			place: temple({ width: 1500, only: ["trees"] }),
			// The order is that of drawing, back to front. The man and the zzz come before the
			// doors and so are hidden by them, and reverse puts m1 last, in front of the other
			// six. The area men lies over the doors with their exact size, so one name serves for
			// whichever door is in front. In a person's acts, what follows the spread of acts wins
			// over an act of the same name. The cover called jar and the wine share one place, so
			// the wine lies under it.
			things: (acts) => [
				banner("清静之地", 120, 680),
				thing("", hall).at(DOOR, 205),
				thing("", chamber).at(DOOR, 110),
				thing("zzz", icon("zzz", 90)).at(DOOR + 100, 265),
				person(
					"man",
					"man",
					{ clothes: "robe", top: "sky", trim: "white", holds: icon("teddy-bear", 110) },
					{ idle: sleep(), wakes: rage() },
				)
					.at(DOOR, -130)
					.scaled(0.9),
				sealed().reverse(),
				area("men", DOOR, 95, WIDE, HIGH),
				person(
					"xiaoqing",
					"woman",
					{ clothes: "robe", top: "green", bottom: "teal" },
					{
						...acts("xiaoqing"),
						goes: walkOff({ length: 1.2, thing: icon("mirror", 90) }),
						idle: posing(
							{ handL: [36, 160], handR: [70, 40], lean: 7, head: 6 },
							{ face: "sly", watches: "down left" },
						),
					},
					{ feather: { hat: tucked } },
				)
					.at(492, -170)
					.scaled(0.84),
				person(
					"daoshi",
					"man-beard",
					{
						clothes: "robe",
						top: "yellow",
						bottom: "brown",
						hair: "grey",
						hat: topknot,
						face: "cross",
					},
					{
						...acts("daoshi"),
						// He hangs from her fist.
						idle: posing(
							{ up: 42, handL: [132, 150], handR: [110, 60], lean: -4, head: 8, legL: -26, legR: 18 },
							{ face: "desperate", watches: "right", carries: true },
						),
						shows: shock(),
						sighs: sulk(),
					},
					{ hidden: { wears: hidden }, mirror: { wears: mirror } },
				)
					.at(-170, -455)
					.scaled(1.14)
					.inSight(),
				person(
					"nz",
					"woman-curly-hair",
					{ clothes: "shirt", top: "pink", bottom: "red" },
					{
						// He won't let her pass.
						idle: handsOn(
							posing(
								{ handR: [72, 44], lean: 8, head: 6, legL: -20, legR: 14 },
								{ face: "angry", watches: "left" },
							),
							{ left: [-118, -136] },
						),
						gapes: shock(),
						adores: adore(),
					},
					{ sock: { holds: icon("socks", 110) } },
				)
					.at(196, -345)
					.scaled(1.4)
					.inSight(),
				[-600, 566].map((x) => thing("", table({ width: 170, height: 130 })).at(x, -115)),
				// What she would give for a favour.
				thing("her tickets", icon("admission-tickets", 96)).at(524, 0),
				thing("her key", icon("old-key", 84)).at(610, -2),
				thing("tofu", jar({ width: 170, height: 170 }))
					.at(486, -350)
					.holding(words("臭豆腐", 40, [130, 50]).at(0, -12)),
				thing("jar", sheet({ width: 140, height: 110, color: "#b58a5a" }))
					.at(-490, -420)
					.above(1),
			],

			items: {
				hammer: {
					look: flat(icon("hammer", 150)),
					onto: ["men", "nz"],
					at: [-90, -500],
					hint: "地上的锤子拖到门上，用力敲",
					says: [["nz", "咚咚咚！查水表！"]],
				},
				ticket: {
					look: icon("admission-tickets", 96),
					onto: ["men", "nz"],
					at: [524, 0],
					hint: "地上的奶茶给绿衣姑娘，再把电影票拖到门上",
					says: [["nz", "检票！一张，情侣座。"]],
				},
				"smelly sock": {
					look: smelly,
					onto: ["men", "nz"],
					at: [546, -245],
					hint: "大姐手里的袜子拖进臭豆腐坛子，再拖到门上",
					says: [["nz", "闻闻？……它自己晕倒了。"]],
				},
				feather: {
					look: icon("feather", 110),
					onto: ["men", "nz"],
					hint: "绿衣姑娘头上的羽毛拖到门上，挠挠它",
					says: [["nz", "挠挠门缝……它笑开了！"]],
				},
				candle: {
					look: icon("candle", 110),
					onto: ["men", "nz"],
					at: [-645, 5],
					hint: "左边桌上的蜡烛拖到门上，暖暖它",
					says: [["nz", "烤一烤，门都暖和了。"]],
				},
				scroll: {
					look: icon("scroll", 100),
					onto: ["men", "nz"],
					at: [-555, 0],
					hint: "左边地上的布往上掀，酒给道士，再把卷轴拖到门上",
					says: [["nz", "暗号是……“芝麻，求你了！”"]],
				},
				key: {
					look: icon("old-key", 84),
					onto: ["men", "nz"],
					at: [610, -2],
					hint: "道士的衣服往上掀，镜子给绿衣姑娘，再把钥匙拖到门上",
				},
				tea: {
					look: icon("bubble-tea", 92),
					at: [24, -490],
					plays: drink,
					says: [["xiaoqing", "珍珠的？成交！票给你。"]],
				},
				knock: { by: "tap", onto: "men" },
				"asks for tickets": { by: "tap", onto: "her tickets", anyhow: true },
				"asks for the key": { by: "tap", onto: "her key", anyhow: true },
				"asks xiaoqing": { by: "tap", onto: "xiaoqing" },
				sock: { look: icon("socks", 130), onto: "tofu" },
				jar: { by: "up" },
				wine: {
					look: icon("sake", 110),
					at: [-490, -420],
					plays: keeping(drink({ thing: winecup }), { up: 42 }),
					says: [["daoshi", "嗝！暗号我绝不……写给你！"]],
				},
				daoshi: { by: "up" },
				mirror: {
					look: icon("mirror", 110),
					plays: adore,
					says: [
						["xiaoqing", "镜子！这美人是谁？"],
						["xiaoqing", "帅哥归你，镜子归我！钥匙拿去。"],
					],
				},
			},
			voices: { nz: "woman", daoshi: "oldMan", xiaoqing: "girl", man: "man" },
			lines: {
				1: ["nz", "道士把帅哥关在七道门里！我来救他！"],
				2: ["daoshi", "别开！姑娘，真的别开！"],
				11: ["man", "谁啊！我在睡美容觉！！"],
				12: ["daoshi", "七道门，是他求我装的……隔音。"],
				13: ["nz", "生气都这么帅！……你继续睡。"],
				14: ["daoshi", "一道一道来！看门上的牌子！"],
				15: effect("door", "4142_door"),
				17: effect("bubble", "4142_tofu"),
				22: ["nz", "咚咚！……门没事，手肿了！"],
				23: ["xiaoqing", "看你们吵了半天，嗓子都冒烟了！"],
				24: ["xiaoqing", "我今天美不美？自己又看不见！"],
				25: ["xiaoqing", "别挡着，我正美着呢！"],
				21: ["daoshi", "这袜子太香了，再去泡一泡！"],
				19: ["daoshi", "别掀我衣服！那是我的镜子！"],
				28: ["xiaoqing", "桌上的东西，只换不送！"],
				26: ["daoshi", "门不喝酒！……我喝。"],
				27: ["daoshi", "别拽！我就这一件道袍！"],
				20: ["xiaoqing", "等六道门都开了，再找我。"],
			},
		}),
	};
});
