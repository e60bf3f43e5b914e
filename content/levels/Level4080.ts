import { Level4080 } from "../../game/subLevelCode4/Level4080";
import { combined } from "../kit/combined";
import { adore, aside, dance, eat, faint, give, keeping, laugh, posing } from "../kit/figures";
import { icon } from "../kit/icons";
import { rooftop } from "../kit/places";
import { at, box, cutTo, hang, line, markup, picture, shape, times } from "../kit/shapes";
import { LAMPLIGHT, shining } from "../kit/shining";
import { brickWall, cloud, drape } from "../kit/things";
import { toned } from "../kit/toned";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { lyrics, sungBy } from "../scene/lyrics";
import { animal } from "../scene/people";
import { nearer } from "../scene/tall";
import { thing } from "../scene/thing";

export default level(Level4080, () => {
	const SONG = [
		"月亮快升起，照我刚洗的脸",
		"这条鱼送你，我只舔了一点",
		"乌云快让开，别挡我的表演",
		"隔壁的狗啊，吃骨头别发言",
		"毛线乱成团，是我对你的想念",
		"头上戴朵花，我也是美少年",
		"拉开窗帘吧，布偶猫，咱俩见一面",
	];
	const LIT = shining(
		picture(
			"lit window",
			250,
			270,
			() => box(0, 0, 250, 270, "#ffffff", 12) + box(14, 14, 222, 242, "#ffd98a", 4),
		),
		{ ...LAMPLIGHT, reach: 420 },
	);
	/** The edge of the roof over the wall, and the pipe that comes down from it. */
	const EAVES = picture(
		"eaves",
		400,
		760,
		() =>
			box(30, 60, 20, 690, "#7d6a7c", 8) +
			times(4, (i) => box(24, 150 + i * 170, 32, 14, "#5f4f60", 5)) +
			box(6, 40, 394, 34, "#6d4b44", 8) +
			times(9, (i) =>
				shape(
					`M${i * 46} 0H${i * 46 + 46}V36Q${i * 46 + 23} 62 ${i * 46} 36z`,
					i % 2 ? "#8f4d45" : "#a35a4e",
				),
			) +
			box(0, 0, 400, 12, "#c0776a", 5),
	);
	/** The houses behind which the moon rises. */
	const HOUSES = picture("houses at night", 430, 260, () =>
		[
			[0, 70, 96],
			[92, 0, 84],
			[172, 120, 110],
			[278, 50, 90],
			[364, 96, 66],
		]
			.map(
				([x, top, width]) =>
					box(x, top, width, 260 - top, "#3d477a") +
					times(Math.floor((250 - top) / 40), (row) =>
						times(Math.floor((width - 12) / 26), (i) =>
							box(
								x + 12 + i * 26,
								top + 18 + row * 40,
								13,
								18,
								(row * 3 + i + top) % 4 ? "#56619c" : "#ffd98a",
								2,
							),
						),
					),
			)
			.join(""),
	);
	/** She has dressed up for the concert. */
	const BEAR = picture(
		"bear with a ribbon",
		200,
		200,
		() => markup(icon("teddy-bear", 200)) + at(108, -4, markup(icon("ribbon", 74)), 1, 18),
	);
	/** Who stands behind the curtain: two ears, a ribbon, and the rest is hope. */
	const SHADOW = picture("shadow on the curtain", 220, 190, () =>
		cutTo(0, 0, 220, 190, at(10, 6, markup(toned(BEAR, "#c9975a", 1)))),
	);

	/** He holds it before his chest, and sings over it. */
	const SERENADE = picture(
		"guitar on its strap",
		290,
		450,
		() => line("M62 300Q18 130 132 44", "#7a3f9c", 17) + hang(icon("guitar", 290), 145, 225),
	);
	/** One paw stays on the strings, whatever the other one has. */
	const plays = { handL: [8, 84] } as const;

	return {
		row: {
			configId: 4080,
			levelName: "小猫情歌",
			title: "小猫在唱情歌！\n唱到什么，就帮它办到",
			time: 0,
			tipType: "E",
			lists: ["音乐连线"],
		},
		card: { at: [-10, 100], width: 700 },
		...itemScene(Level4080, {
			place: rooftop({ only: [], time: "night", ownSun: true }),
			things: () => [
				thing("yueliang", icon("full-moon", 170)).at(-268, 150),
				thing("", HOUSES).at(-175, -20),
				thing("yun", cloud({ width: 250, color: "#6f7890" })).at(-205, 335),
				thing("", toned(icon("musical-notes", 120), "#ffd98a", 1))
					.at(-300, 5)
					.turned(-10),
				thing("", brickWall({ width: 340, height: 720 })).at(215, 180),
				thing("", EAVES).at(205, 185),
				thing("", LIT).at(190, 190),
				thing("", BEAR).at(190, 162),
				thing(
					"chuanglian",
					combined(drape({ width: 236, height: 256, color: "#ffe2a8" }), [SHADOW, 0, -30]),
				).at(190, 190),
				nearer(
					animal(
						"mao",
						"cat-face",
						{ size: 410, wears: SERENADE },
						{
							idle: posing(
								{ ...plays, handR: [132, 206], lean: -9, head: 15 },
								{ talks: true, watches: "up right" },
							),
							"4080_2": keeping(give({ thing: icon("fish") }), plays),
							"4080_5": dance({ thing: icon("yarn") }),
							"4080_6": adore(),
							"4080_7": aside(-62, faint()),
						},
						{ hua: { hat: picture("rose in the hair", 120, 190, () => hang(icon("rose", 120), 60, 130)) } },
					).at(-110, -300),
					1.2,
				),
				animal(
					"gou",
					"poodle",
					{ size: 230, hand: [-0.4, 0] },
					{ idle: laugh(), "4080_4": eat({ thing: icon("bone") }) },
				).at(266, -340),
				lyrics(SONG),
			],
			tray: { columns: 4, cell: 108 },
			items: {
				yueliang: { by: "up", hint: "天上那个圆的，往上划" },
				yu: { look: "fish", onto: ["mao", "chuanglian"], hint: "小猫最舍不得的东西" },
				yun: { by: ["left", "right", "up", "down"], hint: "挡光的，推开" },
				gutou: { look: "bone", hint: "让狗的嘴忙起来" },
				maoxian: { look: "yarn", onto: ["mao", "chuanglian"], hint: "一团乱乱的，圆圆的" },
				hua: { look: "rose", hint: "打扮一下" },
				chuanglian: { by: "right", hint: "她在窗帘后面，往右拉" },
			},
			voices: { mao: "animal" },
			lines: {
				...sungBy("mao", SONG),
				10: ["mao", "别急，还没唱到呢！"],
				11: ["mao", "是布偶……不是布偶猫！"],
			},
		}),
	};
});
