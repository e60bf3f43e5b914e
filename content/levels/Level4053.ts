/*
 * Sets up a level in which an old woman sings about her husband and the player does what the
 * current line is about. One song text feeds both the lyrics on show and the lines that she
 * speaks, so the two can't drift apart. The room holds the things that are used where they are,
 * the tray offers the ones with a look, and the figures have extra motions under keys such as
 * 4053_3 beside their idle one.
 */
import { Level4053 } from "../../game/subLevelCode4/Level4053";
import { combined } from "../kit/combined";
import {
	adore,
	cheer,
	give,
	handsOn,
	keeping,
	type Motion,
	portrait,
	posing,
	shake,
	shock,
	still,
	talk,
	wave,
} from "../kit/figures";
import { flat } from "../kit/flat";
import { grip } from "../kit/handle";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { box, disc, hang, line, picture, shape } from "../kit/shapes";
import { cupboard, curtain, drape, painting, sofa, table, wallClock, windowFrame } from "../kit/things";
import { scarf } from "../kit/things/scarf";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { lyrics, sungBy } from "../scene/lyrics";
import { moving, person } from "../scene/people";
import { view } from "../scene/stage";
import { higher } from "../scene/tall";
import { group, thing } from "../scene/thing";

/**
 * Level4053 goes to level, itemScene and sungBy alike, so a copy of this set-up for another level
 * has to change it in all three places.
 */
