import { Level9013 } from "../../game/subLevelCode9/Level9013";
import { byHandle } from "../kit/byHandle";
import { combined } from "../kit/combined";
import { posing } from "../kit/figures";
import { icon } from "../kit/icons";
import { farm } from "../kit/places";
import { at, box, disc, faint, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { level, line as says } from "../level";
import { crawlStage } from "../scene/crawl";
import { person } from "../scene/people";
import { thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level9013, () => {
	const apple = picture("small apple", 34, 34, () => hang(icon("red-apple", 38), 17, 17));
	const link = picture(
		"caterpillar link",
		64,
		64,
		() =>
			line("M20 50V62M44 50V62", "#5a3420", 6) + disc(32, 30, 28, "#7cb33c") + disc(32, 28, 22, "#a9dc5c"),
	);
	/** Twice round the stalk. */
	const COILS = "M56 290C20 266 20 240 58 217S96 168 58 145S20 96 58 72S90 40 72 30";
	/** It comes down the post from the apples, and back to its own tail. */
	const body = picture(
		"caterpillar on a twig",
		104,
		300,
		() =>
			line("M58 0V290", "#6f4527", 24) +
			line("M55 0V290", "#9a683f", 14) +
			[
				[24, 26, -30],
				[88, 128, 36],
				[22, 168, -24],
			]
				.map(([x, y, turn]) => at(x, y, shape("M-24 0Q0 -22 24 0Q0 22 -24 0z", "#5f9a48"), 1, turn))
				.join("") +
			// Feet that hold on to the stalk.
			line("M44 200L60 208M72 226L60 232M46 62L60 68M74 86L60 92", "#5a3420", 9) +
			line(COILS, "#6ea334", 54) +
			line(COILS, "#a0d655", 44) +
			`<path d="${COILS}" fill="none" stroke="#7cb33c" stroke-width="46" stroke-dasharray="5 19"/>` +
			line(COILS, "#c3ea82", 7) +
			line("M58 128V162", "#6f4527", 24) +
			line("M55 126V164", "#9a683f", 14),
	);
	const head = picture(
		"caterpillar head",
		100,
		110,
		() =>
			line("M34 26Q26 8 16 6M66 26Q74 8 84 6", "#5a3420", 6) +
			disc(16, 8, 7, "#e0434d") +
			disc(84, 8, 7, "#e0434d") +
			disc(50, 62, 45, "#6ea334") +
			disc(50, 61, 40, "#a0d655") +
			oval(40, 34, 17, 7, "#c3ea82") +
			disc(20, 74, 8, "#f2a06a") +
			disc(80, 74, 8, "#f2a06a") +
			disc(34, 54, 13, "#ffffff") +
			disc(66, 54, 13, "#ffffff") +
			// It has seen the apples.
			disc(27, 56, 7, "#2f2a33") +
			disc(59, 56, 7, "#2f2a33") +
			shape("M28 78Q48 84 68 78Q64 98 48 98T28 78z", "#7a2f12") +
			shape("M36 90Q48 84 58 92Q48 102 36 90z", "#f2857a") +
			// One of them is in its mouth already.
			hang(icon("red-apple", 50), 30, 86),
	);

	/** On the juice, between the slices. */
	const foam = picture("foam and bubbles", 640, 60, () =>
		[0.55, 1]
			.map((share) =>
				times(26, (i) =>
					disc(
						12 + i * 25,
						34 + 4 * Math.sin(i * 1.7),
						(11 + ((i * 7) % 5) * 2) * (share === 1 ? 0.72 : 1),
						share === 1 ? "#fffdf2" : "#f7dfa0",
					),
				),
			)
			.join(""),
	);

	/** What the apples are for. */
	const juiceLabel = combined(
		picture(
			"label of the juice",
			300,
			170,
			() =>
				box(0, 0, 300, 170, "#c9773a", 26) +
				box(9, 9, 282, 152, "#fff3d6", 20) +
				box(9, 118, 282, 18, "#e0434d"),
		),
		[icon("red-apple", 92), -82, 18],
	);

	/** They swim in the juice, with their peel below. */
	const slice = picture(
		"slice of an apple",
		110,
		66,
		() =>
			shape("M4 8Q55 -4 106 8Q96 62 55 62T4 8z", "#d8323c") +
			shape("M12 10Q55 0 98 10Q88 52 55 52T12 10z", "#fff3cf") +
			line("M50 24v8M61 24v8", "#6b3f22", 5),
	);
	/** The light falls through it. */
	const shine = picture("light in the juice", 90, 260, () =>
		faint(0.4, shape("M20 0H70L50 260H0z", "#fff8d8")),
	);

	/** It sits on a pipe out of the tank. */
	const tap = picture(
		"tap of the tank",
		90,
		156,
		() =>
			box(18, 0, 54, 12, "#7d8998", 4) +
			box(32, 8, 26, 52, "#9aa6b5", 5) +
			box(37, 8, 6, 50, "#cfd8e2", 3) +
			line("M58 32H74M74 18V46", "#d8323c", 10) +
			box(26, 56, 38, 14, "#b9c4d2", 5) +
			box(39, 68, 12, 86, "#f0b93d", 6),
	);
	/** She hasn't noticed yet what runs into her boots. */
	const spill = picture(
		"spilt juice",
		300,
		64,
		() =>
			shape("M6 36Q14 12 70 18Q120 0 180 12Q290 4 294 34Q282 62 190 54Q110 66 62 54Q4 58 6 36z", "#e5a52c") +
			shape(
				"M20 34Q40 18 90 24Q150 8 200 20Q270 14 276 32Q250 48 180 44Q100 54 60 44Q20 48 20 34z",
				"#ffd05f",
			),
	);
	/** By its handle. */
	const jug = byHandle(
		picture(
			"jug of juice",
			150,
			150,
			() =>
				line("M48 40Q2 34 6 74T44 108", "#8fb9cf", 12) +
				line("M48 40Q2 34 6 74T44 108", "#e3f3f8", 5) +
				// Round glass with a neck, and a wide rim with a lip.
				shape("M54 14H118L114 38Q146 60 144 96Q140 142 86 144Q32 142 28 96Q26 60 58 38z", "#cfe6ef") +
				shape("M60 44H112Q138 64 136 96Q132 134 86 136Q40 134 36 96Q34 64 60 44z", "#f5ae2a") +
				oval(86, 46, 27, 7, "#ffe08a") +
				shape("M46 100Q50 126 84 130Q46 134 40 98z", "#d98a14") +
				line("M122 74Q128 92 122 108", "#ffffff", 7) +
				disc(66, 84, 5, "#ffd873") +
				disc(84, 104, 4, "#ffd873") +
				disc(78, 66, 3, "#ffd873") +
				oval(86, 14, 36, 8, "#f4fbfd") +
				oval(86, 14, 27, 5, "#b5d3df"),
		),
		-0.43,
		0.02,
	);

	return {
		row: {
			configId: 9013,
			levelName: "毛毛虫来了",
			title: "60秒内放下100个苹果！\n换一换，三个一样就消掉",
			time: 0,
			tipType: "D",
		},
		card: { at: [-40, -430], width: 680, after: 20 },
		...crawlStage(Level9013, {
			place: farm({ only: ["tree"] }),
			tiles: ["sunflower", "carrot", "ear-of-corn", "eggplant"],
			fluid: "#f0cd78",
			behind: [
				thing("", shine).at(-210, -268),
				thing("", foam).at(0, -112),
				thing("", slice).at(-120, -126).turned(-14),
				thing("", slice).at(34, -136).turned(20).scaled(0.8),
				thing("", juiceLabel)
					.at(192, -258)
					.scaled(0.72)
					.holding(words("果汁", 78, [170, 96], 0x9a4a1f).at(52, 18)),
			],
			ball: apple,
			head,
			link,
			tail: thing("", body).at(306, 402),
			treat: icon("red-apple", 70),
			large: 1.3,
			somebody: person(
				"ren",
				"woman-farmer",
				{ clothes: "overalls", top: "yellow", bottom: "blue", holds: jug },
				{
					idle: posing(
						{ handL: [-58, 40], handR: [112, 66], lean: -4, head: -4 },
						{ face: "alarmed", watches: "up right" },
					),
					// The juice goes on running: her jug stays below it.
					idle2win: posing({ handL: [96, 232], handR: [112, 66], head: 5 }, { face: "happy" }),
					// She leaves her jug where it is: the juice still runs.
					lose: posing(
						{ handL: [-58, 40], handR: [112, 66], lean: -4, head: -4 },
						{ face: "shocked", watches: "up right" },
					),
					idle3lose: posing({ handL: [-58, 40], handR: [112, 66], head: 5 }, { face: "cross" }),
				},
			)
				// It goes along with her jug, which is larger on tall screens.
				.holding(thing("", tap).at(216, 277), thing("", spill).at(176, 0).scaled(0.66)),
		}),
		speech: [
			says(1, "ren", "你这么长，\n留下来当围栏吧！", "woman"),
			says(2, "ren", "这哪是虫子，这是吸尘器！", "woman"),
		],
	};
});
