import { Level5013 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, posing, shock } from "../kit/figures";
import { icon } from "../kit/icons";
import { beach } from "../kit/places";
import { markup, picture, repainted, shape, times } from "../kit/shapes";
import { heap, tree } from "../kit/things";
import { level } from "../level";
import { differs, somebody } from "../scene/differences";
import { put } from "../scene/findScene";
import { pairScene } from "../scene/pairScene";

const closed = picture("closed umbrella", 190, 190, () =>
	repainted(markup(icon("closed-umbrella", 190)), { "#433b6b": "#a3222b", "#8d65c5": "#f0353d" }),
);
/** Nobody takes a red bird for a gull. */
const gull = picture("gull", 64, 64, () =>
	repainted(markup(icon("bird", 64)), {
		"#e8396f": "#ffffff",
		"#ca0b4a": "#f7f8fc",
		"#9f083c": "#d5dcec",
		"#8f0736": "#9aa3b8",
		"#5d0826": "#dfe4ea",
	}),
);

/** He has brought a large one, and still lies beside it in the end. */
const towel = picture("beach towel", 340, 84, () => {
	const stripe = (from: number, to: number, color: string) =>
		shape(`M${from + 40} 4H${to + 40}L${to} 78H${from}z`, color);
	return (
		shape("M40 10H336L300 84H4z", "#b98a52") +
		times(6, (i) => stripe(4 + i * 49, 53 + i * 49, i % 2 ? "#ffffff" : "#3fb5a8"))
	);
});

export default level(Level5013, () => ({
	row: {
		configId: 5013,
		levelName: "沙滩打个盹",
		title: "爸爸说他只睡了十分钟！\n找出12处不同",
		time: 120,
		tipType: "D",
	},
	card: { at: [10, -215], width: 410 },
	...pairScene(Level5013, {
		place: beach({ width: 1100, only: ["island"] }),
		ground: beach({ only: [] }),
		floor: 0.5,
		lastWord: ["girl", "爸爸，你熟啦！", "girl"],
		endings: { father: shock() },
		things: [
			differs("鲨鱼来了", "sailboat", "shark", 14, 92, 80),
			put(tree({ style: "palm" }), -148, 60, 170),
			put(gull, 96, 176, 64),
			differs("海鸥叼走", null, "shaved-ice", 58, 164, 54, 30),
			differs("伞收了", "umbrella-on-ground", closed, 132, 10, 190),
			somebody(
				"mother",
				"woman-blonde-hair",
				266,
				-96,
				{ face: "content", shoes: "none", clothes: "swimsuit", top: "purple", pose: "sits" },
				breathe(),
				{
					妈妈防晒: ["hat", { hat: icon("womans-hat", 170) }, "womans-hat"],
				},
			),
			put(towel, 130, -158, 350),
			somebody(
				"father",
				"man-bald",
				130,
				-158,
				{ shoes: "none", clothes: "trunks", bottom: "blue", pose: "lies", face: "asleep" },
				breathe(),
				{ 晒红了: ["all", { skin: "red" }, "lobster"] },
				1.2,
			),
			differs("椰子掉了", null, "coconut", -150, -66, 50),
			somebody(
				"boy",
				"boy",
				-90,
				-176,
				{
					face: "happy",
					build: "small",
					shoes: "none",
					clothes: "trunks",
					bottom: "green",
					holds: icon("shaved-ice", 150),
				},
				breathe(),
				{
					刨冰没了: ["hand", { holds: undefined }, "shaved-ice"],
					哭了: ["face", { face: "crying" }, "loudly-crying-face"],
				},
			),
			differs("沙堡塌了", "castle", heap({ width: 120, height: 60 }), -196, -130, 100),
			somebody(
				"girl",
				"girl",
				-300,
				-180,
				{
					face: "happy",
					build: "small",
					shoes: "none",
					clothes: "swimsuit",
					top: "pink",
				},
				posing({ handL: [18, 150], handR: [156, 118], lean: -7 }, { face: "laughing" }),
			),
			put("bucket", -244, -170, 60),
			put("crab", 190, -166, 84),
			differs("螃蟹耍酷", null, "sunglasses", 190, -152, 56),
			differs("拖鞋丢了", "thong-sandal", null, 290, -140, 56, 20),
			put("thong-sandal", 330, -180, 56, -10),
			differs("壳里有人", "spiral-shell", "snail", 40, -178, 54),
		],
	}),
}));