export default level(Level4053, () => {
	// The order matters: the lines speak of the clock, the photo, the newspaper, the scarf, the
	// curtain and the coffee, and the items below follow the same order. A line that is moved here
	// no longer matches its task unless the rest moves with it.
	const SONG = [
		"墙上的老钟，没有你唠叨",
		"照片里的你，头发还不少",
		"你说在看报，其实在睡觉",
		"我织的围巾，你说痒得难熬",
		"拉开窗帘看，鸟都没你吵",
		"咖啡泡好了……你钥匙又忘掉！",
	];
	/** From the time when he had some. */
	const young = (width: number) =>
		combined(painting({ width, height: 1.15 * width, motif: "free" }), [
			portrait("man-curly-hair", 0.89 * width, { hair: "black" }),
			0,
			2,
		]);
	// One picture serves as the tray item and as the photo on the wall. At width 130 the frame is
	// 149.5 high and the portrait 115.7 wide. On the wall it is scaled by 0.68 to about 88, close
	// to the separate version of width 84 that she holds in her hands.
	const YOUNG = young(130);
	/** It has hung there since they married. */
	const CLOCK = picture(
		{ name: "pendulum clock", tells: true },
		150,
		290,
		() =>
			box(20, 70, 110, 214, "#8a5230", 14) +
			box(36, 130, 78, 138, "#f5e3c0", 8) +
			line("M75 130V222", "#b9812a", 7) +
			disc(75, 228, 20, "#f5b730") +
			hang(wallClock({ size: 146, color: "#a8683c" }), 75, 75),
	);
	/** He has the place beside her, though only in a frame, with his cap on. */
	const BELOVED = combined(
		painting({ width: 270, height: 330, motif: "free", ground: "#ffe3a8" }),
		[portrait("old-man", 250, { face: "laughing" }), 0, -26],
		[icon("billed-cap", 226), 4, 76],
	);
	/** What he went out for. */
	const SOY = picture(
		{ name: "soy sauce", held: grip(0, 0.42) },
		90,
		170,
		() =>
			box(32, 0, 26, 24, "#f0464d", 6) +
			box(36, 20, 18, 40, "#4a2a1c") +
			box(14, 52, 62, 116, "#4a2a1c", 16) +
			box(14, 84, 62, 50, "#ffe08a") +
			shape("M45 90Q60 114 45 126Q30 114 45 90z", "#8a4a2a"),
	);
	/** What he reads there. */
	const NEWS = combined(icon("newspaper", 340), [icon("sleeping-face", 140), -68, -40]);

	/** She doesn't let go of him. */
	const onPortrait = (doing: Motion) => handsOn(doing, { left: [-56, -160], right: [112, -126], flat: true });

	// The three items with a look fill the three columns of the tray. The key weijin>beloved gives
	// the scarf the framed portrait as a second target, and the coffee names two targets of its
	// own, nv and laoban. The newspaper takes two taps, first baozhi on the table and then
	// baozhi2, the large one in the view. In lines the song is spread first, so a number written
	// out after it would win over the same number from the song.
	return {
		row: {
			configId: 4053,
			levelName: "爱妻回忆录",
			title: "奶奶想爷爷了！\n她唱到哪儿，你做到哪儿",
			time: 0,
			tipType: "E",
			lists: ["音乐连线"],
		},
		card: { at: [0, 75], width: 740 },
		...itemScene(Level4053, {
			place: livingRoom({ time: "day", only: [], wall: "#dfe8cc" }),
			// Back to front again: the window, the open curtain and the husband come before the
			// closed curtain lian, which shares the window's centre and is 20 wider, so he stays
			// out of sight until it is drawn. The cupboard stands in front of his legs. The
			// portrait follows the old woman, so it lies over her lap, and her idle and singing
			// poses put both hands on it. The hidden scarf is held by the portrait and not by the
			// scene, so it goes with the frame's tilt and scale.
			things: () => [
				moving("shizhong", CLOCK, {
					idle: still(),
					"4053_2": shake({ length: 0.5 }),
				}).at(-282, 130),
				thing("", windowFrame({ time: "day", width: 290, height: 290 })).at(150, 205),
				// Drawn aside, once the closed one before it has gone.
				thing("", curtain({ width: 290, height: 300, color: "#e58f6b", open: true })).at(150, 205),
				person(
					"laoban",
					"old-man",
					{ clothes: "tunic", top: "grey" },
					{ idle: wave(), "4053_8": cheer({ thing: SOY }) },
				)
					.at(150, -50)
					.scaled(0.72),
				thing("", cupboard({ width: 330, height: 190, doors: 2 })).at(150, -35),
				higher(group("wall", thing("zhao", YOUNG).at(-150, 304).scaled(0.68).hidden()), 130),
				thing("lian", drape({ width: 310, height: 300, color: "#e58f6b", rod: "#9c6d45" })).at(150, 205),
				thing("", sofa({ width: 640, height: 260 })).at(-40, -168),
				thing("", flat(icon("thong-sandal", 100), 46)).at(80, -316),
				thing("", flat(icon("thong-sandal", 100), 72)).at(158, -326),
				person(
					"nv",
					"old-woman",
					{ clothes: "tunic", top: "purple", bottom: "navy", pose: "sits" },
					{
						idle: onPortrait(posing({ lean: -9, head: -9 }, { face: "tearful" })),
						sing: onPortrait(talk()),
						"4053_3": adore({ thing: young(84) }),
						// He is seen beside her hand.
						"4053_6": keeping(shock(), { handR: [84, 60] }),
						"4053_7": give({ thing: icon("hot-beverage") }),
					},
					{ weijin: { wears: scarf() } },
				)
					.at(-90, -300)
					.scaled(1.55),
				thing("beloved", BELOVED)
					.at(46, -122)
					.turned(-8)
					.scaled(0.8)
					.holding(thing("itches", scarf()).at(0, -134).hidden()),
				thing("", table({ width: 150, height: 110 })).at(306, -300),
				thing("baozhi", icon("newspaper", 120)).at(306, -212),
				view("xinwen", "baozhi2", NEWS),
				lyrics(SONG),
			],
			tray: { columns: 3, cell: 108 },
			items: {
				shizhong: { by: "tap", hint: "点一下墙上的大钟" },
				xiangpian: { look: YOUNG, hint: "年轻人的照片给奶奶，她认得" },
				baozhi: { by: "tap", hint: "点一下桌上的报纸，看完再关掉" },
				baozhi2: { by: "tap" },
				weijin: { look: "scarf", hint: "红围巾给奶奶" },
				"weijin>beloved": {},
				lian: { by: ["left", "right"], hint: "抓住橙色窗帘，往边上一划" },
				kafei: { look: "hot-beverage", onto: ["nv", "laoban"], hint: "热咖啡给奶奶，端稳了" },
			},
			voices: { nv: "oldWoman", laoban: "oldMan" },
			lines: {
				...sungBy(Level4053, "nv", SONG),
				23: ["nv", "报纸先放着，还没唱到呢。"],
				22: ["laoban", "老婆子！我就去买了个酱油！"],
			},
		}),
	};
});
