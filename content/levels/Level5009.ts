import { Level5009, SLICES } from "../../game/subLevelCode5/Level5009";
import { dance, sulk, talk } from "../kit/figures";
import { overHead } from "../kit/overHead";
import { bathroom } from "../kit/places";
import { box, disc, hang, line, markup, picture, times } from "../kit/shapes";
import { mirror } from "../kit/things";
import { level } from "../level";
import { person } from "../scene/people";
import { sliceScene } from "../scene/sliceScene";

const cucumber = picture(
	"long cucumber",
	1050,
	300,
	() =>
		box(10, 60, 1030, 180, "#4f8f3c", 90) +
		box(40, 78, 970, 70, "#7cc05a", 35) +
		times(12, (i) => disc(100 + i * 77, 150 + (i % 3) * 28, 8, "#3c7030")) +
		line("M1035 150Q1050 140 1046 110", "#3c7030", 14),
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
const wall = bathroom({ only: [] });
/** The slices are counted on a mirror as large as her face. */
const bath = picture(
	"bathroom with a large mirror",
	wall.width,
	wall.height,
	() => markup(wall) + hang(mirror({ round: true, width: 290, height: 270 }), 280, 560),
);

export default level(Level5009, () => ({
	row: {
		configId: 5009,
		levelName: "黄瓜切片",
		title: "奶奶要用黄瓜敷脸！\n脸有点大，快点出120片",
		time: 0,
		tipType: "D",
	},
	card: { at: [0, 190], width: 740 },
	...sliceScene(Level5009, {
		place: bath,
		cuts: cucumber,
		table: "#7fa3b8",
		guest: person(
			"ke_ren",
			"old-woman",
			{ clothes: "towel", top: "pink", features: false },
			{ idle: talk(), idle2: dance({ look: { hat: slices(SLICES) } }), idle3: sulk() },
			Object.fromEntries(
				Array.from({ length: SLICES }, (_, i) => [`slices${i + 1}`, { hat: slices(i + 1) }]),
			),
		),
	}),
}));
