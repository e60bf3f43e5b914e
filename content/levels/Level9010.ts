import { ref } from "../../engine";
import { Level9010 } from "../../game/subLevelCode9/Level9010";
import { cheer, rage, work } from "../kit/figures";
import { icon } from "../kit/icons";
import { kitchen } from "../kit/places";
import { box, disc, faint, picture } from "../kit/shapes";
import { level, line as says } from "../level";
import { animal, person } from "../scene/people";
import { ball, solid } from "../scene/physics";
import { pourStage, tally } from "../scene/pour";
import { thing } from "../scene/thing";

const egg = picture(
	"small egg",
	40,
	40,
	() => disc(20, 20, 20, "#d9b48a") + disc(20, 19, 18, "#f6dcb8") + faint(0.7, disc(14, 12, 5, "#ffffff")),
);
const slab = picture(
	"slab",
	150,
	46,
	() =>
		box(0, 0, 150, 46, "#7d8496", 16) + box(0, 0, 150, 36, "#a3aabb", 16) + box(18, 8, 50, 8, "#c3c9d6", 4),
);
const stones = [0, 1, 2, 3].map((i) => solid(thing(`shitou${i + 1}`, slab).at((i - 1.5) * 152, 293)));
const [shitou1, shitou2, shitou3, shitou4] = stones.map((stone) => ref(stone));

export default level(Level9010, () => ({
	row: {
		configId: 9010,
		levelName: "石头上的鸡蛋",
		title: "鸡蛋躺在石头上，不肯下锅！\n掏空石头下面的两列方块",
		time: 240,
		tipType: "D",
	},
	card: { at: [0, -480], width: 740 },
	settings: { vacancy: ball("egg", egg).at(0, -540) },
	...pourStage({
		vessel: "pot",
		place: kitchen({ only: [] }),
		tiles: ["tomato", "leafy-green", "onion", "bell-pepper"],
		columns: 8,
		rows: 4,
		cell: 76,
		falls: { isFallDown: true, shitou1, shitou2, shitou3, shitou4 },
		fluid: "#ffe08a",
		into: { boxContainer1: [0, 1000] },
		// When the tiles come anew, they stand before a stone that has sunk.
		inside: [tally(70, -205), ...stones],
		before: [
			animal("", "rooster", { size: 240 }, { idle: rage() }).at(262, -655),
			person(
				"nv",
				"woman-cook",
				{ clothes: "apron", top: "white" },
				{
					idle: work({ thing: icon("cooking", 90), face: "scared" }),
					idle3: cheer({ thing: icon("hatching-chick", 120) }),
				},
			)
				.at(-280, -655)
				.scaled(0.72),
		],
		bubbles: ["nv"],
	}),
	speech: [says(1, "nv", "等等，这个蛋……在喊我妈妈！", "woman")],
}));
