/*
 * Builds a riverside scene in which a man sings seven lines across the water to a woman, and the
 * player does what each line asks for. The drawings and motions come first, then the returned
 * object places them, says how each item is handled and gives the spoken lines. Item ids such as
 * shan and chuan repeat the ids of things in the scene, and the brush names the two river areas as
 * its targets, so these strings have to be renamed together.
 */
import { Level4080 } from "../../game/subLevelCode4/Level4080";
import { cheer, give, motion, posing, shiver, shock, walk } from "../kit/figures";
import { icon } from "../kit/icons";
import { riverside } from "../kit/places";
import { box, disc, line, picture, shape, times } from "../kit/shapes";
import { cloud } from "../kit/things";
import { writingBrush } from "../kit/things/writingBrush";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { lyrics, sungBy } from "../scene/lyrics";
import { person } from "../scene/people";
import { area, thing } from "../scene/thing";

/**
 * SONG goes whole to lyrics, which shows it, and to sungBy, which makes the singer's lines of it,
 * so a verse is edited in one place. The items further down stand in the same order as the verses,
 * and that order is kept by hand.
 */
export default level(Level4080, () => {
	const SONG = [
		"大山低低头，让我看她一眼",
		"白云让一让，别挡住她的脸",
		"指南针乱转，我也跟着转圈",
		"乌云哭一场，淋得我好新鲜",
		"小船快过来，别漂得那么远",
		"毛笔画座桥，一直画到对面",
		"摘下一朵花，捧在我的胸前",
	];

	/** In ink, like everything that is painted here. */
	const MOUNTAIN = picture(
		"mountain of ink",
		400,
		380,
		() =>
			shape(
				"M0 352Q40 300 74 230Q100 150 134 170Q160 60 200 8Q236 60 262 140Q300 120 328 230Q360 310 400 352Q350 376 276 366Q200 384 126 368Q50 376 0 352z",
				"#5f8f95",
			) +
			shape(
				"M200 8Q236 60 262 140Q300 120 328 230Q360 310 400 352Q350 376 276 366L236 374Q260 220 218 130Q212 70 200 8z",
				"#476f7c",
			) +
			shape("M200 8Q170 50 158 104L182 92L196 116L214 88L236 100Q222 46 200 8z", "#ffffff") +
			line("M92 250Q112 214 126 236M150 290Q170 236 188 268M250 300Q272 240 292 280", "#38586a", 7),
	);
	// The dark rim begins with the same curve as the hull, from 4 34 to 186 34, and is painted
	// after it. Reshape one and the other must follow, or a gap shows along the edge.
	const BOAT = picture("little boat", 190, 90, () =>
		[
			line("M40 34L150 14", "#8a5230", 7),
			shape("M4 34Q95 62 186 34Q170 84 130 86H60Q20 84 4 34z", "#b9794a"),
			shape("M4 34Q95 62 186 34L182 46Q95 74 8 46z", "#8a5230"),
		].join(""),
	);
	/** Drawn with a brush from one bank to the other. */
	const BRIDGE = picture("painted bridge", 330, 340, () =>
		[
			shape("M20 334Q110 150 236 6H300Q220 170 170 334z", "#f1e2c4"),
			times(8, (i) => line(`M${38 + i * 25} ${304 - i * 40}L${178 + i * 14} ${312 - i * 40}`, "#4a4f5e", 6)),
			line("M20 334Q110 150 236 6M170 334Q220 170 300 6", "#2f3542", 11),
		].join(""),
	);
	// Five drops to a row, three rows, with every odd drop 46 lower. Drop 7 is in column 2 of row
	// 1: x is 24 + 88 = 112 and y is 16 + 104 + 46 = 166. A row has an odd number of drops, so the
	// stagger flips from row to row and no straight bands appear.
	const RAIN = picture({ name: "rain on somebody", flies: true }, 230, 330, () =>
		times(15, (i) =>
			line(`M${24 + (i % 5) * 44} ${16 + Math.floor(i / 5) * 104 + (i % 2) * 46}l-10 40`, "#6cc4f5", 7),
		),
	);
	/** It doesn't smell. */
	const DRAWN = picture("flower on paper", 110, 130, () =>
		[
			box(0, 0, 110, 130, "#fffaf0", 4),
			line("M55 76V116M55 100Q70 96 74 86", "#2f3542", 6),
			times(5, (i) =>
				disc(
					55 + 19 * Math.cos((i * 2 * Math.PI) / 5 - 1.57),
					52 + 19 * Math.sin((i * 2 * Math.PI) / 5 - 1.57),
					13,
					"#ff9db4",
				),
			),
			disc(55, 52, 10, "#ffcf4a"),
		].join(""),
	);

	// The cosine goes from 1 at share 0 through 0 at a quarter to -1 at half and back to 1, so the
	// end meets the beginning without a jump.
	const spins = motion(1.2, { face: "dazed" }, (share) => ({
		turn: Math.cos(2 * Math.PI * share),
		handL: [110, 120],
		handR: [110, 120],
	}));
	// One full somersault: a share of 0.25 gives a tilt of 90, and 360 at the end looks the same
	// as 0 at the start.
	const falls = motion(0.6, { face: "shocked" }, (share) => ({
		tilt: 360 * share,
		up: 40,
		handL: [120, 180],
		handR: [120, 180],
	}));
	// A slow breath in, then a snap. Just before share 0.6 the lean has grown to almost 4.8 and
	// the head to almost 8.4; from 0.6 on they jump to -12 and -14 with nothing between. The hands
	// are the same in both branches, so that only the body jerks.
	const sneezes = motion(1.2, { face: "sour" }, (share) =>
		share < 0.6
			? { lean: 8 * share, head: 14 * share, handL: [40, 170], handR: [60, 60] }
			: { lean: -12, head: -14, handL: [40, 170], handR: [60, 60] },
	);

	// The written lines come after those of sungBy, so a number used by both would take the
	// written text and lose the sung one.
	return {
		row: {
			configId: 4080,
			levelName: "隔河情歌",
			title: "他隔着河唱情歌！\n唱到什么，就帮他办到",
			time: 0,
			tipType: "E",
			lists: ["音乐连线"],
		},
		card: { at: [-40, 60], width: 750 },
		...itemScene(Level4080, {
			place: riverside({ only: [], time: "day", ownSun: true }),
			// The bridge waits hidden at 0.05 of its height, 17 of 340, so it has to be both shown
			// and stretched before it spans the river. For the singer, acts is spread first, so
			// the motions written below it win wherever a name occurs twice.
			things: (acts) => [
				person(
					"nv",
					"woman",
					{ clothes: "robe", top: "rosy", trim: "red", young: true },
					{
						idle: posing({ handL: [70, 42], handR: [96, 150] }, { face: "shy", looks: "left" }),
						sneezes,
						falls,
					},
				)
					.at(212, 214)
					.scaled(0.56),
				thing("shan", MOUNTAIN).at(196, 180).anchor(0.5, 0),
				thing("yun", cloud({ width: 250, height: 124 })).at(226, 398),
				area("he", 100, 45, 550, 310),
				area("he_left", -325, 45, 100, 310),
				thing("chuan", BOAT).at(280, 120).scaled(0.9),
				thing("shanyou", BRIDGE).at(-20, -112).anchor(0.5, 0).scaled(1, 0.05).hidden(),
				thing("yu", RAIN).at(-215, 90).hidden(),
				thing("yun1", cloud({ width: 260, height: 120, color: "#7c8798" })).at(-215, 300),
				person(
					"ren",
					"man",
					{ clothes: "robe", top: "sky", trim: "navy", young: true },
					{
						...acts("ren"),
						idle: posing(
							{ handL: [70, 42], handR: [128, 190], lean: -4 },
							{ talks: true, looks: "up right" },
						),
						"4080_3": spins,
						"4080_4": shiver(),
						"4080_7": cheer(),
						walks: walk(),
						gives: give(),
						sneezes,
						falls,
						gapes: shock(),
					},
					{ hua: { holds: icon("hibiscus", 110) }, hua_hua: { holds: DRAWN } },
				).at(-205, -330),
				lyrics(SONG),
			],
			tray: { columns: 3, cell: 108 },
			items: {
				shan: { by: "down", hint: "对岸的大山往下划，别挡着" },
				yun: { by: ["left", "right", "up", "down"], hint: "对岸山前的白云，往旁边划" },
				zhi_nan_zhen: { look: "compass", hint: "指南针给唱歌的男人" },
				yun1: { by: "tap", hint: "点一下男人头顶的乌云" },
				chuan: { by: "left", hint: "河上的小船，往左划" },
				bi: { look: writingBrush, onto: ["he", "he_left"], hint: "毛笔拖到河上，画一座桥" },
				hua: { look: "hibiscus", hint: "粉色的花给唱歌的男人" },
			},
			voices: { ren: "singer", nv: "woman" },
			lines: {
				...sungBy(Level4080, "ren", SONG),
				16: ["nv", "他唱的是“我的胸前”，给他！"],
				17: ["ren", "别画我，画桥！"],
				11: ["nv", "花？我对花粉……阿——嚏！！"],
				12: ["ren", "……从头再来！"],
				13: ["nv", "这回是画的花？我喜欢！"],
				14: ["ren", "阿……阿——嚏！！"],
				15: ["ren", "淋了两场雨……再来一遍？"],
			},
		}),
	};
});
