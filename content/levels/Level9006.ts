import { Level9006 } from "../../game/subLevelCode9/Level9006";
import { breathe, dance, drink, laugh, type Motion, sweat } from "../kit/figures";
import { icon } from "../kit/icons";
import { courtyard } from "../kit/places";
import { level, line as says } from "../level";
import { animal, person } from "../scene/people";
import { liquid, plank, wall } from "../scene/physics";
import { pourStage } from "../scene/pour";
import { bubble } from "../scene/stage";

/** It is too hot, until his own water has come. */
const cooledBy = (idle2_huojiu: Motion) => ({
	idle: sweat(),
	relieved: breathe({ face: "content" }),
	idle2_huojiu,
});

export default level(Level9006, () => ({
	row: {
		configId: 9006,
		levelName: "三伏天",
		title: "热到四十度！三个一样连成线\n把三缸水都放下来，全家降温",
		time: 240,
		tipType: "D",
		lists: ["绝处逢生"],
	},
	...pourStage({
		vessel: "pool",
		place: courtyard({ only: ["wall"] }),
		tiles: ["watermelon", "ice-cream", "cup-with-straw", "folding-hand-fan"],
		columns: 8,
		cell: 85,
		rows: 3,
		top: 320,
		fluid: "#ffedcf",
		into: {},
		inside: [
			plank(5, -113, 418, 14, 186, 0, "#8fb6c9"),
			plank(6, 113, 418, 14, 186, 0, "#8fb6c9"),
			// The water comes from above the rim.
			wall(7, -113, 568, 14, 114),
			wall(8, 113, 568, 14, 114),
			person(
				"fuqin",
				"man-beard",
				{ clothes: "trunks", top: "white", bottom: "blue" },
				cooledBy(drink({ thing: icon("tropical-drink", 84) })),
			)
				.at(-215, -398)
				.scaled(0.8),
			person(
				"muqin",
				"woman",
				{ clothes: "swimsuit", top: "pink" },
				cooledBy(laugh({ look: { hat: icon("womans-hat", 150) } })),
			)
				.at(0, -398)
				.scaled(0.8),
			person(
				"erzi",
				"boy",
				{ clothes: "trunks", top: "white", bottom: "green", build: "small" },
				cooledBy(dance({ look: { wears: icon("ring-buoy", 150) } })),
			)
				.at(215, -398)
				.scaled(0.9),
			...liquid({
				name: "water1",
				color: 0x46b6f2,
				radius: 0.25,
				blocks: [-227, 0, 227].map((x) => ({ x, y: 470, width: 183, height: 286 })),
			}),
		],
		before: [
			animal("", "dog", { size: 230 }, { idle: drink({ thing: icon("shaved-ice", 70) }) }).at(170, -655),
		],
		bubbles: [bubble("fuqin", -215, -50)],
	}),
	speech: [
		says(1, "fuqin", "热得鸡蛋都熟了！快，放水！", "man"),
		says(2, "fuqin", "凉快！……鸡蛋怎么又生了？", "man"),
	],
}));
