import { numbered } from "../../game/scripts/frames/pour/PhysicsStageFrame";
import { Level9005 } from "../../game/subLevelCode9/Level9005";
import { posing } from "../kit/figures";
import { icon } from "../kit/icons";
import { shop } from "../kit/places";
import { at, dark, disc, faint, hang, line, picture, shape } from "../kit/shapes";
import { level, line as says } from "../level";
import { person } from "../scene/people";
import { ball, solid } from "../scene/physics";
import { pourStage, tally } from "../scene/pour";
import { thing } from "../scene/thing";

export default level(Level9005, () => {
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
	const prizes = picture("sweets in the machine", 716, 290, () =>
		(
			[
				["lollipop", 66, 92, 150, -18],
				["cupcake", 150, 60, 136, -10],
				["doughnut", 586, 96, 140, 16],
				["lollipop", 236, 50, 150, -24],
				["cupcake", 330, 48, 140, 6],
				["candy", 140, 108, 128, 20],
				["chocolate-bar", 420, 84, 140, 28],
				["doughnut", 240, 116, 136, -8],
				["lollipop", 508, 112, 146, 30],
				["candy", 348, 128, 136, -16],
				["candy", 36, 184, 124, -14],
				["doughnut", 72, 170, 132, 10],
				["cupcake", 162, 168, 146, -8],
				["doughnut", 440, 166, 140, 12],
				["candy", 270, 182, 130, 14],
				["chocolate-bar", 350, 188, 120, -64],
				["cupcake", 540, 168, 142, 10],
				["candy", 614, 182, 116, -30],
			] as const
		)
			.map(([what, x, y, size, turn]) => at(x + 28, y + 44, hang(icon(what, size), 0, 0), 1, turn))
			.join(""),
	);

	const stud = picture(
		"stud",
		26,
		26,
		() => disc(13, 13, 13, "#b52f38") + disc(13, 12, 11, "#f2605f") + faint(0.7, disc(9, 8, 3, "#ffffff")),
	);

	/** The lid of the machine, round as a gum. */
	const dome = picture(
		"lid of the machine",
		640,
		170,
		() =>
			disc(320, 26, 26, "#b52f38") +
			disc(316, 22, 20, "#ff8a80") +
			shape("M0 170Q30 34 320 34T640 170z", "#c93a42") +
			shape("M0 164Q30 34 320 34Q560 34 604 128Q520 72 320 76Q90 80 0 164z", "#f2605f") +
			faint(0.6, line("M96 98Q160 60 260 54", "#ffffff", 12)),
	);

	return {
		row: {
			configId: 9005,
			levelName: "扭糖机",
			title: "扭糖机卡住了！\n三个一样的连成线，糖就掉下来",
			time: 180,
			tipType: "D",
			isAi: 1,
		},
		card: { at: [150, -400], width: 480 },
		settings: { vacancy: ball("gum", gum(COLORS[0])) },
		...pourStage({
			place: shop({ only: [], wall: "#e8927c", freeCorners: true }),
			tiles: ["lollipop", "cookie", "chocolate-bar", "shortcake"],
			vessel: "machine",
			fluid: null,
			air: "#ffe9c4",
			into: { boxContainer1: [0, 425] },
			inside: [
				thing("", prizes).at(0, -266),
				tally(100, -36),
				// The gum hops from stud to stud.
				...numbered("box", 10)
					.slice(4)
					.map((name, i) => solid(thing(name, stud).at(120 * i - 300, -104), { shapes: [{ circle: 13 }] })),
			],
			before: [
				thing("", dome).at(0, 560),
				person(
					"nv",
					"girl",
					{ clothes: "frock", top: "yellow", build: "small", holds: icon("coin", 60), holdsIn: "left" },
					{
						idle: posing(
							{ handL: [158, 156], handR: [62, 60], lean: 10, head: 4 },
							{ face: "cross", watches: "up left", carries: true },
						),
						// What she holds up is what she got for the coin.
						idle2: posing(
							{ handL: [158, 172], handR: [66, 44], lean: 4 },
							{ face: "laughing", thing: icon("lollipop", 150), side: "left" },
						),
					},
				)
					.at(280, -652)
					.scaled(1.3),
			],
			bubbles: ["nv"],
		}),
		pictures: Object.fromEntries(COLORS.map((color, i) => [`img/gum_${i + 1}`, gum(color)])),
		speech: [
			says(1, "nv", "我投了一块钱，它欠我一百颗糖！", "girl"),
			says(2, "nv", "糖齐了！下一站……牙医。", "girl"),
		],
	};
});
