import { Level5037 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, dance, nod, run, sleep, watching } from "../kit/figures";
import { icon } from "../kit/icons";
import { forest } from "../kit/places";
import { at, box, disc, hang, line, markup, mirrored, picture, shape, times } from "../kit/shapes";
import { signboard } from "../kit/things";
import { level } from "../level";
import { beast } from "../scene/crowd";
import { differs, differsAt, instead, reads } from "../scene/differences";
import { put } from "../scene/findScene";
import { pairScene } from "../scene/pairScene";
import { animal } from "../scene/people";

/** Three lanes, for three runners. */
const track = picture(
	"track",
	800,
	190,
	() =>
		shape("M60 0H740L800 190H0z", "#e0986a") + line("M60 3H740M42 58H758M22 122H778M2 187H798", "#fff3e0", 5),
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
const trumpet = picture("trumpet", 80, 80, () => mirrored(80, markup(icon("trumpet", 80))));
/** On a shell, with belts round both. */
const strappedOn = picture(
	"rocket with its belts",
	96,
	72,
	() =>
		at(46, 26, hang(icon("rocket", 74), 0, 0), 1, -135) +
		line("M40 12Q30 36 28 66M62 12Q74 34 76 62", "#6b4226", 6),
);
/** Stretched out, and the dust flies. */
const sprinting = picture(
	"sprinting rabbit",
	210,
	170,
	() => at(84, 82, hang(icon("rabbit", 168), 0, 0), 1, 14) + hang(icon("dashing-away", 64), 178, 128),
);
/** Above its ears. */
const snore = picture("snore", 60, 150, () => hang(icon("zzz", 50), 16, 34));

/** Hangs from tree to tree over the track. */
const bunting = picture("bunting", 560, 120, () => {
	const colors = ["#f0464d", "#ffd24a", "#4f86f0", "#ffffff"] as const;
	return (
		line("M4 8Q280 96 556 8", "#8a5a3a", 5) +
		times(13, (i) => {
			const share = (i + 0.5) / 13;
			const [x, y] = [4 + 552 * share, 8 + 176 * share * (1 - share)];
			return shape(`M${x - 17} ${y}H${x + 17}L${x} ${y + 36}z`, colors[i % colors.length]);
		})
	);
});

export default level(Level5037, () => ({
	row: {
		configId: 5037,
		levelName: "龟兔又赛跑",
		title: "龟兔又赛跑了！裁判只眨了一下眼\n找出12处不同",
		time: 120,
		tipType: "D",
	},
	card: { at: [-20, -205], width: 540 },
	...pairScene(Level5037, {
		place: forest({ width: 1100 }),
		ground: forest({ only: [] }),
		floor: 0.4,
		lastWord: ["turtle", "没作弊，这叫科技！", "oldMan"],
		things: [
			put(bunting, 0, 182, 560),
			put(track, 0, -112, 800),
			put(signboard({ width: 200, height: 200 }), -290, 40, 130),
			reads("终点没了", "chequered-flag", ["终点", "起点"], -290, 72, [38, 100]),
			put("wood", 0, 52, 100),
			beast("owl", 0, 88, 100, nod()),
			differs("裁判收礼", null, "red-envelope", 4, 80, 44, 8),
			beast("kangaroo", -150, 0, 176, watching("down", breathe())).mirrored(),
			differs("袋鼠载客", null, "front-facing-baby-chick", -122, 62, 46),
			beast("elephant", 138, -4, 160, watching("down", breathe())),
			differs("大象吹号", null, trumpet, 56, 44, 68),
			beast("hedgehog", 262, 6, 96, breathe()),
			differs("气球扎破", "balloon", "collision", 304, 110, 80),
			instead(
				animal("rabbit", sprinting, { size: 262 }, { idle: watching("right", run({ speed: 0.5 })) }).at(
					-178,
					-136,
				),
				animal("rabbit", "rabbit", { size: 214, marks: false, hat: snore }, { idle: sleep() }).at(-184, -140),
			),
			differsAt("兔子睡了", "zzz", -184, -40, 190),
			differs("萝卜没了", "carrot", null, -316, -78, 66),
			beast("snail", 316, -112, 96, breathe()),
			differs("蜗牛火箭", null, strappedOn, 330, -42, 90),
			differs("香蕉陷阱", null, "banana", -74, -182, 66),
			instead(
				animal("turtle", "turtle", { size: 140 }, { idle: watching("left", breathe()) })
					.at(120, -190)
					.scaled(1.76),
				animal(
					"turtle",
					"turtle",
					{ size: 140, head: -0.34, hat: helmet, wears: skateboard },
					{ idle: watching("left", breathe()), cheers: dance() },
				)
					.at(120, -184)
					.scaled(1.76),
			),
			differsAt("踩滑板", "skateboard", 120, -178, 236, 84),
			differsAt("戴头盔", "rescue-workers-helmet", 32, -96, 110),
			differs("变成白菜", "trophy", "leafy-green", -322, -180, 80),
		],
	}),
}));
