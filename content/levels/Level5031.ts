import { Level5031 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, cry, greet, laugh, shiver, shock, work } from "../kit/figures";
import { icon } from "../kit/icons";
import { houseFront } from "../kit/places";
import { at, box, markup, picture } from "../kit/shapes";
import { tree } from "../kit/things";
import { level } from "../level";
import { differs, somebody } from "../scene/differences";
import { pairScene } from "../scene/pairScene";

const round = tree({ width: 170, height: 230 });
const heart = picture("heart tree", 170, 230, () =>
	[box(75, 120, 20, 108, "#8a5a3a", 4), at(5, 0, markup(icon("green-heart", 160)))].join(""),
);

export default level(Level5031, () => ({
	row: {
		configId: 5031,
		orderId: 9907,
		levelName: "爷爷的新剪刀",
		title: "爷爷买了把新剪刀，花园怎么了？\n找出12处不同",
		time: 120,
		tipType: "D",
	},
	card: { at: [10, -150], width: 440 },
	...pairScene(Level5031, {
		place: houseFront({ width: 1100, only: ["house", "fence"] }),
		ground: houseFront({ only: [] }),
		floor: 0.5,
		lastWord: ["grandpa", "还有谁要剪？免费！", "oldMan"],
		endings: { grandpa: greet(), grandma: shock(), neighbour: shiver(), girl: cry(), boy: cry() },
		things: [
			differs("剪成爱心", round, heart, -280, 70, 170),
			differs("松树剩桩", "evergreen-tree", "wood", 300, 40, 120),
			differs("仙人掌没刺", "cactus", "cucumber", 226, 44, 72),
			somebody("grandma", "old-woman", -150, -110, { top: "purple", clothes: "tunic" }, breathe(), {
				奶奶短发: ["face", { head: "older-person" }, "older-person"],
			}),
			somebody("neighbour", "man-beard", 136, -110, { face: "content", top: "orange" }, breathe(), {
				胡子没了: ["face", { head: "man" }, "razor"],
			}),
			somebody(
				"grandpa",
				"old-man",
				0,
				-116,
				{ top: "green", clothes: "tunic", holds: icon("scissors", 150) },
				work(),
			),
			somebody(
				"girl",
				"girl",
				-236,
				-186,
				{ face: "happy", build: "small", top: "pink", clothes: "frock" },
				laugh(),
				{
					辫子没了: ["face", { head: "child" }, "ribbon"],
				},
			),
			somebody("boy", "boy", 232, -186, { face: "happy", build: "small", top: "blue" }, breathe(), {
				剃了光头: ["face", { head: "baby" }, "baby"],
			}),
			differs("孔雀变鸡", "peacock", "rooster", 306, -130, 96),
			differs("羊没毛了", "ewe", "goat", -310, -140, 90),
			differs("狗做造型", "dog", "poodle", -110, -160, 90),
			differs("刺猬没刺", "hedgehog", "mouse", 50, -170, 70),
			differs("花剪没了", "sunflower", "seedling", 140, -170, 70),
		],
	}),
}));
