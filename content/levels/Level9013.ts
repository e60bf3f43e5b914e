import { Level9013 } from "../../game/subLevelCode9/Level9013";
import { byHandle } from "../kit/byHandle";
import { combined } from "../kit/combined";
import { dragonHead } from "../kit/dragonHead";
import { posing } from "../kit/figures";
import { icon } from "../kit/icons";
import { farm } from "../kit/places";
import { box, disc, faint, hang, line, oval, picture, repainted, resized, shape, times } from "../kit/shapes";
import { level, line as says } from "../level";
import { crawlStage } from "../scene/crawl";
import { person } from "../scene/people";
import { thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level9013, () => {
	const apple = picture("small apple", 34, 34, () => hang(icon("red-apple", 38), 17, 17));
	/** Who dances in there shows his trousers and his shoes. */
	const legs = (x: number, y: number, trousers: string) =>
		line(`M${x - 9} ${y}v17M${x + 9} ${y}v17`, trousers, 12) +
		oval(x - 13, y + 20, 11, 6, "#ffffff") +
		oval(x + 7, y + 20, 11, 6, "#ffffff");
	const GOLD = "#ffc53c";
	/** Cloth over a hoop, with a fringe. */
	const hoop = (x: number, y: number, trousers: string) =>
		legs(x, y + 26, trousers) +
		disc(x, y, 31, "#a81e2b") +
		disc(x, y - 1, 27, "#ee4a4f") +
		shape(`M${x} ${y - 36}l11 16h-22z`, GOLD) +
		line(`M${x - 17} ${y - 6}q8 9 17 0q8 9 17 0M${x - 12} ${y + 8}q6 8 12 0q6 8 12 0`, GOLD, 4) +
		line(`M${x - 24} ${y + 20}q24 16 48 0`, GOLD, 7);
	const link = picture("dancer in the dragon", 72, 92, () => hoop(36, 38, "#2f7fd1"));
	/** The last ones of the troupe wait for the head to come round. */
	const queue = picture(
		"tail of the dancing dragon",
		110,
		392,
		() =>
			shape(
				"M58 62Q20 66 8 34Q24 40 26 24Q14 10 24 0Q36 14 48 10Q66 -2 82 8Q74 20 80 30Q88 56 58 62z",
				GOLD,
			) +
			shape("M56 54Q34 54 26 40Q40 40 38 22Q52 28 64 18Q62 30 68 36Q70 50 56 54z", "#ee6a2c") +
			["#35a35c", "#8f5fe0", "#2f7fd1", "#e58a2f", "#35a35c"]
				.map((color, i) => hoop(55, 88 + i * 62, color))
				.join(""),
	);
	/** The same dragon as in the temple, but sewn out of red cloth. */
	const head = picture(
		"head of the dancing dragon",
		168,
		214,
		() =>
			legs(108, 176, "#2f7fd1") +
			repainted(dragonHead(), {
				"#1f8a4c": "#a81e2b",
				"#45bf70": "#ee4a4f",
				"#7fdc98": GOLD,
				"#17663a": "#6d1220",
				"#ee6a2c": "#2f8f57",
				"#ffb53c": "#9fdc6a",
			}) +
			// One of the apples is in its mouth already.
			hang(icon("red-apple", 54), 30, 122),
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

	/** No wider than what lies at the edge of the screen. */
	const SMALLER = 0.77;

	return {
		row: {
			configId: 9013,
			levelName: "舞龙队来了",
			title: "舞龙队一到，苹果全抢光！\n60秒内凑三个，放下100个",
			time: 0,
			tipType: "D",
		},
		card: { at: [10, -330], width: 720, after: 17 },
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
					.at(180, -258)
					.scaled(0.72)
					.holding(words("果汁", 78, [170, 96], 0x9a4a1f).at(52, 18)),
			],
			ball: apple,
			head: resized(head, SMALLER),
			link: resized(link, 0.86),
			tail: thing("", queue).at(318, 375).scaled(0.86),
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
			says(1, "ren", "一条龙……\n要几十杯果汁？！", "woman"),
			says(2, "ren", "这哪是舞龙？这是吸尘器！", "woman"),
		],
	};
});
