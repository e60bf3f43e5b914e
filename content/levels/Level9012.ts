import type { Picture } from "../../engine";
import { Level9012 } from "../../game/subLevelCode9/Level9012";
import { cheer, doll, halfOf, posing, shock, sweat } from "../kit/figures";
import { laid } from "../kit/handle";
import { icon } from "../kit/icons";
import { alley } from "../kit/places";
import { at, box, disc, faint, line, oval, picture, shape, times } from "../kit/shapes";
import { crate, signboard, sofa, wardrobe } from "../kit/things";
import { toned } from "../kit/toned";
import { level, line as says } from "../level";
import { board, GROUNDS, tileFace } from "../scene/board";
import { person } from "../scene/people";
import { stage } from "../scene/stage";
import { group, thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level9012, () => {
	const CELL = 80;
	const [COLUMNS, ROWS] = [5, 14];
	/** The upper edge of the tiles in the lift, and where the lift begins. */
	const TOP = 90;
	const START = -580;
	const [container, managers] = board({
		at: [0, TOP - (ROWS * CELL) / 2],
		cell: CELL,
		size: [COLUMNS, ROWS],
		tiles: (["teddy-bear", "soccer-ball", "pineapple", "teapot"] as const).map((one, i) =>
			tileFace(one, GROUNDS[i], CELL),
		),
		falls: { isFallDown: true, isContainUp: true },
		solid: false,
	});
	const platform = picture(
		"platform",
		430,
		26,
		() => box(0, 0, 430, 26, "#8794a8", 10) + box(0, 0, 430, 10, "#cdd6e4", 5),
	);
	const spikes = picture(
		"spikes",
		560,
		112,
		() =>
			times(10, (i) => {
				// Steel, ground to a point, each in its own socket.
				const [x, long] = [28 + i * 56, i % 2 ? 98 : 111];
				return (
					shape(`M${x - 19} 26H${x + 19}Q${x + 6} 62 ${x} ${long}Q${x - 6} 62 ${x - 19} 26z`, "#46516e") +
					shape(`M${x - 15} 26H${x + 1}V${long - 6}Q${x - 5} 62 ${x - 15} 26z`, "#aebbd2") +
					line(`M${x - 8} 32Q${x - 4} 60 ${x - 1} ${long - 22}`, "#ffffff", 3) +
					box(x - 23, 16, 46, 14, "#2f374f", 5)
				);
			}) +
			box(0, 0, 560, 20, "#3d4763", 6) +
			times(11, (i) => disc(i * 56 || 6, 10, 4, "#8b98b4")),
	);
	/** The lamp above throws it far down the wall, to where she will soon be. */
	const threat = picture("shadow of the spikes", 560, 112, () =>
		faint(
			0.3,
			times(10, (i) => {
				const [x, long] = [28 + i * 56, i % 2 ? 94 : 111];
				return shape(`M${x - 24} 0H${x + 24}Q${x + 8} 62 ${x} ${long}Q${x - 8} 62 ${x - 24} 0z`, "#4a2438");
			}),
		),
	);
	/** What the spikes hang from: tall screens show it. */
	const slab = picture(
		"slab",
		800,
		300,
		() => box(0, 0, 800, 300, "#77798a") + box(0, 284, 800, 16, "#5c5e70"),
	);
	/** What he works the lift with: only one of the two is lit, and a cable leads to the ground. */
	const control = picture({ name: "control in his hands", held: laid(0.17) }, 150, 330, () =>
		at(
			34,
			100,
			line("M46 140Q20 170 44 200T60 232", "#3d4763", 8) +
				box(4, 4, 84, 148, "#e0a52a", 18) +
				box(4, 0, 84, 144, "#ffcb3d", 18) +
				disc(46, 38, 26, "#35b267") +
				disc(46, 104, 26, "#9aa3b5") +
				line("M46 52V26M35 36L46 25L57 36", "#ffffff", 7) +
				line("M46 90V116M35 106L46 117L57 106", "#e3e7ee", 7),
			0.88,
		),
	);
	/** Pushes the lift up from below, however high it gets. */
	const column = picture(
		"lift column",
		430,
		900,
		() =>
			box(150, 0, 130, 900, "#5f6f8f") +
			box(166, 0, 26, 900, "#8d9bb8") +
			times(11, (i) => box(140, 60 + i * 80, 150, 14, "#4b5873", 5)) +
			box(0, 0, 430, 30, "#8794a8", 10) +
			box(0, 0, 430, 12, "#cdd6e4", 5),
	);
	/** Hangs from the slab and counts the seconds. */
	const display = picture(
		{ name: "seconds display", tells: true },
		150,
		170,
		() =>
			line("M40 0V70M110 0V70", "#5f6f8f", 7) +
			box(0, 60, 150, 110, "#ffcb3d", 16) +
			box(12, 72, 126, 86, "#2f2a33", 10),
	);
	const customer = (face: "scared" | "laughing") =>
		halfOf(`${face} customer`, doll("old-woman", { clothes: "tunic", top: "purple", face }));
	/** Her flat, quite empty still. */
	const window = picture(
		"window of an empty flat",
		230,
		250,
		() =>
			box(0, 0, 230, 250, "#fff4e2", 8) +
			box(14, 14, 202, 230, "#f4c98a", 4) +
			line("M115 14V64", "#7a5236", 5) +
			shape("M92 62H138L150 92H80z", "#fff0b8") +
			shape("M14 14H62Q56 120 14 190zM216 14H168Q174 120 216 190z", "#d9705c"),
	);
	/** Whoever waits for his furniture looks out of it. */
	const home = (face: "scared" | "laughing") => [
		thing("", window).at(-222, 130).scaled(1.35),
		thing("", customer(face)).at(-222, 74).scaled(0.98),
		thing("", sill).at(-222, -48).scaled(1.14),
	];
	const sill = picture(
		"window sill",
		280,
		30,
		() => box(0, 0, 280, 30, "#b9724e", 6) + box(0, 0, 280, 14, "#fff4e2", 6),
	);
	/** Its boards lead down to the street. */
	const ramp = picture(
		"ramp of the van",
		300,
		120,
		() =>
			shape("M36 0H262L300 106H0z", "#b9834f") +
			line("M30 26H270M20 54H280M10 82H290", "#8f6036", 5) +
			shape("M0 104H300V118H0z", "#7a4f2c"),
	);
	const underSofa = picture("shade below the sofa", 210, 34, () =>
		faint(0.45, oval(105, 17, 104, 16, "#2b1f2c")),
	);
	/** It has brought everything here, and stands open. */
	const van = picture("open van", 330, 640, () =>
		at(
			60,
			0,
			box(10, 560, 60, 80, "#2f3242", 20) +
				box(200, 560, 60, 80, "#2f3242", 20) +
				// One of its doors has swung out.
				shape("M2 10L-54 48V600L2 576z", "#2f78b4") +
				shape("M-6 44L-44 70V560L-6 546z", "#4f9fdc") +
				box(0, 0, 270, 590, "#3f8fd0", 20) +
				box(0, 0, 270, 26, "#8cc4ee", 13) +
				box(18, 40, 234, 520, "#3a4058", 8) +
				// It goes back a long way.
				shape("M18 40H252L214 104H56z", "#23273a") +
				shape("M18 40L56 104V500L18 560z", "#2c3146") +
				shape("M252 40L214 104V500L252 560z", "#4a5170") +
				shape("M18 560H252L214 500H56z", "#69718f") +
				box(0, 556, 270, 34, "#d7dde8", 8) +
				disc(24, 573, 9, "#f0464d") +
				disc(246, 573, 9, "#f0464d"),
		),
	);
	/** What only stands about is paler than whoever is in danger. */
	const farther = (what: Picture) => toned(what, "#c99a7c", 0.36);
	const mover = { clothes: "overalls", top: "pink", bottom: "blue", build: "small" } as const;

	return {
		row: {
			configId: 9012,
			levelName: "升降台",
			title: "三个一样就消掉，撑住90秒\n台子在升，别让她撞到刺",
			time: 0,
			tipType: "D",
		},
		card: { at: [-90, -10], width: 640 },
		...stage({
			place: alley({ only: [] }),
			things: [
				// The firm, whoever waits for his furniture, and what is still to go up.
				thing("", threat).at(20, 282).scaled(1.24, 4.4),
				...home("scared"),
				thing("", farther(van)).at(270, -100),
				thing("", signboard({ width: 300, height: 88, style: "plaque" }))
					.at(212, 258)
					.holding(words("稳稳搬家", 54, [280, 74])),
				thing("", farther(wardrobe({ width: 166, height: 330 }))).at(286, -140),
				thing("", crate({ width: 150, height: 110 })).at(276, 78),
				thing("", ramp).at(256, -440).scaled(1.14, 1.3),
				thing("", underSofa).at(270, -452),
				thing("", sofa({ width: 186, height: 142, color: "#5fa8b8", cushion: "#ffd34e" })).at(270, -386),
				thing("", icon("teddy-bear", 92)).at(270, -344),
				// The tiles pass before him.
				person(
					"nan",
					"man-construction-worker",
					{ clothes: "overalls", top: "orange", bottom: "navy", holds: control },
					{
						idle: posing(
							{ handL: [54, 64], handR: [34, 64], lean: 3, head: -4 },
							{ face: "desperate", watches: "right" },
						),
						idle2: shock(),
						idle3: sweat(),
					},
				)
					.at(-284, -590)
					.scaled(0.8),
				thing("slab", slab).at(0, 698),
				thing("ceiling", spikes).at(-20, 470).scaled(1.08, 1.45),
				group(
					"up",
					thing("column", column).at(0, TOP - ROWS * CELL - 450),
					container,
					thing("shenjiangtai", platform).at(0, TOP + 13),
					person("nv", "girl", mover, {
						idle: posing(
							{ handL: [96, 270], handR: [104, 262], headUp: 5 },
							{ face: "fearful", watches: "up" },
						),
						// She makes herself as small as she can.
						ducks: posing(
							{ crouch: 70, lean: 6, head: 12, squash: 0.12, handL: [60, 200], handR: [60, 200] },
							{ face: "fearful", watches: "up" },
						),
						// She lies down at once: there is no more room to stand.
						idle2: posing(
							{ tilt: 90, x: 100, up: 4, head: -16, handL: [60, 12], handR: [18, 58] },
							{ face: "shocked", watches: "up" },
						),
					})
						.at(0, TOP + 26)
						.scaled(1.6),
				).at(0, START),
				thing("display", display)
					.at(292, 465)
					.holding(words("90", 70, [116, 78], 0xff6a4d, "seconds").at(0, -30)),
				group(
					"nv1",
					home("laughing"),
					person("", "girl", mover, { idle: cheer() }).at(40, -600).scaled(1.35),
				).hidden(),
			],
			beside: [managers],
			bubbles: ["nan"],
		}),
		speech: [says(1, "nan", "对不起……按反了。", "man"), says(2, "nan", "别急！……哪个是下？", "man")],
	};
});
