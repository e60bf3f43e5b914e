import { Level9009 } from "../../game/subLevelCode9/Level9009";
import { cry, eat, posing, shock } from "../kit/figures";
import { icon } from "../kit/icons";
import { temple } from "../kit/places";
import { disc, line, picture, shape } from "../kit/shapes";
import { level, line as says } from "../level";
import { crawlStage } from "../scene/crawl";
import { person } from "../scene/people";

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
		fluid: "#a8483c",
		air: "#f6cf94",
		ball: rice,
		head: icon("dragon-face", 104),
		link,
		treat: bowlful,
		somebody: person(
			"ren",
			"boy",
			{ clothes: "robe", top: "red", trim: "gold" },
			{
				idle: posing(
					{ handL: [92, 34], handR: [72, 196], lean: 4, head: -6 },
					{ face: "alarmed", thing: icon("spoon", 60) },
				),
				idle2win: eat({ thing: bowlful }),
				lose: shock(),
				idle3lose: cry(),
			},
		),
	}),
	speech: [says(1, "ren", "龙哥别急，给你留了一碗！", "boy"), says(2, "ren", "它连碗都舔干净了！", "boy")],
}));
