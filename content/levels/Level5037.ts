import { Level5037 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, dance, nod, sleep } from "../kit/figures";
import { icon } from "../kit/icons";
import { forest } from "../kit/places";
import { disc, hang, line, markup, mirrored, picture } from "../kit/shapes";
import { carpet, signboard } from "../kit/things";
import { level } from "../level";
import { beast } from "../scene/crowd";
import { differs, differsAt, instead, reads } from "../scene/differences";
import { put } from "../scene/findScene";
import { pairScene } from "../scene/pairScene";
import { animal } from "../scene/people";

/** They lie lower than what others wear: under the turtle's feet, and on a head that it doesn't hold high. */
const skateboard = picture(
	"skateboard",
	130,
	250,
	() =>
		disc(34, 196, 9, "#e5484d") +
		disc(96, 196, 9, "#e5484d") +
		line("M6 172Q14 184 28 184H102Q116 184 124 172", "#6a5aa8", 10),
);
const helmet = {
	...picture("helmet", 56, 190, () => hang(icon("rescue-workers-helmet", 56), 28, 155)),
	air: 127,
};
/** It looks the way the elephant does. */
const trumpet = picture("trumpet", 80, 80, () => mirrored(80, markup(icon("trumpet", 80))));
/** Above its ears. */
const snore = picture("snore", 60, 150, () => hang(icon("zzz", 60), 30, 30));

export default level(Level5037, () => ({
	row: {
		configId: 5037,
		levelName: "龟兔又赛跑",
		title: "龟兔又赛跑了！裁判只眨了一下眼\n找出12处不同",
		time: 120,
		tipType: "D",
	},
	card: { at: [70, -200], width: 540 },
	...pairScene(Level5037, {
		place: forest({ width: 1100 }),
		ground: forest({ only: [] }),
		floor: 0.4,
		lastWord: ["turtle", "我没作弊，只是有点科技！", "oldMan"],
		things: [
			put(carpet({ width: 700, height: 120, color: "#d8a878", trim: "#c99562", round: false }), 0, -96, 760),
			put(signboard({ width: 200, height: 200 }), -290, 40, 130),
			reads("终点没了", "chequered-flag", ["终点", "起点"], -290, 72, [38, 100]),
			put("wood", 0, 42, 100),
			beast("owl", 0, 78, 96, nod()),
			differs("裁判收礼", null, "red-envelope", 50, 120, 44, 12),
			beast("kangaroo", -150, 0, 150, breathe()),
			differs("袋鼠载客", null, "front-facing-baby-chick", -150, 60, 40),
			beast("elephant", 120, -10, 140, breathe()),
			differs("大象吹号", null, trumpet, 46, 34, 60),
			beast("hedgehog", 230, 0, 86, breathe()),
			differs("气球扎破", "balloon", "collision", 262, 110, 72),
			instead(
				animal("rabbit", "rabbit", { size: 140 }, { idle: breathe() }).at(-170, -140),
				animal("rabbit", "rabbit", { size: 140, marks: false, hat: snore }, { idle: sleep() }).at(-170, -140),
			),
			differsAt("兔子睡了", "zzz", -170, -76, 140),
			differs("萝卜没了", "carrot", null, -276, -130, 60),
			differs("香蕉陷阱", null, "banana", -40, -150, 56),
			instead(
				animal("turtle", "turtle", { size: 140 }, { idle: breathe() }).at(90, -140),
				animal(
					"turtle",
					"turtle",
					{ size: 140, head: -0.34, hat: helmet, wears: skateboard },
					{ idle: breathe(), cheers: dance() },
				).at(90, -140),
			),
			differsAt("踩滑板", "skateboard", 90, -156, 110),
			differsAt("戴头盔", "rescue-workers-helmet", 42, -70, 56),
			beast("snail", 270, -150, 110, breathe()),
			differs("蜗牛火箭", null, "rocket", 318, -70, 80, 90),
			differs("变成白菜", "trophy", "leafy-green", -312, -180, 66),
		],
	}),
}));
