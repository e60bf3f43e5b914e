import { Level9009 } from "../../game/subLevelCode9/Level9009";
import { cry, eat, posing, shock } from "../kit/figures";
import { icon } from "../kit/icons";
import { temple } from "../kit/places";
import { at, box, disc, line, markup, picture, shape } from "../kit/shapes";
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
/** Where the balls come from. */
const sieve = picture(
	"sieve of rice balls",
	190,
	250,
	() =>
		line("M95 96V6", "#8a5a32", 18) +
		line("M91 90V8", "#c98f55", 7) +
		disc(95, 160, 88, "#a06a34") +
		disc(95, 158, 80, "#e0b072") +
		disc(95, 160, 70, "#b98448") +
		line("M40 130H150M30 160H160M40 190H150M65 108V212M95 96V226M125 108V212", "#d6a25f", 5),
);
/** Over the pot, with a hook for each sieve. */
const beam = picture(
	"beam with hooks",
	640,
	40,
	() =>
		box(0, 0, 640, 26, "#8a5a32", 8) +
		box(0, 0, 640, 8, "#b98350", 4) +
		line("M170 20V34M470 20V34", "#5b6478", 9),
);
/** The rest of it lies round the rim of the pot, where its head will come along at last. */
const WINDING = "M370 296Q394 236 366 182T366 96Q356 48 300 52T206 60T112 44";
const tail = picture(
	"dragon tail",
	420,
	320,
	() =>
		[350, 352, 350].map((x, i) => shape(`M${x + 36} ${250 - i * 62}l26 -20l-8 34z`, "#ee3f8a")).join("") +
		[322, 262, 202, 148].map((x) => shape(`M${x} 34l-6 -32l34 26z`, "#ee3f8a")).join("") +
		line(WINDING, "#1f8a4c", 50) +
		line(WINDING, "#45bf70", 40) +
		line("M358 290Q380 236 353 182T353 100Q346 62 300 65T206 73T120 58", "#f7d774", 9) +
		shape("M118 26Q74 34 30 4Q44 30 20 42Q48 50 40 84Q80 54 118 64z", "#ffb53c"),
);
/** Its neck bends back to the body behind it. */
const head = picture(
	"dragon head",
	168,
	204,
	() =>
		shape("M48 160Q64 200 106 202Q150 200 152 160z", "#1f8a4c") +
		shape("M48 160Q60 192 92 196L88 160z", "#efc04f") +
		line("M62 172L88 176", "#d99f35", 4) +
		at(0, 6, markup(icon("dragon-face", 168))),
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
		behind: [thing("", beam).at(0, 548), thing("", sieve).at(-150, 420), thing("", sieve).at(150, 420)],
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
