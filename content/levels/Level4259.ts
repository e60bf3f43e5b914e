/*
 * Sets up a level in which a girl has to get a stout man in red down out of a chimney before he
 * shoots up it. The callback first draws the shaft, whose walls are computed row by row and bulge
 * around his belly, then the small pictures that stick to him, and returns the settings together
 * with what `itemScene` builds. He is placed between two pictures of the chimney, the inside
 * behind him and the walls in front, which is what makes him look wedged in. An item given to the
 * girl plays an act of hers, and its `lands` entry says what then appears, where, and how large.
 * Those places are fitted to his figure, so changing his build means checking them again.
 */
import { Level4259 } from "../../game/subLevelCode4/Level4259";
import {
	cheer,
	eat,
	greet,
	handsOn,
	keeping,
	laugh,
	motion,
	point,
	posing,
	push,
	shock,
	swing,
} from "../kit/figures";
import { fading } from "../kit/gradients";
import { grip } from "../kit/handle";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { at, box, disc, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { LAMPLIGHT, shining } from "../kit/shining";
import { lookingIn, table } from "../kit/things";
import { mop } from "../kit/things/cleaners";
import { level } from "../level";
import { shadowUnder } from "../scene/groundShadows";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { higher } from "../scene/tall";
import { group, thing } from "../scene/thing";

/**
 * Both chimney pictures are centred at `HIGH / 2 - 120`, so their lower edge stays at -120, level
 * with the foot of the grate, whatever `HIGH` is. `BELLY.y` counts down from the top instead: 1140
 * now comes out at 1280 - 1140 = 140 in the scene, but with `HIGH` at 1500 it would be 240, too
 * high for him. The number of rows in `wall` would have to grow as well.
 */
export default level(Level4259, () => {
	/** Up beyond the highest screen. */
	const HIGH = 1400;
	/** A chimney cut open: its inside, and the walls that hold him. */
	const inside = picture("inside of the chimney", 360, HIGH, () =>
		fading(
			[
				[0, "#1d1730"],
				[0.6, "#35222c"],
				[1, "#7a3a26"],
			],
			(fill) => box(10, 0, 340, HIGH, fill),
		),
	);
	/** All its candles are lit. */
	const tree = shining(
		picture("lit tree", 340, 340, () => markup(icon("christmas-tree", 340))),
		{ ...LAMPLIGHT, reach: 860, from: 0.4 },
	);
	/** Burnt in different fires. */
	const BRICKS = ["#b5563f", "#c4684c", "#a34a3a", "#bb5d48"];
	/** His belly is here, and the bricks give way. */
	const BELLY = { y: 1140, reach: 130, out: 20 };
	// A quarter of a cosine wave to each side: the full 20 at 1140, about 14 at a distance of 65,
	// and nothing from 130 on. `Math.min` stops the wave there; without it, distant rows would be
	// pushed in and out again.
	const bulgeAt = (y: number) =>
		BELLY.out * Math.cos((Math.min(1, Math.abs(y - BELLY.y) / BELLY.reach) * Math.PI) / 2);
	/** Row by row, from above; the last ones stand beside the fire. */
	const wall = (side: 1 | -1) =>
		times(27, (i) => {
			// Top of the row. 27 rows of 52 reach 1404, just past the height of 1400, so no gap is
			// left at the bottom.
			const y = i * 52;
			// Measured at the middle of the row, as is the place where it is drawn. Row 21, for
			// example, has its middle at 1118 and moves out by about 19.
			const out = bulgeAt(y + 26);
			// The outer edge keeps its distance of 180 from the middle, so a narrower row opens
			// the shaft: 192 wide between the upper rows, 292 between the last three. The grate,
			// 250 wide, fits only there.
			const wide = i > 23 ? 34 : 84;
			// Width up to the joint between the two bricks. It changes from row to row, 55 then 25
			// in the wide ones, so that joints do not stand above each other.
			const first = Math.round(wide * (i % 2 ? 0.3 : 0.65));
			// Mortar first, then two bricks with a gap of 5 between them. The mortar is 54 high on
			// a step of 52, and this overlap hides any seam between rows. The two colours are
			// always two places apart in `BRICKS`, so neighbours in a row differ; the index stays
			// within 0 to 3, and `?? ""` is there for the type checker.
			const row =
				box(-wide / 2, -28, wide, 54, "#7d3b30") +
				box(-wide / 2, -26, first - 3, 47, BRICKS[(i * 3) % 4] ?? "", 4) +
				box(first + 2 - wide / 2, -26, wide - first - 2, 47, BRICKS[(i * 3 + 2) % 4] ?? "", 4);
			// Only rows at the edge of the bulge lean: row 20, out by 12.5, gets -7 and row 23,
			// out by 11, gets 7. Rows 21 and 22 are out by more than 18 and stay level, and the
			// rest hardly move. Multiplying by `side` mirrors the lean on the other wall.
			const tilt = Math.sign(y + 26 - BELLY.y) * (out > 4 && out < 18 ? 7 : 0);
			return at(230 + side * (180 - wide / 2 + out), y + 26, row, 1, side * tilt);
		});
	// These are fixed points around the height of 1140 and do not follow `BELLY`; if that moves,
	// move them too.
	const cracks = line(
		"M92 1060l-26 18 14 20 -34 16M70 1180l-20 -14 -8 22 -22 -4M372 1070l22 10 -6 24 34 8M380 1190l24 -10 6 20 24 0",
		"#4a1f1c",
		6,
	);
	// 100 wider than the inside, which leaves 50 on each side for rows that are pushed out by up
	// to 20. The cracks come last, to lie on top of the bricks.
	const walls = picture("walls of the chimney", 460, HIGH, () => wall(-1) + wall(1) + cracks);

	/** Nobody has lit it tonight, luckily. */
	const grate = picture(
		"cold grate",
		250,
		92,
		() =>
			box(12, 26, 226, 26, "#8a5638", 13) +
			box(36, 6, 180, 26, "#a56a45", 13) +
			disc(226, 39, 13, "#d9ab7c") +
			disc(204, 19, 13, "#d9ab7c") +
			line("M226 33a6 6 0 1 0 1 0M204 13a6 6 0 1 0 1 0", "#b07c50", 3) +
			box(0, 54, 250, 10, "#3a3340", 5) +
			times(7, (i) => box(10 + i * 36, 44, 8, 46, "#3a3340", 4)),
	);
	// What lands on his face; the tray shows a whole egg. Several items work this way, with one
	// look to pick up and another under `lands`.
	const egg = picture(
		"broken egg",
		100,
		70,
		() =>
			shape("M6 40Q2 14 34 14Q52 -4 72 14Q100 18 94 42Q92 60 72 54Q58 74 40 58Q12 66 6 40z", "#ffffff") +
			disc(50, 34, 17, "#ffb62e"),
	);
	/** Thick and pointed, with little thorns along its edges. */
	const aloeLeaf = (long: number, color: string) =>
		line(
			[0.25, 0.45, 0.65].map((at) => `M${-17 + 9 * at} ${-long * at}h${34 - 18 * at}`).join(""),
			"#fffbe0",
			4,
		) +
		shape(`M-11 0Q-17 ${-long * 0.5} 0 ${-long}Q17 ${-long * 0.5} 11 0z`, color) +
		line(`M-3 -8Q-6 ${-long * 0.45} 0 ${-long * 0.8}`, "#c8eba0", 4);
	// The leaves go in pairs from the outermost and shortest to the innermost, so the long middle
	// ones cover the others, and the pot comes last to hide where all six start, at 65, 96. In
	// each leaf the thorns are strokes right across it, painted before the body so that just their
	// ends stick out.
	const aloe = picture(
		"aloe in a pot",
		130,
		140,
		() =>
			[-66, 66, -40, 40, -15, 15]
				.map((angle, i) =>
					at(65, 96, aloeLeaf([70, 70, 84, 84, 90, 90][i], i % 2 ? "#4f9d58" : "#66b865"), 1, angle),
				)
				.join("") +
			shape("M30 92H100L92 138H38z", "#d0713f") +
			box(24, 86, 82, 16, "#e08a52", 6),
	);
	/** It has been broken off, and its juice runs out. */
	const leaf = picture(
		"leaf of aloe",
		120,
		60,
		() =>
			at(14, 30, aloeLeaf(104, "#5fb062"), 1, 90) + disc(14, 34, 12, "#dff7c4") + disc(10, 50, 7, "#dff7c4"),
	);
	/** As it comes out of the bottle. */
	const cream = picture(
		"cream",
		100,
		70,
		() =>
			line("M16 22Q40 2 62 16T90 20M12 46Q34 28 54 42T88 46", "#f3a9c4", 19) +
			line("M16 20Q40 0 62 14T90 18M12 44Q34 26 54 40T88 44", "#ffe3ec", 14),
	);

	// Stays on him after the oil has been used, in place of the bottle.
	const shine = picture(
		"oil that runs down",
		90,
		110,
		() =>
			shape(
				"M8 16Q20 0 46 6Q74 0 84 18Q88 34 78 40V66Q78 76 70 76T62 66V46Q56 40 52 50V92Q52 104 42 104T32 92V46Q28 38 24 46V58Q24 66 17 66T10 58V36Q0 28 8 16z",
				"#f2c23a",
			) + line("M18 20Q28 11 42 14M42 54V82", "#fff1b0", 6),
	);

	/** He pushes against both walls, and his feet find nothing. */
	const stuck = motion(1.6, { face: "alarmed" }, (share, _, length) => ({
		lean: -2,
		head: 2 * swing(share, length, 0.8),
		handL: [76, 160],
		handR: [66, 240],
		// She has him by this one.
		legL: -14,
		legR: 26 + 16 * swing(share, length, 0.4),
	}));
	/** Not his feet! */
	const tickled = motion(0.5, { face: "laughing" }, (share, _, length) => ({
		lean: 3 * swing(share, length, 0.25),
		head: 8 * swing(share, length, 0.25),
		handL: [76, 160],
		handR: [66, 240],
		legL: -14,
		legR: 26 + 20 * swing(share, length, 0.25),
	}));
	/** Perhaps he comes if she pulls. */
	const pulls = handsOn(
		posing({ lean: 10, head: -8, legL: -16, legR: 20, crouch: 8 }, { mouth: "grin", watches: "up right" }),
		{ left: [28, 4], right: [60, 12] },
	);

	// The bottle and the shocker are pictures of the level's own, so each has to say through
	// `held` how a hand takes it.
	const oil = picture(
		{ name: "bottle of oil", held: grip() },
		70,
		140,
		() =>
			box(24, 2, 22, 20, "#3f9a5a", 5) +
			shape("M26 20H44V44Q62 54 62 74V128Q62 138 52 138H18Q8 138 8 128V74Q8 54 26 44z", "#f2c23a") +
			box(14, 78, 42, 36, "#fff6e4", 5) +
			oval(35, 96, 9, 12, "#5fae4f") +
			line("M18 66V74", "#fff1b0", 6),
	);
	// The middle column is shifted by about half a cell so that the slanting sides interlock. Each
	// cell is a dark hexagon with a smaller bright one on it, and the drop is added last, over the
	// lower right cell. What lands on him is a bee, not this.
	const honeycomb = picture(
		"honeycomb",
		120,
		110,
		() =>
			[
				[30, 30],
				[60, 14],
				[90, 30],
				[30, 64],
				[60, 48],
				[90, 64],
				[60, 82],
			]
				.map(
					([x, y]) =>
						shape(
							`M${x - 17} ${y}L${x - 9} ${y - 15}H${x + 9}L${x + 17} ${y}L${x + 9} ${y + 15}H${x - 9}z`,
							"#d98a1f",
						) +
						shape(
							`M${x - 11} ${y}L${x - 6} ${y - 9}H${x + 6}L${x + 11} ${y}L${x + 6} ${y + 9}H${x - 6}z`,
							"#ffd04a",
						),
				)
				.join("") + shape("M84 78Q80 100 88 108Q98 100 94 78z", "#ffb52a"),
	);
	// The spark runs from one prong to the other, from 24 to 56, and is painted after them. Like
	// the pepper, this item has no hint and no `lands`, and its words tell that he shoots upwards.
	const shocker = picture(
		{ name: "electric shocker", held: grip() },
		80,
		150,
		() =>
			box(14, 44, 52, 102, "#3a3640", 12) +
			box(10, 28, 60, 30, "#59606b", 8) +
			box(16, 8, 8, 24, "#c6ccd4", 3) +
			box(56, 8, 8, 24, "#c6ccd4", 3) +
			line("M24 14L36 6L42 20L56 10", "#7fe0ff", 6) +
			box(30, 76, 20, 26, "#ffd04a", 5),
	);

	// Twelve items have a `look`, two full rows of the tray; `li_wu` and `nan` are tapped where
	// they are. The list `onto` names both figures, while the shocker and the pepper name just the
	// girl. For the meat, `plays` is a function, so that the act can be built from its options and
	// then held to a fixed lean without sway.
	return {
		row: {
			configId: 4259,
			levelName: "卡在烟囱里",
			title: "圣诞老人卡在烟囱里！\n怎么都行，别让他往上蹿",
			time: 180,
			tipType: "E",
			lists: "none",
		},
		card: { at: [10, 128], width: 740 },
		...itemScene(Level4259, {
			place: livingRoom({ time: "night", only: [] }),
			// He has no shadow of his own because he hangs in the air; the hidden `landing` holds
			// the one for the floor. The flames and sparks are held by him, so they travel with
			// him when he moves. `stuck` and `tickled` share the same hands and the same `legL` of
			// -14: the girl's hands in `pulls` are set to fixed points, and a leg that swung would
			// slip out of them.
			things: (acts) => [
				// His driver is waiting, and would like to know how long.
				higher(
					thing(
						"",
						lookingIn({ width: 230, height: 250, sky: ["#2b3f8f", "#6f83cf"] }, [icon("deer", 300), 44, -62]),
					).at(-240, 360),
					40,
				),
				thing("", inside).at(110, HIGH / 2 - 120),
				thing("", grate).at(110, -74),
				thing("li_wu", icon("wrapped-gift", 262)).at(110, 566),
				group("landing", shadowUnder(110, -260, 260)).hidden(),
				person(
					"nan",
					"santa-claus",
					{ clothes: "uniform", top: "red", bottom: "red", build: "fat", shadow: false },
					{
						...acts("nan"),
						idle: stuck,
						eased: stuck,
						tickled: tickled,
						"4259_14": greet(),
						"4259_15": posing({ handL: [104, 26], handR: [104, 26], lean: 3 }, { face: "dazed" }),
					},
				)
					.at(124, -20)
					.scaled(1.16)
					.holding(
						thing("flames", icon("fire", 190)).turned(180).at(0, -44).hidden(),
						thing("sparks", icon("high-voltage", 170)).at(0, -34).hidden(),
					),
				thing("", walls)
					.at(110, HIGH / 2 - 120)
					.above(2),
				thing("", tree).at(292, -58).above(2),
				// What he ate.
				thing("", table({ width: 120, height: 96 })).at(-322, -150),
				thing("niu_nai", icon("glass-of-milk", 62)).at(-346, -74),
				thing("bing_gan", icon("cookie", 56)).at(-298, -80),
				person(
					"nv",
					"girl",
					{ clothes: "tunic", top: "mint", build: "small" },
					{ ...acts("nv"), idle: pulls, "4259_14": laugh() },
				)
					.at(-112, -250)
					.scaled(1.2)
					.above(2),
			],
			tray: { columns: 6 },
			speaker: "nv",
			onto: ["nv", "nan"],
			items: {
				you: {
					look: oil,
					lands: { at: [-44, 132], size: 76, on: "nan", look: shine },
					plays: push(),
					hint: "油给小姑娘，抹他身上",
					says: "抹点油！您闻起来像炸鸡了。",
				},
				tuoba: {
					look: mop(),
					lands: { at: [66, -212], size: 170, turned: 68 },
					plays: push(),
					hint: "拖把给小姑娘，从下面捅",
					says: "捅一捅！……对不起，是屁股吗？",
				},
				fengchao: {
					look: honeycomb,
					lands: { at: [52, 376], size: 66, on: "nan", part: "face", look: "honeybee" },
					plays: point(),
					hint: "蜂巢给小姑娘，蜜最滑",
					says: "蜂蜜往下流，您也往下溜！",
				},
				feizao: {
					look: "soap",
					lands: { at: [48, 124], size: 76, on: "nan", look: "bubbles" },
					plays: cheer,
					hint: "肥皂给小姑娘",
					says: "打点肥皂！去年没洗澡吧？",
				},
				rou: {
					look: "poultry-leg",
					// There is no room to lean aside.
					plays: (options) => keeping(eat(options), { lean: -2, sway: 0, handL: [10, 60] }),
					hint: "肉给小姑娘拿着，他闻见就使劲",
					says: [["nan", "鸡腿！我来了！……给我留着！"]],
				},
				niao: {
					look: "bird",
					lands: { at: [34, 19], size: 78, on: "nan" },
					plays: laugh(),
					hint: "小鸟给小姑娘，去挠他痒",
					says: "小鸟啄脚心！您一笑，肚子就小了！",
				},
				luhui: {
					look: aloe,
					lands: { at: [56, 198], size: 84, on: "nan", look: leaf },
					plays: shock,
					hint: "芦荟给小姑娘，挤汁",
					says: "芦荟汁！……哎呀，忘了拔刺。",
				},
				chungao: {
					look: "lipstick",
					lands: { at: [0, 168], size: 70, on: "nan", look: "kiss-mark" },
					plays: cheer,
					hint: "唇膏给小姑娘，涂他肚皮",
					says: "唇膏涂肚皮！……哎呀，还亲了一口。",
				},
				jidan: {
					look: "egg",
					lands: { at: [0, 305], size: 86, on: "nan", part: "face", look: egg },
					plays: shock,
					hint: "鸡蛋给小姑娘",
					says: "鸡蛋一个！明天早饭一起做了。",
				},
				hushou: {
					look: "lotion-bottle",
					lands: { at: [-72, 72], size: 69, on: "nan", look: cream },
					plays: cheer,
					hint: "护手霜给小姑娘，全挤上",
					says: "护手霜全挤上！预备——",
				},
				dianjiqi: { look: shocker, onto: "nv", plays: shock, says: "电一下试试……他弹回去了！" },
				lajiao: { look: "hot-pepper", onto: "nv", plays: shock, says: "吃个辣椒……他喷火上天了！" },
				li_wu: { by: "tap" },
				nan: { by: "tap" },
			},
			voices: { nan: "oldMan", nv: "girl" },
			lines: {
				1: ["nan", "救命！饼干吃多了！"],
				14: ["nan", "下来啦！圣诞快乐！"],
				15: ["nv", "爷爷，礼物呢？"],
				16: ["nan", "明年——再——见——"],
				17: ["nv", "到了！……比您快多了。"],
				18: ["nan", "别电我！我一麻，就往上弹！"],
				19: ["nan", "辣椒？我一辣，就往上蹿！"],
				21: ["nan", "没力气了……饿的！底下有什么香的？"],
				22: ["nan", "礼物先别动！砸着我怎么办？"],
				23: ["nv", "不能再喂啦！他就是这么卡住的！"],
				20: ["nv", "拽不动！再拽，裤子先下来。"],
			},
		}),
	};
});
