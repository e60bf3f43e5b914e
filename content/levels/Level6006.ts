import { Level6006 } from "../../game/subLevelCode6/wrongCharLevels";
import { cheer, hop, laugh, posing, sweat, talk } from "../kit/figures";
import { classroom, snowLand } from "../kit/places";
import { at, box, disc, drawing, line, oval, picture, shape } from "../kit/shapes";
import { puddle } from "../kit/things";
import { level } from "../level";
import { animal, person } from "../scene/people";
import { nearer } from "../scene/tall";
import { textGrid } from "../scene/textGrid";
import { thing } from "../scene/thing";

export default level(Level6006, () => {
	/** It has found his last essay, and can't go on for laughing. */
	const joker = drawing("snowman laughing at a mark", 560, 540, () => {
		const ball = (x: number, y: number, r: number) =>
			disc(x, y, r, "#c6dcf0") + disc(x - r * 0.05, y - r * 0.05, r * 0.94, "#f4f9fe");
		return (
			line("M440 300L520 250L548 210M520 250L552 252", "#7a4f32", 13) +
			ball(340, 390, 145) +
			[330, 390, 450].map((y) => disc(336, y, 12, "#4a3b48")).join("") +
			ball(330, 190, 118) +
			// A bucket that is about to fall off.
			at(
				300,
				16,
				shape("M0 0L96 0L114 78H-14z", "#4a3070") +
					box(-22, 70, 146, 20, "#2f8fc8", 9) +
					box(8, 8, 14, 56, "#7a5ca8", 5),
				1,
				10,
			) +
			line("M262 172L290 158L264 146M390 172L362 158L390 146", "#3b2f3a", 10) +
			shape("M258 216Q328 236 396 212Q396 284 330 288Q264 286 258 216z", "#7a1f2b") +
			shape("M266 220Q328 238 388 217L386 232Q328 252 270 236z", "#ffffff") +
			oval(330, 272, 34, 13, "#f2607d") +
			shape("M316 178Q340 172 342 190Q320 212 250 206Q290 196 316 178z", "#ff9436") +
			shape("M236 270Q330 326 424 262L432 298Q334 354 230 306z", "#2f8fc8") +
			shape("M392 292L440 284L462 372L416 384z", "#2477ac") +
			// Out of its eyes fall drops of ice.
			oval(238, 186, 9, 15, "#7cc6f2") +
			oval(416, 186, 9, 15, "#7cc6f2") +
			line("M214 372L130 300L96 250", "#7a4f32", 13) +
			at(
				92,
				170,
				box(-84, -66, 172, 140, "#b9c9dc", 5) +
					box(-88, -72, 172, 140, "#fffdf4", 5) +
					line(
						"M-16 -44H-56L-60 -10Q-18 -24 -18 8Q-20 36 -64 30M56 -26Q50 -46 28 -44Q4 -38 10 -14Q28 4 52 -18Q60 10 28 34M-66 52Q0 42 66 50",
						"#e5383b",
						11,
					),
				1,
				-8,
			)
		);
	});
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
			shape(
				"M20 112L60 62H200V84Q150 76 120 92T20 112zM320 62H460L500 112Q440 76 400 92T320 84z",
				"#eef6fd",
			) +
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
	/** He would like to be somewhere else. */
	const hides = posing(
		{ handL: [78, 108], handR: [78, 108], head: 7 },
		{ face: "scared", watches: "up right", carries: true },
	);

	return {
		row: {
			configId: 6006,
			levelName: "找错别字2",
			title: "小胖同学作文又写错字了！\n点出12个错别字",
			time: 120,
			tipType: "D",
		},
		card: { at: [0, -295], width: 710 },
		...textGrid({
			place: snowLand({ only: [], wall: "#7fb0dc", floor: "#9cc4e6" }),
			heading: "《下大雪》 三班 小胖",
			text: "好大血呀！从作天早上一直下雷到令天，我的鼻涕怕冶，变成冰棍。操场白得像个大馒头，同学们全陪来扫血，由较张组识。结果没人扫，全堆雷人！校长气坏了，也堆了个胖的送给三年极。再下！",
			below: [
				nearer(thing("", school).at(-150, -200).scaled(0.8), 1.3, -330),
				animal("", joker, { size: 500, shadow: false }, { idle: laugh(), marvels: hop }).at(110, -580),
				person("", "child", { build: "fat", clothes: "shirt", top: "red" }, { idle: hides, marvels: cheer() })
					.at(-205, -830)
					.scaled(1.25),
				thing("", desk).at(-200, -500).scaled(1.04, 1),
			],
			upon: [thing("", icicles).at(-272, -50), thing("", icicles).at(282, -50).mirrored()],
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
	};
});
