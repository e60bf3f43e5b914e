/*
 * Builds a forest race between rabbit and turtle as a find-the-difference level: in the second
 * state the rabbit sleeps and the turtle has equipped itself. Both racers are swapped whole
 * through instead, and the differsAt entries that follow refer to them by name. Smaller changes
 * are plain differs entries placed near the animals they belong to. The pictures above the
 * returned object supply the track, the bunting and the gear that no icon is used for.
 */
import { Level5037 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, dance, nod, run, watching } from "../kit/figures";
import { icon } from "../kit/icons";
import { forest } from "../kit/places";
import { at, box, disc, hang, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { signboard } from "../kit/things";
import { otherWay } from "../kit/turned";
import { level } from "../level";
import { beast } from "../scene/crowd";
import { differs, differsAt, instead, reads } from "../scene/differences";
import { put } from "../scene/findScene";
import { pairScene } from "../scene/pairScene";
import { animal, person } from "../scene/people";

/**
 * The lanes of the track grow broader towards the front: the lines lie at y 3, 58, 122 and 187.
 * Their ends follow the slanting sides. The left side runs from x 60 at the top to 0 at y 190, so
 * at y 58 it has reached about 42, where the second line starts.
 */
export default level(Level5037, () => {
	/** Three lanes, for three runners. */
	const track = picture(
		"track",
		800,
		190,
		() =>
			shape("M60 0H740L800 190H0z", "#e0986a") +
			line("M60 3H740M42 58H758M22 122H778M2 187H798", "#fff3e0", 5),
	);

	/** They lie lower than what others wear: under the turtle's feet, and on a head that it doesn't hold high. */
	const skateboard = picture(
		"skateboard",
		130,
		250,
		() =>
			disc(34, 181, 9, "#4a4552") +
			disc(34, 181, 4, "#f7c548") +
			disc(96, 181, 9, "#4a4552") +
			disc(96, 181, 4, "#f7c548") +
			line("M6 160Q14 172 28 172H102Q116 172 124 160", "#6a5aa8", 10),
	);
	// The spread copies the picture into a new object, and air stands after it so that this value
	// wins over one from the picture. In the dome, T mirrors the control point 6, 120 about 30,
	// 118 to 54, 116, which keeps the crown free of a kink.
	const helmet = {
		...picture(
			"helmet",
			56,
			190,
			() =>
				shape("M7 144Q6 120 30 118T53 144z", "#e5484d") +
				shape("M12 140Q13 124 28 122Q18 130 19 140z", "#ff8f8a") +
				box(2, 142, 56, 7, "#b9303a", 3) +
				box(27, 125, 6, 15, "#ffffff") +
				box(22, 130, 16, 6, "#ffffff"),
		),
		air: 127,
	};
	/** It looks the way the elephant does. */
	const trumpet = otherWay(icon("trumpet", 80));
	/** On a shell, with belts round both. */
	const strappedOn = picture(
		"rocket with its belts",
		96,
		72,
		() =>
			at(46, 26, hang(icon("rocket", 74), 0, 0), 1, -135) +
			line("M40 12Q30 36 28 66M62 12Q74 34 76 62", "#6b4226", 6),
	);
	/** With his head on his paws, and his ears on his back. */
	const curledUp = picture("rabbit asleep on the track", 330, 216, () => {
		// Most parts are painted twice, first in the dark tone, then a little smaller and up to
		// the left. The dark head spans x 10 to 158 and the light one 10 to 154, so a rim of 4
		// shows on the right, and likewise below.
		const [fur, shade, pale] = ["#c4bdd6", "#a79fbf", "#f3f0f8"];
		// The three ovals are drawn round 0, 0 so that the turn swings the ear about its own
		// middle before it is moved to x, y.
		const ear = (x: number, y: number, turn: number) =>
			at(x, y, oval(0, 0, 62, 20, shade) + oval(-2, 1, 54, 15, fur) + oval(-4, 2, 42, 8, "#f4a9ba"), 1, turn);
		// Painted from back to front: the head follows the ears and the forepaws, so it lies over
		// them where they meet, and the face has to come after the head.
		return (
			disc(314, 142, 20, shade) +
			disc(311, 139, 18, pale) +
			shape("M70 204Q60 92 176 74Q300 66 316 160Q318 206 270 206z", shade) +
			shape("M70 196Q66 96 176 78Q290 70 306 156Q308 196 262 198z", fur) +
			oval(246, 156, 56, 46, shade) +
			oval(244, 154, 53, 43, "#cdc7dd") +
			oval(216, 198, 50, 14, shade) +
			oval(214, 196, 48, 12, pale) +
			ear(166, 76, 14) +
			ear(158, 98, 24) +
			oval(104, 200, 74, 14, shade) +
			oval(100, 197, 72, 13, pale) +
			oval(84, 138, 74, 60, shade) +
			oval(82, 136, 72, 58, fur) +
			oval(58, 160, 24, 18, pale) +
			oval(92, 162, 24, 18, pale) +
			oval(74, 148, 10, 7, "#ee7f98") +
			line("M74 155V162M74 162Q66 172 58 166M74 162Q82 172 92 166", "#6b5f80", 4) +
			line("M28 124Q40 136 54 126M94 128Q108 140 122 128", "#4a4060", 6) +
			oval(28, 148, 12, 8, "#f7a8b8") +
			oval(124, 152, 13, 8, "#f7a8b8") +
			at(14, 6, markup(icon("zzz", 62)))
		);
	});
	/** Hangs from tree to tree over the track. */
	const bunting = picture("bunting", 560, 120, () => {
		// Thirteen pennants take four colors in turn, so the first and the last are both red.
		const colors = ["#f0464d", "#ffd24a", "#4f86f0", "#ffffff"] as const;
		return (
			line("M4 8Q280 96 556 8", "#8a5a3a", 5) +
			times(13, (i) => {
				// The half step keeps pennants off the knots: the shares run from about 0.04 to
				// 0.96.
				const share = (i + 0.5) / 13;
				// This is the cord's own curve worked out by hand. Its control point lies midway,
				// so x grows evenly, and y is 8 + 2 * 88 * share * (1 - share). The middle pennant
				// lands on 280, 52. Whoever changes the cord must change these numbers too.
				const [x, y] = [4 + 552 * share, 8 + 176 * share * (1 - share)];
				// The upper edge stays level even where the cord slopes.
				return shape(`M${x - 17} ${y}H${x + 17}L${x} ${y + 36}z`, colors[i % colors.length]);
			})
		);
	});

	// The rocket is no part of the turtle but an entry listed after it, so it must be moved along
	// with it, whereas skateboard and helmet are worn and follow by themselves.
	return {
		row: {
			configId: 5037,
			levelName: "龟兔又赛跑",
			title: "龟兔又赛跑了！裁判只眨了一下眼\n找出12处不同",
			time: 120,
			tipType: "D",
		},
		card: { at: [-20, -205], width: 540 },
		...pairScene(Level5037, {
			place: forest({ width: 870 }),
			ground: forest({ only: [] }),
			floor: 0.4,
			lastWord: ["turtle", "没作弊，这叫科技！", "oldMan"],
			alsoSeen: "rabbit",
			things: [
				put(bunting, 0, 182, 560),
				put(track, 0, -112, 800),
				put(signboard({ width: 200, height: 200 }), -298, 90, 130),
				reads("终点没了", "chequered-flag", ["终点", "起点"], -298, 122, [38, 100]),
				put("wood", 40, 72, 90),
				beast("owl", 40, 106, 90, nod()),
				differs("裁判收礼", null, "red-envelope", 44, 98, 44, 8),
				beast("kangaroo", -60, 20, 130, watching("down", breathe())).mirrored(),
				differs("袋鼠载客", null, "front-facing-baby-chick", -40, 66, 40),
				beast("elephant", 150, 24, 130, watching("down", breathe())),
				differs("大象吹号", null, trumpet, 82, 62, 60),
				beast("hedgehog", 306, -6, 80, breathe()),
				differs("气球扎破", "balloon", "collision", 318, 96, 80),
				instead(
					person(
						"rabbit",
						"boy",
						{ animal: "rabbit-face", build: "small" },
						{ idle: watching("right", run({ side: "left", face: "laughing" })) },
					)
						.at(-170, -150)
						.scaled(1.09),
					animal("rabbit", curledUp, { size: 330 }, { idle: breathe() }).at(-172, -160),
				),
				differsAt("兔子睡了", "zzz", -176, -70, 280, 170, "rabbit"),
				differs("香蕉陷阱", null, "banana", -104, -182, 70),
				differs("蜗牛没影", "snail", "dashing-away", -16, -176, 80),
				instead(
					animal("turtle", "turtle", { size: 140 }, { idle: watching("left", breathe()) })
						.at(170, -196)
						.scaled(2.3),
					animal(
						"turtle",
						"turtle",
						{ size: 140, head: -0.34, hat: helmet, wears: skateboard },
						{ idle: watching("left", breathe()), cheers: dance() },
					)
						.at(170, -190)
						.scaled(2.3),
				),
				differs("背上火箭", null, strappedOn, 214, -8, 130),
				differsAt("踩滑板", "skateboard", 170, -178, 300, 84, "turtle"),
				differsAt("戴头盔", "rescue-workers-helmet", 60, -70, 130, 130, "turtle"),
				differs("变成白菜", "trophy", "leafy-green", -322, -180, 80),
			],
		}),
	};
});
