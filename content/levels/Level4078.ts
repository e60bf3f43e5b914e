import { Level4078 } from "../../game/subLevelCode4/Level4078";
import { adore, breathe, cheer, cry, keeping, posing, shock } from "../kit/figures";
import { classroom } from "../kit/places";
import { box, hang, line, markup, picture, shape } from "../kit/shapes";
import { blackboard, electricFan, fanBlades, table, windowFrame } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { lyrics, sungBy } from "../scene/lyrics";
import { person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { thing } from "../scene/thing";

export default level(Level4078, () => {
	const SONG = [
		"我的橡皮，分一半给同桌的你",
		"老师一点名，你噌地站起",
		"窗子打开，风来翻日记",
		"后排那小孩，睡得甜蜜蜜",
		"放学去踢球？好呀，我和你",
		"电风扇转呀，转不走难题",
		"卷子飞来了，落在你手里",
		"啦啦啦……你俩加起来，刚好及格！",
	];
	const ERASER = picture(
		"half an eraser",
		100,
		76,
		() =>
			shape("M6 20H92V66H6z", "#f7f4ee") +
			box(6, 20, 54, 46, "#5a8fe0") +
			line("M60 20l8 12l-8 12l8 12l-6 10", "#d8d2c8", 5) +
			box(6, 32, 54, 9, "#ffffff"),
	);
	/** What a teacher writes in red can be read from afar. */
	const PAPER = picture(
		"exam paper",
		100,
		124,
		() =>
			box(0, 0, 100, 124, "#fffdf4", 5) +
			line("M14 62H86M14 78H86M14 94H86M14 110H60", "#b9c6d6", 5) +
			line(
				"M26 18Q50 10 46 28Q42 36 34 34Q52 34 48 48Q40 58 24 50M58 52Q56 14 70 14Q84 14 82 34Q80 54 68 54Q58 54 58 44",
				"#e5283c",
				6,
			),
	);
	/** He holds it before him, and sinks behind it. */
	const shut = windowFrame({ width: 220, height: 230, view: 1 });
	const closed = picture(
		"closed shutters",
		220,
		230,
		() =>
			hang(shut, 110, 115) +
			box(12, 12, 95, 206, "#7fc0a0", 4) +
			box(113, 12, 95, 206, "#7fc0a0", 4) +
			[30, 58, 86, 114, 142, 170, 198].map((y) => line(`M22 ${y}H97M123 ${y}H198`, "#5a9c7c", 6)).join(""),
	);
	/** Its front hides who sits behind it from the belt down. */
	const schoolDesk = (width: number, height: number) =>
		picture(
			`school desk ${width}`,
			width,
			height,
			() =>
				box(width * 0.06, height * 0.12, width * 0.88, height * 0.6, "#c9803c", 4) +
				box(width * 0.06, height * 0.12, width * 0.88, height * 0.1, "#a9662c") +
				markup(table({ width, height })),
		);
	const sits = { handL: [60, 96], handR: [60, 96] } as const;

	return {
		row: {
			configId: 4078,
			levelName: "同桌的歌",
			title: "同桌两个人，边上课边唱歌！\n唱到什么，就做什么",
			time: 0,
			tipType: "E",
			lists: ["音乐连线"],
		},
		...itemScene(Level4078, {
			place: classroom({ only: [], seed: 4 }),
			things: (acts) => [
				thing("", blackboard({ width: 330, height: 190 })).at(60, 322),
				twoLooks("chuanghu", closed, shut).at(-262, 300),
				thing("", table({ width: 140, height: 96 })).at(312, -114),
				thing("dianshan", electricFan()).at(312, 40),
				thing("fengye", fanBlades()).at(312, 90),
				person(
					"xiaohai",
					"child",
					{ clothes: "tshirt", top: "orange", build: "small" },
					{
						...acts("xiaohai"),
						// His head gets heavy.
						idle: posing({ handL: [40, 90], handR: [26, 170], head: -8 }, { face: "tired" }),
					},
				)
					.at(-292, -30)
					.scaled(0.86),
				thing("", schoolDesk(210, 120)).at(-286, -56),
				person(
					"nvsheng",
					"girl",
					{ clothes: "frock", top: "red" },
					{
						...acts("nvsheng"),
						idle: posing(sits, { face: "happy", talks: true, looks: "right" }),
						"4078_3": adore(),
						"4078_8": shock(),
					},
				)
					.at(-85, -235)
					.scaled(1.1),
				person(
					"nansheng",
					"boy",
					{ clothes: "shirt", top: "sky" },
					{
						...acts("nansheng"),
						idle: posing(sits, { face: "content", talks: true, looks: "left" }),
						"4078_2": posing({ handL: [30, 30], handR: [30, 30] }, { face: "scared", talks: true }),
						"4078_5": cheer(),
					},
				)
					.at(212, -235)
					.scaled(1.1),
				thing("", schoolDesk(620, 190)).at(50, -262),
				lyrics(SONG, "couplet"),
			],
			tray: { columns: 3, cell: 104 },
			items: {
				xiangpi: { look: ERASER, onto: "nansheng", plays: cheer, hint: "半块橡皮给戴眼镜的男孩" },
				nansheng: { by: "up", hint: "把戴眼镜的男孩往上拉，点到名了" },
				chuanghu: { by: "tap", hint: "点一下左边的绿窗子" },
				xiaohai: {
					by: "tap",
					plays: breathe({ face: "asleep" }),
					hint: "点一下后排犯困的小孩",
				},
				qiu: {
					look: "soccer-ball",
					onto: ["nvsheng", "nansheng"],
					// Before her, where nobody's head hides it.
					plays: (held) => keeping(cheer(held), { handL: undefined, handR: [0, 60] }),
					hint: "足球给唱歌的女孩",
				},
				dianshan: { by: "tap", hint: "点一下右边的电风扇" },
				juanzi: { look: PAPER, onto: "nansheng", plays: cry, hint: "别的都唱完了，卷子给戴眼镜的男孩" },
			},
			voices: { nansheng: "boy", nvsheng: "girl", "": "singer" },
			lines: {
				...sungBy(Level4078, "nvsheng", SONG),
				10: ["nvsheng", "放学踢球去？"],
				11: ["nansheng", "去！守门的是校长！"],
				13: ["nvsheng", "我有半块啦，这半块给他！"],
				14: ["nvsheng", "歌里唱“你”，又没唱“我”！"],
				15: ["nvsheng", "别吵他睡觉！踢球的是我俩！"],
				12: ["nvsheng", "卷子？最后再发！先唱开心的！"],
			},
		}),
	};
});
