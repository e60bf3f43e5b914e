import { Mask } from "../../engine";
import { Level9011 } from "../../game/subLevelCode9/Level9011";
import { faced } from "../kit/faced";
import { dance, sleep, sulk } from "../kit/figures";
import { icon } from "../kit/icons";
import { beach } from "../kit/places";
import { box, disc, faint, markup, picture } from "../kit/shapes";
import { level, line as says } from "../level";
import { animal } from "../scene/people";
import { ball, plank, solid, wall } from "../scene/physics";
import { bubble, stage } from "../scene/stage";
import { group, Thing, thing } from "../scene/thing";

const drop = picture(
	"drop",
	26,
	26,
	() => disc(13, 13, 13, "#2f8fd0") + disc(13, 12, 11, "#52b7f0") + faint(0.7, disc(9, 8, 3.5, "#ffffff")),
);
const sand = picture(
	"sand",
	520,
	640,
	() =>
		box(0, 0, 520, 640, "#e9b96e") +
		box(0, 0, 520, 14, "#f6d493") +
		[
			[70, 120],
			[210, 260],
			[400, 90],
			[330, 420],
			[120, 500],
			[450, 560],
			[60, 330],
		]
			.map(([x, y], i) => disc(x, y, 9 + (i % 3) * 3, "#d49f55"))
			.join(""),
);

const thirsty = faced(icon("wilted-flower", 190), "sad", 28, 27, 3.2);
/** Its stem reaches down to where the wilted one stood. */
const blooming = faced(
	picture("blooming", 210, 250, () => markup(icon("tulip", 210))),
	"happy",
	0,
	32,
	4.6,
);

export default level(Level9011, () => ({
	row: {
		configId: 9011,
		orderId: 9917,
		levelName: "挖沙引水",
		title: "小花渴坏了！挖开沙子引水\n60秒后，闸门就关上",
		time: 0,
		tipType: "D",
	},
	card: { at: [0, -560], width: 380 },
	settings: {
		vacancy: ball("drop", drop, { friction: 0, bounce: 0.25 }),
		shazi: solid(new Thing("shazi").size(40, 40)),
	},
	...stage({
		place: beach({ only: [] }),
		things: [
			// What the finger has dug away is seen through.
			group("sand", thing("", sand).at(-10, -250)).with(Mask, { inverted: true, circles: [] }),
			plank(1, -300, 0, 60, 1300),
			plank(2, 280, 0, 60, 1300),
			wall(3, 0, 620, 700, 40),
			plank(4, 265, -596, 260, 24, 0, "#8794a8"),
			plank(5, -215, 165, 150, 20, -22),
			plank(6, 195, 165, 150, 20, 22),
			plank(7, -285, -596, 260, 24, 0, "#8794a8"),
			// Rocks that nobody digs through: the way goes round them.
			plank(8, -105, -95, 330, 30, -9, "#8f9bb0"),
			plank(9, 85, -265, 330, 30, 9, "#8f9bb0"),
			plank(10, -105, -435, 330, 30, -9, "#8f9bb0"),
			group("box", new Thing("nothing")).at(-10, 510),
			animal(
				"nv",
				thirsty,
				{ size: 190 },
				{ idle: sulk(), idle2: dance({ shows: blooming }), idle3: sleep() },
			).at(-10, -660),
		],
		bubbles: [bubble("nv", -10, -420)],
	}),
	speech: [says(1, "nv", "咕嘟咕嘟……有冰的吗？", "girl")],
}));
