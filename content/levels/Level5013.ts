import { Level5013 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, posing, shock, sleep } from "../kit/figures";
import { icon } from "../kit/icons";
import { beach } from "../kit/places";
import { cutTo, disc, line, markup, picture, repainted, shape, times } from "../kit/shapes";
import { heap, tree } from "../kit/things";
import { level } from "../level";
import { differs, somebody } from "../scene/differences";
import { put } from "../scene/findScene";
import { pairScene } from "../scene/pairScene";

const closed = picture("closed umbrella", 190, 190, () =>
	repainted(markup(icon("closed-umbrella", 190)), { "#433b6b": "#a3222b", "#8d65c5": "#f0353d" }),
);
/** It brings no water of its own. */
const boat = picture("boat at sea", 92, 92, () => cutTo(0, 0, 92, 70, markup(icon("sailboat", 92))));
const gull = picture("gull", 110, 60, () =>
	[
		shape("M48 32Q36 4 4 6Q22 14 34 40z", "#d5dcec"),
		shape("M20 40Q44 24 82 28Q98 24 100 36Q84 50 56 50Q34 50 8 48z", "#ffffff"),
		shape("M46 34Q58 4 96 2Q76 14 70 38z", "#b9c3d8"),
		shape("M98 32L110 38L97 40z", "#ff9f2e"),
		disc(90, 33, 2.6, "#2b2b33"),
	].join(""),
);

/** Striped cloth between two poles: nobody stays awake in it. */
const deckChair = picture("deck chair", 210, 250, () => {
	const stripe = (i: number) => {
		const [top, low] = [34 + i * 20.3, 26 + i * 22.6];
		return shape(`M${top} 14H${top + 20.8}L${low + 23} 196H${low}z`, i % 2 ? "#ffffff" : "#3fb5a8");
	};
	return [
		line("M30 8L10 242M180 8L200 242", "#8a5a34", 11),
		times(7, stripe),
		line("M24 12H186M18 196H192", "#b98a52", 13),
	].join("");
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
			differs("鲨鱼来了", boat, "shark", -36, 92, 80),
			put(tree({ style: "palm" }), -148, 60, 170),
			put(gull, 96, 186, 92),
			differs("海鸥叼走", null, "shaved-ice", 146, 160, 54, 30),
			differs("伞收了", "umbrella-on-ground", closed, 166, 26, 190),
			somebody(
				"mother",
				"woman-blonde-hair",
				266,
				-96,
				{ face: "laughing", shoes: "none", clothes: "swimsuit", top: "purple", pose: "sits" },
				posing({ handL: [30, 150], handR: [50, 40], lean: 5, head: 6 }, { face: "laughing", looks: "left" }),
				{
					妈妈防晒: ["hat", { hat: icon("womans-hat", 170) }, "womans-hat"],
				},
			),
			put(deckChair, 66, -72, 196),
			somebody(
				"father",
				"man-bald",
				66,
				-176,
				{ shoes: "none", clothes: "trunks", bottom: "blue", pose: "sits", shadow: "near" },
				sleep(),
				{
					晒红了: ["all", { skin: "red" }, "lobster"],
				},
				1.15,
			),
			differs("椰子掉了", null, "coconut", -150, -66, 50),
			somebody(
				"boy",
				"boy",
				-100,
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
			differs("壳里有人", "spiral-shell", "snail", -26, -178, 54),
		],
	}),
}));
