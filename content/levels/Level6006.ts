import { Level6006 } from "../../game/subLevelCode6/wrongCharLevels";
import { cheer, hop, posing, sweat, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { classroom, snowLand } from "../kit/places";
import { at, box, disc, drawing, line, markup, picture, repainted, shape } from "../kit/shapes";
import { puddle } from "../kit/things";
import { level } from "../level";
import { animal, person } from "../scene/people";
import { nearer } from "../scene/tall";
import { textGrid } from "../scene/textGrid";
import { thing } from "../scene/thing";

/** In red, as all pupils are: this one is somebody from the class, and has nothing wrong. */
const pupil = drawing(
	"snowman in red",
	230,
	210,
	() =>
		at(
			20,
			0,
			repainted(markup(icon("snowman-without-snow", 210)), {
				"#005f9e": "#b3222f",
				"#0084ce": "#e5383b",
				"#3fb0ea": "#ff8a80",
			}),
		) +
		// It holds the mark right under his nose.
		line("M78 118L44 96", "#7a4f32", 7) +
		at(
			44,
			76,
			box(-42, -32, 84, 64, "#fffdf4", 4) +
				line("M-28 -14V12M-13 -1A9 13 0 1 0 -13 -1.1M13 -1A9 13 0 1 0 13 -1.1", "#e5383b", 6),
			1,
			-9,
		),
);
/** Across the yard, in the haze of the falling snow. */
const school = picture(
	"school in the snow",
	520,
	300,
	() =>
		box(40, 110, 440, 190, "#a9c3e0") +
		box(200, 60, 120, 240, "#b9cfe8") +
		shape("M20 116L60 66H200V116zM320 116V66H460L500 116z", "#7f9fc9") +
		shape("M184 66L260 8L336 66z", "#7f9fc9") +
		shape("M20 112L60 62H200V84Q150 76 120 92T20 112zM320 62H460L500 112Q440 76 400 92T320 84z", "#eef6fd") +
		shape("M184 62L260 2L336 62Q300 50 260 56T184 62z", "#ffffff") +
		disc(260, 96, 22, "#f4f9fe") +
		line("M260 84V96H270", "#6f8fba", 5) +
		[70, 134, 350, 414]
			.map(
				(x) =>
					box(x, 146, 40, 50, "#ffe9b0", 4) +
					box(x, 224, 40, 50, "#ffe9b0", 4) +
					line(`M${x + 20} 146v50M${x + 20} 224v50`, "#a9c3e0", 4),
			)
			.join("") +
		box(234, 214, 52, 86, "#7f9fc9", 6),
);
/** He has brought his desk out into the snow, with the next sheet on it. */
const desk = picture(
	"desk in the snow",
	330,
	130,
	() =>
		box(22, 26, 286, 104, "#b5764a", 6) +
		box(40, 44, 250, 60, "#9a6039", 6) +
		box(0, 8, 330, 26, "#e0a872", 9) +
		shape("M92 20L112 6H216L228 20z", "#fffdf4") +
		line("M122 13H206", "#9db8dc", 3) +
		shape("M0 14Q14 -4 40 6Q60 0 72 14Q40 22 0 14z", "#ffffff"),
);
/** Fifty-nine, in the teacher's red: one short of a pass. */
const mark = drawing("fifty-nine", 140, 80, () =>
	line(
		"M56 10H26L22 34Q52 24 54 46Q52 66 18 62M112 26Q108 8 90 12Q74 18 78 34Q92 46 110 30Q116 50 94 68M12 76Q70 66 130 74",
		"#e5383b",
		6,
	),
);
/** So cold was it: even his homework has them. */
const icicles = drawing(
	"icicles",
	190,
	84,
	() =>
		shape(
			"M0 0H190Q188 12 180 14L174 44L166 12L152 14L142 70L130 14L112 12L106 34L98 12L80 14L68 82L56 14L38 12L30 52L20 12Q4 12 0 0z",
			"#d3ebfa",
		) + shape("M0 0H190Q150 8 95 7T0 0zM64 14L68 60L71 14zM139 14L142 50L145 14z", "#ffffff"),
);
/** He knows that something is wrong with it, but not what. */
const ponders = posing(
	{ handL: [60, 62], handR: [112, 128], lean: 5, head: 7 },
	{ face: "worried", watches: "up" },
);
export default level(Level6006, () => ({
	row: {
		configId: 6006,
		levelName: "找错别字2",
		title: "小胖同学作文又写错字了！\n圈出12个错别字",
		time: 120,
		tipType: "D",
	},
	card: { at: [10, -452], width: 540 },
	...textGrid({
		place: snowLand({ only: [], wall: "#7fb0dc", floor: "#9cc4e6" }),
		heading: "《下大雪》 三班 小胖",
		text: "好大血呀！从作天早上一直下雷到令天，我的鼻涕都冶成了冰棍。操场白得像个大馒头，同学们全陪来扫血，由较张组识。结果没人扫，全堆雷人！校长气坏了，也堆了个胖的，送给三年极。明天下吗？",
		lineHeight: 66,
		below: [
			nearer(thing("", school).at(90, -430).scaled(0.86), 1.5, -560),
			animal("", pupil, { size: 300 }, { marvels: hop }).at(172, -556),
			person(
				"",
				"child",
				{ build: "fat", clothes: "shirt", top: "red", holds: icon("pencil", 76) },
				{ idle: ponders, marvels: cheer() },
			)
				.at(-130, -662)
				.scaled(0.98),
			thing("", desk).at(-130, -548).scaled(1.04, 1),
		],
		upon: [
			thing("", mark).at(-268, 430).scaled(0.86),
			thing("", icicles).at(-272, -252),
			thing("", icicles).at(282, -252).mirrored(),
		],
		afterwards: {
			place: classroom(),
			who: [
				thing("", puddle({ width: 440 })).at(170, -330),
				animal("", "snowman-without-snow", { size: 400 }, { idle: sweat }).at(170, -330).scaled(1.05, 0.72),
				person(
					"boy",
					"child",
					{ build: "fat", clothes: "tshirt", top: "red" },
					{ idle: talk({ face: "shocked" }) },
				)
					.at(-125, -340)
					.scaled(0.95),
			],
			lastWord: ["boy", "老师，新同学化了！", "boy"],
		},
	}),
}));
