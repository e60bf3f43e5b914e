import { Level9005 } from "../../game/subLevelCode9/Level9005";
import { dance, posing } from "../kit/figures";
import { icon } from "../kit/icons";
import { shop } from "../kit/places";
import { at, dark, disc, faint, hang, picture } from "../kit/shapes";
import { level, line as says } from "../level";
import { person } from "../scene/people";
import { ball } from "../scene/physics";
import { pourStage, tally } from "../scene/pour";
import { thing } from "../scene/thing";

const COLORS = ["#ff5c93", "#ffb400", "#3fbf6b", "#3b9cf0", "#a168e8"];
const gum = (color: string) =>
	picture(
		`gum ${color}`,
		44,
		44,
		() =>
			disc(22, 22, 22, dark(color, 0.2)) + disc(22, 21, 20, color) + faint(0.7, disc(15, 13, 6, "#ffffff")),
	);

/** What has been stuck in there all the time. */
const prizes = picture("sweets in the machine", 660, 230, () =>
	(
		[
			["lollipop", 120, 70, 150, -20],
			["candy", 238, 84, 120, 12],
			["doughnut", 344, 76, 124, -6],
			["cupcake", 456, 70, 140, 4],
			["lollipop", 566, 84, 140, 24],
			["doughnut", 62, 168, 118, 10],
			["cupcake", 172, 160, 132, -8],
			["candy", 290, 170, 124, -24],
			["chocolate-bar", 398, 166, 128, 22],
			["candy", 506, 172, 120, 18],
			["doughnut", 602, 172, 116, -12],
		] as const
	)
		.map(([what, x, y, size, turn]) => at(x, y, hang(icon(what, size), 0, 0), 1, turn))
		.join(""),
);

export default level(Level9005, () => ({
	row: {
		configId: 9005,
		levelName: "扭糖机",
		title: "扭糖机卡住了！\n三个一样的连成线，糖就掉下来",
		time: 180,
		tipType: "D",
	},
	card: { at: [150, -400], width: 480 },
	settings: { vacancy: ball("gum", gum(COLORS[0])) },
	...pourStage({
		place: shop({ only: [], wall: "#5c86b4" }),
		tiles: ["lollipop", "cookie", "chocolate-bar", "shortcake"],
		vessel: "machine",
		fluid: "#fff0cf",
		into: { boxContainer1: [0, 425] },
		inside: [thing("", prizes).at(0, -284), tally(100, -36)],
		before: [
			person(
				"nv",
				"girl",
				{ clothes: "frock", top: "yellow", build: "small", holds: icon("coin", 60), holdsIn: "left" },
				{
					idle: posing(
						{ handL: [146, 118], handR: [72, 42], lean: 6, head: 4 },
						{ mouth: "grin", watches: "left" },
					),
					idle2: dance({ thing: icon("lollipop", 90) }),
				},
			)
				.at(282, -650)
				.scaled(1.3),
		],
		bubbles: ["nv"],
	}),
	pictures: Object.fromEntries(COLORS.map((color, i) => [`img/gum_${i + 1}`, gum(color)])),
	speech: [
		says(1, "nv", "我投了一块钱，它欠我一百颗糖！", "girl"),
		says(2, "nv", "糖齐了！下一站……牙医。", "girl"),
	],
}));
