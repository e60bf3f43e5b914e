import { Level9009 } from "../../game/subLevelCode9/Level9009";
import { cry, eat, posing, shock } from "../kit/figures";
import { icon } from "../kit/icons";
import { temple } from "../kit/places";
import { at, disc, faint, line, markup, picture, shape, times } from "../kit/shapes";
import { level, line as says } from "../level";
import { crawlStage } from "../scene/crawl";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

const rice = picture("rice ball", 28, 28, () => disc(14, 14, 14, "#c49a72") + disc(14, 13, 12, "#fffdf8"));
const bowlful = picture(
	"bowl of rice balls",
	84,
	78,
	() =>
		[22, 42, 62]
			.map((x, i) => disc(x, i === 1 ? 16 : 24, 14, "#c49a72") + disc(x, i === 1 ? 15 : 23, 12, "#fffdf8"))
			.join("") +
		shape("M4 30H80Q78 70 56 74H28Q6 70 4 30z", "#00a6ed") +
		line("M6 32H78", "#26eafc", 8),
);
/** It is hot, and smells of ginger. */
const steam = picture("steam", 560, 150, () =>
	faint(
		0.5,
		line(
			"M80 146q-30 -34 0 -66t0 -66M210 146q30 -30 0 -60t0 -56M350 146q-30 -34 0 -66t0 -66M480 146q30 -30 0 -60t0 -56",
			"#ffffff",
			17,
		),
	),
);
const ginger = picture("slices of ginger", 480, 170, () =>
	(
		[
			[46, 40, -12],
			[196, 118, 20],
			[330, 36, 8],
			[430, 122, -24],
		] as const
	)
		.map(([x, y, turn]) =>
			at(
				x,
				y,
				shape("M-38 2Q-34 -22 -8 -18Q4 -32 22 -20Q46 -14 36 6Q26 24 4 16Q-26 26 -38 2z", "#b9772f") +
					shape("M-32 0Q-28 -17 -7 -13Q5 -25 20 -15Q39 -10 30 4Q22 17 3 11Q-23 19 -32 0z", "#f6d37c") +
					line("M-20 -2Q-4 -8 18 -6M-10 6H10", "#dba64c", 3),
				1,
				turn,
			),
		)
		.join(""),
);
/** The rest of it lies round the rim of the pot, where its head will come along at last. */
const WINDING = "M370 296Q394 236 366 182T366 96Q356 48 300 52T206 60T112 44";
const tail = picture(
	"dragon tail",
	420,
	320,
	() =>
		// Their feet are in its back, whichever way it winds.
		(
			[
				[398, 264, 98],
				[394, 204, 75],
				[372, 140, 84],
				[370, 62, 54],
				[326, 36, 11],
				[266, 37, -5],
				[208, 41, 0],
				[150, 37, 12],
			] as const
		)
			.map(([x, y, turn]) => at(x, y, shape("M-17 6Q-6 -6 -10 -28Q16 -16 17 6z", "#ee3f8a"), 1, turn))
			.join("") +
		line(WINDING, "#1f8a4c", 50) +
		line(WINDING, "#45bf70", 40) +
		// Scales all along its back.
		`<path d="${WINDING}" fill="none" stroke="#2f9c58" stroke-width="34" stroke-dasharray="4 13"/>` +
		line("M358 290Q380 236 353 182T353 100Q346 62 300 65T206 73T120 58", "#f7d774", 9) +
		// Two of its feet.
		[
			[346, 150, 62],
			[212, 74, 14],
		]
			.map(([x, y, turn]) =>
				at(
					x,
					y,
					line("M0 -8V22", "#1f8a4c", 24) +
						line("M0 -8V22", "#45bf70", 16) +
						shape("M-15 22L-19 44L-5 32L0 48L5 32L19 44L15 22z", "#fff3d6"),
					1,
					turn,
				),
			)
			.join("") +
		// It grows thin towards the tuft.
		shape("M74 32Q50 26 6 2Q28 28 2 42Q30 50 10 88Q50 62 74 50z", "#ffb53c") +
		(
			[
				["#1f8a4c", 50],
				["#45bf70", 40],
			] as const
		)
			.map(([color, wide]) =>
				times(9, (i) => line(`M${114 - i * 6} ${44 - i * 0.3}h-4`, color, wide - i * (wide / 10))),
			)
			.join(""),
);
const head = picture(
	"dragon head",
	168,
	204,
	() =>
		// Round, so that it joins on to the body whichever way it goes.
		disc(102, 106, 66, "#1f8a4c") +
		disc(102, 106, 60, "#45bf70") +
		at(0, 6, markup(icon("dragon-face", 168))) +
		// A ruff where the neck begins.
		shape("M56 150Q60 186 78 174Q86 204 104 178Q120 204 130 174Q152 186 160 148Q108 172 56 150z", "#ffb53c") +
		line("M76 162L80 176M104 166V182M132 162L130 176", "#e08f1e", 5),
);
const link = picture(
	"dragon link",
	64,
	64,
	() =>
		disc(32, 32, 31, "#2f9c58") +
		disc(32, 32, 25, "#5cc77d") +
		shape("M32 2L42 20H22z", "#ffb53c") +
		disc(32, 38, 12, "#f7e08a"),
);

export default level(Level9009, () => ({
	row: {
		configId: 9009,
		levelName: "飞龙抢汤圆",
		title: "飞龙绕完一圈就开吃！\n换一换凑三个，放下100颗汤圆",
		time: 0,
		tipType: "D",
	},
	card: { at: [-40, -475], width: 640, after: 20 },
	...crawlStage(Level9009, {
		props: [["bowl-with-spoon", 210, 130]],
		place: temple({ only: ["trees"] }),
		tiles: ["red-paper-lantern", "moon-cake", "firecracker", "tangerine"],
		// Sweet bean soup: white balls show on it.
		vessel: "pot",
		fluid: "#dd9444",
		air: "#f6cf94",
		ball: rice,
		head,
		link,
		behind: [thing("", steam).at(0, -30), thing("", ginger).at(0, -250)],
		tail: thing("", tail).at(158, 375),
		treat: bowlful,
		somebody: person(
			"ren",
			"boy",
			{ clothes: "robe", top: "red", trim: "gold" },
			{
				idle: posing(
					{ handL: [92, 34], handR: [150, 190], lean: -5, head: -8 },
					{ face: "alarmed", watches: "up right", thing: icon("spoon", 90) },
				),
				idle2win: eat({ thing: bowlful }),
				lose: shock(),
				idle3lose: cry(),
			},
		),
	}),
	speech: [says(1, "ren", "龙哥别急，给你留了一碗！", "boy"), says(2, "ren", "它连碗都舔干净了！", "boy")],
}));
