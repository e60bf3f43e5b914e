import { Level5009, SLICES } from "../../game/subLevelCode5/Level5009";
import { dance, doll, halfOf, inStance, posing, sulk } from "../kit/figures";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { bathroom } from "../kit/places";
import { box, cutTo, disc, hang, line, markup, picture, shape, times } from "../kit/shapes";
import { mirror } from "../kit/things";
import { level } from "../level";
import { person } from "../scene/people";
import { sliceScene } from "../scene/sliceScene";
import { nearer } from "../scene/tall";

const cucumber = picture(
	"long cucumber",
	1050,
	300,
	() =>
		shape(
			"M8 158Q14 70 130 56Q520 30 920 58Q1036 72 1040 154Q1036 232 920 244Q520 270 130 246Q14 236 8 158z",
			"#4f8f3c",
		) +
		shape(
			"M8 158Q14 236 130 246Q520 270 920 244Q1036 232 1040 154Q1000 206 900 212Q520 232 150 212Q40 204 8 158z",
			"#3c7030",
		) +
		shape(
			"M60 112Q90 78 170 72Q520 50 880 74Q960 80 990 112Q940 100 880 98Q520 78 170 98Q110 100 60 112z",
			"#93d06c",
		) +
		line("M120 140Q520 118 930 140M150 184Q520 200 900 182", "#66a84c", 9) +
		times(22, (i) => {
			const [x, y] = [84 + i * 41, 124 + ((i * 53) % 90)];
			return disc(x, y, 9, "#3c7030") + disc(x - 2, y - 3, 5, "#b5e08e");
		}) +
		line("M1034 146Q1050 136 1046 106", "#8a9a3c", 16),
);
/** So many slices on her face; all of them leave only the mouth free. */
const slices = (count: number) =>
	overHead(
		picture(`${count} slices on a face`, 190, 190, () =>
			[
				[95, 30, 22],
				[56, 42, 21],
				[134, 42, 21],
				[28, 78, 19],
				[162, 78, 19],
				[95, 68, 17],
				[66, 86, 25],
				[124, 86, 25],
				[36, 122, 20],
				[154, 122, 20],
				[95, 112, 15],
			]
				.slice(0, count)
				.map(([x, y, size]) => disc(x, y, size, "#4f8f3c") + disc(x, y, size * 0.8, "#cdeeb0"))
				.join(""),
		),
	);
/** What else she puts on her face. */
const cream = picture(
	"cream and towels",
	220,
	170,
	() =>
		box(8, 96, 150, 66, "#ff9db8", 30) +
		box(18, 46, 130, 60, "#fff6ee", 28) +
		line("M40 128H130M46 76H122", "#f3c3cf", 6) +
		hang(icon("lotion-bottle", 140), 172, 92),
);
/** The first slices are ready. */
const bowl = picture(
	"bowl of slices",
	200,
	150,
	() =>
		[
			[52, 50],
			[96, 34],
			[142, 48],
			[76, 60],
			[120, 62],
		]
			.map(([x, y]) => disc(x, y, 31, "#4f8f3c") + disc(x, y, 26, "#d6f0b8") + disc(x, y, 13, "#b5dc90"))
			.join("") +
		shape("M10 62H190Q186 142 128 146H72Q14 142 10 62z", "#f7f3ff") +
		box(4, 56, 192, 14, "#dcd3f0", 7) +
		line("M40 96Q100 116 160 96", "#b9a8e0", 7),
);
const wall = bathroom({ only: [] });
/** The mirror shows her as she stands there, holding her towel. */
const bath = picture(
	"bathroom with a large mirror",
	wall.width,
	wall.height,
	() =>
		markup(wall) +
		hang(mirror({ round: true, width: 290, height: 270 }), 280, 560) +
		cutTo(
			172,
			452,
			216,
			190,
			hang(
				halfOf(
					"old woman in the mirror",
					inStance(doll("old-woman", { face: "alarmed", clothes: "towel", top: "pink", features: false }), {
						handL: [30, 166],
						handR: [22, 66],
						head: -8,
						lean: -9,
					}),
				),
				108,
				112,
				0.84,
			),
		) +
		// It has steamed up below.
		shape("M170 626Q196 608 226 622T286 620T340 622T390 626A130 118 0 0 1 170 626z", "#eaf5fa"),
);

export default level(Level5009, () => ({
	row: {
		configId: 5009,
		levelName: "黄瓜切片",
		title: "奶奶要用黄瓜敷脸！\n脸有点大，快点出120片",
		time: 0,
		tipType: "D",
	},
	card: { at: [0, 265], width: 740 },
	...sliceScene(Level5009, {
		place: bath,
		cuts: cucumber,
		table: "#7fa3b8",
		beside: [cream, bowl],
		counts: 76,
		guest: nearer(
			person(
				"ke_ren",
				"old-woman",
				{ clothes: "towel", top: "pink", features: false },
				{
					idle: posing(
						{ handL: [22, 66], handR: [30, 166], head: 8, lean: 9 },
						{ face: "alarmed", watches: "down left" },
					),
					idle2: dance({ look: { hat: slices(SLICES) } }),
					idle3: sulk(),
				},
				Object.fromEntries(
					Array.from({ length: SLICES }, (_, i) => [`slices${i + 1}`, { hat: slices(i + 1) }]),
				),
			),
			1.3,
		),
	}),
}));
