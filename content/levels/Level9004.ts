import { Level9004 } from "../../game/subLevelCode9/Level9004";
import { adore, breathe, dance, laugh, rage, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { bathroom } from "../kit/places";
import { disc, picture } from "../kit/shapes";
import { level, line as says } from "../level";
import { person } from "../scene/people";
import { liquid, plank } from "../scene/physics";
import { pourStage } from "../scene/pour";
import { bubble } from "../scene/stage";

const dirt = picture("dirt", 120, 120, () =>
	[
		[30, 30, 16],
		[80, 50, 20],
		[40, 86, 13],
		[92, 96, 10],
	]
		.map(([x, y, size]) => disc(x, y, size, "#7a5a35"))
		.join(""),
);
const less = picture("less dirt", 120, 120, () => disc(80, 50, 14, "#7a5a35"));

export default level(Level9004, () => ({
	row: {
		configId: 9004,
		levelName: "谁在洗澡",
		title: "洗澡水给左边的大叔！\n右边的姐姐刚做完头发",
		time: 240,
		tipType: "D",
	},
	...pourStage({
		place: bathroom({ only: [] }),
		tiles: ["soap", "sponge", "roll-of-paper"],
		cell: 56,
		top: 421,
		fluid: "#ffffff",
		into: {},
		inside: [
			plank(5, -40, -245, 22, 310, 0, "#7fb6c9"),
			// What falls near the middle still runs to the left.
			plank(6, 25, -72, 150, 16, 20, "#7fb6c9"),
			plank(7, 36, -352, 155, 16, -34, "#7fb6c9"),
			person(
				"nan",
				"man-bald",
				{ clothes: "trunks", top: "white", bottom: "red", wears: dirt },
				{
					idle: wave(),
					idle2: breathe(),
					idle3: breathe({ face: "content" }),
					idle4: laugh({ look: { wears: less } }),
					idle5: laugh({ look: { wears: less } }),
					idle6: dance({ look: { wears: icon("sparkles", 90) } }),
				},
			)
				.at(-180, -400)
				.scaled(0.8),
			person(
				"nv",
				"woman-curly-hair",
				{ clothes: "gown", top: "pink" },
				{ idle: adore(), idle2: rage() },
				{ wet: { head: "woman" } },
			)
				.at(190, -400)
				.scaled(0.75),
			...liquid({
				name: "water1",
				color: 0x46b6f2,
				radius: 0.2,
				blocks: [{ x: 0, y: 521, width: 560, height: 161 }],
			}),
		],
		bubbles: [bubble("nan", -180, -50), bubble("nv", 190, -50)],
	}),
	speech: [
		says(1, "nan", "修了三天水管，水来了吗？", "man"),
		says(2, "nv", "别浇我！刚烫的头，五百块！", "woman"),
		says(3, "nv", "我的卷！要变成面条了！", "woman"),
	],
}));
